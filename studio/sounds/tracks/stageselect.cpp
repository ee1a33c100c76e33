// Choosing a world and flying there: an easy groove in A minor that does not tire, however long one hesitates. It goes
// on through warp and mini-game, and its second half takes off.

#include "Track.h"

const Track track = {"stageselect", 29597, Ending::loops};

void compose(Song& song) {
    using namespace instruments;
    // Parts without a lowest note play written tunes here; those with one get chords and figures,
    // whose notes are worked out from the chords of the section.
    Part& voice = song.part(lead, {.volume = 0, .side = 0.1, .room = 0.2, .echo = 0.3});
    Part& second = song.part(lead, {.volume = -6, .side = -0.35, .room = 0.2});
    Part& high = song.part(violin, {.volume = -2, .side = -0.1, .room = 0.35, .echo = 0.15, .wide = true});
    Part& glass = song.part(bell, {.volume = -7, .side = -0.3, .room = 0.35, .echo = 0.35});
    Part& keys = song.part(piano, {.volume = -6, .side = -0.15, .room = 0.2, .wide = true, .lowest = "g3"});
    Part& air = song.part(pad, {.volume = -10, .room = 0.4, .wide = true, .lowest = "e4"});
    Part& runs = song.part(pulse, {.volume = -13, .side = 0.5, .room = 0.15, .echo = 0.4, .lowest = "a4"});
    Part& ground = song.part(bass, {.volume = -2, .room = 0.02, .lowest = "g1"});
    constexpr auto groove = R"(
        kick   x.....x.x..x.... | x.....x.x.x.....
        snare  ....x.......x..o | ....x..o....x...
        hat    x.x.x.x.x.x.x.x. | x.x.x.x.x.x.x...
        open   ................ | ..............x.
        shaker oxoooxoooxoooxoo | oxoooxoooxoooxoo
    )";
    constexpr auto flight = R"(
        kick   x...x...x..xx... | x...x...x.x.x...
        snare  ....X.......X..o | ....X..o....X...
        ride   x...x...x...x... | x...x...x...x...
        open   ..x...x...x...x. | ..x...x...x...x.
        shaker oxoooxoooxoooxoo | oxoooxoooxoooxoo
    )";

    // Two sections of eight bars: 29597 ms over 16 make about 1850 ms a bar.
    song.pace(16, track.milliseconds);

    song.section("Am7 | D | Fmaj7 | G | Am7 | D | Fmaj7 | E7", -1);
    // The two literals become one string, so the bar line at the end of the first is needed:
    // without it d:2. b4:4 and the bar after it would run into one.
    voice.tune("e5:4. c:8 d:4 e | f#:2 d:4 a4 | r:8 c5:4 a4:8 c5:4 e | d:2. b4:4 |"
               "r:8 e5 e c d e:4 g:8 | a:2 f#:4 d | e:4 f:8 e:4. c:4 | b4:2 r:4 b");
    keys.chords(". . 1 . . 1 - .");
    air.chords("1 - - -");
    ground.figure("1 . . 1 . 8 3 5 | 1 . . 1 . 8 5 3");
    song.drums(groove, R"(
        kick   x.....x.x.x.x...
        snare  ....x..o..x.xxXX
        hat    x.x.x.x.x.x.....
    )");

    // The last bar is shared by two chords. The tune's g e falls on Am7 and its d b4 on E7, which
    // leads back to the Am7 where the loop begins.
    song.section("Dm7 | G | C | F | Bm7b5 | E7 | Am7 | Am7 E7", 1);
    // Three parts take this line: the lead as written, the second lead under it, and the violin 12
    // semitones, one octave, above. A changed note changes all three.
    constexpr auto wings = "a5:4. g:8 f:4 d | r:8 g:4 f:8 d:2 | g:8 f:4 e:8 c:4 e | f:2 r |"
                           "f:4. e:8 d:4 b4 | r:8 e5:4 d:8 b4 g#:4 b:8 | a:4 c5 e a | g:4 e d b4";
    voice.tune(wings);
    second.tune(wings, {.under = 1});
    high.tune(wings, {.up = 12});
    // The bell waits for the second half of each bar and is silent in the last one, where the tune
    // itself moves in quarters.
    glass.tune("r:2 d6:4 a5 | r:2 b5:4 g | r:2 e6:4 g5 | r:2 a5:4 e | r:2 d6:4 a5 | r:2 g#5:4 b | r:2 c6:4 e | r:1");
    keys.chords("1 . . 1 . . 1 .");
    air.chords("1 - - -");
    runs.figure("1 5 8 5 10 5 8 5 1 5 8 5 10 5 8 5");
    ground.figure("1 1 8 1 1 8 3 5");
    song.strike("crash");
    song.drums(flight, R"(
        kick    x.....x.x...x...
        snare   ....x..o..xxX.xx
        hat     x.x.x.x.........
    )");
}
