// The guardian of the planet's core, on the proving ground and in the core.

#include "../SectionTest.h"
#include "PlanetF_Core.h"
#include "TestStage.h"

#include <algorithm>

namespace {

using enum soundfxtypes;

class PlanetBossTest : public SectionTest {
protected:
    void TearDown() override { leaveStage(); } // before the game ends
    void leaveStage() {
        if (!stage)
            return;
        stage->removeFromParent();
        stage.reset();
        run.play(tickSeconds); // nodes go with the frame
    }
    void fightOn(_typeDifficulty difficulty) {
        leaveStage();
        game.setDifficultyLevel(difficulty);
        stage = std::make_shared<TestStage>();
        stage->initStage(foreground);
        stage->setPlayerShip(ship);
        layer->addChild(stage, 2);
        boss = &stage->getClouds().getBoss();
        ship.setPosition({60, -180});
    }
    void pass(float seconds, const std::function<void()>& look = {}) {
        play(seconds, [&](float dt) {
            stage->stageTick(dt);
            if (look)
                look();
        });
    }
    // Until hits count.
    void wake() {
        pass(5);
        for (int i = 0; i < 400 && boss->isHit(0) != hitstyle::effective; i++)
            pass(tickSeconds);
    }
    // It takes no harm while it is rolled up.
    void hurtDownTo(int health) {
        for (int i = 0; i < 4000 && boss->getHealth() > health; i++) {
            boss->isHit(1);
            pass(tickSeconds);
        }
        ASSERT_EQ(boss->getHealth(), health);
    }
    int solidParts() const {
        return int(std::ranges::count_if(collisions.impactAreas(),
                                         [this](const ImpactAreaEntry& area) { return area.owner == boss; }));
    }

    std::shared_ptr<TestStage> stage;
    PlanetBoss* boss = nullptr;
};

TEST_F(PlanetBossTest, ItSleepsUntilItIsHit) {
    fightOn(_typeDifficulty::normal);
    pass(3.2f + 5); // it has arrived
    EXPECT_EQ(boss->isHit(5), hitstyle::ineffective);
    pass(10); // and dropped its shield
    const Vec2 post = boss->position();
    pass(10);
    EXPECT_EQ(boss->position(), post);
    EXPECT_NE(sounds.currentMusic(), bgmtypes::bosstheme);
    EXPECT_EQ(boss->isHit(5), hitstyle::ineffective);
    pass(3);
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::bosstheme);
    EXPECT_EQ(boss->getHealth(), 160);
    EXPECT_EQ(boss->isHit(5), hitstyle::effective);
    EXPECT_EQ(boss->getHealth(), 155);
}

TEST_F(PlanetBossTest, ItFightsWithAllItHasAndInTheEndWithMinesAndLight) {
    for (const auto difficulty : {_typeDifficulty::easy, _typeDifficulty::normal, _typeDifficulty::hard}) {
        fightOn(difficulty);
        wake();
        bool untouchable = false;
        const auto staysInSight = [&] {
            untouchable = untouchable || solidParts() == 0; // as it dashes
            ASSERT_TRUE(touchesPlayField(boss->getCollisionCenter(), {20, 20}));
        };
        const auto heard = [&](soundfxtypes sound) { return sounds.soundIsPlaying(sound); };
        bool beams = false;
        const auto watch = [&] {
            staysInSight();
            beams = beams || heard(planetbossbeamr);
        };
        pass(120, watch);
        EXPECT_TRUE(untouchable && beams);
        for (const auto sound : {planetbossfireball, planetbossmultshot, planetbossvertshot, planetbossdropmine})
            EXPECT_TRUE(heard(sound)) << int(sound);

        hurtDownTo(boss->getMaximumHealth() / 4);
        pass(20); // what it had begun
        sounds.stopAllSounds();
        beams = untouchable = false;
        pass(30, watch);
        EXPECT_TRUE(beams && heard(planetbossdropmine));
        EXPECT_FALSE(untouchable || heard(planetbossfireball) || heard(planetbossmultshot)
                     || heard(planetbossvertshot));
    }
}

TEST_F(PlanetBossTest, WhoeverItsDashEndsOnHasTheTimeToFlee) {
    fightOn(_typeDifficulty::normal);
    wake();
    int dashes = 0;
    float rest = 0; // so long it has stood still without doing harm
    Vec2 before;
    pass(120, [&] {
        if (solidParts() == 0) {
            rest = boss->position() == before ? rest + tickSeconds : 0;
        } else if (rest > 0) {
            EXPECT_GT(rest, 0.9f);
            ++dashes;
            rest = 0;
        }
        before = boss->position();
    });
    EXPECT_GT(dashes, 0);
}

TEST_F(PlanetBossTest, ItsMinesBurstInEightDirections) {
    const auto batch = std::make_shared<SpriteBatch>("thecore.png");
    layer->addChild(batch);
    PlanetBoss_EnergyMine mines(*batch, 0);
    const auto dangers = [&](float seconds) {
        play(seconds, [&](float dt) { mines.tick(dt); });
        return collisions.impactAreas().size();
    };
    mines.fire({240, 140});
    EXPECT_EQ(dangers(1.9f), 1u);
    EXPECT_EQ(dangers(0.3f), 8u);
    EXPECT_EQ(dangers(2), 0u);
    for (int i = 0; i < 5; i++) // the fifth takes the first one up again
        mines.fire({240, 140});
    EXPECT_EQ(dangers(0.1f), 4u);
}

TEST_F(PlanetBossTest, TheCoreLetsTheShipGoOnWhenItHasFallen) {
    const auto core = enter<PlanetF_Core>();
    auto& guardian = dynamic_cast<PlanetBoss&>(*core->getEnemy(core->getNumEnemies() - 1));
    const auto pass = [&](float seconds) { play(seconds, [&](float dt) { core->tick(dt); }); };
    ship.spawn();
    ship.setPosition({-1000, -180});
    pass(30);
    ASSERT_EQ(guardian.getState(), entitystates::active);
    EXPECT_TRUE(ui->lifeBarIsActive());
    const int score = game.getScore();
    for (int i = 0; i < 2000 && guardian.getHealth() > 0; i++) {
        guardian.isHit(10);
        pass(tickSeconds);
    }
    EXPECT_GE(game.getScore(), score + 5000);
    EXPECT_TRUE(core->bossIsDying());
    EXPECT_FALSE(ship.isValidForImpact());
    pass(10);
    EXPECT_EQ(core->getState(), sectionstates::active);
    EXPECT_TRUE(collisions.impactAreas().empty());
    pass(1);
    EXPECT_EQ(core->getState(), sectionstates::exiting);
    pass(4);
    EXPECT_EQ(core->getState(), sectionstates::done);
}

}
