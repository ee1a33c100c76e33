#include "Enemy_Car.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_metropolisenemies.h"

namespace {

using namespace sheets::metropolisenemies;

struct Tuning {
    int health;
    float pace; // seconds for 100 px
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.1f}, {3, 0.3f}, {4, 0.3f}, {4, 0.25f}};

constexpr soundfxtypes horns[] = {soundfxtypes::metcarhorn1, soundfxtypes::metcarhorn2}; // by model
constexpr int levelFrame = 1, noseDown = 2;
constexpr float hornX = 360;

// How it falls: for how long, with what share of its pace, how far up, and how it turns.
struct Fall {
    float seconds, pace, rise, degreesPerSecond;
};
constexpr Fall falls[] = {
    {0.5f, 1, -25, -10}, {1.5f, 0.6f, -112.5f, 160}, {1.5f, 0.6f, 112.5f, -160}, {0.8f, 0.3f, -20, 0}};
constexpr float plungeScale = 1.5f;
constexpr Color burnt{50, 50, 50};

}

Enemy_Car::Enemy_Car(SpriteBatch& batch, int z) : Enemy_Turn(batch, z) {
    undoStretch();
    setSpeed(tuning.now().pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_Car::resetEntity() {
    Enemy_Turn::resetEntity();
    undoStretch();
    sprite->setRotation(0);
}

void Enemy_Car::insertStunt(const Leg& leg) {
    const int model = int(leg.values[0]) - 1, colour = int(leg.values[1]) - 1;
    frames.clear();
    for (const Rect& frame : flyingCar[model][colour])
        insertAnimationFrame(frame, frames.size() == levelFrame);
    horn = horns[model];
    deathStyle = DeathStyle(leg.values[2]);
}

void Enemy_Car::tickActive(float dt) {
    Enemy_Turn::tickActive(dt);
    if (horn == soundfxtypes::none || position().x >= hornX)
        return;
    SoundControl::getInstance()->playSound(horn);
    horn = soundfxtypes::none;
}

void Enemy_Car::playDeath() {
    const Fall& fall = falls[deathStyle - drops];
    const Vec2 way = legPace() * fall.seconds;
    dyingTimer = fall.seconds;
    drift({-std::abs(way.x) * fall.pace, fall.rise - (deathStyle == drops ? std::abs(way.y) : 0)});
    sprite->run(action::rotateBy(fall.seconds, fall.degreesPerSecond * fall.seconds));
    if (deathStyle == plunges) {
        sprite->setTextureRect(frames[noseDown]);
        sprite->run(action::scaleTo(fall.seconds, sprite->scaleX() * plungeScale, plungeScale));
    }
    setColor(burnt);
}
