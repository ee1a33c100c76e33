// The giant volcano, outside and inside, and what sits on its rock.

#include "../../core/EnemyTest.h"
#include "../SectionTest.h"
#include "Enemy_CryoCannon.h"
#include "Enemy_StaticIceSpike.h"
#include "IceB1_Cryovolcanoes.h"
#include "IceC1_InsideVolcano.h"

namespace {

using enum collidableareatypes;
using enum _typeDifficulty;

class IceVolcanoTest : public SectionTest {
protected:
    // At which heights a ship can be that stays so far from the left edge, if it was at one of those a tick before.
    std::vector<bool> flyOn(const std::vector<bool>& before, float x) const {
        constexpr int way = 16; // px up or down in a tick
        std::vector<bool> now(before.size());
        for (int y = 17; y < 264; y++) {
            const auto from = before.begin() + y;
            now[std::size_t(y)] = std::find(from - way, from + way, true) != from + way
                                  && !collisions.impactBackground({x, float(y) + 11, 54, -22});
        }
        return now;
    }

    // Plays a section to its end; returns how long it took until the next one could enter. On its whole way there is a
    // place for the ship.
    template <class Section>
    float pass(_typeDifficulty difficulty, int lives, float x) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        auto section = enter<Section>();
        std::vector<bool> reached(280, true);
        const auto fly = [&] { reached = flyOn(reached, x); };
        const float seconds = playUntil(sectionstates::exiting, *section, fly);
        playUntil(sectionstates::done, *section, fly);
        EXPECT_EQ(livesLived(*section), lives);
        EXPECT_TRUE(std::ranges::count(reached, true));
        section->removeFromParent();
        return seconds;
    }
};

TEST_F(IceVolcanoTest, EverybodyOutsideComesAndGoes) {
    EXPECT_NEAR(pass<IceB1_Cryovolcanoes>(easy, 24, 12), 64.5, 0.3);
    EXPECT_NEAR(pass<IceB1_Cryovolcanoes>(normal, 28, 12), 72.5, 0.3);
    EXPECT_NEAR(pass<IceB1_Cryovolcanoes>(hard, 41, 12), 83.5, 0.3);
}

TEST_F(IceVolcanoTest, NobodyCanHideDeepInTheMountain) {
    game.setDifficultyLevel(easy);
    auto mountain = enter<IceB1_Cryovolcanoes>();
    play(35, [&](float dt) { mountain->tick(dt); });
    for (int second = 35; second < 55; second++) { // it rises past the right edge of the screen
        play(1, [&](float dt) { mountain->tick(dt); });
        for (float y = 30; y < 270; y += 10)
            EXPECT_TRUE(collisions.impactBackground({426, y, 54, -22})) << second << ": " << y;
    }
}

TEST_F(IceVolcanoTest, EverybodyInsideComesAndGoes) {
    EXPECT_NEAR(pass<IceC1_InsideVolcano>(easy, 21, 400), 43.4, 0.3);
    EXPECT_NEAR(pass<IceC1_InsideVolcano>(normal, 20, 400), 43.4, 0.3);
    EXPECT_NEAR(pass<IceC1_InsideVolcano>(hard, 24, 400), 38.4, 0.3);
}

class IceRockTest : public EnemyTest {
protected:
    // From the middle of the play field.
    Vec2 wayOfNearestShot() const {
        Vec2 way{1000, 0};
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (const Vec2 centre{entry.rect.x + entry.rect.width / 2, entry.rect.y + entry.rect.height / 2};
                entry.type == enemyShot && (centre - Vec2{240, 140}).length() < way.length())
                way = centre - Vec2{240, 140};
        return way;
    }
};

TEST_F(IceRockTest, ACannonFiresInBurstsAndLeavesAWreck) {
    const struct {
        int ways;
        float outermost;
    } cases[] = {{1, 0}, {2, 55}, {3, 70}};
    for (const auto& [ways, outermost] : cases) {
        SCOPED_TRACE(ways);
        Enemy_CryoCannon cannon(*batch, 0, ways);
        cannon.setPosition({240, -140});
        cannon.setCannonRotation(90); // it fires to the left
        cannon.spawn();
        std::vector<float> volleys;
        for (float time = 0; time < 6.5f; time += tickSeconds) {
            live(cannon, tickSeconds);
            if (wayOfNearestShot().length() < 5)
                volleys.push_back(time);
        }
        ASSERT_EQ(volleys.size(), 5u);
        EXPECT_NEAR(volleys[1] - volleys[0], 1, 0.06);
        EXPECT_NEAR(volleys[3] - volleys[2], 2, 0.06);
        EXPECT_NEAR(std::abs(angleOf(-wayOfNearestShot())), outermost, 5);

        for (int hits = 0; hits < 3; hits++) {
            EXPECT_TRUE(cannon.isValidForImpact());
            cannon.isHit(1);
        }
        EXPECT_FALSE(cannon.isValidForImpact());
        live(cannon, 5);
        EXPECT_TRUE(cannon.entSprite()->visible());
        cannon.setPosition({-40, -140});
        live(cannon, 2);
        EXPECT_EQ(cannon.getState(), entitystates::idle);
    }
    EXPECT_EQ(game.getEnemiesDown(), 3);
}

TEST_F(IceRockTest, AnIcicleStandsInTheWayUntilItHasLeft) {
    Enemy_StaticIceSpike spike(*batch, 0);
    spike.config(90, 1);
    spike.setPosition({200, -281});
    EXPECT_FALSE(spike.isOnscreen());
    spike.setPosition({200, -240});
    EXPECT_TRUE(spike.isOnscreen());
    spike.spawn();
    live(spike, 1);
    EXPECT_EQ(areas(enemy), 0);
    live(spike, 2);
    ASSERT_EQ(areas(enemy), 2);
    const Rect edge = collisions.impactAreas()[0].rect;
    EXPECT_NEAR(edge.y + edge.height, 40 + 150, 0.1);
    EXPECT_EQ(spike.isHit(100), hitstyle::ineffective);
    spike.setPosition({200, -400}); // only its tip is still seen
    live(spike, 1);
    EXPECT_EQ(areas(enemy), 2);
    spike.setPosition({200, -440});
    live(spike, 1);
    EXPECT_EQ(spike.getState(), entitystates::idle);
}

}
