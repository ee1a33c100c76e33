#include "Session.h"

#include "Engine.h"
#include "Sprite.h"
#include "sheet_main.h"

// Until the game itself moves in: its name and its ship.
Session::Session(HostApp&, const Settings&) {
    Engine& engine = Engine::get();
    engine.files().setSearchPaths({"img"});
    const Size visible = engine.visibleSize();
    const auto scene = std::make_shared<SpriteBatch>("main.png");
    scene->texture()->setNearest(true);
    scene->addSprite(sheets::main::titleLogo)->setPosition(visible.width / 2, 200);
    const auto ship = scene->addSprite(sheets::main::playerShip[0]);
    ship->setPosition(visible.width / 2, 100);
    ship->run(action::repeatForever(action::sequence(
        {action::easeSineInOut(action::moveBy(1, {0, 20})), action::easeSineInOut(action::moveBy(1, {0, -20}))})));
    engine.runScene(scene);
}

Session::~Session() = default;
void Session::enteredBackground() {}
void Session::willEnterForeground() {}
