#pragma once

// One part of a world: its scenery, its enemies and the script that sends them. Enemies are made once and come again in
// many waves. Those that are scheduled without a start time stand in the scenery and begin to live when they come into
// view. The stage enters a section when the one before it leaves; when it leaves itself, and how long that takes, is up
// to the section. A new one makes its scenery in the constructor, its enemies and the choice of their script in
// initEnemies, and goes its course in updateSection.

#include "PathChoice.h"
#include "Wave.h"

#include <map>
#include <span>
#include <string>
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
    ~StageSection() override;

    // Set up by the stage, in this order. Front scenery goes into the foreground node, above ship and enemies.
    void setForeground(const std::shared_ptr<Node>& node) { foreground = node; }
    virtual void initEnemies() {}
    void setPlayerShip(PlayerShip& ship); // the target of every enemy

    virtual void enter(); // shows it, lets it rise and calls activate; new ships come from the left
    virtual void activate();
    virtual void exit(); // the next one enters; this one is done after exitSeconds, or decides that itself
    virtual void deactivate();
    virtual void tick(float dt);
    void tickLeftItems(float dt); // after its end: carriers and items still on their way

    void setState(sectionstates newState) { state = newState; }
    sectionstates getState() const { return state; }
    void setFreezeTime(bool freeze) { frozen = freeze; } // no clock and no new waves; what lives goes on
    float getSectionTime() const { return sectionTime; }
    float getEnterDuration() const { return enterDuration; } // seconds until it has risen
    int getNumEnemies() const { return int(enemies.size()); }
    BasicEntity* getEnemy(int index) const { return enemies.at(std::size_t(index)).get(); }
    std::string className() const; // says which section it is, for tools and errors

    // Which arrow of its fork the player chose, 1 or 2, and 0 before that.
    int getPath() const { return path; }
    // Behind a fork: is it seen only by those who chose this path?
    void setOnlyOnPath(int only) { onlyOnPath = only; }
    bool liesOnPath(int chosen) const { return onlyOnPath == 0 || onlyOnPath == chosen; }

    void setOpacity(std::uint8_t opacity) override; // darkens everything in it, and fades it out in the last quarter

protected:
    // Where a section rests, and a layer of its scenery or enemies, made from one sheet. With the section at rest the
    // layer's origin is the top left corner of the play field.
    static constexpr Vec2 restPosition{0, -40};
    std::shared_ptr<SpriteBatch> addBatch(const std::string& file, int z);
    // For the constructor of one that waits below the screen and rises into its place as it enters.
    void riseFromBelow(float seconds, Vec2 place = restPosition);
    // Puts front scenery, which goes with the section, into the foreground; the second one makes a layer there.
    void addToForeground(const std::shared_ptr<Node>& scenery, int z = 0);
    std::shared_ptr<SpriteBatch> addFrontBatch(const std::string& file);

    // Called every tick while the section's clock runs.
    virtual void checkForEnemyReset() { playWaves(script); }
    // The section's own course, every tick: it goes from phase to phase, and phaseTime counts from the phase's begin.
    virtual void updateSection(float /*dt*/) {}

    // The road forks: both arrows show for 3.5 s, then `path` is the number of the one that the ship is nearer to.
    void showFork(PathChoice::Arrow first, PathChoice::Arrow second);

    // Makes an enemy. Enemies are drawn and ticked in the order of their making.
    template <class Kind, class... Extra>
    Kind& make(SpriteBatch& batch, Extra&&... extra) {
        auto enemy = std::make_shared<Kind>(batch, nextZ[&batch], std::forward<Extra>(extra)...);
        Kind& made = *enemy;
        nextZ[&batch] = made.getNextZ();
        enemies.push_back(std::move(enemy));
        return made;
    }
    // Makes one that the scripts call by a name, which is a number from an enumeration of the section's own.
    template <class Kind, class... Extra>
    Kind& enlist(int name, SpriteBatch& batch, Extra&&... extra) {
        Kind& made = make<Kind>(batch, std::forward<Extra>(extra)...);
        byName[name] = &made;
        return made;
    }
    // Makes several alike, whose names follow one another.
    template <class Kind, class... Extra>
    void enlistSeveral(int count, int firstName, SpriteBatch& batch, Extra&&... extra) {
        for (int i = 0; i < count; i++)
            enlist<Kind>(firstName + i, batch, extra...);
    }
    // The same, but each one is made with the one before it, and the first one with none.
    template <class Kind>
    void enlistChain(int count, int firstName, SpriteBatch& batch) {
        Kind* previous = nullptr;
        for (int i = 0; i < count; i++)
            previous = &enlist<Kind>(firstName + i, batch, previous);
    }
    // Makes one that stands in the scenery and waits to be seen.
    template <class Kind, class... Extra>
    Kind& place(SpriteBatch& batch, Extra&&... extra) {
        Kind& made = make<Kind>(batch, std::forward<Extra>(extra)...);
        made.setState(entitystates::scheduled);
        return made;
    }
    // The section's item carrier, which flies in the main batch (whose y counts from the top of the screen) unless it
    // belongs to the scenery.
    ItemCarrier& enlistCarrier(int name, _typeItem item);
    ItemCarrier& makeCarrier(_typeItem item, SpriteBatch& batch);

    // The rows' starts count from the origin, for those that start on something that moves.
    void playWaves(std::span<const Wave> waves, Vec2 origin = {});
    // Schedules the enemy when it has finished exactly `wave` lives, is idle and the time has come. True only then.
    bool prepareEnemy(Enemy& enemy, int wave, Vec2 start, float time);
    bool readyForEnemyReset(const BasicEntity& enemy, float time, int wave) const;

    std::span<const Wave> script;
    std::shared_ptr<Node> foreground;
    PlayerShip* playerShip = nullptr;
    float sectionTime = 0, phaseTime = 0;
    int phase = 0;
    int path = 0;
    float exitSeconds = 0, exitTime = 0; // how long it is still seen when it exits, and what is left of that
    float temperature = 0;               // below 0 cold, above 0 hot
    sectionstates state = sectionstates::idle;
    bool frozen = false;

private:
    std::vector<std::shared_ptr<BasicEntity>> enemies;
    std::vector<ItemCarrier*> carriers;
    std::map<int, Enemy*> byName;
    std::map<const SpriteBatch*, int> nextZ; // looked up, never walked through
    std::vector<std::shared_ptr<Node>> frontScenery;
    float enterDuration = 0;
    Vec2 enterPlace;
    int onlyOnPath = 0;
    bool choosingPath = false;

    void clearForeground();
    bool itsTimeHasCome(const BasicEntity& enemy) const;
};
