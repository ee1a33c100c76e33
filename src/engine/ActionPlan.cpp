/*
 * Starts, advances and ends runs: step hands the total elapsed time to play, which begins a plan
 * once and remembers its end, while call passes unused time on to the scheduler.
 */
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

ActionPlan::ExactPlace ActionPlan::exactPlace(const Node& node) {
    return {node.exactX, node.exactY};
}

ActionState::ActionState(std::shared_ptr<const ActionPlan> plan, Node& node)
    : node(&node),
      plan(std::move(plan)),
      memory(this->plan->memorySize) {}

void ActionState::step(double frames, int chainSoFar) {
    chain = chainSoFar;
    if (chain >= longestChain)
        return; // begins with the next frame
    available = frames;
    elapsed += frames;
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
    leftover = std::min(leftover, available); // what a long chain has put off lies further back
    Engine::get().scheduler().call(callback, leftover, chain + 1);
    // When the call-back leaves the node no longer awake, the leftover is taken back, so the run
    // resumes at the call's moment: 5 frames elapsed with 2 left over resume at 3.
    if (node && !node->awake())
        elapsed -= leftover; // goes on from here
}
