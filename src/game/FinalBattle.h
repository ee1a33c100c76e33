#pragma once

// The last battle, in open space: the boss speaks, the screen flashes, the fight, and his last words. One object for
// each attempt; the space hub owns it.

#include "Sprite.h"
#include "TheMaster.h"

#include <string_view>

class FinalBattle {
public:
    FinalBattle(Node& hub, std::shared_ptr<Sprite> flash);
    ~FinalBattle();
    FinalBattle(const FinalBattle&) = delete;
    FinalBattle& operator=(const FinalBattle&) = delete;

    void tick(float dt);
    bool hasBegun() const { return scene > Scene::silence; } // nobody needs the Planet any more
    bool isOver() const { return scene == Scene::over; }

private:
    enum class Scene {
        silence,
        music,
        greeting,
        greetingEnds,
        threat,
        lifeBar,
        fight,
        dying,
        praise,
        praiseEnds,
        farewell,
        over,
    };

    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<TheMaster> boss;
    std::shared_ptr<Sprite> flash;
    Scene scene = Scene::silence;
    float timer = 0, flashTimer = 0;

    void next(Scene following);
    bool speak(std::string_view line, float seconds, bool second = false);
    bool spoken(int line, float dt); // the screen flashes until that line is complete
    bool pauseAfter(int line, float dt);
    void fight(float dt);
    void moveBoss(float dt);
};
