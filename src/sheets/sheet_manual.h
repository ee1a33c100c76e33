#pragma once

// The pieces of the three manuals, "manual_forge.png", "manual_mojo.png" and "manual_ouya.png": one book, cut alike,
// with the buttons of three kinds of controller.

#include "Sheet.h"

namespace sheets::manual {

inline constexpr Rect manualPage[] = {{},
                                      {1, 1, 408, 240},
                                      {410, 1, 408, 240},
                                      {819, 1, 408, 240},
                                      {1228, 1, 408, 240},
                                      {1637, 1, 408, 240},
                                      {1, 242, 408, 240},
                                      {410, 242, 408, 240},
                                      {819, 242, 408, 240},
                                      {1228, 242, 408, 240},
                                      {1637, 242, 408, 240},
                                      {1, 483, 408, 240},
                                      {410, 483, 408, 240},
                                      {819, 483, 408, 240},
                                      {1228, 483, 408, 240},
                                      {1637, 483, 408, 240},
                                      {1, 724, 408, 240},
                                      {410, 724, 408, 240},
                                      {819, 724, 408, 240},
                                      {1228, 724, 408, 240},
                                      {1637, 724, 408, 240}};
inline constexpr Rect manualEdge[] = {{1, 999, 240, 10}, {242, 999, 240, 10}, {242, 1010, 240, 10}, {1, 1010, 240, 10}};
inline constexpr Rect manualCurlTop[] = {{1, 965, 408, 16}, {410, 965, 408, 16}, {819, 965, 408, 16}};
inline constexpr Rect manualCurlBottom[] = {{1, 982, 408, 16}, {410, 982, 408, 16}, {819, 982, 408, 16}};
inline constexpr Rect manualHint = {1228, 965, 82, 32};

inline constexpr Piece all[] = {
    {"manualPage", 1, manualPage[1], Kind::paint},
    {"manualPage", 2, manualPage[2], Kind::paint},
    {"manualPage", 3, manualPage[3], Kind::paint},
    {"manualPage", 4, manualPage[4], Kind::paint},
    {"manualPage", 5, manualPage[5], Kind::paint},
    {"manualPage", 6, manualPage[6], Kind::paint},
    {"manualPage", 7, manualPage[7], Kind::paint},
    {"manualPage", 8, manualPage[8], Kind::paint},
    {"manualPage", 9, manualPage[9], Kind::paint},
    {"manualPage", 10, manualPage[10], Kind::paint},
    {"manualPage", 11, manualPage[11], Kind::paint},
    {"manualPage", 12, manualPage[12], Kind::paint},
    {"manualPage", 13, manualPage[13], Kind::paint},
    {"manualPage", 14, manualPage[14], Kind::paint},
    {"manualPage", 15, manualPage[15], Kind::paint},
    {"manualPage", 16, manualPage[16], Kind::paint},
    {"manualPage", 17, manualPage[17], Kind::paint},
    {"manualPage", 18, manualPage[18], Kind::paint},
    {"manualPage", 19, manualPage[19], Kind::paint},
    {"manualPage", 20, manualPage[20], Kind::paint},
    {"manualEdge", 0, manualEdge[0], Kind::paint},
    {"manualEdge", 1, manualEdge[1], Kind::paint},
    {"manualEdge", 2, manualEdge[2], Kind::paint},
    {"manualEdge", 3, manualEdge[3], Kind::paint},
    {"manualCurlTop", 0, manualCurlTop[0], Kind::paint},
    {"manualCurlTop", 1, manualCurlTop[1], Kind::paint},
    {"manualCurlTop", 2, manualCurlTop[2], Kind::paint},
    {"manualCurlBottom", 0, manualCurlBottom[0], Kind::paint},
    {"manualCurlBottom", 1, manualCurlBottom[1], Kind::paint},
    {"manualCurlBottom", 2, manualCurlBottom[2], Kind::paint},
    {"manualHint", 0, manualHint, Kind::paint},
};

}
