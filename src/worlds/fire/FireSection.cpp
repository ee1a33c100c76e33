#include "FireSection.h"

#include "Engine.h"

std::shared_ptr<SpriteBatch> FireSection::addBatch(const std::string& file, int z) {
    auto batch = std::make_shared<SpriteBatch>(file);
    batch->texture()->setNearest(true);
    batch->setPosition(0, Engine::get().visibleSize().height);
    addChild(batch, z);
    return batch;
}
