#include "PlanetE_ElectricGalleries.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricBolt.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_LightningBolt.h"
#include "Enemy_PairedRocks.h"
#include "Enemy_ParticleGroup.h"
#include "Enemy_SplittingArrow.h"
#include "Leapfrog.h"
#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_planet_e.h"

namespace {

using namespace sheets::planet_e;

constexpr ByDifficulty<float> fallSeconds = {43, 43, 62, 60};

// clang-format off
enum Name {
    carrier, arrow1, arrow2, arrow3, arrow4, swarm, rocks, emitter, sphere1, sphere2, sphere3, ball1, ball2, ball3, ball4,
};
// clang-format on
constexpr ByDifficulty<int> arrows = {3, 3, 3, 4};

using enum directions;
constexpr auto& from = Enemy_SplittingArrow::from;
constexpr auto& launch = Enemy_PairedRocks::launch;
constexpr auto& strike = Enemy_LightningBolt::strike;

// clang-format off
constexpr Wave easy[] = {
    {6, sphere1, 0, {510, -100}, {move(-540, 0).fire()}},
    {6, sphere3, 0, {510, -260}, {move(-540, 0).fire()}},
    {8, sphere2, 0, {510, -180}, {move(-540, 0).fire()}},
    {9, emitter, 0, {600, -40}, {}},
    {14.5f, ball1, 0, {}, {strike(upLeft, 150, -140)}},
    {16.5f, ball2, 0, {}, {strike(upRight, 329, -140)}},
    {18.5f, ball3, 0, {}, {strike(downRight, 329, -220)}},
    {20.5f, ball4, 0, {}, {strike(downLeft, 150, -220)}},
    {22.5f, ball1, 1, {}, {strike(upLeft, 200, -120)}},
    {24.5f, ball2, 1, {}, {strike(upRight, 279, -120)}},
    {26.5f, ball3, 1, {}, {strike(downRight, 279, -240)}},
    {28.5f, ball4, 1, {}, {strike(downLeft, 200, -240)}},
    {29.5f, arrow1, 0, {}, {from(up, 120, -170)}},
    {29.5f, arrow3, 0, {}, {from(up, 359, -170)}},
    {31.5f, arrow2, 0, {}, {from(down, 240, -190)}},
    {34.5f, rocks, 0, {}, {launch(20, 2, 1.5f, 0, 180)}},
    {39.5f, emitter, 1, {-100, -40}, {}},
};

constexpr Wave normal[] = {
    {6, arrow1, 0, {}, {from(right, 329, -110)}},
    {7.5f, arrow2, 0, {}, {from(left, 150, -180)}},
    {9, arrow3, 0, {}, {from(right, 329, -250)}},
    {11, ball1, 0, {}, {strike(upRight, 419, -110)}},
    {13, ball2, 0, {}, {strike(upLeft, 70, -115)}},
    {14.9f, ball3, 0, {}, {strike(downLeft, 80, -240)}},
    {16.7f, ball4, 0, {}, {strike(downRight, 389, -235)}},
    {18.4f, ball1, 1, {}, {strike(upRight, 379, -130)}},
    {20, ball2, 1, {}, {strike(upLeft, 110, -135)}},
    {21.5f, ball3, 1, {}, {strike(downLeft, 120, -220)}},
    {22.9f, ball4, 1, {}, {strike(downRight, 349, -215)}},
    {24, swarm, 0, {}, {}},
    {26, emitter, 0, {-100, -40}, {}},
    {32, sphere1, 0, {-30, -100}, {move(440, 0), move(100, 0).fire()}},
    {33, sphere2, 0, {-30, -180}, {move(440, 0), move(100, 0).fire()}},
    {34, sphere3, 0, {-30, -260}, {move(440, 0), move(100, 0).fire()}},
    {35, emitter, 1, {600, -40}, {}},
    {36.8f, carrier, 0, {500, -120}, {move(-520, 0).pace(1.25f)}},
    {43, rocks, 0, {}, {launch(13, 2, 1.5f, 0, 180)}},
    {53, ball1, 2, {}, {strike(upRight, 399, -120)}},
    {53, ball2, 2, {}, {strike(downLeft, 80, -240)}},
    {56, ball3, 2, {}, {strike(upLeft, 160, -160)}},
    {56, ball4, 2, {}, {strike(downRight, 319, -200)}},
    {57, sphere1, 1, {510, -260}, {move(-540, 0).pace(0.75f, 1)}},
    {59, sphere2, 1, {-30, -100}, {move(540, 0).pace(0.75f, 1)}},
    {61, sphere3, 1, {-10, -30}, {move(500, -300).pace(0.75f, 1)}},
};

constexpr Wave hard[] = {
    {6, swarm, 0, {}, {}},
    {11, arrow1, 0, {}, {from(right, 329, -110)}},
    {12.5f, arrow2, 0, {}, {from(left, 150, -180)}},
    {14.5f, arrow3, 0, {}, {from(up, 240, -200)}},
    {17, arrow4, 0, {}, {from(right, 329, -220)}},
    {17, arrow1, 1, {}, {from(down, 150, -200)}},
    {19, arrow2, 1, {}, {from(down, 329, -240)}},
    {21, emitter, 0, {-100, -40}, {}},
    {23, sphere1, 0, {-30, -100}, {move(270, 0).pace(0.6f, 1), move(270, 0).pace(0.6f, 1).fire()}},
    {23.5f, sphere2, 0, {510, -180}, {move(-270, 0).pace(0.6f, 1), move(-270, 0).pace(0.6f, 1).fire()}},
    {24, sphere3, 0, {-30, -260}, {move(270, 0).pace(0.6f, 1), move(270, 0).pace(0.6f, 1).fire()}},
    {28, rocks, 0, {}, {launch(2, 2, 1.5f, 45, 225)}},
    {34, ball1, 0, {}, {strike(upRight, 419, -110)}},
    {35.5f, ball2, 0, {}, {strike(upLeft, 70, -115)}},
    {37, ball3, 0, {}, {strike(downLeft, 80, -240)}},
    {38.5f, ball4, 0, {}, {strike(downRight, 389, -235)}},
    {39, emitter, 1, {500, -40}, {}},
    {40, ball1, 1, {}, {strike(upRight, 379, -130)}},
    {41.5f, ball2, 1, {}, {strike(upLeft, 110, -135)}},
    {43, ball3, 1, {}, {strike(downLeft, 120, -220)}},
    {44.5f, ball4, 1, {}, {strike(downRight, 349, -215)}},
    {47, sphere1, 1, {100, -10}, {move(0, -68).pace(1, 0.75f), move(0, -272).pace(1, 0.75f).fire()}},
    {47.5f, sphere2, 1, {240, -350}, {move(0, 68).pace(1, 0.75f), move(0, 272).pace(1, 0.75f).fire()}},
    {48, sphere3, 1, {379, -10}, {move(0, -68).pace(1, 0.75f), move(0, -272).pace(1, 0.75f).fire()}},
    {49, swarm, 1, {}, {}},
    {54, emitter, 2, {600, -40}, {}},
    {55.8f, carrier, 0, {500, -120}, {move(-520, 0).pace(1.25f)}},
    {60, sphere1, 2, {-30, -10}, {move(162, -68).pace(0.75f), move(378, -272).pace(0.75f).fire()}},
    {61.5f, sphere2, 2, {509, -10}, {move(-162, -68).pace(0.75f), move(-378, -272).pace(0.75f).fire()}},
    {63, sphere3, 2, {240, -10}, {move(0, -102).pace(1, 0.75f), move(0, -238).pace(1, 0.75f).fire()}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr float warningTime = 3, slowPace = 0.8f;
constexpr Vec2 fallScroll{-0.8f, 1}, levelScroll{-0.8f, 0}; // what released items follow

constexpr float galleryHeight = 400, pace = 0.5f; // seconds for 100 px
constexpr float lastPlace = 420;                  // the second gallery fills the view
constexpr float nearestSeconds = 0.7f, fartherIsSlower = 1.2f;

constexpr float firstCut = 0.5f, nextCutIsFaster = 0.9f;

constexpr int numberOfDischarges = 8;
constexpr std::uint32_t dischargeOdds = 20; // one tick in so many
constexpr float dischargeSeconds = 1, restSeconds = 2, flickerSeconds = 0.05f;
constexpr float sparkWay = 200, smallSpark = 0.1f, largeSpark = 1.5f, easing = 4;

}

PlanetE_ElectricGalleries::PlanetE_ElectricGalleries()
    : warning("EXTREME EXTERNAL PRESSURE:", "MOVEMENT COMPROMISED", warningTime) {
    scenery = addBatch("planet_e.png", 0);
    enemies = addBatch("planetenemies.png", 1);
    currents = addBatch("planetenemies2.png", 2);
    gallery = scenery->addSprite({});
    addGallery(0);
    addGallery(-galleryHeight);
    for (int i = 0; i < numberOfDischarges; i++) {
        auto holder = scenery->addSprite({}, 1);
        holder->setVisible(false);
        discharges.push_back({holder, holder->addSprite({})});
    }
    exitSeconds = 5;
}

// Ceiling and floor, mirrored: the farther a row, the nearer to the middle it lies.
void PlanetE_ElectricGalleries::addGallery(float top) {
    rows.clear();
    float offset = 0, seconds = nearestSeconds;
    for (std::size_t i = 0; i < std::size(galleryRow); i++) {
        const Rect &picture = galleryRow[i], &end = galleryRowEnd[i];
        for (const bool below : {false, true}) {
            auto wall = ScrollingStripe::create(*scenery, picture);
            wall->setPosition(0, top - (below ? galleryHeight - offset - picture.height : offset));
            wall->setFlipY(below);
            wall->scroll(seconds, ScrollDirection::left);
            wall->addInParent(*gallery, 0);
            rows.push_back({wall, wall->addSprite(end, 1)});
            rows.back().end->setAnchor({0, 0});
            rows.back().end->setFlipY(below);
            rows.back().end->setVisible(false);
        }
        offset += picture.height;
        seconds *= fartherIsSlower;
    }
}

void PlanetE_ElectricGalleries::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::extraShip);
    enlistSeveral<Enemy_SplittingArrow>(arrows.now(), arrow1, *enemies);
    enlist<Enemy_ParticleGroup>(swarm, *enemies);
    enlist<Enemy_PairedRocks>(rocks, *enemies);
    enlist<Enemy_ElectricBolt>(emitter, *enemies);
    enlistSeveral<Enemy_ElectricSphere>(3, sphere1, *currents);
    enlistSeveral<Enemy_LightningBolt>(4, ball1, *currents);
}

void PlanetE_ElectricGalleries::enter() {
    StageSection::enter();
    GameControl::getInstance()->setStageTimes100PX(fallScroll);
    normalPace = playerShip->getSpeed();
    playerShip->setSpeed(slowPace);
    const Leapfrog fall{{0, 1}, 0, galleryHeight, galleryHeight / 100 * pace};
    gallery->run(action::repeatForever(fall.towardsHigh(0)));
}

void PlanetE_ElectricGalleries::updateSection(float dt) {
    switch (phase) {
    case falling:
        warning.tick(sectionTime);
        if (phaseTime > fallSeconds.now()) {
            const float way = lastPlace - gallery->position().y;
            gallery->stopAllActions();
            landingWay = gallery->run(action::moveBy(way / 100 * pace, {0, way}));
            phase = landing;
        }
        break;
    case landing:
        if (landingWay.done()) {
            exit();
            phase = opening;
        }
        break;
    case opening:
        if (phaseTime < cutSeconds)
            break;
        phaseTime = 0;
        cutSeconds *= nextCutIsFaster;
        for (int i = 0; i < 2; i++) {
            cutRow(rows.back());
            rows.pop_back();
        }
        if (rows.empty()) {
            playerShip->setSpeed(normalPace);
            phase = open;
        }
        break;
    }
    updateDischarges(dt);
}

// The core lies behind it. Row by row the gallery opens, the farthest first.
void PlanetE_ElectricGalleries::exit() {
    StageSection::exit();
    GameControl::getInstance()->setStageTimes100PX(levelScroll);
    cutSeconds = firstCut;
}

void PlanetE_ElectricGalleries::cutRow(const Row& row) {
    row.wall->cutToScreen();
    row.end->setPosition(479, 0);
    row.end->setVisible(true);
    row.wall->scrollAfterCut(row.end->contentSize().width);
}

void PlanetE_ElectricGalleries::updateDischarges(float dt) {
    bool mayStart = phase == falling;
    for (int i = 0; i < numberOfDischarges; i++) {
        Discharge& each = discharges[std::size_t(i)];
        if (each.holder->visible()) {
            if (stepIsOver(each.clock, dt, flickerSeconds)) {
                const auto picture = std::size_t(++each.picture / 2) % std::size(gallerySpark);
                each.spark->setTextureRect(each.picture % 2 ? Rect{} : gallerySpark[picture]);
            }
        } else if ((each.clock += dt) > restSeconds && mayStart && randomBelow(dischargeOdds) == 0) {
            const float middle = gallery->position().y - galleryHeight * (i < numberOfDischarges / 2 ? 0.5f : 1.5f);
            discharge(each, middle, i % 2 == 0);
            mayStart = false;
        }
    }
}

// From the middle of a gallery it flies in a bend to the ceiling or to the floor, which rise meanwhile.
void PlanetE_ElectricGalleries::discharge(Discharge& next, float middle, bool upwards) {
    using namespace action;
    const float side = upwards ? 1 : -1;
    next.clock = 0;
    next.picture = 2 * int(randomBelow(std::size(gallerySpark)));
    next.spark->setPosition(0, 0);
    next.spark->setScale(smallSpark);
    next.spark->run(easeIn(moveBy(dischargeSeconds, {0, side * sparkWay}), easing));
    next.spark->run(scaleTo(dischargeSeconds, largeSpark));
    next.holder->setPosition(239 + float(randomBelow(209)), middle);
    next.holder->setRotation(side * 45);
    next.holder->setVisible(true);
    next.holder->run(rotateBy(dischargeSeconds, -side * 90));
    next.holder->run(sequence({moveBy(dischargeSeconds, {-sparkWay, 100 / pace * dischargeSeconds}), hide()}));
}
