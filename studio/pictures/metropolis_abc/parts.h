#pragma once

// The scenery of Metropolis up to the end of the tunnel, painted in these parts.

#include "Metropolis.h"
#include "Painter.h"
#include "Worlds.h"
#include "sheet_metropolis_abc.h"

void paintNight(SpriteSheet& sheet);  // high over the lights of the city
void paintStorm(SpriteSheet& sheet);  // in the clouds and below them
void paintTunnel(SpriteSheet& sheet); // its wall, its mouth, its lamp

// The dark of the clouds, in which the night ends and the storm begins.
inline constexpr Rgb cloudDark = 0x171238;
