#include "WaterStage.h"

#include "WaterA_Battleship.h"
#include "WaterA_Beginner_Sea.h"
#include "WaterB1_MeteorRain.h"
#include "WaterB2_Tsunami.h"
#include "WaterB_Beginner_Jungle.h"
#include "WaterC_Beginner_Lake.h"
#include "WaterC_Jungle.h"
#include "WaterD_Lake.h"

void WaterStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::watertsunami, soundfxtypes::waterbossunsplit, bgmtypes::waterstage);
    auto& battleship = addSection<WaterA_Battleship>(foreground, 1);
    addSection<WaterB1_MeteorRain>(foreground, 0).setOnlyOnPath(WaterA_Battleship::throughTheClouds);
    addSection<WaterB2_Tsunami>(foreground, 2).setOnlyOnPath(WaterA_Battleship::overTheSea);
    auto& jungle = addSection<WaterC_Jungle>(foreground, 4, battleship);
    addSection<WaterD_Lake>(foreground, 3, jungle);
    start();
}

void WaterStage_Beginner::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::watertsunami, soundfxtypes::waterbossunsplit, bgmtypes::waterstage);
    addSection<WaterA_Beginner_Sea>(foreground, 0);
    addSection<WaterB_Beginner_Jungle>(foreground, 2);
    addSection<WaterC_Beginner_Lake>(foreground, 1);
    start();
}
