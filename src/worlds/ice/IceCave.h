#pragma once

// What the caves in the ice have in common: they slide in behind a gate of rock that passes in front of the ship, and
// out behind another one. Ceiling and floor are solid. Their enemies count from the top of the screen.

#include "CollidableArea.h"
#include "IceCliffs.h"
#include "ScrollingTilemap.h"
#include "StageSection.h"

class IceCave : public StageSection {
public:
    void enter() override;

protected:
    explicit IceCave(float enterSeconds);

    void updateSection(float dt) override;

    bool hasArrived() const { return slide.done(); }
    // Behind the ship light wanders through a wall of ice, in front of which cliffs hang and stand. All of it stands
    // still at first.
    struct Tops {
        float wall, hanging, standing;
    };
    void addBackground(const Tops& tops, int z);
    void scrollBackground();
    // What can be touched of ceiling and floor, in every tick in which they are solid: from the strip on, so far.
    // Nothing kills until the gate has passed, and a moment longer: behind it nobody sees them, nor the ship.
    void addWalls(const Node& strip, float width);
    // The picture covers the joint to the next section. It goes that far to the left, with the section, which exits.
    struct Gate {
        Rect picture;
        Vec2 scale;
        bool mirrored;
    };
    void leave(const Gate& gate, float way, float seconds);

    std::shared_ptr<SpriteBatch> scenery, enemies;

private:
    float enterSeconds;
    ActionRun slide, gatePasses;
    std::shared_ptr<ScrollingTilemap> backWall;
    IceCliffs cliffs;
    CollidableWall rock;

    std::shared_ptr<Sprite> addGate(const Gate& gate, Vec2 anchor, Vec2 place);
};
