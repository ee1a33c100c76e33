#include "FireCave.h"

#include "FireCaveDrill.h"
#include "FirePillar.h"
#include "TileMap.h"
#include "sheet_fire_bc2d2_enemies.h"
#include "sheet_firecave_tiles.h"

#include <cmath>

namespace {

constexpr float backdropScale = 2;
constexpr int mapZ = 1, enemiesZ = 3;

constexpr float hallPace[] = {0.12f, 0.25f}; // a part of the rock's, and they stand when it stands

}

FireCave::FireCave() : cave(std::make_shared<Node>()) {
    setPosition(restPosition);
    auto backdrop = addBatch("firecave_tiles.png", 0);
    float top = 0, slowness = 0.5f;
    const auto addRock = [&](Rect piece) {
        farRock.push_back(addStripe(*backdrop, piece, top, slowness));
        top -= piece.height * backdropScale;
        slowness *= 0.9f; // the nearer, the faster
    };
    addRock(sheets::firecave_tiles::caveBackTop);
    for (const Rect& row : sheets::firecave_tiles::caveBackRow)
        addRock(row);
    farLava = addStripe(*backdrop, sheets::firecave_tiles::caveBackLava, 0, 0.5f);
    for (const Rect& hall : sheets::firecave_tiles::caveHall) {
        halls.push_back(ScrollingStripe::create(*backdrop, hall));
        halls.back()->setVisible(false);
        halls.back()->addInParent(*backdrop, int(backdrop->children().size()));
    }

    addChild(cave, 1);
    enemies = std::make_shared<SpriteBatch>("fire_bc2d2_enemies.png");
    enemies->texture()->setNearest(true);
    cave->addChild(enemies, enemiesZ);
    drifting.start();
}

std::shared_ptr<ScrollingStripe> FireCave::addStripe(SpriteBatch& batch, Rect piece, float top, float slowness) {
    auto stripe = ScrollingStripe::create(batch, piece);
    stripe->setScale(backdropScale);
    stripe->setPosition(0, top);
    stripe->scroll(piece.width / 200 * slowness, ScrollDirection::left);
    stripe->setScrolling(false);
    stripe->setVisible(false);
    stripe->addInParent(batch, int(batch.children().size()));
    return stripe;
}

void FireCave::driftHalls() {
    for (std::size_t i = 0; i < halls.size(); i++)
        halls[i]->setPosition(std::fmod(cave->position().x * hallPace[i], sheets::firecave_tiles::caveHall[i].width),
                              0);
}

void FireCave::showBackdrop(Backdrop which) {
    if (which == shown)
        return;
    shown = which;
    const auto show = [](ScrollingStripe& stripe, bool visible) {
        stripe.setVisible(visible);
        stripe.setScrolling(visible);
    };
    for (auto& stripe : farRock)
        show(*stripe, which == Backdrop::rock);
    show(*farLava, which == Backdrop::lava);
    for (auto& hall : halls)
        hall->setVisible(which != Backdrop::none);
}

void FireCave::addMap(Node& parent, const std::string& file, Vec2 position, Vec2 rim, int rimZ) {
    for (const bool isRim : {true, false}) {
        auto map = std::make_shared<TileMap>(file);
        map->setAnchor({0, 1});
        map->setPosition(isRim ? position + rim : position);
        parent.addChild(map, isRim ? rimZ : mapZ);
    }
}

FireCaveCannon& FireCave::placeCannon(Vec2 tiles, float rotation, FireCaveCannon::Barrel barrel) {
    auto& cannon = place<FireCaveCannon>(*enemies, barrel);
    cannon.setPosition(positionInCave(tiles));
    cannon.setCannonRotation(rotation);
    return cannon;
}

void FireCave::placeDrill(Vec2 from, Vec2 to, Enemy_StaticBasic::AttackInterval interval) {
    auto& drill = place<FireCaveDrill>(*enemies);
    drill.config(positionInCave(from), positionInCave(to));
    drill.insertAttackInterval(interval);
}

void FireCave::placePillar(Vec2 tiles, float height,
                           std::initializer_list<Enemy_StaticBasic::AttackInterval> intervals) {
    auto& pillar = place<FirePillar>(*enemies);
    pillar.setPosition(positionInCave(tiles));
    pillar.setMaxHeight(height);
    for (const auto& interval : intervals)
        pillar.insertAttackInterval(interval);
}

ItemCarrier& FireCave::makeCaveCarrier(_typeItem item) {
    using namespace sheets::fire_bc2d2_enemies;
    ItemCarrier& carrier = makeCarrier(item, *enemies);
    for (int i = 0; i < int(std::size(itemCarrierCave)); i++)
        carrier.setAlternativeAnimFrame(i, itemCarrierCave[i]);
    carrier.setAlternativeHalfFrame(itemCarrierCaveHalf);
    carrier.setAlternativeItemFrame(item == _typeItem::powerUp ? itemPowerUpCave : itemExtraShipCave);
    return carrier;
}
