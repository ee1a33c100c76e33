#pragma once

// Two lines that tell the player once, while a section goes on, what is ahead: the second one follows the first, and
// both are gone soon after.

#include <string>

class PlanetWarning {
public:
    PlanetWarning(std::string first, std::string second, float time); // on the section's clock

    void tick(float sectionTime); // every tick

private:
    enum class Step { waiting, firstLine, secondLine, reading, gone };

    std::string first, second;
    float time;
    Step step = Step::waiting;
};
