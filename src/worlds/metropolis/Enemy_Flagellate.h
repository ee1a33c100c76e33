#pragma once

// A small swimmer inside the train: it creeps in from one side, then darts across. Its one leg says which way, and how
// far above or below its start:
//
//     {3.5f, flagellate2, 0, {}, {dash(directions::left, -120)}},

#include "Enemy_Basic.h"

class Enemy_Flagellate : public Enemy_Basic {
public:
    static constexpr Leg dash(directions way, float y) { return stunt(0, {way == directions::right ? 1.0f : -1, y}); }

    Enemy_Flagellate(SpriteBatch& batch, int z);

protected:
    void insertStunt(const Leg& leg) override;
    void playDeath() override;
};
