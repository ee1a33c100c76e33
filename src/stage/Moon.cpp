#include "Moon.h"

#include "GameControl.h"

std::shared_ptr<Sprite> Moon::addTo(SpriteBatch& sky, Vec2 place, int z) const {
    const GameControl& game = *GameControl::getInstance();
    const bool completed = world != _typeStage::none && game.stageIsCompleted(world);
    auto sprite = sky.addSprite(completed ? after : before, z);
    sprite->setPosition(place);
    sprite->setScaleX(1 / game.scaleXFactor());
    return sprite;
}
