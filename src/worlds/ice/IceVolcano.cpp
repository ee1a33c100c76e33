#include "IceVolcano.h"

#include "Enemy_CryoCannon.h"
#include "TileMap.h"

namespace {

constexpr int rockZ = 1, enemiesZ = 1;

}

IceVolcano::IceVolcano(const std::string& file) : scenery(addBatch("ice_b1c1.png", 0)), rock(std::make_shared<Node>()) {
    setPosition(restPosition);
    addChild(rock, rockZ);
    auto map = std::make_shared<TileMap>(file);
    map->setAnchor({0, 1});
    rock->addChild(map);
    enemies = std::make_shared<SpriteBatch>("icecommon.png");
    enemies->texture()->setNearest(true);
    rock->addChild(enemies, enemiesZ);
}

void IceVolcano::placeCannon(Vec2 tiles, float rotation, int ways) {
    auto& cannon = place<Enemy_CryoCannon>(*enemies, ways);
    cannon.setPosition(onRock(tiles));
    cannon.setCannonRotation(rotation);
}
