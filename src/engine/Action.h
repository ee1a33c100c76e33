#pragma once

// Timed actions: moves, turns, fades and call-backs that play on a node, frame by frame. An Action is only a
// description: it can be run again and again and on several nodes at once. Running it (Node::run) gives an ActionRun,
// the handle on that one run. Start values are read at a run's first step. Time that an action does not need passes on
// to whatever follows it, also to what its closing call-back starts.

#include "Geometry.h"
#include "Guarded.h"

#include <functional>
#include <initializer_list>
#include <memory>
#include <vector>

class ActionPlan;  // what an Action describes
class ActionState; // one run of it

class Action {
public:
    Action(); // nothing, takes no time
    explicit Action(std::shared_ptr<const ActionPlan> plan);

    float duration() const; // seconds; infinite for an endless repeat
    const std::shared_ptr<const ActionPlan>& plan() const { return description; }

private:
    std::shared_ptr<const ActionPlan> description;
};

class ActionRun {
public:
    ActionRun() = default; // of nothing: not done, and never will be
    explicit ActionRun(std::shared_ptr<ActionState> state);

    bool done() const; // came to its end (false for good when it was stopped before)
    bool running() const;
    float elapsed() const;
    float duration() const;
    void stop();

private:
    std::shared_ptr<ActionState> state;
};

namespace action {

Action moveBy(float seconds, Vec2 delta);
Action moveTo(float seconds, Vec2 target);
Action place(Vec2 position);
Action bezierBy(float seconds, Vec2 control1, Vec2 control2, Vec2 end); // all relative to the start
Action rotateBy(float seconds, float degrees);                          // clockwise
Action rotateTo(float seconds, float degrees);                          // the shorter way, but 3600 really spins
Action scaleTo(float seconds, float x, float y);
Action scaleTo(float seconds, float both);
Action scaleBy(float seconds, float x, float y);
Action fadeIn(float seconds);  // always from 0
Action fadeOut(float seconds); // from the current value
Action fadeTo(float seconds, std::uint8_t opacity);
Action tintTo(float seconds, Color color);
Action show();
Action hide();
Action delay(float seconds);
Action call(const Guarded& owner, std::function<void()> callback);

Action sequence(std::vector<Action> steps);
Action together(std::vector<Action> parts);
Action repeat(Action round, int times);
Action repeatForever(Action round);

Action easeSineIn(Action inner);
Action easeSineOut(Action inner);
Action easeSineInOut(Action inner);
Action easeIn(Action inner, float rate); // power curves, 1 = linear
Action easeOut(Action inner, float rate);
Action easeInOut(Action inner, float rate);

}
