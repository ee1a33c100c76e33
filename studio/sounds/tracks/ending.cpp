// The way home: the title's theme in D major, slow and warm, from a lonely piano to everyone and back.

#include "Track.h"

const Track track = {"ending", 60865, Ending::loops};

void compose(Song& song) {
    using namespace instruments;
    Part& keys = song.part(piano, {.volume = -3, .side = -0.1, .room = 0.35, .wide = true, .lowest = "a3"});
    Part& wind = song.part(flute, {.volume = -1, .side = 0.2, .room = 0.45, .echo = 0.15});
    Part& fiddles = song.part(violin, {.volume = 0, .side = -0.15, .room = 0.4, .echo = 0.15, .wide = true});
    Part& horns = song.part(horn, {.volume = -6, .side = -0.2, .room = 0.45, .wide = true, .lowest = "a3"});
    Part& back = song.part(strings, {.volume = -7, .room = 0.4, .wide = true, .lowest = "d4"});
    Part& box = song.part(musicBox, {.volume = -8, .side = 0.35, .room = 0.45, .echo = 0.3, .lowest = "d6"});
    Part& stars = song.part(bell, {.volume = -11, .side = 0.45, .room = 0.5, .echo = 0.4, .lowest = "d5"});
    Part& ground = song.part(deepBass, {.volume = -4, .room = 0.06, .lowest = "g1"});
    constexpr auto step = R"(
        kick   x.......x.x.....
        snare  ....o.......o...
        hat    x.o.x.o.x.o.x.o.
        shaker ..x...x...x...x.
    )";

    // Sections of 4, 8, 8 and 4 bars make the 24, each about 2536 ms long.
    song.pace(24, track.milliseconds);

    song.section("D | Bm | G | A", -5, -3);
    keys.figure("1 5 8 10 12 10 8 5");
    // The flute waits for a bar and a half and ends on a4, the note on which the theme then
    // begins.
    wind.tune("r:1 | r:2 f#5:4 e | d:2. b4:4 | a:1", {.volume = -2});
    box.figure(". . . . . . . . | . . . . 8 5 3 1", {.volume = 4});
    back.chords("1 - - -", {.volume = -4});
    ground.figure("1 - - -");

    // The first six bars are the title's with f, c and bb raised to f#, c# and b. It is a copy, so
    // a change to the title's theme does not reach it.
    constexpr auto theme = "a4:4 d5:4. e:8 f#:4 | c#:4. d:8 d:2 | a4:4 f#5:4. g:8 a:4 | g:4. e:8 e:2 |"
                           "d:4 b:4. a:8 g:4 | a:4. f#:8 f#:2 | g:4. e:8 f#:4. e:8 | d:2. r:4";
    song.section("D | Bm | D/F# | A7 | G | D/F# | Em A | D", -3, -1);
    wind.tune(theme);
    keys.figure("1 5 8 10 8 5 8 5");
    box.figure("1 . 5 . 8 . 5 .", {.volume = 4});
    back.chords("1 - - -");
    ground.figure("1 - - 5 8 - 5 -");
    song.drums(step);

    song.section("G | A | F#m | Bm | G | A | D | D7", 0, 2);
    fiddles.tune("b4:2 d5:4 g | e:4. c#:8 a4:2 | a:4 c#5 f# a | f#:4. e:8 d:2 |"
                 "b4:4 d5 g b | c#6:4. b5:8 a:2 | f#:4 a d6:2 | c:2 a5");
    // The flute answers in the second half of every second bar, when the fiddles have come to rest
    // on a long note or, in the last bar, are falling from c to a.
    wind.tune("r:1 | r:2 e5:4 c# | r:1 | r:2 f#5:4 b | r:1 | r:2 e6:4 c# | r:1 | f#5:2 d");
    horns.chords("1 - - -");
    back.chords("1 - - -", {.up = 12});
    keys.figure("1 5 8 10 8 5 8 5");
    box.figure("1 5 8 10 12 10 8 5");
    stars.figure("1 . . 5 . . 8 .");
    ground.figure("1 - - 1 5 - 8 -");
    song.strike("crash");
    song.drums(step, R"(
        kick    x.......x.x.....
        snare   ....o.....o.oxxx
        timpani x.......x...x.x.
    )");

    song.section("G | Gm | D | Asus4 A7", 1, -5);
    // The first note sinks from b to bb as G turns into Gm. The last e belongs to both Asus4 and
    // A7, which share one bar, so it can be held across the change. There are no drums, and the
    // loudness falls to -5, where the first section begins, so the loop joins without a jump.
    fiddles.tune("b5:2. a:8 g | bb:2. a:8 g | f#:2 d | e:1");
    horns.chords("1 - - -");
    back.chords("1 - - -");
    keys.figure("1 5 8 10 12 10 8 5");
    ground.figure("1 - - -");
}
