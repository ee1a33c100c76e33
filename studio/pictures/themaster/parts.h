#pragma once

// TheMaster is a harlequin the size of a solar system, who plays ball with worlds. What shows of him are two arms: the
// near one's sleeve is of lacquered lozenges, the far one's is striped. Cuffs of gold with a jester's points, and the
// hands of a porcelain doll, jointed in gold. Four rings hold the light of worlds that he thinks are his; the large red
// stone is the Planet.

#include "Painter.h"
#include "Worlds.h"
#include "sheet_themaster.h"

void paintHands(SpriteSheet& sheet);
void paintArms(SpriteSheet& sheet); // sleeves, cuffs and wrists
void paintVacuums(SpriteSheet& sheet);
void paintShots(SpriteSheet& sheet);
void paintPlanets(SpriteSheet& sheet);
void paintGrid(SpriteSheet& sheet); // with its black hole and its spheres

namespace master {

// Porcelain, warm in the light and plum in the shade; lacquer, cloth and gold; the light in his palms.
inline const Ramp porcelain{0x2c1034, 0x5e2a58, 0x9a5878, 0xd0948c, 0xf0c8a8, 0xfcecd0, 0xffffff};
inline const Ramp crimson{0x1c0420, 0x48082c, 0x880c34, 0xcc1c38, 0xf4484c, 0xff9078, 0xffe0c8};
inline const Ramp ink{0x0a0418, 0x180a30, 0x2a1450, 0x442474, 0x6c44a0, 0xa07cd0, 0xe0ccff};
inline const Ramp royal{0x0c0630, 0x1c1060, 0x34209c, 0x5840d4, 0x8878f8, 0xbcb4ff, 0xf0ecff};
inline const Ramp silk{0x281838, 0x584468, 0x907c98, 0xc4b0bc, 0xe8dcd8, 0xfcf8f0, 0xffffff};
inline const Ramp gold{0x34102c, 0x702c28, 0xb45c1c, 0xe8982c, 0xfcc844, 0xffec94, 0xffffec};
inline const Ramp magic{0x1c0838, 0x580c74, 0xa414a8, 0xe42cc8, 0xff70dc, 0xffb8f0, 0xffffff, 0xffffff};

inline Material china() {
    return {.ramp = porcelain, .shine = 0.6f, .dither = 0.15f};
}
inline Material braid() {
    return {.ramp = gold, .shine = 1, .dither = 0};
}

inline constexpr float wristJoint = 9.5f; // radius of the ball between hand and arm

// What an arm wears.
struct Dress {
    const Ramp *first, *second;
    bool striped;
};
inline const Dress nearDress{&crimson, &ink, false}, farDress{&royal, &ink, true};

}
