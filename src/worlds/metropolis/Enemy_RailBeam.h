#pragma once

// A barrier of energy as high as the tunnel leaves free. Touched it kills; its only weak spot is the cannon that rides
// up and down on it. It crosses from the right, firing, unless its row of a wave script says otherwise; last comes how
// slowly the cannon rises and sinks:
//
//     {11.292f, railBeam1, 0, {}, {cannon(3, 3)}},
//     {68.792f, railBeam1, 2, {-20, -80}, {move(140, 0), move(400, 0).fire(), cannon(2, 3)}},

#include "Enemy_SimpleShot.h"

#include <array>

class Enemy_RailBeam : public Enemy_SimpleShot {
public:
    static constexpr Leg cannon(float rising, float sinking) { return stunt(0, {rising, sinking}); }

    Enemy_RailBeam(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;
    void resetEntity() override;
    void setColor(Color color) override { colorWithParts(*sprite, color); }

protected:
    void insertStunt(const Leg& leg) override;
    bool fire(Vec2 from) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    std::shared_ptr<Sprite> beam, gun;
    std::array<std::shared_ptr<Sprite>, 2> caps; // the upper one first
    float beamClock = 0, gunClock = 1;           // since the last shot; at rest
};
