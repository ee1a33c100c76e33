#include "IceD_IcyLake.h"

#include "ByDifficulty.h"
#include "Enemy_3WayShot.h"
#include "Enemy_ArticulatedGuns.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSword.h"
#include "IceBoss.h"

namespace {

struct Cast {
    int swords, guns;
    float bossTime;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{1, 1, 57}, {1, 1, 57}, {2, 2, 52}, {2, 2, 55}};
constexpr int ships = 3, screws = 6, shooters = 2;

// clang-format off
enum Name {
    carrier, ship1, ship2, ship3, sword1, sword2, screw1, screw2, screw3, screw4, screw5, screw6, guns1, guns2, shooter1,
    shooter2,
};

constexpr auto& aim = Enemy_ArticulatedGuns::aim;
constexpr auto& behaviorChange = Enemy_ArticulatedGuns::behaviorChange;
constexpr auto& randomMove = Enemy_ArticulatedGuns::randomMove;
constexpr auto& firstShotWave = Enemy_3WayShot::firstShotWave;
constexpr auto& secondShotWave = Enemy_3WayShot::secondShotWave;

constexpr Wave easy[] = {
    {2.5f, ship1, 0, {510, -240}, {move(-300, 180), move(350, 20).fire()}},
    {4.5f, ship2, 0, {510, -240}, {move(-350, 180), move(400, 30).fire()}},
    {6.5f, ship3, 0, {510, -240}, {move(-400, 180), move(-150, 40).fire()}},
    {11, sword1, 0, {510, -75}, {move(-300, 0).clockwise(), curve(0, -60).bulge(-50).pace(0.7f).clockwise(),
         curve(0, -60).bulge(50).pace(0.7f).clockwise(), move(-300, 0).clockwise()}},
    {19, screw1, 0, {500, -30}, {move(-550, 0).pace(1.2f).fire()}},
    {19, screw3, 0, {500, -100}, {move(-550, 0).pace(1.2f).fire()}},
    {20.5f, screw2, 0, {500, -65}, {move(-550, 0).pace(1.2f)}},
    {22, screw4, 0, {500, -135}, {move(-550, 0).pace(1.2f).fire()}},
    {22, screw6, 0, {500, -205}, {move(-550, 0).pace(1.2f).fire()}},
    {23.5f, screw5, 0, {500, -170}, {move(-550, 0).pace(1.2f).fire()}},
    {26, ship1, 1, {300, 20}, {curve(50, -140).bulge(70), move(-400, -100).fire()}},
    {27.5f, ship2, 1, {300, 20}, {curve(50, -140).bulge(70), move(-400, -100).fire()}},
    {29, ship3, 1, {300, 20}, {curve(50, -140).bulge(70).fire(), move(-400, -100).fire()}},
    {31, shooter1, 0, {510, -90}, {firstShotWave(400, 3, 0.5f, 0)}},
    {34, shooter2, 0, {510, -190}, {firstShotWave(400, 3, 0.5f, 0)}},
    {36.5f, guns1, 0, {600, -140}, {aim(0, 0, 45, -45, true, false), behaviorChange(0, true, false),
         aim(2, 2, 90, -90, false, true), randomMove(4, 20, true, false, true), move(-200, 0).pace(0.5f), pause(3),
         move(-500, 0).pace(1.5f)}},
    {41, sword1, 1, {510, -205}, {move(-300, 0).counterclockwise(),
         curve(0, 60).bulge(-50).pace(0.7f).counterclockwise(), curve(0, 60).bulge(50).pace(0.7f).counterclockwise(),
         move(-300, 0).counterclockwise()}},
    {50, screw1, 1, {500, -50}, {move(-520, 0).pace(1.2f).fire()}},
    {50, screw2, 1, {500, -200}, {move(-520, 0).pace(1.2f).fire()}},
    {52, carrier, 0, {500, -90}, {move(-520, 0)}},
    {53, screw3, 1, {-20, -100}, {move(520, 0).pace(1.2f).fire()}},
    {53, screw4, 1, {-20, -250}, {move(520, 0).pace(1.2f).fire()}},
};

constexpr Wave normal[] = {
    {2.5f, ship1, 0, {510, 0}, {move(-200, -80), pause(1.5f), curve(-150, 100).bulge(30).fire()}},
    {2.5f, ship2, 0, {510, -280}, {move(-200, 80), pause(1.5f), curve(-150, -100).bulge(30).fire()}},
    {5, ship3, 0, {510, -140}, {move(-200, 0), move(-340, 100).fire()}},
    {9.5f, shooter1, 0, {510, -90}, {firstShotWave(400, 3, 0.25f, 0), secondShotWave(150, 3, 0.25f)}},
    {12.5f, screw1, 0, {360, 30}, {move(0, -90).pace(0.6f), pause(1.5f), move(-400, 0).fire()}},
    {13.3f, screw2, 0, {400, 30}, {move(0, -170).pace(0.6f), pause(1.5f), move(-440, 0).fire()}},
    {14.1f, screw3, 0, {440, 30}, {move(0, -250).pace(0.6f), pause(1.5f), move(-480, 0).fire()}},
    {16.5f, screw4, 0, {340, -310}, {move(0, 250).pace(0.6f), pause(1.5f), move(-380, 0).fire()}},
    {17.3f, screw5, 0, {380, -310}, {move(0, 170).pace(0.6f), pause(1.5f), move(-420, 0).fire()}},
    {18.1f, screw6, 0, {420, -310}, {move(0, 90).pace(0.6f), pause(1.5f), move(-460, 0).fire()}},
    {20.5f, sword1, 0, {510, -75}, {move(-300, 0).pace(0.8f).counterclockwise(),
         curve(0, -120).bulge(-50).pace(0.7f).counterclockwise(), move(400, -100).pace(0.8f).counterclockwise()}},
    {25, sword2, 0, {-30, -75}, {move(300, 0).pace(0.8f).clockwise(), curve(0, -120).bulge(50).pace(0.7f).clockwise(),
         move(-400, -100).pace(0.8f).clockwise()}},
    {25.5f, ship1, 1, {510, -50}, {move(-150, 0), pause(1.5f).fire(), curve(50, 100).bulge(30)}},
    {28.5f, ship2, 1, {-30, -230}, {move(150, 0), pause(1.5f).fire(), curve(-50, -100).bulge(30).pace(0.75f)}},
    {31.5f, guns1, 0, {300, 80}, {aim(0, 0, 40, -40, true, false), behaviorChange(0, true, false),
         aim(2, 2, 90, -90, false, true), randomMove(4, 20, true, false, true), move(0, -220), pause(2),
         move(-400, 0).pace(1.5f)}},
    {35, ship1, 2, {350, -330}, {curve(-125, 380).bulge(-50)}},
    {35.5f, guns2, 0, {630, -140}, {aim(0, 0, 50, -50, true, false), behaviorChange(1, true, true),
         move(-100, 0).pace(0), move(-580, 0).pace(1.5f)}},
    {36, ship2, 2, {300, -330}, {curve(-125, 380).bulge(-50).fire()}},
    {37.5f, ship3, 1, {200, -330}, {curve(-150, 380).bulge(-50).fire()}, faceLeft},
    {40.5f, shooter1, 1, {510, -90}, {firstShotWave(380, 3, 0.25f, 2)}},
    {44, shooter2, 0, {-30, -190}, {firstShotWave(100, 3, 0.25f, 2), secondShotWave(300, 3, 0.25f)}},
    {47, carrier, 0, {500, -90}, {move(-520, 0)}},
};

constexpr Wave hard[] = {
    {2.5f, guns1, 0, {630, -140}, {aim(0, 0, 50, -50, true, false), behaviorChange(0.5f, true, true),
         move(-100, 0).pace(0), move(-580, 0).pace(1.5f)}},
    {4.5f, ship1, 0, {400, 20}, {curve(-100, -320).bulge(-50).pace(1.2f).fire()}},
    {6.5f, ship2, 0, {220, -300}, {curve(-1, 160).bulge(-50), pause(0.5f), pause(0.5f).fire(),
         curve(-150, 160).bulge(50).pace(0.5f).fire()}, faceLeft},
    {8.5f, ship3, 0, {350, 20}, {curve(-1, -160).bulge(100), curve(-400, -80).bulge(30).pace(0.8f).fire()}},
    {12.5f, guns1, 1, {630, -60}, {aim(0, 0, 0, -90, false, false), behaviorChange(1.5f, false, true),
         behaviorChange(2.5f, false, false), aim(3, 1, 90, -90, false, false), behaviorChange(4, false, true),
         move(-50, 0).pace(0), move(-200, 0).pace(0.5f), pause(1), move(-30, 0).pace(1.5f),
         curve(-40, -80).bulge(10).pace(1.5f), move(-400, 0).pace(1.5f)}},
    {12.5f, guns2, 0, {630, -220}, {aim(0, 0, 90, 0, false, false), behaviorChange(1.5f, false, true),
         behaviorChange(2.5f, false, false), aim(3, 1, 50, -50, true, false), behaviorChange(4, true, true),
         move(-50, 0).pace(0), move(-200, 0).pace(0.5f), pause(1), move(30, 0).pace(1.5f),
         curve(40, 80).bulge(10).pace(1.5f), move(-480, 0).pace(1.5f)}},
    {18.5f, carrier, 0, {250, -30}, {curve(-1, -350).bulge(-100).pace(1.25f)}},
    {21.5f, shooter1, 0, {510, -90}, {firstShotWave(380, 3, 0.25f, 2), secondShotWave(180, 3, 0.25f)}},
    {25, shooter2, 0, {-30, -190}, {firstShotWave(100, 3, 0.25f, 2)}},
    {28, sword1, 0, {-30, -75}, {move(300, 0).pace(0.8f).clockwise(0.9f),
         curve(0, -120).bulge(-50).pace(0.7f).clockwise(0.9f), move(-400, -100).pace(0.4f).clockwise(0.9f)}},
    {29, screw1, 0, {500, -130}, {move(-520, 0).pace(0.6f).fire()}},
    {31, screw2, 0, {500, -200}, {move(-520, 0).pace(0.6f).fire()}},
    {32.5f, sword2, 0, {510, -205}, {move(-300, 0).pace(0.8f).counterclockwise(0.9f),
         curve(0, 260).bulge(50).pace(0.5f).counterclockwise(0.9f)}},
    {33, screw3, 0, {-20, -80}, {move(520, 0).pace(0.6f).fire()}},
    {36, guns2, 1, {-150, -140}, {aim(0, 0, 50, -50, true, false), behaviorChange(1, true, true),
         aim(2.5f, 1, 90, -90, false, true), behaviorChange(6, false, false), aim(6.5f, 1, -180, 180, true, false),
         behaviorChange(7.5f, true, true), move(100, 0).pace(0), move(100, 0).pace(0.6f), pause(3), move(530, 0)}},
    {40, carrier, 1, {510, -70}, {move(-540, 0).pace(0.8f)}, carryExtraShip},
    {43, screw1, 1, {90, 30}, {move(0, -70).pace(0.6f), pause(1.5f), move(410, 0).fire()}, faceRight},
    {44.6f, screw2, 1, {150, 30}, {move(0, -150).pace(0.6f), pause(1.5f), move(350, 0).fire()}, faceRight},
    {47.2f, screw3, 1, {210, 30}, {move(0, -230).pace(0.6f), pause(1.5f), move(290, 0).fire()}, faceRight},
    {43.8f, screw4, 0, {390, -310}, {move(0, 70).pace(0.6f), pause(1.5f), move(-410, 0).fire()}, faceLeft},
    {45.4f, screw5, 0, {330, -310}, {move(0, 150).pace(0.6f), pause(1.5f), move(-350, 0).fire()}, faceLeft},
    {48, screw6, 0, {270, -310}, {move(0, 230).pace(0.6f), pause(1.5f), move(-290, 0).fire()}, faceLeft},
    {52, ship1, 1, {-30, -180}, {move(150, 0).pace(0.75f), curve(390, 70).bulge(40).pace(0.75f).fire()}},
    {52.85f, ship2, 1, {-30, -150}, {move(150, 0).pace(0.75f), curve(390, 40).bulge(40).pace(0.75f).fire()}},
    {53.7f, ship3, 1, {-30, -120}, {move(150, 0).pace(0.75f), curve(390, 10).bulge(40).pace(0.75f).fire()}},
};

// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {easy, easy, normal, hard};

constexpr float auroraTime = 5.1f;

}

IceD_IcyLake::IceD_IcyLake() : IceLake(auroraTime) {}

void IceD_IcyLake::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_IceShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_IceSword>(cast.swords, sword1, *enemies);
    enlistSeveral<Enemy_IceScrew>(screws, screw1, *enemies);
    enlistSeveral<Enemy_ArticulatedGuns>(cast.guns, guns1, *enemies);
    enlistSeveral<Enemy_3WayShot>(shooters, shooter1, *enemies);
    boss = &place<IceBoss>(*bosses);
    boss->setStartTime(cast.bossTime);
}
