#include "Random.h"

#include <array>
#include <bit>
#include <random>

// xoshiro128**: small, quick, and the same on every machine.
static std::array<std::uint32_t, 4> state{1, 2, 3, 4};

void seedRandom(std::uint32_t seed) {
    for (std::uint32_t& word : state) { // spreads the seed, so that neighbouring ones have nothing in common
        seed += 0x9e3779b9;
        std::uint32_t mixed = (seed ^ (seed >> 16)) * 0x85ebca6b;
        mixed = (mixed ^ (mixed >> 13)) * 0xc2b2ae35;
        word = mixed ^ (mixed >> 16);
    }
}

std::uint32_t randomNumber() {
    const std::uint32_t result = std::rotl(state[1] * 5, 7) * 9;
    const std::uint32_t shifted = state[1] << 9;
    state[2] ^= state[0];
    state[3] ^= state[1];
    state[1] ^= state[2];
    state[0] ^= state[3];
    state[2] ^= shifted;
    state[3] = std::rotl(state[3], 11);
    return result;
}

std::uint32_t randomBelow(std::uint32_t limit) {
    return std::uint32_t((std::uint64_t(randomNumber()) * limit) >> 32);
}

std::uint32_t secureRandomNumber() {
    return std::random_device{}();
}
