/*
 * A tick turns spawned into active, where dt adds up until age is past 30; then he dies for 10000
 * points, and the next tick in the dying state makes him idle.
 */
#include "TheMaster.h"

#include "GameControl.h"

TheMaster::TheMaster(SpriteBatch& batch, int z) {
    sprite = batch.addSprite({}, z);
    setHealth(100);
}

void TheMaster::killTheMaster() {
    setState(entitystates::idle);
}

void TheMaster::tick(float dt) {
    switch (getState()) {
    case entitystates::spawned:
        setState(entitystates::active);
        break;
    case entitystates::active:
        age += dt;
        if (age > 30) {
            setHealth(0);
            die();
            GameControl::getInstance()->updateScore(10000);
        }
        break;
    case entitystates::dying:
        setState(entitystates::idle);
        break;
    default:
        break;
    }
}
