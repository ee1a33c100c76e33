#pragma once

// The core of the game with HUD and ship, for what stands on them.

#include "../core/CoreTest.h"
#include "PlayerShip.h"
#include "UI.h"

class HudTest : public CoreTest {
protected:
    explicit HudTest(int width = 960, int height = 640, const std::string& scoreServer = "")
        : CoreTest(width, height, scoreServer) {
        ui->setScaleX(1 / game.scaleXFactor());
        layer->addChild(ui, 6);
    }

    std::shared_ptr<UI> ui = std::make_shared<UI>();
    PlayerShip ship{*game.getMainBatchNode()};
};
