#pragma once

// What the program around the game lets the player set, as the game needs it. The host reads it from the settings file.

#include "GameTypes.h"

#include <array>
#include <string>

struct Settings {
    // The folder of the score server's scripts, "http://host/cv/rank/". Empty: no online scores.
    std::string scoreServer;
    // 16 printable characters that the score server knows too; they also seal the saved score. Never shown or logged.
    std::string rankCipherKey;

    // What the player enters after a game over, by _typeCheat, in the order of the entries: up, down, left or right.
    using CheatCode = std::array<directions, 8>;
    std::array<CheatCode, numberOfCheats> cheatCodes{};
};
