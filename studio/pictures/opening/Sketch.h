#pragma once

// Drawn by hand where a model would look like a puppet: smooth outlines, each filled with one ramp and lit by soft
// patches, and tapering strokes for locks, brows and lids. Outlines run through their points; one that stands twice
// in a row is a corner.

#include "Canvas.h"

using Points = std::vector<Vec2>;

// Lighter (+) or darker (-) inside an outline, with an edge as soft as `soft` pixels.
struct Patch {
    Points outline;
    float light = 0, soft = 4;
};

struct Tone {
    const Ramp* ramp;
    float light = 0.6f; // of the whole
    float round = 0;    // how far from its rim it curves away, in pixels
    float dither = 0.5f;
    float ink = 0; // width of the dark line along its rim
    std::vector<Patch> patches{};
};

struct Lock {
    Points way;          // from root to tip
    float width = 8;     // where it is thickest
    float root = 0.5f;   // its width at the root, as a share
    float gloss = 0.35f; // where it shines, 0 root to 1 tip
    float light = 0.5f;
};

class Sketch {
public:
    // `turn` pushes the middle of a head aside, by so many pixels, and its rims hardly: it looks there.
    explicit Sketch(Canvas& canvas, Vec2 origin = {0, 0}, float size = 1, float turn = 0)
        : canvas_(canvas),
          origin_(origin),
          size_(size),
          turn_(turn) {}

    void fill(const Points& outline, const Tone& tone, const Points& within = {}); // only where it lies `within`
    void lock(const Lock& lock, const Ramp& ramp);
    // A stroke of the pen, thickest in its middle; `from` and `to` are its widths at the ends, as shares.
    void line(const Points& way, float width, Rgb color, float from = 0.2f, float to = 0.2f, float opacity = 1);

    // A glaze: a blush, a light from below.
    void wash(const Points& outline, Rgb color, float opacity, float soft, const Points& within = {});

private:
    Points placed(const Points& points) const;

    Canvas& canvas_;
    Vec2 origin_;
    float size_, turn_;
};

Points oval(Vec2 middle, float radiusX, float radiusY, float degrees = 0);
