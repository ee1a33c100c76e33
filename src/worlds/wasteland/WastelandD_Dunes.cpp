#include "WastelandD_Dunes.h"

#include "ByDifficulty.h"
#include "Enemy_ConvergentLaser.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_RotatingSaw.h"
#include "Enemy_WastelandShip.h"
#include "WastelandB_Storm.h"
#include "WastelandBoss.h"

#include <algorithm>

namespace {

constexpr int horseshoes = 4, ships = 3;

// clang-format off
enum Name {
    carrier, horseshoe1, horseshoe2, horseshoe3, horseshoe4, saw1, saw2, saw3, saw4, saw5, saw6, ship1, ship2, ship3,
    laser, heatSeeker,
};
// clang-format on

constexpr auto phaze = Enemy_WastelandShip::phaze;
constexpr auto seek = Enemy_HeatSeekerMissile::seek;

// clang-format off
constexpr Wave easy[] = {
    {2, horseshoe1, 0, {500, -100}, {move(-200, 0), move(50, 40), move(-400, 0).fire()}},
    {2, horseshoe2, 0, {500, -140}, {move(-150, 0), move(-400, 0).fire()}},
    {2, horseshoe3, 0, {500, -180}, {move(-200, 0), move(50, -40), move(-400, 0).fire()}},
    {7, saw1, 0, {400, 20}, {move(-250, -320)}},
    {8, saw2, 0, {500, 20}, {move(-250, -320).fire()}},
    {9, saw3, 0, {450, 20}, {move(-250, -320)}},
    {10, saw4, 0, {400, 20}, {move(-250, -320).fire()}},
    {11, horseshoe1, 1, {-20, -130}, {curve(300, 280).bulge(50)}},
    {11.5f, horseshoe2, 1, {-20, -180}, {curve(250, 280).bulge(50)}},
    {12, horseshoe3, 1, {-20, -230}, {curve(200, 280).bulge(50)}},
    {15, saw1, 1, {500, 20}, {move(-100, -150), move(-300, 0), move(-100, 150).fire()}},
    {16, saw2, 1, {480, 20}, {move(-100, -150), move(-300, 0), move(-100, 150).fire()}},
    {17, saw3, 1, {480, 20}, {move(-100, -150), move(-300, 0), move(-100, 150).fire()}},
    {18, saw4, 1, {480, 20}, {move(-100, -150), move(-300, 0), move(-100, 150).fire()}},
    {20, saw1, 2, {500, -300}, {move(-100, 150), move(-300, 0), move(-100, -150).fire()}},
    {21, saw2, 2, {480, -300}, {move(-100, 150), move(-300, 0), move(-100, -150).fire()}},
    {22, carrier, 0, {500, -70}, {move(-520, 0)}},
    {22, saw3, 2, {480, -300}, {move(-100, 150), move(-300, 0), move(-100, -150).fire()}},
    {23, saw4, 2, {480, -300}, {move(-100, 150), move(-300, 0), move(-100, -150).fire()}},
    {25.5f, ship1, 0, {510, -40}, {move(-200, 0).pace(2), phaze(1, 150, -40), pause(1), move(-200, 0)}},
    {25.5f, ship2, 0, {510, -140}, {move(-200, 0).pace(2), phaze(1, 150, -140), pause(1), move(-200, 0)}},
    {25.5f, ship3, 0, {510, -240}, {move(-200, 0).pace(2), phaze(1, 150, -240), pause(1), move(-200, 0)}},
    {30.5f, horseshoe1, 2, {300, 20}, {move(-100, 0).pace(0), curve(-10, -150).bulge(50), move(-220, -50)}},
    {32.5f, horseshoe2, 2, {300, 20}, {move(-100, 0).pace(0), curve(-10, -150).bulge(50), move(-220, -50).fire()}},
    {30.5f, horseshoe3, 2, {200, 20}, {move(100, 0).pace(0), curve(10, -150).bulge(50), move(220, -50)}},
    {32.5f, horseshoe4, 0, {200, 20}, {move(100, 0).pace(0), curve(10, -150).bulge(50), move(220, -50).fire()}},
    {36.5f, heatSeeker, 0, {-100, -120}, {seek(4)}},
    {36.5f, laser, 0, {520, -100}, {}},
};

constexpr Wave normal[] = {
    {2, laser, 0, {520, -100}, {}},
    {7, saw1, 0, {350, -310}, {curve(0, 340).bulge(60)}},
    {8, saw2, 0, {350, -310}, {curve(0, 340).bulge(60)}},
    {9, saw3, 0, {350, -310}, {curve(0, 340).bulge(60).fire()}},
    {11, saw4, 0, {250, 30}, {curve(0, -340).bulge(60)}},
    {12, saw5, 0, {250, 30}, {curve(0, -340).bulge(60)}},
    {13, saw6, 0, {250, 30}, {curve(0, -340).bulge(60).fire()}},
    {15, horseshoe1, 0, {500, -40}, {move(-200, 0), move(-10, -10), curve(0, -180).bulge(-50).fire(), move(10, -10),
         move(-340, 0).fire()}},
    {15.75f, horseshoe2, 0, {500, -40}, {move(-200, 0), move(-10, -25), curve(0, -140).bulge(-50).fire(), move(10, -25),
         move(-340, 0)}},
    {15, horseshoe3, 0, {500, -240}, {move(-200, 0), move(10, 25), curve(0, 140).bulge(50), move(-10, 25),
         move(-340, 0).fire()}},
    {15.75f, horseshoe4, 0, {500, -240}, {move(-200, 0), move(10, 10), curve(0, 180).bulge(50), move(-10, 10),
         move(-340, 0)}},
    {16, saw1, 1, {510, -140}, {move(-540, 0).pace(0.6f, 1)}},
    {16.25f, saw2, 1, {510, -140}, {move(-540, 0).pace(0.6f, 1)}},
    {21, ship1, 0, {520, -50}, {move(-200, 0).pace(2), phaze(1, 200, -50), move(-240, 0).pace(0.75f).fire()}},
    {21, ship2, 0, {520, -140}, {move(-200, 0).pace(2), phaze(1, 200, -140), move(-240, 0).pace(0.75f).fire()}},
    {21, ship3, 0, {520, -230}, {move(-200, 0).pace(2), phaze(1, 200, -230), move(-240, 0).pace(0.75f).fire()}},
    {25, heatSeeker, 0, {-100, -140}, {seek(3)}},
    {26, laser, 1, {520, -140}, {}},
    {30, carrier, 0, {400, 0}, {move(0, -340)}},
    {35, saw1, 2, {40, 20}, {move(0, -330)}},
    {36, saw2, 2, {120, 20}, {move(0, -330)}},
    {37, saw3, 1, {200, 20}, {move(0, -330).fire()}},
    {38, saw4, 1, {280, 20}, {move(0, -330)}},
    {39, saw5, 1, {360, 20}, {move(0, -330)}},
    {40, saw6, 1, {440, 20}, {move(0, -330).fire()}},
    {42, heatSeeker, 1, {-100, -140}, {seek(3.5f)}},
    {43, carrier, 1, {510, -130}, {move(-540, 0).pace(2, 1)}, carryArmouredShip},
};

constexpr Wave hard[] = {
    {2, saw1, 0, {350, 30}, {curve(-150, -112).bulge(60), move(-40, 0).pace(4, 1), curve(-150, -228).bulge(60).fire()}},
    {4, saw2, 0, {100, -310}, {curve(150, 112).bulge(-60), move(-40, 0).pace(4, 1), curve(150, 228).bulge(-60).fire()}},
    {6, saw3, 0, {300, 30}, {curve(-150, -84).bulge(60), move(-40, 0).pace(4, 1), curve(150, -256).bulge(60).fire()}},
    {8, saw4, 0, {450, -310}, {curve(-150, 140).bulge(-60), move(-40, 0).pace(4, 1),
         curve(150, 200).bulge(-60).fire()}},
    {10, saw5, 0, {50, 30}, {curve(150, -168).bulge(60), move(-40, 0).pace(4, 1), curve(100, -172).bulge(60).fire()}},
    {12, saw6, 0, {400, -310}, {curve(-200, 196).bulge(-60), move(-40, 0).pace(4, 1),
         curve(-100, 144).bulge(-60).fire()}},
    {15, horseshoe1, 0, {-20, -40}, {move(200, 0), move(10, -10), curve(0, -180).bulge(50).fire(), move(-10, -10),
         move(340, 0).fire()}},
    {15.75f, horseshoe2, 0, {-20, -40}, {move(200, 0), move(10, -25), curve(0, -140).bulge(50).fire(), move(-10, -25),
         move(340, 0)}},
    {15, horseshoe3, 0, {-20, -240}, {move(200, 0), move(-10, 25), curve(0, 140).bulge(-50), move(10, 25),
         move(340, 0).fire()}},
    {15.75f, horseshoe4, 0, {-20, -240}, {move(200, 0), move(-10, 10), curve(0, 180).bulge(-50), move(10, 10),
         move(340, 0)}},
    {21, laser, 0, {520, -140}, {}},
    {24.5f, ship1, 0, {520, -230}, {curve(-200, 200).bulge(50), move(-100, 50).pace(0.75f).fire()}},
    {26.5f, ship2, 0, {520, -250}, {curve(-200, 200).bulge(50), move(-150, 70).pace(0.75f).fire()}},
    {28.5f, ship3, 0, {520, -270}, {curve(-200, 200).bulge(50), move(-200, 90).pace(0.75f).fire()}},
    {32.5f, heatSeeker, 0, {-100, -140}, {seek(2)}},
    {33.5f, saw1, 1, {510, -40}, {move(-200, 0), move(-150, -280).fire()}},
    {34.25f, saw2, 1, {510, -40}, {move(-200, 0), move(-150, -280)}},
    {35, saw3, 1, {510, -40}, {move(-200, 0), move(-150, -280)}},
    {34.5f, saw4, 1, {510, -240}, {move(-200, 0), move(150, 280)}},
    {35.25f, saw5, 1, {510, -240}, {move(-200, 0), move(150, 280)}},
    {36, saw6, 1, {510, -240}, {move(-200, 0), move(150, 280).fire()}},
    {37.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
    {42.5f, saw1, 2, {40, 20}, {move(0, -330)}},
    {43.5f, saw2, 2, {120, -300}, {move(0, 330).fire()}},
    {44.5f, saw3, 2, {-30, -100}, {move(540, 0)}},
    {45.5f, saw4, 2, {510, -180}, {move(-540, 0).fire()}},
    {46.5f, saw5, 2, {360, 20}, {move(0, -330)}},
    {47.5f, saw6, 2, {440, -300}, {move(0, 330).fire()}},
    {49.5f, heatSeeker, 1, {-100, -140}, {seek(3.5f)}},
    {50.5f, carrier, 1, {510, -130}, {move(-540, 0).pace(2, 1)}, carryArmouredShip},
};
// clang-format on

// BEGINNER has dunes of its own. The boss waits until it is alone.
struct Script {
    std::span<const Wave> waves;
    int saws;
    float bossTime;
};
constexpr ByDifficulty<Script> scripts = {{{}, 0, 0}, {easy, 4, 36.5f}, {normal, 6, 43}, {hard, 6, 50.5f}};
constexpr float bossDelay = 0.5f;
constexpr Vec2 bossStart{350, 110}; // its feet hang far below its middle

}

WastelandD_Dunes::WastelandD_Dunes(const WastelandB_Storm& fork) : fork(fork) {}

void WastelandD_Dunes::initEnemies() {
    script = scripts.now().waves;
    lastOnes.push_back(&enlistCarrier(carrier, _typeItem::powerUp));
    enlistSeveral<Enemy_Horseshoe>(horseshoes, horseshoe1, *enemies);
    enlistSeveral<Enemy_RotatingSaw>(scripts.now().saws, saw1, *enemies);
    enlistSeveral<Enemy_WastelandShip>(ships, ship1, *machines);
    lastOnes.push_back(&enlist<Enemy_ConvergentLaser>(laser, *machines));
    lastOnes.push_back(&enlist<Enemy_HeatSeekerMissile>(heatSeeker, *machines));
    boss = &make<WastelandBoss>(*machines);
}

void WastelandD_Dunes::enter() {
    WastelandDunes::enter();
    if (fork.getPath() == WastelandB_Storm::toThePyramids)
        rise();
}

void WastelandD_Dunes::checkForEnemyReset() {
    WastelandDunes::checkForEnemyReset();
    const auto isGone = [](const Enemy* enemy) { return enemy->getState() == entitystates::idle; };
    if (std::ranges::all_of(lastOnes, isGone)
        && prepareEnemy(dynamic_cast<Enemy&>(*boss), 0, bossStart, scripts.now().bossTime))
        boss->setStartTime(sectionTime + bossDelay);
}
