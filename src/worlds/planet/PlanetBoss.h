#pragma once

// The guardian of the planet's core. It comes rolled up in a shield, drops it and waits for the first hit; then one
// attack follows another at random. Rolled up it can't be hurt, and while it dashes nothing touches it at all. With the
// last quarter of its health only two attacks are left: mines, and long beams that turn now one way, now the other.

#include "Enemy.h"
#include "PlanetBoss_Weapons.h"

class PlanetBoss : public Enemy {
public:
    struct Way;

    PlanetBoss(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;
    void setColor(Color color) override;

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum class Course { arriving, shielded, shieldFailing, waiting, waking, fighting };
    enum class Attack { fireBalls, fans, energyBalls, dash, blast, mines, longBlast };
    enum class Step { preparing, attacking, turning, turningBack, arriving, recovering };
    // clang-format off
    enum Animation {
        none, standing, ball, spinning, charging, blasting, blastEnding, unfolding, folding, ballToCharge, chargeToBall,
        turningAbout, turnedAbout,
    };
    // clang-format on

    // Across and up and down it flies on its own: to the nearer end first, then from end to end.
    struct Axis {
        Vec2 direction;
        ActionRun flight{};
        bool sweeping = false;
    };
    void updateCourse(float dt);

    // Animation. One that goes on for ever, or whose end still has to come, is not cut short.
    void play(Animation next);
    void playOn(Animation goal); // once the present one is over
    bool animationComplete() const;
    void updateAnimation(float dt);
    void showPose(int index);
    void tremble();

    // Attacks.
    void startAttack(Attack next, float seconds);
    void startNextAttack();
    void takePose(Animation goal);
    void updateAttack(float dt);
    void updateFans();
    void updateDash();
    void updateBlast();
    bool onTheLeft() const { return position().x < 240; }
    bool looksToTheRight() const { return body->flipX(); }
    Vec2 mouth() const;
    Vec2 shipPosition() const; // in its own batch

    // Flight.
    float placeOn(const Axis& axis) const { return axis.direction.x != 0 ? position().x : position().y; }
    void startFlight();
    void updateFlight();
    float approach(Axis& axis, const Way& way, float atLeast = 0);
    float sweep(Axis& axis, const Way& way, float atLeast = 0);
    float fly(Axis& axis, float target, float pace, bool eased, float atLeast);
    void dashOn();

    void updateTrail(float dt);

    PlanetBoss_FireBall fireBall;
    PlanetBoss_MultipleShot multipleShot;
    std::array<std::shared_ptr<Sprite>, 3> trail; // afterimages, the nearest first
    std::shared_ptr<Sprite> body, shield;         // the sprite is an empty holder: the body trembles in it
    PlanetBoss_EnergyBall energyBall;
    PlanetBoss_EnergyMine energyMine;
    PlanetBoss_LightBlast lightBlast;

    Course course = Course::arriving;
    float courseTimer = 0;
    int level = 0; // 0 to 3

    Animation animation = none, nextAnimation = none;
    int pose = 0, poseStep = 0; // the step is 0 once the animation has stopped

    Attack attack = Attack::fireBalls;
    Step step = Step::preparing;
    float attackSeconds = 0, attackTimer = 0;
    bool clockwise = true; // the last blast; each long one turns the other way
    Axis across{{1, 0}}, upright{{0, 1}};
    ActionRun dashing;

    bool leavesTrail = false;
    std::size_t trailLength = 0;
    float trailClock = 0;
};
