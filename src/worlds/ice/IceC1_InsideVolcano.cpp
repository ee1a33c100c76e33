#include "IceC1_InsideVolcano.h"

#include "ByDifficulty.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceTorrent.h"
#include "Enemy_StaticIceSpike.h"
#include "ScrollSteps.h"
#include "outline_cryovolcano.h"
#include "sheet_ice_b1c1.h"

namespace {

using namespace sheets::ice_b1c1;

struct Cast {
    int ships, screws;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{4, 6}, {4, 6}, {4, 6}, {4, 0}};

// clang-format off
enum Name { ship1, ship2, ship3, ship4, screw1, screw2, screw3, screw4, screw5, screw6, torrent };

constexpr auto& sweep = Enemy_IceTorrent::sweep;

// A tile of the cave, and the place in it from its upper left corner.
constexpr Vec2 inTile(float column, float row, float right, float down) {
    return Vec2{column + right, -row - down} * 32;
}

constexpr Wave easy[] = {
    {2, ship1, 0, inTile(36, 28, 0, 0.5f), {move(-288, 288), move(-192, 192).fire()}},
    {3, ship2, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {4, ship3, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {5, ship4, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {13.5f, ship1, 1, inTile(66, 33, 0, 0.1f) + Vec2{50, 50}, {move(-178, -178).pace(0.8f),
         curve(320, -320).bulge(-150).pace(0.5f), move(-224, -224).pace(0.5f)}},
    {22, ship1, 2, inTile(102, 64, 1, 0), {move(-5, 140).pace(0.85f), move(-5, 140).pace(0.85f),
         move(-5, 140).pace(0.85f)}},
    {23.5f, ship2, 1, inTile(102, 64, 1, 0), {move(-5, 140).pace(0.85f), move(-5, 140).pace(0.85f).fire(),
         move(-5, 140).pace(0.85f)}},
    {34.7f, torrent, 0, inTile(146, 83, 1, 0), {sweep(45, 200, 96, 3.5f)}},
    {39, screw1, 0, inTile(170, 92, 0.5f, 0.5f), {move(-600, 0).pace(1.5f)}},
    {40.5f, screw2, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{50, -60}, {move(-600, 0).pace(1.5f).fire()}},
    {39, screw3, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{0, -120}, {move(-600, 0).pace(1.5f)}},
    {42.5f, screw4, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{150, 20}, {move(-500, 0).pace(2.5f).fire()}},
    {42.5f, screw5, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{200, -60}, {move(-500, 0).pace(2.5f)}},
    {42.5f, screw6, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{150, -140}, {move(-500, 0).pace(2.5f).fire()}},
};

constexpr Wave normal[] = {
    {2, ship1, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {3, ship2, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {4, ship3, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {5, ship4, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {13.5f, ship1, 1, inTile(66, 33, 0, 0.1f) + Vec2{50, 50}, {move(-178, -178).pace(0.8f),
         curve(320, -320).bulge(-150).pace(0.5f), move(-224, -224).pace(0.5f)}},
    {23.5f, ship1, 2, inTile(102, 54, 1, 0) + Vec2{0, 50}, {move(0, -178), move(200, 0).pace(0.8f).fire(),
         move(400, -400).pace(0.6f)}},
    {34.7f, torrent, 0, inTile(146, 83, 1, 0), {sweep(45, 200, 96, 3.5f)}},
    {39, screw1, 0, inTile(170, 92, 0.5f, 0.5f), {move(-600, 0).pace(1.5f).fire()}},
    {40.5f, screw2, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{50, -60}, {move(-600, 0).pace(1.5f)}},
    {39, screw3, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{0, -120}, {move(-600, 0).pace(1.5f).fire()}},
    {42.5f, screw4, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{170, 20}, {move(-670, 0).pace(1.5f)}},
    {42.5f, screw5, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{150, -60}, {move(-600, 0).pace(1.5f).fire()}},
    {42.5f, screw6, 0, inTile(170, 92, 0.5f, 0.5f) + Vec2{170, -140}, {move(-670, 0).pace(1.5f)}},
};

constexpr Wave hard[] = {
    {2, ship1, 0, inTile(36, 28, 0, 0.5f), {move(-288, 288), move(-192, 192).fire()}},
    {3, ship2, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {4, ship3, 0, inTile(36, 28, 0, 0.5f), {move(-480, 480)}},
    {5, ship4, 0, inTile(36, 28, 0, 0.5f), {move(-144, 144), move(-336, 336).fire()}},
    {21, ship1, 1, inTile(102, 64, 1, 0), {move(-5, 140).pace(0.85f), move(-5, 140).pace(0.85f).fire(),
         move(-5, 140).pace(0.85f)}},
    {22, ship2, 1, inTile(102, 64, 1, 0), {move(1, 186.66667f).pace(0.85f), move(170, -10).pace(0.85f),
         move(200, -186.66667f).pace(0.5f), curve(200, 150).bulge(30).pace(0.5f).fire()}},
    {30.6f, torrent, 0, inTile(146, 83, 1, 0), {sweep(45, 200, 96, 3.5f)}},
    {35, ship1, 2, inTile(167, 93, 0.5f, 0.5f), {move(-100, 0), curve(-260, -93.333336f).bulge(30).fire()}},
    {36, ship2, 2, inTile(167, 93, 0.5f, 0.5f) + Vec2{90, 0}, {move(-100, 0), curve(-160, -93.333336f).bulge(30)}},
    {37, ship3, 1, inTile(167, 93, 0.5f, 0.5f) + Vec2{180, 0}, {move(-100, 0),
         curve(-160, -93.333336f).bulge(30).fire()}},
    {38, ship4, 1, inTile(167, 93, 0.5f, 0.5f) + Vec2{340, 0}, {move(-170, 0), curve(-160, -93.333336f).bulge(30)}},
};

// Icicles in the rock: where they are rooted, where they point (degrees, counter-clockwise from the right), and how many
// seconds they wait.
struct SpikePlace {
    Vec2 root;
    float angle, delay = 0;
};
constexpr SpikePlace easySpikes[] = {
    {{37, 32.1f}, 90},
    {{47, 24.9f}, 270},
    {{69, 40.1f}, 225},
    {{123, 63.9f}, 225},
    {{131, 66.9f}, 225},
};
constexpr SpikePlace normalSpikes[] = {
    {{45, 32.1f}, 90},
    {{71, 54.1f}, 45},
    {{125, 73.1f}, 45},
    {{141, 74.9f}, 270},
    {{157, 87.9f}, 225},
};
constexpr SpikePlace hardSpikes[] = {
    {{36, 32.1f}, 90},
    {{44, 24.9f}, 270},
    {{54, 37.1f}, 45},
    {{69, 39.9f}, 225},
    {{70, 53.1f}, 45},
    {{83, 53.9f}, 225, 0.5f},
    {{111, 64.1f}, 45},
    {{126, 74.1f}, 45},
};

struct CannonPlace {
    Vec2 place;
    float rotation;
    int ways;
};
constexpr CannonPlace easyCannons[] = {
    {{56.8f, 28}, 135, 2},
    {{88.8f, 61}, 45, 1},
    {{137.8f, 74}, 135, 1},
    {{142, 75.2f}, 180, 1},
    {{155.8f, 87}, 135, 2},
};
constexpr CannonPlace normalCannons[] = {
    {{57, 28}, 135, 1},
    {{86, 62}, 0, 1},
    {{91, 60}, 0, 1},
    {{121.8f, 63}, 135, 1},
    {{126, 65.2f}, 180, 1},
};
constexpr CannonPlace hardCannons[] = {
    {{56.8f, 28}, 135, 2},
    {{88.8f, 61}, 45, 2},
    {{137.8f, 74}, 135, 1},
    {{142, 75.2f}, 180, 1},
    {{155.8f, 87}, 135, 2},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {easy, easy, normal, hard};
constexpr ByDifficulty<std::span<const SpikePlace>> spikes = {easySpikes, easySpikes, normalSpikes, hardSpikes};
constexpr ByDifficulty<std::span<const CannonPlace>> cannons = {easyCannons, easyCannons, normalCannons, hardCannons};

// The way of the cave past the ship, tile by tile.
constexpr ScrollStep wayDown[] = {
    {-0.16f, 0.14f, 16},           {-0.16f, 0, 15}, {-0.16f, 0.16f, 30}, {-0.16f, 0, 30},
    {-0.16f, 0.16f, 10},           {-0.16f, 0, 5},  {-0.16f, 0.16f, 10}, {-0.16f, 0, 5},
    {-0.16f, 0.16f * 17 / 15, 15}, {-0.16f, 0, 13},
};
constexpr float tilesOnWay = 149;
constexpr ByDifficulty<float> waySeconds = {40, 40, 40, 35};
constexpr float entranceSeconds = 3.375f;
constexpr Vec2 start{0, 640}, entrance{-450, 0};

constexpr CaveWalls::Surface iceRock{
    .depth = 24, .copies = 2, .slippery = true, .slideOut = 5, .slideDepth = 24, .slideOver = 16};

constexpr float tileSize = 50, tileSeconds = 0.15f, tileScroll = 6;
constexpr Color backWallShade{200, 200, 200};

// Seconds before the end of the way.
constexpr float floorBefore = 4.8f, ceilingBefore = 3.4f, mouthBefore = 2, exitBefore = 0.1f;
constexpr float cliffHeight = 100, cliffDrop = 80, cliffSeconds = 2;
constexpr float lakeTop = -280, lakeRise = 32, lakeRiseSeconds = 1.06f;
constexpr int lakeStrips = 3;
constexpr float daylightWidth = 150, daylightSeconds = 1.875f, curtainWidth = 90, height = 280;
constexpr std::uint8_t daylightOpacity = 40;
constexpr float slideOutSeconds = 5;
constexpr Vec2 slideOut{-570, 0};

// A picture on its side, whose lower edge becomes the left one.
void standUp(Sprite& sprite, float x, float width) {
    const Size size = sprite.contentSize();
    sprite.setAnchor({0, 0});
    sprite.setRotation(90);
    sprite.setScale(height / size.width, width / size.height);
    sprite.setPosition(x, 0);
}

}

IceC1_InsideVolcano::IceC1_InsideVolcano() : IceVolcano("cryo_int.tmx") {
    namespace outline = outlines::cryovolcano;
    rock->setPosition(start);
    walls.addSurface(outline::insideCeiling, iceRock);
    walls.addSurface(outline::insideFloor, iceRock);

    backWall = ScrollingTilemap::create(*scenery, 1, tileSize, tileSize);
    backWall->addInParent(*scenery, 0);
    for (const int frame : {0, 1, 2, 3, 4, 5, 4, 3, 2, 1})
        backWall->addAnimationFrame(volcanoCaveTile[frame]);
    backWall->setAnimationFrametime(tileSeconds);
    backWall->setColor(backWallShade);
    cliffs = addIceCliffs(*scenery, 0, cliffHeight, lakeTop);

    daylight = scenery->addSprite(volcanoExitGlow, 1);
    standUp(*daylight, 480, daylightWidth);
    daylight->setOpacity(daylightOpacity);
    for (int i = 0; i < lakeStrips; i++)
        lake.push_back(ScrollingStripe::add(*scenery, volcanoLakeStrip,
                                            {0, lakeTop - volcanoLakeStrip.height * float(lakeStrips - 1 - i)},
                                            1 + 0.2f * float(i), 2 + i));
    temperature = -0.15f;
    exitSeconds = slideOutSeconds + 0.1f;
}

void IceC1_InsideVolcano::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistSeveral<Enemy_IceShip>(cast.ships, ship1, *enemies);
    enlistSeveral<Enemy_IceScrew>(cast.screws, screw1, *enemies);
    enlist<Enemy_IceTorrent>(torrent, *enemies);
    for (const SpikePlace& row : spikes.now()) {
        auto& spike = place<Enemy_StaticIceSpike>(*enemies);
        spike.setPosition(onRock(row.root));
        spike.config(row.angle, row.delay);
    }
    for (const CannonPlace& row : cannons.now())
        placeCannon(row.place, row.rotation, row.ways);
}

void IceC1_InsideVolcano::enter() {
    IceVolcano::enter();
    rock->run(action::sequence(
        {action::moveBy(entranceSeconds, entrance), scrollAlong(wayDown, waySeconds.now() / tilesOnWay)}));
    lastY = rock->position().y;
    const auto bring = [&](ScrollingStripe& row, float before, float way) {
        row.run(action::sequence(
            {action::delay(entranceSeconds + waySeconds.now() - before), action::moveBy(cliffSeconds, {0, way})}));
    };
    bring(*cliffs[0], ceilingBefore, -cliffDrop);
    bring(*cliffs[1], floorBefore, cliffHeight);
    curtain = std::make_shared<Sprite>(scenery->texture(), volcanoExitCurtain);
    standUp(*curtain, 477, curtainWidth);
    curtain->setVisible(false);
    addToForeground(curtain);
    foreground->setVisible(true);
}

void IceC1_InsideVolcano::updateSection(float dt) {
    const float untilEnd = entranceSeconds + waySeconds.now() - sectionTime;
    switch (phase) {
    case windingDown:
        if (untilEnd < mouthBefore) {
            showMouth();
            phase = atTheMouth;
        }
        break;
    case atTheMouth:
        if (untilEnd < exitBefore) {
            exit();
            phase = outside;
        }
        break;
    }
    if (phase != outside)
        scrollBackWall();
    backWall->tick(dt);
    walls.addImpactAreas(*rock);
}

// The lake comes up from below, and light falls in from the right.
void IceC1_InsideVolcano::showMouth() {
    for (auto& strip : lake)
        strip->run(action::moveBy(lakeRiseSeconds, {0, lakeRise}));
    daylight->run(action::moveBy(daylightSeconds, {-daylightWidth, 0}));
}

// It follows the cave: to the left, and upwards while the ship descends.
void IceC1_InsideVolcano::scrollBackWall() {
    if (sectionTime < entranceSeconds)
        return;
    const float y = rock->position().y;
    const bool rises = y > lastY;
    if (!backWall->getScrolling() || rises != descending)
        backWall->scroll(-tileScroll, rises ? tileScroll : 0);
    descending = rises;
    lastY = y;
}

// The cave stops, and all of it slides out behind the rim of its mouth.
void IceC1_InsideVolcano::exit() {
    IceVolcano::exit();
    rock->stopAllActions();
    backWall->cutToScreen();
    for (auto& row : cliffs)
        row->cutToScreen();
    for (auto& strip : lake)
        strip->cutToScreen();
    curtain->setVisible(true);
    for (Node* part : std::initializer_list<Node*>{this, curtain.get()})
        part->run(action::moveBy(slideOutSeconds, slideOut));
}
