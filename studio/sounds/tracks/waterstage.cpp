// The Water world: a swell in six eighths that grows, breaks and runs out. In the lull the title's six notes rock on
// it, until the battleship's hull passes overhead.

#include "Track.h"

// A bar here is six eighths, or three quarters: g4:4 bb:8 d5:4 c:8 is 2+1+2+1. The drum patterns
// therefore have twelve signs to a bar and not sixteen.
const Track track = {"waterstage", 105064, Ending::loops, 3};

namespace {

// Six bars, and two ways to end.
const std::string theme = "g4:4 bb:8 d5:4 c:8 | a4:4 bb:8 a:4. | g:4 bb:8 eb5:4 d:8 | c:4 d:8 c:4. |"
                          "bb4:4 d5:8 g:4 f:8 | e:4 f:8 e:4. |";
// Both endings are two bars and follow the bar line that closes theme, which makes eight. The
// chords agree for six bars and part with the tune: home comes to rest on g over Gm, onward stops
// on f# over D and wants to go on. An ending has to be used with its own chords.
const std::string home = "a4:4 c5:8 bb4:4 a:8 | g:2.", onward = "g4:4 bb:8 eb5:4 d:8 | d:4. f#";
constexpr auto homeChords = "Gm | Dm | Eb | F | Gm | C | F | Gm", onwardChords = "Gm | Dm | Eb | F | Gm | C | Eb | D";

// The climb begins each bar one step higher, on eb, f, g and a, and reaches c6. The fall starts
// just above, on d6, and runs down the scale to c5 before it turns to the f# of D7.
constexpr auto climb = "eb5:4. g | f a | g bb | a c6", fall = "d6:4 c:8 bb5:4 a:8 | g:4 f:8 eb:4 d:8 |"
                                                              "c:4 d:8 e:4 g:8 | f#:2.";
constexpr auto climbChords = "Eb | F | Gm | F/A", fallChords = "Bb | Eb | C7 | D7";

// Six signs make eighths and twelve make sixteenths, so the runs go twice as fast as the swell
// under them.
constexpr auto swell = "1 5 8 10 8 5", runs = "1 5 8 10 12 10 8 10 12 10 8 5";

constexpr auto tide = R"(
    kick   x.....x...x. | x.....x.....
    shaker xoxoxoxoxoxo | xoxoxoxoxoxo
)";
constexpr auto sailing = R"(
    kick   x.....x...x. | x...x.x...x.
    snare  ......X..... | ......X....o
    hat    x.o.x.x.o.x. | x.o.x.x.o.x.
    shaker xoxoxoxoxoxo | xoxoxoxoxoxo
)";
constexpr auto breaker = R"(
    kick  x...x.x...x. | x...x.x.x.x.
    snare ......X..... | ......X...xx
    ride  x...x.x...x. | x...x.x...x.
    hat   ..x.....x... | ..x.....x...
)";
constexpr auto fill = R"(
    kick    x.....x.....
    snare   ..x.x.X.xx..
    hightom ..........x.
    lowtom  ...........X
)";
// Written out for all four bars of the climb, hence played without a fill. The snare has no
// stroke, then 3, 6 and 12, and the timpani 1, 2, 4 and 6. The surf has one sign to a bar and
// rises in the third, before the wave breaks.
constexpr auto gathering = R"(
    kick    x.....x..... | x.....x..... | x...x.x...x. | x.x.x.x.x.x.
    snare   ............ | ......o.o.o. | o.o.o.x.x.x. | xxxxxxXXXXXX
    timpani x........... | x.....x..... | x...x.x...x. | x.x.x.x.x.x.
    hat     x.x.x.x.x.x. | x.x.x.x.x.x. | x.x.x.x.x.x. | x.x.x.x.x.x.
    surf    .            | .            | X            | .
)";
constexpr auto rocking = R"(
    kick   x.........x.
    rim    ......x.....
    shaker x.oxo.x.oxo.
)";
constexpr auto iron = R"(
    kick    x.....x..... | x.....x...x.
    anvil   ......X..... | ......X..x..
    timpani x........... | x.........x.
    ride    X...X.X...X. | X...X.X...X.
)";
constexpr auto roll = R"(
    kick    x.....x.....
    snare   xxxxxxXXXXXX
    timpani x.x.x.x.x.x.
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& fiddles = song.part(violin, {.volume = 0, .side = -0.1, .room = 0.35, .echo = 0.12, .wide = true});
    Part& wind = song.part(flute, {.volume = -3, .side = 0.3, .room = 0.4, .echo = 0.15});
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.1, .room = 0.3, .echo = 0.1, .wide = true});
    Part& call = song.part(horn, {.volume = 0, .side = -0.1, .room = 0.45, .echo = 0.1, .wide = true});
    Part& horns = song.part(horn, {.volume = -7, .side = -0.2, .room = 0.4, .wide = true, .lowest = "g3"});
    Part& back = song.part(strings, {.volume = -9, .room = 0.35, .wide = true, .lowest = "g3"});
    Part& voices = song.part(choir, {.volume = -7, .room = 0.5, .wide = true, .lowest = "d4"});
    Part& plucked = song.part(harp, {.volume = -5, .side = 0.35, .room = 0.35, .lowest = "g3"});
    Part& spray =
        song.part(pulse, {.volume = -12, .side = 0.2, .room = 0.2, .echo = 0.3, .wide = true, .lowest = "g4"});
    Part& ground = song.part(bass, {.volume = -3, .room = 0.02, .lowest = "g1"});

    // The twelve sections add up to 80 bars: six pairs of them are 16, 12, 12, 16, 12 and 12. Each
    // bar lasts about 1313 ms.
    song.pace(80, track.milliseconds);

    // It rolls in.
    song.section("Gm | Dm | Eb | F | Gm | Dm | Eb | F", 2);
    plucked.figure(swell);
    // The strings strike only in every second bar here and hold over the bar line; later they
    // renew the chord in each bar.
    back.chords("1 - - | - - -");
    wind.tune("r:2. | r:2. | r:2. | r:2. | r:4. d5 | a4:2. | r:4. eb5 | c:4 d:8 c:4.");
    ground.figure("1 - - 5 - 8");
    song.drums(tide, fill);

    song.section(homeChords, 0);
    fiddles.tune(theme + home);
    plucked.figure(swell);
    back.chords("1 - -", {.volume = -2});
    ground.figure("1 - 5 8 - 5");
    song.strike("crash");
    song.drums(sailing, fill);

    song.section(onwardChords, 0);
    fiddles.tune(theme + onward);
    // The flute doubles the violins an octave higher, so the second time through sounds brighter
    // with the same notes.
    wind.tune(theme + onward, {.up = 12});
    horns.chords("1 - - 1 - -");
    plucked.figure(swell);
    spray.figure(runs);
    ground.figure("1 - 5 8 - 5");
    song.drums(sailing, fill);

    // The wave climbs and breaks.
    song.section(climbChords, 0, 3);
    trumpets.tune(climb);
    horns.chords("1 - - 1 - -");
    back.chords("1 - -", {.up = 12});
    spray.figure(runs);
    ground.figure("1 1 1 1 1 1");
    // The climb swells from 0 to 3 and the fall goes on from 3, so the two sections join without a
    // step. The crash is kept for the first beat of the fall.
    song.drums(gathering);
    song.section(fallChords, 3, 1);
    trumpets.tune(fall);
    fiddles.tune(fall);
    horns.chords("1 - - 1 - -");
    back.chords("1 - -", {.up = 12});
    spray.figure(runs);
    ground.figure("1 - 5 8 - 5");
    song.strike("crash");
    song.drums(breaker, fill);

    // Rocking on the calm sea.
    song.section("Gm | Eb | Bb | F | Gm | Eb | Bb | F", -3);
    // d g a bb f g are the title's notes, set to the lilt of six eighths. The tune has four bars
    // and is heard twice in the eight of this section.
    call.tune("d4:8 g:4 a:8 bb:4 | f:4 g:8 g:4. | d:8 bb:4 c5:8 d:4 | c:4 a4:8 a:4.");
    // The flute stays out of the first round. In the second it begins its phrases in the half bars
    // where the horn holds a long note.
    wind.tune("r:2. | r:2. | r:2. | r:2. | r:2. | r:4. bb5:8 a g | f:2. | r:4. a:8 g f");
    plucked.figure(swell);
    back.chords("1 - -", {.volume = -3});
    ground.figure("1 - - - - 5");
    song.drums(rocking);

    // The hull.
    song.section("Eb7 | Gm/D | Gb7 | Bbm/F | Eb7 | Gm/D | C7 | D7", -3, 0);
    // Bars three and four repeat the first two a minor third higher, tune and chords alike: db c
    // bb ab g over Eb7 and Gm becomes e eb db b bb over Gb7 and Bbm. The closing f# and a over D7
    // lead home to G minor.
    call.tune("db4:4. c:8 bb3 ab | g:2. | e4:4. eb:8 db b3 | bb:2. |"
              "db4:4. c:8 bb3 ab | g:4 bb:8 d4:4. | bb3:4 c4:8 d:4 e:8 | f#:4. a");
    voices.chords("1 - -", {.volume = -2});
    spray.figure("1 1 5 1 1 3", {.volume = 3});
    ground.figure("1 - 1 1 - 1");
    song.strike("crash");
    song.drums(iron, roll);

    // Under full sail.
    song.section(homeChords, 1);
    trumpets.tune(theme + home);
    back.chords("1 - -", {.up = 12});
    horns.chords("1 - - 1 - -");
    plucked.figure(swell);
    spray.figure(runs);
    ground.figure("1 - 5 8 - 5");
    song.strike("crash");
    song.drums(sailing, fill);

    song.section(onwardChords, 1);
    trumpets.tune(theme + onward);
    fiddles.tune(theme + onward, {.volume = -2, .up = 12});
    // A slow line under the theme, mostly one or two notes to a bar, and kept well back.
    call.tune("d4:4. g | f:2. | eb:4. g | f:2. | d:4. g | c5:2. | bb4:4. g | f#:4. a", {.volume = -8});
    back.chords("1 - -", {.up = 12});
    horns.chords("1 - - 1 - -");
    plucked.figure(swell);
    spray.figure(runs);
    ground.figure("1 - 5 8 - 5");
    song.drums(sailing, fill);

    song.section(climbChords, 1, 2.5);
    trumpets.tune(climb);
    // The first climb had the trumpets alone; now the violins go along under them, and in the fall
    // an octave above.
    fiddles.tune(climb, {.under = 1});
    voices.chords("1 - -");
    horns.chords("1 - - 1 - -");
    spray.figure(runs);
    ground.figure("1 1 1 1 1 1");
    song.drums(gathering);
    song.section(fallChords, 2.5);
    trumpets.tune(fall);
    fiddles.tune(fall, {.up = 12});
    voices.chords("1 - -");
    horns.chords("1 - - 1 - -");
    spray.figure(runs);
    ground.figure("1 1 5 8 8 5");
    song.strike("crash");
    song.drums(breaker, fill);

    // And runs out over the sand.
    song.section("Gm | Dm | Eb | F | Gm | Dm | Eb | D7", 1, -1);
    // Harp, bass and drums are those of the opening, so the end flows into the beginning. Of the
    // chords only the last differs: D7, with the f# held in the tune, leads back to the G minor of
    // the first bar.
    fiddles.tune("d5:2. | a4 | bb:4. g | a:2. | d5:4. g | f:4 e:8 d:4. | eb:4. g | f#:2.", {.volume = -3});
    plucked.figure(swell);
    back.chords("1 - -");
    ground.figure("1 - - 5 - 8");
    song.strike("crash");
    song.drums(tide, fill);
}
