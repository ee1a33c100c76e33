// The boss is beaten: the title's six notes in major, and home at last. It repeats until the ship has left and the
// score is counted, so its second half steps back.

#include "Track.h"

const Track track = {"stageend", 13767, Ending::loops};

void compose(Song& song) {
    using namespace instruments;
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.1, .room = 0.35, .echo = 0.12, .wide = true});
    Part& second = song.part(trumpet, {.volume = -5, .side = -0.35, .room = 0.35});
    Part& answer = song.part(horn, {.volume = -3, .side = -0.1, .room = 0.45, .echo = 0.1, .wide = true});
    Part& horns = song.part(horn, {.volume = -6, .side = -0.15, .room = 0.4, .wide = true, .lowest = "a3"});
    Part& back = song.part(strings, {.volume = -8, .room = 0.35, .wide = true, .lowest = "d5"});
    Part& stars = song.part(bell, {.volume = -6, .side = 0.4, .room = 0.4, .echo = 0.4, .lowest = "d5"});
    Part& ground = song.part(bass, {.volume = -4, .room = 0.03, .lowest = "g1"});

    // The two sections below have four bars each, and 8 is their sum: 13767 ms over 8 bars give
    // about 1721 ms a bar. Whoever adds or drops a bar has to change the 8 as well.
    song.pace(8, track.milliseconds);

    song.section("D | Bm | Bb C | D", 1);
    // A note without a length takes the last one written, so f:8 f f:4 g:8 g g:4 is 1+1+2+1+1+2
    // eighths and fills its bar. Every bar has to come out at one whole note like this.
    constexpr auto call = "a4:4 d5:4. e:8 f#:4 | c#:4. d:8 d:2 | f:8 f f:4 g:8 g g:4 | f#:2 a";
    trumpets.tune(call);
    second.tune(call, {.under = 1});
    // In the third bar the horns strike with the tune, on its f f f and g g g, as bass, kick and
    // timpani do; the other bars they hold.
    horns.chords("1 - - - - - - - | 1 - - - - - - - | 1 1 1 . 1 1 1 . | 1 - - - - - - -");
    back.chords("1 - - -");
    ground.figure("1 - 1 - 5 - 8 - | 1 - 1 - 5 - 8 - | 1 1 1 - 1 1 1 - | 1 - 1 - 5 - 8 -");
    song.strike("gong");
    song.strike("crash");
    song.drums(R"(
        kick    x...x...x...x... | x...x...x...x... | x.x.x...x.x.x... | x.......x.......
        snare   ....X..o....X.oo | ....X..o....xxXX | x.x.X...x.x.X.xx | X...............
        timpani X............... | ................ | X.X.X...X.X.X... | X...............
        hat     x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x. | ................ | x.x.x.x.x.x.x.x.
        crash   ................ | ................ | ................ | X...............
    )");

    // The closing A7 pulls back to the D of the first section, which is what the loop needs. The
    // horn rests on its last quarter and leaves room for the trumpets to begin again.
    song.section("G | D/F# | Em7 | A7", -4);
    answer.tune("d4:4 g:4. a:8 b:4 | a:4. f#:8 d:2 | e:4 g:4. f#:8 g:4 | a:2. r:4");
    back.chords("1 - - -", {.volume = -2});
    stars.figure("1 5 8 10 8 5 8 5 | 1 5 8 10 8 5 8 5 | 1 5 8 10 8 5 8 5 | 1 5 8 10 12 10 8 5");
    ground.figure("1 - - - 5 - - -");
    song.drums(R"(
        kick   x.......x.......
        hat    x.x.x.x.x.x.x.x.
        shaker xoxoxoxoxoxoxoxo
    )",
               R"(
        kick  x.......x.......
        snare o...o...o.o.oooo
        hat   x.x.x.x.x.x.x.x.
    )");
}
