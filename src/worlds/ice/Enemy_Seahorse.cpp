/*
 * Drives a body and its five attached pictures through an attack whose whole pose is computed from
 * attackClock in each active tick. playLeg sets the clock to 0 on a leg that fires; tickActive
 * moves it on, lets updateAttack place the jaws, tube and bubble, and then fires once when the
 * time for pushing out is over. A clock at closed or later means rest, which is why it starts
 * there. setStartPosition has to come before the first attack, since it mirrors the parts and aims
 * the shots.
 */
#include "Enemy_Seahorse.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_icecommon.h"

#include <algorithm>

namespace {

using namespace sheets::icecommon;

// Health, and the pace of the shots in seconds for 100 px.
struct Tuning {
    int health;
    float shotPace;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.4f}, {3, 0.4f}, {6, 0.4f}, {8, 0.3f}};

constexpr float pace = 0.4f, strokeSeconds = 0.4f;

// The attack: when each step of it ends.
constexpr float opened = 0.5f, pushedOut = 1.3f, held = 1.8f, pulledIn = 2.8f, closed = 3.3f;
// A leg made with attack stands still for exactly as long as the motion takes; with a shorter
// pause the seahorse would swim on before its snout is shut.
static_assert(Enemy_Seahorse::attack.seconds == closed);

// Where the parts are, seen from the middle of the body that looks to the left.
constexpr Vec2 upperJawPlace{-19, 30}, lowerJawPlace{-19, 31}, tubePlace{-12, 24};
constexpr float jawAngle = 50;
constexpr Size jawBody{20, 20};

// How much of the time between two moments has passed, from 0 to 1.
float share(float clock, float from, float to) {
    return std::clamp((clock - from) / (to - from), 0.0f, 1.0f);
}

}

Enemy_Seahorse::Enemy_Seahorse(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), attackClock(closed) {
    undoStretch();
    tube = sprite->addSprite(seahorseTube, -4);
    bubble = sprite->addSprite(seahorseBubble[0], -3);
    glint = bubble->addSprite(seahorseShot[0]);
    lowerJaw = sprite->addSprite(seahorseJawLower, -2);
    upperJaw = sprite->addSprite(seahorseJawUpper, -1);
    for (const Rect& frame : seahorse)
        insertAnimationFrame(frame);
    nextZ = shots.config(batch, seahorseShot[0], 3, 1, nextZ);
    shots.insertShotAnimationFrame(seahorseShot[1]);
    shots.setShotSpeed(tuning.now().shotPace);
    shots.undoStretch();
    setFrameTime(strokeSeconds);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_Seahorse::setStartPosition(Vec2 position) {
    Enemy_Basic::setStartPosition(position);
    const bool facesRight = sprite->flipX();
    const float root = facesRight ? 0 : 1;
    const auto attach = [&](Sprite& part, Vec2 place, float y) {
        part.setFlipX(facesRight);
        part.setAnchor({root, y});
        part.setPosition(onBody(place));
    };
    attach(*tube, tubePlace, 0);
    attach(*upperJaw, upperJawPlace, 0);
    attach(*lowerJaw, lowerJawPlace, 1);
    bubble->setFlipX(facesRight);
    bubble->setAnchor({0.5f, 0});
    shots.updateWayDirections(facesRight ? 0 : 180);
    updateAttack();
}

// Parts count from the corner of the body's picture.
Vec2 Enemy_Seahorse::onBody(Vec2 place) const {
    return {seahorse[0].width / 2 + (sprite->flipX() ? -place.x : place.x), seahorse[0].height / 2 + place.y};
}

void Enemy_Seahorse::resetEntity() {
    Enemy_Basic::resetEntity();
    setColor(colors::white);
    attackClock = closed;
}

void Enemy_Seahorse::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    // Other legs leave the clock alone, so an attack begun on one leg runs on into the next.
    if (!path[index].leg.fires)
        return;
    attackClock = 0;
    fired = false;
}

void Enemy_Seahorse::tick(float dt) {
    Enemy_Basic::tick(dt);
    shots.tick(dt);
    for (const auto& part : sprite->children())
        part->setOpacity(sprite->opacity());
    // The glint is a child of the bubble, so the loop over the body's own children misses it.
    glint->setOpacity(sprite->opacity());
}

void Enemy_Seahorse::tickActive(float dt) {
    attackClock += dt;
    // Placing the parts first lets fire() read where the glint is in this tick, not where it was
    // in the last.
    updateAttack();
    if (attackClock >= pushedOut && !fired)
        fire();
    Enemy_Basic::tickActive(dt);
}

void Enemy_Seahorse::updateAttack() {
    const float ahead = sprite->flipX() ? 1 : -1;
    // The first share rises to 1 and the second takes it away again: at 0.25 s opening is 0.5,
    // from 0.5 to 2.8 s it is 1, at 3.3 s it is back at 0.
    const float opening = share(attackClock, 0, opened) - share(attackClock, pulledIn, closed);
    upperJaw->setRotation(-ahead * jawAngle * opening);
    lowerJaw->setRotation(ahead * jawAngle * opening);

    const float out = share(attackClock, opened, pushedOut) - share(attackClock, held, pulledIn);
    constexpr int lastBubble = int(std::size(seahorseBubble)) - 1;
    tube->setVisible(out > 0);
    // With reach(150) and out at 0.5 the tube is 75 px long, and the bubble is put at the same
    // distance.
    tube->setScaleX(out * tubeReach / seahorseTube.width);
    bubble->setVisible(out > 0);
    bubble->setPosition(onBody(tubePlace) + Vec2{ahead * out * tubeReach, 0});
    // At out = 1 the product is one past the last picture, hence the min.
    bubble->setTextureRect(seahorseBubble[std::min(int(out * float(lastBubble + 1)), lastBubble)]);
    glint->setVisible(attackClock < pushedOut);
    glint->setPosition(bubble->contentSize().width / 2, bubble->contentSize().height / 2);
}

void Enemy_Seahorse::fire() {
    // Set even if no volley gets away, so a refused one is not tried again in the same attack.
    fired = true;
    if (shots.fire(sprite->parent()->toLocal(glint->worldPosition())))
        SoundControl::getInstance()->playSound(soundfxtypes::iceseahorseshot);
}

void Enemy_Seahorse::addEnemyCollisionRect() {
    constexpr auto type = collidableareatypes::enemy;
    for (const Sprite* jaw : {upperJaw.get(), lowerJaw.get()}) {
        const Vec2 middle{jaw->contentSize().width / 2, jaw->contentSize().height / 2};
        addImpactBox(toPlayField(jaw->toWorld(middle)), {jawBody.width * widthShare, jawBody.height}, type);
    }
    if (bubble->visible())
        for (const Sprite* part : {tube.get(), bubble.get()})
            addImpactBox(*part, {0, 0, part->contentSize().width, part->contentSize().height}, type);
    Enemy_Basic::addEnemyCollisionRect();
}
