#pragma once

// A grid of like tiles that all show the same animated picture and fill the play area: lava, ice, metal plates. Since
// every tile looks the same, the grid only ever moves by one tile and jumps back.

#include "Sprite.h"

#include <memory>
#include <vector>

class ScrollingTilemap : public Sprite {
public:
    ScrollingTilemap(const SpriteBatch& batch, float scale, int tileWidth, int tileHeight);
    static std::shared_ptr<ScrollingTilemap> create(const SpriteBatch& batch, float scale, int tileWidth,
                                                    int tileHeight);

    void addInParent(Node& parent, int z);
    void addAnimationFrame(Rect frame); // the first one is shown at once
    void setAnimationFrametime(float seconds) { frameTime = seconds; }

    // Seconds for 480 px sideways (negative: left) and for 280 px upright (positive: up); 0 stands still.
    void scroll(float xSpeed, float ySpeed);
    void setScrolling(bool scrolling);
    bool getScrolling() const { return isScrolling; }

    void setOpacity(std::uint8_t opacity) override; // of every tile
    void setColor(Color color) override;

    void cutToScreen(); // stops the grid and trims it to the play area
    void tick(float dt);

    int getNumColumns() const { return columns; }
    int getNumRows() const { return rows; }
    Size getSize() const { return {tileWidth * float(columns), tileHeight * float(rows)}; } // unscaled
    Sprite& getTile(int column, int row) const { return *tiles.at(std::size_t(row + column * rows)); }

private:
    float tileScale, tileWidth, tileHeight;
    int columns, rows;
    std::shared_ptr<Sprite> xMover, yMover; // the tiles hang below y, y below x
    std::vector<std::shared_ptr<Sprite>> tiles;
    std::vector<Rect> frames;
    int frame = 0;
    float frameTime = 0, frameTimer = 0;
    Vec2 speed;
    bool isScrolling = false;

    void showFrame(int next);
};
