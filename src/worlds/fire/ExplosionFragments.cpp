/*
 * Throws up to four pieces of debris at a time and lights each from black to its full colour as it
 * zooms in. fire() takes a free unit, gives it its place and times, and starts it.
 */
#include "ExplosionFragments.h"

#include "Unstretched.h"
#include "sheet_fire_d1.h"

namespace {

using namespace sheets::fire_d1;

constexpr int atOnce = 4;
constexpr float startScale = 0.2f, fadeSeconds = 0.3f;

}

void FireD1_InsideDome_ExplosionFragment::tick(float dt, Vec2 centre) {
    ZoomingShotUnit::tick(dt, centre);
    if (zoom != Zoom::flying)
        return;
    // With a flight of 1.3 s and a fade of 0.3 s, 0.5 s in gives 127; 255 is reached as the fade
    // begins.
    const auto light = std::uint8_t(255 * zoomClock / (flightTime - fadeDuration));
    sprite->setColor({light, light, light});
}

ExplosionFragments::ExplosionFragments(SpriteBatch& batch, int z) {
    config(batch, domeDebris[0], atOnce, z);
    insertShotAnimationFrame(domeDebris[1]);
    insertShotAnimationFrame(domeDebris[2]);
    setShotDieOnHit(false);
    for (int i = 0; i < atOnce; i++)
        getShotUnit(i).setFinalScale(unstretched(), 1);
}

bool ExplosionFragments::fire(Vec2 start, Vec2 way, float zoomSeconds) {
    auto* fragment = freeUnit();
    if (!fragment)
        return false;
    // Placed first, because the goal below is counted from the collision position.
    fragment->setPosition(start);
    fragment->setZoomDuration(zoomSeconds, fadeSeconds);
    return fragment->fire(start, fragment->getCollisionPosition() + way, startScale);
}
