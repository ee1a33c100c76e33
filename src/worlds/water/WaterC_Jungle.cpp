/*
 * Plays two scripts in one section: a short one for the way in and a long one for the river.
 * settings holds the tables for each difficulty together with the number of enemies that they
 * need. initEnemies() enlists that cast and sets the river's script before it matters which way in
 * was taken. enter() then asks the fork for the chosen path, picks the entry script and starts the
 * matching scenery, so it has to run before checkForEnemyReset() plays any of the entry waves.
 * From then on each check plays the entry script first and leaves the rest to WaterJungle.
 */
#include "WaterC_Jungle.h"

#include "ByDifficulty.h"
#include "Enemy_EggsDragonfly.h"
#include "Enemy_FallingObject.h"
#include "Enemy_Meiosis.h"
#include "Enemy_WaterGeyser.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"
#include "WaterA_Battleship.h"

namespace {

// clang-format off
enum Name {
    // The names serve all difficulties, so there are as many as the largest cast needs. Those of
    // one kind must stay together and in order, because they are enlisted by their first name and
    // a count. Cells are shared out differently: on normal cell1 to cell4 form one chain, on hard
    // cell1 to cell3 and cell4 to cell6 form two.
    carrier, geyser1, geyser2, geyser3, geyser4, rock1, rock2, rock3, cell1, cell2, cell3, cell4, cell5, cell6,
    // The risers are hunters too, but have names of their own, so that their single visit doesn't
    // disturb the numbering of the hunters' visits on the river.
    hunter1, hunter2, hunter3, riser1, riser2, riser3, ship1, ship2, wasp1, wasp2, wasp3, dragonfly1, dragonfly2,
};
// clang-format on

constexpr auto& bubble = Enemy_WaterGeyser::bubble;
constexpr auto& fall = Enemy_FallingRock::fall;
constexpr auto& drift = Enemy_Meiosis::drift;
// In these tables only the first cell of a chain starts a wave, and no wave has more divide steps
// than the chain has further cells: two steps for a chain of three, three for a chain of four.
constexpr auto& divide = Enemy_Meiosis::divide;
constexpr auto& height = Enemy_WavingWasp::height;

// clang-format off
constexpr Wave easyCave[] = {
    {3, geyser1, 0, {500, -140}, {bubble(0.1f)}},
    {4, geyser2, 0, {500, -280}, {bubble(0.1f)}},
    {5, geyser3, 0, {500, -200}, {bubble(0.1f)}},
    {6, geyser4, 0, {500, -90}, {bubble(0.1f)}},
    {6, geyser1, 1, {500, -270}, {bubble(0.1f)}},
    {7, geyser2, 1, {500, -140}, {bubble(0.1f)}},
    {7.5f, geyser3, 1, {500, -220}, {bubble(0.1f)}},
    {7.5f, geyser4, 1, {500, -100}, {bubble(0.1f)}},
    {9, geyser1, 2, {500, -260}, {bubble(0.1f)}},
    {10, geyser2, 2, {500, -180}, {bubble(0.1f)}},
    {11, rock1, 0, {350, 0}, {fall(1).counterclockwise()}},
    {12.5f, rock2, 0, {100, 0}, {fall(1).clockwise()}},
    {14, rock1, 1, {250, 0}, {fall(1).counterclockwise()}},
    {15, rock2, 1, {400, 0}, {fall(1).clockwise()}},
    {16, rock1, 2, {300, 0}, {fall(1).counterclockwise()}},
    {16.5f, rock2, 2, {150, 0}, {fall(1).clockwise()}},
};

// The third value of a row numbers the visits of that enemy from 0. Four geysers take turns to
// make ten: geyser1 comes at 3, 6.5 and 9 s. Whoever moves a row must leave an enemy time to
// finish before its next visit.
constexpr Wave normalCave[] = {
    {3, geyser1, 0, {500, -200}, {bubble(0)}},
    {4, geyser2, 0, {500, -280}, {bubble(0)}},
    {5, geyser3, 0, {500, -140}, {bubble(0)}},
    {6, geyser4, 0, {500, -190}, {bubble(0)}},
    {6.5f, geyser1, 1, {500, -270}, {bubble(0)}},
    {7, geyser2, 1, {500, -220}, {bubble(0)}},
    {7.5f, geyser3, 1, {500, -140}, {bubble(0)}},
    {8, geyser4, 1, {500, -260}, {bubble(0)}},
    {9, geyser1, 2, {500, -100}, {bubble(0)}},
    {10, geyser2, 2, {500, -180}, {bubble(0)}},
    {11, rock1, 0, {150, 0}, {fall(1).counterclockwise()}},
    {12.5f, rock2, 0, {350, 0}, {fall(1).clockwise()}},
    {14, rock1, 1, {250, 0}, {fall(1).counterclockwise()}},
    {15, rock2, 1, {50, 0}, {fall(1).clockwise()}},
    {16, rock1, 2, {450, 0}, {fall(1).counterclockwise()}},
    {16.5f, rock2, 2, {120, 0}, {fall(1).clockwise()}},
};

// Sixteen geysers instead of ten, so each of the four comes four times, geyser2 after as little as
// 1.5 s (9.5 and 11). The third rock lets the rocks fall a second apart, while each of them still
// has 3 s between its two falls.
constexpr Wave hardCave[] = {
    {3, geyser1, 0, {500, -200}, {bubble(0.2f)}},
    {4, geyser2, 0, {500, -260}, {bubble(0.1f)}},
    {4.5f, geyser3, 0, {500, -100}, {bubble(0)}},
    {5, geyser4, 0, {500, -240}, {bubble(0.2f)}},
    {6, geyser1, 1, {500, -180}, {bubble(0.1f)}},
    {6.5f, geyser2, 1, {500, -140}, {bubble(0)}},
    {7, geyser3, 1, {500, -220}, {bubble(0.2f)}},
    {8, geyser4, 1, {500, -90}, {bubble(0.1f)}},
    {9, geyser1, 2, {500, -160}, {bubble(0)}},
    {9.5f, geyser2, 2, {500, -240}, {bubble(0.2f)}},
    {10, geyser3, 2, {500, -130}, {bubble(0.1f)}},
    {10, geyser4, 2, {500, -200}, {bubble(0.1f)}},
    {11, geyser1, 3, {500, -80}, {bubble(0)}},
    {11, geyser2, 3, {500, -280}, {bubble(0)}},
    {12, geyser3, 3, {500, -130}, {bubble(0.2f)}},
    {12.5f, geyser4, 3, {500, -200}, {bubble(0.1f)}},
    {13, rock1, 0, {150, 0}, {fall(1).counterclockwise()}},
    {14, rock2, 0, {350, 0}, {fall(1).clockwise()}},
    {15, rock3, 0, {50, 0}, {fall(1).counterclockwise()}},
    {16, rock1, 1, {200, 0}, {fall(1).clockwise()}},
    {17, rock2, 1, {450, 0}, {fall(1).counterclockwise()}},
    {18, rock3, 1, {120, 0}, {fall(1).clockwise()}},
};

// They meet those who come from the sky, where others have just left the cave.
constexpr Wave easyRise[] = {
    {17.18f, riser1, 0, {400, -140}, {move(-300, 320)}},
    {17.93f, riser2, 0, {400, -180}, {move(-300, 320)}},
    {18.68f, riser3, 0, {400, -320}, {move(-300, 320)}},
};

// Starts after the last row of either way in, which is at 16.5 s in the cave and at 18.68 s for
// the risers. The steps of a path add up from the starting place: hunter2 begins at x 500 and ends
// at 500 - 200 - 100 - 220 = -20.
constexpr Wave easy[] = {
    {21.68f, hunter1, 0, {500, -180}, {move(-520, 0)}},
    {22.68f, hunter2, 0, {500, -180}, {move(-200, 0), move(-100, 110), move(-220, 0).fire()}},
    {23.68f, hunter3, 0, {500, -180}, {move(-200, 0), move(-100, -110), move(-220, 0).fire()}},
    {25.68f, cell1, 0, {250, -340}, {drift(0.33f, 1), divide(1.2f, 0.33f, -1), divide(0.4f, -1, 0)}},
    {27.68f, wasp1, 0, {500, -170}, {height(80)}},
    {30.68f, wasp2, 0, {500, -220}, {height(80)}},
    {33.18f, dragonfly1, 0, {300, -20}, {move(0, -30).pace(0.5f), curve(100, 0).bulge(230).fire(),
         move(0, 30).pace(0.5f)}},
    {38.18f, hunter1, 1, {500, -270}, {move(-150, 0), curve(-300, 300).bulge(60)}},
    {39.18f, hunter2, 1, {500, -270}, {move(-150, 0), curve(-300, 300).bulge(60)}},
    {40.18f, hunter3, 1, {500, -270}, {move(-150, 0), curve(-300, 300).bulge(60)}},
    {41.68f, dragonfly1, 1, {500, -220}, {move(-100, 0).pace(0.5f), curve(-150, 100).bulge(-50).fire(),
         curve(-150, -250).bulge(50).fire()}},
    {45.68f, wasp1, 1, {500, -100}, {height(80)}},
    {45.68f, wasp2, 1, {500, -260}, {height(80)}},
    {47.68f, carrier, 0, {500, -160}, {move(-520, 0).pace(1.4f)}},
    {50.68f, cell1, 1, {500, -110}, {drift(-1, 0), divide(1, 0.33f, -1), divide(1, -1, 0)}},
    {53.18f, dragonfly1, 2, {400, -20}, {move(0, -320).pace(1.5f).fire()}},
};

// Needs two dragonflies, two ships and a third wasp, which the easy river does without. Its only
// cell wave divides three times, and that is why the chain has four cells here.
constexpr Wave normal[] = {
    {21.68f, dragonfly1, 0, {-20, -180}, {move(60, 0), move(460, 0).fire()}},
    {24.68f, dragonfly2, 0, {240, -20}, {move(0, -60), move(0, -260).fire()}},
    {27.68f, ship1, 0, {510, -110}, {move(-100, 0), pause(1.5f).fire(), curve(-200, 100).bulge(30).pace(0.75f)}},
    {27.68f, ship2, 0, {510, -250}, {move(-100, 0), pause(1.5f).fire(), curve(-200, -100).bulge(30).pace(0.75f)}},
    {31.68f, hunter1, 0, {-20, -270}, {curve(400, 90).bulge(40).turn(), curve(-400, 90).bulge(-40).fire()}},
    {31.68f, hunter2, 0, {-20, -120}, {curve(300, -40).bulge(20).turn(), curve(-300, -40).bulge(-20).fire()}},
    {36.18f, hunter3, 0, {-20, -140}, {move(300, 0).pace(0.75f).fire(), move(240, -100).pace(0.75f).fire()}},
    {39.18f, cell1, 0, {450, -20}, {drift(-1, -0.33f), divide(1.5f, 1, -0.33f), divide(1, 0, -0.33f),
         divide(0.75f, -1, 0.33f)}},
    {42.68f, wasp1, 0, {500, -140}, {height(80)}},
    {43.68f, wasp2, 0, {530, -220}, {height(80)}},
    {47.68f, wasp3, 0, {500, -180}, {height(140)}},
    {47.68f, ship1, 1, {300, -350}, {curve(-1, 350).bulge(50).pace(0.8f).fire()}},
    {49.68f, hunter1, 1, {500, -90}, {curve(-300, -30).bulge(20).pace(1.1f).turn(), curve(320, -30).bulge(-20).fire()}},
    {49.68f, hunter2, 1, {500, -270}, {curve(-300, 30).bulge(20).pace(1.1f).turn(), curve(320, 30).bulge(-20).fire()}},
    {53.68f, carrier, 0, {500, -80}, {move(-520, 0)}},
    {54.68f, dragonfly1, 1, {430, -340}, {move(0, 40), curve(-200, 280).bulge(-60).fire()}},
};

// The two chains work as pairs: cell1 and cell4 start in the same second, at 37.62 and again at
// 50.62 s. The hunters come five times, numbered 0 to 4, so a wave put in between means
// renumbering their later ones. The path of hunter2's first visit ends at x 500 - 100 - 100 - 50 +
// 50 = 300 and y -180 + 110 - 270 = -340.
constexpr Wave hard[] = {
    {21.62f, hunter1, 0, {500, -180}, {move(-120, 0).pace(0.5f, 1), move(-420, 0).pace(0.5f, 1).fire()}},
    {22.12f, hunter2, 0, {500, -180}, {move(-100, 0).pace(0.5f, 1), move(-100, 110).pace(0.5f).fire(),
         move(-50, 0).pace(0.5f, 1).fire(), curve(50, -270).bulge(60).pace(0.75f).fire()}},
    {22.62f, hunter3, 0, {500, -180}, {move(-100, 0).pace(0.5f, 1), move(-100, -110).pace(0.5f).fire(),
         move(-50, 0).pace(0.5f, 1).fire(), curve(-50, 270).bulge(60).pace(0.75f).fire()}},
    {25.62f, ship1, 0, {-30, -90}, {move(100, 0).fire(), curve(300, -280).bulge(70).fire()}},
    {27.62f, ship2, 0, {510, -90}, {move(-100, 0).fire(), curve(-300, -280).bulge(70).fire()}},
    {29.62f, hunter1, 1, {500, -140}, {move(-100, 0).pace(0.8f), curve(-135, -40).bulge(10).pace(0.4f),
         move(-285, 0).pace(0.8f).fire()}},
    {29.62f, hunter2, 1, {500, -180}, {move(-100, 0).pace(0.8f), move(-420, 0).pace(0.8f)}},
    {29.62f, hunter3, 1, {500, -220}, {move(-100, 0).pace(0.8f), curve(25, 40).bulge(10).pace(0.4f),
         move(-445, 0).pace(0.8f)}},
    {31.62f, dragonfly1, 0, {-20, -130}, {move(50, 0), move(384, 0).pace(0.75f, 1).fire(),
         curve(-1, 60).bulge(-30).pace(0.75f).fire(), move(-384, 0).pace(0.75f, 1).fire(), move(-50, 0)}},
    {31.62f, dragonfly2, 0, {-20, -230}, {move(50, 0), move(384, 0).pace(0.75f, 1).fire(),
         curve(-1, -60).bulge(-30).pace(0.75f).fire(), move(-384, 0).pace(0.75f, 1).fire(), move(-50, 0)}},
    {33.62f, hunter1, 2, {-20, -180}, {move(320, 0).pace(0.6f), curve(200, 140).bulge(40).pace(0.5f).fire()}},
    {33.62f, hunter2, 2, {-70, -180}, {move(420, 0).pace(0.6f), move(150, 0).pace(0.6f).fire()}},
    {33.62f, hunter3, 2, {-120, -180}, {move(420, 0).pace(0.6f), curve(200, -140).bulge(40).pace(0.5f).fire()}},
    {37.62f, cell1, 0, {450, -20}, {drift(-0.33f, -1), divide(1, -1, -0.33f), divide(1, -1, 0.33f)}},
    {37.62f, cell4, 0, {300, -340}, {drift(-0.33f, 1), divide(0.75f, 0.33f, 0.33f), divide(1, -1, -1)}},
    {41.12f, dragonfly1, 1, {100, -20}, {move(0, -40).pace(0.75f), move(50, -180).pace(0.75f).fire(),
         curve(100, -20).bulge(-20).fire(), move(300, -50).fire()}},
    {41.12f, dragonfly2, 1, {160, -340}, {move(0, 40).pace(0.75f), move(50, 180).pace(0.75f).fire(),
         curve(100, 20).bulge(-20).fire(), move(300, 50).fire()}},
    {44.62f, wasp1, 0, {500, -140}, {height(80)}},
    {45.62f, wasp2, 0, {500, -180}, {height(140)}},
    {46.62f, wasp3, 0, {500, -220}, {height(80)}},
    {50.62f, cell1, 1, {130, -20}, {drift(0.33f, -1), divide(1, 1, -0.33f), divide(1, -1, 0)}},
    {50.62f, cell4, 1, {280, -340}, {drift(0.33f, 1), divide(0.75f, -0.33f, 0.33f), divide(1, 1, -1)}},
    {54.62f, ship1, 1, {-30, -90}, {move(100, 0).fire(), curve(300, -280).bulge(70).fire()}},
    {56.62f, ship2, 1, {-30, -270}, {move(100, 0).fire(), curve(300, 280).bulge(70).fire()}},
    {57.62f, hunter1, 3, {510, -270}, {move(-200, 0).pace(0.6f), curve(-140, 180).bulge(40).pace(0.5f).fire(),
         move(-200, 0).pace(0.6f).fire()}},
    {58.37f, hunter2, 3, {510, -270}, {move(-200, 0).pace(0.6f), curve(-140, 180).bulge(40).pace(0.5f).fire(),
         move(-200, 0).pace(0.6f).fire()}},
    {59.12f, hunter3, 3, {510, -270}, {move(-200, 0).pace(0.6f), curve(-140, 180).bulge(40).pace(0.5f).fire(),
         move(-200, 0).pace(0.6f).fire()}},
    {61.12f, carrier, 0, {-20, -150}, {move(520, 0)}},
    {62.62f, wasp1, 1, {-20, -140}, {height(80)}},
    {63.62f, wasp2, 1, {-20, -180}, {height(140)}},
    {64.62f, wasp3, 1, {-20, -220}, {height(80)}},
    {68.12f, hunter1, 4, {250, -340}, {move(-200, 320).pace(0.75f).fire()}, faceLeft},
    {68.62f, hunter2, 4, {250, -340}, {move(-200, 320).pace(0.75f).fire()}, faceLeft},
    {69.12f, hunter3, 4, {250, -340}, {move(-200, 320).pace(0.75f).fire()}, faceLeft},
    {70.62f, dragonfly1, 2, {240, -20}, {move(0, -30), move(-100, -180).fire(), move(-110, 0).fire(), move(-50, 0)}},
    {70.62f, dragonfly2, 2, {260, -340}, {move(0, 30), move(100, 320).fire()}},
    {73.62f, ship1, 2, {360, -20}, {curve(-1, -320).bulge(60).fire()}},
    {75.62f, ship2, 2, {410, -340}, {curve(-1, 320).bulge(60).fire()}},
};
// clang-format on

// How it goes on each difficulty. BEGINNER has a jungle of its own.
struct Setting {
    WaterJungle::Course course;
    // Views of the tables above, which live as long as the program, so they can be handed on
    // without copying a wave. An empty one stands for a way in without enemies.
    std::span<const Wave> cave, rise, river;
    // These must cover each name that the tables of the same difficulty use: with two rocks, for
    // example, rock3 may not appear in the cave.
    int rocks, chains, cellsInChain, ships, wasps, dragonflies;
};
// The first entry is BEGINNER's and stays empty. On normal and hard the rise is empty as well, so
// whoever comes from the sky there meets nobody until the river's script begins.
constexpr ByDifficulty<Setting> settings = {{},
                                            {{0.3f, 16.59f, 25}, easyCave, easyRise, easy, 2, 1, 3, 0, 2, 1},
                                            {{0.3f, 16.59f, 30}, normalCave, {}, normal, 2, 1, 4, 2, 3, 2},
                                            {{0.2f, 18.06f, 42}, hardCave, {}, hard, 3, 2, 3, 2, 3, 2}};
// The same on each difficulty, so they are not part of Setting.
constexpr int geysers = 4, hunters = 3;

}

// Only a reference to the fork is kept, so the battleship section must outlive this one. The path
// isn't read here but on entering, when the choice has been made.
WaterC_Jungle::WaterC_Jungle(const WaterA_Battleship& fork) : WaterJungle(settings.now().course), fork(fork) {}

void WaterC_Jungle::initEnemies() {
    WaterJungle::initEnemies();
    const Setting& setting = settings.now();
    // Only the river's script can be set now. The other one depends on the path and waits for
    // enter().
    script = setting.river;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_WaterGeyser>(geysers, geyser1, *enemies);
    enlistSeveral<Enemy_FallingRock>(setting.rocks, rock1, *enemies);
    // Each chain takes the next block of names. On hard the second one begins at cell1 + 1 * 3,
    // which is cell4, the name that leads the second chain in the table. Changing cellsInChain
    // therefore changes who leads.
    for (int i = 0; i < setting.chains; i++)
        enlistChain<Enemy_Meiosis>(setting.cellsInChain, cell1 + i * setting.cellsInChain, *enemies);
    enlistSeveral<Enemy_WaterHunter>(hunters, hunter1, *enemies);
    // The table's length is the number of risers, which works because each row has a riser of its
    // own. Three are enlisted on easy and none on normal and hard. Like the geysers and rocks,
    // they are enlisted whichever way the player comes.
    enlistSeveral<Enemy_WaterHunter>(int(setting.rise.size()), riser1, *enemies);
    enlistSeveral<Enemy_WaterShip>(setting.ships, ship1, *enemies);
    enlistSeveral<Enemy_WavingWasp>(setting.wasps, wasp1, *enemies);
    enlistSeveral<Enemy_EggsDragonfly>(setting.dragonflies, dragonfly1, *enemies);
}

void WaterC_Jungle::enter() {
    WaterJungle::enter();
    // The choice of script and the choice of scenery belong together: geysers and rocks are placed
    // for the cave, risers for the open sky. Any path other than the one through the clouds counts
    // as the way through the cave.
    if (fork.getPath() == WaterA_Battleship::throughTheClouds) {
        entryScript = settings.now().rise;
        rise();
    } else {
        entryScript = settings.now().cave;
        goThroughCave();
    }
}

void WaterC_Jungle::checkForEnemyReset() {
    // The entry script is kept apart from script, which the base class looks after, so it has to
    // be played here. Both are timed as one sequence: on hard the last rock falls at 18 s and the
    // first hunter follows at 21.62 s.
    playWaves(entryScript);
    WaterJungle::checkForEnemyReset();
}
