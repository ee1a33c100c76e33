/*
 * Follows an ItemCarrier through its life: it flies in closed as an enemy, is shot open, offers
 * its item and goes idle when the item is taken or has left the screen. The same object then flies
 * again, so the tests also check that a new flight starts closed. fly() begins such a flight, and
 * live() lets time pass for a given span or until the carrier has finished.
 */
#include "ItemCarrier.h"
#include "EnemyTest.h"

namespace {

class ItemCarrierTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        game.setStageTimes100PX({-0.8f, 0});
    }

    void fly() {
        send(*carrier, {400, -140}, {move(-520, 0)});
        live(*carrier, 0.25f);
    }
    // The two halves of the shell are the first two children of the carrier's sprite, and the cast
    // relies on their being sprites.
    Sprite& half(int index) const { return static_cast<Sprite&>(*carrier->entSprite()->children()[index]); }

    // Declared before the carriers because their initializers use it, and destroyed after them.
    std::shared_ptr<SpriteBatch> mainBatch = game.getMainBatchNode();
    std::shared_ptr<ItemCarrier> carrier = std::make_shared<ItemCarrier>(*mainBatch, 320, _typeItem::powerUp);
    // Serves as nothing but a target with a position. A second carrier is enough for that.
    std::shared_ptr<ItemCarrier> ship = std::make_shared<ItemCarrier>(*mainBatch, 100, _typeItem::powerUp);
};

TEST_F(ItemCarrierTest, OpensAndReleasesItsItem) {
    ship->setPosition({450, -100});
    carrier->setEntTarget(ship.get());
    carrier->setItem(_typeItem::extraShip);
    fly();
    EXPECT_EQ(areas(collidableareatypes::enemy), 1);
    // While closed, this call changes nothing. The same call on the open carrier further down
    // means that the item was taken.
    carrier->hit(hitstyle::nothing); // the ship ran into it
    EXPECT_EQ(carrier->getState(), entitystates::active);

    EXPECT_EQ(carrier->isHit(1), hitstyle::effective);
    EXPECT_TRUE(carrier->isOpen());
    // A second shot finds it open already and must not open it again.
    EXPECT_EQ(carrier->isHit(1), hitstyle::nothing);
    // The item grows from 0.6 over 0.8 after 0.3 s to its full size, while the halves turn aside
    // and fade.
    EXPECT_NEAR(carrier->entSprite()->scaleY(), 0.6f, 0.01f);
    live(*carrier, 0.3f);
    EXPECT_EQ(areas(collidableareatypes::item), 1);
    EXPECT_EQ(carrier->getPower(), shiphit::extraShip);
    EXPECT_NEAR(carrier->entSprite()->scaleY(), 0.8f, 0.01f);
    EXPECT_NEAR(half(0).rotation(), -25, 1); // away from the ship
    EXPECT_NEAR(half(1).rotation(), 25, 1);
    EXPECT_NEAR(half(0).opacity(), 127, 2);
    live(*carrier, 0.5f);
    EXPECT_EQ(carrier->entSprite()->scaleY(), 1);
    EXPECT_FALSE(half(0).visible());

    carrier->hit(hitstyle::nothing); // picked up
    EXPECT_EQ(carrier->getState(), entitystates::idle);
    EXPECT_EQ(carrier->getNumTimesDead(), 1);
    EXPECT_FALSE(carrier->entSprite()->visible());
    // Neither value can be negative here, so a sum of 0 shows that the carrier counts neither as
    // points nor as an enemy.
    EXPECT_EQ(game.getScore() + game.getNumberOfEnemies(), 0);

    EXPECT_FALSE(carrier->isLockable());

    fly();
    EXPECT_EQ(areas(collidableareatypes::enemy), 1);
    EXPECT_TRUE(carrier->isLockable());
}

TEST_F(ItemCarrierTest, AnItemThatNobodyPicksLeaves) {
    const struct {
        Vec2 scroll;
        // The way is 232 px times the sideways scroll: 0.8 gives 185.6 to the left, 0.5 the other
        // way gives -116. Vertical scroll adds nothing.
        float way; // to the left within two seconds
    } cases[] = {{{-0.8f, 0}, 185.6f}, {{0.5f, 0}, -116}, {{-0.8f, 1}, 185.6f}, {{0, 0.5f}, 0}, {{0, -0.25f}, 0}};
    for (const auto& each : cases) {
        SCOPED_TRACE(testing::Message() << each.scroll.x << ", " << each.scroll.y);
        // Without scroll the opened carrier has to stand still, which gives a fixed place to
        // measure from.
        game.setStageTimes100PX({});
        fly();
        carrier->isHit(1);
        const Vec2 place = carrier->position();
        live(*carrier, 1);
        EXPECT_EQ(carrier->position(), place);
        game.setStageTimes100PX(each.scroll);
        live(*carrier, 2);
        EXPECT_NEAR(place.x - carrier->position().x, each.way, 10);
        live(*carrier);
        EXPECT_EQ(carrier->getState(), entitystates::idle);
    }
}

TEST_F(ItemCarrierTest, UndestructableOneOpensToTheHeaviestMissilesOnly) {
    carrier->setAsUndestructable();
    fly();
    const Color armour = carrier->getColor();
    EXPECT_EQ(carrier->isHit(1), hitstyle::ineffective);
    // One tick, in which a flash from the hit would show in the colour.
    live(*carrier, tickSeconds);
    EXPECT_EQ(carrier->getColor(), armour);
    // The return value is the same as for no effect, yet the carrier opens.
    EXPECT_EQ(carrier->harmfulFriendlyFire(1000), hitstyle::nothing);
    EXPECT_TRUE(carrier->isOpen());
}

TEST_F(ItemCarrierTest, EndsItsWaveAtTheEndOfItsPathAndForGoodWhenDisabled) {
    fly();
    // The path is 520 px at 0.8 s per 100 px, so 4.16 s, less the 0.25 s that fly() has used.
    EXPECT_NEAR(live(*carrier), 5.2f * 0.8f - 0.25f, 0.1f);
    EXPECT_EQ(carrier->getNumTimesDead(), 1);
    fly();
    carrier->disable();
    carrier->disable();
    EXPECT_EQ(carrier->getState(), entitystates::idle);
    // -1 takes the place of the count and marks the carrier as finished for good. A second
    // disable() leaves it so.
    EXPECT_EQ(carrier->getNumTimesDead(), -1);
    EXPECT_FALSE(carrier->entSprite()->visible());
}

// The main batch lives as long as the program.
TEST_F(ItemCarrierTest, LeavesNothingInTheMainBatch) {
    // The carrier's own sprite is in the batch since its construction and isn't counted among the
    // others.
    const std::size_t others = mainBatch->children().size() - 1;
    fly();
    carrier->isHit(1);
    // Drops the last reference while the carrier is open, so its destructor must also take out
    // what opening has added.
    carrier.reset();
    EXPECT_EQ(mainBatch->children().size(), others);
}

}
