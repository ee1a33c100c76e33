#pragma once

// A gun pod pushed along by bursts of its exhaust, which burns whoever comes near. Between two bursts it sinks back and
// fires a fan from each shoulder. It goes on like this until a burst takes it off the screen. Its one leg says where it
// is heading, and how long a burst and the drift after it take:
//
//     {11, pod2, 0, {509, -60}, {left(2, 1.5f)}},

#include "Enemy_Basic.h"
#include "MultipleShot.h"

#include <array>

class Enemy_PropelledCannon : public Enemy_Basic {
public:
    static constexpr Leg up(float burst, float drift) { return stunt(0, {burst, drift}); }
    static constexpr Leg left(float burst, float drift) { return stunt(1, {burst, drift}); }
    static constexpr Leg right(float burst, float drift) { return stunt(2, {burst, drift}); }

    Enemy_PropelledCannon(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override { setPosition(position); }
    void spawn() override;
    void die() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void updateTrajectory() override;
    void playLeg(int index) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override;

private:
    enum Phase { burst, drifting }; // the legs of its path, again and again
    struct Heading;
    static const std::array<Heading, 3> headings; // by its leg

    bool hasLeft() const;
    void fire();

    struct Gun {
        MultipleShot fan;
        Vec2 muzzle;
    };
    std::array<Gun, 2> guns;
    std::shared_ptr<Sprite> flame;
    const Heading* heading = nullptr;
};
