/*
 * Fills the two stages of the Wasteland with their sections and starts them once the last one is
 * in. In the usual stage the paths of the storm choose between pyramids and mountain, and the
 * dunes are built with the storm itself; the beginners' stage has neither storm nor choice.
 */
#include "WastelandStage.h"

#include "WastelandA_Clouds.h"
#include "WastelandB_Storm.h"
#include "WastelandC1_Pyramids.h"
#include "WastelandC2_Mountain.h"
#include "WastelandC_Beginner_Dunes.h"
#include "WastelandD_Dunes.h"

void WastelandStage::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::wastethunder, soundfxtypes::wastebossboomer, bgmtypes::wastelandstage);
    addSection<WastelandA_Clouds>(foreground, 2);
    // Kept by reference, because the dunes take it as an argument further down.
    auto& storm = addSection<WastelandB_Storm>(foreground, 1);
    addSection<WastelandC1_Pyramids>(foreground, 0).setOnlyOnPath(WastelandB_Storm::toThePyramids);
    addSection<WastelandC2_Mountain>(foreground, 4).setOnlyOnPath(WastelandB_Storm::intoTheMountain);
    addSection<WastelandD_Dunes>(foreground, 3, storm);
    start();
}

void WastelandStage_Beginner::initStage(const std::shared_ptr<Node>& foreground) {
    useSounds(soundfxtypes::wastethunder, soundfxtypes::wastebossboomer, bgmtypes::wastelandstage);
    addSection<WastelandA_Clouds>(foreground, 2);
    addSection<WastelandC1_Pyramids>(foreground, 0);
    addSection<WastelandC_Beginner_Dunes>(foreground, 3);
    start();
}
