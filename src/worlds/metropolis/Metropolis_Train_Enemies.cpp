// Who comes inside the train.

#include "ByDifficulty.h"
#include "Enemy_AlienHead.h"
#include "Enemy_Amoeba.h"
#include "Enemy_Flagellate.h"
#include "Metropolis_Train.h"

namespace {

// Both calls of playWaves() get this height. The carrier's rows write the same -79 out by hand, so
// a change here does not move the carrier.
constexpr float top = -79; // of the creatures' way, from the top of the screen

// The order matters: initEnemies() enlists two amoebas and five flagellates by their first name
// and a count, so the names of a kind have to stay together and in sequence.
enum Name { carrier, amoeba1, amoeba2, flagellate1, flagellate2, flagellate3, flagellate4, flagellate5 };

using enum directions;
// Lets the rows below say dash without its class. A row holds a time, a name, a number that counts
// the turns of that name from 0, a starting place and the legs. flagellate1, for instance, comes
// in the easy table at 2.5, 8, 16.5, 23.5 and 32 with the numbers 0 to 4.
constexpr auto& dash = Enemy_Flagellate::dash;

// clang-format off
constexpr Wave easy[] = {
    {2.5f, flagellate1, 0, {}, {dash(left, 0)}},
    {3.5f, flagellate2, 0, {}, {dash(left, -120)}},
    {4.5f, flagellate3, 0, {}, {dash(left, -80)}},
    {5.5f, flagellate4, 0, {}, {dash(left, -140)}},
    {6.5f, flagellate5, 0, {}, {dash(left, -50)}},
    {8, flagellate1, 1, {}, {dash(right, 0)}},
    {9, flagellate2, 1, {}, {dash(left, -30)}},
    {10, flagellate3, 1, {}, {dash(right, -60)}},
    {11, flagellate4, 1, {}, {dash(left, -90)}},
    {12, flagellate5, 1, {}, {dash(right, -120)}},
    {13.5f, amoeba1, 0, {510, -70}, {move(-450, 0), move(350, -50), move(-100, 70), move(-400, 0)}},
    {15, amoeba2, 0, {-30, -130}, {move(150, 0), move(250, 80), move(50, 0), move(100, -60)}},
    {16.5f, flagellate1, 2, {}, {dash(left, -130)}},
    {17.5f, flagellate2, 2, {}, {dash(right, -30)}},
    {20.5f, flagellate3, 2, {}, {dash(left, -100)}},
    {21.5f, flagellate4, 2, {}, {dash(right, -130)}},
    {22, flagellate5, 2, {}, {dash(left, -40)}},
    {23.5f, flagellate1, 3, {}, {dash(left, 0)}},
    {24.5f, flagellate2, 3, {}, {dash(left, -60)}},
    {25.5f, flagellate3, 3, {}, {dash(right, -30)}},
    {26.5f, flagellate4, 3, {}, {dash(right, -90)}},
    {27.5f, flagellate5, 3, {}, {dash(left, -120)}},
    {29, amoeba1, 1, {-30, -50}, {move(450, -80), move(-100, 0), move(0, 70), move(200, 0)}},
    {30.5f, amoeba2, 1, {510, -40}, {move(-200, 0), move(-200, -80), move(500, 0)}},
    {32, flagellate1, 4, {}, {dash(right, 0)}},
    {34, flagellate2, 4, {}, {dash(right, -60)}},
    {36, flagellate3, 4, {}, {dash(left, -30)}},
    {37, flagellate4, 4, {}, {dash(left, -90)}},
    {39, flagellate5, 4, {}, {dash(right, -120)}},
    {39, carrier, 0, {500, -79}, {move(-520, 0)}},
};

constexpr Wave normalAndHard[] = {
    {2.5f, flagellate1, 0, {}, {dash(right, 0)}},
    {3.5f, flagellate2, 0, {}, {dash(right, -120)}},
    {4.5f, flagellate3, 0, {}, {dash(right, -80)}},
    {5.5f, flagellate4, 0, {}, {dash(right, -140)}},
    {6.5f, flagellate5, 0, {}, {dash(right, -50)}},
    {8, flagellate1, 1, {}, {dash(left, 0)}},
    {9, flagellate2, 1, {}, {dash(right, -30)}},
    {10, flagellate3, 1, {}, {dash(left, -60)}},
    {11, flagellate4, 1, {}, {dash(right, -90)}},
    {12, flagellate5, 1, {}, {dash(left, -120)}},
    {13.5f, amoeba1, 0, {-30, -70}, {move(450, 0), move(-350, -50), move(100, 70), move(400, 0)}},
    {15, amoeba2, 0, {510, -130}, {move(-150, 0), move(-250, 80), move(-50, 0), move(-100, -60)}},
    {16.5f, flagellate1, 2, {}, {dash(right, -130)}},
    {18.5f, flagellate2, 2, {}, {dash(left, -30)}},
    {20.5f, flagellate3, 2, {}, {dash(right, -100)}},
    {21.5f, flagellate4, 2, {}, {dash(left, -130)}},
    {23.5f, flagellate5, 2, {}, {dash(left, -40)}},
    {23.5f, flagellate1, 3, {}, {dash(left, -120)}},
    {24.5f, flagellate2, 3, {}, {dash(right, -90)}},
    {25.5f, flagellate3, 3, {}, {dash(right, -30)}},
    {26.5f, flagellate4, 3, {}, {dash(left, -60)}},
    {27.5f, flagellate5, 3, {}, {dash(left, 0)}},
    {29, amoeba1, 1, {510, -50}, {move(-450, -80), move(100, 0), move(0, 70), move(-200, 0)}},
    {30.5f, amoeba2, 1, {-30, -40}, {move(200, 0), move(200, -80), move(-500, 0)}},
};

// Goes on where normalAndHard stops, so the flagellates' turns are numbered 4 here. The dashes
// mirror the last five of the easy table; the carrier is not mirrored and flies from 500 to -20 on
// every difficulty that has it.
constexpr Wave normalEnd[] = {
    {32, flagellate1, 4, {}, {dash(left, 0)}},
    {34, flagellate2, 4, {}, {dash(left, -60)}},
    {36, flagellate3, 4, {}, {dash(right, -30)}},
    {37, flagellate4, 4, {}, {dash(right, -90)}},
    {39, flagellate5, 4, {}, {dash(left, -120)}},
    {39, carrier, 0, {500, -79}, {move(-520, 0)}},
};

// Times and names are those of normalEnd; of the dashes only that of flagellate3 is the same.
constexpr Wave hardEnd[] = {
    {32, flagellate1, 4, {}, {dash(left, -60)}},
    {34, flagellate2, 4, {}, {dash(right, -90)}},
    {36, flagellate3, 4, {}, {dash(right, -30)}},
    {37, flagellate4, 4, {}, {dash(left, -120)}},
    {39, flagellate5, 4, {}, {dash(left, 0)}},
    {39, carrier, 0, {500, -79}, {move(-520, 0)}},
};

// clang-format on

// BEGINNER never comes inside.
constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normalAndHard, normalAndHard},
                                              lastWaves = {{}, {}, normalEnd, hardEnd};

}

// Picks the shared waves by difficulty and enlists whoever they name. With no waves it returns
// early, so that nothing is created for a train that nobody enters.
void Metropolis_Train::initEnemies() {
    script = waves.now();
    if (script.empty())
        return;
    enlistCarrier(carrier, _typeItem::powerUp);
    // The counts here and the runs in Name belong together: five from flagellate1 end at
    // flagellate5, two from amoeba1 at amoeba2. A sixth flagellate needs a new name and a higher
    // count.
    enlistSeveral<Enemy_Flagellate>(5, flagellate1, *batch);
    enlistSeveral<Enemy_Amoeba>(2, amoeba1, *batch);
    // No row names the alien, so it is kept by pointer instead of being enlisted for the waves.
    alien = &place<Enemy_AlienHead>(*batch);
}

void Metropolis_Train::checkForEnemyReset() {
    // The script was chosen by initEnemies(), which therefore has to run first.
    playWaves(script, {0, top});
    // Empty for the easy difficulty, whose own table already runs to the end with the carrier. For
    // the two higher ones it starts at 32, after the last shared wave at 30.5.
    playWaves(lastWaves.now(), {0, top});
}
