/*
 * SDL events come in through handle, which keeps a list of held buttons and the last stick values.
 * After each change to the list, tellKeys compares what should be down with what the game was last
 * told, and sends the listener only the difference. frameHasPassed has to be called once per
 * frame, because short taps end there and not at their release event. The listener may be missing,
 * so it is tested before each call.
 */
#include "Controls.h"

#include "Controller.h"
#include "Engine.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

namespace {

using namespace controllerkey;

// SDL numbers its joysticks from 0 up, so no pad can share this.
constexpr SDL_JoystickID keyboard = -1;
constexpr float deadZone = 0.1f;
constexpr int leastFrames = 3; // that a key stays down

// By position, so that the keys lie under the same fingers on every layout.
const std::map<int, int> keyboardKeys = {
    {SDL_SCANCODE_UP, up},       {SDL_SCANCODE_DOWN, down},       {SDL_SCANCODE_LEFT, left},
    {SDL_SCANCODE_RIGHT, right}, {SDL_SCANCODE_Z, south},         {SDL_SCANCODE_RETURN, south},
    {SDL_SCANCODE_X, east},      {SDL_SCANCODE_BACKSPACE, east},  {SDL_SCANCODE_A, leftShoulder},
    {SDL_SCANCODE_P, start},     {SDL_SCANCODE_S, rightShoulder}, {SDL_SCANCODE_ESCAPE, start},
};

const std::map<int, int> padKeys = {
    {SDL_CONTROLLER_BUTTON_DPAD_UP, up},
    {SDL_CONTROLLER_BUTTON_DPAD_DOWN, down},
    {SDL_CONTROLLER_BUTTON_DPAD_LEFT, left},
    {SDL_CONTROLLER_BUTTON_DPAD_RIGHT, right},
    {SDL_CONTROLLER_BUTTON_A, south},
    {SDL_CONTROLLER_BUTTON_B, east},
    {SDL_CONTROLLER_BUTTON_X, west},
    {SDL_CONTROLLER_BUTTON_Y, start},
    {SDL_CONTROLLER_BUTTON_START, start},
    {SDL_CONTROLLER_BUTTON_LEFTSHOULDER, leftShoulder},
    {SDL_CONTROLLER_BUTTON_RIGHTSHOULDER, rightShoulder},
};

// 0 means that there is none. wanted compares held keys with it, so no key may have that number.
int opposite(int key) {
    switch (key) {
    case up:
        return down;
    case down:
        return up;
    case left:
        return right;
    case right:
        return left;
    default:
        return 0;
    }
}

ControllerListener* listener() {
    return Engine::get().controllerListener();
}

}

Controls::Controls() {
    SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER);
}

Controls::~Controls() {
    // Pads must be closed while SDL's controller part still runs; left to the member's own
    // destructor, they would be closed after it has quit.
    pads.clear();
    SDL_QuitSubSystem(SDL_INIT_GAMECONTROLLER);
}

void Controls::handle(const SDL_Event& event) {
    switch (event.type) {
    case SDL_KEYDOWN:
        if (const auto key = keyboardKeys.find(event.key.keysym.scancode); key != keyboardKeys.end())
            press(keyboard, key->first, key->second);
        break;
    case SDL_KEYUP:
        // Needs no look into the table: a button without a key was never held, so nothing matches.
        release(keyboard, event.key.keysym.scancode);
        break;
    case SDL_CONTROLLERBUTTONDOWN:
        if (const auto key = padKeys.find(event.cbutton.button); key != padKeys.end())
            press(event.cbutton.which, key->first, key->second);
        break;
    case SDL_CONTROLLERBUTTONUP:
        release(event.cbutton.which, event.cbutton.button);
        break;
    case SDL_CONTROLLERAXISMOTION:
        // The axis reaches -32768, a touch beyond -1 after the division; moveStick clamps it.
        if (event.caxis.axis == SDL_CONTROLLER_AXIS_LEFTX)
            moveStick(event.caxis.which, controlleraxis::leftX, event.caxis.value / 32767.0f);
        else if (event.caxis.axis == SDL_CONTROLLER_AXIS_LEFTY)
            moveStick(event.caxis.which, controlleraxis::leftY, event.caxis.value / 32767.0f);
        break;
    case SDL_CONTROLLERDEVICEADDED:
        if (SDL_GameController* pad = SDL_GameControllerOpen(event.cdevice.which)) {
            // Here "which" is a device index, but the other pad events carry the instance id, so
            // the pad is filed under that.
            pads[SDL_JoystickInstanceID(SDL_GameControllerGetJoystick(pad))].reset(pad);
            if (listener())
                listener()->onConnectController();
        }
        break;
    case SDL_CONTROLLERDEVICEREMOVED:
        disconnect(event.cdevice.which);
        break;
    }
}

void Controls::press(SDL_JoystickID device, int button, int key) {
    const auto before =
        std::ranges::find_if(held, [&](const Held& one) { return one.device == device && one.button == button; });
    if (before != held.end()) {
        if (!before->released)
            return;         // a key held down reports itself again and again
        held.erase(before); // the last tap, cut short by this one
        // Lets the game hear the key go up before it goes down again; otherwise two quick taps
        // would blend into one. If another button holds the same key, it stays down.
        tellKeys();
    }
    held.push_back({device, button, key});
    tellKeys();
}

void Controls::release(SDL_JoystickID device, int button) {
    for (Held& one : held)
        if (one.device == device && one.button == button)
            one.released = true;
    // A button held for three frames goes now, a shorter tap once frameHasPassed has counted far
    // enough.
    letGo();
}

void Controls::frameHasPassed() {
    for (Held& one : held)
        ++one.frames;
    letGo();
}

void Controls::letGo() {
    std::erase_if(held, [](const Held& one) { return one.released && one.frames >= leastFrames; });
    tellKeys();
}

void Controls::moveStick(SDL_JoystickID device, int axis, float value) {
    value = std::abs(value) <= deadZone ? 0 : std::clamp(value, -1.0f, 1.0f);
    // A new entry starts at 0, so a stick at rest reports nothing.
    float& known = sticks[{device, axis}];
    if (known == value)
        return;
    known = value;
    if (listener())
        listener()->onAxisEvent(axis, value);
}

void Controls::disconnect(SDL_JoystickID device) {
    if (pads.erase(device) == 0)
        return;
    // No release can be counted on from a pad that is gone, so its buttons go at once, without the
    // least number of frames.
    std::erase_if(held, [&](const Held& one) { return one.device == device; });
    tellKeys();
    // Centres the stick for the game, which hears of it only if it was off centre.
    moveStick(device, controlleraxis::leftX, 0);
    moveStick(device, controlleraxis::leftY, 0);
    if (listener())
        listener()->onDisconnectedController();
}

// Searches from the latest press back. With left held and then right, right is found first and
// left isn't wanted; once right is gone, left is found again.
bool Controls::wanted(int key) const {
    const auto latest = std::find_if(held.rbegin(), held.rend(),
                                     [&](const Held& one) { return one.key == key || one.key == opposite(key); });
    return latest != held.rend() && latest->key == key;
}

void Controls::tellKeys() {
    // Goes through a copy, since keys are erased from told on the way. Ups come before downs, so
    // that left ends before right begins.
    for (const int key : std::set(told))
        if (!wanted(key)) {
            told.erase(key);
            if (listener())
                listener()->onKeyUp(key, 0);
        }
    // Two buttons for one key give a single down, as only the first insert succeeds. The key is
    // noted even when nobody listens.
    for (const Held& one : held)
        if (wanted(one.key) && told.insert(one.key).second && listener())
            listener()->onKeyDown(one.key, 1);
}
