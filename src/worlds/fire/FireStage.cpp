#include "FireStage.h"

#include "FireA_Mountains.h"
#include "FireC1_LavaOcean.h"
#include "FireD1_InsideDome.h"
#include "GameControl.h"

void FireStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::firebirdshot, soundfxtypes::firebirdshot, bgmtypes::firestage);
    auto background = std::make_shared<Fire_CommonBackground>();
    addChild(background, 0);
    addSection<FireA_Mountains>(foreground, 1, *background);
    if (GameControl::getInstance()->getDifficultyLevel() != _typeDifficulty::beginner) {
        auto& ocean = addSection<FireC1_LavaOcean>(foreground, 2, *background);
        addSection<FireD1_InsideDome>(foreground, 4, *background, ocean);
    }
    start(FireA_Mountains::getEnterDuration());
}

void FireStage::stageTick(float dt) {
    BasicStage::stageTick(dt);
}
