#include "FireE_ThroughTheRing.h"

#include "ByDifficulty.h"
#include "Enemy_FireBird.h"
#include "Enemy_FireShip.h"
#include "Enemy_LaserBarrier.h"
#include "Enemy_RingCannon.h"
#include "FireBoss.h"
#include "PlayerShip.h"
#include "outline_firering.h"
#include "sheet_fire_e.h"

namespace {

using namespace sheets::fire_e;

// Seconds: the flight through the ring, until the clouds gather behind it, and until the fight can begin; and when the
// boss comes, on the section's clock.
struct Timing {
    float ring, clouds, fight, boss;
};
constexpr ByDifficulty<Timing> timing = {{30, 2, 5, 42}, {30, 2, 5, 42}, {60, 3, 5, 76}, {60, 3, 9, 80}};
constexpr float openSkySeconds = 8, fadeSeconds = 2;

constexpr int ships = 4, birds = 2;
enum Name { carrier, ship1, ship2, ship3, ship4, bird1, bird2 };

constexpr float ringStart = 480; // the right edge of the screen

// The rocks of the near ring, from left to right as they come.
enum RockKind { boulder, block, wedge, hull, horn };
struct RockLook {
    Rect picture;
    float scale;
    outlines::Shape outline;
};
constexpr RockLook rockLooks[] = {
    {ringRockSmall[0], 1, outlines::firering::smallRocks[0]}, {ringRockSmall[1], 1, outlines::firering::smallRocks[1]},
    {ringRockBig[0], 1.4f, outlines::firering::bigRocks[0]},  {ringRockBig[1], 1.4f, outlines::firering::bigRocks[1]},
    {ringRockBig[2], 1.4f, outlines::firering::bigRocks[2]},
};
struct Rock {
    RockKind kind;
    float rotation;
    Vec2 place;
};

// What stands between them: cannons, turned counter-clockwise from the right, and barriers of light.
struct Cannon {
    Vec2 place;
    float rotation;
};
struct Barrier {
    float length;
    Vec2 place;
};

// clang-format off
constexpr Rock easyRocks[] = {
    {boulder, 0, {30, -250}}, {block, 45, {120, -35}}, {boulder, 90, {250, -180}}, {wedge, 15, {500, -10}},
    {hull, 160, {850, -230}}, {boulder, 20, {1030, -50}}, {block, 80, {1110, -240}}, {horn, 315, {1350, -140}},
    {boulder, 0, {1550, -220}}, {block, 90, {1630, -60}},
};
constexpr Rock normalRocks[] = {
    {boulder, 0, {30, -220}}, {block, 90, {120, -50}}, {boulder, 45, {210, -190}}, {boulder, 90, {350, -60}},
    {block, 0, {430, -230}}, {wedge, 45, {600, -20}}, {hull, 120, {660, -240}}, {block, 45, {840, -55}},
    {wedge, 90, {1040, -40}}, {block, 135, {1040, -260}}, {hull, 225, {1350, -250}}, {boulder, 45, {1460, -80}},
    {block, 90, {1570, -240}}, {boulder, 0, {1660, -55}}, {block, 180, {1790, -260}}, {wedge, 75, {1820, -25}},
    {boulder, 135, {2150, -15}}, {block, 270, {2150, -275}}, {boulder, 0, {2400, -140}},
};
constexpr Rock hardRocks[] = {
    {boulder, 0, {30, -140}}, {block, 270, {280, -275}}, {boulder, 135, {280, -15}}, {wedge, 75, {610, -25}},
    {block, 180, {630, -260}}, {boulder, 0, {770, -55}}, {block, 90, {860, -240}}, {boulder, 45, {970, -80}},
    {hull, 225, {1080, -250}}, {block, 135, {1400, -260}}, {wedge, 90, {1390, -40}}, {block, 45, {1590, -55}},
    {hull, 120, {1770, -240}}, {wedge, 45, {1830, -20}}, {block, 0, {2000, -230}}, {boulder, 90, {2080, -60}},
    {boulder, 45, {2220, -190}}, {block, 90, {2310, -50}}, {boulder, 0, {2400, -220}},
};

constexpr Cannon easyCannons[] = {{{500, -70}, 270}, {{870, -150}, 90}, {{1430, -140}, 0}};
constexpr Cannon normalCannons[] = {{{428, -184}, 90}, {{840, -102}, 270}, {{1385, -200}, 90}, {{1840, -115}, 270}};
constexpr Cannon hardCannons[] = {{{860, -195}, 90}, {{1058, -150}, 90}, {{1840, -115}, 270}};
constexpr Barrier normalBarriers[] = {{70, {1040, -210}}, {165, {2150, -225}}};
constexpr Barrier hardBarriers[] = {{165, {280, -225}}, {85, {630, -212}}, {70, {1400, -210}}};
// clang-format on

struct NearRing {
    std::span<const Rock> rocks;
    std::span<const Cannon> cannons;
    std::span<const Barrier> barriers;
};
constexpr NearRing easyRing{easyRocks, easyCannons, {}};
constexpr ByDifficulty<NearRing> nearRing = {
    easyRing, easyRing, {normalRocks, normalCannons, normalBarriers}, {hardRocks, hardCannons, hardBarriers}};

// clang-format off
constexpr Wave easy[] = {
    {4.5f, bird1, 0, {340, 50}, {curve(-60, -380).bulge(60)}, faceRight},
    {6.5f, bird2, 0, {300, 50}, {curve(-60, -380).bulge(60)}, faceRight},
    {8.5f, ship1, 0, {-40, -130}, {move(420, 0), move(100, 160).fire()}},
    {10, ship2, 0, {-40, -140}, {move(200, 0), move(320, -170).fire()}},
    {21.5f, ship1, 1, {480, 20}, {curve(-480, 0).bulge(100).fire()}},
    {34, carrier, 0, {500, -160}, {move(-520, 0)}},
    {38, ship1, 2, {510, -50}, {move(-540, 0).fire()}},
    {38.7f, ship2, 1, {510, -110}, {move(-540, 0)}},
    {39.4f, ship3, 0, {510, -170}, {move(-540, 0).fire()}},
    {40.1f, ship4, 0, {510, -230}, {move(-540, 0)}},
};

constexpr Wave normal[] = {
    {3.5f, bird1, 0, {520, -80}, {move(-200, 0), move(-360, 120)}},
    {3.5f, bird2, 0, {520, -200}, {move(-200, 0), move(-360, -120)}},
    {6.5f, ship1, 0, {-30, -140}, {move(340, 0).pace(0.75f, 1), move(-340, 200).fire()}},
    {10.5f, ship2, 0, {300, -310}, {move(-350, 300).fire()}},
    {15.5f, ship3, 0, {300, -310}, {curve(-110, 140).bulge(40).pace(1.2f, 1), move(-240, 100).pace(0.75f, 1).fire()}},
    {28.5f, ship1, 1, {350, 30}, {curve(-120, -340).bulge(-80)}},
    {48.5f, ship1, 2, {239, -310}, {curve(120, 340).bulge(80).pace(1.2f)}, faceLeft},
    {50, ship2, 1, {190, -310}, {curve(110, 340).bulge(80).pace(1.2f)}, faceLeft},
    {62.5f, bird1, 1, {200, 20}, {move(20, -30), curve(300, -70).bulge(-60)}},
    {62.5f, bird2, 1, {200, -300}, {move(20, 30), curve(300, 70).bulge(-60)}},
    {68.5f, ship1, 3, {510, -140}, {move(-70, 0), move(-70, 90), move(-400, 0).fire()}},
    {68.5f, ship2, 2, {510, -140}, {move(-70, 0), move(-70, 30).pace(1.2f), move(-400, 0).fire()}},
    {68.5f, ship3, 1, {510, -140}, {move(-70, 0), move(-70, -30).pace(1.2f), move(-400, 0).fire()}},
    {68.5f, ship4, 0, {510, -140}, {move(-70, 0), move(-70, -90), move(-400, 0).fire()}},
    {72.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
};

constexpr Wave hard[] = {
    {3.5f, ship1, 0, {510, -140}, {curve(-550, 140).bulge(50).pace(0.75f, 1).fire()}},
    {4.5f, ship2, 0, {510, -140}, {curve(-550, -140).bulge(50).pace(0.75f, 1).fire()}},
    {5.5f, ship3, 0, {510, -140}, {move(-100, 70).pace(0.75f, 1).fire(), move(-440, 0).pace(0.75f, 1).fire()}},
    {6.5f, ship4, 0, {510, -140}, {move(-100, -70).pace(0.75f, 1).fire(), move(-440, 0).pace(0.75f, 1).fire()}},
    {8.5f, bird1, 0, {-40, -80}, {move(200, 0).pace(0.8f), move(360, 120).pace(0.8f)}},
    {9.3f, bird2, 0, {-40, -200}, {move(200, 0).pace(0.9f), move(330, -130).pace(0.8f)}},
    {17, ship1, 1, {400, 30}, {curve(-100, -220).bulge(-30), pause(2).fire(),
         move(-150, -120).pace(0.75f).fire()}},
    {18.5f, ship2, 1, {500, -310}, {move(-200, 220), pause(2).fire(),
         curve(-130, 120).bulge(30).pace(0.75f).fire()}},
    {27, ship3, 1, {350, 30}, {move(0, -100).pace(1.5f),
         curve(-250, -240).bulge(30).pace(1.5f).fire()}},
    {29.5f, ship4, 1, {120, 30}, {move(-40, -150).pace(1.5f), move(70, 0).pace(1.5f),
         curve(30, 150).bulge(-30).pace(1.5f).fire()}},
    {35, ship1, 2, {450, -310}, {curve(-250, 190).bulge(30), pause(1).fire(),
         curve(-200, 150).bulge(30).pace(0.75f).fire()}},
    {37, ship2, 2, {450, -310}, {curve(-250, 190).bulge(30), pause(1).fire(), curve(-250, 50).bulge(30).fire()}},
    {41, bird1, 1, {350, -320}, {curve(-100, 360).bulge(30).pace(0.8f)}, faceRight},
    {42.5f, bird2, 1, {300, -320}, {curve(90, 330).bulge(30).pace(0.8f), move(-10, 30).pace(0.8f)}, faceRight},
    {51, ship1, 3, {360, 30}, {curve(-80, -170).bulge(30), pause(1).fire(),
         curve(-150, -170).bulge(50).pace(0.75f).fire()}},
    {53, ship2, 3, {350, 30}, {curve(20, -150).bulge(30), pause(2).fire(),
         curve(10, -190).bulge(30).pace(1.5f).fire()}},
    {57.5f, ship3, 2, {240, -310}, {curve(80, 170).bulge(30), move(80, 20).pace(2).fire(),
         curve(-10, -190).bulge(-30).fire()}, faceLeft},
    {63, carrier, 0, {500, -160}, {move(-520, 0)}},
    {70, bird1, 2, {190, 20}, {move(20, -30), curve(300, -70).bulge(-60)}},
    {72, bird2, 2, {190, -300}, {move(20, 30), curve(300, 70).bulge(-60)}},
    {76, ship1, 4, {-30, -140}, {move(70, 0), move(70, 90), move(400, 0).fire()}},
    {76, ship2, 4, {-30, -140}, {move(70, 0), move(70, 30).pace(1.2f), move(400, 0).fire()}},
    {76, ship3, 3, {-30, -140}, {move(70, 0), move(70, -30).pace(1.2f), move(400, 0).fire()}},
    {76, ship4, 2, {-30, -140}, {move(70, 0), move(70, -90), move(400, 0).fire()}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {easy, easy, normal, hard};

}

FireE_ThroughTheRing::FireE_ThroughTheRing(Fire_CommonBackground& background)
    : FireBossSection(background, fadeSeconds) {
    for (const Rect& piece : planetRing) {
        auto segment = scenery->addSprite(piece, 1);
        segment->setAnchor({0, 0});
        segment->setRotation(90);
        segment->setPosition(ringStart, 0);
        farRing.push_back(std::move(segment));
    }
    frontRing = addBatch("fire_e.png", 1);
    battlefield = addBatch("fire_e.png", 2);
    sky = addBatch("firecommon.png", 3);
    frontRing->setPosition(ringStart, frontRing->position().y);
    for (const Rock& rock : nearRing.now().rocks) {
        const RockLook& look = rockLooks[rock.kind];
        auto sprite = frontRing->addSprite(look.picture);
        sprite->setPosition(rock.place);
        sprite->setRotation(rock.rotation);
        sprite->setScale(look.scale);
        rocks.push_back(std::make_unique<FloatingRock>(sprite, look.outline));
    }
}

void FireE_ThroughTheRing::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::extraShip);
    enlistSeveral<Enemy_FireShip>(ships, ship1, *sky);
    enlistSeveral<Enemy_FireBird>(birds, bird1, *sky);
    for (const Cannon& cannon : nearRing.now().cannons) {
        auto& made = place<Enemy_RingCannon>(*frontRing, *battlefield);
        made.setPosition(cannon.place);
        made.setRotation(cannon.rotation);
    }
    for (const Barrier& barrier : nearRing.now().barriers)
        place<Enemy_LaserBarrier>(*frontRing, barrier.length).setPosition(barrier.place);
    boss = &place<FireBoss>(*battlefield);
    boss->setStartTime(timing.now().boss);
}

void FireE_ThroughTheRing::updateSection(float dt) {
    switch (phase) {
    case setUp:
        showOpenSky();
        phase = beforeTheRing;
        break;
    case beforeTheRing:
        if (phaseTime > openSkySeconds) {
            startFarRing();
            startFrontRing();
            phase = inTheRing;
        }
        break;
    case inTheRing:
        for (auto& rock : rocks)
            rock->tick();
        if (phaseTime > timing.now().ring)
            phase = behindTheRing;
        break;
    case behindTheRing:
        if (phaseTime > timing.now().clouds) {
            gatherClouds();
            phase = battle;
        }
        break;
    case battle:
        // On EASY the boss comes first, its music and life bar a little later.
        if (phaseTime > timing.now().fight || boss->getState() != entitystates::active)
            updateFight(dt);
        if (boss->getState() == entitystates::active)
            playerShip->setCurrentRespawnStyle(boss->position().x <= 240 ? _typeRespawn::fromRight
                                                                         : _typeRespawn::fromLeft);
        break;
    }
    FireBossSection::updateSection(dt);
}

// Its pieces follow one another, the nearer the faster. Half way the ship flies through its plane and sees it from the
// edge, then from the other side.
void FireE_ThroughTheRing::startFarRing() {
    const float half = timing.now().ring / 2;
    float ahead = 0; // px of ring before this piece
    for (std::size_t i = 0; i < farRing.size(); ++i) {
        Sprite& piece = *farRing[i];
        const float scale = 2 + 0.5f * float(i), thinnest = 0.1f + 0.6f * float(i);
        const float width = piece.contentSize().height * scale;
        const Action pass = action::moveBy(half, {-(2 * ahead + ringStart + width) / 2, 0});
        piece.setPosition(ringStart + ahead, 0);
        piece.setScale(2, scale);
        piece.run(action::sequence({action::together({pass, action::scaleTo(half, 2, thinnest)}),
                                    action::together({pass, action::scaleTo(half, 2, scale)})}));
        ahead += width - 2;
    }
    run(action::sequence({action::delay(half), action::call(*this, [this] { farRing.front()->setFlipY(true); })}));
}

void FireE_ThroughTheRing::startFrontRing() {
    const Rock& last = nearRing.now().rocks.back();
    const RockLook& look = rockLooks[last.kind];
    const float length = last.place.x + look.picture.width * look.scale;
    frontRing->run(action::moveBy(timing.now().ring, {-(length + ringStart), 0}));
}
