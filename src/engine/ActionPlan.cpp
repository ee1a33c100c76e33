#include "ActionPlan.h"

#include "Engine.h"
#include "Node.h"

#include <algorithm>

bool ActionPlan::play(ActionState& run, ActionMemory* memory, double time) const {
    if (!memory->begun) {
        memory->begun = true;
        begin(*run.node, *memory);
    }
    if (!memory->ended)
        memory->ended = advance(run, memory, time);
    return memory->ended;
}

ActionState::ActionState(std::shared_ptr<const ActionPlan> plan, Node& node)
    : node(&node),
      plan(std::move(plan)),
      memory(this->plan->memorySize) {}

void ActionState::step(double seconds, int chainSoFar) {
    chain = chainSoFar;
    if (chain >= longestChain)
        return; // begins with the next frame
    frame = seconds;
    elapsed += seconds;
    finished = plan->play(*this, memory.data(), elapsed);
    if (finished)
        stop();
}

void ActionState::stop() {
    if (node)
        std::erase(node->runs, this);
    node = nullptr;
}

void ActionState::call(const std::function<void()>& callback, double leftover) {
    // What was put off because of a long chain may lie further back than this frame.
    Engine::get().scheduler().call(callback, std::clamp(leftover, 0.0, frame), chain + 1);
}
