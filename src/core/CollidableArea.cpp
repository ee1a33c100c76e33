#include "CollidableArea.h"

#include "CollisionControl.h"
#include "GameControl.h"
#include "Node.h"

Vec2 CollidableArea::getCollisionPosition(const Node& node) {
    return toPlayField(node.worldPosition());
}

Vec2 CollidableArea::toPlayField(Vec2 world) {
    return {world.x / GameControl::getInstance()->scaleXFactor(), world.y};
}

void CollidableArea::addImpactArea(collidableareatypes type) {
    addImpactBox(area.origin(), area.size(), type);
}

void CollidableArea::addImpactBox(Vec2 centre, Size size, collidableareatypes type) {
    const Rect box{centre.x - size.width / 2, centre.y + size.height / 2, size.width, -size.height};
    CollisionControl::getInstance()->addImpactArea(box, impactarea::rectangle, this, type);
}

void CollidableArea::addImpactLine(Vec2 start, Vec2 end, collidableareatypes type) {
    const Vec2 way = end - start;
    CollisionControl::getInstance()->addImpactArea({start.x, start.y, way.x, way.y}, impactarea::line, this, type);
}
