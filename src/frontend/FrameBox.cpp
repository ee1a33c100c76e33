/*
 * Builds the frame from eight child sprites whose order is that of sides, so the constructor and
 * setBoxSize can work out place, mirroring and stretch from the same index, while the corners keep
 * their own size.
 */
#include "FrameBox.h"

#include "sheet_space.h"

#include <algorithm>

namespace {

using namespace sheets::space;

// To which side each piece faces.
constexpr Vec2 sides[] = {{0, 1}, {-1, 0}, {1, 0}, {0, -1}, {-1, 1}, {1, 1}, {-1, -1}, {1, -1}};

}

FrameBox::FrameBox(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    for (std::size_t i = 0; i < pieces.size(); i++) {
        const Vec2 side = sides[i];
        pieces[i] = addSprite(side.x == 0 ? boxEdgeH : side.y == 0 ? boxEdgeV : boxCorner, int(i));
        // A side of -1 gives anchor 1 and a side of 1 gives 0, so corners and edges lie outside
        // the inner size and touch it with their near rim.
        pieces[i]->setAnchor({(1 - side.x) / 2, (1 - side.y) / 2});
        pieces[i]->setFlipX(side.x > 0);
        pieces[i]->setFlipY(side.y < 0);
    }
    setBoxSize({});
    setVisible(false);
}

void FrameBox::setBoxSize(Size inner) {
    size = inner;
    for (std::size_t i = 0; i < pieces.size(); i++) {
        const Vec2 side = sides[i];
        pieces[i]->setPosition(side.x * size.width / 2, side.y * size.height / 2);
        if (side.x == 0)
            pieces[i]->setScaleX(size.width / boxEdgeH.width);
        if (side.y == 0)
            pieces[i]->setScaleY(size.height / boxEdgeV.height);
    }
}

bool FrameBox::approachSize(Size target, Size step) {
    setBoxSize({approach(size.width, target.width, step.width), approach(size.height, target.height, step.height)});
    return size == target;
}

void FrameBox::setOpacity(std::uint8_t opacity) {
    Sprite::setOpacity(opacity);
    for (auto& piece : pieces)
        piece->setOpacity(opacity);
}

void FrameBox::fade(int amount) {
    // Clamped as an int before narrowing: 10 less 20 would otherwise wrap round to 246.
    setOpacity(std::uint8_t(std::max(opacity() - amount, 0)));
}
