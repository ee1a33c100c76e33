#include "FireC1_LavaOcean.h"

#include "ByDifficulty.h"
#include "Enemy_FireBird.h"
#include "Enemy_FireShip.h"
#include "Enemy_HeatSource.h"
#include "Enemy_RotatingShield.h"
#include "Engine.h"
#include "Fire_CommonBackground.h"
#include "sheet_fire_c1.h"

namespace {

// BEGINNER never comes here.
constexpr ByDifficulty<float> secondsToDome = {0, 53, 64, 64};
constexpr ByDifficulty<int> heatSources = {0, 0, 2, 2};
constexpr float heatRadius = 100;
constexpr int ships = 4, birds = 2, rocks = 3, shieldPieces = 6, rockFragments = 3;

enum Name { carrier, ship1, ship2, ship3, ship4, bird1, bird2, heat1, heat2, shield, rock1, rock2, rock3 };

constexpr auto& erupt = Enemy_FragmentingRock::erupt;

void quickShots(Enemy& ship) {
    static_cast<Enemy_FireShip&>(ship).resetShots(0.5f, 0.75f);
}

// clang-format off
constexpr Wave easy[] = {
    {4, ship1, 0, {510, -140}, {curve(-400, 40).bulge(30).turn(), curve(500, 40).bulge(-30)}},
    {5, ship2, 0, {510, -150}, {curve(-400, 40).bulge(30).turn(), curve(500, 40).bulge(-30)}},
    {4, ship3, 0, {510, -220}, {curve(-400, -40).bulge(30).turn(), curve(500, -40).bulge(-30)}},
    {5, ship4, 0, {510, -210}, {curve(-400, -40).bulge(30).turn(), curve(500, -40).bulge(-30)}},
    {7.5f, bird1, 0, {-50, -130}, {curve(200, 0).bulge(30), curve(200, 0).bulge(-30), curve(200, 0).bulge(30)}},
    {7.5f, bird2, 0, {-50, -230}, {curve(200, 0).bulge(-30), curve(200, 0).bulge(30), curve(200, 0).bulge(-30)}},
    {10.5f, ship1, 1, {250, 0}, {curve(0, -360).bulge(-100).pace(1.2f, 1.2f).fire()}},
    {13.5f, ship2, 1, {300, 0}, {curve(0, -360).bulge(-150).pace(1.2f, 1.2f).fire()}},
    {15.5f, shield, 0, {580, -180}, {move(-680, 0).pace(1.5f, 1)}},
    {17.5f, ship3, 1, {510, -40}, {curve(-550, -100).bulge(50).pace(1.2f, 1.2f).fire()}},
    {17.5f, ship4, 1, {510, -320}, {curve(-550, 100).bulge(50).pace(1.2f, 1.2f).fire()}},
    {22.5f, ship1, 2, {300, 0}, {curve(100, -360).bulge(30).pace(1.5f, 1.5f)}},
    {23.5f, ship2, 2, {300, 0}, {curve(100, -360).bulge(30).pace(1.5f, 1.5f)}},
    {24.5f, ship3, 2, {300, 0}, {curve(100, -360).bulge(30).pace(1.5f, 1.5f)}},
    {25.5f, ship4, 2, {300, 0}, {curve(100, -360).bulge(30).pace(1.5f, 1.5f)}},
    {28.5f, rock1, 0, {200, -350}, {erupt(90, 60, 320, 100)}},
    {31, rock2, 0, {400, -350}, {erupt(90, 135, 300, 80)}},
    {33.5f, rock3, 0, {220, -350}, {erupt(90, 100, 250, 100)}},
    {36, rock1, 1, {100, -350}, {erupt(90, 45, 320, 80)}},
    {38.5f, rock2, 1, {350, -350}, {erupt(90, 120, 300, 100)}},
    {41, rock3, 1, {250, -350}, {erupt(90, 90, 250, 80)}},
    {45.5f, carrier, 0, {500, -140}, {move(-520, 0)}},
    {48.5f, bird1, 1, {520, -240}, {curve(-600, 50).bulge(-30).pace(0.6f, 0.6f)}},
    {50.5f, bird2, 1, {520, -240}, {curve(-600, 50).bulge(-30).pace(0.6f, 0.6f)}},
};

constexpr Wave normal[] = {
    {4, ship1, 0, {510, -120}, {curve(-400, 30).bulge(30).fire(), move(10, 0).fire(), curve(500, 30).bulge(-30)}},
    {5.5f, ship2, 0, {-30, -140}, {curve(400, 10).bulge(30), move(-10, 0).fire(),
         curve(-350, 120).bulge(-30).fire()}},
    {4, ship3, 0, {510, -240}, {curve(-400, -30).bulge(30).fire(), move(10, 0).fire(), curve(500, -30).bulge(-30)}},
    {5.5f, ship4, 0, {-30, -220}, {curve(400, -10).bulge(30), move(-10, 0).fire(),
         curve(-350, -120).bulge(-30).fire()}},
    {10, bird1, 0, {-40, -80}, {curve(430, -100).bulge(30), curve(130, -100).bulge(-30)}},
    {10, bird2, 0, {520, -280}, {curve(-430, 100).bulge(30).pace(1, 0.5f),
         curve(-130, 100).bulge(-30).pace(1, 0.5f)}},
    {14, shield, 0, {250, -380}, {move(150, 200).pace(1.5f, 1), pause(1).fire(), move(-490, 0).pace(0.8f, 1).fire()}},
    {21, heat1, 0, {600, -180}, {curve(-100, 40).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f)}},
    {26, heat2, 0, {600, -180}, {curve(-100, 40).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f),
         curve(-100, 80).bulge(30).pace(1, 1.5f), curve(-100, -80).bulge(30).pace(1, 1.5f)}},
    {27, ship1, 1, {400, 0}, {move(-250, -360)}},
    {28.5f, ship2, 1, {300, 0}, {move(-250, -360).fire()}, quickShots},
    {31, ship3, 1, {450, 0}, {move(-250, -360)}},
    {32.5f, ship4, 1, {400, 0}, {move(-250, -360).fire()}, quickShots},
    {34, rock1, 0, {100, -350}, {erupt(90, 45, 320, 80)}},
    {36, rock2, 0, {350, -350}, {erupt(90, 120, 300, 100)}},
    {38, rock3, 0, {250, -350}, {erupt(90, 90, 250, 80)}},
    {40, rock1, 1, {200, -350}, {erupt(90, 60, 320, 100)}},
    {42, rock2, 1, {400, -350}, {erupt(90, 135, 300, 80)}},
    {44, rock3, 1, {220, -350}, {erupt(180, 80, 250, 100)}},
    {46, carrier, 0, {500, -70}, {move(-520, 0)}},
    {49, bird1, 1, {-40, -115}, {move(530, 0)}},
    {51, bird2, 1, {-40, -245}, {move(530, 0)}},
    {50.5f, ship1, 2, {510, -180}, {move(-250, 0), move(-100, 80).fire(), move(-200, 0)}, quickShots},
    {52, ship2, 2, {510, -180}, {move(-200, 0), move(-100, 80).fire(), move(-250, 0)}, quickShots},
    {53.5f, ship3, 2, {510, -180}, {move(-200, 0), move(-100, -80).fire(), move(-250, 0)}, quickShots},
    {55, ship4, 2, {510, -180}, {move(-100, 0), move(-100, -80).fire(), move(-350, 0)}, quickShots},
    {56.5f, rock1, 2, {400, -350}, {erupt(180, 90, 250, 40)}},
    {58.5f, rock2, 2, {240, -350}, {erupt(180, 90, 200, 40)}},
    {60.5f, rock3, 2, {80, -350}, {erupt(180, 90, 150, 40)}},
};

constexpr Wave hard[] = {
    {4, shield, 0, {579, -180}, {move(-180, 0), move(-490, 0).fire()}},
    {11, bird1, 0, {330, -350}, {curve(-60, 230).bulge(20).pace(0.8f, 0.5f),
         curve(-60, -170).bulge(20).pace(0.8f, 0.5f), curve(-60, 170).bulge(20).pace(0.8f, 0.5f),
         curve(-60, -170).bulge(20).pace(0.8f, 0.5f), curve(-60, 270).bulge(20).pace(0.8f, 0.5f)}},
    {14.6f, bird2, 0, {150, -10}, {curve(60, -230).bulge(20).pace(0.8f, 0.5f),
         curve(60, 170).bulge(20).pace(0.8f, 0.5f), curve(60, -170).bulge(20).pace(0.8f, 0.5f),
         curve(60, 170).bulge(20).pace(0.8f, 0.5f), curve(60, -270).bulge(20).pace(0.8f, 0.5f)}},
    {18.5f, ship1, 0, {-50, -160}, {curve(420, 10).bulge(30), move(-10, 0).fire(),
         curve(-440, 120).bulge(-30).fire()}},
    {20.5f, ship2, 0, {-50, -200}, {curve(420, -10).bulge(30), move(-10, 0).fire(),
         curve(-440, -120).bulge(-30).fire()}},
    {22, ship3, 0, {530, -120}, {curve(-420, -30).bulge(30).fire(), move(10, 0).fire(),
         curve(440, -30).bulge(-30).fire()}},
    {24, ship4, 0, {530, -240}, {curve(-420, 30).bulge(30).fire(), move(10, 0).fire(),
         curve(440, 30).bulge(-30).fire()}},
    {27, rock1, 0, {100, -350}, {erupt(90, 45, 280, 90)}},
    {29, rock2, 0, {200, -350}, {erupt(90, 100, 320, 100)}},
    {31, rock3, 0, {400, -350}, {erupt(180, 135, 300, 80)}},
    {33, rock1, 1, {350, -350}, {erupt(90, 120, 300, 100)}},
    {35, rock2, 1, {220, -350}, {erupt(180, 80, 250, 100)}},
    {37, rock3, 1, {120, -350}, {erupt(90, 70, 250, 80)}},
    {41, carrier, 0, {500, -70}, {move(-520, 0)}},
    {44, heat1, 0, {600, -180}, {curve(-100, 40).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f)}},
    {49, heat2, 0, {600, -180}, {curve(-100, 40).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f), curve(-100, 80).bulge(30).pace(1.2f, 1.5f),
         curve(-100, -80).bulge(30).pace(1.2f, 1.5f)}},
    {45, ship1, 1, {350, -350}, {move(-100, 280).fire(), move(-270, 0).pace(0.5f, 1).fire()}, quickShots},
    {46.5f, ship2, 1, {510, -90}, {move(-320, 0).pace(0.5f, 1), move(-100, -200).pace(1.5f, 1.5f).fire(),
         move(-130, 0).pace(0.5f, 1)}, quickShots},
    {49, ship3, 1, {510, -90}, {move(-120, 0).pace(0.5f, 1), move(-100, -200).pace(1.5f, 1.5f).fire(),
         move(-330, 0).pace(0.5f, 1)}, quickShots},
    {53, ship4, 1, {510, -270}, {move(-390, 0).pace(0.5f, 1), move(-100, 200).pace(1.5f, 1.5f).fire(),
         move(-60, 0).pace(0.5f, 1)}, quickShots},
    {56, bird1, 1, {200, -350}, {move(100, 0).pace(0, 1), curve(0, 340).bulge(40)}},
    {59, bird2, 1, {200, -10}, {move(150, 0).pace(0, 1), curve(0, -340).bulge(40)}},
};

// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr Color dusk{200, 200, 200};
constexpr float skyHeight = 120, clearingSeconds = 6.5f;

constexpr float warningSeconds = 1.5f;

constexpr Vec2 domeStart{480, -40};
constexpr float bodyStaysSeconds = 0.12f; // until the scene inside has taken its place

// The glass flies at the viewer and blinks away.
constexpr GlassPane frontGlass{7, 7, {37.6f, -14.4f}, {97.6f, -53.8f}};
constexpr float shardSeconds = 1.5f, blinkSeconds = 0.3f, blink = 0.05f;

Action shardFlight(float size) {
    using namespace action;
    const Action blinking = repeat(sequence({hide(), delay(blink), show(), delay(blink)}), 3);
    return together({scaleTo(shardSeconds, 1.2f * size),
                     sequence({delay(shardSeconds - blinkSeconds), together({fadeOut(blinkSeconds), blinking})})});
}

}

FireC1_LavaOcean::FireC1_LavaOcean(Fire_CommonBackground& background) : background(background) {
    sea = std::make_shared<LavaSea>();
    sea->setPosition(0, Engine::get().visibleSize().height);
    addChild(sea, 0);
    hazards = addBatch("fire_c1.png", 1);
    enemies = addBatch("firecommon.png", 2);
    shardBatch = std::make_shared<SpriteBatch>("fire_c1.png");
    shards = std::make_unique<GlassShards>(shardBatch->addSprite({}));
    shards->add(frontGlass, sheets::fire_c1::domeShard, shardFlight);
    temperature = 0.3f;
}

void FireC1_LavaOcean::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_FireShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_FireBird>(birds, bird1, *enemies);
    enlistSeveral<Enemy_FragmentingRock>(rocks, rock1, *hazards, rockFragments);
    enlist<Enemy_RotatingShield>(shield, *enemies, shieldPieces);
    enlistSeveral<Enemy_HeatSource>(heatSources.now(), heat1, *enemies, heatRadius);
    dome = &make<FrontDome>(*hazards);
    dome->setPosition(domeStart);
}

void FireC1_LavaOcean::enter() {
    StageSection::enter();
    foreground->setVisible(false);
}

void FireC1_LavaOcean::prepareBackground() {
    sea->begin();
    background.setSkyColor(dusk);
    background.setPlanetColor(dusk);
    background.showSky();
    background.showPlanet();
    background.setPlanetDistortion(true);
    background.setMoonColor(FireMoon::wastelandA, dusk);
    background.showMoon(FireMoon::wastelandA, {400, -60}, false, 20);
    background.setBackHeight(skyHeight);
}

void FireC1_LavaOcean::updateSection(float dt) {
    switch (phase) {
    case setUp:
        prepareBackground();
        phase = overTheSea;
        break;
    case overTheSea:
        sea->sendRafts();
        if (phaseTime > secondsToDome.now() - warningSeconds) {
            BreakableGlass::tellToShoot();
            phase = domeInSight;
        }
        break;
    case domeInSight:
        sea->sendRafts();
        if (phaseTime > warningSeconds) {
            dome->spawn();
            phase = domePassing;
        }
        break;
    case domePassing:
        if (dome->getDomeState() == BreakableGlass::State::broken && !burst)
            burstDome();
        if (dome->getState() == entitystates::idle) {
            exit();
            phase = domePassed;
        }
        break;
    case domePassed:
        if (phaseTime > bodyStaysSeconds) {
            dome->hideBody();
            phase = behindTheDome;
        }
        break;
    case behindTheDome:
        if (clearing)
            clearSky(dt);
        break;
    }
    shards->tick(dt);
}

// The shards go on with the dome.
void FireC1_LavaOcean::burstDome() {
    burst = true;
    Sprite& cloud = shards->getHolder();
    cloud.setPosition(dome->position().x + dome->entSize().width / 2, 0);
    constexpr float seconds = shardSeconds + GlassShards::lastStart;
    cloud.run(
        action::sequence({action::moveBy(seconds, {-100 / dome->getSpeed() * seconds, 0}), action::call(*this, [this] {
                              foreground->setVisible(false);
                              shardBatch->removeFromParent();
                          })}));
    addToForeground(shardBatch);
    foreground->setVisible(true);
    shards->burst(0.8f);
}

void FireC1_LavaOcean::cloudsFadeOut() {
    clearing = true;
    sea->sinkCoast(clearingSeconds);
}

void FireC1_LavaOcean::clearSky(float dt) {
    clearingTime = std::min(clearingTime + dt, clearingSeconds);
    const float share = clearingTime / clearingSeconds;
    const auto light = std::uint8_t(dusk.red + (255 - dusk.red) * share);
    background.setSkyColor({light, light, light});
    background.setPlanetColor({light, light, light});
}

void FireC1_LavaOcean::sinkAway(float seconds) {
    setSeaVisibleLines(LavaSea::numberOfLines);
    run(action::sequence({action::moveBy(seconds, {0, -280}), action::call(*this, [this] { deactivate(); })}));
}
