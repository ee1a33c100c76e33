/*
 * Puts turning legs into a path while it is built and picks the pictures while it is flown.
 * insertMove and insertCurve leave the last leg's direction and pace in previousDelta and
 * previousPace, so legs have to be inserted in the order in which they are flown. When a leg
 * begins, playLeg sets the animation state and the picture to reach, and updateSpriteRect moves
 * one picture at a time towards it. frameIndex counts in the turn pictures during a turn and in
 * the tilts otherwise.
 */
#include "Enemy_Turn.h"

#include "Steps.h"

#include <algorithm>

namespace {
constexpr std::size_t mostTurnFrames = 4;
constexpr float climbForTilt = 30; // px
}

void Enemy_Turn::insertAnimationFrame(Rect frame, bool isDefault) {
    const std::size_t before = frames.size();
    Enemy_SimpleShot::insertAnimationFrame(frame);
    // If the base class did not add the picture, there is nothing at this index to rest on.
    if (!isDefault || frames.size() == before)
        return;
    restingFrame = frameIndex = static_cast<int>(before);
    sprite->setTextureRect(frame);
    setCollisionSize(frame.size());
}

void Enemy_Turn::insertTurnAnimationFrame(Rect frame) {
    if (turnFrames.size() < mostTurnFrames)
        turnFrames.push_back(frame);
}

void Enemy_Turn::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    animState = moveanimstates::none;
    targetFrame = 0;
    // Without a previous direction the product in insertMove is 0, so the first leg gets no turn
    // in front of it.
    previousDelta = {};
    previousPace = 0;
}

float Enemy_Turn::overshoot(const Leg& leg) const {
    return leg.turns ? 40 : 0;
}

float Enemy_Turn::climb(const Leg& leg) const {
    if (leg.kind != Leg::Kind::curve || leg.delta.y == 0)
        return leg.delta.y;
    // A curve tilts by its whole length, signed by its climb: (60, -80) counts as -100 and tilts
    // three pictures, where -80 alone would tilt two.
    return std::copysign(leg.delta.length(), leg.delta.y);
}

float Enemy_Turn::flownLength(const Leg& leg) const {
    return leg.delta.length();
}

// It can only turn away from where it looks now, so it turns once a wave: a second reversal it flies backwards.
float Enemy_TurnSimpleShot::overshoot(const Leg&) const {
    // An unflipped picture looks left. It turns only if the old direction is the one it looks in.
    return sprite->flipX() == (previousDelta.x > 0) ? 80 : 0;
}

float Enemy_TurnSimpleShot::flownLength(const Leg& leg) const {
    return leg.kind == Leg::Kind::curve ? 2 * leg.halfCurve().length() : leg.delta.length();
}

void Enemy_Turn::insertMove(const Leg& leg) {
    if (leg.delta.x * previousDelta.x < 0 && overshoot(leg) > 0)
        insertTurn(std::copysign(overshoot(leg), previousDelta.x));
    Enemy_SimpleShot::insertMove(leg);
    // Only now is the leg at the end of the path, where rememberLeg reads its duration.
    rememberLeg(leg);
}

void Enemy_Turn::insertCurve(const Leg& leg) {
    Enemy_SimpleShot::insertCurve(leg);
    if (leg.turns)
        spreadTurnFrames(path.back().action.duration());
    rememberLeg(leg);
}

void Enemy_Turn::rememberLeg(const Leg& leg) {
    previousDelta = leg.delta;
    if (const float length = flownLength(leg); length > 0)
        previousPace = path.back().action.duration() / length * 100;
}

void Enemy_Turn::insertTurn(float distance) {
    // After 200 px in 4 s the pace is 2 s for 100 px, so 40 px take 0.8 s out and 0.8 s back. The
    // two legs cancel out, and the next one starts where it would have started without a turn.
    const float seconds = std::abs(distance) / 100 * previousPace;
    const Vec2 way{distance, 0};
    path.push_back({{.kind = Leg::Kind::turnOut, .delta = way}, action::easeSineOut(action::moveBy(seconds, way))});
    path.push_back({{.kind = Leg::Kind::turnBack, .delta = -way}, action::easeSineIn(action::moveBy(seconds, -way))});
    spreadTurnFrames(seconds);
}

void Enemy_Turn::spreadTurnFrames(float seconds) {
    turnFrameTime = turnFrames.empty() ? 0 : seconds / static_cast<float>(turnFrames.size());
}

moveanimstates Enemy_Turn::animationOf(const Leg& leg) const {
    if (leg.kind == Leg::Kind::turnOut)
        return moveanimstates::turnOut;
    if (leg.kind == Leg::Kind::turnBack)
        return moveanimstates::turnBack;
    if (leg.kind == Leg::Kind::curve && leg.turns)
        return moveanimstates::turningCurve;
    return leg.delta.y > 0   ? moveanimstates::rising
           : leg.delta.y < 0 ? moveanimstates::descending
                             : moveanimstates::level;
}

// As many tilts either way as there are pictures before the level one.
int Enemy_Turn::tiltFrame(const Leg& leg) const {
    // The cast drops the fraction, so less than 30 px stays level. With five pictures and the
    // level one at 2, climbing 70 px gives picture 0 and descending 70 px picture 4.
    const int tilt = static_cast<int>(climb(leg) / climbForTilt);
    const int last = std::min(2 * restingFrame, static_cast<int>(frames.size()) - 1);
    return std::clamp(restingFrame - tilt, 0, std::max(last, 0));
}

void Enemy_Turn::playLeg(int index) {
    const moveanimstates before = animState;
    Enemy_SimpleShot::playLeg(index);
    const Leg& leg = path[index].leg;
    animState = animationOf(leg);
    frameClock = 0;
    switch (animState) {
    case moveanimstates::turnOut:
    case moveanimstates::turningCurve:
        targetFrame = static_cast<int>(turnFrames.size()) - 1;
        frameIndex = 0;
        if (!turnFrames.empty())
            sprite->setTextureRect(turnFrames.front());
        break;
    case moveanimstates::turnBack:
        targetFrame = 0;
        // frameIndex stays where turnOut left it: mirrored, the same pictures run back to the
        // first.
        sprite->setFlipX(!sprite->flipX());
        break;
    default:
        targetFrame = tiltFrame(leg);
        if (before == moveanimstates::turnBack || before == moveanimstates::turningCurve) {
            // frameIndex still counts in the turn pictures here, so it has to start afresh among
            // the tilts.
            frameIndex = restingFrame;
            sprite->setTextureRect(frames[restingFrame]);
        }
    }
}

void Enemy_Turn::updateSpriteRect(float dt) {
    // Relies on the order of moveanimstates: everything from turnOut on is a turn.
    const bool turning = animState >= moveanimstates::turnOut;
    const std::vector<Rect>& pictures = turning ? turnFrames : frames;
    if (animState == moveanimstates::none || pictures.size() < (turning ? 1 : 2)
        || !stepIsOver(frameClock, dt, turning ? turnFrameTime : frameTime))
        return;
    if (frameIndex != targetFrame)
        frameIndex += frameIndex < targetFrame ? 1 : -1;
    if (animState == moveanimstates::turningCurve && frameIndex == targetFrame && targetFrame > 0) {
        targetFrame = 0; // half way round
        sprite->setFlipX(!sprite->flipX());
    }
    sprite->setTextureRect(pictures[frameIndex]);
}
