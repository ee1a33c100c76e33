#include "LifeBar.h"

#include "Engine.h"
#include "sheet_main.h"

#include <algorithm>

namespace {

struct Look {
    Rect caption, frame, fill;
    Vec2 fillOffset;
};

Look lookOf(_lifeBarType type) {
    using namespace sheets::main;
    switch (type) {
    case _lifeBarType::planetCore:
        return {lifeBarCaptionCore, lifeBarFrame, lifeBarFill, {19, 9}};
    case _lifeBarType::theMaster:
        return {lifeBarCaptionMaster, lifeBarFrameMaster, lifeBarFillMaster, {10, 9}};
    case _lifeBarType::boss:
        break;
    }
    return {lifeBarCaptionBoss, lifeBarFrame, lifeBarFill, {19, 9}};
}

constexpr float restY = 269, gap = 3, fullWidth = 380;
constexpr float slideSeconds = 0.7f, captionDropSeconds = 0.3f, captionHeight = 50;

}

LifeBar::LifeBar(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    frame = addSprite({}, 0);
    fill = frame->addSprite({}, 0);
    caption = addSprite({}, 1);
    for (auto& part : {frame, fill, caption})
        part->setAnchor({0, 0.5f});
    frame->setOpacity(150);
    fill->setOpacity(200);
    caption->setOpacity(150);
    setVisible(false);
}

void LifeBar::showLifeBar(float seconds, _lifeBarType type) {
    const Look look = lookOf(type);
    caption->setTextureRect(look.caption);
    frame->setTextureRect(look.frame);
    fill->setTextureRect(look.fill);
    fill->setPosition(look.fillOffset);
    showFill(0);
    caption->stopAllActions();
    caption->setPosition(0, captionHeight);
    frame->setPosition(look.caption.width + gap, 0);

    const float window = Engine::get().visibleSize().width;
    const float width = look.caption.width + gap + look.frame.width;
    setPosition(window + 1, restY);
    setVisible(true);
    stopAllActions();
    run(action::moveTo(slideSeconds, {(window - width) / 2, restY}));
    fillSeconds = seconds;
    fillTimer = 0;
    state = State::slidingIn;
}

void LifeBar::hideLifeBar() {
    const float window = Engine::get().visibleSize().width;
    caption->stopAllActions();
    caption->run(action::moveTo(slideSeconds, {-(window + caption->contentSize().width + 1), caption->position().y}));
    stopAllActions();
    run(action::moveTo(slideSeconds, {window + 1, restY}));
    state = State::slidingOut;
}

void LifeBar::setCurrentHealth(float health) {
    showFill(fullHealth > 0 ? std::clamp(health / float(fullHealth), 0.0f, 1.0f) : 0);
}

void LifeBar::showFill(float fraction) {
    Rect piece = fill->textureRect();
    piece.width = float(int(fraction * fullWidth));
    fill->setTextureRect(piece);
}

void LifeBar::tick(float dt) {
    switch (state) {
    case State::slidingIn:
        if (runningActions() == 0) {
            caption->stopAllActions();
            caption->run(action::moveTo(captionDropSeconds, {0, 0}));
            state = State::filling;
        }
        break;
    case State::filling:
        fillTimer += dt;
        if (fillTimer > fillSeconds)
            state = State::active;
        showFill(std::min(fillTimer / fillSeconds, 1.0f));
        break;
    case State::slidingOut:
        if (runningActions() == 0) {
            setVisible(false);
            state = State::hidden;
        }
        break;
    case State::hidden:
    case State::active:
        break;
    }
}
