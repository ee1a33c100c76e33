// Every boss: C minor in a hurry. A bass that stumbles over its tritone, trumpets that hammer on one note, and a climb
// by half tones before it all comes back.

#include "Track.h"

// The extern declaration in Track.h lets other files reach this const. beatsPerBar keeps its
// default of 4.
const Track track = {"bosstheme", 98821, Ending::loops};

namespace {

// Eight eighths, one bar. From c to f# is the tritone.
constexpr auto stumble = "c2:8 c eb c c f# f eb";

// Six bars, and two ways to end.
const std::string theme = "g4:8 g g:4 c5:4. d:8 | eb:4. d:8 c:2 | c:8 c c:4 eb:4. f:8 | g:4. f:8 d:2 |"
                          "g:8 g g:4 ab:4. g:8 | f:4. eb:8 c:2 |";
// Both endings fit the Db and G7 that close themeChords. The first sinks to b4 before the theme
// starts over on g4; the second climbs d f g b, so that the cry can enter a half tone higher, on
// c6.
const std::string down = "db5:8 db db:4 f:4. ab:8 | g:2 b4:2", onward = "ab5:4. g:8 f:4 db | d:4 f g b";
constexpr auto themeChords = "Cm | Cm | Ab | G | Cm | Fm | Db | G7";
constexpr auto cry = "c6:2. bb5:8 ab | ab:2 f | g:2. f:8 eb | eb:2 c | c5:4 eb ab c6 | d:4 bb5 f d | g:2. ab:4 | b:2 g";
constexpr auto cryChords = "Fm | Fm | Cm | Cm | Ab | Bb | G | G7";

// The kick goes in steps of 3 3 2 3 3 2 sixteenths, the same limp as the 1 . . 1 . . 1 . of the
// horns, but twice as fast.
constexpr auto chase = R"(
    kick  x..x..x.x..x..x. | x..x..x.x.xx..x.
    snare ....X.......X..o | ....X..o....X...
    hat   x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
)";
// The snare falls between the beats, four times a bar where the chase has it twice, so the music
// seems to run faster at the same pace.
constexpr auto storm = R"(
    kick  x.x.x.x.x.x.x.x.
    snare ..x...x...x...X.
    ride  x...x...x...x...
)";
constexpr auto fill = R"(
    kick    x..x..x.x...x...
    snare   X..X..X.xxxx....
    midtom  ............xx..
    lowtom  ..............XX
)";
// The rim takes over the kick's rhythm from the chase, so the pulse goes on while the drums are
// nearly gone.
constexpr auto waiting = R"(
    rim     x..x..x.x..x..x.
    timpani x.............x.
)";
constexpr auto roll = R"(
    timpani x.x.x.x.x.x.x.x. | xxxxxxxxXXXXXXXX
    snare   o.o.o.o.o.o.o.o. | xxxxxxxxXXXXXXXX
)";
constexpr auto march = R"(
    kick  x...x...x...x...
    snare ..x...x...x...x.
    hat   x.x.x.x.x.x.x.x.
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& trumpets = song.part(trumpet, {.volume = 0, .side = 0.1, .room = 0.25, .echo = 0.12, .wide = true});
    Part& second = song.part(trumpet, {.volume = -6, .side = -0.4, .room = 0.25});
    Part& strikes = song.part(horn, {.volume = -5, .side = -0.1, .room = 0.3, .wide = true, .lowest = "g3"});
    Part& fiddles = song.part(violin, {.volume = -1, .side = 0.15, .room = 0.3, .echo = 0.15, .wide = true});
    Part& running = song.part(strings, {.volume = -8, .room = 0.2, .wide = true, .lowest = "c4"});
    Part& voices = song.part(choir, {.volume = -5, .room = 0.5, .wide = true, .lowest = "g4"});
    Part& rhythm = song.part(power, {.volume = -6, .room = 0.05, .wide = true, .lowest = "e2"});
    Part& needles = song.part(pulse, {.volume = -11, .side = 0.4, .room = 0.15, .echo = 0.3, .lowest = "c4"});
    Part& ground = song.part(growl, {.volume = -3, .room = 0.03, .lowest = "g1"});

    // The nine sections must add up to this number: 4 + 7 * 8 + 4 = 64 bars, about 1544 ms each.
    // Whoever adds or drops a bar has to change it too.
    song.pace(64, track.milliseconds);

    song.section("Cm | Cm | Cm | G7", 4);
    ground.tune(stumble);
    // Twelve half tones up turn c2 into c3, an octave above the bass and clear of the e2 that is
    // set as the guitars' lowest note.
    rhythm.tune(stumble, {.up = 12});
    // The second bar is silent and leaves the riff alone; the last chord is held through the whole
    // G7.
    strikes.chords("1 . . 1 . . 1 . | . . . . . . . . | 1 . . 1 . . 1 . | 1 - - - - - - -");
    song.strike("crash");
    song.drums(chase, fill);

    song.section(themeChords, 2.5);
    trumpets.tune(theme + down);
    running.figure("1 1 1 1 1 1 1 1");
    rhythm.figure("1 . . 1 . . 1 .");
    ground.figure("1 1 8 1 1 8 1 5");
    song.strike("crash");
    song.drums(chase, fill);

    song.section(themeChords, 1.5);
    trumpets.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    needles.figure("1 3 5 8 5 3 1 3 5 8 10 8 5 8 5 3");
    strikes.chords("1 . . 1 . . 1 .");
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 8 1 1 8 1 5");
    song.drums(chase, fill);

    // High above the fight.
    song.section(cryChords, 2);
    fiddles.tune(cry);
    strikes.chords("1 . . 1 . . 1 .", {.volume = -2});
    needles.figure("1 5 8 5 1 5 8 5 1 5 8 5 10 8 5 3");
    rhythm.figure("1 1 1 1 1 1 1 1", {.volume = -2});
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(storm, fill);

    // It gathers its strength: a low c that does not move, and the title's six notes upon it.
    song.section("Cm | Ab | Eb | Bb | Fm | Db | Dm7b5 | G7", -2, 1);
    // A tune and not a figure: a figure would move with the chords to ab, eb and bb, and the low c
    // would be lost.
    ground.tune("c2:8 r c r r c c r");
    // The title's notes a whole tone lower and down an octave, with the same lengths: a d e f, c d
    // become g c d eb, bb c.
    strikes.tune("g3:4 c4:4. d:8 eb:4 | bb3:4. c4:8 c:2 | g3:4 eb4:4. f:8 g:4 | f:4. d:8 d:2 |"
                 "c4:4 ab:4. g:8 f:4 | ab:4. f:8 f:2 | ab:2 f | g:1",
                 {.volume = 5});
    voices.chords("1 - - -");
    needles.figure("1 1 5 1 1 5 1 5 1 1 5 1 1 5 8 5", {.volume = 2});
    song.drums(waiting, roll);

    // Half tone by half tone.
    song.section("Fm | F#dim7 | Cm/G | Ab | F/A | Bb | G7/B | G7", 0, 2);
    // The first six bars keep the rhythm of the theme's first bar. The chords are chosen for their
    // lowest notes, f f# g ab a bb b; a plain Cm instead of Cm/G would break that line.
    trumpets.tune("ab4:8 ab ab:4 c5:4. ab4:8 | a:8 a a:4 c5:4. eb:8 | c:8 c c:4 eb:4. g:8 | c:8 c c:4 eb:4. ab:8 |"
                  "f:8 f f:4 a:4. c6:8 | f5:8 f f:4 bb:4. d6:8 | d:4 b5 g f | g:1");
    running.figure("1 1 1 1 1 1 1 1");
    rhythm.figure("1 1 1 1 1 1 1 1");
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(march, fill);

    song.section(themeChords, 2);
    trumpets.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    fiddles.tune(theme + onward, {.volume = -4, .up = 12});
    strikes.chords("1 . . 1 . . 1 .");
    needles.figure("1 3 5 8 5 3 1 3 5 8 10 8 5 8 5 3");
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 8 1 1 8 1 5");
    song.strike("crash");
    song.drums(chase, fill);

    song.section(cryChords, 1);
    trumpets.tune(cry);
    // The fiddles had this tune to themselves before; now they are the second voice below the
    // trumpets.
    fiddles.tune(cry, {.under = 1});
    voices.chords("1 - - -");
    rhythm.figure("1 1 1 1 1 1 1 1", {.volume = -2});
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(storm, fill);

    song.section("Cm | Cm | Db | G7", 3);
    // The opening riff again, written out because it has to follow the chords this time: two bars
    // on c, then db, then g. The G7 at the end pulls back to the Cm of the beginning when the
    // track loops.
    ground.tune("c2:8 c eb c c f# f eb | c:8 c eb c c f# f eb | db:8 db f db db ab g f | g:8 g b g g d3 b2 g");
    strikes.chords("1 . . 1 . . 1 . | . . . . . . . . | 1 . . 1 . . 1 . | 1 - - 1 - - 1 -");
    rhythm.figure("1 . . 1 . . 1 .");
    song.drums(chase, fill);
}
