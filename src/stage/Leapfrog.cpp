#include "Leapfrog.h"

Action Leapfrog::round(float first, float sign) const {
    const float firstSeconds = length == 0 ? 0 : seconds * first / length;
    return action::sequence({action::moveBy(firstSeconds, axis * (sign * first)),
                             action::moveBy(0, axis * (-sign * length)),
                             action::moveBy(seconds - firstSeconds, axis * (sign * (length - first)))});
}
