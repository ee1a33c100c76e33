/*
 * Turns the train into impact boxes on two walls: a plain background one that blocks the ship and
 * a roof on which it slides. The closed train puts one box on either wall. The open train gets
 * only a stepped floor, and its ceiling is added by a separate call because the caller has to say
 * how high it hangs.
 */
#include "Metropolis_Train_Collidables.h"

namespace {

constexpr Rect body{50, 0, 2448, 248.4f};
constexpr float roofLength = 2498, roofHeight = 276;
constexpr float slideOut = 10, slideDepth = 15; // of the ship's middle above the roof, and how deep it is caught

constexpr float carsLength = 2239, frontLength = 316;
constexpr float floorHeight = 22.5f, frontFloorHeight = 15;
constexpr Rect raisedFloor{365.6f, 0, 516.8f, 45};
constexpr float ceilingHeight = 22.5f, thickCeilingHeight = 37.5f;
constexpr float thickCeiling = 397.9f, thickCeilingLength = 452.2f;
constexpr float carLength = 646;
constexpr int cars = 3;

}

Metropolis_Train_Collidables::Metropolis_Train_Collidables() {
    roof.setPower(shiphit::slideOverWall);
    walls.isValidForImpact(true);
    roof.isValidForImpact(true);
}

void Metropolis_Train_Collidables::addClosedTrain(const Node& train) {
    walls.addImpactBox(train, body, collidableareatypes::background);
    // The strip reaches from 261 to 286, that is 15 below the roof line and 10 above it, and so
    // lies clear of the body, which ends at 248.4.
    roof.addImpactBox(train, {0, roofHeight - slideDepth, roofLength, slideDepth + slideOut},
                      collidableareatypes::slidingWall);
}

void Metropolis_Train_Collidables::addOpenTrain(const Node& train) {
    const auto add = [&](Rect box) { walls.addImpactBox(train, box, collidableareatypes::background); };
    add({0, 0, carsLength, floorHeight});
    add({carsLength, 0, frontLength, frontFloorHeight});
    // The raised parts begin at 365.6, 1011.6 and 1657.6; the last ends at 2174.4, still within
    // the 2239 of the cars.
    for (int i = 0; i < cars; i++)
        add({raisedFloor.x + carLength * float(i), 0, raisedFloor.width, raisedFloor.height});
}

void Metropolis_Train_Collidables::addCeiling(const Node& train, float top) {
    const auto add = [&](float x, float width, float height) {
        // Boxes hang down from top, so a thick part overlaps the thin ceiling and sticks out 15
        // below it.
        walls.addImpactBox(train, {x, top - height, width, height}, collidableareatypes::background);
    };
    add(0, carsLength, ceilingHeight);
    for (int i = 0; i < cars; i++)
        add(thickCeiling + carLength * float(i), thickCeilingLength, thickCeilingHeight);
}
