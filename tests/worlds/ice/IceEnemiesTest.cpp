// The fliers that come in most sections of the Ice world.

#include "../../core/EnemyTest.h"
#include "Enemy_3WayShot.h"
#include "Enemy_ArticulatedGuns.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSword.h"

namespace {

using enum collidableareatypes;

class IceEnemiesTest : public EnemyTest {
protected:
    using EnemyTest::EnemyTest;

    void SetUp() override {
        EnemyTest::SetUp();
        ship->setPosition({100, -250});
    }
};

class WideIceEnemiesTest : public IceEnemiesTest {
protected:
    WideIceEnemiesTest() : IceEnemiesTest(1138, 640) {}
};

// On a wide screen, too, its hull lies where it is seen.
TEST_F(WideIceEnemiesTest, AShipIsTouchedWhereItsHullIs) {
    Enemy_IceShip fighter(*batch, 0);
    const float share = 1 / game.scaleXFactor();
    for (const float x : {100.0f, 400.0f}) {
        const float ahead = x < 240 ? 6 : -6;
        send(fighter, {x, -100}, {pause(1)});
        live(fighter, 0.3f);
        const Rect hull = all(enemy).at(0).rect;
        expectNear({hull.x + hull.width / 2, hull.y + hull.height / 2}, {x + ahead * share, 184});
        expectNear({hull.width, hull.height}, {40 * share, -20});
        live(fighter);
    }
}

TEST_F(IceEnemiesTest, ShipAndScrewShoot) {
    Enemy_IceShip fighter(*batch, 0);
    fighter.setEntTarget(ship.get());
    send(fighter, {400, -100}, {pause(2).fire()});
    live(fighter, 1.5f);
    ASSERT_EQ(areas(enemyShot), 1);
    const Rect aimed = all(enemyShot)[0].rect;
    EXPECT_NEAR((400 - aimed.x - aimed.width / 2) / (180 - aimed.y - aimed.height / 2), 2, 0.05f);
    live(fighter);

    for (const float x : {-10.0f, 490.0f}) {
        Enemy_IceScrew screw(*batch, 20);
        const float ahead = x < 240 ? 1 : -1;
        send(screw, {x, -100}, {move(ahead * 200, 0).fire()});
        live(screw, 1.2f);
        ASSERT_EQ(areas(enemyShot), 1);
        EXPECT_GT(ahead * (all(enemyShot)[0].rect.x - screw.position().x), 20);
    }
}

TEST_F(IceEnemiesTest, ASwordLosesItsBlades) {
    Enemy_IceSword sword(*batch, 0);
    for (int wave = 1; wave <= 2; wave++) {
        send(sword, {240, -140}, {move(-100, 0).clockwise()});
        live(sword, 0.2f);
        EXPECT_EQ(areas(enemy), 3);
        EXPECT_LT(std::abs(all(enemy)[1].rect.width), 30); // it begins upright each time
        sword.isHit(3);
        live(sword, 0.7f);
        const auto blades = all(enemy);
        ASSERT_EQ(blades.size(), 2u);
        EXPECT_GT(std::abs(blades[0].rect.y - blades[1].rect.y), 200);
        live(sword);
        EXPECT_EQ(game.getEnemiesDown(), wave);
    }
}

TEST_F(IceEnemiesTest, AShooterFiresWhereItWasTold) {
    const auto firstWave = &Enemy_3WayShot::firstShotWave;
    const auto secondWave = &Enemy_3WayShot::secondShotWave;
    const auto widthOf = [](const ImpactAreaEntry& entry) { return entry.rect.width; };
    struct Case {
        float start;
        std::vector<Leg> waves;
        std::vector<float> firedAt; // where each triple shot leaves
        std::vector<bool> toTheRight;
        float exit;
    };
    const Case cases[] = {
        {510, {firstWave(350, 2, 0.4f, 0)}, {350, 300}, {false, false}, -40},
        {-30, {firstWave(130, 1, 0.5f, 0)}, {130}, {true}, 520},
        {510, {firstWave(400, 3, 0.2f, 1)}, {400, 400, 400}, {false, false, false}, -40},
        {510, {firstWave(400, 1, 0.2f, 1), secondWave(200, 2, 0.2f)}, {400, 100, 75}, {false, true, true}, -40},
        {510,
         {firstWave(350, 3, 0.5f, 0), secondWave(150, 3, 0.2f)},
         {350, 287, 225, 50, 25, 0},
         {false, false, false, true, true, true},
         -40},
    };
    Enemy_3WayShot shooter(*batch, 0);
    for (const Case& each : cases) {
        if (shooter.getNumTimesDead() > 0)
            shooter.resetEntity();
        shooter.setStartPosition({each.start, -100});
        for (const Leg& wave : each.waves)
            shooter.insertLeg(wave);
        shooter.spawn();
        std::vector<float> firedAt;
        std::vector<bool> toTheRight;
        float last = 0;
        for (int shots = 0; shooter.getState() != entitystates::idle; shots = areas(enemyShot)) {
            live(shooter, tickSeconds);
            if (shooter.getState() == entitystates::active)
                last = shooter.position().x;
            if (areas(enemyShot) > shots) {
                const Rect shot = std::ranges::min(all(enemyShot), {}, widthOf).rect; // they grow
                firedAt.push_back(shooter.position().x);
                toTheRight.push_back(shot.x + shot.width / 2 > shooter.position().x);
            }
        }
        ASSERT_EQ(firedAt.size(), each.firedAt.size());
        for (std::size_t i = 0; i < firedAt.size(); i++)
            EXPECT_NEAR(firedAt[i], each.firedAt[i], 10) << i;
        EXPECT_EQ(toTheRight, each.toTheRight);
        EXPECT_NEAR(last, each.exit, 10);
    }
}

TEST_F(IceEnemiesTest, GunsObeyTheirOrders) {
    constexpr auto& aim = Enemy_ArticulatedGuns::aim;
    constexpr auto beamOf = [](const std::vector<ImpactAreaEntry>& armour) {
        return std::ranges::find(armour, impactarea::line, &ImpactAreaEntry::shape)->rect;
    };
    for (const float x : {100.0f, 400.0f}) {
        Enemy_ArticulatedGuns guns(*batch, 0);
        const float ahead = x < 240 ? 1 : -1;
        send(guns, {x, -140},
             {aim(0, 0, 45, -45, true, false), Enemy_ArticulatedGuns::behaviorChange(1, true, true),
              aim(2, 0.5f, 90, -90, false, true), Enemy_ArticulatedGuns::randomMove(3, 20, true, false, true),
              pause(9)});
        live(guns, 1.3f); // at first the beams only show
        EXPECT_EQ(std::ranges::count(all(enemy), impactarea::line, &ImpactAreaEntry::shape), 0);
        live(guns, 0.5f);
        const Rect diagonal = beamOf(all(enemy)); // the upper one, from its far end or to it
        EXPECT_NEAR(std::abs(diagonal.width), 480 * 0.7071f, 1);
        EXPECT_LT(diagonal.width * diagonal.height * ahead, 480 * 480);
        EXPECT_GT(std::max(diagonal.y, diagonal.y + diagonal.height), 400);
        for (int i = 0; i < 30; i++) {
            live(guns, i == 0 ? 1 : 0.1f);
            const Rect level = beamOf(all(enemy));
            EXPECT_NEAR(level.height, 0, 1);
            EXPECT_GT(level.y, 180); // never below the block
            EXPECT_GT(ahead * (level.x + level.width / 2 - x), 180);
        }
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::iceartgunslaser));

        const Rect weakPoint = all(weakPointPart).at(0).rect;
        EXPECT_NEAR(weakPoint.x + weakPoint.width / 2, x + ahead * 10, 0.1f);
        EXPECT_EQ(guns.isHit(100), hitstyle::ineffective);
        EXPECT_EQ(guns.weakPointIsHit(19), hitstyle::effective);
        EXPECT_EQ(guns.getState(), entitystates::active);
        guns.weakPointIsHit(1);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::iceartgunslaser));
        live(guns, 0.1f);
        EXPECT_EQ(areas(enemy), 0);
        live(guns);
    }
}

}
