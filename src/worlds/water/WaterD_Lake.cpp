/*
 * Plays the lake's waves and ends them with the boss, but holds time back until the jungle above
 * has slid away. settings joins the script of each difficulty to the number of enemies it names
 * and to the boss's start time. initEnemies() enlists that cast and places the boss. enter()
 * freezes the section, and updateSection() asks the jungle in each update whether it uncovers the
 * lake, thaws the section once and then lets WaterLake carry on.
 */
#include "WaterD_Lake.h"

#include "ByDifficulty.h"
#include "Enemy_EggsDragonfly.h"
#include "Enemy_Meiosis.h"
#include "Enemy_MorphJetski.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"
#include "WaterBoss.h"
#include "WaterC_Jungle.h"

namespace {

// clang-format off
enum Name {
    // Long enough for hard, which uses both jetskis, six cells and four hunters. The easier tables
    // leave the last names of a kind out, never the first, since enlisting counts from the first
    // one.
    carrier, jetski1, jetski2, cell1, cell2, cell3, cell4, cell5, cell6, hunter1, hunter2, hunter3, hunter4,
    ship1, ship2, ship3, wasp1, wasp2, dragonfly1, dragonfly2,
};
// clang-format on

constexpr auto& drift = Enemy_Meiosis::drift;
// A cell wave may divide at most once less often than its chain has cells. Easy and normal have
// chains of four and waves of up to three steps, hard has chains of three and two steps.
constexpr auto& divide = Enemy_Meiosis::divide;
constexpr auto& entry = Enemy_MorphJetski::entry;
constexpr auto& height = Enemy_WavingWasp::height;

// clang-format off
constexpr Wave easy[] = {
    {2.5f, hunter1, 0, {500, -50}, {move(-250, 0), curve(300, -100).bulge(-60)}},
    {3.5f, hunter2, 0, {500, -50}, {move(-250, 0), curve(300, -100).bulge(-60)}},
    {4.5f, hunter3, 0, {500, -50}, {move(-250, 0).fire(), curve(300, -100).bulge(-60).fire()}},
    {7.5f, cell1, 0, {400, -310}, {drift(-1, 1), divide(2.5f, 0, -1), divide(0.4f, 1, 1), divide(0.4f, -1, 0)}},
    {13, dragonfly1, 0, {300, -300}, {move(0, 50), curve(200, 220).bulge(50).pace(2).fire()}},
    {17, ship1, 0, {235, 20}, {move(0, -50), curve(-300, -200).bulge(-80).pace(1.5f)}},
    {19, ship2, 0, {235, 20}, {move(0, -50), curve(-300, -200).bulge(-80).pace(1.5f).fire()}},
    {20.5f, wasp1, 0, {500, -80}, {height(60)}},
    {20.5f, wasp2, 0, {500, -200}, {height(60)}},
    {23.5f, jetski1, 0, {-40, -190}, {entry(250, 429, -50, 4, 1)}},
    {26, cell1, 1, {250, -310}, {drift(0, 1), divide(1.2f, 1, -1)}},
    {28, hunter1, 1, {-20, -230}, {curve(300, 200).bulge(60), move(-350, 0)}},
    {29, hunter2, 1, {-20, -230}, {curve(300, 200).bulge(60), move(-350, 0).fire()}},
    {30, hunter3, 1, {-20, -230}, {curve(300, 200).bulge(60), move(-350, 0).fire()}},
    {31, jetski1, 1, {520, -190}, {entry(150, 50, -50, 4, 1)}},
    {33, wasp2, 1, {-20, -220}, {height(60)}},
    {35, wasp1, 1, {-20, -60}, {height(60)}},
    {39, dragonfly1, 1, {300, -300}, {curve(-200, 320).bulge(-50).pace(2).fire()}},
    {44.5f, jetski1, 2, {-40, -160}, {entry(350, 429, -50, 4, 1)}},
    {47, carrier, 0, {500, -90}, {move(-520, 0).pace(1.4f)}},
};

// Three ships enter together at 3 s and fire during a pause of 2 s. Then they part: the outer two
// curve away up and down, while ship2 goes back to x 500 - 150 + 150 = 500, where it came from.
// The last row is a second visit of the carrier, this time with carryExtraShip, 3 s before the
// boss.
constexpr Wave normal[] = {
    {3, ship1, 0, {500, -70}, {move(-100, 0), pause(2).fire(), curve(-300, 100).bulge(60)}},
    {3, ship2, 0, {500, -140}, {move(-150, 0), pause(2).fire(), move(150, 0)}},
    {3, ship3, 0, {500, -210}, {move(-100, 0), pause(2).fire(), curve(-300, -100).bulge(60)}},
    {8, hunter1, 0, {450, 30}, {curve(-480, -260).bulge(-80).fire()}},
    {9.3f, hunter2, 0, {450, 30}, {curve(-480, -180).bulge(-80).fire()}},
    {11, hunter3, 0, {450, 30}, {curve(-480, -100).bulge(-80).fire()}},
    {13, cell1, 0, {500, -60}, {drift(-1, 0), divide(1, -0.1f, -0.5f), divide(1, -0.33f, 0.5f),
         divide(0.75f, -1, -0.5f)}},
    {14, dragonfly1, 0, {400, -300}, {move(0, 50).pace(0.75f), move(0, 250).pace(0.75f).fire()}},
    {14, dragonfly2, 0, {450, -300}, {move(0, 50).pace(0.75f), move(0, 250).pace(0.75f).fire()}},
    {17.5f, ship1, 1, {460, -300}, {curve(-250, 340).bulge(60).fire()}},
    {19.5f, ship2, 1, {400, -300}, {curve(-300, 340).bulge(60).fire()}},
    {21.5f, ship3, 1, {340, -300}, {curve(-350, 340).bulge(60).fire()}},
    {23.5f, jetski1, 0, {-40, -190}, {entry(250, 429, -50, 4, 0.75f)}},
    {29.5f, hunter1, 1, {-30, -100}, {move(200, 0), move(340, 120).fire()}},
    {29.5f, hunter2, 1, {-30, -140}, {move(200, 0), move(340, 0).fire()}},
    {29.5f, hunter3, 1, {-30, -180}, {move(200, 0), move(340, -120).fire()}},
    {31.5f, jetski2, 0, {520, -190}, {entry(150, 50, -50, 4, 0.75f)}},
    {39.5f, ship1, 2, {400, -300}, {curve(-50, 330).bulge(60).fire()}},
    {42, ship2, 2, {350, -300}, {curve(-100, 330).bulge(60).fire()}},
    {43.5f, carrier, 0, {500, -90}, {move(-520, 0).pace(1.4f)}},
    {45.5f, jetski1, 1, {-40, -190}, {entry(250, 429, -50, 4, 0.75f)}},
    {50.5f, carrier, 1, {-30, -100}, {move(540, 0)}, carryExtraShip},
};

// Four hunters follow each other at 0.8 s at the start and come side by side at 33 s. The two
// chains enter from opposite sides, 1.2 s apart: cell1 at 11.5 and cell4 at 12.7 s, then again at
// 51 and 52.2 s with the sides exchanged. In the dive near the end hunter2 and hunter4 have
// faceLeft, as a path straight down gives no direction to left or right.
constexpr Wave hard[] = {
    {3, hunter1, 0, {300, 30}, {move(0, -30).pace(0.9f), curve(-350, -250).bulge(-80).pace(0.9f).fire()}},
    {3.8f, hunter2, 0, {350, 30}, {move(0, -30).pace(0.9f), curve(-400, -180).bulge(-80).pace(0.9f).fire()}},
    {4.6f, hunter3, 0, {400, 30}, {move(0, -30).pace(0.9f), curve(-450, -110).bulge(-80).pace(0.9f).fire()}},
    {5.4f, hunter4, 0, {450, 30}, {move(0, -30).pace(0.9f), curve(-500, -40).bulge(-80).pace(0.9f).fire()}},
    {6.5f, ship1, 0, {500, -70}, {move(-100, 0), curve(-150, 0).bulge(20).fire(), curve(-150, 0).bulge(-20).fire(),
         curve(-150, 0).bulge(20).fire()}},
    {7.5f, ship2, 0, {500, -140}, {move(-100, 0), move(-420, 0).fire()}},
    {8.5f, ship3, 0, {500, -210}, {move(-100, 0), curve(-150, 0).bulge(-20).fire(), curve(-150, 0).bulge(20).fire(),
         curve(-150, 0).bulge(-20).fire()}},
    {11.5f, cell1, 0, {500, -60}, {drift(-0.33f, -0.5f), divide(1, -0.5f, 0.5f), divide(1, -0.33f, -0.5f)}},
    {12, hunter1, 1, {510, -100}, {move(-540, 40).pace(0.7f, 0)}},
    {12.7f, cell4, 0, {-20, -220}, {drift(0.33f, 0.5f), divide(1, 1, -0.5f), divide(1, 0.5f, 0.5f)}},
    {13, hunter2, 1, {-30, -200}, {move(540, 150).pace(0.65f, 0)}},
    {14, hunter3, 1, {510, -250}, {move(-540, 0).pace(0.65f, 0)}},
    {15, hunter4, 1, {-30, -150}, {move(540, -50).pace(0.5f, 0)}},
    {17, dragonfly1, 0, {300, -300}, {move(0, 50), move(0, 320).pace(1, 1.5f).fire()}},
    {17, dragonfly2, 0, {350, 20}, {move(0, 50), move(0, -320).pace(1, 1.5f).fire()}},
    {21, jetski2, 0, {-40, -190}, {entry(250, 429, -50, 4, 0.65f)}},
    {24.5f, jetski1, 0, {520, -190}, {entry(150, 50, -50, 3, 0.65f)}},
    {26, dragonfly1, 1, {510, -41}, {move(-80, 0).pace(0.65f, 1), move(-300, 0).pace(0.65f, 1).fire(),
         move(-160, 0).pace(0.65f, 1)}},
    {33, hunter1, 2, {510, -80}, {move(-150, 0).pace(0.65f, 0), move(-50, 60).pace(0.65f, 0),
         move(-340, 0).pace(0.65f, 0).fire()}},
    {33, hunter2, 2, {510, -120}, {move(-150, 0).pace(0.65f, 0), move(-50, 20).pace(0.65f, 0),
         move(-340, 0).pace(0.65f, 0).fire()}},
    {33, hunter3, 2, {510, -160}, {move(-150, 0).pace(0.65f, 0), move(-50, -20).pace(0.65f, 0),
         move(-340, 0).pace(0.65f, 0).fire()}},
    {33, hunter4, 2, {510, -200}, {move(-150, 0).pace(0.65f, 0), move(-50, -60).pace(0.65f, 0),
         move(-340, 0).pace(0.65f, 0).fire()}},
    {37, carrier, 0, {500, -90}, {move(-520, 0).pace(1.4f)}},
    {39, jetski2, 1, {-40, -190}, {entry(150, 429, -50, 4, 0.65f)}},
    {41.5f, jetski1, 1, {520, -190}, {entry(150, 50, -50, 4, 0.65f)}},
    {44, dragonfly2, 1, {-30, -41}, {move(180, 0).pace(0.65f, 1), move(300, 0).pace(0.65f, 1).fire(),
         move(60, 0).pace(0.65f, 1)}},
    {51, cell1, 1, {-20, -60}, {drift(0.33f, -0.5f), divide(1, 0.5f, 0.5f), divide(1, 0.33f, -0.5f)}},
    {51.5f, hunter1, 3, {300, 20}, {move(0, -320).pace(0, 0.65f)}},
    {52.2f, cell4, 1, {500, -220}, {drift(-0.33f, 0.5f), divide(1, -1, -0.5f), divide(1, -0.5f, 0.5f)}},
    {52.5f, hunter2, 3, {100, 20}, {move(0, -320).pace(0, 0.65f)}, faceLeft},
    {53.5f, hunter3, 3, {400, 20}, {move(0, -320).pace(0, 0.65f)}},
    {54.5f, hunter4, 3, {250, 20}, {move(0, -320).pace(0, 0.65f)}, faceLeft},
    {56, carrier, 1, {-30, -100}, {move(540, 0)}, carryExtraShip},
};
// clang-format on

// How it goes on each difficulty. BEGINNER has a lake of its own.
struct Setting {
    WaterLake::Course course;
    // Only a view: the table itself is a constant above and outlives the section.
    std::span<const Wave> waves;
    // Must match the names in the table. A table that sends hunter4 needs four hunters, as hard
    // does.
    int jetskis, chains, cellsInChain, hunters, ships, dragonflies;
    // A little after the last wave starts, so that it has time to pass: 47 and 51 s on easy, 50.5
    // and 53.5 s on normal, 56 and 59 s on hard. A longer script needs a later boss.
    float bossTime;
};
constexpr ByDifficulty<Setting> settings = {{},
                                            {{5, 10, 36}, easy, 1, 1, 4, 3, 2, 1, 51},
                                            {{5, 20, 66}, normal, 2, 1, 4, 3, 3, 2, 53.5f},
                                            {{5, 20, 66}, hard, 2, 2, 3, 4, 3, 2, 59}};
// Enlisted in the same number on each difficulty, hence not in Setting.
constexpr int wasps = 2;

}

// The jungle is asked again and again while this section is frozen, so it must stay alive at least
// until then.
WaterD_Lake::WaterD_Lake(const WaterC_Jungle& jungle) : WaterLake(settings.now().course), jungle(jungle) {}

void WaterD_Lake::initEnemies() {
    const Setting& setting = settings.now();
    script = setting.waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_MorphJetski>(setting.jetskis, jetski1, *enemies);
    // Chains take consecutive blocks of names. On hard they begin at cell1 and at cell1 + 3 =
    // cell4, the two cells that start waves in that table.
    for (int i = 0; i < setting.chains; i++)
        enlistChain<Enemy_Meiosis>(setting.cellsInChain, cell1 + i * setting.cellsInChain, *enemies);
    enlistSeveral<Enemy_WaterHunter>(setting.hunters, hunter1, *enemies);
    enlistSeveral<Enemy_WaterShip>(setting.ships, ship1, *enemies);
    enlistSeveral<Enemy_WavingWasp>(wasps, wasp1, *enemies);
    enlistSeveral<Enemy_EggsDragonfly>(setting.dragonflies, dragonfly1, *enemies);
    // The base class's pointer is set here, and the start time comes from the same Setting as the
    // waves, so the two can't drift apart between difficulties.
    boss = &place<WaterBoss>(*enemies);
    boss->setStartTime(setting.bossTime);
}

// Nothing happens below the jungle.
void WaterD_Lake::enter() {
    WaterLake::enter();
    // The times in the script are meant to count from the moment the lake is uncovered, not from
    // here. Without the freeze the first waves, due from 2.5 or 3 s on, could pass while the
    // jungle still covers the water.
    setFreezeTime(true);
}

void WaterD_Lake::updateSection(float dt) {
    // Checked before the base class updates, so that the update in which the jungle has slid far
    // enough already runs with time going. Testing frozen first makes the thaw happen once after
    // entering.
    if (frozen && jungle.uncoversLake())
        setFreezeTime(false);
    WaterLake::updateSection(dt);
}
