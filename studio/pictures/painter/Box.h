#pragma once

// Stands in for a piece that nobody has painted yet, so that its size and place can be judged in the running scene: a
// box with the piece's name. Its left edge is white and its lower one dark, which shows how the game turns it; each
// name has a colour of its own, and large pieces are dim, so that what flies before them is seen. This goes with the
// last empty piece.

#include "Canvas.h"
#include "Sheet.h"

Canvas boxFor(const sheets::Piece& piece);
