#pragma once

// A drill that bores out of one wall of the fire caves when the ship is near, crosses the passage and disappears in
// the other wall, unless it is shot down on the way.

#include "Enemy_StaticBasic.h"

class FireCaveDrill : public Enemy_StaticBasic {
public:
    FireCaveDrill(SpriteBatch& batch, int z);

    void config(Vec2 start, Vec2 end); // it comes out at the start; the other wall is its length behind the end

    void setVisible(bool visible) override;
    void spawn() override;
    void die() override;

protected:
    void updateEnemy() override;
    void updateSpriteRectAction() override;

private:
    enum class Stage { waiting, emerging, crossing, entering };

    void begin(Stage next);
    void showRubble(Vec2 place);
    void showPart();

    std::shared_ptr<Sprite> rubble;
    Vec2 start, end, direction;
    ActionRun movement;
    Stage stage = Stage::waiting;
    int rubbleFrame = 0;
};
