/*
 * Hands one formation to the stage, scheduled with a start time of 0, and ends the play when it is
 * destroyed.
 */
#include "FormationField.h"

#include "EnemyGalaxian.h"
#include "EnemyInvaders.h"

void FormationPreStage::send(std::shared_ptr<EnemyFormation> enemies) {
    formation = std::move(enemies);
    formation->setStartTime(0);
    formation->setState(entitystates::scheduled);
}

// Needs send() to have come first, as in both constructors below.
bool FormationPreStage::updateGameplay() {
    return isDestroyed(*formation);
}

PreStage2::PreStage2(SpriteBatch& batch) : FormationPreStage("INVADERS APPROACHING", usualBonus, batch) {
    send(addEnemy<EnemyInvaders>());
}

PreStage4::PreStage4(SpriteBatch& batch) : FormationPreStage("COLORFUL INVADERS APPROACHING", usualBonus, batch) {
    send(addEnemy<EnemyGalaxian>());
}
