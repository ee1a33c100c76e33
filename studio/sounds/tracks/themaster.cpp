// The same battle, closer: no more speeches.

#include "BattleMusic.h"

const Track track = {"themaster", 82129, Ending::loops};

namespace {

// The beat is two bars of sixteen signs; power and growl are one bar of eight, so a sign there
// lasts an eighth.
constexpr battle::Drive drive = {.beat = R"(
    kick  x...x.....x.x... | x...x..x..x.x.x.
    snare ....X.......X... | ....X.......X..o
    hat   x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
    ride  x...x...x...x... | x...x...x...x...
)",
                                 .power = "1 - - 1 - - 1 -",
                                 .growl = "1 1 8 1 1 1 8 5"};

} // namespace

void compose(Song& song) {
    battle::Orchestra all(song, drive);
    // 44 is the number of bars that the calls below add up to, about 1867 ms each; another call
    // needs another number.
    song.pace(44, track.milliseconds);

    all.strikes(2, 1);
    all.grip(0, true);
    all.duel(0);
    all.blackHole(-4, -1);
    all.climb(-2, 1);
    all.bothTunes(2, true, battle::open);
}
