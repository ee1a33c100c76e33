#pragma once

// A name for every piece of picture that the game cuts out of its sprite sheets. Each sheet has a header of its own,
// `sheet_NAME.h`, with a namespace `sheets::NAME`; the game cuts by these names and the painter paints by them.

#include "Geometry.h"

#include <string_view>

namespace sheets {

enum class Kind {
    paint,  // has a picture of its own
    window, // cut out of another piece's picture: nothing of its own to paint
    blank,  // must stay transparent
};

struct Piece {
    std::string_view name;
    int frame;
    Rect rect;
    Kind kind;
};

}
