#pragma once

// The battleship of the Water world: a hull five screens long with guns on all sides, and WaterMiniboss at its stern.
// Its section moves it, tells it which side to arm, and whether it is near enough to be touched. It has no life of its
// own: it is lost with its engines.

#include "BasicEntity.h"
#include "BattleshipParts.h"
#include "BattleshipWeapons.h"
#include "CaveWalls.h"
#include "WaterMiniboss.h"

class Battleship : public BasicEntity {
public:
    static constexpr float fullScale = 2;

    Battleship(SpriteBatch& batch, int z);

    void setValidForImpact(bool near);
    // Down is the keel, right the bow, up the deck.
    void activateWeaponsBySide(directions side);
    void deactivateWeaponsBySide(directions side);
    void dropTunnelCover() { cover->releaseCover(); }
    WaterMiniboss& getPropulsion() const { return *propulsion; }

    void setEntTarget(BasicEntity* target) override;
    void tick(float dt) override;
    int getNextZ() const override { return nextZ; }

private:
    struct Gun {
        directions side;
        std::unique_ptr<BattleshipWeapon> weapon;
    };

    void assembleBattleship();
    void initWeapons(SpriteBatch& batch);

    std::shared_ptr<Sprite> stern;
    std::unique_ptr<WaterMiniboss> propulsion;
    std::vector<Gun> guns;
    std::unique_ptr<BattleshipTunnelCover> cover;
    std::unique_ptr<BattleshipTopWing> wing; // not everywhere
    std::vector<std::unique_ptr<BattleshipCrack>> cracks;
    CaveWalls walls;
    int nextZ;
};
