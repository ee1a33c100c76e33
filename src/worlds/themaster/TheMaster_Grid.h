#pragma once

// The glowing grid that TheMaster stretches over the whole play field in the second half of the fight. He starts its
// effects; it plays them by itself, draws the ship into its black hole and turns the ship's controls round at each
// fold.

#include "Sprite.h"

class TheMaster_Grid {
public:
    TheMaster_Grid(Sprite& parent, Vec2 corner); // the play field's top left one, in the parent

    void appear();
    void hide();
    void startColorCycle();

    // Centres count from that corner.
    void pull(Vec2 centre, Vec2 way, float seconds);
    void blackHole(Vec2 centre, float radius, float seconds);
    void releaseGrid(); // it springs back
    void flipHorizontally(float seconds);
    void flipVertically(float seconds);

    void tick(float dt);

private:
    enum class Motion { rest, pulling, holeGrows, held, springingBack, wobbling, folding, unfolding };
    enum class Glow { none, fadingIn, pulsing };

    // The upright lines from left to right, or the level ones from the bottom to the top.
    struct Lines {
        std::vector<std::shared_ptr<Sprite>> sprites;
        std::vector<float> rest, now;
        float fold = 0, farthest = 0; // where they fold, and which line comes from farthest away
        int centre = 0;               // of a pull or the black hole
        float way = 0;                // how far that draws them
    };

    void begin(Motion next, float seconds);
    void aim(Vec2 centre, Vec2 way);
    void updateColor(float dt);
    void updateLinesPosition(float dt);
    static void drag(Lines& lines, float share);
    static void closeIn(Lines& lines, float share);
    static void wobble(Lines& lines);
    void fold(float share);
    void unfold(float share);
    void settle();
    void place();
    void attractShip(float strength);

    std::shared_ptr<Sprite> holder, hole;
    Lines columns, rows;
    Lines* flipped = nullptr;
    Motion motion = Motion::rest;
    Glow glow = Glow::none;
    float clock = 0, duration = 0, glowClock = 0;
    int wobbles = 0;
};
