#include "PlayerSpyralShot.h"

#include "sheet_main.h"

namespace {

constexpr int mostWays = 4, unitsPerWay = 12, firstZ = 171;
constexpr float armLength = 10;
constexpr float secondsPerTurn[] = {2.5f, 2, 2}; // by level
constexpr float secondsPerTurnBack = 1.5f;

}

PlayerSpyralShot::PlayerSpyralShot(SpriteBatch& batch)
    : cannon(std::make_shared<Sprite>(batch.texture(), sheets::main::spiralCannon[0])) {
    cannon->setVisible(false);
    config(batch, sheets::main::shotSpiral[0], mostWays * unitsPerWay, firstZ);
    undoStretch();
    insertShotAnimationFrame(sheets::main::shotSpiral[1]);
    setLevel(1);
}

void PlayerSpyralShot::levelChanged() {
    applyStats({{0.08f, 0.2f, 2}, {0.08f, 0.2f, 2}, {0.08f, 0.2f, 2}});
    cannon->setTextureRect(sheets::main::spiralCannon[getLevel() - 1]);
}

bool PlayerSpyralShot::fire(Vec2 start) {
    for (int way = 0; way < ways(); ++way) {
        StraightShotUnit* unit = freeUnit(way * unitsPerWay, unitsPerWay);
        if (!unit)
            continue;
        const float degrees = -cannon->rotation() - static_cast<float>(way) * 360 / static_cast<float>(ways());
        const Vec2 arm = unitVector(degrees);
        unit->setNormalizedDirection(arm);
        unit->fire(start + arm * armLength);
    }
    justFired();
    return true;
}

void PlayerSpyralShot::tick(float dt) {
    tickUnits(dt, ways() * unitsPerWay);
}

void PlayerSpyralShot::activateCannonRotation() {
    movement = Movement::turning;
    cannon->stopAllActions();
    turnOnce();
}

void PlayerSpyralShot::turnOnce() {
    cannon->run(action::sequence({action::rotateBy(secondsPerTurn[getLevel() - 1], -360), action::call(*this, [this] {
                                      if (movement == Movement::turning)
                                          turnOnce();
                                  })}));
}

void PlayerSpyralShot::deactivateCannonRotation() {
    movement = Movement::turningBack;
    const float turned = std::fmod(cannon->rotation(), 360.0f); // 0 to -360
    cannon->stopAllActions();
    cannon->run(action::sequence({action::rotateBy(-turned / 360 * secondsPerTurnBack, -turned),
                                  action::call(*this, [this] { movement = Movement::still; })}));
}
