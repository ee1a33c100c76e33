// Ten seconds to decide: a clock that strikes with every figure of the countdown, and a question that grows.

#include "Track.h"

const Track track = {"continue", 12565, Ending::loops};

void compose(Song& song) {
    using namespace instruments;
    Part& voice = song.part(violin, {.volume = 0, .side = 0.1, .room = 0.45, .echo = 0.2, .wide = true});
    Part& box = song.part(musicBox, {.volume = -8, .side = -0.35, .room = 0.35, .echo = 0.3, .lowest = "a5"});
    Part& clock = song.part(pulse, {.volume = -7, .side = 0.3, .room = 0.25, .echo = 0.35, .lowest = "a4"});
    Part& low = song.part(strings, {.volume = -5, .room = 0.35, .wide = true, .lowest = "a2"});
    Part& ground = song.part(deepBass, {.volume = -4, .room = 0.08, .lowest = "a1"});

    // Five bars and two make the 7, each 1795 ms long.
    song.pace(7, track.milliseconds);

    song.section("Dm | Bb | Gm | C#dim7 | A7", -3, 2);
    voice.tune("a4:2 d5:4 e | f:2 d | g:2 bb4:4 d5 | e:2 g | a:1");
    clock.figure("1 5 1 5 1 5 1 5");
    box.figure("1 . 5 . 8 . 5 .");
    low.figure("1 1 1 1 1 1 1 1");
    ground.figure("1 - - - 1 - - -");
    // The anvil is the countdown: two strokes a bar for five bars are ten, about 898 ms apart.
    // Another number of bars or strokes would no longer match the ten figures.
    song.drums(R"(
        anvil   x.......x.......
        rim     x...o...x...o...
        hat     x.o.x.o.x.o.x.o.
        timpani x.........o.x...
    )");

    song.section("Bb | A7", -1, -4);
    // The clock is silent from here on. The tune stops on c#, the leading note of D minor, and the
    // question stays open until the loop brings back the Dm.
    voice.tune("f5:4. d:8 d:2 | c#:1");
    box.figure("1 . . . 5 . . .");
    low.chords("1 - - -");
    ground.figure("1 - - -");
    song.drums("timpani x............... | ............o.oo");
}
