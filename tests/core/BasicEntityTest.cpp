/*
 * Checks where an entity stands on the play field, whether it counts as on screen, which area can
 * be hit, and how its state changes from spawning to dying. The first tests run in a window of
 * 1600 x 900, where screen and field differ in width, so an x has to be multiplied by scaleXFactor
 * to place a sprite and comes back in field units.
 */
#include "CoreTest.h"

#include "ItemCarrier.h"

namespace {

class Actor : public BasicEntity {
public:
    Actor() { sprite = GameControl::getInstance()->getMainBatchNode()->addSprite({0, 0, 40, 20}); }
    void place(Vec2 world) {
        sprite->setPosition(GameControl::getInstance()->getMainBatchNode()->toLocal(world));
        sprite->setAnchor({0.5f, 0.5f});
    }
};

class WideWindowTest : public CoreTest {
protected:
    WideWindowTest() : CoreTest(1600, 900) {}
};

// The play field is 480 wide in every window.
TEST_F(WideWindowTest, CollisionPositionsAndScreenEdges) {
    // At 320 high, a window of 16 to 9 is 568.9 wide; over the field's 480 that is a factor of
    // about 1.185.
    EXPECT_NEAR(game.scaleXFactor(), 320 * 16 / 9.0f / 480, 0.002);
    Actor actor;
    actor.place({500 * game.scaleXFactor(), 100});
    EXPECT_NEAR(actor.getCollisionPosition().x, 500, 0.01);
    EXPECT_NEAR(actor.getCollisionPosition().y, 100, 0.01);
    // Half of the 40 wide picture is 20, and 500 - 20 is just the field's edge at 480. At 498 a
    // strip is still inside.
    EXPECT_FALSE(actor.isOnscreen());
    actor.place({498 * game.scaleXFactor(), 100});
    EXPECT_TRUE(actor.isOnscreen());
    actor.place({100, 290});
    EXPECT_FALSE(actor.isOnscreen()) << "behind the status bar";
}

// Its picture keeps its shape there, and so does what can be hit.
TEST_F(WideWindowTest, AnAreaIsAsWideAsItsPicture) {
    ItemCarrier carrier(*game.getMainBatchNode(), 0, _typeItem::powerUp);
    carrier.setStartPosition({240, -180});
    carrier.setSpeed(1);
    carrier.insertLeg(move(-100, 0));
    carrier.spawn();
    play(0.1f, [&](float dt) { carrier.tick(dt); });
    const float picture = carrier.entSize().width, shareHit = 40 / 50.0f;
    // ASSERT, because the next line reads the first area and must not run on an empty list.
    ASSERT_EQ(collisions.impactAreas().size(), 1);
    EXPECT_NEAR(collisions.impactAreas()[0].rect.width, picture * shareHit, 0.01);
}

TEST_F(WideWindowTest, ABoxTurnsWithItsSprite) {
    Actor limb; // 160 x 60 px, its middle at (240, 140), its tip to the lower right
    limb.isValidForImpact(true);
    limb.place({240 * game.scaleXFactor(), 140});
    // Dividing by the factor cancels the stretching of the window, so the limb is 4 * 40 = 160
    // field units long.
    limb.entSprite()->setScale(4 / game.scaleXFactor(), 3);
    limb.entSprite()->setRotation(45);
    limb.addTurningBox(*limb.entSprite(), collidableareatypes::background);
    // Turned by 45 degrees the tip lies near (297, 83). The place beside the limb is within the
    // upright rectangle around it, so that case fails if the box does not turn.
    const struct {
        const char* where;
        Vec2 place;
        bool touches;
    } cases[] = {{"in the middle, between its sides", {240, 140}, true},
                 {"at its tip", {290, 90}, true},
                 {"beyond its tip", {330, 50}, false},
                 {"beside it", {290, 190}, false}};
    // A box of 54 x 22 with its middle at the place; y is the upper edge, and the height runs
    // downwards.
    for (const auto& [where, place, touches] : cases)
        EXPECT_EQ(collisions.impactBackground({place.x - 27, place.y + 11, 54, -22}), touches) << where;
}

TEST_F(CoreTest, EntityLivesItsLife) {
    Actor actor;
    actor.setHealth(5);
    EXPECT_EQ(actor.getMaximumHealth(), 5);
    EXPECT_EQ(actor.getStartTime(), BasicEntity::never);
    actor.spawn();
    EXPECT_TRUE(actor.isValidForImpact());
    EXPECT_EQ(actor.getState(), entitystates::spawned);
    actor.die();
    EXPECT_FALSE(actor.isValidForImpact());
    EXPECT_EQ(actor.getState(), entitystates::dying);
    {
        Actor target;
        actor.setEntTarget(&target);
        EXPECT_EQ(actor.entTarget(), &target);
    }
    // The target was destroyed at the brace above, and the actor must no longer point to it.
    EXPECT_EQ(actor.entTarget(), nullptr);
}

}
