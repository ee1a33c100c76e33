#pragma once

// What all sections of the Fire world share: the sky behind them.

#include "Fire_CommonBackground.h"
#include "StageSection.h"

class FireSection : public StageSection {
public:
    explicit FireSection(Fire_CommonBackground& background) : background(background) {}

protected:
    Fire_CommonBackground& background;

    // A batch whose origin is the top left corner of the play area, once the section is in place at (0, -40).
    std::shared_ptr<SpriteBatch> addBatch(const std::string& file, int z);
};
