/*
 * Effects are added by hand, game time is played in ticks of 0.05 s, and the sprites that are then
 * visible in the main batch are checked. An added effect stays unseen until a tick hands the clock
 * to checkEffects, so each test has to play before it looks.
 */
#include "CoreTest.h"

#include "TileMap.h"

#include <algorithm>

namespace {

class EffectsControlTest : public CoreTest {
protected:
    std::vector<Sprite*> shown() const {
        std::vector<Sprite*> sprites;
        for (const std::shared_ptr<Node>& child : game.getMainBatchNode()->children())
            if (child->visible())
                sprites.push_back(static_cast<Sprite*>(child.get()));
        return sprites;
    }
};

TEST_F(EffectsControlTest, SparkShowsItsFramesAndFades) {
    effects.addEffect({100, 200}, effecttypes::ineffectiveHit);
    EXPECT_TRUE(shown().empty());
    std::vector<int> opacities;
    play(0.5f, [&](float) {
        for (Sprite* sprite : shown()) {
            opacities.push_back(sprite->opacity());
            EXPECT_NEAR(sprite->worldPosition().x, 100, 0.01);
            EXPECT_NEAR(sprite->worldPosition().y, 200, 0.01);
        }
    });
    // One entry per tick: the opacity falls by a sixth of 255 each time, cut to whole numbers, and
    // after 85 the sprite is hidden rather than faded to 0.
    EXPECT_EQ(opacities, (std::vector{212, 170, 127, 85}));
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::hitineffective));
}

TEST_F(EffectsControlTest, DelayAnchorAndMovement) {
    effects.addEffect({100, 200}, {}, effecttypes::label500, 0.5f, effectdepth::inFrontOfShip,
                      effectanchor::bottomLeft);
    // The clock stands at 0.4 here, short of the delay of 0.5; the next three ticks bring it to
    // 0.55.
    play(0.4f);
    EXPECT_TRUE(shown().empty());
    play(0.15f);
    ASSERT_EQ(shown().size(), 1u);
    Sprite* label = shown()[0];
    EXPECT_GT(label->z(), 100);
    EXPECT_EQ(label->anchor(), (Vec2{0, 0}));
    play(0.95f);
    EXPECT_NEAR(label->worldPosition().x, 85, 1);
    EXPECT_NEAR(label->worldPosition().y, 260, 4);
    play(0.15f);
    EXPECT_TRUE(shown().empty());
}

TEST_F(EffectsControlTest, SurplusIsLeftOutForEachDepthAlone) {
    // One more than a depth holds: 100 of these are shown, and the one in front makes 101.
    for (int i = 0; i < 101; ++i)
        effects.addEffect({}, {2, 0}, effecttypes::indicatorBoost);
    effects.addEffect({}, {2, 0}, effecttypes::indicatorBoost, 0, effectdepth::inFrontOfShip);
    play(0.1f);
    EXPECT_EQ(shown().size(), 101u);
    play(2);
    EXPECT_TRUE(shown().empty());
    effects.addEffect({}, {2, 0}, effecttypes::indicatorBoost);
    play(0.05f);
    EXPECT_EQ(shown().size(), 1u);
    effects.reset();
    EXPECT_TRUE(shown().empty());
}

// The mini-game's clock ends and the stage's begins at 0 while effects run and wait.
TEST_F(EffectsControlTest, ClockThatStartsAnewFreezesNothing) {
    clock = 60;
    play(0.05f);
    effects.addEffect({}, effecttypes::explosion);
    effects.addEffect({}, {}, effecttypes::bigExplosion, 0.3f);
    play(0.1f);
    EXPECT_EQ(shown().size(), 1u);
    // The second explosion was due at about 60.35. Measured against the new clock it would wait a
    // minute.
    clock = 0;
    play(0.45f);
    EXPECT_EQ(shown().size(), 1u) << "the second one has started, the first one has ended";
    play(0.5f);
    EXPECT_TRUE(shown().empty());
}

TEST_F(EffectsControlTest, FullScreenExplosionShowsItsLayersInOrder) {
    layer->addChild(effects.getTileMap());
    // Layers may be visible together, so the last visible letter counts as the front one. An empty
    // string means that none is visible.
    const auto frontLayer = [&] {
        std::string front;
        for (const char letter : std::string("ABCDEF"))
            if (effects.getTileMap()->layer(std::string("FullScreenExplosion_") + letter)->visible())
                front = letter;
        return front;
    };
    effects.playFullScreenEffect(fullscreeneffecttypes::explosion);
    std::string seen;
    play(2, [&](float) {
        if (const std::string front = frontLayer(); !front.empty() && !seen.ends_with(front))
            seen += front;
    });
    EXPECT_EQ(seen, "ABCDEF");
    EXPECT_EQ(frontLayer(), "");
}

}
