#include "CollidableArea.h"

#include "CollisionControl.h"
#include "GameControl.h"
#include "Node.h"

Vec2 CollidableArea::getCollisionPosition(const Node& node) {
    const Vec2 world = node.worldPosition();
    return {world.x / GameControl::getInstance()->scaleXFactor(), world.y};
}

void CollidableArea::addImpactArea(collidableareatypes type) {
    const Rect rect{area.x - area.width / 2, area.y + area.height / 2, area.width, -area.height};
    CollisionControl::getInstance()->addImpactArea(rect, impactarea::rectangle, this, type);
}
