#pragma once

// A section of a world played on its own, as the stage would play it: in the game's scene, with its foreground.

#include "../hud/HudTest.h"
#include "StageSection.h"

class SectionTest : public HudTest {
protected:
    SectionTest() {
        foreground->setPosition(0, 280); // the top left corner of the play area
        layer->addChild(foreground, 4);
    }

    template <class Section, class... Arguments>
    std::shared_ptr<Section> enter(Arguments&&... arguments) {
        auto section = std::make_shared<Section>(std::forward<Arguments>(arguments)...);
        layer->addChild(section);
        section->setForeground(foreground);
        section->initEnemies();
        section->setPlayerShip(ship);
        section->enter();
        return section;
    }

    // How often its enemies have come and gone.
    static int livesLived(const StageSection& section) {
        int lives = 0;
        for (int i = 0; i < section.getNumEnemies(); i++)
            lives += section.getEnemy(i)->getNumTimesDead();
        return lives;
    }

    std::shared_ptr<Node> foreground = std::make_shared<Node>();
};
