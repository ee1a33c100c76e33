// The six notes once more, and very quietly.

#include "Track.h"

const Track track = {"gameover", 6060, Ending::stops};

void compose(Song& song) {
    using namespace instruments;
    Part& voice = song.part(flute, {.volume = 0, .side = 0.1, .room = 0.6, .echo = 0.15});
    Part& box = song.part(musicBox, {.volume = -4, .side = 0.3, .room = 0.5, .echo = 0.3});
    Part& keys = song.part(piano, {.volume = -4, .side = -0.15, .room = 0.4, .wide = true, .lowest = "a3"});
    Part& back = song.part(strings, {.volume = -7, .room = 0.5, .wide = true, .lowest = "a3"});
    Part& ground = song.part(deepBass, {.volume = -6, .room = 0.1, .lowest = "a1"});

    song.pace(2, track.milliseconds);
    song.section("Dm . Bb A7 | Dm", 0, -4);
    constexpr auto farewell = "a4:4 d5:8 e f:4 c#:4 | d:2 r:2";
    voice.tune(farewell);
    box.tune(farewell, {.up = 24});
    keys.figure("1 5 8 10 1 5 1 5 | 1 5 8 10 12 - - -");
    back.chords("1 - - - | 1 - . .", {.up = 12});
    ground.figure("1 - 1 1 | 1 - . .");
}
