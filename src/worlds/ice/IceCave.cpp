#include "IceCave.h"

#include "sheet_ice_c2.h"

namespace {

using namespace sheets::ice_c2;

constexpr float enemiesTop = 360; // the top of the screen
constexpr float start = 655, gateWay = 830;
constexpr float findingSeconds = 0.6f; // to find the ship again once the gate has passed
constexpr float playFieldHeight = 280, wallHeight = 48;
constexpr float exitPlace = 478, afterwards = 0.1f;

constexpr int tileSize = 50;
constexpr int light[] = {0, 1, 2, 3, 4, 5, 4, 3, 2, 1};
constexpr float lightSeconds = 0.15f;
constexpr Color tileColor{200, 200, 200};
constexpr float wallSeconds = -6; // for a screen's width

}

IceCave::IceCave(float enterSeconds) : enterSeconds(enterSeconds) {
    setPosition(start, restPosition.y);
    scenery = addBatch("ice_c2.png", 0);
    enemies = addBatch("icecommon.png", 1);
    enemies->setPosition(0, enemiesTop);
    rock.isValidForImpact(true);
}

void IceCave::addBackground(const Tops& tops, int z) {
    backWall = ScrollingTilemap::create(*scenery, 1, tileSize, tileSize);
    backWall->addInParent(*scenery, z);
    backWall->setPosition(0, tops.wall);
    for (const int step : light)
        backWall->addAnimationFrame(iceCaveTile[step]);
    backWall->setAnimationFrametime(lightSeconds);
    backWall->setColor(tileColor);

    cliffs = addIceCliffs(*scenery, z, tops.hanging, tops.standing);
    for (const auto& row : cliffs)
        row->setScrolling(false);
}

void IceCave::scrollBackground() {
    backWall->scroll(wallSeconds, 0);
    for (const auto& row : cliffs)
        row->setScrolling(true);
}

void IceCave::updateSection(float dt) {
    if (backWall)
        backWall->tick(dt);
}

void IceCave::enter() {
    StageSection::enter();
    foreground->setVisible(true);
    slide = run(action::moveBy(enterSeconds, {-start, 0}));
    gatePasses = addGate({baseEntrance, {1.25f, 2}, false}, {0.5f, 1}, {start, 0})
                     ->run(action::sequence({action::moveBy(enterSeconds * gateWay / start, {-gateWay, 0}),
                                             action::delay(findingSeconds)}));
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
    if (!gatePasses.done())
        return;
    const Vec2 corner = CollidableArea::toPlayField(strip.worldPosition());
    const float x = corner.x + width / 2;
    for (const float y : {corner.y - wallHeight / 2, corner.y - playFieldHeight + wallHeight / 2})
        rock.addImpactBox({x, y}, {width, wallHeight}, collidableareatypes::background);
}

void IceCave::leave(const Gate& gate, float way, float seconds) {
    backWall->cutToScreen();
    for (const auto& row : cliffs)
        row->cutToScreen();
    const Action go = action::moveBy(seconds, {-way, 0});
    addGate(gate, {0, 1}, {exitPlace, 0})->run(go);
    run(go);
    exitSeconds = seconds + afterwards;
    exit();
}
