/*
 * Leads a section of the stage from its rise out of the depth to its end, while a script for the
 * difficulty sends the enemies. updateSection() goes through the phases in order: the clouds fade
 * in, one layer after the other begins to flash, the floor thins out, and the last clouds fly off
 * before exit(). Each layer owns a few cloud sprites and uses them again and again; a sprite's
 * visibility alone tells whether it is in flight. The phases run on their own clock, apart from
 * the script, so the two have to be timed to match.
 */
#include "PlanetA_Clouds.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_Floater.h"
#include "Enemy_PairedRocks.h"
#include "Enemy_ParticleGroup.h"
#include "Enemy_SplittingArrow.h"
#include "Engine.h"
#include "PlanetSky.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_planet_ab.h"

#include <algorithm>

namespace {

using namespace sheets::planet_ab;

constexpr float enterSeconds = 2, appearSeconds = 0.8f;

// Until the next layer of clouds begins to flash, and at last until the floor has gone.
struct Timing {
    float stage, thinning;
};
// One stage passes for each of the three layers. With the 2.8 s of rising and appearing, the
// second entry makes 2.8 + 3 * 10 + 15 = 47.8 s until the floor has gone, the last one 2.8 + 39 +
// 24 = 65.8 s.
constexpr ByDifficulty<Timing> timing = {{10, 15}, {10, 15}, {12, 20}, {13, 24}};

// The waves call their enemies by these numbers. initEnemies() enlists several of a kind from the
// first name on, so floaters, arrows and spheres must each stay together and in order.
enum Name { carrier, floater1, floater2, floater3, arrow1, arrow2, arrow3, rocks, swarm, sphere1, sphere2 };

using enum directions;
constexpr auto& rise = Enemy_Floater::rise;
constexpr auto& from = Enemy_SplittingArrow::from;
constexpr auto& launch = Enemy_PairedRocks::launch;

// clang-format off
constexpr Wave easy[] = {
    {1.5f, carrier, 0, {500, -100}, {move(-520, 0)}},
    {3.5f, sphere1, 0, {510, -100}, {move(-200, 0).fire(), move(-140, -150).fire(), move(-200, 0).fire()}},
    {5.5f, sphere2, 0, {510, -120}, {move(-200, 0).fire(), move(-140, -150).fire(), move(-200, 0).fire()}},
    {8, floater1, 0, {}, {rise(350, -200, 210)}},
    {10, floater2, 0, {}, {rise(50, 300, 230)}},
    {12, floater3, 0, {}, {rise(300, -50, 210)}},
    {14, rocks, 0, {}, {launch(20, 2, 1.5f, 0, 180)}},
    {22, arrow1, 0, {}, {from(right, 300, -220)}},
    {24, arrow2, 0, {}, {from(right, 300, -120)}},
    {27, arrow3, 0, {}, {from(up, 250, -170)}},
    {28.5f, sphere1, 1, {-30, -100}, {move(490, 0), move(-220, -180).fire(), move(260, 0).fire()}},
    {30.5f, sphere2, 1, {-30, -100}, {move(490, 0), move(-220, -180).fire(), move(260, 0).fire()}},
    {32.5f, arrow1, 1, {}, {from(left, 300, -120)}},
    {34.5f, arrow2, 1, {}, {from(left, 200, -190)}},
    {36.5f, arrow3, 1, {}, {from(left, 100, -260)}},
    {38, carrier, 1, {510, -120}, {move(-540, 0)}, carryPowerUp},
    {43, swarm, 0, {}, {}},
};

// In all three tables the times rise, and the third value counts the uses of the same name from 0.
// Arrows, floaters and rocks leave the position empty because their leg holds it; the swarm has no
// leg either and takes its place from its target.
constexpr Wave normal[] = {
    {1.5f, sphere1, 0, {510, -260}, {move(-200, 0), move(-140, 150).fire(), move(-200, 0).fire()}},
    {3.5f, sphere2, 0, {510, -220}, {move(-200, 0), move(-240, 210).fire()}},
    {5, arrow1, 0, {}, {from(right, 300, -120)}},
    {7, arrow2, 0, {}, {from(right, 300, -220)}},
    {10, arrow3, 0, {}, {from(down, 240, -220)}},
    {11.5f, sphere1, 1, {100, -350}, {move(200, 200), move(140, 0).fire(), move(100, 0)}},
    {13.5f, sphere2, 1, {380, -350}, {move(-200, 250), move(-140, 0).fire(), move(-100, 0)}},
    {16, swarm, 0, {}, {}},
    {22, floater1, 0, {}, {rise(350, -200, 210)}},
    {24, floater2, 0, {}, {rise(50, 300, 230)}},
    {26, floater3, 0, {}, {rise(300, -50, 210)}},
    {27.5f, carrier, 0, {500, -120}, {move(-520, 0).pace(0.75f)}},
    {30.5f, rocks, 0, {}, {launch(21, 1.5f, 1.5f, 0, 180)}},
    {38, floater1, 1, {}, {rise(300, -150, 210)}},
    {40, floater2, 1, {}, {rise(50, 350, 230)}},
    {42, floater3, 1, {}, {rise(400, -100, 210)}},
    {43, arrow1, 1, {}, {from(left, 250, -100)}},
    {45, arrow2, 1, {}, {from(left, 200, -170)}},
    {47, arrow3, 1, {}, {from(left, 100, -240)}},
    {49, sphere1, 2, {-30, -90}, {move(100, 0), move(300, 0).fire(), move(-200, -280)}},
    {50.5f, sphere2, 2, {-30, -90}, {move(100, 0), move(300, 0), move(-200, -280).fire()}},
    {53, rocks, 1, {}, {launch(5, 1.5f, 1.5f, 0, 180)}},
};

// The four pairs of the first rocks rush off 1.5, 3, 4.5 and 6 s after they begin. Both launches
// keep the angles of left and right 180 degrees apart, so the fragments fly off to opposite sides.
constexpr Wave hard[] = {
    {1.5f, sphere1, 0, {-30, -100}, {move(200, 0), move(140, -150).fire(), move(200, 0).fire()}},
    {3.5f, sphere2, 0, {-30, -260}, {move(200, 0), move(140, 150).fire(), move(200, 0).fire()}},
    {6.5f, arrow1, 0, {}, {from(up, 100, -140)}},
    {6.5f, arrow2, 0, {}, {from(up, 379, -140)}},
    {8.5f, arrow3, 0, {}, {from(down, 240, -220)}},
    {12, floater1, 0, {}, {rise(350, -200, 210)}},
    {14, floater2, 0, {}, {rise(50, 300, 230)}},
    {16, floater3, 0, {}, {rise(300, -50, 210)}},
    {18, floater1, 1, {}, {rise(450, -250, 230)}},
    {20, floater2, 1, {}, {rise(100, 250, 230)}},
    {22, floater3, 1, {}, {rise(200, 100, 230)}},
    {25, rocks, 0, {}, {launch(17, 1.5f, 1.5f, 10, 190)}},
    {31.5f, swarm, 0, {}, {}},
    {38.5f, rocks, 1, {}, {launch(24, 1.5f, 1.5f, 45, 225)}},
    {46, floater1, 2, {}, {rise(280, -100, 230)}},
    {48, floater2, 2, {}, {rise(380, -250, 230)}},
    {50, floater3, 2, {}, {rise(30, 250, 230)}},
    {52, floater1, 3, {}, {rise(180, 100, 200)}},
    {54, floater2, 3, {}, {rise(130, 200, 210)}},
    {56, floater3, 3, {}, {rise(430, -300, 230)}},
    {59, arrow1, 1, {}, {from(left, 150, -100)}},
    {60.5f, arrow2, 1, {}, {from(right, 330, -170)}},
    {62, arrow3, 1, {}, {from(left, 100, -240)}},
    {64.5f, carrier, 0, {500, -120}, {move(-260, 0).pace(0.75f), move(-260, -150).pace(0.75f)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

// A floor of small clouds, which rises a little all the time. The nearer rows are larger.
constexpr int floorRows = 10;
constexpr float farthestScale = 0.3f, scaleStep = 0.05f, rowStep = 3.5f, floorRise = 59;

constexpr std::span<const Rect> bigClouds[] = {bigCloud1, bigCloud2, bigCloud3};
// One entry for each layer, from small, dark clouds to large, bright ones. The layers take their
// index from here, so there can't be more of them than entries.
constexpr struct {
    int clouds;
    float scale, interval;
    std::uint8_t light;
} layerTable[] = {{4, 0.3f, 0.5f, 170}, {3, 0.8f, 1 / 3.0f, 200}, {2, 1.6f, 0.3f, 255}};
constexpr float flightSeconds = 2, bottom = -319, flightWidth = 480, flightHeight = 285;
constexpr std::uint32_t leftStart = 120, leftRange = 240, rightStart = 360, rightRange = 360; // by turns

constexpr float flashSeconds = 0.4f, flickerSeconds = 0.1f, pauseSeconds = 0.8f;

}

PlanetA_Clouds::PlanetA_Clouds(PlanetSky& sky) : sky(sky) {
    riseFromBelow(enterSeconds, {0, 0});
    scenery = addBatch("planet_ab.png", 0);
    enemies = addBatch("planetenemies.png", 1);
    currents = addBatch("planetenemies2.png", 2);
    addFloor();
    int z = 1;
    for (int i = 0; i < int(layers.size()); i++) {
        const auto& look = layerTable[i];
        Layer& layer = layers[std::size_t(i)];
        layer.kind = i;
        // The middle layer begins on the other side, so that the layers don't all send their first
        // cloud from the left.
        layer.startsRight = i == 1;
        for (int n = 0; n < look.clouds; n++) {
            // The rising z puts each layer in front of the one before.
            auto sprite = scenery->addSprite(bigClouds[i][0], z++);
            sprite->setScale(look.scale);
            sprite->setColor({look.light, look.light, look.light});
            sprite->setVisible(false);
            layer.clouds.push_back({.sprite = sprite});
        }
    }
    exitSeconds = 8; // what it has sent is seen to its end
}

void PlanetA_Clouds::addFloor() {
    floor = scenery->addSprite({});
    floor->setPosition(0, -Engine::get().visibleSize().height);
    int number = 0;
    for (int row = 0; row < floorRows; row++) {
        const float scale = farthestScale + scaleStep * float(row), step = floorPuff[0].width * scale;
        // The first puff of a row starts a half, a third or a quarter of its width inside the
        // right edge, depending on the running number, so the gaps of the rows don't line up. The
        // row goes on to the left until a puff would lie wholly outside. The number is also the z,
        // which puts nearer rows in front.
        for (float x = 480 - step / float(number % 3 + 2); x > -step; x -= step, number++) {
            auto puff = floor->addSprite(floorPuff[number % 2], number);
            puff->setAnchor({0, 1});
            puff->setPosition(x, -rowStep * float(row));
            puff->setScale(scale);
        }
    }
}

void PlanetA_Clouds::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_Floater>(3, floater1, *enemies);
    enlistSeveral<Enemy_SplittingArrow>(3, arrow1, *enemies);
    enlist<Enemy_PairedRocks>(rocks, *enemies);
    enlist<Enemy_ParticleGroup>(swarm, *enemies);
    enlistSeveral<Enemy_ElectricSphere>(2, sphere1, *currents);
}

void PlanetA_Clouds::enter() {
    StageSection::enter();
    sky.rise(enterSeconds);
    const Timing& now = timing.now();
    // A single slow move that lasts through all phases up to the end of thinning. A change to the
    // phases or to the number of layers has to be made in this sum too.
    floor->run(action::moveBy(enterSeconds + appearSeconds + 3 * now.stage + now.thinning, {0, floorRise}));
}

void PlanetA_Clouds::updateSection(float dt) {
    switch (phase) {
    case rising:
        if (phaseTime >= enterSeconds) {
            sky.moonsAppear(appearSeconds);
            phase = appearing;
        }
        break;
    case appearing:
        // Set before the phase changes, so the last step reaches the full 255. Halfway, at 0.4 s,
        // it is 127.
        setCloudsOpacity(std::uint8_t(255 * std::min(phaseTime / appearSeconds, 1.0f)));
        if (phaseTime >= appearSeconds)
            phase = darkening;
        break;
    case darkening:
        if (phaseTime < timing.now().stage)
            break;
        // The phase stays the same from one layer to the next, so the clock has to be set back
        // here.
        phaseTime = 0;
        if (++flashingLayers == int(layers.size())) {
            for (const auto& puff : floor->children())
                puff->run(action::fadeOut(timing.now().thinning));
            phase = thinning;
        }
        break;
    case thinning:
        if (phaseTime >= timing.now().thinning)
            phase = lastClouds;
        break;
    case lastClouds:
        // No new clouds are sent in this phase, so each one in flight hides itself at the end and
        // the wait is over after 2 s at most.
        if (allCloudsDone()) {
            exit();
            phase = gone;
        }
        break;
    }
    // Relies on the order of the phases in their enum.
    if (phase >= appearing && phase <= lastClouds)
        updateClouds(dt);
}

void PlanetA_Clouds::setCloudsOpacity(std::uint8_t opacity) {
    for (const Layer& layer : layers)
        for (const Cloud& cloud : layer.clouds)
            cloud.sprite->setOpacity(opacity);
}

bool PlanetA_Clouds::allCloudsDone() const {
    return std::ranges::all_of(layers, [](const Layer& layer) {
        return std::ranges::none_of(layer.clouds, [](const Cloud& cloud) { return cloud.sprite->visible(); });
    });
}

void PlanetA_Clouds::updateClouds(float dt) {
    for (std::size_t i = 0; i < layers.size(); i++) {
        Layer& layer = layers[i];
        layer.clock += dt;
        const int next = (layer.last + 1) % int(layer.clouds.size());
        Cloud& cloud = layer.clouds[std::size_t(next)];
        // Clouds leave strictly by turns, and one still in flight holds up its layer. In the last
        // layer two leave about 0.3 s apart, then the next has to wait until the first has ended
        // its 2 s. The clock runs on meanwhile, so it leaves at once.
        if (phase != lastClouds && layer.clock > layerTable[i].interval && !cloud.sprite->visible()) {
            layer.clock = 0;
            layer.last = next;
            send(layer, cloud);
        }
        // The layers begin to flash from the farthest to the nearest, as flashingLayers grows from
        // 0 to 3.
        if (int(i) < flashingLayers)
            for (Cloud& each : layer.clouds)
                flash(each, dt);
    }
}

void PlanetA_Clouds::send(Layer& layer, Cloud& cloud) {
    layer.kind = (layer.kind + 1) % int(std::size(bigClouds));
    const float x =
        layer.startsRight ? float(rightStart + randomBelow(rightRange)) : float(leftStart + randomBelow(leftRange));
    layer.startsRight = !layer.startsRight;
    cloud.kind = layer.kind;
    // Chance decides whether it begins with a flash or a pause, so that the clouds of a layer
    // don't flash in step.
    cloud.flashes = randomBelow(2) != 0;
    cloud.clock = cloud.flickerClock = 0;
    cloud.picture = 0;
    Sprite& sprite = *cloud.sprite;
    sprite.setTextureRect(bigClouds[cloud.kind][0]);
    // Read only after the picture is set, because the kinds may differ in height.
    const float height = sprite.scaledSize().height;
    // The upper edge begins at -319, and the lower one ends at -319 + 285 = -34, whatever the
    // height. On the way it drifts 480 to the left, which is why the right half of the starts
    // reaches far beyond the screen.
    sprite.setPosition(x, bottom - height / 2);
    sprite.setVisible(true);
    sprite.run(
        action::sequence({action::moveBy(flightSeconds, {-flightWidth, flightHeight + height}), action::hide()}));
}

void PlanetA_Clouds::flash(Cloud& cloud, float dt) {
    // Flashes of 0.4 s and pauses of 0.8 s take turns. Within a flash the two pictures change
    // every 0.1 s; each switch goes back to the first picture, so a pause never shows the lit one.
    if (stepIsOver(cloud.clock, dt, cloud.flashes ? flashSeconds : pauseSeconds)) {
        cloud.flashes = !cloud.flashes;
        cloud.picture = 0;
    } else if (cloud.flashes && stepIsOver(cloud.flickerClock, dt, flickerSeconds)) {
        cloud.picture = 1 - cloud.picture;
    }
    cloud.sprite->setTextureRect(bigClouds[cloud.kind][cloud.picture]);
}
