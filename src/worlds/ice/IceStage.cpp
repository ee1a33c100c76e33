#include "IceStage.h"

#include "IceA_Beginner_Hills.h"
#include "IceA_Hills.h"
#include "IceB1_Cryovolcanoes.h"
#include "IceB2_Underwater.h"
#include "IceB_Beginner_IceCave.h"
#include "IceC1_InsideVolcano.h"
#include "IceC2_CryoBase.h"
#include "IceC_Beginner_IcyLake.h"
#include "IceD_IcyLake.h"

// The hills lie over the water: the view sinks from them into it.
void IceStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::ice3wayshot, soundfxtypes::icebosselec, bgmtypes::icestageintro);
    addSection<IceA_Hills>(foreground, 5);
    addSection<IceB1_Cryovolcanoes>(foreground, 3).setOnlyOnPath(IceA_Hills::overTheVolcanoes);
    addSection<IceC1_InsideVolcano>(foreground, 4).setOnlyOnPath(IceA_Hills::overTheVolcanoes);
    addSection<IceB2_Underwater>(foreground, 1).setOnlyOnPath(IceA_Hills::intoTheWater);
    addSection<IceC2_CryoBase>(foreground, 2).setOnlyOnPath(IceA_Hills::intoTheWater);
    addSection<IceD_IcyLake>(foreground, 0);
    start();
}

void IceStage_Beginner::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::ice3wayshot, soundfxtypes::icebosselec, bgmtypes::icestageintro);
    addSection<IceA_Beginner_Hills>(foreground, 0);
    addSection<IceB_Beginner_IceCave>(foreground, 2);
    addSection<IceC_Beginner_IcyLake>(foreground, 1);
    start();
}
