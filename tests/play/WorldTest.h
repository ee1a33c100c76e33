#pragma once

// A world from the warp to its end, flown by the controller: every section, on every way. Its test is the table of its
// ways, as in FireTest.cpp.

#include "PlayTest.h"

struct Way {
    std::string name; // letters and digits
    _typeDifficulty difficulty;
    int path;                              // the arrow to take at the fork; 0 without one
    std::vector<int> sections;             // as they follow each other
    _typeStage world = _typeStage::planet; // filled in by waysThrough
    playerweapontypes weapon = playerweapontypes::straight;
};

inline auto waysThrough(_typeStage world, std::vector<Way> ways,
                        playerweapontypes weapon = playerweapontypes::straight) {
    for (Way& way : ways) {
        way.world = world;
        way.weapon = weapon;
    }
    return testing::ValuesIn(ways);
}

inline std::string nameOf(const testing::TestParamInfo<Way>& way) {
    return way.param.name;
}

class WorldTest : public PlayTest, public testing::WithParamInterface<Way> {};
