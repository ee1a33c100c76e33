#pragma once

// What the Water world is made of: a storm at dusk, and machines that came up from the bottom of the sea.
//
// Storm-grey plates over an oxide-red bottom, brass, rivets, yellow enamel, portholes with a lamp behind them. Warm
// light lies only on a narrow band over the horizon, so that all that flies stands out against it. Living things are
// pale and lit from within.

#include "Model.h"
#include "Noise.h"

namespace water {
// Scenery: from the top of the picture to its foot, or from shadow to light
inline constexpr Ramp dusk{0x0a1430, 0x0e2142, 0x143454, 0x1f4d66, 0x34707a, 0x5f9488, 0x9db796, 0xe0c896, 0xf8d8a0};
inline constexpr Ramp sea{0x061226, 0x0a2038, 0x10344c, 0x1a4e60, 0x2c6c74, 0x58948c, 0xa8bc98, 0xf4dca4, 0xfff4d0};
inline constexpr Ramp storm{0x13243c, 0x1f3a52, 0x34566a, 0x54767e, 0x849a90, 0xc4b494, 0xf4d09c};
// Machines
inline constexpr Ramp armour{0x0c1526, 0x1a2a3e, 0x2e4458, 0x486272, 0x6c868e, 0x9eb2ac, 0xdce4cc};
inline constexpr Ramp redLead{0x180a1a, 0x381422, 0x5e2028, 0x86342e, 0xac5038, 0xcc7a50, 0xeeb486};
inline constexpr Ramp brass{0x24141c, 0x53301e, 0x8c5a20, 0xc28a2c, 0xe8b848, 0xfadf84, 0xfffad4};
inline constexpr Ramp enamel{0x3a1a1c, 0x7e3e14, 0xc87a10, 0xf4b014, 0xffd83c, 0xfff08c, 0xffffe4};
inline constexpr Ramp petrol{0x060e20, 0x0c2036, 0x123850, 0x1c566a, 0x347c84, 0x6caca0, 0xc0e4c8};
// Living things
inline constexpr Ramp jelly{0x28245c, 0x504c88, 0x8480b0, 0xb8b4d4, 0xe0dcec, 0xffffff, 0xffffff}; // the game tints it
inline constexpr Ramp leaf{0x06141c, 0x0c2a2a, 0x14463a, 0x2a6a40, 0x569444, 0x98bc50, 0xe4e488};
inline constexpr Ramp weed{0x08141c, 0x0c2630, 0x12383c, 0x1c5044, 0x347054, 0x6c9870};
// Glow
inline constexpr Ramp lamp{0x5c3010, 0xb06c14, 0xf0a828, 0xffd868, 0xfff4b8, 0xffffff};

// The colour where the battle's sky ends and the sky over the sea begins: the ship dives past it.
inline constexpr Rgb skyMeets = 0x1f4d66;
}
