#include "FireStage.h"

#include "FireA_Mountains.h"
#include "FireBC2D2_FireCave.h"
#include "FireB_Beginner_FireCave.h"
#include "FireC1_LavaOcean.h"
#include "FireC_Beginner_DarkClouds.h"
#include "FireD1_InsideDome.h"
#include "FireE_ThroughTheRing.h"
#include "Fire_CommonBackground.h"

Fire_CommonBackground& FireStage::initWorld() {
    useSounds(soundfxtypes::firebirdshot, soundfxtypes::firebossclose, bgmtypes::firestage);
    auto background = std::make_shared<Fire_CommonBackground>();
    addChild(background, 0);
    return *background;
}

void FireStage::initStage(const std::shared_ptr<Node>& foreground) {
    Fire_CommonBackground& background = initWorld();
    addSection<FireA_Mountains>(foreground, 1, background);
    addSection<FireBC2D2_FireCave>(foreground, 3);
    auto& ocean = addSection<FireC1_LavaOcean>(foreground, 2, background);
    auto& dome = addSection<FireD1_InsideDome>(foreground, 4, background, ocean);
    ocean.setOnlyOnPath(FireBC2D2_FireCave::intoTheOpen);
    dome.setOnlyOnPath(FireBC2D2_FireCave::intoTheOpen);
    addSection<FireE_ThroughTheRing>(foreground, 5, background);
    start();
}

void FireStage_Beginner::initStage(const std::shared_ptr<Node>& foreground) {
    Fire_CommonBackground& background = initWorld();
    addSection<FireA_Mountains>(foreground, 1, background);
    addSection<FireB_Beginner_FireCave>(foreground, 3);
    addSection<FireC_Beginner_DarkClouds>(foreground, 2, background);
    start();
}
