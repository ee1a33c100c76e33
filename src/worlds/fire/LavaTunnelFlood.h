#pragma once

// The lava that rises from the floor of the tunnel once the ship is well inside, and stays.

#include "Enemy_StaticBasic.h"

class LavaTunnelFlood : public Enemy_StaticBasic {
public:
    LavaTunnelFlood(SpriteBatch& batch, int z);

    void setMaxHeight(float pixels);
    void setExtremities(Vec2 start, float endX); // along the floor

    void spawn() override;
    bool isOnscreen() const override;
    hitstyle isHit(int) override { return hitstyle::nothing; }

protected:
    void updateEnemy() override;
    void updateSpriteRectAction() override;
    void addEnemyCollisionRect() override;

private:
    using Pieces = std::vector<std::shared_ptr<Sprite>>;

    void showHeight();
    void show(const Pieces& pieces, const Rect& picture, float top, float shift);

    // The entity's own sprite is only its size: what is seen are two layers that flow past each other, each of pieces
    // side by side, as many as the screen is wide.
    std::shared_ptr<Sprite> look; // holds them
    Pieces crust, surface;
    int flowed = 0; // pixels
    float maxHeight = 0, baseY = 0;
    float caveX = 0; // where the cave was when it came into view
    bool started = false;
};
