/*
 * Plays a small eruption on two copies of a crater at once, steered by a single clock. shoot()
 * starts it at 0; tick() derives both animations and the place of the lump from it and puts it
 * back to -1 at the end, which makes the volcano ready again.
 */
#include "IceB1_Cryovolcanoes_Cryovolcano.h"

#include "Steps.h"
#include "sheet_ice_b1c1.h"

#include <algorithm>
#include <span>

namespace {

using namespace sheets::ice_b1c1;

constexpr float plumeFrameSeconds = 0.1f, blastFrameSeconds = 0.08f;
constexpr float blastBegins = 0.5f, restSeconds = 1;
// The plume must be over within this time too, because tick() no longer touches the sprites once
// the clock is back at -1.
constexpr float eruptionSeconds = blastBegins + blastFrameSeconds * float(std::size(volcanoBlast)) + restSeconds;
constexpr float blastWay = 20, blastDrift = 15, blastPace = 0.3f; // seconds for 100 px

void showFrame(Sprite& sprite, std::span<const Rect> frames, int frame) {
    const bool seen = frame >= 0 && frame < int(frames.size());
    sprite.setVisible(seen);
    if (seen)
        sprite.setTextureRect(frames[std::size_t(frame)]);
}

}

// The empty mouth sprite passes place, rotation and scale on to plume and blast. The drift depends
// on the tilt: 15 px at 270 degrees, about 5 at 200.
IceB1_Cryovolcanoes_Cryovolcano::IceB1_Cryovolcanoes_Cryovolcano(Sprite& range, Vec2 place, float rotation, float scale)
    : sideways(-std::abs(unitVector(rotation).y) * blastDrift) {
    for (Crater& crater : craters) {
        auto mouth = range.addSprite({});
        mouth->setPosition(place);
        mouth->setRotation(rotation);
        mouth->setScale(scale);
        place.x += range.contentSize().width;
        crater = {mouth->addSprite(volcanoPlume[0]), mouth->addSprite(volcanoBlast[0])};
        for (Sprite* part : {crater.plume.get(), crater.blast.get()}) {
            part->setAnchor({0, 0.5f});
            part->setVisible(false);
        }
    }
}

void IceB1_Cryovolcanoes_Cryovolcano::setLook(Color color, std::uint8_t opacity) {
    for (const Crater& crater : craters)
        for (Sprite* part : {crater.plume.get(), crater.blast.get()}) {
            part->setColor(color);
            part->setOpacity(opacity);
        }
}

void IceB1_Cryovolcanoes_Cryovolcano::tick(float dt) {
    if (readyToShoot())
        return;
    const float flown = std::max(clock - blastBegins, 0.0f);
    // With a drift of 15 the way is hypot(20, 15) = 25 px and takes 0.075 s; the limit of 1 then
    // holds the lump at its end.
    const float share = std::min(flown / (std::hypot(blastWay, sideways) / 100 * blastPace), 1.0f);
    for (const Crater& crater : craters) {
        showFrame(*crater.plume, volcanoPlume, wholeSteps(clock, plumeFrameSeconds));
        showFrame(*crater.blast, volcanoBlast, clock < blastBegins ? -1 : wholeSteps(flown, blastFrameSeconds));
        crater.blast->setPosition(Vec2{std::end(volcanoPlume)[-1].width, 0} + Vec2{blastWay, sideways} * share);
    }
    clock += dt;
    if (clock > eruptionSeconds)
        clock = -1;
}
