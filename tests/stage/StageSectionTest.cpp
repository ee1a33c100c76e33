// What the sections of all worlds rely on.

#include "../worlds/SectionTest.h"
#include "Enemy_FallingObject.h"
#include "LastSection.h"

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

// Its boss comes after 10 s.
class Lair : public LastSection {
public:
    Lair() { setFight({.silence = 7, .barLead = 3, .bar = _lifeBarType::planetCore}); }
    void initEnemies() override {
        auto& guard = place<Enemy_Basic>(*addBatch("main.png", 0));
        guard.setStartPosition({400, -100});
        guard.setStartTime(10);
        guard.setSpeed(60);
        guard.insertLeg(move(-100, 0));
        boss = &guard;
    }

protected:
    void updateSection(float dt) override { updateFight(dt); }
};

TEST_F(StageSectionTest, MusicAndLifeBarAnnounceTheBoss) {
    sounds.playMusic(bgmtypes::firestage);
    auto lair = enter<Lair>();
    const auto playUntil = [&](float seconds) {
        play(seconds - lair->getSectionTime(), [&](float dt) {
            lair->tick(dt);
            ship.tick(dt);
        });
    };
    playUntil(2.9f);
    EXPECT_EQ(sounds.musicState(), musicstates::playing);
    playUntil(6.9f);
    EXPECT_NE(sounds.musicState(), musicstates::playing);
    EXPECT_TRUE(ui->lifeBarIsReady());
    playUntil(7.2f);
    EXPECT_FALSE(ui->lifeBarIsReady());
    playUntil(10.2f);
    EXPECT_TRUE(ui->lifeBarIsActive());
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::bosstheme);

    // They fall together. The ship that comes back is as safe as one that never fell.
    ship.dieWithStyle(_typeDeath::destroyed);
    lair->getEnemy(0)->isHit(1000);
    playUntil(15);
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::stageend);
    EXPECT_FALSE(ship.isRespawning());
    EXPECT_FALSE(ship.isValidForImpact());
}

}
