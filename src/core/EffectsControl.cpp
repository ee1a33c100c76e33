#include "EffectsControl.h"

#include "GameControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "Sprite.h"
#include "TileMap.h"
#include "sheet_main.h"

#include <algorithm>
#include <cassert>
#include <span>

namespace {

EffectsControl* instance = nullptr;

constexpr int poolSize = 100;
constexpr int firstZ[] = {0, 220}; // by effectdepth; the ship flies at 100

constexpr float never = 10000;

enum class End { lastFrame, duration, movement };

struct Kind {
    std::span<const Rect> frames;
    float frameTime; // seconds
    float duration;  // seconds; 0 takes the parameter's x
    End end;
    bool fades = false;
    Vec2 movement{}; // over the duration
    soundfxtypes sound = soundfxtypes::none;
};

using namespace sheets::main;
constexpr Rect debrisFrames[] = {debris, debris, debris}; // always the same, but it flickers with the frames
constexpr Rect markerFrame = {whiteBlock.x, whiteBlock.y, 2, 2};

constexpr std::span<const Rect> one(const Rect& frame) {
    return {&frame, 1};
}

// By effecttypes. Debris gets its movement from chance.
constexpr Kind kinds[] = {
    {sparkIneffective, 0.05f, 0.25f, End::lastFrame, true},
    {sparkEffective, 0.05f, 0.25f, End::lastFrame, true},
    {explosionSmall, 0.1f, 0.4f, End::lastFrame, true},
    {explosionBig, 0.1f, 0.4f, End::lastFrame, true},
    {sparkIneffective, 0.05f, 0.25f, End::lastFrame, true, {}, soundfxtypes::hitineffective},
    {sparkEffective, 0.05f, 0.25f, End::lastFrame, true, {}, soundfxtypes::hiteffective},
    {explosionSmall, 0.1f, 0.4f, End::lastFrame, true, {}, soundfxtypes::explosion2},
    {explosionBig, 0.1f, 0.4f, End::lastFrame, true, {}, soundfxtypes::explosion1},
    {debrisFrames, 1 / 6.0f, 0.5f, End::movement, true},
    {sonicBoom, 0.08f, 0.4f, End::lastFrame, false, {-15, 40}, soundfxtypes::sonicboom},
    {label500, 0.05f, 1, End::movement, false, {-15, 60}, soundfxtypes::pickitem},
    {labelExtraLife, 0.05f, 1, End::movement, false, {-15, 60}, soundfxtypes::pickitem},
    {one(indicatorDanger), never, 0, End::duration},
    {one(indicatorShoot), never, 0, End::duration},
    {one(indicatorBoost), never, 0, End::duration},
    {one(markerFrame), never, 0.1f, End::duration},
};

const Kind& kindOf(effecttypes type) {
    return kinds[static_cast<std::size_t>(type)];
}

Vec2 anchorPoint(effectanchor anchor) {
    const int place = static_cast<int>(anchor);
    return {static_cast<float>(place % 3) / 2, 1 - static_cast<float>(place / 3) / 2};
}

// The explosion that fills the screen: each layer covers the one before softly, which fades as soon as it is hidden.
struct Layer {
    const char* name;
    float fadeIn, stay, fadeOut; // seconds
};
constexpr Layer explosionLayers[] = {
    {"FullScreenExplosion_A", 0, 0.4f, 0.1f},      {"FullScreenExplosion_B", 0.15f, 0.25f, 0.1f},
    {"FullScreenExplosion_C", 0.15f, 0.25f, 0.1f}, {"FullScreenExplosion_D", 0.15f, 0.25f, 0.1f},
    {"FullScreenExplosion_E", 0.15f, 0.2f, 0.15f}, {"FullScreenExplosion_F", 0.1f, 0, 0.15f},
};
constexpr float layerSeconds = EffectsControl::explosionSeconds / std::size(explosionLayers); // from one to the next
constexpr float explosionGrowth = 0.2f;

}

EffectsControl_Effect::EffectsControl_Effect(std::shared_ptr<Sprite> itsSprite) : sprite(std::move(itsSprite)) {
    sprite->setVisible(false);
}

void EffectsControl_Effect::schedule(Vec2 where, Vec2 itsParameter, effecttypes itsType, double time,
                                     effectanchor itsAnchor) {
    position = where;
    parameter = itsParameter;
    type = itsType;
    startTime = time;
    anchor = itsAnchor;
    state = State::scheduled;
}

void EffectsControl_Effect::tick(double time, float dt, const SpriteBatch& batch) {
    if (state == State::scheduled && time >= startTime)
        start(batch);
    if (state == State::running && advance(dt))
        die();
}

void EffectsControl_Effect::start(const SpriteBatch& batch) {
    const Kind& kind = kindOf(type);
    state = State::running;
    elapsed = 0;
    frame = 0;
    duration = kind.duration > 0 ? kind.duration : parameter.x;

    sprite->stopAllActions();
    sprite->setTextureRect(kind.frames[0]);
    sprite->setAnchor(anchorPoint(anchor));
    sprite->setPosition(batch.toLocal(position));
    sprite->setScale(1);
    sprite->setOpacity(255);
    sprite->setVisible(true);
    if (type == effecttypes::debris) {
        const float pace = static_cast<float>(1 + randomBelow(3));
        const float seconds = parameter.x * 0.5f + 0.05f * static_cast<float>(randomBelow(6));
        movement = sprite->run(action::moveBy(seconds, Vec2{-150, -175} * pace));
    } else if (kind.movement != Vec2{}) {
        movement = sprite->run(action::moveBy(kind.duration, kind.movement));
    }
    if (kind.sound != soundfxtypes::none)
        SoundControl::getInstance()->playSound(kind.sound);
}

// True at the end. The fade follows the frames, so what loops flickers.
bool EffectsControl_Effect::advance(float dt) {
    const Kind& kind = kindOf(type);
    const int count = static_cast<int>(kind.frames.size());
    elapsed += dt;
    if (frame < static_cast<int>(elapsed / kind.frameTime)) {
        ++frame;
        if (kind.end != End::lastFrame)
            frame %= count;
        if (frame < count)
            sprite->setTextureRect(kind.frames[static_cast<std::size_t>(frame)]);
    }
    if (kind.fades)
        sprite->setOpacity(static_cast<std::uint8_t>(255 * (count + 1 - frame) / (count + 1)));

    switch (kind.end) {
    case End::lastFrame:
        return frame == count;
    case End::duration:
        return elapsed > duration;
    case End::movement:
        return movement.done();
    }
    return true;
}

void EffectsControl_Effect::die() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    state = State::free;
}

EffectsControl::EffectsControl(const std::shared_ptr<SpriteBatch>& mainBatch)
    : batch(mainBatch),
      tileMap(std::make_shared<TileMap>("effects.tmx")) {
    assert(!instance);
    instance = this;
    for (std::size_t depth = 0; depth < pools.size(); ++depth)
        for (int i = 0; i < poolSize; ++i)
            pools[depth].emplace_back(batch->addSprite({}, firstZ[depth] + i));
    tileMap->setAnchor({0.5f, 0.5f});
    tileMap->setPosition(tileMap->contentSize().width / 2, 280 - tileMap->contentSize().height / 2);
    playFullScreenEffect(fullscreeneffecttypes::none);
}

EffectsControl::~EffectsControl() {
    instance = nullptr;
}

EffectsControl* EffectsControl::getInstance() {
    return instance;
}

void EffectsControl::reset() {
    for (auto& pool : pools)
        for (EffectsControl_Effect& effect : pool)
            effect.die();
    playFullScreenEffect(fullscreeneffecttypes::none);
}

void EffectsControl::addEffect(Vec2 position, Vec2 parameter, effecttypes type, float delay, effectdepth depth,
                               effectanchor anchor) {
    auto& pool = pools[static_cast<std::size_t>(depth)];
    const auto unused = std::ranges::find_if(pool, &EffectsControl_Effect::isFree);
    if (unused != pool.end())
        unused->schedule(position, parameter, type, clock + delay, anchor);
}

void EffectsControl::checkEffects(float time) {
    const float dt = std::max(0.0f, time - lastTime);
    lastTime = time;
    clock += dt;
    for (auto& pool : pools)
        for (EffectsControl_Effect& effect : pool)
            effect.tick(clock, dt, *batch);
}

void EffectsControl::playFullScreenEffect(fullscreeneffecttypes effect) {
    tileMap->stopAllActions();
    for (const Layer& layer : explosionLayers) {
        tileMap->layer(layer.name)->stopAllActions();
        tileMap->layer(layer.name)->setVisible(false);
    }
    if (effect == fullscreeneffecttypes::none)
        return;

    float begin = 0;
    for (const Layer& layer : explosionLayers) {
        tileMap->layer(layer.name)
            ->run(action::sequence({action::delay(begin), action::show(), action::fadeIn(layer.fadeIn),
                                    action::delay(layer.stay), action::fadeOut(layer.fadeOut), action::hide()}));
        begin += layerSeconds;
    }
    // It grows around its middle. Several in a row look different: each is mirrored another way.
    ++explosions;
    const float x = explosions % 2 == 0 ? -1 : 1, y = explosions / 2 % 2 == 0 ? 1 : -1;
    tileMap->setScale(x, y);
    tileMap->run(action::scaleTo(explosionSeconds, x * (1 + explosionGrowth), y * (1 + explosionGrowth)));
}

void EffectsControl::debugCollisionPosition(Vec2 position) {
    addEffect({position.x * GameControl::getInstance()->scaleXFactor(), position.y}, {}, effecttypes::debugMarker, 0,
              effectdepth::inFrontOfShip);
}
