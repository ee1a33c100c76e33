#pragma once

// One large picture that slides endlessly in both directions at once: four copies, two by two, in a sprite batch of
// their own. The columns leapfrog sideways, the whole batch goes up and down. It can be frozen and cut to exactly cover
// the play area.

#include "ScrollingStripe.h"

#include <array>
#include <memory>

class ScrollingMonolith {
public:
    ScrollingMonolith(std::shared_ptr<SpriteBatch> batch, Rect piece, int z);
    ~ScrollingMonolith();
    ScrollingMonolith(const ScrollingMonolith&) = delete;
    ScrollingMonolith& operator=(const ScrollingMonolith&) = delete;

    // Seconds for one window width and height; 0 stands still, a negative one reverses the direction.
    void scroll(float xDuration, float yDuration, ScrollDirection xDirection, ScrollDirection yDirection);
    void setScrolling(bool scrolling);
    bool getScrolling() const { return isScrolling; }
    Vec2 getScrollDuration() const { return duration; }

    void setMonolithPosition(float x);
    Vec2 getMonolithPosition() const; // of the column further left
    Vec2 getMonolithPiecePosition(int piece) const { return pieces.at(piece)->position(); }
    Vec2 getSheetPosition() const { return batch->position(); }
    void setMonolithDelta(Vec2 share); // moves all pieces at once by shares of their size

    void setScaleX(float scale);
    void setScaleY(float scale);
    Size getSize() const { return {2 * width, 2 * height}; }
    void setTextureRect(Rect piece);
    void setOpacity(std::uint8_t opacity);
    void setColor(Color color);
    void setVisible(bool visible);
    void setFlippedX(bool flip);
    void setFlippedY(bool flip);

    void setMgrAction(const Action& action); // the only thing that then moves the batch
    void cutToScreen();                      // stops it and covers exactly the play area

private:
    enum Corner { topLeft, topRight, bottomLeft, bottomRight };

    std::shared_ptr<SpriteBatch> batch;
    std::array<std::shared_ptr<Sprite>, 4> pieces;
    Rect original;
    float width, height; // of a piece, as scaled
    Vec2 duration;
    ScrollDirection xDirection = ScrollDirection::none, yDirection = ScrollDirection::none;
    bool isScrolling = false;

    bool columnsSwapped() const { return pieces[topLeft]->position().x > pieces[topRight]->position().x; }
};
