#pragma once

// What every last fight of a stage has around it: the stage music fades as the boss comes near, its theme and the life
// bar begin with it, and when it falls the end music plays and nothing can harm the ship any more.

#include "LifeBar.h"
#include "SoundTypes.h"

class BasicEntity;

struct BossBar {
    float fillSeconds = 2;
    _lifeBarType type = _lifeBarType::boss;
    bool early = false; // it comes while the boss is still scheduled
};

// The life bar alone, for a miniboss on the way. Called in every tick; the bar comes and goes with the fight.
void showLifeOf(const BasicEntity& boss, float dt, const BossBar& bar = {});

class BossFight {
public:
    // Where a fight is unlike the others.
    struct Setting {
        float silence = 2.75f; // seconds before the boss comes, at which the stage music fades
        float barLead = 0;     // and those at which the bar comes
        _lifeBarType bar = _lifeBarType::boss;
        bgmtypes theme = bgmtypes::bosstheme, end = bgmtypes::stageend; // none where the boss sees to it
    };

    BossFight() = default;
    explicit BossFight(const Setting& setting) : setting(setting) {}

    // Every tick, from the moment at which the boss may come.
    void tick(const BasicEntity& boss, float sectionTime, float dt);

private:
    enum class Phase { waiting, fighting, over };

    Setting setting;
    Phase phase = Phase::waiting;
};
