#pragma once

// Another world in the sky. Its picture tells whether that world has been completed, and on a wide screen, where the
// play field is stretched, it keeps its shape. Most moons fade in and drift: that is up to their section.

#include "GameTypes.h"
#include "Sprite.h"

struct Moon {
    _typeStage world; // none: nobody can save it, and it has but one picture
    Rect before, after{};

    std::shared_ptr<Sprite> addTo(SpriteBatch& sky, Vec2 place, int z) const;
};
