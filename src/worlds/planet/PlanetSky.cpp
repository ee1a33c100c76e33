#include "PlanetSky.h"

#include "Engine.h"
#include "Leapfrog.h"
#include "Moon.h"
#include "Random.h"
#include "sheet_planet_ab.h"

namespace {

using namespace sheets::planet_ab;

constexpr Vec2 skyScale{1.5f, 4};
constexpr std::uint8_t moonlight = 200;
constexpr float drift = 480; // off the screen from anywhere on it

constexpr struct {
    Vec2 place;
    float secondsPer100;
} moonTable[] = {{{300, -90}, 10}, {{200, -110}, 8}, {{400, -200}, 7}, {{550, -130}, 6}, {{500, -240}, 5}};

constexpr float top = -40, bottom = -320;
constexpr float darkeningSeconds = 2.5f, stormRise = 10, stormDrift = 90, flashSeconds = 0.3f;
constexpr Color darkSky{100, 100, 100}, brightSky{150, 100, 250};

// Shreds of cloud race both ways while all of them rise: the nearer, the faster.
constexpr struct {
    int picture;
    ScrollDirection wind;
    float y, seconds, rise; // across the screen, and up through it
} shredTable[] = {
    {0, ScrollDirection::left, -120, 2.6f, 30}, {0, ScrollDirection::right, -230, 2.2f, 27},
    {0, ScrollDirection::left, -300, 1.9f, 24}, {1, ScrollDirection::right, -150, 1.5f, 21},
    {1, ScrollDirection::left, -260, 1.3f, 18}, {1, ScrollDirection::right, -80, 1.1f, 16},
    {2, ScrollDirection::left, -210, 0.8f, 13}, {2, ScrollDirection::right, -60, 0.7f, 12},
};

}

PlanetSky::PlanetSky() {
    const float height = Engine::get().visibleSize().height;
    auto batch = std::make_shared<SpriteBatch>("planet_ab.png");
    batch->texture()->setNearest(true);
    batch->setPosition(0, height);
    addChild(batch);
    sky = batch->addSprite(planetSky);
    sky->setAnchor({0, 1});
    sky->setPosition(0, -40);
    sky->setScale(skyScale.x, skyScale.y);
    for (const auto& look : moonTable) {
        const int i = int(moons.size());
        moons.push_back(Moon{_typeStage::none, moon[i]}.addTo(*batch, look.place, 1 + i));
        moons.back()->setVisible(false);
    }
    addStorm(*batch, 1 + int(moons.size()));
    setPosition(0, -height);
    setVisible(false);
}

void PlanetSky::addStorm(SpriteBatch& batch, int z) {
    lightning = batch.addSprite({}, z);
    lightning->setAnchor({0.5f, 1});
    storm = ScrollingStripe::add(batch, farStorm[0], {0, bottom}, stormDrift, z + 1);
    const auto lit = ScrollingStripe::create(batch, farStorm[1]);
    lit->setPosition(0, farStorm[1].height);
    lit->setOpacity(0);
    lit->addInParent(*storm, 1);
    stormLight = lit;
    for (const auto& look : shredTable) {
        const Rect& picture = windShreds[look.picture];
        const Leapfrog upwards{{0, 1}, bottom, top - bottom + picture.height, look.rise};
        shreds.push_back(ScrollingStripe::create(batch, picture));
        ScrollingStripe& shred = *shreds.back();
        shred.setPosition(0, look.y);
        shred.setFlipX(look.wind == ScrollDirection::right);
        shred.setOpacity(0);
        shred.scroll(look.seconds, look.wind);
        shred.run(action::repeatForever(upwards.towardsHigh(look.y)));
        shred.addInParent(batch, z + 2);
    }
}

void PlanetSky::rise(float seconds) {
    setVisible(true);
    run(action::moveTo(seconds, {0, 0}));
}

void PlanetSky::moonsAppear(float seconds) {
    for (std::size_t i = 0; i < moons.size(); i++) {
        Sprite& moon = *moons[i];
        moon.setOpacity(0);
        moon.setVisible(true);
        moon.run(action::fadeTo(seconds, moonlight));
        const float way = moonTable[i].place.x + drift;
        moon.run(action::moveBy(way / 100 * moonTable[i].secondsPer100, {-way, 0}));
    }
}

void PlanetSky::stormGathers() {
    run(action::tintTo(darkeningSeconds, darkSky));
    storm->run(action::easeSineOut(action::moveBy(stormRise, {0, farStorm[0].height})));
    for (const auto& shred : shreds)
        shred->run(action::fadeIn(darkeningSeconds));
}

void PlanetSky::flash() {
    lightning->setTextureRect(skyLightning[randomBelow(std::size(skyLightning))]);
    lightning->setPosition(float(randomBelow(479)), top);
    for (const auto& light : {lightning, stormLight}) {
        light->setOpacity(255);
        light->run(action::fadeOut(flashSeconds));
    }
    setColor(brightSky);
    run(action::tintTo(flashSeconds, darkSky));
}

void PlanetSky::setColor(Color color) {
    Node::setColor(color);
    sky->setColor(color);
}
