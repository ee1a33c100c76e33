#pragma once

// What every last fight of a stage has around it: the stage music fades as the boss comes near, its theme and the life
// bar begin with it, and when it falls the end music plays and nothing can harm the ship any more.

class BasicEntity;

// The life bar alone, for a miniboss on the way. Called in every tick; the bar comes and goes with the fight.
void showLifeOf(const BasicEntity& boss, float dt);

class BossFight {
public:
    // Every tick, from the moment at which the boss may come.
    void tick(const BasicEntity& boss, float sectionTime, float dt);

private:
    enum class Phase { waiting, fighting, over };
    Phase phase = Phase::waiting;
};
