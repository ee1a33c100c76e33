#pragma once

// What the flank of the giant volcano and the cave inside share: rock that slides past with the cannons that are fixed
// to it. Places on the rock count in tiles from its top left corner.

#include "CaveWalls.h"
#include "StageSection.h"

class IceVolcano : public StageSection {
protected:
    explicit IceVolcano(const std::string& map);

    static constexpr float tile = 32;
    static constexpr Vec2 onRock(Vec2 tiles) { return {tile * tiles.x, -tile * tiles.y}; }

    void placeCannon(Vec2 tiles, float rotation, int ways);

    std::shared_ptr<SpriteBatch> scenery;
    std::shared_ptr<Node> rock;           // what slides
    std::shared_ptr<SpriteBatch> enemies; // on it
    CaveWalls walls;
};
