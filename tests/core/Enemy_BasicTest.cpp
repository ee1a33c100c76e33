/*
 * Enemies with one picture are sent along legs, and their way, timing, states, score and sprites
 * are checked. Where only the engine's frames run, the legs move the enemy but it gets no tick;
 * live adds the ticks that make it active and register its impact area. A finished path and a
 * deadly hit both lead through dying to idle, after which the same enemy can be sent again.
 */
#include "EnemyTest.h"

namespace {

constexpr Rect picture{0, 0, 40, 20};

class Enemy_BasicTest : public EnemyTest {
protected:
    std::shared_ptr<Enemy_Basic> make(int health = 1) {
        const auto enemy = std::make_shared<Enemy_Basic>(*batch, 0);
        enemy->insertAnimationFrame(picture);
        enemy->setSpeed(1);
        enemy->setHealth(health);
        enemy->setReward(rewards::enemy);
        return enemy;
    }
};

TEST_F(Enemy_BasicTest, LegsTakeTheirTimeAndWay) {
    const struct {
        Leg leg;
        float seconds;
        Vec2 halfWay;
    } cases[] = {
        {move(-480, 0), 4.8f, {-240, 0}},
        {move(-480, 0).pace(0.5f, 1), 2.4f, {-240, 0}},
        {move(0, 100).pace(2, 1), 1, {0, 50}},
        {move(30, 40).pace(2), 1, {15, 20}},
        {curve(-200, 0).bulge(50), 2.449f, {-100, -37.5f}},
        {curve(100, 100).bulge(50), 2, {76.5f, 23.5f}},
        {curve(0, 200).bulge(40), 2.298f, {30, 100}},
        {curve(0, 200).bulge(-40), 2.298f, {-30, 100}},
        {curve(0, 0).bulge(40), 1.131f, {30, 0}},
        {pause(1.5f), 1.5f, {0, 0}},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.seconds);
        const auto enemy = make();
        send(*enemy, {300, -100}, {each.leg});
        // Without ticks the enemy stays spawned until its leg is over. The two checks of the state
        // lie 0.05 s before and after that end.
        run.play(each.seconds / 2);
        expectNear(enemy->position() - Vec2{300, -100}, each.halfWay, 2);
        run.play(each.seconds / 2 - 0.05f);
        EXPECT_EQ(enemy->getState(), entitystates::spawned);
        run.play(0.1f);
        EXPECT_EQ(enemy->getState(), entitystates::dying);
        expectNear(enemy->position() - Vec2{300, -100}, each.leg.delta);
    }
}

TEST_F(Enemy_BasicTest, LeavesUnscoredAtTheEndOfItsPathAndComesAgain) {
    const auto enemy = make();
    for (int wave = 0; wave < 2; ++wave) {
        // The middle of the play field is 240: an enemy that starts left of it is mirrored, one
        // that starts on it is not.
        send(*enemy, {wave == 0 ? 239.9f : 240.0f, -100}, {move(100, 0), move(0, -100)});
        EXPECT_EQ(enemy->entSprite()->flipX(), wave == 0);
        // The first tick registers no impact area, the second one does.
        live(*enemy, tickSeconds);
        EXPECT_EQ(areas(collidableareatypes::enemy), 0);
        live(*enemy, tickSeconds);
        EXPECT_EQ(areas(collidableareatypes::enemy), 1);
        EXPECT_NEAR(live(*enemy), 2, 0.15f);
        EXPECT_FALSE(enemy->entSprite()->visible());
        EXPECT_EQ(enemy->getNumTimesDead(), wave + 1);
    }
    // A path without legs is over at once and still counts as an enemy that came and left.
    send(*enemy, {300, -100}, {});
    live(*enemy);
    EXPECT_EQ(enemy->getNumTimesDead(), 3);
    EXPECT_EQ(game.getNumberOfEnemies(), 3);
    EXPECT_EQ(game.getEnemiesDown(), 0);
    EXPECT_EQ(game.getScore(), 0);
}

TEST_F(Enemy_BasicTest, FlashesWhenHitAndEndsWithItsReward) {
    const auto enemy = make(3);
    send(*enemy, {300, -100}, {move(-400, 0)});
    live(*enemy, 0.5f);
    for (int hit = 0; hit < 2; ++hit) {
        EXPECT_EQ(enemy->isHit(1), hitstyle::effective);
        EXPECT_EQ(enemy->getColor(), colors::red);
        live(*enemy, tickSeconds);
        EXPECT_EQ(enemy->getColor(), colors::white);
    }
    EXPECT_EQ(enemy->isHit(1), hitstyle::effective);
    EXPECT_EQ(enemy->getColor(), colors::white);
    EXPECT_FALSE(enemy->isValidForImpact());
    EXPECT_EQ(game.getScore(), 15); // NORMAL
    EXPECT_EQ(game.getEnemiesDown(), 1);
    // The enemy gets no tick here; checkEffects alone starts the explosion and its sound.
    play(tickSeconds);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::explosion1));
    EXPECT_NEAR(live(*enemy), 0.55f, 0.06f);
    EXPECT_EQ(enemy->getNumTimesDead(), 1);

    // Whole again for the next wave; another enemy's weapon brings the player nothing.
    send(*enemy, {300, -100}, {move(-400, 0)});
    EXPECT_EQ(enemy->entSprite()->opacity(), 255);
    live(*enemy, 0.5f);
    // Health is back at 3, so 2 leaves 1 and the enemy stays active.
    enemy->harmfulFriendlyFire(2);
    EXPECT_EQ(enemy->getState(), entitystates::active);
    enemy->harmfulFriendlyFire(1);
    EXPECT_EQ(enemy->getState(), entitystates::dying);
    EXPECT_EQ(game.getScore(), 15);
    EXPECT_EQ(game.getEnemiesDown(), 1);
}

TEST_F(Enemy_BasicTest, WreckDriftsOnAndSinks) {
    const struct {
        Leg leg;
        float seconds;
        Vec2 drift;
    } cases[] = {
        {move(200, 200), 1.0f, {35.4f, -60.4f}}, // 2.83 s for the leg
        {move(-200, -200), 1.0f, {-35.4f, -60.4f}},
        {pause(5), 1.0f, {0, -25}},
        {move(200, 200), 0.0f, {0, -25}}, // hit before its clock ran
    };
    for (const auto& each : cases) {
        const auto enemy = make();
        send(*enemy, {200, -100}, {each.leg});
        live(*enemy, each.seconds);
        const Vec2 place = enemy->position();
        enemy->isHit(1);
        run.play(0.5f);
        expectNear(enemy->position() - place, each.drift, 3);
        EXPECT_EQ(enemy->entSprite()->opacity(), 0);
    }
}

TEST_F(Enemy_BasicTest, PicturesGoRound) {
    // This one already has picture 0; with the ten below it has eleven, and x tells them apart.
    const auto enemy = make();
    for (int i = 1; i < 11; ++i)
        enemy->insertAnimationFrame({static_cast<float>(i), 0, 40, 20});
    send(*enemy, {200, -100}, {pause(9)});
    float last = 0;
    for (float time = 0; time < 3; time += tickSeconds) {
        live(*enemy, tickSeconds);
        last = std::max(last, enemy->entSprite()->textureRect().x);
    }
    EXPECT_EQ(last, 9); // the eleventh was one too many
}

TEST_F(Enemy_BasicTest, LeavesNothingInItsBatch) {
    auto enemy = make();
    send(*enemy, {200, -100}, {pause(9)});
    EXPECT_EQ(batch->children().size(), 2u); // with the ship
    enemy.reset();
    EXPECT_EQ(batch->children().size(), 1u);

    enemy = make();
    // The layer holds the batch too, so both references must go before the enemy does at the end
    // of the test.
    batch->removeFromParent();
    batch.reset(); // goes first
}

}
