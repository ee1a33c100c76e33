// The flow around the worlds: pause, background, game over.

#include "PlayTest.h"

namespace {

class FlowTest : public PlayTest {
protected:
    void toStage() {
        pilot.visit(_typeStage::metropolis, _typeDifficulty::easy);
        pilot.setImmortal(true);
        ASSERT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::stage); }, 60));
        run.play(4);
    }

    // To the moment in which its boss begins to fall.
    void beatTheFireWorld() {
        pilot.visit(_typeStage::fire, _typeDifficulty::beginner);
        pilot.setImmortal(true);
        const auto& areas = CollisionControl::getInstance()->impactAreas();
        const auto core = [&] {
            return std::ranges::find(areas, collidableareatypes::weakPointPart, &ImpactAreaEntry::type);
        };
        ASSERT_TRUE(pilot.playUntil([&] { return core() != areas.end(); }, 120));
        core()->owner->weakPointIsHit(1000);
    }
};

TEST_F(FlowTest, PauseStopsEverythingAndOnlyInPlay) {
    toStage();
    run.tap(KEY_PAUSE);
    run.play(0.1);
    ASSERT_TRUE(GameControl::getInstance()->isPaused());
    const Vec2 ship = PlayerShip::getInstance()->position();
    const float time = session.game().currentStage()->getStageTime();
    run.press(KEY_DPAD_RIGHT);
    run.play(5);
    run.release(KEY_DPAD_RIGHT);
    EXPECT_EQ(PlayerShip::getInstance()->position(), ship);
    EXPECT_EQ(session.game().currentStage()->getStageTime(), time);
    run.tap(KEY_PAUSE);
    run.play(1);
    EXPECT_FALSE(GameControl::getInstance()->isPaused());
    EXPECT_GT(session.game().currentStage()->getStageTime(), time);
}

TEST_F(FlowTest, APauseAskedForInAMenuDoesNotStrikeLater) {
    run.play(1);
    run.tap(KEY_PAUSE);
    pilot.visit(_typeStage::metropolis, _typeDifficulty::easy);
    for (int i = 0; i < 100; i++) {
        run.tap(KEY_CONFIRM);
        ASSERT_FALSE(GameControl::getInstance()->isPaused());
    }
}

TEST_F(FlowTest, TheSystemsMenuKeyPausesOnlyWhenItsTapComesWhole) {
    toStage();
    Game& game = session.game();
    game.onKeyDown(KEY_MENU, 1);
    run.play(0.1);
    game.onKeyUp(KEY_MENU, 0);
    run.play(0.1);
    EXPECT_FALSE(GameControl::getInstance()->isPaused());
    game.onKeyDown(KEY_MENU, 1);
    game.onKeyUp(KEY_MENU, 0);
    run.play(0.1);
    EXPECT_TRUE(GameControl::getInstance()->isPaused());
}

TEST_F(FlowTest, AGameLostInTheWarpCanBeContinuedAfterTheArrival) {
    pilot.visit(_typeStage::metropolis, _typeDifficulty::beginner, 0);
    run.play(3);
    while (!GameControl::getInstance()->gameOver())
        GameControl::getInstance()->loseLife();
    run.play(4.5);
    for (int i = 0; i < 8; i++)
        run.tap(KEY_DPAD_UP);
    run.play(10);
    EXPECT_TRUE(flowIs(flowstates::stage));
    EXPECT_FALSE(Starfield::getInstance()->visible());
}

TEST_F(FlowTest, AGameLostOnTheArrivalLeadsBackIntoSpace) {
    for (const double seconds : {5.5, 9.0}) {
        GameControl::getInstance()->reset();
        pilot.visit(_typeStage::fire, _typeDifficulty::normal);
        run.play(seconds);
        ASSERT_TRUE(flowIs(flowstates::warp));
        ASSERT_EQ(pilot.loseAndAnswer(KEY_CONFIRM), flowstates::worldSelection);
        run.play(10);
        EXPECT_TRUE(Starfield::getInstance()->visible()) << seconds;
    }
}

TEST_F(FlowTest, ABossThatFallsWithTheLastShipIsBeaten) {
    beatTheFireWorld();
    while (!GameControl::getInstance()->gameOver())
        GameControl::getInstance()->loseLife();
    run.play(4);
    for (int i = 0; i < 8; i++)
        run.tap(KEY_DPAD_UP);
    ASSERT_TRUE(flowIs(flowstates::stage));
    run.play(0.1);
    EXPECT_EQ(SoundControl::getInstance()->currentMusic(), bgmtypes::stageend);
    EXPECT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::worldSelection); }, 60));
}

TEST_F(FlowTest, AWorldIsSavedAsSoonAsItsBossFalls) {
    beatTheFireWorld();
    auto& control = *GameControl::getInstance();
    control.setGameMode(_typeGameMode::progressSave);
    run.play(0.2);
    ASSERT_TRUE(flowIs(flowstates::stage));
    control.loadGamePreferences(); // as the next start does
    EXPECT_EQ(control.getOriginalGameNumber("fire"), 1);
    EXPECT_EQ(control.getSavedScore(), control.getScore());
}

TEST_F(FlowTest, TheLastBattleEndsWithTheGameAndBeginsAnewWithAContinue) {
    pilot.visit(_typeStage::planet, _typeDifficulty::normal);
    auto& control = *GameControl::getInstance();
    control.setStageAsCompleted(_typeStage::planet); // so a continue leads straight into the battle
    for (int battle = 0; battle < 2; battle++) {
        run.play(5);
        ASSERT_EQ(pilot.loseAndAnswer(KEY_CONFIRM), flowstates::finalBattle);
    }
    run.play(1);
    EXPECT_FALSE(Starfield::getInstance()->readyToReleasePlanetStage());
    ASSERT_EQ(pilot.loseAndAnswer(KEY_BACK), flowstates::title);
    control.reset(); // as a new game does
    run.play(30);
    EXPECT_TRUE(UI::getInstance()->lifeBarIsReady()); // nobody fights behind the menus
}

TEST_F(FlowTest, APauseInItsLastMomentDoesNotLoseTheEnding) {
    ASSERT_TRUE(pilot.visitTheMaster(_typeDifficulty::easy));
    pilot.setImmortal(true);
    const auto beatHim = [] {
        for (const ImpactAreaEntry& entry : CollisionControl::getInstance()->impactAreas())
            if (entry.type == collidableareatypes::weakPointPart)
                entry.owner->weakPointIsHit(1000);
        return UI::getInstance()->lifeBarIsReady();
    };
    ASSERT_TRUE(pilot.playUntil([] { return UI::getInstance()->lifeBarIsActive(); }, 30));
    ASSERT_TRUE(pilot.playUntil(beatHim, 30));
    // Paused in every tick, so in the last one too.
    for (int frame = 0; frame < 3000 && !Starfield::getInstance()->readyForGameEnding(); frame++) {
        run.press(KEY_PAUSE);
        run.release(KEY_PAUSE);
        run.step();
    }
    ASSERT_TRUE(GameControl::getInstance()->isPaused());
    run.tap(KEY_PAUSE);
    run.play(0.1);
    EXPECT_TRUE(flowIs(flowstates::ending));
}

TEST_F(FlowTest, TheImpatientHearTheMusicOfTheSelection) {
    for (int taps = 0; taps < 50 && !flowIs(flowstates::warp); taps++) {
        run.tap(KEY_CONFIRM);
        run.play(0.3);
    }
    ASSERT_TRUE(flowIs(flowstates::warp));
    EXPECT_EQ(SoundControl::getInstance()->currentMusic(), bgmtypes::stageselect);
    EXPECT_EQ(SoundControl::getInstance()->musicState(), musicstates::playing);
}

TEST_F(FlowTest, AWorldThatBeginsWithALostGameLeavesItsMusicAlone) {
    pilot.visit(_typeStage::metropolis, _typeDifficulty::beginner);
    ASSERT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::stage); }, 60));
    while (!GameControl::getInstance()->gameOver())
        GameControl::getInstance()->loseLife();
    run.play(4);
    EXPECT_EQ(SoundControl::getInstance()->currentMusic(), bgmtypes::gameover);
    for (int i = 0; i < 8; i++)
        run.tap(KEY_DPAD_UP);
    EXPECT_EQ(SoundControl::getInstance()->currentMusic(), bgmtypes::metropolisstage);
}

TEST(GameTest, TheSameSeedAndKeysGiveTheSameGame) {
    const auto play = [] {
        struct Game : PlayTest {
            void TestBody() override {}
            auto result() {
                pilot.visit(_typeStage::fire, _typeDifficulty::normal, 2);
                pilot.setImmortal(true);
                pilot.playUntil([] { return false; }, 90);
                return std::tuple(GameControl::getInstance()->getScore(), PlayerShip::getInstance()->position(),
                                  GameControl::getInstance()->getTotalLostLives(), randomNumber());
            }
        };
        return std::make_unique<Game>()->result();
    };
    const auto first = play();
    EXPECT_EQ(first, play());
    EXPECT_GT(std::get<0>(first), 0);
}

}
