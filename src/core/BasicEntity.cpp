/*
 * Keeps paired facts of an actor in step: spawning and dying change its state together with
 * whether it can be hit, and new health becomes the maximum too.
 */
#include "BasicEntity.h"

bool BasicEntity::isOnscreen() const {
    return touchesPlayField(getCollisionPosition(*sprite), entSize());
}

void BasicEntity::setHealth(int points) {
    CollidableArea::setHealth(points);
    maximumHealth = points;
}

void BasicEntity::setEntTarget(BasicEntity* newTarget) {
    target = newTarget ? weakTo(*newTarget) : std::weak_ptr<BasicEntity>();
}

void BasicEntity::spawn() {
    isValidForImpact(true);
    state = entitystates::spawned;
}

void BasicEntity::die() {
    isValidForImpact(false);
    state = entitystates::dying;
}
