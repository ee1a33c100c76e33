#include "Enemy_FallingObject.h"
#include "EnemyTest.h"

namespace {

using Enemy_FallingObjectTest = EnemyTest;

TEST_F(Enemy_FallingObjectTest, RockFallsThroughAndComesAgain) {
    Enemy_FallingRock rock(*batch, 0);
    rock.config(250, 1, Spin::counterclockwise);
    for (int fall = 1; fall <= 2; ++fall) {
        expectNear(rock.position(), {fall == 1 ? 250.0f : 150.0f, -20});
        rock.spawn();
        live(rock, 1.25f);
        EXPECT_EQ(areas(collidableareatypes::enemy), 1);
        EXPECT_EQ(rock.isHit(1000), hitstyle::ineffective);
        EXPECT_NEAR(rock.entSprite()->rotation(), -180, 10);
        EXPECT_NEAR(live(rock), 0.85f, 0.06f);
        EXPECT_NEAR(rock.position().y, -360, 1);
        EXPECT_EQ(rock.getNumTimesDead(), fall);
        rock.resetFallingRock(150, 1);
    }
}

TEST_F(Enemy_FallingObjectTest, DebrisCanBeShot) {
    Enemy_FallingDebris debris(*batch, 0);
    debris.config(100, 0.8f, 2, Spin::clockwise);
    EXPECT_EQ(debris.entSize(), (Size{44, 48}));
    expectNear(debris.position(), {100, 344});
    debris.spawn();
    live(debris, 1.5f);
    const Vec2 place = debris.position();
    EXPECT_EQ(debris.isHit(1), hitstyle::effective);
    EXPECT_NEAR(live(debris), 0.5f, 0.06f);
    EXPECT_EQ(debris.position(), place);
    EXPECT_EQ(game.getScore(), 0);
    debris.resetFallingDebris(100, 1);
    EXPECT_EQ(debris.entSprite()->opacity(), 255);
}

}
