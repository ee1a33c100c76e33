// Blades around a core: they kill and shield, and fly apart when it breaks.

#include "Enemy_RotateAndSplit.h"
#include "../../core/EnemyTest.h"

namespace {

class Enemy_RotateAndSplitTest : public EnemyTest {
protected:
    std::shared_ptr<Enemy_RotateAndSplit> make() {
        const auto blades = std::make_shared<Enemy_RotateAndSplit>(*batch, 0);
        blades->insertAnimationFrame({0, 0, 40, 20});
        blades->setCoreContentSize({40, 40});
        blades->initPieces({0, 0, 30, 8}, 4, {0.06f, 0.08f});
        blades->setSpeed(1);
        return blades;
    }
    std::vector<Rect> lines() const {
        std::vector<Rect> found;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.shape == impactarea::line)
                found.push_back(entry.rect);
        return found;
    }
};

TEST_F(Enemy_RotateAndSplitTest, BladesTurnWithTheCoreAndFlyOffWhenItIsShot) {
    const auto blades = make();
    blades->setInititalRotation(30);
    send(*blades, {240, -140}, {pause(0.5f), pause(2).clockwise(), pause(2).counterclockwise(2)});
    live(*blades, 0.1f);
    ASSERT_EQ(lines().size(), 4u);
    expectNear(lines()[0].origin(), {240 + 17.32f, 140 - 10}); // 20 px from the centre, down to the right
    expectNear({lines()[0].width, lines()[0].height}, {25.98f, -15});
    expectNear(lines()[1].origin(), {240 - 10, 140 - 17.32f});
    live(*blades, 2.4f);
    EXPECT_NEAR(blades->entSprite()->rotation(), 30 + 720, 1);
    live(*blades, 1.5f);
    EXPECT_NEAR(blades->entSprite()->rotation(), 30 + 720 - 270, 1);

    blades->isHit(1);
    const std::vector<Rect> before = lines();
    live(*blades, 0.25f);
    ASSERT_EQ(lines().size(), 4u);
    for (int i = 0; i < 4; ++i) { // straight on, 500 px in half a second
        const Vec2 blade{before[i].width, before[i].height};
        expectNear(lines()[i].origin() - before[i].origin(), blade / blade.length() * 250, 1);
    }
    live(*blades);
    EXPECT_TRUE(lines().empty());
    EXPECT_EQ(blades->getNumTimesDead(), 1);

    // At the end of its path everything is gone at once.
    send(*blades, {240, -140}, {pause(0.5f)});
    EXPECT_EQ(blades->entSprite()->rotation(), 30);
    live(*blades, 0.3f);
    EXPECT_EQ(lines().size(), 4u);
    EXPECT_NEAR(live(*blades), 0.3f, 0.06f);
}

TEST_F(Enemy_RotateAndSplitTest, WreckKeepsItsClimb) {
    const auto blades = make();
    send(*blades, {240, -240}, {move(0, 200)});
    live(*blades, 1);
    const Vec2 place = blades->position();
    blades->isHit(1);
    run.play(0.5f);
    expectNear(blades->position() - place, {0, 25}, 3);
}

}
