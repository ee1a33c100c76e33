/*
 * Fills the cave with its enemies, items and flood from tables, one table for each kind. A row
 * carries a mask of difficulties and a place in tiles; initEnemies() picks the rows that fit the
 * current difficulty and turns each into an object in the cave's coordinates. Movers also get
 * their legs and are scheduled at once, while the miniboss is only prepared and waits for fight().
 * Pointers to the flood, the miniboss and the tunnel's stones are kept for updateSection().
 */
#include "ByDifficulty.h"
#include "FireBC2D2_FireCave.h"
#include "FireCaveGeyser.h"
#include "FireMiniboss.h"
#include "LavaTunnelFlood.h"
#include "LavaTunnelPerfurator.h"
#include "LavaTunnelStone.h"

// Who stands where in the cave. Places count in tiles; a row holds on the difficulties that its first column names.

namespace {

// One bit for each difficulty, so that a row can name several. On hard (4) a row with easy | hard
// (5) is taken, as 5 & 4 is 4, and one with notHard (3) is passed over, as 3 & 4 is 0.
enum Level { easy = 1, normal = 2, hard = 4, notHard = easy | normal, notEasy = normal | hard, all = 7 };
// The first entry has no bit, so on that difficulty no row fits, not even one marked `all`. The
// flood and the miniboss come from no table and are made all the same.
constexpr ByDifficulty<int> levels = {0, easy, normal, hard};

using enum FireCaveCannon::Barrel;
constexpr float ceiling = 180; // how a cannon is mounted; floor is 0, other angles lean

// The level is an int because joining two enumerators with | gives an int, which doesn't turn back
// into a Level by itself. The same goes for the other tables.
struct CannonPlace {
    int level;
    Vec2 place;
    float rotation;
    FireCaveCannon::Barrel barrel;
    // Zero keeps the shots that placeCannon() has set up; a value above zero replaces them, with
    // tunnelShotSpeed.
    float interval = 0; // in the tunnel they have one of their own
};
constexpr float tunnelShotSpeed = 0.9f;

// The angle is the direction of the spout, 90 degrees ahead of a cannon's rotation on the same
// ground. At column 24.8 the cannon leans by -15 and the geyser has 75; on a level floor they have
// 0 and 90.
struct GeyserPlace {
    int level;
    Vec2 place;
    float angle, spoutSeconds, waitSeconds;
};

using Interval = Enemy_StaticBasic::AttackInterval;
// The foot counts in tiles but the height in pixels. An initializer_list only refers to its
// values, which live as long as the table; a row built as a temporary must not hand its list on.
struct PillarPlace {
    int level;
    Vec2 foot;
    float height;
    std::initializer_list<Interval> intervals;
};
struct DrillPlace {
    int level;
    Vec2 from, to;
    Interval interval;
};

// The place counts in tiles, the legs in pixels relative to where the last one ended: move(0,
// -128) leads four tiles down.
struct Mover {
    int level;
    Vec2 place;
    std::initializer_list<Leg> legs;
};
constexpr Leg drill = LavaTunnelPerfurator::drill;

// clang-format off
constexpr CannonPlace cannons[] = {
    // The entrance.
    {easy | hard, {4.5f, 6.8f}, 0, single},
    {normal, {4.5f, 2.2f}, ceiling, single},
    {hard, {7.5f, 2.2f}, ceiling, single},
    {easy, {11.5f, 2.2f}, ceiling, single},
    {normal, {11.5f, 6.8f}, 0, single},
    {hard, {15.5f, 2.2f}, ceiling, single},
    {easy | hard, {18.5f, 6.8f}, 0, single},
    {normal, {18.5f, 2.2f}, ceiling, single},
    // On the way down.
    {hard, {24.8f, 7.8f}, -15, twin},
    {hard, {37, 10.8f}, -30, twin},
    {notHard, {42.6f, 14.15f}, -45, single},
    {hard, {42.6f, 14.15f}, -45, twin},
    {notHard, {107.5f, 24.8f}, 0, single},
    {hard, {107.5f, 24.8f}, 0, twin},
    {easy, {111.5f, 24.8f}, 0, single},
    {notEasy, {111.5f, 24.8f}, 0, twin},
    {hard, {120.6f, 26.5f}, -35, single},
    // The way up.
    {notHard, {150.5f, 20.2f}, 45, single},
    {hard, {150.5f, 20.2f}, 45, twin},
    {notHard, {156.5f, 17.2f}, 20, single},
    {hard, {156.5f, 17.2f}, 20, twin},
    // Before the tunnel, and in it.
    {all, {169.5f, 44.8f}, 0, single},
    {all, {174.5f, 44.8f}, 0, single},
    {easy, {179.5f, 40.2f}, ceiling, single},
    {notEasy, {179.5f, 40.2f}, ceiling, twin},
    {all, {220.5f, 44}, 0, single, 4},
    {all, {225.5f, 44}, 0, single, 5.5f},
    {all, {234.5f, 44}, 0, single, 4},
    {all, {241.5f, 44}, 0, single, 5.5f},
};

// To be read along with the cannons: on the way down hard has cannons near columns 24.8, 37 and
// 120.5, where the other difficulties have geysers. In the shaft easy and notEasy share no spot,
// so a change to one leaves the other as it is.
constexpr GeyserPlace geysers[] = {
    {hard, {11.5f, 7.25f}, 90, 1, 0.25f},
    {easy, {24.8f, 8.2f}, 75, 1, 0.5f},
    {normal, {24.8f, 8.2f}, 75, 1, 0.25f},
    {easy, {37.5f, 11.5f}, 60, 1, 0.5f},
    {normal, {37.5f, 11.5f}, 60, 1, 0.25f},
    {easy, {120.5f, 27}, 60, 1, 0.5f},
    {normal, {120.5f, 27}, 60, 1, 0.25f},
    // The way up.
    {easy, {162.5f, 16.5f}, 120, 1, 0.5f},
    {notEasy, {162.5f, 16.5f}, 120, 1, 0.25f},
    // The shaft.
    {easy, {436.4f, 36.4f}, 315, 1, 1.5f},
    {easy, {447.4f, 32.4f}, 315, 0.5f, 2},
    {easy, {449.8f, 26.5f}, 0, 0.5f, 2},
    {easy, {456.2f, 23.5f}, 180, 0.5f, 2},
    {easy, {451.4f, 17.4f}, 315, 0.5f, 2},
    {easy, {463.6f, 18.6f}, 135, 0.5f, 2},
    {easy, {466.4f, 10.4f}, 315, 0.5f, 2},
    {easy, {475.6f, 8.6f}, 135, 1, 0.5f},
    {notEasy, {434.2f, 37.2f}, 315, 1, 1.5f},
    {notEasy, {439.5f, 35.8f}, 270, 0.5f, 2},
    {notEasy, {446.5f, 32.8f}, 270, 0.5f, 2},
    {notEasy, {448.4f, 30.4f}, 315, 0.5f, 2},
    {notEasy, {449.8f, 21.5f}, 0, 0.5f, 2},
    {notEasy, {461.4f, 13.4f}, 315, 0.5f, 2},
    {notEasy, {474.5f, 2.8f}, 270, 0.5f, 2},
    {notEasy, {491.5f, 1.8f}, 270, 0.5f, 2},
    {hard, {452.6f, 37.6f}, 135, 1, 0.5f},
    {notEasy, {456.2f, 25.5f}, 180, 1, 0.5f},
    {notEasy, {457.6f, 20.6f}, 135, 1, 0.5f},
    {notEasy, {472.6f, 14.6f}, 135, 1, 0.5f},
    {notEasy, {481.5f, 7.2f}, 90, 1, 0.5f},
    {notEasy, {496.5f, 6.2f}, 90, 1, 0.5f},
};

// The rows for one spot split the difficulties between them, such as 3 and 4 for column 82.5. If
// their masks overlapped, two pillars would stand on the same foot.
constexpr PillarPlace pillars[] = {
    {notHard, {82.5f, 22}, 220, {fromTo(200, 230)}},
    {hard, {82.5f, 22}, 220, {fromTo(300, 400), fromTo(30, 130)}},
    {easy, {94.5f, 22}, 220, {fromTo(300, 450)}},
    {notEasy, {94.5f, 22}, 220, {fromTo(400, 450), fromTo(20, 120)}},
    {easy, {176.5f, 16}, 180, {fromTo(300, 350)}},
    {notEasy, {176.5f, 16}, 180, {fromTo(200, 400)}},
};

// Where easy and notEasy share a passage, the drills cross it in opposite directions: at columns
// 58.5 to 61.5 one comes down from row 13.25 to 17.25, the other rises from 19.25 to 15.25.
constexpr DrillPlace drills[] = {
    {easy, {61.5f, 13.25f}, {58.5f, 17.25f}, fromTo(0, 450)},
    {notEasy, {58.5f, 19.25f}, {61.5f, 15.25f}, fromTo(0, 350)},
    // The way down, and the end of the shaft.
    {all, {152.5f, 26.75f}, {149.5f, 30.9f}, fromTo(0, 450)},
    {easy, {165.5f, 35}, {161.5f, 39.5f}, fromTo(10, 440)},
    {notEasy, {161.5f, 41.5f}, {165.5f, 37}, fromTo(10, 440)},
    {easy, {490.5f, 6.2f}, {490.5f, 3.4f}, fromTo(0, 350)},
    {easy, {496.5f, 1.8f}, {496.5f, 4.6f}, fromTo(0, 450)},
    {notEasy, {466.5f, 8.8f}, {474.5f, 8.8f}, fromTo(0, 150)},
};

// The legs of each stone add up to zero, so it ends where it began: -40, +80 and -40 swing it 40
// pixels to either side of its place.
constexpr Mover stones[] = {
    {hard, {65.5f, 18}, {move(0, -40), move(0, 80).pace(1, 0.5f), move(0, -40)}},
    {easy, {67.5f, 18}, {move(0, -40), move(0, 80), move(0, -40)}},
    {notEasy, {67.5f, 18}, {move(0, -40), move(0, 80).pace(1, 0.5f), move(0, -40)}},
    {easy, {156.5f, 33}, {move(0, 90).pace(1.2f), move(0, -180).pace(1.2f), move(0, 90).pace(1.2f)}},
    {notEasy, {156.5f, 33}, {move(0, 90).pace(1, 1.2f), move(0, -180).pace(1, 0.6f), move(0, 90).pace(1, 1.2f)}},
};

// Those that the flood reaches.
constexpr Mover stonesInTunnel[] = {
    {all, {189.5f, 40.5f}, {move(0, -128), move(0, 128)}},
    {all, {196.5f, 40.5f}, {move(0, -128), move(0, 128)}},
    {all, {203.5f, 40.5f}, {move(0, -128), move(0, 128)}},
    {all, {210.5f, 40.5f}, {move(0, -128), move(0, 128)}},
    {all, {230.5f, 41}, {move(0, -96), move(0, 96)}},
    {all, {250.5f, 41.5f}, {curve(0, -64).bulge(-30), curve(0, 64).bulge(30)}},
    {all, {261.5f, 41.5f}, {curve(0, -64).bulge(30), curve(0, 64).bulge(-30)}},
    {all, {272.5f, 41.5f}, {curve(0, -64).bulge(-30), curve(0, 64).bulge(30)}},
    {all, {283.5f, 41.5f}, {curve(0, -64).bulge(30), curve(0, 64).bulge(-30)}},
    {hard, {346, 41.5f}, {move(-540, 0).pace(0.6f, 1)}},
    {all, {359.5f, 40.5f}, {move(0, -128).pace(1, 2), move(0, 128).pace(1, 2)}},
    {hard, {371.5f, 40.5f}, {move(0, -128).pace(1, 2), move(0, 128).pace(1, 2)}},
    {hard, {383.5f, 40.5f}, {move(0, -128).pace(1, 2), move(0, 128).pace(1, 2)}},
    {all, {395.5f, 40.5f}, {move(0, -128).pace(1, 2), move(0, 128).pace(1, 2)}},
};

// Positive x leads deeper into the cave, the way the ship is going. The first easy row adds up to
// -100 + 400 + 400 + 300 + 400 - 300 = 1100 pixels, so it stays ahead for a while instead of being
// passed at once.
constexpr Mover perfurators[] = {
    {easy, {295, 40}, {move(-100, 0).pace(1.2f, 1), move(400, 0), pause(1), drill, move(400, 0), pause(0.5f), drill,
        move(300, 0).pace(0.8f, 1), curve(400, 0).bulge(-50), drill, move(-300, 0)}},
    {notEasy, {295, 40}, {move(-100, 0).pace(1.5f, 1), move(450, 0).pace(0.8f, 1), pause(0.5f), drill,
        move(500, 0).pace(0.75f, 1), pause(0.5f), drill, move(300, 0).pace(0.8f, 1),
        curve(400, 0).bulge(-50).pace(0.8f, 1), drill, move(-400, 0)}},
    {easy, {371, 40}, {move(-100, 0).pace(1.2f, 1), move(400, 0), pause(0.5f), drill, move(100, 0).pace(0.8f, 1),
        curve(350, 0).bulge(-50).pace(1, 0.75f), drill, curve(350, 0).bulge(-50).pace(1, 0.75f), drill, move(-400, 0)}},
    {notEasy, {371, 40}, {move(-100, 0).pace(1.2f, 1), move(400, 0), pause(0.5f), drill, move(100, 0).pace(0.8f, 1),
        curve(350, 0).bulge(-50).pace(0.8f, 0.75f), drill, curve(600, 0).bulge(-50).pace(0.75f), drill, move(-400, 0)}},
};

// They come towards the ship.
constexpr Mover powerUps[] = {
    {easy, {101.5f, 17.5f}, {move(-540, 0)}},
    {normal, {104.75f, 17.75f}, {move(-540, 0)}},
    {hard, {105, 17.75f}, {move(-540, 0).pace(0.8f, 1)}},
};
constexpr Mover extraShips[] = {{all, {358.5f, 41}, {move(-540, 0)}}};
// clang-format on

constexpr float lavaFlow = 160, floodHeight = 70;
constexpr Vec2 floodBegin{303, 45}, floodEnd{441.8f, 45}; // where its surface meets the rock

}

void FireBC2D2_FireCave::initEnemies() {
    // Calls `put` for every row that holds on this difficulty.
    const auto each = [level = levels.now()](const auto& table, const auto& put) {
        // Needs nothing of a row but its `level`, so tables of different types can share it.
        for (const auto& row : table)
            if (row.level & level)
                put(row);
    };
    // Place and legs come first and the state last, so that an enemy is complete by the time it is
    // scheduled.
    const auto send = [](Enemy_Basic& enemy, const Mover& row) {
        enemy.setStartPosition(positionInCave(row.place));
        for (const Leg& leg : row.legs)
            enemy.insertLeg(leg);
        enemy.setState(entitystates::scheduled);
    };

    each(cannons, [&](const CannonPlace& row) {
        FireCaveCannon& cannon = placeCannon(row.place, row.rotation, row.barrel);
        if (row.interval > 0)
            cannon.resetShots(tunnelShotSpeed, row.interval);
    });
    each(geysers, [&](const GeyserPlace& row) {
        auto& geyser = place<FireCaveGeyser>(*enemies);
        geyser.setPosition(positionInCave(row.place));
        geyser.config(row.angle, row.spoutSeconds, row.waitSeconds);
    });
    each(pillars, [&](const PillarPlace& row) { placePillar(row.foot, row.height, row.intervals); });
    each(drills, [&](const DrillPlace& row) { placeDrill(row.from, row.to, row.interval); });
    each(stones, [&](const Mover& row) { send(place<LavaTunnelStone>(*enemies), row); });
    // These stones are kept apart from the others because updateSection() tells them the height of
    // the lava.
    each(stonesInTunnel, [&](const Mover& row) {
        tunnelStones.push_back(&place<LavaTunnelStone>(*enemies));
        send(*tunnelStones.back(), row);
    });
    each(perfurators, [&](const Mover& row) {
        auto& perfurator = place<LavaTunnelPerfurator>(*enemies);
        perfurator.setLavaFlowHeight(lavaFlow);
        send(perfurator, row);
    });
    each(powerUps, [&](const Mover& row) { send(makeCaveCarrier(_typeItem::powerUp), row); });
    each(extraShips, [&](const Mover& row) { send(makeCaveCarrier(_typeItem::extraShip), row); });

    flood = &place<LavaTunnelFlood>(*enemies);
    flood->setMaxHeight(floodHeight);
    // The surface is level, so of its far end only x is passed on.
    flood->setExtremities(positionInCave(floodBegin), positionInCave(floodEnd).x);

    // Neither placed nor scheduled here: where it starts depends on how far the cave has scrolled,
    // so fight() sets that just before spawning it. The legs swing it 80 pixels up and down around
    // that height.
    miniboss = &make<FireMiniboss>(*enemies);
    for (const Leg& leg : {move(0, 80), move(0, -160), move(0, 80)})
        miniboss->insertLeg(leg);
}
