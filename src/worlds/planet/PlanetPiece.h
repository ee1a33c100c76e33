#pragma once

// A body that flies with others but can be shot down on its own: one of the paired rocks, one particle of a swarm. It
// shows its hits, and fades when it is shot down. Its enemy sends it on its way and ticks it.

#include "CollidableArea.h"
#include "Reward.h"
#include "Sprite.h"

#include <span>

class PlanetPiece : public CollidableArea {
public:
    bool isShotDown() const { return health < 1; }
    bool isGone() const { return !sprite->visible(); }

    hitstyle isHit(int power) override { return isHit(power, true); }
    hitstyle harmfulFriendlyFire(int power) override { return isHit(power, false); }

protected:
    PlanetPiece(std::shared_ptr<Sprite> sprite, int fullHealth, const Reward& reward);

    void begin(); // a new life
    void appear();
    void disappear(); // nothing touches it any more
    void updateLooks(float dt, std::span<const Rect> pictures);

    std::shared_ptr<Sprite> sprite;

private:
    hitstyle isHit(int power, bool byPlayer);

    int maximumHealth;
    Reward reward;
    float flashTimer = 0, pictureClock = 0;
    std::size_t picture = 0;
};
