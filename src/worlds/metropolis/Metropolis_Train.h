#pragma once

// The train, which runs through all of the Metropolis world: far away over the stormy city, beside the ship in the
// tunnel, around it for those who go inside, and at last as MetropolisBoss. The stage makes it before the sections and
// ticks it after them; they tell it what to do. It is never entered like a section, but has waves of its own, and its
// clock runs while the ship is inside.

#include "Metropolis_Train_Collidables.h"
#include "Metropolis_Train_Windshield.h"
#include "StageSection.h"

#include <array>

class Enemy_AlienHead;

class Metropolis_Train : public StageSection {
public:
    // Its course. What a section has started goes on by itself up to the next phase in which the train waits.
    enum Phase {
        waiting, // below the screen
        appearing,
        farAway,
        comingClose,
        alongside, // solid from now on
        takingShipIn,
        windshieldComing,
        windshieldGuarded,
        tunnelEnding, // so long the glass can be cracked
        windshieldDone,
        sweepingBack, // and the windshield with it
        sweptBack,
        leaving,
        farAwayAgain,
        glows,
        floats,
        fallsApart,
        drawsSaber,
        boostsAway,
        railSinking,
        gone,
    };

    Metropolis_Train();

    void initEnemies() override;

    Phase getPhase() const { return Phase(phase); }
    bool windshieldIsBroken() const { return windshield.isBroken(); }

    void firstAppearance(); // far away, it rises and begins to overtake
    void zoomingIn();
    void movementInsideTunnel(); // slides ahead, for those who fly along it
    void animateRoofOpening() { roofOpens = true; }
    void animateRoofClosing() { roofOpens = false; }
    void shipGoesInside();
    void fastKickback(); // once the windshield is done; then it leaves
    void zoomingOut();
    void glowing(); // the way to the robot, up to the end
    void puttingRailOffscreen();

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    struct Car {
        std::shared_ptr<Sprite> shell, litWindows, inside, windows, ceiling;
    };

    // Where it is: how near (0 to 1), how high (1 rests on the bottom of the screen), and how far on its way (from 0,
    // all of it left of the screen, to 1). Moves return their duration, from seconds for 100 px.
    float scale() const { return frame->scaleX(); }
    float placeOf(float share) const;
    float travelTo(float place, float pace);
    float rise(float share, float pace);
    float zoom(float share, float pace);

    void begin(Phase next, float seconds); // it ends by itself after that time
    void phaseIsOver();

    void openTrain(float fadeSeconds);
    void closeTrain();
    void shipIsInside();
    void updateWindshield(float dt);
    void breakWindshield();
    void carryShip();
    void addImpactAreas();
    void updateColor();
    void updateRoof(float dt);

    void floating();
    void deassembling();
    void activatingSaber();
    void boosting();

    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<Sprite> frame; // has the rail's height and the train's scale
    std::shared_ptr<Sprite> cars;  // travels in it
    std::shared_ptr<Sprite> rear, front, frontInside, lamp, roof, saber;
    std::array<Car, 3> middle;
    Metropolis_Train_Collidables walls;
    Metropolis_Train_Windshield windshield;
    Enemy_AlienHead* alien = nullptr;

    ActionRun travel, height, depth;
    float secondsLeft = 0; // of the phase, where it ends by itself
    float shownScale = 0, roofClock = 0;
    int roofFrame = 0; // so many steps of its opening are shown
    bool roofOpens = false, solid = false, open = false;
};
