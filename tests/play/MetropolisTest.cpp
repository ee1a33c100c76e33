#include "MetropolisC_TrainTunnel.h"
#include "WorldTest.h"

using enum _typeDifficulty;
using enum MetropolisC_TrainTunnel::Path;

INSTANTIATE_TEST_SUITE_P(Metropolis, WorldTest,
                         waysThrough(_typeStage::metropolis, {{"beginner", beginner, 0, {0, 1, 2}},
                                                              {"easyTrain", easy, intoTheTrain, {0, 1, 2, 3}},
                                                              {"easyTunnel", easy, alongTheTunnel, {0, 1, 2, 3}},
                                                              {"normalTrain", normal, intoTheTrain, {0, 1, 2, 3}},
                                                              {"normalTunnel", normal, alongTheTunnel, {0, 1, 2, 3}},
                                                              {"hardTrain", hard, intoTheTrain, {0, 1, 2, 3}},
                                                              {"hardTunnel", hard, alongTheTunnel, {0, 1, 2, 3}}}),
                         nameOf);
