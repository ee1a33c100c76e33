#include "IceC2_CryoBase.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricEel.h"
#include "Enemy_Fishes.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSpike.h"
#include "Enemy_IceTorrent.h"
#include "Enemy_Seahorse.h"
#include "GameControl.h"
#include "sheet_ice_c2.h"

namespace {

using namespace sheets::ice_c2;

// Seconds: it slides in, the near walls are solid, then have holes, and the ice cave comes down.
struct Timing {
    float enter, solid, holes, rise;
};
constexpr ByDifficulty<Timing> timing = {{3, 40, 10, 3}, {3, 40, 10, 3}, {2, 53, 26, 8}, {2, 53, 26, 8}};
constexpr float caveSeconds = 10, glowSeconds = 1.5f, leaveSeconds = 5;

struct Cast {
    int fishes, screws, spikes, torrents, ships;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{}, {20, 6, 2, 0, 0}, {10, 5, 3, 3, 2}, {16, 5, 3, 3, 2}};

// clang-format off
enum Name {
    carrier, seahorse1, seahorse2, eel1, eel2, screw1, screw2, screw3, screw4, screw5, screw6, spike1, spike2, spike3,
    torrent1, torrent2, torrent3, ship1, ship2, fish1,
};
// clang-format on

constexpr auto& reach = Enemy_Seahorse::reach;
constexpr auto& attack = Enemy_Seahorse::attack;
constexpr auto& beams = Enemy_ElectricEel::beams;
constexpr auto& lane = Enemy_IceSpike::lane;
constexpr auto& sweep = Enemy_IceTorrent::sweep;

// clang-format off
constexpr Wave easy[] = {
    {8, seahorse1, 0, {530, -140}, {reach(150), move(-100, 0), attack, move(-500, -20).pace(2)}},
    {8, seahorse2, 0, {530, -220}, {reach(150), move(-200, 0), attack, move(-400, 20)}},
    {12, spike1, 0, {}, {lane(4, 2)}},
    {15, spike2, 0, {}, {lane(2, 2)}},
    {18, spike1, 1, {}, {lane(3, 2)}},
    {21, spike2, 1, {}, {lane(1, 2)}},
    {24, spike1, 2, {}, {lane(4, 1)}},
    {24, carrier, 0, {500, -120}, {move(-520, 0)}},
    {25.5f, spike2, 2, {}, {lane(4, 1)}},
    {27, spike1, 3, {}, {lane(4, 1)}},
    {28.5f, spike2, 3, {}, {lane(2, 1)}},
    {30, spike1, 4, {}, {lane(2, 1)}},
    {31.5f, spike2, 4, {}, {lane(2, 1)}},
    {33, spike1, 5, {}, {lane(1, 1)}},
    {34.5f, spike2, 5, {}, {lane(1, 1)}},
    {36, spike1, 6, {}, {lane(1, 1)}},
    {37.5f, spike2, 6, {}, {lane(3, 1)}},
    {39, spike1, 7, {}, {lane(3, 1)}},
    {40.5f, spike2, 7, {}, {lane(1, 1)}},
    {42, spike1, 8, {}, {lane(1, 1)}},
    {44, eel1, 0, {540, -180}, {curve(-150, 0).bulge(40), curve(-150, 0).bulge(-40).fire(),
         curve(-150, 0).bulge(40).fire(), curve(-150, 0).bulge(-40)}},
    {48, seahorse1, 1, {530, -110}, {reach(150), move(-150, 0), attack, move(-450, -30)}},
    {48, seahorse2, 1, {530, -250}, {reach(150), move(-150, 0), attack, move(-450, 30)}},
    {58, screw1, 0, {500, -80}, {move(-700, 0).pace(1.2f)}},
    {59.5f, screw2, 0, {550, -140}, {move(-700, 0).pace(1.2f).fire()}},
    {58, screw3, 0, {500, -200}, {move(-700, 0).pace(1.2f)}},
    {61, screw4, 0, {600, -80}, {move(-700, 0).pace(1.2f).fire()}},
    {62.5f, screw5, 0, {650, -140}, {move(-700, 0).pace(1.2f)}},
    {61, screw6, 0, {600, -200}, {move(-700, 0).pace(1.2f).fire()}},
};

constexpr Wave normal[] = {
    {8, eel1, 0, {540, -130}, {beams(0.6f), curve(-150, 0).bulge(10).pace(1, 0.5f),
         curve(-150, 0).bulge(-10).pace(1, 0.5f).fire(), curve(-150, 0).bulge(10).pace(1, 0.5f).fire(),
         curve(-150, 0).bulge(-10).pace(1, 0.5f)}},
    {12, eel2, 0, {540, -230}, {beams(0.6f), curve(-150, 0).bulge(10).pace(1, 0.5f),
         curve(-150, 0).bulge(-10).pace(1, 0.5f).fire(), curve(-150, 0).bulge(10).pace(1, 0.5f).fire(),
         curve(-150, 0).bulge(-10).pace(1, 0.5f)}},
    {16, seahorse1, 0, {530, -200}, {reach(150), move(-100, 0), attack, curve(-520, 100).bulge(50).pace(0.6f)}},
    {20.5f, seahorse2, 0, {-50, -200}, {reach(150), move(100, 0), attack, curve(520, 100).bulge(50).pace(0.6f)}},
    {24, spike1, 0, {}, {lane(4, 1.5f)}},
    {26.5f, spike2, 0, {}, {lane(2, 1.5f)}},
    {29, spike1, 1, {}, {lane(3, 1.5f)}},
    {31.5f, spike2, 1, {}, {lane(1, 1.5f)}},
    {34, spike1, 2, {}, {lane(2, 1)}},
    {35.5f, spike2, 2, {}, {lane(2, 1)}},
    {37, spike1, 3, {}, {lane(2, 1)}},
    {38.5f, spike2, 3, {}, {lane(4, 1)}},
    {40, spike1, 4, {}, {lane(4, 1)}},
    {41.5f, spike2, 4, {}, {lane(4, 1)}},
    {43, spike1, 5, {}, {lane(1, 1)}},
    {44.5f, spike2, 5, {}, {lane(1, 1)}},
    {46, spike1, 6, {}, {lane(1, 1)}},
    {47.5f, spike2, 6, {}, {lane(3, 1)}},
    {49, spike1, 7, {}, {lane(3, 1)}},
    {50.5f, spike2, 7, {}, {lane(1, 1)}},
    {52, spike1, 8, {}, {lane(2, 1)}},
    {52, spike3, 0, {}, {lane(4, 1)}},
    {54, carrier, 0, {500, -140}, {move(-520, 0)}},
    {58, torrent1, 0, {360, -300}, {sweep(90, 300, 180, 3)}},
    {61.5f, torrent2, 0, {120, -300}, {sweep(90, 300, 180, 3)}},
    {65, seahorse1, 1, {460, 0}, {reach(100), curve(-1, -360).bulge(60).pace(1.8f).fire()}},
    {68, seahorse2, 1, {20, 0}, {reach(100), curve(1, -360).bulge(60).pace(1.8f).fire()}},
    {71, seahorse1, 2, {20, 0}, {reach(100), curve(1, -360).bulge(60).pace(1.8f).fire()}},
    {74, seahorse2, 2, {460, 0}, {reach(100), curve(-1, -360).bulge(60).pace(1.8f).fire()}},
    {77, torrent3, 0, {240, -300}, {sweep(90, 300, 180, 3)}},
    {80.5f, torrent1, 1, {80, -300}, {sweep(90, 300, 140, 3)}},
    {80.5f, torrent2, 1, {400, -300}, {sweep(90, 300, 140, 3)}},
    {87.5f, ship1, 0, {510, -130}, {curve(-200, 40).bulge(20).pace(0.8f), move(-50, 0).pace(0.8f), move(50, 0).pace(0.5f),
         curve(200, 40).bulge(20).pace(0.5f).fire()}},
    {89.5f, ship2, 0, {510, -140}, {curve(-200, -40).bulge(20).pace(0.8f), move(-50, 0).pace(0.8f),
         move(50, 0).pace(0.5f), curve(200, -40).bulge(20).pace(0.5f).fire()}},
    {92.5f, screw1, 0, {500, -110}, {move(-700, 0).pace(1.2f).fire()}},
    {94, screw2, 0, {500, -180}, {move(-700, 0).pace(1.2f).fire()}},
    {92.5f, screw3, 0, {500, -250}, {move(-700, 0).pace(1.2f).fire()}},
    {95.5f, screw4, 0, {500, -145}, {move(-700, 0).pace(1.2f).fire()}},
    {95.5f, screw5, 0, {500, -215}, {move(-700, 0).pace(1.2f).fire()}},
};

constexpr Wave hard[] = {
    {8, eel1, 0, {540, -220}, {beams(0.7f), curve(-150, 0).bulge(30).pace(1, 0.5f).fire(),
         curve(-150, 0).bulge(-30).pace(1, 0.5f), curve(-150, 0).bulge(30).pace(1, 0.5f).fire(),
         curve(-150, 0).bulge(-30).pace(1, 0.5f)}},
    {12, eel2, 0, {540, -140}, {beams(0.7f), curve(-150, 0).bulge(30).pace(1, 0.5f),
         curve(-150, 0).bulge(-30).pace(1, 0.5f).fire(), curve(-150, 0).bulge(30).pace(1, 0.5f),
         curve(-150, 0).bulge(-30).pace(1, 0.5f).fire()}},
    {16.5f, seahorse1, 0, {-50, -200}, {reach(120), move(100, 0), attack, curve(520, -100).bulge(50).pace(0.6f)}},
    {20.5f, seahorse2, 0, {-50, -160}, {reach(120), move(100, 0), attack, curve(520, 100).bulge(50).pace(0.6f)}},
    {24.5f, spike1, 0, {}, {lane(3, 1.5f)}},
    {27, spike2, 0, {}, {lane(1, 1.5f)}},
    {29.5f, spike1, 1, {}, {lane(3, 1.5f)}},
    {32, spike2, 1, {}, {lane(1, 1.5f)}},
    {34.5f, spike1, 2, {}, {lane(1, 1)}},
    {36, spike2, 2, {}, {lane(3, 1)}},
    {37.5f, spike1, 3, {}, {lane(1, 1)}},
    {39, spike2, 3, {}, {lane(3, 1)}},
    {40.5f, spike1, 4, {}, {lane(3, 1)}},
    {42, spike2, 4, {}, {lane(1, 1)}},
    {43.5f, spike1, 5, {}, {lane(1, 1)}},
    {45, spike2, 5, {}, {lane(3, 1)}},
    {46.5f, spike1, 6, {}, {lane(1, 1)}},
    {48, spike2, 6, {}, {lane(3, 1)}},
    {49.5f, spike1, 7, {}, {lane(2, 1)}},
    {49.5f, spike3, 0, {}, {lane(4, 1)}},
    {51, spike2, 7, {}, {lane(3, 1)}},
    {52.5f, spike1, 8, {}, {lane(1, 1)}},
    {53.5f, spike2, 8, {}, {lane(2, 1)}},
    {53.5f, spike3, 1, {}, {lane(4, 1)}},
    {55, carrier, 0, {500, -140}, {move(-520, 0)}},
    {58.5f, torrent1, 0, {360, -300}, {sweep(90, 300, 180, 3)}},
    {62, torrent2, 0, {120, -300}, {sweep(90, 300, 180, 3)}},
    {65.5f, seahorse1, 1, {460, 0}, {reach(100), curve(-1, -360).bulge(60).pace(1.8f).fire()}},
    {68.5f, seahorse2, 1, {20, -360}, {reach(100), curve(1, 360).bulge(60).pace(1.8f).fire()}},
    {71.5f, seahorse1, 2, {20, 0}, {reach(100), curve(1, -360).bulge(60).pace(1.8f).fire()}},
    {74.5f, seahorse2, 2, {460, -360}, {reach(100), curve(-1, 360).bulge(60).pace(1.8f).fire()}},
    {77.5f, torrent1, 1, {80, -300}, {sweep(90, 300, 140, 3)}},
    {77.5f, torrent2, 1, {400, -300}, {sweep(90, 300, 140, 3)}},
    {80.5f, torrent3, 0, {240, -300}, {sweep(90, 300, 180, 3)}},
    {87.75f, ship1, 0, {510, -130}, {curve(-200, 40).bulge(20).pace(0.8f).fire(), move(-50, 0).pace(0.8f),
         move(50, 0).pace(0.5f), curve(200, 40).bulge(20).pace(0.5f).fire()}},
    {89.75f, ship2, 0, {-30, -140}, {curve(200, -40).bulge(20).pace(0.8f), move(50, 0).pace(0.8f),
         move(-50, 0).pace(0.5f), curve(-200, -40).bulge(20).pace(0.5f).fire()}},
    {92.75f, screw1, 0, {500, -110}, {move(-700, 0).pace(1.2f).fire()}},
    {94.25f, screw2, 0, {500, -180}, {move(-700, 0).pace(1.2f).fire()}},
    {92.75f, screw3, 0, {500, -250}, {move(-700, 0).pace(1.2f).fire()}},
    {95.75f, screw4, 0, {500, -145}, {move(-700, 0).pace(1.2f).fire()}},
    {95.75f, screw5, 0, {500, -215}, {move(-700, 0).pace(1.2f).fire()}},
    {100.25f, ship1, 1, {-100, -130}, {move(1000, -100).pace(0.35f).fire()}},
    {100.25f, ship2, 1, {-100, -230}, {move(800, 150).pace(0.35f).fire()}},
};
// clang-format on

// BEGINNER never comes here.
constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr std::initializer_list<Leg> across = {move(-520, 0)}, quicklyAcross = {move(-520, 0).pace(0.75f, 1)},
                                     slanting = {move(-520, -480).pace(1.1f)};

// The point and one side of an arrow; the others are its mirror image.
constexpr FishStart arrowhead[] = {{3, {500, -166}},    {3.3f, {500, -138}}, {3.3f, {500, -166}}, {3.6f, {500, -110}},
                                   {3.6f, {500, -138}}, {3.6f, {500, -166}}, {3.9f, {500, -110}}, {3.9f, {500, -138}},
                                   {3.9f, {500, -166}}, {4.2f, {500, -110}}};
constexpr FishStart inFours(int i) {
    return {2 + 0.3f * float(i), {499, -120 - 40 * float(i % 4)}};
}
constexpr auto fromTheTop = [](float time) {
    return [time](int i) { return FishStart{time, {350 + 75 * float(i % 5), 12 * float(i)}}; };
};

constexpr auto easyShoal = shoal<20>(fish1, 0, across, [](int i) {
    FishStart fish = arrowhead[i % 10];
    if (i >= 10)
        fish.place.y = -360 - fish.place.y;
    return fish;
});
constexpr auto normalShoal1 = shoal<10>(fish1, 0, across, inFours);
constexpr auto normalShoal2 = shoal<10>(fish1, 1, slanting, fromTheTop(83.5f));
constexpr auto hardShoal1 = shoal<16>(fish1, 0, quicklyAcross, inFours);
constexpr auto hardShoal2 = shoal<10>(fish1, 1, slanting, fromTheTop(83.75f));

struct Shoals {
    std::span<const Wave> first, second;
};
constexpr ByDifficulty<Shoals> shoals = {{}, {easyShoal, {}}, {normalShoal1, normalShoal2}, {hardShoal1, hardShoal2}};

// The corridor from the top to the bottom; the nearer a layer, the faster it passes. The two nearest ones are solid.
struct Layer {
    Rect picture;
    float top, seconds; // for a screen's width
    int z;
    bool flipped = false;
};
constexpr Layer corridor[] = {
    {baseCeiling, 0, 1, 5},
    {baseLayer[0], -39, 1.8f, 4},
    {baseLayer[1], -70, 2.6f, 3},
    {baseLayer[2], -95, 3.4f, 2},
    {baseLayer[3], -114, 4.2f, 1},
    {baseBackWall, -130, 10, 0},
    {baseLayer[3], -150, 4.2f, 6, true},
    {baseLayer[2], -166, 3.4f, 7, true},
    {baseLayer[1], -185, 2.6f, 8, true},
    {baseLayer[0], -210, 1.8f, 9, true},
    {baseFloor, -220, 1, 10},
};
constexpr int nearest[] = {0, 10}; // at the ceiling and at the floor

// Where the walls with holes come in, and where the pattern of the solid ones may be cut for that.
constexpr float holedTops[] = {0, -237}, holedScale = 43 / baseWallHoles.height, holedSeconds = 1;
constexpr float earliestCut = -80, latestCut = -145;
constexpr int holedZ = 11;

// All this lies above the corridor and comes down over it.
constexpr float caveTop = 480, shaftTop = 200, lakeTop = 211;
constexpr int caveZ = 13, shaftZ = 14, lakeZ = 15, lakeStrips = 3, glowZ = 20;
constexpr float shaftSeconds = 1, lakeSeconds = 1, lakeSlowdown = 0.2f;
constexpr float warmth = -0.1f;

constexpr Vec2 glowPlace{480, 233}, glowScale{2.0142858f, 3};
constexpr std::uint8_t glowOpacity = 40;
constexpr float glowWay = 119, wayOut = 570;
constexpr float screenWidth = 480;

}

IceC2_CryoBase::IceC2_CryoBase() : IceCave(timing.now().enter) {
    for (const Layer& layer : corridor) {
        layers.push_back(ScrollingStripe::add(*scenery, layer.picture, {0, layer.top}, layer.seconds, layer.z));
        layers.back()->setFlipX(layer.flipped);
        layers.back()->setFlipY(layer.flipped);
        layers.back()->setScrolling(false);
    }
    temperature = -0.25f;
}

void IceC2_CryoBase::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::extraShip);
    for (int i = 0; i < cast.fishes; i++)
        enlist<Enemy_Fishes>(fish1 + i, *enemies, i % Enemy_Fishes::kinds);
    enlistSeveral<Enemy_Seahorse>(2, seahorse1, *enemies);
    enlistSeveral<Enemy_ElectricEel>(2, eel1, *enemies);
    enlistSeveral<Enemy_IceScrew>(cast.screws, screw1, *enemies);
    enlistSeveral<Enemy_IceSpike>(cast.spikes, spike1, *enemies);
    enlistSeveral<Enemy_IceTorrent>(cast.torrents, torrent1, *enemies);
    enlistSeveral<Enemy_IceShip>(cast.ships, ship1, *enemies);
}

void IceC2_CryoBase::checkForEnemyReset() {
    IceCave::checkForEnemyReset();
    playWaves(shoals.now().first);
    playWaves(shoals.now().second);
}

void IceC2_CryoBase::updateSection(float dt) {
    switch (phase) {
    case entering:
        if (hasArrived()) {
            for (const auto& layer : layers)
                layer->setScrolling(true);
            phase = betweenWalls;
        }
        break;
    case betweenWalls: {
        const float x = layers[nearest[0]]->position().x;
        if (phaseTime > timing.now().solid && x >= latestCut && x <= earliestCut) {
            bringHoles(0);
            bringHoles(1);
            phase = wallsGo;
        }
        break;
    }
    case wallsGo:
        if (phaseTime > holedSeconds + timing.now().holes) {
            buildCave();
            scenery->run(action::moveBy(timing.now().rise, {0, -caveTop}));
            phase = caveComes;
        }
        break;
    case caveComes:
        if (phaseTime > timing.now().rise) {
            GameControl::getInstance()->setStageTemperature(warmth);
            phase = inCave;
        }
        break;
    case inCave:
        if (phaseTime > caveSeconds - glowSeconds) {
            glow->run(action::moveBy(glowSeconds, {-glowWay, 0}));
            phase = exitInSight;
        }
        break;
    case exitInSight:
        if (phaseTime > glowSeconds) {
            leaveCave();
            phase = leaving;
        }
        break;
    }
    if (phase <= betweenWalls)
        addWalls(*layers[nearest[0]], layers[nearest[0]]->getSize().width);
    else if (layers[nearest[0]]->visible())
        addWalls(*layers[nearest[0]], screenWidth);
    IceCave::updateSection(dt);
}

// The solid wall ends; one with holes, whose first piece is ragged, follows it.
void IceC2_CryoBase::bringHoles(int side) {
    ScrollingStripe& solid = *layers[nearest[side]];
    solid.cutToScreen();
    solid.scrollAfterCut(0);

    const auto look = [side](Sprite& wall, float x) {
        wall.setAnchor({0, 1});
        wall.setPosition(x, holedTops[side]);
        wall.setScaleY(holedScale);
        wall.setFlipY(side == 1);
    };
    auto edge = scenery->addSprite(baseWallEdge, holedZ + side);
    look(*edge, screenWidth);
    const float way = baseWallEdge.width;
    edge->run(action::sequence({action::moveBy(way / screenWidth * holedSeconds, {-way, 0}),
                                action::call(*this, [this, &piece = *edge, look, side] {
                                    auto holes = ScrollingStripe::create(*scenery, baseWallHoles);
                                    look(*holes, piece.position().x);
                                    holes->scroll(holedSeconds, ScrollDirection::left);
                                    holes->addInParent(*scenery, holedZ + side);
                                    piece.setVisible(false);
                                    layers[nearest[side]]->setVisible(false);
                                })}));
}

void IceC2_CryoBase::buildCave() {
    addBackground({.wall = caveTop, .hanging = caveTop + 20, .standing = lakeTop + 100}, caveZ);
    scrollBackground();
    ScrollingStripe::add(*scenery, baseShaft, {0, shaftTop}, shaftSeconds, shaftZ);
    for (int i = 0; i < lakeStrips; i++) {
        lake.push_back(ScrollingStripe::add(*scenery, baseLakeStrip, {0, lakeTop + baseLakeStrip.height * float(i)},
                                            lakeSeconds + lakeSlowdown * float(i), lakeZ + i));
        lake.back()->setFlipY(true);
    }
    glow = scenery->addSprite(baseExitGlow, glowZ); // it lies on its side
    glow->setAnchor({1, 0});
    glow->setRotation(90);
    glow->setPosition(glowPlace);
    glow->setScale(glowScale.x, glowScale.y);
    glow->setOpacity(glowOpacity);
}

void IceC2_CryoBase::leaveCave() {
    for (const auto& strip : lake)
        strip->cutToScreen();
    leave({baseExit, {1.5517242f, 2}, false}, wayOut, leaveSeconds);
}
