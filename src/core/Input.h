#pragma once

// The player's controls as the game reads them once a tick: commands, one of eight directions, and how hard the player
// pushes. OuyaInput is fed by the controller's keys and stick; the HUD owns it.

#include "GameTypes.h"
#include "Geometry.h"

class Input {
public:
    virtual ~Input() = default;

    Vec2 getIntensity() const { return intensity; } // 0 to 1 for each axis
    directions getDirection() const { return direction; }
    bool getFireCommand() const { return fire; }
    bool getBoostCommand() const { return boost; }
    bool getChangePreviousCommand() const { return previousWeapon; }
    bool getChangeNextCommand() const { return nextWeapon; }
    bool getPauseCommand() const { return pause; }

    // Lets go of everything until the next event; what is held on the controller stays known.
    void resetInput();

    // Kept here for the flow: may the player steer, and may the weapon change (once for each press)?
    void setInputEnabled(bool enabled) { inputEnabled = enabled; }
    bool getInputEnabled() const { return inputEnabled; }
    void setWeaponChangeEnabled(bool enabled) { weaponChangeEnabled = enabled; }
    bool isWeaponChangeEnabled() const { return weaponChangeEnabled; }

protected:
    Vec2 intensity;
    directions direction = directions::none;
    directions onPad = directions::none; // what the d-pad holds, whatever the stick says
    bool fire = false, boost = false, previousWeapon = false, nextWeapon = false, pause = false;

private:
    bool inputEnabled = false, weaponChangeEnabled = false;
};

class OuyaInput : public Input {
public:
    void setButton_O_PressedState(bool held) { setButton(heldO, held); }
    void setButton_U_PressedState(bool held) { setButton(heldU, held); }
    void setButton_A_PressedState(bool held) { setButton(heldA, held); }
    void setButton_L1_PressedState(bool held) { setButton(heldL1, held); }
    void setButton_R1_PressedState(bool held) { setButton(heldR1, held); }
    // Asked for when the button is let go; stands until it is cleared.
    void setButton_Y_PressedState(bool requested) { setButton(requestedY, requested); }
    void setButton_Menu_PressedState(bool requested) { setButton(requestedMenu, requested); }

    // The pad knows up, right, down and left; two neighbours make a diagonal.
    void addDigitalDirectionalState(directions pressed);
    void removeDigitalDirectionalState(directions released);
    void setAnalogDirectionalState(Vec2 stick); // -1 to 1, up is negative

private:
    void setButton(bool& button, bool state);
    void updateCommands();
    void setDigitalDirectionalState(directions held);

    bool heldO = false, heldU = false, heldA = false, heldL1 = false, heldR1 = false;
    bool requestedY = false, requestedMenu = false;
};
