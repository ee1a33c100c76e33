#pragma once

// A short game in the manner of the first arcades that the player plays while the ship warps to the next world. Each
// has a title, a play that ends when its last enemy is destroyed, and a result screen that pays a bonus for speed. The
// space hub owns the running one and drives it. Positions are in the hub's pre-stage batch, whose origin is the top
// left corner of the play area; nothing but the bonus scores.

#include "BasicEntity.h"
#include "ByDifficulty.h"
#include "CvString.h"

#include <memory>
#include <span>
#include <string_view>
#include <vector>

class BasicPreStage {
public:
    // The one that is played on the way to the next world; none after the fifth.
    static std::unique_ptr<BasicPreStage> create(int worldsCompleted, SpriteBatch& batch);
    virtual ~BasicPreStage();
    BasicPreStage(const BasicPreStage&) = delete;
    BasicPreStage& operator=(const BasicPreStage&) = delete;

    virtual void preStageTick(float dt);
    bool preStageIsFinished() const { return state == prestagestates::finished; }

protected:
    enum class prestagestates { intro, gameplay, result, finished };

    struct Bonus {
        int seconds, points; // up to and including that many whole seconds of play
    };
    using BonusTable = ByDifficulty<std::span<const Bonus>>;
    static const BonusTable usualBonus, bossBonus;

    BasicPreStage(std::string_view title, const BonusTable& bonusTable, SpriteBatch& batch);

    // Makes an enemy that aims at the player's ship. It is spawned when its start time has come and ticked from then
    // on.
    template <class Kind, class... Extra>
    std::shared_ptr<Kind> addEnemy(Extra&&... extra) {
        auto enemy = std::make_shared<Kind>(batch, nextZ, std::forward<Extra>(extra)...);
        append(enemy);
        return enemy;
    }

    // Sends and checks the enemies; called every tick of the play, after those whose time has come were spawned. True
    // when the last one is destroyed.
    virtual bool updateGameplay() = 0;
    bool readyForEnemyReset(const BasicEntity& enemy, float time, int timesDead) const;
    // It stays so, also if it died while the game was over.
    static bool isDestroyed(const BasicEntity& enemy) {
        return enemy.getState() == entitystates::dead || enemy.getNumTimesDead() > 0;
    }

    SpriteBatch& batch;
    prestagestates state = prestagestates::intro;
    float stateTimer = 0; // since the state began, as the ticks before this one count

private:
    std::string_view title;
    const BonusTable& bonusTable;
    std::vector<std::shared_ptr<BasicEntity>> enemies;
    int nextZ = 0;
    int step = 0; // of title and result
    float stepTimer = 0, effectsClock = 0;
    float playTime = 0, lastPayment = 0;
    int bonus = 0;
    std::shared_ptr<CvString> timeText, bonusText;

    void append(std::shared_ptr<BasicEntity> enemy);
    void checkEnemies();
    void updateIntro();
    void updateResult();
    void showTime();
    void showBonus();
    void payBonus();
    void closeResult();
    void removeTexts();
    int bonusForTime() const;
};
