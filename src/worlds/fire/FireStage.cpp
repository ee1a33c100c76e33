#include "FireStage.h"

#include "FireA_Mountains.h"
#include "FireC1_LavaOcean.h"
#include "FireD1_InsideDome.h"
#include "FireE_ThroughTheRing.h"
#include "GameControl.h"

namespace {

constexpr float departureSeconds = 5.8f;

}

void FireStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::firebirdshot, soundfxtypes::firebossclose, bgmtypes::firestage);
    auto background = std::make_shared<Fire_CommonBackground>();
    addChild(background, 0);
    addSection<FireA_Mountains>(foreground, 1, *background);
    if (GameControl::getInstance()->getDifficultyLevel() != _typeDifficulty::beginner) {
        auto& ocean = addSection<FireC1_LavaOcean>(foreground, 2, *background);
        addSection<FireD1_InsideDome>(foreground, 4, *background, ocean);
        lastSection = &addSection<FireE_ThroughTheRing>(foreground, 5, *background);
    }
    start(FireA_Mountains::getEnterDuration());
}

void FireStage::stageTick(float dt) {
    BasicStage::stageTick(dt);
    if (lastSection)
        endWithBoss(lastSection->bossIsDying(), lastSection->bossIsDead(), departureSeconds);
}
