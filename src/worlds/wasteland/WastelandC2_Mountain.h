#pragma once

// Down through the hollow mountain, between its girders, to the ground, where the crawler comes. When that has fallen,
// a cut blows it to pieces, and the mountain slides away and uncovers the dunes.

#include "ScrollingMonolith.h"
#include "StageSection.h"

class WastelandMiniboss2;

class WastelandC2_Mountain : public StageSection {
public:
    WastelandC2_Mountain();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { entering, descending, landing, onTheGround, wallInSight, cut, leaving };

    struct Girder {
        std::shared_ptr<Sprite> row;
        float nextTime; // on the section's clock
    };

    std::shared_ptr<SpriteBatch> innerWall, scenery, girdersInFront, debris, enemies, commonEnemies;
    std::unique_ptr<ScrollingMonolith> monolith;
    std::vector<std::shared_ptr<ScrollingStripe>> floor;
    std::vector<Girder> girders;
    std::shared_ptr<Sprite> endWall, endWallTop, flash;
    WastelandMiniboss2* miniboss = nullptr;

    void addEndWall();
    void sendGirders();
    void sendGirder(int index, Vec2 way, float seconds, float interval);
    void land();
    void blow();
    void slideAway();
};
