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
    {"galleryRow", 0, galleryRow[0], Kind::paint},       {"galleryRow", 1, galleryRow[1], Kind::paint},
    {"galleryRow", 2, galleryRow[2], Kind::paint},       {"galleryRow", 3, galleryRow[3], Kind::paint},
    {"galleryRow", 4, galleryRow[4], Kind::paint},       {"galleryRow", 5, galleryRow[5], Kind::paint},
    {"galleryRow", 6, galleryRow[6], Kind::paint},       {"galleryRow", 7, galleryRow[7], Kind::paint},
    {"galleryRow", 8, galleryRow[8], Kind::paint},       {"galleryRowEnd", 0, galleryRowEnd[0], Kind::paint},
    {"galleryRowEnd", 1, galleryRowEnd[1], Kind::paint}, {"galleryRowEnd", 2, galleryRowEnd[2], Kind::paint},
    {"galleryRowEnd", 3, galleryRowEnd[3], Kind::paint}, {"galleryRowEnd", 4, galleryRowEnd[4], Kind::paint},
    {"galleryRowEnd", 5, galleryRowEnd[5], Kind::paint}, {"galleryRowEnd", 6, galleryRowEnd[6], Kind::paint},
    {"galleryRowEnd", 7, galleryRowEnd[7], Kind::paint}, {"galleryRowEnd", 8, galleryRowEnd[8], Kind::paint},
    {"gallerySpark", 0, gallerySpark[0], Kind::paint},   {"gallerySpark", 1, gallerySpark[1], Kind::paint},
    {"gallerySpark", 2, gallerySpark[2], Kind::paint},   {"gallerySpark", 3, gallerySpark[3], Kind::paint},
};

}
