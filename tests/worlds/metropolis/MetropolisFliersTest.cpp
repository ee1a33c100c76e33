// The fliers that come in most sections of the Metropolis.

#include "../../core/EnemyTest.h"
#include "Enemy_BlastKickback.h"
#include "Enemy_Car.h"
#include "Enemy_ChargeAndGo.h"
#include "Enemy_MetropolisShip.h"
#include "Enemy_PropelledCannon.h"

namespace {

using enum collidableareatypes;

class MetropolisFliersTest : public EnemyTest {
protected:
    // Both ends of what was registered as such in the last tick.
    Vec2 reach(collidableareatypes type) const {
        Vec2 ends{1000, -1000};
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                ends = {std::min(ends.x, entry.rect.x), std::max(ends.y, entry.rect.x + entry.rect.width)};
        return ends;
    }
};

TEST_F(MetropolisFliersTest, AKickbackIsThrownBackByItsBeam) {
    Enemy_BlastKickback kickback(*batch, 0);
    const int score = game.getScore();
    for (int wave = 0; wave < 2; wave++) {
        send(kickback, {520, -50}, {Enemy_BlastKickback::blastAt(320, -50), Enemy_BlastKickback::leaveTo(520, -90)});
        live(kickback, 2.35f);
        EXPECT_EQ(areas(enemyShot), 0);
        live(kickback, 0.35f);
        EXPECT_LT(reach(enemyShot).x, 1); // from the other edge to its muzzle
        EXPECT_NEAR(reach(enemyShot).y, kickback.position().x - 16, 0.1f);
        live(kickback, 0.3f);
        EXPECT_EQ(areas(enemyShot), 0);
        EXPECT_GT(kickback.position().x, 490);
        live(kickback, 1.5f);
        EXPECT_TRUE(kickback.entSprite()->flipX()); // its way out lies behind it
        live(kickback);
        expectNear(kickback.position(), {520, -90});
    }
    EXPECT_EQ(kickback.getNumTimesDead(), 2);
    EXPECT_EQ(game.getScore(), score);
}

TEST_F(MetropolisFliersTest, ARamLeavesItsBallBehind) {
    Enemy_ChargeAndGo ram(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        send(ram, {60, -100}, {move(50, 0), Enemy_ChargeAndGo::chargeFor(1.5f)});
        live(ram, 1.8f);
        EXPECT_NEAR(reach(enemyShot).y - reach(enemyShot).x, 46, 3);
        expectNear(ram.position(), {110, -100});
        live(ram, 0.5f);
        EXPECT_GT(ram.position().x, 300);
        EXPECT_NEAR((reach(enemyShot).x + reach(enemyShot).y) / 2, 86, 0.5f);
        live(ram);
        EXPECT_GT(ram.position().x, 500);
    }
    send(ram, {60, -100}, {Enemy_ChargeAndGo::chargeFor(1.5f)});
    live(ram, 1);
    ram.isHit(9);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metchandgoch));
    live(ram, 0.1f);
    EXPECT_EQ(areas(enemyShot), 0);
}

TEST_F(MetropolisFliersTest, ACannonFliesInBurstsAndFiresBetweenThem) {
    Enemy_PropelledCannon cannon(*batch, 0);
    struct Case {
        Leg leg;
        Vec2 start, afterBurst, afterDrift;
    };
    const Case cases[] = {{Enemy_PropelledCannon::up(1.8f, 1.5f), {200, -300}, {200, -100}, {200, -200}},
                          {Enemy_PropelledCannon::left(1.8f, 1.5f), {400, -50}, {200, -50}, {33.3f, -150}},
                          {Enemy_PropelledCannon::right(1.8f, 1.5f), {50, -50}, {250, -50}, {350, -150}}};
    for (const Case& each : cases) {
        send(cannon, each.start, {each.leg});
        live(cannon, 1.7f);
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::metpropcanon));
        EXPECT_GT(areas(enemyShot), 0); // its flame
        live(cannon, 0.1f);
        expectNear(cannon.position(), each.afterBurst, 5);
        live(cannon, 0.3f);
        EXPECT_GE(areas(enemyShot), 6); // its shots
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metpropcanon));
        live(cannon, 1.2f);
        expectNear(cannon.position(), each.afterDrift, 5);
        live(cannon);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metpropcanon));
    }
    EXPECT_EQ(cannon.getNumTimesDead(), 3);
}

// Who flies low above it sees it before it can be touched; from beside it can be shot at once.
TEST_F(MetropolisFliersTest, ACannonFromBelowRisesIntoView) {
    Enemy_PropelledCannon cannon(*batch, 0);
    cannon.setEntTarget(ship.get());
    for (const bool above : {false, true}) {
        ship->setPosition({above ? 210.0f : 100.0f, -260});
        send(cannon, {200, -279}, {Enemy_PropelledCannon::up(1.5f, 0.6f)});
        EXPECT_LE(cannon.position().y, -315);
        live(cannon, 0.4f);
        EXPECT_EQ(areas(enemy), above ? 0 : 1);
        live(cannon, 0.25f);
        EXPECT_EQ(areas(enemy), 1);
        live(cannon);
    }
}

TEST_F(MetropolisFliersTest, AFighterTurnsAndDashesAtTheShipsHeight) {
    Enemy_MetropolisShip fighter(*batch, 0);
    fighter.setEntTarget(ship.get());
    ship->setPosition({240, -200});
    for (const bool afar : {false, true}) {
        send(fighter, {528, -100}, {afar ? Enemy_MetropolisShip::fromAfar : Enemy_MetropolisShip::direct});
        live(fighter, 1.3f);
        EXPECT_EQ(fighter.isValidForImpact(), !afar);
        live(fighter, afar ? 1.15f : 0.2f);
        EXPECT_TRUE(fighter.isValidForImpact());
        EXPECT_EQ(fighter.entSprite()->scaleX(), 1);
        EXPECT_NEAR(fighter.position().x, 60, 5);
        live(fighter, 0.9f + 1.2f);
        EXPECT_GT(areas(enemyShot), 0);
        live(fighter, 0.75f);
        expectNear(fighter.position(), {565, -200}, 20);
        live(fighter);
    }
    EXPECT_EQ(fighter.getNumTimesDead(), 2);
}

TEST_F(MetropolisFliersTest, ACarHonksOnceAndFallsInItsOwnWay) {
    Enemy_Car car(*batch, 0);
    const struct {
        Enemy_Car::DeathStyle style;
        Vec2 fall;
    } cases[] = {{Enemy_Car::drops, {-167, -25}},
                 {Enemy_Car::fallsSpinning, {-300, -112}},
                 {Enemy_Car::risesSpinning, {-300, 112}},
                 {Enemy_Car::plunges, {-80, -20}}};
    for (const auto& each : cases) {
        send(car, {530, -100}, {Enemy_Car::look(2, 3, each.style), move(-600, 0)});
        live(car, 0.4f);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metcarhorn2));
        live(car, 0.3f);
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::metcarhorn2));
        sounds.stopSound(soundfxtypes::metcarhorn2);
        live(car, 0.1f);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metcarhorn2));
        const Vec2 before = car.position();
        car.isHit(9);
        live(car);
        expectNear(car.position() - before, each.fall, 25);
    }
}

}
