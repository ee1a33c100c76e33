#include "PlayerStraightShot.h"

#include "sheet_main.h"

#include <span>

namespace {

constexpr int numberOfShots = 10, firstZ = 101;
constexpr std::span<const Rect> pictures[] = {
    {&sheets::main::shotStraight1, 1}, sheets::main::shotStraight2, sheets::main::shotStraight3};

}

PlayerStraightShot::PlayerStraightShot(SpriteBatch& batch) {
    config(batch, pictures[0].front(), numberOfShots, firstZ);
    undoStretch();
    for (int i = 0; i < numberOfShots; ++i)
        getShotUnit(i).setNormalizedDirection({1, 0});
    setLevel(1);
}

void PlayerStraightShot::levelChanged() {
    applyStats({{0.2f, 0.2f, 3}, {0.15f, 0.15f, 4}, {0.15f, 0.1f, 5}});

    // Shots in flight would change their picture on the way.
    killShotsOnscreen();
    const std::span<const Rect> frames = pictures[getLevel() - 1];
    for (int i = 0; i < numberOfShots; ++i) {
        getShotUnit(i).removeShotFrames();
        getShotUnit(i).setNewFirstShotFrame(frames.front());
    }
    for (const Rect frame : frames.subspan(1))
        insertShotAnimationFrame(frame);
}

bool PlayerStraightShot::fire(Vec2 start) {
    return fireUnit(start);
}
