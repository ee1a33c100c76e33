// The Ice world, running: the tunes of its intro twice as fast, and once from under the ice, together with their own
// reflection.

#include "IceMusic.h"

const Track track = {"icestage", 90906, Ending::loops};

namespace {

// Six bars, and two ways to end.
const std::string theme = "f#5:8 c#:8. b4:16 a:8 d5:8. c#:16 c#:4 | a:4. f#:8 g#:4 e |"
                          "b:8 a:8. g#:16 f#:8 c#:8. f#:16 a:4 | d6:4. b5:8 g#:4 f |"
                          "r:8 a g#:8. f#:16 c#:4 e:8 f# | a:4. f#:8 g#:4 b |";
const std::string down = "a5:8 c#6:4 b5:8 a:4 f# | g#:4. f#:8 g#:4 f", up = "a5:8 d6:4 e:8 f#:4 d | c#:2 g#5:4. b:8";
constexpr auto themeChords = "F#m | D E | F#m | Bm C# | F#m | D E | D | C#sus4 C#";
constexpr auto mirror = "f#5:4 c#:4. b4:8 a:4 | d5:4. c#:8 c#:2 | a5:4 c#5:4. b4:8 a:4 | b:4. e5:8 e:2";
constexpr auto frost = "1 5 8 5 10 5 8 5 1 5 8 5 12 5 10 5";

// The basses walk to the next chord.
constexpr auto skating = "1 . 1 8 . 1 3 5 | 1 . 1 8 1 . 5 3", running = "1 1 8 1 1 8 3 5";

constexpr auto sleigh = R"(
    kick  x..x..x...x..x.. | x..x..x...x.x...
    snare ....X.......X... | ....X.......X..o
    hat   x.xxx.xxx.xxx.xx | x.xxx.xxx.xxx.xx
)";
constexpr auto gliding = R"(
    kick  x..x..x...x..x.. | x..x..x...x.x...
    snare ....X.......X... | ....X..o....X..o
    ride  x...x...x...x... | x...x...x...x...
    hat   ..xx..xx..xx..xx | ..xx..xx..xx..xx
)";
constexpr auto fill = R"(
    kick    x..x..x...x.....
    snare   ....X..xX.xXo...
    hightom ............xx..
    midtom  .............x..
    lowtom  ..............XX
)";
constexpr auto under = R"(
    kick   x.......x.x.....
    rim    ....x.......x...
    shaker xoxxxoxxxoxxxoxx
)";
constexpr auto rising = R"(
    kick    x...x...x...x...
    snare   o.o.o.o.xxxxXXXX
    timpani x.......x.x.x.x.
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& voice = song.part(lead, {.volume = 0, .side = 0.1, .room = 0.22, .echo = 0.22});
    Part& second = song.part(lead, {.volume = -7, .side = -0.35, .room = 0.22});
    Part& bells = song.part(bell, {.volume = -6, .side = 0.35, .room = 0.45, .echo = 0.3});
    Part& fiddles = song.part(violin, {.volume = 0, .side = -0.15, .room = 0.35, .echo = 0.15, .wide = true});
    Part& back = song.part(strings, {.volume = -8, .room = 0.35, .wide = true, .lowest = "f#3"});
    Part& strikes = song.part(stab, {.volume = -8, .side = -0.2, .room = 0.25, .wide = true, .lowest = "f#3"});
    Part& sparkle =
        song.part(pulse, {.volume = -10, .side = 0.2, .room = 0.2, .echo = 0.3, .wide = true, .lowest = "f#4"});
    Part& ground = song.part(bass, {.volume = -3, .room = 0.02, .lowest = "f#1"});

    song.pace(44, track.milliseconds);

    // The ice breaks.
    song.section("F#m | D | F#m | C#", 4);
    strikes.chords("1 . . 1 . . 1 . | . . . . . . . . | 1 . . 1 . . 1 . | 1 - - - - - - -");
    bells.figure("1 . . . . . . . | 8 . . 5 . . 3 . | 1 . . . . . . . | 8 . . 5 . . 3 .", {.up = 24});
    sparkle.figure(frost);
    ground.figure(skating);
    song.strike("crash");
    song.drums(sleigh, fill);

    song.section(themeChords, 1.5);
    voice.tune(theme + down);
    back.chords("1 - - -");
    sparkle.figure(frost);
    ground.figure(skating);
    song.strike("crash");
    song.drums(sleigh, fill);

    song.section(themeChords, 0);
    voice.tune(theme + up);
    second.tune(theme + up, {.under = 1});
    bells.tune(theme + up, {.up = 12});
    strikes.chords(". . 1 . . 1 . .");
    back.chords("1 - - -");
    sparkle.figure(frost);
    ground.figure(skating);
    song.drums(sleigh, fill);

    // Under the ice: the title's six notes, and above them their mirror image.
    song.section("F#m | D | A | E | F#m | D | A | E", -4, -1);
    fiddles.tune(ice::ship);
    bells.tune(mirror, {.volume = 3, .up = 12});
    back.chords("1 - - -", {.volume = -3});
    sparkle.figure("1 . 5 . 8 . 5 . 1 . 5 . 8 . 10 .");
    ground.figure("1 - - - - - 5 8");
    song.drums(under, rising);

    // Northern lights.
    song.section(ice::lightsChords, 1);
    fiddles.tune(ice::lights);
    voice.tune(ice::lights, {.volume = -4, .up = -12});
    strikes.chords("1 . . 1 . . 1 .");
    back.chords("1 - - -");
    sparkle.figure(frost);
    ground.figure(running);
    song.strike("crash");
    song.drums(gliding, fill);

    // The intro's theme at its own pace, over the quick beat.
    song.section("F#m | D | A | E | Bm7 | E/G# | D | C#sus4 C#7", 2);
    voice.tune(ice::theme + ice::onward);
    second.tune(ice::below, {.volume = 5});
    fiddles.tune(ice::theme + ice::onward, {.volume = -2, .up = 12});
    bells.figure("1 . 5 . 8 . 5 .", {.up = 12});
    strikes.chords("1 . . 1 . . 1 .");
    back.chords("1 - - -");
    sparkle.figure(frost);
    ground.figure(running);
    song.strike("crash");
    song.drums(gliding, fill);
}
