#pragma once

// Burning debris thrown out of the depth at the viewer: dark at first, it brightens and grows as it comes, and hits
// only where it arrives.

#include "ZoomingShot.h"

class FireD1_InsideDome_ExplosionFragment : public ZoomingShotUnit {
public:
    using ZoomingShotUnit::ZoomingShotUnit;

    using ZoomingShotUnit::tick;
    void tick(float dt, Vec2 centre) override;
};

class ExplosionFragments : public LauncherOf<FireD1_InsideDome_ExplosionFragment> {
public:
    ExplosionFragments(SpriteBatch& batch, int z);

    // Towards a place `way` from the start. False while all are on their way.
    bool fire(Vec2 start, Vec2 way, float zoomSeconds);
};
