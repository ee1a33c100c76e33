#include "Node.h"

#include "ActionPlan.h"
#include "Engine.h"

#include <algorithm>
#include <numbers>
#include <tuple>

Node::~Node() {
    stopAllActions();
    for (Timer* timer : timers) {
        timer->stop();
        timer->host = nullptr;
    }
    for (const auto& child : childNodes)
        child->parentNode = nullptr;
}

// Where the child stands, or would stand, in drawing order.
std::vector<std::shared_ptr<Node>>::iterator Node::place(const Node& child) {
    return std::lower_bound(childNodes.begin(), childNodes.end(), child, [](const auto& a, const Node& b) {
        return std::tie(a->ownZ, a->insertion) < std::tie(b.ownZ, b.insertion);
    });
}

void Node::addChild(const std::shared_ptr<Node>& child, int z, std::optional<int> tag) {
    const std::shared_ptr<Node> kept = child; // the reference may lie in the old parent's list
    if (kept->parentNode)
        kept->removeFromParent(CleanUp::no);
    kept->parentNode = this;
    kept->ownZ = z;
    kept->insertion = ++insertions;
    if (tag)
        kept->ownTag = tag;
    childNodes.insert(place(*kept), kept);
    if (ownInScene)
        kept->enter();
}

void Node::removeFromParent(CleanUp cleaning) {
    if (!parentNode)
        return;
    const std::shared_ptr<Node> self = shared_from_this();
    if (ownInScene)
        exit();
    if (cleaning == CleanUp::yes)
        cleanUp();
    if (!parentNode)
        return; // done by its own onExit
    parentNode->childNodes.erase(parentNode->place(*this));
    parentNode = nullptr;
    if (Engine::exists())
        Engine::get().scheduler().keep(self);
}

void Node::removeAllChildren(CleanUp cleaning) {
    while (!childNodes.empty())
        childNodes.back()->removeFromParent(cleaning);
}

std::shared_ptr<Node> Node::childWithTag(int tag) const {
    const auto found =
        std::find_if(childNodes.begin(), childNodes.end(), [&](const auto& c) { return c->ownTag == tag; });
    return found == childNodes.end() ? nullptr : *found;
}

void Node::setZ(int z) {
    if (!parentNode) {
        ownZ = z;
        return;
    }
    auto& siblings = parentNode->childNodes;
    const auto from = parentNode->place(*this);
    const std::shared_ptr<Node> self = std::move(*from);
    siblings.erase(from);
    ownZ = z;
    siblings.insert(parentNode->place(*this), self);
}

void Node::setPosition(Vec2 position) {
    const Vec2 old = this->position();
    if (position.x != old.x)
        exactX = position.x;
    if (position.y != old.y)
        exactY = position.y;
    transformKnown = false;
}

void Node::shift(double x, double y) {
    exactX += x;
    exactY += y;
    transformKnown = false;
}

void Node::setRotation(float degrees) {
    exactRotation = degrees;
    transformKnown = false;
}

void Node::turn(double degrees) {
    exactRotation += degrees;
    transformKnown = false;
}

void Node::setScaleX(float scale) {
    ownScale.x = scale;
    transformKnown = false;
}

void Node::setScaleY(float scale) {
    ownScale.y = scale;
    transformKnown = false;
}

void Node::setScale(float both) {
    setScale(both, both);
}

void Node::setScale(float x, float y) {
    setScaleX(x);
    setScaleY(y);
}

void Node::setAnchor(Vec2 anchor) {
    ownAnchor = anchor;
    transformKnown = false;
}

void Node::setContentSize(Size size) {
    ownSize = size;
    transformKnown = false;
}

void Node::setVisible(bool visible) {
    ownVisible = visible;
}

void Node::setOpacity(std::uint8_t opacity) {
    ownOpacity = opacity;
}

void Node::setColor(Color color) {
    ownColor = color;
}

Transform Node::toParent() const {
    if (transformKnown)
        return transform;
    double cosine = 1, sine = 0;
    if (exactRotation != 0) {
        const double radians = -exactRotation * std::numbers::pi / 180;
        cosine = std::cos(radians);
        sine = std::sin(radians);
    }
    const double a = cosine * ownScale.x, b = sine * ownScale.x, c = -sine * ownScale.y, d = cosine * ownScale.y;
    const Vec2 anchor = anchorPoint();
    transform = {float(a),
                 float(b),
                 float(c),
                 float(d),
                 float(exactX - a * anchor.x - c * anchor.y),
                 float(exactY - b * anchor.x - d * anchor.y)};
    transformKnown = true;
    return transform;
}

Transform Node::toWorldTransform() const {
    Transform result = toParent();
    for (const Node* node = parentNode; node; node = node->parentNode)
        result = result.then(node->toParent());
    return result;
}

Vec2 Node::toWorld(Vec2 point) const {
    for (const Node* node = this; node; node = node->parentNode)
        point = node->toParent().apply(point);
    return point;
}

Vec2 Node::toLocal(Vec2 world) const {
    return toWorldTransform().inverse().apply(world);
}

Vec2 Node::toWorldFromAnchor(Vec2 point) const {
    return toWorld(point + anchorPoint());
}

Vec2 Node::toLocalFromAnchor(Vec2 world) const {
    return toLocal(world) - anchorPoint();
}

ActionRun Node::run(const Action& action) {
    const auto state = std::make_shared<ActionState>(action.plan(), *this);
    runs.push_back(state.get());
    Engine::get().scheduler().add(state);
    return ActionRun(state);
}

void Node::stopAllActions() {
    while (!runs.empty())
        runs.back()->stop();
}

int Node::runningActions() const {
    return int(runs.size());
}

void Node::pause() {
    ownPaused = true;
}

void Node::resume() {
    ownPaused = false;
}

void Node::stopTimers() {
    for (Timer* timer : timers)
        timer->stop();
}

void Node::cleanUp() {
    stopAllActions();
    stopTimers();
    for (const auto& child : childNodes)
        child->cleanUp();
}

void Node::enter() {
    ownInScene = true;
    onEnter();
    const auto children = childNodes; // onEnter may change the list
    for (const auto& child : children)
        if (child->parentNode == this && !child->ownInScene)
            child->enter();
}

void Node::exit() {
    ownInScene = false;
    onExit();
    const auto children = childNodes;
    for (const auto& child : children)
        if (child->ownInScene)
            child->exit();
}

void Node::drawTree(Canvas& canvas, const Transform& parentToWorld) {
    if (!ownVisible)
        return;
    const Transform toWorld = toParent().then(parentToWorld);
    std::size_t next = 0;
    for (; next < childNodes.size() && childNodes[next]->ownZ < 0; ++next)
        childNodes[next]->drawTree(canvas, toWorld);
    draw(canvas, toWorld);
    for (; next < childNodes.size(); ++next)
        childNodes[next]->drawTree(canvas, toWorld);
}
