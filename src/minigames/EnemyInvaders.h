#pragma once

// Invaders that march up and down and a step nearer at every turn, faster the fewer they are. When they can come no
// nearer, they rush to the left edge and back.

#include "EnemyFormation.h"

class EnemyInvaders : public EnemyFormation {
public:
    EnemyInvaders(SpriteBatch& batch, int z);

protected:
    void updateMovement(float dt) override;
    void updateAttacks(float dt) override;

private:
    float stepInterval, fireClock = 0;

    void march();
    void rush();
    float marchInterval() const;
};
