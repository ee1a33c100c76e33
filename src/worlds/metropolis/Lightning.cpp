#include "Lightning.h"

#include "Random.h"

int drawHidden(const std::vector<std::shared_ptr<Sprite>>& flashes) {
    std::vector<int> hidden;
    for (int i = 0; i < int(flashes.size()); i++)
        if (!flashes[std::size_t(i)]->visible())
            hidden.push_back(i);
    return hidden.empty() ? -1 : hidden[randomBelow(std::uint32_t(hidden.size()))];
}
