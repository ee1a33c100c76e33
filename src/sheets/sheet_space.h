#pragma once

// The pieces of "space.png".

#include "Sheet.h"

namespace sheets::space {

inline constexpr Rect warpTunnel = {2, 2, 240, 140};
inline constexpr Rect atmosphereBand = {245, 2, 240, 140};
inline constexpr Rect atmosphereCloud[] = {{2, 514, 160, 44}, {165, 514, 160, 44}, {328, 514, 160, 44}};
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
    {"warpTunnel", 0, warpTunnel, Kind::paint},
    {"atmosphereBand", 0, atmosphereBand, Kind::paint},
    {"atmosphereCloud", 0, atmosphereCloud[0], Kind::paint},
    {"atmosphereCloud", 1, atmosphereCloud[1], Kind::paint},
    {"atmosphereCloud", 2, atmosphereCloud[2], Kind::paint},
    {"whiteFlash", 0, whiteFlash, Kind::window},
    {"spaceMargin", 0, spaceMargin, Kind::window},
    {"star", 0, star[0], Kind::paint},
    {"star", 1, star[1], Kind::paint},
    {"star", 2, star[2], Kind::paint},
    {"star", 3, star[3], Kind::paint},
    {"star", 4, star[4], Kind::paint},
    {"star", 5, star[5], Kind::paint},
    {"frontEndShip", 0, frontEndShip[0], Kind::paint},
    {"frontEndShip", 1, frontEndShip[1], Kind::paint},
    {"frontEndShip", 2, frontEndShip[2], Kind::paint},
    {"frontEndShip", 3, frontEndShip[3], Kind::paint},
    {"frontEndShip", 4, frontEndShip[4], Kind::paint},
    {"nameBoxGround", 0, nameBoxGround, Kind::window},
    {"nameBoxPorthole", 0, nameBoxPorthole, Kind::paint},
    {"goButton", 0, goButton, Kind::paint},
    {"goButtonGlow", 0, goButtonGlow, Kind::paint},
    {"goButtonConfirmP1", 0, goButtonConfirmP1, Kind::paint},
    {"goButtonConfirmP2", 0, goButtonConfirmP2, Kind::paint},
    {"goButtonConfirmP3", 0, goButtonConfirmP3, Kind::paint},
    {"crosshairPixel", 0, crosshairPixel, Kind::paint},
    {"boxCorner", 0, boxCorner, Kind::paint},
    {"boxEdgeH", 0, boxEdgeH, Kind::paint},
    {"boxEdgeV", 0, boxEdgeV, Kind::paint},
    {"staticNoise", 0, staticNoise, Kind::paint},
    {"worldPlanet", 0, worldPlanet, Kind::paint},
    {"worldFire", 0, worldFire, Kind::paint},
    {"worldFireDone", 0, worldFireDone, Kind::paint},
    {"worldIce", 0, worldIce, Kind::paint},
    {"worldIceDone", 0, worldIceDone, Kind::paint},
    {"worldWater", 0, worldWater, Kind::paint},
    {"worldWaterDone", 0, worldWaterDone, Kind::paint},
    {"worldWasteland", 0, worldWasteland, Kind::paint},
    {"worldWastelandDone", 0, worldWastelandDone, Kind::paint},
    {"worldMetropolis", 0, worldMetropolis, Kind::paint},
    {"worldMetropolisDone", 0, worldMetropolisDone, Kind::paint},
    {"globeStripPlanet", 0, globeStripPlanet, Kind::paint},
    {"globeStripFire", 0, globeStripFire, Kind::paint},
    {"globeStripIce", 0, globeStripIce, Kind::paint},
    {"globeStripWater", 0, globeStripWater, Kind::paint},
    {"globeStripWasteland", 0, globeStripWasteland, Kind::paint},
    {"globeStripMetropolis", 0, globeStripMetropolis, Kind::paint},
    {"worldLabelPlanet", 0, worldLabelPlanet, Kind::paint},
    {"worldLabelFire", 0, worldLabelFire, Kind::paint},
    {"worldLabelIce", 0, worldLabelIce, Kind::paint},
    {"worldLabelWater", 0, worldLabelWater, Kind::paint},
    {"worldLabelWasteland", 0, worldLabelWasteland, Kind::paint},
    {"worldLabelMetropolis", 0, worldLabelMetropolis, Kind::paint},
    {"previewPlanet", 0, previewPlanet[0], Kind::paint},
    {"previewPlanet", 1, previewPlanet[1], Kind::paint},
    {"previewPlanet", 2, previewPlanet[2], Kind::paint},
    {"previewPlanet", 3, previewPlanet[3], Kind::paint},
    {"previewPlanet", 4, previewPlanet[4], Kind::paint},
    {"previewFire", 0, previewFire[0], Kind::paint},
    {"previewFire", 1, previewFire[1], Kind::paint},
    {"previewFire", 2, previewFire[2], Kind::paint},
    {"previewFire", 3, previewFire[3], Kind::paint},
    {"previewFire", 4, previewFire[4], Kind::paint},
    {"previewIce", 0, previewIce[0], Kind::paint},
    {"previewIce", 1, previewIce[1], Kind::paint},
    {"previewIce", 2, previewIce[2], Kind::paint},
    {"previewIce", 3, previewIce[3], Kind::paint},
    {"previewIce", 4, previewIce[4], Kind::paint},
    {"previewWater", 0, previewWater[0], Kind::paint},
    {"previewWater", 1, previewWater[1], Kind::paint},
    {"previewWater", 2, previewWater[2], Kind::paint},
    {"previewWater", 3, previewWater[3], Kind::paint},
    {"previewWater", 4, previewWater[4], Kind::paint},
    {"previewWasteland", 0, previewWasteland[0], Kind::paint},
    {"previewWasteland", 1, previewWasteland[1], Kind::paint},
    {"previewWasteland", 2, previewWasteland[2], Kind::paint},
    {"previewWasteland", 3, previewWasteland[3], Kind::paint},
    {"previewWasteland", 4, previewWasteland[4], Kind::paint},
    {"previewMetropolis", 0, previewMetropolis[0], Kind::paint},
    {"previewMetropolis", 1, previewMetropolis[1], Kind::paint},
    {"previewMetropolis", 2, previewMetropolis[2], Kind::paint},
    {"previewMetropolis", 3, previewMetropolis[3], Kind::paint},
    {"previewMetropolis", 4, previewMetropolis[4], Kind::paint},
};

}
