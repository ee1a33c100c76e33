/*
 * Puts the ship together on one empty sprite and hands on to its parts what is asked of it. The
 * hull pictures come first, then the propulsion on the stern and the guns, row by row, from tables
 * chosen by difficulty; one counter of z runs through propulsion and guns. Arming, target and
 * ticks go out to the guns, which decide by themselves when to wake. The collision areas of the
 * hull and its fixed parts are entered anew in each tick, as long as the ship may be touched.
 */
#include "Battleship.h"

#include "ByDifficulty.h"
#include "outline_battleship.h"
#include "sheet_water_a.h"

#include <span>

namespace {

using namespace sheets::water_a;

// From the hull's upper left corner.
struct HullPicture {
    Rect picture;
    Vec2 place;
    bool mirrored = false;
};
// The left end has to stay first, because assembleBattleship takes the first picture as the stern.
// With y up, a place of -60 puts the upper edge of a picture 60 px below that of the hull.
constexpr HullPicture hullPictures[] = {{hullLeftEnd, {0, 0}},        {hullUpperLeft, {100, 0}},
                                        {hullUpperRight, {610, 0}},   {hullRightEnd, {1120, 0}},
                                        {hullMiddle, {100, -60}},     {hullMiddle, {610, -60}, true},
                                        {hullLowerLeft, {100, -100}}, {hullLowerRight, {610, -100}}};

// The ship slides with its middle so far from the plates that it doesn't scrape them where they end.
constexpr CaveWalls::Surface plates{.depth = 14, .slippery = true, .slideOut = 13, .slideDepth = 12, .slideOver = 8};
// Behind them lies armour. Corners in px of the hull, counted down from the deck.
constexpr Rect armour(float left, float top, float right, float bottom) {
    constexpr float scale = Battleship::fullScale;
    // The y is that of the lower edge, still counted downwards, and everything is doubled:
    // armour(0, 5, 54, 152) becomes x 0, y 304, width 108 and height 294.
    return {scale * left, scale * bottom, scale * (right - left), scale * (bottom - top)};
}
constexpr Rect allArmour[] = {armour(0, 5, 54, 152),      armour(57, 60, 409, 128),   armour(167, 132, 395, 138),
                              armour(248, 37, 279, 57),   armour(282, 10, 845, 57),   armour(412, 60, 845, 105),
                              armour(412, 108, 565, 122), armour(847, 37, 1170, 141), armour(873, 143, 1167, 153),
                              armour(943, 21, 1051, 35),  armour(1176, 77, 1218, 92), armour(1169, 122, 1219, 152)};

// clang-format off
constexpr BattleshipGun easyKeel[] = {
    cannon(33, -168, 180), cannon(121, -148, 180), cannon(205, -152, 180), cannon(283, -152, 180),
    cannon(362, -152, 180), thruster(449, -147).wreck(1).ready(), thruster(528, -147).wreck(2).mirror(),
    laser(611, -125, 190), laser(854, -148, 165).mirror(), cannon(935, -168, 180), cannon(1015, -168, 180),
    cannon(1095, -168, 180), cannon(1175, -168, 180),
};
constexpr BattleshipGun easyBow[] = {blaster(1165, -105).ready()};
constexpr BattleshipGun easyDeck[] = {
    cannon(1125, -23).barrels(2), attractor(994, -15), cannon(827, 7).barrels(2), cannon(762, 7),
    cannon(697, 7).barrels(2), cannon(632, 7), cannon(567, 7).barrels(2), cannon(502, 7), cannon(437, 7).barrels(2),
    cannon(372, 7), cannon(307, 7).barrels(2), blaster(83, -35).ready().upsideDown(), blaster(63, -15).ready().upsideDown(),
};

constexpr BattleshipGun normalKeel[] = {
    cannon(33, -168, 180), cannon(122, -148, 180).barrels(2), cannon(215, -152, 180), laser(282, -147, 180),
    cannon(353, -152, 180), thruster(449, -147).wreck(3).ready(), thruster(528, -147).wreck(3).mirror(),
    laser(612, -123, 190), cannon(672, -121, 180), cannon(785, -121, 180), laser(854, -151, 160),
    laser(960, -164, 180).mirror(), cannon(1060, -167, 180).barrels(2), laser(1160, -164, 180).mirror(),
};
constexpr BattleshipGun normalBow[] = {
    laser(1224, -138, 270).sweep(10).mirror(), blaster(1167, -112).upsideDown(), blaster(1167, -103).ready(),
};
constexpr BattleshipGun normalDeck[] = {
    cannon(1125, -23).barrels(2), cannon(1048, -16, 350), attractor(994, -15), cannon(939, -16, 10), cannon(827, 7),
    laser(777, 4).mirror(), cannon(727, 7), laser(677, 4).mirror(), cannon(627, 7), laser(577, 4).mirror(),
    cannon(527, 7), laser(477, 4).mirror(), cannon(427, 7), laser(377, 4).mirror(), cannon(120, -45).barrels(2),
    blaster(63, -15).ready().upsideDown(), blaster(53, -5).ready().upsideDown(),
};

constexpr BattleshipGun hardKeel[] = {
    cannon(33, -168, 180), cannon(101, -148, 180).barrels(2).shots(0.7f, 3.75f), cannon(144, -148, 180).barrels(2),
    cannon(199, -152, 180).shots(0.7f, 3.75f), cannon(230, -152, 180), laser(282, -147, 180), cannon(337, -152, 180),
    cannon(369, -152, 180).shots(0.7f, 3.75f), thruster(449, -147).wreck(3).ready(), thruster(475, -147).wreck(2),
    thruster(501, -147).wreck(1).ready(), thruster(528, -147).wreck(3).mirror(), laser(590, -127, 190),
    laser(635, -120, 190).mirror(), cannon(672, -121, 180).shots(0.7f, 3.75f), cannon(786, -121, 180),
    attractor(854, -151, 160), laser(934, -164, 180).mirror(), laser(1012, -164, 180).mirror(),
    laser(1090, -164, 180).mirror(), laser(1168, -164, 180).mirror(),
};
constexpr BattleshipGun hardBow[] = {
    laser(1224, -138, 270).mirror(), blaster(1167, -112).upsideDown(), blaster(1167, -103).ready(),
};
constexpr BattleshipGun hardDeck[] = {
    cannon(1125, -23).barrels(2).shots(0.6f, 1), cannon(1048, -16, 350).barrels(3), attractor(994, -15),
    cannon(939, -16, 10).barrels(3), cannon(865, -12, 315).barrels(3).shots(0.7f, 3.75f), cannon(827, 7),
    laser(777, 4).mirror(), cannon(727, 7), laser(677, 4).mirror(), cannon(627, 7), laser(577, 4).mirror(),
    cannon(527, 7), laser(477, 4).mirror(), cannon(427, 7), laser(377, 4).mirror(), attractor(261, -17, 40),
    cannon(120, -45).barrels(2), blaster(73, -25).ready().upsideDown(), blaster(63, -15).ready().upsideDown(),
    blaster(53, -5).ready().upsideDown(),
};
// clang-format on

// BEGINNER never meets it.
struct Armament {
    // The row a gun is listed in, not its place or angle, decides with which side it is armed. The
    // spans point into the constant tables above, so nothing is copied.
    std::span<const BattleshipGun> keel, bow, deck;
    bool hasWing;
};
// The empty first entry has empty spans and no wing; the loops of initWeapons would simply add no
// guns.
constexpr ByDifficulty<Armament> armament = {{},
                                             {easyKeel, easyBow, easyDeck, false},
                                             {normalKeel, normalBow, normalDeck, true},
                                             {hardKeel, hardBow, hardDeck, true}};

}

Battleship::Battleship(SpriteBatch& batch, int z) : walls(fullScale), nextZ(z + 1) {
    sprite = batch.addSprite({}, z);
    state = entitystates::active;
    // The order matters: the propulsion needs the stern that is found here, and setValidForImpact
    // at the end reaches into propulsion and guns, which must exist by then.
    assembleBattleship();
    initWeapons(batch);
    walls.addSurface(outlines::battleship::hull, plates);
    walls.addBlocks(allArmour);
    setValidForImpact(false);
}

void Battleship::assembleBattleship() {
    for (const HullPicture& part : hullPictures) {
        const auto picture = sprite->addSprite(part.picture);
        // Hangs each picture by its upper left corner, which is what the places in the table mean.
        picture->setAnchor({0, 1});
        picture->setPosition(part.place);
        picture->setFlipX(part.mirrored);
        if (!stern)
            stern = picture;
    }
}

// All of them are there from the beginning, and count among the stage's enemies.
void Battleship::initWeapons(SpriteBatch& batch) {
    // Takes its z first; the guns go on from where it ends, each starting at the next z that the
    // one before it reports.
    propulsion = std::make_unique<WaterMiniboss>(batch, nextZ, *stern);
    propulsion->spawn();
    nextZ = propulsion->getNextZ();
    const auto add = [&](directions side, std::span<const BattleshipGun> row) {
        for (const BattleshipGun& gun : row) {
            guns.push_back({side, BattleshipWeapon::create(batch, nextZ, *sprite, gun)});
            guns.back().weapon->spawn();
            // Set after spawning, so that a gun can't be touched before its own tick has woken it.
            guns.back().weapon->isValidForImpact(false);
            nextZ = guns.back().weapon->getNextZ();
        }
    };
    add(directions::down, armament.now().keel);
    add(directions::right, armament.now().bow);
    add(directions::up, armament.now().deck);
    cover = std::make_unique<BattleshipTunnelCover>(*sprite);
    // Stays null where the armament has no wing, so whoever uses it must ask first, as tick does.
    if (armament.now().hasWing)
        wing = std::make_unique<BattleshipTopWing>(*sprite);
    for (int i = 0; i < BattleshipCrack::windows; i++)
        cracks.push_back(std::make_unique<BattleshipCrack>(*sprite, i));
}

// What falls away is out of reach with all its wrecks.
void Battleship::setValidForImpact(bool near) {
    // Coming near switches on just the ship and its propulsion: the guns see to themselves when
    // they wake, armed and on the screen. Going away switches off every gun, awake or not, wrecks
    // included. Cover, wing and cracks need no switch, as tick leaves them out while the ship
    // can't be touched.
    isValidForImpact(near);
    propulsion->isValidForImpact(near);
    if (!near)
        for (const Gun& gun : guns)
            gun.weapon->isValidForImpact(false);
}

void Battleship::activateWeaponsBySide(directions side) {
    // This merely permits them to fight. A gun that is still off the screen wakes in the tick in
    // which it is seen.
    for (const Gun& gun : guns)
        if (gun.side == side)
            gun.weapon->arm();
}

void Battleship::deactivateWeaponsBySide(directions side) {
    // They stop fighting at once, but remain solid until they have left the screen.
    for (const Gun& gun : guns)
        if (gun.side == side)
            gun.weapon->disarm();
}

void Battleship::setEntTarget(BasicEntity* target) {
    // The ship keeps the target too, but it is the guns that aim: a cannon without one neither
    // turns nor fires.
    BasicEntity::setEntTarget(target);
    propulsion->setEntTarget(target);
    for (const Gun& gun : guns)
        gun.weapon->setEntTarget(target);
}

void Battleship::tick(float dt) {
    // Propulsion and guns tick even when the ship is out of reach, since their clocks and the
    // shots already fired have to go on.
    propulsion->tick(dt);
    for (const Gun& gun : guns)
        gun.weapon->tick(dt);
    // From here on there are just collision areas, which a ship out of reach must not enter.
    if (!isValidForImpact())
        return;
    cover->applyCollision();
    if (wing)
        wing->applyCollision();
    for (const auto& crack : cracks)
        crack->applyCollision();
    // The walls are given the sprite as it stands now, so they follow the ship on its course.
    walls.addImpactAreas(*sprite);
}
