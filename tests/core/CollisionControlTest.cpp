/*
 * Checks which areas meet, what each party is told about it, and how shapes and targets are
 * judged. A Recorder writes every call it gets into its log and gives a fixed answer; the tests
 * register recorders as areas of some type, let checkImpacts compare two types and then read the
 * logs. Areas stay registered until reset, so tests with several rounds call it before each.
 */
#include "CoreTest.h"

namespace {

using enum collidableareatypes;

// Remembers what it was told.
class Recorder : public CollidableArea {
public:
    explicit Recorder(int power = 1, hitstyle answer = hitstyle::effective) : answer(answer) {
        setPower(power);
        isValidForImpact(true);
    }
    void hit(hitstyle style) override { log += "hit " + std::to_string(static_cast<int>(style)) + ";"; }
    hitstyle isHit(int damage) override { return told("isHit " + std::to_string(damage)); }
    hitstyle weakPointIsHit(int damage) override { return told("weak " + std::to_string(damage)); }
    hitstyle harmlessFriendlyFire() override { return told("harmless"); }

    std::string log;
    std::function<void()> whenHit;

private:
    // The log is written before whenHit runs, so calls that whenHit sets off are noted after the
    // one that caused them.
    hitstyle told(const std::string& what) {
        log += what + ";";
        if (whenHit)
            whenHit();
        return answer;
    }
    hitstyle answer;
};

class CollisionControlTest : public CoreTest {
protected:
    // The default box reaches from 10 to 20 both ways, y being its upper edge. Areas added without
    // a box of their own therefore all overlap.
    void add(CollidableArea& area, collidableareatypes type, Rect rect = {10, 20, 10, -10}) {
        collisions.addImpactArea(rect, impactarea::rectangle, &area, type);
    }
};

TEST_F(CollisionControlTest, BothPartiesAreTold) {
    struct Case {
        collidableareatypes first, second;
        const char *firstLog, *secondLog; // the first has power 2 and answers 3, the second power 5 and answers 4
    };
    // The number after hit is what the other party answered, the one after isHit the damage. For a
    // player's shot and an enemy, the enemy is told isHit 2, the shot's power, and answers 4, so
    // the shot gets hit 4. Some pairs use fixed numbers: an enemy costs the ship 1 and not its
    // power 5, and an item gets hit 0 whatever the ship answers. An empty log means that this
    // party is not told at all.
    const Case cases[] = {
        {playerShip, enemy, "isHit 1;", "hit 3;"},
        {playerShip, enemyShot, "isHit 1;", "hit 3;"},
        {playerShip, slidingWall, "isHit 5;", ""},
        {playerShip, item, "isHit 5;", "hit 0;"},
        {lethalObstacle, playerShip, "isHit -1;", "isHit 1;"},
        {boostableObstacle, playerShip, "isHit -1;", "isHit -1;"},
        {playerShot, enemy, "hit 4;", "isHit 2;"},
        {playerShot, background, "hit 4;", "isHit 2;"},
        {playerShot, slidingWall, "hit 4;", "isHit 2;"},
        {playerShot, destructibleShot, "hit 4;", "isHit 2;"},
        {playerShot, weakPointPart, "hit 4;", "weak 2;"},
        {playerShot, boostableObstacle, "hit 0;", ""},
        {lethalObstacle, playerShot, "isHit 5;", "hit 3;"},
        {enemy, harmlessToEnemies, "harmless;", "hit 3;"},
        {enemy, harmfulToEnemies, "isHit 5;", "hit 3;"},
        {enemyShot, background, "hit 4;", "isHit 2;"},
        {playerShot, item, "", ""},
    };
    for (const Case& one : cases)
        for (const bool firstComesFirst : {true, false}) {
            SCOPED_TRACE(testing::Message() << static_cast<int>(one.first) << ", " << static_cast<int>(one.second));
            Recorder first(2, hitstyle::effective), second(5, hitstyle::ineffective);
            collisions.reset();
            // The order of registration must not matter: the roles follow from the types given to
            // checkImpacts, so both rounds expect the same logs.
            if (firstComesFirst)
                add(first, one.first);
            add(second, one.second);
            if (!firstComesFirst)
                add(first, one.first);
            collisions.checkImpacts(one.first, one.second);
            EXPECT_EQ(first.log, one.firstLog);
            EXPECT_EQ(second.log, one.secondLog);
        }
}

TEST_F(CollisionControlTest, InvalidShipMeetsOnlySceneryAndItems) {
    Recorder ship, other;
    ship.isValidForImpact(false);
    for (const collidableareatypes type : {enemy, enemyShot, background, slidingWall, item, lethalObstacle}) {
        collisions.reset();
        add(other, type);
        add(ship, playerShip);
        // The ship is used in every round, and what an earlier type left in its log would count
        // for this one.
        ship.log.clear();
        collisions.checkImpacts(playerShip, type);
        EXPECT_EQ(!ship.log.empty(), type == slidingWall || type == item || type == lethalObstacle)
            << static_cast<int>(type);
    }
    EXPECT_EQ(collisions.getSlidingY(), 0);
    // The ship is still registered from the last round of the loop, so only the wall is added. It
    // reaches from 100 down to 50, and the ship's upper edge is at 20.
    add(other, slidingWall, {0, 100, 480, -50});
    collisions.checkImpacts(playerShip, slidingWall);
    EXPECT_EQ(collisions.getSlidingY(), 0) << "too far away";
    add(other, slidingWall, {0, 15, 480, -50});
    collisions.checkImpacts(playerShip, slidingWall);
    // This wall's upper edge, 15, lies within the ship's 10 to 20, and it is what getSlidingY
    // gives.
    EXPECT_EQ(collisions.getSlidingY(), 15);
}

// A saucer that an asteroid touches strikes at once at the others that it touches.
TEST_F(CollisionControlTest, HitMayRegisterAndCheck) {
    std::vector<std::unique_ptr<Recorder>> crowd;
    for (int i = 0; i < 200; ++i)
        add(*crowd.emplace_back(std::make_unique<Recorder>()), enemy);
    Recorder asteroid;
    add(asteroid, harmlessToEnemies);
    crowd[0]->setPower(1000);
    crowd[0]->whenHit = [&] {
        crowd[0]->whenHit = {};
        add(*crowd[0], harmfulToEnemies);
        // The list grows from 201 areas to 702 while the outer check is still going through it.
        // That check must not rely on references into the list, which growing may move.
        for (int i = 0; i < 500; ++i)
            add(*crowd[0], item);
        collisions.checkImpacts(enemy, harmfulToEnemies);
    };
    collisions.checkImpacts(enemy, harmlessToEnemies);
    // The first saucer is now registered twice, as an enemy and as harmful to enemies, and the
    // inner check compares the two.
    EXPECT_EQ(crowd[0]->log.find("isHit"), std::string::npos) << "never harmed by itself";
    // The inner check runs while the outer one is still at the first saucer, so the last one is
    // struck with its power of 1000 before the asteroid reaches it.
    EXPECT_EQ(crowd[199]->log, "isHit 1000;harmless;");
    // 200 saucers, the asteroid, the first saucer's second area and 500 items.
    EXPECT_EQ(collisions.impactAreas().size(), 702u);
}

TEST_F(CollisionControlTest, TargetThatFewestAreAfter) {
    const auto best = [&](std::vector<int> locks) {
        // The recorders are held by pointer, so their addresses stay the same while the vector
        // grows; the registered areas refer to them.
        std::vector<std::unique_ptr<Recorder>> areas;
        collisions.reset();
        for (const int count : locks) {
            Recorder& area = *areas.emplace_back(std::make_unique<Recorder>());
            area.isLockable(true);
            for (int i = 0; i < count; ++i)
                area.lockTarget();
            add(area, enemy);
        }
        // Finds the place of the chosen area in the list by its address. Without a target the
        // pointer is null, equals none of them, and the result is -1.
        const auto target = collisions.bestLockableTarget().lock();
        for (std::size_t i = 0; i < areas.size(); ++i)
            if (areas[i].get() == target.get())
                return static_cast<int>(i);
        return -1;
    };
    EXPECT_EQ(best({}), -1);
    EXPECT_EQ(best({2, 1, 2}), 1);
    // With equal counts the first one registered wins.
    EXPECT_EQ(best({1, 1}), 0);
    EXPECT_EQ(best({2, 1, 3}), 0);
    EXPECT_EQ(best({1, 0, 0}), 1);

    std::weak_ptr<CollidableArea> target;
    {
        Recorder gone;
        gone.isLockable(true);
        // Giving back a lock that nobody holds leaves the count at 0 and does not make it
        // negative.
        gone.unlockTarget();
        EXPECT_EQ(gone.lockCount(), 0);
        collisions.reset();
        add(gone, enemy);
        // The result does not keep the area alive: it expires when gone is destroyed at the brace.
        target = collisions.bestLockableTarget();
        EXPECT_FALSE(target.expired());
    }
    EXPECT_TRUE(target.expired());
}

TEST_F(CollisionControlTest, Shapes) {
    const Rect box{10, 20, 10, -10};
    // The second box begins at x 20 and its upper edge is at 10, so the two share only the corner
    // (20, 10).
    EXPECT_TRUE(CollisionControl::impactSquareSquare(box, {20, 10, 5, -5})) << "touching edges count";
    EXPECT_FALSE(CollisionControl::impactSquareSquare(box, {20.1f, 10, 5, -5}));
    struct Line {
        Vec2 start, end;
        bool touches;
    };
    // The box reaches from 10 to 20 both ways. The line from (5, 14) is at y 19 where x is 10 and
    // cuts the corner; the one from (5, 17) is at 22 there and passes above. The upright lines
    // have no slope, so they need care in any calculation that divides by the width.
    const Line lines[] = {
        {{0, 0}, {30, 30}, true},                                 // along a diagonal
        {{0, 30}, {30, 0}, true},                                 // along the other
        {{5, 14}, {16, 25}, true},                                // cuts off the top left corner
        {{5, 17}, {13, 25}, false},                               // passes it by
        {{25, 17}, {17, 25}, false},                              // passes the top right one
        {{15, 25}, {15, 5}, true},   {{15, 25}, {15, 21}, false}, // upright
        {{0, 15}, {12, 15}, true},                                // level, ends inside
    };
    for (const Line& line : lines)
        EXPECT_EQ(CollisionControl::impactSquareLine(box, line.start, line.end), line.touches)
            << line.start.x << ", " << line.start.y;

    CollidableWall wall;
    wall.isValidForImpact(true);
    // As a line the rectangle means its diagonal, from (0, 0) to (30, 30). The second box below
    // lies inside the rectangle but under that diagonal, so it is not touched.
    collisions.addImpactArea({0, 0, 30, 30}, impactarea::line, &wall, background);
    EXPECT_TRUE(collisions.impactBackground(box));
    EXPECT_FALSE(collisions.impactBackground({20, 15, 5, -10}));

    // Its registrant may still change what it is.
    collisions.reset();
    add(wall, background);
    // lastImpactArea gives the registered area itself and not a copy. With its new type it is no
    // longer found among the background.
    collisions.lastImpactArea().type = enemyShot;
    EXPECT_FALSE(collisions.impactBackground(box));
}

}
