#include "Worlds.h"

#include "FireStage.h"
#include "StandInStage.h"

std::shared_ptr<BasicStage> makeStage(_typeStage world, _typeDifficulty difficulty) {
    const bool beginner = difficulty == _typeDifficulty::beginner;
    if (world == _typeStage::fire)
        return beginner ? std::make_shared<FireStage_Beginner>() : std::make_shared<FireStage>();
    return std::make_shared<StandInStage>();
}
