// The sections of the Ice world, alone: everybody comes and goes, and each one ends.

#include "../SectionTest.h"
#include "IceA_Beginner_Hills.h"
#include "IceA_Hills.h"
#include "IceB2_Underwater.h"
#include "IceB_Beginner_IceCave.h"
#include "IceC2_CryoBase.h"
#include "IceMiniboss.h"

namespace {

class IceSectionsTest : public SectionTest {};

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
        playUntil(sectionstates::done, *hills, [&] {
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
    EXPECT_NEAR(playUntil(sectionstates::done, *hills), 45.5f, 0.3f);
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
        EXPECT_NEAR(playUntil(sectionstates::done, *water), seconds, 0.4f);
        EXPECT_EQ(livesLived(*water), lives);
        EXPECT_TRUE(foreground->children().empty());
    }
}

// Ceiling and floor kill once the gate has passed, in the base until walls with holes follow.
TEST_F(IceSectionsTest, CavesAreSolidAboveAndBelow) {
    const auto touchesRock = [&](float y) { return collisions.impactBackground({240, y, 1, -1}); };
    const struct {
        _typeDifficulty difficulty;
        int lives;
        float gate, solid, seconds;
    } cases[] = {{_typeDifficulty::beginner, 22, 3.1f, 43.5f, 46.7f},
                 {_typeDifficulty::easy, 49, 4.4f, 40, 73},
                 {_typeDifficulty::normal, 59, 3.1f, 54, 106},
                 {_typeDifficulty::hard, 69, 3.1f, 54, 106}};
    for (const auto& [difficulty, lives, gate, solid, seconds] : cases) {
        SCOPED_TRACE(testing::Message() << "difficulty " << int(difficulty));
        game.setDifficultyLevel(difficulty);
        std::shared_ptr<StageSection> cave;
        if (difficulty == _typeDifficulty::beginner)
            cave = enter<IceB_Beginner_IceCave>();
        else
            cave = enter<IceC2_CryoBase>();
        float from = 0, time = 0, touched = 0;
        const float length = playUntil(sectionstates::done, *cave, [&, solid = solid] {
            time += tickSeconds;
            if (!touchesRock(240) || !touchesRock(40) || time > solid + 3)
                return;
            from = from == 0 ? time : from;
            touched += tickSeconds;
        });
        EXPECT_NEAR(from, gate, 0.15f);
        EXPECT_NEAR(touched, solid, 1.5f);
        EXPECT_NEAR(length, seconds, 1);
        EXPECT_EQ(livesLived(*cave), lives);
        EXPECT_TRUE(foreground->children().empty());
    }
}

}
