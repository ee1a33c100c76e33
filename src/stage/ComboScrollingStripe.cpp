#include "ComboScrollingStripe.h"

#include <algorithm>
#include <utility>

ComboScrollingStripe::ComboScrollingStripe(const std::shared_ptr<Texture>& texture, Rect first, Rect second)
    : ScrollingStripe(texture, first, Type::horizontal),
      second(second) {
    second1 = addPiece(second, first.width, 0);
    copy->setPosition(first.width + second.width, 0);
    second2 = addPiece(second, 2 * first.width + second.width, 0);
    setScale(1);
}

std::shared_ptr<ComboScrollingStripe> ComboScrollingStripe::create(const SpriteBatch& batch, Rect first, Rect second) {
    return std::make_shared<ComboScrollingStripe>(batch.texture(), first, second);
}

void ComboScrollingStripe::setScaleX(float scale) {
    Sprite::setScaleX(scale);
    width = (original.width + second.width) * scale;
}

void ComboScrollingStripe::setScaleY(float scale) {
    Sprite::setScaleY(scale);
    height = (original.height + second.height) * scale;
}

void ComboScrollingStripe::setOpacity(std::uint8_t opacity) {
    ScrollingStripe::setOpacity(opacity);
    second1->setOpacity(opacity);
    second2->setOpacity(opacity);
}

void ComboScrollingStripe::setColor(Color color) {
    ScrollingStripe::setColor(color);
    second1->setColor(color);
    second2->setColor(color);
}

void ComboScrollingStripe::setFlipX(bool flip) {
    ScrollingStripe::setFlipX(flip);
    second1->setFlipX(flip);
    second2->setFlipX(flip);
}

void ComboScrollingStripe::setFlipY(bool flip) {
    ScrollingStripe::setFlipY(flip);
    second1->setFlipY(flip);
    second2->setFlipY(flip);
}

void ComboScrollingStripe::cutToScreen() {
    setScrolling(false);
    const float scale = width / (original.width + second.width);
    int scrolledOff = int(-position().x);
    Rect left = original, right = second;
    if (float(scrolledOff) >= scale * original.width) { // the first picture is gone: the two change roles
        scrolledOff -= int(scale * original.width);
        std::swap(left, right);
    }
    second2->setVisible(false);

    const float cut = float(int(float(scrolledOff) / scale));
    const float shown = std::min(left.width - cut, 480.0f);
    Sprite::setTextureRect({left.x + cut, left.y, shown, left.height});
    setPosition(0, position().y);

    const int covered = int(shown * scale);
    if (covered >= 480) {
        second1->setVisible(false);
        copy->setVisible(false);
        return;
    }
    second1->setTextureRect(right);
    second1->setPosition(shown, second1->position().y);
    const float coveredByBoth = float(covered) + right.width * scale;
    if (int(coveredByBoth - 480) < 1) {
        copy->setTextureRect({left.x, left.y, (480 - coveredByBoth) / scale, left.height});
        copy->setPosition(shown + right.width, copy->position().y);
    } else {
        second1->setTextureRect({right.x, right.y, (480 - float(covered)) / scale, right.height});
        copy->setVisible(false);
    }
}
