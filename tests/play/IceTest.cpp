#include "IceA_Hills.h"
#include "WorldTest.h"

using enum _typeDifficulty;
using enum IceA_Hills::Path;

// One lamp of IceBoss shows to the right, where only homing shots reach it.
INSTANTIATE_TEST_SUITE_P(Ice, WorldTest,
                         waysThrough(_typeStage::ice,
                                     {{"beginner", beginner, 0, {0, 1, 2}},
                                      {"easyWater", easy, intoTheWater, {0, 3, 4, 5}},
                                      {"easyVolcanoes", easy, overTheVolcanoes, {0, 1, 2, 5}},
                                      {"normalWater", normal, intoTheWater, {0, 3, 4, 5}},
                                      {"normalVolcanoes", normal, overTheVolcanoes, {0, 1, 2, 5}},
                                      {"hardWater", hard, intoTheWater, {0, 3, 4, 5}},
                                      {"hardVolcanoes", hard, overTheVolcanoes, {0, 1, 2, 5}}},
                                     playerweapontypes::seeker),
                         nameOf);
