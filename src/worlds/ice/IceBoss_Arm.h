#pragma once

// An arm of IceBoss: links in a row from its shoulder to a hand with two claws. The lamp between them is its weak
// point, which closed claws cover. IceBoss tells the arm what to do next, and asks how far it is. Broken, it can grow
// again in a second form.

#include "CollidableArea.h"
#include "IceBoss_ArmMoves.h"
#include "Sprite.h"

#include <array>
#include <vector>

class IceBoss_Arm : public CollidableArea {
public:
    enum class Side { left, right }; // of the boss; its claws point inwards

    // It breaks when that much of its health is left, and in its second form when all is gone.
    IceBoss_Arm(Sprite& boss, Side side, const IceBoss_ArmKind& kind, int fullHealth, int protectedHealth);

    void unfold() { play(iceboss::unfold); } // on its way in

    // It reaches out, then goes up and down until it is told something else. From then on it may attack.
    void sweep(const IceBoss_ArmSweep& way, bool upwards);
    void sweepToGrab(bool upwards) { sweep(kind.toGrab, upwards); }
    void sweepOn(); // after an attack
    bool isReadyToAttack() const;

    // When it has done these it waits.
    void sting() { aimFor(iceboss::sting); } // once it is level with the ship
    void aim() { aimFor(kind.aim); }
    void grab() { play(kind.grab); }
    bool isClashing() const; // with its hand in the middle of a grab
    void dodge();
    void holdPaddle() { play(iceboss::holdPaddle); }
    void fold() { play(iceboss::fold); }
    void shrink() { play(iceboss::shrink); }
    void regrow();
    bool isWaiting() const { return task == Task::waiting; }

    // The hand goes up and down with the ball until it lets go of it.
    void followBall();
    void letGo();
    void setPongBallSeekY(float y) { ballY = y; } // above the boss's middle

    void openPincers(float share, float pace);
    float getHandY() const { return hand->position().y; } // above the boss's middle
    void setHandY(float y);
    Vec2 getMuzzle() const; // in the world

    void tick(float dt, Vec2 ship);
    void addImpactAreas();

    bool isWeakPointDestroyed() const { return destroyed; }
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

private:
    enum class Task { waiting, reachingOut, sweeping, aiming, moving, following };

    float wayTo(const IceBoss_ArmPose& pose) const; // in 100 px, or in half turns if the hand stays where it is
    void take(const IceBoss_ArmPose& pose, float seconds);
    void moveHand(Vec2 place, float seconds);
    void resize(float size, float seconds);
    Vec2 placeOf(const IceBoss_ArmPose& pose) const;
    float rotationOf(float tilt) const;
    bool rests() const;

    void play(IceBoss_ArmMotion next);
    void beginStep();
    void nextStep();
    void clack();
    void sweepTo(bool upwards, float pace = 0);
    void aimFor(IceBoss_ArmMotion next);
    bool isLevel() const; // with the ship
    void follow(float dt);

    void showPictures();
    bool isClosed() const;

    const IceBoss_ArmKind& kind;
    float outwards; // along x, for each px of a pose: below 0 on the left
    Vec2 shoulder;
    std::vector<std::shared_ptr<Sprite>> links; // from the shoulder on
    std::shared_ptr<Sprite> hand, base, lamp;
    std::array<std::shared_ptr<Sprite>, 2> claws;
    ActionRun handRun, tiltRun;
    std::array<ActionRun, 2> clawRuns;

    Task task = Task::waiting;
    IceBoss_ArmMotion motion, whenLevel;
    std::size_t step = 0;
    float clock = 0; // of the step
    const IceBoss_ArmSweep* way = nullptr;
    bool goesUp = false, seeksUp = false;
    Vec2 ship; // in the play field
    float ballY = 0;

    float size = -1; // not known yet
    int form = 0;
    int protectedHealth;
    bool destroyed = false;
};
