#include "PlanetB_OpposingWinds_CloudGroup.h"

#include "CollidableArea.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_planet_ab.h"

namespace {

using namespace sheets::planet_ab;

// Where a row lies in the wall when all are folded together, and how far it is from there before and after.
// In view, neighbours overlap as deep as their edges billow: no sky shows between them.
constexpr struct {
    float scaleX, scaleY, folded, spread;
} rowTable[] = {{1, 1, 15, 15}, {1, 1, 18, 31}, {1, 1, 20, 56}, {1, 1.5f, 30, 106}, {1.5f, 1.5f, 29.5f, 187.5f}};
constexpr float nearerIsFaster = 0.8f;

constexpr float bottom = -320, way = 280, riseSeconds = 7;
constexpr float stillSeconds = 1; // at both ends of the rise the rows keep their distances
constexpr float endingShare = 2 / 3.0f;
constexpr float curtainTop = 40; // the foreground counts from the top of the play field

constexpr int curtainPieces = 20;
// Pale and short: what strobes over the whole width can do harm.
constexpr float rowSeconds = 1.2f, flashSeconds = 0.4f, flickerSeconds = 0.1f;
constexpr Color lightning{215, 165, 255};

Action unfolding(float spread) {
    using namespace action;
    return sequence({delay(stillSeconds), moveBy(riseSeconds - 2 * stillSeconds, {0, 2 * spread})});
}

}

PlanetB_OpposingWinds_CloudGroup::PlanetB_OpposingWinds_CloudGroup(SpriteBatch& back, SpriteBatch& front, float seconds,
                                                                   ScrollDirection wind, int z)
    : clouds(back.addSprite({}, z)),
      curtain(front.addSprite({}, z)) {
    for (const auto& look : rowTable) {
        const int i = int(rows.size());
        rows.push_back(clouds->addSprite({}, i));
        stripes.push_back(ScrollingStripe::create(back, cloudWallRow[i]));
        stripes.back()->setScale(look.scaleX, look.scaleY);
        stripes.back()->scroll(seconds, wind);
        stripes.back()->addInParent(*rows.back(), 0);
        seconds *= nearerIsFaster;
    }
    for (int i = 0; i < curtainPieces; i++) {
        auto piece = curtain->addSprite(windCurtain, i);
        piece->setAnchor({0, 1});
        piece->setPosition(windCurtain.width * float(i), 0);
    }
    setVisible(false);
}

void PlanetB_OpposingWinds_CloudGroup::setVisible(bool visible) {
    clouds->setVisible(visible);
    curtain->setVisible(visible);
}

void PlanetB_OpposingWinds_CloudGroup::startMovement() {
    const Action rising = action::moveBy(riseSeconds, {0, way});
    clouds->setPosition(0, bottom);
    rise = clouds->run(rising);
    float y = 0;
    for (std::size_t i = 0; i < rows.size(); i++) {
        y = rowTable[i].folded - rowTable[i].spread;
        rows[i]->setPosition(0, y);
        rows[i]->run(unfolding(rowTable[i].spread));
    }
    // The curtain goes with the nearest row.
    curtain->setPosition(0, bottom + curtainTop + y);
    curtain->run(rising);
    curtain->run(unfolding(rowTable[rows.size() - 1].spread));
    setVisible(true);
    rowClock = rowSeconds;
}

bool PlanetB_OpposingWinds_CloudGroup::movementIsEnding() const {
    return rise.elapsed() > endingShare * riseSeconds;
}

Rect PlanetB_OpposingWinds_CloudGroup::getWindRect() const {
    if (!curtain->visible())
        return {};
    const Vec2 corner = CollidableArea::getCollisionPosition(*curtain);
    return {corner.x, corner.y, windCurtain.width * curtainPieces, -windCurtain.height};
}

void PlanetB_OpposingWinds_CloudGroup::tick(float dt) {
    if (rise.done())
        setVisible(false);
    if (stepIsOver(rowClock, dt, rowSeconds)) {
        setLit(false);
        flashingRow = randomBelow(std::uint32_t(rows.size()));
        flickerClock = 0;
        setLit(randomBelow(2) != 0);
    } else if (stepIsOver(flickerClock, dt, flickerSeconds)) {
        setLit(!lit && rowClock < flashSeconds);
    }
}

void PlanetB_OpposingWinds_CloudGroup::setLit(bool on) {
    lit = on;
    const Color color = on ? lightning : colors::white;
    stripes[flashingRow]->setColor(color);
    if (flashingRow + 1 == rows.size())
        for (const auto& piece : curtain->children())
            piece->setColor(color);
}
