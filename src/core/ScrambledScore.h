#pragma once

// A score that never lies in memory as one number, so that nobody finds it by searching for what the screen shows. It
// is kept as counts of the amounts 1 to 10, each count multiplied by a factor of its own.

#include <array>
#include <cstdint>

class ScrambledScore {
public:
    void add(int points);
    int value() const;

private:
    std::array<std::int64_t, 10> words{}; // for 1 to 10
};
