#include "DomeBackWall.h"

#include "Steps.h"
#include "sheet_fire_d1.h"

#include <algorithm>

namespace {

using namespace sheets::fire_d1;

enum Depth { wallZ, reflectionZ, crackZ, shardsZ };

constexpr float scaleX = 4, scale = 2;
constexpr std::uint8_t dimmed = 60, crackOpacity = 150;
constexpr float dimSeconds = 1;

constexpr float crackStep = 10; // of the picture
constexpr int crackSteps = 24;

constexpr GlassPane pane{15, 5, {25, -127.5f}, {55, -36}};
constexpr float shardSeconds = 2;

// Takes the upper part away.
Rect withoutTop(Rect picture, float cut) {
    return {picture.x, picture.y + cut, picture.width, picture.height - cut};
}

}

DomeBackWall::DomeBackWall(SpriteBatch& batch) : shards(batch.addSprite({}, shardsZ)) {
    const auto add = [&](Rect picture, int z, Vec2 anchor, Vec2 position) {
        auto sprite = batch.addSprite(picture, z);
        sprite->setAnchor(anchor);
        sprite->setPosition(position);
        sprite->setScale(scale);
        sprite->setVisible(false);
        return sprite;
    };
    wall = add(domeWall, wallZ, {0, 0}, {0, 0});
    wall->setScaleX(scaleX);
    reflection = add(domeReflection, reflectionZ, {0, 1}, {50, 280});
    crackLine = add(domeCrack, crackZ, {0, 0}, {0, 81.5f});
    crackLine->setOpacity(crackOpacity);
    shards.getHolder().setPosition(0, 280);
    shards.add(pane, domeWallShard, [](float size) {
        return action::together({action::scaleTo(shardSeconds, 0.2f * size), action::fadeOut(shardSeconds)});
    });
}

void DomeBackWall::appear() {
    for (auto& part : {wall, reflection}) {
        part->setVisible(true);
        part->run(action::fadeTo(dimSeconds, dimmed));
    }
}

void DomeBackWall::cutAbove(float rise) {
    wall->setTextureRect(withoutTop(domeWall, rise / scale));
    reflection->setTextureRect(withoutTop(domeReflection, rise / scale));
    reflection->shift(0, -rise);
}

void DomeBackWall::crack() {
    crackClock = 0;
    crackLine->setVisible(true);
}

void DomeBackWall::shatter(const Action& drift) {
    for (auto& part : {wall, reflection, crackLine})
        part->setVisible(false);
    shards.getHolder().run(drift);
    shards.burst(1);
}

void DomeBackWall::tick(float dt) {
    if (wall->visible())
        reflection->setVisible(!reflection->visible());
    if (crackLine->visible()) {
        const int steps = std::min(1 + wholeSteps(crackClock, crackSeconds / (crackSteps - 1)), crackSteps);
        crackLine->setTextureRect({domeCrack.x, domeCrack.y, crackStep * float(steps), domeCrack.height});
        crackClock += dt;
    }
    shards.tick(dt);
}
