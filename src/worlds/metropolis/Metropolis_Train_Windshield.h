#pragma once

// The train's windshield, the only way out for those who went inside. As long as the alien guards it nothing harms it;
// then there are some seconds to crack it. Its picture belongs to the train's front car; here are the cracks, the time
// that is left, and the shards.

#include "BreakableGlass.h"
#include "CollidableArea.h"
#include "GlassShards.h"

class Metropolis_Train_Windshield : public CollidableArea {
public:
    Metropolis_Train_Windshield(SpriteBatch& batch, Sprite& frontCar);

    void expose(); // its guard is dead
    // Cracked, broken or, with the time over, in one piece.
    bool isDone() const { return secondsLeft <= 0 || glass.getState() != BreakableGlass::State::intact; }
    bool isBroken() const { return glass.getState() == BreakableGlass::State::broken; }
    void hideTime();
    void burst(Vec2 place, float scale); // of the batch

    void addGlassArea(const Node& cars);
    void tick(float dt);
    hitstyle isHit(int power) override;

private:
    void showTimeLeft();

    BreakableGlass glass;
    std::shared_ptr<Sprite> crack, meter, meterFill;
    GlassShards shards;
    float secondsLeft;
    bool guarded = true, timeRuns = false;
};
