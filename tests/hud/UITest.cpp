// The heads-up display as the player reads it.

#include "HudTest.h"

namespace {

class UITest : public HudTest {
protected:
    std::vector<std::string> texts() const { // all that is shown, in the order of drawing
        std::vector<std::string> all;
        for (auto& child : ui->children().front()->children())
            if (auto* text = dynamic_cast<CvString*>(child.get()); text && text->visible())
                all.push_back(text->shownText());
        return all;
    }
};

TEST_F(UITest, TextIsWrittenWrappedAndRevealed) {
    auto text = CvString::create(*game.getMainBatchNode(), fonts::large, 16, 0);
    text->write("Hi! 12:5 \xe9", {.position = {100, 0}, .wrapWidth = 200});
    std::vector<int> glyphs; // by their place in the font
    for (int i = 0; i < 10; i++)
        glyphs.push_back(int(static_cast<Sprite&>(*text->childWithTag(i)).textureRect().x - 206) / 17);
    EXPECT_EQ(glyphs, (std::vector<int>{7, 8, 39, 36, 27, 28, 37, 31, 36, 35}));
    text->write("ABCDEFGHIJKLMNOPQRSTUVW", {.position = {100, 0}, .wrapWidth = 200, .lineStart = {110, 5}});
    EXPECT_EQ(text->shownText(), "ABCDEFGHIJKLMNOP"); // no more than there is room for
    EXPECT_EQ(text->childWithTag(11)->position(), (Vec2{176, 0}));
    EXPECT_EQ(text->childWithTag(12)->position(), (Vec2{10, -23}));

    text->write("ABCDEFGHIJ", {.revealSeconds = 1});
    run.play(0.5);
    EXPECT_EQ(text->shownText(), "ABCDEF");
    EXPECT_FALSE(text->isComplete());
    run.play(0.5);
    EXPECT_TRUE(text->isComplete());
}

TEST_F(UITest, TwoMessagesFitAndAThirdWaits) {
    for (const char* line : {"FIRST", "SECOND", "THIRD"})
        ui->write(line, 200, colors::white);
    EXPECT_EQ(texts(), (std::vector<std::string>{"FIRST", "SECOND"}));
    ui->hideText();
    ui->write("THIRD", 200, colors::white);
    EXPECT_EQ(texts(), (std::vector<std::string>{"THIRD"}));
}

TEST_F(UITest, TheStatusScreenCountsUpAndPaysTheBonusOnce) {
    game.setDifficultyLevel(_typeDifficulty::hard);
    const auto step = [&] {
        for (int ticks = 0; !ui->stageCompleteStepDone() && ticks < 200; ticks++)
            run.play(tickSeconds);
        run.play(1);
    };
    ui->configStageCompleteStatusScreen({.enemiesDestroyed = 10, .livesLost = 2, .seconds = 187, .rank = 3});
    ui->showStageStatusMessage(true);
    step();
    ui->showGameTime();
    step();
    ui->showKilledEnemies();
    step();
    ui->showLostLives();
    step();
    EXPECT_EQ(texts(), (std::vector<std::string>{"03:07", "10", "2"}));
    ui->hideStageStatusScreen();
    ui->showRank();
    step();
    EXPECT_EQ(texts(), (std::vector<std::string>{"BONUS: 5000"}));
    EXPECT_EQ(game.getScore(), 5000);
}

TEST_F(UITest, TheLifeBarFollowsTheBossOnceItIsFull) {
    const auto tick = [&](float dt) { ui->tickLifeBar(dt); };
    ui->setLifeBarFullHealth(1500.7f);
    ui->showLifeBar(2, _lifeBarType::boss);
    play(2.6f, tick);
    EXPECT_FALSE(ui->lifeBarIsActive());
    play(0.3f, tick);
    ASSERT_TRUE(ui->lifeBarIsActive());
    const Sprite& bar = static_cast<Sprite&>(*ui->children().front()->children().front());
    const auto fill = [&] {
        return static_cast<Sprite&>(*bar.children().front()->children().front()).contentSize().width;
    };
    for (const auto& [health, width] : {std::pair{750.0f, 190.0f}, {-20, 0}, {9000, 380}}) {
        ui->setLifeBarCurrentHealth(health);
        EXPECT_EQ(fill(), width);
    }
    ui->hideLifeBar();
    play(0.6f, tick);
    EXPECT_FALSE(ui->lifeBarIsReady());
    play(0.2f, tick);
    EXPECT_TRUE(ui->lifeBarIsReady());
}

TEST_F(UITest, TheNearerArrowWinsWhenTheTimeIsUp) {
    ship.entSprite()->setPosition(300, -100);
    ui->showPathOptions({{450, 200}, 45}, {{450, 50}, 315}, 3.5f);
    run.play(3.4);
    EXPECT_EQ(ui->getChosenPath(), 0);
    run.play(0.3);
    EXPECT_EQ(ui->getChosenPath(), 1);
    ui->pathAcquired();
    EXPECT_EQ(ui->getChosenPath(), 0);
    run.play(2);

    ship.entSprite()->setPosition(300, -280);
    ui->showPathOptions({{450, 200}, 45}, {{450, 50}, 315}, 1);
    run.play(0.5);
    ui->showPauseScreen(); // time stands still
    run.play(5);
    ui->hidePauseScreen();
    EXPECT_EQ(ui->getChosenPath(), 0);
    run.play(0.7);
    EXPECT_EQ(ui->getChosenPath(), 2);
}

TEST_F(UITest, AResetLetsGoOfEverythingUntilTheNextKey) {
    ui->keyDown(KEY_CONFIRM);
    ui->keyUp(KEY_PAUSE);
    ASSERT_TRUE(ui->getFireCommand() && ui->getPauseCommand());
    ui->resetInput();
    EXPECT_FALSE(ui->getFireCommand() || ui->getPauseCommand());
    ui->keyDown(KEY_BACK);
    EXPECT_TRUE(ui->getFireCommand()); // it was held all the time
    EXPECT_FALSE(ui->getPauseCommand());
}

TEST_F(UITest, TheStickKnowsBothItsAxesWhateverElseSteers) {
    ui->setAnalogInput(AXIS_LEFT_Y, -1);
    ui->resetInput();
    ui->setAnalogInput(AXIS_LEFT_X, 0.5f); // still held up
    EXPECT_EQ(ui->getMoveDirection(), directions::upRight);
    EXPECT_EQ(ui->getMoveIntensity(), (Vec2{0.5f, 1}));
    EXPECT_EQ(ui->getStick(), (Vec2{0.5f, -1}));
    ui->setAnalogInput(AXIS_LEFT_Y, 0);
    ui->keyDown(KEY_DPAD_LEFT);
    ui->setAnalogInput(AXIS_LEFT_X, -0.2f); // brushed
    EXPECT_EQ(ui->getMoveDirection(), directions::left);
    EXPECT_EQ(ui->getStick(), (Vec2{-0.2f, 0}));
}

TEST_F(UITest, ScanlinesAreSetOnThePauseScreenAndKept) {
    game.setScanlinesLevel(3);
    game.setPause(true);
    ui->showPauseScreen();
    ui->setAnalogInput(AXIS_LEFT_X, 1);
    run.play(0.1);
    EXPECT_EQ(game.getScanlinesLevel(), 4);
    run.play(3);
    EXPECT_EQ(game.getScanlinesLevel(), 5);
    ui->setAnalogInput(AXIS_LEFT_X, 0);
    ui->keyDown(KEY_DPAD_LEFT);
    run.play(0.2);
    ui->keyUp(KEY_DPAD_LEFT);
    ui->hidePauseScreen();
    GameControl::getInstance()->loadGamePreferences();
    EXPECT_EQ(game.getPreferences().strings["scanlines"], "4");
}

}
