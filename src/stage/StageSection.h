#pragma once

// One part of a world: its scenery, its enemies and the script that sends them. Enemies are made once and come again in
// many waves. Those that are scheduled without a start time stand in the scenery and begin to live when they come into
// view. The stage enters a section when the one before it leaves; the section itself decides when its own entry and
// exit are over.

#include "Enemy_Basic.h"
#include "ItemCarrier.h"
#include "Wave.h"

#include <concepts>
#include <map>
#include <span>
#include <vector>

class PlayerShip;
class SpriteBatch;

enum class sectionstates {
    idle,
    ready, // enters next
    active,
    exiting, // the next one may come already
    done,
};

class StageSection : public Node {
public:
    StageSection();

    // Set up by the stage, in this order. Front scenery goes into the foreground node, above ship and enemies.
    void setForeground(const std::shared_ptr<Node>& node) { foreground = node; }
    virtual void initEnemies() {}
    void setPlayerShip(PlayerShip& ship); // the target of every enemy

    virtual void enter() { setVisible(true); }
    virtual void activate();
    virtual void exit() { state = sectionstates::exiting; }
    virtual void deactivate();
    virtual void tick(float dt);
    void tickLeftItems(float dt); // after its end: carriers and items still on their way

    void setState(sectionstates newState) { state = newState; }
    sectionstates getState() const { return state; }
    void setFreezeTime(bool freeze) { frozen = freeze; } // no clock and no new waves; what lives goes on
    float getSectionTime() const { return sectionTime; }
    int getNumEnemies() const { return int(enemies.size()); }
    BasicEntity* getEnemy(int index) const { return enemies.at(std::size_t(index)).get(); }

    void setOpacity(std::uint8_t opacity) override; // darkens everything in it, and fades it out in the last quarter

protected:
    // Called every tick while the section's clock runs; calls playWaves.
    virtual void checkForEnemyReset() {}
    // The section's own course, every tick: it goes from phase to phase, and phaseTime counts from the phase's begin.
    virtual void updateSection(float /*dt*/) {}

    // Makes an enemy and gives it a name (a number) for the scripts. Enemies are drawn in the order of their making.
    template <class Kind, class... Extra>
    Kind& enlist(int name, SpriteBatch& batch, Extra&&... extra) {
        auto enemy = std::make_shared<Kind>(batch, nextZ[&batch], std::forward<Extra>(extra)...);
        nextZ[&batch] = enemy->getNextZ();
        return append(name, std::move(enemy));
    }
    // For one that was made in another way.
    template <class Kind>
    Kind& append(int name, std::shared_ptr<Kind> enemy) {
        Kind& made = *enemy;
        if constexpr (std::derived_from<Kind, Enemy_Basic>)
            byName[name] = &made;
        enemies.push_back(std::move(enemy));
        return made;
    }
    // The section's item carrier, which flies in the main batch (whose y counts from the top of the screen) unless it
    // belongs to the scenery.
    ItemCarrier& enlistCarrier(int name, _typeItem item);
    ItemCarrier& enlistCarrier(int name, _typeItem item, SpriteBatch& batch);
    Enemy_Basic& enemy(int name) const { return *byName.at(name); }

    void playWaves(std::span<const Wave> waves);
    // Schedules the enemy when it has finished exactly `wave` lives, is idle and the time has come. True only then.
    virtual bool prepareEnemy(Enemy_Basic& enemy, int wave, Vec2 start, float time);
    bool readyForEnemyReset(const BasicEntity& enemy, float time, int wave) const;

    std::shared_ptr<Node> foreground;
    PlayerShip* playerShip = nullptr;
    float sectionTime = 0, phaseTime = 0;
    int phase = 0;
    float exitTime = 0;    // set when it exits: so long it is still seen
    float temperature = 0; // below 0 cold, above 0 hot
    sectionstates state = sectionstates::idle;
    bool frozen = false;

private:
    std::vector<std::shared_ptr<BasicEntity>> enemies;
    std::vector<ItemCarrier*> carriers;
    std::map<int, Enemy_Basic*> byName;      // those that fly paths
    std::map<const SpriteBatch*, int> nextZ; // looked up, never walked through

    ItemCarrier& addCarrier(int name, _typeItem item, SpriteBatch& batch, int z);
    bool itsTimeHasCome(const BasicEntity& enemy) const;
};
