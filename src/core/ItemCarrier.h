#pragma once

// A small capsule that flies a path like an enemy and kills like one. Shot open, it becomes what it carried: a power-up
// or an extra ship, which drifts away with the scenery until the player picks it up. Nearly every section owns one, in
// the main batch, and disables it when the game is over. It brings no score and is none of the stage's enemies.

#include "Enemy_Basic.h"

#include <array>

class ItemCarrier : public Enemy_Basic {
public:
    ItemCarrier(SpriteBatch& batch, _typeItem item, int z);

    // For its next wave.
    void resetEntity() override;
    void resetEntity(_typeItem newItem);
    void setAsUndestructable(); // only the heaviest missiles open it now
    void disable();             // no more waves in this section

    // Its pictures, where it flies in a batch of another sheet.
    void setAlternativeAnimFrame(int index, Rect frame);
    void setAlternativeHalfFrame(Rect frame);
    void setAlternativeItemFrame(Rect frame) { itemFrame = frame; }

    // It was opened, and what it released still waits to be picked up.
    bool holdsItem() const;

    void tick(float dt) override;
    hitstyle isHit(int power) override;
    void hit(hitstyle) override; // the item was picked up
    void setColor(Color color) override;

protected:
    void addEnemyCollisionRect() override;

private:
    void setItem(_typeItem item);
    void open();
    void showOpening();
    void updateItemMovement();
    void endWave();
    void setItemScale(float scale);

    std::array<std::shared_ptr<Sprite>, 2> halves; // of the shell, the upper one first
    Rect itemFrame;
    ActionRun drift;
    float lastScrollSpeed = 0;
    float splitDirection = 0; // the side to which the halves fly
    int itemPower = 0;
    bool undestructable = false, disabled = false;
};
