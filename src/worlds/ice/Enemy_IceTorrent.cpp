#include "Enemy_IceTorrent.h"

#include "SoundControl.h"
#include "sheet_icecommon.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets;

constexpr float around = 720;         // px from where it begins to where it ends, besides its own length
constexpr float comingSeconds = 0.3f; // until its front looks out at its place
constexpr float screenMiddle = 240;

// By thickness, so that it need not be stretched.
const Rect& pictureFor(float thickness) {
    return *std::ranges::min_element(
        icecommon::iceTorrent, {}, [thickness](const Rect& picture) { return std::fabs(picture.height - thickness); });
}

}

Enemy_IceTorrent::Enemy_IceTorrent(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      torrent(sprite->addSprite(icecommon::iceTorrent[0])) {
    isLockable(false);
}

void Enemy_IceTorrent::insertLeg(const Leg& leg) {
    const float length = leg.values[1], thickness = leg.values[2], way = length + around;
    const Rect& picture = pictureFor(thickness);
    sprite->setRotation(-leg.values[0]);
    torrent->setTextureRect(picture);
    torrent->setScale(length / picture.width, thickness / picture.height);
    torrent->setPosition(-way / 2, 0);
    const float seconds = leg.values[3], untilPlace = around / 2, launch = seconds * untilPlace / way;
    course = action::sequence({action::moveBy(comingSeconds, {untilPlace, 0}), action::delay(launch - comingSeconds),
                               action::moveBy(seconds - launch, {way - untilPlace, 0})});
}

void Enemy_IceTorrent::spawn() {
    Enemy::spawn();
    flight = torrent->run(course);
    torrent->setFlipY(position().x > screenMiddle); // two that come side by side are not the same
    SoundControl::getInstance()->playSound(soundfxtypes::icetorrent);
}

// Nothing outruns it, so it does no harm while its front only looks out.
void Enemy_IceTorrent::tickActive(float) {
    if (torrent->position().x + torrent->scaledSize().width / 2 > 1)
        addTurningBox(*torrent, collidableareatypes::background);
    if (flight.done())
        die();
}
