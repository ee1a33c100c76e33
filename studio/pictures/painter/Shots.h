#pragma once

// The one language of shots, in all worlds: nothing that is only decoration looks like either of these.
//   The player's are cyan to the core, never white, and lighter than what they fly over. Paint them with `shot`, `orb`
//   and `star` in shots::player.
//   The enemies' have a dark outline, one solid colour and a small white heart. Take the colour that stands out best
//   from the world, and a second one where two kinds of shots have to be told apart.

#include "Effects.h"

namespace shots {
inline constexpr Ramp player{0x0c78d8, 0x14a8ff, 0x34d4ff, 0x68f0ff, 0x90ffff, 0xb0ffff};
// Outline, shade, the colour itself, its light, the heart
inline constexpr Ramp magenta{0x20042c, 0xb0108c, 0xf430b0, 0xff90d8, 0xffffff};
inline constexpr Ramp orange{0x2c0810, 0xc83c08, 0xff7c10, 0xffc050, 0xffffff};
inline constexpr Ramp toxic{0x04201c, 0x2c980c, 0x88f418, 0xc8ff70, 0xffffff};
}

namespace painter {
// Phase 0 to 1 is one beat of the heart, or one flicker of the tail.
void enemyShot(Canvas& canvas, Vec2 at, float radius, const Ramp& color = shots::magenta, float phase = 0); // a ball
void enemyShot(Canvas& canvas, Vec2 head, Vec2 tail, float width, const Ramp& color = shots::magenta, float phase = 0);
// Straight and the same at both ends, which are round: let it reach beyond the canvas where pieces join.
void enemyBeam(Canvas& canvas, Vec2 from, Vec2 to, float width, const Ramp& color = shots::magenta, float phase = 0);
// Any other shape: `inside` tells how many pixels deep a place lies in it, `deepest` how deep the deepest does.
void enemyShot(Canvas& canvas, const Ramp& color, float deepest, const std::function<float(float x, float y)>& inside,
               float phase = 0);
}
