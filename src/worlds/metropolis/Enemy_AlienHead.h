#pragma once

// The alien that stands before the train's windshield. Its body is armoured; its head bobs up and down, opens its mouth
// now and then to spit fans of shots, and is the only place where it can be hurt. The train places it and brings it.

#include "Enemy.h"
#include "MultipleShot.h"

class Enemy_AlienHead : public Enemy {
public:
    Enemy_AlienHead(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    void setColor(Color color) override { colorWithParts(*sprite, color); }
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override { return fan.noShotsOnscreen(); }

private:
    void spit();

    std::shared_ptr<Sprite> head, jaw;
    MultipleShot fan;
};
