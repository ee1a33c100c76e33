#include "GlassShards.h"

#include "Steps.h"

namespace {

constexpr float pictureSeconds = 0.04f;
constexpr float astray = 0.45f, unlike = 0.35f; // in parts of a step and of the usual size

// Splinters look thrown at random, but every burst is the same: 0 to 1.
float chance(int shard, int trait) {
    std::uint32_t mixed = std::uint32_t(8 * shard + trait + 1) * 0x9e3779b1u;
    mixed = (mixed ^ mixed >> 15) * 0x85ebca6bu;
    return float((mixed ^ mixed >> 13) >> 8) / float(1 << 24);
}

float around(int shard, int trait) { // -1 to 1
    return 2 * chance(shard, trait) - 1;
}

}

GlassShards::GlassShards(std::shared_ptr<Sprite> node) : holder(std::move(node)) {}

void GlassShards::add(Vec2 place, float rotation, std::span<const Rect> pictures, int firstPicture,
                      const Action& flight) {
    auto sprite = holder->addSprite(pictures[firstPicture], int(shards.size()));
    sprite->setPosition(place);
    sprite->setRotation(rotation);
    sprite->setVisible(false);
    shards.push_back({std::move(sprite), pictures, firstPicture, flight});
}

void GlassShards::add(const GlassPane& pane, std::span<const Rect> pictures, Action (*flight)(float size)) {
    for (int i = 0; i < pane.columns * pane.rows; i++) {
        const Vec2 place{pane.first.x + pane.step.x * (float(i % pane.columns) + astray * around(i, 0)),
                         pane.first.y + pane.step.y * (float(i / pane.columns) + astray * around(i, 1))};
        const float size = 1 + unlike * around(i, 2);
        add(place, 360 * chance(i, 3), pictures, int(chance(i, 4) * float(pictures.size())),
            action::sequence({action::delay(lastStart * chance(i, 5)), flight(size)}));
        shards.back().size = size;
    }
}

void GlassShards::burst(float scale) {
    for (Shard& shard : shards) {
        shard.sprite->setScale(scale * shard.size);
        shard.sprite->setOpacity(255);
        shard.sprite->setVisible(true);
        shard.sprite->run(action::sequence({shard.flight, action::hide()}));
    }
}

void GlassShards::tick(float dt) {
    if (!stepIsOver(pictureClock, dt, pictureSeconds))
        return;
    for (Shard& shard : shards)
        if (shard.sprite->visible()) {
            shard.picture = (shard.picture + 1) % int(shard.pictures.size());
            shard.sprite->setTextureRect(shard.pictures[shard.picture]);
        }
}
