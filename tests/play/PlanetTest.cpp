/*
 * Flies the planet world on easy, normal and hard, each time without a fork and through the same
 * six sections.
 */
#include "WorldTest.h"

using enum _typeDifficulty;

INSTANTIATE_TEST_SUITE_P(Planet, WorldTest,
                         waysThrough(_typeStage::planet, {{"easy", easy, 0, {0, 1, 2, 3, 4, 5}},
                                                          {"normal", normal, 0, {0, 1, 2, 3, 4, 5}},
                                                          {"hard", hard, 0, {0, 1, 2, 3, 4, 5}}}),
                         nameOf);
