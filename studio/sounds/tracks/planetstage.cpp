// The Planet: five beats for the five fingers of a hand. It holds the bass from the first bar, and the title's six
// notes never get home here: it catches them.

#include "Track.h"

const Track track = {"planetstage", 124421, Ending::loops, 5};

namespace {

const std::string beat = "eb2:8 eb eb eb eb eb gb eb bb eb | ", heart = beat + "eb eb eb eb a ab gb e eb eb",
                  heartLeaps = heart + " | " + beat + "bb bb bb bb bb a ab gb e d";

constexpr auto theme = "eb4:2. f:4 gb | gb:2. eb:2 | ab:2. bb:4 b | a:4 ab gb e eb |"
                       "bb:8 bb:4 ab:8 gb ab bb:4 eb5 | b4:8 ab gb b:4 eb5:8 gb eb b4:4 |"
                       "e5:8 b4:4 ab:8 e5 gb ab:4. e:8 | f:8 d:4 bb4:8 ab bb d5:4 f";
constexpr auto themeChords = "Ebm | B | Abm | B7 | Ebm | B | E | Bb7";
constexpr auto watch = "eb5:4. f:8 gb:4 ab:2 | gb:4. f:8 eb:4 bb4:2 | r:8 eb5 gb:4. f:8 gb b:4. |"
                       "bb:8 ab gb:4. db:8 gb:2 | eb:8 ab:4 gb:8 b:4. ab:8 b:4 | db6:4. b5:8 bb:4 gb:2 |"
                       "r:8 e ab b:4 ab:8 gb e:4. | f:2. d:2";
constexpr auto watchChords = "Abm | Ebm | B | Gb | Abm | Gb/Bb | E | Bb7";

constexpr auto paces = "1 1 1 1 1 1 8 1 3 5", running = "1 3 5 8 5 3 1 5 3 5";

constexpr auto pulseBeat = R"(
    kick    x.....x.....x.x.....
    timpani x...........x.......
    hat     ..x...x...x...x...x.
)";
constexpr auto march = R"(
    kick  x.....x.....x.x..... | x.....x.....x.x...x.
    snare ........X.......X... | ........X.......X..o
    hat   x.x.x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.x.x.
)";
constexpr auto storm = R"(
    kick  x.x...x.....x.x...x. | x.x...x.....x.x.x.x.
    snare ........X.......X... | ........X..o....X.xx
    ride  x...x...x...x...x... | x...x...x...x...x...
    open  ..x...x...x...x...x. | ..x...x...x...x...x.
)";
constexpr auto fill = R"(
    kick    x.....x.....x...x...
    snare   ........X.xxX.......
    hightom ............xx......
    midtom  ..............xx....
    lowtom  ................xxXX
)";
constexpr auto lying = R"(
    timpani x...........x.......
    rim     ....o.......o...o...
    shaker  x.o.x.o.x.o.x.o.x.o.
)";
constexpr auto roll = R"(
    timpani x...x...x...x...x... | x.x.x.x.x.x.xxxxXXXX
    snare   o.o.o.o.o.o.o.o.o.o. | xxxxxxxxxxxxXXXXXXXX
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& horns = song.part(horn, {.volume = 0, .side = -0.15, .room = 0.4, .echo = 0.1, .wide = true});
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.15, .room = 0.3, .echo = 0.12, .wide = true});
    Part& second = song.part(trumpet, {.volume = -6, .side = -0.35, .room = 0.3});
    Part& wind = song.part(flute, {.volume = -2, .side = 0.25, .room = 0.5, .echo = 0.2});
    Part& fiddles = song.part(violin, {.volume = -2, .side = 0.1, .room = 0.35, .wide = true});
    Part& voices = song.part(choir, {.volume = -5, .room = 0.55, .wide = true, .lowest = "eb3"});
    Part& back = song.part(strings, {.volume = -7, .room = 0.25, .wide = true, .lowest = "eb3"});
    Part& eyes =
        song.part(pulse, {.volume = -10, .side = 0.25, .room = 0.2, .echo = 0.35, .wide = true, .lowest = "eb5"});
    Part& rhythm = song.part(power, {.volume = -6, .room = 0.05, .wide = true, .lowest = "e2"});
    Part& ground = song.part(growl, {.volume = -3, .room = 0.03, .lowest = "ab1"});

    song.pace(56, track.milliseconds);

    // Something breathes.
    song.section("Ebm | Ebm | Ebm | B7", 3);
    ground.tune(heart);
    horns.tune("r:1+4 | r:1+4 | r:1+4 | a4:4 ab gb e eb");
    voices.chords("1 - - - - | - - - - -");
    song.strike("crash");
    song.drums(pulseBeat);
    song.section("Ebm | B7 | Ebm | Bb7", 1);
    ground.tune(heartLeaps);
    horns.tune("r:1+4 | a4:4 ab gb e eb | r:1+4 | ab:4 g f eb d");
    rhythm.tune(heartLeaps, {.volume = -2});
    voices.chords("1 - - - - | - - - - -");
    eyes.figure("1 . . 3 . . 5 . 3 .");
    song.drums(march, fill);

    song.section(themeChords, 0.5);
    horns.tune(theme);
    back.figure(running);
    eyes.figure("1 5 3 5 8 5 3 5 3 5", {.volume = 2});
    rhythm.figure("1 - - 1 - - 1 - 1 -");
    ground.figure(paces);
    song.strike("crash");
    song.drums(march, fill);

    // It watches.
    song.section(watchChords, 1);
    trumpets.tune(watch);
    second.tune(watch, {.under = 1});
    back.figure(running);
    horns.chords("1 - - 1 - - 1 - 1 -", {.volume = -8});
    rhythm.figure("1 - - 1 - - 1 - 1 -");
    ground.figure(paces);
    song.strike("crash");
    song.drums(march, fill);

    // Six notes, and a hand that snatches at them.
    song.section("Ebm | B7 | Gb | D7 | Abm | F7", -4, -2);
    wind.tune("bb4:4 eb5:4. f:8 gb:2 | r:1+4 | bb4:4 gb5:4. ab:8 bb:2 | r:1+4 | eb:4 b:4. bb:8 ab:2 | r:1+4");
    horns.tune("r:1+4 | a4:4 ab gb e eb | r:1+4 | c5:4 b4 a g gb | r:1+4 | eb5:4 d c bb4 a");
    voices.chords("1 - - - -", {.volume = -2});
    eyes.figure("1 . 3 . 5 . 8 . 5 .");
    ground.figure("1 - - - - - - - . . | 1 . 1 . 1 . 1 . 1 .");
    song.drums(lying);
    song.section("Bb7 | Bb7", -2, 1);
    trumpets.tune("bb5:2. ab:2 | f:2. d:2");
    back.figure("1 1 1 1 1 1 1 1 1 1");
    ground.figure("1 1 1 1 1 1 1 1 1 1");
    song.drums(roll);

    song.section(themeChords, 1);
    trumpets.tune(theme);
    fiddles.tune(theme, {.up = 12});
    voices.chords("1 - - - -");
    back.figure(running);
    eyes.figure("1 . . 3 . . 5 . 3 .");
    rhythm.figure("1 - - 1 - - 1 - 1 -");
    ground.figure(paces);
    song.strike("crash");
    song.drums(storm, fill);

    // It climbs, grip by grip.
    song.section("B7 | Ebm/Bb | D7 | F#m/C# | F7 | Am/E | Ab7 | Bb7", 0, 2);
    horns.tune("a4:4 ab gb e eb | eb:2 gb:4 bb:2 | c5:4 b4 a g f# | f#:2 a:4 c#5:2 |"
               "eb:4 d c bb4 a | a:2 c5:4 e:2 | gb:4 f eb db c | d:2 f:4 bb:2");
    trumpets.tune("r:1+4 | eb5:2 gb:4 bb:2 | r:1+4 | f#5:2 a:4 c#6:2 | r:1+4 | a5:2 c6:4 e:2 | gb5:4 f eb db c |"
                  "d:2 f:4 bb:2");
    back.figure("1 1 1 1 1 1 1 1 1 1");
    rhythm.figure("1 . 1 . 1 . 1 . 1 . | 1 - - 1 - - 1 - 1 -");
    ground.figure("1 1 1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(march, fill);

    song.section(watchChords, 2);
    trumpets.tune(watch);
    second.tune(watch, {.under = 1});
    fiddles.tune(watch, {.up = 12});
    voices.chords("1 - - - -");
    back.figure(running);
    horns.chords("1 - - 1 - - 1 - 1 -", {.volume = -8});
    rhythm.figure("1 - - 1 - - 1 - 1 -");
    ground.figure(paces);
    song.strike("crash");
    song.drums(storm, fill);
}
