// The boss is beaten: the title's six notes in major. Soft in its last bar, since it repeats until the ship has left.

#include "Track.h"

const Track track = {"stageend", 13767, Ending::loops};

void compose(Song& song) {
    using namespace instruments;
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.1, .room = 0.35, .echo = 0.12, .wide = true});
    Part& second = song.part(trumpet, {.volume = -5, .side = -0.35, .room = 0.35});
    Part& horns = song.part(horn, {.volume = -6, .side = -0.15, .room = 0.4, .wide = true, .lowest = "a3"});
    Part& back = song.part(strings, {.volume = -8, .room = 0.35, .wide = true, .lowest = "d5"});
    Part& stars = song.part(bell, {.volume = -9, .side = 0.4, .room = 0.4, .echo = 0.4, .lowest = "d5"});
    Part& ground = song.part(bass, {.volume = -4, .room = 0.03, .lowest = "g1"});

    song.pace(8, track.milliseconds);
    song.section("D | Bm | G | A | Bb | C | D | D", 0);
    constexpr auto call = "a4:4 d5:4. e:8 f#:4 | c#:4. d:8 d:2 | b4:4 g5:4. f#:8 g:4 | a:4. e:8 e:2 |"
                          "f:8 f f:4 d:4 f | g:8 g g:4 e:4 g | f#:1 | -:2 r:2";
    trumpets.tune(call);
    second.tune(call, {.under = 1});
    horns.chords("1 - - - | 1 - - - | 1 - - - | 1 - - - | 1 1 1 . | 1 1 1 . | 1 - - - | - - . .");
    back.chords("1 - - -");
    stars.figure(". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |"
                 ". . . . . . . . | . . . . . . . . | 1 5 8 10 12 15 12 10 | 8 10 8 5 3 5 3 1");
    ground.figure("1 - 1 - 5 - 8 - | 1 - 1 - 5 - 8 - | 1 - 1 - 5 - 8 - | 1 - 1 - 5 - 3 - |"
                  "1 1 1 - 1 - 1 - | 1 1 1 - 1 - 1 - | 1 - - - 1 - 5 - | 1 - - - . . 5 5");
    song.drums("crash X... | .... | .... | .... | .... | .... | X... | ....");
    song.drums(R"(
        kick    x...x...x...x... | x...x...x...x... | x...x...x...x... | x...x...x...x... | x.x.x...x...x... | x.x.x...x...x... | x.......x....... | x...............
        snare   ....X..o....X.oo | ....X..o....X.oo | ....X..o....X.oo | ....X..o....xxXX | x.x.X.......x.xx | x.x.X...xxxxXXXX | X............... | ............o.oo
        timpani X............... | ................ | ................ | ................ | X.X.X........... | X.X.X........... | X............... | ................
        hat     x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x. | ................ | ................ | x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
    )");
}
