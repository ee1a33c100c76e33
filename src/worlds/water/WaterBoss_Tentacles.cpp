/*
 * Builds four chains of sprites, each link a child of the one above, so that turning a link swings
 * all that hang on it. setAnimation() chooses the first pose of each chain and stops its turns;
 * the next tick() finds the chain at rest and lets takePose() start the pose, which names its own
 * successor. In this way an animation goes on by itself until another is set. tick() also runs the
 * pictures along the links, while sinkBelow() and addImpactAreas() work from where the links are
 * at that moment.
 */
#include "WaterBoss_Tentacles.h"

#include "Steps.h"
#include "Unstretched.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

// Degrees by which each link is turned on the one before it, on the left side; the right one mirrors them. A pose that
// follows itself holds.
enum PoseName {
    sway1,
    sway2,
    ready,
    trailing,
    flutter1,
    flutter2,
    spread,
    pointing,
    lowering,
    together,
    writhe1,
    writhe2,
};
// Seven angles for the outer tentacles and five for the inner ones, from the bell downwards. An
// empty list means zeros, and is used where a pose is meant for an outer tentacle.
struct Pose {
    float seconds;
    PoseName next;
    float outer[7], inner[5];
};
// In the order of PoseName, which is the index.
constexpr Pose poses[] = {
    {1, sway2, {10, -10, 10, -15, 10, -10, 10}, {5, -5, 7, -5, 5}},
    {1, sway1, {-10, 10, -10, 15, -10, 10, -10}, {-5, 5, -7, 5, -5}},
    {1, ready, {20, 15, 0, -10, -5, -2, -1}, {10, 5, -7, -3, -1}},
    {0.4f, trailing, {-4, -2, -1, 0, -3, 0, -1}, {-2, -1, 0, -2, -1}},
    {0.3f, flutter2, {80, -20, -20, -20, -20, -5, -5}, {60, -20, -20, -20, -5}},
    {0.3f, flutter1, {60, -15, -15, -15, -15, -2, -2}, {40, -10, -10, -10, -10}},
    {0.5f, spread, {20, 20, 30, 30, 20, 20, 10}, {10, 10, 5, 5, 5}},
    {0.3f, pointing, {10, 0, 60, 70, 40, -30, -20}, {}},
    {0.4f, sway1, {5, 2, 45, 50, 10, -5, -5}, {}},
    {0.4f, together, {-15, 0, 0, 0, 0, 0, 0}, {-6, 0, 0, 0, 0}},
    {0.3f, writhe2, {40, -10, 50, -20, 60, -30, 70}, {25, -10, 40, -15, 55}},
    {0.3f, writhe1, {60, -20, 40, -30, 50, -20, 60}, {35, -20, 20, -25, 30}},
};

// What each animation begins with.
constexpr PoseName firstPoses[] = {sway1, ready, trailing, flutter1, spread, sway1, sway1, sway1, together, writhe1};

// The inner ones are shorter and thinner.
struct Root {
    float x, side;
    int links;
};
// The inner pair comes first; the pointers below are indices into this list and have to name outer
// ones.
constexpr Root roots[] = {{-10, 1, 5}, {10, -1, 5}, {-30, 1, 7}, {30, -1, 7}};
constexpr int leftPointer = 2, rightPointer = 3, mostLinks = 7;
constexpr float hem = -22.5f; // of the bell, where they hang

// The inner ones start as if two links were already gone: 1 - 0.1 * 2 = 0.8. Both kinds end at
// 0.4.
constexpr float thickness(int links, int link) {
    return 1 - 0.1f * float(mostLinks - links + link);
}
constexpr Vec2 upperEnd{0.5f, 0.9f}, lowerEnd{12, 2.4f};
constexpr float linkSeconds = 0.08f, linkBody = 20;
constexpr std::uint8_t sunkenOpacity = 60;

}

WaterBoss_Tentacles::WaterBoss_Tentacles(Sprite& jellyfish) {
    for (std::size_t i = 0; i < tentacles.size(); i++) {
        const Root& root = roots[i];
        tentacles[i] = {{}, root.side, ready, {}};
        Sprite* above = &jellyfish;
        Vec2 place{root.x, hem};
        float scale = 1;
        for (int link = 0; link < root.links; link++) {
            auto sprite = above->addSprite(jellyNode[link % 3]);
            const float own = thickness(root.links, link);
            sprite->setAnchor(upperEnd);
            sprite->setPosition(place);
            // A child inherits its parent's scale, so that is divided out: the third link of an
            // outer tentacle gets 0.8 / 0.9 and ends up at 0.8.
            sprite->setScale(own / scale);
            sprite->setOpacity(opacity);
            scale = own;
            place = {lowerEnd.x, lowerEnd.y / scale};
            above = sprite.get();
            tentacles[i].links.push_back(std::move(sprite));
        }
    }
}

void WaterBoss_Tentacles::setAnimation(Animation next) {
    animation = next;
    for (std::size_t i = 0; i < tentacles.size(); i++) {
        Tentacle& tentacle = tentacles[i];
        // Has to be read before nextPose is overwritten. As the pointing pose follows itself, this
        // also holds once the pose has been taken.
        const bool pointed = tentacle.nextPose == pointing;
        tentacle.nextPose = firstPoses[int(next)];
        if (next == Animation::lower && pointed)
            tentacle.nextPose = lowering;
        if ((next == Animation::pointLeft && i == leftPointer) || (next == Animation::pointRight && i == rightPointer))
            tentacle.nextPose = pointing;
        // Without this, tick() would wait for the old turn to end before it takes the new pose.
        for (const auto& link : tentacle.links)
            link->stopAllActions();
    }
}

// While one tentacle points, the others sway on without end and aren't waited for. After a turn
// ends, the next tick() starts another, so this has to be asked on each tick and before that.
// Right after setAnimation() no turn is running, and the answer means nothing until tick() has
// started the pose.
bool WaterBoss_Tentacles::poseIsTaken() const {
    for (const Tentacle& tentacle : tentacles) {
        const bool others = animation == Animation::pointLeft || animation == Animation::pointRight;
        if (tentacle.turn.running() && (!others || tentacle.nextPose == pointing))
            return false;
    }
    return true;
}

void WaterBoss_Tentacles::takePose(Tentacle& tentacle) {
    const Pose& pose = poses[tentacle.nextPose];
    const bool isOuter = int(tentacle.links.size()) == mostLinks;
    // All links turn for the same time, so the run kept last stands for the whole tentacle.
    for (std::size_t i = 0; i < tentacle.links.size(); i++)
        tentacle.turn = tentacle.links[i]->run(
            action::rotateTo(pose.seconds, tentacle.side * (isOuter ? pose.outer[i] : pose.inner[i])));
    tentacle.nextPose = pose.next;
}

void WaterBoss_Tentacles::tick(float dt, bool electric) {
    clock += dt;
    const int step = wholeSteps(clock, linkSeconds);
    for (Tentacle& tentacle : tentacles) {
        for (std::size_t i = 0; i < tentacle.links.size(); i++) {
            // Shifted by one picture per link, so that the pictures travel along the tentacle;
            // when electric, every other step shows the electric ones.
            const std::size_t frame = (std::size_t(step) + i) % std::size(jellyNode);
            tentacle.links[i]->setTextureRect(electric && step % 2 == 0 ? jellyNodeElectric[frame] : jellyNode[frame]);
        }
        if (!tentacle.turn.running())
            takePose(tentacle);
    }
}

bool WaterBoss_Tentacles::sinkBelow(float surface) {
    // Doesn't return at the first link below, because the opacity of all has to be set.
    bool all = true;
    for (const Tentacle& tentacle : tentacles)
        for (const auto& link : tentacle.links) {
            const bool above = link->worldPosition().y > surface;
            link->setOpacity(above ? opacity : sunkenOpacity);
            all = all && above;
        }
    return all;
}

void WaterBoss_Tentacles::addImpactAreas(float scale) {
    const Size size{unstretched(linkBody * scale), linkBody * scale};
    for (const Tentacle& tentacle : tentacles)
        for (std::size_t i = 0; i < tentacle.links.size(); i++) {
            // The box lies around the middle of the link's picture, wherever the chain has swung
            // it. At scale 1 an outer tentacle's boxes shrink from 20 px at the bell to 20 * 0.4 =
            // 8 at the tip.
            const Vec2 middle = tentacle.links[i]->toWorld({jellyNode[0].width / 2, jellyNode[0].height / 2});
            addImpactBox(toPlayField(middle), size * thickness(int(tentacle.links.size()), int(i)),
                         collidableareatypes::enemy);
        }
}
