#pragma once

// The sky with its moons, which lies below the first two sections of the Planet and rises with the clouds.

#include "Node.h"

class PlanetSky : public Node {};
