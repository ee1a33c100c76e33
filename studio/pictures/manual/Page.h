#pragma once

// A page of the manual: its paper, its texts, and the pictures that are pasted in.

#include "Painter.h"
#include "sheet_manual.h"

#include <map>

// The game's own sheets, to cut pictures from.
class Album {
public:
    explicit Album(std::string folder) : folder_(std::move(folder)) {}
    Canvas cut(const std::string& sheet, Rect piece);

private:
    std::string folder_;
    std::map<std::string, Canvas> sheets_;
};

struct Page {
    Canvas& canvas;
    int number;   // odd ones lie at the right of the fold
    int platform; // whose controller it shows, 1 to 3
    Album& album;

    static constexpr int width = 366; // of what is printed
    int left() const { return number % 2 ? 16 : 26; }

    void paper(std::string_view title, const Ramp& color);
    // Breaks lines by itself; words between two '+' are printed in colour. Returns where the next line would stand.
    int text(int x, int y, int width, std::string_view words, Rgb ink = 0x2c2440);
    int heading(int x, int y, std::string_view words, const Ramp& color = ramps::crimson);
    void photo(const Canvas& picture, int x, int y, std::string_view caption = {}); // with a white rim and a shadow
    void sprite(const Canvas& picture, int x, int y, int scale = 1);                // printed, with a soft shadow
    void tag(int x, int y, int number);                                             // a red dot with a digit
    void pointer(int x, int y, int toX, int toY);                                   // from a text to what it speaks of
};

using PagePainter = void (*)(Page&);
void frontCover(Page&);
void story(Page&);
void mission(Page&);
void controller(Page&);
void controls(Page&);
void modes(Page&);
void difficulties(Page&);
void choosingAWorld(Page&);
void statusBar(Page&);
void temperature(Page&);
void boost(Page&);
void straightAndRear(Page&);
void seekerAndSpiral(Page&);
void items(Page&);
void twoPaths(Page&);
void warp(Page&);
void fireAndIce(Page&);
void waterAndWasteland(Page&);
void metropolisAndPlanet(Page&);
void backCover(Page&);

inline const Ramp coverCloth{0x040616, 0x0a1032, 0x121c4c, 0x1c2c6c, 0x30488c, 0x5c7cb8};
inline const Ramp paperTone{0x8c7058, 0xb49c7c, 0xd4c09c, 0xe8d8b4, 0xf4e8c8, 0xfcf4dc};
