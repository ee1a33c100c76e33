#include "PlanetF_Core.h"

#include "GameControl.h"
#include "PlanetBoss.h"
#include "Random.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_planet_f.h"

#include <algorithm>

namespace {

using sheets::planet_f::coreDebris;

enum Name { powerUp, extraShip };
constexpr Wave gifts[] = {
    {6, powerUp, 0, {500, -100}, {move(-520, 0).pace(2)}},
    {6, extraShip, 0, {500, -220}, {move(-520, 0).pace(2)}},
};

constexpr float bossTime = 18, warningTime = 15;
constexpr BossFight::Setting guardianFight{.silence = 4.75f,
                                           .barLead = 1,
                                           .bar = _lifeBarType::planetCore,
                                           .theme = bgmtypes::none, // the guardian brings it when it wakes
                                           .end = bgmtypes::none};

constexpr float fadeSeconds = 3;

constexpr float slowest = 1.5f, faster = 0.225f; // seconds for 100 px
constexpr std::uint32_t debrisOdds = 15;         // one tick in so many
constexpr float debrisDistance = 50;             // in height, from one to the next

}

PlanetF_Core::PlanetF_Core()
    : scenery(addBatch("planet_f.png", 0)),
      battlefield(addBatch("thecore.png", 0)),
      wave(*scenery, 0),
      lastHeight(-debrisDistance) {
    setPosition(restPosition);
    setFight(guardianFight);
    exitSeconds = 4;
    for (std::size_t i = 0; i < debris.size(); ++i) {
        auto sprite = scenery->addSprite({}, int(i) + 1);
        sprite->setAnchor({0, 0.5f});
        sprite->setScale(unstretched(), 1);
        sprite->setVisible(false);
        debris[i] = {sprite, coreDebris[i], slowest - float(i) * faster, std::uint32_t(std::size(coreDebris[i]))};
    }
}

void PlanetF_Core::initEnemies() {
    script = gifts;
    enlistCarrier(powerUp, _typeItem::powerUp);
    enlistCarrier(extraShip, _typeItem::extraShip);
    boss = &place<PlanetBoss>(*battlefield);
    boss->setStartTime(bossTime);
}

void PlanetF_Core::enter() {
    LastSection::enter();
    SoundControl::getInstance()->playMusic(bgmtypes::stageselect, true, true);
}

void PlanetF_Core::exit() {
    StageSection::exit();
}

void PlanetF_Core::updateSection(float dt) {
    const bool lost = GameControl::getInstance()->gameOver();
    updateObjects();
    if (phase != fading) // by then the last battle begins, where the ship can be hit
        updateFight(dt);
    switch (phase) {
    case quiet:
        if (sectionTime > warningTime && !lost) {
            SoundControl::getInstance()->muteAndPlaySound(soundfxtypes::planetshootthecore);
            phase = warned;
        }
        break;
    case warned:
        if (boss->getState() == entitystates::idle && !lost) {
            exit();
            phase = fading;
        }
        break;
    case fading:
        wave.setWaveOpacity(std::uint8_t(255 * (1 - std::min(phaseTime / fadeSeconds, 1.0f))));
        break;
    }
}

void PlanetF_Core::updateObjects() {
    for (Debris& piece : debris) {
        if (piece.sprite->visible() || boss->getHealth() <= 0 || randomBelow(debrisOdds) != 0)
            continue;
        launch(piece);
        break; // one at a time
    }
}

void PlanetF_Core::launch(Debris& piece) {
    std::uint32_t kind = piece.kind;
    while (kind == piece.kind)
        kind = randomBelow(std::uint32_t(piece.pictures.size()));
    piece.kind = kind;
    float y = lastHeight;
    while (std::abs(y - lastHeight) < debrisDistance)
        y = float(randomBelow(230)) - 250;
    lastHeight = y;
    const float x = 480 + float(randomBelow(20));
    Sprite& sprite = *piece.sprite;
    sprite.setTextureRect(piece.pictures[kind]);
    sprite.setFlipX(kind != 0 && randomBelow(2) == 1);
    sprite.setPosition(x, y);
    sprite.setVisible(true);
    const float way = x + sprite.scaledSize().width;
    sprite.run(action::sequence({action::moveBy(way / 100 * piece.pace, {-way, 0}), action::hide()}));
}
