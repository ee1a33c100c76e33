#pragma once

// The boss's life bar: slides in from the right, fills up, then follows the boss's health until it slides away.

#include "Sprite.h"

enum class _lifeBarType { boss = 1, planetCore, theMaster };

class LifeBar : public Sprite {
public:
    explicit LifeBar(const std::shared_ptr<Texture>& texture);

    void showLifeBar(float fillSeconds, _lifeBarType type);
    void hideLifeBar();
    void setFullHealth(float health) { fullHealth = int(health); }
    void setCurrentHealth(float health);
    void tick(float dt);

    bool isActive() const { return state == State::active; } // filled, and following the health
    bool isReady() const { return state == State::hidden; }  // for the next fight

private:
    enum class State { hidden, slidingIn, filling, active, slidingOut };

    std::shared_ptr<Sprite> frame, fill, caption;
    State state = State::hidden;
    float fillSeconds = 0, fillTimer = 0;
    int fullHealth = 0;

    void showFill(float fraction);
};
