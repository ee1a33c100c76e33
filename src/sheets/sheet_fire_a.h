#pragma once

// The pieces of "fire_a.png".

#include "Sheet.h"

namespace sheets::fire_a {

inline constexpr Rect mountainStripe[] = {{1, 1, 510, 30},   {1, 34, 510, 40},  {1, 77, 510, 50},
                                          {1, 130, 510, 60}, {1, 193, 510, 90}, {1, 286, 510, 95}};

inline constexpr Piece all[] = {
    {"mountainStripe", mountainStripe},
};

}
