// Down in the hollow mountain of the Wasteland.

#include "../../core/EnemyTest.h"
#include "../SectionTest.h"
#include "Enemy_BeamingSphere.h"
#include "Enemy_PulsatingGlobe.h"
#include "WastelandC2_Mountain.h"
#include "WastelandMiniboss2.h"

namespace {

using enum collidableareatypes;
using Sphere = Enemy_BeamingSphere;
using WastelandMountainTest = SectionTest;

class WastelandMountainEnemiesTest : public EnemyTest {
protected:
    PlayerShip player{*game.getMainBatchNode()};
};

// The second one arrives last.
TEST_F(WastelandMountainEnemiesTest, SpheresBeamTogetherAndCanBeHitOnlyThen) {
    auto pack = std::make_shared<Sphere::Pack>();
    Sphere first(*batch, 0, pack), second(*batch, 4, pack), third(*batch, 8, pack);
    const auto live = [&](float seconds) {
        play(seconds, [&](float dt) {
            for (Sphere* sphere : {&first, &second, &third})
                sphere->tick(dt);
        });
    };
    const auto send = [](Sphere& sphere, Vec2 start, const Leg& post) {
        sphere.resetEntity();
        sphere.setStartPosition(start);
        sphere.insertLeg(post);
        sphere.spawn();
    };
    const float fullDrift = (400 + 50) / 100.0f * 2.5f;
    for (int wave = 0; wave < 2; wave++) {
        SCOPED_TRACE(wave);
        send(first, {400, 20}, Sphere::post(400, -100, Sphere::upright));
        send(third, {300, 20}, Sphere::post(300, -100, Sphere::across, Sphere::armoured));
        live(1.5f);
        EXPECT_EQ(first.isHit(1), hitstyle::ineffective);
        live(2);
        EXPECT_EQ(areas(enemyShot), 0);
        send(second, {500, -200}, Sphere::post(400, -200, Sphere::across));
        live(0.75f + 0.3f + 0.8f);
        EXPECT_EQ(areas(enemyShot), 0);
        live(0.4f);
        EXPECT_EQ(areas(enemyShot), 3 * 2 * 2); // two sides, two lines each
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::wastebeamsphere));
        float widest = 0, highest = 0;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.owner != &second && entry.type == enemyShot) {
                widest = std::max(widest, std::abs(entry.rect.width));
                highest = std::max(highest, std::abs(entry.rect.height));
            }
        EXPECT_NEAR(widest, 520, 1);
        EXPECT_NEAR(highest, 520, 1);

        const int score = game.getScore();
        EXPECT_EQ(third.isHit(1), hitstyle::ineffective);
        EXPECT_EQ(first.isHit(9), hitstyle::effective);
        EXPECT_EQ(first.getState(), entitystates::active);
        EXPECT_EQ(first.isHit(1), hitstyle::effective);
        EXPECT_GT(game.getScore(), score);
        live(0.5f);
        EXPECT_EQ(first.getState(), entitystates::idle);
        live(0.6f);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::wastebeamsphere));
        live(fullDrift + 3);
        EXPECT_EQ(third.getNumTimesDead(), wave + 1); // it has drifted out of the screen
        EXPECT_EQ(second.getNumTimesDead(), wave + 1);
    }
}

TEST_F(WastelandMountainEnemiesTest, AGlobeSwellsAndShotsKeepItSmall) {
    Enemy_PulsatingGlobe globe(*batch, 0);
    send(globe, {400, -100}, {pause(20)});
    const auto widest = [&](float seconds) {
        float width = 0;
        for (float time = 0; time < seconds; time += tickSeconds) {
            live(globe, tickSeconds);
            width = std::max(width, globe.getCollisionRect().width);
        }
        return width;
    };
    EXPECT_NEAR(widest(0.4f), 0.8f * 40, 10);
    widest(4);
    EXPECT_NEAR(widest(0.5f), (1.5f + 0.2f) * 40, 1);
    for (int shot = 0; shot < 20; shot++)
        EXPECT_EQ(globe.isHit(5), hitstyle::ineffective);
    EXPECT_LT(widest(0.4f), (0.2f + 0.2f + 0.1f) * 40);
    EXPECT_EQ(globe.getState(), entitystates::active);
}

TEST_F(WastelandMountainEnemiesTest, TheCrawlerChargesEightTimesThenRushes) {
    WastelandMiniboss2 crawler(*batch, 0);
    crawler.setStartPosition({390, -365});
    crawler.spawn();
    const auto playerWhenHitAfter = [&](float seconds) {
        live(crawler, seconds);
        player.tick(seconds);
        player.isHit(shiphit::destroy);
        return player.getState();
    };
    EXPECT_EQ(playerWhenHitAfter(1), entitystates::active); // it is still coming out of the ground
    EXPECT_EQ(crawler.isHit(1), hitstyle::ineffective);
    EXPECT_EQ(playerWhenHitAfter(1.2f), entitystates::dying);
    expectNear(crawler.position(), {390, -40}, 8);
    EXPECT_EQ(crawler.isHit(1), hitstyle::effective);

    int volleys = 0, rushes = 0;
    float farthest = 390;
    bool shooting = false, rushing = false;
    for (int i = 0; i < 25 / tickSeconds; i++) {
        live(crawler, tickSeconds);
        const bool shoots = areas(enemyShot) > 0, rushesNow = sounds.soundIsPlaying(soundfxtypes::wastemini2ant);
        volleys += shoots && !shooting;
        rushes += rushesNow && !rushing;
        EXPECT_FALSE(rushesNow && shoots);
        shooting = shoots, rushing = rushesNow;
        farthest = std::min(farthest, crawler.position().x);
    }
    EXPECT_GE(volleys, 3);
    EXPECT_GE(rushes, 1);
    EXPECT_LT(farthest, 200);
}

// The beginners' crawler leaves the screen by itself; the others wait until they are blown up.
TEST_F(WastelandMountainEnemiesTest, AFallenCrawlerIsGoneInTheEnd) {
    for (const auto difficulty : {_typeDifficulty::beginner, _typeDifficulty::normal}) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        WastelandMiniboss2 crawler(*batch, 0);
        crawler.setStartPosition({390, -365});
        crawler.spawn();
        live(crawler, 3);
        crawler.isHit(1000);
        EXPECT_FALSE(crawler.isReadyToBlow());
        live(crawler, 1.85f);
        EXPECT_TRUE(crawler.isReadyToBlow());
        if (difficulty == _typeDifficulty::normal) {
            EXPECT_NEAR(live(crawler, 5), 5, 0.1);
            crawler.blow();
        }
        EXPECT_LT(live(crawler, 5), 2.5f);
        EXPECT_EQ(crawler.getState(), entitystates::idle);
    }
}

// Everything that the scripts hold comes and goes; the crawler is the last one.
TEST_F(WastelandMountainTest, TheMountainSlidesAwayWhenItsCrawlerHasFallen) {
    const struct {
        _typeDifficulty difficulty;
        float crawlerSeconds;
        int lives;
    } cases[] = {
        {_typeDifficulty::easy, 93.8f, 51}, {_typeDifficulty::normal, 114.8f, 57}, {_typeDifficulty::hard, 119.8f, 64}};
    ship.setPosition({-1000, -180}); // out of everybody's way
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.difficulty));
        game.setDifficultyLevel(expected.difficulty);
        auto mountain = enter<WastelandC2_Mountain>();
        const auto live = [&](float seconds) { play(seconds, [&](float dt) { mountain->tick(dt); }); };
        BasicEntity& crawler = *mountain->getEnemy(mountain->getNumEnemies() - 1);
        live(expected.crawlerSeconds - 0.2f);
        EXPECT_EQ(crawler.getState(), entitystates::idle);
        live(3);
        EXPECT_EQ(crawler.isHit(1000), hitstyle::effective);
        live(1.8f);
        EXPECT_EQ(mountain->getState(), sectionstates::active);
        live(0.5f);
        EXPECT_EQ(mountain->getState(), sectionstates::exiting);
        live(2);
        EXPECT_EQ(mountain->getState(), sectionstates::done);
        EXPECT_EQ(livesLived(*mountain), expected.lives);
    }
}

}
