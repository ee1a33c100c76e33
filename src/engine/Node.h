#pragma once

// A place in the scene tree. A child's position counts from the bottom left corner of its parent's content box; the
// parent's scale, rotation and visibility reach it, opacity, colour and flips do not. Nodes live in shared pointers:
// the parent holds its children, whoever made a node may hold it too, and a child knows its parent only while it hangs
// there.

#include "Action.h"
#include "Geometry.h"
#include "Guarded.h"
#include "Timer.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <vector>

class Canvas;

// With clean-up a removed subtree loses its timers and actions; without, they wait and go on after re-adding.
enum class CleanUp { no, yes };

class Node : public std::enable_shared_from_this<Node>, public Guarded {
public:
    Node() = default;
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    // The tree. Children are drawn by z, ties in order of insertion; those below 0 behind the node's own picture.
    void addChild(const std::shared_ptr<Node>& child, int z = 0, std::optional<int> tag = {});
    void removeFromParent(CleanUp cleanUp = CleanUp::yes);
    void removeAllChildren(CleanUp cleanUp = CleanUp::yes);
    Node* parent() const { return parentNode; }
    const std::vector<std::shared_ptr<Node>>& children() const { return childNodes; }
    std::shared_ptr<Node> childWithTag(int tag) const; // none when there is none
    std::optional<int> tag() const { return ownTag; }
    void setTag(std::optional<int> tag) { ownTag = tag; }
    int z() const { return ownZ; }
    void setZ(int z);

    // Place and shape. Rotation in degrees, clockwise, kept as given.
    Vec2 position() const { return {float(exactX), float(exactY)}; }
    void setPosition(Vec2 position);
    void setPosition(float x, float y) { setPosition({x, y}); }
    float rotation() const { return float(exactRotation); }
    void setRotation(float degrees);
    // Both keep more digits than can be read back, so that small steps never add up to a drift.
    void shift(double x, double y);
    void turn(double degrees);
    float scaleX() const { return ownScale.x; }
    float scaleY() const { return ownScale.y; }
    virtual void setScaleX(float scale);
    virtual void setScaleY(float scale);
    void setScale(float both);
    void setScale(float x, float y);
    Vec2 anchor() const { return ownAnchor; } // as a share of the content size, (0, 0) is the bottom left corner
    void setAnchor(Vec2 anchor);
    Size contentSize() const { return ownSize; }
    Size scaledSize() const { return {ownSize.width * ownScale.x, ownSize.height * ownScale.y}; }
    void setContentSize(Size size);

    // Looks.
    bool visible() const { return ownVisible; } // its own flag: a hidden parent hides it all the same
    virtual void setVisible(bool visible);
    std::uint8_t opacity() const { return ownOpacity; }
    virtual void setOpacity(std::uint8_t opacity);
    Color color() const { return ownColor; }
    virtual void setColor(Color color);

    // Conversions. Plain points count from the bottom left corner of the content box, the others from the anchor.
    Vec2 toWorld(Vec2 point) const;
    Vec2 toLocal(Vec2 world) const;
    Vec2 toWorldFromAnchor(Vec2 point) const;
    Vec2 toLocalFromAnchor(Vec2 world) const;
    Vec2 worldPosition() const { return toWorldFromAnchor({}); } // where the anchor lies

    // Timed actions; several at once on one node add up.
    ActionRun run(const Action& action);
    void stopAllActions();
    int runningActions() const; // above 0 at once after a start, 0 in the tick after the end

    // Timers and actions of this node alone.
    void pause();
    void resume();
    bool paused() const { return ownPaused; }
    void stopTimers();

    bool inScene() const { return ownInScene; }

    // Draws the node's own picture; children are drawn by the engine.
    virtual void draw(Canvas&, const Transform& /*toWorld*/) {}

protected:
    virtual void onEnter() {} // has become part of the running scene
    virtual void onExit() {}  // has left it

private:
    friend class ActionPlan;
    friend class ActionState;
    friend class Engine;
    friend class Scheduler;
    friend class Timer;

    bool awake() const { return ownInScene && !ownPaused; } // actions and timers go on
    std::vector<std::shared_ptr<Node>>::iterator place(const Node& child);
    void enter();
    void exit();
    void cleanUp();
    Transform toParent() const;
    Transform toWorldTransform() const;
    void drawTree(Canvas& canvas, const Transform& parentToWorld);
    Vec2 anchorPoint() const { return {ownAnchor.x * ownSize.width, ownAnchor.y * ownSize.height}; }

    Node* parentNode = nullptr;
    std::vector<std::shared_ptr<Node>> childNodes; // by z, then by insertion
    std::uint32_t insertions = 0, insertion = 0;   // how many it has had, and its own number at its parent
    std::optional<int> ownTag;
    int ownZ = 0;
    double exactX = 0, exactY = 0, exactRotation = 0;
    Vec2 ownScale{1, 1}, ownAnchor;
    Size ownSize;
    Color ownColor;
    std::uint8_t ownOpacity = 255;
    bool ownVisible = true, ownPaused = false, ownInScene = false;
    mutable bool transformKnown = false;
    mutable Transform transform; // to the parent
    std::vector<ActionState*> runs;
    std::vector<Timer*> timers;
};
