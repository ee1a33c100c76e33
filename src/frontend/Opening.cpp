#include "Opening.h"

#include "CvString.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "UI.h"
#include "sheet_opening.h"

namespace {

using namespace sheets::opening;

constexpr _CvFontInfo font{{1011, 1}, {12, 12}, 1, false};
constexpr Size sceneSize{400, 250};
constexpr int barsZ = 18, linesZ = 22;
constexpr float blinkSeconds = 0.05f, flareSeconds = 1, storySeconds = 49.5f;
constexpr float rowY[] = {-275, -290, -305};
constexpr Vec2 topLeft{0, 1}, middle{0.5f, 0.5f}, feet{0.5f, 0};

constexpr Vec2 smallStars[] = {{12, 171},  {42, 30},   {62, 127}, {127, 6},   {136, 89}, {144, 223},
                               {235, 147}, {254, 232}, {281, 29}, {372, 134}, {377, 140}};
constexpr Vec2 bigStars[] = {{33, 24},   {59, 206},  {111, 154}, {189, 50}, {202, 206},
                             {293, 102}, {306, 180}, {358, 37},  {371, 232}};

}

const Opening::Step Opening::steps[] = {
    {2, [](Opening& o) { o.showPossible(); }},
    {0.5f, [](Opening& o) { o.possible->run(action::fadeTo(0.75f, 255)); }},
    {2.75f, [](Opening& o) { o.possible->run(action::fadeOut(0.75f)); }},
    {0.75f, [](Opening& o) { o.hideSprites(); }},

    // Somewhere in space.
    {0.5f,
     [](Opening& o) {
         o.hideSprites();
         o.place(o.stars, {0, 0});
         o.place(o.commandShip, {207, -120});
         o.commandShip->run(action::moveBy(6.4f, {20, -10}));
         SoundControl::getInstance()->playMusic(bgmtypes::opening);
         o.storyTime = 0;
     }},
    {1.5f, [](Opening& o) { o.centre(0, "YEAR 200X:", 0.7f); }},
    {2.2f, [](Opening& o) { o.centre(1, "THE FUTURE", 0.7f); }},

    // The bridge.
    {2.7f, [](Opening& o) { o.showPicture(1); }},
    {0.75f, [](Opening& o) { o.say(0, "OPERATOR: SIX WORLDS HAVE STOPPED", 0.9f); }},
    {0.81f, [](Opening& o) { o.say(1, "          CALLING US.", 0.6f); }},
    {2.1f, [](Opening& o) { o.showPicture(2); }},
    {0.75f, [](Opening& o) { o.say(0, "CAPTAIN: ALL SIX AT ONCE? HOW RUDE.", 1); }},
    {2.5f, [](Opening& o) { o.showPicture(3); }},
    {0.75f, [](Opening& o) { o.say(0, "OPERATRESS: INCOMING...", 0.8f); }},

    // The message.
    {2.3f,
     [](Opening& o) {
         o.showPicture(4);
         o.place(o.captain, {-120, -270});
         o.place(o.operatress, {535, -251});
     }},
    {1, [](Opening& o) { o.centre(0, "'SIX PRETTY WORLDS, ALL IN ONE ROW!", 1); }},
    {0.9f, [](Opening& o) { o.centre(1, "FINDERS KEEPERS, AS THEY SAY.", 0.8f); }},
    {0.72f, [](Opening& o) { o.centre(2, "NOW THEY ARE MY TOYS...'", 0.7f); }},
    {1.7f,
     [](Opening& o) {
         o.captain->run(action::moveTo(0.7f, {o.frame.x + 120, o.captain->position().y}));
         o.hideLines();
         o.say(0, "CAPTAIN: TELL HIM WE ARE NOT HOME...", 0.7f);
     }},
    {1.7f,
     [](Opening& o) {
         o.operatress->run(action::moveTo(0.7f, {o.frame.x + 280, o.operatress->position().y}));
         o.say(1, "OPERATRESS: SIR, HE CAN HEAR YOU...", 1);
     }},

    // What is left.
    {2.5f,
     [](Opening& o) {
         o.showPicture(1);
         o.place(o.captain, {-120, -270});
     }},
    {0.75f, [](Opening& o) { o.say(0, "OPERATOR: THE FLEET IS GONE, SIR.", 1); }},
    {0.9f, [](Opening& o) { o.say(1, "          BUT ONE SHIP IS LEFT.", 0.8f); }},
    {1.55f,
     [](Opening& o) {
         o.captain->run(action::moveTo(0.7f, {o.frame.x + 100, o.captain->position().y}));
         o.say(2, "CAPTAIN: THEN ONE WILL DO.", 0.7f);
     }},

    // The enemy's hall.
    {2.2f, [](Opening& o) { o.showHall(); }},
    {0.75f,
     [](Opening& o) { o.enemy->run(action::moveBy(1.25f, {0, o.enemy->contentSize().height - 2})); }},
    {0.625f, [](Opening& o) { o.centre(0, "'ONE SHIP? FOR ALL MY SIX WORLDS?!?", 0.75f); }},
    {0.75f,
     [](Opening& o) {
         o.centre(1, "WATCH ME SET THEM ALL ON FIRE.'", 0.75f);
         o.flare(*o.flash1);
     }},
    {0.75f,
     [](Opening& o) {
         o.flash1->setVisible(false);
         o.pictures[5]->setVisible(false);
         o.pictures[6]->setVisible(true);
         o.flare(*o.flash2);
     }},

    // The order.
    {2, [](Opening& o) { o.showPicture(2); }},
    {0.75f, [](Opening& o) { o.say(0, "CAPTAIN: PILOT, TAKE THE FIVE BACK,", 1); }},
    {0.9f, [](Opening& o) { o.say(1, "         THEN HIS WORLD, THEN HIM.", 1); }},
    {1.75f, [](Opening& o) { o.say(2, "OPERATOR: SOUNDS FUN.", 0.5f); }},

    // The launch deck.
    {2, [](Opening& o) { o.showDeck(); }},
    {1,
     [](Opening& o) {
         o.captainOnDeck->run(action::moveBy(2.5f, {0, -30}));
         o.say(0, "CAPTAIN: AND BRING THE SHIP BACK", 0.8f);
     }},
    {0.72f, [](Opening& o) { o.say(1, "         SAFE.", 0.4f); }},
    {0.4f, [](Opening& o) { o.hatch->run(action::moveBy(1.2f, {0, -8})); }},
    {1.5f, [](Opening& o) { o.takeOff(); }, &Opening::idleFlame},
    {1, [](Opening&) {}, &Opening::fullFlame},
    {2.5f, [](Opening&) {}},
};
const Opening::Step* const Opening::firstScene = steps + 4;
const Opening::Step* const Opening::lastStep = std::end(steps) - 1;

Opening::Opening()
    : batch(std::make_shared<SpriteBatch>("opening.png")),
      step(steps),
      frame{(windowWidth() - 400) / 2, -10} {
    batch->texture()->setNearest(true);
    batch->setPosition(0, 320);
    addChild(batch);
    buildScenes();
    buildStars();
    buildBars();
    for (auto& line : lines)
        line = CvString::create(*batch, font, 36, linesZ);

    const auto addPicture = [&](const std::shared_ptr<Texture>& texture, Rect piece) {
        auto sprite = std::make_shared<Sprite>(texture, piece);
        sprite->setAnchor(topLeft);
        sprite->setPosition((windowWidth() - piece.width) / 2, 320);
        addChild(sprite);
        return sprite;
    };
    const auto maker = Texture::load("quillmere.png"), thanks = Texture::load("possible.png");
    possible = addPicture(thanks, {0, 0, 480, 320});
    logoGround = addPicture(maker, {0, 0, 100, 320});
    logoGround->setPosition(0, 320);
    logoGround->setScaleX(windowWidth() / 100);
    logo = addPicture(maker, {0, 0, 480, 320});
    hideSprites();
    setVisible(false);
}

std::shared_ptr<Sprite> Opening::addSprite(Rect piece, int z, Vec2 anchor) {
    auto sprite = batch->addSprite(piece, z);
    sprite->setAnchor(anchor);
    return sprite;
}

void Opening::buildScenes() {
    const auto fillFrame = [&](Rect piece, int z) {
        auto sprite = addSprite(piece, z, topLeft);
        sprite->setScale(sceneSize.width / piece.width, sceneSize.height / piece.height);
        return sprite;
    };
    stars = fillFrame(spaceGround, 1);
    for (int i = 1; i < 8; i++)
        pictures[i] = addSprite(scenePicture[i], 1 + i, topLeft);
    flash1 = fillFrame(flash[0], 9);
    flash2 = fillFrame(flash[1], 10);
    ship = addSprite({}, 11, middle);
    const auto addPart = [&](Rect piece, Vec2 position) {
        auto part = ship->addSprite(piece);
        part->setAnchor({0, 0});
        part->setPosition(position);
        return part;
    };
    addPart(shipHull, {0, 0});
    hatch = addPart(shipHatch, {55, 23});
    idleFlame = addPart(shipFlame[0], {-8, 14});
    fullFlame = addPart(shipFlame[1], {-22, 8});
    commandShip = addSprite(sheets::opening::commandShip, 12, middle);
    captain = addSprite(figure[1], 13, feet);
    operatress = addSprite(figure[2], 14, feet);
    enemy = addSprite(figure[3], 15, feet);
    captainOnDeck = addSprite(figure[4], 16, feet);
    captainInTheWind = addSprite(figure[5], 17, feet);
}

void Opening::buildStars() {
    const auto add = [&](Rect piece, Vec2 place) {
        auto star = stars->addSprite(piece);
        star->setScale(1 / stars->scaleX(), 1 / stars->scaleY());
        star->setPosition(place.x / stars->scaleX(), place.y / stars->scaleY());
    };
    for (const Vec2 place : smallStars)
        add(starSmall, place);
    for (const Vec2 place : bigStars)
        add(starBig, place);
}

// Black around the scenes, above whatever waits beside them.
void Opening::buildBars() {
    const auto add = [&](Vec2 position, float width, float height) {
        auto bar = addSprite(blackBar, barsZ, topLeft);
        bar->setPosition(position);
        bar->setScale(width / blackBar.width, height / blackBar.height);
    };
    add({0, frame.y}, frame.x, sceneSize.height);
    add({frame.x + sceneSize.width, frame.y}, frame.x, sceneSize.height);
    add({0, frame.y - sceneSize.height}, windowWidth(), 60);
}

void Opening::hideSprites() {
    for (auto& sprite : {logo, logoGround, possible, stars, commandShip, flash1, flash2, captain, operatress, enemy,
                         captainOnDeck, captainInTheWind, ship, idleFlame, fullFlame})
        sprite->setVisible(false);
    for (int i = 1; i < 8; i++)
        pictures[i]->setVisible(false);
    hideLines();
}

void Opening::hideLines() {
    for (auto& line : lines)
        line->setVisible(false);
}

void Opening::place(const std::shared_ptr<Sprite>& sprite, Vec2 inFrame) {
    sprite->stopAllActions();
    sprite->setPosition(frame + inFrame);
    sprite->setVisible(true);
}

void Opening::showPicture(int number) {
    hideSprites();
    place(pictures[number], {0, 0});
}

void Opening::centre(int row, std::string_view text, float seconds) {
    lines[row]->writeCentred(text, rowY[row], {.revealSeconds = seconds});
}

void Opening::say(int row, std::string_view text, float seconds) {
    const float margin = 20 * GameControl::getInstance()->scaleXFactor();
    lines[row]->write(text, {.position = {margin, rowY[row]}, .revealSeconds = seconds});
}

// ---- Scenes that need more than a picture

void Opening::showLogo() {
    UI::getInstance()->hideScanlinesBelowControls();
    logoGround->setVisible(true);
    logo->setVisible(true);
}

void Opening::showPossible() {
    hideSprites();
    UI::getInstance()->showScanlinesBelowControls();
    possible->setOpacity(1);
    possible->setVisible(true);
}

void Opening::showHall() {
    showPicture(5);
    pictures[6]->setPosition(frame);
    flash1->setPosition(frame);
    flash2->setPosition(frame);
    place(enemy, {200, -400});
}

// Again and again, but slowly: it fills the picture, and more than three flashes a second could do harm.
void Opening::flare(Sprite& light) {
    light.setVisible(true);
    light.run(action::repeatForever(
        action::sequence({action::fadeTo(0, 255), action::easeOut(action::fadeOut(flareSeconds), 3)})));
}

void Opening::showDeck() {
    showPicture(7);
    place(ship, {155, -136});
    place(captainOnDeck, {315, -250});
    captainInTheWind->setPosition(captainOnDeck->position());
}

void Opening::takeOff() {
    ship->run(action::moveBy(1, {400, 0}));
    idleFlame->setVisible(false);
    captainOnDeck->setVisible(false);
    captainInTheWind->setVisible(true);
    captainInTheWind->run(action::repeatForever(action::sequence(
        {action::moveBy(0, {0, -5}), action::delay(0.08f), action::moveBy(0, {0, 5}), action::delay(0.08f)})));
    hideLines();
    say(0, "CAPTAIN: THE HAT! HE TOOK MY HAT!!!", 1);
}

// ---- Time and input

void Opening::playOpening() {
    setVisible(true);
    showLogo();
    timer = 0;
}

void Opening::tick(float dt) {
    if (isFinished())
        return;
    timer += dt;
    storyTime += dt;
    if (step->blinks) {
        if (stepIsOver(blinkTimer, dt, blinkSeconds)) {
            Sprite& light = *(this->*step->blinks);
            light.setVisible(!light.visible());
        }
    }
    if (timer <= step->wait || (step == lastStep && storyTime <= storySeconds))
        return;
    timer = blinkTimer = 0;
    step->work(*this);
    step = step == lastStep ? nullptr : step + 1;
}

void Opening::keyDown(int key) {
    if (key != KEY_CONFIRM || isFinished())
        return;
    if (step > steps && step < firstScene) { // from the thank-you to the story
        hideSprites();
        timer = 0;
        step = firstScene;
        return;
    }
    UI::getInstance()->showScanlinesBelowControls();
    SoundControl::getInstance()->stopMusic(false);
    SoundControl::getInstance()->playMusic(bgmtypes::title);
    step = nullptr;
}
