// Who comes over the lights of the city.

#include "ByDifficulty.h"
#include "Enemy_BlastKickback.h"
#include "Enemy_Car.h"
#include "Enemy_ChargeAndGo.h"
#include "Enemy_MetropolisShip.h"
#include "Enemy_PropelledCannon.h"
#include "Enemy_ProximityMines.h"
#include "Enemy_RotatingCannon.h"
#include "Enemy_SimpleDrone.h"
#include "MetropolisBoss.h"
#include "MetropolisC_TrainTunnel.h"
#include "MetropolisD_CityLights.h"
#include "MetropolisMiniboss.h"
#include "sheet_metropolisenemies2.h"

namespace {

// When miniboss and boss come. The clock stands still while the miniboss fights.
struct Bosses {
    float miniboss, boss;
};
constexpr ByDifficulty<Bosses> bossTimes = {{70, 125}, {70, 125}, {74, 140}, {77, 155}};
constexpr Vec2 minibossStart{680, -180};

constexpr int ships = 3, cars = 4, rams = 3, guns = 2, pods = 2, kicks = 3, drones = 3;
enum Name {
    carrier,
    miner,
    ship1,
    ship2,
    ship3,
    car1,
    car2,
    car3,
    car4,
    ram1,
    ram2,
    ram3,
    gun1,
    gun2,
    pod1,
    pod2,
    kick1,
    kick2,
    kick3,
    drone1,
    drone2,
    drone3,
};

constexpr auto& blastAt = Enemy_BlastKickback::blastAt;
constexpr auto& leaveTo = Enemy_BlastKickback::leaveTo;
constexpr auto& look = Enemy_Car::look;
constexpr auto& chargeFor = Enemy_ChargeAndGo::chargeFor;
constexpr auto& up = Enemy_PropelledCannon::up;
constexpr auto& left = Enemy_PropelledCannon::left;
constexpr auto& right = Enemy_PropelledCannon::right;
constexpr Leg direct = Enemy_MetropolisShip::direct, fromAfar = Enemy_MetropolisShip::fromAfar;
constexpr Leg streak = Enemy_MetropolisShip::streak;

void layFaster(Enemy& miner) {
    dynamic_cast<Enemy_ProximityMines&>(miner).resetShots(2, 1.25f);
}

// clang-format off

// In the low city, for those who come along the tunnel.
constexpr Wave easyCars[] = {
    {2.5f, car1, 0, {530, -90}, {look(1, 1, 3), move(-150, 0), move(-450, -200)}},
    {3.5f, car2, 0, {530, -200}, {look(2, 2, 1), move(-250, 0), move(-350, 80)}},
    {4.5f, car3, 0, {530, -270}, {look(1, 3, 2), move(-200, 0), move(-400, 150)}},
    {5.5f, car1, 1, {530, -130}, {look(2, 1, 4), move(-300, 0), move(-300, -90)}},
    {6.5f, car2, 1, {530, -240}, {look(1, 2, 3), move(-180, 0), move(-420, 60)}},
    {7.5f, car3, 1, {500, -100}, {look(2, 3, 1), move(-120, 0), move(-150, -80), move(-320, 0)}},
    {8.5f, car1, 2, {530, -280}, {look(1, 1, 2), move(-250, 0), move(-350, 160)}},
    {9.5f, car2, 2, {530, -160}, {look(2, 2, 4), move(-250, 30), move(-350, -30)}},
    {10.5f, car3, 2, {530, -220}, {look(1, 3, 1), move(-150, 0), move(-200, 90), move(-250, 0)}},
};
constexpr Wave normalCars[] = {
    {2.5f, car1, 0, {530, -190}, {look(2, 1, 3), move(-100, 0), move(-150, -100), move(-350, 120)}},
    {3.5f, car2, 0, {530, -110}, {look(1, 2, 2), move(-150, 0), move(-150, -90), move(-300, 0)}},
    {4.5f, car3, 0, {530, -280}, {look(2, 3, 4), move(-120, 0), move(-180, 130), move(-300, 0)}},
    {5.5f, car1, 1, {530, -90}, {look(1, 3, 1), move(-200, 0), move(-400, -180)}},
    {6.5f, car2, 1, {530, -250}, {look(2, 2, 3), move(-150, 0), move(-200, 140), move(-250, -60)}},
    {7.5f, car3, 1, {500, -160}, {look(1, 1, 2), move(-100, 0), move(-150, 70), move(-340, 0)}},
    {8.5f, car1, 2, {530, -220}, {look(2, 3, 1), move(-250, 0), move(-350, -70)}},
    {9.5f, car2, 2, {530, -130}, {look(1, 2, 4), move(-120, 0), move(-180, -130), move(-300, 0)}},
    {10.5f, car3, 2, {530, -290}, {look(2, 1, 3), move(-200, 0), move(-400, 170)}},
};
constexpr Wave hardCars[] = {
    {2.5f, car1, 0, {530, -190}, {look(2, 1, 3), move(-100, 0), move(-150, -100), move(-350, 120)}},
    {3.25f, car2, 0, {530, -100}, {look(1, 2, 2), move(-150, 0), move(-150, -80), move(-300, 0)}},
    {4, car3, 0, {530, -270}, {look(2, 3, 4), move(-120, 0), move(-180, 130), move(-300, 0)}},
    {4.75f, car4, 0, {530, -150}, {look(1, 1, 1), move(-200, 0), move(-400, -100)}},
    {5.5f, car1, 1, {530, -90}, {look(1, 3, 1), move(-200, 0), move(-400, -180)}},
    {6.25f, car2, 1, {530, -250}, {look(2, 2, 3), move(-150, 0), move(-200, 140), move(-250, -60)}},
    {7, car3, 1, {500, -170}, {look(1, 1, 2), move(-100, 0), move(-150, 80), move(-340, 0)}},
    {7.75f, car4, 1, {530, -290}, {look(2, 2, 4), move(-150, 0), move(-450, 60)}},
    {8.5f, car1, 2, {530, -220}, {look(2, 3, 1), move(-250, 0), move(-350, -70)}},
    {9.25f, car2, 2, {530, -120}, {look(1, 2, 4), move(-120, 0), move(-180, -130), move(-300, 0)}},
    {10, car3, 2, {530, -280}, {look(2, 1, 3), move(-200, 0), move(-400, 170)}},
    {10.75f, car4, 2, {500, -180}, {look(1, 3, 2), move(-120, 60), move(-150, -110), move(-330, 0)}},
};

constexpr Wave easy[] = {
    // Beams from above and below, then between them; the same from behind, with a ram in the middle.
    {15.5f, kick1, 0, {530, 0}, {blastAt(300, -80), leaveTo(530, 0)}},
    {15.5f, kick2, 0, {530, -350}, {blastAt(300, -280), leaveTo(530, -350)}},
    {18.5f, kick3, 0, {530, -180}, {blastAt(330, -180), leaveTo(530, -180)}},
    {21.5f, kick1, 1, {-50, -40}, {blastAt(180, -90), leaveTo(-50, -40)}},
    {21.5f, kick2, 1, {-50, -320}, {blastAt(180, -280), leaveTo(-50, -320)}},
    {21.5f, ram1, 0, {510, -20}, {curve(-150, -160).bulge(30), chargeFor(1.5f)}},
    {26.5f, miner, 0, {-40, -260}, {curve(290, 80).bulge(50).pace(0.75f).fire(), curve(290, 80).bulge(-50).pace(0.75f).fire()}},
    {28.5f, drone1, 0, {510, -90}, {move(-540, 0).pace(0.75f).fire()}},
    {30.5f, drone2, 0, {510, -250}, {move(-540, 0).pace(0.75f).fire()}},
    {32.5f, pod1, 0, {250, -319}, {up(1.5f, 0.6f)}},
    {35.5f, pod2, 0, {380, -319}, {up(1.5f, 0.6f)}},
    {38.5f, gun1, 0, {450, -350}, {move(0, 80), curve(-300, 280).bulge(60).fire()}, aimLow},
    {42.5f, ship1, 0, {528, -120}, {direct}},
    {44, ship2, 0, {528, -240}, {direct}},
    {47.5f, gun2, 0, {450, 0}, {move(0, -90), curve(-300, -270).bulge(60).fire()}, aimLow},
    // A trident: its outer points first.
    {50.5f, ram2, 0, {510, -40}, {curve(-120, -70).bulge(30), chargeFor(1.5f)}},
    {50.5f, ram3, 0, {510, -320}, {curve(-120, 70).bulge(30), chargeFor(1.5f)}},
    {51.5f, ram1, 1, {510, -180}, {move(-90, 0).pace(2), chargeFor(1.5f)}},
    {55.5f, miner, 1, {520, -100}, {curve(-290, -80).bulge(50).pace(0.75f).fire(), curve(-290, -80).bulge(-50).pace(0.75f).fire()}},
    {57.5f, kick1, 2, {530, -340}, {blastAt(320, -240), leaveTo(530, -180)}},
    {60.5f, kick2, 2, {530, -20}, {blastAt(320, -120), leaveTo(530, -180)}},
    {65.5f, ship1, 1, {-48, -100}, {fromAfar, streak}},
    {67, ship2, 1, {-48, -220}, {fromAfar, streak}},
    {69, carrier, 0, {500, -140}, {move(-520, 0)}},

    // In the dark.
    {72, carrier, 1, {510, -75}, {move(-540, 0)}, carryExtraShip},
    {75, ram1, 2, {510, -280}, {move(-100, 0), chargeFor(1.5f)}},
    {76.5f, ram2, 1, {510, -180}, {move(-100, 0), chargeFor(1.5f)}},
    {78, ram3, 1, {510, -90}, {move(-100, 0), chargeFor(1.5f)}},
    {79, pod1, 1, {509, -70}, {left(2, 1)}},
    {82, pod2, 1, {-29, -70}, {right(2, 1)}},
    {86, gun1, 1, {510, -80}, {move(-100, 0), curve(-440, -200).bulge(40).fire()}, aimLow},
    {88, gun2, 1, {510, -280}, {move(-100, 0), curve(-440, 200).bulge(40).fire()}, aimLow},
    {91, ship1, 2, {528, -90}, {direct}},
    {91, ship2, 2, {528, -270}, {direct}},
    {91, ship3, 0, {-48, -180}, {fromAfar, streak}},
    {96, miner, 2, {-40, -100}, {curve(290, -80).bulge(50).pace(0.75f).fire(), curve(290, -80).bulge(-50).pace(0.75f).fire()}},
    {100.5f, drone1, 1, {510, -80}, {move(-150, 0), curve(-400, -180).bulge(40).fire()}},
    {102.5f, drone2, 1, {510, -280}, {move(-150, 0), curve(-400, 180).bulge(40).fire()}},
    {104.5f, drone3, 0, {510, -180}, {move(-540, 0).pace(0.75f).fire()}},
    {105.5f, kick1, 3, {-50, -80}, {blastAt(160, -80), leaveTo(-50, -20)}},
    {107.5f, kick2, 3, {-50, -280}, {blastAt(160, -280), leaveTo(-50, -340)}},
    {109.5f, kick3, 1, {-50, -180}, {blastAt(160, -180), leaveTo(-50, -180)}},
    {113.5f, drone1, 2, {510, -100}, {move(-540, 0).pace(0.75f).fire()}},
    {113.5f, drone2, 2, {510, -260}, {move(-540, 0).pace(0.75f).fire()}},
};

constexpr Wave normal[] = {
    {16.5f, ram1, 0, {60, -20}, {curve(100, -250).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {17, ram2, 0, {60, -20}, {curve(70, -160).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {17.5f, ram3, 0, {60, -20}, {curve(40, -70).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {19.5f, ship1, 0, {-48, -100}, {fromAfar}},
    {21, ship2, 0, {-48, -240}, {fromAfar}},
    {24.5f, drone1, 0, {510, -260}, {move(-250, 0), curve(-200, 250).bulge(20).pace(1.25f, 1).fire()}},
    {25.5f, drone2, 0, {510, -100}, {move(-250, 0), curve(-200, -250).bulge(20).pace(1.25f, 1).fire()}},
    {26.5f, drone3, 0, {510, -180}, {move(-250, 0), move(-290, 0).pace(1.25f).fire()}},
    {27.5f, miner, 0, {520, -90}, {move(-150, 0).pace(1.5f), move(-50, -50).pace(0.75f).fire(), curve(-360, -140).bulge(-40).pace(0.75f).fire()}},
    {32.5f, pod1, 0, {250, -319}, {up(1.5f, 0.6f)}},
    {35.5f, pod2, 0, {120, -319}, {up(1.5f, 0.6f)}},
    {37.5f, drone1, 1, {-30, -90}, {move(200, 0), curve(340, -120).bulge(40).fire()}},
    {40.5f, pod1, 1, {509, -70}, {left(1.5f, 1)}},
    {44, pod2, 1, {-29, -70}, {right(1.5f, 1)}},
    {45.5f, kick1, 0, {530, 0}, {blastAt(300, -80), leaveTo(530, 0)}},
    {45.5f, kick2, 0, {530, -360}, {blastAt(300, -280), leaveTo(530, -360)}},
    {48.5f, kick3, 0, {530, -180}, {blastAt(330, -180), leaveTo(530, -180)}},
    {49.5f, ship1, 1, {528, -90}, {direct}},
    {50.5f, ship2, 1, {528, -270}, {direct}},
    {52, ship3, 0, {528, -180}, {direct}},
    {55.5f, kick1, 1, {-50, -20}, {blastAt(180, -120), leaveTo(-50, -60)}},
    {55.5f, kick2, 1, {-50, -340}, {blastAt(180, -240), leaveTo(-50, -300)}},
    {58.5f, kick3, 1, {530, -180}, {blastAt(330, -180), leaveTo(530, -180)}},
    {62, gun1, 0, {450, -350}, {move(0, 80), curve(-350, 280).bulge(60).fire()}, aimLow},
    {64.5f, gun2, 0, {450, 0}, {move(0, -90), curve(-350, -270).bulge(60).fire()}, aimLow},
    {68, carrier, 0, {500, -140}, {move(-520, 0)}},

    // In the dark.
    {76, carrier, 1, {510, -75}, {move(-540, 0)}, carryExtraShip},
    {80, ship1, 2, {-48, -80}, {fromAfar, streak}},
    {81.5f, ship2, 2, {-48, -180}, {fromAfar, streak}},
    {83, ship3, 1, {-48, -280}, {fromAfar, streak}},
    {86, kick1, 2, {530, -60}, {blastAt(340, -100), leaveTo(530, -20)}},
    {87, kick2, 2, {530, -180}, {blastAt(340, -180), leaveTo(530, -180)}},
    {88, kick3, 2, {530, -300}, {blastAt(340, -260), leaveTo(530, -340)}},
    {92.5f, gun1, 1, {510, -80}, {move(-100, 0), curve(-440, -200).bulge(40).fire()}, aimLow},
    {92.5f, gun2, 1, {510, -280}, {move(-100, 0), curve(-440, 200).bulge(40).fire()}, aimLow},
    {96.5f, pod1, 2, {400, -319}, {up(1.5f, 0.6f)}},
    {97.5f, drone1, 2, {510, -90}, {move(-200, 0), curve(-340, -180).bulge(40).fire()}},
    {99.5f, drone2, 1, {510, -270}, {move(-200, 0), curve(-340, 180).bulge(40).fire()}},
    {102, drone3, 1, {510, -180}, {move(-540, 0).fire()}},
    {103.5f, ship1, 3, {528, -80}, {fromAfar, streak}},
    {104.5f, ship2, 3, {-48, -180}, {fromAfar, streak}},
    {105.5f, ship3, 2, {528, -280}, {fromAfar, streak}},
    {108.5f, ram1, 1, {510, -280}, {curve(-110, 30).bulge(20), chargeFor(1.5f)}},
    {110, ram2, 1, {-30, -90}, {curve(110, -30).bulge(20), chargeFor(1.5f)}},
    {111.5f, ram3, 1, {510, -180}, {move(-110, 0), chargeFor(1.5f)}},
    {116, pod1, 3, {509, -70}, {left(1.5f, 1)}},
    {120, miner, 1, {520, -260}, {move(-100, 0), curve(-220, 80).bulge(40).pace(0.75f).fire(), curve(-260, -60).bulge(-40).pace(0.75f).fire()}, layFaster},
    {124, pod1, 4, {250, -319}, {up(1.5f, 0.6f)}},
};

constexpr Wave hard[] = {
    {16.5f, ram1, 0, {60, -20}, {curve(100, -260).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {16.5f, kick1, 0, {530, -80}, {blastAt(300, -130), leaveTo(200, 0)}},
    {16.5f, kick2, 0, {530, -290}, {blastAt(300, -230), leaveTo(200, -360)}},
    {17, ram2, 0, {60, -20}, {curve(70, -160).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {17.5f, ram3, 0, {60, -20}, {curve(40, -60).bulge(30).pace(0.75f), chargeFor(1.5f)}},
    {19.5f, miner, 0, {-40, -90}, {move(150, 0).pace(1.5f), move(50, -50).pace(0.75f).fire(), curve(360, -140).bulge(-40).pace(0.75f).fire()}},
    {21.5f, pod1, 0, {400, -319}, {up(1.5f, 0.6f)}},
    {23.5f, pod2, 0, {150, -319}, {up(1.5f, 0.6f)}},
    {27, drone1, 0, {510, -90}, {move(-100, 0), curve(-100, -250).bulge(20).pace(1.25f, 1).fire()}},
    {28, drone2, 0, {510, -270}, {move(-200, 0), curve(-100, 250).bulge(20).pace(1.25f, 1).fire()}},
    {29, drone3, 0, {510, -90}, {move(-300, 0), curve(-100, -250).bulge(20).pace(1.25f, 1).fire()}},
    {31, ship1, 0, {-48, -100}, {fromAfar}},
    {31, ship3, 0, {-48, -260}, {fromAfar}},
    {34, ship2, 0, {528, -180}, {direct}},
    {37.5f, gun1, 0, {450, -350}, {move(0, 80), curve(-350, 280).bulge(60).fire()}, aimLow},
    {40, gun2, 0, {450, 0}, {move(0, -90), curve(-350, -270).bulge(60).fire()}, aimLow},
    {42.5f, pod1, 1, {509, -70}, {left(1.5f, 1)}},
    {45.5f, kick1, 1, {-50, -80}, {blastAt(180, -130), leaveTo(280, 0)}},
    {45.5f, kick2, 1, {-50, -290}, {blastAt(180, -230), leaveTo(280, -360)}},
    {49.5f, pod2, 1, {-29, -70}, {right(1.5f, 1)}},
    {50, drone1, 1, {510, -180}, {move(-540, 0).fire()}},
    {53.5f, gun1, 1, {510, -80}, {move(-100, 0), curve(-440, -200).bulge(40).fire()}, aimLow},
    {53.5f, gun2, 1, {-30, -280}, {move(100, 0), curve(440, 200).bulge(40).fire()}, aimLow},
    {59.5f, ram1, 1, {510, -40}, {curve(-120, -50).bulge(30), chargeFor(1.5f)}},
    {59.5f, kick1, 2, {530, -180}, {blastAt(320, -140), leaveTo(530, -60)}},
    {59.5f, kick2, 2, {530, -180}, {blastAt(320, -220), leaveTo(530, -300)}},
    {60, ram2, 1, {510, -320}, {curve(-120, 50).bulge(30), chargeFor(1.5f)}},
    {60.5f, ram3, 1, {510, -180}, {move(-100, 0), chargeFor(1.5f)}},
    {63.5f, kick3, 0, {-50, -180}, {blastAt(200, -180), leaveTo(-50, -180)}},
    {67.5f, drone1, 2, {510, -80}, {move(-150, 0), curve(-390, -180).bulge(40).fire()}},
    {68.5f, drone2, 1, {510, -280}, {move(-150, 0), curve(-390, 180).bulge(40).fire()}},
    {69.5f, drone3, 1, {510, -180}, {move(-540, 0).fire()}},
    {73.5f, carrier, 0, {500, -140}, {move(-520, 0)}},

    // In the dark.
    {79, carrier, 1, {510, -75}, {move(-540, 0)}, carryExtraShip},
    {83, ship1, 1, {-48, -90}, {fromAfar, streak}},
    {86, ship2, 1, {528, -270}, {fromAfar, streak}},
    {89, ship3, 1, {-48, -180}, {fromAfar, streak}},
    {93, drone1, 3, {510, -80}, {move(-100, 0), curve(-440, -200).bulge(40).fire()}},
    {94, drone2, 2, {510, -180}, {move(-540, 0).fire()}},
    {95, drone3, 2, {510, -280}, {move(-100, 0), curve(-440, 200).bulge(40).fire()}},
    {98, ship1, 2, {528, -80}, {direct}},
    {98, ship2, 2, {528, -280}, {direct}},
    {101, ship3, 2, {-48, -180}, {fromAfar, streak}},
    {102, pod1, 2, {250, -319}, {up(1.5f, 0.6f)}},
    // Out of each corner a ram, backwards, while a beam holds the ship down.
    {108, kick1, 3, {-50, -80}, {blastAt(180, -120), leaveTo(-50, -20)}},
    {108.4f, ram1, 2, {179, -340}, {curve(220, 100).bulge(30), chargeFor(1.5f)}, faceLeft},
    {112, kick2, 3, {530, -290}, {blastAt(300, -240), leaveTo(530, -340)}},
    {112.4f, ram2, 2, {300, -20}, {curve(-220, -100).bulge(30), chargeFor(1.5f)}, faceRight},
    {116, kick3, 1, {-50, -290}, {blastAt(180, -240), leaveTo(-50, -340)}},
    {116.4f, ram3, 2, {179, -20}, {curve(220, -100).bulge(30), chargeFor(1.5f)}, faceLeft},
    {121, pod1, 3, {509, -70}, {left(1.5f, 1)}},
    {124, pod2, 2, {-29, -70}, {right(1.5f, 1)}},
    // Drones dash through the middle, like the hand of a clock, and in the end twice as fast.
    {127.5f, drone1, 4, {510, -180}, {move(-540, 0).pace(0.5f)}},
    {129, drone2, 3, {510, -80}, {move(-540, -200).pace(0.5f)}},
    {130.5f, drone3, 3, {420, -20}, {move(-360, -320).pace(0.5f)}},
    {132, drone1, 5, {240, -20}, {move(0, -320).pace(0.5f)}},
    {133.5f, drone2, 4, {60, -20}, {move(360, -320).pace(0.5f)}},
    {135, drone3, 4, {-30, -80}, {move(540, -200).pace(0.5f)}},
    {136.5f, drone1, 6, {-30, -180}, {move(540, 0).pace(0.5f)}},
    {138, drone2, 5, {-30, -280}, {move(540, 200).pace(0.5f)}},
    {140.5f, drone3, 5, {60, -340}, {move(360, 320).pace(0.25f)}},
    {142, drone1, 7, {240, -340}, {move(0, 320).pace(0.25f)}},
    {143.5f, drone2, 6, {420, -340}, {move(-360, 320).pace(0.25f)}},
    {145, drone3, 6, {510, -280}, {move(-540, 200).pace(0.25f)}},
    {146.5f, drone1, 8, {510, -180}, {move(-540, 0).pace(0.25f)}},
    {148, drone2, 7, {510, -80}, {move(-540, -200).pace(0.25f)}},
    {149.5f, drone3, 7, {420, -20}, {move(-360, -320).pace(0.25f)}},
    {151, drone1, 9, {240, -20}, {move(0, -320).pace(0.25f)}},
    {153, carrier, 2, {510, -100}, {move(-540, 0)}, carryExtraShip},
};

// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {easy, easy, normal, hard};
constexpr ByDifficulty<std::span<const Wave>> carWaves = {easyCars, easyCars, normalCars, hardCars};

}

void MetropolisD_CityLights::initEnemies() {
    script = waves.now();
    auto enemies = addFrontBatch("metropolisenemies.png"), bosses = addFrontBatch("metropolisenemies2.png");
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_MetropolisShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_Car>(cars, car1, *enemies);
    enlistSeveral<Enemy_ChargeAndGo>(rams, ram1, *enemies);
    enlistSeveral<Enemy_RotatingCannon>(guns, gun1, *enemies);
    enlistSeveral<Enemy_PropelledCannon>(pods, pod1, *enemies);
    enlistSeveral<Enemy_BlastKickback>(kicks, kick1, *enemies);
    enlist<Enemy_ProximityMines>(miner, *enemies);
    enlistSeveral<Enemy_SimpleDrone>(drones, drone1, *enemies);

    powerStation = bosses->addSprite(sheets::metropolisenemies2::powerPlant[0], -1);
    powerStation->setAnchor({0.5f, 1});
    powerStation->setVisible(false);
    miniboss = &place<MetropolisMiniboss>(*bosses);
    miniboss->setPosition(minibossStart);
    miniboss->setStartTime(bossTimes.now().miniboss);
    boss = &place<MetropolisBoss>(*bosses);
    boss->setStartTime(bossTimes.now().boss);
}

void MetropolisD_CityLights::checkForEnemyReset() {
    if (fork.getPath() == MetropolisC_TrainTunnel::alongTheTunnel)
        playWaves(carWaves.now());
    playWaves(script);
}
