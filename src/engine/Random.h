#pragma once

// Chance. One generator for the whole game, seeded by the engine, so that a run can be repeated. Never draw two numbers
// in one list of arguments, unless it has braces: which of them comes first is up to the compiler.

#include <cstdint>

std::uint32_t randomNumber();                   // uniform over all 32 bits
std::uint32_t randomBelow(std::uint32_t limit); // 0 to limit - 1; 0 for a limit of 0
void seedRandom(std::uint32_t seed);

// From the system, for keys and nonces: never repeatable.
std::uint32_t secureRandomNumber();
