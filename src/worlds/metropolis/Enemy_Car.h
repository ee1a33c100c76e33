#pragma once

// A flying car that happens to be in the way. It honks once as it passes, and falls in its own way when it is shot
// down. The first thing in its row of a wave script is what it looks like:
//
//     {16, car1, 0, {530, -90}, {look(1, 2, Enemy_Car::fallsSpinning), move(-600, 0)}},

#include "Enemy_Turn.h"
#include "SoundTypes.h"

class Enemy_Car : public Enemy_Turn {
public:
    enum DeathStyle { drops = 1, fallsSpinning, risesSpinning, plunges }; // the last one towards the viewer

    // Model 1 or 2, colour 1 to 3.
    static constexpr Leg look(int model, int colour, int deathStyle) {
        return stunt(0, {float(model), float(colour), float(deathStyle)});
    }

    Enemy_Car(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void tickActive(float dt) override;
    void playDeath() override;

private:
    soundfxtypes horn = soundfxtypes::none; // until it was heard
    DeathStyle deathStyle = drops;
};
