/*
 * Runs a section in which mountains rise from below, enemies chosen by difficulty cross the
 * screen, and the whole leaves after a set time. The constructor stacks the scrolling ranges,
 * initEnemies() joins a cast with the waves that name its members, and updateSection() leads
 * through the phases. Sky, planet, moons and clouds belong to a background that is held by
 * reference: prepareBackground() sets them up on the first update, and deactivate() hides the sky
 * and the planet again.
 */
#include "FireA_Mountains.h"

#include "ByDifficulty.h"
#include "Enemy_FireBird.h"
#include "Enemy_FireShip.h"
#include "Enemy_HeatSource.h"
#include "Enemy_RotatingShield.h"
#include "Fire_CommonBackground.h"
#include "Random.h"
#include "sheet_fire_a.h"

namespace {

// Seconds: the mountains rise, the section lasts, and the next one comes in over it.
struct Timing {
    // The rise, the fading in of the clouds and their turn all last for enter, so they end
    // together. The exit time is handed on in the constructor.
    float enter, length, exit;
};
constexpr ByDifficulty<Timing> timing = {{3, 26, 7}, {5, 44, 7.5f}, {6, 54, 6}, {6, 54, 6}};

struct Cast {
    int ships, birds, heatSources, shields;
    // Each heat source gets this as its radius. The 0 in the first row goes with no heat sources
    // at all; their constructor divides by a scale made from the radius.
    float heatRadius;
};
// A row has to cover the names that the waves of the same difficulty use. The first has 6 ships
// and 2 birds, and the beginner waves call ship1 to ship6, bird1 and bird2, but no heat source or
// shield.
constexpr ByDifficulty<Cast> castByDifficulty = {
    {6, 2, 0, 0, 0}, {4, 4, 2, 1, 100}, {4, 4, 1, 1, 120}, {4, 2, 2, 1, 120}};
constexpr int shieldPieces = 6;

// Names of one kind stand in a row, because enlistSeveral() gets the first name and a count. The
// largest counts in the cast table, 6 ships, 4 birds, 2 heat sources and 1 shield, just fit; a
// larger cast needs more names here.
enum Name { carrier, ship1, ship2, ship3, ship4, ship5, ship6, bird1, bird2, bird3, bird4, heat1, heat2, shield };

// clang-format off
constexpr Wave beginner[] = {
    {3, ship1, 0, {500, -80}, {move(-525, 0)}},
    {3.6f, ship2, 0, {500, -80}, {move(-525, 0)}},
    {4.2f, ship3, 0, {500, -80}, {move(-525, 0)}},
    {5.8f, ship4, 0, {500, -200}, {move(-525, 0)}},
    {6.4f, ship5, 0, {500, -200}, {move(-525, 0)}},
    {7, ship6, 0, {500, -200}, {move(-525, 0)}},
    {8, carrier, 0, {500, -160}, {move(-520, 0)}},
    {10, ship1, 1, {500, -200}, {move(-525, 0)}},
    {10.6f, ship2, 1, {500, -200}, {move(-525, 0)}},
    {11.2f, ship3, 1, {500, -200}, {move(-525, 0)}},
    {12.8f, ship4, 1, {500, -80}, {move(-525, 0)}},
    {13.4f, ship5, 1, {500, -80}, {move(-525, 0)}},
    {14, ship6, 1, {500, -80}, {move(-525, 0)}},
    {16, bird1, 0, {520, -190}, {move(-540, 0).pace(0.7f, 0.7f)}},
    {16, bird2, 0, {520, -90}, {move(-540, 0).pace(0.7f, 0.7f)}},
    {20, ship1, 2, {500, -140}, {move(-525, 0)}},
    {20.7f, ship2, 2, {500, -80}, {move(-525, 0)}},
    {20.7f, ship3, 2, {500, -200}, {move(-525, 0)}},
    {21.4f, ship4, 2, {500, -140}, {move(-525, 0)}},
    {22.1f, ship5, 2, {500, -80}, {move(-525, 0)}},
    {22.1f, ship6, 2, {500, -200}, {move(-525, 0)}},
    {24, bird1, 1, {520, -140}, {curve(-280, 0).bulge(50).pace(0.5f, 0.3f),
         curve(-280, 0).bulge(-50).pace(0.5f, 0.3f)}},
    {26, bird2, 1, {520, -140}, {curve(-280, 0).bulge(50).pace(0.5f, 0.3f),
         curve(-280, 0).bulge(-50).pace(0.5f, 0.3f)}},
};

// In each row the number after the name counts that name's sorties from 0, so a row put in between
// shifts the later ones. Legs add up from the start: the four ships at 14 s come in 40 px apart,
// at y -80 to -200, fan out on the second leg to -30, -95, -185 and -250, and leave at x 510 - 200
// - 100 - 250 = -40. heat1 wanders from x 600 in seven legs of -100 to x -100.
constexpr Wave easy[] = {
    {3, ship1, 0, {300, -320}, {curve(0, 360).bulge(-60)}},
    {4, ship2, 0, {350, -320}, {curve(0, 360).bulge(-60)}},
    {5, ship3, 0, {400, -320}, {curve(0, 360).bulge(-60).fire()}},
    {6, bird1, 0, {520, -90}, {move(-560, 0)}},
    {7, bird2, 0, {520, -190}, {move(-560, 0)}},
    {8, bird3, 0, {520, -90}, {move(-560, 0)}},
    {9, bird4, 0, {520, -190}, {move(-560, 0)}},
    {14, ship1, 1, {510, -80}, {move(-200, 0), move(-100, 50), move(-250, 0)}},
    {14, ship2, 1, {510, -120}, {move(-200, 0), move(-100, 25).pace(1, 2), move(-250, 0)}},
    {14, ship3, 1, {510, -160}, {move(-200, 0), move(-100, -25).pace(1, 2), move(-250, 0)}},
    {14, ship4, 0, {510, -200}, {move(-200, 0), move(-100, -50), move(-250, 0)}},
    {18, ship1, 2, {510, -80}, {move(-200, 0), move(-100, 50), move(-250, 0)}},
    {18, ship2, 2, {510, -120}, {move(-200, 0), move(-100, 25).pace(1, 2), move(-250, 0)}},
    {18, ship3, 2, {510, -160}, {move(-200, 0), move(-100, -25).pace(1, 2), move(-250, 0)}},
    {18, ship4, 1, {510, -200}, {move(-200, 0), move(-100, -50), move(-250, 0)}},
    {20, carrier, 0, {500, -120}, {move(-520, 0)}},
    {23, shield, 0, {550, -100}, {move(-200, 0), move(-180, -80), move(-250, 0)}},
    {27, bird1, 1, {520, -50}, {move(-560, 0).pace(0.8f, 1)}},
    {29, bird2, 1, {520, -50}, {move(-560, 0).pace(0.8f, 1)}},
    {33, ship1, 3, {510, -70}, {move(-350, -25).pace(1.25f, 1), move(400, -25)}},
    {33, ship2, 3, {-30, -140}, {move(540, 0)}},
    {33, ship3, 3, {510, -210}, {move(-350, 25).pace(1.25f, 1), move(400, 25)}},
    {39, heat1, 0, {600, -40}, {curve(-100, 20).bulge(30), curve(-100, -20).bulge(30), curve(-100, 20).bulge(30),
         curve(-100, -20).bulge(30), curve(-100, 20).bulge(30), curve(-100, -20).bulge(30),
         curve(-100, 20).bulge(30)}},
    {42, heat2, 0, {600, -240}, {curve(-100, 20).bulge(30), curve(-100, -20).bulge(30), curve(-100, 20).bulge(30),
         curve(-100, -20).bulge(30), curve(-100, 20).bulge(30), curve(-100, -20).bulge(30),
         curve(-100, 20).bulge(30)}},
    {43.5f, carrier, 1, {500, -80}, {move(-200, 0), move(-200, -150).pace(0.8f, 0.8f), move(-200, 0)}},
    {46.5f, bird1, 2, {520, -100}, {curve(-400, 150).bulge(60)}},
};

// The ships at 20 s and 23 s come in pairs from above and below and halt at y -40 and -240, then
// at -100 and -180. Their pauses of 4 s and 1 s hold them there before they leave to the left, at
// x 350 - 400 = -50 and 450 - 500 = -50.
constexpr Wave normal[] = {
    {3, ship1, 0, {380, -320}, {curve(0, 360).bulge(-60)}},
    {4, ship2, 0, {380, -320}, {curve(0, 360).bulge(-60)}},
    {5, ship3, 0, {380, -320}, {curve(0, 360).bulge(-60)}},
    {6, ship4, 0, {380, -320}, {curve(0, 360).bulge(-60).fire()}},
    {8, ship1, 1, {510, -90}, {move(-530, 0).pace(1.5f, 1).fire()}},
    {8, ship2, 1, {510, -190}, {move(-530, 0).pace(1.5f, 1).fire()}},
    {10, ship3, 1, {380, -320}, {curve(0, 360).bulge(-60)}},
    {11, ship4, 1, {380, -320}, {curve(0, 270).bulge(-60), move(-420, 0).pace(1.5f, 1).fire()}},
    {13, carrier, 0, {500, -160}, {move(-520, 0)}},
    {16, shield, 0, {550, -140}, {move(-630, 0)}},
    {20, ship1, 2, {350, 40}, {curve(0, -80).bulge(-60), pause(4), move(-400, 0).pace(1.5f, 1).fire()}},
    {20, ship2, 2, {350, -320}, {curve(0, 80).bulge(-60), pause(4), move(-400, 0).pace(1.5f, 1).fire()}},
    {23, ship3, 2, {450, 40}, {curve(0, -140).bulge(-60), pause(1), move(-500, 0).pace(1.5f, 1).fire()}},
    {23, ship4, 2, {450, -320}, {curve(0, 140).bulge(-60), pause(1), move(-500, 0).pace(1.5f, 1).fire()}},
    {27, bird1, 0, {520, -80}, {move(-560, 0)}},
    {28.5f, bird2, 0, {520, -200}, {move(-560, 0)}},
    {30, bird3, 0, {520, -80}, {move(-560, 0)}},
    {31.5f, bird4, 0, {520, -200}, {move(-560, 0)}},
    {36, heat1, 0, {600, -140}, {curve(-100, 20).bulge(30), curve(-100, -20).bulge(30), curve(-100, 20).bulge(30),
         curve(-100, -20).bulge(30), curve(-100, 20).bulge(30), curve(-100, -20).bulge(30), curve(-100, 20).bulge(30),
         curve(-100, -20).bulge(30)}},
    {39, ship1, 3, {510, 0}, {move(-350, -320).pace(1.5f, 1.5f)}},
    {40.2f, ship2, 3, {510, 0}, {move(-350, -320).pace(1.5f, 1.5f).fire()}},
    {41.4f, ship3, 3, {510, 0}, {move(-350, -320).pace(1.5f, 1.5f).fire()}},
    {42.6f, ship4, 3, {510, 0}, {move(-350, -320).pace(1.5f, 1.5f)}},
    {44.5f, bird1, 1, {-40, -100}, {curve(350, 130).bulge(60)}},
    {44.5f, bird2, 1, {-40, -180}, {curve(350, -130).bulge(60)}},
    {46.5f, shield, 1, {550, -145}, {move(-630, 0).pace(0.9f, 1).fire()}},
    {49.5f, carrier, 1, {500, -65}, {move(-520, 0)}},
    {56, ship1, 4, {510, -50}, {move(-350, -25).pace(1.25f, 1).fire(), move(400, -25)}},
    {56, ship2, 4, {-30, -110}, {move(270, 0), move(270, 0).fire()}},
    {56, ship3, 4, {-30, -170}, {move(270, 0), move(270, 0).fire()}},
    {56, ship4, 4, {510, -230}, {move(-350, 25).pace(1.25f, 1).fire(), move(400, 25)}},
};

// The rows aren't strictly in order of time: heat2 at 47 s stands before bird1 at 43 s. The heat
// sources go 200 left and 100 back, which keeps them longer in view: heat1 has seven legs forward
// and six back, 800 px in all, and ends at x -200. The birds from 43 s on first shift sideways at
// the edge, such as from x 300 to 150, and then cross the whole height.
constexpr Wave hard[] = {
    {3, ship1, 0, {520, -300}, {move(-200, 160), move(-200, 160).fire()}},
    {4.5f, ship2, 0, {440, -300}, {move(-200, 160), move(-200, 160).fire()}},
    {6.6f, ship3, 0, {50, -300}, {move(100, 160), move(100, 160).fire()}},
    {8, ship4, 0, {500, -140}, {move(-260, 80).pace(0.75f, 0.75f).fire(), move(-260, 80).pace(0.75f, 0.75f).fire()}},
    {10, bird1, 0, {150, 30}, {curve(60, -230).bulge(20).pace(0.8f, 0.5f), curve(60, 170).bulge(20).pace(0.8f, 0.5f),
         curve(60, -170).bulge(20).pace(0.8f, 0.5f), curve(60, 170).bulge(20).pace(0.8f, 0.5f),
         curve(60, -270).bulge(20).pace(0.8f, 0.5f)}},
    {13.6f, bird2, 0, {100, -310}, {curve(60, 230).bulge(20).pace(0.8f, 0.5f),
         curve(60, -170).bulge(20).pace(0.8f, 0.5f), curve(60, 170).bulge(20).pace(0.8f, 0.5f),
         curve(60, -170).bulge(20).pace(0.8f, 0.5f), curve(60, 270).bulge(20).pace(0.8f, 0.5f)}},
    {15, ship1, 1, {510, -60}, {move(-150, -30).pace(0.75f, 0.75f), move(-150, -30).pace(0.75f, 0.75f).fire(),
         move(-240, -100).pace(0.75f, 0.75f).fire()}},
    {17, ship2, 1, {510, -60}, {move(-150, -30).pace(0.75f, 0.75f), move(-150, -30).pace(0.75f, 0.75f).fire(),
         move(-240, 100).pace(0.75f, 0.75f).fire()}},
    {20.5f, ship3, 1, {-30, -60}, {curve(450, -22).bulge(30).pace(1, 0.75f).fire().turn(),
         curve(-480, -22).bulge(-30).pace(1, 0.75f).fire()}},
    {20.5f, ship4, 1, {-30, -220}, {curve(450, 22).bulge(30).pace(1, 0.75f).fire().turn(),
         curve(-480, 22).bulge(-30).pace(1, 0.75f).fire()}},
    {23, ship1, 2, {-30, -90}, {curve(400, 10).bulge(-20).pace(1, 0.75f).fire().turn(),
         curve(-440, 10).bulge(20).pace(1, 0.75f).fire()}},
    {23, ship2, 2, {-30, -190}, {curve(400, -10).bulge(-20).pace(1, 0.75f).fire().turn(),
         curve(-440, -10).bulge(20).pace(1, 0.75f).fire()}},
    {27, shield, 0, {570, -180}, {move(-200, 0), move(-25, 80).pace(1, 0.5f), move(-50, 0).fire(),
         move(-25, -80).pace(1, 0.5f), move(-240, 0).pace(0.75f, 1).fire(), move(-100, 0).pace(0.75f, 1)}},
    {29, ship1, 3, {-30, -240}, {move(540, 0).pace(0.75f, 1)}},
    {31, ship2, 3, {-30, -40}, {move(540, 0).pace(0.75f, 1)}},
    {34, carrier, 0, {500, -160}, {move(-520, 0)}},
    {39, heat1, 0, {600, -90}, {move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0), move(100, 0).pace(1.5f, 1),
         move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0),
         move(100, 0).pace(1.5f, 1), move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0)}},
    {47, heat2, 0, {600, -190}, {move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0), move(100, 0).pace(1.5f, 1),
         move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0), move(100, 0).pace(1.5f, 1), move(-200, 0),
         move(100, 0).pace(1.5f, 1), move(-200, 0)}},
    {43, bird1, 1, {300, -320}, {move(-150, 0).pace(0, 0), curve(-100, 360).bulge(20)}},
    {46, bird2, 1, {300, -320}, {move(-150, 0).pace(0, 0), curve(-100, 360).bulge(20)}},
    {51, bird1, 2, {180, 40}, {move(150, 0).pace(0, 0), curve(100, -360).bulge(20)}},
    {54, bird2, 2, {180, 40}, {move(150, 0).pace(0, 0), curve(100, -360).bulge(20)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {beginner, easy, normal, hard};

constexpr float horizon = 30; // so much of the sky stays above the mountains

}

FireA_Mountains::FireA_Mountains(Fire_CommonBackground& background) : background(background) {
    riseFromBelow(timing.now().enter);
    mountains = addBatch("fire_a.png", 0);
    enemies = addBatch("firecommon.png", 1);
    // The upper edge of the next range. Each one hangs below the last: after heights of 40 and 50
    // the third starts at -90.
    float top = 0;
    for (const Rect& range : sheets::fire_a::mountainStripe) {
        const int i = int(ranges.size());
        // The 30 px stay in the sum, so a range after this one would move up as well.
        if (i == 5)
            top += 30; // the nearest range stands in front of the others
        // The scrolling value falls by 0.4 with each range, from 3 for the first to 1 for i = 5,
        // so that they move at different rates and give depth.
        ranges.push_back(ScrollingStripe::add(*mountains, range, {0, top}, 3 - 0.4f * float(i), i));
        top -= range.height;
    }
    temperature = 0.2f;
    exitSeconds = timing.now().exit;
}

void FireA_Mountains::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    // Chosen by the same difficulty as the cast, which keeps names and members in step.
    script = waves.now();
    // Not in the cast table, because the waves of all four difficulties send a carrier.
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_FireShip>(cast.ships, ship1, *enemies);
    enlistSeveral<Enemy_FireBird>(cast.birds, bird1, *enemies);
    enlistSeveral<Enemy_HeatSource>(cast.heatSources, heat1, *enemies, cast.heatRadius);
    enlistSeveral<Enemy_RotatingShield>(cast.shields, shield, *enemies, shieldPieces);
}

// Takes back what prepareBackground() switched on for sky and planet, as the background isn't
// owned by this section. The clouds are switched off earlier, when the rise ends.
void FireA_Mountains::deactivate() {
    StageSection::deactivate();
    background.hideSky();
    background.hidePlanet();
    background.setPlanetDistortion(false);
}

// Called on the first update and not by the constructor, so building the section leaves the shared
// background alone.
void FireA_Mountains::prepareBackground() {
    // A starting value; from the next update on the height follows the mountains.
    background.setBackHeight(280);
    background.setPlanetDistortion(true);
    background.skyAppears();
    background.planetAppears();
    for (const FireMoon moon : {FireMoon::water, FireMoon::wastelandB})
        background.setMoonColor(moon, {200, 200, 200});
    background.showMoon(FireMoon::water, {50, -80}, true, 6);
    background.showMoon(FireMoon::wastelandB, {500, -60}, true, 20);
    background.setCloudsDeltaFromCenter(30, 60, 100);
    background.fadeCloudsTo(200, timing.now().enter);
    // The same angle with which the turn in updateSection() begins, so the clouds don't jump.
    background.setCloudsAngle(120);
    background.setCloudsEnabled(true);
}

void FireA_Mountains::updateSection(float dt) {
    // The phases follow one another in one direction: setUp, rising, running, leaving. The last
    // has no case, so after exit() just the flicker and the clouds go on here.
    switch (phase) {
    case setUp:
        prepareBackground();
        phase = rising;
        break;
    case rising: {
        const float enter = timing.now().enter;
        // From 120 degrees to 185: halfway through the rise it is 152.5.
        background.setCloudsAngle(120 + 65 * phaseTime / enter);
        // The rest position less the present one is the way still to rise. With 200 px to go the
        // sky is 230 high, and at rest 30.
        background.setBackHeight(restPosition.y - position().y + horizon); // the mountains cover the rest
        if (phaseTime > enter) {
            // The last tick may overshoot the time, so the height is set to its final value
            // outright.
            background.setBackHeight(horizon);
            background.setCloudsEnabled(false);
            background.fadeCloudsTo(0, 1);
            phase = running;
        }
        break;
    }
    case running:
        if (phaseTime > timing.now().length) {
            // The change of phase right after it makes sure that this is called once.
            exit();
            phase = leaving;
        }
        break;
    }
    // Drawn anew on each update with an even chance, so the light flickers irregularly, and a tick
    // without lightning puts the colours back.
    flash(randomBelow(2) != 0);
    background.updateClouds(dt);
}

void FireA_Mountains::flash(bool lightning) {
    const Color light = lightning ? Color{250, 250, 250} : colors::white;
    // Lightning touches the sky in the running phase alone, but the way back to white is open in
    // every phase. Otherwise a sky lit on the last running tick would keep that colour while the
    // section leaves.
    if (phase == running || !lightning)
        background.setSkyColor(light);
    for (auto& range : ranges)
        range->setColor(light);
}
