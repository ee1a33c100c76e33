#pragma once

// A dragonfly that lays eggs on the legs that say `fire`. An egg drifts off, and soon a larva creeps out of it and
// rushes at the ship. The dragonfly is free for its next wave, with new eggs, when the last of them is gone.

#include "Enemy_SimpleShot.h"

class Enemy_EggsDragonfly_Egg : public BasicShotUnit {
public:
    explicit Enemy_EggsDragonfly_Egg(std::shared_ptr<Sprite> sprite);

    void lay(Vec2 place, const BasicEntity* prey);

    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;
    hitstyle isHit(int power) override;
    void hit(hitstyle) override {} // it kills by its touch, without a spark

private:
    enum class Stage { egg, hatching, larva, broken };

    void begin(Stage next);
    void hatch();
    void rush();

    std::shared_ptr<Sprite> hatchling; // behind the shell
    std::weak_ptr<const BasicEntity> prey;
    Vec2 direction; // to where the prey was
    Stage stage = Stage::egg;
    float clock = 0; // since the stage began
};

class Enemy_EggsDragonfly : public Enemy_SimpleShot {
public:
    Enemy_EggsDragonfly(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    bool fire(Vec2 from) override;
    bool isDone() const override { return eggs.noShotsOnscreen(); }
    void addEnemyCollisionRect() override;

private:
    struct Eggs : LauncherOf<Enemy_EggsDragonfly_Egg> {
        Eggs() { areaType = collidableareatypes::enemy; }
    } eggs;

    int eggsLaid = 0;
    Vec2 lastPosition;
};
