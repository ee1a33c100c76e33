#include "GlassShards.h"

#include "Steps.h"

namespace {

constexpr float pictureSeconds = 0.04f, outOfLine = 5;
constexpr int picturesApart = 3; // neighbours don't turn in step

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

void GlassShards::add(const GlassPane& pane, std::span<const Rect> pictures, const Action& flight) {
    for (int i = 0; i < pane.columns * pane.rows; i++) {
        const Vec2 place{pane.first.x + pane.step.x * float(i % pane.columns),
                         pane.first.y + pane.step.y * float(i / pane.columns) + (i % 2 ? outOfLine : -outOfLine)};
        add(place, pane.turn * float(i), pictures, i * picturesApart % int(pictures.size()), flight);
    }
}

void GlassShards::burst(float scale) {
    for (Shard& shard : shards) {
        shard.sprite->setScale(scale);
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
