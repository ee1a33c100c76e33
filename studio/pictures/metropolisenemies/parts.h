#pragma once

// What flies over Metropolis, painted in these parts. The police wear mint, their shots are green: nothing else in this
// city is.

#include "Metropolis.h"
#include "Painter.h"
#include "PlayerShip.h"
#include "sheet_metropolisenemies.h"

void paintFliers(SpriteSheet& sheet);  // kickback, ram, drone, fighter
void paintCannons(SpriteSheet& sheet); // the pod, the platform with its turret, the mine layer
void paintTunnel(SpriteSheet& sheet);  // the beam that passes, the barrier with its cannon
void paintCars(SpriteSheet& sheet);

// What is left of a machine that was shot down.
inline void paintWreck(Canvas& canvas, const Model& model, const Pose& pose, int seed) {
    Canvas whole(canvas.width(), canvas.height());
    painter::place(whole, model, canvas.middle(), pose);
    painter::scorch(whole, seed);
    painter::shatter(canvas, whole, {.step = 0.12f, .pieceSize = 15, .reach = 12, .seed = seed});
    painter::ablaze(canvas, {6, -9}, ramps::fire, 0.3f, seed);
}
