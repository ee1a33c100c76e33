#pragma once

// An arm of MetropolisBoss: upper arm, forearm and a hand that holds a weapon. Only the lamp on the back of the hand
// can be hurt. At half its health the arm throws its weapon away and takes another one, and in the end it falls off.
// While that happens both arms are shielded. All it does is a motion: a table of poses, and what begins with each.
// Between two motions it swings a little, and waits for the boss to choose the next one.

#include "CollidableArea.h"
#include "Sprite.h"

#include <array>
#include <span>

class MetropolisBoss_Arm : public CollidableArea {
public:
    enum class Stage { firstWeapon, halfWay, secondWeapon, destroyed, falling, gone };

    // What begins with a pose. The boss steps back at a recoil and ahead at a lunge, and waits for an empty hand.
    enum class Cue {
        none,
        fires,
        charges,
        recoils,
        dropsWeapon,
        emptyHanded,
        takesWeapon,
        growsWeapon,
        opens,
        bites,
        swings,
        lunges,
        swungOut,
    };

    Stage getStage() const { return stage; }
    Cue getCue() const { return motion.empty() ? Cue::none : motion[step].cue; }
    bool isFree() const { return motion.empty() && (stage == Stage::firstWeapon || stage == Stage::secondWeapon); }
    virtual void rest(); // ends whatever it does

    void changeWeapon();         // half way
    void goOn() { nextStep(); }  // with an empty hand
    void fallOff(float aside);   // destroyed
    virtual void tick(float dt); // after its areas were taken
    virtual void addImpactAreas();

    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

protected:
    static constexpr float keep = 1000, untilTold = 1e6f;
    struct Pose {                                        // of upper arm, forearm and hand
        std::array<float, 3> degrees{keep, keep, keep};  // clockwise from where the limb before it points to
        std::array<float, 3> paces{0.25f, 0.25f, 0.25f}; // a full turn takes ten times as long
    };
    struct Step {
        Pose pose;
        float seconds = 0; // it takes at least so long
        Cue cue = Cue::none;
    };
    using Motion = std::span<const Step>;
    struct Look {
        Vec2 shoulder;
        float scale;
        int z;
        const Rect* hand;                         // closed and open
        std::array<std::array<float, 2>, 4> idle; // the poses between which it swings: upper arm and forearm
        Motion change;                            // of the weapon
    };

    MetropolisBoss_Arm(Sprite& robot, const Look& look, bool& shielded);

    void play(Motion next);
    void nextStep();
    void moveLimbs(const Pose& pose);
    virtual void begin(Cue cue) = 0;
    virtual void showHit(bool hit);
    void openHand(bool open);
    bool isHitNow() const { return hitTimer > 0; }
    // The weapon that it throws away is a sprite of its own and spins off the screen.
    static void throwAway(const Sprite& held, Sprite& loose);

    std::shared_ptr<Sprite> upper, forearm, hand;
    float clock = 0; // of the step

private:
    void beginStep();
    void swing();
    bool limbsRest() const;

    const Look& look;
    bool& shielded; // both arms
    Stage stage = Stage::firstWeapon;
    Motion motion;
    std::size_t step = 0;
    std::uint32_t idlePose = 0;
    int fullHealth;
    Rect handPicture;
    float hitTimer = 0;
    ActionRun fall;
};
