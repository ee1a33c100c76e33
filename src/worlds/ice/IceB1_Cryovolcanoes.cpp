/*
 * Runs a flight over scrolling mountain ranges that ends in the climb along a giant volcano. The
 * constructor builds rock, walls, sky, planets, ranges and small volcanoes from the tables, and
 * initEnemies() picks cast and waves by difficulty and sets the cannons into the flank.
 * updateSection() then goes one way through the phases: the first waits for arrivalTime, the later
 * ones read the elapsed time of the one journey action that moves the rock. So the sinking
 * scenery, the tint, the eruptions and the exit keep step with the climb.
 */
#include "IceB1_Cryovolcanoes.h"

#include "ByDifficulty.h"
#include "Enemy_3WayShot.h"
#include "Enemy_ArticulatedGuns.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSword.h"
#include "Moon.h"
#include "Random.h"
#include "ScrollSteps.h"
#include "outline_cryovolcano.h"
#include "sheet_ice_b1c1.h"

namespace {

using namespace sheets::ice_b1c1;

// Seconds before the giant volcano sets off, from the easiest to the hardest difficulty. The
// tables send their last waves before it at 23, 32 and 40.5, so a wave added after these may need
// a later arrival.
constexpr ByDifficulty<float> arrivalTime = {27, 27, 35, 46};

// How many of each kind get enlisted. They are named from ship1, sword1, screw1 and shooter1
// upwards, so 4 ships cover ship1 to ship4.
struct Cast {
    int ships, swords, screws, shooters;
};
// A row must reach the highest name in its wave table: hard uses ship4, sword2 and screw6, hence
// {4, 2, 6, 0}, while easy stops at ship3.
constexpr ByDifficulty<Cast> castByDifficulty = {{3, 0, 6, 0}, {3, 0, 6, 0}, {4, 0, 6, 2}, {4, 2, 6, 0}};

// clang-format off
enum Name {
    // Names of one kind must stand side by side and in order, because enlistSeveral() gets just
    // the first name and a count.
    carrier, ship1, ship2, ship3, ship4, sword1, sword2, screw1, screw2, screw3, screw4, screw5, screw6, guns, shooter1,
    shooter2,
};

// References, so that the wave tables can write these helpers by their bare names.
constexpr auto& aim = Enemy_ArticulatedGuns::aim;
constexpr auto& behaviorChange = Enemy_ArticulatedGuns::behaviorChange;
constexpr auto& firstShotWave = Enemy_3WayShot::firstShotWave;
constexpr auto& secondShotWave = Enemy_3WayShot::secondShotWave;

// A row gives the time, the enemy, a count from 0 of how often it has come before, the start and
// the legs: screw1 comes as 0 at 7.5 s and again as 1 at 16 s. Legs are relative, so 500 and then
// -520 ends at x = -20. The last row lies far behind the arrival time of 27 s and belongs to the
// volcano.
constexpr Wave easy[] = {
    {2.5f, ship1, 0, {-30, -10}, {move(300, 0), move(200, 80).fire()}},
    {4, ship2, 0, {-30, -90}, {move(300, 0), move(200, 160).fire()}},
    {5.5f, ship3, 0, {-30, -170}, {move(300, 0), move(200, 240).fire()}},
    {7.5f, screw1, 0, {500, -10}, {move(-520, 0)}},
    {7.5f, screw2, 0, {500, -190}, {move(-520, 0)}},
    {8.75f, guns, 0, {600, -100}, {aim(0, 0, 45, -45, true, false), behaviorChange(2, false, false),
         behaviorChange(3.5f, false, true), behaviorChange(4.5f, false, false), move(-720, 0).pace(1.3f)}},
    {14, carrier, 0, {500, -180}, {move(-520, 0).pace(1.25f)}},
    {16, screw1, 1, {500, -20}, {move(-520, 0).fire()}},
    {16, screw2, 1, {500, -180}, {move(-520, 0).fire()}},
    {17.5f, screw3, 0, {500, -100}, {move(-520, 0)}},
    {19, screw4, 0, {500, -20}, {move(-520, 0)}},
    {19, screw5, 0, {500, -180}, {move(-520, 0)}},
    {20.5f, screw6, 0, {500, -100}, {move(-520, 0).fire()}},
    {23, guns, 1, {600, -100}, {aim(0, 0, 45, -45, true, false), behaviorChange(2, true, true),
         behaviorChange(3.5f, true, false), behaviorChange(4, true, true), behaviorChange(5.5f, true, false),
         behaviorChange(6, true, true), move(-720, 0).pace(1.2f)}},
    {60, carrier, 1, {510, -150}, {move(-540, 0).pace(0.75f)}, carryExtraShip},
};

// The screws fly in pairs mirrored about y = -100: screw1 goes from -80 up to 0 while screw4 goes
// from -120 down to -200. Change both rows of a pair together.
constexpr Wave normal[] = {
    {1.5f, ship1, 0, {450, 60}, {curve(-300, -320).bulge(50).pace(0.75f)}},
    {4, ship2, 0, {450, -260}, {curve(-300, 320).bulge(50).pace(0.75f).fire()}},
    {5.5f, screw1, 0, {500, -80}, {move(-150, 0), move(-150, 80).fire(), move(-220, 0)}},
    {5.5f, screw4, 0, {500, -120}, {move(-150, 0), move(-150, -80).fire(), move(-220, 0)}},
    {6.5f, screw2, 0, {500, -80}, {move(-150, 0), move(-150, 80).pace(1.5f).fire(), move(-220, 0)}},
    {6.5f, screw5, 0, {500, -120}, {move(-150, 0), move(-150, -80).pace(1.5f).fire(), move(-220, 0)}},
    {7.5f, ship3, 0, {300, 60}, {curve(-200, -320).bulge(50).pace(0.75f)}},
    {7.5f, screw3, 0, {500, -80}, {move(-150, 0), move(-150, 80).pace(2).fire(), move(-220, 0)}},
    {7.5f, screw6, 0, {500, -120}, {move(-150, 0), move(-150, -80).pace(2).fire(), move(-220, 0)}},
    {9.5f, ship4, 0, {250, -260}, {curve(-120, 320).bulge(50).pace(0.75f)}},
    {11.5f, shooter1, 0, {510, -100}, {firstShotWave(350, 3, 0.25f, 0)}},
    {14.5f, shooter2, 0, {510, -50}, {firstShotWave(400, 3, 0.25f, 1), secondShotWave(200, 3, 0.25f)}},
    {16.5f, ship1, 1, {-30, -190}, {curve(280, 100).bulge(50).pace(0.9f), move(10, 0), move(-50, 0),
         curve(-250, 100).bulge(50).pace(0.75f).fire()}},
    {19.5f, ship2, 1, {-30, 0}, {move(200, 0), curve(360, -280).bulge(40).pace(0.75f).fire()}},
    {22.5f, guns, 0, {600, -100}, {aim(0, 0, 45, -45, true, false), behaviorChange(2, false, false),
         behaviorChange(3.5f, false, true), behaviorChange(4.5f, false, false), move(-720, 0)}},
    {26.5f, ship1, 2, {-30, 20}, {move(200, 0).pace(1.2f, 1), curve(150, -90).bulge(30).pace(0.75f),
         move(200, 0).fire()}},
    {26.5f, ship2, 2, {-30, -220}, {move(200, 0).pace(1.2f, 1), curve(150, 90).bulge(30).pace(0.75f),
         move(200, 0).fire()}},
    {32, carrier, 0, {500, -160}, {move(-520, 0).pace(1.25f)}},
};

// At 24.5 s three screws come from either side in interlocking rows, -10, -80, -150 from the right
// and -50, -120, -190 from the left. They halt at x = 420 and x = 60, and 440 px more take them to
// -20 and 500.
constexpr Wave hard[] = {
    {1.5f, screw1, 0, {500, 0}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).fire()}},
    {1.5f, screw2, 0, {500, -40}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).pace(0.8f, 1).fire()}},
    {1.5f, screw3, 0, {500, -80}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).pace(0.6f, 1).fire()}},
    {1.5f, screw4, 0, {500, -120}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).pace(0.6f, 1).fire()}},
    {1.5f, screw5, 0, {500, -160}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).pace(0.8f, 1).fire()}},
    {1.5f, screw6, 0, {500, -200}, {move(-100, 0).pace(1.5f, 1), move(-420, 0).fire()}},
    {6.5f, carrier, 0, {500, -240}, {move(-520, 0).pace(1.25f)}},
    {7.5f, sword1, 0, {500, -40}, {move(-400, 0).pace(0.75f, 1).clockwise(0.5f),
         move(220, 0).pace(0.75f, 1).clockwise(0.5f), pause(1.5f).clockwise(0.25f),
         curve(-300, 140).bulge(60).pace(0.5f).clockwise(0.25f)}},
    {12, sword2, 0, {500, -160}, {move(-400, 0).pace(0.75f, 1).counterclockwise(0.5f),
         pause(1.5f).counterclockwise(0.25f), curve(300, -140).bulge(60).pace(0.5f).counterclockwise(0.25f)}},
    {14.5f, ship1, 0, {450, -260}, {curve(-300, 320).bulge(50).pace(0.75f)}},
    {17, ship2, 0, {450, -260}, {curve(-300, 320).bulge(50).pace(0.75f).fire()}},
    {20.5f, ship3, 0, {30, 60}, {curve(300, -320).bulge(50).pace(0.75f).fire()}},
    {22.5f, ship4, 0, {30, 60}, {curve(300, -320).bulge(50).pace(0.75f).fire()}},
    {24.5f, screw1, 1, {500, -10}, {move(-80, 0), pause(1.5f).fire(), move(-440, 0).pace(0.5f, 1).fire()}},
    {24.5f, screw2, 1, {500, -80}, {move(-80, 0), pause(1.5f).fire(), move(-440, 0).pace(0.5f, 1).fire()}},
    {24.5f, screw3, 1, {500, -150}, {move(-80, 0), pause(1.5f).fire(), move(-440, 0).pace(0.5f, 1).fire()}},
    {24.5f, screw4, 1, {-20, -50}, {move(80, 0), pause(1.5f).fire(), move(440, 0).pace(0.5f, 1).fire()}},
    {24.5f, screw5, 1, {-20, -120}, {move(80, 0), pause(1.5f).fire(), move(440, 0).pace(0.5f, 1).fire()}},
    {24.5f, screw6, 1, {-20, -190}, {move(80, 0), pause(1.5f).fire(), move(440, 0).pace(0.5f, 1).fire()}},
    {29.5f, ship1, 1, {510, -60}, {curve(-400, 40).bulge(30).pace(0.75f).turn(),
         curve(500, 40).bulge(-30).pace(0.75f).fire()}},
    {29.5f, ship2, 1, {510, -140}, {curve(-400, -40).bulge(30).pace(0.75f).fire().turn(),
         curve(500, -40).bulge(-30).pace(0.75f)}},
    {31, ship3, 1, {510, -70}, {curve(-400, 40).bulge(30).pace(0.75f).fire().turn(),
         curve(500, 40).bulge(-30).pace(0.75f)}},
    {31, ship4, 1, {510, -130}, {curve(-400, -40).bulge(30).pace(0.75f).turn(),
         curve(500, -40).bulge(-30).pace(0.75f).fire()}},
    {34.5f, guns, 0, {-120, -100}, {aim(0, 0, 50, -50, true, false), behaviorChange(2.5f, true, true), move(200, 0),
         pause(2), move(520, 0).pace(0.75f, 1)}},
    {39.5f, ship1, 2, {-30, -60}, {curve(400, 40).bulge(30).pace(0.75f).fire().turn(),
         curve(-500, 40).bulge(-30).pace(0.75f)}},
    {39.5f, ship2, 2, {-30, -140}, {curve(400, -40).bulge(30).pace(0.75f).turn(),
         curve(-500, -40).bulge(-30).pace(0.75f).fire()}},
    {40.5f, ship3, 2, {-30, -70}, {curve(400, 40).bulge(30).pace(0.75f).turn(),
         curve(-500, 40).bulge(-30).pace(0.75f).fire()}},
    {40.5f, ship4, 2, {-30, -130}, {curve(400, -40).bulge(30).pace(0.75f).fire().turn(),
         curve(-500, -40).bulge(-30).pace(0.75f)}},
};

// Who sits in the flank: the place in tiles, how far it leans to the left, and how many ways it fires, 0 for nobody.
struct CannonPlace {
    // y counts downwards here, as in solidRock: 94.95 is near the foot and 11.25 near the top.
    Vec2 place;
    float rotation;
    ByDifficulty<int> ways;
};
// Sorted from the foot to the top, the order in which the climbing ship meets them.
constexpr CannonPlace cannons[] = {
    {{6, 94.95f}, 45, {0, 1, 3, 3}},
    {{14, 85.95f}, 45, {0, 0, 1, 1}},
    {{19, 79.55f}, 90, {0, 1, 1, 1}},
    {{21, 73.95f}, 90, {0, 0, 0, 1}},
    {{21, 66.95f}, 90, {0, 0, 1, 1}},
    {{26, 53.95f}, 45, {0, 1, 1, 1}},
    {{33, 44.95f}, 90, {0, 2, 2, 2}},
    {{34, 41.95f}, 90, {0, 1, 1, 1}},
    {{35, 36.95f}, 90, {0, 2, 2, 2}},
    {{35, 28.95f}, 90, {0, 2, 2, 2}},
    {{36, 23.95f}, 45, {0, 1, 1, 1}},
    {{41, 17.65f}, 90, {0, 1, 3, 3}},
    {{40, 11.25f}, 135, {0, 0, 0, 2}},
};
constexpr float sunken = 5; // px: so deep their feet stand in the ice
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {easy, easy, normal, hard};

struct CraterPlace {
    // Index into both rangeTable and ranges, from 0 for the farthest to 3 for the nearest.
    int range;
    Vec2 place; // from the range's lower left corner
    float rotation, scale;
};
// The scale grows with nearness, from 0.1 on range 0 to 0.7 and 0.8 on range 3, so that the
// eruptions fit the distance of their mountains.
constexpr CraterPlace craters[] = {
    {0, {36, 19}, 270, 0.1f},  {0, {166, 24}, 270, 0.1f},  {0, {285, 23}, 270, 0.1f},  {0, {404, 25}, 270, 0.1f},
    {1, {136, 23}, 315, 0.3f}, {1, {315, 38}, 270, 0.25f}, {1, {425, 32}, 270, 0.25f}, {2, {220, 35}, 260, 0.6f},
    {2, {495, 49}, 280, 0.6f}, {2, {155, 63}, 275, 0.5f},  {3, {76, 45}, 280, 0.8f},   {3, {193, 61}, 200, 0.8f},
    {3, {324, 56}, 290, 0.8f}, {3, {219, 107}, 270, 0.7f},
};
constexpr int chanceOfEruption = 25; // one in so many ticks

// The mountain ranges from afar to near: seconds for a screen's width, and how the steam of their volcanoes looks.
struct Range {
    Rect picture;
    float duration;
    std::uint8_t grey, opacity;
};
// Nearer ranges cross the screen faster, in 2 s instead of 3.5 s, which gives the depth. The row
// order also sets the drawing order and the indices used by craters.
constexpr Range rangeTable[] = {
    {volcanoMountains[0], 3.5f, 160, 140},
    {volcanoMountains[1], 3, 220, 180},
    {volcanoMountains[2], 2.5f, 200, 160},
    {volcanoMountains[3], 2, 250, 210},
};

constexpr float horizon = -28, skyStretch = 10;
constexpr std::uint8_t moonOpacity = 204;
constexpr Moon planetInTheCorner{_typeStage::none, volcanoCornerPlanet}, smallMoon{_typeStage::none, volcanoSmallMoon};
constexpr Moon waterMoon{_typeStage::water, planetWater[0], planetWater[1]};
constexpr Moon wastelandMoon{_typeStage::wasteland, planetWasteland[0], planetWasteland[1]};

// The way of the giant volcano past the ship, in steps of 3 s; then it slides on into the tunnel.
constexpr ScrollStep flankPastTheShip[] = {
    {-1.5f, 0},      {-1.44f, -1.3f}, {-1, -1.3f},     {-0.72f, -1.3f}, {-0.72f, -1.3f}, {-0.44f, -1.3f},
    {-0.37f, -1.3f}, {-0.35f, -1.3f}, {-0.35f, -1.3f}, {-0.37f, -1.3f}, {-0.72f, -1.3f},
};
// The eleven steps take 33 s: the first moves the volcano sideways only, and the other ten are the
// 30 s of the climb. One more step needs 3 s more in climbSeconds, or the phases run ahead of the
// rock.
constexpr float stepSeconds = 3, climbSeconds = 30, tunnelSeconds = 4.5f;
constexpr Vec2 volcanoStart{480, 3240};
// It ends where the rock looks as it does at the begin of the cave inside, which takes its place without a jump two
// ticks after this section has gone.
constexpr Vec2 wayIntoTunnel{-676, 0};
constexpr float changeSeconds = 0.1f;

// Sinking by 252 px takes the moons from y = 205 and 134 to -47 and -118. Their own way of 138 px
// is spread over climb and tunnel, 34.5 s, which makes 4 px a second.
constexpr Vec2 sceneryWay{0, -252}, moonsWay{-138, 0};
constexpr float lastEruption = 15, strongestGlow = 50;

// The mountain is solid all through: corner, width and height in pixels, from the top to the bottom.
// clang-format off
constexpr Rect solidRock[] = {
    {1408, 72, 832, -288}, {1312, 264, 96, -64}, {1376, 552, 864, -256}, {1184, 808, 1056, -608},
    {1120, 1416, 1120, -160}, {1056, 1576, 1184, -96}, {960, 1672, 1280, -96}, {864, 1768, 1376, -160},
    {768, 1928, 1472, -576}, {672, 2504, 1568, -160}, {576, 2664, 1664, -128}, {480, 2792, 1760, -128},
    {384, 2920, 1856, -96}, {288, 3016, 1952, -96}, {192, 3112, 2048, -96},
};
// clang-format on

constexpr CaveWalls::Surface slope{.depth = 32, .copies = 2};
// Depth and copies match the slope; what sets the tunnel apart is that it is slippery.
constexpr CaveWalls::Surface tunnel{.depth = 32, .copies = 2, .slippery = true, .slideOut = 5, .slideDepth = 32};

}

// Layers the scenery by depth: the planets at 1 to 4, the ranges from 5 on, so that mountains
// cover planets. Whatever hangs in the scenery sinks with it during the climb.
IceB1_Cryovolcanoes::IceB1_Cryovolcanoes() : IceVolcano("cryo_ext.tmx"), fliers(addBatch("icecommon.png", 2)) {
    namespace outline = outlines::cryovolcano;
    // Lets the wave tables count y downwards from 0: a start at -100 lies at 180 outside the
    // batch.
    fliers->setPosition(0, 280);
    rock->setPosition(volcanoStart);
    walls.addSurface(outline::flank, slope);
    walls.addSurface(outline::rockAboveTunnel, slope);
    walls.addSurface(outline::tunnelFloor, tunnel);
    walls.addSurface(outline::tunnelCeiling, tunnel);
    // A negative height reaches downwards in these blocks: the one from 552 with -256 ends at 808,
    // just where the next begins.
    walls.addBlocks(solidRock);

    sky = scenery->addSprite(volcanoSky);
    sky->setAnchor({0, 0});
    sky->setScaleY(skyStretch);
    sky->setPosition(0, horizon);
    cornerPlanet = planetInTheCorner.addTo(*scenery, {480, 30}, 1);
    cornerPlanet->setAnchor({1, 1});
    cornerPlanet->setOpacity(moonOpacity);
    smallMoon.addTo(*scenery, {260, -10}, 2);
    moons = {waterMoon.addTo(*scenery, {160, 205}, 3), wastelandMoon.addTo(*scenery, {316, 134}, 4)};
    for (auto& moon : moons)
        moon->setOpacity(moonOpacity);

    float top = horizon;
    for (const Range& range : rangeTable) {
        // size() is read before the new range goes in, so the depths are 5, 6, 7 and 8.
        ranges.push_back(
            ScrollingStripe::add(*scenery, range.picture, {0, top}, range.duration, 5 + int(ranges.size())));
        top -= range.picture.height;
    }
    for (const CraterPlace& crater : craters) {
        const Range& range = rangeTable[crater.range];
        // The crater becomes a child of its range and scrolls along with it, so the ranges have to
        // be there before this loop.
        volcanoes.emplace_back(*ranges[std::size_t(crater.range)], crater.place, crater.rotation, crater.scale);
        volcanoes.back().setLook({range.grey, range.grey, range.grey}, range.opacity);
    }
    temperature = -0.1f;
    exitSeconds = 0.5f;
}

// Cast and waves are both looked up for the current difficulty and must fit together: a wave can
// only send a name that was enlisted here.
void IceB1_Cryovolcanoes::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_IceShip>(cast.ships, ship1, *fliers);
    enlistSeveral<Enemy_IceSword>(cast.swords, sword1, *fliers);
    enlistSeveral<Enemy_IceScrew>(cast.screws, screw1, *fliers);
    enlist<Enemy_ArticulatedGuns>(guns, *fliers);
    enlistSeveral<Enemy_3WayShot>(cast.shooters, shooter1, *fliers);
    for (const CannonPlace& cannon : cannons)
        if (cannon.ways.now() > 0) {
            // Shifts the cannon by 5 px, converted to tiles, against the way it points. At a lean
            // of 90 the vector for 180 degrees is (-1, 0), negated (1, 0): to the right, into the
            // rock. The sign of y flips because the places count it downwards.
            const Vec2 intoRock = -unitVector(90 + cannon.rotation) * (sunken / tile);
            placeCannon(cannon.place + Vec2{intoRock.x, -intoRock.y}, cannon.rotation, cannon.ways.now());
        }
}

// Takes at most one phase change a tick. The phases must keep their order in the enum, since the
// eruptions are decided by phase < climbing.
void IceB1_Cryovolcanoes::updateSection(float dt) {
    // Negative during the first step, while the volcano only comes closer, and 0 when the climb
    // starts. It means nothing before the journey runs, and no branch uses it then.
    const float climbed = journey.elapsed() - stepSeconds; // seconds
    switch (phase) {
    case overMountains:
        if (phaseTime > arrivalTime.now()) {
            // One sequence carries the rock through steps and tunnel, 37.5 s in all, and its run
            // is kept as the clock for the later phases.
            journey = rock->run(action::sequence(
                {scrollAlong(flankPastTheShip, stepSeconds), action::moveBy(tunnelSeconds, wayIntoTunnel)}));
            phase = arriving;
        }
        break;
    case arriving:
        if (climbed >= 0) {
            startClimb();
            phase = climbing;
        }
        break;
    case climbing:
        // The tick that ends the climb can overshoot 30 s; the limit of 1 keeps the tint at its
        // final strength.
        glow(std::min(climbed / climbSeconds, 1.0f));
        if (climbed >= climbSeconds)
            phase = intoTheTunnel;
        break;
    case intoTheTunnel:
        // True from 30 + 4.5 - 0.1 - 0.01 = 34.39 s on, about a tenth of a second before the slide
        // ends, so the rock is still moving at the change. The phase left has no case, which keeps
        // exit() from being called again.
        if (climbed > climbSeconds + tunnelSeconds - changeSeconds - 0.01f) {
            exit();
            phase = left;
        }
        break;
    }
    // New eruptions stop halfway up, after 15 of the 30 s, but the ticking goes on so that those
    // already begun can finish.
    updateCryovolcanoes(dt, phase < climbing || (phase == climbing && climbed < lastEruption));
    // The rock moves from the first tick of the journey, so its walls are entered anew each tick
    // at its present place.
    if (phase != overMountains)
        walls.addImpactAreas(*rock);
}

void IceB1_Cryovolcanoes::updateCryovolcanoes(float dt, bool erupting) {
    for (auto& volcano : volcanoes) {
        volcano.tick(dt);
        // The random number is drawn last, only for a volcano at rest. It then waits 25 ticks on
        // average, which keeps the volcanoes out of step.
        if (erupting && volcano.readyToShoot() && randomBelow(chanceOfEruption) == 0)
            volcano.shoot();
    }
}

// All but the planet in the corner sinks out of view, and two other worlds come down into it.
void IceB1_Cryovolcanoes::startClimb() {
    scenery->run(action::moveBy(climbSeconds, sceneryWay));
    // The planet is a child of the sinking scenery; the opposite move over the same time holds it
    // still on the screen. Both must share way and duration.
    cornerPlanet->run(action::moveBy(climbSeconds, -sceneryWay));
    for (auto& moon : moons)
        moon->run(action::moveBy(climbSeconds + tunnelSeconds, moonsWay));
}

// Takes the climbed share from 0 to 1 and lowers green and blue together, from 255 through 230 at
// half way to 205, so that sky and ranges turn reddish.
void IceB1_Cryovolcanoes::glow(float climbed) {
    const auto cold = std::uint8_t(255 - climbed * strongestGlow);
    sky->setColor({255, cold, cold});
    for (auto& range : ranges)
        range->setColor({255, cold, cold});
}
