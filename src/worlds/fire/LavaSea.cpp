#include "LavaSea.h"

#include "Random.h"
#include "sheet_fire_c1.h"

namespace {

using namespace sheets::fire_c1;

static_assert(std::size(lavaLine) == LavaSea::numberOfLines);
constexpr float horizon = -160, lineHeight = 10;
constexpr float coastTop = -75, coastSeconds = 30, hazeSeconds = 20;

constexpr int lineAt(float y) {
    return int((horizon + 1 - y) / lineHeight);
}

// For the width of the screen.
constexpr float scrollSeconds(int line) {
    return 2.55f - 0.15f * float(line);
}

// Things that float lie over all lines, the nearer ones in front.
constexpr int floatingZ(int line) {
    return 1 + LavaSea::numberOfLines + line;
}

// Where the lower left corner of a raft comes in, and how far it drifts with the wave under it.
struct Raft {
    Vec2 start;
    float scale, way;
};
constexpr Raft raftTable[] = {{{490, -175}, 0.5f, 600}, {{500, -222}, 1, 1000}};
constexpr Vec2 hazePlace{0, 11};
constexpr std::uint8_t hazeOpacity = 120;

constexpr int numberOfBubbles = 15, bubblePictures = std::size(lavaBubble);
constexpr float bubbleSeconds = 0.1f;

}

LavaSea::LavaSea() : SpriteBatch("fire_c1.png") {
    texture()->setNearest(true);
    coast = ScrollingStripe::add(*this, lavaFarBand, {0, coastTop}, coastSeconds, 0);
    ScrollingStripe::add(*this, lavaFarHaze, {0, horizon + lavaFarHaze.height}, hazeSeconds, 0);
    for (int i = 0; i < numberOfLines; i++)
        lines.push_back(
            ScrollingStripe::add(*this, lavaLine[i], {0, horizon - lineHeight * float(i)}, scrollSeconds(i), i + 1));
    for (int i = 0; i < int(rafts.size()); i++)
        rafts[i] = makeRaft(i);
    for (int i = 0; i < numberOfBubbles; i++) {
        const float y = horizon - float(15 * i % 160);
        auto sprite = addSprite(lavaBubble[0], floatingZ(lineAt(y)));
        sprite->setPosition(0, y);
        sprite->setVisible(false);
        bubbles.push_back({std::move(sprite), bubblePictures});
    }
}

void LavaSea::begin() {
    bubbling.start(bubbleSeconds);
}

void LavaSea::setVisibleLines(int number) {
    for (int i = 0; i < int(lines.size()); i++)
        lines[i]->setVisible(i < number);
}

void LavaSea::sinkCoast(float seconds) {
    coast->run(action::moveBy(seconds, {0, -lavaFarBand.height}));
}

std::shared_ptr<Sprite> LavaSea::makeRaft(int number) {
    const Raft& raft = raftTable[number];
    auto sprite = addSprite(lavaRaft, floatingZ(lineAt(raft.start.y)));
    sprite->setPosition(raft.start);
    sprite->setScale(raft.scale);
    sprite->setAnchor({0, 0});
    for (const Rect& part : {lavaRaftHaze, lavaRaftVent}) {
        auto child = sprite->addSprite(part);
        child->setAnchor({0, 0});
        child->setPosition(hazePlace);
    }
    sprite->children().front()->setOpacity(hazeOpacity);
    return sprite;
}

void LavaSea::sendRafts() {
    for (int i = 0; i < int(rafts.size()); i++) {
        if (rafts[i]->runningActions() > 0)
            continue;
        const auto& [start, scale, way] = raftTable[i];
        rafts[i]->setPosition(start);
        rafts[i]->run(action::moveBy(way / 480 * scrollSeconds(lineAt(start.y)), {-way, 0}));
    }
}

// Those near the horizon come one after the other, the large ones in front more seldom.
void LavaSea::updateBubbles() {
    for (std::size_t i = 0; i < bubbles.size(); i++) {
        Bubble& bubble = bubbles[i];
        if (++bubble.picture < bubblePictures) {
            bubble.sprite->setTextureRect(lavaBubble[bubble.picture]);
        } else {
            bubble.sprite->setVisible(false);
            if (randomBelow(std::uint32_t(i + 1)) == 0)
                rise(bubble);
        }
    }
}

void LavaSea::rise(Bubble& bubble) {
    Sprite& sprite = *bubble.sprite;
    const float y = sprite.position().y, half = lavaBubble[0].height / 2;
    bubble.picture = 0;
    sprite.setTextureRect(lavaBubble[0]);
    sprite.setScale(2 * (horizon - (y - half)) / -horizon);
    sprite.setPosition(float(30 + randomBelow(460)), y);
    sprite.setVisible(true);
    sprite.stopAllActions();
    sprite.run(action::moveBy(scrollSeconds(lineAt(y - half)), {-480, 0}));
}
