#pragma once

// A cave that winds through a frozen sea of metal: to the right and down, now and then back or up. Level ground carries
// the ship, slopes kill, and near the end there are zones of deadly cold.

#include "CaveWalls.h"
#include "PlanetWarning.h"
#include "ScrollingTilemap.h"
#include "StageSection.h"

class PlanetD_MetallicSea : public StageSection {
public:
    // Places in the cave count in tiles from its top left corner.
    static constexpr Vec2 at(float column, float row) { return {32 * column, -32 * row}; }

    PlanetD_MetallicSea();

    void initEnemies() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { rising, brightening, waiting, winding, left };

    std::shared_ptr<SpriteBatch> addToCave(const std::string& file, int z);
    void addSpikes(SpriteBatch& batch);
    void placeHazards();
    int currentMove() const;
    void flicker(float dt);

    std::shared_ptr<ScrollingTilemap> farDepth, nearDepth; // behind the rock
    std::shared_ptr<Node> cave;                            // what winds past the ship, with all that lives in it
    std::shared_ptr<SpriteBatch> hazards, currents;
    CaveWalls walls;
    ActionRun journey;
    PlanetWarning warning;
    float flickerClock = 0;
};
