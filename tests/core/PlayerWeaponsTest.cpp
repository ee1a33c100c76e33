#include "CoreTest.h"

#include "PlayerShip.h"

#include <set>

namespace {

class Target : public CollidableArea {
public:
    explicit Target(Vec2 place) {
        isValidForImpact(true);
        isLockable(true);
        setCollisionCenter(place);
        setCollisionSize({20, 20});
    }
    hitstyle isHit(int power) override {
        hits += power;
        return hitstyle::effective;
    }
    int hits = 0;
};

class PlayerWeaponsTest : public CoreTest {
protected:
    PlayerWeaponsTest() { ship.setPosition({240, -180}); }

    // The player holds still, with or without firing.
    void hold(float seconds, bool fire) {
        play(seconds, [&](float dt) {
            for (Target* target : targets)
                target->addImpactArea(collidableareatypes::enemy);
            ship.setInput(directions::none, {}, fire, false);
            ship.tick(dt);
            collisions.checkImpacts(collidableareatypes::playerShot, collidableareatypes::enemy);
        });
    }
    std::vector<Vec2> shots() const { // where they are in the play field
        std::vector<Vec2> places;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == collidableareatypes::playerShot)
                places.push_back(entry.rect.origin() + Vec2{entry.rect.width, entry.rect.height} / 2);
        return places;
    }

    PlayerShip ship{*game.getMainBatchNode()};
    std::vector<Target*> targets;
};

TEST_F(PlayerWeaponsTest, LevelsSetPacePowerAndDirections) {
    PlayerStraightShot straight(*game.getMainBatchNode());
    PlayerRearShot rear(*game.getMainBatchNode());
    PlayerSeekerShot seeker(*game.getMainBatchNode());
    PlayerSpyralShot spiral(*game.getMainBatchNode());
    const struct {
        PlayerWeapon& weapon;
        int level, volleys; // within three seconds
        std::size_t shots;  // in one volley
        float speed;        // of the last of them, px/s
        int power;
    } cases[] = {
        {straight, 1, 15, 1, 500, 3},  {straight, 2, 20, 1, 2000 / 3.0f, 4},
        {straight, 3, 20, 1, 1000, 5}, {rear, 1, 20, 1, 1000, 2},
        {rear, 2, 20, 2, 1250, 2},     {rear, 3, 30, 3, 1250, 2},
        {seeker, 1, 20, 1, 1500, 1},   {seeker, 2, 20, 2, 1500, 1},
        {seeker, 3, 20, 3, 1500, 1},   {spiral, 1, 30, 2, 500, 2},
        {spiral, 2, 30, 3, 500, 2},    {spiral, 3, 30, 4, 500, 2},
    };
    for (const auto& each : cases) {
        each.weapon.setLevel(each.level);
        int volleys = 0;
        play(3, [&](float dt) {
            each.weapon.tick(dt);
            volleys += each.weapon.canFire() && each.weapon.fire({240, -180});
        });
        EXPECT_EQ(volleys, each.volleys);

        each.weapon.killShotsOnscreen();
        each.weapon.fire({240, -180});
        std::vector<Vec2> places;
        play(0.1f, [&](float dt) {
            each.weapon.tick(dt);
            ASSERT_EQ(shots().size(), each.shots);
            places.push_back(shots().back());
            EXPECT_EQ(collisions.impactAreas().back().owner->getPower(), each.power);
        });
        EXPECT_NEAR((places[1] - places[0]).length() / 0.05f, each.speed, 2);
        each.weapon.killShotsOnscreen();
    }
}

TEST_F(PlayerWeaponsTest, RearShotsSlantDownAndUpByTurns) {
    ship.setCurrentWeapon(playerweapontypes::rear);
    ship.isHit(shiphit::powerUp);
    hold(0.55f, true);
    std::set<int> sides;
    for (const Vec2 place : shots()) {
        EXPECT_LT(place.x, 240);
        sides.insert(place.y > 146 ? 1 : place.y < 144 ? -1 : 0);
    }
    EXPECT_EQ(sides, (std::set{-1, 0, 1}));
}

// Shots of a level that a death took away fly on, but touch nothing.
TEST_F(PlayerWeaponsTest, LostLevelsAreHarmless) {
    ship.setCurrentWeapon(playerweapontypes::rear);
    ship.powerUpAllWeapons();
    hold(0.35f, true);
    EXPECT_GE(shots().size(), 6u);
    ship.dieWithStyle(_typeDeath::destroyed);
    const std::size_t flying = shots().size();
    hold(0.05f, false);
    EXPECT_EQ(shots().size(), flying / 3);
}

TEST_F(PlayerWeaponsTest, HomingShotsShareTheirTargets) {
    Target above({60, 250}), below({60, 40});
    targets = {&above, &below};
    ship.setCurrentWeapon(playerweapontypes::seeker);
    for (int level = 1; level < 3; ++level)
        ship.isHit(shiphit::powerUp);
    hold(0.35f, true); // two volleys of three
    EXPECT_GT(above.lockCount(), 0);
    EXPECT_LE(std::abs(above.lockCount() - below.lockCount()), 1);
    hold(1, false);
    EXPECT_EQ(above.hits, 3);
    EXPECT_EQ(below.hits, 3);
    EXPECT_EQ(above.lockCount() + below.lockCount(), 0);
}

TEST_F(PlayerWeaponsTest, SpiralCannonTurnsAndTurnsBack) {
    ship.setCurrentWeapon(playerweapontypes::spiral);
    ship.powerUpAllWeapons();
    const auto cannon = ship.entSprite()->children().back();
    EXPECT_TRUE(cannon->visible());
    hold(1.35f, true); // 1.2 s of it turning, at 2 s for a full turn
    EXPECT_NEAR(cannon->rotation(), -216, 1);
    hold(0.5f, false);
    EXPECT_LT(cannon->rotation(), -90);
    hold(0.5f, false);
    EXPECT_NEAR(cannon->rotation(), 0, 0.01);
    ship.setCurrentWeapon(playerweapontypes::straight);
    EXPECT_FALSE(cannon->visible());
}

}
