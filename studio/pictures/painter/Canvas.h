#pragma once

// A picture to paint on: pixels with opacity, (0, 0) at the top left, y down. Whatever falls outside is ignored, so
// nothing ever spills into a neighbouring sprite.

#include "Colors.h"
#include "Geometry.h"

#include <functional>
#include <string>
#include <vector>

struct Pixel {
    std::uint8_t red = 0, green = 0, blue = 0, alpha = 0;

    bool operator==(const Pixel&) const = default;
};

Pixel pixelOf(Rgb color, float opacity = 1);
inline Rgb colorOf(Pixel p) {
    return {p.red / 255.0f, p.green / 255.0f, p.blue / 255.0f};
}

namespace painter {
class Canvas {
public:
    Canvas(int width, int height) : width_(width), height_(height), pixels_(static_cast<std::size_t>(width) * height) {}

    int width() const { return width_; }
    int height() const { return height_; }
    Vec2 middle() const { return {static_cast<float>(width_) / 2, static_cast<float>(height_) / 2}; }
    bool holds(int x, int y) const { return x >= 0 && y >= 0 && x < width_ && y < height_; }
    Pixel at(int x, int y) const { return holds(x, y) ? pixels_[static_cast<std::size_t>(y) * width_ + x] : Pixel{}; }
    bool solid(int x, int y) const { return at(x, y).alpha > 127; }

    void put(int x, int y, Pixel pixel);                     // replaces, opacity and all
    void paint(int x, int y, Rgb color, float opacity = 1);  // lays over what is there
    void lighten(int x, int y, Rgb color, float amount = 1); // adds light to what is there, never to empty pixels
    void erase(int x, int y) { put(x, y, {}); }
    void fill(Rgb color) { rectangle(0, 0, width_, height_, color); }

    void rows(const std::function<Rgb(int y)>& color); // each of one colour: what the game stretches sideways
    void rectangle(int x, int y, int width, int height, Rgb color, float opacity = 1);
    void frame(int x, int y, int width, int height, Rgb color); // one pixel wide
    void line(float x0, float y0, float x1, float y1, Rgb color, float opacity = 1);
    void disc(float x, float y, float radius, Rgb color, float opacity = 1);
    void polygon(const std::vector<Vec2>& corners, Rgb color, float opacity = 1);

    void stamp(const Canvas& picture, int x, int y, float opacity = 1); // lays a picture over this one
    void copy(const Canvas& picture, int x, int y);                     // replaces, empty pixels too
    Canvas cut(int x, int y, int width, int height) const;
    Canvas mirrored() const;   // left and right change places
    Canvas upsideDown() const; // top and bottom change places
    Canvas enlarged(int factor) const;
    Canvas scaled(int width, int height) const; // smooth, for shrinking
    Canvas rotated(float degrees) const;        // counterclockwise about the middle, hard pixels

    // Changes every pixel that is not empty.
    void recolor(const std::function<Rgb(Rgb color, int x, int y)>& change);
    void fade(float factor);
    // A line of one pixel around everything solid; `corners` also closes diagonal steps.
    void outline(Rgb color, float opacity = 1, bool corners = false);
    // A soft glow around everything that is brighter than `from`, laid under it where the canvas is empty.
    void halo(Rgb color, float radius, float strength = 0.6f, float from = 0);

    void save(const std::string& path) const;
    static Canvas load(const std::string& path);

private:
    int width_, height_;
    std::vector<Pixel> pixels_;
};

// How the game lays one picture over another: hard pixels at any size and angle.
struct Laid {
    Vec2 anchor{0, 0}; // the picture's point that comes to its place
    Vec2 size{1, 1};   // below 0: mirrored
    float degrees = 0; // counterclockwise, about the anchor
    Rgb tint = 0xffffff;
    float opacity = 1;
    bool endless = false; // again and again along its width
};
void lay(Canvas& canvas, const Canvas& picture, Vec2 at, const Laid& how = {});
}
using painter::Canvas;

// Runs `row` for every y, shared out over a few threads. Rows must not depend on each other.
void forEachRow(int height, const std::function<void(int y)>& row);
