// The Wasteland: a machine hall that hammers in F minor, and a tune that strikes with it.

#include "Track.h"

const Track track = {"wastelandstage", 96052, Ending::loops};

namespace {

// Two bars of sixteen sixteenths, heard twice in the four bars of the opening. Bass and guitars
// play it in unison, so a changed note changes both.
constexpr auto machine = "f2:8 f:16 f c3:8 f2 f f:16 f eb:8 f | f:8 f:16 f c3:8 f2 b:8 bb:16 ab gb:8 f";

// Every second bar has the same rhythm, a quarter, a dotted eighth, a sixteenth and a half. The
// patterns below are built on it, so it can't be changed here alone.
constexpr auto theme = "c5:4. c:8 bb4:4. ab:8 | g:4 g:8. ab:16 g:2 | eb5:4. eb:8 db:4. c:8 | bb4:4 bb:8. c5:16 bb4:2 |"
                       "db5:4. f:8 eb:4. db:8 | c:4 c:8. db:16 c:2 | db:4. bb4:8 gb:4. bb:8 | g:4 g:8. ab:16 g:2";
constexpr auto themeChords = "Fm | C | Ab Db/Ab | Eb | Db | Ab/C | Gb | C7";
// These are strings, not literals, because they are joined with +. The bar line that ends rust
// separates it from glow, and glow starts with a written octave, so it also works alone, as in the
// last section.
const std::string rust = "f5:2 ab:4. gb:8 | eb:2. db:4 | db:2 f:4. eb:8 | c:2. ab4:4 |",
                  glow = "db5:4 f ab:4. f:8 | g:4. ab:8 bb:2 | gb:4. ab:8 gb:4 db | e:4 e:8. f:16 e:2";

// Every second bar strikes as the tune does: guitars, bass, drums and steam.
constexpr auto strokes = "1 - - - 1 - 1 - 1 - - - 1 - 1 - | 1 - - - 1 - - 1 1 - - - - - - -";
// In the second bar the tune g:4 g:8. ab:16 g:2 begins its notes on the sixteenths 0, 4, 7 and 8.
// Strokes, pistons, kick and anvil all strike there, and the steam comes at 12, while the tune
// holds its half note.
constexpr auto pistons = "1 . 1 . 1 . 1 . 8 . . . 1 . 1 . | 1 . . . 1 . . 1 1 - - . 1 . 5 .";
constexpr auto hammers = R"(
    kick  x.....x.x....... | x...x..xx.....x.
    snare ....X.......X... | ....X.......X..o
    anvil ....x.....o.x... | x...x..xx.......
    steam ..............x. | ............X...
    hat   X.x.X.x.X.x.X.x. | X.x.X.x.X.x.X...
    open  ................ | ..............x.
)";
constexpr auto furnace = R"(
    kick  x.x...x.x.x...x. | x...x..xx...x.x.
    snare ....X.......X... | ....X.......X..o
    anvil ....x.....o.x... | x...x..xx.......
    steam ..............x. | ............X...
    ride  x...x...x...x... | x...x...x...x...
    open  ..x...x...x...x. | ..x...x...x...x.
)";
// The anvil keeps the strokes of the tune's second bar, so the fill does not break the pattern.
constexpr auto fill = R"(
    kick    x.....x.x...x...
    snare   ....X..xX.xx....
    anvil   x...x..xx.......
    midtom  ............xx..
    lowtom  ..............XX
)";
constexpr auto idle = R"(
    kick  x.......x.......
    rim   ....x..o....x.oo
    anvil ....x.....o.x...
    steam ..............x.
    hat   x.x.x.x.x.x.x.x.
)";
constexpr auto roll = R"(
    kick    x...x...x...x...
    snare   o.o.o.o.xxxxXXXX
    timpani x...x...x.x.xxxx
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& horns = song.part(horn, {.volume = 0, .side = -0.15, .room = 0.35, .echo = 0.1, .wide = true});
    Part& leading = song.part(guitar, {.volume = -1, .side = 0.15, .room = 0.2, .echo = 0.15});
    Part& second = song.part(guitar, {.volume = -6, .side = -0.4, .room = 0.2});
    Part& rhythm = song.part(power, {.volume = -4, .room = 0.05, .wide = true, .lowest = "f2"});
    Part& valves = song.part(stab, {.volume = -8, .side = 0.2, .room = 0.3, .echo = 0.3, .wide = true, .lowest = "f3"});
    Part& voices = song.part(choir, {.volume = -6, .room = 0.5, .wide = true, .lowest = "f3"});
    Part& back = song.part(strings, {.volume = -8, .room = 0.3, .wide = true, .lowest = "f3"});
    Part& belt =
        song.part(pulse, {.volume = -12, .side = -0.3, .room = 0.15, .echo = 0.3, .wide = true, .lowest = "f4"});
    Part& ground = song.part(growl, {.volume = -3, .room = 0.03, .lowest = "g1"});

    // The sections have 4+8+8+4+8+4 = 36 bars, at about 2668 ms each. The sum must stay right when
    // a section changes.
    song.pace(36, track.milliseconds);

    // The machine.
    song.section("Fm | Fm | Fm | Fm", 4, 3);
    ground.tune(machine);
    rhythm.tune(machine);
    valves.chords("1 . . . . . . . | . . 1 . . . 1 .");
    song.strike("crash");
    song.drums(hammers, fill);

    song.section(themeChords, 1);
    horns.tune(theme);
    leading.tune(theme);
    // On the second and fourth beat, together with the snare.
    valves.chords(". . 1 . . . 1 .");
    rhythm.figure(strokes);
    ground.figure(pistons, {.volume = 2});
    song.strike("crash");
    song.drums(hammers, fill);

    // The furnace glows.
    song.section("Db | Ab/C | Bbm | Fm | Db | Eb | Gb | C7", 1.5);
    leading.tune(rust + glow);
    voices.chords("1 - - -");
    horns.chords("1 . . 1 . . 1 .", {.volume = -5});
    belt.figure("1 5 8 5 1 5 8 5 1 5 8 5 10 8 5 3");
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 1 1 8 . 1 1");
    song.strike("crash");
    song.drums(furnace, fill);

    // The shift is over. One horn remembers the title.
    song.section("Fm | Db | Ab | Eb", -3, 0);
    // c f g ab eb f has the rhythm and the contour of a d e f# c# d in stageend, but in minor. The
    // last bar falls into the hammering rhythm of the theme again.
    horns.tune("c4:4 f:4. g:8 ab:4 | eb:4. f:8 f:2 | c:4 ab:4. bb:8 c5:4 | bb4:4 bb:8. g:16 g:2");
    back.chords("1 - - -", {.volume = -3});
    belt.figure("1 . 5 . 8 . 5 . 1 . 5 . 10 . 8 .", {.volume = 3});
    ground.figure("1 - - - . . 1 .");
    // The roll goes from eighths to sixteenths while the section rises from -3 to 0, and so leads
    // into the full theme.
    song.drums(idle, roll);

    song.section(themeChords, 2);
    horns.tune(theme);
    leading.tune(theme);
    // The second guitar has waited until now, so that the theme comes back fuller than the first
    // time.
    second.tune(theme, {.under = 1});
    voices.chords("1 - - -");
    back.chords("1 - - -", {.up = 12});
    valves.chords(". . 1 . . . 1 .");
    belt.figure("1 5 8 5 1 5 8 5 1 5 8 5 10 8 5 3");
    rhythm.figure(strokes);
    ground.figure(pistons, {.volume = 2});
    song.strike("crash");
    song.drums(furnace, fill);

    // The last four chords of the furnace once more, with the half of its tune that belongs to
    // them. C7 then leads back to the F minor of the opening.
    song.section("Db | Eb | Gb | C7", 2);
    horns.tune(glow);
    leading.tune(glow);
    second.tune(glow, {.under = 1});
    voices.chords("1 - - -");
    back.chords("1 - - -", {.up = 12});
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 1 1 8 . 1 1");
    song.strike("crash");
    song.drums(furnace, fill);
}
