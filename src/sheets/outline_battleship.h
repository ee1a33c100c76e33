#pragma once

// The hull of the Water world's battleship, 1220 px long and 160 high, drawn twice as large. The ship slides along its
// decks and under its keel; everything else kills.

#include "Outline.h"

// clang-format off
namespace outlines::battleship {

// All around, clockwise from the upper left corner, in px of the hull. Between flats and slopes lie short steps that stop
// nobody. The last corner is joined to the first one by the stern, where the engines are.
inline constexpr Corner hull[] = {
    {0, 1}, {54, 1, below}, {104, 49, belowLeft}, {107, 50}, {234, 50, below}, {239, 49}, {251, 29, belowRight},
    {275, 9, belowRight}, {288, 2, belowRight}, {290, 1}, {837, 1, below}, {842, 2}, {877, 30, belowLeft},
    {910, 30, below}, {938, 22, belowRight}, {940, 21},
    // The roof of the tower, the brow, and the slot for the guns in the bow.
    {1053, 21}, {1056, 22}, {1083, 30, belowLeft}, {1140, 30, below}, {1164, 31, belowLeft}, {1184, 37, belowLeft},
    {1200, 46, belowLeft}, {1211, 57, belowLeft}, {1218, 70, belowLeft}, {1219, 92, left}, {1170, 92},
    {1170, 116}, {1219, 116, below}, {1219, 160, left},
    // The keel, and in it the hangar between 654 and 806.
    {904, 160, above}, {900, 160}, {871, 153, aboveRight}, {842, 141, aboveRight}, {806, 114, aboveRight},
    {654, 114, above}, {650, 114}, {566, 128, aboveLeft}, {563, 129}, {422, 129, above}, {419, 130},
    {387, 144, aboveLeft}, {384, 144}, {186, 144, above}, {183, 143}, {155, 140}, {88, 140, above}, {86, 141},
    {56, 159, aboveLeft}, {54, 160}, {0, 160, above},
};

}
// clang-format on
