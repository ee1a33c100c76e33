#include "PathChoice.h"

#include "PlayerShip.h"
#include "Steps.h"
#include "sheet_main.h"

namespace {

constexpr Color nearer{220, 220, 220}, farther{100, 100, 100};
constexpr float blinkSeconds = 0.3f, lingerSeconds = 1.5f;

}

PathChoice::PathChoice(SpriteBatch& batch, int z)
    : first(batch.addSprite(sheets::main::pathArrow, z)),
      second(batch.addSprite(sheets::main::pathArrow, z + 1)),
      ticker(batch, [this](float dt) { tick(dt); }) {
    reset();
}

void PathChoice::show(Arrow one, Arrow other, float seconds) {
    const auto place = [](Sprite& sprite, const Arrow& arrow) {
        sprite.setPosition(arrow.position);
        sprite.setRotation(-arrow.angle);
        sprite.setColor(farther);
        sprite.setOpacity(200);
        sprite.setVisible(true);
    };
    place(*first, one);
    place(*second, other);
    decisionSeconds = seconds;
    state = State::choosing;
    ticker.start(0.05f);
}

void PathChoice::acquired() {
    elapsed = 0;
    state = State::lingering;
}

void PathChoice::reset() {
    first->setVisible(false);
    second->setVisible(false);
    elapsed = blinkTimer = 0;
    state = State::nothing;
    ticker.stop();
}

void PathChoice::tick(float dt) {
    if (state == State::choosing)
        choose(dt);
    else if (state == State::lingering) {
        elapsed += dt;
        if (elapsed > lingerSeconds)
            reset();
    }
}

void PathChoice::choose(float dt) {
    if (stepIsOver(blinkTimer, dt, blinkSeconds)) {
        first->setVisible(!first->visible());
        second->setVisible(!second->visible());
    }

    const Vec2 ship = PlayerShip::getInstance()->entSprite()->worldPosition();
    const bool firstIsNearer = (ship - first->worldPosition()).length() < (ship - second->worldPosition()).length();
    first->setColor(firstIsNearer ? nearer : farther);
    second->setColor(firstIsNearer ? farther : nearer);

    elapsed += dt;
    if (elapsed > decisionSeconds) {
        Sprite &chosenArrow = firstIsNearer ? *first : *second, &other = firstIsNearer ? *second : *first;
        chosenArrow.setColor(colors::white);
        chosenArrow.setOpacity(255);
        chosenArrow.setVisible(true);
        other.setVisible(false);
        state = firstIsNearer ? State::firstChosen : State::secondChosen;
    }
}
