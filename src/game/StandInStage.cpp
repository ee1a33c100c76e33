#include "StandInStage.h"

#include "GameControl.h"
#include "sheet_firecommon.h"

namespace {

constexpr float length = 30, enterSeconds = 3, exitSeconds = 5.8f;

enum Cast { ship1, ship2, ship3, ship4 };
constexpr Wave waves[] = {
    {4, ship1, 0, {500, -80}, {move(-560, 0)}},     {5, ship2, 0, {500, -120}, {move(-560, 0)}},
    {6, ship3, 0, {500, -160}, {move(-560, 0)}},    {7, ship4, 0, {500, -200}, {move(-560, 0)}},
    {12, ship1, 1, {500, -240}, {move(-560, 200)}}, {13, ship2, 1, {500, -40}, {move(-560, -200)}},
    {18, ship3, 1, {500, -100}, {move(-560, 0)}},   {18, ship4, 1, {500, -180}, {move(-560, 0)}},
};

class Ship : public Enemy_Basic {
public:
    Ship(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
        for (const Rect& frame : sheets::firecommon::fireShip)
            insertAnimationFrame(frame);
        setSpeed(0.8f);
        setReward(rewards::enemy);
    }
};

// The start's banner and music belong to a stage's first section.
class Arrival : public StageSection {
public:
    void enter() override {
        StageSection::enter();
        activate();
    }
    void tick(float dt) override {
        StageSection::tick(dt);
        if (state == sectionstates::active && sectionTime > 3)
            exit();
        else if (state == sectionstates::exiting)
            deactivate();
    }
};

class Section : public StageSection {
public:
    void initEnemies() override {
        auto batch = std::make_shared<SpriteBatch>("firecommon.png");
        batch->setPosition(0, 280);
        addChild(batch);
        for (int name : {ship1, ship2, ship3, ship4})
            enlist<Ship>(name, *batch);
    }
    void enter() override {
        StageSection::enter();
        activate();
    }
    void exit() override {
        StageSection::exit();
        exitTime = GameControl::getInstance()->getStageInOutDuration();
    }
    void checkForEnemyReset() override { playWaves(waves); }
};

}

void StandInStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::firebirdshot, soundfxtypes::firebirdshot, bgmtypes::firestage);
    addSection<Arrival>(foreground, 1);
    addSection<Section>(foreground, 2);
    start(enterSeconds);
}

void StandInStage::stageTick(float dt) {
    BasicStage::stageTick(dt);
    const bool over = stageTime > length;
    endWithBoss(over, over, exitSeconds);
}
