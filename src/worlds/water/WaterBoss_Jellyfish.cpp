#include "WaterBoss_Jellyfish.h"

#include "Steps.h"
#include "Unstretched.h"
#include "WaterBoss.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

constexpr float pictureSeconds = 0.08f, hitSeconds = 0.1f;

// By mood: the picture of the eyes, which change step by step, and where on the bell they wander.
struct Look {
    int picture;
    float x;
};
constexpr Look looks[] = {{0, 55}, {2, 55}, {2, 45}, {2, 65}, {4, 55}};
constexpr float eyesY = 27.5f, wanderSeconds = 1;

// What can be touched of the bell: its middle and its lobes.
struct Part {
    Vec2 middle;
    float size;
};
constexpr Part body[] = {{{0, 0}, 30}, {{-30, -10}, 20}, {{30, -10}, 20}};

}

WaterBoss_Jellyfish::WaterBoss_Jellyfish(WaterBoss& boss, std::shared_ptr<Sprite> ownSprite, const Colors& colors)
    : boss(boss),
      sprite(std::move(ownSprite)),
      pivot(sprite->addSprite({})),
      tentacles(*pivot),
      bell(pivot->addSprite(jellyBell[0], 1)),
      eyes(bell->addSprite(jellyEyes[0])),
      colors(colors) {
    eyes->setPosition(looks[0].x, eyesY);
    colorWithParts(*pivot, colors.normal);
    for (const auto& part : {bell, eyes})
        part->setOpacity(WaterBoss_Tentacles::opacity);
    setSize(1);
}

void WaterBoss_Jellyfish::setSize(float size) {
    sprite->setScale(unstretched(size), size);
}

void WaterBoss_Jellyfish::setTouchable(bool touchable) {
    isValidForImpact(touchable);
    isLockable(touchable);
    tentacles.isValidForImpact(touchable);
}

void WaterBoss_Jellyfish::behave(Mood newMood, Animation animation) {
    if (mood != newMood) {
        mood = newMood;
        eyes->stopAllActions();
        eyes->run(action::moveTo(wanderSeconds, {looks[int(mood)].x, eyesY}));
    }
    tentacles.setAnimation(animation);
}

ActionRun WaterBoss_Jellyfish::swimTo(Vec2 place, float pace, const Action& then) {
    const Vec2 way = place - position();
    sprite->stopAllActions();
    return sprite->run(action::sequence({action::moveBy(way.length() / 100 * pace, way), then}));
}

hitstyle WaterBoss_Jellyfish::isHit(int power) {
    if (!vulnerable)
        return hitstyle::ineffective;
    boss.loseLife(power);
    wasHit = true;
    return hitstyle::effective;
}

void WaterBoss_Jellyfish::updateBody(float dt) {
    clock += dt;
    const int step = wholeSteps(clock, pictureSeconds);
    const std::size_t picture = std::size_t(step) % std::size(jellyBell);
    bell->setTextureRect(electric && step % 2 == 0 ? jellyBellElectric[picture] : jellyBell[picture]);
    if (stepIsOver(eyeClock, dt, pictureSeconds)) {
        const int target = looks[int(mood)].picture;
        eyePicture += target > eyePicture ? 1 : target < eyePicture ? -1 : 0;
        eyes->setTextureRect(jellyEyes[eyePicture]);
    }
    updateColor(dt);
    tentacles.tick(dt, electric);

    if (!isValidForImpact())
        return;
    setCollisionCenter(getCollisionPosition(*sprite));
    for (const Part& part : body) {
        const Size size{part.size * sprite->scaleX(), part.size * sprite->scaleY()};
        addImpactBox(toPlayField(pivot->toWorldFromAnchor(part.middle)), size, collidableareatypes::enemy);
    }
    tentacles.addImpactAreas(getSize());
}

// Under steady fire it flickers.
void WaterBoss_Jellyfish::updateColor(float dt) {
    if (hitTimer > 0) {
        hitTimer -= dt;
        if (hitTimer <= 0)
            colorWithParts(*pivot, colors.normal);
    } else if (wasHit) {
        wasHit = false;
        hitTimer = hitSeconds;
        colorWithParts(*pivot, colors.hit);
    }
}
