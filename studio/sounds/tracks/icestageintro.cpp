// Towards the Ice world: bells in the cold, steps on snow, northern lights. Its last chord is held without a beat until
// the running starts.

#include "IceMusic.h"

const Track track = {"icestageintro", 101198, Ending::stops};

namespace {

constexpr auto snow = R"(
    kick   x.......x.x.....
    rim    ....o.......o...
    shaker X..xX..xX..xX.xx
)";
constexpr auto walk = R"(
    kick   x.......x.x..... | x.......x.x...x.
    snare  ....x.......x... | ....x.......x..o
    hat    o.x.o.x.o.x.o.x. | o.x.o.x.o.x.o.x.
    shaker X..xX..xX..xX.xx | X..xX..xX..xX.xx
)";
constexpr auto stride = R"(
    kick   x.....x.x.x..... | x.....x.x.x...x.
    snare  ....X.......X... | ....X.......X..o
    ride   x...x...x...x... | x...x...x...x...
    hat    ..x...x...x...x. | ..x...x...x...x.
    shaker X..xX..xX..xX.xx | X..xX..xX..xX.xx
)";
constexpr auto fill = R"(
    kick    x.......x.x.....
    snare   ....x...x.xxo...
    hightom ............x...
    midtom  .............x..
    lowtom  ..............xx
)";
constexpr auto rolling = R"(
    kick    x.......x.......
    snare   o.o.o.o.xxxxXXXX
    timpani x.......x...x.x.
    wind    X
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& bells = song.part(bell, {.volume = 0, .side = 0.15, .room = 0.5, .echo = 0.35});
    Part& box = song.part(musicBox, {.volume = -6, .side = -0.4, .room = 0.4, .echo = 0.4});
    Part& fiddles = song.part(violin, {.volume = 0, .side = -0.1, .room = 0.4, .echo = 0.15, .wide = true});
    Part& horns = song.part(horn, {.volume = -3, .side = -0.2, .room = 0.45, .wide = true, .lowest = "a3"});
    Part& back = song.part(strings, {.volume = -8, .room = 0.4, .wide = true, .lowest = "f#3"});
    Part& air = song.part(glass, {.volume = -6, .room = 0.5, .wide = true, .lowest = "a3"});
    Part& plucked = song.part(harp, {.volume = -6, .side = 0.45, .room = 0.4, .echo = 0.2, .lowest = "a3"});
    Part& ground = song.part(deepBass, {.volume = -4, .room = 0.05, .lowest = "a1"});

    song.pace(49, track.milliseconds);

    // Bells alone, as slow as cold.
    song.section("F#m | F#m | D | D", -2);
    bells.tune("f#5:2 c# | -:4 b4 a:2 | d5:2. c#:4 | -:1");
    air.chords("1 - - - | - - - -");
    ground.figure("1 - - - | - - - -");

    song.section("A | A | E | E", -2);
    bells.tune("a5:2 e | -:4 d c#:2 | f#:2. e:4 | -:1");
    box.figure(". . . . . . . . | . . . . 12 10 8 5");
    air.chords("1 - - - | - - - -");
    plucked.figure("1 5 8 10 8 5 8 5");
    ground.figure("1 - - - | 1 - - -");
    song.drums(snow);

    // Steps on snow.
    song.section("F#m | D | A | E | Bm7 | E/G# | D E | F#m", -2);
    bells.tune(ice::theme + ice::home);
    box.tune(ice::theme + ice::home, {.up = 12});
    air.chords("1 - - -");
    plucked.figure("1 5 8 10 8 5 8 5");
    ground.figure("1 - - 1 - - 5 -");
    song.drums(snow, fill);

    song.section("F#m | D | A | E | Bm7 | E/G# | D | C#sus4 C#", 0);
    fiddles.tune(ice::theme + ice::onward);
    box.tune(ice::theme + ice::onward, {.up = 12});
    horns.chords("1 - - -", {.volume = -3});
    back.chords("1 - - -");
    plucked.figure("1 5 8 10 12 10 8 5");
    ground.figure("1 - - 1 - - 5 -");
    song.strike("crash");
    song.drums(walk, fill);

    // Northern lights.
    song.section(ice::lightsChords, 0.5);
    fiddles.tune(ice::lights);
    bells.figure(". . 5 . 8 . 10 .", {.volume = -5, .up = 24});
    box.figure("1 5 8 10 12 10 8 5 1 5 8 10 12 10 8 5", {.up = 12});
    horns.chords("1 - - -", {.volume = -4});
    back.chords("1 - - -");
    air.chords("1 - - -");
    ground.figure("1 - - 1 5 - 8 -");
    song.strike("crash");
    song.drums(stride, fill);

    // The ship is far below, and climbs.
    song.section("F#m | D | A | E | Bm7 | F#m/A | D | E", -4, 0);
    horns.tune(ice::ship + "d4:4 f#:4. g#:8 a:4 | c#5:4. b4:8 a:2 | d5:2 f# | e:1", {.volume = 4});
    fiddles.tune("r:1 | r:1 | r:1 | r:1 | f#5:2 b | a:2 c#6 | d6:2 a5 | g#:2 b");
    box.figure(". . . . 12 10 8 5 . . . . . . . .");
    air.chords("1 - - -", {.volume = -2});
    plucked.figure("1 5 8 10 8 5 8 5");
    ground.figure("1 - - - 5 - - -");
    song.drums(snow, rolling);

    // Everyone.
    song.section("F#m | D | A | E | Bm7 | E/G#", 0.5);
    fiddles.tune(ice::theme);
    bells.tune(ice::theme, {.up = 12});
    horns.tune(ice::below, {.volume = 1});
    back.chords("1 - - -");
    box.figure("1 5 8 10 12 10 8 5 1 5 8 10 12 10 8 5", {.up = 12});
    ground.figure("1 - - 1 5 - 8 5");
    song.strike("crash");
    song.drums(stride);

    // A question: the answer may come at any moment.
    song.section("C#sus4 | C#sus4 | C#sus4", 0, -6);
    fiddles.tune("f#5:1 | -:2 r:2 | r:1");
    bells.tune("f#6:2 c# | g#5 f# | c#5:1");
    horns.chords("1 - - - | - - . . | . . . .");
    back.chords("1 - - - | - - - - | - - . .");
    air.chords("1 - - - | - - - - | - - - -");
    box.figure("1 5 8 10 12 10 8 5 | 1 5 8 10 8 5 8 5 | 1 5 8 5 1 . . .", {.up = 12});
    ground.figure("1 - - - | - - - - | - - - -");
    song.strike("crash");
}
