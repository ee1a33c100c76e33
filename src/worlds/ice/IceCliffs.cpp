#include "IceCliffs.h"

#include "sheet_ice_b2.h"

namespace {

constexpr Rect picture = sheets::ice_b2::underwaterStrip[2];
constexpr float hangingSeconds = 3.5f, standingSeconds = 2.5f; // for a screen's width

}

IceCliffs addIceCliffs(Node& scenery, int z, float hanging, float standing) {
    auto batch = std::make_shared<SpriteBatch>("ice_b2.png");
    batch->texture()->setNearest(true);
    scenery.addChild(batch, z);
    IceCliffs cliffs{ScrollingStripe::add(*batch, picture, {0, hanging}, hangingSeconds, 0),
                     ScrollingStripe::add(*batch, picture, {0, standing}, standingSeconds, 1)};
    cliffs[0]->setFlipY(true);
    return cliffs;
}
