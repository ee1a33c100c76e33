#include "TitleScreen.h"

#include "CvString.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_main.h"

namespace {

using namespace sheets::main;

constexpr int screenZ = 325;
constexpr float logoY = 102.4f;
constexpr std::string_view captionText = "SIX WORLDS. ONE SHIP.";

constexpr float boltSeconds = 0.3f, lightningSeconds = 10;
constexpr const Rect* boltPictures[] = {titleBoltA, titleBoltB, titleBoltC};
constexpr TitleScreen_Lightning::Strike strikes[] = {
    {-150, 0, -15, 0}, {150, 1, 35, 0.2f}, {-100, 2, -25, 0.2f}, {180, 0, 20, 0.2f}, {-180, 1, 0, 0.2f},
    {0, 2, -15, 0.2f}, {50, 0, 30, 0.2f},  {-50, 1, -25, 0.2f},  {100, 1, 25, 0.2f}, {160, 2, 0, 0.2f},
};

struct Button {
    Rect picture;
    float y;
};
constexpr Button buttonTable[] = {
    {titleStart, 16}, {titleInstructions, -24}, {titleHighScores, -64}, {titleQuit, -104}};

constexpr Color grey(std::uint8_t value) {
    return {value, value, value};
}

}

TitleScreen_Lightning::TitleScreen_Lightning(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    setVisible(false);
}

void TitleScreen_Lightning::play(const Strike& strike) {
    variant = strike.variant;
    delay = strike.delay;
    timer = 0;
    frame = -1;
    setTextureRect({});
    setPosition(strike.x, logoY);
    setRotation(strike.rotation);
    setVisible(true);
}

void TitleScreen_Lightning::tick(float dt) {
    if (!visible())
        return;
    timer += dt;
    if (timer > (frame < 0 ? delay : boltSeconds / 5))
        updateFrame();
}

void TitleScreen_Lightning::updateFrame() {
    timer = 0;
    if (++frame < 5)
        setTextureRect(boltPictures[variant][frame]);
    else
        setVisible(false);
}

TitleScreen::TitleScreen() {
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    const auto add = [&](Rect picture, float y, int z) {
        auto sprite = std::make_shared<Sprite>(texture, picture);
        sprite->setPosition(0, y);
        addChild(sprite, z);
        return sprite;
    };
    logo = add(titleLogo, logoY, 0);
    for (int i = 0; i < 2; i++) {
        bolts[i] = std::make_shared<TitleScreen_Lightning>(texture);
        addChild(bolts[i], 1 + i);
    }
    flash = add(titleFlash, logoY, 3);
    flash->setScale(2);
    for (int i = 0; i < 4; i++)
        buttons[i] = add(buttonTable[i].picture, buttonTable[i].y, 4 + i);
    caption = std::make_shared<CvString>(texture, fonts::small, int(captionText.size()));
    addChild(caption);
    caption->write(captionText, {.position = {-fonts::small.widthOf(captionText) / 2, -142}});
    reset();
}

std::shared_ptr<TitleScreen> TitleScreen::create() {
    auto screen = std::make_shared<TitleScreen>();
    GameControl::getInstance()->getMainBatchNode()->addChild(screen, screenZ);
    return screen;
}

void TitleScreen::reset() {
    for (auto& child : children())
        child->setVisible(false);
    setVisible(false);
    choice = Choice::none;
    scene = Scene::hidden;
    selected = 0;
    highlightCurrentButton();
    stickKeys.reset();
}

void TitleScreen::play(int entry) {
    reset();
    setVisible(true);
    logo->setVisible(true);
    if (entry == 0) {
        logo->setColor(grey(80));
        next(Scene::dark);
    } else {
        startFlash();
    }
}

void TitleScreen::next(Scene following) {
    scene = following;
    timer = flickerTimer = 0;
    flicker = false;
}

void TitleScreen::tick(float dt) {
    timer += dt;
    switch (scene) {
    case Scene::dark:
        flickerLogo(dt, 80, 100);
        if (timer > 0.6f) {
            logo->setColor(grey(120));
            next(Scene::brighter);
        }
        break;
    case Scene::brighter:
        flickerLogo(dt, 120, 160);
        if (timer > 0.5f)
            startFlash();
        break;
    case Scene::flashing:
        if (fade.done())
            next(Scene::bright);
        break;
    case Scene::bright:
        if (timer > 0.2f) {
            logo->setColor(colors::white);
            fade = flash->run(action::fadeTo(0.8f, 1));
            next(Scene::fading);
        }
        break;
    case Scene::fading:
        if (fade.done()) {
            flash->setVisible(false);
            next(Scene::pause);
        }
        break;
    case Scene::pause:
        if (timer > 0.4f) {
            showMenu();
            next(Scene::lightning);
        }
        break;
    case Scene::lightning:
        strikeLightning();
        if (timer > lightningSeconds) {
            for (auto& bolt : bolts)
                bolt->setVisible(false);
            next(Scene::menu);
        }
        break;
    case Scene::hidden:
    case Scene::menu:
        break;
    }
    for (auto& bolt : bolts)
        bolt->tick(dt);
}

void TitleScreen::flickerLogo(float dt, std::uint8_t dark, std::uint8_t light) {
    if (stepIsOver(flickerTimer, dt, 0.05f)) {
        flicker = !flicker;
        logo->setColor(grey(flicker ? light : dark));
    }
}

void TitleScreen::startFlash() {
    logo->setColor(grey(160));
    flash->stopAllActions();
    flash->setOpacity(1);
    flash->setVisible(true);
    fade = flash->run(action::fadeTo(0.4f, 255));
    next(Scene::flashing);
}

void TitleScreen::showMenu() {
    for (auto& button : buttons)
        button->setVisible(true);
    caption->setVisible(true);
    strike = 0;
}

void TitleScreen::strikeLightning() {
    for (auto& bolt : bolts)
        if (bolt->isAvailable()) {
            bolt->play(strikes[strike]);
            strike = (strike + 1) % int(std::size(strikes));
            return;
        }
}

void TitleScreen::highlightCurrentButton() {
    for (int i = 0; i < 4; i++) {
        buttons[i]->setColor(i == selected ? colors::white : grey(127));
        buttons[i]->setScale(i == selected ? 1.2f : 1);
    }
}

void TitleScreen::keyDown(int key) {
    if (scene != Scene::lightning && scene != Scene::menu)
        return;
    if (key == KEY_DPAD_UP && selected > 0) {
        selected--;
        highlightCurrentButton();
    } else if (key == KEY_DPAD_DOWN && selected < 3) {
        selected++;
        highlightCurrentButton();
    } else if (key == KEY_CONFIRM) {
        SoundControl::getInstance()->playSound(soundfxtypes::menuconfirm);
        choice = Choice(int(Choice::start) + selected);
        scene = Scene::hidden;
        setVisible(false);
    }
}
