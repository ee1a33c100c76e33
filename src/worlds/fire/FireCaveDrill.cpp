#include "FireCaveDrill.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr ByDifficulty<int> fullHealth = {2, 3, 2, 2};
constexpr ByDifficulty<float> crossingPace = {1, 1.5f, 1, 1}; // seconds for 100 px
constexpr float boringPace = 3;

constexpr float length = 57; // of the drill, and of the hole that it bores
constexpr float emerged = 24;

}

FireCaveDrill::FireCaveDrill(SpriteBatch& batch, int z) : Enemy_StaticBasic(batch, z) {
    for (const Rect& frame : caveDrill)
        insertAnimationFrame(frame);
    rubble = batch.addSprite(caveDrillRubble[0], nextZ++);
    rubble->setVisible(false);
    setHealth(fullHealth.now());
    setReward({10, true});
}

void FireCaveDrill::config(Vec2 from, Vec2 to) {
    start = from;
    end = to;
    direction = (end - start) / (end - start).length();
    const float angle = angleOf(direction);
    sprite->setRotation(180 - angle); // the picture points to the left
    rubble->setRotation(-90 - angle);
    setPosition(start);
    stage = Stage::waiting;
}

void FireCaveDrill::setVisible(bool visible) {
    Enemy_StaticBasic::setVisible(visible);
    rubble->setVisible(false);
}

void FireCaveDrill::spawn() {
    Enemy_StaticBasic::spawn();
    setVisible(false);
}

void FireCaveDrill::die() {
    SoundControl::getInstance()->stopSound(soundfxtypes::firedrill);
    rubble->setVisible(false);
    Enemy_StaticBasic::die();
}

void FireCaveDrill::begin(Stage next) {
    stage = next;
    auto& sounds = *SoundControl::getInstance();
    const auto bore = [this](float depth) {
        movement = sprite->run(action::moveBy(boringPace * depth / 100, direction * depth));
    };
    switch (stage) {
    case Stage::waiting:
        break;
    case Stage::emerging:
        sounds.playSound(soundfxtypes::firedrill, false, true);
        setVisible(true);
        showRubble(start);
        bore(emerged);
        break;
    case Stage::crossing: {
        sounds.stopSound(soundfxtypes::firedrill);
        rubble->setVisible(false);
        const float open = (end - start).length() - emerged - length;
        movement = sprite->run(action::moveBy(open / 100 * crossingPace.now(), end - start));
        break;
    }
    case Stage::entering:
        sounds.playSound(soundfxtypes::firedrill, false, true);
        showRubble(end + direction * length);
        bore(length);
        break;
    }
}

void FireCaveDrill::showRubble(Vec2 place) {
    rubble->setPosition(place);
    rubble->setVisible(true);
}

void FireCaveDrill::updateEnemy() {
    checkInterval();
    if (stage == Stage::waiting) {
        if (attacking)
            begin(Stage::emerging);
    } else if (stage == Stage::entering) {
        if ((position() - end).length() >= length)
            die();
    } else if (movement.done()) {
        begin(stage == Stage::emerging ? Stage::crossing : Stage::entering);
    }
    if (stage != Stage::waiting)
        showPart();
}

// The walls hide what has not come out yet, and what is in the rock again.
void FireCaveDrill::showPart() {
    const float way = (end - start).length(), gone = (position() - start).length();
    // Its middle, counted from the first wall, so that it comes out tip first and goes in up to its end.
    float middle = gone;
    if (stage == Stage::emerging)
        middle = -length / 2 + gone * (1 + length / 2 / emerged);
    else if (stage == Stage::entering)
        middle = way + emerged + (gone - way - emerged) * (1.5f * length - emerged) / (length - emerged);
    const float tip = std::min(middle + length / 2, way + length), tail = std::max(middle - length / 2, 0.0f);
    const float hidden = middle + length / 2 - tip, shown = std::max(tip - tail, 0.0f);
    const Rect frame = frames[frameIndex];
    sprite->setTextureRect({frame.x + hidden, frame.y, shown, frame.height});
    if (shown > 0)
        sprite->setAnchor({(tip - gone) / shown, 0.5f});
}

void FireCaveDrill::updateSpriteRectAction() {
    frameIndex = (frameIndex + 1) % int(frames.size());
    rubbleFrame = (rubbleFrame + 1) % int(std::size(caveDrillRubble));
    rubble->setTextureRect(caveDrillRubble[rubbleFrame]);
}
