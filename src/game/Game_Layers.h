#pragma once

// What lies over what in the game's scene.

namespace layers {
inline constexpr int opening = 0, hub = 1, stage = 2, mainBatch = 3, stageForeground = 4, fullScreenEffects = 5,
                     hud = 6, hubOverGame = 7, gameOver = 8, scanlines = 9, manual = 10;
}
