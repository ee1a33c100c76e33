#pragma once

// A rock that floats through the play field as solid scenery: ship and shots stop at its outline, however it is turned
// and scaled.

#include "CollidableArea.h"
#include "Outline.h"
#include "Sprite.h"

class FloatingRock : public CollidableWall {
public:
    FloatingRock(std::shared_ptr<Sprite> sprite, outlines::Shape shape);

    void tick(); // stands in the way while it is in the play field

private:
    std::shared_ptr<Sprite> sprite;
    outlines::Shape shape;

    bool inPlayField() const;
};
