// The end of the Water world: the lake, and the jellyfish that lives there.

#include "../SectionTest.h"
#include "WaterA_Battleship.h"
#include "WaterBoss.h"
#include "WaterC_Beginner_Lake.h"
#include "WaterC_Jungle.h"
#include "WaterD_Lake.h"

#include <algorithm>
#include <set>

namespace {

using enum collidableareatypes;
using WaterLakeTest = SectionTest;

// Nearly everybody that the scripts hold has gone when the boss comes, and nobody came
// before the jungle had slid away.
TEST_F(WaterLakeTest, TheBossOfTheLakeComesLast) {
    const Course cases[] = {
        {_typeDifficulty::beginner, 49, 22},
        {_typeDifficulty::easy, 51, 22},
        {_typeDifficulty::normal, 53.5f, 23},
        {_typeDifficulty::hard, 59, 40},
    };
    ship.setPosition({-1000, -180}); // out of everybody's way
    for (const auto& [difficulty, seconds, lives] : cases) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        const WaterA_Battleship fork;
        std::shared_ptr<StageSection> jungle, lake;
        if (difficulty == _typeDifficulty::beginner) {
            lake = enter<WaterC_Beginner_Lake>();
        } else {
            auto river = enter<WaterC_Jungle>(fork);
            lake = enter<WaterD_Lake>(*river);
            jungle = river;
            play(1, [&](float dt) { lake->tick(dt); });
            EXPECT_EQ(lake->getSectionTime(), 0);
            jungle->exit();
        }
        expectBoss(*lake, seconds, lives);
    }
}

class WaterBossTest : public SectionTest {
protected:
    WaterBossTest() {
        batch->setPosition(0, 280);
        layer->addChild(batch);
        boss = std::make_unique<WaterBoss>(*batch, 0);
        boss->setEntTarget(&ship);
        boss->spawn();
    }

    // Hits whatever can be hit, and tells whether anything was hurt.
    bool shoot(int power) {
        std::set<CollidableArea*> bodies;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == enemy && entry.owner->isValidForImpact())
                bodies.insert(entry.owner);
        return std::ranges::count_if(bodies, [&](auto* body) { return body->isHit(power) == hitstyle::effective; }) > 0;
    }

    void live(float seconds) {
        play(seconds, [&](float dt) { boss->tick(dt); });
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("waterenemies.png");
    std::unique_ptr<WaterBoss> boss;
};

TEST_F(WaterBossTest, ItSplitsThenReunitesAndSinks) {
    const int fullLife = boss->getHealth();
    live(7);
    EXPECT_EQ(collisions.impactAreas().size(), 0u); // only its shadow is seen
    live(1.5f);
    EXPECT_FALSE(shoot(1)); // it crackles

    // The large one, down to its last two fifths.
    float time = 0;
    for (; boss->lifeShare() > 0.4f && time < 200; time += tickSeconds) {
        live(tickSeconds);
        shoot(1);
    }
    EXPECT_EQ(boss->getHealth(), fullLife * 2 / 5);
    live(tickSeconds);
    EXPECT_FALSE(shoot(1));

    // The pair. It rests for three seconds and can't be hurt for two and a half.
    live(5);
    int hurt = 0, armoured = 0;
    for (int i = 0; i < 11 / tickSeconds; i++) {
        live(tickSeconds);
        (shoot(0) ? hurt : armoured)++;
    }
    EXPECT_NEAR(hurt * tickSeconds, 6, 0.5);
    EXPECT_EQ(boss->getState(), entitystates::active);
    const int score = game.getScore();
    for (time = 0; boss->getState() == entitystates::active && time < 60; time += tickSeconds) {
        live(tickSeconds);
        shoot(1);
    }
    EXPECT_EQ(boss->getState(), entitystates::dying);
    EXPECT_EQ(game.getEnemiesDown(), 1);
    EXPECT_GT(game.getScore(), score);

    // Nothing harms the ship any more, and nothing hums on.
    for (time = 0; boss->getState() != entitystates::idle && time < 60; time += tickSeconds) {
        live(tickSeconds);
        EXPECT_TRUE(collisions.impactAreas().empty());
    }
    EXPECT_NEAR(time, 6.5, 0.5);
    for (const soundfxtypes loop : {soundfxtypes::waterbosselecwater, soundfxtypes::waterbosslight})
        EXPECT_FALSE(sounds.soundIsPlaying(loop));
}

// It uses all that it has, and never gets lost.
TEST_F(WaterBossTest, ItRushesShootsAndDives) {
    std::set<soundfxtypes> heard;
    for (int i = 0; i < 200 / tickSeconds; i++) {
        ship.setPosition({i / 100 % 2 == 0 ? 60.0f : 420.0f, -180});
        live(tickSeconds);
        for (const auto sound : {soundfxtypes::waterbossrush, soundfxtypes::waterbossmultidirshot,
                                 soundfxtypes::waterbosssershotr, soundfxtypes::waterbosselecblr})
            if (sounds.soundIsPlaying(sound))
                heard.insert(sound);
        if (i > 9 / tickSeconds) {
            EXPECT_GE(boss->position().x, 40);
            EXPECT_LE(boss->position().x, 440);
            EXPECT_LE(boss->position().y, 11);
            EXPECT_GE(boss->position().y, -280);
        }
    }
    EXPECT_EQ(heard.size(), 4u);
}

}
