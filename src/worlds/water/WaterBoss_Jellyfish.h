#pragma once

// What the three jellyfish of the Water world's boss have in common: a bell with eyes, which turns about its middle,
// and tentacles. All three share the life of WaterBoss, and only their bells can be hurt, as long as they aren't
// electric.

#include "WaterBoss_Tentacles.h"

class WaterBoss;

class WaterBoss_Jellyfish : public CollidableArea {
public:
    enum class Mood { calm, attacking, lookingLeft, lookingRight, suffering };
    using Animation = WaterBoss_Tentacles::Animation;
    struct Colors {
        Color normal, hit;
    };

    WaterBoss_Jellyfish(WaterBoss& boss, std::shared_ptr<Sprite> sprite, const Colors& colors);

    void behave(Mood mood, Animation animation);
    void setElectric(bool on) { electric = on, vulnerable = !on; }
    void setVulnerable(bool canBeHurt) { vulnerable = canBeHurt; }
    void setTouchable(bool touchable);
    void setVisible(bool visible) { sprite->setVisible(visible); }
    void setSize(float size);
    float getSize() const { return sprite->scaleY(); }
    void setPosition(Vec2 place) { sprite->setPosition(place); }
    Vec2 position() const { return sprite->position(); }
    ActionRun swimTo(Vec2 place, float pace, const Action& then = {}); // seconds for 100 px

    void updateBody(float dt); // every tick
    hitstyle isHit(int power) override;

protected:
    WaterBoss& boss;
    std::shared_ptr<Sprite> sprite, pivot;
    WaterBoss_Tentacles tentacles;

private:
    void updateColor(float dt);

    std::shared_ptr<Sprite> bell, eyes;
    Colors colors;
    Mood mood = Mood::calm;
    int eyePicture = 0;
    float clock = 0, eyeClock = 0, hitTimer = 0;
    bool electric = false, vulnerable = true, wasHit = false;
};
