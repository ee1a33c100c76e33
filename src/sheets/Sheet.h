#pragma once

// A name for every piece of picture that the game cuts out of its sprite sheets. Each sheet has a header of its own,
// `sheet_NAME.h`, with a namespace `sheets::NAME`; the game cuts by these names and the painter paints by them.

#include "Geometry.h"

#include <span>
#include <string_view>

namespace sheets {

// One name with all its frames.
struct Piece {
    std::string_view name;
    std::span<const Rect> frames; // a missing number is an empty rectangle

    // `frames` is one rectangle or an array of them; in a table like `fish[kind][frame]` the rows follow each other.
    template <class Frames>
    constexpr Piece(std::string_view name, const Frames& frames)
        : name(name),
          frames(first(frames), sizeof(frames) / sizeof(Rect)) {}

private:
    static constexpr const Rect* first(const Rect& frame) { return &frame; }
    static constexpr const Rect* first(const auto* frames) { return first(*frames); }
};

}
