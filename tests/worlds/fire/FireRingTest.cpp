// Through the ring around the planet, and the boss behind it.

#include "../SectionTest.h"
#include "Enemy_LaserBarrier.h"
#include "Enemy_RingCannon.h"
#include "FireBoss.h"
#include "FireE_ThroughTheRing.h"
#include "Fire_CommonBackground.h"
#include "FloatingRock.h"

#include <algorithm>

namespace {

using enum collidableareatypes;

class FireRingTest : public SectionTest {
protected:
    FireRingTest() {
        batch->setPosition(0, 280);
        layer->addChild(batch);
        ship.setPosition({-1000, -180}); // out of everybody's way
    }

    int areas(collidableareatypes type) const {
        return int(std::ranges::count(collisions.impactAreas(), type, &ImpactAreaEntry::type));
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("fire_e.png");
};

// An arrow head, pointing up: its tip is solid above, and wherever it is turned to.
TEST_F(FireRingTest, RocksAreSolidWhereTheirPictureIs) {
    constexpr Vec2 arrow[] = {{-10, 0}, {0, 40}, {10, 0}};
    const struct {
        float rotation, scale;
        Vec2 tip;
    } cases[] = {{0, 1, {0, 39}}, {90, 1, {39, 0}}, {180, 1, {0, -39}}, {45, 2, {55, 55}}};
    for (const auto& [rotation, scale, tip] : cases) {
        SCOPED_TRACE(rotation);
        auto sprite = batch->addSprite({0, 0, 80, 80});
        sprite->setPosition(240, -140);
        sprite->setRotation(rotation);
        sprite->setScale(scale);
        FloatingRock rock(sprite, {arrow, {}});
        collisions.reset();
        rock.tick();
        const auto solidAt = [&](Vec2 place) {
            return collisions.impactBackground({240 + place.x - 2, 140 + place.y + 2, 4, -4});
        };
        EXPECT_TRUE(solidAt(tip));
        EXPECT_FALSE(solidAt(-tip));
        EXPECT_FALSE(solidAt({tip.y, -tip.x}));

        sprite->setPosition(700, -140);
        collisions.reset();
        rock.tick();
        EXPECT_EQ(areas(background), 0);
    }
}

TEST_F(FireRingTest, BoltsFlyAtTheShipAndShrinkWhereTheyStrike) {
    const Vec2 targets[] = {{240, 20}, {240, 260}, {440, 140}, {40, 140}, {60, 250}}; // below and above it first
    for (const Vec2 target : targets) {
        SCOPED_TRACE(testing::Message() << target.x << ", " << target.y);
        Enemy_RingCannon_Laser bolt(batch->addSprite({0, 0, 20, 8}));
        EXPECT_FALSE(bolt.fire({240, -140}, {240, 140})); // it stands there
        ASSERT_TRUE(bolt.fire({240, -140}, target));
        EXPECT_TRUE(bolt.isGrowing());
        const auto tick = [&](float dt) { bolt.tick(dt); };
        play(0.35f, tick);
        ASSERT_EQ(areas(enemyShot), 1);
        const Rect line = collisions.impactAreas().front().rect;
        const Vec2 way = (target - Vec2{240, 140}) / (target - Vec2{240, 140}).length();
        EXPECT_NEAR(line.width, way.x * 60, 0.1);
        EXPECT_NEAR(line.height, way.y * 60, 0.1);

        const Vec2 tip = line.origin() + Vec2{line.width, line.height};
        bolt.hit(hitstyle::nothing);
        play(0.05f, tick);
        EXPECT_EQ(areas(enemyShot), 0);
        EXPECT_NEAR((bolt.getCollisionPosition() - tip).length(), 0, 0.1);
        play(0.25f, tick);
        EXPECT_FALSE(bolt.isOut());
    }
}

TEST_F(FireRingTest, ABarrierStandsUntilBothProjectorsAreShot) {
    Enemy_LaserBarrier barrier(*batch, 0, 100);
    barrier.setPosition({240, -200});
    barrier.spawn();
    const auto tick = [&](float dt) { barrier.tick(dt); };
    const auto shoot = [&](bool upperOne) {
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == enemy && (entry.rect.y > 150) == upperOne)
                return entry.owner->isHit(1);
        return hitstyle::nothing;
    };
    play(0.1f, tick);
    EXPECT_EQ(shoot(true), hitstyle::effective);
    play(0.5f, tick);
    EXPECT_EQ(shoot(true), hitstyle::ineffective);
    EXPECT_EQ(areas(enemyShot), 1); // the beam
    EXPECT_EQ(game.getEnemiesDown(), 0);

    EXPECT_EQ(shoot(false), hitstyle::effective);
    play(0.1f, tick);
    EXPECT_EQ(areas(enemyShot), 0);
    EXPECT_EQ(game.getEnemiesDown(), 1);
    play(1, tick);
    EXPECT_EQ(barrier.getState(), entitystates::idle);
}

// Its core can be hit only while it is open, and it opens and closes again and again.
TEST_F(FireRingTest, TheBossShowsItsCoreNowAndThen) {
    FireBoss boss(*batch, 0);
    boss.setEntTarget(&ship);
    boss.spawn();
    int openings = 0;
    float openFor = 0;
    play(90, [&](float dt) {
        boss.tick(dt);
        if (areas(weakPointPart) > 0) {
            openFor += dt;
        } else if (openFor > 0) {
            EXPECT_NEAR(openFor, 13, 0.3); // ten seconds and the time to open and close
            openFor = 0;
            openings++;
        }
    });
    EXPECT_GE(openings, 2);
    EXPECT_EQ(boss.isHit(5), hitstyle::ineffective);
    EXPECT_EQ(boss.getHealth(), boss.getMaximumHealth());
}

// Its shell closes in an instant, around whoever is there.
TEST_F(FireRingTest, AShipCaughtInTheBossCanGetAway) {
    FireBoss boss(*batch, 0);
    boss.spawn();
    const auto tick = [&](float dt) { boss.tick(dt); };
    play(2.5f, tick);
    const int core = areas(enemy);
    play(1.3f, tick); // its shell is closed for 0.6 s now
    EXPECT_EQ(areas(enemy), core);
    play(0.4f, tick);
    EXPECT_GT(areas(enemy), core);
}

// It comes to its last level, on which it never stops spinning, only by losing quarter after quarter.
TEST_F(FireRingTest, TheBossGetsWilderWithEveryQuarter) {
    const struct {
        _typeDifficulty difficulty;
        std::vector<int> hits;
        int healthLeft;
        bool endless;
    } cases[] = {
        {_typeDifficulty::easy, {14, 12, 12}, 12, true},   {_typeDifficulty::easy, {13, 12, 12}, 13, false},
        {_typeDifficulty::normal, {15, 15, 15}, 15, true}, {_typeDifficulty::hard, {19, 17, 17}, 17, true},
        {_typeDifficulty::normal, {45}, 15, false}, // one quarter at a time
    };
    for (const auto& [difficulty, hits, healthLeft, endless] : cases) {
        SCOPED_TRACE(testing::Message() << int(difficulty) << ", " << healthLeft << " left");
        game.setDifficultyLevel(difficulty);
        FireBoss boss(*batch, 0);
        boss.spawn();
        for (const int power : hits)
            boss.weakPointIsHit(power);
        EXPECT_EQ(boss.getHealth(), healthLeft);

        const Node& pivot = *boss.entSprite()->children().front();
        float longest = 0, spinning = 0;
        play(60, [&](float dt) {
            boss.tick(dt);
            spinning = pivot.rotation() != 0 ? spinning + dt : 0;
            longest = std::max(longest, spinning);
        });
        EXPECT_EQ(longest > 16, endless) << longest;
    }
}

// Everything that the scripts hold comes and goes; then the boss with its music, its fall, and the way out.
TEST_F(FireRingTest, TheRingTakesItsCourse) {
    const struct {
        _typeDifficulty difficulty;
        float bossComes, themeBegins;
        int lives; // waves, cannons and barriers
    } cases[] = {
        {_typeDifficulty::easy, 42, 45, 10 + 3},
        {_typeDifficulty::normal, 76, 76, 15 + 6},
        {_typeDifficulty::hard, 80, 80, 24 + 6},
    };
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.difficulty));
        game.setDifficultyLevel(expected.difficulty);
        sounds.playMusic(bgmtypes::firestage);
        auto sky = std::make_shared<Fire_CommonBackground>();
        auto section = enter<FireE_ThroughTheRing>(*sky);
        BasicEntity& boss = *section->getEnemy(section->getNumEnemies() - 1);
        const auto playUntil = [&](const std::function<bool()>& done) {
            for (float seconds = 0; seconds < 100 && !done(); seconds += tickSeconds)
                play(tickSeconds, [&](float dt) { section->tick(dt); });
            return section->getSectionTime();
        };
        EXPECT_NEAR(playUntil([&] { return boss.getState() == entitystates::active; }), expected.bossComes, 0.2);
        EXPECT_NEAR(playUntil([&] { return sounds.currentMusic() == bgmtypes::bosstheme; }), expected.themeBegins, 0.3);
        playUntil([&] { return ui->lifeBarIsActive(); });
        EXPECT_EQ(livesLived(*section), expected.lives);

        boss.weakPointIsHit(1000);
        playUntil([&] { return section->bossIsDead(); });
        EXPECT_EQ(sounds.currentMusic(), bgmtypes::stageend);
        EXPECT_FALSE(ship.isValidForImpact());
        game.setStageInOutDuration(5.8f);
        const float leaves = section->getSectionTime();
        section->exit();
        EXPECT_NEAR(playUntil([&] { return section->getState() == sectionstates::done; }) - leaves, 8.3, 0.2);
        ship.isValidForImpact(true);
    }
}

}
