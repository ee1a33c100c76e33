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
    {"arrow", 0, arrow[0], Kind::paint},
    {"arrow", 1, arrow[1], Kind::paint},
    {"arrow", 2, arrow[2], Kind::paint},
    {"titleGameMode", 0, titleGameMode, Kind::paint},
    {"titleDifficulty", 0, titleDifficulty, Kind::paint},
    {"modeSave", 0, modeSave, Kind::paint},
    {"modeCredits", 0, modeCredits, Kind::paint},
    {"entryContinue", 0, entryContinue, Kind::paint},
    {"entryRestart", 0, entryRestart, Kind::paint},
    {"savedGamePanel", 0, savedGamePanel, Kind::paint},
    {"savedGameIcon", 0, savedGameIcon, Kind::paint},
    {"progressFireOpen", 0, progressFireOpen, Kind::paint},
    {"progressIceOpen", 0, progressIceOpen, Kind::paint},
    {"progressWaterOpen", 0, progressWaterOpen, Kind::paint},
    {"progressWastelandOpen", 0, progressWastelandOpen, Kind::paint},
    {"progressMetropolisOpen", 0, progressMetropolisOpen, Kind::paint},
    {"progressFireDone", 0, progressFireDone, Kind::paint},
    {"progressIceDone", 0, progressIceDone, Kind::paint},
    {"progressWaterDone", 0, progressWaterDone, Kind::paint},
    {"progressWastelandDone", 0, progressWastelandDone, Kind::paint},
    {"progressMetropolisDone", 0, progressMetropolisDone, Kind::paint},
    {"difficultyBeginner", 0, difficultyBeginner, Kind::paint},
    {"difficultyEasy", 0, difficultyEasy, Kind::paint},
    {"difficultyNormal", 0, difficultyNormal, Kind::paint},
    {"difficultyHard", 0, difficultyHard, Kind::paint},
    {"scanline", 0, scanline, Kind::paint},
    {"fontOptions", 0, fontOptions, Kind::paint},
    {"buttonBackP1", 0, buttonBackP1, Kind::paint},
    {"buttonConfirmP1", 0, buttonConfirmP1, Kind::paint},
    {"buttonBackP2", 0, buttonBackP2, Kind::paint},
    {"buttonConfirmP2", 0, buttonConfirmP2, Kind::paint},
    {"buttonBackP3", 0, buttonBackP3, Kind::paint},
    {"buttonConfirmP3", 0, buttonConfirmP3, Kind::paint},
    {"unusedSliderBar", 0, unusedSliderBar, Kind::paint},
    {"unusedSliderFill", 0, unusedSliderFill, Kind::paint},
    {"unusedSliderButton", 0, unusedSliderButton[0], Kind::paint},
    {"unusedSliderButton", 1, unusedSliderButton[1], Kind::paint},
    {"unusedSliderButton", 2, unusedSliderButton[2], Kind::paint},
    {"unusedSliderButton", 3, unusedSliderButton[3], Kind::paint},
};

}
