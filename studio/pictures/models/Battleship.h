#pragma once

// The battleship of the Water world: a whale of riveted steel, five screens long, bow to the right. It is painted
// whole, 1220 x 160, exactly as far as its outline reaches, and cut into pieces by those who show it.

#include "Water.h"
#include "outline_battleship.h"

namespace battleship {
inline constexpr int hullLength = 1220, hullHeight = 160;

inline Vec3 at(float x, float y, float z = 0) { // a place on the hull, y down as in its outline
    return {x, -y, z};
}
inline Shape slab(std::vector<Vec2> outline, float z, float half, float rounding = 0.3f) {
    for (Vec2& corner : outline)
        corner.y = -corner.y;
    return plate(outline, z, half, rounding);
}
// A long one in lengths that overlap, each with few corners: that draws much faster.
inline void addLengths(Model& ship, const std::vector<Vec2>& outline, float z, float half, float rounding,
                       const Material& material) {
    constexpr float step = 122, overlap = 12;
    for (float left = 0; left < hullLength; left += step) {
        std::vector<Vec2> part = outline;
        for (auto [edge, side] : {std::pair{left - overlap, 1.0f}, {left + step + overlap, -1.0f}}) {
            std::vector<Vec2> kept;
            for (std::size_t i = 0; i < part.size(); ++i) {
                Vec2 a = part[i], b = part[(i + 1) % part.size()];
                float inA = (a.x - edge) * side, inB = (b.x - edge) * side;
                if (inA >= 0)
                    kept.push_back(a);
                if ((inA > 0 && inB < 0) || (inA < 0 && inB > 0))
                    kept.push_back({edge, mix(a.y, b.y, inA / (inA - inB))});
            }
            part = kept;
        }
        ship.add(slab(part, z, half, rounding), material);
    }
}
inline Material plates(float width, float height, int seed, float lighter = 0) {
    return painter::riveted(water::armour.tinted(0xffffff, lighter), width, height, seed);
}

// A door with its hand wheel; slots that air is drawn through, in a frame; a diving sphere in its davits.
inline Model hatch() {
    using namespace painter;
    Model door;
    door.add(box({0, 0, 0}, {7, 9, 1.5f}, 3), smooth(water::armour));
    door.add(box({0, 0, 1}, {5.4f, 7.4f, 1.5f}, 2.4f), smooth(water::armour.tinted(0xffffff, 0.12f)));
    door.add(ring({0, 0, 3}, {0, 0, 1}, 3, 0.8f), smooth(water::brass));
    door.add(box({0, 0, 3}, {3, 0.5f, 0.5f}), smooth(water::brass));
    return door;
}
inline Model grille(float wide, float high) {
    using namespace painter;
    Material slots = dull(water::armour);
    slots.relief = [](Vec3 p) { return p.y - std::floor(p.y / 4) * 4 < 2 ? -0.45f : 0.05f; };
    Model air;
    air.add(box({0, 0, 0}, {wide / 2, high / 2, 2}, 1.5f), smooth(water::armour.tinted(0xffffff, 0.08f)));
    air.add(box({0, 0, 1}, {wide / 2 - 2, high / 2 - 2, 1.5f}, 0.5f), slots);
    return air;
}
inline Model divingSphere() {
    using namespace painter;
    Model boat;
    boat.add(leftAndRight(limb({{7, -9, 0}, {8, 2, 1}, {6, 8, 2}, {1, 10, 3}}, 1.2f, 0.9f)), smooth(ramps::iron));
    boat.add(sphere({0, 0, 2}, 7), smooth(water::redLead.tinted(water::brass.step(3), 0.25f)));
    boat.add(ring({0, 0, 7}, {0, 0.1f, 1}, 4, 1.1f), smooth(water::brass));
    boat.add(sphere({0, 0, 5}, 3.6f), polished(water::petrol));
    boat.add(cylinder({0, 6, 3}, {0, 9, 3}, 1.6f), smooth(water::brass));
    return boat;
}

// Between the buttresses under the main deck, and behind them.
inline void addSuperstructure(Model& ship) {
    using namespace painter;
    Material brass = smooth(water::brass), pipe = smooth(ramps::iron);
    for (float x = 307; x < 840; x += 65)
        ship.add(slab({{x - 9, 2}, {x + 9, 2}, {x + 5, 30}, {x + 3, 58}, {x - 3, 58}, {x - 5, 30}}, 9, 3, 2),
                 plates(30, 9, 5));
    ship.add(box(at(563, 5, 9), {273, 1.6f, 3}, 1), brass);
    for (int bay = 0; bay < 8; ++bay) {
        float middle = 339.5f + static_cast<float>(bay) * 65;
        if (bay % 3 == 0)
            for (float aside : {-11.0f, 11.0f})
                ship.add(divingSphere(), moved(middle + aside, -24, 9));
        else if (bay % 3 == 1)
            ship.add(grille(34, 19), moved(middle, -20, 8));
        else
            ship.add(hatch(), moved(middle - 12, -45, 8));
        ship.add(capsule(at(middle - 25, 57, 9), at(middle + 25, 57, 9), 1.5f, 1.5f), pipe);
    }
    // The sunken deck behind it, and the long slope in front
    ship.add(box(at(171, 54, 9), {60, 1.4f, 2}, 1), brass);
    ship.add(slab({{256, 30}, {276, 13}, {288, 6}, {296, 6}, {296, 57}, {244, 57}, {244, 50}}, 8, 3, 2),
             plates(22, 13, 31));
    ship.add(grille(30, 22), moved(274, -42, 11));
    ship.add(slab({{842, 6}, {876, 33}, {908, 33}, {908, 57}, {838, 57}, {838, 6}}, 8, 3, 2), plates(38, 13, 21));
    ship.add(hatch(), moved(857, -44, 11));
    for (float x : {878.0f, 893.0f})
        ship.add(ring(at(x, 45, 11), {0, 0, 1}, 4, 1.1f), brass).add(sphere(at(x, 45, 8), 4), polished(water::petrol));
}

// Where the engines sit: a collar round each, with the pipes that feed it.
inline void addStern(Model& ship) {
    using namespace painter;
    Material iron = smooth(ramps::iron), brass = smooth(water::brass);
    ship.add(slab({{2, 4}, {52, 4}, {98, 50}, {98, 57}, {2, 57}}, 8, 3, 2), plates(34, 13, 41));
    for (Vec3 mount : {Vec3{0, 35, 19}, {0, 125, 19}, {0, 80, 27}}) {
        float half = mount.z;
        ship.add(cone(at(2, mount.y, 2), at(30, mount.y, 2), half, half * 0.7f), plates(60, 9, 17, 0.06f));
        for (float x : {16.0f, 27.0f})
            ship.add(cylinder(at(x, mount.y, 2), at(x + 2.6f, mount.y, 2), half * (x < 20 ? 0.92f : 0.8f)), brass);
        for (float pipe = -1; pipe < 2; ++pipe) {
            float y = mount.y + pipe * half * 0.42f;
            ship.add(limb({at(26, y, 14), at(46, y, 16), at(58, y + pipe * 3, 13), at(70, y + pipe * 4, 7)}, 3, 2.6f),
                     iron);
            ship.add(cylinder(at(43, y, 16), at(46, y, 16), 3.8f), brass);
        }
    }
    ship.add(grille(26, 24), moved(84, -80, 12));
    ship.add(hatch(), moved(84, -124, 9));
}

// What hangs below the keel hangs on something: the thrusters on their pylons, the hangar's door in its clamps.
inline void addMounts(Model& ship) {
    using namespace painter;
    for (float x : {449.0f, 475.0f, 501.0f, 528.0f}) {
        ship.add(slab({{x - 7, 126}, {x + 7, 126}, {x + 4, 139}, {x - 4, 139}}, 4, 4, 1), smooth(water::armour));
        ship.add(box(at(x, 131, 9), {6.5f, 1.2f, 1.5f}, 0.5f), smooth(water::brass));
    }
    for (float x : {690.0f, 727.0f, 764.0f})
        ship.add(box(at(x, 115, 4), {3, 4.5f, 4}, 1), smooth(water::armour));
}

// The hangar hangs open towards the sea: a row of lamps inside, hazard paint round its mouth.
inline void addHangar(Model& ship) {
    using namespace painter;
    static const Ramp dark{0x04060e, 0x0a1420, 0x12283a, 0x1c4050};
    Material frame = smooth(water::enamel.darker(0.8f)), inside = dull(dark);
    frame.markings = [](Vec3 p) {
        float along = p.x + p.y - std::floor((p.x + p.y) / 10) * 10;
        return along < 5 ? &water::petrol : nullptr;
    };
    inside.relief = [](Vec3 p) { return p.x - std::floor(p.x / 14) * 14 < 2 ? 0.2f : (p.y + 110) * -0.03f; };
    ship.add(box(at(727, 108, 9), {50, 6.5f, 4}, 1), frame);
    ship.add(box(at(727, 110, 12), {45, 5.5f, 2}), inside);
    for (float x = 692; x < 770; x += 14)
        ship.add(capsule(at(x - 2, 106.5f, 14), at(x + 2, 106.5f, 14), 1, 1), glowing(water::lamp, 0.8f));
}

// The bow is a whale's head: the five windows run round its brow, the slot for the guns is its mouth.
inline void addHead(Model& ship) {
    using namespace painter;
    Material brass = smooth(water::brass), tower = plates(36, 14, 6, 0.08f);
    ship.add(slab({{942, 23}, {1051, 23}, {1046, 56}, {950, 56}}, 8, 4, 3), tower);
    for (float x : {962.0f, 978.0f, 1010.0f, 1026.0f})
        ship.add(box(at(x, 37, 12), {5.5f, 2.4f, 1.5f}, 1), smooth(water::lamp, 0.3f));
    ship.add(box(at(996, 48, 12), {44, 1.2f, 1}, 1), brass);
    ship.add(slab({{1092, 32},
                   {1140, 32},
                   {1164, 33},
                   {1183, 39},
                   {1199, 48},
                   {1210, 59},
                   {1216, 71},
                   {1216, 89},
                   {1122, 89},
                   {1122, 59},
                   {1092, 56}},
                  9, 5, 4),
             tower);
    for (Vec3 window : {Vec3{1154, 41, 8}, {1170, 44, 20}, {1185, 52, 34}, {1198, 63, 50}, {1207, 76, 66}}) {
        Pose slant = turned(-window.z).then(moved(window.x, -window.y, 14));
        ship.add(posed(box({0, 0, 0}, {7, 4, 1.5f}, 1), slant), brass);
        ship.add(posed(box({0, 0, 1}, {5.6f, 2.6f, 1.5f}, 1), slant), polished(water::petrol));
    }
    ship.add(ring(at(1158, 71, 14), {0, 0, 1}, 7.4f, 1.7f), brass);
    ship.add(sphere(at(1158, 71, 11), 6.4f), glowing(water::lamp, 0.8f));
    ship.add(slab({{1146, 60}, {1172, 66}, {1171, 70}, {1146, 66}}, 18, 1.5f, 1), tower);
    for (float jaw : {1.0f, -1.0f}) {
        float lip = 104 - jaw * 15, gum = lip - jaw * 5, z = jaw > 0 ? 16.0f : 13.0f;
        ship.add(box(at(1194, lip, z - 4), {26, 2.6f, 4}, 1), dull(water::redLead));
        for (float x = 1172; x < 1214; x += 9)
            ship.add(slab({{x, gum}, {x + 8, gum}, {x + 4, lip + jaw * 3}}, z, 1.5f), dull(ramps::bone));
    }
    // The anchor in its hawse
    ship.add(ring(at(1136, 108, 11), {0, 0, 1}, 5, 1.6f), brass);
    ship.add(capsule(at(1136, 108, 13), at(1136, 131, 13), 1.6f, 2.2f), smooth(ramps::iron));
    Shape arms = leftAndRight(limb({{0, 0, 0}, {6, 3, 0}, {10, 10, 0}}, 2.2f, 1.4f));
    ship.add(posed(arms, moved(1136, -132, 13)), smooth(ramps::iron));
}

// Below the water line: fins against rolling, gills that draw in the sea, pipes that let it out again, mended wounds.
inline void addBottom(Model& ship) {
    using namespace painter;
    Material iron = smooth(ramps::iron), gill = dull(water::redLead.darker(0.5f));
    Material patch = riveted(water::redLead.tinted(water::armour.step(3), 0.3f), 19, 11, 6);
    for (Vec2 fin : {Vec2{196, 376}, {912, 1118}}) {
        float y = fin.x < 900 ? 131.0f : 143.0f;
        ship.add(slab({{fin.x, y}, {fin.y, y}, {fin.y - 14, y + 5}, {fin.x + 14, y + 5}}, 12, 3, 1),
                 smooth(water::redLead));
    }
    for (Vec3 wound : {Vec3{236, 117, 18}, {470, 113, 15}, {956, 124, 17}, {1062, 119, 13}})
        ship.add(box(at(wound.x, wound.y, 10), {wound.z, wound.z * 0.5f, 2}, 1.5f), patch);
    for (float x = 862; x < 902; x += 10)
        ship.add(slab({{x, 112}, {x + 4, 111}, {x + 10, 134}, {x + 6, 136}}, 11, 1, 1), gill);
    for (Vec3 mouth :
         {Vec3{125, 122, 0}, {150, 122, 0}, {318, 116, 0}, {398, 116, 0}, {530, 112, 0}, {622, 108, 0}, {1012, 124, 0}})
        ship.add(ring(at(mouth.x, mouth.y, 11), {0, 0, 1}, 3.6f, 1.2f), iron)
            .add(sphere(at(mouth.x, mouth.y, 8), 3.6f), dull(water::petrol.darker(0.5f)));
}

// The belt of thick armour, with shutters before its gun ports. They lie so that its half may be mirrored.
inline void addBelt(Model& ship) {
    using namespace painter;
    ship.add(box(at(586, 80, 8), {586, 17.5f, 5}, 3), plates(58, 17, 9));
    for (float x = 142.5f; x < 600; x += 85) {
        ship.add(box(at(x, 79, 13), {13, 8.5f, 1.5f}, 1.5f), smooth(water::armour));
        ship.add(box(at(x, 79, 14), {11, 6.5f, 1.5f}, 1), plates(40, 30, 2, 0.1f));
        for (float aside : {-7.0f, 7.0f})
            ship.add(box(at(x + aside, 71.5f, 15), {1.6f, 3, 1}, 0.5f), smooth(water::brass));
        ship.add(capsule(at(x - 4, 83, 16), at(x + 4, 83, 16), 0.9f, 0.9f), smooth(ramps::iron));
    }
}

inline Model model() {
    using namespace painter;
    std::vector<Vec2> outline;
    for (const outlines::Corner& corner : outlines::battleship::hull)
        outline.push_back({corner.column, corner.row});
    Material side = plates(74, 15, 3);
    side.markings = [](Vec3 p) -> const Ramp* { // portholes, some with a lamp behind them
        int column = cellOf(p.x / 9), row = p.y < -51 ? 2 : p.y < -30 ? 1 : 0;
        float x = p.x - static_cast<float>(column) * 9, y = -p.y - (row == 2 ? 53.0f : row == 1 ? 37.0f : 14.0f);
        bool window = x > 3 && x < 5.2f && y > 0 && y < 2.2f && chance(column, row, 8) > 0.3f && column % 7 > 1;
        return !window || p.x > 1120 ? nullptr : chance(column, row, 9) > 0.45f ? &water::lamp : &water::petrol;
    };
    Model ship;
    addLengths(ship, outline, 0, 8, 3, side);
    // The bottom, painted red against the weed, which hangs from the water line all the same
    Material bottom = riveted(water::redLead, 120, 8, 12, 0.5f);
    bottom.relief = [plates = bottom.relief](Vec3 p) {
        return plates(p) + 0.12f + (p.y + 104) * 0.006f - ramped(1175, 1222, p.x) * 0.2f;
    };
    bottom.markings = [](Vec3 p) {
        float hangs = std::max(clouds(p.x / 9 + 9, 3, 3, 4) - 0.42f, 0.0f) * 34 + noise(p.x / 1.6f + 50, 1, 5) * 5;
        return -p.y < 104 + hangs ? &water::weed : nullptr;
    };
    std::erase_if(outline, [](Vec2 corner) { return corner.y < 100; });
    outline.insert(outline.begin(), {{0, 101}, {1170, 101}});
    addLengths(ship, outline, 2, 9, 5, bottom);
    addBottom(ship);
    addBelt(ship);
    addSuperstructure(ship);
    addStern(ship);
    addHangar(ship);
    addMounts(ship);
    addHead(ship);
    return ship;
}

inline Canvas paint() {
    Canvas canvas(hullLength, hullHeight);
    painter::draw(canvas, model(), {.origin = {0, 0}});
    canvas.copy(canvas.cut(100, 60, 510, 40).mirrored(), 610, 60); // one half of the belt is the other one, mirrored
    return canvas;
}
}
