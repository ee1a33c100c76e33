#include "CollisionControl.h"

#include <algorithm>
#include <cassert>

namespace {

CollisionControl* instance = nullptr;

// An invalid ship still runs into deadly scenery, slides along walls and picks up items. Nothing else does when either
// party is invalid.
bool mayTouch(const ImpactAreaEntry& one, const ImpactAreaEntry& other) {
    if (one.owner == other.owner)
        return false;
    if (one.owner->isValidForImpact() && other.owner->isValidForImpact())
        return true;
    const auto reachesInvalidShip = [](collidableareatypes type) {
        using enum collidableareatypes;
        return type == lethalObstacle || type == boostableObstacle || type == slidingWall || type == item;
    };
    return (one.type == collidableareatypes::playerShip && reachesInvalidShip(other.type))
           || (other.type == collidableareatypes::playerShip && reachesInvalidShip(one.type));
}

bool touches(const ImpactAreaEntry& entry, Rect rect) {
    if (entry.shape == impactarea::rectangle)
        return CollisionControl::impactSquareSquare(entry.rect, rect);
    return CollisionControl::impactSquareLine(rect, entry.rect.origin(),
                                              entry.rect.origin() + Vec2{entry.rect.width, entry.rect.height});
}

// Two lines never touch.
bool touch(const ImpactAreaEntry& one, const ImpactAreaEntry& other) {
    if (other.shape == impactarea::rectangle)
        return touches(one, other.rect);
    return one.shape == impactarea::rectangle && touches(other, one.rect);
}

}

CollisionControl::CollisionControl() {
    assert(!instance);
    instance = this;
}

CollisionControl::~CollisionControl() {
    instance = nullptr;
}

CollisionControl* CollisionControl::getInstance() {
    return instance;
}

void CollisionControl::reset() {
    entries.clear();
    for (std::vector<int>& list : byType)
        list.clear();
    sorted = 0;
    slidingY = 0;
}

void CollisionControl::addImpactArea(Rect rect, impactarea shape, CollidableArea* owner, collidableareatypes type) {
    entries.push_back({owner, type, rect, shape});
}

const std::vector<int>& CollisionControl::entriesOf(collidableareatypes type) const {
    for (; sorted < entries.size(); ++sorted)
        byType[static_cast<std::size_t>(entries[sorted].type)].push_back(static_cast<int>(sorted));
    return byType[static_cast<std::size_t>(type)];
}

// Pairs come in the order in which their areas were registered. A contact may register more areas and start a check of
// its own, so nothing here holds on to an entry or an iterator while the parties are told.
void CollisionControl::checkImpacts(collidableareatypes first, collidableareatypes second) {
    const std::vector<int>&firsts = entriesOf(first), &seconds = entriesOf(second);
    std::size_t nextFirst = 0, nextSecond = 0;
    while (nextFirst < firsts.size() && nextSecond < seconds.size()) {
        const bool same = first == second;
        const bool isFirst = same || firsts[nextFirst] < seconds[nextSecond];
        const int earlier = isFirst ? firsts[nextFirst++] : seconds[nextSecond++];
        if (same)
            ++nextSecond;
        const std::vector<int>& others = isFirst ? seconds : firsts;
        for (std::size_t i = isFirst ? nextSecond : nextFirst; i < others.size(); ++i) {
            const ImpactAreaEntry &one = entries[static_cast<std::size_t>(earlier)],
                                  &other = entries[static_cast<std::size_t>(others[i])];
            if (touch(one, other) && mayTouch(one, other))
                isFirst ? contact(one, other) : contact(other, one);
        }
    }
}

void CollisionControl::checkImpacts(std::span<const impactpairs::Pair> pairs) {
    for (const auto& [first, second] : pairs)
        checkImpacts(first, second);
}

// By value: what is told to the parties may move the entries.
void CollisionControl::contact(ImpactAreaEntry first, ImpactAreaEntry second) {
    using enum collidableareatypes;
    CollidableArea &one = *first.owner, &other = *second.owner;
    const auto secondIs = [&](auto... types) { return ((second.type == types) || ...); };

    const bool harmsShip =
        first.type == enemy || first.type == weakPointPart || first.type == destructibleShot || first.type == enemyShot;
    if (harmsShip && secondIs(playerShip)) {
        one.hit(other.isHit(shiphit::destroy));
        return;
    }

    switch (first.type) {
    case playerShip:
        if (secondIs(enemy, weakPointPart, destructibleShot, enemyShot, background)) {
            other.hit(one.isHit(shiphit::destroy));
        } else if (secondIs(lethalObstacle, boostableObstacle)) {
            one.isHit(second.type == lethalObstacle ? shiphit::destroy : shiphit::destroyUnlessBoosting);
            other.isHit(-1);
        } else if (secondIs(slidingWall)) {
            slidingY = second.rect.y;
            one.isHit(other.getPower());
        } else if (secondIs(item)) {
            one.isHit(other.getPower());
            other.hit(hitstyle::nothing);
        }
        break;

    case enemy:
        if (secondIs(playerShot, background))
            other.hit(one.isHit(other.getPower()));
        else if (secondIs(harmlessToEnemies))
            other.hit(one.harmlessFriendlyFire());
        else if (secondIs(harmfulToEnemies))
            other.hit(one.harmfulFriendlyFire(other.getPower()));
        break;

    case weakPointPart:
        if (secondIs(playerShot))
            other.hit(one.weakPointIsHit(other.getPower()));
        break;

    case playerShot:
        if (secondIs(enemy, destructibleShot, lethalObstacle, slidingWall, background))
            one.hit(other.isHit(one.getPower()));
        else if (secondIs(weakPointPart))
            one.hit(other.weakPointIsHit(one.getPower()));
        else if (secondIs(boostableObstacle))
            one.hit(hitstyle::nothing);
        break;

    case destructibleShot:
        if (secondIs(playerShot))
            other.hit(one.isHit(other.getPower()));
        break;

    case enemyShot:
        if (secondIs(background))
            one.hit(other.isHit(one.getPower()));
        break;

    case harmlessToEnemies:
        if (secondIs(enemy))
            other.harmlessFriendlyFire();
        break;

    case harmfulToEnemies:
        if (secondIs(enemy))
            other.harmfulFriendlyFire(one.getPower());
        break;

    case lethalObstacle:
    case boostableObstacle:
        if (secondIs(playerShip)) {
            one.isHit(-1);
            other.isHit(first.type == lethalObstacle ? shiphit::destroy : shiphit::destroyUnlessBoosting);
        } else if (secondIs(playerShot)) {
            other.hit(one.isHit(other.getPower()));
        }
        break;

    case slidingWall:
        if (secondIs(playerShip)) {
            slidingY = first.rect.y;
            other.isHit(one.getPower());
        } else if (secondIs(playerShot)) {
            other.hit(one.isHit(other.getPower()));
        }
        break;

    case background:
        if (secondIs(playerShip))
            other.isHit(shiphit::destroy);
        else if (secondIs(destructibleShot, enemyShot))
            other.hit(one.isHit(other.getPower()));
        else if (secondIs(enemy))
            one.hit(other.isHit(one.getPower()));
        break;

    case item:
        break;
    }
}

bool CollisionControl::impactBackground(Rect rect) const {
    return std::ranges::any_of(entriesOf(collidableareatypes::background), [&](int index) {
        const ImpactAreaEntry& entry = entries[static_cast<std::size_t>(index)];
        return entry.owner->isValidForImpact() && touches(entry, rect);
    });
}

bool CollisionControl::impactFlood(Rect rect) const {
    return std::ranges::any_of(
        entries, [&](const ImpactAreaEntry& entry) { return entry.owner->isFlood() && touches(entry, rect); });
}

std::weak_ptr<CollidableArea> CollisionControl::bestLockableTarget() const {
    CollidableArea *first = nullptr, *lower = nullptr;
    bool someHaveMore = false; // locks than the first
    for (const ImpactAreaEntry& entry : entries) {
        CollidableArea& area = *entry.owner;
        if (entry.type == collidableareatypes::playerShip || !area.isLockable() || !area.isValidForImpact())
            continue;
        if (area.lockCount() == 0)
            return weakTo(area);
        if (!first)
            first = &area;
        else if (area.lockCount() > first->lockCount())
            someHaveMore = true;
        else if (area.lockCount() < first->lockCount() && !lower)
            lower = &area;
    }
    CollidableArea* best = lower && !someHaveMore ? lower : first;
    return best ? weakTo(*best) : std::weak_ptr<CollidableArea>();
}

bool CollisionControl::impactSquareSquare(Rect one, Rect other) {
    const auto apart = [](float start, float length, float otherStart, float otherLength) {
        return std::max(start, start + length) < std::min(otherStart, otherStart + otherLength)
               || std::max(otherStart, otherStart + otherLength) < std::min(start, start + length);
    };
    return !apart(one.x, one.width, other.x, other.width) && !apart(one.y, one.height, other.y, other.height);
}

// They touch when their boxes do and the rectangle's corners are not all on the same side of the line.
bool CollisionControl::impactSquareLine(Rect rect, Vec2 start, Vec2 end) {
    const Vec2 along = end - start;
    if (!impactSquareSquare(rect, {start.x, start.y, along.x, along.y}))
        return false;
    bool left = false, right = false;
    for (const Vec2 corner : {Vec2{0, 0}, Vec2{rect.width, 0}, Vec2{0, rect.height}, Vec2{rect.width, rect.height}}) {
        const Vec2 offset = rect.origin() + corner - start;
        const float side = along.x * offset.y - along.y * offset.x;
        left = left || side >= 0;
        right = right || side <= 0;
    }
    return left && right;
}
