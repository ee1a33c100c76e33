#pragma once

// The player picks the next world: five of them orbit the Planet, a crosshair follows the one that is meant, and boxes
// beside them show its name, what it looks like and, if it may be played, the button to go. The Planet opens once the
// five are completed.

#include "FrameBox.h"
#include "FrontEndScreen.h"
#include "GameTypes.h"

#include <array>
#include <functional>

class StageSelect : public FrontEndScreen {
public:
    enum class State { idle = 1, selecting, chosen, loaded };

    // `leaving` is called when the last box is about to go.
    StageSelect(const std::shared_ptr<Texture>& texture, std::function<void()> leaving);

    void reset(); // as it opens: nothing chosen yet
    void setState(State newState) { state = newState; }
    State getState() const { return state; }
    _typeStage getSelectedStage() const { return selected; }
    void setWorldsSprites(); // shows which worlds are done

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    // The boxes, in the order in which they are updated.
    enum BoxName { planetBox, goBox, lowerLeft, lowerRight, upperLeft, upperRight, nameBox, numberOfBoxes };
    enum class BoxState { waiting, coming, opening, open, closing, leaving, gone };
    struct Box {
        std::shared_ptr<FrameBox> frame;
        BoxState state = BoxState::waiting;
        ActionRun move;
        int countdown = 0; // ticks before it leaves
    };
    struct Preview { // a small screen: pictures of the world, and static in between
        std::shared_ptr<Sprite> screen;
        int noise = 0; // ticks of static still to come
        float timer = 0;
    };

    std::function<void()> leaving;
    std::array<Box, numberOfBoxes> boxes;
    std::array<Preview, 4> previews; // of the boxes from lowerLeft on
    std::array<std::shared_ptr<Sprite>, numberOfStages> worlds;
    std::shared_ptr<Sprite> goButton, goPicture, goGlow;
    std::shared_ptr<Sprite> nameGround, nameIcon, namePorthole, nameLabel;
    std::shared_ptr<Sprite> horizontalLine, verticalLine;
    State state = State::idle;
    _typeStage selected = _typeStage::fire, shown = _typeStage::fire;
    float glowTimer = 0;
    bool goPressed = false;

    std::shared_ptr<Sprite> addPicture(Rect piece, int z);
    void buildNameBox();
    void buildWorlds();
    void orbit(int world);
    bool isPlayable(_typeStage world) const;

    void updateBoxes(float dt);
    void openBox(BoxName name, float dt);
    void openPlanetBox(Box& box);
    void openPreview(BoxName name);
    void closeBox(BoxName name);
    void popUp(Box& box, const Box& from);
    bool hasLeft(BoxName name) const;

    void updatePreview(Preview& preview, float dt);
    void showGoButton();
    void updateGlow(float dt);
    void showName(bool visible);
    void setBoxNameContent();
    void fadeWorlds(int change);
    void centerCrosshairOnSelectedWorld();
};
