#include "ScrollingClouds.h"

#include "Engine.h"
#include "GameControl.h"
#include "ScrollingStripe.h"

namespace {

// Strips of "wasteland_a.png", from the horizon outwards.
constexpr Rect layers[] = {
    {1, 150, 511, 11}, {1, 144, 511, 6}, {1, 136, 511, 8}, {1, 128, 511, 8}, {1, 118, 511, 10},
    {1, 101, 511, 17}, {1, 85, 511, 15}, {1, 70, 511, 15}, {1, 0, 511, 70},
};
constexpr float fasterEach = 0.5f; // seconds for one screen; the outermost takes no more than that

constexpr float bossTime = 3;
constexpr float moveSeconds = 2;

float screenHeight() {
    return Engine::get().visibleSize().height;
}

}

ScrollingClouds::ScrollingClouds() : clouds(addBatch("wasteland_a.png", 0)) {
    riseFromBelow(moveSeconds);
    exitSeconds = moveSeconds;
    const float horizon = -screenHeight() / 2;
    float offset = 0, seconds = fasterEach * float(std::size(layers));
    int z = 0;
    for (const Rect& layer : layers) {
        upperLayers.push_back(ScrollingStripe::add(*clouds, layer, {0, horizon + offset + layer.height}, seconds, z++));
        lowerLayers.push_back(ScrollingStripe::add(*clouds, layer, {0, horizon - offset}, seconds, z++));
        lowerLayers.back()->setFlipY(true);
        offset += layer.height;
        seconds -= fasterEach;
    }
}

void ScrollingClouds::initEnemies() {
    GameControl::getInstance()->setStageTimes100PX({-1, 0});
    boss = &place<PlanetBoss>(*addBatch("thecore.png", 1));
    boss->setStartTime(bossTime);
}

void ScrollingClouds::exit() {
    StageSection::exit();
    run(action::moveTo(moveSeconds, {0, screenHeight()}));
}
