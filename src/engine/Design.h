#pragma once

// The shape of the game. It is designed for 480 x 320 pixels. A wider window has more room at the sides, over which the
// game stretches its play field; a narrower one gets the same picture squeezed.

#include "Geometry.h"

inline constexpr Size designSize{480, 320};

// The picture for a window of that size: 320 lines, its shape held between 4:3 and 16:9.
Size pictureShape(int windowWidth, int windowHeight);
