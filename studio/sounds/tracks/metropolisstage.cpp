// The Metropolis: neon that flies past. A tune that is always an eighth too early, a floor of bass and claps, and in
// the middle a look up to the stars, half as fast.

#include "Track.h"

const Track track = {"metropolisstage", 90044, Ending::loops};

namespace {

// Six bars, and two ways to end.
const std::string theme = "r:8 d5 e g b:4. a:8 | -:4 e:4. f#:8 e:4 | r:8 c#5 e f# a:4. f#:8 | -:4 d:4. e:8 d:4 |"
                          "r:8 d5 e g b:4. c#6:8 | -:4 a5:4. b:8 a:4 |";
const std::string home = "r:8 b5 a g a:4. f#:8 | -:4 e:8 d b4:2", onward = "r:8 g5 f# e g:4. f#:8 | -:4 e c# a#4";
constexpr auto homeChords = "Gmaj7 | A | F#m7 | Bm | Gmaj7 | A | G A | Bm",
               onwardChords = "Gmaj7 | A | F#m7 | Bm | Gmaj7 | A | Em7 | F#7";
constexpr auto skyline = "e5:4. f#:8 g:4 b | a:2. e:4 | f#:4. g:8 a:4 c#6 | b5:2. f#:4 |"
                         "g:4. a:8 b:4 d6 | c#:2. a5:4 | f#:4. e:8 d:4 f# | e:2 c#";
constexpr auto skylineChords = "Em7 | A | F#m | Bm | G | A | D | F#7";

constexpr auto wheels = "1 8 1 8 1 8 5 8", lamps = "1 5 8 10 8 5 8 5 1 5 8 10 12 10 8 5";

constexpr auto street = R"(
    kick x...x...x...x... | x...x...x...x...
    clap ....x.......x... | ....x.......x...
    hat  ooxoooxoooxoooxo | ooxoooxoooxoooxo
)";
constexpr auto drive = R"(
    kick  x...x...x...x... | x...x...x...x.x.
    snare ....X.......X... | ....X.......X..o
    clap  ....x.......x... | ....x.......x...
    hat   oo.ooo.ooo.ooo.o | oo.ooo.ooo.ooo.o
    open  ..x...x...x...x. | ..x...x...x...x.
)";
constexpr auto rush = R"(
    kick  x...x...x...x... | x...x...x...x.x.
    snare ....X..o.o..X... | ....X..o.o..X.xx
    clap  ....x.......x... | ....x.......x...
    ride  x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
    open  ..x...x...x...x. | ..x...x...x...x.
)";
constexpr auto fill = R"(
    kick    x...x...x...x... | x...x...x...x...
    snare   ....X.......X... | ....X..X..X.xxXX
    hat     x.x.x.x.x.x.x.x. | x.x.x.x.........
    hightom ................ | ........x..x....
)";
constexpr auto stars = R"(
    kick   x............... | ..........x.....
    snare  ................ | x...............
    hat    x...x...x...x... | x...x...x...x...
    shaker ..o...o...o...o. | ..o...o...o...o.
)";
constexpr auto starting = R"(
    kick  x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | xxxxxxxxxxxx....
    snare x...x...x...x... | x.x.x.x.x.x.x.x. | o.o.x.x.o.o.x.x. | xxxxxxxxXXXXXXXX
    wind  .                | .                | X                | .
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& voice = song.part(lead, {.volume = 0, .side = 0.1, .room = 0.18, .echo = 0.25});
    Part& second = song.part(lead, {.volume = -7, .side = -0.35, .room = 0.2, .echo = 0.1});
    Part& high = song.part(strings, {.volume = -5, .room = 0.3, .wide = true, .lowest = "f#4"});
    Part& cars = song.part(trumpet, {.volume = -1, .side = 0.1, .room = 0.3, .echo = 0.2, .wide = true});
    Part& strikes =
        song.part(stab, {.volume = -6, .side = -0.1, .room = 0.2, .echo = 0.15, .wide = true, .lowest = "g3"});
    Part& air = song.part(pad, {.volume = -8, .room = 0.45, .wide = true, .lowest = "b3"});
    Part& neon =
        song.part(pulse, {.volume = -9, .side = 0.2, .room = 0.12, .echo = 0.35, .wide = true, .lowest = "g4"});
    Part& ground = song.part(bass, {.volume = -2, .room = 0.02, .lowest = "g1"});

    song.pace(64, track.milliseconds);

    // The lights go on.
    song.section("Gmaj7 | A | F#m7 | Bm", 3);
    strikes.chords("1 . . 1 . . 1 .");
    ground.figure(wheels);
    song.strike("crash");
    song.drums(street);
    song.section("Gmaj7 | A | Em7 | F#7", 2);
    strikes.chords("1 . . 1 . . 1 .");
    neon.figure(lamps);
    ground.figure(wheels);
    song.drums(street, fill);

    song.section(homeChords, 0);
    voice.tune(theme + home);
    strikes.chords("1 . . 1 . . 1 .", {.volume = -2});
    ground.figure(wheels);
    song.strike("crash");
    song.drums(drive, fill);

    song.section(onwardChords, 0);
    voice.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    strikes.chords("1 . . 1 . . 1 .", {.volume = -2});
    neon.figure(lamps);
    ground.figure(wheels);
    song.drums(drive, fill);

    // Over the roofs.
    song.section(skylineChords, 1);
    voice.tune(skyline);
    second.tune(skyline, {.under = 1});
    air.chords("1 - - -");
    strikes.chords("1 . . 1 . . 1 .", {.volume = -2});
    neon.figure(lamps);
    ground.figure(wheels);
    song.strike("crash");
    song.drums(rush, fill);

    // Half as fast: the title's six notes, in major.
    song.section("D | D | F#m | Bm | D/F# | D/F# | Em7 | A7", -4);
    cars.tune("a4:2 d5 | -:4 e f#:2 | c#:2. d:4 | -:1 | a4:2 f#5 | -:4 g a:2 | g:2. e:4 | -:1");
    air.chords("1 - - -");
    neon.figure("1 . 5 . 8 . 10 . 8 . 5 . 8 . 5 .", {.volume = 2});
    ground.figure("1 - - - - - - - | . . . . 1 - 5 -");
    song.strike("crash");
    song.drums(stars);

    // Cars call; then the train starts.
    song.section("Em7 | F#m7 | G | A | G | A | G7 | F#7", -2, 1);
    cars.tune("g5:8 e r:4 g:8 e r:4 | a:8 f# r:4 a:8 f# r:4 | b:8 g r:4 b:8 g r:4 | c#6:8 a5 r:4 c#6:8 a5 r:4 |"
              "d6:2 b5 | c#6 a5 | f:4. e:8 d c b4:4 | a#:4 c#5 e:2");
    strikes.chords("1 1 . 1 1 . 1 .", {.volume = -2});
    neon.figure(lamps);
    ground.figure("1 1 1 1 1 1 1 1");
    song.drums(street, starting);

    song.section(onwardChords, 1);
    voice.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    high.figure("5 - - - 8 - - -");
    strikes.chords("1 . . 1 . . 1 .", {.volume = -2});
    neon.figure(lamps);
    ground.figure(wheels);
    song.strike("crash");
    song.drums(rush, fill);

    song.section(skylineChords, 2);
    voice.tune(skyline);
    second.tune(skyline, {.under = 1});
    high.tune(skyline, {.volume = 3, .up = 12});
    air.chords("1 - - -");
    strikes.chords("1 . . 1 . . 1 .");
    neon.figure(lamps);
    ground.figure(wheels);
    song.strike("crash");
    song.drums(rush, fill);
}
