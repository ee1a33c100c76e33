#include "Ending.h"

#include "CvString.h"
#include "GameControl.h"
#include "SoundControl.h"

#include <algorithm>
#include <span>
#include <string_view>

namespace {

constexpr int screenZ = 327;
constexpr float lineHeight = 22, scrollSpeed = 20, fadeSeconds = 0.75f;
constexpr Color green{127, 255, 127}, yellow{255, 255, 0};
constexpr std::string_view maker = "QUILLMERE";

// Line by line as they scroll. The words are chosen so that every full line is 37 letters wide.
constexpr std::string_view epilogue[] = {
    "  AND SO, THE SIX WORLDS WENT BACK TO",
    "TURNING BY THEMSELVES. FIRE COOLED TO",
    "A WARM ROAR, THE ICE STOPPED CRACKING",
    "AND WATER WENT BACK INTO BED. SOMEONE",
    "HAD THE WASTELAND SWEPT FOR THE FIRST",
    "TIME IN SIX HUNDRED YEARS. METROPOLIS",
    "HELD A GREAT PARADE, SOLD TICKETS FOR",
    "IT AND RAN OUT OF CONFETTI BY NOON.",
    " ",
    "  AS FOR THE MASTER, HE HAD NEVER YET",
    "LOST AND DID NOT KNOW HOW IT IS DONE.",
    "FIRST HE SULKED, WHICH TOOK AN AGE OR",
    "TWO. THEN HE COUNTED HIS FINGERS, GOT",
    "A NEW RESULT EACH TIME, AND FOUND OUT",
    "THAT A PLAYGROUND IS DULL WHEN NOBODY",
    "ELSE WANTS TO PLAY. SO HE PUT ALL THE",
    "STARS BACK IN THEIR BOX, BUT FOR ONE,",
    "AND LEFT IT BURNING OVER THE DOOR, AS",
    "YOU DO WHEN SOMEBODY IS OUT LATE, AND",
    "MAY COME HOME HUNGRY. THEN HE WENT TO",
    "BED WITHOUT BEING TOLD.",
    " ",
    "  THE SHIP CAME HOME THREE DAYS LATER",
    "WITH NO PAINT LEFT, A WING HELD ON BY",
    "HABIT AND A SEAGULL ASLEEP INSIDE THE",
    "INTAKE. THE CAPTAIN MARCHED AROUND IT",
    "TWICE, AND SAID NOT A WORD, WHICH HAD",
    "NEVER HAPPENED BEFORE. THEN HE SIGNED",
    "THE LOG. UNDER DAMAGE HE WROTE: SOME.",
    "UNDER LOSSES HE WROTE: ONE WHITE HAT.",
    "IT TURNED UP IN ORBIT TWO YEARS LATER",
    "BETWEEN FIRE AND ICE, AND THEY LET IT",
    "STAY THERE. ON CLEAR NIGHTS ONE MIGHT",
    "SEE IT GO BY.",
    " ",
    "  AND THE PILOT? NOBODY HAD ASKED FOR",
    "A NAME. SO THE WORLDS CHOSE ONE.",
    " ",
    "  IN THE FIRE THEY SAY: EMBER.",
    " ",
    "  IN THE ICE THEY SAY: THAW.",
    " ",
    "  IN THE WATER THEY SAY NOTHING, THEY",
    "JUST WAVE WHENEVER A SHIP GOES BY.",
    " ",
    "  IN THE WASTELAND: RAIN.",
    " ",
    "  IN METROPOLIS: THE LATE TRAIN.",
    " ",
    "  ON THE PLANET: OH NO, NOT AGAIN.",
    " ",
    "  SOMEWHERE A CHILD BUILDS A STARSHIP",
    "OUT OF ONE BOX AND FLIES IT SIX TIMES",
    "AROUND THE KITCHEN TABLE.",
    " ",
    "  IT MAKES ALL THE CORRECT NOISES. AT",
    "THE LAST CORNER IT SLOWS DOWN, POINTS",
    "ITS NOSE AT THE WINDOW AND LOOKS OVER",
    "AT THE ONE STAR THAT IS STILL LIT.",
    " ",
    "  THEN SOMEBODY CALLS OUT THAT SUPPER",
    "IS READY, AND THE GREATEST PILOT THAT",
    "THE SIX WORLDS EVER HAD TURNS OFF THE",
    "ENGINES AND GOES TO WASH BOTH HANDS.",
};
constexpr std::string_view congratulation[] = {
    "          CONGRATULATIONS!           ",
    " ",
    "  YOU HAVE FOUGHT THROUGH FIVE WORLDS",
    "AND COME BACK IN A SHIP THAT CAN EVEN",
    "BE REPAINTED. THE CAPTAIN IS PROUD OF",
    "YOU. HE NEVER SAID SO, BUT HE LET YOU",
    "PARK IT YOURSELF. THE WORLDS SEND ALL",
    "THEIR THANKS, AND THE WASTELAND SENDS",
    "SOME SAND, OF WHICH IT HAS A LOT MORE",
    "THAN IT NEEDS.",
    " ",
    "  BUT SOMEBODY TOOK THOSE WORLDS, AND",
    "HE HAS ONE LEFT. HE OPENS ITS DOOR TO",
    "THOSE WHO DARE TO PLAY ON EASY OR, IF",
    "THEY MUST, ON SOMETHING WORSE.",
};

}

const Ending::Step Ending::fullSteps[] = {
    {1, &Ending::startScroll},
    {0, &Ending::nothing}, // the scroll takes its own time
    {0.5f, &Ending::creditsScreen1Config},
    {fadeSeconds, &Ending::nothing, 1},
    {5, &Ending::nothing},
    {fadeSeconds, &Ending::nothing, -1},
    {0.5f, &Ending::thanksScreenConfig},
    {fadeSeconds, &Ending::nothing, 1},
    {10, &Ending::nothing},
    {fadeSeconds, &Ending::end, -1},
};
const Ending::Step Ending::beginnerSteps[] = {
    {3, &Ending::startScroll},          {0, &Ending::nothing},  {0.5f, &Ending::beginnerTryAgainScreenConfig},
    {fadeSeconds, &Ending::nothing, 1}, {10, &Ending::nothing}, {fadeSeconds, &Ending::end, -1},
};

Ending::Ending(bool beginner) : step(beginner ? beginnerSteps : fullSteps), scroll(std::make_shared<Node>()) {
    addChild(scroll);
    for (const std::string_view line : beginner ? std::span<const std::string_view>(congratulation) : epilogue)
        addLine(line);
    setVisible(false);
}

std::shared_ptr<Ending> Ending::create(bool beginner) {
    auto ending = std::make_shared<Ending>(beginner);
    ending->setScaleX(1 / GameControl::getInstance()->scaleXFactor());
    ending->setPosition((Engine::get().visibleSize().width - 480) / 2 / GameControl::getInstance()->scaleXFactor(), 0);
    GameControl::getInstance()->getMainBatchNode()->addChild(ending, screenZ);
    return ending;
}

void Ending::addLine(std::string_view line) {
    auto text = std::make_shared<CvString>(GameControl::getInstance()->getMainBatchNode()->texture(), fonts::small,
                                           int(line.size()));
    scroll->addChild(text);
    text->write(line, {.position = {20, -textHeight}});
    textHeight += lineHeight;
}

void Ending::playEnding() {
    SoundControl::getInstance()->playMusic(bgmtypes::ending);
    timer = 0;
}

void Ending::tick(float dt) {
    if (finished)
        return;
    timer += dt;
    if (step->fade != 0) {
        const float share = std::min(timer / step->wait, 1.0f);
        for (auto& child : children())
            child->setOpacity(std::uint8_t(255 * (step->fade > 0 ? share : 1 - share)));
    }
    const bool scrolling = scroll && scroll->runningActions() > 0;
    if (timer > step->wait && !scrolling) {
        timer = 0;
        const auto work = (step++)->work;
        (this->*work)();
    }
}

void Ending::startScroll() {
    setVisible(true);
    const float way = textHeight + 320;
    scroll->setPosition(0, -320);
    scroll->run(action::moveBy(way / scrollSpeed, {0, way}));
}

void Ending::addText(std::string_view words, const _CvFontInfo& font, Color color, Vec2 position) {
    auto text =
        std::make_shared<CvString>(GameControl::getInstance()->getMainBatchNode()->texture(), font, int(words.size()));
    addChild(text);
    text->write(words, {.position = position, .color = color});
    text->setOpacity(0);
}

void Ending::creditsScreen1Config() {
    removeAllChildren();
    scroll.reset();
    const float name = fonts::small.widthOf(maker);
    addText("CREDITS", fonts::large, green, {240 - 8 * 7, -40});
    addText("MUSIC", fonts::large, green, {72, -130});
    addText(maker, fonts::small, colors::white, {72 - (name - 80) / 2, -152});
    addText("EVERYTHING ELSE", fonts::large, green, {167, -229});
    addText(maker, fonts::small, colors::white, {167 - (name - 240) / 2, -251});
}

void Ending::thanksScreenConfig() {
    removeAllChildren();
    addText("THANK YOU FOR PLAYING!", fonts::large, yellow, {64, -140});
}

void Ending::beginnerTryAgainScreenConfig() {
    removeAllChildren();
    scroll.reset();
    addText("WELL DONE!", fonts::large, yellow, {160, -140});
    addText("NOW GO FOR THE REAL THING", fonts::small, colors::white, {90, -199});
}

void Ending::end() {
    setVisible(false);
    finished = true;
}
