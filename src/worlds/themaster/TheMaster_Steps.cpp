#include "TheMaster_Steps.h"

#include "Random.h"
#include "TheMaster_Hand.h"
#include "sheet_themaster.h"

using namespace grips;
using Hand = TheMaster_Hand;
using Cue = HandCue;

const HandLook leftLook{
    .hands = sheets::themaster::masterLeftHand,
    .wrists = sheets::themaster::masterLeftWrist,
    .sleeve = sheets::themaster::masterLeftSleeve,
    .cuff = sheets::themaster::masterLeftCuff,
    .vacuum = sheets::themaster::masterLeftVacuum,
    .scale = 2,
    .startY = -30,
    .rest = {390, -160},
    .restRadius = 30,
    .cup = palmUp,
    .cupWrist = turnUp,
    .gather = {420, -220},
    .gatherTurn = {180, 0.3f, -20, 0.3f},
    .pushTurn = {180, 0.2f, -70, 0.2f},
    .gatherAgain = 0.3f,
    .push = {350, -140},
    .pistolX = 400,
    .pickUp = {350, -329},
    .holdY = -200,
    .vacuumPlace = {350, -249},
    .aimX = 450,
    .buildGrid = {390, -200},
    .flipSideways = {350, -200},
    .flipSidewaysBy = 100,
    .flipOver = {420, -60},
    .flipOverBy = -160,
    .beatenY = -70,
    .debrisTurn = 40,
};

const HandLook rightLook{
    .hands = sheets::themaster::masterRightHand,
    .wrists = sheets::themaster::masterRightWrist,
    .sleeve = sheets::themaster::masterRightSleeve,
    .cuff = sheets::themaster::masterRightCuff,
    .vacuum = sheets::themaster::masterRightVacuum,
    .scale = 1.6f,
    .startY = 80,
    .rest = {400, -100},
    .restRadius = 10,
    .cup = palmDown,
    .cupWrist = turnDown,
    .gather = {400, -110},
    .gatherTurn = {160, 0.3f, -10, 0.3f},
    .pushTurn = {180, 0.2f, 70, 0.2f},
    .gatherAgain = 0.4f,
    .push = {355, -190},
    .pistolX = 405,
    .pickUp = {380, -329},
    .holdY = -100,
    .vacuumPlace = {380, -229},
    .aimX = 380,
    .buildGrid = {400, -140},
    .flipSideways = {450, -150},
    .flipSidewaysBy = -95,
    .flipOver = {420, -200},
    .flipOverBy = 140,
    .beatenY = -30,
    .debrisTurn = 35,
};

namespace handsteps {

namespace {

constexpr _masterHandRotType straight{180, 1, 0, 1};

// Takes hold of the grid, waits until it follows, and drags it to the other place.
HandSteps flip(const HandLook& look, Vec2 from, Vec2 to) {
    return {
        {.move = {from, asItIs, 1}, .until = moved},
        {.hand = holdGrid, .until = animated | told, .cue = Cue::holding},
        {.move = {to, asItIs, 1}, .until = moved},
        {.seconds = 0.2f, .until = timed},
        {.move = {look.rest, asItIs, -1}, .hand = leaveGrid, .until = animated},
    };
}

}

HandSteps rest(const HandLook& look) {
    const Vec2 place = look.rest + unitVector(float(randomBelow(360))) * look.restRadius;
    return {{.move = {place, asItIs, -4}, .hand = idle, .until = moved}};
}

// ---- The wave: both hands gather it between them and push it out

HandSteps hadouken(const HandLook& look, bool again) {
    const _masterHandMoveType first{look.gather, 1.8f, 0.6f}, next{look.gather, asItIs, look.gatherAgain};
    return {
        {.turn = look.gatherTurn,
         .move = again ? next : first,
         .hand = again ? none : look.cup,
         .wrist = again ? none : look.cupWrist,
         .until = turned | moved | animated | told,
         .cue = Cue::gathered},
        {.hand = gather, .seconds = 0.8f, .until = timed | told, .cue = Cue::charged},
    };
}

HandSteps push(const HandLook& look, bool upwards) {
    const Vec2 place = look.push + Vec2{0, upwards ? 50.0f : -50.0f};
    return {
        {.turn = look.pushTurn,
         .move = {place, asItIs, 0.3f},
         .hand = grips::push,
         .until = moved | told,
         .cue = Cue::pushed},
        {.seconds = 0.8f, .until = timed},
        {.turn = {180, 0.1f, 0, 0.1f},
         .move = {{479, asItIs}, asItIs, -2},
         .hand = pushed,
         .until = turned | told,
         .cue = Cue::spent},
    };
}

HandSteps relax(const HandLook& look) {
    return {{.turn = straight,
             .move = {look.rest, look.scale, -1},
             .hand = unturned,
             .wrist = unturned,
             .until = turned | moved | animated}};
}

// ---- Two pistols sweep up and down, the near one begins upwards

HandSteps fingerShots(const HandLook& look) {
    const float ends[] = {-50, -259};
    const auto sweep = [&](int end, int back) {
        return HandStep{.move = {{asItIs, ends[look.isLeft() ? end : 1 - end]}, asItIs, -1},
                        .during = &Hand::updateGunFingers,
                        .until = moved,
                        .cue = Cue::sweeping,
                        .back = back};
    };
    return {
        {.turn = straight, .move = {{look.pistolX, asItIs}, asItIs, 1}, .hand = pistol, .until = moved | animated},
        sweep(0, 0),
        sweep(1, 1),
    };
}

HandSteps lowerPistol() {
    return {{.turn = straight, .hand = unpistol, .until = animated}};
}

// ---- Planets from below, thrown in turn

HandSteps planetThrow(const HandLook& look) {
    return {
        {.turn = {160, 0.5f, -5, 0.5f},
         .move = {look.pickUp, asItIs, -0.3f},
         .hand = palmUp,
         .wrist = turnUp,
         .until = turned | moved | animated | told,
         .cue = Cue::fetching},
        {.turn = {140, 0.5f, -20, 0.5f},
         .move = {{asItIs, look.holdY}, asItIs, -0.5f},
         .hand = scoop,
         .begin = &Hand::takePlanet,
         .until = turned | moved,
         .cue = Cue::raising},
        {.turn = {170, 0.2f, 15, 0.1f}, .until = halfTurned},
        {.hand = throwing,
         .seconds = 0.2f,
         .begin = &Hand::throwPlanet,
         .until = turned | animated | timed,
         .cue = Cue::thrown},
        {.turn = {160, 0.5f, -5, 0.5f}, .hand = thrown, .until = told, .cue = Cue::thrown},
    };
}

HandSteps lowerPlanetHand() {
    return {{.turn = straight, .hand = unturned, .wrist = unturned, .until = turned | animated}};
}

// ---- One hand fetches a vacuum cleaner and sucks the ship in, the other one shoots at it

HandSteps fetchVacuum(const HandLook& look) {
    return {
        {.turn = straight, .move = {{asItIs, -389}, asItIs, -0.8f}, .seconds = 0.3f, .until = turned | moved | timed},
        {.move = {look.vacuumPlace, asItIs, -1.5f},
         .wrist = unturned,
         .begin = &Hand::showVacuumCleaner,
         .until = moved | told,
         .cue = Cue::sucked},
    };
}

HandSteps suck(float y) {
    return {
        {.move = {{asItIs, y}, asItIs, -1}, .until = moved},
        {.seconds = 3.5f, .begin = &Hand::startVacuum, .until = timed, .cue = Cue::sucking},
        {.until = told, .cue = Cue::sucked},
    };
}

HandSteps emptyVacuum() {
    return {
        {.turn = {220, 0.2f, 20, 0.1f}, .until = halfTurned},
        {.hand = letGo,
         .seconds = 1,
         .begin = &Hand::hideVacuumCleaner,
         .until = turned | animated | timed,
         .cue = Cue::lettingGo},
        {.turn = straight, .hand = open, .until = turned | animated},
    };
}

HandSteps aim(const HandLook& look) {
    return {{.turn = straight,
             .move = {{look.aimX, asItIs}, asItIs, -1},
             .hand = pistol,
             .until = told,
             .cue = Cue::aiming}};
}

HandSteps vacuumShot(float y) {
    return {
        {.move = {{asItIs, y}, asItIs, -0.8f}, .until = moved},
        {.seconds = 0.2f, .until = timed},
        {.begin = &Hand::shootVacuumBlast, .until = loaded},
        {.until = told, .cue = Cue::aiming},
    };
}

// ---- The left palm sprays shots, up and down, while the right hand makes a fist

HandSteps palmShots() {
    const bool upFirst = randomNumber() % 2 == 0;
    const auto sweep = [](float y, int back) {
        return HandStep{.move = {{asItIs, y}, asItIs, -5},
                        .during = &Hand::shootPalms,
                        .until = moved,
                        .cue = Cue::sweeping,
                        .back = back};
    };
    return {
        {.turn = {190, 0.5f, 80, 0.5f},
         .move = {{370, -179}, asItIs, 0.8f},
         .hand = palmDown,
         .wrist = turnDown,
         .begin = &Hand::resetPalms,
         .until = turned | moved | animated},
        sweep(upFirst ? -70 : -210, 0),
        sweep(upFirst ? -210 : -70, 1),
    };
}

HandSteps pose() {
    return {{.turn = {190, 0.5f, 0, 0.5f},
             .move = {{429, -249}, asItIs, 0.8f},
             .hand = clench,
             .wrist = turnBackDown,
             .until = told,
             .cue = Cue::posing}};
}

HandSteps straighten() {
    return {{.turn = straight, .wrist = unturned}};
}

// ---- The grid

// Both fists tremble until it is there.
HandSteps buildGrid(const HandLook& look) {
    constexpr Vec2 tremble{4, 4};
    HandSteps steps{
        {.turn = {205, 1, 15, 1}, .move = {look.buildGrid - tremble, asItIs, 0.8f}, .hand = clench, .until = moved}};
    for (int i = 0; i < 16; i++)
        steps.push_back({.move = {look.buildGrid + (i % 2 == 0 ? tremble : -tremble), asItIs, 0.08f}, .until = moved});
    steps.push_back({.until = told, .cue = Cue::clenched});
    steps.push_back({.hand = unclench, .seconds = 2, .until = timed | told, .cue = Cue::unclenched});
    steps.push_back(
        {.turn = straight, .move = {look.rest + Vec2{0, 80}, asItIs, -1.5f}, .hand = idle, .until = turned | moved});
    return steps;
}

HandSteps flipSideways(const HandLook& look) {
    return flip(look, look.flipSideways, look.flipSideways + Vec2{look.flipSidewaysBy, 0});
}

HandSteps flipOver(const HandLook& look) {
    return flip(look, look.flipOver, look.flipOver + Vec2{0, look.flipOverBy});
}

// The ship is drawn to the right, and when the grid springs back it is flung to the left.
HandSteps pullGrid() {
    return {
        {.move = {{355, -120}, asItIs, -1}, .until = moved},
        {.hand = holdGrid, .until = animated | told, .cue = Cue::holding},
        {.move = {{475, asItIs}, asItIs, 1.5f}, .during = &Hand::pullShip, .until = moved},
        {.during = &Hand::pullShip, .until = told, .cue = Cue::pulling},
        {.hand = leaveGrid, .seconds = 2, .during = &Hand::pushShip, .until = timed},
        {.begin = &Hand::leaveShip},
    };
}

HandSteps raiseSpheres(const HandLook& look) {
    return {
        {.turn = {175, 1, 5, 1},
         .move = {{350, -269}, asItIs, -0.5f},
         .hand = palmUp,
         .wrist = turnUp,
         .until = turned | moved | animated},
        {.seconds = 0.3f + float(randomBelow(300)) / 1000, .until = timed},
        {.turn = {185, 1, 10, 1},
         .move = {{350, -30}, asItIs, 1.2f},
         .hand = throwing,
         .seconds = 1.25f,
         .until = turned | moved | animated | timed,
         .cue = Cue::raising},
        {.seconds = 1, .until = timed},
        {.turn = straight,
         .move = {look.rest, asItIs, -5},
         .hand = thrown,
         .until = turned | animated | told,
         .cue = Cue::lettingGo},
        {.hand = unturnUp, .wrist = turnBackUp, .until = animated},
    };
}

HandSteps blackHole() {
    return {
        {.move = {{360, -120}, asItIs, -1}, .until = moved},
        {.hand = holdGrid, .until = told, .cue = Cue::holding},
        {.move = {{355, -120}, 1.4f, 1.5f}, .until = moved | told, .cue = Cue::sucking},
    };
}

HandSteps leaveBlackHole(const HandLook& look, Vec2 place) {
    return {{.move = {place + Vec2{5, 0}, look.scale, 0.3f}, .hand = leaveGrid, .seconds = 0.3f, .until = timed}};
}

HandSteps watchBlackHole() {
    return {{.turn = {190, 0.5f, 0, 0.5f},
             .move = {{430, -279}, asItIs, -0.8f},
             .hand = clench,
             .until = told,
             .cue = Cue::posing}};
}

// ---- The end: his hands sink and tremble

HandSteps beaten(const HandLook& look) {
    return {
        {.turn = {185, 1, 30, 1},
         .move = {{375, look.beatenY}, look.scale, 1},
         .hand = open,
         .until = turned | moved | told,
         .cue = Cue::beaten},
        {.turn = {150, 1, -50, 0.3f}, .until = turned},
        {.turn = {.hand = -55, .handPace = 0.5f}, .until = turned, .cue = Cue::trembling},
        {.turn = {.hand = -45, .handPace = 0.5f}, .until = turned, .cue = Cue::trembling, .back = 1},
    };
}

}
