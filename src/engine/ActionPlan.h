#pragma once

// The inside of timed actions. A plan is what an action describes: it never changes and may be shared. A run has an
// ActionState, which owns the memory of all its plans in one piece, so that a running action allocates nothing.

#include "Node.h"
#include "Scheduler.h"

#include <functional>
#include <memory>
#include <vector>

class ActionState;

// What one plan remembers while it runs. Plans that play one after another share theirs.
struct ActionMemory {
    double x = 0, y = 0, z = 0; // start values, or the way to go
    double done = 0;            // the share of it that has been applied
    int step = 0;
    bool begun = false, ended = false;
};

class ActionPlan {
public:
    ActionPlan(double duration, std::size_t memorySize) : duration(duration), memorySize(memorySize) {}
    virtual ~ActionPlan() = default;

    // Plays up to a time counted from this plan's start, which may lie beyond its end; true once it has ended.
    bool play(ActionState& run, ActionMemory* memory, double time) const;

    const double duration; // in frames, like all times here; infinite for an endless repeat
    const std::size_t memorySize;

protected:
    struct ExactPlace {
        double x = 0, y = 0;
    };
    static ExactPlace exactPlace(const Node& node);

    // What takes no time is over at once, however little a sum of times falls short.
    bool over(double time) const { return duration == 0 || time >= duration - sameMoment; }

    virtual void begin(Node&, ActionMemory&) const {} // reads start values
    virtual bool advance(ActionState& run, ActionMemory* memory, double time) const = 0;
};

class ActionState {
public:
    ActionState(std::shared_ptr<const ActionPlan> plan, Node& node);

    // The chain counts the steps that led here within this frame.
    void step(double frames, int chain);
    void stop();

    void call(const std::function<void()>& callback, double leftover);

    // What a call-back stops, pauses or takes out of the scene plays no further in this frame.
    bool awake() const { return node && node->awake(); }
    // One step of a sequence or repeat is over; false when the frame has seen enough of them.
    bool nextStep() { return ++chain < longestChain; }

    Node* node; // none once it has ended or was stopped
    bool finished = false;
    double elapsed = 0;
    const std::shared_ptr<const ActionPlan> plan;

private:
    static constexpr int longestChain = 100;

    std::vector<ActionMemory> memory;
    double available = 0; // what the step under way was given
    int chain = 0;
};
