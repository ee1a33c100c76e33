#pragma once

// Sparks, explosions, debris, rising labels: every short visual effect. The sprites are made once and used again and
// again. Whoever drives the game's clock (a stage, a mini-game, the last battle) calls checkEffects in every tick; only
// then do effects start, move on and end.

#include "Action.h"
#include "GameTypes.h"
#include "Geometry.h"

#include <array>
#include <memory>
#include <vector>

class Sprite;
class SpriteBatch;
class TileMap;

// One sprite of the pool and the effect that it shows.
class EffectsControl_Effect {
public:
    explicit EffectsControl_Effect(std::shared_ptr<Sprite> sprite);

    bool isFree() const { return state == State::free; }
    void schedule(Vec2 position, Vec2 parameter, effecttypes type, double startTime, effectanchor anchor);
    // Starts when its time has come, moves on, and is free again at its end.
    void tick(double time, float dt, const SpriteBatch& batch);
    void die();

private:
    enum class State { free, scheduled, running };
    void start(const SpriteBatch& batch);
    bool advance(float dt);

    std::shared_ptr<Sprite> sprite;
    ActionRun movement;
    Vec2 position, parameter;
    effecttypes type{};
    effectanchor anchor{};
    State state = State::free;
    double startTime = 0;
    float elapsed = 0, duration = 0;
    int frame = 0;
};

class EffectsControl {
public:
    explicit EffectsControl(const std::shared_ptr<SpriteBatch>& mainBatch);
    ~EffectsControl();
    EffectsControl(const EffectsControl&) = delete;
    EffectsControl& operator=(const EffectsControl&) = delete;
    static EffectsControl* getInstance();

    // The picture of the full-screen effects, for the game scene to show.
    const std::shared_ptr<TileMap>& getTileMap() const { return tileMap; }

    void reset(); // ends all

    // The position is a world position, as Node::worldPosition gives it. The parameter's x is how long an indicator
    // stays and how long debris flies. With too many at once the new one is left out.
    void addEffect(Vec2 position, Vec2 parameter, effecttypes type, float delay = 0,
                   effectdepth depth = effectdepth::behindShip, effectanchor anchor = effectanchor::centre);
    void addEffect(Vec2 position, effecttypes type) { addEffect(position, {}, type); }
    void playFullScreenEffect(fullscreeneffecttypes effect); // plays by itself, in place of the last; none ends it
    static constexpr float explosionSeconds = 1.5f;          // so long it hides the ship, and what comes near it

    // With the caller's own clock. Where one clock ends and the next begins at 0, no time passes.
    void checkEffects(float time);

    void debugCollisionPosition(Vec2 position); // marks a place of the play field

private:
    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<TileMap> tileMap;
    std::array<std::vector<EffectsControl_Effect>, 2> pools; // by effectdepth
    double clock = 0;                                        // only grows, whatever the callers' clocks do
    float lastTime = 0;
    int explosions = 0; // that filled the screen
};
