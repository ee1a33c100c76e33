#include "PlanetC_RedSpot.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_Floater.h"
#include "Enemy_LightningBolt.h"
#include "Enemy_ParticleGroup.h"
#include "Enemy_SplittingArrow.h"
#include "Random.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_planet_c.h"

#include <algorithm>

namespace {

using namespace sheets::planet_c;

// Until the sea comes, and until it has risen.
struct Timing {
    float seaStart, seaRise;
};
constexpr ByDifficulty<Timing> timing = {{10, 32}, {10, 32}, {15, 38}, {15, 40}};
constexpr float gatheringSeconds = 2, fadingSeconds = 2.5f, slideSeconds = 2.5f;

// clang-format off
enum Name {
    carrier1, carrier2, floater1, floater2, floater3, arrow1, arrow2, swarm, sphere1, sphere2, sphere3,
    ball1, ball2, ball3, ball4,
};
// clang-format on
constexpr ByDifficulty<int> spheres = {2, 2, 2, 3}, balls = {3, 3, 3, 4};

using enum directions;
constexpr auto& drop = Enemy_Floater::drop;
constexpr auto& from = Enemy_SplittingArrow::from;
constexpr auto& strike = Enemy_LightningBolt::strike;

// Across the screen in steps, with a shot or two on the way.
template <int side, bool firesMore = false>
constexpr std::initializer_list<Leg> zigzag = {
    move(side * 80, 10),
    move(side * 20, 0).pace(1.5f, 1),
    move(side * 80, -20).fire(),
    move(side * 20, 0).pace(1.5f, 1).fire(),
    move(side * 80, 20),
    move(side * 20, 0).pace(1.5f, 1),
    move(side * 80, -20).fire(),
    move(side * 20, 0).pace(1.5f, 1).fire(),
    move(side * 80, 20).fire(firesMore),
    move(side * 20, 0).pace(1.5f, 1),
    move(side * 80, -20),
    move(side * 20, 0).pace(1.5f, 1),
};
constexpr auto &z1 = zigzag<-1>, &z2 = zigzag<-1, true>, &mirroredZ1 = zigzag<1>, &mirroredZ2 = zigzag<1, true>;

// clang-format off
constexpr Wave easy[] = {
    {0.5f, ball1, 0, {}, {strike(downRight, 350, -160)}},
    {2, ball2, 0, {}, {strike(downLeft, 150, -220)}},
    {4.5f, ball3, 0, {}, {strike(upLeft, 200, -120)}},
    {6.5f, sphere1, 0, {510, -240}, {curve(-540, 200).bulge(60).fire()}},
    {8.5f, sphere2, 0, {510, -140}, {curve(-540, -100).bulge(60).fire()}},
    {10.5f, arrow1, 0, {}, {from(right, 350, -120)}},
    {13, arrow2, 0, {}, {from(right, 300, -240)}},
    {14, floater1, 0, {}, {drop(60)}},
    {15.5f, floater2, 0, {}, {drop(90)}},
    {17, floater3, 0, {}, {drop(120)}},
    {19, ball1, 1, {}, {strike(upLeft, 100, -140)}},
    {20.5f, ball2, 1, {}, {strike(upLeft, 250, -200)}},
    {22.5f, ball3, 1, {}, {strike(upRight, 400, -160)}},
    {25, swarm, 0, {}, {}},
    {29.5f, floater1, 1, {}, {drop(120)}},
    {31, floater2, 1, {}, {drop(90)}},
    {32.5f, floater3, 1, {}, {drop(60)}},
    {35.5f, sphere1, 1, {510, -140}, {curve(-350, 150).bulge(60).fire()}},
    {35.5f, sphere2, 1, {510, -220}, {curve(-350, -150).bulge(60).fire()}},
    {39.5f, arrow1, 1, {}, {from(left, 300, -110)}},
    {39.5f, arrow2, 1, {}, {from(left, 300, -210)}},
    {40.5f, carrier1, 0, {500, -70}, {move(-520, 0).pace(1.5f)}},
    {40.5f, carrier2, 0, {500, -250}, {move(-520, 0).pace(1.5f)}},
};

constexpr Wave normal[] = {
    {0.5f, floater1, 0, {}, {drop(60)}},
    {2, floater2, 0, {}, {drop(90)}},
    {3.5f, floater3, 0, {}, {drop(120)}},
    {6.5f, arrow1, 0, {}, {from(up, 150, -140)}},
    {9, arrow2, 0, {}, {from(up, 330, -120)}},
    {12.5f, ball1, 0, {}, {strike(downLeft, 150, -220)}},
    {17.5f, ball2, 0, {}, {strike(downRight, 350, -160)}},
    {19.5f, ball3, 0, {}, {strike(upLeft, 200, -120)}},
    {13.5f, sphere1, 0, {510, -120}, z1},
    {16, sphere2, 0, {510, -160}, z1},
    {18.5f, sphere1, 1, {-30, -240}, mirroredZ1},
    {21, sphere2, 1, {-30, -100}, mirroredZ1},
    {23, floater1, 1, {}, {drop(120)}},
    {24.5f, floater2, 1, {}, {drop(90)}},
    {26, floater3, 1, {}, {drop(60)}},
    {29, swarm, 0, {}, {}},
    {34.5f, carrier1, 0, {500, -70}, {move(-520, 0).pace(1.5f)}},
    {37.5f, carrier2, 0, {500, -250}, {move(-520, 0).pace(1.5f)}},
    {40.5f, ball1, 1, {}, {strike(upRight, 350, -130)}},
    {42.3f, ball2, 1, {}, {strike(downLeft, 200, -220)}},
    {44.1f, ball3, 1, {}, {strike(upLeft, 150, -160)}},
    {45.9f, ball1, 2, {}, {strike(downRight, 400, -200)}},
    {47.7f, ball2, 2, {}, {strike(downLeft, 200, -230)}},
    {49.5f, ball3, 2, {}, {strike(upRight, 300, -140)}},
    {52.5f, sphere1, 2, {-30, -110}, {move(100, 0).pace(0.7f, 1), move(440, 0).pace(0.7f, 1).fire()}},
    {54, sphere2, 2, {510, -220}, {move(-100, 0).pace(0.7f, 1), move(-440, 0).pace(0.7f, 1).fire()}},
};

constexpr Wave hard[] = {
    {1.5f, sphere1, 0, {510, -120}, z1},
    {4, sphere2, 0, {510, -160}, z2},
    {4.5f, arrow1, 0, {}, {from(left, 150, -240)}},
    {10.5f, arrow2, 0, {}, {from(right, 329, -170)}},
    {7.5f, sphere1, 1, {-30, -240}, mirroredZ2},
    {10, sphere2, 1, {-30, -100}, mirroredZ2},
    {12.5f, swarm, 0, {}, {}},
    {17.5f, floater1, 0, {}, {drop(60)}},
    {19, floater2, 0, {}, {drop(90)}},
    {20.5f, floater3, 0, {}, {drop(120)}},
    {23.5f, ball1, 0, {}, {strike(downRight, 400, -200)}},
    {25, ball2, 0, {}, {strike(downLeft, 200, -230)}},
    {26.5f, ball3, 0, {}, {strike(upRight, 300, -100)}},
    {28, ball4, 0, {}, {strike(upLeft, 100, -160)}},
    {29.5f, ball1, 1, {}, {strike(downRight, 400, -240)}},
    {31, ball2, 1, {}, {strike(upRight, 300, -120)}},
    {33, ball3, 1, {}, {strike(downLeft, 100, -230)}},
    {33, ball4, 1, {}, {strike(upRight, 350, -130)}},
    {35, ball1, 2, {}, {strike(upLeft, 150, -130)}},
    {35, ball2, 2, {}, {strike(downRight, 400, -240)}},
    {37, ball3, 2, {}, {strike(upLeft, 100, -140)}},
    {37, ball4, 2, {}, {strike(upRight, 380, -120)}},
    {42, sphere1, 2, {510, -90}, {move(-162, 0).pace(0.75f, 1), move(-378, 0).pace(0.75f, 1).fire()}},
    {44.5f, sphere2, 2, {100, -350}, {move(84, 102).pace(0.75f), move(196, 238).pace(0.75f).fire()}},
    {47, sphere3, 0, {240, -10}, {move(0, -68).pace(1, 0.75f), move(0, -272).pace(1, 0.75f).fire()}},
    {47.5f, floater1, 1, {}, {drop(30)}},
    {49, floater2, 1, {}, {drop(60)}},
    {50.5f, floater3, 1, {}, {drop(90)}},
    {53.5f, carrier1, 0, {500, -130}, {move(-520, 0).pace(1.5f)}},
    {53.5f, carrier2, 0, {500, -230}, {move(-520, 0).pace(1.5f)}},
    {55.5f, sphere1, 3, {510, -90}, {move(-540, 0).pace(0.75f, 1).fire()}},
    {55.5f, sphere2, 3, {510, -180}, {move(-540, 0).pace(0.75f, 1).fire()}},
    {55.5f, sphere3, 1, {510, -270}, {move(-540, 0).pace(0.75f, 1).fire()}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

// The farthest first.
constexpr PlanetC_OneCloudLayer::Look backLayers[] = {
    {stormStripeBack0, 3, {2, 1.5f}, 0.8f, 2, 120, 20},
    {stormStripeBack1, 2, {2, 2}, 0.4f, 1.2f, 120, 20},
    {stormStripeBack2, 2, {2, 1.85f}, 0.2f, 0.6f, 120, 20},
};
constexpr PlanetC_OneCloudLayer::Look frontLayers[] = {
    {stormStripeFront0, 2, {2, 2}, 0.5f, 0.8f, 90, 15},
    {stormStripeFront1, 1, {2, 2}, 0.25f, 0.8f, 90, 15},
};
enum BackDepth { skyZ, backCloudsZ, seaZ = backCloudsZ + int(std::size(backLayers)), backBoltZ };
enum FrontDepth { frontBoltZ, frontCloudsZ, waveZ = frontCloudsZ + int(std::size(frontLayers)) };

constexpr float top = -40, bottom = -320;
constexpr Vec2 skyScale{1.5f, 4};
constexpr Rect shownSky{redSky.x, redSky.y, redSky.width, (top - bottom) / skyScale.y};
constexpr float seaWidth = 500, lineScale = 3.0125f, lineHeight = 12, seaHeight = 316, horizonDepth = seaSurface.height;
constexpr float surfaceSeconds = 2.9f, lineSeconds = 2, nearerIsFaster = 0.9f; // across the screen

// The last wave goes up in front of the section's lower edge.
constexpr float waveSeconds = 0.125f, waveHeight = 2, waveStart = -280, waveWay = 358, waveLead = 0.3f;
constexpr float wavePassesIn = slideSeconds * waveWay / (top - bottom); // as fast as the edge that it hides

constexpr std::uint32_t boltOdds = 20; // one tick in so many
constexpr float boltInterval = 0.35f;  // at least: a whole sky that flashes more often could do harm
constexpr float backBoltHeight = 296 / stormLightning[0].height, frontBoltHeight = 420 / stormLightning[0].height;
constexpr float seaForFrontBolts = -156; // it has risen so far when they begin
constexpr float nearStrike = 100;        // below the horizon
constexpr float boltFoot = 12;           // its light on the water, out of sight until the sea comes
constexpr Color dimSky{100, 100, 100}, stormSky{160, 100, 100}, brightSky{150, 100, 250};

constexpr float gustSeconds = 1.6f;
constexpr float shelter = -180; // the wind doesn't reach floaters that are higher

float aroundTheMiddle(std::uint32_t distance) {
    return 239 - float(distance) + float(randomBelow(2 * distance));
}

}

PlanetC_RedSpot::PlanetC_RedSpot() {
    scenery = addBatch("planet_c.png", 0);
    enemies = addBatch("planetenemies.png", 1);
    currents = addBatch("planetenemies2.png", 2);
    sky = scenery->addSprite(shownSky, skyZ);
    sky->setAnchor({0, 1});
    sky->setPosition(0, top);
    sky->setScale(skyScale.x, skyScale.y);
    sky->setColor(dimSky);
    for (const auto& look : backLayers)
        backClouds.emplace_back(*scenery, look, ScrollDirection::left, backCloudsZ + int(backClouds.size()));
    addSea();
    backBolt = scenery->addSprite({}, backBoltZ);
    backBolt->setAnchor({0, 0});
    backBolt->setScale(unstretched(0.5f), backBoltHeight);
    backBolt->setVisible(false);
    temperature = 0.1f;
    exitSeconds = wavePassesIn;
}

void PlanetC_RedSpot::addSea() {
    sea = scenery->addSprite({}, seaZ);
    sea->setPosition(0, bottom);
    const auto add = [this](const Rect& picture, float y, float seconds, Vec2 scale) {
        auto stripe = ScrollingStripe::create(*scenery, picture);
        stripe->setPosition(0, y);
        stripe->setScale(scale.x, scale.y);
        stripe->scroll(seconds, ScrollDirection::left);
        stripe->addInParent(*sea, 0);
    };
    add(seaSurface, 0, surfaceSeconds, {seaWidth / seaSurface.width, 1});
    float y = -seaSurface.height, seconds = lineSeconds;
    for (const Rect& line : seaLine) {
        add(line, y, seconds, {seaWidth / line.width, lineScale});
        y -= lineHeight;
        seconds *= nearerIsFaster;
    }
}

void PlanetC_RedSpot::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier1, _typeItem::powerUp);
    enlistCarrier(carrier2, _typeItem::extraShip);
    for (int i = 0; i < 3; i++)
        floaters.push_back(&enlist<Enemy_Floater>(floater1 + i, *enemies));
    enlistSeveral<Enemy_SplittingArrow>(2, arrow1, *enemies);
    enlist<Enemy_ParticleGroup>(swarm, *enemies);
    enlistSeveral<Enemy_ElectricSphere>(spheres.now(), sphere1, *currents);
    enlistSeveral<Enemy_LightningBolt>(balls.now(), ball1, *currents);

    front = addFrontBatch("planet_c.png");
    front->setVisible(false);
    frontBolt = front->addSprite({}, frontBoltZ);
    frontBolt->setAnchor({0, 0});
    frontBolt->setScaleY(frontBoltHeight);
    frontBolt->setVisible(false);
    for (const auto& look : frontLayers)
        frontClouds.emplace_back(*front, look, ScrollDirection::right, frontCloudsZ + int(frontClouds.size()));
    lastWave = ScrollingStripe::create(*front, frontWave);
    lastWave->setPosition(0, waveStart);
    lastWave->setScale(seaWidth / frontWave.width, waveHeight);
    lastWave->addInParent(*front, waveZ);
}

void PlanetC_RedSpot::enter() {
    StageSection::enter();
    foreground->setVisible(true);
    front->setVisible(true);
    sky->setOpacity(0); // over the one that was before
    sky->run(action::fadeIn(gatheringSeconds));
    sky->run(action::tintTo(gatheringSeconds, stormSky));
    for (auto* clouds : {&backClouds, &frontClouds})
        for (auto& layer : *clouds)
            layer.appear(gatheringSeconds);
}

void PlanetC_RedSpot::updateSection(float dt) {
    const Timing& now = timing.now();
    switch (phase) {
    case gathering:
        if (phaseTime >= gatheringSeconds)
            phase = storm;
        break;
    case storm:
        if (!seaRises && phaseTime > now.seaStart) {
            seaRises = true;
            sea->run(action::moveBy(now.seaRise, {0, seaHeight}));
        }
        if (phaseTime > now.seaStart + now.seaRise) {
            for (auto& layer : backClouds)
                layer.fadeOut(fadingSeconds);
            phase = fading;
        }
        break;
    case fading:
        if (phaseTime > fadingSeconds) {
            exit();
            phase = leaving;
        }
        break;
    }
    if (phase < leaving)
        updateClouds(dt);
    if (phase == storm || phase == fading) {
        flashBolts(dt);
        gustClock -= dt;
        if (gustClock <= 0) {
            gustClock = gustSeconds;
            SoundControl::getInstance()->playSound(soundfxtypes::planetwind);
        }
    }
    blow();
}

void PlanetC_RedSpot::exit() {
    StageSection::exit();
    SoundControl::getInstance()->stopSound(soundfxtypes::planetwind);
    sky->setColor(stormSky);
    for (auto* clouds : {&backClouds, &frontClouds})
        for (auto& layer : *clouds)
            layer.hide();
    run(action::sequence({action::delay(waveLead), action::moveBy(slideSeconds, {0, top - bottom})}));
    lastWave->scroll(waveSeconds, ScrollDirection::left);
    lastWave->run(action::moveBy(wavePassesIn, {0, waveWay}));
}

// In the back they come up from behind the sea.
void PlanetC_RedSpot::updateClouds(float dt) {
    for (auto& layer : backClouds)
        layer.tick(dt, top + sea->position().y - bottom, true, phase == storm);
    for (auto& layer : frontClouds)
        layer.tick(dt, 0, phase != fading, phase >= storm);
}

void PlanetC_RedSpot::flashBolts(float dt) {
    boltClock += dt;
    const float horizon = std::max(sea->position().y - horizonDepth, bottom - boltFoot);
    const auto flash = [this](Sprite& bolt, Vec2 place, float way, float seconds) {
        if (bolt.visible() || boltClock < boltInterval || randomBelow(boltOdds) != 0)
            return;
        boltClock = 0;
        bolt.setTextureRect(stormLightning[randomBelow(std::size(stormLightning))]);
        bolt.setFlipX(randomBelow(2) != 0);
        bolt.setPosition(place);
        bolt.setOpacity(255);
        bolt.setVisible(true);
        bolt.run(action::sequence(
            {action::together({action::moveBy(seconds, {-way, 0}), action::fadeOut(seconds)}), action::hide()}));
        SoundControl::getInstance()->playSound(soundfxtypes::planetlight_b);
    };
    flash(*backBolt, {aroundTheMiddle(200), horizon}, 50, 0.2f);
    if (sea->position().y > seaForFrontBolts)
        flash(*frontBolt, {aroundTheMiddle(150), horizon - nearStrike}, 100, 0.3f);
    sky->setColor(backBolt->visible() || frontBolt->visible() ? brightSky : stormSky);
}

void PlanetC_RedSpot::blow() {
    for (Enemy_Floater* floater : floaters)
        if (floater->position().y < shelter)
            floater->applyWind(right);
}
