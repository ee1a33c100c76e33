#pragma once

// A column of fire that rises from a burning pool in the floor of the fire caves while it stands within one of its
// attack intervals, and sinks back when it has left it. Nothing can destroy it.

#include "Enemy_StaticBasic.h"

class FirePillar : public Enemy_StaticBasic {
public:
    FirePillar(SpriteBatch& batch, int z);

    void setMaxHeight(float pixels) { maxHeight = pixels; }
    void setPosition(Vec2 foot) override;

    void spawn() override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void updateEnemy() override;
    void updateSpriteRectAction() override;
    void addEnemyCollisionRect() override;

private:
    enum class Stage { down, rising, up, sinking };

    void moveTo(float height);
    void adjustPillarHeight();

    std::shared_ptr<Sprite> pool;
    float maxHeight = 0, baseY = 0;
    int poolFrame = 0;
    Stage stage = Stage::down;
};
