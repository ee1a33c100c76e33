/*
 * Lets an underwater passage rise into view, pass by with its enemies and make room for the base.
 * The constructor builds scrolling strips and swinging rays, and enter() adds the water's surface,
 * which moves in step with the section. Waves come from two sources: script for the single
 * enemies, and shoals computed from index formulas, which checkForEnemyReset() plays besides.
 * updateSection() goes through rising, darkening, passing and leaving and brings the front ice,
 * then the stones, whose repeating action looks at the phase to stop showing them.
 */
#include "IceB2_Underwater.h"

#include "ByDifficulty.h"
#include "Enemy_DestroyedIceMiniboss.h"
#include "Enemy_ElectricEel.h"
#include "Enemy_Fishes.h"
#include "Enemy_Seahorse.h"
#include "sheet_ice_b2.h"

namespace {

using namespace sheets::ice_b2;

// Seconds: it rises from below, passes, and the base comes in over it.
struct Timing {
    // enter times both the rise of the section and that of the surface, length the phase passing,
    // and exit goes into exitSeconds.
    float enter, length, exit;
};
constexpr ByDifficulty<Timing> timing = {{10, 39, 3.1f}, {10, 39, 3.1f}, {8, 50, 2.1f}, {8, 53, 2.1f}};

constexpr int fishes = 34;
// fish1 must stay last: the 34 fishes are enlisted as fish1 + i and take the numbers 7 to 40,
// which a name behind it would share.
enum Name { carrier, wreck, seahorse1, seahorse2, seahorse3, eel1, eel2, fish1 };

constexpr auto& reach = Enemy_Seahorse::reach;
constexpr auto& attack = Enemy_Seahorse::attack;

// clang-format off
constexpr Wave easy[] = {
    {2, wreck, 0, {30, -200}, {}},
    {17, carrier, 0, {500, -180}, {move(-520, 0)}},
    {20, eel1, 0, {540, -450}, {move(-200, 0), move(-200, 0).fire(), move(-200, 0)}},
    {22, eel2, 0, {540, -580}, {move(-200, 0), move(-200, 0).fire(), move(-200, 0)}},
    {33, eel1, 1, {540, -450}, {curve(-400, 0).bulge(20).fire(), curve(-400, 0).bulge(-20)}},
    {33, eel2, 1, {-60, -580}, {curve(400, 0).bulge(-20), curve(400, 0).bulge(20).fire()}},
    {38, seahorse1, 0, {530, -480}, {reach(150), move(-150, 0), attack, move(-450, 0)}},
    {38, seahorse2, 0, {530, -600}, {reach(150), move(-150, 0), attack, move(-450, 0)}},
    {44, seahorse3, 0, {-50, -540}, {reach(150), move(150, 0), attack, curve(200, 200).bulge(50)}},
};

// The last three rows let seahorses dive right through, from y = -360 to -720, with hardly any way
// sideways; the bulge alone bends their path.
constexpr Wave normal[] = {
    {2, wreck, 0, {30, -200}, {}},
    {13, eel1, 0, {540, -450}, {move(-200, 0), move(-200, 0).fire(), move(-200, 0)}},
    {16, eel2, 0, {540, -580}, {move(-200, 0), move(-200, 0).fire(), move(-200, 0)}},
    {25, seahorse1, 0, {530, -540}, {reach(150), move(-150, 0), attack, move(150, 0)}},
    {29, seahorse2, 0, {530, -400}, {reach(150), move(-150, -80), attack, curve(-450, 100).bulge(30)}},
    {31, seahorse3, 0, {530, -680}, {reach(150), move(-150, 80), attack, curve(-450, -100).bulge(30)}},
    {33, carrier, 0, {500, -100}, {move(-520, 0)}},
    {37, eel1, 1, {540, -450}, {move(-150, 0), pause(1.5f).fire(), move(-450, 0).pace(0.4f, 1).fire()}},
    {41, eel2, 1, {540, -580}, {move(-150, 0), pause(1.5f).fire(), move(-450, 0).pace(0.4f, 1).fire()}},
    {44.5f, seahorse1, 1, {460, -360}, {reach(100), curve(-1, -360).bulge(60).pace(1.8f).fire()}},
    {47, seahorse2, 1, {20, -360}, {reach(100), curve(1, -360).bulge(60).pace(1.8f).fire()}},
    {49.5f, seahorse3, 1, {460, -360}, {reach(100), curve(-1, -360).bulge(60).pace(1.7f).fire()}},
};

// The two eels at 20 s take turns: one fires on its second, fourth and sixth leg, the other on its
// first, third and fifth. Six legs of 105 px bring them from 540 to -90.
constexpr Wave hard[] = {
    {2, wreck, 0, {30, -200}, {}},
    {20, eel1, 0, {540, -475}, {move(-105, 0), move(-105, 0).fire(), move(-105, 0), move(-105, 0).fire(), move(-105, 0),
         move(-105, 0).fire()}},
    {20, eel2, 0, {540, -605}, {move(-105, 0).fire(), move(-105, 0), move(-105, 0).fire(), move(-105, 0),
         move(-105, 0).fire(), move(-105, 0)}},
    {25, seahorse1, 0, {450, -360}, {reach(150), curve(-100, -240).bulge(30), attack, move(-400, 0)}},
    {27, seahorse2, 0, {450, -720}, {reach(200), curve(-100, 240).bulge(-30), attack, move(-400, -100)}},
    {31, seahorse3, 0, {520, -540}, {reach(200), move(-150, 0), attack, curve(-400, 100).bulge(40)}},
    {37.5f, carrier, 0, {500, -60}, {move(-520, 0).pace(0.92f, 1)}},
    {43, seahorse1, 1, {-40, -440}, {reach(100), move(100, 0), attack, move(-100, 0)}},
    {44.5f, seahorse2, 1, {520, -540}, {reach(100), move(-100, 0), attack, move(100, 0)}},
    {46, seahorse3, 1, {-40, -640}, {reach(100), move(100, 0), attack, move(-100, 0)}},
    {49, seahorse1, 2, {520, -440}, {reach(150), move(-150, 0), attack, move(-370, 0).pace(0.75f, 1)}},
    {51, seahorse2, 2, {-40, -540}, {reach(150), move(150, 0), attack, move(370, 0).pace(0.75f, 1)}},
    {53, seahorse3, 2, {520, -640}, {reach(150), move(-150, 0), attack, move(-370, 0).pace(0.75f, 1)}},
    {56, eel1, 1, {-60, -450}, {curve(200, 0).bulge(20).fire(), curve(200, 0).bulge(-20).fire(),
         curve(200, 0).bulge(20).fire()}},
    {58.5f, eel2, 1, {-60, -580}, {curve(200, 0).bulge(-20).fire(), curve(200, 0).bulge(20).fire(),
         curve(200, 0).bulge(-20).fire()}},
};
// clang-format on

// BEGINNER never comes here.
constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

// The way has to suit the farthest start in the shoal: 520 px take a fish from 500 to -20, and one
// that begins at 540 needs 560 for the same end.
constexpr std::initializer_list<Leg> across = {move(-520, 0)}, farAcross = {move(-560, 0)},
                                     slowlyAcross = {move(-560, 0).pace(1.2f)};

// A shoal comes in columns, one every half second.
constexpr FishStart inColumn(float firstTime, int column, Vec2 place) {
    // Column 3 of a shoal beginning at 13 s starts at 14.5 s.
    return {firstTime + 0.5f * float(column), place};
}
// For example, inSixes(19, 7) is the second fish of column 1: it starts at 19.5 s from x = 540, y
// = -470.
constexpr FishStart inSixes(float firstTime, int i) { // odd ones begin farther out
    return inColumn(firstTime, i / 6, {i % 2 == 1 ? 540.0f : 500.0f, -425 - 45 * float(i % 6)});
}

// Columns of five start from 13 to 14.5 s. The next twelve come in fours, but i / 4 is already 5
// at i = 20, so the base of 12.5 makes them start at 15, 15.5 and 16 s. The last two fill in at
// 14.5 and 15 s where the groups meet.
constexpr auto easyShoal1 = shoal<fishes>(fish1, 0, across, [](int i) {
    return i < 20   ? inColumn(13, i / 5, {500, -420 - 30 * float(i % 5)})
           : i < 32 ? inColumn(12.5f, i / 4, {500, -570 - 30 * float(i % 4)})
                    : inColumn(14.5f, i - 32, {500, i == 32 ? -570.0f : -540.0f});
});
// Uses just 30 of the fishes, five full columns of six.
constexpr auto easyShoal2 = shoal<30>(fish1, 1, slowlyAcross, [](int i) { return inSixes(26, i); });

constexpr auto normalShoal1 = shoal<fishes>(fish1, 0, slowlyAcross, [](int i) {
    return i < 30 ? inSixes(19, i) : inColumn(21.5f, 0, i % 2 == 1 ? Vec2{540, -500} : Vec2{500, -580});
});
constexpr auto normalShoal2 = shoal<fishes>(fish1, 1, farAcross, [](int i) {
    return inColumn(51.5f, i / 4, {i % 2 == 1 ? 550.0f : 500.0f, -440 - 60 * float(i % 4)});
});

// Odd columns lie 30 px lower, half the distance between two fishes, so that the columns
// interlock. The two left over follow at 17 s.
constexpr auto hardShoal1 = shoal<fishes>(fish1, 0, farAcross, [](int i) {
    return i < 32 ? inColumn(13, i / 4, {500, (i / 4 % 2 == 1 ? -470 : -440) - 60 * float(i % 4)})
                  : inColumn(17, 0, {500, i == 32 ? -510.0f : -570.0f});
});
// Seven columns of four are stacked upwards from -660 to -480. The last six fishes form a top row
// at -420, where (i > 30) skips column 3 and so leaves a gap at 37.5 s.
constexpr auto hardShoal2 = shoal<fishes>(fish1, 1, farAcross, [](int i) {
    return i < 28 ? inColumn(36, i / 4, {500, -660 + 60 * float(i % 4)}) : inColumn(36, i - 28 + (i > 30), {500, -420});
});

struct Shoals {
    std::span<const Wave> first, second;
};
constexpr ByDifficulty<Shoals> shoals = {
    {}, {easyShoal1, easyShoal2}, {normalShoal1, normalShoal2}, {hardShoal1, hardShoal2}};

// It comes to rest so high that its scenery, which begins so far down, fills the play field.
constexpr float restY = 360, sceneryTop = -400;

constexpr float fillScale = 8;
struct Strip {
    float top, seconds; // for a screen's width
};
constexpr Strip strips[] = {{-400, 8}, {-485, 6.5f}, {-532, 5}, {-632, 4.5f}, {-658, 4}};

// Rays of light swing in the openings of the farthest cliffs, and pulse.
struct Ray {
    Rect picture;
    Vec2 place;
    float angle, firstSwing; // degrees
    float swingSeconds, pulseSeconds, begun;
};
constexpr Ray rays[] = {{underwaterRaySlow, {117, 60}, -10, -20, 4, 5, 0},
                        {underwaterRaySlow, {92, 72}, 170, -20, 4, 5, 0.5f},
                        {underwaterRayFast, {414, 48}, 0, 20, 3, 4, 0},
                        {underwaterRayFast, {384, 58}, 200, 20, 3, 4, 0.5f}};
constexpr std::uint8_t dim = 40, bright = 140;

constexpr float surfaceSeconds = 1, frontSeconds = 2.5f, frontScale = 2, fadeSeconds = 1.5f, frontExtra = 50;
constexpr float gateSeconds = 0.4f; // until the gate of the base hides where the ice is cut off
constexpr Vec2 stoneStart{479, -280};
constexpr float stoneWay = 580, stoneSeconds = 2.32f, stoneInterval = 2.088f;

}

// Later strips are drawn in front and scroll faster, from 8 s down to 4 s for a screen's width.
// The rays go to the first, farthest one.
IceB2_Underwater::IceB2_Underwater() {
    riseFromBelow(timing.now().enter, {0, restY});
    scenery = addBatch("ice_b2.png", 0);
    enemies = addBatch("icecommon.png", 1);
    wrecks = addBatch("icebosses.png", 2);

    auto fill = scenery->addSprite(underwaterFill);
    fill->setAnchor({0, 0});
    fill->setPosition(0, sceneryTop);
    fill->setScaleY(fillScale);
    for (int i = 0; i < int(std::size(strips)); i++) {
        auto strip = ScrollingStripe::add(*scenery, underwaterStrip[i], {0, strips[i].top}, strips[i].seconds, 1 + i);
        if (i == 0)
            addRays(*strip);
    }
    temperature = -0.25f;
    exitSeconds = timing.now().exit;
}

// On the strip and on the copy that follows it.
void IceB2_Underwater::addRays(Sprite& strip) {
    using namespace action;
    for (const Ray& ray : rays)
        for (const float copy : {0.0f, underwaterStrip[0].width}) {
            // As a child of the strip the ray scrolls with it, and the shift by one strip width
            // puts its twin at the same spot of the copy.
            auto light = strip.addSprite(ray.picture);
            light->setAnchor({0, 0.5f});
            light->setPosition(ray.place + Vec2{copy, 0});
            light->setRotation(ray.angle);
            light->setOpacity(std::uint8_t(dim + float(bright - dim) * ray.begun));
            // begun is the share of the first swing and pulse that is already over. At 0.5 the ray
            // starts with an opacity of 90 and needs half the time to reach 140. The slow one at
            // 170 degrees first turns to 160 within 2 s, then swings to 200 and back. Swing and
            // pulse run side by side with different periods.
            const float left = 1 - ray.begun, swing = ray.swingSeconds, pulse = ray.pulseSeconds;
            light->run(sequence({rotateBy(left * swing, left * ray.firstSwing),
                                 repeatForever(sequence(
                                     {rotateBy(swing, -2 * ray.firstSwing), rotateBy(swing, 2 * ray.firstSwing)}))}));
            light->run(sequence(
                {fadeTo(left * pulse, bright), repeatForever(sequence({fadeTo(pulse, dim), fadeTo(pulse, bright)}))}));
        }
}

void IceB2_Underwater::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    // The kinds repeat in turn, so neighbours in a shoal differ as long as there is more than one
    // kind.
    for (int i = 0; i < fishes; i++)
        enlist<Enemy_Fishes>(fish1 + i, *enemies, i % Enemy_Fishes::kinds);
    enlistSeveral<Enemy_Seahorse>(3, seahorse1, *enemies);
    enlistSeveral<Enemy_ElectricEel>(2, eel1, *enemies);
    enlist<Enemy_DestroyedIceMiniboss>(wreck, *wrecks);
}

void IceB2_Underwater::checkForEnemyReset() {
    StageSection::checkForEnemyReset();
    // The script holds no fishes, so without these two calls no shoal would come. Both lists share
    // the same fishes, the second as their second coming.
    playWaves(shoals.now().first);
    playWaves(shoals.now().second);
}

// The surface of the water sweeps up over the screen with all the rest, but in front of the ship.
void IceB2_Underwater::enter() {
    StageSection::enter();
    front = addFrontBatch("ice_b2.png");
    surface = front->addSprite({});
    surface->setPosition(0, -280);
    // Covers the distance the section still has to rise, in the same time, so that the surface
    // keeps its place relative to the water below. The position must therefore be read before the
    // rise has begun.
    surface->run(action::moveBy(timing.now().enter, {0, restY - position().y}));
    // This local name hides the table of waves above.
    auto waves = ScrollingStripe::create(*front, underwaterSurface);
    waves->scroll(surfaceSeconds, ScrollDirection::left);
    waves->addInParent(*surface, 0);
    foreground->setVisible(true);
}

void IceB2_Underwater::updateSection(float) {
    switch (phase) {
    case rising:
        if (phaseTime > timing.now().enter) {
            surface->setVisible(false);
            // The ice starts invisible and fades in while the phase darkening waits for the same
            // 1.5 s. It lies at depth 1, behind the stones at 2.
            ice = ScrollingStripe::create(*front, underwaterFront);
            ice->setScale(frontScale);
            ice->setOpacity(0);
            ice->scroll(frontSeconds, ScrollDirection::left);
            ice->addInParent(*front, 1);
            ice->run(action::fadeTo(fadeSeconds, 255));
            phase = darkening;
        }
        break;
    case darkening:
        if (phaseTime > fadeSeconds) {
            // The delays of 0, 2.088 s, 4.176 s and so on give each stone its turn.
            for (int i = 0; i < int(std::size(underwaterStone)); i++)
                sendStones(underwaterStone[i], stoneInterval * float(i));
            phase = passing;
        }
        break;
    case passing:
        if (phaseTime > timing.now().length) {
            exit();
            phase = leaving;
        }
        break;
    case leaving:
        // Waits until the gate covers the cut, and leaves ice alone that no longer scrolls.
        if (ice->getScrolling() && phaseTime > gateSeconds) {
            ice->cutToScreen();
            ice->scrollAfterCut(frontExtra);
        }
        break;
    }
}

// They take turns. None begins when the base has come.
void IceB2_Underwater::sendStones(const Rect& picture, float delay) {
    using namespace action;
    // The front batch keeps the stone after this method returns, which the reference held by the
    // action relies on.
    auto stone = front->addSprite(picture, 2);
    stone->setAnchor({0, 0});
    stone->setPosition(stoneStart);
    // Flight and pause together last one interval per stone, so the turns stay in order for good.
    // At 580 px in 2.32 s, or 250 px a second, stones follow each other 522 px apart. With a
    // single picture the pause would be negative.
    const float pause = stoneInterval * float(std::size(underwaterStone)) - stoneSeconds;
    const Action start = call(*this, [this, &piece = *stone] {
        piece.setPosition(stoneStart);
        // Checked at the start of a flight only: a stone under way when the section leaves still
        // crosses the screen, and later rounds stay hidden.
        piece.setVisible(phase != leaving);
    });
    // action:: is needed here because the parameter delay hides the function of that name.
    stone->run(sequence({action::delay(delay), repeatForever(sequence({start, moveBy(stoneSeconds, {-stoneWay, 0}),
                                                                       action::delay(pause)}))}));
}
