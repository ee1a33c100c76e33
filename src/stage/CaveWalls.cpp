#include "CaveWalls.h"

#include "CollisionControl.h"

#include <algorithm>
#include <cmath>

namespace {

// Towards the rock, by outlines::RockSide.
constexpr Vec2 intoRock[] = {{0, 0}, {0, 1}, {1, 1}, {1, 0}, {1, -1}, {0, -1}, {-1, -1}, {-1, 0}, {-1, 1}};

bool nearPlayField(Vec2 from, Vec2 to, float margin) {
    return touchesPlayField((from + to) / 2,
                            {std::abs(to.x - from.x) + 2 * margin, std::abs(to.y - from.y) + 2 * margin});
}

}

CaveWalls::CaveWalls(float tileSize) : tileSize(tileSize) {
    ceiling.setPower(shiphit::slideUnderWall);
    floor.setPower(shiphit::slideOverWall);
    for (CollidableWall* wall : {&rock, &ceiling, &floor})
        wall->isValidForImpact(true);
}

void CaveWalls::addSurface(std::span<const outlines::Corner> chain, const Surface& surface) {
    const auto place = [this](const outlines::Corner& corner) { return Vec2{corner.column, -corner.row} * tileSize; };
    for (std::size_t i = 1; i < chain.size(); i++)
        if (chain[i].rock != outlines::noRock)
            lines.push_back({place(chain[i - 1]), place(chain[i]), chain[i].rock, surface});
}

void CaveWalls::addBlocks(std::span<const Rect> more) {
    blocks.insert(blocks.end(), more.begin(), more.end());
}

void CaveWalls::addImpactAreas(const Node& cave) {
    const Vec2 origin = CollidableArea::getCollisionPosition(cave);
    for (const Line& line : lines) {
        const float reach = std::max(line.surface.depth * float(line.surface.copies), line.surface.slideOver);
        if (nearPlayField(origin + line.from, origin + line.to, reach))
            addImpactArea(line, origin);
    }
    for (const Rect& block : blocks) {
        const Vec2 corner = origin + Vec2{block.x, -block.y}, other = corner + Vec2{block.width, block.height};
        if (nearPlayField(corner, other, 0))
            addSolid(corner, other);
    }
}

void CaveWalls::addSolid(Vec2 corner, Vec2 other) {
    rock.addImpactBox((corner + other) / 2, {std::abs(other.x - corner.x), std::abs(other.y - corner.y)},
                      collidableareatypes::background);
}

void CaveWalls::addImpactArea(const Line& line, Vec2 origin) {
    const Surface& surface = line.surface;
    const Vec2 from = origin + line.from, to = origin + line.to, deeper = intoRock[line.rock] * surface.depth;
    const bool level = std::abs(to.y - from.y) < 1, upright = std::abs(to.x - from.x) < 1;
    if (level && surface.slippery) {
        // The ship slides where the area begins: its edge in the open.
        const bool above = line.rock == outlines::above;
        const float out = above ? -surface.slideOut : surface.slideOut;
        const float height = surface.slideOut + surface.slideDepth;
        const float over = std::copysign(surface.slideOver, to.x - from.x);
        CollisionControl::getInstance()->addImpactArea(
            {from.x - over, from.y + out, to.x - from.x + 2 * over, above ? height : -height}, impactarea::rectangle,
            above ? &ceiling : &floor, collidableareatypes::slidingWall);
        return;
    }
    rock.addImpactLine(from, to, collidableareatypes::background);
    if (level || upright)
        addSolid(from, to + deeper * float(surface.copies));
    else
        for (int i = 1; i <= surface.copies; i++)
            rock.addImpactLine(from + deeper * float(i), to + deeper * float(i), collidableareatypes::background);
}
