// The battleship's hull, guns and engines.

#include "Battleship.h"
#include "../SectionTest.h"
#include "outline_battleship.h"

#include <algorithm>

namespace {

using enum collidableareatypes;

class BattleshipTest : public SectionTest {
protected:
    BattleshipTest() {
        batch->setPosition(0, 280);
        layer->addChild(batch);
    }

    void build(_typeDifficulty difficulty, Vec2 place) {
        game.setDifficultyLevel(difficulty);
        hull = std::make_unique<Battleship>(*batch, 0);
        hull->entSprite()->setScale(Battleship::fullScale);
        hull->setPosition(place);
        hull->setValidForImpact(true);
        hull->setEntTarget(&ship);
    }

    void live(float seconds) {
        play(seconds, [&](float dt) { hull->tick(dt); });
    }

    std::vector<Rect> areas(collidableareatypes type) const {
        std::vector<Rect> found;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                found.push_back(entry.rect);
        return found;
    }

    // Whoever owns an area of that type is hit, once.
    void hitAll(collidableareatypes type, int power) {
        std::vector<CollidableArea*> owners;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type && std::ranges::count(owners, entry.owner) == 0)
                owners.push_back(entry.owner);
        for (CollidableArea* owner : owners)
            type == weakPointPart ? owner->weakPointIsHit(power) : owner->isHit(power);
    }

    // Holds the ship against a flat while the hull passes, from one of its ends to the other.
    bool slides(const outlines::Corner& from, const outlines::Corner& to, bool underneath) {
        constexpr float pace = 70, inset = 16; // px of the screen, and of the hull
        const float way = to.column > from.column ? 1 : -1;
        float x = from.column + way * inset;
        ship.reset();
        ship.setPosition({240, underneath ? -210.0f : -150.0f}); // the flat is between these
        while (way * (to.column - x) > inset) {
            x += way * pace / Battleship::fullScale * tickSeconds;
            hull->setPosition({240 - Battleship::fullScale * x, Battleship::fullScale * from.row - 140});
            play(tickSeconds, [&](float dt) {
                hull->tick(dt);
                if (ship.getShipTemperature() > 0)
                    ship.addColdSources(2);
                ship.setInput(underneath ? directions::up : directions::down, {1, 1}, false, false);
                ship.tick(dt);
                for (const auto danger : {slidingWall, enemy, background, weakPointPart})
                    collisions.checkImpacts(playerShip, danger);
                ship.checkResetSlide();
            });
            if (ship.getState() != entitystates::active)
                return false;
        }
        return true;
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("water_a.png");
    std::unique_ptr<Battleship> hull;
};

TEST_F(BattleshipTest, TheShipSlidesAlongAllFlats) {
    build(_typeDifficulty::easy, {});
    hull->dropTunnelCover();
    live(2);
    const auto& corners = outlines::battleship::hull;
    int flats = 0;
    for (std::size_t i = 1; i < std::size(corners); i++) {
        const outlines::Corner &from = corners[i - 1], &to = corners[i];
        if (to.rock == outlines::noRock || from.row != to.row)
            continue;
        flats++;
        EXPECT_TRUE(slides(from, to, to.rock == outlines::above)) << from.column << " to " << to.column;
        EXPECT_TRUE(slides(to, from, to.rock == outlines::above)) << to.column << " to " << from.column;
    }
    EXPECT_EQ(flats, 12);
}

TEST_F(BattleshipTest, GunsWakeInViewAndLeaveWrecks) {
    build(_typeDifficulty::hard, {-1200, 160}); // the keel with its thrusters passes overhead
    live(1);
    EXPECT_TRUE(areas(weakPointPart).empty());
    hull->activateWeaponsBySide(directions::down);
    live(0.2f);
    const auto guns = areas(enemy).size() + areas(weakPointPart).size();
    EXPECT_GT(guns, 3);
    live(2.5f);
    EXPECT_FALSE(areas(enemyShot).empty());
    hull->setPosition({600, 160}); // beside the screen none of them shoots
    live(6);
    EXPECT_TRUE(areas(enemyShot).empty());
    hull->setPosition({-1200, 160});
    live(0.1f);

    const int score = game.getScore();
    hitAll(enemy, 100);
    hitAll(weakPointPart, 100);
    EXPECT_GT(game.getScore(), score);
    live(9);
    EXPECT_TRUE(areas(enemyShot).empty());
    EXPECT_GE(areas(enemy).size() + areas(weakPointPart).size(), guns - 1); // no flames
    hull->deactivateWeaponsBySide(directions::down);
    hull->setPosition({-5000, 160});
    live(0.1f);
    hull->setPosition({-1200, 160});
    live(0.1f);
    EXPECT_TRUE(areas(weakPointPart).empty());
}

TEST_F(BattleshipTest, TwoEnginesBlowAtATimeUntilOneIsLeft) {
    using enum WaterMiniboss::State;
    build(_typeDifficulty::easy, {400, 20});
    WaterMiniboss& engines = hull->getPropulsion();
    const auto jets = [&] {
        live(0.7f);
        return std::ranges::count_if(areas(background), [](const Rect& area) { return area.x < 100; });
    };
    live(0.1f);
    EXPECT_TRUE(areas(weakPointPart).empty()); // nothing hurts them yet
    engines.setBossState(closed);
    live(0.1f);
    EXPECT_EQ(areas(weakPointPart).size(), 3);
    engines.setBossState(flashing);
    EXPECT_EQ(jets(), 0);
    engines.setBossState(firing);
    EXPECT_EQ(jets(), 2);
    engines.setBossState(closed);
    EXPECT_EQ(jets(), 0);

    const int score = game.getScore();
    for (int left = 3; left > 0; left--) {
        EXPECT_EQ(engines.getNumFunctionalPropulsions(), left);
        EXPECT_EQ(engines.getHealth(), 40 * left);
        const auto& entries = collisions.impactAreas();
        const auto target = std::ranges::find_if(entries, [](const ImpactAreaEntry& entry) {
            return entry.type == weakPointPart && entry.owner->getHealth() > 0;
        });
        ASSERT_NE(target, entries.end());
        EXPECT_EQ(target->owner->weakPointIsHit(100), hitstyle::effective);
        live(0.1f);
        engines.setBossState(flashing);
        engines.setBossState(firing);
        EXPECT_EQ(jets(), left - 1); // all that are left
        engines.setBossState(closed);
        live(0.7f);
    }
    EXPECT_EQ(engines.getState(), entitystates::dying);
    EXPECT_GE(game.getScore(), score + 500);
}

}
