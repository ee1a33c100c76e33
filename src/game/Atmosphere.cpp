#include "Atmosphere.h"

#include "sheet_space.h"

namespace {

using namespace sheets::space;

constexpr float stretch = 2; // of the band's picture

constexpr int numberOfClouds = 10;
constexpr float thick = 0.56f;                      // so much of the band, from its foot, hides what lies behind
constexpr float cloudsLast = 9, fadeSeconds = 0.5f; // longer than any arrival or departure
constexpr float paler = 0.45f;                      // than the air

// The top of a world's sky, where it isn't of the colour of its air.
constexpr Color evening{10, 22, 50}, poisonedDusk{26, 46, 44}, poisonedNight{12, 26, 28}, planetSky{45, 36, 91},
    stormClouds{23, 18, 56}, starryNight{5, 8, 30}, cityNight{8, 8, 42}, northernNight{10, 40, 68};

// Every third cloud is a near one: large, dense and fast.
struct Depth {
    float size, seconds;
    std::uint8_t opacity;
};
constexpr Depth depths[] = {{0.8f, 1.9f, 60}, {1.2f, 1.3f, 80}, {2, 0.7f, 100}};

constexpr Color towardsWhite(Color color) {
    const auto mixed = [](int part) { return std::uint8_t(float(part) + float(255 - part) * paler); };
    return {mixed(color.red), mixed(color.green), mixed(color.blue)};
}

}

Atmosphere::Atmosphere(const std::shared_ptr<Texture>& texture) : Sprite(texture, atmosphereBand) {
    setAnchor({0, 1});
    setVisible(false);
    for (int i = 0; i < numberOfClouds; i++)
        clouds.push_back(addSprite(atmosphereCloud[i % 3]));
    setAir(colors::white, 2);
}

void Atmosphere::setAir(Color color, float scale) {
    setAir(color, scale, color);
}

void Atmosphere::setAir(Color color, float scale, Color overTheWorld) {
    air = color;
    lowest = overTheWorld;
    setColor(color);
    setScale(stretch, stretch * scale);
    for (int i = 0; i < numberOfClouds; i++) {
        const float size = depths[i % 3].size;
        clouds[i]->setColor(towardsWhite(color));
        clouds[i]->setScale(size / scaleX(), size / scaleY());
    }
}

void Atmosphere::prepareArrival(_typeStage world, bool beginner) {
    switch (world) {
    case _typeStage::fire:
        return setAir({84, 6, 0}, 3);
    case _typeStage::ice:
        return setAir({255, 255, 149}, 2.75f, northernNight);
    case _typeStage::water:
        return beginner ? setAir({70, 41, 248}, 2.7f, evening) : setAir({0, 0, 0}, 2.5f, evening);
    case _typeStage::wasteland:
        return setAir({88, 104, 40}, 3, poisonedDusk);
    case _typeStage::metropolis:
        return beginner ? setAir({81, 82, 90}, 3, stormClouds) : setAir({62, 73, 96}, 3, starryNight);
    default:
        return setAir({191, 65, 3}, 3, planetSky);
    }
}

void Atmosphere::prepareDeparture(_typeStage world) {
    switch (world) {
    case _typeStage::ice:
        return setAir({7, 43, 63}, 1.75f);
    case _typeStage::water:
        return setAir({130, 92, 121}, 1.75f, evening);
    case _typeStage::wasteland:
        return setAir({253, 188, 129}, 1.75f, poisonedNight);
    case _typeStage::metropolis:
        return setAir({0, 0, 0}, 1.5f, cityNight);
    default:
        return setAir({84, 6, 0}, 1.75f);
    }
}

void Atmosphere::appear(float top) {
    setPosition(0, top);
    setVisible(true);
    for (int i = 0; i < numberOfClouds; i++) {
        Sprite& cloud = *clouds[i];
        const Depth& depth = depths[i % 3];
        const float half = cloud.scaledSize().width / 2, width = contentSize().width;
        const Vec2 start{width + half, contentSize().height * thick * (float(i) + 0.4f) / numberOfClouds};
        cloud.stopAllActions();
        cloud.setOpacity(depth.opacity);
        cloud.setPosition(start);
        const Action crossing =
            action::sequence({action::place(start), action::moveBy(depth.seconds, {-width - 2 * half, 0})});
        cloud.run(action::sequence({action::delay(depth.seconds * float(i) / numberOfClouds),
                                    action::repeat(crossing, int(cloudsLast / depth.seconds))}));
    }
}

void Atmosphere::move(float up, float seconds) {
    stopAllActions();
    journey = run(action::moveBy(seconds, {0, up}));
}

void Atmosphere::thinOut(float seconds) {
    for (auto& cloud : clouds)
        cloud->run(action::sequence({action::delay(seconds - fadeSeconds), action::fadeOut(fadeSeconds)}));
}

void Atmosphere::meetSky(float after, float seconds) {
    run(action::sequence({action::delay(after), action::tintTo(seconds, lowest)}));
}

void Atmosphere::leaveSky(float after, float seconds) {
    setColor(lowest);
    run(action::sequence({action::delay(after), action::tintTo(seconds, air)}));
}
