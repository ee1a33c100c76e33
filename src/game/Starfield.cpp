#include "Starfield.h"

#include "Atmosphere.h"
#include "BasicPreStage.h"
#include "Engine.h"
#include "GameControl.h"
#include "Game_Layers.h"
#include "PlayerShip.h"
#include "Random.h"
#include "ScrollingStripe.h"
#include "UI.h"
#include "sheet_space.h"

#include <cmath>

namespace {

Starfield* instance = nullptr;

// What lies over what in the space batch.
enum Depth { tunnelZ = 0, marginsZ = 1, starsZ = 3, atmosphereZ = 53, shipZ = 54, stageSelectZ = 55, flashZ = 56 };

constexpr int numberOfStars = 50;
constexpr int warpStepsAtFullSpeed = 20;
constexpr float accelerationSeconds = 2, cruiseWithoutGame = 2, decelerationSeconds = 1.5f;
constexpr float untilPreStageEnds = -1; // as the cruise's length

void setScroll(float x) {
    GameControl::getInstance()->setStageTimes100PX({x, 0});
}

// At which a world comes up or sinks, in pixels per second.
float worldSpeed() {
    return 320 / GameControl::getInstance()->getStageInOutDuration();
}

}

Starfield::Starfield() {
    instance = this;
    buildSpace();
    buildScreens();
    setVisible(false);
}

Starfield::~Starfield() {
    instance = nullptr;
}

Starfield* Starfield::getInstance() {
    return instance;
}

void Starfield::buildSpace() {
    spaceBatch = std::make_shared<SpriteBatch>("space.png");
    preStageBatch = std::make_shared<SpriteBatch>("prestage.png");
    preStageBatch->setPosition(0, 280);
    spaceBatch->texture()->setNearest(true);
    preStageBatch->texture()->setNearest(true);
    addChild(spaceBatch, 0);
    addChild(preStageBatch, 1);

    tunnel = ScrollingStripe::create(*spaceBatch, sheets::space::warpTunnel);
    tunnel->setScale(2, 2.2f);
    const float height = tunnel->getSize().height, margin = std::ceil((320 - height) / 2);
    tunnel->setPosition(0, 320 - (320 - height) / 2);
    tunnel->addInParent(*spaceBatch, tunnelZ);
    tunnel->scroll(5, ScrollDirection::left);
    for (const float y : {320.0f, margin}) {
        auto bar = spaceBatch->addSprite(sheets::space::spaceMargin, marginsZ);
        bar->setAnchor({0, 1});
        bar->setPosition(0, y);
        bar->setScale(480 / sheets::space::spaceMargin.width, margin / sheets::space::spaceMargin.height);
        bar->setColor(colors::black);
        margins.push_back(std::move(bar));
    }

    for (int i = 0; i < numberOfStars; i++) {
        auto sprite = spaceBatch->addSprite(sheets::space::star[randomBelow(6)], starsZ + i);
        const float x = float(20 + randomBelow(460)), y = float(2 + randomBelow(316));
        sprite->setPosition(x, y);
        stars.push_back({std::move(sprite), float(6 + randomBelow(11))});
    }

    atmosphere = std::make_shared<Atmosphere>(spaceBatch->texture());
    spaceBatch->addChild(atmosphere, atmosphereZ);
    flash = spaceBatch->addSprite(sheets::space::whiteFlash, flashZ);
    flash->setAnchor({0, 0});
    flash->setScale(10);
    flash->setVisible(false);
}

void Starfield::buildScreens() {
    const float unstretched = 1 / GameControl::getInstance()->scaleXFactor();
    fakeShip = std::make_shared<FakePlayerShip>(spaceBatch->texture());
    spaceBatch->addChild(fakeShip, shipZ);
    stageSelect = std::make_shared<StageSelect>(spaceBatch->texture(), [this] { loadingText->setVisible(true); });
    stageSelect->setScaleX(unstretched);
    spaceBatch->addChild(stageSelect, stageSelectZ);

    // These lie in the main batch, whose origin is the top left corner of the screen.
    continueScreen = Continue::create();
    continueScreen->setPosition(240, -150);
    titleScreen = TitleScreen::create();
    titleScreen->setPosition(240, -160);
    initials = Initials::create();
    highScores = HighScores::create();
    for (Node* screen :
         std::initializer_list<Node*>{continueScreen.get(), titleScreen.get(), initials.get(), highScores.get()})
        screen->setScaleX(unstretched);

    loadingText = CvString::create(*GameControl::getInstance()->getMainBatchNode(), fonts::small, 7, 328);
    loadingText->write("LOADING", {.position = {385, -18}});
    loadingText->setVisible(false);
}

void Starfield::setOpacity(std::uint8_t opacity) {
    Node::setOpacity(opacity);
    tunnel->setOpacity(opacity);
    for (auto& bar : margins)
        bar->setOpacity(opacity);
    for (auto& star : stars)
        star.sprite->setOpacity(opacity);
}

void Starfield::show() {
    atmosphere->setVisible(false);
    setVisible(true);
    if (!isWarping())
        state = State::frontEnd; // wherever it was about to arrive
}

std::vector<FrontEndScreen*> Starfield::screens() const {
    std::vector<FrontEndScreen*> all{stageSelect.get(), continueScreen.get(), initials.get(), highScores.get(),
                                     titleScreen.get()};
    if (manual)
        all.push_back(manual.get());
    else if (options)
        all.push_back(options.get());
    return all;
}

void Starfield::tick(float dt) {
    if (state != State::hidden) {
        moveStars();
        for (auto* screen : screens())
            screen->tick(dt);
        fakeShip->tick(dt);
    }
    switch (state) {
    case State::hidden:
        state = State::frontEnd;
        break;
    case State::frontEnd:
        break;
    case State::accelerating:
        accelerate(dt);
        break;
    case State::cruising:
        cruise(dt);
        break;
    case State::decelerating:
        decelerate(dt);
        break;
    case State::atmosphereComes:
        letAtmosphereRise();
        break;
    case State::atmosphereRises:
        if (atmosphere->top() > atmosphere->height() - 10)
            settle();
        break;
    case State::settling:
        if (atmosphere->hasMoved())
            arrive();
        break;
    case State::departing:
        depart();
        break;
    case State::atmosphereSinks:
        if (atmosphere->hasMoved())
            finishDeparture();
        break;
    case State::finalBattle:
        battle->tick(dt);
        break;
    }
}

void Starfield::moveStars() {
    for (auto& [star, speed] : stars) {
        const float width = star->contentSize().width * star->scaleX();
        const bool stretched = star->scaleX() != 1;
        star->setPosition(star->position() - Vec2{stretched ? speed * speed : speed, 0});
        if (star->position().x < -width)
            star->setPosition(width + 480 + float(randomBelow(100)), star->position().y);
    }
}

// ---- From world to world

void Starfield::startStageSelection() {
    frontEndInput = true;
    UI::getInstance()->setInputEnabled(false);
    stageSelect->reset();
    stageSelect->setState(StageSelect::State::selecting);
}

void Starfield::hideLoadingMessage() {
    loadingText->setVisible(false);
}

void Starfield::stageLoaded() {
    const auto& game = *GameControl::getInstance();
    const bool beginner = game.getDifficultyLevel() == _typeDifficulty::beginner;
    stageSelect->setState(StageSelect::State::loaded);
    atmosphere->prepareArrival(game.getCurrentStage(), beginner);

    preStage.reset();
    if (!beginner)
        preStage = BasicPreStage::create(game.numOfStagesCompleted(), *preStageBatch);
    warpOn(preStage ? untilPreStageEnds : cruiseWithoutGame);
}

void Starfield::warpOn(float seconds) {
    frontEndInput = false;
    UI::getInstance()->setInputEnabled(true);
    warpSteps = 0;
    stepTimer = 0;
    stepSeconds = accelerationSeconds / warpStepsAtFullSpeed;
    cruiseSeconds = seconds;
    state = State::accelerating;
}

bool Starfield::isWarping() const {
    return state == State::accelerating || state == State::cruising || state == State::decelerating;
}

bool Starfield::preStageDone() const {
    return !preStage || preStage->preStageIsFinished();
}

void Starfield::killPreStage() {
    if (!preStage)
        return;
    preStage.reset();
    preStageBatch->removeAllChildren();
    startDecelerating();
}

void Starfield::showWarpSpeed() {
    tunnel->scroll(5 - 0.2f * float(warpSteps), ScrollDirection::left);
    for (auto& star : stars)
        star.sprite->setScaleX(warpSteps > 0 ? 1.75f * float(warpSteps) : 1);
}

void Starfield::accelerate(float dt) {
    stepTimer += dt;
    setScroll(0.3f * (float(warpSteps) * stepSeconds + stepTimer) / accelerationSeconds - 0.8f);
    if (stepTimer <= stepSeconds)
        return;
    stepTimer -= stepSeconds;
    warpSteps++;
    showWarpSpeed();
    if (warpSteps == warpStepsAtFullSpeed) {
        UI::getInstance()->showStatusBar();
        setScroll(-0.5f);
        PlayerShip::getInstance()->isValidForImpact(true);
        stepTimer = 0;
        state = State::cruising;
    }
}

void Starfield::cruise(float dt) {
    stepTimer += dt;
    if (cruiseSeconds > 0) {
        if (stepTimer > cruiseSeconds)
            startDecelerating();
    } else if (preStage) {
        preStage->preStageTick(dt);
        if (preStageDone())
            startDecelerating();
    }
}

void Starfield::startDecelerating() {
    stepTimer = 0;
    stepSeconds = decelerationSeconds / warpStepsAtFullSpeed;
    state = State::decelerating;
}

void Starfield::decelerate(float dt) {
    stepTimer += dt;
    setScroll(-0.3f * (float(warpSteps) * stepSeconds + stepTimer) / decelerationSeconds - 0.5f);
    if (stepTimer <= stepSeconds)
        return;
    stepTimer -= stepSeconds;
    warpSteps--;
    showWarpSpeed();
    if (warpSteps <= 0) {
        preStageBatch->removeAllChildren();
        stageSelect->setState(StageSelect::State::idle);
        setScroll(-0.8f);
        state = GameControl::getInstance()->gameOver() ? State::frontEnd : State::atmosphereComes;
    }
}

void Starfield::letAtmosphereRise() {
    atmosphere->appear(0, worldSpeed());
    atmosphere->move(atmosphere->height(), GameControl::getInstance()->getStageInOutDuration());
    PlayerShip::getInstance()->setForcedAnimDir(directions::down);
    state = State::atmosphereRises;
}

void Starfield::settle() {
    const float seconds = GameControl::getInstance()->getStageInOutDuration() + 0.5f;
    atmosphere->move(worldSpeed() * seconds, seconds);
    state = State::settling;
}

void Starfield::arrive() {
    PlayerShip::getInstance()->setForcedAnimDir(directions::none);
    state = State::hidden;
    setVisible(false);
}

void Starfield::leaveStage() {
    const _typeStage world = GameControl::getInstance()->getCurrentStage();
    if (world == _typeStage::planet) {
        show();
        startTheMasterBattle();
        return;
    }
    atmosphere->prepareDeparture(world);
    state = State::departing;
}

void Starfield::depart() {
    const float way = atmosphere->height() + 280, seconds = way / worldSpeed();
    atmosphere->appear(way - 10, -worldSpeed());
    atmosphere->move(-way, seconds);
    setVisible(true);
    PlayerShip& ship = *PlayerShip::getInstance();
    ship.setInput(directions::none, {}, false, false);
    ship.goToPosition({120, -40}, seconds / 2);
    ship.setForcedAnimDir(directions::up);
    state = State::atmosphereSinks;
}

void Starfield::finishDeparture() {
    atmosphere->setVisible(false);
    if (!GameControl::getInstance()->gameIsEnded())
        startStageSelection();
    UI::getInstance()->setInputEnabled(false);
    PlayerShip::getInstance()->setForcedAnimDir(directions::none);
    PlayerShip::getInstance()->setControllable(true);
    state = State::frontEnd;
}

void Starfield::startTheMasterBattle() {
    battle = std::make_unique<FinalBattle>(*this, flash);
    state = State::finalBattle;
}

void Starfield::killTheMaster() {
    if (!battle)
        return;
    battle.reset();
    state = State::frontEnd;
}

// ---- The front end

void Starfield::keyDown(int key) {
    if (frontEndInput)
        for (auto* screen : screens())
            screen->keyDown(key);
}

void Starfield::keyUp(int key) {
    if (frontEndInput)
        for (auto* screen : screens())
            screen->keyUp(key);
}

void Starfield::setAnalogInput(Vec2 stick) {
    if (frontEndInput)
        for (auto* screen : screens())
            screen->setAnalogInput(stick);
}

void Starfield::playTitleScreen(int entry) {
    frontEndInput = true;
    titleScreen->play(entry);
}

void Starfield::showGameManual() {
    titleScreen->reset();
    manual = GameInstructions::create();
    parent()->addChild(manual, layers::manual);
}

void Starfield::hideGameManual() {
    manual->removeFromParent();
    manual.reset();
}

void Starfield::startPreGameOptions() {
    titleScreen->reset();
    options = Options::create();
    options->setScaleX(1 / GameControl::getInstance()->scaleXFactor());
    addChild(options, 2);
}

void Starfield::finishPreGameOptions() {
    if (options->isFinishedToGame())
        stageSelect->setWorldsSprites();
    options->removeFromParent();
    options.reset();
}

void Starfield::showInitialsScreen() {
    frontEndInput = true;
    initials->start();
}

void Starfield::showHighScoresMenu() {
    titleScreen->reset();
    frontEndInput = true;
    highScores->showMenu();
}

void Starfield::showHighScoresScreen(_typeDifficulty difficulty, int lists) {
    frontEndInput = true;
    highScores->showScores(difficulty, lists);
}

void Starfield::beginContinueCountdown() {
    frontEndInput = true;
    continueScreen->beginCountdown();
}
