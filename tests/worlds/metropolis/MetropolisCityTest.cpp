// The lights of the city: everybody comes and goes, and its boss comes when it is time.

#include "../SectionTest.h"
#include "MetropolisC_Beginner_CityLights.h"
#include "MetropolisC_TrainTunnel.h"
#include "MetropolisD_CityLights.h"
#include "Metropolis_Train.h"

namespace {

class MetropolisCityTest : public SectionTest {
protected:
    struct Tunnel : MetropolisC_TrainTunnel {
        Tunnel(Metropolis_Train& train, int way) : MetropolisC_TrainTunnel(train) { path = way; }
    };

    // Until the last one comes. The clock stands still as long as the gunship on the way lives.
    void playToTheEnd(LastSection& section, float gunshipSeconds = 0) {
        const BasicEntity& last = *section.getEnemy(section.getNumEnemies() - 1);
        float fought = 0;
        for (float time = 0; time < 300 && last.getState() != entitystates::active; time += tickSeconds) {
            play(tickSeconds, [&](float dt) { section.tick(dt); });
            for (int i = 0; i + 1 < section.getNumEnemies(); i++)
                if (BasicEntity& enemy = *section.getEnemy(i); enemy.getMaximumHealth() >= 50
                                                               && enemy.getState() == entitystates::active
                                                               && (fought += tickSeconds) > gunshipSeconds)
                    enemy.isHit(1000);
        }
        EXPECT_EQ(last.getState(), entitystates::active);
        EXPECT_NEAR(section.getSectionTime(), last.getStartTime(), 0.15f);
        play(5, [&](float dt) { section.tick(dt); }); // an item may come just before
    }

    Metropolis_Train train;
};

TEST_F(MetropolisCityTest, EverybodyComesAndGoesOnBothWays) {
    using enum _typeDifficulty;
    using enum MetropolisC_TrainTunnel::Path;
    foreground->setPosition(0, 320); // where the stage has it
    ship.setPosition({-1000, -180}); // out of everybody's way
    const struct {
        _typeDifficulty difficulty;
        int path, lives;
    } cases[] = {{easy, intoTheTrain, 45},     {easy, alongTheTunnel, 54}, {normal, intoTheTrain, 49},
                 {normal, alongTheTunnel, 58}, {hard, intoTheTrain, 70},   {hard, alongTheTunnel, 82}};
    for (const auto& [difficulty, path, lives] : cases) {
        SCOPED_TRACE(int(difficulty) * 10 + path);
        game.setDifficultyLevel(difficulty);
        Tunnel tunnel(train, path);
        const auto city = enter<MetropolisD_CityLights>(train, tunnel);
        playToTheEnd(*city, 20);
        EXPECT_EQ(livesLived(*city), lives);
        EXPECT_EQ(train.getPhase(), Metropolis_Train::glows);
    }
    game.setDifficultyLevel(beginner);
    const auto city = enter<MetropolisC_Beginner_CityLights>(train);
    playToTheEnd(*city);
    EXPECT_EQ(livesLived(*city), 23);
}

}
