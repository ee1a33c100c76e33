/*
 * Hangs the smaller parts on the hull and gives them their collision areas and their answers to
 * hits. Each part is a child of the hull's sprite and so moves with it. The areas are entered by
 * applyCollision, which has to be called every tick in which the part should be felt; what a hit
 * changes is kept in the health of the wing and in whether a crack is visible.
 */
#include "BattleshipParts.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_water_a.h"

#include <algorithm>

namespace {

using namespace sheets::water_a;

constexpr int aboveHull = 10; // z
constexpr int explosions = 5;
constexpr float explosionSeconds = 0.3f;

constexpr Vec2 coverPlace{727, -122}, coverFall{-50, -140};
constexpr float loosened = 10; // it hangs so many px lower, and leans so many degrees, at first
constexpr float fallSeconds = 1.68f, turnSeconds = 1, coverTurn = 80;

constexpr Vec2 wingPlace{280, -2};
constexpr int wingHealth = 6, wingPoints = 10;
constexpr int wingLines = 4;

struct Window {
    Vec2 place;
    Rect crack;
};
// The index is the window number given to the constructor, which doesn't check it: 0 to 4.
constexpr Window bridge[BattleshipCrack::windows] = {{{1155, -39}, bshipCrackA},
                                                     {{1170.5f, -42}, bshipCrackB},
                                                     {{1184.5f, -50.5f}, bshipCrackB},
                                                     {{1200, -62}, bshipCrackA},
                                                     {{1210, -74}, bshipCrackC}};
constexpr float crackScale = 0.5f;
constexpr std::uint8_t crackOpacity = 180;
constexpr float bowBulge = 6; // the bow is round: it stands out so far before a window

}

void explodeAllOver(const Sprite& picture, effecttypes kind) {
    const Size size = picture.contentSize();
    for (int i = 0; i < explosions; i++) {
        // The places are worked out now, even for the explosions that come later, the last of them
        // after 4 x 0.3 = 1.2 s.
        const Vec2 place{float(randomBelow(std::uint32_t(size.width))), float(randomBelow(std::uint32_t(size.height)))};
        EffectsControl::getInstance()->addEffect(picture.toWorld(place), {}, kind, explosionSeconds * float(i));
    }
}

BattleshipTunnelCover::BattleshipTunnelCover(Sprite& hull) : sprite(hull.addSprite(bshipTunnelCover, aboveHull)) {
    sprite->setPosition(coverPlace);
    isValidForImpact(true);
}

void BattleshipTunnelCover::releaseCover() {
    // First a jerk of 10 px and 10 degrees, then two actions side by side: it has turned to 80
    // degrees after 1 s, but falls on until 1.68 s. Hiding it at the end also takes away its
    // collision area.
    sprite->shift(0, -loosened);
    sprite->setRotation(loosened);
    sprite->run(action::rotateTo(turnSeconds, coverTurn));
    sprite->run(action::sequence({action::moveBy(fallSeconds, coverFall), action::hide()}));
    SoundControl::getInstance()->playSound(soundfxtypes::waterbshiptunnelcover);
}

void BattleshipTunnelCover::applyCollision() {
    if (sprite->visible())
        addTurningBox(*sprite, collidableareatypes::background);
}

BattleshipTopWing::BattleshipTopWing(Sprite& hull) : sprite(hull.addSprite(bshipTopWing, aboveHull)) {
    sprite->setAnchor({0, 0});
    sprite->setPosition(wingPlace);
    isValidForImpact(true);
    setHealth(wingHealth);
}

// It leans back, and its foot is broader than its top.
void BattleshipTopWing::applyCollision() {
    for (int i = 0; i < wingLines; i++) {
        // Four lines fan out from top to foot: the tops lie at 0 to 32.4 px, the feet at 24.3 to
        // 81 px.
        const Vec2 top{10.8f * float(i), bshipTopWing.height}, foot{24.3f + 18.9f * float(i), 0};
        addImpactLine(toPlayField(sprite->toWorld(top)), toPlayField(sprite->toWorld(foot)),
                      collidableareatypes::enemy);
    }
}

hitstyle BattleshipTopWing::isHit(int power) {
    // The wreck keeps its lines, so it still stops shots, but it gives points no second time.
    if (health == 0)
        return hitstyle::ineffective;
    // Held at 0, because the tests for 0 would miss a negative health: with 2 left, a hit of 4
    // must end at 0 and not at -2.
    health = std::max(health - power, 0);
    if (health == 0) {
        sprite->setTextureRect(bshipTopWingWreck);
        GameControl::getInstance()->updateScore(wingPoints);
        explodeAllOver(*sprite, effecttypes::explosion);
    }
    return hitstyle::effective;
}

BattleshipCrack::BattleshipCrack(Sprite& hull, int window) : sprite(hull.addSprite(bridge[window].crack, aboveHull)) {
    sprite->setPosition(bridge[window].place);
    sprite->setScale(crackScale);
    sprite->setOpacity(crackOpacity);
    sprite->setVisible(false);
    isValidForImpact(true);
}

void BattleshipCrack::applyCollision() {
    // Entered whether the crack shows or not, since the window must be hit before it can crack.
    addImpactBox(*sprite, {0, 0, sprite->contentSize().width + bowBulge, sprite->contentSize().height + bowBulge},
                 collidableareatypes::enemy);
}

hitstyle BattleshipCrack::isHit(int) {
    // Being visible is all the state there is: the first hit of whatever power shows the crack,
    // later ones do nothing.
    if (sprite->visible())
        return hitstyle::ineffective;
    sprite->setVisible(true);
    return hitstyle::effective;
}
