#pragma once

// The worlds, for the player to choose the next one.

#include "FrontEndScreen.h"

#include "GameTypes.h"

class Sprite;

class StageSelect : public FrontEndScreen {
public:
    enum class State { idle = 1, selecting, chosen, loaded };

    static std::shared_ptr<StageSelect> create(Sprite& holder); // below that sprite of the space batch

    void reset(); // as it opens: nothing chosen yet
    void setState(State newState) { state = newState; }
    State getState() const { return state; }
    _typeStage getSelectedStage() const { return selected; }
    void setWorldsSprites(); // shows which worlds are done

    void keyDown(int key) override;

private:
    State state = State::idle;
    _typeStage selected = _typeStage::none;
};
