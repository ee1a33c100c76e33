// The screens that only the player's eyes and keys talk to.

#include "Continue.h"
#include "Ending.h"
#include "FrontEndTest.h"
#include "GameInstructions.h"
#include "GameOver.h"
#include "Opening.h"
#include "StageSelect.h"
#include "TitleScreen.h"

namespace {

class ScreensTest : public FrontEndTest {
protected:
    template <class Screen>
    std::shared_ptr<Screen> show(std::shared_ptr<Screen> screen) {
        layer->addChild(screen);
        return screen;
    }
};

TEST_F(ScreensTest, TheTitleAnswersOnceItsMenuIsThere) {
    auto title = TitleScreen::create();
    title->play(0);
    press(*title, {KEY_CONFIRM}, 1); // too early
    EXPECT_FALSE(title->willStartGame());
    pass(*title, 3.5f);
    title->setAnalogInput({0.2f, 0.9f});
    title->setAnalogInput({0.2f, 0.95f}); // still held
    press(*title, {KEY_CONFIRM});
    EXPECT_TRUE(title->willReadInstructions());
}

TEST_F(ScreensTest, OnlyOpenWorldsCanBeChosen) {
    for (int world = 1; world < numberOfStages; world++)
        if (world != int(_typeStage::ice))
            game.setStageAsCompleted(_typeStage(world));
    bool leaving = false;
    auto worlds = show(std::make_shared<StageSelect>(Texture::load("space.png"), [&] { leaving = true; }));
    const auto choose = [&](std::initializer_list<int> keys) {
        worlds->reset();
        worlds->setState(StageSelect::State::selecting);
        press(*worlds, {KEY_CONFIRM}, 3); // nothing to press yet
        press(*worlds, keys);
        pass(*worlds, 5);
        return worlds->getState() == StageSelect::State::chosen;
    };
    EXPECT_FALSE(choose({KEY_DPAD_LEFT, KEY_CONFIRM})); // Fire is done
    EXPECT_FALSE(choose({KEY_DPAD_RIGHT, KEY_CONFIRM}));
    EXPECT_TRUE(choose({KEY_CONFIRM})); // it begins on the one that is left
    EXPECT_EQ(worlds->getSelectedStage(), _typeStage::ice);
    EXPECT_TRUE(leaving);
    game.setStageAsCompleted(_typeStage::ice);
    EXPECT_TRUE(choose({KEY_CONFIRM}));
    EXPECT_EQ(worlds->getSelectedStage(), _typeStage::planet);
}

TEST_F(ScreensTest, TheCountdownWaitsTenDigitsForAnAnswer) {
    auto countdown = Continue::create();
    countdown->beginCountdown();
    pass(*countdown, 8);
    EXPECT_FALSE(countdown->continueOptionSelected());
    pass(*countdown, 6);
    EXPECT_TRUE(countdown->continueOptionSelected());
    EXPECT_FALSE(countdown->willContinueGame());

    countdown->beginCountdown();
    press(*countdown, {KEY_CONFIRM}, 1.3f);
    EXPECT_TRUE(countdown->willContinueGame());
    game.setGameMode(_typeGameMode::fourCredits);
    countdown->beginCountdown();
    EXPECT_TRUE(textsIn(*countdown).contains("CREDITS: 4"));
    game.setGameMode(_typeGameMode::progressSave);
    countdown->beginCountdown();
    EXPECT_FALSE(textsIn(*countdown).contains("CREDITS: 4"));
}

TEST_F(ScreensTest, CheatsNeedTheirWholeCodeAndACodeThatIsSet) {
    using enum directions;
    auto letters = show(std::make_shared<GameOver>(
        std::array<Settings::CheatCode, numberOfCheats>{{{}, {up, up, down, down, left, right, left, right}, {}}}));
    letters->playGameOverSequence();
    EXPECT_EQ(letters->cheatEnabled(), _typeCheat::none);
    constexpr int u = KEY_DPAD_UP, d = KEY_DPAD_DOWN, l = KEY_DPAD_LEFT, r = KEY_DPAD_RIGHT;
    press(*letters, {l, u, u, d, d, l, r, l}, 0.05f);
    EXPECT_EQ(letters->cheatEnabled(), _typeCheat::none);
    letters->setAnalogInput({1, 0});
    EXPECT_EQ(letters->cheatEnabled(), _typeCheat::extraLives);
    pass(*letters, 6);
    EXPECT_EQ(letters->gameOverSequenceState(), GameOver::State::readyToFade);
}

TEST_F(ScreensTest, TheManualIsReadPageByPageAndCloses) {
    for (const int pages : {0, 1, 6, 19, 25}) {
        auto manual = show(GameInstructions::create());
        pass(*manual, 1.2f);
        for (int i = 0; i < pages; i++)
            press(*manual, {KEY_DPAD_LEFT}, 1.3f);
        press(*manual, {KEY_BACK}, 1.3f);
        EXPECT_TRUE(manual->isFinished()) << pages;
        manual->removeFromParent();
    }
}

TEST_F(ScreensTest, TheOpeningTellsItsStoryOrIsSkipped) {
    auto opening = show(Opening::create());
    opening->playOpening();
    float length = 0;
    for (; !opening->isFinished() && length < 100; length++)
        pass(*opening, 1);
    EXPECT_NEAR(length, 57, 2);

    opening = show(Opening::create());
    opening->playOpening();
    pass(*opening, 3);
    press(*opening, {KEY_CONFIRM}, 3); // the thank-you gives way to the story
    EXPECT_FALSE(opening->isFinished());
    EXPECT_TRUE(textsIn(*opening).contains("YEAR 200X:"));
    press(*opening, {KEY_CONFIRM});
    EXPECT_TRUE(opening->isFinished());
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::title);
}

TEST_F(ScreensTest, TheEndingsScrollToTheirEnd) {
    for (const auto& [beginner, seconds] : {std::pair{false, 107.5f}, {true, 48.5f}}) {
        auto ending = Ending::create(beginner);
        ending->playEnding();
        pass(*ending, seconds - 3);
        EXPECT_FALSE(ending->isFinished());
        pass(*ending, 6);
        EXPECT_TRUE(ending->isFinished());
    }
}

}
