#include "Enemy_IceTorrent.h"

#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets;

constexpr float around = 720; // px from where it begins to where it ends, besides its own length
constexpr float flickerSeconds = 0.15f;

}

Enemy_IceTorrent::Enemy_IceTorrent(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      torrent(sprite->addSprite(icecommon::iceTorrent[0])) {
    isLockable(false);
}

void Enemy_IceTorrent::insertLeg(const Leg& leg) {
    const float length = leg.values[1], thickness = leg.values[2], way = length + around;
    const Size picture = icecommon::iceTorrent[0].size();
    sprite->setRotation(-leg.values[0]);
    torrent->setScale(length / picture.width, thickness / picture.height);
    torrent->setPosition(-way / 2, 0);
    course = action::moveBy(leg.values[3], {way, 0});
}

void Enemy_IceTorrent::spawn() {
    Enemy::spawn();
    flight = torrent->run(course);
    SoundControl::getInstance()->playSound(soundfxtypes::icetorrent);
}

void Enemy_IceTorrent::tickActive(float dt) {
    if (stepIsOver(frameClock, dt, flickerSeconds))
        frameIndex = 1 - frameIndex;
    torrent->setTextureRect(icecommon::iceTorrent[frameIndex]);
    addTurningBox(*torrent, collidableareatypes::background);
    if (flight.done())
        die();
}
