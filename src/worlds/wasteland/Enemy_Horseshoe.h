#pragma once

// The common horseshoe magnet of the Wasteland. It tumbles about its long axis while it flies its path, and its flat
// shots are as thick as it looks at that moment.

#include "Enemy_SimpleShot.h"

class Enemy_Horseshoe : public Enemy_SimpleShot {
public:
    Enemy_Horseshoe(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;
    void resetEntity() override;

protected:
    bool fire(Vec2 from) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    float ahead = -1; // the side that it shoots to, wherever it looks later
    bool tumblesBack = false;
};
