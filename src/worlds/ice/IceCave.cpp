#include "IceCave.h"

#include "sheet_ice_c2.h"

namespace {

using namespace sheets::ice_c2;

constexpr float enemiesTop = 360; // the top of the screen
constexpr float start = 655, gateWay = 830;
constexpr float playFieldHeight = 280, wallHeight = 48;
constexpr float exitPlace = 478, afterwards = 0.1f;

constexpr int tileSize = 50;
constexpr int light[] = {0, 1, 2, 3, 4, 5, 4, 3, 2, 1};
constexpr float lightSeconds = 0.15f;
constexpr Color tileColor{200, 200, 200};

}

IceCave::IceCave(float enterSeconds) : enterSeconds(enterSeconds) {
    setPosition(start, restPosition.y);
    scenery = addBatch("ice_c2.png", 0);
    enemies = addBatch("icecommon.png", 1);
    enemies->setPosition(0, enemiesTop);
    rock.isValidForImpact(true);
}

std::shared_ptr<ScrollingTilemap> IceCave::addBackWall(Vec2 topLeft, int z) {
    auto wall = ScrollingTilemap::create(*scenery, 1, tileSize, tileSize);
    wall->addInParent(*scenery, z);
    wall->setPosition(topLeft);
    for (const int step : light)
        wall->addAnimationFrame(iceCaveTile[step]);
    wall->setAnimationFrametime(lightSeconds);
    wall->setColor(tileColor);
    return wall;
}

void IceCave::enter() {
    StageSection::enter();
    foreground->setVisible(true);
    slide = run(action::moveBy(enterSeconds, {-start, 0}));
    addGate({baseEntrance, {1.25f, 2}, false}, {0.5f, 1}, {start, 0})
        ->run(action::moveBy(enterSeconds * gateWay / start, {-gateWay, 0}));
}

std::shared_ptr<Sprite> IceCave::addGate(const Gate& gate, Vec2 anchor, Vec2 place) {
    auto sprite = addFrontBatch("ice_c2.png")->addSprite(gate.picture);
    sprite->setAnchor(anchor);
    sprite->setPosition(place);
    sprite->setScale(gate.scale.x, gate.scale.y);
    sprite->setFlipX(gate.mirrored);
    return sprite;
}

void IceCave::addWalls(const Node& strip, float width) {
    const Vec2 corner = CollidableArea::toPlayField(strip.worldPosition());
    const float x = corner.x + width / 2;
    for (const float y : {corner.y - wallHeight / 2, corner.y - playFieldHeight + wallHeight / 2})
        rock.addImpactBox({x, y}, {width, wallHeight}, collidableareatypes::background);
}

void IceCave::leave(const Gate& gate, float way, float seconds) {
    const Action go = action::moveBy(seconds, {-way, 0});
    addGate(gate, {0, 1}, {exitPlace, 0})->run(go);
    run(go);
    exitSeconds = seconds + afterwards;
    exit();
}
