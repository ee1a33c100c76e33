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
    {"manualPage", manualPage},       {"manualEdge", manualEdge},
    {"manualCurlTop", manualCurlTop}, {"manualCurlBottom", manualCurlBottom},
    {"manualHint", manualHint},
};

}
