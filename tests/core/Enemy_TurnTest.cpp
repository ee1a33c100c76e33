/*
 * Enemies that tilt, turn and shoot are sent along legs, and what they show and fire is read back
 * after each tick. The pictures differ in the x of their rectangle, which serves as their number:
 * 0 to 4 are tilts, 10 to 13 belong to the turn. Enemy_Turn turns only on legs marked with turn,
 * while Enemy_TurnSimpleShot also turns by itself when its path goes back.
 */
#include "Enemy_Turn.h"
#include "EnemyTest.h"

namespace {

constexpr Rect tilts[] = {{0, 0, 40, 20}, {1, 0, 40, 20}, {2, 0, 40, 20}, {3, 0, 40, 20}, {4, 0, 40, 20}};
constexpr Rect turns[] = {{10, 0, 40, 20}, {11, 0, 40, 20}, {12, 0, 40, 20}, {13, 0, 40, 20}};

class ShootingTest : public EnemyTest {
protected:
    // Builds one as a world's enemy does: five tilts, the third one level, four turn pictures, two shots.
    template <class Kind>
    std::shared_ptr<Kind> make() {
        const auto enemy = std::make_shared<Kind>(*batch, 5);
        enemy->initShots({0, 0, 10, 4}, 2, 0.2f, 0.4f);
        // From 5 on, two shots and the enemy itself make 8 the next free z.
        EXPECT_EQ(enemy->getNextZ(), 8);
        for (int i = 0; i < 5; ++i)
            enemy->insertAnimationFrame(tilts[i], i == 2);
        for (const Rect& frame : turns)
            enemy->insertTurnAnimationFrame(frame);
        enemy->setShotPositionDelta({35, -8});
        enemy->setSpeed(1);
        return enemy;
    }

    static float shown(const Enemy& enemy) { return enemy.entSprite()->textureRect().x; }
    int shots() const { return areas(collidableareatypes::enemyShot); }
};

TEST_F(ShootingTest, FiresAheadOnTheLegsThatSaySo) {
    for (const float x : {100.0f, 300.0f}) {
        const auto enemy = make<Enemy_TurnSimpleShot>();
        send(*enemy, {x, -100}, {pause(1), pause(5).fire()});
        // One tick before the second leg. The wait for the first shot has run during the pause, so
        // the shot comes with the leg's first tick.
        live(*enemy, 0.95f);
        EXPECT_EQ(shots(), 0);
        live(*enemy, tickSeconds);
        ASSERT_EQ(shots(), 1); // it had waited long enough
        const bool right = x < 240;
        const Rect shot = collisions.impactAreas().back().rect;
        // The origin of an impact area is its top left corner, so half of the shot's 10 x 4 leads
        // to its centre. The offset of 35 is mirrored with the enemy, and the batch at 280 puts
        // its -100 at 180.
        EXPECT_NEAR(shot.x + 5, right ? x + 35 : x - 35, 0.1f);
        EXPECT_NEAR(shot.y - 2, 180 - 8, 0.1f);
        live(*enemy, 0.4f);
        EXPECT_EQ(shots(), 2);
        const float before = collisions.impactAreas().back().rect.x;
        live(*enemy, 0.1f);
        EXPECT_NEAR(collisions.impactAreas().back().rect.x - before, right ? 50 : -50, 1);
        live(*enemy, 0.25f);
        EXPECT_EQ(shots(), 2); // has no more
    }
}

TEST_F(ShootingTest, IsReadyAgainWhenItsShotsAreGone) {
    const auto enemy = make<Enemy_Turn>();
    send(*enemy, {300, -100}, {pause(5).fire()});
    live(*enemy, 0.6f);
    EXPECT_EQ(shots(), 1);
    // Hit before the second shot was due: that one is never fired, and the first keeps the enemy
    // from being idle until it is gone.
    enemy->isHit(1);
    live(*enemy, 0.7f);
    EXPECT_EQ(enemy->getState(), entitystates::dead);
    EXPECT_EQ(shots(), 1);
    live(*enemy, 0.4f);
    EXPECT_EQ(enemy->getState(), entitystates::idle);
}

TEST_F(ShootingTest, TiltsWithTheClimb) {
    const struct {
        Leg leg;
        float turning, shooting; // the picture of each kind: on curves one goes by the way, the other by the height
    } cases[] = {
        {move(0, 75), 0, 0},  {move(0, 45), 1, 1},   {move(0, -100), 4, 4},  {move(0, 29), 2, 2}, {move(-100, 0), 2, 2},
        {curve(0, 90), 0, 0}, {curve(90, 10), 0, 2}, {curve(90, -10), 4, 2}, {pause(1), 2, 2},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(testing::Message() << each.leg.delta.x << ", " << each.leg.delta.y);
        const auto turning = make<Enemy_Turn>();
        const auto shooting = make<Enemy_TurnSimpleShot>();
        for (Enemy_Turn* enemy : {turning.get(), static_cast<Enemy_Turn*>(shooting.get())}) {
            // Five times the time keeps even the shortest leg going while it is looked at: 29 px
            // take 1.45 s instead of 0.29 s.
            send(*enemy, {300, -100}, {each.leg.pace(5)});
            live(*enemy, 0.45f);
        }
        EXPECT_EQ(shown(*turning), each.turning);
        EXPECT_EQ(shown(*shooting), each.shooting);
    }
}

// Follows an enemy for as long as it flies: how far to the right it came, and how often it was mirrored.
TEST_F(ShootingTest, TurnsWhenItsPathDoes) {
    const struct {
        bool shooting;
        float start;
        Leg there, back;
        float farthest, seconds;
        bool turned;
    } cases[] = {
        {false, 100, move(200, 0), move(-200, 0).turn(), 340, 2 + 0.8f + 2, true},
        {false, 100, move(200, 0), move(-200, 0), 300, 4, false},
        {true, 100, move(200, 0), move(-200, 0), 380, 2 + 1.6f + 2, true},
        {true, 300, move(100, 0), move(-100, 0), 400, 2, false}, // looks to the left already
        {true, 100, curve(200, 0).turn(), move(-100, 0), 380, 2 + 1.6f + 1, true},
        {false, 100, move(200, 0).pace(0), move(-200, 0).turn(), 340, 2, true}, // jumps there: no time to turn either
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(testing::Message() << each.farthest << " in " << each.seconds);
        const auto enemy = each.shooting ? make<Enemy_TurnSimpleShot>() : make<Enemy_Turn>();
        send(*enemy, {each.start, -100}, {each.there, each.back});
        // Read after the enemy is sent, as its side of the play field decides which way it looks
        // at first.
        const bool mirrored = enemy->entSprite()->flipX();
        float farthest = 0, time = 0;
        // Relies on the order of the states: spawned and active come before dying.
        for (; enemy->getState() < entitystates::dying; time += tickSeconds) {
            live(*enemy, tickSeconds);
            farthest = std::max(farthest, enemy->position().x);
        }
        // A leg with pace 0 is a jump, and for it only the time and the mirroring are checked.
        if (each.there.paceFactors.x > 0) {
            EXPECT_NEAR(farthest, each.farthest, 3);
        }
        EXPECT_NEAR(time, each.seconds, 0.1f);
        if (each.there.kind == Leg::Kind::move) {
            EXPECT_EQ(enemy->entSprite()->flipX() != mirrored, each.turned);
        }
    }
}

TEST_F(ShootingTest, ShowsTheTurnForwardsThenMirroredBackwards) {
    const auto enemy = make<Enemy_Turn>();
    send(*enemy, {100, -100}, {curve(100, 0).turn(), move(0, -90)});
    std::string pictures;
    for (int i = 0; i < 26; ++i) {
        live(*enemy, tickSeconds);
        const int picture = static_cast<int>(shown(*enemy));
        // Turn pictures become letters, small ones if mirrored, and tilts become digits. A sign is
        // added only when it changes.
        const char sign =
            static_cast<char>(picture >= 10 ? (enemy->entSprite()->flipX() ? 'a' : 'A') + picture - 10 : '0' + picture);
        if (pictures.empty() || pictures.back() != sign)
            pictures += sign;
    }
    // The turn fills the whole curve: three mirrored pictures, then the fourth no longer mirrored.
    // On the way down the tilt goes from level to steepest one picture at a time.
    EXPECT_EQ(pictures, "abcD234");
}

}
