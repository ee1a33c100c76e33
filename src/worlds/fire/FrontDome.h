#pragma once

// The glass dome at the end of the lava ocean. Its front sweeps across the whole play area and kills; shots crack it,
// and a ship that boosts breaks through. Behind the front comes the dome's body, which the scene inside then replaces.

#include "BasicEntity.h"

class FrontDome : public BasicEntity {
public:
    FrontDome(SpriteBatch& batch, int z);

    enum class Glass { intact, cracked, broken };
    Glass getDomeState() const { return glass; }

    void setPosition(Vec2 topLeft) override;
    void spawn() override; // sets off to the left; idle again once the front has passed
    void die() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;
    int getNextZ() const override { return nextZ; }
    void hideBody() { body->setVisible(false); }

private:
    std::shared_ptr<Sprite> body;
    ActionRun crossing;
    Glass glass = Glass::intact;
    int nextZ;

    void crack();
    void addGlassArea();
};
