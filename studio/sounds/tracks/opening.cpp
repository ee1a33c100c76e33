// The story before the title: a lonely planet, grave words, an attack and a launch, just as long as its nine scenes.
// The title music follows at once, with a last chord that its repetition can take over from.

#include "TitleMusic.h"

const Track track = {"opening", 129829, Ending::stops};

void compose(Song& song) {
    using namespace instruments;
    Part& stars = song.part(bell, {.volume = -3, .side = 0.25, .room = 0.6, .echo = 0.4});
    Part& space = song.part(pad, {.volume = -7, .room = 0.5, .wide = true, .lowest = "a3"});
    Part& voices = song.part(choir, {.volume = -4, .room = 0.5, .wide = true, .lowest = "d4"});
    Part& horns = song.part(horn, {.volume = -1, .side = -0.2, .room = 0.45, .wide = true, .lowest = "d4"});
    Part& trumpets = song.part(trumpet, {.volume = -1, .side = 0.15, .room = 0.35, .wide = true, .lowest = "a4"});
    Part& clock = song.part(pulse, {.volume = -9, .side = 0.35, .room = 0.25, .echo = 0.4, .lowest = "d4"});
    Part& low = song.part(strings, {.volume = -5, .side = 0.1, .room = 0.3, .wide = true, .lowest = "d2"});
    Part& ground = song.part(deepBass, {.volume = -5, .room = 0.1, .lowest = "a1"});

    song.pace(24, track.milliseconds - title::milliseconds);

    // Stars.
    song.section(title::slowChords, -6, -4);
    stars.tune(title::slow);
    space.chords("1 - - -");
    ground.figure("1 - - -");

    // The ship's bridge: something is counting.
    song.section(title::slowerChords, -4, -2);
    stars.tune(title::slower);
    space.chords("1 - - -");
    clock.figure("1 . 5 . 8 . 5 . 1 . 5 . 8 . 10 .");
    ground.figure("1 - - -");
    song.drums("kick o..o............");

    // Grave words.
    song.section("Gm | Dm | Eb | Bb/D", -2);
    voices.chords("1 - - -");
    horns.tune("d4:2 g:4. a:8 | a:4. f:8 d:2 | eb4:2 g:4. bb:8 | bb:4. a:8 f:2");
    low.figure("1 - - - | 1 - - - | 1 - - - | 1 - 3 -");
    ground.figure("1 - - -");
    song.drums("timpani x.........o.x...");

    // The watch grows uneasy.
    song.section("Gm | Eb | A7", -2, 1);
    clock.figure("1 1 5 1 8 1 5 1 1 1 5 1 8 1 10 8");
    low.figure("1 1 1 1 1 1 1 1");
    horns.tune("r:2 d4:4 bb3 | r:2 eb4:4 g4 | r:2 e4:4 c#4");
    ground.figure("1 - 1 - 1 - 1 1");
    song.drums(R"(
        kick x.....x.x.....x.
        rim  ....o.......o..o
    )");

    // The attack.
    song.section("Ddim7 | Ddim7 G#dim7", 1, 3);
    trumpets.chords("1 . . 1 . . 1 . | 1 . . 1 1 - - -");
    horns.chords("1 . . 1 . . 1 . | 1 . . 1 1 - - -", {.volume = -2});
    low.figure("1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1");
    ground.figure("1 . . 1 . . 1 . | 1 . . 1 1 - - -");
    song.drums(R"(
        timpani X.....X.....X... | X.....X.X.......
        anvil   X.....X.....X... | X.....X.X.......
        snare   oooooooooooooooo | xxxxxxxxX.......
        crash   ................ | ........X.......
    )");

    // An order is given: the six notes again, this time awake.
    song.section("Dm | Bb | F", -2, 0);
    horns.tune("a3:4 d4:4. e:8 f:4 | c:4. d:8 d:2 | a3:4 f4:4. g:8 a:4");
    voices.chords("1 - - -", {.volume = -4});
    low.figure("1 - 5 - 1 - 5 -");
    clock.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 5 8 5");
    ground.figure("1 - - 1 1 - 1 -");
    song.drums(R"(
        snare   x..oo.o.x..ooooo
        timpani x.......x.......
    )");

    // The launch.
    song.section("Gm | Bb | C | A7", 0, 4);
    horns.tune("d4:4 bb:4. a:8 g:4 | bb4:4 d5 f:2 | c5:4 e g:2 | e:2 a:2");
    trumpets.tune("r:1 | r:2 d5:8 d d:4 | e5:4 g c6:2 | a5:1");
    voices.chords("1 - - -");
    low.figure("1 1 1 1 1 1 1 1");
    clock.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 5 8 5");
    ground.figure("1 - 1 - 1 - 1 -");
    song.drums(R"(
        snare   x..oo.o.x..ooooo | x..oo.o.x.oooooo | x..xx.x.x..xxxxx | xxxxxxxxXXXXXXXX
        timpani x.......x....... | x.......x....... | x...x...x...x... | x.x.x.x.xxxxXXXX
        wind    . | . | x | X
    )");

    title::play(song, true);
}
