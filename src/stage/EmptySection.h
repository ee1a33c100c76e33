#pragma once

// Hold the places of sections that are not built yet: they show nothing and go on after some seconds, so that each
// world can be flown to its end. Whoever builds a section derives it from StageSection or LastSection instead; these go
// with the last empty one.

#include "LastSection.h"

#include <optional>
#include <utility>

class EmptySection : public StageSection {
public:
    EmptySection() { exitSeconds = 0.5f; }

protected:
    void forkInto(PathChoice::Arrow first, PathChoice::Arrow second) { arrows = {first, second}; }
    void updateSection(float dt) override;

private:
    enum Phase { passing, choosing, gone };
    std::optional<std::pair<PathChoice::Arrow, PathChoice::Arrow>> arrows;
};

class EmptyLastSection : public LastSection {
public:
    bool bossIsDying() const override;
    bool bossIsDead() const override { return bossIsDying(); }
};
