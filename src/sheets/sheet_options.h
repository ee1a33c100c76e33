#pragma once

// The pieces of "options.png".

#include "Sheet.h"

namespace sheets::options {

inline constexpr Rect arrow[] = {{316, 41, 32, 50}, {349, 41, 32, 50}, {382, 41, 32, 50}};
inline constexpr Rect titleGameMode = {520, 0, 280, 40};
inline constexpr Rect titleDifficulty = {0, 124, 280, 40};
inline constexpr Rect modeSave = {520, 41, 200, 56};
inline constexpr Rect modeCredits = {520, 98, 200, 56};
inline constexpr Rect entryContinue = {721, 41, 200, 30};
inline constexpr Rect entryRestart = {721, 72, 200, 30};
inline constexpr Rect savedGamePanel = {721, 103, 255, 88};
inline constexpr Rect savedGameIcon = {922, 30, 30, 30};
inline constexpr Rect progressFireOpen = {801, 9, 20, 20};
inline constexpr Rect progressIceOpen = {822, 9, 20, 20};
inline constexpr Rect progressWaterOpen = {843, 9, 20, 20};
inline constexpr Rect progressWastelandOpen = {864, 9, 20, 20};
inline constexpr Rect progressMetropolisOpen = {885, 9, 20, 20};
inline constexpr Rect progressFireDone = {906, 9, 20, 20};
inline constexpr Rect progressIceDone = {927, 9, 20, 20};
inline constexpr Rect progressWaterDone = {948, 9, 20, 20};
inline constexpr Rect progressWastelandDone = {969, 9, 20, 20};
inline constexpr Rect progressMetropolisDone = {990, 9, 20, 20};
inline constexpr Rect difficultyBeginner = {0, 0, 200, 30};
inline constexpr Rect difficultyEasy = {0, 31, 200, 30};
inline constexpr Rect difficultyNormal = {0, 62, 200, 30};
inline constexpr Rect difficultyHard = {0, 93, 200, 30};
inline constexpr Rect scanline = {282, 239, 40, 1};
inline constexpr Rect fontOptions = {379, 249, 129, 72};
inline constexpr Rect buttonBackP1 = {409, 92, 30, 30};
inline constexpr Rect buttonConfirmP1 = {378, 92, 30, 30};
inline constexpr Rect buttonBackP2 = {471, 92, 30, 30};
inline constexpr Rect buttonConfirmP2 = {440, 92, 30, 30};
inline constexpr Rect buttonBackP3 = {347, 92, 30, 30};
inline constexpr Rect buttonConfirmP3 = {316, 92, 30, 30};
inline constexpr Rect unusedSliderBar = {201, 0, 200, 31};
inline constexpr Rect unusedSliderFill = {201, 32, 178, 7};
inline constexpr Rect unusedSliderButton[] = {{415, 1, 48, 33}, {415, 39, 48, 33}, {464, 1, 48, 33}, {464, 39, 48, 33}};

inline constexpr Piece all[] = {
    {"arrow", arrow},
    {"titleGameMode", titleGameMode},
    {"titleDifficulty", titleDifficulty},
    {"modeSave", modeSave},
    {"modeCredits", modeCredits},
    {"entryContinue", entryContinue},
    {"entryRestart", entryRestart},
    {"savedGamePanel", savedGamePanel},
    {"savedGameIcon", savedGameIcon},
    {"progressFireOpen", progressFireOpen},
    {"progressIceOpen", progressIceOpen},
    {"progressWaterOpen", progressWaterOpen},
    {"progressWastelandOpen", progressWastelandOpen},
    {"progressMetropolisOpen", progressMetropolisOpen},
    {"progressFireDone", progressFireDone},
    {"progressIceDone", progressIceDone},
    {"progressWaterDone", progressWaterDone},
    {"progressWastelandDone", progressWastelandDone},
    {"progressMetropolisDone", progressMetropolisDone},
    {"difficultyBeginner", difficultyBeginner},
    {"difficultyEasy", difficultyEasy},
    {"difficultyNormal", difficultyNormal},
    {"difficultyHard", difficultyHard},
    {"scanline", scanline},
    {"fontOptions", fontOptions},
    {"buttonBackP1", buttonBackP1},
    {"buttonConfirmP1", buttonConfirmP1},
    {"buttonBackP2", buttonBackP2},
    {"buttonConfirmP2", buttonConfirmP2},
    {"buttonBackP3", buttonBackP3},
    {"buttonConfirmP3", buttonConfirmP3},
    {"unusedSliderBar", unusedSliderBar},
    {"unusedSliderFill", unusedSliderFill},
    {"unusedSliderButton", unusedSliderButton},
};

}
