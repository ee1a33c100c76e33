// What lives under the ice, and what shoots out of it.

#include "../../core/EnemyTest.h"
#include "Enemy_ElectricEel.h"
#include "Enemy_Fishes.h"
#include "Enemy_IceSpike.h"
#include "Enemy_IceTorrent.h"
#include "Enemy_Seahorse.h"

namespace {

using enum collidableareatypes;

class IceCreaturesTest : public EnemyTest {
protected:
    // What all areas of a kind cover: left, bottom, and to the right and up from there.
    Rect covered(collidableareatypes type) const {
        Vec2 low{1000, 1000}, high{-1000, -1000};
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                for (const Vec2 end :
                     {entry.rect.origin(), entry.rect.origin() + Vec2{entry.rect.width, entry.rect.height}}) {
                    low = {std::min(low.x, end.x), std::min(low.y, end.y)};
                    high = {std::max(high.x, end.x), std::max(high.y, end.y)};
                }
        return {low.x, low.y, high.x - low.x, high.y - low.y};
    }

    void sendStraight(Enemy& enemy, Vec2 start, const Leg& leg) {
        if (enemy.getNumTimesDead() > 0)
            enemy.resetEntity();
        enemy.setStartPosition(start);
        enemy.insertLeg(leg);
        enemy.spawn();
    }
};

TEST_F(IceCreaturesTest, ASeahorseFiresFromTheEndOfItsTube) {
    Enemy_Seahorse seahorse(*batch, 0);
    for (const float x : {100.0f, 400.0f}) {
        const float ahead = x < 240 ? 1 : -1;
        const auto reaches = [&] {
            const Rect body = covered(enemy);
            return ahead > 0 ? body.x + body.width - x : x - body.x;
        };
        send(seahorse, {x, -140}, {Enemy_Seahorse::reach(150), pause(0.2f), Enemy_Seahorse::attack, pause(3)});
        live(seahorse, 0.2f);
        EXPECT_LT(reaches(), 40);
        live(seahorse, 1.2f);
        EXPECT_GT(reaches(), 130);
        EXPECT_EQ(areas(enemyShot), 0);
        live(seahorse, 0.3f);
        EXPECT_NEAR(reaches(), 12 + 150, 6);
        EXPECT_EQ(areas(enemyShot), 3);
        EXPECT_GT(ahead * (covered(enemyShot).x + covered(enemyShot).width / 2 - x), 150);
        live(seahorse, 1.7f);
        EXPECT_LT(reaches(), 40);
        live(seahorse);
    }
    EXPECT_EQ(seahorse.getNumTimesDead(), 2);
}

TEST_F(IceCreaturesTest, AnEelDischargesAndFades) {
    Enemy_ElectricEel eel(*batch, 0);
    // How far its beams reach, in some ticks in a row: they flicker.
    const auto reach = [&](float seconds) {
        float farthest = 0;
        for (; seconds > 0.01f; seconds -= tickSeconds) {
            live(eel, tickSeconds);
            if (areas(enemyShot) > 0)
                farthest = covered(enemyShot).width / 2;
        }
        return farthest;
    };
    for (const float share : {1.0f, 0.6f}) {
        send(eel, {240, -140},
             {Enemy_ElectricEel::beams(share), pause(0.5f), pause(1).fire(), pause(1), pause(1).fire()});
        EXPECT_EQ(reach(0.5f), 0);
        const float growing = reach(0.3f);
        EXPECT_GT(growing, 20 * share);
        EXPECT_LT(growing, 80 * share);
        EXPECT_NEAR(reach(0.6f), 100 * share, 1);
        EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::iceeeldischarge));
        reach(0.6f);
        EXPECT_EQ(reach(0.3f), 0);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::iceeeldischarge));
        EXPECT_GT(reach(0.8f), 0);
        eel.isHit(10);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::iceeeldischarge));
        EXPECT_EQ(reach(0.4f), 0);
        live(eel);
    }
}

TEST_F(IceCreaturesTest, ASpikeWarnsAndShootsAlongItsLane) {
    batch->setPosition(0, 320); // as in the caves
    Enemy_IceSpike spike(*batch, 0);
    const struct {
        int lane;
        float top, bottom; // in the play field
    } cases[] = {{1, 281, 131}, {2, 326, 176}, {3, 150, 0}, {4, 105, -45}};
    for (const auto& [lane, top, bottom] : cases) {
        sendStraight(spike, {}, Enemy_IceSpike::lane(lane, 1));
        live(spike, 0.95f);
        EXPECT_EQ(areas(enemy), 0);
        live(spike, 0.2f);
        const Rect body = covered(enemy);
        EXPECT_NEAR(body.y, bottom, 1);
        EXPECT_NEAR(body.y + body.height, top, 1);
        EXPECT_NEAR(body.width, 50, 1);
        EXPECT_LT(body.x, 390);
        EXPECT_EQ(spike.isHit(100), hitstyle::ineffective);
        EXPECT_NEAR(live(spike), 1, 0.15f);
    }
    EXPECT_EQ(spike.getNumTimesDead(), 4);
}

TEST_F(IceCreaturesTest, ATorrentSweepsThroughItsPlace) {
    Enemy_IceTorrent torrent(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        sendStraight(torrent, {360, -260}, Enemy_IceTorrent::sweep(90, 300, 180, 3));
        live(torrent, 1);
        EXPECT_EQ(areas(background), 0); // it only looks out
        live(torrent, 0.5f);
        const Rect ice = covered(background);
        EXPECT_NEAR(ice.x + ice.width / 2, 360, 1);
        EXPECT_NEAR(ice.y + ice.height / 2, 20, 25);
        EXPECT_NEAR(ice.width, 180, 1);
        EXPECT_NEAR(ice.height, 300, 1);
        EXPECT_NEAR(live(torrent), 1.6f, 0.1f);
    }
    EXPECT_EQ(torrent.getNumTimesDead(), 2);
}

}
