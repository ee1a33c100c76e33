#pragma once

// What lightning over the city is made of: some sprites that each show for a moment, wherever it strikes.

#include "Sprite.h"

#include <vector>

// The number of one that doesn't show now, by chance; -1 when all do.
int drawHidden(const std::vector<std::shared_ptr<Sprite>>& flashes);
