#pragma once

// A fork in the road: two blinking arrows, and the one that the ship is nearer to when the time runs out is the
// player's choice.

#include "Sprite.h"

class PathChoice : public Guarded {
public:
    // Draws in the HUD's batch and beats with its clock.
    PathChoice(SpriteBatch& batch, int z);

    struct Arrow {
        Vec2 position;
        float angle; // counter-clockwise
    };
    void show(Arrow first, Arrow second, float decisionSeconds);
    bool isChoosing() const { return state == State::choosing; }
    Vec2 arrow(int number) const { return (number == 1 ? first : second)->worldPosition(); }
    int chosen() const { return state == State::firstChosen ? 1 : state == State::secondChosen ? 2 : 0; }
    void acquired(); // the answer was read; the arrow lingers a little
    void reset();

private:
    enum class State { nothing, choosing, firstChosen, secondChosen, lingering };

    std::shared_ptr<Sprite> first, second;
    Timer ticker;
    State state = State::nothing;
    float elapsed = 0, decisionSeconds = 0, blinkTimer = 0;

    void tick(float dt);
    void choose(float dt);
};
