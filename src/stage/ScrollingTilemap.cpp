#include "ScrollingTilemap.h"

#include "Leapfrog.h"
#include "Steps.h"

#include <cmath>

namespace {

constexpr Size playArea{480, 280};

// Takes `left`, `top`, `right` and `bottom` picture pixels off a tile and keeps the rest where it stands.
void trim(Sprite& tile, float left, float top, float right, float bottom, float scale) {
    const Rect piece = tile.textureRect();
    tile.setTextureRect({piece.x + left, piece.y + top, piece.width - left - right, piece.height - top - bottom});
    tile.setPosition(tile.position() + Vec2{left - right, bottom - top} * (scale / 2));
}

}

ScrollingTilemap::ScrollingTilemap(const SpriteBatch& batch, float scale, int width, int height)
    : Sprite(batch.texture(), Rect{}),
      tileScale(scale),
      tileWidth(float(width)),
      tileHeight(float(height)),
      columns(int(std::ceil(playArea.width / (tileWidth * scale))) + 1),
      rows(int(std::ceil(playArea.height / (tileHeight * scale))) + 1) {
    setAnchor({0, 1});
    xMover = addSprite({});
    yMover = xMover->addSprite({});
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++) {
            auto tile = yMover->addSprite({}, row + column * rows);
            tile->setScale(scale);
            tile->setPosition((float(column) + 0.5f) * tileWidth * scale, -(float(row) + 0.5f) * tileHeight * scale);
            tiles.push_back(std::move(tile));
        }
}

std::shared_ptr<ScrollingTilemap> ScrollingTilemap::create(const SpriteBatch& batch, float scale, int tileWidth,
                                                           int tileHeight) {
    return std::make_shared<ScrollingTilemap>(batch, scale, tileWidth, tileHeight);
}

void ScrollingTilemap::addInParent(Node& parent, int z) {
    parent.addChild(shared_from_this(), z, z);
}

void ScrollingTilemap::addAnimationFrame(Rect newFrame) {
    frames.push_back(newFrame);
    if (frames.size() == 1)
        for (auto& tile : tiles)
            tile->setTextureRect(newFrame);
}

void ScrollingTilemap::scroll(float xSpeed, float ySpeed) {
    speed = {xSpeed, ySpeed};
    setScrolling(true);
}

void ScrollingTilemap::setScrolling(bool scrolling) {
    isScrolling = scrolling;
    xMover->stopAllActions();
    yMover->stopAllActions();
    if (!scrolling)
        return;

    const float width = tileWidth * tileScale, height = tileHeight * tileScale;
    if (int(speed.x * 1000) != 0) {
        const Leapfrog sideways{{1, 0}, -width, width, std::fabs(speed.x) * width / playArea.width};
        const float x = xMover->position().x;
        xMover->run(action::repeatForever(speed.x < 0 ? sideways.towardsLow(x) : sideways.towardsHigh(x)));
    }
    if (int(speed.y * 1000) != 0) {
        const Leapfrog upright{{0, 1}, 0, height, std::fabs(speed.y) * height / playArea.height};
        const float y = yMover->position().y;
        yMover->run(action::repeatForever(speed.y > 0 ? upright.towardsHigh(y) : upright.towardsLow(y)));
    }
}

void ScrollingTilemap::setOpacity(std::uint8_t opacity) {
    Sprite::setOpacity(opacity);
    for (auto& tile : tiles)
        tile->setOpacity(opacity);
}

void ScrollingTilemap::setColor(Color color) {
    Sprite::setColor(color);
    for (auto& tile : tiles)
        tile->setColor(color);
}

void ScrollingTilemap::cutToScreen() {
    setScrolling(false);
    const float x = std::trunc(xMover->position().x), y = std::trunc(yMover->position().y);
    const Size grid = getSize() * tileScale;
    const float left = -x / tileScale, top = y / tileScale;
    const float right = std::trunc(grid.width - (std::fabs(x) + playArea.width)) / tileScale;
    const float bottom = std::trunc(grid.height - (y + playArea.height)) / tileScale;
    for (int row = 0; row < rows; row++) {
        trim(getTile(0, row), left, 0, 0, 0, tileScale);
        trim(getTile(columns - 1, row), 0, 0, right, 0, tileScale);
    }
    for (int column = 0; column < columns; column++) {
        trim(getTile(column, 0), 0, top, 0, 0, tileScale);
        trim(getTile(column, rows - 1), 0, 0, 0, bottom, tileScale);
    }
}

void ScrollingTilemap::tick(float dt) {
    if (frames.size() < 2)
        return;
    if (stepIsOver(frameTimer, dt, frameTime))
        showFrame((frame + 1) % int(frames.size()));
}

// Tiles that were trimmed at the edges keep their cut.
void ScrollingTilemap::showFrame(int next) {
    const Vec2 step = frames[std::size_t(next)].origin() - frames[std::size_t(frame)].origin();
    for (auto& tile : tiles) {
        const Rect piece = tile->textureRect();
        tile->setTextureRect({piece.x + step.x, piece.y + step.y, piece.width, piece.height});
    }
    frame = next;
}
