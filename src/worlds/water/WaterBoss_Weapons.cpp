/*
 * Animates the blast, the serial shots, the splashes and the flotsam from clocks that tick()
 * advances. Visibility is shared state: it tells tick() which parts have already begun and, for
 * splashes and flotsam, whether the object is free for another play(). A blast that has been
 * started runs until its ball has shrunk to nothing and then stops itself. A serial shot grows
 * while it charges and leaves its flight to StraightShotUnit. A flying object owns its splash,
 * starts it together with its own throw and ticks it along.
 */
#include "WaterBoss_Weapons.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_waterenemies.h"

#include <algorithm>

namespace {

using namespace sheets::waterenemies;

void play(soundfxtypes sound) {
    SoundControl::getInstance()->playSound(sound);
}

// The blast: when the ball appears and is full, how long it stays so, and how long the beam lasts.
constexpr float ballTime = 0.3f, fullTime = 0.7f, beamSeconds = 1;
constexpr ByDifficulty<float> warning = {0.3f, 0.3f, 0.2f, 0.1f};
constexpr float newborn = 0.1f, ballPictureSeconds = 0.1f, beamLength = 480;

// The serial shots take as long to charge as they do for 100 px.
constexpr ByDifficulty<float> serialPace = {0.4f, 0.4f, 0.3f, 0.25f};
constexpr float serialScale = 1.2f, serialPictureSeconds = 0.08f;

constexpr int splashPictures = std::size(jellySplash);
constexpr float splashDrift = 150;

// What is thrown out of the lake, from far away to the ship's depth.
constexpr std::uint8_t greys[] = {30, 50, 70, 255};
constexpr float farWater = -120, nearWater = -260, farScale = 0.2f, farSlant = 0.4f, nearSlant = 0.8f;
constexpr float aboveWater = 28, splashPictureSeconds = 0.1f;
constexpr ByDifficulty<float> throwPace = {0.5f, 0.6f, 0.5f, 0.45f}; // seconds for 100 px at the ship's depth
constexpr float screenHeight = 320, spinSeconds = 1.5f, objectPictureSeconds = 0.1f;
constexpr const Rect* objects[] = {jellyDebris0, jellyDebris1, jellyDebris2, jellyDebris3};
constexpr int barrel = 1; // spins
constexpr Size objectBody{45, 45};

// Goes in a straight line from far at depth 0 to near at the ship's depth. The scale at depth 1,
// for instance, is 0.2 + 0.8 * 1 / 3, about 0.47.
float atDepth(int depth, float far, float near) {
    return far + (near - far) * float(depth) / float(WaterBoss_FlyingObject::numberOfDepths - 1);
}

Color grey(int depth) {
    return {greys[depth], greys[depth], greys[depth]};
}

}

WaterBoss_ElectricBlast::WaterBoss_ElectricBlast(Sprite& layer)
    : ball(layer.addSprite(jellyChargeBall[0], 1)),
      beam(layer.addSprite(jellyBeam)) {
    beam->setAnchor({0, 0.5f});
    // start() leaves the visibility alone, and tick() plays a sound only when it shows a hidden
    // sprite, so both must be hidden before a start.
    stop();
    isValidForImpact(true);
}

void WaterBoss_ElectricBlast::start(Vec2 from, Vec2 way) {
    running = true;
    clock = 0;
    ball->setPosition(from);
    beam->setPosition(from);
    beam->setRotation(-angleOf(way));
}

void WaterBoss_ElectricBlast::stop() {
    running = false;
    ball->setVisible(false);
    beam->setVisible(false);
}

void WaterBoss_ElectricBlast::tick(float dt) {
    if (!running)
        return;
    clock += dt;
    // Negative until the beam begins. With a warning of 0.3 that is at 0.7 + 0.3 = 1 s, so a clock
    // of 1.25 gives 0.25.
    const float beamTime = fullTime + warning.now(), fired = clock - beamTime;
    if (clock > ballTime && !ball->visible()) {
        ball->setVisible(true);
        play(soundfxtypes::waterbosselecblc);
    }
    if (fired > 0 && !beam->visible()) {
        beam->setVisible(true);
        play(soundfxtypes::waterbosselecblr);
    }
    const float charged = std::clamp((clock - ballTime) / (fullTime - ballTime), 0.0f, 1.0f);
    // The ball grows, then shrinks while the beam lasts: at 0.5 s it is 0.1 + 0.9 * 0.5 = 0.55,
    // and 0.25 s into the beam 0.75. At 0 the blast ends before a box is added.
    const float size = fired > 0 ? 1 - fired / beamSeconds : newborn + (1 - newborn) * charged;
    if (size <= 0)
        return stop();
    ball->setScale(unstretched(size), size);
    ball->setTextureRect(
        jellyChargeBall[std::size_t(wholeSteps(clock, ballPictureSeconds)) % std::size(jellyChargeBall)]);
    if (ball->visible())
        addImpactBox(*ball, {0, 0, jellyChargeBall[0].width, jellyChargeBall[0].height},
                     collidableareatypes::enemyShot);
    if (beam->visible()) {
        // Thickest at half time: 2 * 0.25 = 0.5 after a quarter of a second, 1 after half a
        // second, then thinning out again.
        beam->setScale(beamLength / jellyBeam.width, 2 * std::min(fired, beamSeconds - fired));
        addTurningBox(*beam, collidableareatypes::enemyShot);
    }
}

float WaterBoss_SerialShot::chargeSeconds() {
    return serialPace.now();
}

WaterBoss_SerialShot::WaterBoss_SerialShot(std::shared_ptr<Sprite> ownSprite) : StraightShotUnit(std::move(ownSprite)) {
    for (const int picture : {1, 2})
        addShotFrame(jellyChargeBall[picture]);
    setFrameTime(serialPictureSeconds);
    setSpeed(serialPace.now());
    willDieOnHit(false);
}

void WaterBoss_SerialShot::charge(Vec2 place) {
    // scaleTo starts from the current scale, so a ball that is used again must be shrunk first.
    sprite->setScale(unstretched(newborn), newborn);
    takeOff(place, action::scaleTo(chargeSeconds(), unstretched(serialScale), serialScale));
    play(soundfxtypes::waterbosssershotc);
}

void WaterBoss_SerialShot::tick(float dt, Vec2 centre) {
    StraightShotUnit::tick(dt, centre);
    // The ball changes its size while it charges, so the collision size has to follow in each
    // tick.
    setCollisionSize(sprite->scaledSize());
}

WaterBoss_WaterSplash::WaterBoss_WaterSplash(Sprite& layer, Color tint) : sprite(layer.addSprite(jellySplash[0])) {
    sprite->setAnchor({0.5f, 0});
    sprite->setColor(tint);
    sprite->setVisible(false);
}

void WaterBoss_WaterSplash::play(Vec2 place, Vec2 scale, float drift, float secondsForEach) {
    pictureSeconds = secondsForEach;
    clock = 0;
    sprite->setTextureRect(jellySplash[0]);
    sprite->setPosition(place);
    sprite->setScale(scale.x, scale.y);
    sprite->setVisible(true);
    // What is left of an earlier drift would add to the new one. Flotsam splashes drift left
    // whichever side it flies to: slant 0.8 at scale 1 gives -120 px.
    sprite->stopAllActions();
    sprite->run(action::moveBy(pictureSeconds * splashPictures, {-std::abs(drift) * splashDrift * scale.x, 0}));
}

void WaterBoss_WaterSplash::tick(float dt) {
    if (isAvailable())
        return;
    clock += dt;
    const int picture = wholeSteps(clock, pictureSeconds);
    if (picture < splashPictures)
        sprite->setTextureRect(jellySplash[picture]);
    else
        sprite->setVisible(false);
}

WaterBoss_FlyingObject::WaterBoss_FlyingObject(Sprite& layer, int depth)
    : sprite(layer.addSprite(objects[0][0])),
      splash(layer, grey(depth)),
      depth(depth) {
    sprite->setColor(grey(depth));
    sprite->setVisible(false);
    isValidForImpact(true);
}

void WaterBoss_FlyingObject::play(float x, float side) {
    kind = int(randomBelow(std::uint32_t(std::size(objects))));
    clock = 0;
    const float scale = atDepth(depth, farScale, 1), slant = side * atDepth(depth, farSlant, nearSlant);
    const float water = atDepth(depth, farWater, nearWater);
    const float rise = screenHeight * (0.75f + float(randomBelow(20)) / 100);
    const Vec2 way{rise * slant * scale, rise};
    sprite->setPosition(x, water + aboveWater);
    sprite->setScale(scale);
    sprite->setRotation(-angleOf({slant, rise / screenHeight}));
    sprite->setVisible(true);
    // Dividing by the scale slows what is far away. At 0.5 s for 100 px, a rise of 240 takes the
    // nearest object 307 / 100 * 0.5, about 1.5 s, and the farthest 241 / 100 * 0.5 / 0.2, about 6
    // s.
    sprite->run(action::sequence({action::moveBy(way.length() / 100 * throwPace.now() / scale, way), action::hide()}));
    splash.play({x, water}, {scale, scale}, slant, splashPictureSeconds);
}

void WaterBoss_FlyingObject::tick(float dt) {
    // Comes before the early return, so that the splash can finish, and the object become
    // available, even when the sprite is already hidden.
    splash.tick(dt);
    if (!sprite->visible())
        return;
    clock += dt;
    sprite->setTextureRect(objects[kind][wholeSteps(clock, objectPictureSeconds) % 2]);
    if (kind == barrel)
        sprite->turn(-360 / spinSeconds * dt);
    if (depth == numberOfDepths - 1)
        addImpactBox(getCollisionPosition(*sprite), objectBody, collidableareatypes::enemyShot);
}
