// The enemies of the Metropolis that come for their guns and mines.

#include "../../core/EnemyTest.h"
#include "Enemy_ProximityMines.h"
#include "Enemy_RotatingCannon.h"
#include "Enemy_SimpleDrone.h"

namespace {

using enum collidableareatypes;

class MetropolisGunnersTest : public EnemyTest {
protected:
    struct Ship : BasicEntity {
        explicit Ship(SpriteBatch& batch) {
            sprite = batch.addSprite({0, 0, 60, 30});
            setCollisionSize({40, 20});
        }
        void setPosition(Vec2 position) override {
            BasicEntity::setPosition(position);
            setCollisionCenter(getCollisionPosition());
        }
    };

    void SetUp() override {
        EnemyTest::SetUp();
        ship = std::make_unique<Ship>(*batch);
    }

    std::vector<Vec2> placesOf(collidableareatypes type) const {
        std::vector<Vec2> places;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                places.push_back({entry.rect.x + entry.rect.width / 2, entry.rect.y + entry.rect.height / 2});
        return places;
    }

    std::unique_ptr<Ship> ship;
};

TEST_F(MetropolisGunnersTest, ADroneFiresBurstsAtTheShip) {
    Enemy_SimpleDrone drone(*batch, 0);
    drone.setEntTarget(ship.get());
    ship->setPosition({100, -200});
    for (int wave = 0; wave < 2; wave++) {
        send(drone, {300, -100}, {pause(1), pause(60).fire()});
        live(drone, 0.9f);
        EXPECT_EQ(areas(enemyShot), 0);
        live(drone, 1);
        const std::vector<Vec2> burst = placesOf(enemyShot);
        ASSERT_EQ(burst.size(), 3u);
        const Vec2 way = burst.front() - Vec2{300, 180};
        EXPECT_NEAR(way.x / way.y, 2, 0.01f);
        live(drone, 2.4f);
        EXPECT_EQ(areas(enemyShot), 0); // the break
        live(drone, 1.1f);
        EXPECT_EQ(areas(enemyShot), 3);
        drone.isHit(9);
        live(drone);
    }
}

TEST_F(MetropolisGunnersTest, ATurretSweepsAheadOfItsPlatformAndFiresAlongItsBarrel) {
    Enemy_RotatingCannon cannon(*batch, 0);
    const Node& turret = *cannon.entSprite()->children().front();
    struct Case {
        float x;
        void (*aim)(Enemy&);
        bool turned; // away from the middle of the screen
        float first, second;
    };
    const Case cases[] = {{300, aimHigh, false, 225, 135},
                          {300, aimLow, false, 135, 225},
                          {150, aimHigh, false, 45, 315},
                          {150, aimLow, false, 315, 45},
                          {150, aimHigh, true, 225, 135}};
    const auto angle = [&] { return std::remainder(-turret.rotation(), 360.0f); };
    const auto expectAim = [&](float degrees) { EXPECT_NEAR(std::remainder(angle() - degrees, 360.0f), 0, 5); };
    for (const Case& each : cases) {
        if (cannon.getNumTimesDead() > 0)
            cannon.resetEntity();
        cannon.setStartPosition({each.x, -150});
        each.aim(cannon);
        if (each.turned)
            cannon.entSprite()->setFlipX(false);
        cannon.insertLeg(pause(0.5f));
        cannon.insertLeg(pause(60).fire());
        cannon.spawn();
        live(cannon, 0.5f);
        expectAim(each.first);
        EXPECT_EQ(areas(enemyShot), 0);
        live(cannon, 0.05f);
        const Vec2 shot = placesOf(enemyShot).at(0) - CollidableArea::getCollisionPosition(turret);
        EXPECT_NEAR(std::remainder(angleOf(shot) - each.first, 360.0f), 0, 5);
        live(cannon, 0.5f);
        expectAim((each.first + each.second) / 2 + (std::abs(each.first - each.second) > 180 ? 180.0f : 0.0f));
        live(cannon, 0.5f);
        expectAim(each.second);
        cannon.isHit(99);
        live(cannon);
    }
}

TEST_F(MetropolisGunnersTest, AMineBlowsUpSoonAfterTheShipCameNear) {
    Enemy_ProximityMines layer(*batch, 0);
    layer.setEntTarget(ship.get());
    ship->setPosition({100, -20});
    send(layer, {350, -150}, {pause(2.6f).fire(), pause(0.2f)});
    live(layer, 8);
    ASSERT_EQ(areas(destructibleShot), 1); // it outlives the layer, which has to wait for it
    EXPECT_EQ(layer.getNumTimesDead(), 0);
    const Vec2 mine = placesOf(destructibleShot).front();
    EXPECT_EQ(collisions.impactAreas().front().owner->isHit(99), hitstyle::ineffective);

    ship->setPosition({mine.x - 50, mine.y - 280 + 40});
    live(layer, 1);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::metproxminesmineact));
    ship->setPosition({400, -20});
    live(layer, 0.4f);
    const ImpactAreaEntry blast = collisions.impactAreas().at(0);
    EXPECT_EQ(blast.rect.size(), (Size{80, -80}));
    EXPECT_NEAR(placesOf(destructibleShot).front().y, mine.y, 0.1f);
    live(layer, 0.5f);
    EXPECT_EQ(layer.getNumTimesDead(), 1);

    layer.resetEntity();
    send(layer, {90, -150}, {pause(3).fire()}); // too far to the left
    live(layer, 2.9f);
    EXPECT_EQ(areas(destructibleShot), 0);
}

}
