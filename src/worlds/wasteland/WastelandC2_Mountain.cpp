#include "WastelandC2_Mountain.h"

#include "BossFight.h"
#include "ByDifficulty.h"
#include "Enemy_BeamingSphere.h"
#include "Enemy_BlastTank.h"
#include "Enemy_FallingObject.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_PulsatingGlobe.h"
#include "Enemy_RotatingSaw.h"
#include "Enemy_WastelandShip.h"
#include "WastelandMiniboss2.h"
#include "sheet_wasteland_c2.h"

namespace {

using namespace sheets::wasteland_c2;

// BEGINNER never comes here.
constexpr ByDifficulty<float> groundTime = {0, 30, 35, 40};
constexpr int scraps = 4, horseshoes = 4, saws = 4, ships = 3, tanks = 2, globes = 2, spheres = 3;

// clang-format off
enum Name {
    carrier, debris1, debris2, debris3, debris4, horseshoe1, horseshoe2, horseshoe3, horseshoe4, saw1, saw2, saw3, saw4,
    ship1, ship2, ship3, tank1, tank2, globe1, globe2, sphere1, sphere2, sphere3, crawler,
};
// clang-format on

constexpr Leg fall = Enemy_FallingDebris::fall(1, 0.8f);
constexpr auto phaze = Enemy_WastelandShip::phaze, phazeRight = Enemy_WastelandShip::phazeRight;
constexpr auto patrol = Enemy_BlastTank::patrol;
constexpr auto across = Enemy_BeamingSphere::across, upright = Enemy_BeamingSphere::upright;

constexpr Leg post(float x, float y, Enemy_BeamingSphere::Beams first) {
    return Enemy_BeamingSphere::post(x, y, first);
}
constexpr Leg armouredPost(float x, float y, Enemy_BeamingSphere::Beams first) {
    return Enemy_BeamingSphere::post(x, y, first, Enemy_BeamingSphere::armoured);
}

// Scrap falls down the shaft, then all kinds of enemies come. Tanks drive on the ground, and there the crawler waits.
// clang-format off
constexpr Wave easy[] = {
    {2, debris1, 0, {340, 0}, {fall.counterclockwise()}},
    {3, debris2, 0, {140, 0}, {fall.clockwise()}},
    {3.6f, debris3, 0, {300, 0}, {fall.counterclockwise()}},
    {4.2f, debris4, 0, {30, 0}, {fall.clockwise()}},
    {5, horseshoe1, 0, {500, -270}, {move(-520, 100).pace(0.75f, 1)}},
    {5, horseshoe2, 0, {540, -210}, {move(-600, 100).pace(0.75f, 1)}},
    {5, horseshoe3, 0, {580, -150}, {move(-680, 100).pace(0.75f, 1)}},
    {5, horseshoe4, 0, {620, -90}, {move(-760, 100).pace(0.75f, 1)}},
    {9, saw1, 0, {150, -300}, {move(-100, 320)}},
    {10, saw2, 0, {250, -300}, {move(-100, 320)}},
    {11, saw3, 0, {350, -300}, {move(-100, 320)}},
    {12, saw4, 0, {450, -300}, {move(-100, 320).fire()}},
    {13, horseshoe1, 1, {-20, -270}, {move(520, 100)}},
    {13, horseshoe2, 1, {-60, -210}, {move(600, 100)}},
    {13, horseshoe3, 1, {-100, -150}, {move(680, 100)}},
    {13, horseshoe4, 1, {-140, -90}, {move(760, 100)}},
    {18, ship1, 0, {450, 20}, {curve(-100, -320).bulge(50).pace(1.5f)}},
    {20, ship2, 0, {350, 20}, {curve(-100, -320).bulge(50).pace(1.5f).fire()}},
    {22, ship3, 0, {250, 20}, {curve(-100, -320).bulge(50).pace(1.5f).fire()}},
    {24, saw1, 1, {500, -160}, {move(-520, 150)}},
    {25, saw2, 1, {500, -190}, {move(-520, 150).fire()}},
    {26, saw3, 1, {500, -220}, {move(-520, 150)}},
    {27, saw4, 1, {500, -250}, {move(-520, 150).fire()}},
    {31, tank1, 0, {-40, -235}, {patrol(0.9f, 5)}},
    {35, tank2, 0, {520, -265}, {patrol(1, 5)}},
    {34, globe1, 0, {520, -50}, {move(-560, 0)}},
    {38, globe2, 0, {520, -140}, {move(-560, 0)}},
    {42, sphere1, 0, {170, 20}, {post(170, -40, upright)}},
    {42.2f, sphere2, 0, {500, -160}, {post(250, -160, across)}},
    {42.8f, sphere3, 0, {410, 20}, {post(410, -40, upright)}},
    {47.75f, carrier, 0, {500, -140}, {move(-520, 0)}, carryExtraShip},
    {53, saw1, 2, {500, -110}, {move(-520, 0)}},
    {53, saw2, 2, {500, -180}, {move(-520, 0).fire()}},
    {57, sphere1, 1, {-20, -160}, {post(170, -160, upright)}},
    {57.4f, sphere2, 1, {290, 20}, {post(310, -100, upright)}},
    {57.8f, sphere3, 1, {500, -40}, {post(450, -40, upright)}},
    {65.5f, tank1, 1, {520, -235}, {patrol(0.9f, 5)}},
    {69.5f, tank2, 1, {-40, -265}, {patrol(1, 5)}},
    {68.5f, globe1, 1, {520, -140}, {move(-560, 0)}},
    {72.5f, globe2, 1, {520, -50}, {move(-560, 0)}},
    {75.5f, saw1, 3, {-20, -110}, {move(520, 0)}},
    {75.5f, saw2, 3, {-20, -180}, {move(520, 0).fire()}},
    {79.5f, sphere1, 2, {-20, -40}, {post(170, -40, upright)}},
    {79.9f, sphere2, 2, {290, 20}, {post(310, -100, upright)}},
    {80.3f, sphere3, 2, {500, -160}, {post(450, -160, upright)}},
    {86.5f, horseshoe1, 2, {500, -20}, {curve(0, -180).bulge(-120)}},
    {87.5f, horseshoe2, 2, {500, -20}, {curve(0, -180).bulge(-120).fire()}},
    {88.5f, horseshoe3, 2, {500, -20}, {curve(-300, 60).bulge(120).fire()}},
    {89.5f, horseshoe4, 2, {500, -20}, {curve(-300, 60).bulge(120)}},
    {90.5f, carrier, 1, {510, -150}, {move(-540, 0)}, carryPowerUp},
    {93.8f, crawler, 0, {390, -365}, {}},
};

constexpr Wave normal[] = {
    {2, debris1, 0, {140, 0}, {fall.counterclockwise()}},
    {2.8f, debris2, 0, {340, 0}, {fall.clockwise()}},
    {3.6f, debris3, 0, {400, 0}, {fall.counterclockwise()}},
    {4.4f, debris4, 0, {100, 0}, {fall.clockwise()}},
    {4.7f, debris1, 1, {30, 0}, {fall.counterclockwise()}},
    {5.2f, debris2, 1, {360, 0}, {fall.clockwise()}},
    {6, debris3, 1, {220, 0}, {fall.counterclockwise()}},
    {8, saw1, 0, {320, -300}, {curve(100, 180).bulge(60), move(-450, 30)}},
    {9, saw2, 0, {220, -300}, {curve(180, 220).bulge(60), move(-430, 30)}},
    {10, saw3, 0, {320, -300}, {curve(90, 140).bulge(60), move(-440, 30).fire()}},
    {11, saw4, 0, {270, -300}, {curve(100, 230).bulge(60), move(-400, 30)}},
    {13, horseshoe1, 0, {280, 40}, {curve(150, -264).bulge(60).pace(0.75f), move(-230, 50), move(-230, 50).fire()}},
    {14.5f, horseshoe2, 0, {280, 40}, {curve(150, -208).bulge(60).pace(0.75f), move(-230, 25), move(-230, 25).fire()}},
    {16, horseshoe3, 0, {280, 40}, {curve(150, -152).bulge(60).pace(0.75f), move(-230, -25), move(-230, -25).fire()}},
    {17.5f, horseshoe4, 0, {280, 40}, {curve(150, -96).bulge(60).pace(0.75f), move(-230, -50), move(-230, -50).fire()}},
    {20.5f, saw1, 1, {450, -300}, {move(-120, 106.66667f).pace(1.25f), move(-120, 106.66667f).pace(1.25f).fire(),
         move(-120, 106.66667f).pace(1.25f)}},
    {22, saw2, 1, {350, -300}, {move(-120, 106.66667f).pace(1.25f), move(-120, 106.66667f).pace(1.25f),
         move(-120, 106.66667f).pace(1.25f).fire()}},
    {23.5f, saw3, 1, {500, -300}, {move(-120, 106.66667f).pace(1.25f), move(-120, 106.66667f).pace(1.25f).fire(),
         move(-120, 106.66667f).pace(1.25f)}},
    {25, saw4, 1, {400, -300}, {move(-120, 106.66667f).pace(1.25f), move(-120, 106.66667f).pace(1.25f),
         move(-120, 106.66667f).pace(1.25f).fire()}},
    {26.5f, ship1, 0, {-30, -240}, {curve(380, 100).bulge(50).pace(1.5f).turn(),
         curve(-410, 100).bulge(-50).pace(1.5f)}},
    {28, ship2, 0, {-30, -240}, {curve(380, 100).bulge(50).pace(1.5f).turn(), curve(-410, 100).bulge(-50).pace(1.5f)}},
    {29.5f, ship3, 0, {-30, -240}, {curve(380, 100).bulge(50).pace(1.5f).turn(), curve(-410, 100).bulge(-50).pace(1.5f),
         phazeRight(2, 240, -140), move(140, 75), move(140, 75).fire()}},
    {29, horseshoe1, 1, {400, -310}, {curve(0, 340).bulge(60).fire()}},
    {32, horseshoe2, 1, {400, -310}, {curve(0, 340).bulge(60).fire()}},
    {36, tank1, 0, {-40, -235}, {patrol(0.9f, 8)}},
    {40, tank2, 0, {520, -265}, {patrol(1, 8)}},
    {39, globe1, 0, {520, -140}, {move(-560, 0)}},
    {40.5f, globe2, 0, {520, -50}, {move(-560, 0)}},
    {49, saw4, 2, {450, 20}, {move(-160, -230).pace(1.25f).fire(), move(-160, 180).pace(1.25f),
         move(-160, -180).pace(1.25f)}},
    {49.5f, saw3, 2, {450, 20}, {move(-160, -230).pace(1.25f), move(-160, 180).pace(1.25f).fire(),
         move(-160, -180).pace(1.25f)}},
    {50, saw2, 2, {450, 20}, {move(-160, -230).pace(1.25f).fire(), move(-160, 180).pace(1.25f),
         move(-160, -180).pace(1.25f)}},
    {50.5f, saw1, 2, {450, 20}, {move(-160, -230).pace(1.25f), move(-160, 180).pace(1.25f),
         move(-160, -180).pace(1.25f)}},
    {54, sphere1, 0, {170, 20}, {post(170, -160, upright)}},
    {54.2f, sphere2, 0, {500, -40}, {post(300, -40, across)}},
    {54.8f, sphere3, 0, {410, 20}, {post(410, -160, upright)}},
    {65, saw4, 3, {510, -50}, {move(-450, 0).fire(), move(420, -160), move(-480, 0)}},
    {65.5f, saw3, 3, {510, -50}, {move(-450, 0), move(420, -160), move(-480, 0)}},
    {66, saw2, 3, {510, -50}, {move(-450, 0), move(420, -160), move(-480, 0).fire()}},
    {66.5f, saw1, 3, {510, -50}, {move(-450, 0), move(420, -160), move(-480, 0).fire()}},
    {69, carrier, 0, {500, -90}, {move(-520, 0)}},
    {73, sphere1, 1, {500, -40}, {post(170, -40, upright)}},
    {73.2f, sphere3, 1, {410, 20}, {post(410, -100, across)}},
    {73.8f, sphere2, 1, {-20, -160}, {post(450, -160, upright)}},
    {80, carrier, 1, {510, -90}, {move(-540, 0)}, carryExtraShip},
    {86, tank1, 1, {520, -235}, {patrol(0.9f, 7)}},
    {89, tank2, 1, {-40, -265}, {patrol(1, 7)}},
    {89, globe1, 1, {520, -50}, {move(-560, 0)}},
    {90.5f, globe2, 1, {520, -140}, {move(-560, 0)}},
    {98, saw1, 4, {-20, -180}, {move(520, 0)}},
    {98, saw2, 4, {-20, -110}, {move(520, 0).pace(0.85f)}},
    {98, saw3, 4, {-20, -40}, {move(520, 0).pace(0.75f)}},
    {101, sphere1, 2, {-20, -40}, {armouredPost(170, -40, upright)}},
    {101.4f, sphere2, 2, {290, 20}, {armouredPost(310, -120, upright)}},
    {101.8f, sphere3, 2, {500, -200}, {armouredPost(450, -200, upright)}},
    {109, horseshoe1, 2, {500, -140}, {move(-100, 0), curve(-200, 320).bulge(40).fire()}},
    {111, horseshoe2, 2, {500, -140}, {move(-100, 0), curve(-200, 320).bulge(40).fire()}},
    {114.8f, crawler, 0, {390, -365}, {}},
};

constexpr Wave hard[] = {
    {2, debris1, 0, {100, 0}, {fall.counterclockwise()}},
    {2.7f, debris2, 0, {300, 0}, {fall.clockwise()}},
    {3.4f, debris3, 0, {140, 0}, {fall.counterclockwise()}},
    {4.1f, debris4, 0, {460, 0}, {fall.clockwise()}},
    {4.7f, debris1, 1, {200, 0}, {fall.counterclockwise()}},
    {5.2f, debris2, 1, {50, 0}, {fall.clockwise()}},
    {5.7f, debris3, 1, {250, 0}, {fall.counterclockwise()}},
    {6.2f, debris4, 1, {350, 0}, {fall.clockwise()}},
    {8, saw1, 0, {200, -310}, {move(-150, 160).pace(1.5f), curve(-100, 200).bulge(60).pace(1.5f)}},
    {8, saw2, 0, {300, -310}, {move(-150, 160).pace(1.5f), curve(-70, 200).bulge(60).pace(1.5f).fire()}},
    {8, saw3, 0, {400, -310}, {move(-150, 160).pace(1.5f), curve(-60, 200).bulge(-60).pace(1.5f)}},
    {8, saw4, 0, {500, -310}, {move(-150, 160).pace(1.5f), curve(-20, 200).bulge(-60).pace(1.5f).fire()}},
    {12.6f, ship1, 0, {530, -240}, {move(-80, 0), curve(-380, 100).bulge(50).turn(),
         curve(450, 100).bulge(-50).fire()}},
    {13.6f, ship2, 0, {530, -240}, {move(-80, 0), curve(-380, 110).bulge(50).turn(), curve(450, 110).bulge(-50)}},
    {14.6f, ship3, 0, {530, -240}, {move(-80, 0), curve(-380, 120).bulge(50).turn(), curve(225, 60).bulge(-50),
         phaze(1, 450, -50), move(-500, -140).pace(0.5f).fire()}},
    {18.5f, horseshoe1, 0, {200, 40}, {curve(-150, -264).bulge(60).pace(0.75f), move(230, 50), move(230, 50).fire()}},
    {20, horseshoe2, 0, {200, 40}, {curve(-150, -208).bulge(60).pace(0.75f), move(230, 25), move(230, 25).fire()}},
    {21.5f, horseshoe3, 0, {200, 40}, {curve(-150, -152).bulge(60).pace(0.75f), move(230, -25), move(230, -25).fire()}},
    {23, horseshoe4, 0, {200, 40}, {curve(-150, -96).bulge(60).pace(0.75f), move(230, -50), move(230, -50).fire()}},
    {26.5f, saw1, 1, {-30, -100}, {move(378, 70), move(162, 30).fire()}},
    {28, saw2, 1, {-30, -160}, {move(162, 30), move(378, 70).fire()}},
    {29.5f, saw3, 1, {-30, -220}, {move(270, 50), move(270, 50).fire()}},
    {31, saw4, 1, {-30, -280}, {move(432, 80), move(108, 20).fire()}},
    {29, globe1, 0, {-30, -180}, {move(540, 100).pace(0.6f)}},
    {30.5f, globe2, 0, {-30, -140}, {move(540, 100).pace(0.6f)}},
    {33, horseshoe1, 1, {280, 40}, {curve(150, -320).bulge(60).pace(0.75f), move(-230, 50), move(-230, 50).fire()}},
    {34.5f, horseshoe2, 1, {280, 40}, {curve(150, -264).bulge(60).pace(0.75f), move(-230, 25), move(-230, 25).fire()}},
    {36, horseshoe3, 1, {280, 40}, {curve(150, -208).bulge(60).pace(0.75f), move(-230, 25), move(-230, 25).fire()}},
    {37.5f, horseshoe4, 1, {280, 40}, {curve(150, -152).bulge(60).pace(0.75f), move(-230, 50), move(-230, 50).fire()}},
    {42, tank1, 0, {-40, -235}, {patrol(0.9f, 8)}},
    {46, tank2, 0, {520, -265}, {patrol(1, 8)}},
    {45, globe1, 1, {520, -140}, {move(-560, 0)}},
    {46.5f, globe2, 1, {520, -50}, {move(-560, 0)}},
    {55, sphere1, 0, {170, 20}, {post(170, -160, upright)}},
    {55.2f, sphere2, 0, {500, -40}, {post(300, -40, across)}},
    {55.8f, sphere3, 0, {410, 20}, {post(410, -160, upright)}},
    {65, horseshoe1, 2, {510, -140}, {move(-50, 50).pace(0.75f, 1), curve(-350, 170).bulge(60).pace(0.75f).fire()}},
    {66.5f, horseshoe2, 2, {510, -140}, {move(-50, 50).pace(0.75f, 1), curve(-350, 170).bulge(60).pace(0.75f).fire()}},
    {68, horseshoe3, 2, {510, -140}, {move(-50, 50).pace(0.75f, 1), curve(-350, 170).bulge(60).pace(0.75f).fire()}},
    {69.5f, horseshoe4, 2, {510, -140}, {move(-50, 50).pace(0.75f, 1), curve(-350, 170).bulge(60).pace(0.75f).fire()}},
    {67, saw1, 2, {510, -200}, {move(-378, 0).pace(0.75f, 1), move(-162, 0).pace(0.75f, 1).fire()}},
    {68, saw2, 2, {510, -200}, {move(-270, 0).pace(0.75f, 1), move(-270, 0).pace(0.75f, 1)}},
    {69, saw3, 2, {510, -200}, {move(-270, 0).pace(0.75f, 1), move(-270, 0).pace(0.75f, 1).fire()}},
    {70, saw4, 2, {510, -200}, {move(-108, 0).pace(0.75f, 1), move(-432, 0).pace(0.75f, 1).fire()}},
    {71, sphere1, 1, {500, -40}, {armouredPost(170, -40, across)}},
    {71.2f, sphere3, 1, {410, 20}, {armouredPost(410, -100, upright)}},
    {71.8f, sphere2, 1, {-20, -160}, {armouredPost(450, -160, across)}},
    {80, globe1, 2, {520, -40}, {move(-560, 0).pace(2.5f, 1)}},
    {85, globe2, 2, {520, -120}, {move(-560, 0).pace(2.5f, 1)}},
    {83, tank1, 1, {520, -235}, {patrol(0.9f, 7)}},
    {86, tank2, 1, {-40, -265}, {patrol(1, 7)}},
    {92, carrier, 0, {500, -90}, {move(-520, 0)}},
    {97, saw1, 3, {-20, -180}, {move(520, 0)}},
    {97, saw2, 3, {-20, -110}, {move(520, 0).pace(0.85f, 1)}},
    {97, saw3, 3, {-20, -40}, {move(260, 0).pace(0.75f, 1), move(260, 0).pace(0.75f, 1).fire()}},
    {100, sphere1, 2, {-20, -40}, {armouredPost(170, -40, upright)}},
    {100.4f, sphere2, 2, {290, 20}, {armouredPost(310, -120, upright)}},
    {100.8f, sphere3, 2, {500, -200}, {armouredPost(450, -200, upright)}},
    {105, carrier, 1, {510, -120}, {move(-340, 0).pace(0.75f, 1), move(-200, 100).pace(0.75f)}, carryExtraShip},
    {111, saw1, 4, {510, -50}, {move(-100, 0), move(50, 0).pace(3, 1), curve(-250, 90).bulge(40).pace(0.5f).fire()}},
    {112.5f, saw2, 4, {510, -110}, {move(-100, 0), move(50, 0).pace(3, 1),
         curve(-500, 80).bulge(40).pace(0.5f).fire()}},
    {114, saw3, 4, {510, -170}, {move(-100, 0), move(50, 0).pace(3, 1), curve(-500, -80).bulge(40).pace(0.5f).fire()}},
    {115.5f, saw4, 3, {510, -230}, {move(-100, 0), move(50, 0).pace(3, 1),
         curve(-250, -90).bulge(40).pace(0.5f).fire()}},
    {119.8f, crawler, 0, {390, -365}, {}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr float enterSeconds = 2, landingSeconds = 0.8f, exitAfter = 2;
constexpr float screenSeconds = 1.5f, descentSeconds = 2.25f; // for a screen's width and height

// The ground lies below the screen until it rises into view.
constexpr float groundHeight = 80, backFloorSeconds = 1.2f, frontFloorSeconds = 1;

// Rows of girders fly past on the way down, behind the ship and before it, each one again and again.
struct GirderRow {
    Rect tile;
    int tiles;
    Vec2 step;
    float scale;
    bool inFront;
    Vec2 from, way;
    float seconds, firstTime;
};
constexpr GirderRow girderRows[] = {
    {girderHorizontal, 21, {63, 0}, 0.6f, false, {0, -280}, {-302.4f, 323}, 1.3f, 2},
    {girderVertical, 11, {0, -63}, 1.8f, true, {479, 0}, {-603.4f, 907.2f}, 1, 2.3f},
    {girderVertical, 16, {0, -63}, 0.6f, false, {479, 0}, {-527.8f, 302.4f}, 1.3f, 4},
    {girderHorizontal, 13, {63, 0}, 1.8f, true, {0, -280}, {-907.2f, 389}, 1, 4.2f},
};
constexpr float girderInterval = 4, calmBeforeTheGround = 1;
constexpr Color nearGirder{40, 40, 40}, farGirder{150, 150, 150};
constexpr std::uint8_t nearGirderOpacity = 150; // whatever flies behind them is seen

// On the ground only one is left.
constexpr int pillar = 1;
constexpr Vec2 pillarWay{-603.4f, 0};
constexpr float pillarSeconds = 0.5f, pillarInterval = 5;

constexpr Size playField{480, 280}, endWallSize{100, 280};
constexpr float endWallSeconds = 0.25f, cutX = 435, endWallX = 430;
constexpr float flashSeconds = 0.1f, slideSeconds = 1.8f;

}

WastelandC2_Mountain::WastelandC2_Mountain() {
    riseFromBelow(enterSeconds);
    innerWall = addBatch("wasteland_c2.png", 0);
    scenery = addBatch("wasteland_c2.png", 1);
    debris = addBatch("wasteland_c2.png", 1);
    enemies = addBatch("wastelandenemies.png", 2);
    commonEnemies = addBatch("wastelandenemies2.png", 3);
    girdersInFront = std::make_shared<SpriteBatch>("wasteland_c2.png");

    monolith = std::make_unique<ScrollingMonolith>(innerWall, mountainInnerWall, 0);
    monolith->scroll(screenSeconds, 0, ScrollDirection::left, ScrollDirection::none);
    float top = -playField.height;
    for (const Rect& piece : {mountainFloorBack, mountainFloorFront}) {
        floor.push_back(ScrollingStripe::create(*scenery, piece));
        floor.back()->setPosition(0, top);
        floor.back()->addInParent(*scenery, int(floor.size()));
        top -= piece.height;
    }
    for (const GirderRow& look : girderRows) {
        auto row = (look.inFront ? girdersInFront : scenery)->addSprite({}, 3);
        row->setScale(look.scale);
        row->setVisible(false);
        for (int i = 0; i < look.tiles; i++) {
            auto tile = row->addSprite(look.tile, i);
            tile->setAnchor({0, 1});
            tile->setPosition(look.step * float(i));
            tile->setColor(look.inFront ? nearGirder : farGirder);
            tile->setOpacity(look.inFront ? nearGirderOpacity : 255);
        }
        girders.push_back({row, look.firstTime});
    }
    addEndWall();
    exitSeconds = exitAfter;
}

// It is as high as the play field, once the ground has risen.
void WastelandC2_Mountain::addEndWall() {
    const Rect& picture = mountainEndWall[0];
    const float bottom = -playField.height - groundHeight;
    endWall = scenery->addSprite(picture, 4);
    endWall->setAnchor({0, 0});
    endWall->setPosition(playField.width, bottom);
    endWall->setScale(endWallSize.width / picture.width, endWallSize.height / 2 / picture.height);
    endWall->setVisible(false);
    endWallTop = endWall->addSprite(picture);
    endWallTop->setAnchor({0, 0});
    endWallTop->setPosition(0, picture.height);
    endWallTop->setFlipY(true);

    flash = scenery->addSprite(cutFlash, 5);
    flash->setAnchor({0, 0});
    flash->setPosition(0, bottom);
    flash->setScale(playField.width / cutFlash.width, playField.height / cutFlash.height);
    flash->setVisible(false);
}

void WastelandC2_Mountain::initEnemies() {
    script = waves.now();
    addToForeground(girdersInFront);
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_FallingDebris>(scraps, debris1, *debris);
    enlistSeveral<Enemy_Horseshoe>(horseshoes, horseshoe1, *commonEnemies);
    enlistSeveral<Enemy_RotatingSaw>(saws, saw1, *commonEnemies);
    enlistSeveral<Enemy_WastelandShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_BlastTank>(tanks, tank1, *enemies);
    enlistSeveral<Enemy_PulsatingGlobe>(globes, globe1, *enemies);
    enlistSeveral<Enemy_BeamingSphere>(spheres, sphere1, *enemies, std::make_shared<Enemy_BeamingSphere::Pack>());
    miniboss = &enlist<WastelandMiniboss2>(crawler, *enemies);
}

void WastelandC2_Mountain::updateSection(float dt) {
    switch (phase) {
    case entering:
        if (sectionTime >= enterSeconds) {
            monolith->scroll(screenSeconds, descentSeconds, ScrollDirection::left, ScrollDirection::up);
            phase = descending;
        }
        break;
    case descending:
        if (sectionTime <= groundTime.now() - calmBeforeTheGround) {
            sendGirders();
        } else if (sectionTime >= groundTime.now()) {
            land();
            phase = landing;
        }
        break;
    case landing:
        if (phaseTime >= landingSeconds) {
            monolith->scroll(screenSeconds, 0, ScrollDirection::left, ScrollDirection::none);
            girders[pillar].nextTime = sectionTime;
            phase = onTheGround;
        }
        break;
    case onTheGround:
        if (sectionTime >= girders[pillar].nextTime)
            sendGirder(pillar, pillarWay, pillarSeconds, pillarInterval);
        showLifeOf(*miniboss, dt, {.fillSeconds = 1});
        if (miniboss->isReadyToBlow()) {
            endWall->setVisible(true);
            endWall->run(action::moveBy(endWallSeconds, {-endWallSize.width, 0}));
            phase = wallInSight;
        }
        break;
    case wallInSight:
        if (endWall->position().x <= cutX) {
            blow();
            phase = cut;
        }
        break;
    case cut:
        if (phaseTime >= flashSeconds) {
            slideAway();
            phase = leaving;
        }
        break;
    case leaving:
        break;
    }
}

void WastelandC2_Mountain::sendGirders() {
    for (int i = 0; i < int(girders.size()); i++)
        if (sectionTime >= girders[i].nextTime)
            sendGirder(i, girderRows[i].way, girderRows[i].seconds, girderInterval);
}

void WastelandC2_Mountain::sendGirder(int index, Vec2 way, float seconds, float interval) {
    Girder& girder = girders[index];
    girder.nextTime += interval;
    girder.row->stopAllActions();
    girder.row->setPosition(girderRows[index].from);
    girder.row->setVisible(true);
    girder.row->run(action::sequence({action::moveBy(seconds, way), action::hide()}));
}

void WastelandC2_Mountain::land() {
    floor[0]->scroll(backFloorSeconds, ScrollDirection::left);
    floor[1]->scroll(frontFloorSeconds, ScrollDirection::left);
    scenery->run(action::moveBy(landingSeconds, {0, groundHeight}));
}

// A flash in which everything but the black crawler is lost.
void WastelandC2_Mountain::blow() {
    flash->setVisible(true);
    endWall->stopAllActions();
    endWall->setTextureRect(mountainEndWall[1]);
    endWallTop->setTextureRect(mountainEndWall[1]);
    miniboss->blow();
    miniboss->setColor(colors::black);
    girdersInFront->setVisible(false);
    exit();
}

void WastelandC2_Mountain::slideAway() {
    flash->setVisible(false);
    miniboss->setColor(colors::white);
    endWall->setPosition(endWallX, endWall->position().y);
    monolith->cutToScreen();
    for (const auto& stripe : floor)
        stripe->cutToScreen();
    run(action::moveBy(slideSeconds, {-endWallX - endWallSize.width, 0}));
}
