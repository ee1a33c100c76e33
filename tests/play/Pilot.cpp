#include "Pilot.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr Vec2 pace{333, 250}; // of the ship at a full push, px per second
constexpr Size body{54, 22};
constexpr Rect field{32, 17, 415, 247}; // where its middle can be
constexpr float tickSeconds = 0.05f;

// A weak point that takes no harm for so many ticks is left alone for so many more.
constexpr int patience = 100, pauseTicks = 100;

Rect upright(Rect area) { // the registry's rectangles hang down, its lines point anywhere
    if (area.width < 0)
        area = {area.x + area.width, area.y, -area.width, area.height};
    if (area.height < 0)
        area = {area.x, area.y + area.height, area.width, -area.height};
    return area;
}

// How far a point lies outside a rectangle; 0 inside.
float distance(Rect area, Vec2 point) {
    const float x = std::max({area.x - point.x, point.x - area.x - area.width, 0.0f});
    const float y = std::max({area.y - point.y, point.y - area.y - area.height, 0.0f});
    return std::hypot(x, y);
}

bool harmful(collidableareatypes type) {
    using enum collidableareatypes;
    return type == enemy || type == weakPointPart || type == destructibleShot || type == enemyShot
           || type == lethalObstacle || type == boostableObstacle || type == background;
}

}

void Pilot::visit(_typeStage world, _typeDifficulty difficulty, int worldsBefore) {
    auto& control = *GameControl::getInstance();
    control.setGameMode(_typeGameMode::fourCredits);
    control.setDifficultyLevel(difficulty);
    run.play(0.2);
    for (int i = 1; i <= numberOfStages && worldsBefore > 0; i++) { // the Planet last
        const auto other = _typeStage(i % numberOfStages);
        if (other == world)
            continue;
        control.setStageAsCompleted(other);
        worldsBefore--;
    }
    session.game().visit(world);
}

bool Pilot::visitTheMaster(_typeDifficulty difficulty) {
    visit(_typeStage::planet, difficulty);
    GameControl::getInstance()->setStageAsCompleted(_typeStage::planet);
    return loseAndAnswer(KEY_CONFIRM) == flowstates::finalBattle;
}

flowstates Pilot::loseAndAnswer(int key) {
    auto& control = *GameControl::getInstance();
    control.zeroScore();
    while (!control.gameOver())
        control.loseLife();
    const auto isAsked = [&] { return session.game().flowState() == flowstates::continueCountdown; };
    for (int tries = 0; tries < 200 && !isAsked(); tries++)
        run.play(0.1);
    for (int tries = 0; tries < 100 && isAsked(); tries++) {
        run.tap(key);
        if (isAsked())
            run.play(0.1);
    }
    return session.game().flowState();
}

bool Pilot::playUntil(const std::function<bool()>& done, double seconds) {
    for (int frame = 0; frame < int(seconds * 60); frame++) {
        if (done())
            return true;
        if (run.engine().ended())
            return false;
        if (frame % 3 == 0)
            steer();
        run.step();
    }
    return done();
}

void Pilot::steer() {
    if (immortal && session.game().flowState() != flowstates::gameOver && GameControl::getInstance()->getLives() < 2)
        GameControl::getInstance()->earnLife();
    holdFire();
    const PlayerShip& ship = *PlayerShip::getInstance();
    if (ship.getState() != entitystates::active)
        return pushStick({});
    const auto around = threats();
    const Vec2 here = ship.getCollisionPosition(), wanted = placeToBe(here);
    Vec2 best;
    float least = 1e9f;
    for (const float x : {0.0f, -1.0f, 1.0f})
        for (const float y : {0.0f, -1.0f, 1.0f}) { // up is positive here
            const Vec2 push{x, y};
            const Vec2 there = here + Vec2{x * pace.x, y * pace.y} * 0.15f;
            const float cost = danger(around, here, push) * 1000 + (wanted - there).length() + (x != 0 || y != 0);
            if (cost < least) {
                least = cost;
                best = push;
            }
        }
    pushStick(best);
}

// The game lets go of all keys now and then.
void Pilot::holdFire() {
    UI& ui = *UI::getInstance();
    if (!ui.getFireCommand())
        run.press(KEY_CONFIRM);
    if (ui.getChangeNextCommand())
        run.release(KEY_NEXT_WEAPON);
    else if (ui.getStatusBar().currentWeapon() != weapon)
        run.press(KEY_NEXT_WEAPON);
}

void Pilot::pushStick(Vec2 push) {
    run.moveStick(AXIS_LEFT_X, push.x);
    run.moveStick(AXIS_LEFT_Y, -push.y);
}

std::vector<Pilot::Threat> Pilot::threats() {
    std::vector<Threat> all;
    std::map<const void*, Sighting> seen;
    for (const ImpactAreaEntry& entry : CollisionControl::getInstance()->impactAreas()) {
        if (!harmful(entry.type))
            continue;
        const Rect area = upright(entry.rect);
        const Sighting& before = lastSeen[entry.owner];
        Sighting& now = seen[entry.owner];
        const std::size_t part = now.places.size();
        if (part == 0) {
            now.health = entry.owner->getHealth();
            if (now.health >= before.health)
                now.inVain = before.inVain < patience ? before.inVain : (before.inVain + 1) % (patience + pauseTicks);
        }
        now.places.push_back(area.origin());
        const Vec2 speed = part < before.places.size() ? (area.origin() - before.places[part]) / tickSeconds : Vec2{};
        all.push_back({area, speed.length() < 2000 ? speed : Vec2{}});
    }
    lastSeen = std::move(seen);
    return all;
}

// Looks half a second ahead along a push of the stick.
float Pilot::danger(const std::vector<Threat>& around, Vec2 ship, Vec2 push) const {
    float sum = 0;
    for (const float ahead : {0.05f, 0.1f, 0.2f, 0.3f, 0.45f}) {
        const Vec2 there{std::clamp(ship.x + push.x * pace.x * ahead, field.x, field.x + field.width),
                         std::clamp(ship.y + push.y * pace.y * ahead, field.y, field.y + field.height)};
        for (const Threat& threat : around) {
            Rect area = threat.area;
            area.x += threat.speed.x * ahead - body.width / 2;
            area.y += threat.speed.y * ahead - body.height / 2;
            area.width += body.width;
            area.height += body.height;
            const float gap = distance(area, there);
            if (gap < 24)
                sum += (1 - gap / 24) * (gap == 0 ? 3 : 1) * (0.6f - ahead);
        }
    }
    return sum;
}

// Level with the nearest thing that can be shot, at a safe distance; on an item as soon as there is one. With the rear
// gun it is what lies behind the ship.
Vec2 Pilot::placeToBe(Vec2 ship) {
    if (path > 0 && UI::getInstance()->isChoosingPath()) {
        // Rather beyond its arrow, in case something bars the way there: the nearer arrow counts.
        const Vec2 arrow = UI::getInstance()->getPathArrow(path), other = UI::getInstance()->getPathArrow(3 - path);
        return CollidableArea::toPlayField(arrow + (arrow - other) / 2);
    }
    const bool backwards = weapon == playerweapontypes::rear;
    Vec2 place{110, 140};
    float nearest = 1e9f;
    Sighting* target = nullptr;
    for (const ImpactAreaEntry& entry : CollisionControl::getInstance()->impactAreas()) {
        const Rect area = upright(entry.rect);
        const Vec2 middle{area.x + area.width / 2, area.y + area.height / 2};
        if (entry.type == collidableareatypes::item)
            return middle;
        const bool weakPoint = entry.type == collidableareatypes::weakPointPart;
        if (!(weakPoint || entry.type == collidableareatypes::enemy)
            || (backwards ? ship.x - middle.x : middle.x - ship.x) < 40)
            continue;
        Sighting& seen = lastSeen.at(entry.owner);
        if (!entry.owner->isValidForImpact() || (weakPoint && seen.inVain >= patience))
            continue;
        const float away = std::fabs(middle.y - ship.y) + middle.x / 4 - (weakPoint ? 1000 : 0); // rather than armour
        if (away < nearest) {
            nearest = away;
            place = {backwards ? 370.0f : 110.0f, middle.y};
            target = weakPoint ? &seen : nullptr;
        }
    }
    if (target)
        target->inVain++;
    return {place.x, std::clamp(place.y, field.y, field.y + field.height)};
}
