// Enemies of the Wasteland that do more than fly a path.

#include "../../core/EnemyTest.h"
#include "Enemy_BlastTank.h"
#include "Enemy_BrokenMissile.h"
#include "Enemy_ConvergentLaser.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_NuclearMissile.h"
#include "Enemy_RotatingSaw.h"
#include "Enemy_WastelandShip.h"
#include "PlayerShip.h"
#include "WastelandMiniboss1.h"

namespace {

using enum collidableareatypes;

class WastelandEnemiesTest : public EnemyTest {
protected:
    // Enemies side by side, which harm each other as in the game.
    void liveTogether(float seconds, std::initializer_list<Enemy*> enemies) {
        for (float time = 0; time < seconds - 0.01f; time += tickSeconds)
            play(tickSeconds, [&](float dt) {
                for (Enemy* each : enemies)
                    each->tick(dt);
                collisions.checkImpacts(enemy, harmfulToEnemies);
            });
    }

    Rect lastArea(collidableareatypes type) const {
        Rect last;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                last = entry.rect;
        return last;
    }

    PlayerShip player{*game.getMainBatchNode()};
};

TEST_F(WastelandEnemiesTest, AHorseshoeShootsAsThickAsItLooks) {
    for (const float x : {300.0f, 100.0f}) {
        Enemy_Horseshoe horseshoe(*batch, 0);
        send(horseshoe, {x, -100}, {pause(5).fire()});
        std::vector<float> heights;
        for (int i = 0; i < 40; i++) {
            const int before = areas(enemyShot);
            live(horseshoe, tickSeconds);
            if (areas(enemyShot) > before) {
                const Rect shot = lastArea(enemyShot);
                heights.push_back(-shot.height);
                EXPECT_NEAR(shot.x + 15, x < 240 ? x + 49 : x - 49, 0.1f);
            }
        }
        EXPECT_EQ(heights, (std::vector<float>{12, 7}));
    }
}

TEST_F(WastelandEnemiesTest, AShipShiftsOutOfPhaseAndStandsElsewhere) {
    Enemy_WastelandShip craft(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        send(craft, {100, -100}, {move(200, 0), Enemy_WastelandShip::phaze(0.5f, 400, -200), move(-100, 0)});
        live(craft, 0.5f);
        EXPECT_EQ(areas(enemy), 1);
        live(craft, 0.15f);
        EXPECT_EQ(areas(enemy), 0); // nothing hits it now
        EXPECT_EQ(areas(enemyShot), 1);
        EXPECT_LT(craft.entSprite()->opacity(), 10);
        live(craft, 0.4f);
        EXPECT_EQ(areas(enemy), 1);
        expectNear(craft.position(), {390, -200}, 11);
        EXPECT_FALSE(craft.entSprite()->flipX()); // and it doesn't fly tail first
        EXPECT_NEAR(live(craft), 0.5, 0.15);
    }
    EXPECT_EQ(craft.getNumTimesDead(), 2);
}

TEST_F(WastelandEnemiesTest, AHeatSeekerFollowsThenRushesAcross) {
    Enemy_HeatSeekerMissile missile(*batch, 0);
    ship->setPosition({300, -50});
    send(missile, {-100, -200}, Enemy_HeatSeekerMissile::seek(2));
    live(missile, 0.5f);
    EXPECT_EQ(areas(collidableareatypes::enemy), 0); // a ship may be right by the edge
    live(missile, 0.9f);
    expectNear(missile.position(), {35, -200}, 5);
    live(missile, 1);
    expectNear(missile.position(), {35, -50}, 2);
    ship->setPosition({300, -90});
    live(missile, 0.4f);
    expectNear(missile.position(), {35, -90}, 2);
    live(missile, 1.2f);
    EXPECT_GT(missile.position().x, 100);
    EXPECT_NEAR(live(missile), 1, 0.3);
    EXPECT_EQ(game.getEnemiesDown(), 0);
}

TEST_F(WastelandEnemiesTest, AHeatSeekerBurstsWhereItTouchesSomething) {
    Enemy_RotatingSaw saw(*batch, 0), far(*batch, 4);
    Enemy_HeatSeekerMissile missile(*batch, 8);
    ship->setPosition({300, -100});
    send(saw, {60, -100}, {pause(9)});
    send(far, {60, -200}, {pause(9)});
    const int score = game.getScore();
    send(missile, {-100, -100}, Enemy_HeatSeekerMissile::seek(2));
    liveTogether(1, {&saw, &far, &missile});
    EXPECT_EQ(saw.getState(), entitystates::dying);
    liveTogether(0.3f, {&saw, &far, &missile});
    EXPECT_GT(-lastArea(harmfulToEnemies).height, 30); // the ball of fire
    EXPECT_EQ(missile.isHit(5), hitstyle::nothing);
    liveTogether(1, {&saw, &far, &missile});
    EXPECT_EQ(missile.getNumTimesDead(), 1);
    EXPECT_EQ(far.getState(), entitystates::active);
    EXPECT_EQ(game.getScore(), score); // the player did nothing
}

TEST_F(WastelandEnemiesTest, ABrokenMissileSagsAndBurstsWhenItIsHit) {
    Enemy_BrokenMissile missile(*batch, 0), next(*batch, 6);
    send(missile, {200, -430}, Enemy_BrokenMissile::rise(8));
    EXPECT_NEAR(live(missile), 8, 0.2);
    EXPECT_NEAR(missile.position().y, 126, 0.1);

    send(missile, {200, -200}, Enemy_BrokenMissile::rise(8));
    send(next, {230, -200}, Enemy_BrokenMissile::rise(8));
    const int score = game.getScore();
    liveTogether(0.1f, {&missile, &next});
    EXPECT_EQ(missile.isHit(1), hitstyle::effective);
    EXPECT_GT(game.getScore(), score);
    const int scoreThen = game.getScore();
    EXPECT_EQ(missile.isHit(1), hitstyle::ineffective);
    liveTogether(0.7f, {&missile, &next});
    EXPECT_EQ(areas(enemyShot), 0);
    EXPECT_EQ(next.isValidForImpact(), true);
    liveTogether(0.3f, {&missile, &next});
    EXPECT_EQ(areas(enemyShot), 1);
    EXPECT_EQ(next.isHit(1), hitstyle::ineffective); // the blast has set it off
    liveTogether(1, {&missile, &next});
    EXPECT_EQ(missile.getState(), entitystates::idle);
    EXPECT_EQ(next.getState(), entitystates::active);
    EXPECT_EQ(game.getScore(), scoreThen);
}

TEST_F(WastelandEnemiesTest, ANuclearMissileFlashesOverTheWholeScreen) {
    Enemy_RotatingSaw saw(*batch, 0);
    const auto flash = std::make_shared<ActionRun>();
    Enemy_NuclearMissile missile(*batch, 4, flash), other(*batch, 6, flash);
    send(missile, {350, 160}, Enemy_NuclearMissile::fly(270, 0.5f)); // misses everything
    live(missile, 1.1f);
    EXPECT_EQ(areas(enemy), 0); // less than half of it is in the picture
    live(missile, 0.2f);
    EXPECT_GT(areas(enemy), 0);
    EXPECT_NEAR(1.3 + live(missile), 0.5 * 9.75 * (160 + 280 + 75) / 650, 0.2);

    for (int round = 0; round < 2; round++) {
        send(saw, {20, -20}, {pause(9)});
        send(missile, {350, -100}, Enemy_NuclearMissile::fly(180, 1));
        send(other, {350, -250}, Enemy_NuclearMissile::fly(180, 1));
        liveTogether(0.2f, {&saw, &missile, &other});
        const int score = game.getScore();
        missile.isHit(1);
        liveTogether(0.1f, {&saw, &missile, &other});
        EXPECT_EQ(saw.getState(), entitystates::dying);
        EXPECT_FALSE(other.isValidForImpact()); // has no flash of its own
        EXPECT_EQ(areas(enemyShot), 1);
        liveTogether(1, {&saw, &missile, &other});
        EXPECT_EQ(missile.getState(), entitystates::idle);
        EXPECT_EQ(game.getScore(), score);
    }
}

TEST_F(WastelandEnemiesTest, AShipThatIsComingBackOutlivesTheFlash) {
    Enemy_NuclearMissile missile(*batch, 0, std::make_shared<ActionRun>());
    send(missile, {350, -100}, Enemy_NuclearMissile::fly(180, 1));
    player.respawn();
    const auto tick = [&](float dt) {
        missile.tick(dt);
        player.tick(dt);
        collisions.checkImpacts(impactpairs::ofShip);
    };
    play(1.5f, tick);
    missile.isHit(1);
    play(1.2f, tick);
    EXPECT_EQ(missile.getState(), entitystates::idle);
    EXPECT_FALSE(player.isRespawning());
    EXPECT_EQ(player.getState(), entitystates::active);
}

TEST_F(WastelandEnemiesTest, ATankFiresAtTheShipAndLeavesInTheEnd) {
    for (const float x : {520.0f, -40.0f}) {
        Enemy_BlastTank tank(*batch, 0);
        ship->setPosition({x < 240 ? 460.0f : 20.0f, -60}); // high up, on the far side
        send(tank, {x, -250}, Enemy_BlastTank::patrol(1, 4));
        live(tank, 2.8f);
        EXPECT_EQ(areas(enemyShot), 0);
        live(tank, 0.9f);
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::wastetankblast));
        EXPECT_GT(areas(harmlessToEnemies), 0);
        const Vec2 there = ship->getCollisionPosition();
        // The recoil spoils its aim a little.
        EXPECT_TRUE(std::ranges::any_of(collisions.impactAreas(), [&](const ImpactAreaEntry& entry) {
            return entry.type == enemyShot
                   && CollisionControl::impactSquareLine({there.x - 45, there.y + 45, 90, -90}, entry.rect.origin(),
                                                         entry.rect.origin()
                                                             + Vec2{entry.rect.width, entry.rect.height});
        }));
        EXPECT_NEAR(live(tank), 3.5, 1.5);
        EXPECT_EQ(tank.getNumTimesDead(), 1);

        send(tank, {x, -250}, Enemy_BlastTank::patrol(1, 4));
        live(tank, 3.5f);
        EXPECT_GT(areas(enemyShot), 0);
        tank.isHit(100);
        live(tank, 0.2f);
        EXPECT_EQ(areas(enemyShot), 0);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::wastetankblast));
        live(tank);
        EXPECT_EQ(tank.getNumTimesDead(), 2);
    }
}

TEST_F(WastelandEnemiesTest, ALaserConvergesOnTheShipInFrontAndFiresBackAtTheOneBehind) {
    Enemy_ConvergentLaser laser(*batch, 0);
    const auto hums = [&] { return sounds.soundIsPlaying(soundfxtypes::wasteconvlaserblast); };
    for (int wave = 0; wave < 2; wave++) {
        ship->setPosition({100, -100});
        send(laser, {400, -150}, pause(0));
        live(laser, 1.2f);
        expectNear(laser.position(), {400 - 1.2f / 0.0175f, -105}, 6); // follows its height
        EXPECT_FALSE(hums());

        ship->setPosition({laser.position().x - 100, -105});
        live(laser, 0.9f);
        EXPECT_FALSE(hums());
        live(laser, 0.8f);
        EXPECT_TRUE(hums());
        EXPECT_GT(areas(enemyShot), 0);
        ship->setPosition({470, -100});
        live(laser, 1.6f);
        EXPECT_FALSE(hums());
        live(laser, 0.3f);
        EXPECT_EQ(areas(enemyShot), 3);

        laser.isHit(100);
        EXPECT_GT(live(laser), 2); // until its shots are gone
        EXPECT_EQ(laser.getNumTimesDead(), wave + 1);
    }
}

TEST_F(WastelandEnemiesTest, TheDiscComesOutOfTheDistanceThenRacesRoundAndDashes) {
    WastelandMiniboss1 disc(*batch, 0);
    disc.setEntTarget(ship.get());
    ship->setPosition({240, -140});
    disc.spawn();
    live(disc, 9.8f);
    EXPECT_FALSE(disc.isValidForImpact());

    // It stays on the edge of the play field but for its dashes through the middle, and flies both ways round.
    int dashes = 0, ways = 0;
    float angleBefore = 0;
    for (float time = 0; time < 60; time += 0.1f) {
        live(disc, 0.1f);
        const Vec2 way = disc.position() - Vec2{240, -140};
        const bool nearMiddle = Vec2{way.x / 240, way.y / 140}.length() < 0.5f;
        dashes += nearMiddle;
        const float angle = angleOf(way), turned = angle - angleBefore;
        if (std::abs(turned) < 30)
            ways |= turned > 0 ? 1 : 2;
        angleBefore = angle;
    }
    EXPECT_GT(dashes, 0);
    EXPECT_EQ(ways, 3);
    disc.isHit(1000);
    EXPECT_NEAR(live(disc), 3, 0.2);
}

}
