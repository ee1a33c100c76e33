#include "UI.h"

#include "Engine.h"
#include "GameControl.h"
#include "sheet_main.h"

namespace {

UI* instance = nullptr;

// What lies over what.
enum Depth { lifeBarZ = 0, statusBarZ = 1, pathArrowsZ = 2, stageStatusZ = 4, messagesZ = 16, scanlinesZ, pauseZ };

constexpr float statusBarTravel = 41, statusBarSeconds = 0.5f;

}

UI::UI() {
    instance = this;
    const Size window = Engine::get().visibleSize();
    setContentSize(window);

    batch = std::make_shared<SpriteBatch>("main.png");
    addChild(batch);
    lifeBar = std::make_shared<LifeBar>(batch->texture());
    batch->addChild(lifeBar, lifeBarZ);

    statusBarStrip = batch->addSprite({}, statusBarZ);
    statusBarStrip->setAnchor({0, 1});
    statusBarStrip->setPosition(0, window.height);
    statusBarStrip->setVisible(false);
    statusBar = std::make_unique<StatusBar>(*statusBarStrip);

    pathChoice = std::make_unique<PathChoice>(*batch, pathArrowsZ);
    stageStatus = std::make_unique<StageStatus>(*batch, stageStatusZ, [this] { tickStatusBar(0); });
    for (auto& message : messages)
        message = CvString::create(*batch, fonts::large, 60, messagesZ);

    scanlines = Scanlines::create(*batch, sheets::main::scanline, scanlinesZ);
    scanlines->setLevel(GameControl::getInstance()->getScanlinesLevel());
    buildPausePanel();
}

UI::~UI() {
    instance = nullptr;
}

UI* UI::getInstance() {
    return instance;
}

void UI::buildPausePanel() {
    const Size window = contentSize();
    pausePanel = batch->addSprite({}, pauseZ);
    auto backdrop = pausePanel->addSprite(sheets::main::whiteBlock, 0);
    backdrop->setAnchor({0, 0});
    backdrop->setScale((window.width + 1) / backdrop->contentSize().width,
                       (window.height + 1) / backdrop->contentSize().height);
    backdrop->setColor(colors::black);
    backdrop->setOpacity(120);
    auto label = pausePanel->addSprite(sheets::main::pauseLabel, 5);
    label->setAnchor({1, 0.5f});
    label->setPosition(window.width - 10, 260);

    scanlinesControl = std::make_shared<UI_ScanlinesControl>(batch->texture(), [this](int level) {
        GameControl::getInstance()->setScanlinesLevel(level);
        scanlines->setLevel(level);
    });
    scanlinesControl->setPosition(window.width / 2, 70);
    pausePanel->addChild(scanlinesControl, 6);
    pausePanel->setVisible(false);
}

void UI::resetInput() {
    controls.setButton_Menu_PressedState(false);
    controls.setButton_Y_PressedState(false);
    controls.resetInput();
}

void UI::keyDown(int key) {
    holdKey(key, true);
    if (GameControl::getInstance()->isPaused())
        scanlinesControl->keyDown(key);
}

void UI::keyUp(int key) {
    holdKey(key, false);
    if (GameControl::getInstance()->isPaused())
        scanlinesControl->keyUp(key);
}

void UI::holdKey(int key, bool held) {
    const auto direct = [&](directions direction) {
        if (held)
            controls.addDigitalDirectionalState(direction);
        else
            controls.removeDigitalDirectionalState(direction);
    };
    switch (key) {
    case KEY_CONFIRM:
        return controls.setButton_O_PressedState(held);
    case KEY_BACK:
        return controls.setButton_A_PressedState(held);
    case KEY_SPARE:
        return controls.setButton_U_PressedState(held);
    case KEY_PREVIOUS_WEAPON:
        return controls.setButton_L1_PressedState(held);
    case KEY_NEXT_WEAPON:
        return controls.setButton_R1_PressedState(held);
    case KEY_PAUSE: // pauses when it is let go
        return held ? void() : controls.setButton_Y_PressedState(true);
    case KEY_MENU:
        return held ? void() : controls.setButton_Menu_PressedState(true);
    case KEY_DPAD_UP:
        return direct(directions::up);
    case KEY_DPAD_DOWN:
        return direct(directions::down);
    case KEY_DPAD_LEFT:
        return direct(directions::left);
    case KEY_DPAD_RIGHT:
        return direct(directions::right);
    }
}

void UI::setAnalogInput(int axis, float value) {
    if (axis != AXIS_LEFT_X && axis != AXIS_LEFT_Y)
        return;
    (axis == AXIS_LEFT_X ? stick.x : stick.y) = value;
    controls.setAnalogDirectionalState(stick);
    steerPauseScreen();
}

void UI::steerPauseScreen() {
    const int before = stickKeys.held();
    stickKeys.pressed(stick);
    if (stickKeys.held() == before)
        return;
    scanlinesControl->keyUp(before);
    scanlinesControl->keyDown(stickKeys.held());
}

void UI::showStatusBar() {
    statusBarStrip->setPosition(0, contentSize().height + statusBarTravel);
    statusBarStrip->setVisible(true);
    moveStatusBar(contentSize().height, true);
}

void UI::hideStatusBar() {
    moveStatusBar(contentSize().height + statusBarTravel, false);
}

void UI::moveStatusBar(float y, bool steering) {
    statusBarStrip->stopAllActions();
    statusBarStrip->run(
        action::sequence({action::moveTo(statusBarSeconds, {0, y}), action::call(*this, [this, steering] {
                              setInputEnabled(steering);
                              setWeaponChangeEnabled(steering);
                          })}));
}

bool UI::statusBarIsHidden() const {
    return int(statusBarStrip->position().y) >= int(contentSize().height + statusBarTravel - 1);
}

void UI::write(std::string_view text, float y, Color color, float revealSeconds) {
    if (messagesInUse == int(messages.size()))
        return;
    messages[messagesInUse++]->writeCentred(
        text, y, {.color = color, .revealSeconds = revealSeconds, .wrapWidth = int(contentSize().width)});
}

void UI::hideText() {
    for (auto& message : messages)
        message->setVisible(false);
    messagesInUse = 0;
}

void UI::showPauseScreen() {
    pausePanel->setVisible(true);
    for (auto& child : children())
        GameControl::getInstance()->pauseSchedulerAndActionsRecursive(*child);
    scanlinesControl->setEnabled(true);
    scanlinesControl->resume();
    scanlinesControl->setValue(GameControl::getInstance()->getScanlinesLevel());
    stickKeys.reset();
}

void UI::hidePauseScreen() {
    pausePanel->setVisible(false);
    for (auto& child : children())
        GameControl::getInstance()->resumeSchedulerAndActionsRecursive(*child);
    scanlinesControl->setEnabled(false);
    auto& game = *GameControl::getInstance();
    game.getPreferences().strings["scanlines"] = std::to_string(game.getScanlinesLevel());
    game.saveGamePreferences();
}
