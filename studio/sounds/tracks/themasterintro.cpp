// Three minutes of the last battle. TheMaster speaks, closes his hand and throws the tunes of all worlds at the ship,
// until the hand is forced open for the first time.

#include "BattleMusic.h"

const Track track = {"themasterintro", 184581, Ending::stops};

namespace {

constexpr battle::Drive drive = {.beat = R"(
    kick    x.....x.x.....x. | x.....x.x...x.x.
    snare   ....X..o....X... | ....X..o....X..o
    timpani x.......x....... | x.......x.......
    hat     x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x.x.
    ride    x...x...x...x... | x...x...x...x...
)",
                                 .power = "1 - - 1 - 1 1 -",
                                 .growl = "1 1 1 1 1 1 1 1"};

constexpr auto omen = R"(
    timpani x.............xx
    anvil   o...............
)";
// The timpani go from eighths in the first bar to sixteenths in the second. The wind has a single
// sign for a whole bar: one X at the start, then a bar without.
constexpr auto roll = R"(
    timpani x.x.x.x.x.x.x.x. | xxxxxxxxXXXXXXXX
    snare   o.o.o.o.o.o.o.o. | xxxxxxxxXXXXXXXX
    wind    X                | .
)";

} // namespace

void compose(Song& song) {
    using namespace instruments;
    battle::Orchestra all(song, drive);
    Part& pipes = song.part(organ, {.volume = -1, .room = 0.55, .wide = true, .lowest = "d3"});
    Part& fire = song.part(guitar, {.volume = 0, .side = 0.1, .room = 0.2, .echo = 0.2});
    Part& water = song.part(violin, {.volume = 0, .side = -0.1, .room = 0.35, .echo = 0.15, .wide = true});
    Part& neon = song.part(lead, {.volume = 0, .side = 0.1, .room = 0.2, .echo = 0.25});

    // 99 has to be the sum of all bars below, with those that the calls to the orchestra add. It
    // gives about 1864 ms a bar, almost the pace of themaster.
    song.pace(99, track.milliseconds);

    // He speaks: one finger after the other.
    song.section("D5 | Bb7/D | Gm/D | Dm | Eb/D | D5", -5, -1);
    // The rest sets the length 1 for the notes after it, so the five fall one to a bar.
    pipes.tune("r:1 | ab4 | g | f | eb | d");
    pipes.tune("r:1 | ab5 | g | f | eb | d", {.volume = -3});
    pipes.chords("1 - - -", {.volume = -4});
    all.voices.chords("1 - - -", {.up = -12});
    // One bar serves for all six: the low d stays while the chords change above it.
    all.ground.tune("d2:1");
    song.drums(omen);
    song.section("Bb7 | A7", -1, 1);
    pipes.chords("1 - - -");
    all.voices.chords("1 - - -");
    all.strings.figure("1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1");
    all.ground.figure("1 1 1 1 1 1 1 1");
    song.drums(roll);

    all.grip(1, false);
    all.duel(0);
    all.grip(0, true);

    // All worlds: fire, ice, water, iron, neon, and the planet's own five beats.
    song.section("Dm | Dm | Dm | Bbmaj7 | Gm Dm | Eb F | Gm | D | Bbmaj7 | C | Dm | Bb7", 0);
    // Each solo tune counts all twelve bars and rests outside its own: the guitar has 1 and 2, the
    // stars 3 and 4, the violin 5 and 6, the horns 7, 8, 11 and 12, the lead 9 and 10. A rest too
    // few would put a tune over the wrong chords.
    fire.tune("a4:4. d5:4. e:4 | f:4. e:8 d:2 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1");
    all.stars.tune("r:1 | r:1 | d5:4 a4:4. g:8 f:4 | bb:4. a:8 a:2 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1",
                   {.volume = 3, .up = 12});
    // The first four bars of the theme in waterstage, squeezed into two. Its pairs of quarter and
    // eighth become triplets: 4t and 8t together last one quarter, so three pairs and a:4 fill a
    // bar of four.
    water.tune("r:1 | r:1 | r:1 | r:1 | g4:4t bb:8t d5:4t c:8t a4:4t bb:8t a:4 |"
               "g:4t bb:8t eb5:4t d:8t c:4t d:8t c:4 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1");
    // Bars 7 and 8 are the opening of the wastelandstage theme, a whole tone higher. The last bar
    // brings back ab g f eb d, the five notes the organ began with.
    all.horns.tune("r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | d5:4. d:8 c:4. bb4:8 | a:4 a:8. bb:16 a:2 | r:1 | r:1 |"
                   "d4:2 e:4 f | ab:4. g:8 f eb d:4",
                   {.volume = 2});
    neon.tune("r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:1 | r:8 f5 g bb d6:4. c:8 | -:4 g5:4. a:8 g:4 | r:1 | r:1");
    all.chords.chords("1 . . 1 . . 1 .");
    all.sparks.figure(battle::needles);
    all.rhythm.figure(drive.power);
    all.ground.figure(drive.growl);
    song.strike("crash");
    song.drums(drive.beat, battle::fill);
    all.strikes(0, 2);

    all.blackHole(-3, -1);
    all.climb(-2, 1);
    all.bothTunes(2, false, battle::open);

    all.grip(1, true);

    // The title's stars, in the midst of it.
    song.section(title::wideChords, 1);
    all.trumpets.tune(title::wide);
    all.fiddles.tune(title::wide, {.under = 1});
    all.chords.chords("1 - - 1 - - 1 -");
    all.strings.figure(battle::running);
    all.sparks.figure(battle::needles);
    // Not the drive's own power figure: the guitars strike together with the chords here.
    all.rhythm.figure("1 - - 1 - - 1 -");
    all.ground.figure(drive.growl);
    song.strike("crash");
    song.drums(drive.beat, battle::fill);

    all.bothTunes(3, true, battle::caught);

    // Nobody has won. It may go on at any moment.
    song.section("Asus4 | Asus4 | Asus4", 1, -5);
    // Asus4 has a fourth in place of its third and so is neither major nor minor. The parts leave
    // one after the other: the strings in the second bar, chords and bass after it, while organ
    // and voices hold to the end.
    pipes.chords("1 - - - | - - - - | - - - -", {.volume = -1});
    all.voices.chords("1 - - - | - - - - | - - - -");
    all.chords.chords("1 - - - | - - - - | . . . .");
    all.strings.chords("1 - - - | - - . . | . . . .");
    all.stars.tune("a5:2 e | d a4 | d5:1");
    all.ground.tune("a1:1 | -:1 | r:1");
    song.strike("crash");
    song.strike("timpani");
}
