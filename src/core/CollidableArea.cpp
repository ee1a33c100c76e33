#include "CollidableArea.h"

#include "CollisionControl.h"
#include "GameControl.h"
#include "Node.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {
constexpr float widestGap = 21; // between two lines, where the ship is 22 high
}

Vec2 CollidableArea::getCollisionPosition(const Node& node) {
    return toPlayField(node.worldPosition());
}

Vec2 CollidableArea::toPlayField(Vec2 world) {
    return {world.x / GameControl::getInstance()->scaleXFactor(), world.y};
}

void CollidableArea::addImpactArea(collidableareatypes type) {
    addImpactBox(area.origin(), {area.width * widthShare, area.height}, type);
}

void CollidableArea::addImpactBox(Vec2 centre, Size size, collidableareatypes type) {
    const Rect box{centre.x - size.width / 2, centre.y + size.height / 2, size.width, -size.height};
    CollisionControl::getInstance()->addImpactArea(box, impactarea::rectangle, this, type);
}

void CollidableArea::addImpactBox(const Node& sprite, Rect part, collidableareatypes type) {
    const Vec2 corner = toPlayField(sprite.toWorld(part.origin()));
    const Vec2 other = toPlayField(sprite.toWorld({part.x + part.width, part.y + part.height}));
    // Its corners change places where the sprite is upside down.
    addImpactBox((corner + other) / 2, {std::abs(other.x - corner.x), std::abs(other.y - corner.y)}, type);
}

void CollidableArea::addImpactLine(Vec2 start, Vec2 end, collidableareatypes type) {
    const Vec2 way = end - start;
    CollisionControl::getInstance()->addImpactArea({start.x, start.y, way.x, way.y}, impactarea::line, this, type);
}

void CollidableArea::addTurningBox(const Node& sprite, collidableareatypes type) {
    addTurningBox(sprite, {0, 0, sprite.contentSize().width, sprite.contentSize().height}, type);
}

void CollidableArea::addTurningBox(const Node& sprite, Rect part, collidableareatypes type) {
    const auto corner = [&](float x, float y) { return toPlayField(sprite.toWorld({part.x + x, part.y + y})); };
    const Vec2 first = corner(0, 0);
    Vec2 along = corner(part.width, 0) - first, across = corner(0, part.height) - first;
    if (along.length() < across.length())
        std::swap(along, across);
    const int gaps = std::max(1, int(std::ceil(across.length() / widestGap)));
    for (int i = 0; i <= gaps; ++i) {
        const Vec2 start = first + across * (float(i) / float(gaps));
        addImpactLine(start, start + along, type);
    }
}
