#include "Scanlines.h"

#include "GameControl.h"

#include <algorithm>

namespace {

constexpr int numberOfLines = 107, linePitch = 3;
constexpr std::uint8_t opacityByLevel[] = {0, 20, 65, 110, 155, 200};

}

Scanlines::Scanlines(const std::shared_ptr<Texture>& texture, Rect line) : Sprite(texture, Rect{}) {
    const float stretch = 480 / line.width * GameControl::getInstance()->scaleXFactor();
    for (int i = 0; i < numberOfLines; i++) {
        auto sprite = addSprite(line);
        sprite->setScale(stretch, 1 / line.height);
        sprite->setAnchor({0, 1});
        sprite->setPosition(0, float(320 - linePitch * i));
        lines.push_back(std::move(sprite));
    }
    setLevel(0);
}

std::shared_ptr<Scanlines> Scanlines::create(SpriteBatch& batch, Rect line, int z) {
    auto scanlines = std::make_shared<Scanlines>(batch.texture(), line);
    batch.addChild(scanlines, z);
    return scanlines;
}

void Scanlines::setLevel(int newLevel) {
    level = std::clamp(newLevel, 0, 5);
    setOpacity(opacityByLevel[level]);
}

void Scanlines::setOpacity(std::uint8_t opacity) {
    Sprite::setOpacity(opacity);
    for (auto& line : lines)
        line->setOpacity(opacity);
}
