#pragma once

// What lives in the fire caves, painted in these parts.

#include "Painter.h"
#include "sheet_fire_bc2d2_enemies.h"

void paintMiniboss(SpriteSheet& sheet); // the armoured machine with its cannons and its flame
void paintHazards(SpriteSheet& sheet);  // wall cannons, drills, geysers, pillars of fire
void paintTunnel(SpriteSheet& sheet);   // the lava tunnel: stones, drilling machines, streams, the flood

// The metals that all machines down here are made of.
inline Material steel() {
    return {.ramp = ramps::steel, .shine = 0.9f, .dither = 0.1f};
}
inline Material dark() {
    return {.ramp = ramps::iron, .shine = 0.7f, .dither = 0.1f};
}
inline Material gold() {
    return {.ramp = ramps::gold, .shine = 1, .dither = 0};
}
