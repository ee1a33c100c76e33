// The sections of the Planet, each played on its own without anybody who shoots.

#include "../SectionTest.h"
#include "Enemy_ElectricSphere.h"
#include "MetallicSeaHeatDrainer.h"
#include "PlanetA_Clouds.h"
#include "PlanetB_OpposingWinds.h"
#include "PlanetC_RedSpot.h"
#include "PlanetD_MetallicSea.h"
#include "PlanetE_ElectricGalleries.h"
#include "PlanetSky.h"
#include "outline_planetcave.h"

#include <set>

namespace {

class PlanetSectionsTest : public SectionTest {
protected:
    // Spheres come from outside, also where the scenery, in which they fly, moves on. Their rim may show.
    void afterTick(StageSection& section) override {
        for (int i = 0; i < section.getNumEnemies(); i++) {
            const auto* sphere = dynamic_cast<const Enemy_ElectricSphere*>(section.getEnemy(i));
            if (!sphere || sphere->getState() != entitystates::active) {
                flying.erase(i);
            } else if (flying.insert(i).second) {
                EXPECT_FALSE(touchesPlayField(sphere->getCollisionPosition(), {20, 20})) << section.getSectionTime();
            }
        }
    }
    std::set<int> flying;

    std::shared_ptr<PlanetSky> addSky() {
        auto sky = std::make_shared<PlanetSky>();
        layer->addChild(sky);
        return sky;
    }
};

TEST_F(PlanetSectionsTest, EverybodyComesAndGoes) {
    using enum _typeDifficulty;
    const auto sky = addSky();
    expectCourses<PlanetA_Clouds>({{easy, 49.5f, 17}, {normal, 60.7f, 22}, {hard, 67.5f, 24}}, *sky);
    expectCourses<PlanetB_OpposingWinds>({{easy, 44.7f, 20}, {normal, 54, 21}, {hard, 59, 26}}, *sky);
    expectCourses<PlanetC_RedSpot>({{easy, 46.7f, 23}, {normal, 57.7f, 26}, {hard, 59.7f, 33}});
    expectCourses<PlanetD_MetallicSea>({{easy, 167, 36}, {normal, 126.5f, 36}, {hard, 126.5f, 36}});
    expectCourses<PlanetE_ElectricGalleries>({{easy, 44, 17}, {normal, 64, 26}, {hard, 62, 30}});
}

TEST_F(PlanetSectionsTest, TheWindsTakeFloatersToTheLeftThenToTheRight) {
    const auto sky = addSky();
    game.setDifficultyLevel(_typeDifficulty::easy);
    const auto winds = enter<PlanetB_OpposingWinds>(*sky);
    const auto playOn = [&](float seconds) { play(seconds, [&](float dt) { winds->tick(dt); }); };
    const auto expectFloaters = [&](float left, float right) {
        for (int i = 1; i <= 3; i++) {
            EXPECT_EQ(winds->getEnemy(i)->getState(), entitystates::active);
            EXPECT_GT(winds->getEnemy(i)->position().x, left);
            EXPECT_LT(winds->getEnemy(i)->position().x, right);
        }
    };
    playOn(4); // they came down around 400
    expectFloaters(0, 350);
    playOn(4.8f); // and then around 120
    expectFloaters(250, 480);
}

TEST_F(PlanetSectionsTest, TheGalleriesGiveTheShipItsPaceBack) {
    const float pace = ship.getSpeed();
    auto galleries = enter<PlanetE_ElectricGalleries>();
    EXPECT_GT(ship.getSpeed(), 2 * pace); // seconds for its way
    while (galleries->getState() != sectionstates::done && galleries->getSectionTime() < 100)
        play(tickSeconds, [&](float dt) { galleries->tick(dt); });
    EXPECT_EQ(ship.getSpeed(), pace);
}

TEST_F(PlanetSectionsTest, AZoneOfColdFreezesWhoeverIsInside) {
    SpriteBatch batch("planetenemies.png");
    batch.setPosition(0, 320);
    MetallicSeaHeatDrainer zone(batch, 0, 200);
    zone.setPosition({240, -180});
    const auto coolFor = [&](Vec2 place) {
        ship.setPosition(place);
        const float before = ship.getShipTemperature();
        play(1, [&](float dt) {
            zone.tick(dt);
            ship.tick(dt);
        });
        return before - ship.getShipTemperature();
    };
    zone.spawn();
    EXPECT_EQ(coolFor({145, -270}), 0); // it is round
    EXPECT_GT(coolFor({175, -245}), 0.1f);
}

// Inside of the rock it would die again and again, and so it would in the shaft before the pillar, once that closes.
TEST_F(PlanetSectionsTest, AShipLostInTheCaveComesBackInTheOpen) {
    std::vector<outlines::Corner> edge(std::begin(outlines::planetcave::drawnCeiling),
                                       std::end(outlines::planetcave::drawnCeiling));
    edge.insert(edge.end(), std::rbegin(outlines::planetcave::drawnFloor), std::rend(outlines::planetcave::drawnFloor));
    const auto isOpen = [&](float column, float row) {
        bool inside = false;
        for (std::size_t i = 0; i < edge.size(); i++) {
            const auto &one = edge[i], &other = edge[(i + 1) % edge.size()];
            if ((one.row > row) != (other.row > row)
                && column < one.column + (row - one.row) / (other.row - one.row) * (other.column - one.column))
                inside = !inside;
        }
        return inside;
    };

    constexpr float pillar = 170; // its column
    game.setDifficultyLevel(_typeDifficulty::normal);
    const auto section = enter<PlanetD_MetallicSea>();
    const Node& cave = *section->getEnemy(1)->entSprite()->parent();
    while (section->getState() == sectionstates::active && clock < 250) {
        play(tickSeconds, [&](float dt) { section->tick(dt); });
        if (section->getSectionTime() < 15)
            continue;
        ship.respawn();
        const Vec2 place = (ship.getCollisionPosition() - CollidableArea::getCollisionPosition(cave)) / 32;
        ASSERT_TRUE(isOpen(place.x, -place.y)) << section->getSectionTime();
        ASSERT_GT(place.x, section->getSectionTime() > 98.5f ? pillar : 0) << section->getSectionTime();
    }
    EXPECT_NE(section->getState(), sectionstates::active);
}

}
