#pragma once

// On the way to the second world (invaders) and to the fourth (their colourful cousins): a formation to shoot down.

#include "BasicPreStage.h"

class EnemyFormation;

class FormationPreStage : public BasicPreStage {
protected:
    using BasicPreStage::BasicPreStage;
    bool updateGameplay() override;
    void send(std::shared_ptr<EnemyFormation> formation); // at the beginning of the play

private:
    std::shared_ptr<EnemyFormation> formation;
};

class PreStage2 : public FormationPreStage {
public:
    explicit PreStage2(SpriteBatch& batch);
};

class PreStage4 : public FormationPreStage {
public:
    explicit PreStage4(SpriteBatch& batch);
};
