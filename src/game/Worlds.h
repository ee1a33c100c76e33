#pragma once

// Makes the stage of a world.

#include "GameTypes.h"

#include <memory>

class BasicStage;

std::shared_ptr<BasicStage> makeStage(_typeStage world, _typeDifficulty difficulty);
