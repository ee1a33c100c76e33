#pragma once

// Over erupting mountains to the giant volcano. The ship climbs its whole flank, past the cannons in it, while the
// mountains sink away below, and slides into the tunnel near the top.

#include "IceB1_Cryovolcanoes_Cryovolcano.h"
#include "IceVolcano.h"
#include "ScrollingStripe.h"

class IceB1_Cryovolcanoes : public IceVolcano {
public:
    IceB1_Cryovolcanoes();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { overMountains, arriving, climbing, intoTheTunnel, left };

    void updateCryovolcanoes(float dt, bool erupting);
    void startClimb();
    void glow(float climbed);

    ActionRun journey; // of the giant volcano past the ship
    std::shared_ptr<SpriteBatch> fliers;
    std::shared_ptr<Sprite> sky, cornerPlanet;
    std::vector<std::shared_ptr<Sprite>> moons;
    std::vector<std::shared_ptr<ScrollingStripe>> ranges; // from afar to near
    std::vector<IceB1_Cryovolcanoes_Cryovolcano> volcanoes;
};
