#include "StageSelect.h"

#include "Engine.h"
#include "GameControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_space.h"

#include <algorithm>
#include <span>

namespace {

using namespace sheets::space;

struct World {
    Rect picture, done, globe, label;
    std::span<const Rect> preview;
    // Its way around the Planet: how far it swings, how high, and the seconds for a quarter.
    float orbitWidth, orbitY, quarterSeconds;
};
const World worldTable[numberOfStages] = {
    {worldPlanet, worldPlanet, globeStripPlanet, worldLabelPlanet, previewPlanet, 0, 0, 0},
    {worldFire, worldFireDone, globeStripFire, worldLabelFire, previewFire, 110, 0, 1},
    {worldIce, worldIceDone, globeStripIce, worldLabelIce, previewIce, 120, 50, 2},
    {worldWater, worldWaterDone, globeStripWater, worldLabelWater, previewWater, 140, -50, 3},
    {worldWasteland, worldWastelandDone, globeStripWasteland, worldLabelWasteland, previewWasteland, 170, -80, 4},
    {worldMetropolis, worldMetropolisDone, globeStripMetropolis, worldLabelMetropolis, previewMetropolis, 200, 80, 5},
};

enum Depth { nameZ = 0, boxesZ = 4, previewsZ = 60, goZ = 64, worldsZ = 65, crosshairZ = 72 };

constexpr Color dark{80, 80, 80}, nameTint{141, 162, 205};
constexpr Size planetBoxSize{250, 250}, goBoxSize{75, 25}, wideSize{150, 50}, previewSize{60, 50};
constexpr float planetX = 145, planetY = 175, goX = 93, goY = 42; // the go box counts from the right edge
constexpr float popHeight = 80, popSeconds = 0.2f, leaveSeconds = 0.5f;
constexpr int ticksBeforeLeaving = 5;
constexpr float crosshairLength = 254, crosshairPace = 8;

Rect goPictureOf(int platform) {
    return platform == 1   ? goButtonConfirmP1
           : platform == 2 ? goButtonConfirmP2
           : platform == 3 ? goButtonConfirmP3
                           : Rect{};
}

}

StageSelect::StageSelect(const std::shared_ptr<Texture>& texture, std::function<void()> leaving)
    : leaving(std::move(leaving)) {
    const float stretch = GameControl::getInstance()->scaleXFactor(), window = Engine::get().visibleSize().width;
    for (int i = 0; i < numberOfBoxes; i++) {
        boxes[i].frame = std::make_shared<FrameBox>(texture);
        addChild(boxes[i].frame, boxesZ + i);
    }
    boxes[planetBox].frame->setPosition(planetX * stretch, planetY);
    boxes[goBox].frame->setPosition(window - goX * stretch, goY);
    buildNameBox();
    for (auto& preview : previews) {
        preview.screen = addPicture(previewPlanet[0], previewsZ);
        preview.screen->setOpacity(200);
    }
    goButton = addPicture(sheets::space::goButton, goZ);
    goButton->setScale(2);
    goButton->setOpacity(200);
    goPicture = goButton->addSprite(goPictureOf(GameControl::getInstance()->getGamePlatform()), 0);
    goGlow = goButton->addSprite(goButtonGlow, 1);
    for (auto& part : {goPicture, goGlow}) {
        part->setAnchor({0, 0});
        part->setPosition(52, 5);
    }
    buildWorlds();
    reset();
}

std::shared_ptr<Sprite> StageSelect::addPicture(Rect piece, int z) {
    auto sprite = std::make_shared<Sprite>(boxes[0].frame->texture(), piece);
    addChild(sprite, z);
    return sprite;
}

void StageSelect::buildNameBox() {
    nameGround = addPicture(nameBoxGround, nameZ);
    nameGround->setScale(5.3f, 5.6f);
    nameGround->setColor(nameTint);
    nameIcon = addPicture({}, nameZ + 1);
    namePorthole = addPicture(nameBoxPorthole, nameZ + 2);
    namePorthole->setColor(nameTint);
    nameLabel = addPicture({}, nameZ + 3);
    nameLabel->setScale(1.75f, 2);
}

void StageSelect::buildWorlds() {
    const Vec2 middle = boxes[planetBox].frame->position();
    for (int i = 0; i < numberOfStages; i++) {
        worlds[i] = addPicture(worldTable[i].picture, worldsZ + i);
        worlds[i]->setPosition(middle);
        if (i > 0)
            orbit(i);
    }
    horizontalLine = addPicture(crosshairPixel, crosshairZ);
    horizontalLine->setAnchor({0, 0.5f});
    horizontalLine->setScaleX(crosshairLength);
    verticalLine = addPicture(crosshairPixel, crosshairZ + 1);
    verticalLine->setAnchor({0.5f, 1});
    verticalLine->setScaleY(crosshairLength);
}

// Large in front of the Planet, small behind it.
void StageSelect::orbit(int index) {
    const World& world = worldTable[index];
    Sprite& sprite = *worlds[index];
    const float half = world.orbitWidth / 2, seconds = world.quarterSeconds;
    sprite.setPosition(sprite.position() + Vec2{0, world.orbitY});
    sprite.setScale(2);
    using namespace action;
    const auto out = [&](float way, float scale) {
        return together({easeSineOut(moveBy(seconds, {way, 0})), easeSineIn(scaleTo(seconds, scale))});
    };
    const auto back = [&](float way, float scale) {
        return together({easeSineIn(moveBy(seconds, {way, 0})), easeSineOut(scaleTo(seconds, scale))});
    };
    const auto bring = [&](int z) { return call(*this, [&sprite, z] { sprite.setZ(z); }); };
    sprite.run(repeatForever(sequence({out(half, 1), bring(worldsZ - index), back(-half, 0.5f), out(-half, 1),
                                       bring(worldsZ + index), back(half, 2)})));
}

void StageSelect::reset() {
    for (Box& box : boxes) {
        box.state = BoxState::waiting;
        box.frame->stopAllActions();
        box.frame->setBoxSize({});
        box.frame->setOpacity(255);
        box.frame->setVisible(false);
    }
    for (Preview& preview : previews) {
        preview = {preview.screen, 3, 0};
        preview.screen->setVisible(false);
    }
    int first = int(_typeStage::fire);
    while (first < numberOfStages && !isPlayable(_typeStage(first)))
        first++;
    selected = shown = _typeStage(first % numberOfStages); // behind the last one comes the Planet
    setBoxNameContent();
    showName(false);
    goButton->setVisible(false);
    const Vec2 middle = boxes[planetBox].frame->position();
    horizontalLine->setPosition(middle - Vec2{crosshairLength / 2, 0});
    verticalLine->setPosition(middle + Vec2{0, crosshairLength / 2});
    setWorldsSprites();
    fadeWorlds(-255);
    glowTimer = 0;
    goGlow->setOpacity(0);
    stickKeys.reset();
    goPressed = false;
    state = State::idle;
}

bool StageSelect::isPlayable(_typeStage world) const {
    const auto& game = *GameControl::getInstance();
    if (world != _typeStage::planet)
        return !game.stageIsCompleted(world);
    for (int i = 1; i < numberOfStages; i++)
        if (!game.stageIsCompleted(_typeStage(i)))
            return false;
    return true;
}

void StageSelect::setWorldsSprites() {
    for (int i = 0; i < numberOfStages; i++) {
        const bool done = GameControl::getInstance()->stageIsCompleted(_typeStage(i));
        worlds[i]->setTextureRect(done ? worldTable[i].done : worldTable[i].picture);
        worlds[i]->setColor(isPlayable(_typeStage(i)) ? colors::white : dark);
    }
}

void StageSelect::setBoxNameContent() {
    const World& world = worldTable[int(shown)];
    nameIcon->setTextureRect({world.globe.x, world.globe.y, 40, 40});
    nameLabel->setTextureRect(world.label);
}

void StageSelect::showName(bool visible) {
    for (auto& part : {nameGround, nameIcon, namePorthole, nameLabel})
        part->setVisible(visible);
}

// Worlds and crosshair come and go together.
void StageSelect::fadeWorlds(int change) {
    const int opacity = std::clamp(worlds[0]->opacity() + change, 0, 255);
    for (auto& world : worlds)
        world->setOpacity(std::uint8_t(opacity));
    for (auto& line : {horizontalLine, verticalLine})
        line->setOpacity(std::uint8_t(opacity));
}

void StageSelect::tick(float dt) {
    if (state == State::idle)
        return;
    updateBoxes(dt);
    if (state != State::selecting)
        return;

    Rect globe = nameIcon->textureRect(); // a window that slides over the unrolled globe turns it
    globe.x = globe.x + 1 >= 82 ? 2 : globe.x + 1;
    nameIcon->setTextureRect(globe);

    if (selected != shown) {
        shown = selected;
        setBoxNameContent();
        for (Preview& preview : previews) {
            preview.timer = 0;
            preview.noise = 3;
        }
        showGoButton();
    } else if (goPressed && goButton->visible()) {
        SoundControl::getInstance()->playSound(soundfxtypes::menuconfirm);
        for (Box& box : boxes)
            box.state = BoxState::closing;
    }
    centerCrosshairOnSelectedWorld();
    if (std::ranges::all_of(boxes, [](const Box& box) { return box.state == BoxState::gone; }))
        state = State::chosen;
}

void StageSelect::showGoButton() {
    goButton->setVisible(boxes[goBox].state == BoxState::open && isPlayable(selected));
}

void StageSelect::centerCrosshairOnSelectedWorld() {
    const Vec2 world = worlds[int(selected)]->position();
    horizontalLine->setPosition(horizontalLine->position().x,
                                approach(horizontalLine->position().y, world.y, crosshairPace));
    verticalLine->setPosition(approach(verticalLine->position().x, world.x, crosshairPace), verticalLine->position().y);
}

void StageSelect::keyDown(int key) {
    if (goPressed)
        return;
    if (key == KEY_DPAD_LEFT || key == KEY_DPAD_RIGHT) {
        goButton->setVisible(false);
        const int step = key == KEY_DPAD_LEFT ? numberOfStages - 1 : 1;
        selected = _typeStage((int(selected) + step) % numberOfStages);
    } else if (key == KEY_CONFIRM && goButton->visible()) {
        goPressed = true;
    }
}

// ---- The boxes

void StageSelect::updateBoxes(float dt) {
    for (int i = 0; i < numberOfBoxes; i++)
        if (boxes[i].state >= BoxState::closing)
            closeBox(BoxName(i));
        else if (state == State::selecting)
            openBox(BoxName(i), dt);
}

void StageSelect::popUp(Box& box, const Box& from) {
    box.frame->setPosition(from.frame->position());
    box.frame->setBoxSize(wideSize);
    box.frame->setVisible(true);
    box.move = box.frame->run(action::moveBy(popSeconds, {0, popHeight}));
    box.state = BoxState::coming;
}

void StageSelect::openBox(BoxName name, float dt) {
    Box& box = boxes[name];
    switch (name) {
    case planetBox:
        openPlanetBox(box);
        break;
    case goBox:
        if (box.state == BoxState::open) {
            updateGlow(dt);
        } else {
            box.frame->setVisible(true);
            if (box.frame->approachSize(goBoxSize, {15, 7})) {
                goButton->setPosition(box.frame->position());
                box.frame->setVisible(false);
                box.state = BoxState::open;
                showGoButton();
            }
        }
        break;
    case nameBox:
        if (box.state == BoxState::waiting && boxes[upperLeft].state >= BoxState::opening) {
            popUp(box, boxes[upperLeft]);
        } else if (box.state == BoxState::coming && box.move.done()) {
            const Vec2 middle = box.frame->position();
            nameGround->setPosition(middle);
            nameIcon->setPosition(middle - Vec2{50, 0});
            namePorthole->setPosition(nameIcon->position());
            nameLabel->setPosition(middle + Vec2{25, 0});
            showName(true);
            box.state = BoxState::open;
        }
        break;
    default:
        openPreview(name);
        if (box.state == BoxState::open && boxes[nameBox].state == BoxState::open)
            updatePreview(previews[name - lowerLeft], dt);
        break;
    }
}

void StageSelect::openPlanetBox(Box& box) {
    box.frame->setVisible(true);
    if (box.frame->approachSize(planetBoxSize, {20, 20})) {
        box.state = BoxState::open;
        fadeWorlds(20);
    }
}

// The left ones pop up, the right ones split off from them, and both narrow to a side.
void StageSelect::openPreview(BoxName name) {
    Box& box = boxes[name];
    const bool left = name == lowerLeft || name == upperLeft;
    const Box& origin = name == lowerLeft ? boxes[goBox] : name == upperLeft ? boxes[lowerLeft] : boxes[name - 1];
    if (box.state == BoxState::waiting) {
        if (name == lowerLeft && origin.state == BoxState::open) {
            popUp(box, origin);
        } else if (name == upperLeft && origin.state >= BoxState::opening) {
            popUp(box, origin);
            box.frame->setPosition(boxes[goBox].frame->position().x, origin.frame->position().y);
        } else if (!left && origin.state >= BoxState::opening) {
            box.frame->setPosition(boxes[goBox].frame->position().x, origin.frame->position().y);
            box.frame->setBoxSize(wideSize);
            box.frame->setVisible(true);
            box.state = BoxState::opening;
        }
    } else if (box.state == BoxState::coming && box.move.done()) {
        box.state = BoxState::opening;
    } else if (box.state == BoxState::opening) {
        const bool done = box.frame->approachSize(previewSize, {10, 0});
        const float aside = (wideSize.width - box.frame->getBoxSize().width) / 2;
        box.frame->setPosition(boxes[goBox].frame->position().x + (left ? -aside : aside), box.frame->position().y);
        if (done) {
            previews[name - lowerLeft].screen->setPosition(box.frame->position());
            box.state = BoxState::open;
        }
    }
}

bool StageSelect::hasLeft(BoxName name) const {
    return boxes[name].state == BoxState::gone;
}

void StageSelect::closeBox(BoxName name) {
    Box& box = boxes[name];
    if (box.state == BoxState::gone) {
        box.frame->fade(40);
        return;
    }
    const auto leave = [&](Vec2 way) {
        box.frame->run(action::moveBy(leaveSeconds, way));
        box.state = BoxState::gone;
    };
    switch (name) {
    case planetBox:
        fadeWorlds(-50);
        box.frame->fade(40);
        if (box.frame->approachSize({}, {20, 20}))
            box.state = BoxState::gone;
        break;
    case goBox:
        goButton->setVisible(false);
        box.frame->setVisible(true);
        box.frame->fade(40);
        if (box.frame->approachSize({}, {15, 7}))
            box.state = BoxState::gone;
        break;
    case nameBox:
        showName(false);
        leave({0, 100});
        break;
    default: {
        if (box.state == BoxState::closing) {
            previews[name - lowerLeft].screen->setVisible(false);
            box.countdown = ticksBeforeLeaving;
            box.state = BoxState::leaving;
        }
        // They go one after the other.
        const bool myTurn = name == lowerRight || (name == upperRight && hasLeft(lowerRight))
                            || (name == lowerLeft && hasLeft(upperRight)) || (name == upperLeft && hasLeft(lowerLeft));
        if (myTurn && --box.countdown == 1 && name == upperLeft)
            leaving();
        if (myTurn && box.countdown <= 0)
            leave({200, 0});
        break;
    }
    }
}

void StageSelect::updateGlow(float dt) {
    glowTimer += dt;
    const int value = int(glowTimer * 510);
    if (value >= 511)
        glowTimer = 0;
    goGlow->setOpacity(std::uint8_t(value < 256 ? value : std::max(511 - value, 0)));
}

void StageSelect::updatePreview(Preview& preview, float dt) {
    preview.screen->setVisible(true);
    const auto showNoise = [&] {
        preview.screen->setTextureRect(
            {staticNoise.x, staticNoise.y + float(randomBelow(51)), previewSize.width, previewSize.height});
    };
    const auto showWorld = [&] {
        const auto& pictures = worldTable[int(selected)].preview;
        preview.screen->setTextureRect(pictures[randomBelow(std::uint32_t(pictures.size()))]);
        preview.timer = 0;
    };
    if (preview.noise > 0) {
        showNoise();
        if (!GameControl::getInstance()->stageIsCompleted(selected) && --preview.noise == 0)
            showWorld();
        return;
    }
    preview.timer += dt;
    if (preview.timer >= 0.5f) {
        preview.timer = 0;
        if (randomBelow(2) == 0)
            preview.noise = 3;
    }
}
