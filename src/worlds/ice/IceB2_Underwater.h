#pragma once

// The view sinks below the ice, to shoals, eels, seahorses and what is left of IceMiniboss. Its scenery comes up from
// below, and so do its enemies: their y counts from far above the play field, -400 at its top and -680 at its bottom.

#include "ScrollingStripe.h"
#include "StageSection.h"

class IceB2_Underwater : public StageSection {
public:
    IceB2_Underwater();

    void initEnemies() override;
    void enter() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum Phase { rising, darkening, passing, leaving };

    std::shared_ptr<SpriteBatch> scenery, enemies, wrecks, front;
    std::shared_ptr<Sprite> surface;
    std::shared_ptr<ScrollingStripe> ice; // hangs down in front of the ship

    static void addRays(Sprite& strip);
    void sendStones(const Rect& picture, float delay);
};
