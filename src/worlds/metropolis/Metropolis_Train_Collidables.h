#pragma once

// What of the train is solid. Closed, it is a block with a roof on which the ship slides; open, the ship flies between
// its floor and its ceiling. All lengths count from the lower left corner of the cars, which may be drawn smaller.

#include "CollidableArea.h"

class Metropolis_Train_Collidables {
public:
    Metropolis_Train_Collidables();

    void addClosedTrain(const Node& cars);
    void addOpenTrain(const Node& cars);
    void addCeiling(const Node& cars, float top);

private:
    CollidableWall walls, roof;
};
