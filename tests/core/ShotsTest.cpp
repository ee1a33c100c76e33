#include "CoreTest.h"

#include "MultipleShot.h"
#include "SeekerShot.h"
#include "ShowerShot.h"
#include "ZoomingShot.h"

namespace {

constexpr Rect picture{0, 0, 10, 10};

class Target : public BasicEntity {
public:
    Target(SpriteBatch& batch, Vec2 place) {
        sprite = batch.addSprite(picture);
        isLockable(true);
        isValidForImpact(true);
        moveTo(place);
    }
    void moveTo(Vec2 place) { // in the play field
        setPosition(place - Vec2{0, 320});
        setCollisionCenter(place);
    }
};

class ShotsTest : public CoreTest {
protected:
    using CoreTest::CoreTest;

    SpriteBatch& batch() { return *game.getMainBatchNode(); }
    void fly(BasicShot& shots, float seconds) {
        play(seconds, [&](float dt) { shots.tick(dt); });
    }
};

TEST_F(ShotsTest, StraightShotsCrossTheScreenAndAreFreeAgain) {
    StraightShot shots;
    EXPECT_EQ(shots.config(batch(), picture, 3, 20), 23);
    EXPECT_EQ(shots.getNextZ(), 23);
    EXPECT_EQ(shots.getShotUnit(2).shotSprite()->z(), 22);
    shots.setNormalizedDirection({-1, 0});
    shots.setShotSpeed(0.3f);

    EXPECT_TRUE(shots.fire({400, -100}));
    EXPECT_TRUE(shots.fire({400, -100}));
    EXPECT_TRUE(shots.fire({400, -100}));
    EXPECT_FALSE(shots.fire({400, -100}));
    fly(shots, 0.6f);
    EXPECT_NEAR(shots.getShotUnit(0).position().x, 200, 0.5);
    ASSERT_EQ(collisions.impactAreas().size(), 3u);
    EXPECT_EQ(collisions.impactAreas()[0].type, collidableareatypes::enemyShot);
    EXPECT_NEAR(collisions.impactAreas()[0].rect.x, 195, 0.5);
    EXPECT_NEAR(collisions.impactAreas()[0].rect.y, 225, 0.5);
    EXPECT_FALSE(shots.noShotsOnscreen());
    fly(shots, 0.9f);
    EXPECT_TRUE(shots.noShotsOnscreen());
    EXPECT_TRUE(shots.fire({400, -100}));
}

TEST_F(ShotsTest, IntervalCountsFromTheLastShot) {
    StraightShot shots;
    shots.config(batch(), picture, 10, 0);
    EXPECT_TRUE(shots.canFire());
    shots.setInterval(0.4f);
    int fired = 0;
    play(10, [&](float dt) {
        shots.tick(dt);
        if (shots.canFire() && shots.fire({}))
            ++fired;
        shots.killShotsOnscreen();
    });
    EXPECT_EQ(fired, 25);
}

TEST_F(ShotsTest, ShotDownOnlyWhenItsHealthIsUsedUp) {
    StraightShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setIsDestructable(true);
    shots.setShotHealth(3);
    shots.setShotSpeed(1);
    StraightShotUnit& unit = shots.getShotUnit(0);
    for (int round = 0; round < 2; ++round) { // whole again at every start
        shots.fire({100, -100});
        for (int hits = 0; hits < 2; ++hits) {
            unit.isHit(1);
            EXPECT_NE(unit.shotSprite()->color(), colors::white);
            fly(shots, 0.15f);
            EXPECT_EQ(unit.shotSprite()->color(), colors::white);
            EXPECT_EQ(collisions.impactAreas().at(0).type, collidableareatypes::destructibleShot);
        }
        unit.isHit(1);
        EXPECT_FALSE(unit.isFired());
        EXPECT_FALSE(unit.isValidForImpact());
        EXPECT_FALSE(unit.shotSprite()->visible());
    }
}

TEST_F(ShotsTest, WhatHitsEndsUnlessItFliesOn) {
    StraightShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setShotSpeed(1);
    shots.fire({100, -100});
    shots.setShotDieOnHit(false);
    shots.getShotUnit(0).hit(hitstyle::effective);
    EXPECT_TRUE(shots.getShotUnit(0).isFired());
    shots.setShotDieOnHit(true);
    shots.getShotUnit(0).hit(hitstyle::nothing);
    EXPECT_FALSE(shots.getShotUnit(0).isFired());
    play(0.1f); // until the spark starts
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::hiteffective));
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::hitineffective));
}

TEST_F(ShotsTest, WhatScrapesAlongSoundsOnce) {
    StraightShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setShotSpeed(1);
    shots.setShotDieOnHit(false);
    shots.fire({400, -100});
    const auto soundsWhileItFlies = [&](bool hits) {
        int count = 0;
        play(0.3f, [&](float dt) {
            count += sounds.soundIsPlaying(soundfxtypes::hitineffective);
            sounds.stopAllSounds();
            shots.tick(dt);
            if (hits)
                shots.getShotUnit(0).hit(hitstyle::ineffective);
        });
        return count;
    };
    for (int rock = 0; rock < 2; rock++) {
        EXPECT_EQ(soundsWhileItFlies(true), 1);
        EXPECT_EQ(soundsWhileItFlies(false), 0);
    }
}

// The batch may live on after the one who shot.
TEST_F(ShotsTest, LeaveNothingBehind) {
    const std::size_t others = batch().children().size();
    {
        StraightShot shots;
        shots.config(batch(), picture, 2, 0);
        shots.setShotSpeed(1);
        shots.fire({100, -100});
        fly(shots, 0.1f);
    }
    EXPECT_EQ(batch().children().size(), others);
}

TEST_F(ShotsTest, AimedShotsAndShowers) {
    Target target(batch(), {100, 220});
    ShowerShot shots;
    shots.config(batch(), picture, 6, 0);
    shots.setShotSpeed(0.2f);
    EXPECT_FALSE(shots.fire({400, -100})); // at nobody
    shots.setShotTarget(target);

    // Without a radius even a scattered shot flies straight at the target.
    for (const Vec2 radius : {Vec2{}, Vec2{40, 40}}) {
        shots.setErrorRadius(radius);
        for (int i = 0; i < 6; ++i)
            EXPECT_TRUE(shots.fire({400, -100}));
        fly(shots, 0.6f);
        int beside = 0;
        for (int i = 0; i < 6; ++i) {
            const float off = (shots.getShotUnit(i).getCollisionPosition() - Vec2{100, 220}).length();
            EXPECT_LT(off, i % 2 ? 60 : 1);
            beside += off > 1;
        }
        EXPECT_EQ(beside > 0, radius.x > 0);
        shots.killShotsOnscreen();
    }
    EXPECT_FALSE(shots.getShotUnit(0).fire({100, -100}, {100, 220})); // it stands there already
    EXPECT_TRUE(shots.noShotsOnscreen());
}

TEST_F(ShotsTest, FansAreEvenAroundTheirAngle) {
    struct {
        int ways;
        float separation, base;
        std::vector<float> angles;
    } const cases[] = {
        {3, 60, 180, {240, 180, 120}},
        {4, 45, 0, {67.5, 22.5, -22.5, -67.5}},
        {2, 30, 0, {15, -15}},
        {1, 180, 90, {90}},
    };
    for (const auto& [ways, separation, base, angles] : cases) {
        MultipleShot fan;
        EXPECT_EQ(fan.config(batch(), picture, ways, 2, 40), 40 + 2 * ways);
        fan.setShotSpeed(0.3f);
        fan.setSeparationAngle(separation);
        fan.updateWayDirections(base);
        EXPECT_TRUE(fan.fire({240, -180}));
        fly(fan, 0.3f);
        for (int way = 0; way < ways; ++way) {
            const Vec2 flown = fan.getShotUnit(way, 0).position() - Vec2{240, -180};
            const float angle = angles[way] * std::numbers::pi_v<float> / 180;
            EXPECT_NEAR(flown.x, 100 * std::cos(angle), 0.5);
            EXPECT_NEAR(flown.y, 100 * std::sin(angle), 0.5);
        }
        // A volley needs a unit that is free in every way.
        fan.getShotUnit(0, 0).die();
        EXPECT_TRUE(fan.fire({}));
        EXPECT_EQ(fan.fire({}), ways == 1);
    }
}

TEST_F(ShotsTest, HomingShotsFollowTheirTarget) {
    Target target(batch(), {100, 160});
    SeekerShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setNormalizedInitialDirection({-1, 0});
    shots.setShotTarget(target);
    shots.setShotSpeed(0.1f);
    shots.fire({400, -160});
    SeekerShotUnit& unit = shots.getShotUnit(0);
    fly(shots, 0.45f);
    EXPECT_NEAR(unit.position().x, 265, 0.5);
    EXPECT_EQ(target.lockCount(), 1);
    target.moveTo({250, 260});
    fly(shots, 0.25f); // the step ends at (250, 160), then it turns
    EXPECT_NEAR(unit.getCollisionPosition().x, 250, 0.5);
    EXPECT_NEAR(unit.getCollisionPosition().y, 220, 0.5);
    // Once the target can't be hit any more, it keeps its way until it has left the screen.
    target.isValidForImpact(false);
    fly(shots, 0.2f);
    EXPECT_TRUE(unit.isFired());
    fly(shots, 0.3f);
    EXPECT_FALSE(unit.isFired());
}

// Steps of 0.02 s are shorter than a tick, and no whole number of frames.
TEST_F(ShotsTest, HomingShotsKeepTheirPace) {
    SeekerShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setNormalizedInitialDirection({1, 0});
    shots.setShotSpeed(0.02f);
    shots.fire({20, -160});
    fly(shots, 0.25f);
    EXPECT_NEAR(shots.getShotUnit(0).position().x, 20 + 0.25 * 1500, 1);
}

TEST_F(ShotsTest, LocksAreGivenBack) {
    Target one(batch(), {100, 160}), other(batch(), {100, 100});
    auto gone = std::make_unique<Target>(batch(), Vec2{100, 200});
    {
        SeekerShotUnit unit(batch().addSprite(picture));
        unit.setSpeed(1);
        const auto lockOn = [&](Target& target) {
            unit.fire({400, -160}, {300, -160});
            unit.setLockedTarget(&target);
        };
        lockOn(one);
        EXPECT_EQ(one.lockCount(), 1);
        unit.setLockedTarget(&other); // takes another target
        EXPECT_EQ(one.lockCount(), 0);
        unit.hit(hitstyle::effective);
        EXPECT_EQ(other.lockCount(), 0);
        lockOn(one);
        unit.die();
        EXPECT_EQ(one.lockCount(), 0);
        lockOn(one);
        one.resetEntity(); // reused while the shot still flies
        unit.die();
        EXPECT_EQ(one.lockCount(), 0);
        lockOn(*gone);
        gone.reset();
        EXPECT_FALSE(unit.hasTarget());
        lockOn(one);
    }
    EXPECT_EQ(one.lockCount(), 0); // the shot is gone
}

TEST_F(ShotsTest, ZoomingShotsHitOnlyOnArrival) {
    ZoomingShot shots;
    shots.config(batch(), picture, 1, 0);
    shots.setZoomDuration(2, 0.2f);
    shots.setFinalScale(3, 3);
    ZoomingShotUnit& unit = shots.getShotUnit(0);
    for (int round = 0; round < 2; ++round) {
        EXPECT_TRUE(shots.fire({300, -160}, {200, 160}, 0.5f)); // flies for a second
        std::vector<float> arrivals;
        float time = 0, lastOpacity = 255;
        Vec2 end;
        play(1.1f, [&](float dt) {
            time += dt;
            shots.tick(dt);
            if (!collisions.impactAreas().empty())
                arrivals.push_back(time);
            if (unit.isFired()) {
                EXPECT_LE(unit.shotSprite()->opacity(), lastOpacity);
                lastOpacity = unit.shotSprite()->opacity();
                end = unit.position();
            }
        });
        ASSERT_EQ(arrivals.size(), 1u);
        EXPECT_NEAR(arrivals[0], 0.85, 0.06);
        EXPECT_LT(lastOpacity, 150);
        EXPECT_NEAR(end.x, 150, 10);
        EXPECT_GT(unit.shotSprite()->scaleX(), 2.8);
        EXPECT_FALSE(unit.isFired());
    }
    shots.fire({300, -160}, {200, 160}, 0.9f); // would be over before it arrived
    EXPECT_FALSE(unit.isFired());
    shots.fire({300, -160}, {300, 160}, 0.5f); // there already
    EXPECT_FALSE(unit.isFired());
}

class WideShotsTest : public ShotsTest {
protected:
    WideShotsTest() : ShotsTest(1138, 640) {}
};

TEST_F(WideShotsTest, AreasLieInTheUnstretchedPlayField) {
    Target target(batch(), {100, 160});
    StraightShot shots;
    shots.config(batch(), {0, 0, 20, 10}, 1, 0);
    shots.undoStretch();
    shots.setShotSpeed(0.2f);
    shots.fire({400, -160}, {100, 160});
    fly(shots, 0.6f);
    const Rect area = collisions.impactAreas().at(0).rect;
    EXPECT_NEAR(area.x + area.width / 2, 100, 0.5);
    EXPECT_NEAR(area.width * game.scaleXFactor(), 20, 0.01);
}

}
