#include "FinalBattle.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "UI.h"

namespace {

constexpr float silenceSeconds = 4.5f, musicSeconds = 2, pauseSeconds = 3, flashSeconds = 0.1f, lifeBarSeconds = 4;
constexpr std::uint8_t flashOpacity = 60; // so many flashes in a row could do harm if they were brighter
constexpr float firstLineY = 180, secondLineY = 152;

}

FinalBattle::FinalBattle(Node& hub, std::shared_ptr<Sprite> flash)
    : batch(std::make_shared<SpriteBatch>("themaster.png")),
      flash(std::move(flash)) {
    batch->texture()->setNearest(true);
    batch->setPosition(0, 280);
    hub.addChild(batch, 2);
    boss = std::make_shared<TheMaster>(*batch, 0);
    boss->setState(entitystates::scheduled);
}

FinalBattle::~FinalBattle() {
    flash->setVisible(false);
    batch->removeFromParent();
}

void FinalBattle::next(Scene following) {
    scene = following;
    timer = 0;
}

void FinalBattle::tick(float dt) {
    timer += dt;
    switch (scene) {
    case Scene::silence:
        if (timer > silenceSeconds && !GameControl::getInstance()->gameOver()) {
            SoundControl::getInstance()->playMusic(bgmtypes::themasterintro, false, false);
            next(Scene::music);
        }
        break;
    case Scene::music:
        if (timer > musicSeconds && speak("THOU HAST WREAKED HAVOC ALL", 0.5f))
            next(Scene::greeting);
        break;
    case Scene::greeting:
        if (spoken(0, dt) && speak("OVER MY FAVORITE PLAYGROUND.", 0.5f, true))
            next(Scene::greetingEnds);
        break;
    case Scene::greetingEnds:
        if (pauseAfter(1, dt) && speak("THOU SHALT LIVE NO LONGER.", 0.8f))
            next(Scene::threat);
        break;
    case Scene::threat:
        if (pauseAfter(0, dt) && !GameControl::getInstance()->gameOver()) {
            UI::getInstance()->setLifeBarFullHealth(float(boss->getHealth()));
            UI::getInstance()->showLifeBar(lifeBarSeconds, _lifeBarType::theMaster);
            SoundControl::getInstance()->playSound(soundfxtypes::masterlifebar);
            next(Scene::lifeBar);
        }
        break;
    case Scene::lifeBar:
        if (UI::getInstance()->lifeBarIsActive()) {
            boss->spawn();
            next(Scene::fight);
        }
        break;
    case Scene::fight:
        fight(dt);
        break;
    case Scene::dying:
        moveBoss(dt);
        if (boss->getState() == entitystates::idle && speak("ENOUGH! THOU HAST PROVEN", 0.5f))
            next(Scene::praise);
        break;
    case Scene::praise:
        if (spoken(0, dt) && speak("THY WORTH... FOR NOW.", 0.5f, true))
            next(Scene::praiseEnds);
        break;
    case Scene::praiseEnds:
        if (pauseAfter(1, dt) && speak("A WINNER IST THOU.", 0.6f))
            next(Scene::farewell);
        break;
    case Scene::farewell:
        if (pauseAfter(0, dt) && !GameControl::getInstance()->gameOver())
            next(Scene::over);
        break;
    case Scene::over:
        break;
    }
    UI::getInstance()->tickLifeBar(dt);
}

// Says nothing to a player who has just lost: false, and he waits.
bool FinalBattle::speak(std::string_view line, float seconds, bool second) {
    if (GameControl::getInstance()->gameOver())
        return false;
    UI::getInstance()->write(line, second ? secondLineY : firstLineY, UI::blue, seconds);
    if (!second)
        SoundControl::getInstance()->playSound(soundfxtypes::masterspeak);
    return true;
}

bool FinalBattle::spoken(int line, float dt) {
    if (UI::getInstance()->textMessageIsComplete(line))
        return true;
    timer = 0;
    if (stepIsOver(flashTimer, dt, flashSeconds)) {
        flash->setColor(colors::white);
        flash->setOpacity(flashOpacity);
        flash->setVisible(!flash->visible());
    }
    return false;
}

bool FinalBattle::pauseAfter(int line, float dt) {
    if (!spoken(line, dt))
        return false;
    flash->setVisible(false);
    if (timer <= pauseSeconds)
        return false;
    UI::getInstance()->hideText();
    return true;
}

void FinalBattle::moveBoss(float dt) {
    boss->tick(dt);
    EffectsControl::getInstance()->checkEffects(timer);
}

void FinalBattle::fight(float dt) {
    moveBoss(dt);
    UI& ui = *UI::getInstance();
    const int health = boss->getHealth();
    if (health < 1) {
        ui.setLifeBarCurrentHealth(0);
        ui.hideLifeBar();
        next(Scene::dying);
        return;
    }
    ui.setLifeBarCurrentHealth(float(health));
}
