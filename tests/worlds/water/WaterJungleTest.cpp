// The river through the jungle, on each of its ways.

#include "../SectionTest.h"
#include "WaterA_Battleship.h"
#include "WaterB_Beginner_Jungle.h"
#include "WaterC_Jungle.h"

namespace {

using WaterJungleTest = SectionTest;

struct Fork : WaterA_Battleship {
    explicit Fork(int chosen) { path = chosen; }
};

// Everybody that the scripts hold comes and goes, the river ends in time, and the jungle slides away whole.
TEST_F(WaterJungleTest, TheRiverThroughTheJungle) {
    const struct {
        _typeDifficulty difficulty;
        int path;
        float seconds;
        int lives;
    } cases[] = {{_typeDifficulty::beginner, 0, 21.6f, 25},
                 {_typeDifficulty::easy, WaterA_Battleship::overTheSea, 46.2f, 36},
                 {_typeDifficulty::easy, WaterA_Battleship::throughTheClouds, 30, 23},
                 {_typeDifficulty::normal, WaterA_Battleship::overTheSea, 51.2f, 35},
                 {_typeDifficulty::normal, WaterA_Battleship::throughTheClouds, 35, 19},
                 {_typeDifficulty::hard, WaterA_Battleship::overTheSea, 63.1f, 68},
                 {_typeDifficulty::hard, WaterA_Battleship::throughTheClouds, 47, 45}};
    ship.setPosition({-1000, -180}); // out of everybody's way
    for (const auto& [difficulty, path, seconds, lives] : cases) {
        SCOPED_TRACE(int(difficulty) * 10 + path);
        game.setDifficultyLevel(difficulty);
        const Fork fork(path);
        std::shared_ptr<StageSection> jungle;
        if (difficulty == _typeDifficulty::beginner)
            jungle = enter<WaterB_Beginner_Jungle>();
        else
            jungle = enter<WaterC_Jungle>(fork);
        EXPECT_NEAR(playUntil(sectionstates::exiting, *jungle), seconds, 0.2);
        const float slides = playUntil(sectionstates::done, *jungle);
        EXPECT_GT(slides, 10);
        EXPECT_LT(slides, 19);
        EXPECT_EQ(livesLived(*jungle), lives);
    }
}

}
