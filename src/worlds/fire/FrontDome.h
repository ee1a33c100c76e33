#pragma once

// The glass dome at the end of the lava ocean. Its front sweeps across the whole play area and kills; shots crack it,
// and a ship that boosts breaks through. Behind the front comes the dome's body, which the scene inside then replaces.

#include "BasicEntity.h"
#include "BreakableGlass.h"

class FrontDome : public BasicEntity {
public:
    FrontDome(SpriteBatch& batch, int z);

    BreakableGlass::State getDomeState() const { return glass.getState(); }

    void setPosition(Vec2 topLeft) override;
    void spawn() override; // sets off to the left; idle again once the front has passed
    void tick(float dt) override;
    hitstyle isHit(int power) override;
    int getNextZ() const override { return nextZ; }
    void hideBody() { body->setVisible(false); }

private:
    std::shared_ptr<Sprite> body;
    ActionRun crossing;
    BreakableGlass glass;
    int nextZ;

    void showDamage();
    void addGlassArea();
};
