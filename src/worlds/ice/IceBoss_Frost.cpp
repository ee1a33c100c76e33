#include "IceBoss_Frost.h"

#include "Random.h"
#include "Steps.h"
#include "sheet_icebosses.h"

#include <algorithm>

namespace {

using namespace sheets::icebosses;

constexpr float streakScale = 1.9f, streakLength = iceBossFrostLine.width * streakScale;
constexpr float lowestStreak = -250, streakDistance = 8;
constexpr float spreadSeconds = 1, meltSeconds = 1, shimmerSeconds = 0.1f;
constexpr int faintest = 101, shimmer = 100, tremble = 5;

constexpr Vec2 feet[] = {{330, -210}, {150, -210}};
constexpr int scatter = 30, chanceOfChip = 5; // px, and one in so many ticks
constexpr int chipPictures = 3;               // of those that fly straight up, and then of those that fly to the left

}

IceBoss_Frost::IceBoss_Frost(SpriteBatch& batch, int streakZ, int chipZ) {
    for (int i = 0; i < streakCount; i++) {
        auto streak = batch.addSprite({}, streakZ + i);
        streak->setAnchor({0, 0.5f});
        streak->setScaleX(streakScale);
        streak->setPosition(0, lowestStreak + streakDistance * float(i));
        streaks[std::size_t(i)] = std::move(streak);
    }
    for (int i = 0; i < chipCount; i++)
        chips[std::size_t(i)].sprite = batch.addSprite({}, chipZ + i);
}

void IceBoss_Frost::spread() {
    phase = Phase::spreading;
    clock = 0;
}

void IceBoss_Frost::melt() {
    phase = Phase::none;
    for (auto& streak : streaks)
        streak->run(action::moveBy(meltSeconds, {-streakLength, 0}));
    for (auto& chip : chips)
        chip.sprite->setVisible(false);
}

void IceBoss_Frost::tick(float dt) {
    if (phase == Phase::none)
        return;
    for (int i = 0; i < chipCount; i++)
        updateChip(chips[std::size_t(i)], feet[i * 2 / chipCount]);
    if (phase == Phase::spreading) { // from the feet to the left edge
        clock += dt;
        const float share = std::min(clock / spreadSeconds, 1.0f);
        Rect seen = iceBossFrostLine;
        seen.width *= share;
        seen.x += iceBossFrostLine.width - seen.width;
        for (auto& streak : streaks) {
            streak->setTextureRect(seen);
            streak->setPosition(streakLength * (1 - share), streak->position().y);
        }
        if (share == 1)
            phase = Phase::there;
    } else if (stepIsOver(clock, dt, shimmerSeconds)) {
        for (auto& streak : streaks) {
            streak->setOpacity(std::uint8_t(faintest + int(randomBelow(shimmer))));
            streak->setPosition(-float(randomBelow(tremble)), streak->position().y);
        }
    }
}

void IceBoss_Frost::updateChip(Chip& chip, Vec2 foot) {
    if (chip.picturesLeft == 0) {
        chip.sprite->setVisible(randomBelow(chanceOfChip) == 0);
        if (!chip.sprite->visible())
            return;
        const auto aside = [] { return float(randomBelow(scatter)) - scatter / 2.0f; };
        chip.sprite->setPosition(foot + Vec2{aside(), aside()});
        chip.picture = randomBelow(2) == 0 ? 0 : chipPictures;
        chip.picturesLeft = chipPictures;
    }
    chip.sprite->setTextureRect(iceBossIceChip[chip.picture++]);
    chip.picturesLeft--;
}
