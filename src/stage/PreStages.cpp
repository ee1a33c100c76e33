#include "BasicPreStage.h"

std::unique_ptr<BasicPreStage> BasicPreStage::create(int, SpriteBatch&) {
    return nullptr;
}
