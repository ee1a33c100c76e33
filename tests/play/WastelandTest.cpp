/*
 * Flies the wasteland world without a fork on beginner, and by both arrows of the fork on easy,
 * normal and hard. The ways part after section 1: the mountain leads through section 3, the
 * pyramids through section 2, and both end in section 4.
 */
#include "WastelandB_Storm.h"
#include "WorldTest.h"

using enum _typeDifficulty;
using enum WastelandB_Storm::Path;

INSTANTIATE_TEST_SUITE_P(Wasteland, WorldTest,
                         waysThrough(_typeStage::wasteland, {{"beginner", beginner, 0, {0, 1, 2}},
                                                             {"easyMountain", easy, intoTheMountain, {0, 1, 3, 4}},
                                                             {"easyPyramids", easy, toThePyramids, {0, 1, 2, 4}},
                                                             {"normalMountain", normal, intoTheMountain, {0, 1, 3, 4}},
                                                             {"normalPyramids", normal, toThePyramids, {0, 1, 2, 4}},
                                                             {"hardMountain", hard, intoTheMountain, {0, 1, 3, 4}},
                                                             {"hardPyramids", hard, toThePyramids, {0, 1, 2, 4}}}),
                         nameOf);
