// Over the mountains, and who flies there.

#include "../SectionTest.h"
#include "Enemy_HeatSource.h"
#include "Enemy_RotatingShield.h"
#include "FireA_Mountains.h"
#include "Fire_CommonBackground.h"

#include <algorithm>
#include <set>

namespace {

class FireMountainsTest : public SectionTest {
protected:
    FireMountainsTest() {
        batch->setPosition(0, 280);
        layer->addChild(batch);
    }

    // A flight to the left, through the middle of the screen.
    void send(Enemy_Basic& enemy, float speed) {
        enemy.setEntTarget(&ship);
        enemy.setSpeed(speed);
        enemy.setStartPosition({300, -140});
        enemy.insertLeg(move(-400, 0));
        enemy.spawn();
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("firecommon.png");
};

// Everybody that the scripts hold comes and goes, and the next section may enter in time.
TEST_F(FireMountainsTest, TheyTakeTheirCourse) {
    Fire_CommonBackground sky;
    expectCourses<FireA_Mountains>({{_typeDifficulty::beginner, 29, 23},
                                    {_typeDifficulty::easy, 49, 26},
                                    {_typeDifficulty::normal, 60, 31},
                                    {_typeDifficulty::hard, 60, 22}},
                                   sky);
}

TEST_F(FireMountainsTest, AShieldHoldsUntilItsLastPieceBreaks) {
    Enemy_RotatingShield gunship(*batch, 0, 6);
    send(gunship, 5);
    const auto tick = [&](float dt) { gunship.tick(dt); };
    play(0.2f, tick);
    std::set<CollidableArea*> pieces;
    for (const ImpactAreaEntry& entry : collisions.impactAreas())
        if (entry.type == collidableareatypes::enemy && entry.owner != &gunship)
            pieces.insert(entry.owner);
    ASSERT_EQ(pieces.size(), 6u);
    for (CollidableArea* piece : pieces) {
        EXPECT_EQ(gunship.isHit(100), hitstyle::ineffective);
        EXPECT_EQ(piece->isHit(1), hitstyle::effective);
        EXPECT_EQ(piece->isHit(1), hitstyle::effective);
        EXPECT_EQ(piece->isHit(1), hitstyle::ineffective);
        play(tickSeconds, tick);
    }
    for (int shot = 0; shot < 4; shot++) {
        EXPECT_EQ(gunship.getState(), entitystates::active);
        EXPECT_EQ(gunship.isHit(1), hitstyle::effective);
    }
    EXPECT_EQ(gunship.getState(), entitystates::dying);
    EXPECT_EQ(game.getEnemiesDown(), 1);
}

// A section ticks it only until it is idle, and shots that nobody ticks hit nothing.
TEST_F(FireMountainsTest, ALostShieldStaysUntilItsLastShotIsGone) {
    Enemy_RotatingShield gunship(*batch, 0, 6);
    send(gunship, 5);
    const auto shots = [&] {
        return std::ranges::count(collisions.impactAreas(), collidableareatypes::enemyShot, &ImpactAreaEntry::type);
    };
    const auto tick = [&](float dt) { gunship.tick(dt); };
    play(2, tick);
    EXPECT_GT(shots(), 0);
    gunship.die();
    for (int ticks = 0; ticks < 100 && gunship.getState() != entitystates::idle; ticks++)
        play(tickSeconds, tick);
    EXPECT_EQ(gunship.getState(), entitystates::idle);
    EXPECT_EQ(shots(), 0);
}

TEST_F(FireMountainsTest, AHeatSourceHeatsTheMoreTheNearer) {
    Enemy_HeatSource fire(*batch, 0, 100);
    send(fire, 100);
    float before = 0;
    for (const float distance : {120, 80, 20}) {
        ship.reset();
        ship.setPosition({300 - distance, -180});
        play(1, [&](float dt) {
            fire.tick(dt);
            ship.tick(dt);
        });
        if (distance > 100)
            EXPECT_EQ(ship.getShipTemperature(), 0);
        else
            EXPECT_GT(ship.getShipTemperature(), before + 0.05f);
        before = ship.getShipTemperature();
        EXPECT_EQ(fire.isHit(100), hitstyle::ineffective);
    }
}

}
