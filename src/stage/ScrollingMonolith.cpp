#include "ScrollingMonolith.h"

#include "Engine.h"
#include "Leapfrog.h"

#include <algorithm>
#include <cmath>

ScrollingMonolith::ScrollingMonolith(std::shared_ptr<SpriteBatch> owner, Rect piece, int z)
    : batch(std::move(owner)),
      original(piece),
      width(piece.width),
      height(piece.height) {
    for (auto& sprite : pieces) {
        sprite = batch->addSprite(piece, z++);
        sprite->setAnchor({0, 1});
    }
    setMonolithPosition(0);
}

ScrollingMonolith::~ScrollingMonolith() {
    for (auto& sprite : pieces)
        sprite->removeFromParent();
}

void ScrollingMonolith::scroll(float xDuration, float yDuration, ScrollDirection x, ScrollDirection y) {
    duration = {std::fabs(xDuration), std::fabs(yDuration)};
    xDirection = xDuration < 0 ? reversed(x) : x;
    yDirection = yDuration < 0 ? reversed(y) : y;
    setScrolling(true);
}

void ScrollingMonolith::setScrolling(bool scrolling) {
    isScrolling = scrolling;
    for (auto& sprite : pieces)
        sprite->stopAllActions();
    batch->stopAllActions();
    if (!scrolling)
        return;

    const Size window = Engine::get().visibleSize();
    if (duration.x != 0 && xDirection != ScrollDirection::none) {
        const Leapfrog columns{{1, 0}, -width, 2 * width, 2 * duration.x * width / window.width};
        for (auto& sprite : pieces) {
            const float x = sprite->position().x;
            sprite->run(action::repeatForever(xDirection == ScrollDirection::left ? columns.towardsLow(x)
                                                                                  : columns.towardsHigh(x)));
        }
    }
    if (duration.y != 0 && yDirection != ScrollDirection::none) {
        const Leapfrog rows{{0, 1}, 0, height, duration.y * height / window.height};
        const float risen = batch->position().y - window.height;
        batch->run(action::repeatForever(yDirection == ScrollDirection::up ? rows.towardsHigh(risen)
                                                                           : rows.towardsLow(risen)));
    }
}

void ScrollingMonolith::setMonolithPosition(float x) {
    pieces[topLeft]->setPosition(x, 0);
    pieces[topRight]->setPosition(x + width, 0);
    pieces[bottomLeft]->setPosition(x, -height);
    pieces[bottomRight]->setPosition(x + width, -height);
}

Vec2 ScrollingMonolith::getMonolithPosition() const {
    return pieces[columnsSwapped() ? topRight : topLeft]->position();
}

void ScrollingMonolith::setMonolithDelta(Vec2 share) {
    const Vec2 way{-share.x * width, share.y * (height - Engine::get().visibleSize().height)};
    for (auto& sprite : pieces)
        sprite->setPosition(sprite->position() + way);
}

void ScrollingMonolith::setScaleX(float scale) {
    for (auto& sprite : pieces)
        sprite->setScaleX(scale);
    width = original.width * scale;
}

void ScrollingMonolith::setScaleY(float scale) {
    for (auto& sprite : pieces)
        sprite->setScaleY(scale);
    height = original.height * scale;
}

void ScrollingMonolith::setTextureRect(Rect piece) {
    for (auto& sprite : pieces)
        sprite->setTextureRect(piece);
}

void ScrollingMonolith::setOpacity(std::uint8_t opacity) {
    for (auto& sprite : pieces)
        sprite->setOpacity(opacity);
}

void ScrollingMonolith::setColor(Color color) {
    for (auto& sprite : pieces)
        sprite->setColor(color);
}

void ScrollingMonolith::setVisible(bool visible) {
    for (auto& sprite : pieces)
        sprite->setVisible(visible);
}

void ScrollingMonolith::setFlippedX(bool flip) {
    for (auto& sprite : pieces)
        sprite->setFlipX(flip);
}

void ScrollingMonolith::setFlippedY(bool flip) {
    for (auto& sprite : pieces)
        sprite->setFlipY(flip);
}

void ScrollingMonolith::setMgrAction(const Action& action) {
    batch->stopAllActions();
    batch->run(action);
}

void ScrollingMonolith::cutToScreen() {
    setScrolling(false);
    const float windowHeight = Engine::get().visibleSize().height;
    const bool swapped = columnsSwapped();
    Sprite &left = *pieces[swapped ? topRight : topLeft], &right = *pieces[swapped ? topLeft : topRight],
           &lowerLeft = *pieces[swapped ? bottomRight : bottomLeft],
           &lowerRight = *pieces[swapped ? bottomLeft : bottomRight];

    const Vec2 scale{width / original.width, height / original.height};
    const Vec2 gone{-left.position().x / scale.x, (batch->position().y - windowHeight) / scale.y};
    batch->setPosition(0, windowHeight);

    const Rect full = left.textureRect();
    const Rect first{full.x + gone.x, full.y + gone.y, std::round(std::min(full.width - gone.x, 480 / scale.x)),
                     std::round(std::min(full.height - gone.y, 280 / scale.y))};
    const float otherWidth = std::round(480 / scale.x - first.width);
    const float otherHeight = std::round(280 / scale.y - first.height);
    const float x = first.width * scale.x, y = -first.height * scale.y;

    left.setTextureRect(first);
    left.setPosition(0, 0);
    right.setTextureRect({original.x, first.y, otherWidth, first.height});
    right.setPosition(x, 0);
    lowerLeft.setTextureRect({first.x, original.y, first.width, otherHeight});
    lowerLeft.setPosition(0, y);
    lowerRight.setTextureRect({original.x, original.y, otherWidth, otherHeight});
    lowerRight.setPosition(x, y);
}
