/*
 * Rocks and debris are dropped along the legs that their own kinds supply, and are followed until
 * they are idle. A rock shrugs off every hit tried here and falls out at the bottom, while debris
 * can be destroyed on its way.
 */
#include "Enemy_FallingObject.h"
#include "EnemyTest.h"

namespace {

using Enemy_FallingObjectTest = EnemyTest;

TEST_F(Enemy_FallingObjectTest, RockFallsThroughAndComesAgain) {
    Enemy_FallingRock rock(*batch, 0);
    for (int fall = 1; fall <= 2; ++fall) {
        batch->setPosition(0, 320.0f - 20 * float(fall)); // wherever its layer lies
        // A new rock needs no reset; one that has fallen does, and its start and leg have to be
        // given again.
        if (fall == 2)
            rock.resetEntity();
        rock.setStartPosition({250, 0});
        rock.insertLeg(Enemy_FallingRock::fall().counterclockwise());
        rock.spawn();
        expectNear(rock.getCollisionPosition(), {250, 300});
        live(rock, 1.25f);
        EXPECT_EQ(areas(collidableareatypes::enemy), 1);
        EXPECT_FALSE(rock.isLockable());
        EXPECT_EQ(rock.isHit(1000), hitstyle::ineffective);
        EXPECT_NEAR(rock.entSprite()->rotation(), -180, 10);
        EXPECT_NEAR(live(rock), 0.85f, 0.06f);
        expectNear(rock.getCollisionPosition(), {250, -40});
        EXPECT_EQ(rock.getNumTimesDead(), fall);
    }
}

TEST_F(Enemy_FallingObjectTest, DebrisCanBeShot) {
    Enemy_FallingDebris debris(*batch, 0);
    debris.setStartPosition({100, 0});
    debris.insertLeg(Enemy_FallingDebris::fall(2, 0.8f).clockwise());
    EXPECT_EQ(debris.entSize(), (Size{44, 48}));
    debris.spawn();
    live(debris, 1.5f);
    const Vec2 place = debris.position();
    EXPECT_EQ(debris.isHit(1), hitstyle::effective);
    EXPECT_NEAR(live(debris), 0.5f, 0.06f);
    // Unlike the wreck of an Enemy_Basic, debris fades where it was hit. No reward was set, so the
    // score stays at 0.
    EXPECT_EQ(debris.position(), place);
    EXPECT_EQ(game.getScore(), 0);
    debris.resetEntity();
    EXPECT_EQ(debris.entSprite()->opacity(), 255);
}

}
