#pragma once

// The pieces of "planet_e.png".

#include "Sheet.h"

namespace sheets::planet_e {

inline constexpr Rect galleryRow[] = {{0, 0, 491, 50},   {0, 51, 491, 23},  {0, 75, 491, 22},
                                      {0, 98, 491, 21},  {0, 120, 491, 19}, {0, 140, 491, 18},
                                      {0, 159, 491, 17}, {0, 177, 491, 16}, {0, 194, 491, 14}};
inline constexpr Rect galleryRowEnd[] = {{492, 0, 20, 50},   {492, 51, 20, 23},  {492, 75, 20, 22},
                                         {492, 98, 20, 21},  {492, 120, 20, 19}, {492, 140, 20, 18},
                                         {492, 159, 20, 17}, {492, 177, 20, 16}, {492, 194, 20, 14}};
inline constexpr Rect gallerySpark[] = {{0, 209, 30, 30}, {31, 209, 30, 30}, {62, 209, 30, 30}, {93, 209, 30, 30}};

inline constexpr Piece all[] = {
    {"galleryRow", galleryRow},
    {"galleryRowEnd", galleryRowEnd},
    {"gallerySpark", gallerySpark},
};

}
