#pragma once

// Two rows of ice cliffs in the back of a cave: the first one hangs, the second one stands.

#include "ScrollingStripe.h"

#include <array>

using IceCliffs = std::array<std::shared_ptr<ScrollingStripe>, 2>;

// With the tops of both.
IceCliffs addIceCliffs(Node& scenery, int z, float hanging, float standing);
