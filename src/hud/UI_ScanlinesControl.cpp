#include "UI_ScanlinesControl.h"

#include "GameTypes.h"
#include "Steps.h"
#include "sheet_main.h"

namespace {

constexpr float barsY = -38, barPitch = 26, arrowX = 98;
constexpr float repeatSeconds = 0.5f;
constexpr Color pressed{100, 100, 100};

}

UI_ScanlinesControl::UI_ScanlinesControl(const std::shared_ptr<Texture>& texture, std::function<void(int)> changed)
    : Sprite(texture, Rect{}),
      changed(std::move(changed)) {
    title = addSprite(sheets::main::scanlinesTitle, 0);
    holder = addSprite({}, 1);
    holder->setPosition(0, barsY);
    for (int i = 0; i < 5; i++) {
        bars[i] = holder->addSprite(sheets::main::levelBar[0], i);
        bars[i]->setPosition(float(i - 2) * barPitch, 0);
    }
    leftArrow = addSprite(sheets::main::levelArrowLeft, 2);
    leftArrow->setPosition(-arrowX, barsY);
    rightArrow = addSprite(sheets::main::levelArrowRight, 3);
    rightArrow->setPosition(arrowX, barsY);
    setEnabled(false);
}

void UI_ScanlinesControl::setEnabled(bool enable) {
    enabled = enable;
    if (enabled)
        ticker.start(0.05f);
    else
        ticker.stop();
    const std::uint8_t opacity = enabled ? 255 : 120;
    for (auto& part : {title, leftArrow, rightArrow})
        part->setOpacity(opacity);
    for (auto& bar : bars)
        bar->setOpacity(opacity);
    release();
}

void UI_ScanlinesControl::setValue(int level) {
    value = level;
    for (int i = 0; i < 5; i++)
        bars[i]->setTextureRect(sheets::main::levelBar[i < level ? 1 : 0]);
}

void UI_ScanlinesControl::keyDown(int key) {
    if (!enabled || (key != KEY_DPAD_LEFT && key != KEY_DPAD_RIGHT))
        return;
    release(); // of the other arrow, which may still be held
    held = key == KEY_DPAD_LEFT ? -1 : 1;
    (held < 0 ? leftArrow : rightArrow)->setColor(pressed);
    repeatTimer = repeatSeconds; // the first step comes at once
}

void UI_ScanlinesControl::keyUp(int key) {
    if (enabled && (key == KEY_DPAD_LEFT || key == KEY_DPAD_RIGHT))
        release();
}

void UI_ScanlinesControl::release() {
    leftArrow->setColor(colors::white);
    rightArrow->setColor(colors::white);
    repeatTimer = 0;
    held = 0;
}

void UI_ScanlinesControl::tick(float dt) {
    const int next = value + held;
    if (held == 0 || next < 0 || next > 5)
        return;
    if (stepIsOver(repeatTimer, dt, repeatSeconds)) {
        setValue(next);
        changed(next);
    }
}
