/*
 * Gives the asteroid stage its launches for each difficulty; the first gets an empty list, the
 * others a table of their own.
 */
#include "PreStage1.h"

namespace {

constexpr AsteroidLaunch easy[] = {{1, 0, 0, {499, -100}, 210}, {1, 0, 1, {499, -180}, 150}};
constexpr AsteroidLaunch normal[] = {{1, 0, 0, {499, -100}, 250}, {5, 1, 0, {499, -180}, 150}};
constexpr AsteroidLaunch hard[] = {{1, 0, 0, {429, 20}, 260}, {5, 1, 0, {419, -300}, 140}, {9, 0, 1, {499, -30}, 250}};

}

PreStage1::PreStage1(SpriteBatch& batch) : AsteroidPreStage("ASTEROID FIELD AHEAD", {{}, easy, normal, hard}, batch) {}
