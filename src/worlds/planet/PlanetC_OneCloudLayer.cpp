#include "PlanetC_OneCloudLayer.h"

#include "Random.h"
#include "Steps.h"

namespace {
constexpr float screenHeight = 280;
constexpr float flashSeconds = 0.4f, flickerSeconds = 0.1f, pauseSeconds = 0.8f;
}

PlanetC_OneCloudLayer::PlanetC_OneCloudLayer(SpriteBatch& batch, const Look& look, ScrollDirection wind, int z)
    : look(look),
      holder(batch.addSprite({}, z)) {
    for (int i = 0; i < look.stripes; i++) {
        auto stripe = ScrollingStripe::create(batch, look.pictures[0]);
        stripe->setScale(look.scale.x, look.scale.y);
        const Size size = stripe->scaledSize();
        const float part = float(i) / float(look.stripes);
        stripe->setPosition(-size.width * part, -(size.height + screenHeight) * part);
        stripe->scroll(look.streamSeconds, wind);
        stripe->addInParent(*holder, i);
        stripes.push_back({stripe});
    }
    hide();
}

void PlanetC_OneCloudLayer::appear(float seconds) {
    holder->setVisible(true);
    holder->run(action::repeatForever(action::moveBy(look.pace, {0, 100})));
    for (const Stripe& stripe : stripes) {
        stripe.sprite->setOpacity(0);
        stripe.sprite->run(action::fadeTo(seconds, look.opacity));
    }
}

void PlanetC_OneCloudLayer::fadeOut(float seconds) {
    for (const Stripe& stripe : stripes)
        stripe.sprite->run(action::fadeOut(seconds));
}

void PlanetC_OneCloudLayer::tick(float dt, float top, bool comesAgain, bool flashes) {
    for (Stripe& stripe : stripes) {
        if (flashes)
            flash(stripe, dt);
        stripe.sprite->setTextureRect(look.pictures[flashes ? stripe.picture : 0]);
        const float height = stripe.sprite->scaledSize().height;
        if (comesAgain && holder->position().y + stripe.sprite->position().y > top + height)
            stripe.sprite->shift(0, -height - screenHeight);
    }
}

void PlanetC_OneCloudLayer::flash(Stripe& stripe, float dt) {
    stripe.clock += dt;
    if (!stripe.flashes && stripe.clock > pauseSeconds && randomBelow(look.flashOdds) == 0) {
        stripe.flashes = true;
        stripe.clock = 0;
    } else if (stripe.flashes && stripe.clock > flashSeconds) {
        stripe.flashes = false;
        stripe.clock = 0;
        stripe.picture = 0;
    } else if (stripe.flashes && stepIsOver(stripe.flickerClock, dt, flickerSeconds)) {
        stripe.picture = 1 - stripe.picture;
    }
}
