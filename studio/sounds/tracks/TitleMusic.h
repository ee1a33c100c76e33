#pragma once

// The title music: the game's own theme, proud and in D minor. The opening flows into it, the title screen repeats it.

#include "Track.h"

namespace title {

constexpr int bars = 44;
constexpr double milliseconds = 80065;

// Six notes that rise, fall and come home; nearly every track of the game knows them. Six bars, and two ways to end.
const std::string theme = "a4:4 d5:4. e:8 f:4 | c:4. d:8 d:2 | a4:4 f5:4. g:8 a:4 | g:4. e:8 e:2 |"
                          "d5:4 bb5:4. a:8 g:4 | a:4. f:8 f:2 |";
const std::string home = "f5:4. d:8 g:4. e:8 | d5:2. r:4", onward = "bb5:4 a:8 g bb:4 a | g:2. r:4";

// The theme as slow as the stars. The opening begins with it.
constexpr auto slow = "a4:2 d5:2 | -:4 e:4 f:2 | c:2. d:4 | -:1", slowChords = "Dm | Dm | Bb | Bb";
constexpr auto slower = "bb4:2 d5:4. g:8 | f:2. a4:4 | g4:2 bb:4. eb5:8 | c#:2 e:2",
               slowerChords = "Gm | Dm/F | Eb | A7";

// Under the stars, in F major.
constexpr auto wide = "c5:2 f:4. g:8 | g:4. e:8 c:2 | d5:2 a:4. bb:8 | c6:4. a5:8 e:2 |"
                      "d6:4 c:8 bb5 f:2 | c6:4 a5:8 g f:2 | bb5:4. a:8 g:4 d:4 | g5:4 e c#:2";
constexpr auto wideChords = "F | C/E | Dm | Am | Bb | F/A | Gm | A7";

// The theme wanders upwards through the orchestra.
constexpr auto climbBelow = "a3:4 d4:4. e:8 f:4 | c:4. d:8 d:2 | r:1 | r:1 | bb3:4 d4 f bb | c4 e g c5 | d5:1 | c#5:1";
constexpr auto climbAbove = "r:1 | r:1 | d4:4 g:4. a:8 bb:4 | f:4. g:8 g:2 | d5:2 f:2 | e:2 g:2 | a5:1 | a5:2 g:4 e:4";
constexpr auto climbChords = "Dm | Dm | Gm | Gm | Bb | C | Asus4 | A";

constexpr auto call = R"(
    timpani X...x.x.x...X... | X...x.x.x...X... | X...x.x.x...X...
    snare   X..oo.o.X..ooooo | X..oo.o.X..ooooo | X..oo.o.X..ooooo
    crash   X............... | ................ | X...............
)";
constexpr auto rock = R"(
    kick  x...x.....x.x... | x...x..x..x.x...
    snare ....X.......X... | ....X.......X..o
    hat   x.o.x.o.x.o.x.o. | x.o.x.o.x.o.x...
    open  ................ | ..............x.
)";
constexpr auto rockFill = R"(
    kick    x...x.......x...
    snare   ....X...X.XXo...
    hightom ............x...
    midtom  .............x..
    lowtom  ..............XX
)";

constexpr auto quiet = R"(
    kick   x.......x.x.....
    rim    ........x.......
    shaker xoxoxoxoxoxoxoxo
)";
constexpr auto waking = R"(
    kick  x...x...x...x...
    snare o.o.o.o.xxxxXXXX
)";
constexpr auto climb = R"(
    kick   x...x...x...x...
    lowtom x..x..x...x..x..
    midtom ......x.......x.
    hat    ..x...x...x...x.
)";
constexpr auto summit = R"(
    kick  x...x...x...x... | x...x...x.x.x.x.
    snare o.o.o.o.o.o.x.x. | xxxxxxxxXXXXXXXX
    wind  x                | .
)";

// `leadsOn`: the last chord is held without a beat, so that the next track can begin at any moment.
inline void play(Song& song, bool leadsOn) {
    using namespace instruments;
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.1, .room = 0.3, .echo = 0.12, .wide = true});
    Part& seconds = song.part(trumpet, {.volume = -6, .side = -0.35, .room = 0.3});
    Part& horns = song.part(horn, {.volume = -7, .side = -0.2, .room = 0.35, .wide = true, .lowest = "a3"});
    Part& fiddles = song.part(violin, {.volume = -1, .side = -0.15, .room = 0.35, .echo = 0.15, .wide = true});
    Part& back = song.part(strings, {.volume = -9, .room = 0.35, .wide = true, .lowest = "a3"});
    Part& guitars = song.part(power, {.volume = -5, .room = 0.06, .wide = true, .lowest = "e2"});
    Part& runs = song.part(pulse, {.volume = -12, .side = 0.4, .room = 0.15, .echo = 0.4, .lowest = "d4"});
    Part& ground = song.part(bass, {.volume = -3, .room = 0.02, .lowest = "g1"});

    song.pace(bars, milliseconds);

    // The call.
    song.section("Dm | Bb | C | Asus4 A");
    trumpets.tune("d4:4 a:8 a a:4 d5:4 | f5:4. d:8 bb4:2 | e5:4 g:8 g g:4 e:4 | d5:4. e:8 c#:2");
    seconds.tune("d4:4 f:8 f f:4 a:4 | d5:4. bb4:8 f:2 | c5:4 e:8 e e:4 c:4 | a4:4. a:8 a:2");
    horns.chords("1 - - -");
    back.chords("1 - - -");
    ground.figure("1 - - 1 1 - 8 5");
    guitars.figure("1 - - - - - - -");
    song.drums(call, rockFill);

    // The theme.
    song.section("Dm | Bb | F | C | Gm | F/A | Bb C | Dm", -1);
    trumpets.tune(theme + home);
    back.chords("1 - - -");
    runs.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 8 5 3");
    guitars.figure("1 . 1 1 . 1 1 .", {.volume = -2});
    ground.figure("1 1 8 1 1 1 8 5");
    song.strike("crash");
    song.drums(rock, rockFill);

    // And again, with a second voice and the horns behind it.
    song.section("Dm | Bb | F | C | Gm | F/A | Gm | C", 0);
    trumpets.tune(theme + onward);
    seconds.tune(theme + onward, {.under = 1});
    horns.chords("1 - - 1 - - 1 -");
    back.chords("1 - - -", {.up = 12});
    runs.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 8 5 3");
    guitars.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 8 1 1 1 8 5");
    song.drums(rock, rockFill);

    song.section(wideChords, -4, -1);
    fiddles.tune(wide);
    back.chords("1 - - -");
    horns.chords("1 - - -", {.volume = -3});
    runs.figure("1 3 5 8 10 8 5 3");
    ground.figure("1 - - 1 5 - 8 -");
    song.drums(quiet, waking);

    song.section(climbChords, -3, 1);
    horns.tune(climbBelow, {.volume = 5});
    trumpets.tune(climbAbove);
    back.chords("1 1 1 1 1 1 1 1", {.volume = -2});
    guitars.figure("1 1 1 1 1 1 1 1", {.volume = 2});
    ground.figure("1 1 1 1 1 1 1 1");
    song.drums(climb, summit);

    // The theme with everyone.
    song.section("Dm | Bb | F | C | Gm | F/A", 1);
    trumpets.tune(theme);
    seconds.tune(theme, {.under = 1});
    fiddles.tune(theme, {.volume = -3, .up = 12});
    horns.chords("1 - 1 1 - 1 1 -");
    back.chords("1 - - -", {.up = 12});
    runs.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 8 5 3");
    guitars.figure("1 - 1 1 - 1 1 1");
    ground.figure("1 1 8 1 1 1 8 5");
    song.strike("crash");
    song.drums(rock);

    // Home, in major. A breath before the end, which the next beginning may cut short.
    constexpr auto lastChords = "1 - - - - - - - | 1 - - - - - - .";
    song.section("Bb C | D", 1, leadsOn ? -3 : 1);
    trumpets.tune("f5:4. d:8 g:4. e:8 | f#5:2+4. r:8");
    seconds.tune("d5:4. bb4:8 e5:4. c:8 | d5:2+4. r:8");
    fiddles.tune("bb5:2 c6:2 | d6:2+4. r:8", {.volume = -3});
    horns.chords(lastChords);
    back.chords(lastChords);
    guitars.figure("1 - - - 1 - - - | 1 - - - - - - .");
    ground.figure("1 - 1 - 1 - 1 - | 1 - - - - - - .");
    if (!leadsOn)
        song.drums(rock, rockFill);
}

} // namespace title
