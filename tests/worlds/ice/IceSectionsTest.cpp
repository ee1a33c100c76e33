// The sections of the Ice world, alone: everybody comes and goes, and each one ends.

#include "../SectionTest.h"
#include "IceA_Beginner_Hills.h"
#include "IceA_Hills.h"
#include "IceB2_Underwater.h"
#include "IceMiniboss.h"

namespace {

class IceSectionsTest : public SectionTest {
protected:
    // Until it is over; its length in seconds.
    float play(StageSection& section, const std::function<void()>& everyTick = {}) {
        float seconds = 0;
        for (; seconds < 250 && section.getState() != sectionstates::done; seconds += tickSeconds)
            SectionTest::play(tickSeconds, [&](float dt) {
                section.tick(dt);
                if (everyTick)
                    everyTick();
            });
        EXPECT_EQ(section.getState(), sectionstates::done);
        return seconds;
    }
};

TEST_F(IceSectionsTest, HillsForkBehindTheMiniboss) {
    const struct {
        _typeDifficulty difficulty;
        int path, lives;
    } cases[] = {
        {_typeDifficulty::easy, 1, 25},   {_typeDifficulty::easy, 2, 25}, {_typeDifficulty::normal, 1, 31},
        {_typeDifficulty::normal, 2, 31}, {_typeDifficulty::hard, 1, 31}, {_typeDifficulty::hard, 2, 31},
    };
    for (const auto& [difficulty, path, lives] : cases) {
        SCOPED_TRACE(testing::Message() << "difficulty " << int(difficulty) << ", path " << path);
        game.setDifficultyLevel(difficulty);
        ship.setPosition({path == 1 ? 300.0f : 470.0f, path == 1 ? -280.0f : -160.0f});
        auto hills = enter<IceA_Hills>();
        auto& miniboss = dynamic_cast<IceMiniboss&>(*hills->getEnemy(hills->getNumEnemies() - 1));
        float frozenAt = 0;
        play(*hills, [&] {
            if (miniboss.getState() != entitystates::active)
                return;
            EXPECT_EQ(hills->getPath(), 0);
            if (frozenAt > 0) {
                EXPECT_EQ(hills->getSectionTime(), frozenAt);
            }
            frozenAt = hills->getSectionTime();
            miniboss.weakPointIsHit(1000);
        });
        EXPECT_EQ(hills->getPath(), path);
        EXPECT_EQ(livesLived(*hills), lives);
    }
}

TEST_F(IceSectionsTest, BeginnersCrossTheHills) {
    game.setDifficultyLevel(_typeDifficulty::beginner);
    auto hills = enter<IceA_Beginner_Hills>();
    EXPECT_NEAR(play(*hills), 45.5f, 0.3f);
    EXPECT_EQ(livesLived(*hills), 21);
}

// Two shoals, the wreck, and all others.
TEST_F(IceSectionsTest, EverybodySwimsByUnderTheIce) {
    const struct {
        _typeDifficulty difficulty;
        int lives;
        float seconds;
    } cases[] = {{_typeDifficulty::easy, 34 + 30 + 9, 53.6f},
                 {_typeDifficulty::normal, 34 + 34 + 12, 61.6f},
                 {_typeDifficulty::hard, 34 + 34 + 15, 64.6f}};
    for (const auto& [difficulty, lives, seconds] : cases) {
        SCOPED_TRACE(testing::Message() << "difficulty " << int(difficulty));
        game.setDifficultyLevel(difficulty);
        auto water = enter<IceB2_Underwater>();
        EXPECT_NEAR(play(*water), seconds, 0.4f);
        EXPECT_EQ(livesLived(*water), lives);
        EXPECT_TRUE(foreground->children().empty());
    }
}

}
