#pragma once

// A torrent of ice that sweeps across the screen, through the place where its row of a wave script puts it. First its
// front looks out there for a moment, then it is as hard as rock to ship and shots. The row's one leg tells its
// direction in degrees, counter-clockwise from the right, how long and thick it is, and how many seconds it takes:
//
//     {58, torrent1, 0, {360, -300}, {Enemy_IceTorrent::sweep(90, 300, 180, 3)}},

#include "Enemy.h"

class Enemy_IceTorrent : public Enemy {
public:
    static constexpr Leg sweep(float angle, float length, float thickness, float seconds) {
        return stunt(0, {angle, length, thickness, seconds});
    }

    Enemy_IceTorrent(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void tickActive(float dt) override;

private:
    std::shared_ptr<Sprite> torrent; // moves through the place of the enemy's own sprite, and is turned with it
    Action course;
    ActionRun flight;
};
