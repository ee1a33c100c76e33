#pragma once

// The beam of a sphere, a tank or a laser: pictures on its gun, stretched as far as it reaches, that flicker and kill
// while it is on. The gun places, turns and stretches them, and ticks the beam all its life.

#include "CollidableArea.h"
#include "SoundTypes.h"
#include "Sprite.h"

#include <span>
#include <vector>

class WastelandBeam : public CollidableArea {
public:
    WastelandBeam(soundfxtypes hum, float flickerSeconds) : hum(hum), flickerSeconds(flickerSeconds) {}

    // The beam itself, its other half, a flare: all flicker together and harm with their whole picture.
    void addPart(std::shared_ptr<Sprite> sprite, std::span<const Rect> flickers);

    void turnOn();
    void turnOff(); // also when its gun dies or leaves
    bool isOn() const { return isValidForImpact(); }
    void tick(float dt);

    // For this tick, what else it is to those that it touches: it always is a shot to the ship.
    void addImpactAreas(collidableareatypes type);

private:
    struct Part {
        std::shared_ptr<Sprite> sprite;
        std::span<const Rect> flickers;
    };
    void showFlicker(std::size_t index);

    std::vector<Part> parts;
    soundfxtypes hum;
    float flickerSeconds, flickerClock = 0;
    std::size_t flicker = 0;
};
