/*
 * Flies the water world without a fork on beginner, and by both arrows of the fork on easy, normal
 * and hard. The ways part after section 0: the clouds lead through section 1, the sea through
 * section 2, and both go on with 3 and 4.
 */
#include "WaterA_Battleship.h"
#include "WorldTest.h"

using enum _typeDifficulty;
using enum WaterA_Battleship::Path;

INSTANTIATE_TEST_SUITE_P(Water, WorldTest,
                         waysThrough(_typeStage::water, {{"beginner", beginner, 0, {0, 1, 2}},
                                                         {"easySea", easy, overTheSea, {0, 2, 3, 4}},
                                                         {"easyClouds", easy, throughTheClouds, {0, 1, 3, 4}},
                                                         {"normalSea", normal, overTheSea, {0, 2, 3, 4}},
                                                         {"normalClouds", normal, throughTheClouds, {0, 1, 3, 4}},
                                                         {"hardSea", hard, overTheSea, {0, 2, 3, 4}},
                                                         {"hardClouds", hard, throughTheClouds, {0, 1, 3, 4}}}),
                         nameOf);
