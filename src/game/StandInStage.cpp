#include "StandInStage.h"

#include "sheet_firecommon.h"

namespace {

constexpr float enterSeconds = 3, length = 27;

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
    Arrival() { exitSeconds = 0.1f; }
    void updateSection(float) override {
        if (state == sectionstates::active && sectionTime > enterSeconds)
            exit();
    }
};

class Crossing : public LastSection {
public:
    void initEnemies() override {
        script = waves;
        setPosition(restPosition);
        enlistSeveral<Ship>(4, ship1, *addBatch("firecommon.png", 0));
    }
    bool bossIsDying() const override { return sectionTime > length; }
    bool bossIsDead() const override { return bossIsDying(); }
};

}

void StandInStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::firebirdshot, soundfxtypes::firebirdshot, bgmtypes::firestage);
    addSection<Arrival>(foreground, 1);
    addSection<Crossing>(foreground, 2);
    start(enterSeconds);
}
