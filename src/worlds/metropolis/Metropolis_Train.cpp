#include "Metropolis_Train.h"

Metropolis_Train::Metropolis_Train() {
    setVisible(true);
    setFreezeTime(true); // until the ship is inside
}
