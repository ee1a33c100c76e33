#pragma once

// The sky over the Fire world: a shimmering planet, five moons, one for each of the other worlds (changed once that
// world is completed), and clouds that stream past in three layers. Every section of the world shows, crops, moves and
// hides parts of it; the active one updates the clouds in its ticks.

#include "Sprite.h"

#include <array>

enum class FireMoon { ice, metropolis, wastelandA, wastelandB, water };

class Fire_CommonBackground : public Node {
public:
    Fire_CommonBackground();

    void setSkyColor(Color color) { sky->setColor(color); }
    void showSky() { sky->setVisible(true); }
    void skyAppears(); // out of the air through which the ship came down
    void hideSky() { sky->setVisible(false); }

    void setPlanetColor(Color color) { planet->setColor(color); }
    void showPlanet() { planet->setVisible(true); }
    void hidePlanet() { planet->setVisible(false); }
    void planetAppears();
    void setPlanetDistortion(bool on); // shimmers in the heat
    void setBackHeight(float height);  // shows only so much of sky and planet, from the top

    // A moon stands, or drifts away to the left at `secondsPer100` for 100 px.
    void showMoon(FireMoon moon, Vec2 position, bool fadeIn, float secondsPer100 = 0);
    void setMoonColor(FireMoon moon, Color color);

    // The clouds fly along an angle, on both sides of the line through the middle of the play area.
    void setCloudsEnabled(bool enabled) { cloudsEnabled = enabled; } // those on their way finish it
    void setCloudsAngle(float degrees) { cloudsAngle = int(degrees); }
    void setCloudsDeltaFromCenter(float back, float middle, float front);
    void fadeCloudsTo(int opacity, float seconds); // to 0 or 1: away
    void updateClouds(float dt);

private:
    struct CloudLayer {
        std::vector<std::shared_ptr<Sprite>> clouds;
        float period, flightSeconds;
        float timer = 0, distance = 0;
        int picture, current = -1;
        bool upperSide;
    };

    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<Sprite> sky, planet;
    std::array<std::shared_ptr<Sprite>, 5> moons;
    std::array<CloudLayer, 3> layers; // the farthest first
    Timer shimmer{*this, [this](float) { showPlanetPicture((heatFrame + 1) % 4); }};
    float backHeight = 280;
    int heatFrame = 0;

    bool cloudsEnabled = false, cloudsFade = false;
    int cloudsAngle = 0;
    float fadeFrom = 1, fadeTo = 1, fadeSeconds = 0, fadeTimer = 0;

    void showPlanetPicture(int frame);
    void updateCloudFade(float dt);
    void sendCloud(CloudLayer& layer, Sprite& cloud);
};
