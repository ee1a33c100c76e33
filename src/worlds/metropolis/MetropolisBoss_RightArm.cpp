#include "MetropolisBoss_RightArm.h"

#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies2.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies2;

constexpr Vec2 swordPlace{45, -50}, skyscraperPlace{40, -70}, tornGripPlace{12, -28.5f};
constexpr Rect swordBody{0, 15, 15, 135}, skyscraperBody{0, 20, 50, 180};
constexpr float swordFrameSeconds = 0.06f;

// The light that the blade leaves behind, on one side for a stroke down and on the other for one up. Its picture is
// brightest at its upper edge, which lies along the blade.
constexpr Vec2 middleOfBlade{7.5f, 75};
constexpr float trailTurns[] = {-90, 90};
constexpr float bladeScale = 1.666667f; // to the length of the sword
constexpr float trailFadeIn = 0.15f, trailFadeOut = 0.5f;

constexpr float highTarget = 180; // from there on up it slashes upward

constexpr Vec2 throws[] = {{-200, -220}, {200, 250}, {-200, 120}}; // by slash
constexpr float flightSeconds = 1.5f, flightSpin = 200, personFrameSeconds = 0.1f;
constexpr int scatter = 50;

}

struct MetropolisBoss_RightArm::Motions {
    static constexpr Step down[] = {
        {{{210, 30, 0}}, 0.3f}, {{{150, 0, -20}, {0.15f, 0.15f, 0.15f}}, 0, Cue::swings}, {{}, 0.6f, Cue::swungOut}};
    static constexpr Step up[] = {{{{135, 5, -20}}, 1},
                                  {{{195, 15, 0}, {0.15f, 0.15f, 0.15f}}, 0, Cue::swings},
                                  {{}, 0.6f, Cue::swungOut},
                                  {{{120, 20, keep}, {0.3f, 0.3f, 0.3f}}}};
    static constexpr Step ahead[] = {{{{30, 140, -70}}, 0.3f},
                                     {{{170, 10, -75}, {0.1f, 0.1f, 0.1f}}, 0, Cue::lunges},
                                     {{}, 0.6f, Cue::swungOut},
                                     {{{100, 50, 0}, {0.3f, 0.3f, 0.3f}}}};
    static constexpr Motion slashes[] = {down, up, ahead}; // by Slash
    static constexpr Step change[] = {
        {{{105, 100, -5}, {0.15f, 0.15f, 0.25f}}}, {{}, 3, Cue::dropsWeapon},
        {{{100, 10, 0}, {0.25f, 0.15f, 0.25f}}},   {{}, untilTold, Cue::emptyHanded},
        {{{200, 30, 5}}, 0, Cue::takesWeapon},     {{{150, 50, 0}, {0.3f, 0.35f, 0.15f}}}};
    static constexpr Look look{{-10, 80}, 0.8f, 0, robotRightHand, {{{115, 35}, {100, 45}, {95, 55}, {90, 65}}},
                               change};
};

MetropolisBoss_RightArm::MetropolisBoss_RightArm(Sprite& robot, SpriteBatch& batch, int swordZ, int peopleZ,
                                                 bool& shielded)
    : MetropolisBoss_Arm(robot, Motions::look, shielded),
      sword(hand->addSprite(robotSword[0], -1)),
      skyscraper(hand->addSprite(robotSkyscraper, -1)),
      looseSword(batch.addSprite(robotSword[0], swordZ)),
      nextZ(peopleZ) {
    sword->setPosition(swordPlace);
    sword->setRotation(180);
    skyscraper->setPosition(skyscraperPlace);
    skyscraper->setRotation(180);
    skyscraper->setVisible(false);
    for (std::size_t i = 0; i < trails.size(); i++) {
        trails[i] = sword->addSprite(robotSlashTrail, -1);
        trails[i]->setAnchor({0.5f, 1});
        trails[i]->setPosition(middleOfBlade);
        trails[i]->setRotation(trailTurns[i]);
        trails[i]->setFlipX(trailTurns[i] > 0); // the same end is at the tip
        trails[i]->setVisible(false);
    }
    looseSword->addSprite(robotSwordTornGrip)->setPosition(tornGripPlace);
    looseSword->setVisible(false);
    for (Person& person : people) {
        person = {batch.addSprite({}, nextZ++), civilian[0]};
        person.sprite->setVisible(false);
    }
}

void MetropolisBoss_RightArm::attackFromAfar() {
    slash(ahead);
}

void MetropolisBoss_RightArm::attackFromNear(Vec2 target) {
    slash(target.y > highTarget ? up : down);
}

void MetropolisBoss_RightArm::slash(Slash way) {
    current = way;
    play(Motions::slashes[way]);
}

void MetropolisBoss_RightArm::rest() {
    fadeTrails();
    MetropolisBoss_Arm::rest();
}

void MetropolisBoss_RightArm::begin(Cue cue) {
    auto& sound = *SoundControl::getInstance();
    switch (cue) {
    case Cue::swings:
    case Cue::lunges:
        sound.playSound(sword->visible() ? soundfxtypes::metbossswslash : soundfxtypes::metbossskyslash);
        showTrails();
        if (current == up)
            throwPeople();
        break;
    case Cue::swungOut:
        fadeTrails();
        if (current != up)
            throwPeople();
        break;
    case Cue::dropsWeapon:
        sword->setVisible(false);
        openHand(true);
        throwAway(*sword, *looseSword);
        break;
    case Cue::takesWeapon:
        skyscraper->setVisible(true);
        openHand(false);
        sound.playSound(soundfxtypes::metbosspickskysc);
        break;
    default:
        break;
    }
}

// The blade leads: a stroke down or up has its trail on one side, the one ahead on both.
void MetropolisBoss_RightArm::showTrails() {
    for (std::size_t i = 0; i < trails.size(); i++) {
        if (current != ahead && i != std::size_t(current))
            continue;
        if (current == ahead)
            trails[i]->setScale(2 * bladeScale, 2);
        else
            trails[i]->setScale(bladeScale, 5);
        trails[i]->stopAllActions();
        trails[i]->setVisible(true);
        trails[i]->run(action::fadeIn(trailFadeIn));
    }
}

void MetropolisBoss_RightArm::fadeTrails() {
    for (const auto& trail : trails) {
        trail->stopAllActions();
        trail->run(action::sequence({action::fadeOut(trailFadeOut), action::hide()}));
    }
}

// Once a fight for each way it slashes.
void MetropolisBoss_RightArm::throwPeople() {
    if (!skyscraper->visible() || thrown[current])
        return;
    const auto throwsBefore = std::ranges::count(thrown, true);
    thrown[current] = true;
    for (Person& person : people) {
        person.pictures = civilian[randomBelow(std::size(civilian))];
        const Size tower = skyscraper->contentSize();
        const Vec2 window{tower.width / 2, tower.height * float(randomBelow(10)) / 10};
        Sprite& sprite = *person.sprite;
        sprite.setPosition(sprite.parent()->toLocal(skyscraper->toWorld(window)));
        sprite.setRotation(float(randomBelow(360)));
        sprite.setVisible(true);
        const Vec2 way = throws[current] + Vec2{float(randomBelow(2 * scatter)) - scatter, float(randomBelow(scatter))};
        sprite.run(action::together({action::sequence({action::moveBy(flightSeconds, way), action::hide()}),
                                     action::rotateBy(flightSeconds, flightSpin)}));
    }
    SoundControl::getInstance()->playSound(throwsBefore % 2 == 0 ? soundfxtypes::metbossciv1
                                                                 : soundfxtypes::metbossciv2);
}

void MetropolisBoss_RightArm::tick(float dt) {
    MetropolisBoss_Arm::tick(dt);
    frameClock += dt;
    sword->setTextureRect(robotSword[wholeSteps(frameClock, swordFrameSeconds) % 3]);
    for (const Person& person : people)
        person.sprite->setTextureRect(person.pictures[wholeSteps(frameClock, personFrameSeconds) % 2]);
}

void MetropolisBoss_RightArm::addImpactAreas() {
    MetropolisBoss_Arm::addImpactAreas();
    if (sword->visible())
        addTurningBox(*sword, swordBody, collidableareatypes::enemy);
    if (skyscraper->visible())
        addTurningBox(*skyscraper, skyscraperBody, collidableareatypes::enemy);
}

void MetropolisBoss_RightArm::showHit(bool hit) {
    MetropolisBoss_Arm::showHit(hit);
    sword->setColor(hit ? colors::red : colors::white);
    skyscraper->setColor(hit ? colors::red : colors::white);
}
