/*
 * Declares the bodies and the little frame counter that animates most of them. Core, swirl,
 * missile and cells inherit a sprite and the placing of a collision area; the shield is no body
 * itself, only a holder sprite with a chain of cells. The tick methods override nothing and differ
 * in their parameters, so the owner has to call each part's own by its concrete type.
 */
#pragma once

// What the mutant queen is made of. Each part is a body of its own with its own sprite.

#include "BasicEntity.h"

#include <vector>

class EnemyYars_CollidableArea : public CollidableArea {
public:
    explicit EnemyYars_CollidableArea(std::shared_ptr<Sprite> sprite);
    ~EnemyYars_CollidableArea() override;

    Sprite& getSprite() const { return *sprite; }
    using CollidableArea::getCollisionPosition;
    // Without the using line this overload would hide the inherited one that it calls.
    Vec2 getCollisionPosition() const { return getCollisionPosition(*sprite); }

protected:
    std::shared_ptr<Sprite> sprite;

    void addCollisionRect(); // around the sprite's anchor
};

// A picture that steps through its frames.
class FrameLoop {
public:
    FrameLoop(float seconds, int frames) : seconds(seconds), frames(frames) {}
    int advance(float dt); // the frame to show now

private:
    float seconds, clock = 0;
    int frames, frame = 0;
};

class EnemyYars_Enemy : public EnemyYars_CollidableArea { // the core
public:
    EnemyYars_Enemy(Sprite& parent, int z);

    // Until this call the core already moves its wings and collides when ticked, but isHit() turns
    // every shot away.
    void activate() { state = State::exposed; }
    void prepareShot(); // shrinks into the swirl
    bool readyToFire() const;
    void enemyFired(); // the swirl has left
    void reappearAfterShot(float rotation);
    Sprite& getShotSprite() const { return *swirl; }

    void tick(float dt);
    hitstyle isHit(int power) override;

private:
    // After waiting, the states go round: exposed, charging, charged, away, comingBack, exposed.
    // Only in exposed can the core lose health.
    enum class State { waiting, exposed, charging, charged, away, comingBack };

    // Made from the base's sprite, which exists by then because a base is constructed before the
    // members.
    std::shared_ptr<Sprite> swirl;
    State state = State::waiting;
    float timer = 0;
    FrameLoop wings{0.25f, 2}, spin{0.08f, 2};

    void shrink(float share);
    void fall();
};

class EnemyYars_Enemy_Shot : public EnemyYars_CollidableArea { // the core as a flying swirl
public:
    explicit EnemyYars_Enemy_Shot(std::shared_ptr<Sprite> sprite);

    void fire(Vec2 from, Vec2 to, float rotation); // there and back
    bool returned() const { return leg == Leg::returned; }
    void hide();

    void tick(float dt);
    hitstyle isHit(int) override { return hitstyle::silentIneffective; }

private:
    enum class Leg { none, out, back, returned };

    Leg leg = Leg::none;
    Vec2 start;
    // Asked only on the legs out and back, which begin with flyTo() setting it.
    ActionRun flight;
    FrameLoop frames{0.08f, 2};

    void flyTo(Vec2 point);
};

class EnemyYars_Missile : public EnemyYars_CollidableArea {
public:
    explicit EnemyYars_Missile(std::shared_ptr<Sprite> sprite);

    void fire(Vec2 from);
    void seek(const BasicEntity& target);
    bool readyToFire() const { return state == State::ready; }
    void die();

    void tick(float dt, const BasicEntity& target);
    hitstyle isHit(int power) override;

private:
    // A launch passes through launched for one tick, then rushing, resting and turning repeat
    // until die(). The state destroyed lasts until the next tick, which makes the missile ready
    // again.
    enum class State { ready, launched, turning, rushing, resting, destroyed };

    State state = State::ready;
    Vec2 targetPoint; // in the batch
    ActionRun movement;
    float restTimer = 0;
    FrameLoop frames{0.1f, 4};

    void rushTo(Vec2 point);
};

class EnemyYars_Enemy_Shield_Cell : public EnemyYars_CollidableArea {
public:
    explicit EnemyYars_Enemy_Shield_Cell(std::shared_ptr<Sprite> sprite);

    void setVulnerable(bool value) { vulnerable = value; }
    void tick();
    hitstyle isHit(int power) override;

private:
    bool vulnerable = false;
};

class EnemyYars_Enemy_Shield {
public:
    static constexpr float cellPitch = 17;
    static constexpr int rows = 12, columns = 9;
    // The full grid, 153 by 204 px, even where rows are thin.
    static constexpr Size size{columns * cellPitch, rows* cellPitch};

    EnemyYars_Enemy_Shield(Sprite& parent, int z);

    Sprite& getSprite() const { return *holder; }
    void setVulnerable(bool vulnerable);
    void setVisible(bool visible);
    void setOpacity(std::uint8_t opacity);
    void tick(float dt);

private:
    std::shared_ptr<Sprite> holder;
    std::vector<std::shared_ptr<EnemyYars_Enemy_Shield_Cell>> cells; // in the order in which they follow each other
    float clock = 0;

    void shift();
};
