#pragma once

// The master of the Wasteland: a robot on a hover board, with a scythe. It leaps, rushes, slashes and shoots in the
// air. At half of its health it morphs into a second form, which circles and throws blades. Both share one health, and
// neither can be hurt while it changes.

#include "Enemy_Basic.h"
#include "MultipleShot.h"
#include "ShowerShot.h"
#include "WastelandBoss_Actions.h"
#include "WastelandBoss_Weapons.h"

class WastelandBoss : public Enemy_Basic {
public:
    WastelandBoss(SpriteBatch& batch, int z);

    void setEntTarget(BasicEntity* target) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; } // the armour
    hitstyle weakPointIsHit(int power) override;

protected:
    void tickActive(float dt) override;
    void updateTrajectory() override;
    void playLeg(int index) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Form { robot, second };

    void begin(Act next, std::initializer_list<Leg> legs);
    void begin(Act next) { begin(next, actionOf(next).legs); }
    Act nextAct();
    Act anyAct(std::uint32_t kinds);
    bool mayMorph() const;
    bool isVulnerable() const;

    void updateWeapons();
    void fireFan(Vec2 from);
    void swoop(bool up);

    void updateMorph(float dt);
    void fall();
    void updateFall(float dt);
    void strike(float dt);
    void endStorm();
    void show(Form form, bool visible, Color color);

    WastelandBoss_Robot robot;
    std::shared_ptr<Sprite> secondForm, board, lightning;
    MultipleShot fan;
    ShowerShot sparks;
    LauncherOf<WastelandBoss_SlashBlast> slash;
    LauncherOf<WastelandBoss_Boomerang> boomerangs;

    Act act = Act::enter;
    float actClock = 0, actSeconds = 0;
    float fanAngle = 0;        // of its next volley
    bool boardCarries = false; // it goes where the robot goes
    bool mustMorph = false, hasSlashed = false, isBroken = false;
    float flashTime = 0, lightningClock = 0;
    int lightningStep = 0;
};
