// The hull with three cannons, and its wreck.

#include "IceMiniboss.h"
#include "../../core/EnemyTest.h"
#include "Enemy_DestroyedIceMiniboss.h"

namespace {

using enum collidableareatypes;

class IceMinibossTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        ship->setPosition({60, -60});
    }
};

TEST_F(IceMinibossTest, LosesOneCannonAfterAnotherWhileTheyFire) {
    IceMiniboss miniboss(*batch, 0);
    miniboss.setEntTarget(ship.get());
    miniboss.spawn();
    live(miniboss, 2);
    EXPECT_EQ(areas(enemy), 0); // it rams nobody from behind
    live(miniboss, 0.5f);
    EXPECT_EQ(areas(enemy), 1);
    EXPECT_EQ(areas(slidingWall), 1);
    EXPECT_FALSE(miniboss.isLockable());
    const int score = game.getScore();
    const auto fightUntil = [&](int left) {
        float fired = 0;
        for (int i = 0; i < 2000 && miniboss.getHealth() > left; i++) {
            live(miniboss, tickSeconds);
            EXPECT_EQ(miniboss.isLockable(), areas(weakPointPart) == 1);
            if (areas(weakPointPart) == 0)
                continue;
            fired += tickSeconds;
            if (fired > 6) // long enough to see what it has
                miniboss.weakPointIsHit(7);
        }
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::iceminilight));
    };
    EXPECT_EQ(miniboss.isHit(100), hitstyle::ineffective);
    EXPECT_EQ(miniboss.getHealth(), 90);
    fightUntil(60);
    fightUntil(30);
    EXPECT_EQ(game.getScore(), score);
    fightUntil(0);
    const int reward = game.getScore() - score;
    EXPECT_GE(reward, 500);
    miniboss.weakPointIsHit(7); // another shot at the same time
    live(miniboss, 1.9f);
    EXPECT_EQ(miniboss.getState(), entitystates::active);
    EXPECT_EQ(areas(weakPointPart), 0);
    EXPECT_NEAR(live(miniboss), 4.4f, 0.2f);
    EXPECT_LT(miniboss.position().y, -400);
    EXPECT_EQ(game.getScore(), score + reward);
}

// A bolt to each side and one up; they go when the cannon does.
TEST_F(IceMinibossTest, LightningReachesOutAndShrinksBack) {
    auto hull = batch->addSprite({});
    hull->setPosition(240, -220);
    IceMiniboss_TripleLightning lightning(*hull, 0);
    const auto reach = [&](float seconds) {
        Rect box{1000, 1000, -1000, -1000}; // left, bottom, right, top
        play(seconds, [&](float dt) {
            lightning.tick(dt);
            lightning.addImpactAreas(*ship);
        });
        for (const auto& [owner, type, line, shape] : collisions.impactAreas())
            for (const Vec2 end : {line.origin(), line.origin() + Vec2{line.width, line.height}})
                box = {std::min(box.x, end.x), std::min(box.y, end.y), std::max(box.width, end.x),
                       std::max(box.height, end.y)};
        return box;
    };
    lightning.turnOn({0, 30});
    const Rect growing = reach(0.1f), whole = reach(1);
    EXPECT_NEAR(growing.width - growing.x, 250, 1);
    EXPECT_NEAR(whole.width - whole.x, 960, 1);
    EXPECT_NEAR(whole.height, 60 + 30 + 200, 1);
    lightning.turnOff();
    EXPECT_LT(reach(0.2f).width, whole.width);
    reach(0.3f);
    EXPECT_EQ(areas(enemyShot), 0);
}

TEST_F(IceMinibossTest, TheWreckFiresForSomeSecondsWhileItSinks) {
    Enemy_DestroyedIceMiniboss wreck(*batch, 0);
    wreck.setEntTarget(ship.get());
    wreck.setPosition({130, 0});
    wreck.spawn();
    const int score = game.getScore();
    live(wreck, 2.9f);
    EXPECT_EQ(areas(enemyShot), 0);
    live(wreck, 0.3f);
    EXPECT_EQ(areas(enemyShot), 6);
    EXPECT_EQ(areas(enemy), 5);
    EXPECT_EQ(wreck.isHit(100), hitstyle::ineffective);
    live(wreck, 7);
    EXPECT_EQ(areas(enemyShot), 0);
    EXPECT_NEAR(live(wreck), 13.7f - 10.2f, 0.2f);
    expectNear(wreck.position(), {-90, -400}, 1);
    EXPECT_EQ(game.getScore(), score);
}

TEST_F(IceMinibossTest, TheWreckIsSeenBeforeItKills) {
    Enemy_DestroyedIceMiniboss wreck(*batch, 0);
    wreck.setPosition({130, -270}); // its tip looks out at the bottom
    wreck.spawn();
    live(wreck, 0.1f);
    EXPECT_EQ(areas(enemy), 0);
}

}
