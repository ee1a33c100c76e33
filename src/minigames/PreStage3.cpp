/*
 * Adds two saucers to an asteroid stage and sends them in turn along random paths. The asteroids
 * are ticked first; then, only during the gameplay, a clock asks for a saucer at the interval of
 * the difficulty. If either saucer is not ready again, nothing is sent and the turn stays with the
 * same one.
 */
#include "PreStage3.h"

#include "Random.h"
#include "Steps.h"

#include <vector>

namespace {

constexpr AsteroidLaunch easy[] = {{1, 0, 0, {499, -180}, 150}, {1, 0, 1, {499, -100}, 210}};
constexpr AsteroidLaunch normal[] = {{1, 0, 0, {499, -180}, 110}, {5, 1, 0, {499, -100}, 250}};
constexpr AsteroidLaunch hard[] = {{1, 0, 0, {429, 20}, 260}, {5, 1, 0, {419, -300}, 140}, {9, 0, 1, {499, -250}, 110}};

constexpr ByDifficulty<float> saucerInterval = {5, 5, 4.5f, 4};

struct Path {
    Vec2 start;
    std::vector<Leg> legs;
};
constexpr int numberOfPaths = 5;

Path pathOf(int number) {
    switch (number) {
    case 0:
        return {{329, -290},
                {move(-20, 30), move(-100, 200).fire(), move(-100, -80).fire(), move(-100, -50).fire(), move(-30, 0)}};
    case 1:
        return {{-20, -180},
                {move(150, 70), move(100, 0).fire(), move(50, -140).fire(), move(50, 0).fire(), move(150, 200).fire(),
                 move(20, 0)}};
    case 2:
        return {{150, 10},
                {move(20, -30), move(100, -200).fire(), move(100, 80).fire(), move(100, 50).fire(), move(30, 0)}};
    case 3: {
        // Mirrors the path up or down: the legs go 80 px to one side, then 160 px back across,
        // ending 80 px on the other.
        const float side = randomBelow(2) ? 1 : -1;
        return {{499, -140},
                {move(-20, 0), move(-150, 0).fire(), move(-250, -80 * side).fire(), move(-70, 160 * side).fire(),
                 move(-30, 0)}};
    }
    default:
        return {{499, -100},
                {move(-150, -70), move(-100, 0).fire(), move(-50, 140).fire(), move(-50, 0).fire(),
                 move(-150, -200).fire(), move(-20, 0)}};
    }
}

}

PreStage3::PreStage3(SpriteBatch& batch)
    : AsteroidPreStage("GUARDED ASTEROIDS AHEAD", {{}, easy, normal, hard}, batch) {
    saucers = {addEnemy<EnemyUFO>(EnemyUFO::Kind::large), addEnemy<EnemyUFO>(EnemyUFO::Kind::small)};
}

void PreStage3::preStageTick(float dt) {
    AsteroidPreStage::preStageTick(dt);
    if (state != prestagestates::gameplay)
        return;
    if (stepIsOver(clock, dt, saucerInterval.now()))
        sendSaucer();
}

void PreStage3::sendSaucer() {
    for (int i = 0; i < 2; i++)
        if (!readyForEnemyReset(*saucers[i], 0, launched[i]))
            return; // one is still out
    EnemyUFO& saucer = *saucers[next];
    // The first launch uses the saucer as it was built; later ones must reset it before new legs
    // are added.
    if (launched[next] > 0)
        saucer.resetEntity();
    int number;
    // Draws again until the path differs from the last one. The initial -1 matches no path, so the
    // first draw always counts.
    do
        number = int(randomBelow(numberOfPaths));
    while (number == lastPath);
    lastPath = number;
    const Path path = pathOf(number);
    saucer.setStartPosition(path.start);
    for (const Leg& leg : path.legs)
        saucer.insertLeg(leg);
    saucer.setStartTime(0);
    saucer.setState(entitystates::scheduled);
    launched[next]++;
    next = 1 - next;
}
