#include "FloatingRock.h"

#include <algorithm>

FloatingRock::FloatingRock(std::shared_ptr<Sprite> ownSprite, outlines::Shape shape)
    : sprite(std::move(ownSprite)),
      shape(shape) {}

bool FloatingRock::inPlayField() const {
    const Size size = sprite->contentSize();
    const auto [left, right] = std::minmax(
        {toPlayField(sprite->toWorld({0, 0})).x, toPlayField(sprite->toWorld({size.width, 0})).x,
         toPlayField(sprite->toWorld({0, size.height})).x, toPlayField(sprite->toWorld({size.width, size.height})).x});
    return right > 0 && left < 489;
}

void FloatingRock::tick() {
    isValidForImpact(inPlayField());
    if (!isValidForImpact())
        return;
    setCollisionCenter(getCollisionPosition(*sprite));
    for (const std::span<const Vec2> outline : {shape.outer, shape.inner})
        for (std::size_t i = 0; i < outline.size(); ++i)
            addImpactLine(toPlayField(sprite->toWorldFromAnchor(outline[i])),
                          toPlayField(sprite->toWorldFromAnchor(outline[(i + 1) % outline.size()])),
                          collidableareatypes::background);
}
