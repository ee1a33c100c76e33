#pragma once

// A front-end screen with HUD, ship and a score server that the test answers for.

#include "../HttpServer.h"
#include "../hud/HudTest.h"
#include "FrontEndScreen.h"

#include <set>

class FrontEndTest : public HudTest {
protected:
    explicit FrontEndTest(const std::string& scoreServer = "") : HudTest(960, 640, scoreServer) {}

    // Ticks the screen as the hub does.
    void pass(FrontEndScreen& screen, float seconds) {
        for (float t = 0; t < seconds; t += tickSeconds) {
            run.play(tickSeconds);
            screen.tick(tickSeconds);
        }
    }
    void press(FrontEndScreen& screen, std::initializer_list<int> keys, float pause = 0.2f) {
        for (const int key : keys) {
            screen.keyDown(key);
            screen.keyUp(key);
            pass(screen, pause);
        }
    }

    // Every text that can be seen below a node, read back from its glyphs.
    static std::set<std::string> textsIn(const Node& node) {
        std::set<std::string> texts;
        collect(node, texts);
        return texts;
    }

private:
    static void collect(const Node& node, std::set<std::string>& texts) {
        if (!node.visible())
            return;
        if (auto* text = dynamic_cast<const CvString*>(&node))
            texts.insert(text->shownText());
        for (auto& child : node.children())
            collect(*child, texts);
    }
};
