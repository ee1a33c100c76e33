#include "Reward.h"

#include "EffectsControl.h"
#include "GameControl.h"

void Reward::spawned() const {
    if (counted)
        GameControl::getInstance()->increaseNumberOfEnemies();
}

void Reward::shotDown(Vec2 worldPosition, bool byPlayer) const {
    if (byPlayer) {
        GameControl::getInstance()->updateScore(points);
        if (counted)
            GameControl::getInstance()->increaseEnemiesDown();
    }
    if (explosion)
        EffectsControl::getInstance()->addEffect(worldPosition, *explosion);
}
