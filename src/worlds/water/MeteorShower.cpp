#include "MeteorShower.h"

#include "Random.h"
#include "Steps.h"
#include "sheet_water_b1b2.h"

#include <algorithm>

namespace {

using namespace sheets::water_b1b2;

struct Level {
    int meteors;
    float scale, seconds; // of the fall
    Color tint;
    float margin; // px at both sides where none begins
    int z;
};
constexpr Level levels[] = {{2, 0.5f, 5.76f, {70, 86, 100}, 50, 7},
                            {2, 0.6f, 4.8f, {100, 112, 120}, 20, 12},
                            {3, 1, 2.88f, {255, 255, 255}, 0, 18}};
constexpr int near = 2;
constexpr int farOdds = 30; // one in so many ticks begins to fall

constexpr float fallenWay = 480;
constexpr float fallRate = 1.3f; // it comes in slowly, or nobody who flies high could get out of its way
constexpr float nearReach = 200; // so much farther than the script says
constexpr int farEnds = 240;

constexpr float steepest = 0.4f; // how far the trail leans at most, for each px of its height
constexpr float trailLength = 100, trailSeconds = 0.08f;
constexpr float puffStep = 0.1f;
constexpr int puffFade = 50;

constexpr float holeSizes[][2] = {{0.5f, 0.75f}, {0.75f, 0.8f}}; // by level
constexpr float holeFlatness = 0.5f;
constexpr float tearSeconds = 0.5f, holdSeconds = 0.1f, closeSeconds = 0.8f;
constexpr float intoTheClouds = 10;

}

MeteorShower::MeteorShower(SpriteBatch& sky, const std::array<std::shared_ptr<ScrollingStripe>, 2>& clouds)
    : clouds(clouds) {
    for (int level = 0; level < int(std::size(levels)); level++)
        for (int i = 0; i < levels[level].meteors; i++)
            add(sky, level, levels[level].z + 2 * i);
    rock.isValidForImpact(true);
}

void MeteorShower::add(SpriteBatch& sky, int level, int z) {
    Meteor made;
    made.level = level;
    if (level != near) {
        made.hole = sky.addSprite(cloudHole, z);
        made.hole->setVisible(false);
    }
    made.sprite = sky.addSprite(meteor[0], z + 1);
    made.sprite->setAnchor({0, 1});
    made.sprite->setScale(levels[level].scale);
    made.sprite->setColor(levels[level].tint);
    made.sprite->setVisible(false);
    for (int i = 0; i < int(made.trail.size()); i++) {
        auto& puff = made.trail[std::size_t(i)] = made.sprite->addSprite(meteorTrail[0], -i);
        puff->setAnchor({0.5f, 0});
        puff->setScale(1 - puffStep * float(i));
        puff->setOpacity(std::uint8_t(255 - puffFade * i));
        puff->setColor(levels[level].tint);
    }
    meteors.push_back(std::move(made));
}

MeteorShower::Meteor* MeteorShower::free(int level) {
    const auto found = std::ranges::find_if(
        meteors, [&](const Meteor& meteor) { return meteor.level == level && !meteor.sprite->visible(); });
    return found == meteors.end() ? nullptr : &*found;
}

void MeteorShower::launch(float time) {
    for (int level = 0; level < near; level++)
        if (randomBelow(farOdds) == 0)
            launchFar(level);
    Meteor* next = free(near);
    if (!next || script.empty() || time <= script.front().time)
        return;
    const auto& [from, to, start] = script.front();
    drop(*next, from, to + (to > from ? nearReach : -nearReach));
    script = script.subspan(1);
}

void MeteorShower::launchFar(int level) {
    const float margin = levels[level].margin;
    if (Meteor* next = free(level)) {
        const float from = margin + float(randomBelow(std::uint32_t(480 - 2 * margin)));
        drop(*next, from, float(randomBelow(farEnds)));
    }
}

void MeteorShower::drop(Meteor& meteor, float from, float to) {
    const Level& level = levels[meteor.level];
    Sprite& sprite = *meteor.sprite;
    sprite.setTextureRect(sheets::water_b1b2::meteor[randomBelow(std::size(sheets::water_b1b2::meteor))]);
    sprite.setPosition(from, sprite.scaledSize().height); // right above the play field
    sprite.setVisible(true);
    sprite.stopAllActions();
    sprite.run(action::easeIn(action::moveBy(level.seconds, {to - from, -fallenWay}), fallRate));
    meteor.aboveClouds = meteor.hole != nullptr;

    // The trail shows where it came from.
    const float lean = std::clamp((from - to) / fallenWay, -steepest, steepest);
    const Size size = sprite.contentSize();
    for (std::size_t i = 0; i < meteor.trail.size(); i++) {
        const float height = float(i) * meteor.trail[i]->scaledSize().height;
        meteor.trail[i]->setPosition(size.width / 2 + lean * height, size.height + height);
    }
}

void MeteorShower::tick(float dt) {
    trailClock += dt;
    const int step = wholeSteps(trailClock, trailSeconds), frames = int(std::size(meteorTrail));
    for (Meteor& meteor : meteors) {
        Sprite& sprite = *meteor.sprite;
        if (!sprite.visible())
            continue;
        for (std::size_t i = 0; i < meteor.trail.size(); i++)
            meteor.trail[i]->setTextureRect(meteorTrail[(int(i) + frames - step % frames) % frames]);
        if (meteor.aboveClouds)
            tearHole(meteor);
        if (meteor.level == near && sprite.position().y <= 0) // seen whole
            rock.addImpactBox(sprite, {0, 0, sprite.contentSize().width, sprite.contentSize().height},
                              collidableareatypes::background);
        sprite.setVisible(sprite.position().y + trailLength > -320);
    }
}

// As soon as it reaches its clouds. The hole drifts with them.
void MeteorShower::tearHole(Meteor& meteor) {
    const ScrollingStripe& cloud = *clouds[std::size_t(meteor.level)];
    const float height = cloud.getSize().height, line = cloud.position().y - height / 2 - intoTheClouds;
    const Vec2 place = meteor.sprite->position();
    const Size size = meteor.sprite->scaledSize();
    if (place.y - size.height > line)
        return;
    meteor.aboveClouds = false;
    const auto& [smallest, largest] = holeSizes[meteor.level];
    const float width = smallest + (largest - smallest) * float(randomBelow(100)) / 100;
    Sprite& hole = *meteor.hole;
    hole.stopAllActions();
    hole.setPosition(place.x + size.width / 2, line);
    hole.setScale(0);
    hole.setOpacity(0);
    hole.setVisible(true);
    hole.run(action::moveBy(cloud.getScrollDuration(), {-480, 0}));
    hole.run(action::sequence(
        {action::together({action::scaleTo(tearSeconds, width, width * holeFlatness), action::fadeIn(tearSeconds)}),
         action::delay(holdSeconds),
         action::together({action::scaleTo(closeSeconds, 0), action::fadeOut(closeSeconds)}), action::hide()}));
}

void MeteorShower::closeHoles() {
    for (Meteor& meteor : meteors)
        if (meteor.hole)
            meteor.hole->setVisible(false);
}
