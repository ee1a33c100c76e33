#include "Controls.h"

#include "Controller.h"
#include "OffscreenRun.h"

#include <SDL.h>
#include <gtest/gtest.h>

// Writes down what the game hears: "+1010" for a key that goes down, "-1010" for one that comes up.
class ControlsTest : public testing::Test, public ControllerListener {
protected:
    ControlsTest() { run.engine().setControllerListener(this); }
    ~ControlsTest() override { run.engine().setControllerListener(nullptr); }

    void onKeyDown(int key, float value) override {
        EXPECT_EQ(value, 1);
        heard += "+" + std::to_string(key) + " ";
    }
    void onKeyUp(int key, float value) override {
        EXPECT_EQ(value, 0);
        heard += "-" + std::to_string(key) + " ";
    }
    void onAxisEvent(int axis, float value) override {
        heard += std::to_string(axis) + "=" + std::to_string(value).substr(0, value < 0 ? 5 : 4) + " ";
    }

    std::string key(SDL_Scancode code, bool down, int framesBefore = 3) {
        pass(framesBefore);
        SDL_Event event{};
        event.type = down ? SDL_KEYDOWN : SDL_KEYUP;
        event.key.keysym.scancode = code;
        return hear(event);
    }
    std::string button(SDL_GameControllerButton code, bool down) {
        pass(3);
        SDL_Event event{};
        event.type = down ? SDL_CONTROLLERBUTTONDOWN : SDL_CONTROLLERBUTTONUP;
        event.cbutton.button = code;
        return hear(event);
    }
    std::string stick(SDL_GameControllerAxis axis, int value, SDL_JoystickID pad = 0) {
        SDL_Event event{};
        event.type = SDL_CONTROLLERAXISMOTION;
        event.caxis.which = pad;
        event.caxis.axis = axis;
        event.caxis.value = value;
        return hear(event);
    }

    std::string pass(int frames) {
        heard.clear();
        for (int i = 0; i < frames; i++)
            controls.frameHasPassed();
        return heard;
    }

    void onConnectController() override { heard += "connected "; }
    void onDisconnectedController() override { heard += "disconnected "; }

    // What the game hears from the devices themselves.
    std::string hearDevices() {
        heard.clear();
        SDL_JoystickUpdate();
        for (SDL_Event event; SDL_PollEvent(&event);)
            controls.handle(event);
        return heard;
    }

private:
    std::string hear(const SDL_Event& event) {
        heard.clear();
        controls.handle(event);
        return heard;
    }

    OffscreenRun run;
    Controls controls;
    std::string heard;
};

TEST_F(ControlsTest, TheLaterOfTwoOppositeArrowsCounts) {
    EXPECT_EQ(key(SDL_SCANCODE_UP, true), "+1010 ");
    EXPECT_EQ(key(SDL_SCANCODE_LEFT, true), "+1012 ");
    EXPECT_EQ(key(SDL_SCANCODE_RIGHT, true), "-1012 +1013 ");
    EXPECT_EQ(key(SDL_SCANCODE_RIGHT, false), "-1013 +1012 ");
    EXPECT_EQ(key(SDL_SCANCODE_RIGHT, true), "-1012 +1013 ");
    EXPECT_EQ(key(SDL_SCANCODE_LEFT, false), "");
    EXPECT_EQ(key(SDL_SCANCODE_RIGHT, false), "-1013 ");
    EXPECT_EQ(key(SDL_SCANCODE_UP, false), "-1010 ");
}

TEST_F(ControlsTest, NoTapIsTooShortForTheGame) {
    EXPECT_EQ(key(SDL_SCANCODE_Z, true), "+1004 ");
    EXPECT_EQ(key(SDL_SCANCODE_Z, false, 0), "");
    EXPECT_EQ(pass(2), "");
    EXPECT_EQ(pass(1), "-1004 ");
    EXPECT_EQ(key(SDL_SCANCODE_Z, true), "+1004 ");
    EXPECT_EQ(key(SDL_SCANCODE_Z, false, 1), "");
    EXPECT_EQ(key(SDL_SCANCODE_Z, true, 1), "-1004 +1004 ") << "two quick taps are two";
}

TEST_F(ControlsTest, SeveralButtonsForOneKeyAreOneKey) {
    EXPECT_EQ(key(SDL_SCANCODE_Z, true), "+1004 ");
    EXPECT_EQ(key(SDL_SCANCODE_Z, true), "") << "a key held down repeats itself";
    EXPECT_EQ(button(SDL_CONTROLLER_BUTTON_A, true), "");
    EXPECT_EQ(key(SDL_SCANCODE_Z, false), "");
    EXPECT_EQ(button(SDL_CONTROLLER_BUTTON_A, false), "-1004 ");
    EXPECT_EQ(key(SDL_SCANCODE_Q, true) + key(SDL_SCANCODE_Q, false), "");
}

TEST_F(ControlsTest, TheStickReportsOnlyChangesOutsideItsDeadZone) {
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTX, 3000), "");
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTX, 16384), "1000=0.50 ");
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTX, 16384), "");
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTY, -32768), "1001=-1.00 ");
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTX, 1500, 1), "") << "another pad lies idle and trembles";
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_LEFTX, -2000), "1000=0.00 ");
    EXPECT_EQ(stick(SDL_CONTROLLER_AXIS_RIGHTX, 30000), "");
}

TEST_F(ControlsTest, APadCanBePulledOutWhileItsButtonsAreHeld) {
    hearDevices(); // whatever is plugged in here
    const int number = SDL_JoystickAttachVirtual(SDL_JOYSTICK_TYPE_GAMECONTROLLER, SDL_CONTROLLER_AXIS_MAX,
                                                 SDL_CONTROLLER_BUTTON_MAX, 0);
    ASSERT_GE(number, 0) << SDL_GetError();
    EXPECT_EQ(hearDevices(), "connected ");
    SDL_Joystick* pad = SDL_JoystickFromInstanceID(SDL_JoystickGetDeviceInstanceID(number));
    SDL_JoystickSetVirtualButton(pad, SDL_CONTROLLER_BUTTON_RIGHTSHOULDER, 1);
    SDL_JoystickSetVirtualAxis(pad, SDL_CONTROLLER_AXIS_LEFTX, 32767);
    const std::string pressed = hearDevices();
    EXPECT_NE(pressed.find("+1016 "), pressed.npos) << pressed;
    EXPECT_NE(pressed.find("1000=1.00 "), pressed.npos) << pressed;
    SDL_JoystickDetachVirtual(number);
    const std::string pulled = hearDevices();
    EXPECT_NE(pulled.find("-1016 "), pulled.npos) << pulled;
    EXPECT_NE(pulled.find("1000=0.00 "), pulled.npos) << pulled;
    EXPECT_NE(pulled.find("disconnected "), pulled.npos) << pulled;
}
