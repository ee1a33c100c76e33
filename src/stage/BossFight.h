#pragma once

// What every last fight of a stage has around it: the stage music fades as the boss comes near, its theme and the life
// bar begin with it, and when it falls the end music plays and nothing can harm the ship any more.

class BasicEntity;

class BossFight {
public:
    // Every tick, from the moment at which the boss may come. The caller ticks the life bar.
    void tick(const BasicEntity& boss, float sectionTime);
    bool begun() const { return phase != Phase::waiting; }
    bool over() const { return phase == Phase::over; }

private:
    enum class Phase { waiting, fighting, over };
    Phase phase = Phase::waiting;

    void await(const BasicEntity& boss, float sectionTime);
};
