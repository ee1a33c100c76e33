/*
 * Tests the tree of nodes: where a node lies in the world, in which order nodes are drawn, and how
 * long they live. Places are checked by converting points between a node and the world in both
 * directions. The order of drawing is read from nodes that append their letter to a shared string.
 * The tests of lifetime hold weak pointers, or a single strong one, while parents, scenes or
 * timers let go of their nodes.
 */
#include "SceneTest.h"

#include "Canvas.h"
#include "Sprite.h"

#include <map>
#include <string>

namespace {

using NodeTest = SceneTest;

TEST_F(NodeTest, ChildrenCountFromTheCornerOfTheirParentsBox) {
    node->setContentSize({100, 50});
    node->setAnchor({0.5f, 1});
    node->setPosition(200, 300);
    node->setScale(2, 1);
    node->setRotation(90); // clockwise: its x axis points down
    const auto child = std::make_shared<Node>();
    node->addChild(child);
    child->setAnchor({0, 1}); // without a size the anchor moves nothing
    child->setPosition(50, 50);
    expectNear(child->worldPosition(), {200, 300});
    // From the anchor point (50, 50) this is (10, -5). Scaling makes it (20, -5), the clockwise
    // quarter turn (-5, -20), and adding the position gives (195, 280).
    child->setPosition(60, 45);
    expectNear(child->worldPosition(), {195, 280});
    expectNear(node->toWorldFromAnchor({10, -5}), {195, 280});
    expectNear(node->toLocal({195, 280}), {60, 45});
    expectNear(node->toLocalFromAnchor({195, 280}), {10, -5});
}

TEST_F(NodeTest, DeepPlacesCanBeAskedForBothWays) {
    auto deepest = node;
    for (int level = 0; level < 11; ++level) {
        const auto child = std::make_shared<Node>();
        deepest->addChild(child);
        // Half of the levels are hidden, which must not matter for their places.
        child->setVisible(level % 2);
        child->setPosition(7, -3);
        child->setRotation(35);
        // Uneven scales under turned parents also slant the axes, and the -1 mirrors every third
        // level, so undoing the steps takes the full transform.
        child->setScale(level % 2 ? 1.25f : 0.8f, level % 3 ? 1 : -1);
        deepest = child;
    }
    const Vec2 world = deepest->toWorld({12, 34});
    expectNear(deepest->toLocal(world), {12, 34}, 0.01f);
    // The place was already asked for above; moving the topmost node must still reach the deepest
    // one.
    node->setPosition(100, 0);
    expectNear(deepest->toWorld({12, 34}), world + Vec2{100, 0});
}

TEST_F(NodeTest, WhatIsSqueezedToNothingHasAPlaceAllTheSame) {
    const auto middle = std::make_shared<Node>(), child = std::make_shared<Node>();
    node->addChild(middle);
    middle->addChild(child);
    node->setPosition(10, 20);
    middle->setRotation(33);
    for (const Vec2 scale : {Vec2{0, 0}, Vec2{0, 2}, Vec2{2, 0}}) {
        node->setScale(scale.x, scale.y);
        child->setScale(1, 3);
        child->setPosition(5, 5);
        // A scale of zero can't be undone, so there is no exact answer. The result must still be a
        // finite point of moderate size.
        const Vec2 local = child->toLocal({40, 50});
        EXPECT_LT(local.length(), 1000);
        const Vec2 back = child->toWorld(local); // as near as the squeezed line allows
        // On a squeezed axis all points fall on the node's own position, 10 or 20; the other axis
        // must return the 40 or 50 asked for.
        expectNear(back, {scale.x == 0 ? 10.0f : 40.0f, scale.y == 0 ? 20.0f : 50.0f}, 0.01f);
    }
}

// Writes its name when it is drawn.
class Named : public Node {
public:
    // The string is borrowed and has to outlive any drawing of the node.
    Named(std::string& drawn, char name) : drawn(drawn), name(name) {}
    void draw(Canvas&, const Transform&) override { drawn += name; }

private:
    std::string& drawn;
    char name;
};

TEST_F(NodeTest, DrawnByZThenByInsertion) {
    std::string drawn;
    std::map<char, std::shared_ptr<Node>> nodes;
    for (const auto& [name, z] : {std::pair{'p', 0}, {'a', 1}, {'b', 1}, {'c', 0}, {'d', -1}, {'e', -2}}) {
        nodes[name] = std::make_shared<Named>(drawn, name);
        (name == 'p' ? scene : nodes['p'])->addChild(nodes[name], z);
    }
    const auto look = [&] {
        alignas(Canvas) std::byte unused[sizeof(Canvas)]; // these nodes leave the canvas alone
        drawn.clear();
        engine.draw(reinterpret_cast<Canvas&>(unused));
        return drawn;
    };
    // Children with a negative z come before their parent, the others after it: e and d, then p,
    // then c, then a and b, which share z 1.
    EXPECT_EQ(look(), "edpcab");
    nodes['a']->setZ(5);
    EXPECT_EQ(look(), "edpcba");
    nodes['a']->setZ(1);
    // Back at z 1, a comes before b again: among equals the order of insertion counts, not the
    // latest change of z.
    EXPECT_EQ(look(), "edpcab");
    nodes['c']->setVisible(false);
    EXPECT_EQ(look(), "edpab");
    nodes['p']->setVisible(false);
    EXPECT_EQ(look(), "");
    // Hiding the parent hid the whole branch, yet the child's own flag is unchanged.
    EXPECT_TRUE(nodes['a']->visible());
}

TEST_F(NodeTest, RemovedNodesOutliveTheCallThatRemovesThem) {
    std::weak_ptr<Node> parent = node, child;
    {
        const auto made = std::make_shared<Node>();
        node->addChild(made, 0, 0);
        child = made;
    }
    EXPECT_EQ(node->childWithTag(0), child.lock());
    int ticks = 0;
    Timer timer(*child.lock(), [&](float) {
        ++ticks;
        scene->removeAllChildren();
        // This gives up the last strong pointer the test holds. Within the call the nodes must
        // still be there, because the timer that is running belongs to one of them; they go once
        // the step is over.
        node.reset();
        EXPECT_FALSE(parent.expired());
        EXPECT_EQ(child.lock()->parent(), parent.lock().get());
    });
    timer.start();
    engine.step();
    EXPECT_TRUE(parent.expired());
    EXPECT_TRUE(child.expired());
    engine.step();
    EXPECT_EQ(ticks, 1);
    timer.start(); // its node is gone
    EXPECT_FALSE(timer.running());
}

TEST_F(NodeTest, HeldNodesOutliveTheirParentAndTheEngine) {
    std::shared_ptr<Node> held;
    {
        const auto parent = std::make_shared<Node>();
        parent->addChild(held = std::make_shared<Node>());
    }
    EXPECT_EQ(held->parent(), nullptr);
    scene->addChild(held);
    held->run(action::delay(1));
    // The old scene still holds the node as a child, but leaving the engine ends its actions.
    engine.runScene(nullptr);
    EXPECT_FALSE(held->inScene());
    EXPECT_EQ(held->runningActions(), 0);
    held->removeFromParent();
    EXPECT_EQ(held->parent(), nullptr);
}

TEST_F(NodeTest, ANodeMayLeaveItsParentAsTheSceneEnds) {
    struct Leaving : Node {
        // Changes the parent's list of children while the parent is telling them that the scene
        // ends.
        void onExit() override { removeFromParent(); }
    };
    const auto leaving = std::make_shared<Leaving>();
    node->addChild(leaving);
    node->removeFromParent();
    EXPECT_EQ(leaving->parent(), nullptr);
    EXPECT_FALSE(leaving->inScene());
}

TEST_F(NodeTest, SpritesAreAsLargeAsTheirPiece) {
    const auto batch = std::make_shared<SpriteBatch>(std::shared_ptr<Texture>());
    scene->addChild(batch);
    const auto sprite = batch->addSprite({5, 5, 20, 10});
    const auto limb = sprite->addSprite({0, 0, 4, 4});
    sprite->setPosition(100, 100);
    // The box of 20 x 10 is centred on (100, 100), so its corner, from which the limb counts, is
    // (90, 95). With an empty piece the corner falls on the position itself.
    expectNear(limb->worldPosition(), {90, 95});
    sprite->setTextureRect({});
    expectNear(limb->worldPosition(), {100, 100});
}

}
