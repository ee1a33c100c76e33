#include "Input.h"

#include <array>
#include <cmath>

namespace {

constexpr float padIntensity = 0.75f, deadZone = 0.1f;

// Holding one and pressing the other gives both.
struct Diagonal {
    directions one, other, both;
};
constexpr Diagonal diagonals[] = {
    {directions::up, directions::right, directions::upRight},
    {directions::right, directions::down, directions::downRight},
    {directions::down, directions::left, directions::downLeft},
    {directions::left, directions::up, directions::upLeft},
};

directions with(directions held, directions pressed) {
    for (const Diagonal& diagonal : diagonals)
        if ((diagonal.one == pressed && diagonal.other == held) || (diagonal.other == pressed && diagonal.one == held))
            return diagonal.both;
    return pressed;
}

directions without(directions held, directions released) {
    for (const Diagonal& diagonal : diagonals)
        if (diagonal.both == held && (diagonal.one == released || diagonal.other == released))
            return diagonal.one == released ? diagonal.other : diagonal.one;
    return directions::none;
}

int towards(float value) {
    return value > deadZone ? 1 : value < -deadZone ? -1 : 0;
}

}

void Input::resetInput() {
    fire = boost = previousWeapon = nextWeapon = pause = false;
    direction = onPad = directions::none;
}

void OuyaInput::setButton(bool& button, bool state) {
    button = state;
    updateCommands();
}

void OuyaInput::updateCommands() {
    fire = heldO;
    boost = heldA;
    previousWeapon = heldL1;
    nextWeapon = heldR1;
    pause = requestedMenu || requestedY;
}

void OuyaInput::setDigitalDirectionalState(directions held) {
    direction = held;
    intensity = held == directions::none ? Vec2{} : Vec2{padIntensity, padIntensity};
}

void OuyaInput::addDigitalDirectionalState(directions pressed) {
    onPad = with(onPad, pressed);
    setDigitalDirectionalState(with(direction, pressed));
}

void OuyaInput::removeDigitalDirectionalState(directions released) {
    onPad = without(onPad, released);
    setDigitalDirectionalState(without(direction, released));
}

void OuyaInput::setAnalogDirectionalState(Vec2 stick) {
    using enum directions;
    constexpr directions byStick[3][3] = {{upLeft, up, upRight}, {left, none, right}, {downLeft, down, downRight}};
    const directions pushed = byStick[towards(stick.y) + 1][towards(stick.x) + 1];
    if (pushed == none)
        return setDigitalDirectionalState(onPad);
    direction = pushed;
    intensity = {std::abs(stick.x), std::abs(stick.y)};
}
