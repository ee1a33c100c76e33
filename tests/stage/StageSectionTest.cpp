// What all scripts of all worlds rely on.

#include "../worlds/SectionTest.h"
#include "Enemy_FallingObject.h"

namespace {

using StageSectionTest = SectionTest;

enum Names { carrier, rock };

constexpr Wave waves[] = {
    {1, carrier, 0, {100, -100}, {move(0, -80)}},
    {2, carrier, 1, {100, -100}, {move(0, -80)}, carryExtraShip},
    {3, carrier, 2, {100, -100}, {move(0, -80)}, carryPowerUp},
    {1, rock, 0, {250, 0}, {Enemy_FallingRock::fall()}},
    {2, rock, 1, {350, 0}, {Enemy_FallingRock::fall()}},
};
constexpr Vec2 origin{40, 10};

class Canyon : public StageSection {
public:
    void initEnemies() override {
        enlistCarrier(carrier, _typeItem::powerUp);
        enlist<Enemy_FallingRock>(rock, *addBatch("main.png", 0));
    }

protected:
    void checkForEnemyReset() override { playWaves(waves, origin); }
};

TEST_F(StageSectionTest, RowsSendTheirEnemiesAgainAndAgain) {
    ship.setPosition({-1000, -180});
    auto canyon = enter<Canyon>();
    const auto wait = [&](float seconds) { play(seconds, [&](float dt) { canyon->tick(dt); }); };
    BasicEntity &capsule = *canyon->getEnemy(0), &stone = *canyon->getEnemy(1);
    for (const int item : {shiphit::powerUp, shiphit::extraShip, shiphit::powerUp}) {
        wait(1.2f);
        EXPECT_EQ(capsule.position().x, 140);
        capsule.isHit(1);
        EXPECT_EQ(capsule.getPower(), item);
        capsule.hit(hitstyle::nothing); // picked up
    }
    EXPECT_EQ(stone.getNumTimesDead(), 1);
    EXPECT_EQ(stone.position().x, 390);
    wait(2);
    EXPECT_EQ(stone.getNumTimesDead(), 2);
}

}
