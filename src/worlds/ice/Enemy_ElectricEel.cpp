#include "Enemy_ElectricEel.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

// Its beams, its health and its pace in seconds for 100 px.
struct Tuning {
    int beams, health;
    float pace;
};
constexpr ByDifficulty<Tuning> tuning = {{8, 4, 4.8f}, {6, 6, 0.8f}, {8, 10, 0.8f}, {8, 10, 0.8f}};

constexpr float stretch = 1.25f; // of its picture, lengthwise
constexpr Size body{110, 19.2f};
constexpr float growingSeconds = 0.5f, fadingSeconds = 0.4f, flickerSeconds = 0.08f;

}

Enemy_ElectricEel::Enemy_ElectricEel(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), star(batch.addSprite({}, z)) {
    const Tuning& now = tuning.now();
    undoStretch();
    star->setScaleX(widthShare);
    star->setVisible(false);
    sprite->setScaleX(stretch * widthShare);
    sprite->setZ(nextZ++);
    for (int i = 0; i < now.beams; i++) {
        auto beam = star->addSprite({});
        beam->setAnchor({0, 0.5f});
        beam->setRotation(360 / float(now.beams) * float(i));
    }
    for (const Rect& frame : eel)
        insertAnimationFrame(frame);
    setBodySize(body);
    setSpeed(now.pace);
    setHealth(now.health);
    setReward(rewards::enemy);
}

void Enemy_ElectricEel::resetEntity() {
    Enemy_Basic::resetEntity();
    setBeamScaleX(1);
}

void Enemy_ElectricEel::insertStunt(const Leg& leg) {
    setBeamScaleX(leg.values[0]);
}

void Enemy_ElectricEel::setBeamScaleX(float scale) {
    for (const auto& beam : star->children())
        beam->setScaleX(scale);
}

void Enemy_ElectricEel::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    const bool fires = path[index].leg.fires;
    if (fires && (glow == Glow::off || glow == Glow::growing))
        setGlow(Glow::growing);
    else if (!fires && (glow == Glow::growing || glow == Glow::full))
        setGlow(Glow::fading);
}

void Enemy_ElectricEel::setGlow(Glow next) {
    glow = next;
    glowClock = 0;
    if (next == Glow::growing)
        SoundControl::getInstance()->playSound(soundfxtypes::iceeeldischarge, false, true);
    else if (next != Glow::full)
        SoundControl::getInstance()->stopSound(soundfxtypes::iceeeldischarge);
}

void Enemy_ElectricEel::tick(float dt) {
    if (getState() == entitystates::active)
        updateBeams(dt);
    Enemy_Basic::tick(dt);
}

void Enemy_ElectricEel::updateBeams(float dt) {
    glowClock += dt;
    if (glow == Glow::growing && glowClock >= growingSeconds)
        glow = Glow::full;
    else if (glow == Glow::fading && glowClock >= fadingSeconds)
        glow = Glow::off;
    const float share = glow == Glow::growing  ? glowClock / growingSeconds
                        : glow == Glow::fading ? 1 - glowClock / fadingSeconds
                                               : 1;
    flickerClock += dt;
    const int flicker = wholeSteps(flickerClock, flickerSeconds) % (2 * int(std::size(eelBeam)));
    star->setPosition(position());
    star->setVisible(glow != Glow::off && flicker % 2 == 0);
    Rect picture = eelBeam[flicker / 2];
    picture.width *= share;
    for (const auto& beam : star->children())
        static_cast<Sprite&>(*beam).setTextureRect(picture);
}

// While it glows, every other picture shows it charged.
void Enemy_ElectricEel::updateSpriteRect(float dt) {
    if (!stepIsOver(frameClock, dt, frameTime))
        return;
    const int count = int(std::size(eel));
    frameIndex = (frameIndex + 1) % (2 * count);
    const bool charged = glow != Glow::off && frameIndex % 2 == 1;
    sprite->setTextureRect(charged ? eelCharged[frameIndex % count] : eel[frameIndex % count]);
}

void Enemy_ElectricEel::addEnemyCollisionRect() {
    Enemy_Basic::addEnemyCollisionRect();
    if (star->visible())
        for (const auto& beam : star->children())
            addImpactLine(toPlayField(beam->worldPosition()),
                          toPlayField(beam->toWorldFromAnchor({beam->contentSize().width, 0})),
                          collidableareatypes::enemyShot);
}

void Enemy_ElectricEel::die() {
    Enemy_Basic::die();
    if (glow != Glow::off)
        setGlow(Glow::off);
    star->setVisible(false);
}
