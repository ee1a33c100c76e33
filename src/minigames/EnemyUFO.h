#pragma once

// A flying saucer. The large one shoots anywhere, the small one at the player. One that touches an asteroid blows both
// up.

#include "Enemy_SimpleShot.h"

class EnemyUFO : public Enemy_SimpleShot {
public:
    enum class Kind { large, small };

    EnemyUFO(SpriteBatch& batch, int z, Kind kind);

    void spawn() override;
    void die() override;
    hitstyle isHit(int power) override;
    hitstyle harmlessFriendlyFire() override;

protected:
    bool fire(Vec2 from) override;

private:
    Kind kind;
};
