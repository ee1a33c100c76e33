#pragma once

// The buttons of the player's controller, as the menus show them: one pair for each controller family.

#include "sheet_main.h"

struct ButtonPictures {
    Rect confirm, back;
};

constexpr ButtonPictures buttonsOf(int platform) {
    using namespace sheets::main;
    switch (platform) {
    case 1:
        return {buttonConfirmP1, buttonBackP1};
    case 2:
        return {buttonConfirmP2, buttonBackP2};
    case 3:
        return {buttonConfirmP3, buttonBackP3};
    default:
        return {};
    }
}
