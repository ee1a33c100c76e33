#include "Atmosphere.h"

#include "Engine.h"
#include "ScrollingStripe.h"
#include "sheet_space.h"

#include <cmath>

namespace {

using namespace sheets::space;

constexpr float stretch = 2;      // of the band's picture
constexpr float highPart = 0.45f; // of the air; below it the colour changes to that of the world's sky

struct CloudColors {
    Color shade, light;
};
constexpr CloudColors cloudColors[numberOfStages] = {
    {{130, 90, 150}, {255, 180, 206}}, // the Planet
    {{110, 40, 56}, {250, 130, 60}},   // Fire
    {{70, 120, 176}, {200, 230, 250}}, // Ice
    {{66, 70, 124}, {240, 186, 160}},  // Water
    {{116, 80, 58}, {240, 194, 104}},  // Wasteland
    {{58, 40, 118}, {220, 96, 176}},   // Metropolis
};

constexpr Color embers{84, 6, 0}, lakeNight{7, 43, 63}; // of the air and the sky alike
// The top of a world's sky, where it isn't of the colour of its air.
constexpr Color evening{10, 22, 50}, poisonedDusk{26, 46, 44}, poisonedNight{12, 26, 28}, planetSky{45, 36, 91},
    stormClouds{23, 18, 56}, starryNight{5, 8, 30}, cityNight{8, 8, 42}, northernNight{10, 40, 68};

// Three kinds of cloud rows, the far ones first. Those move up and down with the world, near ones pass faster.
constexpr float paces[] = {1, 1.5f, 2.2f};
constexpr float farSeconds = 5; // to drift across the screen

// The rows, and how high they are when the world begins to rise into view, or has just sunk out of it. All are above
// it, so its edge never cuts one.
constexpr struct {
    int kind;
    float height;
} rows[] = {{0, 180}, {0, 100}, {1, 280}, {1, 80}, {2, 380}, {2, 120}};

}

Atmosphere::Atmosphere(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    setVisible(false);
    air = addSprite(atmosphereBand);
    air->setAnchor({0, 1});
    lowerAir = air->addSprite(atmosphereBand);
    lowerAir->setAnchor({0, 1});
    lowerAir->setPosition(0, (1 - highPart) * atmosphereBand.height);
    for (const auto& row : rows)
        clouds.push_back({addRow(cloudRow[row.kind]), addRow(cloudRowLight[row.kind])});
}

std::shared_ptr<ScrollingStripe> Atmosphere::addRow(Rect picture) {
    auto row = std::make_shared<ScrollingStripe>(texture(), picture, ScrollingStripe::Type::horizontal);
    row->addInParent(*this, 0);
    return row;
}

void Atmosphere::setAir(_typeStage world, Color color, float scale, Color overTheWorld) {
    air->setScale(stretch, stretch * scale);
    air->setColor(color);
    lowerAir->setColor(overTheWorld);
    for (auto& cloud : clouds) {
        cloud.shade->setColor(cloudColors[int(world)].shade);
        cloud.light->setColor(cloudColors[int(world)].light);
    }
}

void Atmosphere::prepareArrival(_typeStage world, bool beginner) {
    switch (world) {
    case _typeStage::fire:
        return setAir(world, embers, 3, embers);
    case _typeStage::ice:
        return setAir(world, {255, 255, 149}, 2.75f, northernNight);
    case _typeStage::water:
        return beginner ? setAir(world, {70, 41, 248}, 2.7f, evening) : setAir(world, {0, 0, 0}, 2.5f, evening);
    case _typeStage::wasteland:
        return setAir(world, {88, 104, 40}, 3, poisonedDusk);
    case _typeStage::metropolis:
        return beginner ? setAir(world, {81, 82, 90}, 3, stormClouds) : setAir(world, {62, 73, 96}, 3, starryNight);
    default:
        return setAir(world, {191, 65, 3}, 3, planetSky);
    }
}

void Atmosphere::prepareDeparture(_typeStage world) {
    switch (world) {
    case _typeStage::ice:
        return setAir(world, lakeNight, 1.75f, lakeNight);
    case _typeStage::water:
        return setAir(world, {130, 92, 121}, 1.75f, evening);
    case _typeStage::wasteland:
        return setAir(world, {253, 188, 129}, 1.75f, poisonedNight);
    case _typeStage::metropolis:
        return setAir(world, {0, 0, 0}, 1.5f, cityNight);
    default:
        return setAir(world, embers, 1.75f, embers);
    }
}

void Atmosphere::appear(float top, float worldSpeed) {
    air->setPosition(0, top);
    setVisible(true);
    // The world takes one half of that time, and is out of sight in the other.
    const float seconds = 2 * Engine::get().visibleSize().height / std::fabs(worldSpeed);
    for (std::size_t i = 0; i < clouds.size(); i++) {
        const auto [kind, height] = rows[i];
        const Rect picture = cloudRow[kind];
        const float way = worldSpeed * paces[kind] * seconds;
        const Vec2 start{-std::fmod(190 * float(i), picture.width), height + picture.height - way / 2};
        for (auto& part : {clouds[i].shade, clouds[i].light}) {
            part->setPosition(start);
            part->scroll(farSeconds / paces[kind], ScrollDirection::left);
            part->run(action::moveBy(seconds, {0, way}));
        }
    }
}

void Atmosphere::move(float up, float seconds) {
    air->stopAllActions();
    journey = air->run(action::moveBy(seconds, {0, up}));
}
