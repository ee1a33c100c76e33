// The Fire world: guitars that gallop through E minor, a theme in threes against them, and a dark chorale in between
// that remembers the title.

#include "Track.h"

const Track track = {"firestage", 109976, Ending::loops};

namespace {

// Two sixteenths and an eighth make one leap of the gallop. Each of the two bars adds up to
// sixteen sixteenths.
constexpr auto riff = "e2:16 e e:8 e:16 e g:8 e:16 e e:8 f e | e:16 e e:8 e:16 e bb:8 a g f e";

// Six bars, and two ways to end.
const std::string theme = "b4:4. e5:4. f#:4 | g:4. f#:8 e:2 | e:4. g:4. c6:4 | b5:4. a:8 f#:2 |"
                          "b4:4. e5:4. g:4 | b:4. a:8 g:4 f# |";
// These two are not interchangeable: the first is made for F and B7, the second for Am and B7. A
// section that takes the other ending needs the other chord in its seventh bar.
const std::string down = "a5:4. g:8 f:4 c | f#:2. d#:4", onward = "c6:4. b5:8 a:4 g | a:2 f#:4 a";
constexpr auto flight = "c6:4. b5:8 a:2 | b:4. a:8 g:2 | a:4. g:8 f:4 a | g:2 e:4 g |"
                        "c6:4. b5:8 a:4 c6 | e:4. d:8 b5:2 | c6:4 a5 f a | b:2. r:4";
constexpr auto flightChords = "Am | Em | F | C | Am | Em | F | B7";

constexpr auto gallop = R"(
    kick  x..xx...x..xx... | x..xx...x.xxx.x.
    snare ....X.......X... | ....X.......X...
    hat   x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
)";
constexpr auto storm = R"(
    kick  x.xxx.xxx.xxx.xx
    snare ....X.......X...
    ride  x...x...x...x...
    hat   ..o...o...o...o.
)";
constexpr auto fill = R"(
    kick    x...x...x...x...
    snare   ....X..XX.X.....
    hightom ..........xx....
    midtom  ............xx..
    lowtom  ..............XX
)";
// Three bars, which with the one bar of the fill make the four of the opening. The hat joins in
// the third.
constexpr auto searching = R"(
    kick x..xx...x..xx... | x..xx...x..xx... | x..xx...x..xx...
    hat  ................ | ................ | x.x.x.x.x.x.x.x.
)";
// One snare stroke in the middle of the bar instead of two on the second and fourth beats: that
// alone makes it sound half as fast, for the pace of the song stays the same.
constexpr auto slow = R"(
    kick    x.........x.....
    snare   ........X.......
    timpani x.............xx
    ride    x...x...x...x...
)";
constexpr auto roll = R"(
    kick    x...x...x...x...
    snare   xxxxxxxxxxxxXXXX
    timpani x.x.x.x.x.x.x.x.
)";
// The kick falls on eighths 1, 4, 7 and 8, exactly where the bass plays in the last section.
// Change one and the other has to follow.
constexpr auto steady = R"(
    kick  x.....x.....x.x.
    snare ....X.......X...
    hat   x.x.x.x.x.x.x.x.
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    Part& rhythm = song.part(power, {.volume = -5, .room = 0.05, .wide = true, .lowest = "e2"});
    Part& leading = song.part(guitar, {.volume = 0, .side = 0.1, .room = 0.22, .echo = 0.25});
    Part& second = song.part(guitar, {.volume = -6, .side = -0.4, .room = 0.25});
    Part& call = song.part(horn, {.volume = 1, .side = 0.1, .room = 0.45, .echo = 0.15, .wide = true});
    Part& brass = song.part(horn, {.volume = -6, .side = -0.15, .room = 0.4, .wide = true, .lowest = "b3"});
    Part& voices = song.part(choir, {.volume = -7, .room = 0.5, .wide = true, .lowest = "e4"});
    Part& high = song.part(strings, {.volume = -8, .room = 0.35, .wide = true, .lowest = "b4"});
    Part& sparks = song.part(pulse, {.volume = -12, .side = 0.45, .room = 0.15, .echo = 0.35, .lowest = "e4"});
    Part& ground = song.part(bass, {.volume = -3, .room = 0.02, .lowest = "e1"});

    // Nine sections, 4 + 7 * 8 + 4 = 64 bars of about 1718 ms. The count must be kept in step with
    // them.
    song.pace(64, track.milliseconds);

    // The riff, and the drums that find it.
    song.section("Em | Em | Em | Em", 2);
    rhythm.tune(riff);
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(searching, fill);

    song.section("Em | Em | C | D | Em | Em | F | B7", 1);
    leading.tune(theme + down);
    // The riff cannot simply be repeated here, because it stays on e while the chords move. Over
    // C, D, F and B7 it is shifted to their roots, and the g in its first bar becomes the third of
    // each chord: e, f#, a and d#.
    rhythm.tune("e2:16 e e:8 e:16 e g:8 e:16 e e:8 f e | e:16 e e:8 e:16 e bb:8 a g f e |"
                "c3:16 c c:8 c:16 c e:8 c:16 c c:8 g c | d:16 d d:8 d:16 d f#:8 d:16 d d:8 a d |"
                "e2:16 e e:8 e:16 e g:8 e:16 e e:8 f e | e:16 e e:8 e:16 e bb:8 a g f e |"
                "f2:16 f f:8 f:16 f a:8 f:16 f f:8 c3 f2 | b:16 b b:8 b:16 b d#3:8 b2:16 b b:8 f#3 b2");
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(gallop, fill);

    song.section("Em | Em | C | D | Em | Em | Am | B7");
    leading.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    high.chords("1 - - -", {.volume = -2});
    sparks.figure("1 5 8 10 8 5 1 5 8 10 12 10 8 5 8 5");
    // The rhythm of the riff's first bar as sixteen steps, with the dashes holding the longer
    // notes. As a figure it follows the chords by itself and need not be written out for each.
    rhythm.figure("1 1 1 - 1 1 8 - 1 1 1 - 5 - 1 -");
    ground.figure("1 1 1 1 1 1 5 8");
    song.drums(gallop, fill);

    // Over the flames.
    song.section(flightChords, 1);
    leading.tune(flight);
    brass.chords("1 - - 1 - - 1 -");
    high.chords("1 - - -");
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(storm, fill);

    // Half as fast, and from far below: the six notes of the title.
    song.section("Em | C | G | D | Am | G/B | F | B7", -3, 0);
    // For six bars this is the title's theme a whole tone higher and an octave down, with the same
    // lengths: a d e f, c d become b e f# g, d e. The last two bars are new and lead to the b of
    // the B7.
    call.tune("b3:4 e4:4. f#:8 g:4 | d:4. e:8 e:2 | b3:4 g4:4. a:8 b:4 | a:4. f#:8 f#:2 |"
              "e4:4 c5:4. b4:8 a:4 | b:4. g:8 g:2 | a:2 c5:2 | b4:1");
    voices.chords("1 - - -", {.volume = 3});
    rhythm.figure("1 - - - - - - -");
    ground.figure("1 - - - - - 5 8");
    song.strike("crash");
    song.drums(slow, roll);

    // Sparks fly.
    song.section("Em | D | C | B7 | Em | D | C | B7");
    // The chords walk down from Em to B7 twice, four bars each time. The sixteenths run freely
    // over them, but the last bar has only f#, d# and b, all notes of B7.
    leading.tune("e5:16 f# g b a:8 g f#:16 g f# e b4:8 e5 | d:16 f# a f# d6:8 a5 b:16 a f# a d:8 f# |"
                 "c:16 e g e c6:8 b5 a:16 g e g c6:4 | b5:8. a:16 f#:8 d# b4:16 d#5 f# a b:4 |"
                 "e6:4. d:8 b5:4 g | a:16 b a f# d:8 f# a:4 d6 | e:16 d c b5 c6:8 g5 e:16 g c6 e g:4 |"
                 "f#6:4~ d#:4 b5:2~");
    brass.chords("1 . . 1 . . 1 .");
    rhythm.figure("1 1 1 . 1 1 1 . 1 1 1 . 1 . 1 .");
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(gallop, fill);

    // The theme again with the whole orchestra.
    song.section("Em | Em | C | D | Em | Em | Am | B7", 1);
    leading.tune(theme + onward);
    second.tune(theme + onward, {.under = 1});
    // The strings leave their held chords and double the tune an octave above the guitar, so they
    // are raised by 3 here.
    high.tune(theme + onward, {.volume = 3, .up = 12});
    brass.chords("1 - - 1 - - 1 -");
    rhythm.figure("1 1 1 - 1 1 8 - 1 1 1 - 5 - 1 -");
    ground.figure("1 1 1 1 1 1 5 8");
    song.strike("crash");
    song.drums(storm, fill);

    song.section(flightChords, 2);
    leading.tune(flight);
    second.tune(flight, {.under = 1});
    brass.chords("1 - - 1 - - 1 -");
    voices.chords("1 - - -");
    high.chords("1 - - -");
    rhythm.figure("1 - - 1 - - 1 -");
    ground.figure("1 1 1 1 1 1 1 1");
    song.strike("crash");
    song.drums(storm, fill);

    // Back to the riff.
    song.section("Em | F | Em | B7", 0);
    // The groups start on sixteenths 1, 7 and 13, together with the kick and the bass, and the
    // holes between them are silent. The section ends on B7, which leads back to the Em of the
    // riff when the track loops.
    rhythm.figure("1 1 1 . . . 1 1 1 . . . 1 . 1 .");
    brass.chords("1 - - . . . . .");
    ground.figure("1 . . 1 . . 1 1");
    song.drums(steady, fill);
}
