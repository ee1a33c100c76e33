#include "Worlds.h"

#include "FireStage.h"
#include "StandInStage.h"

std::shared_ptr<BasicStage> makeStage(_typeStage, _typeDifficulty) {
    return std::make_shared<StandInStage>();
}
