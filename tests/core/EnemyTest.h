#pragma once

#include "CoreTest.h"
#include "Enemy_Basic.h"

#include <algorithm>
#include <initializer_list>
#include <iterator>
#include <memory>
#include <vector>

// An enemy of any kind in a batch that lies where stages put theirs: its origin is the play field's top left corner.
class EnemyTest : public CoreTest {
protected:
    using CoreTest::CoreTest;

    // Somebody to aim at.
    struct Ship : BasicEntity {
        explicit Ship(SpriteBatch& batch) { sprite = batch.addSprite({}); }
    };

    void SetUp() override {
        batch = std::make_shared<SpriteBatch>("main.png");
        batch->setPosition(0, 280);
        layer->addChild(batch);
        game.setCurrentStage(_typeStage::fire);
        ship = std::make_unique<Ship>(*batch);
    }

    // What a section does with an enemy that is ready: place it, give it its legs, and spawn it at once.
    void send(Enemy_Basic& enemy, Vec2 start, std::initializer_list<Leg> legs) {
        if (enemy.getNumTimesDead() > 0)
            enemy.resetEntity();
        enemy.setStartPosition(start);
        for (const Leg& leg : legs)
            enemy.insertLeg(leg);
        enemy.spawn();
    }

    // One that needs a single leg, or none, and aims at the ship.
    void send(Enemy& enemy, Vec2 start, const Leg& leg) {
        enemy.resetEntity();
        enemy.setEntTarget(ship.get());
        enemy.setStartPosition(start);
        enemy.insertLeg(leg);
        enemy.spawn();
    }

    // Ticks an enemy as sections do, until it is idle or the time is over.
    float live(Enemy& enemy, float seconds = 60) {
        float time = 0;
        for (; time < seconds - 0.01f && enemy.getState() != entitystates::idle; time += tickSeconds)
            play(tickSeconds, [&](float dt) { enemy.tick(dt); });
        return time;
    }

    std::vector<ImpactAreaEntry> all(collidableareatypes type) const {
        std::vector<ImpactAreaEntry> found;
        std::ranges::copy_if(collisions.impactAreas(), std::back_inserter(found),
                             [&](const ImpactAreaEntry& entry) { return entry.type == type; });
        return found;
    }
    int areas(collidableareatypes type) const {
        return static_cast<int>(std::ranges::count(collisions.impactAreas(), type, &ImpactAreaEntry::type));
    }

    static void expectNear(Vec2 one, Vec2 other, float tolerance = 0.1f) {
        EXPECT_NEAR(one.x, other.x, tolerance);
        EXPECT_NEAR(one.y, other.y, tolerance);
    }

    std::shared_ptr<SpriteBatch> batch;
    std::unique_ptr<Ship> ship;
};
