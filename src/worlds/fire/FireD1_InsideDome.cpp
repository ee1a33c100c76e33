#include "FireD1_InsideDome.h"

#include "Enemy_FireShip.h"
#include "Enemy_Kamikaze.h"
#include "Enemy_RotatingShield.h"
#include "FireC1_LavaOcean.h"
#include "Fire_CommonBackground.h"
#include "Leapfrog.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_fire_d1.h"

#include <algorithm>

namespace {

using namespace sheets::fire_d1;

// BEGINNER never comes here.
struct Cast {
    int ships, kamikazes, shields;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{0, 0, 0}, {4, 2, 0}, {5, 3, 1}, {5, 3, 1}};
constexpr int shieldPieces = 6;

enum Name { carrier, ship1, ship2, ship3, ship4, ship5, kamikaze1, kamikaze2, kamikaze3, shield };
constexpr auto& followAndAttack = Enemy_Kamikaze::followAndAttack;

// A piece of debris: when, from where, how far it flies across the screen, and how long it would take from nothing to
// full size.
struct Fragment {
    float time;
    Vec2 start, way;
    float zoomSeconds;
};

// The scene stands higher from its rise on: what is seen lies between y -397 and -117, for the carrier between -320 and
// -40.
// clang-format off
constexpr Wave easy[] = {
    {2.5f, ship1, 0, {360, -447}, {curve(-20, 380).bulge(-90)}},
    {4, ship2, 0, {360, -447}, {curve(-20, 380).bulge(-90)}},
    {5.5f, ship3, 0, {360, -447}, {curve(-20, 380).bulge(-90)}},
    {7, ship4, 0, {360, -447}, {curve(-20, 380).bulge(-90)}},
    {6, kamikaze1, 0, {300, -97}, {move(0, -50).pace(1, 4), followAndAttack(3)}},
    {9.5f, kamikaze2, 0, {100, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {13, kamikaze1, 1, {200, -97}, {move(0, -50).pace(1, 4), followAndAttack(1)}},
    {16, ship1, 1, {330, -447}, {curve(60, 250).bulge(90), move(-400, 0)}},
    {18.5f, ship2, 1, {250, -447}, {curve(40, 180).bulge(60), move(-320, 0)}},
    {21, ship1, 2, {100, -447}, {curve(-40, 300).bulge(50), move(450, 0)}},
    {22.5f, ship3, 1, {125, -447}, {curve(-30, 225).bulge(50), move(420, 0)}},
    {24, ship4, 1, {150, -447}, {curve(-20, 150).bulge(50), move(380, 0)}},
    {31, carrier, 0, {500, -160}, {move(-520, 0)}},
    {34, kamikaze2, 1, {100, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {37.5f, kamikaze1, 2, {300, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {40, kamikaze2, 2, {100, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {43, ship1, 3, {510, -167}, {curve(-380, -50).bulge(50).fire(), move(450, -20).fire()}},
    {44.5f, ship2, 2, {510, -167}, {curve(-380, -50).bulge(50).fire(), move(450, -20).fire()}},
    {43, ship3, 2, {510, -347}, {curve(-380, 50).bulge(50).fire(), move(450, 20).fire()}},
    {44.5f, ship4, 2, {510, -347}, {curve(-380, 50).bulge(50).fire(), move(450, 20).fire()}},
};

constexpr Fragment easyDebris[] = {
    {29.5f, {280, -367}, {-200, 220}, 2},
    {30.1f, {120, -327}, {280, 170}, 2.5f},
    {30.7f, {360, -367}, {-280, 110}, 2},
    {31.3f, {40, -327}, {320, 50}, 2.5f},
    {31.9f, {440, -367}, {-300, 10}, 2},
    {32.5f, {200, -327}, {40, 130}, 2},
};

constexpr Wave normal[] = {
    {2.5f, shield, 0, {300, -477}, {move(-150, 0).pace(0, 1), curve(220, 220).bulge(60).pace(0.75f, 0.75f),
         pause(1).fire(), curve(-320, 220).bulge(-60).pace(0.75f, 0.75f)}},
    {9, ship1, 0, {510, -197}, {move(-150, 0), move(-50, 50), move(-340, 0).fire()}},
    {9, ship2, 0, {510, -237}, {move(-150, 0), move(-50, 25), move(-340, 0).fire()}},
    {9, ship3, 0, {510, -277}, {move(-150, 0), move(-25, -25), move(-340, 0).fire()}},
    {9, ship4, 0, {510, -317}, {move(-150, 0), move(-50, -50), move(-340, 0).fire()}},
    {11.5f, ship5, 0, {-30, -257}, {move(100, 0), move(440, 0).fire()}},
    {14, kamikaze1, 0, {300, -97}, {move(0, -50).pace(1, 4), followAndAttack(3)}},
    {17.5f, kamikaze2, 0, {300, -97}, {move(0, -50).pace(1, 4), followAndAttack(3)}},
    {18.5f, kamikaze3, 0, {300, -417}, {curve(0, 270).bulge(-50), followAndAttack(3.5f)}},
    {19.5f, ship1, 1, {-30, -147}, {move(150, 0).pace(1.5f, 1.5f), move(50, -50).pace(1.5f, 1.5f),
         move(340, 0).fire()}},
    {19.5f, ship2, 1, {-30, -212}, {move(150, 0).pace(1.5f, 1.5f), move(50, -25).pace(1.5f, 1.5f),
         move(340, 0).fire()}},
    {19.5f, ship3, 1, {-30, -302}, {move(150, 0).pace(1.5f, 1.5f), move(50, 25).pace(1.5f, 1.5f),
         move(340, 0).fire()}},
    {19.5f, ship4, 1, {-30, -367}, {move(150, 0).pace(1.5f, 1.5f), move(50, 50).pace(1.5f, 1.5f),
         move(340, 0).fire()}},
    {24, carrier, 0, {500, -100}, {move(-520, 0).pace(0.8f, 1)}},
    {24.5f, shield, 1, {550, -257}, {move(-350, 0).fire(), curve(-300, -220).bulge(-60).pace(0.75f, 0.75f)}},
    {37.5f, kamikaze1, 1, {100, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {40, kamikaze2, 1, {240, -97}, {move(0, -50).pace(1, 4), followAndAttack(2)}},
    {42.5f, kamikaze3, 1, {379, -97}, {move(0, -50).pace(1, 4), followAndAttack(2.5f)}},
    {44, ship1, 2, {510, -177}, {move(-150, 0), move(-390, -120).fire()}},
    {45.5f, ship2, 2, {510, -337}, {move(-150, 0), move(-390, 120).fire()}},
    {47, ship3, 2, {510, -177}, {move(-150, 0), move(-390, -120).fire()}},
    {48.5f, ship4, 2, {510, -337}, {move(-150, 0), move(-390, 120).fire()}},
    {50, ship5, 1, {510, -177}, {move(-540, 0).pace(0.5f, 1).fire()}},
};

constexpr Fragment normalDebris[] = {
    {32.5f, {240, -367}, {110, 190}, 2},
    {33.1f, {310, -327}, {-260, 190}, 2.5f},
    {33.7f, {170, -367}, {130, 90}, 2},
    {34.3f, {450, -327}, {-210, 180}, 2.5f},
    {34.9f, {30, -367}, {400, 20}, 2},
    {35.5f, {380, -327}, {-350, 30}, 2.5f},
    {36.1f, {100, -367}, {70, 150}, 2},
};

constexpr Wave hard[] = {
    {2.5f, ship1, 0, {340, -437}, {curve(80, 280).bulge(60).pace(0.75f, 0.75f).fire(),
         move(-450, 0).pace(0.75f, 1).fire()}},
    {3.5f, ship2, 0, {320, -437}, {curve(80, 150).bulge(80).pace(0.75f, 0.75f).fire(),
         move(-430, 0).pace(0.75f, 1).fire()}},
    {4.5f, ship3, 0, {360, -437}, {curve(80, 250).bulge(70).pace(0.75f, 0.75f).fire(),
         move(-470, 0).pace(0.75f, 1).fire()}},
    {5.5f, ship4, 0, {350, -437}, {curve(80, 130).bulge(80).pace(0.75f, 0.75f).fire(),
         move(-460, 0).pace(0.75f, 1).fire()}},
    {6.5f, ship5, 0, {310, -437}, {curve(80, 200).bulge(70).pace(0.75f, 0.75f).fire(),
         move(-420, 0).pace(0.75f, 1).fire()}},
    {9, shield, 0, {300, -477}, {move(-150, 0).pace(0, 1), curve(220, 220).bulge(60).pace(0.6f, 0.6f),
         pause(2).fire(), curve(-320, 220).bulge(-60).pace(0.6f, 0.6f).fire()}},
    {14.5f, ship1, 1, {170, -437}, {curve(-80, 200).bulge(70).pace(0.75f, 0.75f).fire(),
         move(420, 0).pace(0.75f, 1).fire()}},
    {15.5f, ship2, 1, {130, -437}, {curve(-80, 130).bulge(80).pace(0.75f, 0.75f).fire(),
         move(460, 0).pace(0.75f, 1).fire()}},
    {16.5f, ship3, 1, {120, -437}, {curve(-80, 250).bulge(70).pace(0.75f, 0.75f).fire(),
         move(470, 0).pace(0.75f, 1).fire()}},
    {17.5f, ship4, 1, {160, -437}, {curve(-80, 150).bulge(80).pace(0.75f, 0.75f).fire(),
         move(430, 0).pace(0.75f, 1).fire()}},
    {18.5f, ship5, 1, {140, -437}, {curve(-80, 280).bulge(60).pace(0.75f, 0.75f).fire(),
         move(450, 0).pace(0.75f, 1).fire()}},
    {20.5f, kamikaze1, 0, {150, -97}, {move(0, -50).pace(1, 4), followAndAttack(3)}},
    {23.5f, kamikaze2, 0, {330, -97}, {move(0, -50).pace(1, 4), followAndAttack(3)}},
    {24.5f, kamikaze3, 0, {240, -417}, {curve(200, 270).bulge(-50), followAndAttack(3.5f)}},
    {37, carrier, 0, {500, -100}, {move(-520, 0).pace(0.8f, 1)}},
    {42, kamikaze1, 1, {150, -97}, {move(0, -50).pace(1, 4), followAndAttack(1.5f)}},
    {44, kamikaze2, 1, {240, -417}, {curve(-200, 270).bulge(50), followAndAttack(2)}},
    {45, kamikaze3, 1, {240, -417}, {curve(200, 270).bulge(50), followAndAttack(2.5f)}},
    {49, ship1, 2, {510, -167}, {move(-540, 0).fire()}},
    {49.5f, ship2, 2, {510, -217}, {move(-540, 0).fire()}},
    {50, ship3, 2, {510, -267}, {move(-540, 0).fire()}},
    {50.5f, ship4, 2, {510, -317}, {move(-540, 0).fire()}},
};

constexpr Fragment hardDebris[] = {
    {32.5f, {340, -367}, {-250, 170}, 2},
    {33.1f, {90, -327}, {180, 150}, 2.5f},
    {33.7f, {270, -367}, {-240, 70}, 2},
    {34.3f, {150, -327}, {260, 140}, 2.5f},
    {34.9f, {210, -367}, {-60, 230}, 2},
    {35.5f, {410, -327}, {-210, 40}, 2.5f},
    {36.1f, {30, -367}, {390, 180}, 2},
    {36.7f, {450, -327}, {-150, 80}, 2.5f},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};
constexpr ByDifficulty<std::span<const Fragment>> debris = {{}, easyDebris, normalDebris, hardDebris};

constexpr float rise = 117;   // as high as the floor's far edge stands at last
constexpr int oceanLines = 5; // are still seen over that edge

enum Depth { fragmentsZ = -4, rimZ = 4, floorZ }; // debris flies behind the kamikazes
constexpr int floorRows = int(domeFloor.height);
constexpr float floorSeconds = 3.4f; // to come round
constexpr float rimHeight = 26;      // above the floor
constexpr Color scorched{255, 240, 240};
constexpr float redPerSecond = 40;

constexpr float riseSeconds = 2, sweepSeconds = 4, leaveSeconds = 7, sinkSeconds = 3;
constexpr int flames = 6;
constexpr float flameSeconds = 0.1f;
constexpr float flamesAboveFloor = 18;
constexpr float rightFireStarts = 200; // when the fire from the left has come so far

constexpr int shake = 5; // pixels

std::shared_ptr<TileMap> loadFire(const char* file, Vec2 anchor, float x) {
    auto fire = std::make_shared<TileMap>(file);
    fire->setAnchor(anchor);
    fire->setPosition(x, 0);
    fire->setVisible(false);
    return fire;
}

float width(const TileMap& map) {
    return map.mapSize().width * map.tileSize().width;
}

}

const FireD1_InsideDome::Step FireD1_InsideDome::course[] = {
    {0, &FireD1_InsideDome::begin},
    {2, &FireD1_InsideDome::riseIntoView},
    {riseSeconds, &FireD1_InsideDome::standStill},
    {{8, 8, 10, 10}, &FireD1_InsideDome::crackWall},
    {DomeBackWall::crackSeconds, &FireD1_InsideDome::showMoon},
    {0.5f, &FireD1_InsideDome::shatterWall},
    {{6, 6, 7, 7}, &FireD1_InsideDome::sendFire},
    {sweepSeconds - 0.2f, &FireD1_InsideDome::burnFloor, &FireD1_InsideDome::fireSweeps},
    {leaveSeconds, &FireD1_InsideDome::clearSky, &FireD1_InsideDome::fireLeaves},
    {14, &FireD1_InsideDome::sinkAway},
    {sinkSeconds, &FireD1_InsideDome::exit},
};

FireD1_InsideDome::FireD1_InsideDome(Fire_CommonBackground& background, FireC1_LavaOcean& ocean)
    : background(background),
      ocean(ocean) {
    setPosition(restPosition);
    scenery = addBatch("fire_d1.png", 0);
    scenery->setPosition(-restPosition); // its origin is the lower left corner of the screen
    wall = std::make_unique<DomeBackWall>(*scenery);
    layFloor();
    leftFire = loadFire("firewave_l.tmx", {1, 1}, 0);
    rightFire = loadFire("firewave_r.tmx", {0, 1}, 480);
    addChild(leftFire, 1);
    addChild(rightFire, 2);
    front = addBatch("fire_d1.png", 3);
    enemies = addBatch("firecommon.png", 4);
    fragments = std::make_unique<ExplosionFragments>(*front, fragmentsZ);
    temperature = 0.3f;
    exitSeconds = 0.5f;
}

void FireD1_InsideDome::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_FireShip>(cast.ships, ship1, *enemies);
    enlistSeveral<Enemy_RotatingShield>(cast.shields, shield, *enemies, shieldPieces);
    enlistSeveral<Enemy_Kamikaze>(cast.kamikazes, kamikaze1, *front);
}

void FireD1_InsideDome::checkForEnemyReset() {
    StageSection::checkForEnemyReset();
    const std::span<const Fragment> volley = debris.now();
    if (nextFragment < int(volley.size()) && sectionTime > volley[nextFragment].time) {
        const Fragment& next = volley[nextFragment];
        if (fragments->fire(next.start, next.way, next.zoomSeconds))
            nextFragment++;
    }
}

void FireD1_InsideDome::updateSection(float dt) {
    if (phase < int(std::size(course))) {
        const Step& step = course[phase];
        if (step.meanwhile)
            (this->*step.meanwhile)();
        if (phaseTime > step.seconds.now()) {
            (this->*step.then)();
            phase++;
        }
    }
    wall->tick(dt);
    fragments->tick(dt);
}

void FireD1_InsideDome::layFloor() {
    scenery->texture()->setNearest(true); // or the rows would blend
    for (int i = 0; i < floorRows; i++) {
        floor.push_back(ScrollingStripe::create(*scenery, domeFloorRow(domeFloor, i)));
        floor.back()->setPosition(0, -float(i));
        floor.back()->addInParent(*scenery, floorZ);
    }
    rim = ScrollingStripe::create(*scenery, domeRim);
    rim->addInParent(*scenery, rimZ);
    floor.push_back(rim);
    for (auto& stripe : floor)
        stripe->setVisible(false);
}

void FireD1_InsideDome::begin() {
    wall->appear();
}

void FireD1_InsideDome::riseIntoView() {
    for (auto& batch : {scenery, front, enemies})
        batch->run(action::moveBy(riseSeconds, {0, rise}));
    // All rows come round together, or the joints between the plates would break. The near ones are wider and so pass
    // faster.
    for (auto& stripe : floor) {
        const float width = stripe->getSize().width / 2;
        stripe->run(action::repeatForever(Leapfrog{{1, 0}, -width, width, floorSeconds}.towardsLow(0)));
        stripe->setVisible(true);
    }
    rim->run(action::moveBy(riseSeconds, {0, rimHeight})); // from behind the floor
}

void FireD1_InsideDome::standStill() {
    ocean.setSeaVisibleLines(oceanLines);
    wall->cutAbove(rise);
}

void FireD1_InsideDome::crackWall() {
    wall->crack();
}

void FireD1_InsideDome::showMoon() {
    background.setMoonColor(FireMoon::metropolis, {200, 200, 200});
    background.showMoon(FireMoon::metropolis, {450, -80}, false, 20);
}

void FireD1_InsideDome::shatterWall() {
    wall->shatter(action::moveBy(floorSeconds, {-domeFloorFarWidth, 0}));
    SoundControl::getInstance()->playSound(soundfxtypes::glassbreak);
}

void FireD1_InsideDome::sendFire() {
    for (auto& fire : {leftFire, rightFire})
        fire->setPosition(fire->position().x, scenery->position().y + flamesAboveFloor);
    leftFire->setVisible(true);
    leftFire->run(action::moveBy(sweepSeconds, {width(*leftFire), 0}));
}

void FireD1_InsideDome::fireSweeps() {
    showFlames();
    const auto others = std::uint8_t(255 - std::clamp(redPerSecond * phaseTime, 0.0f, 255.0f));
    for (auto& stripe : floor)
        stripe->setColor({255, others, others});
    if (!rightFire->visible() && leftFire->position().x > rightFireStarts) {
        rightFire->setVisible(true);
        rightFire->run(action::moveBy(sweepSeconds / 5, {-width(*rightFire), 0}));
    }
}

// While the flames stand thickest. Then they part, with their burning edges to each other.
void FireD1_InsideDome::burnFloor() {
    for (int i = 0; i < floorRows; i++)
        floor[i]->setTextureRect(domeFloorRow(domeFloorBurnt, i));
    rim->setTextureRect(domeRimBurnt);
    for (auto& stripe : floor)
        stripe->setColor(scorched);
    for (auto& fire : {leftFire, rightFire})
        fire->stopAllActions();
    leftFire->setPosition(480, leftFire->position().y);
    rightFire->setPosition(0, rightFire->position().y);
    leftFire->run(action::moveBy(leaveSeconds, {-480, 0}));
    rightFire->run(action::moveBy(leaveSeconds, {480, 0}));
    SoundControl::getInstance()->playSound(soundfxtypes::firewave);
}

void FireD1_InsideDome::fireLeaves() {
    showFlames();
    setPosition(restPosition - Vec2{0, float(randomBelow(shake))});
}

void FireD1_InsideDome::showFlames() {
    const int shown = wholeSteps(phaseTime, flameSeconds) % flames;
    for (int i = 0; i < flames; i++)
        for (auto& fire : {leftFire, rightFire})
            fire->layer("Layer" + std::to_string(i + 1))->setVisible(i == shown);
}

void FireD1_InsideDome::clearSky() {
    ocean.cloudsFadeOut();
}

void FireD1_InsideDome::sinkAway() {
    background.setBackHeight(280);
    ocean.sinkAway(sinkSeconds);
    run(action::moveBy(sinkSeconds / 3, {0, -280}));
}
