#pragma once

// The one thing that the pause screen lets the player change: how dark the scanlines are, as five bars between two
// arrows.

#include "Sprite.h"

#include <array>
#include <functional>

class UI_ScanlinesControl : public Sprite {
public:
    // `changed` hears every new level.
    UI_ScanlinesControl(const std::shared_ptr<Texture>& texture, std::function<void(int level)> changed);

    void setEnabled(bool enabled); // enabled, it beats and answers to keys
    bool isEnabled() const { return enabled; }
    void setValue(int level);
    int getValue() const { return value; }

    void keyDown(int key);
    void keyUp(int key);

private:
    std::function<void(int)> changed;
    std::shared_ptr<Sprite> title, holder, leftArrow, rightArrow;
    std::array<std::shared_ptr<Sprite>, 5> bars;
    int value = 0;
    int held = 0; // -1 left, 1 right
    float repeatTimer = 0;
    bool enabled = false;
    Timer ticker{*this, [this](float dt) { tick(dt); }};

    void tick(float dt);
    void release();
};
