#pragma once

// Dark lines across the picture, like an old tube's, in six strengths.

#include "Sprite.h"

#include <vector>

class Scanlines : public Sprite {
public:
    Scanlines(const std::shared_ptr<Texture>& texture, Rect line);
    static std::shared_ptr<Scanlines> create(SpriteBatch& batch, Rect line, int z);

    void setLevel(int level); // 0 is off, 5 the darkest
    int getLevel() const { return level; }

    void setOpacity(std::uint8_t opacity) override;

private:
    std::vector<std::shared_ptr<Sprite>> lines;
    int level = 0;
};
