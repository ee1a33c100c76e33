#pragma once

// Glass that bursts. Its shards hang on one node and are hidden until then; each flies its own flight, turning, and is
// gone at its end.

#include "Sprite.h"

#include <span>
#include <vector>

// About where the shards of a flat pane lie. No two are alike in size and turn, and they don't start together.
struct GlassPane {
    int columns, rows;
    Vec2 first, step; // the top left one, and how far it is to the next column and row
};

class GlassShards {
public:
    explicit GlassShards(std::shared_ptr<Sprite> holder);

    // The pictures show the shard turning; shards may begin with different ones.
    void add(Vec2 place, float rotation, std::span<const Rect> pictures, int firstPicture, const Action& flight);
    void add(const GlassPane& pane, std::span<const Rect> pictures, Action (*flight)(float size));

    void burst(float scale);
    void tick(float dt); // turns them
    Sprite& getHolder() const { return *holder; }

    static constexpr float lastStart = 0.3f; // seconds from the burst until all shards of a pane fly

private:
    struct Shard {
        std::shared_ptr<Sprite> sprite;
        std::span<const Rect> pictures;
        int picture;
        Action flight;
        float size = 1;
    };

    std::shared_ptr<Sprite> holder;
    std::vector<Shard> shards;
    float pictureClock = 0;
};
