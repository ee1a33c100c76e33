#pragma once

// What the two tracks of the last battle are made of. TheMaster's tune is a hand: five notes, five fingers that close,
// and each grip is higher than the one before. The ship answers with the title's six notes. When the hand is forced
// open, both tunes fit together.

#include "TitleMusic.h"

namespace battle {

constexpr auto grips = "ab4:4. g:8 f eb d:4 | d:4. f:8 a:2 | b:4. bb:8 ab gb f:4 | f:4. ab:8 c5:2 |"
                       "d:4. c#:8 b4 a g#:4 | g#:4. b:8 eb5:2 | f:4. e:8 d c b4:4 | a:4 c#5 e:2";
constexpr auto gripChords = "Bb7 | Dm/A | Db7 | Fm/C | E7 | Abm/Eb | G7 | A7";

constexpr auto running = "1 1 3 3 5 5 3 3 1 1 3 3 5 5 8 8", needles = "1 5 8 5 10 8 5 8 1 5 8 5 12 10 8 5";

constexpr auto fill = R"(
    kick    x..x..x.x...x...
    snare   ....X..xX.xx....
    hightom ..........xx....
    midtom  ............xx..
    lowtom  ..............XX
)";

// Both tunes want to go home to D major. What keeps them from it?
struct LastBar {
    std::string chord, ship, hand;
};
const LastBar open = {"A7", "e5:2 c#", "g4:4. f:8 e d c#:4"};  // nothing is decided
const LastBar caught = {"Bb7", "d5:1", "ab4:4. g:8 f eb d:4"}; // the ship is home, and the hand closes under it

// How a track drives its orchestra on.
struct Drive {
    std::string_view beat, power, growl;
};

struct Orchestra {
    Orchestra(Song& song, const Drive& drive) : song(song), drive(drive) {}

    // The first notes of four grips.
    void strikes(double from, double to) {
        song.section("Bb7 | Db7 | E7 | A7", from, to);
        constexpr auto blows = "ab4:4. g:8 f eb d:4 | b:4. bb:8 ab gb f:4 | d5:4. c#:8 b4 a g#:4 | a:4 c#5 e:2";
        trumpets.tune(blows);
        horns.tune(blows, {.up = -12});
        chords.chords("1 . . 1 . . 1 .");
        rhythm.figure("1 . . 1 . . 1 .");
        ground.figure(drive.growl);
        song.strike("crash");
        song.drums(drive.beat, fill);
    }

    void grip(double loudness, bool sung) {
        song.section(gripChords, loudness);
        trumpets.tune(grips);
        horns.tune(grips, {.up = -12});
        if (sung) {
            voices.chords("1 - - -");
            fiddles.tune(grips, {.up = 12});
        }
        goOn();
    }

    void duel(double loudness) {
        song.section("Dm | Bb | Bb7 | A7 | F | C | Db7 | A7", loudness);
        trumpets.tune("a4:4 d5:4. e:8 f:4 | c:4. d:8 d:2 | r:1 | c#:4. e:8 a:2 |"
                      "a4:4 f5:4. g:8 a:4 | g:4. e:8 e:2 | r:1 | e:2 c#");
        horns.tune("r:1 | r:1 | ab4:4. g:8 f eb d:4 | r:1 | r:1 | r:1 | b4:4. bb:8 ab gb f:4 | r:1", {.volume = 2});
        chords.chords("1 - - 1 - - 1 -");
        goOn();
    }

    // A black hole swallows the sound. What is left is the music of the stars, and a finger or two.
    void blackHole(double from, double to) {
        double middle = (from + to) / 2;
        song.section(title::slowChords, from, middle);
        stars.tune(title::slow);
        horns.tune("r:1 | r:1 | r:1 | ab3:4. g:8 f eb d:4", {.volume = -2});
        voices.chords("1 - - - | - - - -", {.volume = 2, .up = -12});
        sparks.figure("1 . . . 5 . . . 8 . . . 5 . . .");
        ground.figure("1 - - - - - - -", {.volume = -3});
        song.drums(hollow);
        song.section(title::slowerChords, middle, to);
        stars.tune(title::slower);
        voices.chords("1 - - -", {.volume = 2, .up = -12});
        sparks.figure("1 . 5 . 8 . 5 . 1 . 5 . 8 . 10 .");
        ground.figure("1 - - - - - 1 1", {.volume = -3});
        song.drums(hollow);
    }

    void climb(double from, double to) {
        song.section(title::climbChords, from, to);
        horns.tune(title::climbBelow, {.volume = 2});
        trumpets.tune(title::climbAbove);
        strings.figure("1 1 1 1 1 1 1 1");
        sparks.figure(needles);
        rhythm.figure("1 1 1 1 1 1 1 1");
        ground.figure("1 1 1 1 1 1 1 1");
        song.drums(title::climb, title::summit);
    }

    // The hand is forced open: its tune and the ship's at once.
    void bothTunes(double loudness, bool high, const LastBar& last) {
        song.section("Dm | Bb | F | C | Gm | F/A | Bb C | " + last.chord, loudness);
        std::string ship = title::theme + "f5:4. d:8 g:4. e:8 | " + last.ship;
        trumpets.tune(ship);
        if (high)
            fiddles.tune(ship, {.up = 12});
        horns.tune("a4:4. g:8 f e d:4 | f:4. e:8 d c bb3:4 | c4:4. bb3:8 a g f:4 | g4:4. f:8 e d c:4 |"
                   "d:4. c:8 bb3 a g:4 | c4:4. bb3:8 a g f:4 | f4:8 e d:4 g:8 f e:4 |"
                   + last.hand);
        voices.chords("1 - - -");
        goOn();
    }

    Song& song;
    const Drive drive;
    Part& trumpets =
        song.part(instruments::trumpet, {.volume = 0, .side = 0.15, .room = 0.3, .echo = 0.12, .wide = true});
    Part& horns = song.part(instruments::horn, {.volume = 0, .side = -0.2, .room = 0.35, .wide = true});
    Part& chords =
        song.part(instruments::horn, {.volume = -8, .side = -0.1, .room = 0.4, .wide = true, .lowest = "d3"});
    Part& fiddles =
        song.part(instruments::violin, {.volume = -2, .side = 0.1, .room = 0.35, .echo = 0.1, .wide = true});
    Part& strings = song.part(instruments::strings, {.volume = -7, .room = 0.2, .wide = true, .lowest = "a3"});
    Part& voices = song.part(instruments::choir, {.volume = -5, .room = 0.55, .wide = true, .lowest = "d4"});
    Part& stars = song.part(instruments::bell, {.volume = -2, .side = 0.2, .room = 0.6, .echo = 0.4});
    Part& sparks = song.part(instruments::pulse,
                             {.volume = -10, .side = 0.2, .room = 0.15, .echo = 0.3, .wide = true, .lowest = "d5"});
    Part& rhythm = song.part(instruments::power, {.volume = -5, .room = 0.05, .wide = true, .lowest = "e2"});
    Part& ground = song.part(instruments::growl, {.volume = -3, .room = 0.03, .lowest = "ab1"});

private:
    static constexpr auto hollow = R"(
        timpani x.........o.....
        shaker  ..o...o...o...o.
    )";

    // Strings, guitars, bass and drums under a tune.
    void goOn() {
        strings.figure(running);
        sparks.figure(needles);
        rhythm.figure(drive.power);
        ground.figure(drive.growl);
        song.strike("crash");
        song.drums(drive.beat, fill);
    }
};

} // namespace battle
