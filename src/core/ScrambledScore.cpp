#include "ScrambledScore.h"

#include <algorithm>
#include <limits>

namespace {
constexpr std::array<int, 10> factors{7, 3, 11, 5, 13, 2, 19, 17, 29, 23};
}

void ScrambledScore::add(int points) {
    for (int amount = 10; amount > 0; --amount) {
        const auto i = static_cast<std::size_t>(amount - 1);
        words[i] += std::int64_t{points / amount} * factors[i];
        points %= amount;
    }
}

int ScrambledScore::value() const {
    std::int64_t sum = 0;
    for (std::size_t i = 0; i < words.size(); ++i)
        sum += words[i] / factors[i] * static_cast<std::int64_t>(i + 1);
    return static_cast<int>(std::min<std::int64_t>(sum, std::numeric_limits<int>::max()));
}
