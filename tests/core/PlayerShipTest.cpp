/*
 * Flies a PlayerShip through small scenes and checks its movement, boost, deaths and returns,
 * temperature, sliding, weapons and reentry glow. A test describes the scene in surroundings, then
 * calls fly() or rest(), which repeat the game's own sequence for each tick: register areas,
 * steer, move, collide, end a slide. Lives, score and stage temperature are kept by the shared
 * game object, so they are compared with values read beforehand or set by the test. Positions are
 * those of the sprite, with negative y below the top, while walls and collision positions use play
 * field coordinates that grow upwards.
 */
#include "CoreTest.h"

#include "PlayerShip.h"

namespace {

constexpr Vec2 halfPush{0.75f, 0.75f}; // of the cross pad

class PlayerShipTest : public CoreTest {
protected:
    PlayerShipTest() {
        ship.resetWeapons();
        ship.setVisible(true);
        ship.setPosition({240, -180});
    }

    // Ticks as the flow does it: what stands around registers, the player steers, the ship ticks, things collide.
    void fly(float seconds, directions direction, Vec2 push = halfPush, bool fire = false, bool boost = false) {
        play(seconds, [&](float dt) {
            // Areas don't outlast their tick, so the scene is registered anew each time. A test
            // removes a wall simply by emptying surroundings.
            if (surroundings)
                surroundings();
            // The input comes before the tick that moves the ship by it.
            ship.setInput(direction, push, fire, boost);
            ship.tick(dt);
            for (const auto type : {collidableareatypes::slidingWall, collidableareatypes::enemy,
                                    collidableareatypes::background, collidableareatypes::item})
                collisions.checkImpacts(collidableareatypes::playerShip, type);
            collisions.checkImpacts(collidableareatypes::lethalObstacle, collidableareatypes::playerShip);
            collisions.checkImpacts(collidableareatypes::boostableObstacle, collidableareatypes::playerShip);
            // Must be last: only after the impact checks is it known whether a wall was touched in
            // this tick.
            ship.checkResetSlide();
        });
    }
    // Lets time pass without steering. The scene still acts on the ship, so it can be pulled,
    // heated or killed here.
    void rest(float seconds) { fly(seconds, directions::none, {}); }

    // The rect is in play field coordinates. A negative height reaches downwards: {0, 100, 480,
    // -40} covers the heights from 100 to 60.
    void add(CollidableArea& area, collidableareatypes type, Rect rect) {
        area.isValidForImpact(true);
        collisions.addImpactArea(rect, impactarea::rectangle, &area, type);
    }
    // Tells whether anything could hit the ship at the moment, by looking for an entry that it
    // owns.
    bool isRegistered() const {
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.owner == &ship)
                return true;
        return false;
    }

    PlayerShip ship{*game.getMainBatchNode()};
    // Called at the start of each tick in fly(). It mostly captures by reference, so what it uses
    // must live until it is replaced.
    std::function<void()> surroundings;
    // Two owners, so that a test can have impacts from separate objects in one tick.
    CollidableWall wall, otherWall;
};

TEST_F(PlayerShipTest, FliesAtItsPaceUpToTheEdges) {
    const struct {
        directions direction;
        // A full push sideways is 4000 / 9 = 444.4 px a second, and 0.75 of it 333.3. On a
        // diagonal the sideways part is reduced to three quarters again: 333.3 * 0.75 = 250, the
        // same as the vertical pace.
        Vec2 push, speed, edge;
    } cases[] = {
        {directions::right, halfPush, {1000 / 3.0f, 0}, {447, -180}},
        {directions::left, {1, 1}, {-4000 / 9.0f, 0}, {32, -180}},
        {directions::up, halfPush, {0, 250}, {240, -56}},
        {directions::down, halfPush, {0, -250}, {240, -303}},
        {directions::upLeft, halfPush, {-250, 250}, {32, -56}}, // glides on along the first edge
        {directions::downRight, {0.5f, 0.75f}, {500 / 3.0f, -250}, {447, -303}},
    };
    for (const auto& [direction, push, speed, edge] : cases) {
        ship.setPosition({240, -180});
        // Lets the push of the case before run out, so that this one starts from rest.
        rest(0.05f);
        fly(0.3f, direction, push); // sets out with the first tick
        // Of the 0.3 s flown 0.25 s count: to the right that is 240 + 333.3 * 0.25 = 323.3.
        EXPECT_NEAR(ship.position().x, 240 + speed.x * 0.25, 0.5);
        EXPECT_NEAR(ship.position().y, -180 + speed.y * 0.25, 0.5);
        play(2, [&, direction = direction, push = push](float dt) {
            ship.setInput(direction, push, false, false);
            ship.tick(dt);
            // The play field reaches from 32 to 447 and from -303 to -56. Checking within each
            // tick also catches a ship that passes the edge and is put back later.
            EXPECT_LE(std::abs(ship.position().x - 239.5f), 207.51f);
            EXPECT_LE(std::abs(ship.position().y + 179.5f), 123.51f);
        });
        EXPECT_EQ(ship.position(), edge);
    }
}

TEST_F(PlayerShipTest, SlightPushLeavesTheEdge) {
    fly(2, directions::right);
    // 0.11 of the full pace is about 49 px a second, which takes the ship from 447 to about 400. A
    // ship that stuck to the edge would stay above 410.
    fly(1, directions::left, {0.11f, 0});
    EXPECT_LT(ship.position().x, 410);
}

TEST_F(PlayerShipTest, InvertedControlsAndOwnWays) {
    ship.flipHorizontals();
    ship.flipVerticals();
    fly(0.2f, directions::upRight);
    EXPECT_LT(ship.position().x, 240);
    EXPECT_LT(ship.position().y, -180);

    ship.goToPosition({120, -40}, 0.5f); // also over the upper edge, where the player can't go
    // Ticks without any input, as the way is flown by the ship itself. Reaching the goal doesn't
    // give control back, as the last check shows.
    play(0.6f, [&](float dt) { ship.tick(dt); });
    EXPECT_NEAR(ship.position().x, 120, 0.01);
    EXPECT_NEAR(ship.position().y, -40, 0.01);
    EXPECT_FALSE(ship.isControllable());
}

TEST_F(PlayerShipTest, PullsAddToTheStickWhileTheyLast) {
    // A pull has the unit of the stick: -0.3 acts like a push of 0.3 to the left, 66.7 px in half
    // a second. It holds for one tick and has to be added again for the next.
    surroundings = [&] { ship.addPullForce({-0.3f, 0}); };
    rest(0.55f);
    EXPECT_NEAR(ship.position().x, 240 - 0.5 * 0.3 * 4000 / 9, 0.5);
    // The short flight lets push and pull come into balance, so that the position can be compared
    // exactly afterwards.
    fly(0.05f, directions::right, {0.3f, 0}); // just against it
    const float x = ship.position().x;
    fly(0.3f, directions::right, {0.3f, 0});
    EXPECT_EQ(ship.position().x, x);
    // An attractor at the ship's own place has no direction. The comparison below would also fail
    // if the position had become NaN, which doesn't equal itself.
    surroundings = [&] { ship.addAttractor(ship.getCollisionPosition(), 1); };
    rest(0.3f);
    const Vec2 place = ship.position();
    surroundings = {};
    rest(0.3f);
    EXPECT_EQ(ship.position(), place);
}

TEST_F(PlayerShipTest, BoostDashesAheadAndRecharges) {
    ship.setPosition({32, -180});
    EXPECT_EQ(ship.getShipBoost(), 1);
    // The push is upwards, but the boost goes straight ahead and ignores it, which is why y stays
    // at -180.
    fly(0.05f, directions::up, halfPush, false, true);
    EXPECT_TRUE(ship.isBoosting());
    fly(0.3f, directions::up, halfPush, false, true);
    // From 32 on, 0.3 * 3 * 444.4 = 400 px lead to 432, still inside the right edge at 447.
    EXPECT_NEAR(ship.position().x, 432, 2); // 0.3 s at three times the full push
    EXPECT_EQ(ship.position().y, -180);
    EXPECT_EQ(ship.getShipBoost(), 0);
    EXPECT_TRUE(ship.isControllable());

    // Until it is charged again it does not start, but already goes through what only a boost survives.
    rest(0.5f);
    ship.isHit(shiphit::destroyUnlessBoosting);
    EXPECT_EQ(ship.getState(), entitystates::active);
    // Half a second restores about 0.45, so a full charge takes a little over one second.
    EXPECT_NEAR(ship.getShipBoost(), 0.45, 0.06);
    ship.setPosition({32, -180});
    fly(0.2f, directions::none, {}, false, true);
    EXPECT_EQ(ship.position().x, 32);
    // By now 1.2 s have passed since the boost ended, enough for a full charge, and the same hit
    // is deadly again.
    rest(0.5f);
    EXPECT_FALSE(ship.isBoosting());
    ship.isHit(shiphit::destroyUnlessBoosting);
    EXPECT_EQ(ship.getState(), entitystates::dying);
}

TEST_F(PlayerShipTest, OneDeathCostsOneLife) {
    const int lives = game.getLives();
    surroundings = [&] { // two lethal pieces side by side, one of them twice, and an enemy
        add(wall, collidableareatypes::lethalObstacle, {200, 200, 80, -50});
        add(wall, collidableareatypes::lethalObstacle, {200, 200, 80, -50});
        add(otherWall, collidableareatypes::boostableObstacle, {200, 200, 80, -50});
        add(otherWall, collidableareatypes::enemy, {200, 200, 80, -50});
    };
    rest(0.05f);
    // The first lethal impact makes the ship dying, and the others of the same tick must not take
    // another life.
    EXPECT_EQ(ship.getState(), entitystates::dying);
    // The obstacles remain, so this shows that a dying ship loses nothing more. The time is short
    // enough to end before it comes back.
    rest(0.3f);
    EXPECT_EQ(game.getLives(), lives - 1);
}

TEST_F(PlayerShipTest, ComesBackInAFreePlace) {
    // Solid scenery between two heights of the play field, from one side to another.
    struct Case {
        _typeRespawn style;
        std::vector<Rect> solid;
        // Collision positions: where the ship appears, and where its flight into the field ends.
        // From either side this flight is 144 px long, for example from -34 to 110. Where both are
        // equal, the ship appears in place.
        Vec2 place, stop;
    } const cases[] = {
        {_typeRespawn::fromLeft, {}, {-34, 140}, {110, 140}},
        {_typeRespawn::fromLeft, {{0, 110, 100, -10}}, {-34, 166}, {110, 166}},
        {_typeRespawn::fromRight, {}, {513, 140}, {369, 140}},
        {_typeRespawn::fromRight, {{400, 280, 80, -280}}, {239.5f, 140}, {239.5f, 140}}, // no way in
        {_typeRespawn::freePlace, {{0, 150, 480, -100}, {200, 280, 80, -280}}, {323.5f, 218}, {323.5f, 218}}, // ahead
        {_typeRespawn::freePlace, {{0, 280, 480, -280}}, {240, 139}, {240, 139}}, // nowhere: stays where it died
        {_typeRespawn::samePlace, {}, {240, 139}, {240, 139}},
    };
    for (const Case& each : cases) {
        const int lives = game.getLives();
        // As a collision position this is y = 139, the place expected when the ship comes back
        // where it died.
        ship.setPosition({240, -181});
        ship.setCurrentRespawnStyle(each.style);
        surroundings = [&] {
            for (const Rect rect : each.solid)
                add(wall, collidableareatypes::background, rect);
        };
        ship.dieWithStyle(_typeDeath::destroyed);
        // Dying lasts half a second: 0.45 s are not enough, and the next 0.05 s bring the ship
        // back.
        rest(0.45f);
        EXPECT_EQ(ship.getState(), entitystates::dying);
        rest(0.05f);
        EXPECT_EQ(ship.getState(), entitystates::active);
        EXPECT_NEAR(ship.getCollisionPosition().x, each.place.x, 0.5);
        EXPECT_NEAR(ship.getCollisionPosition().y, each.place.y, 0.5);
        rest(1.1f);
        EXPECT_NEAR(ship.getCollisionPosition().x, each.stop.x, 0.5);
        // After the flight in, the player steers again while the protection still lasts.
        EXPECT_TRUE(ship.isControllable());
        EXPECT_TRUE(ship.isRespawning());
        rest(0.8f);
        EXPECT_FALSE(ship.isValidForImpact());
        // The scenery goes before the protection runs out, 1.9 to 2.1 s after the return, so that
        // nothing touches the ship in its first vulnerable tick.
        surroundings = {};
        rest(0.2f);
        EXPECT_TRUE(ship.isValidForImpact());
        EXPECT_FALSE(ship.isRespawning());
        EXPECT_TRUE(ship.entSprite()->visible());
        EXPECT_EQ(game.getLives(), lives - 1);
    }
}

TEST_F(PlayerShipTest, WithoutLivesItStaysAway) {
    while (game.getLives() > 0)
        game.loseLife();
    ship.powerUpAllWeapons();
    ship.dieWithStyle(_typeDeath::destroyed);
    rest(0.6f);
    EXPECT_EQ(ship.getState(), entitystates::dead);
    EXPECT_FALSE(ship.entSprite()->visible());
    // With no life left the weapons keep their levels. A death with lives left costs the current
    // weapon its level, as the power-up test shows.
    EXPECT_EQ(ship.getWeaponLevels(), (PlayerShip::WeaponLevels{3, 3, 3, 3}));
    game.instantContinueGame();
    // New lives alone don't bring the ship back. It has to be called, and then has the usual
    // protection, which 2.1 s outlast.
    ship.respawn();
    rest(2.1f);
    EXPECT_EQ(ship.getState(), entitystates::active);
    EXPECT_TRUE(ship.isValidForImpact());
}

TEST_F(PlayerShipTest, HeatAndCold) {
    game.setStageTemperature(0.2f);
    surroundings = [&] { ship.addHeatSources(2); };
    rest(1);
    // Two sources add 0.24 within a second to the 0.2 of the surroundings. The tint takes blue
    // away and leaves red full.
    EXPECT_NEAR(ship.getShipTemperature(), 0.44, 0.01);
    EXPECT_EQ(ship.getColor().red, 255);
    EXPECT_LT(ship.getColor().blue, 160);
    surroundings = {};
    rest(5);
    EXPECT_NEAR(ship.getShipTemperature(), 0.2, 0.001); // as its surroundings, and stays there
    game.setStageTemperature(-0.4f);
    rest(7);
    EXPECT_NEAR(ship.getShipTemperature(), -0.4, 0.001);

    const int lives = game.getLives();
    surroundings = [&] { ship.addColdSources(10); };
    // Goes tick by tick to stop right at the death, where sound and colour can be checked. The 20
    // s keep the loop from running on if the cold never kills.
    for (float time = 0; time < 20 && ship.getState() == entitystates::active; time += tickSeconds)
        rest(tickSeconds);
    ASSERT_NE(ship.getState(), entitystates::active);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::shipdiecold));
    EXPECT_FALSE(isRegistered()); // nothing can kill it once more
    EXPECT_EQ(game.getLives(), lives - 1);
    EXPECT_EQ(ship.getColor(), colors::white);
    surroundings = {};
    game.setStageTemperature(0);
    // Long enough to die and return. The deadly cold must not still be there afterwards.
    rest(3);
    EXPECT_NEAR(ship.getShipTemperature(), 0, 0.001);
}

TEST_F(PlayerShipTest, SlidesAlongWalls) {
    wall.setPower(shiphit::slideOverWall);
    surroundings = [&] { add(wall, collidableareatypes::slidingWall, {0, 100, 480, -40}); };
    fly(1, directions::downRight);
    // The wall holds the height while the sideways part of the push goes on to the edge at 447.
    EXPECT_EQ(ship.position().y, 100 - 319);
    EXPECT_EQ(ship.position().x, 447);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::shipslide));
    EXPECT_GT(ship.getShipTemperature(), 0); // it rubs itself hot
    fly(0.2f, directions::up);
    EXPECT_GT(ship.position().y, 110 - 319);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::shipslide));

    // The wall has gone.
    fly(1, directions::down);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::shipslide));
    surroundings = {};
    // Without an impact in the tick, checkResetSlide() ends the slide and its sound, and the way
    // down to the edge is free again.
    rest(0.05f);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::shipslide));
    fly(0.5f, directions::down);
    EXPECT_EQ(ship.position().y, -303);
}

TEST_F(PlayerShipTest, NoWallCarriesItOutOfThePlayField) {
    const struct {
        int side;
        directions push;
        float from, pace, edge; // of the wall in the play field, px per tick, and where the ship stays behind
    } cases[] = {{shiphit::slideUnderWall, directions::up, 220, 4, -56},
                 {shiphit::slideUnderWall, directions::up, 100, -4, -303},
                 {shiphit::slideOverWall, directions::down, 100, -4, -303},
                 {shiphit::slideOverWall, directions::down, 220, 4, -56}};
    for (const auto& [side, push, from, pace, edge] : cases) {
        SCOPED_TRACE(testing::Message() << "slides " << side << ", wall moves by " << pace);
        ship.setPosition({240, from - 319});
        wall.setPower(side);
        float y = from;
        surroundings = [&, side = side, pace = pace] {
            // Runs at the start of a tick and compares y with itself clamped to the play field, so
            // leaving it by even a fraction fails.
            EXPECT_EQ(ship.position().y, std::clamp(ship.position().y, -303.0f, -56.0f));
            // The wall is 400 px thick and reaches away from the ship, upwards if the ship slides
            // beneath it, so the ship can't slip to its far side.
            add(wall, collidableareatypes::slidingWall,
                {0, y, 480, side == shiphit::slideUnderWall ? 400.0f : -400.0f});
            y += pace;
        };
        fly(1.5f, push);
        // The push is towards the wall, so the ship follows or is driven by it as far as the edge.
        // There it stays while the wall moves on.
        EXPECT_EQ(ship.position().y, edge);
    }
}

TEST_F(PlayerShipTest, PowerUps) {
    EXPECT_EQ(ship.getWeaponLevels(), (PlayerShip::WeaponLevels{1, 1, 1, 1}));
    ship.setCurrentWeapon(playerweapontypes::seeker);
    // A power-up raises the current weapon, the third in the list, by one level, so two take it
    // from 1 to the highest level, 3.
    ship.isHit(shiphit::powerUp);
    ship.isHit(shiphit::powerUp);
    EXPECT_EQ(ship.getWeaponLevels(), (PlayerShip::WeaponLevels{1, 1, 3, 1}));
    EXPECT_EQ(game.getScore(), 0);
    ship.isHit(shiphit::powerUp); // full, but others are not
    EXPECT_EQ(ship.getWeaponLevels(), (PlayerShip::WeaponLevels{1, 1, 3, 1}));
    // A power-up for a full weapon gives 500 points instead, as long as another weapon could still
    // rise.
    EXPECT_EQ(game.getScore(), 500);

    const int lives = game.getLives();
    ship.powerUpAllWeapons();
    // With the four weapons full the power-up becomes an extra life.
    ship.isHit(shiphit::powerUp);
    EXPECT_EQ(game.getLives(), lives + 1);
    ship.isHit(shiphit::extraShip);
    EXPECT_EQ(game.getLives(), lives + 2);
    ship.dieWithStyle(_typeDeath::destroyed);
    // A death costs the current weapon its levels. The other three keep theirs.
    EXPECT_EQ(ship.getWeaponLevels(), (PlayerShip::WeaponLevels{3, 3, 1, 3}));
}

TEST_F(PlayerShipTest, ReentryGlowsAndFades) {
    ship.setReentry(true);
    rest(0.6f);
    EXPECT_TRUE(ship.isReentryHeatingUp());
    // Switching it off starts the fading. The ship still counts as reentering until that is over,
    // less than 0.6 s later.
    ship.setReentry(false);
    EXPECT_TRUE(ship.isReentrying());
    rest(0.6f);
    EXPECT_FALSE(ship.isReentrying());
}

}
