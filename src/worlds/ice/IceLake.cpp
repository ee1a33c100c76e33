#include "IceLake.h"

#include "Moon.h"
#include "ScrollingStripe.h"
#include "Steps.h"
#include "sheet_ice_d.h"

namespace {

using namespace sheets::ice_d;

constexpr float skyStretch = 1.5f, shore = -30;         // where the ice begins
constexpr float firstStrip = 3, stripQuickening = 0.2f; // seconds for a screen's width, and from one strip to the next
constexpr float line = -77, lineSeconds = 1.5f;
constexpr float firstBand = -80, bandSeconds[] = {1.5f, 1.4f, 1.3f}, lastBandStretch = 2;

// Far ones and near ones by turns.
struct Iceberg {
    int picture;
    float y, seconds;
};
constexpr float farY = -40, nearY = -65, farSeconds = 8, nearSeconds = 6;
constexpr Iceberg icebergTable[] = {{0, farY, farSeconds},   {3, nearY, nearSeconds}, {1, farY, farSeconds},
                                    {4, nearY, nearSeconds}, {2, farY, farSeconds},   {3, nearY, nearSeconds}};
constexpr float icebergInterval = 4, icebergWay = 580;

constexpr std::uint8_t mirrored = 50, icebergMirrored = 76; // how strongly the ice shows what is above it
constexpr Moon reflectedPlanet{_typeStage::none, lakeReflection};
constexpr Moon metropolis{_typeStage::metropolis, lakePlanetMetropolis[0], lakePlanetMetropolis[1]};
constexpr Moon wasteland{_typeStage::wasteland, lakePlanetWasteland[0], lakePlanetWasteland[1]};
constexpr Vec2 drift{-480, 0};
constexpr float driftSeconds[] = {192, 168};

enum Depth { skyZ, stripZ, icebergZ = 6, lineZ = 12, bandZ, mirrorZ = 16, auroraZ = 19 };

}

IceLake::IceLake(float auroraBegin)
    : bosses(addBatch("icebosses.png", 1)),
      enemies(addBatch("icecommon.png", 2)),
      scenery(addBatch("ice_d.png", 0)),
      aurora(*scenery, {0, firstBand}, auroraZ),
      auroraBegin(auroraBegin) {
    setPosition(restPosition);
    auto sky = scenery->addSprite(lakeSky, skyZ);
    sky->setAnchor({0, 0});
    sky->setScaleY(skyStretch);
    sky->setPosition(0, shore - 1);
    for (int i = 0; i < int(std::size(lakeStrip)); i++)
        ScrollingStripe::add(*scenery, lakeStrip[i], {0, shore - lakeStrip[i].height * float(i)},
                             firstStrip - stripQuickening * float(i), stripZ + i);
    ScrollingStripe::add(*scenery, lakeLine, {0, line}, lineSeconds, lineZ);
    for (int i = 0; i < int(std::size(lakeBand)); i++) {
        auto band = ScrollingStripe::add(*scenery, lakeBand[i], {0, firstBand - lakeBand[i].height * float(i)},
                                         bandSeconds[i], bandZ + i);
        if (i + 1 == int(std::size(lakeBand)))
            band->setScaleY(lastBandStretch); // down to the edge of the screen
    }
    addIcebergs();

    auto reflection = reflectedPlanet.addTo(*scenery, {250, -230}, mirrorZ);
    reflection->setAnchor({0.5f, 0});
    worlds = {metropolis.addTo(*scenery, {200, -180}, mirrorZ + 1),
              wasteland.addTo(*scenery, {400, -110}, mirrorZ + 2)};
    for (const auto& picture : {reflection, worlds[0], worlds[1]})
        picture->setOpacity(mirrored);
    temperature = -0.1f;
}

void IceLake::addIcebergs() {
    for (std::size_t i = 0; i < icebergs.size(); i++) {
        const auto& [picture, y, seconds] = icebergTable[i];
        icebergs[i] = scenery->addSprite(iceberg[picture], icebergZ + (picture < 3 ? 0 : 1));
        icebergs[i]->setAnchor({0, 0});
        icebergs[i]->setPosition(481, y);
        auto below = icebergs[i]->addSprite(icebergReflection[picture]);
        below->setAnchor({0, 1});
        below->setPosition(0, 4);
        below->setOpacity(icebergMirrored);
    }
}

void IceLake::enter() {
    LastSection::enter();
    for (std::size_t i = 0; i < worlds.size(); i++)
        worlds[i]->run(action::moveBy(driftSeconds[i], drift));
}

void IceLake::updateSection(float dt) {
    if (sectionTime > auroraBegin && sectionTime - dt <= auroraBegin)
        aurora.startAnimation();
    aurora.tick(dt);
    if (sectionTime > auroraBegin && state == sectionstates::active && stepIsOver(icebergClock, dt, icebergInterval))
        sendIceberg();
    updateFight(dt);
}

void IceLake::sendIceberg() {
    const auto& [picture, y, seconds] = icebergTable[nextIceberg];
    icebergs[nextIceberg]->setPosition(480, y);
    icebergs[nextIceberg]->run(action::moveBy(seconds, {-icebergWay, 0}));
    nextIceberg = (nextIceberg + 1) % icebergs.size();
}
