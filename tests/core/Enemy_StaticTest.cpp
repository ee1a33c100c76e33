/*
 * Enemies without legs are placed in the batch, spawned and ticked, to check when they attack,
 * where they aim and where they explode. Shots are seen only through the collision registry, which
 * is emptied on each tick and filled again by the enemy's own tick. An enemy must therefore have
 * been ticked before its shots can be counted or their directions measured.
 */
#include "EnemyTest.h"
#include "Enemy_StaticShot.h"

#include <numbers>

namespace {

constexpr Rect picture{0, 0, 40, 20};

class Enemy_StaticTest : public EnemyTest {
protected:
    explicit Enemy_StaticTest(int width = 960) : EnemyTest(width) {}

    template <class Kind>
    std::shared_ptr<Kind> make(Vec2 position) {
        const auto enemy = std::make_shared<Kind>(*batch, 0);
        enemy->setStartPosition(position);
        return enemy;
    }

    // The directions of all shots in flight, in degrees, by looking twice.
    std::vector<int> shotAngles(Enemy& enemy) {
        std::vector<Vec2> before;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == collidableareatypes::enemyShot)
                before.push_back(entry.rect.origin());
        // The tick empties the registry, hence the copy of the old places. Shots are paired by
        // their order in it, so none may vanish in between; new ones at the end are left out by
        // the size check.
        live(enemy, tickSeconds);
        std::vector<int> angles;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == collidableareatypes::enemyShot && angles.size() < before.size()) {
                const Vec2 way = entry.rect.origin() - before[angles.size()];
                const long angle = std::lround(std::atan2(way.y, way.x) * 180 / std::numbers::pi);
                // atan2 gives -180 to 180; this makes it 0 to 359, for instance 210 out of -150.
                angles.push_back(static_cast<int>((angle + 360) % 360));
            }
        return angles;
    }
};

TEST_F(Enemy_StaticTest, AttacksWithinItsIntervalsAndDiesOffTheScreen) {
    struct Turret : Enemy_StaticBasic {
        using Enemy_StaticBasic::attacking;
        using Enemy_StaticBasic::Enemy_StaticBasic;
    };
    const auto turret = make<Turret>({460, -100});
    turret->insertAnimationFrame(picture);
    turret->insertAttackInterval(Turret::acrossTheScreen);
    turret->insertAttackInterval({Turret::AttackInterval::Axis::y, 50, 20});
    turret->spawn();
    const struct {
        Vec2 position;
        // The intervals take turns, and the tick that ends one does not attack. At (100, -241) the
        // second one ends; on the next tick the same place attacks again, which fits the first
        // one, as x is 100. At -20 the 40 px wide picture has just left the screen and the turret
        // dies; at -19 it is still active.
        bool attacks;
    } steps[] = {{{460, -100}, false}, {{459, -100}, true}, {{-9, -100}, true},   {{-10, -100}, false},
                 {{-10, -220}, true},  {{100, -221}, true}, {{100, -241}, false}, {{100, -241}, true},
                 {{-19, -100}, false}, {{-20, -100}, false}};
    // The first tick makes the turret active, which the loop expects before each step.
    live(*turret, tickSeconds);
    for (const auto& step : steps) {
        EXPECT_EQ(turret->getState(), entitystates::active);
        turret->setPosition(step.position);
        live(*turret, tickSeconds);
        EXPECT_EQ(turret->attacking, step.attacks) << step.position.x << ", " << step.position.y;
    }
    live(*turret);
    EXPECT_EQ(turret->getNumTimesDead(), 1);
    EXPECT_FALSE(turret->entSprite()->visible());
}

TEST_F(Enemy_StaticTest, CannonTurnsToTheNearestAngle) {
    const auto target = make<Enemy_StaticBasic>({});
    const struct {
        float mounted, targetAngle;
        float frame;
        int shotAngle;
    } cases[] = {
        {0, 90, 1, 90},   {0, 60, 0, 45}, {0, 67.4f, 0, 45},  {0, 67.6f, 1, 90},  {0, 180, 2, 135},  {0, 0, 2, 135},
        {0, 270, 2, 135}, {0, 10, 0, 45}, {180, 270, 1, 270}, {180, 225, 0, 225}, {90, 180, 1, 180},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(testing::Message() << each.mounted << " aims at " << each.targetAngle);
        const auto cannon = make<Enemy_StaticCannon>({240, -140});
        for (int i = 0; i < 3; ++i)
            cannon->insertCannonAngle({static_cast<float>(i), 0, 30, 20}, 45 + 45 * static_cast<float>(i));
        cannon->initShots({0, 0, 4, 4}, 1, 0.5f, 0.1f);
        cannon->setCannonRotation(each.mounted);
        cannon->insertAttackInterval(Enemy_StaticBasic::acrossTheScreen);
        const float radians = each.targetAngle * std::numbers::pi_v<float> / 180;
        // The sine of a float pi is not quite 0, and the target at 180 has to be exactly level
        // with the cannon.
        const Vec2 way = each.targetAngle == 180 ? Vec2{-1, 0} : Vec2{std::cos(radians), std::sin(radians)};
        target->setPosition(Vec2{240, -140} + way * 100);
        cannon->setEntTarget(target.get());
        cannon->spawn();
        live(*cannon, 0.25f);
        EXPECT_EQ(cannon->entSprite()->textureRect().x, each.frame);
        // at throws if no shot is in flight, so a cannon that has not fired fails here too.
        EXPECT_EQ(shotAngles(*cannon).at(0), each.shotAngle);
    }
}

TEST_F(Enemy_StaticTest, FiresItsFanAtTheFirstAngleAndWaitsForItsShots) {
    struct Turret : Enemy_StaticShot {
        using Enemy_StaticShot::Enemy_StaticShot;
        using Enemy_StaticShot::fan;
    };
    const auto turret = make<Turret>({240, -140});
    turret->insertAnimationFrame(picture);
    turret->initShots({0, 0, 4, 4}, 3, 0.4f, 0.2f);
    EXPECT_GT(turret->entSprite()->z(), turret->fan.getShotUnit(2, 2).shotSprite()->z());
    turret->fan.setSeparationAngle(30);
    turret->insertFiringPositionAngle(180);
    turret->insertFiringPositionAngle(250);
    turret->insertAttackInterval(Enemy_StaticBasic::acrossTheScreen);
    turret->spawn();
    live(*turret, 0.3f);
    // Three shots, 30 degrees apart, around the first angle of 180; 250 is not used.
    EXPECT_EQ(shotAngles(*turret), (std::vector{210, 180, 150}));
    live(*turret, 0.9f);
    // Three fans of three shots are in flight by now.
    EXPECT_EQ(areas(collidableareatypes::enemyShot), 9);
    turret->isHit(1);
    // The explosion is over, but the turret stays dead rather than idle while its shots still fly.
    live(*turret, 0.7f);
    EXPECT_EQ(turret->getState(), entitystates::dead);
    live(*turret);
    EXPECT_EQ(areas(collidableareatypes::enemyShot), 0);
    EXPECT_EQ(turret->getNumTimesDead(), 1);
}

class WideScreenTest : public Enemy_StaticTest {
protected:
    WideScreenTest() : Enemy_StaticTest(1138) {} // 16:9
};

// Enemies are counted in the 480 px of the play field, effects in the whole window.
TEST_F(WideScreenTest, ExplodesWhereItStands) {
    const auto turret = make<Enemy_StaticBasic>({400, -100});
    turret->insertAnimationFrame(picture);
    turret->spawn();
    live(*turret, 0.1f);
    turret->isHit(1);
    play(tickSeconds);
    int explosions = 0;
    // The turret lies in a batch of its own, so only effects are found here. In a window that is
    // not stretched, a missing conversion between the two would go unnoticed.
    for (const auto& sprite : game.getMainBatchNode()->children())
        if (sprite->visible()) {
            ++explosions;
            expectNear(sprite->worldPosition(), turret->entSprite()->worldPosition());
        }
    EXPECT_EQ(explosions, 1);
}

}
