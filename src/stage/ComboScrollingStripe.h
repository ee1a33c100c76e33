#pragma once

// A horizontal stripe whose repeating unit is two different pictures, one after the other.

#include "ScrollingStripe.h"

class ComboScrollingStripe : public ScrollingStripe {
public:
    ComboScrollingStripe(const std::shared_ptr<Texture>& texture, Rect first, Rect second);
    static std::shared_ptr<ComboScrollingStripe> create(const SpriteBatch& batch, Rect first, Rect second);

    void setScaleX(float scale) override;
    void setScaleY(float scale) override;
    void setOpacity(std::uint8_t opacity) override;
    void setColor(Color color) override;
    void setFlipX(bool flip) override;
    void setFlipY(bool flip) override;
    void cutToScreen() override;

private:
    Rect second;
    std::shared_ptr<Sprite> second1, second2; // behind the first picture and behind its copy
};
