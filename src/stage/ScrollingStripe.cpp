#include "ScrollingStripe.h"

#include "Engine.h"
#include "Leapfrog.h"

#include <algorithm>

ScrollDirection reversed(ScrollDirection direction) {
    switch (direction) {
    case ScrollDirection::left:
        return ScrollDirection::right;
    case ScrollDirection::right:
        return ScrollDirection::left;
    case ScrollDirection::up:
        return ScrollDirection::down;
    case ScrollDirection::down:
        return ScrollDirection::up;
    case ScrollDirection::none:
        break;
    }
    return ScrollDirection::none;
}

ScrollingStripe::ScrollingStripe(const std::shared_ptr<Texture>& texture, Rect piece, Type type)
    : Sprite(texture, piece),
      original(piece),
      width(piece.width),
      height(piece.height),
      type(type) {
    setAnchor({0, 1});
    copy = type == Type::horizontal ? addPiece(piece, piece.width, 0) : addPiece(piece, 0, -piece.height);
}

std::shared_ptr<ScrollingStripe> ScrollingStripe::create(const SpriteBatch& batch, Rect piece, Type type) {
    return std::make_shared<ScrollingStripe>(batch.texture(), piece, type);
}

std::shared_ptr<ScrollingStripe> ScrollingStripe::add(SpriteBatch& batch, Rect piece, Vec2 topLeft, float duration,
                                                      int z) {
    auto stripe = create(batch, piece);
    stripe->setPosition(topLeft);
    stripe->scroll(duration, ScrollDirection::left);
    stripe->addInParent(batch, z);
    return stripe;
}

std::shared_ptr<Sprite> ScrollingStripe::addPiece(Rect piece, float x, float y) {
    auto sprite = addSprite(piece);
    sprite->setAnchor({0, 0});
    sprite->setPosition(x, y);
    return sprite;
}

void ScrollingStripe::addInParent(Node& parent, int z) {
    parent.addChild(shared_from_this(), z);
}

void ScrollingStripe::scroll(float newDuration, ScrollDirection newDirection) {
    duration = newDuration;
    direction = newDirection;
    setScrolling(true);
}

void ScrollingStripe::setScrolling(bool scrolling) {
    isScrolling = scrolling;
    if (scrolling && duration < 0) {
        duration = -duration;
        direction = reversed(direction);
    }
    stopAllActions();
    if (scrolling && direction != ScrollDirection::none)
        run(action::repeatForever(oneRound()));
}

Action ScrollingStripe::oneRound() const {
    const Size window = Engine::get().visibleSize();
    const Leapfrog across{{1, 0}, -width, width, duration * width / window.width};
    const Leapfrog upright{{0, 1}, 0, height, duration * height / window.height};
    switch (direction) {
    case ScrollDirection::left:
        return across.towardsLow(position().x);
    case ScrollDirection::right:
        return across.towardsHigh(position().x);
    case ScrollDirection::up:
        return upright.towardsHigh(position().y);
    default:
        return upright.towardsLow(position().y);
    }
}

Size ScrollingStripe::getSize() const {
    return type == Type::horizontal ? Size{2 * width, height} : Size{width, 2 * height};
}

void ScrollingStripe::setScaleX(float scale) {
    Sprite::setScaleX(scale);
    width = original.width * scale;
}

void ScrollingStripe::setScaleY(float scale) {
    Sprite::setScaleY(scale);
    height = original.height * scale;
}

void ScrollingStripe::setOpacity(std::uint8_t opacity) {
    Sprite::setOpacity(opacity);
    copy->setOpacity(opacity);
}

void ScrollingStripe::setColor(Color color) {
    Sprite::setColor(color);
    copy->setColor(color);
}

void ScrollingStripe::setTextureRect(Rect piece) {
    Sprite::setTextureRect(piece);
    copy->setTextureRect(piece);
}

void ScrollingStripe::setFlipX(bool flip) {
    Sprite::setFlipX(flip);
    copy->setFlipX(flip);
}

void ScrollingStripe::setFlipY(bool flip) {
    Sprite::setFlipY(flip);
    copy->setFlipY(flip);
}

void ScrollingStripe::cutToScreen() {
    if (type != Type::horizontal)
        return;
    setScrolling(false);
    const float scale = width / original.width;
    const float scrolledOff = -position().x / scale;
    const float shown = std::min(original.width - scrolledOff, 480.0f);
    Sprite::setTextureRect({original.x + scrolledOff, original.y, shown, original.height});
    setPosition(0, position().y);
    const float gap = 480 - shown * scale;
    if (gap > 0) {
        copy->setTextureRect({original.x, original.y, gap / scale, original.height});
        copy->setPosition(shown, copy->position().y);
    } else {
        copy->setVisible(false);
    }
}

void ScrollingStripe::scrollAfterCut(float extra) {
    Vec2 way;
    if (type == Type::horizontal && direction == ScrollDirection::left)
        way = {-(480 + extra), 0};
    else if (type == Type::horizontal && direction == ScrollDirection::right)
        way = {480 + extra, 0};
    else if (type == Type::vertical && direction == ScrollDirection::up)
        way = {0, 320 + extra};
    else if (type == Type::vertical && direction == ScrollDirection::down)
        way = {0, -(320 + extra)};
    else
        return;
    run(action::moveBy(duration, way));
}
