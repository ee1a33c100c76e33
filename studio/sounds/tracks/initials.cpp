// Writing one's name among the best: a little waltz for a music box.

#include "Track.h"

const Track track = {"initials", 22622, Ending::loops, 3};

void compose(Song& song) {
    using namespace instruments;
    Part& box = song.part(musicBox, {.volume = 0, .side = 0.1, .room = 0.35, .echo = 0.2});
    Part& plucked = song.part(harp, {.volume = -6, .side = -0.3, .room = 0.3, .lowest = "f#3"});
    Part& back = song.part(strings, {.volume = -9, .room = 0.4, .wide = true, .lowest = "b3"});
    Part& answer = song.part(flute, {.volume = -5, .side = 0.35, .room = 0.4});
    Part& ground = song.part(deepBass, {.volume = -6, .room = 0.08, .lowest = "a1"});

    song.pace(16, track.milliseconds);

    song.section("G | D/F# | Em | Bm | C | G/B | Am | D7", -1);
    box.tune("d5:2 b:4 | a:2 f#:4 | g:2 b:4 | f#:2. | e:4 g c6 | b5:2 g:4 | a:4 c6 b5 | a:2.");
    plucked.figure("1 5 10");
    ground.figure("1 - .");
    back.chords("1 - -", {.volume = -3});
    song.drums("shaker .o.o.o", "shaker .ooooo");

    song.section("G | D/F# | Em | B7 | C | Cm | G/D | D7", 1, 0);
    box.tune("d5:2 b:4 | a:2 d6:4 | b5:2 g:4 | f#:4 b a | g:4 c6 e | eb:2 c:4 | b5:4 d6 g5 | f#:4 a c6");
    answer.tune("r:2. | f#5:4 e d | e:2. | d#:2. | e:2 g:4 | g:2 eb:4 | d:2. | c:2 a4:4");
    plucked.figure("1 5 10");
    ground.figure("1 - 1");
    back.chords("1 - -");
    song.drums("shaker .o.o.o");
}
