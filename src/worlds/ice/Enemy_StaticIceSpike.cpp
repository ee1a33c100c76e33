/*
 * Counts the time since the spike became active, then uncovers its picture from the tip backwards
 * while splinters play at the root. Each tick after the delay first resizes the sprite and then
 * lays the collision lines, because tip() measures the size just set.
 */
#include "Enemy_StaticIceSpike.h"

#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icecommon.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::icecommon;

constexpr float growSeconds = 0.6f, burstFrameSeconds = 0.1f;

}

Enemy_StaticIceSpike::Enemy_StaticIceSpike(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      burst(sprite->addSprite(iceSpikeBurst[0])) {
    sprite->setAnchor({0, 0.5f}); // its root stays, the tip moves
    burst->setAnchor({0, 0.5f});
    burst->setPosition(0, iceSpike.height / 2);
    burst->setVisible(false);
    isLockable(false);
}

void Enemy_StaticIceSpike::config(float angle, float seconds) {
    sprite->setRotation(-angle);
    delay = seconds;
}

Vec2 Enemy_StaticIceSpike::tip() const {
    const Size size = sprite->contentSize();
    return toPlayField(sprite->toWorld({size.width, size.height / 2}));
}

bool Enemy_StaticIceSpike::isOnscreen() const {
    // The box spans root to tip. A spike that points left or down gives a negative way, so the
    // size needs abs; the middle is right either way.
    const Vec2 root = getCollisionPosition(), way = tip() - root;
    return touchesPlayField(root + way / 2, {std::abs(way.x), std::abs(way.y)});
}

void Enemy_StaticIceSpike::tickActive(float dt) {
    // Taken before the clock moves on, so the sound plays only in the tick that crosses the delay.
    const bool waited = clock > delay;
    clock += dt;
    if (clock <= delay)
        return;
    if (!waited)
        SoundControl::getInstance()->playSound(soundfxtypes::icestaticspike);
    updateSpriteRect(dt);
    addEnemyCollisionRect();
    if (!isOnscreen())
        die();
}

// It slides out of the rock, tip first.
void Enemy_StaticIceSpike::updateSpriteRect(float) {
    const float grown = clock - delay;
    const int frame = wholeSteps(grown, burstFrameSeconds);
    burst->setVisible(frame < int(std::size(iceSpikeBurst)));
    if (burst->visible())
        burst->setTextureRect(iceSpikeBurst[frame]);
    Rect seen = iceSpike;
    seen.width *= std::min(grown / growSeconds, 1.0f);
    // Moves the window to the right end of the picture: after 0.3 s of 0.6 it shows the right
    // half, tip included.
    seen.x += iceSpike.width - seen.width;
    sprite->setTextureRect(seen);
}

void Enemy_StaticIceSpike::addEnemyCollisionRect() {
    const Vec2 point = tip();
    for (const float edge : {0.0f, sprite->contentSize().height})
        addImpactLine(toPlayField(sprite->toWorld({0, edge})), point, collidableareatypes::enemy);
}
