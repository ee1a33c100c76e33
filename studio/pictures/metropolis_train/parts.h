#pragma once

// The train of Metropolis and what lives in it, painted in these parts.

#include "Painter.h"
#include "Train.h"
#include "sheet_metropolis_train.h"

void paintOutside(SpriteSheet& sheet); // its cars closed, the rail, the roof that opens, the saber
void paintInside(SpriteSheet& sheet);  // the same cars cut open, the ceiling that comes down, the glass
void paintCreatures(SpriteSheet& sheet);

// What is seen in a lit window, whose lower left corner lies at (x, y). Not all who travel are passengers.
enum class Scene {
    couple,
    reader,
    ladyWithDog,
    lateGuest,
    kiss,
    toast,
    waiter,
    shadow,
    cook,
    bassPlayer,
    largeGuest,
    teaDrinker,
    sleeper,
    luggage,
    conductor,
    atTheDoor
};
void paintCabin(Canvas& train, int x, int y, Scene scene);
