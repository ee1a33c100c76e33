#include "WastelandC1_Pyramids.h"

#include "BossFight.h"
#include "ByDifficulty.h"
#include "Enemy_BrokenMissile.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_NuclearMissile.h"
#include "Enemy_RotatingSaw.h"
#include "Enemy_WastelandShip.h"
#include "Engine.h"
#include "Moon.h"
#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "WastelandMiniboss1.h"
#include "sheet_wasteland_bc1.h"

namespace {

using namespace sheets::wasteland_bc1;

// Seconds: until the pyramids come, until the sky clears, how long that takes, and how long it takes to leave.
struct Timing {
    float dusk, rain, clearing, exit;
};
constexpr ByDifficulty<Timing> timing = {{12, 4, 8, 3}, {3, 15, 15, 5}, {3, 20, 15, 5}, {3, 20, 15, 5}};
constexpr float clearSeconds = 5, beginnersEnd = 17, hiddenAfter = 3;
constexpr ByDifficulty<float> minibossTime = {0, 73, 68, 68};

struct Cast {
    int horseshoes, ships, brokenMissiles, nukes, seekers;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{4, 0, 3, 0, 2}, {3, 3, 2, 2, 1}, {4, 3, 2, 3, 1}, {4, 3, 2, 3, 2}};
constexpr int saws = 4;

constexpr auto& fly = Enemy_NuclearMissile::fly;
constexpr auto& phaze = Enemy_WastelandShip::phaze;
constexpr auto& phazeRight = Enemy_WastelandShip::phazeRight;
constexpr auto& rise = Enemy_BrokenMissile::rise;
constexpr auto& seek = Enemy_HeatSeekerMissile::seek;

// What looks where the ship is when it comes.
bool shipIsHigh() {
    return PlayerShip::getInstance()->getCollisionPosition().y > 141;
}
void comeAcross(Enemy& craft) { // on the other side of the sky, and then at the ship's height
    const bool high = shipIsHigh();
    craft.setStartPosition({-40, high ? -190.0f : -90.0f});
    craft.insertLeg(move(400, 0).pace(1.5f, 1));
    craft.insertLeg(phaze(1.5f, 380, high ? -90 : -190));
}
void comeHigherToHighShip(Enemy& carrier) {
    if (shipIsHigh())
        carrier.setStartPosition({500, -130});
}
void comeLowerToHighShip(Enemy& carrier) {
    if (shipIsHigh())
        carrier.setStartPosition({-20, -230});
}

// clang-format off
enum Name {
    carrier1, carrier2, horseshoe1, horseshoe2, horseshoe3, horseshoe4, saw1, saw2, saw3, saw4, ship1, ship2, ship3,
    broken1, broken2, broken3, nuke1, nuke2, nuke3, seeker1, seeker2,
};

constexpr Wave beginner[] = {
    {2.5f, saw1, 0, {510, -80}, {move(-540, 0)}},
    {3.1f, saw2, 0, {510, -120}, {move(-540, 0)}},
    {3.7f, saw3, 0, {510, -80}, {move(-540, 0)}},
    {4.3f, saw4, 0, {510, -120}, {move(-540, 0)}},
    {5, horseshoe1, 0, {510, -70}, {move(-200, 0).pace(0.8f), move(-80, -140).pace(0.8f), move(-250, 0).pace(0.8f)}},
    {6, horseshoe2, 0, {510, -210}, {move(-200, 0).pace(0.8f), move(-80, 140).pace(0.8f), move(-250, 0).pace(0.8f)}},
    {7, horseshoe3, 0, {510, -70}, {move(-200, 0).pace(0.8f), move(-80, -140).pace(0.8f), move(-250, 0).pace(0.8f)}},
    {8, horseshoe4, 0, {510, -210}, {move(-200, 0).pace(0.8f), move(-80, 140).pace(0.8f), move(-250, 0).pace(0.8f)}},
    {11, seeker1, 0, {-100, -140}, {seek(3)}},
    {15, saw1, 1, {250, 30}, {move(-200, -340)}},
    {16, seeker2, 0, {-100, -140}, {seek(2)}},
    {16, saw2, 1, {450, 30}, {move(-200, -340)}},
    {17, broken1, 0, {380, -430}, {rise(8)}},
    {21, broken2, 0, {440, -430}, {rise(8)}},
    {21, broken3, 0, {250, -430}, {rise(6)}},
    {23.5f, saw3, 1, {150, 30}, {move(0, -340)}},
    {24.5f, saw4, 1, {350, -310}, {move(0, 340)}},
    {26, horseshoe1, 1, {180, -300}, {curve(-200, 280).bulge(40)}, faceLeft},
    {27.5f, horseshoe2, 1, {180, 20}, {curve(-200, -280).bulge(40)}, faceLeft},
    {29, horseshoe3, 1, {180, -300}, {curve(-200, 280).bulge(40)}, faceLeft},
    {30.5f, horseshoe4, 1, {180, 20}, {curve(-200, -280).bulge(40)}, faceLeft},
    {32.5f, seeker1, 1, {-100, -140}, {seek(3)}},
    {37.5f, seeker2, 1, {-100, -140}, {seek(2)}},
    {38, broken1, 1, {100, -430}, {rise(8)}},
    {38, broken2, 1, {380, -430}, {rise(8)}},
    {38.5f, carrier1, 0, {500, -70}, {move(-520, 0)}},
    {41, broken3, 1, {240, -430}, {rise(6)}},
};

constexpr Wave easy[] = {
    {2.5f, horseshoe1, 0, {420, 20}, {curve(-500, -130).bulge(-50)}},
    {4, horseshoe2, 0, {420, 20}, {curve(-500, -170).bulge(-50).fire()}},
    {5.5f, horseshoe3, 0, {420, 20}, {curve(-500, -250).bulge(-50).fire()}},
    {7.5f, broken1, 0, {325, -430}, {rise(8)}},
    {8.5f, ship1, 0, {-40, -180}, {move(255, 0).pace(2), phazeRight(1.5f, 420, -180), move(120, 0)}},
    {10.5f, broken2, 0, {155, -430}, {rise(8)}},
    {13.5f, ship2, 0, {520, -50}, {move(-255, 0).pace(2), phaze(1.5f, 80, -50), move(-120, 0)}},
    {16.5f, saw2, 0, {500, -110}, {move(-520, 0)}},
    {16.5f, saw3, 0, {500, -170}, {move(-520, 0)}},
    {18, saw1, 0, {500, -50}, {move(-520, 0)}},
    {18, saw4, 0, {500, -230}, {move(-520, 0)}},
    {19.5f, ship1, 1, {450, 20}, {move(-200, -200).pace(2), phaze(1.2f, 150, -110), move(-200, 140).fire()}},
    {21.5f, ship2, 1, {450, 20}, {move(-200, -200).pace(2), phaze(1.2f, 150, -110), move(-200, 140).fire()}},
    {23.5f, ship3, 0, {450, 20}, {move(-200, -200).pace(2), phaze(1.2f, 150, -110), move(-200, 140).fire()}},
    {26.5f, broken1, 1, {250, -430}, {rise(5)}},
    {26.5f, broken2, 1, {450, -430}, {rise(5)}},
    {27.5f, nuke1, 0, {350, 160}, {fly(270, 1)}},
    {31.5f, saw1, 1, {230, 20}, {move(0, -320)}},
    {32.5f, saw2, 1, {280, 20}, {move(0, -320)}},
    {33.5f, saw3, 1, {230, 20}, {move(0, -320)}},
    {34.5f, saw4, 1, {280, 20}, {move(0, -320).fire()}},
    {35.5f, nuke2, 0, {100, 160}, {fly(270, 0.75f)}},
    {35.5f, horseshoe1, 1, {180, 20}, {curve(0, -320).bulge(50)}},
    {37, horseshoe2, 1, {180, 20}, {curve(0, -320).bulge(50)}},
    {38.5f, horseshoe3, 1, {180, 20}, {curve(0, -320).bulge(50).fire()}},
    {39.5f, nuke1, 1, {530, 100}, {fly(225, 1)}},
    {41.5f, carrier1, 0, {350, -30}, {move(-350, -350).pace(2)}},
    {47.5f, nuke2, 1, {-80, -70}, {fly(0, 0.75f)}},
    {50.5f, saw1, 2, {500, -150}, {move(-520, 0).fire()}},
    {50.5f, saw2, 2, {-20, -200}, {move(520, 0).fire()}},
    {52.5f, seeker1, 0, {-100, -40}, {seek(4)}},
    {53.5f, nuke1, 2, {420, 150}, {fly(270, 1)}},
    {56.5f, nuke2, 2, {100, -430}, {fly(90, 0.75f)}},
    {58.5f, horseshoe1, 2, {500, -20}, {move(-520, -150)}},
    {59.5f, horseshoe2, 2, {500, -20}, {move(-520, -150)}},
    {60.5f, horseshoe3, 2, {500, -20}, {move(-520, -150)}},
    {64.5f, nuke1, 3, {-80, -95}, {fly(0, 0.75f)}},
    {64.5f, nuke2, 3, {559, -185}, {fly(180, 0.75f)}},
    {66.5f, saw1, 3, {-20, -50}, {move(520, 0).pace(1.5f)}},
    {68.5f, saw3, 2, {-20, -230}, {move(520, 0).pace(1.5f)}},
    {70.5f, saw2, 3, {500, -140}, {move(-520, 0).pace(1.5f)}},
};

constexpr Wave normal[] = {
    {2, seeker1, 0, {-100, -100}, {seek(3)}},
    {3.5f, saw1, 0, {350, 30}, {move(-300, -340)}},
    {4.3f, saw2, 0, {450, 30}, {move(-300, -340)}},
    {5.1f, saw3, 0, {350, 30}, {move(-300, -340)}},
    {5.9f, saw4, 0, {450, 30}, {move(-300, -340).fire()}},
    {7, horseshoe1, 0, {510, -26}, {move(-180, -10), move(-360, -20).fire()}},
    {7, horseshoe2, 0, {510, -97}, {move(-180, -6), move(-360, -12).fire()}},
    {7, horseshoe3, 0, {510, -183}, {move(-180, 6), move(-360, 12).fire()}},
    {7, horseshoe4, 0, {510, -254}, {move(-180, 10), move(-360, 20).fire()}},
    {11, broken1, 0, {250, -430}, {rise(4)}},
    {12, nuke1, 0, {350, 160}, {fly(270, 0.8f)}},
    {13, broken2, 0, {450, -430}, {rise(3)}},
    {14, ship1, 0, {520, -240}, {move(-150, 50), curve(-150, 50).bulge(60).turn(),
         curve(300, 25).bulge(-20).pace(1.75f)}},
    {15.5f, ship2, 0, {-40, -240}, {move(150, 50), curve(150, 50).bulge(60).turn(),
         curve(-150, 25).bulge(-20).pace(1.75f), phaze(0.5f, 330, -140), move(-110, 50),
         curve(-240, 100).bulge(50).fire()}},
    {18, nuke1, 1, {350, -430}, {fly(135, 1)}},
    {18.5f, saw1, 1, {250, 30}, {curve(-300, -200).bulge(-80)}},
    {19.3f, saw2, 1, {300, 30}, {curve(-350, -200).bulge(-80)}},
    {20, nuke2, 0, {200, -430}, {fly(45, 0.75f)}},
    {20.1f, saw3, 1, {200, 30}, {curve(-250, -200).bulge(-80)}},
    {22.5f, nuke3, 0, {559, -60}, {fly(180, 0.8f)}},
    {27.5f, horseshoe1, 1, {510, -26}, {move(-540, -30)}},
    {27.5f, horseshoe2, 1, {510, -97}, {move(-540, -15)}},
    {27.5f, horseshoe3, 1, {510, -183}, {move(-540, 15)}},
    {27.5f, horseshoe4, 1, {510, -254}, {move(-540, 30)}},
    {31.5f, nuke1, 2, {-80, -40}, {fly(0, 1.25f)}},
    {31.5f, nuke2, 1, {-80, -140}, {fly(0, 1.25f)}},
    {31.5f, nuke3, 1, {-80, -240}, {fly(0, 1.25f)}},
    {35.5f, ship1, 1, {-40, -90}, {move(-420, 0)}, comeAcross},
    {39, carrier1, 0, {500, -230}, {move(-520, 0)}, comeHigherToHighShip},
    {42.5f, saw1, 2, {350, -310}, {move(-300, 340)}},
    {43.3f, saw2, 2, {450, -310}, {move(-150, 170), move(-150, 170).fire()}},
    {44.1f, saw3, 2, {350, -310}, {move(-300, 340)}},
    {44.9f, saw4, 1, {450, -310}, {move(-150, 170), move(-150, 170).fire()}},
    {47, seeker1, 1, {-100, -140}, {seek(2.5f)}},
    {48, horseshoe1, 2, {510, -26}, {move(-360, -20), move(-180, -10).fire()}},
    {48, horseshoe2, 2, {510, -97}, {move(-360, -20), move(-180, -10).fire()}},
    {48, horseshoe3, 2, {510, -183}, {move(-360, -20), move(-180, -10).fire()}},
    {48, horseshoe4, 2, {510, -254}, {move(-360, -20), move(-180, -10).fire()}},
    {52, nuke1, 3, {100, -380}, {fly(90, 1)}},
    {53, nuke2, 2, {450, 80}, {fly(230, 1)}},
    {54.75f, nuke3, 2, {400, -360}, {fly(100, 0.75f)}},
    {58, saw1, 3, {510, -140}, {move(-350, 0), move(-100, -170)}},
    {58.8f, saw2, 3, {510, -140}, {move(-200, 0), move(-200, 170)}},
    {59.6f, saw3, 3, {510, -140}, {move(-540, 0)}},
    {60.4f, saw4, 2, {510, -140}, {move(-200, 0), curve(-200, 170).bulge(-60).pace(1.5f).fire()}},
    {62, broken1, 1, {80, -430}, {rise(4)}},
    {62, broken2, 1, {400, -430}, {rise(6)}},
    {62.5f, saw1, 4, {510, -60}, {move(-200, 0), move(-140, -160), move(-200, 0)}},
    {63, saw2, 4, {510, -60}, {move(-200, 0), move(-140, -160), move(-200, 0)}},
    {63.5f, saw3, 4, {510, -60}, {move(-200, 0), move(-140, -160), move(-200, 0)}},
    {66.5f, carrier1, 1, {510, -160}, {move(-200, 0), move(-100, 170).pace(0.5f)}, carryExtraShip},
};

constexpr Wave hard[] = {
    {2, saw1, 0, {-30, -20}, {curve(300, -30).bulge(30), pause(1.5f).fire(), move(-300, -170).pace(0.5f)}},
    {2, saw2, 0, {-30, -120}, {curve(460, 60).bulge(30), curve(-460, 60).bulge(-30).fire()}},
    {2, saw4, 0, {-30, -260}, {curve(300, 30).bulge(-30), pause(2.5f).fire(), move(150, 280).pace(0.5f)}},
    {3, saw3, 0, {-30, -160}, {curve(460, -60).bulge(30), curve(-460, -60).bulge(-30).fire()}},
    {6, nuke1, 0, {130, -430}, {fly(45, 1)}},
    {8, nuke2, 0, {280, -430}, {fly(135, 0.75f)}},
    {10.5f, nuke3, 0, {-80, -60}, {fly(0, 0.8f)}},
    {12, saw1, 1, {200, -310}, {curve(-100, 154).bulge(30), curve(280, 0).bulge(-30), curve(-100, -154).bulge(-30)}},
    {13, saw2, 1, {200, -310}, {curve(-100, 154).bulge(30), curve(280, 0).bulge(-30), curve(-100, -154).bulge(-30)}},
    {14, saw3, 1, {200, -310}, {curve(-100, 154).bulge(30), curve(280, 0).bulge(-30), curve(-100, -154).bulge(-30)}},
    {15, saw4, 1, {200, -310}, {curve(-100, 154).bulge(30), curve(280, 0).bulge(-30), curve(-100, -154).bulge(-30)}},
    {18, ship1, 0, {-40, -50}, {move(400, -50), phaze(1, 450, -100), move(-500, 0).pace(0.5f).fire()}},
    {18, ship2, 0, {-40, -140}, {move(400, 0), phaze(1, 450, -140), move(-500, 0).pace(0.5f).fire()}},
    {18, ship3, 0, {-40, -230}, {move(400, 50), phaze(1, 450, -180), move(-500, 0).pace(0.5f).fire()}},
    {22, nuke1, 1, {420, -380}, {fly(90, 1.75f)}},
    {22.5f, seeker1, 0, {-100, -140}, {seek(1)}},
    {25.5f, seeker2, 0, {-100, -140}, {seek(1.5f)}},
    {29, horseshoe1, 0, {510, -230}, {move(-180, 0), curve(-150, 250).bulge(50).fire()}},
    {30.5f, horseshoe2, 0, {510, -230}, {move(-180, 0), curve(-250, 250).bulge(50).fire()}},
    {32, horseshoe3, 0, {510, -230}, {move(-180, 0), curve(-360, 200).bulge(50).fire()}},
    {33.5f, horseshoe4, 0, {510, -230}, {move(-180, 0), curve(-360, 100).bulge(50).fire()}},
    {35, nuke2, 1, {35, -380}, {fly(90, 1.75f)}},
    {35, nuke3, 1, {445, -380}, {fly(90, 1.75f)}},
    {36, broken1, 0, {70, -430}, {rise(10)}},
    {36, broken2, 0, {410, -430}, {rise(10)}},
    {37, saw1, 2, {110, 30}, {move(260, -90).pace(1.5f), move(-260, -90).pace(1.5f), move(260, -90).pace(1.5f),
         move(-260, -90).pace(1.5f)}},
    {38.5f, saw2, 2, {110, 30}, {move(260, -90).pace(1.5f), move(-260, -90).pace(1.5f), move(260, -90).pace(1.5f),
         move(-260, -90).pace(1.5f)}},
    {40, saw3, 2, {110, 30}, {move(260, -90).pace(1.5f), move(-260, -90).pace(1.5f), move(260, -90).pace(1.5f),
         move(-410, 0).pace(0.5f).fire()}},
    {41.5f, saw4, 2, {110, 30}, {move(260, -90).pace(1.5f), move(-260, -90).pace(1.5f),
         move(390, 0).pace(0.5f).fire()}},
    {46, horseshoe1, 1, {480, 20}, {move(-60, -64), move(-240, -256).fire()}},
    {47.5f, horseshoe2, 1, {380, 20}, {move(-60, -64), move(-240, -256).fire()}},
    {49, horseshoe3, 1, {430, 20}, {move(-60, -64), move(-240, -256).fire()}},
    {50.5f, horseshoe4, 1, {330, 20}, {move(-60, -64), move(-240, -256).fire()}},
    {53, nuke1, 2, {-80, -40}, {fly(0, 1.5f)}},
    {53, nuke2, 2, {-80, -140}, {fly(0, 1.5f)}},
    {53, nuke3, 2, {-80, -240}, {fly(0, 1.5f)}},
    {57, ship1, 1, {-40, -90}, {move(-190, 0), move(-190, 0).fire(), move(-40, 0)}, comeAcross},
    {60.5f, carrier1, 0, {500, -230}, {move(-520, 0)}, comeHigherToHighShip},
    {62.5f, carrier2, 0, {-20, -130}, {move(520, 0).pace(0.5f, 1)}, comeLowerToHighShip},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {beginner, easy, normal, hard};

constexpr float skyTop = 19; // of the same sky that the storm ends under
constexpr float screenWidth = 480;

// What hangs in the sky.
struct Planet {
    Moon look;
    Vec2 place;
};
constexpr Planet planetTable[] = {
    {{_typeStage::none, desertLargeMoon}, {200, -110}},
    {{_typeStage::fire, desertFirePlanet[0], desertFirePlanet[1]}, {20, -100}},
    {{_typeStage::water, desertWaterPlanet[0], desertWaterPlanet[1]}, {50, -135}},
    {{_typeStage::metropolis, desertMetropolisPlanet[0], desertMetropolisPlanet[1]}, {460, -80}},
};
constexpr float hiddenSeconds = 1, appearSeconds = 2; // at first the sky that came before covers them
constexpr std::uint8_t behindRain = 150, inClearSky = 230;

struct Ground {
    Rect picture;
    float top, scaleY;
};
constexpr Ground groundTable[] = {
    {desertGroundFar, -157.6f, 1}, {desertGroundMiddle, -168.6f, 1}, {desertGroundNear, -210.6f, 1.7f}};

// The nearer, the larger, faster and darker. Each bobs while it floats past.
struct PyramidLook {
    float scale, flightSeconds, bobHeight, bobSeconds;
    std::uint8_t light;
};
constexpr PyramidLook pyramidTable[] = {
    {0.5f, 4, 25, 0.9f, 225}, {0.75f, 3.2f, 30, 0.7f, 200}, {1, 2.4f, 35, 0.5f, 175}};
constexpr float turnSeconds = 0.08f;

}

WastelandC1_Pyramids::WastelandC1_Pyramids() {
    setPosition(restPosition);
    exitSeconds = hiddenAfter;
    scenery = addBatch("wasteland_bc1.png", 0);
    machines = addBatch("wastelandenemies.png", 1);
    enemies = addBatch("wastelandenemies2.png", 2);

    const auto addSky = [&](const Rect& picture, float top) {
        auto sky = scenery->addSprite(picture);
        sky->setAnchor({0, 1});
        sky->setPosition(0, top);
        sky->setScaleX(screenWidth / picture.width);
        return sky;
    };
    rainySky = addSky(desertSkyAfterStorm, skyTop);
    clearSky = addSky(desertSkyClear, skyTop + desertSkyClear.height);
    for (const Planet& planet : planetTable) {
        planets.push_back(planet.look.addTo(*scenery, planet.place, 0));
        planets.back()->setOpacity(0);
    }
    float seconds = 3;
    for (const Ground& ground : groundTable) {
        ScrollingStripe::add(*scenery, ground.picture, {0, ground.top}, seconds, 1)->setScaleY(ground.scaleY);
        seconds -= 0.3f;
    }
    for (std::size_t i = 0; i < pyramids.size(); i++) {
        const PyramidLook& look = pyramidTable[i];
        Sprite& sprite = *(pyramids[i].sprite = scenery->addSprite(walkingPyramid[0], 2));
        sprite.setAnchor({0, 0});
        sprite.setScale(look.scale);
        sprite.setColor({look.light, look.light, look.light});
        sprite.setVisible(false);
    }
}

void WastelandC1_Pyramids::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    const auto difficulty = GameControl::getInstance()->getDifficultyLevel();
    script = waves.now();
    carrier = &enlistCarrier(carrier1, _typeItem::powerUp);
    if (difficulty == _typeDifficulty::hard)
        enlistCarrier(carrier2, _typeItem::extraShip);
    enlistSeveral<Enemy_Horseshoe>(cast.horseshoes, horseshoe1, *enemies);
    enlistSeveral<Enemy_RotatingSaw>(saws, saw1, *enemies);
    enlistSeveral<Enemy_WastelandShip>(cast.ships, ship1, *machines);
    enlistSeveral<Enemy_BrokenMissile>(cast.brokenMissiles, broken1, *machines);
    enlistSeveral<Enemy_NuclearMissile>(cast.nukes, nuke1, *machines, std::make_shared<ActionRun>());
    enlistSeveral<Enemy_HeatSeekerMissile>(cast.seekers, seeker1, *machines);
    if (difficulty == _typeDifficulty::beginner)
        return;
    miniboss = &make<WastelandMiniboss1>(*machines);
    miniboss->setStartTime(minibossTime.now());
    miniboss->setState(entitystates::scheduled);
}

void WastelandC1_Pyramids::enter() {
    StageSection::enter();
    run(action::sequence(
        {action::delay(hiddenSeconds), action::call(*this, [this] { fadePlanetsTo(behindRain, appearSeconds); })}));
}

void WastelandC1_Pyramids::exit() {
    StageSection::exit();
    run(action::moveBy(timing.now().exit, {0, Engine::get().visibleSize().height}));
}

void WastelandC1_Pyramids::updateSection(float dt) {
    const Timing& times = timing.now();
    switch (phase) {
    case dusk:
        if (phaseTime >= times.dusk)
            phase = floating;
        break;
    case floating:
        if (phaseTime >= times.rain) {
            const Vec2 down{0, -clearSky->contentSize().height};
            clearSky->run(action::moveBy(times.clearing, down));
            rainySky->run(action::moveBy(1.5f * times.clearing, down));
            fadePlanetsTo(inClearSky, times.clearing);
            phase = clearing;
        }
        break;
    case clearing:
        if (phaseTime >= times.clearing) {
            rainySky->setVisible(false);
            phase = clear;
        }
        break;
    case clear:
        if (phaseTime >= clearSeconds)
            phase = ending;
        break;
    case ending:
        if (miniboss ? miniboss->getNumTimesDead() > 0 : phaseTime >= beginnersEnd) {
            exit();
            phase = leaving;
        }
        break;
    }
    updatePyramids(dt);
    if (miniboss)
        fight(dt);
}

void WastelandC1_Pyramids::fadePlanetsTo(std::uint8_t opacity, float seconds) {
    for (auto& planet : planets)
        planet->run(action::fadeTo(seconds, opacity));
}

void WastelandC1_Pyramids::updatePyramids(float dt) {
    for (std::size_t i = 0; i < pyramids.size(); i++) {
        Pyramid& pyramid = pyramids[i];
        if (!pyramid.flight.running()) {
            pyramid.sprite->setVisible(false);
            if (phase >= floating && phase < ending)
                send(pyramid, int(i));
        } else if (stepIsOver(pyramid.clock, dt, turnSeconds)) {
            // Five pictures to half a turn, and their mirror images for the other half.
            pyramid.step = (pyramid.step + 1) % 10;
            const bool mirrored = pyramid.step >= 5;
            pyramid.sprite->setTextureRect(walkingPyramid[mirrored ? 9 - pyramid.step : pyramid.step]);
            pyramid.sprite->setFlipX(mirrored);
        }
    }
}

void WastelandC1_Pyramids::send(Pyramid& pyramid, int number) {
    const PyramidLook& look = pyramidTable[number];
    Sprite& sprite = *pyramid.sprite;
    sprite.stopAllActions();
    sprite.setPosition({screenWidth + float(randomBelow(60)), float(randomBelow(75)) - 180});
    sprite.setVisible(true);
    const Vec2 way{-sprite.scaledSize().width - 580, 0}, bob{0, randomBelow(2) == 0 ? look.bobHeight : -look.bobHeight};
    const Action there = action::moveBy(look.bobSeconds, bob), back = action::moveBy(look.bobSeconds, -bob);
    pyramid.flight = sprite.run(action::moveBy(look.flightSeconds, way));
    sprite.run(action::repeatForever(action::sequence(
        {action::easeSineOut(there), action::easeSineIn(back), action::easeSineOut(back), action::easeSineIn(there)})));
}

// On EASY it pays with an extra ship while it falls.
void WastelandC1_Pyramids::fight(float dt) {
    showLifeOf(*miniboss, dt);
    if (miniboss->getState() == entitystates::dying
        && GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::easy
        && prepareEnemy(*carrier, 1, {510, -100}, 1)) {
        carryExtraShip(*carrier);
        carrier->insertLeg(move(-540, 0).pace(0.75f));
    }
}
