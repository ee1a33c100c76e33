#pragma once

// The Planet: six sections in a row, the same for everybody. When its guardian has fallen the last battle begins at
// once, without a status screen.

#include "BasicStage.h"

class PlanetStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;

protected:
    void stageComplete() override;
};
