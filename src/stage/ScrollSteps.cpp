#include "ScrollSteps.h"

namespace {
constexpr float unit = 200;
}

Action scrollAlong(std::span<const ScrollStep> steps, float secondsPerStep) {
    std::vector<Action> moves;
    for (const ScrollStep& step : steps) {
        const auto times = float(step.times);
        moves.push_back(action::moveBy(secondsPerStep * times, Vec2{step.x, step.y} * unit * times));
    }
    return action::sequence(std::move(moves));
}
