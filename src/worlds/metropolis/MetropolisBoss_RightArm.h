#pragma once

// The arm behind the body of MetropolisBoss. It slashes with a blade of light, later with a skyscraper that it tears
// out of the city, and those who work there fly out of the windows.

#include "MetropolisBoss_Arm.h"

class SpriteBatch;

class MetropolisBoss_RightArm : public MetropolisBoss_Arm {
public:
    // The people, and the sword when it is thrown away, are drawn in the batch.
    MetropolisBoss_RightArm(Sprite& robot, SpriteBatch& batch, int swordZ, int peopleZ, bool& shielded);
    int getNextZ() const { return nextZ; }

    // What it does at each side. Targets are places in the play field.
    void attackFromAfar();
    void attackFromNear(Vec2 target);

    void rest() override;
    void tick(float dt) override;
    void addImpactAreas() override;

protected:
    void begin(Cue cue) override;
    void showHit(bool hit) override;

private:
    enum Slash { down, up, ahead };
    struct Motions;

    void slash(Slash way);
    void showTrails();
    void fadeTrails();
    void throwPeople();

    std::shared_ptr<Sprite> sword, skyscraper, looseSword;
    std::array<std::shared_ptr<Sprite>, 2> trails;
    struct Person {
        std::shared_ptr<Sprite> sprite;
        const Rect* pictures;
    };
    std::array<Person, 3> people;
    Slash current = down;
    std::array<bool, 3> thrown{}; // by slash
    float frameClock = 0;
    int nextZ;
};
