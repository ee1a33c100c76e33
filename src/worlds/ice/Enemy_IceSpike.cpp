#include "Enemy_IceSpike.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets;

constexpr ByDifficulty<float> shotSeconds = {0.6f, 1, 1, 1};
constexpr float way = 480, blinkSeconds = 0.2f;

// Where its middle begins in each lane, from the top of the screen, and how it is turned.
struct Lane {
    Vec2 start;
    float rotation;
};
constexpr Lane lanes[] = {{{420, -114}, 90}, {{420, -69}, 90}, {{420, -245}, -90}, {{420, -290}, -90}};

}

// It is drawn lying, so its thickness is what a wide screen stretches.
Enemy_IceSpike::Enemy_IceSpike(SpriteBatch& batch, int z) : Enemy(batch, z) {
    insertAnimationFrame(icecommon::iceSpike);
    sprite->setScaleY(unstretched());
    isLockable(false);
}

void Enemy_IceSpike::insertLeg(const Leg& leg) {
    const Lane& lane = lanes[leg.stunt - 1];
    setPosition(lane.start);
    sprite->setRotation(lane.rotation);
    warning = leg.values[0];
    blinkClock = 0;
}

void Enemy_IceSpike::spawn() {
    Enemy::spawn();
    sprite->setVisible(false);
}

void Enemy_IceSpike::tickActive(float dt) {
    if (warning > 0) {
        if (stepIsOver(blinkClock, dt, blinkSeconds))
            sprite->setVisible(!sprite->visible());
        if ((warning -= dt) > 0)
            return;
        sprite->setVisible(true);
        shot = sprite->run(action::moveBy(shotSeconds.now(), {-way, 0}));
        SoundControl::getInstance()->playSound(soundfxtypes::icespikeswoosh);
    }
    addEnemyCollisionRect();
    if (shot.done())
        die();
}

// From its root to its point, along both edges and in the middle.
void Enemy_IceSpike::addEnemyCollisionRect() {
    const Size size = sprite->contentSize();
    const Vec2 point = toPlayField(sprite->toWorld({size.width, size.height / 2}));
    for (const float root : {0.0f, size.height / 2, size.height})
        addImpactLine(toPlayField(sprite->toWorld({0, root})), point, collidableareatypes::enemy);
}
