#pragma once

// The frozen lake on which every way of the Ice world ends, whoever waits there: icebergs drift by, two other worlds
// are mirrored in the ice, and after a while so is the aurora.

#include "IceD_IcyLake_Aurora.h"
#include "LastSection.h"

#include <array>

class IceLake : public LastSection {
public:
    void enter() override;

protected:
    explicit IceLake(float auroraBegin); // the second at which it appears

    void updateSection(float dt) override;

    std::shared_ptr<SpriteBatch> bosses, enemies;

private:
    std::shared_ptr<SpriteBatch> scenery;
    std::array<std::shared_ptr<Sprite>, 2> worlds;
    std::array<std::shared_ptr<Sprite>, 6> icebergs; // in the order in which they come
    IceD_IcyLake_Aurora aurora;
    float auroraBegin;
    float icebergClock = 0;
    std::size_t nextIceberg = 0;

    void addIcebergs();
    void sendIceberg();
};
