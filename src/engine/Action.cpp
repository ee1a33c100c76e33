#include "Action.h"

#include "ActionPlan.h"
#include "Engine.h"
#include "Node.h"
#include "Scheduler.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <numbers>

namespace {

double lasting(float seconds) {
    return seconds > 0 ? framesIn(seconds) : 0; // also without a number, as from 0 px / 0 px a second
}

// Rounds to a grid so coarse that sums of its points are exact: a way made of many steps ends where one step would.
double onGrid(double value) {
    constexpr double coarse = 3 << 19; // leaves 32 binary places
    return value + coarse - coarse;
}

double portion(double way, double share) {
    return share == 1 ? way : onGrid(way * share);
}

// Changes something bit by bit, or at once when it takes no time.
class Gradual : public ActionPlan {
public:
    explicit Gradual(float seconds) : ActionPlan(lasting(seconds), 1) {}

protected:
    virtual void apply(Node&, ActionMemory&, double /*share*/) const {}

private:
    bool advance(ActionState& run, ActionMemory* memory, double time) const final {
        apply(*run.node, *memory, over(time) ? 1 : std::max(time, 0.0) / duration);
        return over(time);
    }
};

// Moves and turns add what has become due since the last step, so that others may work on the node as well.
class Move : public Gradual {
public:
    Move(float seconds, Vec2 goal, bool relative) : Gradual(seconds), goal(goal), relative(relative) {}

private:
    void begin(Node& node, ActionMemory& way) const override {
        const auto [x, y] = relative ? ExactPlace{} : exactPlace(node);
        way.x = goal.x - x;
        way.y = goal.y - y;
    }
    void apply(Node& node, ActionMemory& way, double share) const override {
        node.shift(portion(way.x, share) - portion(way.x, way.done), portion(way.y, share) - portion(way.y, way.done));
        way.done = share;
    }

    Vec2 goal;
    bool relative;
};

class Bezier : public Gradual {
public:
    Bezier(float seconds, Vec2 control1, Vec2 control2, Vec2 end)
        : Gradual(seconds),
          control1(control1),
          control2(control2),
          end(end) {}

private:
    void apply(Node& node, ActionMemory& reached, double t) const override {
        const double first = 3 * (1 - t) * (1 - t) * t, second = 3 * (1 - t) * t * t, third = t * t * t;
        const double x = onGrid(first * control1.x + second * control2.x + third * end.x);
        const double y = onGrid(first * control1.y + second * control2.y + third * end.y);
        node.shift(x - reached.x, y - reached.y);
        reached.x = x;
        reached.y = y;
    }

    Vec2 control1, control2, end;
};

class RotateBy : public Gradual {
public:
    RotateBy(float seconds, float degrees) : Gradual(seconds), degrees(degrees) {}

private:
    void apply(Node& node, ActionMemory& way, double share) const override {
        node.turn(portion(degrees, share) - portion(degrees, way.done));
        way.done = share;
    }

    double degrees;
};

class RotateTo : public Gradual {
public:
    RotateTo(float seconds, float goal) : Gradual(seconds), goal(goal) {}

private:
    // Whole turns that the node has made before don't count, those that the goal asks for do, except one.
    void begin(Node& node, ActionMemory& way) const override {
        way.x = std::fmod(double(node.rotation()), 360);
        way.y = goal - way.x;
        if (way.y > 180)
            way.y -= 360;
        else if (way.y < -180)
            way.y += 360;
    }
    void apply(Node& node, ActionMemory& way, double share) const override {
        node.setRotation(float(way.x + way.y * share));
    }

    double goal;
};

class Scale : public Gradual {
public:
    Scale(float seconds, Vec2 goal, bool relative) : Gradual(seconds), goal(goal), relative(relative) {}

private:
    void begin(Node& node, ActionMemory& start) const override {
        start.x = node.scaleX();
        start.y = node.scaleY();
    }
    void apply(Node& node, ActionMemory& start, double share) const override {
        const double x = relative ? start.x * goal.x : goal.x, y = relative ? start.y * goal.y : goal.y;
        // An axis that keeps its scale is left to others.
        if (x != start.x)
            node.setScaleX(float(start.x + (x - start.x) * share));
        if (y != start.y)
            node.setScaleY(float(start.y + (y - start.y) * share));
    }

    Vec2 goal;
    bool relative;
};

std::uint8_t blend(double from, int to, double share) {
    return std::uint8_t(std::lround(from + (to - from) * share));
}

class Fade : public Gradual {
public:
    Fade(float seconds, std::uint8_t goal, std::optional<std::uint8_t> start = {})
        : Gradual(seconds),
          goal(goal),
          givenStart(start) {}

private:
    void begin(Node& node, ActionMemory& start) const override { start.x = givenStart.value_or(node.opacity()); }
    void apply(Node& node, ActionMemory& start, double share) const override {
        node.setOpacity(blend(start.x, goal, share));
    }

    std::uint8_t goal;
    std::optional<std::uint8_t> givenStart;
};

class Tint : public Gradual {
public:
    Tint(float seconds, Color goal) : Gradual(seconds), goal(goal) {}

private:
    void begin(Node& node, ActionMemory& start) const override {
        const Color color = node.color();
        start.x = color.red;
        start.y = color.green;
        start.z = color.blue;
    }
    void apply(Node& node, ActionMemory& start, double share) const override {
        node.setColor(
            {blend(start.x, goal.red, share), blend(start.y, goal.green, share), blend(start.z, goal.blue, share)});
    }

    Color goal;
};

class Show : public Gradual {
public:
    explicit Show(bool visible) : Gradual(0), visible(visible) {}

private:
    void apply(Node& node, ActionMemory&, double) const override { node.setVisible(visible); }

    bool visible;
};

class Call : public ActionPlan {
public:
    Call(const Guarded& owner, std::function<void()> callback)
        : ActionPlan(0, 1),
          owner(owner.watch()),
          callback(std::move(callback)) {}

private:
    bool advance(ActionState& run, ActionMemory*, double time) const override {
        if (!owner.expired())
            run.call(callback, time);
        return true;
    }

    std::weak_ptr<void> owner;
    std::function<void()> callback;
};

// A group keeps its own memory first and that of its parts behind it.
std::size_t largest(const std::vector<Action>& parts) {
    std::size_t size = 0;
    for (const Action& part : parts)
        size = std::max(size, part.plan()->memorySize);
    return size;
}

double total(const std::vector<Action>& parts) {
    double duration = 0;
    for (const Action& part : parts)
        duration += part.plan()->duration;
    return duration;
}

void forget(ActionMemory* memory, const ActionPlan& part) {
    std::fill_n(memory, part.memorySize, ActionMemory{});
}

class Sequence : public ActionPlan {
public:
    explicit Sequence(std::vector<Action> parts)
        : ActionPlan(total(parts), 1 + largest(parts)),
          parts(std::move(parts)) {}

private:
    bool advance(ActionState& run, ActionMemory* memory, double time) const override {
        // x is the time at which the current part began.
        while (memory->step < int(parts.size())) {
            const ActionPlan& part = *parts[memory->step].plan();
            if (!run.awake() || !part.play(run, memory + 1, time - memory->x))
                return false;
            memory->x += part.duration;
            forget(memory + 1, part);
            if (++memory->step < int(parts.size()) && !run.nextStep())
                return false;
        }
        return true;
    }

    std::vector<Action> parts;
};

class Together : public ActionPlan {
public:
    explicit Together(std::vector<Action> parts)
        : ActionPlan(longest(parts), 1 + sum(parts)),
          parts(std::move(parts)) {}

private:
    static double longest(const std::vector<Action>& parts) {
        double duration = 0;
        for (const Action& part : parts)
            duration = std::max(duration, part.plan()->duration);
        return duration;
    }
    static std::size_t sum(const std::vector<Action>& parts) {
        std::size_t size = 0;
        for (const Action& part : parts)
            size += part.plan()->memorySize;
        return size;
    }

    bool advance(ActionState& run, ActionMemory* memory, double time) const override {
        bool over = true;
        ++memory;
        for (const Action& part : parts) {
            if (!run.awake())
                return false;
            over &= part.plan()->play(run, memory, time);
            memory += part.plan()->memorySize;
        }
        return over;
    }

    std::vector<Action> parts;
};

constexpr int forEver = std::numeric_limits<int>::max();

class Repeat : public ActionPlan {
public:
    Repeat(Action round, int times)
        : ActionPlan(total(round, times), 1 + round.plan()->memorySize),
          round(std::move(round)),
          times(times) {}

private:
    static double total(const Action& round, int times) {
        return times == forEver ? std::numeric_limits<double>::infinity() : round.plan()->duration * std::max(times, 0);
    }

    bool advance(ActionState& run, ActionMemory* memory, double time) const override {
        while (memory->step < times) {
            if (!run.awake() || !round.plan()->play(run, memory + 1, time - memory->x))
                return false;
            memory->x += round.plan()->duration;
            forget(memory + 1, *round.plan());
            if (times != forEver)
                ++memory->step;
            if (memory->step < times && !run.nextStep())
                return false;
        }
        return true;
    }

    Action round;
    int times;
};

// Lets the time of another action run unevenly.
class Ease : public ActionPlan {
public:
    using Curve = double (*)(double share, double rate);

    Ease(Action inner, Curve curve, double rate)
        : ActionPlan(inner.plan()->duration, 1 + inner.plan()->memorySize),
          inner(std::move(inner)),
          curve(curve),
          rate(rate) {}

private:
    bool advance(ActionState& run, ActionMemory* memory, double time) const override {
        const double eased = over(time) ? time : duration * curve(std::max(time, 0.0) / duration, rate);
        return inner.plan()->play(run, memory + 1, eased) && over(time);
    }

    Action inner;
    Curve curve;
    double rate;
};

float inSeconds(double frames) {
    return float(frames * Engine::frameSeconds);
}

template <class Plan, class... Values>
Action make(Values&&... values) {
    return Action(std::make_shared<const Plan>(std::forward<Values>(values)...));
}

Action ease(Action inner, Ease::Curve curve, double rate = 1) {
    if (std::isinf(inner.plan()->duration))
        return inner; // without an end there is nothing to ease towards
    return make<Ease>(std::move(inner), curve, rate);
}

}

Action::Action() : Action(std::make_shared<const Gradual>(0.0f)) {}

Action::Action(std::shared_ptr<const ActionPlan> plan) : description(std::move(plan)) {}

float Action::duration() const {
    return inSeconds(description->duration);
}

ActionRun::ActionRun(std::shared_ptr<ActionState> state) : state(std::move(state)) {}

bool ActionRun::done() const {
    return state && state->finished;
}

bool ActionRun::running() const {
    return state && state->node;
}

float ActionRun::elapsed() const {
    return state ? inSeconds(std::clamp(state->elapsed, 0.0, state->plan->duration)) : 0;
}

float ActionRun::duration() const {
    return state ? inSeconds(state->plan->duration) : 0;
}

void ActionRun::stop() {
    if (state)
        state->stop();
}

namespace action {

Action moveBy(float seconds, Vec2 delta) {
    return make<Move>(seconds, delta, true);
}
Action moveTo(float seconds, Vec2 target) {
    return make<Move>(seconds, target, false);
}
Action place(Vec2 position) {
    return moveTo(0, position);
}
Action bezierBy(float seconds, Vec2 control1, Vec2 control2, Vec2 end) {
    return make<Bezier>(seconds, control1, control2, end);
}
Action rotateBy(float seconds, float degrees) {
    return make<RotateBy>(seconds, degrees);
}
Action rotateTo(float seconds, float degrees) {
    return make<RotateTo>(seconds, degrees);
}
Action scaleTo(float seconds, float x, float y) {
    return make<Scale>(seconds, Vec2{x, y}, false);
}
Action scaleTo(float seconds, float both) {
    return scaleTo(seconds, both, both);
}
Action scaleBy(float seconds, float x, float y) {
    return make<Scale>(seconds, Vec2{x, y}, true);
}
Action fadeIn(float seconds) {
    return make<Fade>(seconds, std::uint8_t(255), std::uint8_t(0));
}
Action fadeOut(float seconds) {
    return fadeTo(seconds, 0);
}
Action fadeTo(float seconds, std::uint8_t opacity) {
    return make<Fade>(seconds, opacity);
}
Action tintTo(float seconds, Color color) {
    return make<Tint>(seconds, color);
}
Action show() {
    return make<Show>(true);
}
Action hide() {
    return make<Show>(false);
}
Action delay(float seconds) {
    return make<Gradual>(seconds);
}
Action call(const Guarded& owner, std::function<void()> callback) {
    return make<Call>(owner, std::move(callback));
}

Action sequence(std::vector<Action> steps) {
    return make<Sequence>(std::move(steps));
}
Action together(std::vector<Action> parts) {
    return make<Together>(std::move(parts));
}
Action repeat(Action round, int times) {
    return make<Repeat>(std::move(round), times);
}
Action repeatForever(Action round) {
    return make<Repeat>(std::move(round), forEver);
}

Action easeSineIn(Action inner) {
    return ease(std::move(inner), [](double share, double) { return 1 - std::cos(share * std::numbers::pi / 2); });
}
Action easeSineOut(Action inner) {
    return ease(std::move(inner), [](double share, double) { return std::sin(share * std::numbers::pi / 2); });
}
Action easeSineInOut(Action inner) {
    return ease(std::move(inner), [](double share, double) { return (1 - std::cos(share * std::numbers::pi)) / 2; });
}
Action easeIn(Action inner, float rate) {
    return ease(
        std::move(inner), [](double share, double rate) { return std::pow(share, rate); }, rate);
}
Action easeOut(Action inner, float rate) {
    return ease(
        std::move(inner), [](double share, double rate) { return std::pow(share, 1 / rate); }, rate);
}
Action easeInOut(Action inner, float rate) {
    return ease(
        std::move(inner),
        [](double share, double rate) {
            return share < 0.5 ? std::pow(2 * share, rate) / 2 : 1 - std::pow(2 - 2 * share, rate) / 2;
        },
        rate);
}

}
