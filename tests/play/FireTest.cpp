#include "FireBC2D2_FireCave.h"
#include "WorldTest.h"

using enum _typeDifficulty;
using enum FireBC2D2_FireCave::Path;

INSTANTIATE_TEST_SUITE_P(Fire, WorldTest,
                         waysThrough(_typeStage::fire, {{"beginner", beginner, 0, {0, 1, 2}},
                                                        {"easyOcean", easy, intoTheOpen, {0, 1, 2, 3, 4}},
                                                        {"easyTunnel", easy, throughTheTunnel, {0, 1, 4}},
                                                        {"normalOcean", normal, intoTheOpen, {0, 1, 2, 3, 4}},
                                                        {"normalTunnel", normal, throughTheTunnel, {0, 1, 4}},
                                                        {"hardOcean", hard, intoTheOpen, {0, 1, 2, 3, 4}},
                                                        {"hardTunnel", hard, throughTheTunnel, {0, 1, 4}}}),
                         nameOf);
