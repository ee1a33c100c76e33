#pragma once

// An armoured block with two jointed arms, one above and one below, and a beam across the screen at the end of each.
// Only a small spot between the arms can be hurt. Besides the path, its rows of a wave script hold orders for the arms,
// each with the second at which it is given. The guns point along straight arms; otherwise they stay level. Angles are
// degrees, as seen when it looks to the left:
//
//     {34.5f, guns1, 0, {300, 80}, {aim(0, 0, 40, -40, true, false), aim(2, 2, 90, -90, false, true), move(0, -220)}},

#include "Enemy_Basic.h"

#include <array>
#include <vector>

class Enemy_ArticulatedGuns : public Enemy_Basic {
public:
    // Both arms turn to these angles in so many seconds.
    static constexpr Leg aim(float time, float seconds, float top, float bottom, bool straight, bool fire) {
        return stunt(aiming, {time, float(straight), float(fire), top, bottom, seconds});
    }
    static constexpr Leg behaviorChange(float time, bool straight, bool fire) {
        return stunt(keeping, {time, float(straight), float(fire)});
    }
    // From now on they swing about the vertical by up to so many degrees, as mirror images or each on its own.
    static constexpr Leg randomMove(float time, float range, bool synchronous, bool straight, bool fire) {
        return stunt(synchronous ? swingingTogether : swinging, {time, float(straight), float(fire), range});
    }

    Enemy_ArticulatedGuns(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;
    void setColor(Color color) override;
    void spawn() override;
    void die() override;
    void tick(float dt) override;
    void resetEntity() override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override { return Enemy_Basic::isHit(power); }

protected:
    void insertStunt(const Leg& leg) override { orders.push_back(leg); }
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum Order { aiming, keeping, swinging, swingingTogether };
    // Both arms know only how far they are raised from the level, above or below: they are mirror images.
    struct Arm {
        bool isLower;
        std::shared_ptr<Sprite> upper, fore, beam;
    };

    void assemble(const Arm& arm);
    void takeOrder();
    void obey(const Leg& order);
    void fire(bool on);
    float clockwise(const Arm& arm, float raised) const; // also the other way about
    void raise(const Arm& arm, float degrees, float seconds);
    void alignGun(const Arm& arm);
    void swing(const Arm& arm);

    std::shared_ptr<Sprite> base;
    std::array<Arm, 2> arms;
    std::vector<std::shared_ptr<Sprite>> solid; // all but the beams
    std::vector<Leg> orders;                    // of this wave
    std::size_t nextOrder = 0;
    float orderClock = 0, swingRange = 0;
    float warning = 0; // seconds until the beams burn
    bool straight = false, firing = false, together = false;
    int flicker = 0;
};
