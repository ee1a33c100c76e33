#pragma once

// One value for each difficulty, so that a table has a column where the code would have an `if`:
//
//     constexpr ByDifficulty<int> health = {1, 2, 3, 4};
//     setHealth(health.now());

#include "GameControl.h"

#include <array>

template <class T>
class ByDifficulty {
public:
    constexpr ByDifficulty(T beginner, T easy, T normal, T hard) : values{beginner, easy, normal, hard} {}
    constexpr ByDifficulty(T everywhere) : values{everywhere, everywhere, everywhere, everywhere} {}
    constexpr ByDifficulty(const T (&all)[4]) : values{all[0], all[1], all[2], all[3]} {}

    // Before a difficulty is chosen it is BEGINNER's.
    constexpr const T& at(_typeDifficulty difficulty) const {
        return values[difficulty == _typeDifficulty::none ? 0 : static_cast<int>(difficulty) - 1];
    }
    const T& now() const { return at(GameControl::getInstance()->getDifficultyLevel()); }

private:
    std::array<T, 4> values;
};
