#include "WastelandBeam.h"

#include "SoundControl.h"
#include "Steps.h"

void WastelandBeam::addPart(std::shared_ptr<Sprite> sprite, std::span<const Rect> flickers) {
    sprite->setTextureRect(flickers.front());
    sprite->setVisible(false);
    parts.push_back({std::move(sprite), flickers});
}

void WastelandBeam::turnOn() {
    isValidForImpact(true);
    flickerClock = 0;
    showFlicker(0);
    for (const Part& part : parts)
        part.sprite->setVisible(true);
}

void WastelandBeam::turnOff() {
    if (!isOn())
        return;
    isValidForImpact(false);
    for (const Part& part : parts)
        part.sprite->setVisible(false);
    SoundControl::getInstance()->stopSound(hum);
}

void WastelandBeam::tick(float dt) {
    if (!isOn())
        return;
    // Several guns share one hum: whoever is still on takes it up again.
    if (!SoundControl::getInstance()->soundIsPlaying(hum))
        SoundControl::getInstance()->playSound(hum, false, true);
    if (stepIsOver(flickerClock, dt, flickerSeconds))
        showFlicker(flicker + 1);
    addImpactAreas(collidableareatypes::enemyShot);
}

void WastelandBeam::showFlicker(std::size_t index) {
    flicker = index;
    for (const Part& part : parts)
        part.sprite->setTextureRect(part.flickers[flicker % part.flickers.size()]);
}

void WastelandBeam::addImpactAreas(collidableareatypes type) {
    for (const Part& part : parts)
        addTurningBox(*part.sprite, type);
}
