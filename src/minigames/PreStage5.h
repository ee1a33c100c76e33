#pragma once

// On the way to the fifth world: the queen of the mutant flies.

#include "BasicPreStage.h"

class EnemyYars;

class PreStage5 : public BasicPreStage {
public:
    explicit PreStage5(SpriteBatch& batch);
    void preStageTick(float dt) override;

protected:
    bool updateGameplay() override;

private:
    std::shared_ptr<EnemyYars> queen;
    bool lifeBarShown = false;
};
