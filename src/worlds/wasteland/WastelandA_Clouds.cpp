#include "WastelandA_Clouds.h"

#include "ByDifficulty.h"
#include "Enemy_BrokenMissile.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_RotatingSaw.h"
#include "Engine.h"
#include "Moon.h"
#include "Random.h"
#include "sheet_wasteland_a.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::wasteland_a;

constexpr float enterSeconds = 5, liftSeconds = 4;
constexpr ByDifficulty<float> leaveTime = {33, 40, 60, 65};

struct Cast {
    int horseshoes, saws, brokenMissiles;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{6, 3, 0}, {4, 6, 2}, {4, 8, 2}, {4, 8, 2}};

// clang-format off
enum Name {
    carrier, horseshoe1, horseshoe2, horseshoe3, horseshoe4, horseshoe5, horseshoe6,
    saw1, saw2, saw3, saw4, saw5, saw6, saw7, saw8, heatSeeker, broken1, broken2,
};
// clang-format on

constexpr auto seek = Enemy_HeatSeekerMissile::seek;
constexpr auto rise = Enemy_BrokenMissile::rise;

// clang-format off
constexpr Wave beginner[] = {
    {2.5f, saw1, 0, {0, -330}, {move(240, 360)}},
    {4.5f, saw2, 0, {300, -330}, {move(240, 360)}},
    {5.5f, saw3, 0, {150, -330}, {move(240, 360)}},
    {6, horseshoe1, 0, {510, -160}, {move(-540, 0)}},
    {8, horseshoe2, 0, {510, -100}, {move(-540, 0)}},
    {8, horseshoe3, 0, {510, -220}, {move(-540, 0)}},
    {10, horseshoe4, 0, {510, -160}, {move(-540, 0)}},
    {12, horseshoe5, 0, {510, -100}, {move(-540, 0)}},
    {12, horseshoe6, 0, {510, -220}, {move(-540, 0)}},
    {14, saw1, 1, {510, -100}, {curve(-300, -250).bulge(150)}},
    {16, saw2, 1, {510, -160}, {curve(-350, -200).bulge(150)}},
    {15, heatSeeker, 0, {-100, -20}, {seek(3)}},
    {19, saw3, 1, {450, 30}, {curve(0, -370).bulge(-150)}},
    {20, carrier, 0, {500, -160}, {move(-520, 0)}},
    {24, horseshoe1, 1, {510, -120}, {move(-150, 0), move(-80, -60).fire(), move(-300, 0).fire()}},
    {24.8f, horseshoe2, 1, {510, -240}, {move(-150, 0), move(-80, 60).fire(), move(-300, 0)}},
    {25.6f, horseshoe3, 1, {510, -120}, {move(-150, 0), move(-80, -60).fire(), move(-300, 0)}},
    {26.4f, horseshoe4, 1, {510, -240}, {move(-150, 0), move(-80, 60).fire(), move(-300, 0)}},
    {27.2f, horseshoe5, 1, {510, -120}, {move(-150, 0), move(-80, -60).fire(), move(-300, 0)}},
    {28, horseshoe6, 1, {510, -240}, {move(-150, 0), move(-80, 60).fire(), move(-300, 0)}},
};

constexpr Wave easy[] = {
    {2.5f, saw1, 0, {350, -340}, {move(-240, 350)}},
    {3.5f, saw2, 0, {450, -340}, {move(-240, 330)}},
    {4.5f, saw3, 0, {300, -340}, {move(-240, 330)}},
    {5.5f, saw4, 0, {400, -340}, {move(-240, 330)}},
    {8.5f, horseshoe1, 0, {-20, -140}, {move(520, 0)}},
    {7, horseshoe2, 0, {-20, -180}, {move(520, 0)}},
    {8.5f, horseshoe3, 0, {-20, -220}, {move(520, 0)}},
    {11, saw1, 1, {-20, -80}, {move(350, 0).pace(1.2f), move(-100, -200).pace(1.2f), move(370, 0).pace(1.2f)}},
    {11.6f, saw2, 1, {-20, -80}, {move(350, 0).pace(1.2f).fire(), move(-100, -200).pace(1.2f).fire(),
         move(370, 0).pace(1.2f).fire()}},
    {12.2f, saw3, 1, {-20, -80}, {move(350, 0).pace(1.2f), move(-100, -200).pace(1.2f), move(370, 0).pace(1.2f)}},
    {11, saw4, 1, {500, -280}, {move(-350, 0).pace(1.2f), move(100, 200).pace(1.2f), move(-370, 0).pace(1.2f)}},
    {11.6f, saw5, 0, {500, -280}, {move(-350, 0).pace(1.2f).fire(), move(100, 200).pace(1.2f).fire(),
         move(-370, 0).pace(1.2f).fire()}},
    {12.2f, saw6, 0, {500, -280}, {move(-350, 0).pace(1.2f), move(100, 200).pace(1.2f), move(-370, 0).pace(1.2f)}},
    {17.5f, horseshoe1, 1, {500, -120}, {move(-520, 0).pace(0.75f, 1)}},
    {16, horseshoe2, 1, {500, -180}, {move(-520, 0).pace(0.75f, 1).fire()}},
    {17.5f, horseshoe3, 1, {500, -240}, {move(-520, 0).pace(0.75f, 1)}},
    {20, heatSeeker, 0, {-100, -60}, {seek(3)}},
    {22, horseshoe1, 2, {500, -70}, {move(-520, 0)}},
    {23.5f, horseshoe2, 2, {500, -120}, {move(-520, 0).fire()}},
    {22, horseshoe3, 2, {500, -160}, {move(-520, 0)}},
    {23.5f, horseshoe4, 0, {500, -210}, {move(-520, 0).fire()}},
    {24, saw1, 2, {-20, -260}, {move(400, 0), move(-200, 280).fire()}},
    {25, saw2, 2, {-20, -260}, {move(400, 0), move(-200, 280)}},
    {26, saw3, 2, {-20, -260}, {move(400, 0), move(-200, 280)}},
    {27, saw4, 2, {-20, -260}, {move(400, 0), move(-200, 280).fire()}},
    {28.5f, heatSeeker, 1, {-100, -180}, {seek(3)}},
    {34, broken1, 0, {150, -470}, {rise(8)}},
    {30, broken2, 0, {330, -470}, {rise(8)}},
    {32, carrier, 0, {500, -70}, {move(-520, 0)}},
    {38, horseshoe4, 1, {500, -240}, {move(-520, 0).pace(0.75f, 1).fire()}},
};

constexpr Wave normal[] = {
    {2.5f, saw1, 0, {350, -340}, {move(-240, 350).fire()}},
    {3.5f, saw2, 0, {450, -340}, {move(-240, 330)}},
    {4.5f, saw3, 0, {300, -340}, {move(-240, 330).fire()}},
    {5.5f, saw4, 0, {400, -340}, {move(-240, 330)}},
    {6, horseshoe1, 0, {300, -350}, {move(-100, 0).pace(0), curve(200, 280).bulge(50),
         move(-450, 0).pace(0.75f).fire()}},
    {7, horseshoe2, 0, {300, -350}, {move(-100, 0).pace(0), curve(100, 200).bulge(50),
         move(-350, 0).pace(0.75f).fire()}},
    {8, horseshoe3, 0, {300, -350}, {move(-100, 0).pace(0), curve(150, 80).bulge(50),
         move(-400, 0).pace(0.75f).fire()}},
    {9, horseshoe4, 0, {300, -350}, {move(-50, 0).pace(0), curve(150, 180).bulge(50),
         move(-500, 0).pace(0.75f).fire()}},
    {12, saw1, 1, {500, -120}, {move(-350, 0), move(-170, -100).fire()}},
    {12.5f, saw2, 1, {500, -120}, {move(-350, 0), move(-170, -100)}},
    {13, saw3, 1, {500, -120}, {move(-350, 0), move(-170, -100).fire()}},
    {13.5f, saw4, 1, {500, -120}, {move(-350, 0), move(-170, -100)}},
    {16, saw5, 0, {500, -220}, {move(-350, 0), move(-170, 100)}},
    {16.5f, saw6, 0, {500, -220}, {move(-350, 0), move(-170, 100)}},
    {17, saw7, 0, {500, -220}, {move(-350, 0), move(-170, 100)}},
    {17.5f, saw8, 0, {500, -220}, {move(-350, 0), move(-170, 100)}},
    {19, horseshoe1, 1, {-20, -245}, {move(100, 0), move(420, 0).fire()}},
    {20.5f, horseshoe2, 1, {-20, -155}, {move(100, 0), move(420, 0).fire()}},
    {22, horseshoe3, 1, {-20, -65}, {move(100, 0), move(420, 0).fire()}},
    {21, carrier, 0, {500, -115}, {move(-520, 0)}},
    {25, heatSeeker, 0, {-100, -180}, {seek(3)}},
    {27.5f, saw1, 2, {400, -340}, {move(-200, 320).fire()}},
    {28.5f, saw2, 2, {400, -340}, {move(-200, 320)}},
    {29.5f, saw3, 2, {400, -340}, {move(-200, 320).fire()}},
    {30.5f, saw4, 2, {400, -340}, {move(-200, 320)}},
    {32.5f, saw5, 1, {400, -20}, {move(-200, -320).fire()}},
    {33.5f, saw6, 1, {400, -20}, {move(-200, -320)}},
    {34.5f, saw7, 1, {400, -20}, {move(-200, -320).fire()}},
    {35.5f, saw8, 1, {400, -20}, {move(-200, -320)}},
    {37, broken1, 0, {100, -470}, {rise(6)}},
    {39, broken2, 0, {380, -470}, {rise(6)}},
    {40.5f, horseshoe1, 2, {300, -10}, {curve(-80, -180).bulge(-50).pace(0.9f), move(-250, -20).pace(0.75f)}},
    {42, horseshoe2, 2, {300, -10}, {curve(-70, -150).bulge(-50).pace(0.9f), move(-260, 0).pace(0.75f)}},
    {43.5f, horseshoe3, 2, {300, -10}, {curve(-60, -120).bulge(-50).pace(0.9f), move(-270, 20).pace(0.75f)}},
    {46, heatSeeker, 1, {-100, -180}, {seek(4)}},
    {50, broken1, 1, {200, -470}, {rise(6)}},
    {52, broken2, 1, {400, -470}, {rise(4)}},
    {55.5f, saw1, 3, {500, -220}, {move(-520, 0)}},
    {56.5f, saw2, 3, {500, -250}, {move(-520, 50)}},
    {57.5f, saw3, 3, {500, -220}, {move(-520, 100).fire()}},
    {58.5f, saw4, 3, {500, -250}, {move(-520, 200).fire()}},
};

constexpr Wave hard[] = {
    {2.5f, saw1, 0, {350, -340}, {move(-240, 350).fire()}},
    {3.5f, saw2, 0, {450, -340}, {move(-240, 330)}},
    {4.5f, saw3, 0, {300, -340}, {move(-240, 330)}},
    {5.5f, saw4, 0, {400, -340}, {move(-240, 330).fire()}},
    {6, horseshoe1, 0, {300, -350}, {move(0, 30), curve(-200, 310).bulge(-50).fire()}},
    {7, horseshoe2, 0, {400, -350}, {move(0, 30), curve(-200, 310).bulge(-50).fire()}},
    {8, horseshoe3, 0, {350, -350}, {move(0, 30), curve(-200, 310).bulge(-50).fire()}},
    {9, horseshoe4, 0, {450, -350}, {move(0, 30), curve(-200, 310).bulge(-50).fire()}},
    {11.5f, saw1, 1, {50, -360}, {move(0, 10), curve(0, 340).bulge(50), move(0, 10)}},
    {12.3f, saw2, 1, {50, -360}, {move(0, 10), curve(0, 340).bulge(50), move(0, 10)}},
    {13.1f, saw3, 1, {50, -360}, {move(0, 10), curve(0, 340).bulge(50), move(0, 10)}},
    {13.9f, saw4, 1, {50, -360}, {move(0, 10), curve(0, 340).bulge(50).fire(), move(0, 10)}},
    {13.5f, saw5, 0, {430, 0}, {move(0, -10), curve(0, -340).bulge(-50).fire(), move(0, -10)}},
    {14.3f, saw6, 0, {430, 0}, {move(0, -10), curve(0, -340).bulge(-50), move(0, -10)}},
    {15.1f, saw7, 0, {430, 0}, {move(0, -10), curve(0, -340).bulge(-50), move(0, -10)}},
    {15.9f, saw8, 0, {430, 0}, {move(0, -10), curve(0, -340).bulge(-50), move(0, -10)}},
    {16.5f, broken1, 0, {130, -470}, {rise(5)}},
    {18.5f, broken2, 0, {410, -470}, {rise(5)}},
    {17.5f, heatSeeker, 0, {-100, -180}, {seek(2.5f)}},
    {19, carrier, 0, {240, 0}, {move(0, -340)}},
    {23.5f, horseshoe1, 1, {510, -90}, {move(-100, 0), move(-200, 0).fire(),
         curve(100, 80).bulge(60).pace(0.75f).fire()}},
    {22.5f, horseshoe2, 1, {510, -140}, {move(-100, 0), move(-200, 0).fire(), move(-240, 50).fire()}},
    {22.5f, horseshoe3, 1, {510, -220}, {move(-100, 0), move(-200, 0).fire(), move(-240, -50).fire()}},
    {23.5f, horseshoe4, 1, {510, -270}, {move(-100, 0), move(-200, 0).fire(),
         curve(100, -80).bulge(60).pace(0.75f).fire()}},
    {28, saw1, 2, {-40, -90}, {move(10, 0), curve(540, 0).bulge(50).fire(), move(10, 0)}},
    {28.8f, saw2, 2, {-40, -90}, {move(10, 0), curve(540, 0).bulge(50), move(10, 0)}},
    {29.6f, saw3, 2, {-40, -90}, {move(10, 0), curve(540, 0).bulge(50).fire(), move(10, 0)}},
    {30.4f, saw4, 2, {-40, -90}, {move(10, 0), curve(540, 0).bulge(50), move(10, 0)}},
    {31, saw5, 1, {520, -270}, {move(-10, 0), curve(-540, 0).bulge(-50), move(-10, 0)}},
    {31.8f, saw6, 1, {520, -270}, {move(-10, 0), curve(-540, 0).bulge(-50).fire(), move(-10, 0)}},
    {32.6f, saw7, 1, {520, -270}, {move(-10, 0), curve(-540, 0).bulge(-50), move(-10, 0)}},
    {33.4f, saw8, 1, {520, -270}, {move(-10, 0), curve(-540, 0).bulge(-50).fire(), move(-10, 0)}},
    {34, broken1, 1, {300, -470}, {rise(5)}},
    {35, heatSeeker, 1, {-100, -80}, {seek(2)}},
    {36.5f, broken2, 1, {180, -470}, {rise(3.5f)}},
    {35, saw1, 3, {510, -90}, {move(-270, 0), move(0, -280)}},
    {36.5f, saw2, 3, {510, -270}, {move(-270, 0), move(0, 280)}},
    {38, saw3, 3, {-30, -270}, {move(270, 0), move(0, 280)}},
    {39.5f, saw4, 3, {-30, -90}, {move(270, 0), move(0, -280).fire()}},
    {40.5f, horseshoe1, 2, {50, -340}, {move(60, 64), move(240, 256).fire()}},
    {41.5f, horseshoe2, 2, {350, -340}, {move(-60, 64), move(-240, 256).fire()}},
    {42.5f, horseshoe3, 2, {150, -340}, {move(60, 64), move(240, 256).fire()}},
    {43.5f, horseshoe4, 2, {400, -340}, {move(-60, 64), move(-240, 256).fire()}},
    {45.5f, saw1, 4, {510, -90}, {move(-270, 0).fire(), move(-270, 0)}},
    {45.5f, saw2, 4, {-30, -150}, {move(270, 0), move(270, 0)}},
    {45.5f, saw3, 4, {-30, -210}, {move(270, 0), move(270, 0)}},
    {45.5f, saw4, 4, {510, -270}, {move(-270, 0).fire(), move(-270, 0)}},
    {46.4f, saw5, 2, {60, -350}, {move(0, 380).pace(1, 0.75f)}},
    {48.5f, saw6, 2, {210, -10}, {move(0, -380).pace(1, 0.75f).fire()}},
    {48.5f, saw7, 2, {270, -10}, {move(0, -380).pace(1, 0.75f).fire()}},
    {46.4f, saw8, 2, {419, -350}, {move(0, 380).pace(1, 0.75f)}},
    {52.5f, heatSeeker, 2, {-100, -180}, {seek(3)}},
    {53.5f, carrier, 1, {510, -100}, {move(-540, 0).pace(2.8f, 1)}, carryArmouredShip},
    {54.5f, saw1, 5, {240, -350}, {move(0, 340).pace(1, 2.2f)}},
    {55.1f, saw2, 5, {240, -350}, {move(0, 340).pace(1, 2.2f)}},
    {57.7f, horseshoe1, 3, {-50, -270}, {move(300, 0), curve(300, 250).bulge(50).fire()}},
    {59.2f, horseshoe2, 3, {-50, -240}, {move(300, 0), curve(300, 220).bulge(50).fire()}},
    {60.7f, horseshoe3, 3, {-50, -270}, {move(300, 0), curve(300, 250).bulge(50).fire()}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {beginner, easy, normal, hard};

// What hangs in the sky, and the seconds in which it drifts a screen's width. Fire has a companion.
struct Disc {
    Moon look;
    Vec2 place;
    std::uint8_t opacity;
    float driftSeconds;
};
constexpr Disc discTable[] = {
    {{_typeStage::none, smallSunDisc}, {64, -72}, 255, 0},
    {{_typeStage::none, largeMoonDisc}, {360, -110}, 150, 144},
    {{_typeStage::fire, firePlanetSmall[0], firePlanetSmall[1]}, {110, -100}, 150, 96},
    {{_typeStage::fire, fireCompanionPlanet[0], fireCompanionPlanet[1]}, {220, -104}, 150, 48},
};

constexpr Size sky{480, 160};
constexpr float bandHeight = 20, frontBandScale = 1.6f;
constexpr float frontHeads = 24; // they stand before the band behind, and before the sky when the clouds lift off
constexpr float stormSeconds = 1.2f;
constexpr float dawnSeconds = 0.8f; // the calm sky is higher than the section: its top would pop up
constexpr Color lightning{220, 220, 220};
constexpr float lightningInterval = 3, lightningSeconds = 0.4f;

constexpr float bigCloudPace = 0.1f; // seconds for 100 px
constexpr Vec2 alongTheGround{-1052, 0}, upwards{-1050, 502};

}

WastelandA_Clouds::WastelandA_Clouds() {
    riseFromBelow(enterSeconds, {0, 0});
    heaven = addBatch("wasteland_a.png", 0);
    clouds = addBatch("wasteland_a.png", 0);
    missiles = addBatch("wastelandenemies.png", 1);
    enemies = addBatch("wastelandenemies2.png", 2);

    const auto addSky = [&](const Rect& picture) {
        auto sprite = heaven->addSprite(picture);
        sprite->setAnchor({0, 0});
        sprite->setPosition(0, -sky.height);
        return sprite;
    };
    calmSky = addSky(cloudSkyDay);
    calmSky->setOpacity(0);
    stormySky = addSky(cloudSkyStorm);
    stormySky->setOpacity(0);
    for (const Disc& disc : discTable) {
        discs.push_back(disc.look.addTo(*heaven, disc.place, 0));
        discs.back()->setOpacity(0);
    }
    farthestClouds = addSky(farClouds);

    const auto addBand = [&](const Rect& picture) {
        const int i = int(bands.size());
        bands.push_back(
            ScrollingStripe::add(*clouds, picture, {0, -sky.height - bandHeight * float(i)}, 3 - 0.4f * float(i), i));
    };
    for (const Rect& band : cloudBand)
        addBand(band);
    auto haze = bands.front()->addSprite(horizonHaze); // what is in the sky sinks into it
    haze->setAnchor({0, 0});
    haze->setPosition(0, bandHeight);
    haze->setScaleX(2); // the band and its copy
    addBand(cloudBandFront);
    bands.back()->setScaleY(frontBandScale);
    bands.back()->setPosition(bands.back()->position() + Vec2{0, frontHeads});
    exitSeconds = liftSeconds - 1;
}

void WastelandA_Clouds::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_Horseshoe>(cast.horseshoes, horseshoe1, *enemies);
    enlistSeveral<Enemy_RotatingSaw>(cast.saws, saw1, *enemies);
    enlist<Enemy_HeatSeekerMissile>(heatSeeker, *missiles);
    enlistSeveral<Enemy_BrokenMissile>(cast.brokenMissiles, broken1, *missiles);

    bigCloud = std::make_shared<Sprite>(clouds->texture(), bigForegroundCloud);
    bigCloud->setAnchor({0, 0.5f});
    bigCloud->setScale(3, 2);
    bigCloud->setOpacity(160);
    bigCloud->setVisible(false);
    addToForeground(bigCloud);
}

void WastelandA_Clouds::updateSection(float) {
    const bool flash = randomBelow(2) != 0 && std::fmod(sectionTime, lightningInterval) < lightningSeconds;
    switch (phase) {
    case rising:
        calmSky->setOpacity(std::uint8_t(255 * std::min(sectionTime / dawnSeconds, 1.0f)));
        if (sectionTime >= enterSeconds) {
            gatherStorm();
            phase = floating;
        }
        return;
    case floating:
        if (sectionTime >= leaveTime.now() && !crossing.running()) {
            exit();
            phase = lifting;
        }
        break;
    case lifting:
        break;
    }
    for (auto& band : bands)
        band->setColor(flash ? lightning : colors::white);
    if (!crossing.running() && randomBelow(3) == 0)
        sendBigCloud();
}

void WastelandA_Clouds::gatherStorm() {
    foreground->setVisible(true);
    stormySky->run(
        action::sequence({action::fadeIn(stormSeconds), action::call(*this, [this] { calmSky->setVisible(false); })}));
    for (std::size_t i = 0; i < discs.size(); i++) {
        discs[i]->run(action::fadeTo(stormSeconds, discTable[i].opacity));
        if (discTable[i].driftSeconds > 0)
            discs[i]->run(action::moveBy(discTable[i].driftSeconds, {-sky.width, 0}));
    }
}

void WastelandA_Clouds::sendBigCloud() {
    const bool rises = phase == lifting;
    const Vec2 way = rises ? upwards : alongTheGround;
    bigCloud->setPosition(rises ? Vec2{240 + float(randomBelow(240)), -370} : Vec2{480, -280});
    bigCloud->setVisible(true);
    crossing = bigCloud->run(action::sequence({action::moveBy(way.length() / 100 * bigCloudPace, way), action::hide(),
                                               action::delay(0.2f * float(randomBelow(4)))}));
}

// All of it rises by a screen's height, the nearer clouds faster. Only what is in the sky stays where it is.
void WastelandA_Clouds::exit() {
    StageSection::exit();
    const float height = Engine::get().visibleSize().height;
    run(action::moveBy(liftSeconds, {0, height}));
    heaven->run(action::moveBy(liftSeconds, {0, -height}));
    for (std::size_t i = 0; i < bands.size(); i++)
        bands[i]->run(action::moveBy(liftSeconds / 2, {0, 2 * bandHeight * float(i)}));
    covering.start();
}

// The sky's bright foot stays on the horizon, also when the nearest clouds have overtaken all others and are the
// horizon. Below them the next section shows.
void WastelandA_Clouds::coverHeaven() {
    const float inHeaven = clouds->position().y - heaven->position().y, front = bands.back()->position().y;
    for (auto& band : bands) // the overtaken ones, which would come out below
        if (band->position().y < front - frontHeads)
            band->setVisible(false);
    const float horizon = std::max(bands.front()->position().y, front - frontHeads) + inHeaven;
    stormySky->setPosition(0, horizon);
    stormySky->setScaleY(std::max(-horizon, 0.0f) / cloudSkyStorm.height);
    farthestClouds->setPosition(0, horizon);
    for (auto& disc : discs)
        if (front + inHeaven > disc->position().y + disc->contentSize().height / 2)
            disc->setVisible(false);
}
