#pragma once

// A small capsule that flies a path like an enemy and kills like one. Shot open, it becomes what it carried: a power-up
// or an extra ship, which drifts away with the scenery until the player picks it up. Nearly every section owns one, in
// the main batch, and disables it when the game is over. It brings no score and is none of the stage's enemies.

#include "Enemy_Basic.h"

#include <array>

class ItemCarrier : public Enemy_Basic {
public:
    ItemCarrier(SpriteBatch& batch, int z, _typeItem item);

    // For this wave and the next ones.
    void setItem(_typeItem item);
    void setAsUndestructable(); // for this wave: only the heaviest missiles open it
    void disable();             // no more waves in this section

    // Its pictures, where it flies in a batch of another sheet.
    void setAlternativeAnimFrame(int index, Rect frame);
    void setAlternativeHalfFrame(Rect frame);
    void setAlternativeItemFrame(Rect frame) { itemFrame = frame; }

    // Was it opened, so that what it released still waits to be picked up?
    bool isOpen() const;

    void tick(float dt) override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    void hit(hitstyle) override; // the item was picked up
    void setColor(Color color) override;

private:
    void open();
    void showOpening(float share); // 0 just opened, 1 done
    void waitForShip();
    void updateItemMovement();
    void endWave();

    std::array<std::shared_ptr<Sprite>, 2> halves; // of the shell, the upper one first
    Rect itemFrame;
    ActionRun drift;
    Vec2 lastScroll;
    float splitDirection = 0; // the side to which the halves fly
    int itemPower = 0;
    bool undestructable = false;
};
