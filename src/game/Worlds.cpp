/*
 * Picks a stage class by world and difficulty and hands back a new object on each call, owned by
 * the caller.
 */
#include "Worlds.h"

#include "FireStage.h"
#include "IceStage.h"
#include "MetropolisStage.h"
#include "PlanetStage.h"
#include "WastelandStage.h"
#include "WaterStage.h"

namespace {

// Both classes must convert to BasicStage and need no arguments.
template <class Stage, class ForBeginners>
std::shared_ptr<BasicStage> make(_typeDifficulty difficulty) {
    if (difficulty == _typeDifficulty::beginner)
        return std::make_shared<ForBeginners>();
    return std::make_shared<Stage>();
}

}

std::shared_ptr<BasicStage> makeStage(_typeStage world, _typeDifficulty difficulty) {
    switch (world) {
    case _typeStage::fire:
        return make<FireStage, FireStage_Beginner>(difficulty);
    case _typeStage::ice:
        return make<IceStage, IceStage_Beginner>(difficulty);
    case _typeStage::water:
        return make<WaterStage, WaterStage_Beginner>(difficulty);
    case _typeStage::wasteland:
        return make<WastelandStage, WastelandStage_Beginner>(difficulty);
    case _typeStage::metropolis:
        return make<MetropolisStage, MetropolisStage_Beginner>(difficulty);
    // The Planet takes no notice of the difficulty. A world without a case of its own ends up here
    // too, without an error.
    default:
        return std::make_shared<PlanetStage>();
    }
}
