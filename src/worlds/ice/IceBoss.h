#pragma once

// The master of the Ice world: a walker seen from above, with a pair of long arms and, later, a second pair. It stings
// and shoots with its claws, and has a ball bounce through an electrified court. Only the lamps between its claws can
// be hurt. When the first two are out, it short-circuits and grows all four arms anew, which then grab by pairs.

#include "Enemy.h"
#include "IceBoss_Arm.h"
#include "IceBoss_Body.h"
#include "IceBoss_Frost.h"
#include "IceBoss_Weapons.h"

class IceBoss : public Enemy {
public:
    IceBoss(SpriteBatch& batch, int z);

    int getHealth() const override; // of all arms together

    void spawn() override;
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    bool isDone() const override { return lasers.noShotsOnscreen(); }

private:
    enum class Phase { arriving, choosing, stinging, shooting, playing, breakingDown, regrowing, grabbing };
    enum class Step { gettingReady, building, signalling, aiming, acting, pausing, ending }; // of an attack
    using Pair = std::array<std::unique_ptr<IceBoss_Arm>, 2>;                                // the right arm first

    void comeNear();
    void beginFight();
    void go(Phase next);
    void goOn(Step next);

    void choose();
    void sting();
    void shoot();
    void play();
    void serve();
    void updatePaddles();
    void breakDown();
    void startGrabbing();
    void grab();
    void flash(Vec2 place);

    std::shared_ptr<Sprite> walker; // all of it
    std::unique_ptr<IceBoss_Body> body;
    Pair front, rear;
    IceBoss_Frost frost;
    IceBoss_Lasers lasers;
    IceBoss_Court court;
    std::shared_ptr<Sprite> spark;

    Phase phase = Phase::arriving;
    Step step = Step::gettingReady;
    float phaseClock = 0, stepClock = 0;
    std::array<Phase, 3> attacks{}; // all of them, in the order in which they come
    std::size_t nextAttack = 3;
    std::size_t attacker = 0; // the front arm whose turn it is
    bool rearGrabs = false;   // not the front pair
};
