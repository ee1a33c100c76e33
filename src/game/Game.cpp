#include "Game.h"

#include "EffectsControl.h"
#include "Engine.h"
#include "GameControl.h"
#include "GameOver.h"
#include "Game_Layers.h"
#include "Opening.h"
#include "Scanlines.h"
#include "Settings.h"
#include "SoundControl.h"
#include "Starfield.h"
#include "TileMap.h"
#include "UI.h"
#include "sheet_black.h"

Game::Game(const Settings& settings)
    : hub(std::static_pointer_cast<Starfield>(Starfield::getInstance()->shared_from_this())) {
    const Size window = Engine::get().visibleSize();
    auto& control = *GameControl::getInstance();
    auto ui = UI::getInstance()->shared_from_this();

    stageForeground = std::make_shared<Node>();
    stageForeground->setPosition(0, 280); // the top left corner of the play area
    stageForeground->setVisible(false);
    control.getMainBatchNode()->setPosition(0, window.height);
    gameOver = std::make_shared<GameOver>(settings.cheatCodes);
    auto blackBatch = std::make_shared<SpriteBatch>("black.png");
    blackBatch->texture()->setNearest(true);
    scanlineOverlay = Scanlines::create(*blackBatch, sheets::black::scanline, 0);
    scanlineOverlay->setVisible(false);

    addChild(hub, layers::hub);
    addChild(control.getMainBatchNode(), layers::mainBatch);
    addChild(stageForeground, layers::stageForeground);
    addChild(EffectsControl::getInstance()->getTileMap(), layers::fullScreenEffects);
    addChild(ui, layers::hud);
    addChild(gameOver, layers::gameOver);
    addChild(blackBatch, layers::scanlines);

    // The play field is 480 wide on every screen; the HUD is not stretched with it.
    setScaleX(control.scaleXFactor());
    ui->setScaleX(1 / control.scaleXFactor());
    ticker.start(0.05f);
}

Game::~Game() {
    GameControl::getInstance()->stopSchedulerAndActionsRecursive(*this);
}

void Game::onEnter() {
    Engine::get().setControllerListener(this);
}

void Game::onExit() {
    Engine::get().setControllerListener(nullptr);
}

void Game::onKeyDown(int key, float value) {
    menuKeyPressed.reset();
    if (key == KEY_MENU && value == 1)
        menuKeyPressed = Engine::get().milliseconds();
    if (opening)
        opening->keyDown(key);
    UI::getInstance()->keyDown(key);
    hub->keyDown(key);
    if (gameOver->takesKeys())
        gameOver->keyDown(key);
}

void Game::onKeyUp(int key, float value) {
    if (key == KEY_MENU && value == 0) {
        // Some systems deliver a tap of the menu key whole; a release that comes later was meant for the system.
        if (menuKeyPressed != Engine::get().milliseconds())
            return;
        key = KEY_PAUSE;
    }
    if (key == KEY_PAUSE && GameControl::getInstance()->isPaused())
        resumeGame();
    else
        keyUp(key);
}

void Game::keyUp(int key) {
    if (opening)
        opening->keyUp(key);
    UI::getInstance()->keyUp(key);
    hub->keyUp(key);
    if (gameOver->takesKeys())
        gameOver->keyUp(key);
}

void Game::onAxisEvent(int axis, float value) {
    UI::getInstance()->setAnalogInput(axis, value);
    const Vec2 stick = UI::getInstance()->getStick();
    hub->setAnalogInput(stick);
    if (gameOver->takesKeys())
        gameOver->setAnalogInput(stick);
}

void Game::pauseGame() {
    ticker.stop();
    for (auto& child : children())
        if (child.get() != UI::getInstance())
            GameControl::getInstance()->pauseSchedulerAndActionsRecursive(*child);
    GameControl::getInstance()->setPause(true);
    SoundControl::getInstance()->pause();
    UI::getInstance()->showPauseScreen();
}

void Game::resumeGame() {
    UI::getInstance()->hidePauseScreen();
    UI::getInstance()->resetInput();
    GameControl::getInstance()->resumeSchedulerAndActionsRecursive(*this);
    GameControl::getInstance()->setPause(false);
    ticker.start(0.05f);
    SoundControl::getInstance()->unpause();
}

// The hub covers the game while a lost game fades away.
void Game::putStarfieldOverGame() {
    hub->setOpacity(1);
    hub->setZ(layers::hubOverGame);
    hub->run(action::fadeIn(1));
}

void Game::putStarfieldBelowGame() {
    hub->setZ(layers::hub);
}
