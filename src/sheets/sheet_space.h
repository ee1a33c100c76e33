#pragma once

// The pieces of "space.png".

#include "Sheet.h"

namespace sheets::space {

inline constexpr Rect warpTunnel = {2, 2, 240, 140};
inline constexpr Rect atmosphereBand = {245, 2, 240, 140};
inline constexpr Rect cloudRow[] = {{2, 514, 480, 42}, {2, 559, 480, 62}, {2, 624, 480, 90}};
inline constexpr Rect cloudRowLight[] = {{2, 717, 480, 28}, {2, 748, 480, 41}, {2, 792, 480, 60}};
inline constexpr Rect whiteFlash = {245, 90, 48, 28};
inline constexpr Rect spaceMargin = {245, 90, 48, 6};
inline constexpr Rect star[] = {{503, 248, 7, 7}, {503, 258, 7, 7}, {503, 268, 7, 7},
                                {503, 278, 7, 7}, {503, 288, 7, 7}, {503, 298, 7, 7}};
inline constexpr Rect frontEndShip[] = {
    {168, 145, 62, 30}, {103, 145, 62, 30}, {103, 211, 62, 30}, {103, 178, 62, 30}, {168, 178, 62, 30}};
inline constexpr Rect nameBoxGround = {246, 131, 30, 10};
inline constexpr Rect nameBoxPorthole = {244, 172, 40, 40};
inline constexpr Rect goButton = {2, 220, 75, 25};
inline constexpr Rect goButtonGlow = {82, 225, 15, 15};
inline constexpr Rect goButtonConfirmP1 = {251, 148, 15, 15};
inline constexpr Rect goButtonConfirmP2 = {268, 148, 15, 15};
inline constexpr Rect goButtonConfirmP3 = {234, 148, 15, 15};
inline constexpr Rect crosshairPixel = {505, 5, 1, 1};
inline constexpr Rect boxCorner = {488, 2, 10, 10};
inline constexpr Rect boxEdgeH = {488, 15, 10, 10};
inline constexpr Rect boxEdgeV = {488, 28, 10, 10};
inline constexpr Rect staticNoise = {386, 144, 60, 100};
inline constexpr Rect worldPlanet = {2, 145, 98, 72};
inline constexpr Rect worldFire = {258, 219, 22, 22};
inline constexpr Rect worldFireDone = {324, 186, 22, 22};
inline constexpr Rect worldIce = {290, 152, 24, 24};
inline constexpr Rect worldIceDone = {323, 218, 24, 24};
inline constexpr Rect worldWater = {288, 216, 28, 28};
inline constexpr Rect worldWaterDone = {354, 183, 28, 28};
inline constexpr Rect worldWasteland = {289, 184, 26, 26};
inline constexpr Rect worldWastelandDone = {355, 151, 26, 26};
inline constexpr Rect worldMetropolis = {320, 149, 30, 30};
inline constexpr Rect worldMetropolisDone = {353, 215, 30, 30};
inline constexpr Rect globeStripPlanet = {2, 248, 120, 40};
inline constexpr Rect globeStripFire = {2, 291, 120, 40};
inline constexpr Rect globeStripIce = {2, 334, 120, 40};
inline constexpr Rect globeStripWater = {2, 420, 120, 40};
inline constexpr Rect globeStripWasteland = {2, 377, 120, 40};
inline constexpr Rect globeStripMetropolis = {2, 463, 120, 40};
inline constexpr Rect worldLabelPlanet = {449, 145, 61, 16};
inline constexpr Rect worldLabelFire = {449, 161, 61, 16};
inline constexpr Rect worldLabelIce = {449, 177, 61, 16};
inline constexpr Rect worldLabelWater = {449, 209, 61, 16};
inline constexpr Rect worldLabelWasteland = {449, 193, 61, 16};
inline constexpr Rect worldLabelMetropolis = {449, 225, 61, 16};
inline constexpr Rect previewPlanet[] = {
    {125, 248, 60, 50}, {125, 301, 60, 50}, {125, 354, 60, 50}, {125, 407, 60, 50}, {125, 460, 60, 50}};
inline constexpr Rect previewFire[] = {
    {188, 248, 60, 50}, {188, 301, 60, 50}, {188, 354, 60, 50}, {188, 407, 60, 50}, {188, 460, 60, 50}};
inline constexpr Rect previewIce[] = {
    {251, 248, 60, 50}, {251, 301, 60, 50}, {251, 354, 60, 50}, {251, 407, 60, 50}, {251, 460, 60, 50}};
inline constexpr Rect previewWater[] = {
    {377, 248, 60, 50}, {377, 301, 60, 50}, {377, 354, 60, 50}, {377, 407, 60, 50}, {377, 460, 60, 50}};
inline constexpr Rect previewWasteland[] = {
    {314, 248, 60, 50}, {314, 301, 60, 50}, {314, 354, 60, 50}, {314, 407, 60, 50}, {314, 460, 60, 50}};
inline constexpr Rect previewMetropolis[] = {
    {440, 248, 60, 50}, {440, 301, 60, 50}, {440, 354, 60, 50}, {440, 407, 60, 50}, {440, 460, 60, 50}};

inline constexpr Piece all[] = {
    {"warpTunnel", warpTunnel},
    {"atmosphereBand", atmosphereBand},
    {"cloudRow", cloudRow},
    {"cloudRowLight", cloudRowLight},
    {"whiteFlash", whiteFlash},
    {"spaceMargin", spaceMargin},
    {"star", star},
    {"frontEndShip", frontEndShip},
    {"nameBoxGround", nameBoxGround},
    {"nameBoxPorthole", nameBoxPorthole},
    {"goButton", goButton},
    {"goButtonGlow", goButtonGlow},
    {"goButtonConfirmP1", goButtonConfirmP1},
    {"goButtonConfirmP2", goButtonConfirmP2},
    {"goButtonConfirmP3", goButtonConfirmP3},
    {"crosshairPixel", crosshairPixel},
    {"boxCorner", boxCorner},
    {"boxEdgeH", boxEdgeH},
    {"boxEdgeV", boxEdgeV},
    {"staticNoise", staticNoise},
    {"worldPlanet", worldPlanet},
    {"worldFire", worldFire},
    {"worldFireDone", worldFireDone},
    {"worldIce", worldIce},
    {"worldIceDone", worldIceDone},
    {"worldWater", worldWater},
    {"worldWaterDone", worldWaterDone},
    {"worldWasteland", worldWasteland},
    {"worldWastelandDone", worldWastelandDone},
    {"worldMetropolis", worldMetropolis},
    {"worldMetropolisDone", worldMetropolisDone},
    {"globeStripPlanet", globeStripPlanet},
    {"globeStripFire", globeStripFire},
    {"globeStripIce", globeStripIce},
    {"globeStripWater", globeStripWater},
    {"globeStripWasteland", globeStripWasteland},
    {"globeStripMetropolis", globeStripMetropolis},
    {"worldLabelPlanet", worldLabelPlanet},
    {"worldLabelFire", worldLabelFire},
    {"worldLabelIce", worldLabelIce},
    {"worldLabelWater", worldLabelWater},
    {"worldLabelWasteland", worldLabelWasteland},
    {"worldLabelMetropolis", worldLabelMetropolis},
    {"previewPlanet", previewPlanet},
    {"previewFire", previewFire},
    {"previewIce", previewIce},
    {"previewWater", previewWater},
    {"previewWasteland", previewWasteland},
    {"previewMetropolis", previewMetropolis},
};

}
