#pragma once

// A strip of scenery that slides past the screen without end: a picture followed by a copy of itself. Skies, mountain
// ranges, seas, cloud layers and the warp tunnel are made of them. It can be frozen where it stands and slid out of
// view.

#include "Sprite.h"

#include <memory>

enum class ScrollDirection { none, left, right, up, down };

// The other way along the same axis.
ScrollDirection reversed(ScrollDirection direction);

class ScrollingStripe : public Sprite {
public:
    enum class Type {
        horizontal, // the copy follows to the right
        vertical,   // the copy follows below
    };

    ScrollingStripe(const std::shared_ptr<Texture>& texture, Rect piece, Type type);
    static std::shared_ptr<ScrollingStripe> create(const SpriteBatch& batch, Rect piece, Type type = Type::horizontal);

    // A horizontal one in its place, sliding to the left: what most sceneries are made of.
    static std::shared_ptr<ScrollingStripe> add(SpriteBatch& batch, Rect piece, Vec2 topLeft, float duration, int z);

    void addInParent(Node& parent, int z);

    // Seconds for one window width (or height, for vertical directions); a negative duration reverses the direction.
    void scroll(float duration, ScrollDirection direction);
    void setScrolling(bool scrolling);
    bool getScrolling() const { return isScrolling; }
    float getScrollDuration() const { return duration; }

    // Of picture and copy together.
    Size getSize() const;

    // Scale before scrolling: a running scroll keeps its old length.
    void setScaleX(float scale) override;
    void setScaleY(float scale) override;
    void setOpacity(std::uint8_t opacity) override;
    void setColor(Color color) override;
    void setTextureRect(Rect piece) override;
    void setFlipX(bool flip) override;
    void setFlipY(bool flip) override;

    // Stops the strip and cuts it to what is on screen, so that it can be slid away as a whole by scrollAfterCut.
    virtual void cutToScreen();
    void scrollAfterCut(float extra);

protected:
    Rect original; // the piece as it was cut at first
    std::shared_ptr<Sprite> copy;
    float width, height; // of one round, as scaled

    std::shared_ptr<Sprite> addPiece(Rect piece, float x, float y);

private:
    Type type;
    ScrollDirection direction = ScrollDirection::none;
    float duration = 0;
    bool isScrolling = false;

    Action oneRound() const;
};
