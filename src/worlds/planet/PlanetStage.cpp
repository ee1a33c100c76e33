#include "PlanetStage.h"

#include "GameControl.h"
#include "PlanetA_Clouds.h"
#include "PlanetB_OpposingWinds.h"
#include "PlanetC_RedSpot.h"
#include "PlanetD_MetallicSea.h"
#include "PlanetE_ElectricGalleries.h"
#include "PlanetF_Core.h"
#include "PlanetSky.h"

// Each section covers the next one: what it sent last is seen to its end.
void PlanetStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::planetlight_a, soundfxtypes::planetbossexp, bgmtypes::planetstage);
    auto sky = std::make_shared<PlanetSky>();
    addChild(sky, 0);
    addSection<PlanetA_Clouds>(foreground, 7, *sky);
    addSection<PlanetB_OpposingWinds>(foreground, 6, *sky);
    addSection<PlanetC_RedSpot>(foreground, 5);
    addSection<PlanetD_MetallicSea>(foreground, 4);
    addSection<PlanetE_ElectricGalleries>(foreground, 3);
    addSection<PlanetF_Core>(foreground, 2);
    start();
}

void PlanetStage::stageComplete() {
    auto& game = *GameControl::getInstance();
    game.setStageTime(stageTime);
    game.increaseTotalGameTime(stageTime);
    state = stagestates::waitingForExit;
}
