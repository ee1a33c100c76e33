#include "RoundGlow.h"

#include "Steps.h"

namespace {
constexpr float frameSeconds = 0.15f;
}

RoundGlow::RoundGlow(Sprite& holder, std::span<const Rect, 2> quarterFrames, std::uint8_t opacity)
    : frames(quarterFrames) {
    for (int i = 0; i < 4; i++) {
        const bool right = i % 2 != 0, below = i >= 2;
        auto& quarter = quarters[std::size_t(i)];
        quarter = holder.addSprite(frames[0], i);
        quarter->setAnchor({right ? 0.0f : 1.0f, below ? 1.0f : 0.0f});
        quarter->setFlipX(right);
        quarter->setFlipY(below);
        quarter->setOpacity(opacity);
    }
}

void RoundGlow::tick(float dt) {
    if (!stepIsOver(clock, dt, frameSeconds))
        return;
    frame = 1 - frame;
    for (auto& quarter : quarters)
        quarter->setTextureRect(frames[frame]);
}
