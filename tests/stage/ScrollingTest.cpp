// Endless scenery: no seam, no drift, and what is frozen covers the screen exactly.

#include "../hud/HudTest.h"
#include "ComboScrollingStripe.h"
#include "ScrollingMonolith.h"
#include "ScrollingTilemap.h"

#include <algorithm>
#include <vector>

namespace {

class ScrollingTest : public HudTest {
protected:
    // The batch sits at the upper edge of the screen, which is 320 high, so scenery at y 0 in it
    // begins there.
    ScrollingTest() {
        batch->setPosition(0, 320);
        layer->addChild(batch);
    }

    // What a row of sprites covers of the screen's width: pieces as [left, right], sorted.
    static std::vector<std::pair<float, float>> covered(const std::vector<Sprite*>& sprites) {
        // Both edges go through toWorld, so position and scale of the sprite and its parents are
        // included. Hidden sprites and those cut to no width cover nothing and are left out.
        std::vector<std::pair<float, float>> pieces;
        for (const Sprite* sprite : sprites)
            if (sprite->visible() && sprite->contentSize().width > 0)
                pieces.emplace_back(sprite->toWorld({0, 0}).x, sprite->toWorld({sprite->contentSize().width, 0}).x);
        // Sorts by the left edge, which expectNoGap relies on when it compares neighbours.
        std::ranges::sort(pieces);
        return pieces;
    }
    // The parent sprite itself is a piece of the row, followed by its children. The cast is
    // unchecked: all children must be sprites.
    static std::vector<Sprite*> family(Sprite& parent) {
        std::vector<Sprite*> all{&parent};
        for (auto& child : parent.children())
            all.push_back(static_cast<Sprite*>(child.get()));
        return all;
    }
    // Expects sorted pieces. They may reach beyond both ends of the range, but each must begin
    // where the one before ends: an overlap fails just as a gap does.
    static void expectNoGap(const std::vector<std::pair<float, float>>& pieces, float from, float to) {
        ASSERT_FALSE(pieces.empty());
        EXPECT_LE(pieces.front().first, from + 0.01f);
        EXPECT_GE(pieces.back().second, to - 0.01f);
        for (std::size_t i = 1; i < pieces.size(); i++)
            EXPECT_NEAR(pieces[i].first, pieces[i - 1].second, 0.05f);
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("main.png");
};

TEST_F(ScrollingTest, StripesCoverTheScreenAtAnyTimeAndKeepTheirPace) {
    struct Case {
        float start, duration;
        ScrollDirection direction;
        float afterOneSecond; // 960 px wide, 480 px a screen
    };
    // A screen of 480 px in 5 s is 96 px per second, so the first case gets from 0 to -96. A
    // negative duration turns the direction round: in the third case -4 s to the left is 120 px
    // per second to the right, from -400 to -280.
    for (const Case& test :
         {Case{0, 5, ScrollDirection::left, -96}, Case{-120, 2, ScrollDirection::left, -360},
          Case{-400, -4, ScrollDirection::left, -280}, Case{-500, 4, ScrollDirection::right, -380}}) {
        auto stripe = ScrollingStripe::create(*batch, {0, 0, 480, 40});
        stripe->setScaleX(2);
        stripe->setPosition(test.start, 0);
        stripe->addInParent(*batch, 0);
        stripe->scroll(test.duration, test.direction);
        run.play(1);
        EXPECT_NEAR(stripe->position().x, test.afterOneSecond, 0.1f);
        // 30 steps of 0.37 s are 11.1 s. Even the slowest case, at 96 px per second, moves about
        // 1066 px in that time, more than the 960 px of one picture, so the seam crosses the
        // screen.
        for (int i = 0; i < 30; i++) {
            run.play(0.37);
            expectNoGap(covered(family(*stripe)), 0, 480);
        }
        stripe->removeFromParent();
    }
}

TEST_F(ScrollingTest, AFrozenStripeIsCutToTheScreen) {
    // The picture is 480 px wide when doubled; at -479 only its last pixel column is still on the
    // screen.
    for (const float x : {0.0f, -100.0f, -300.0f, -479.0f}) {
        auto stripe = ScrollingStripe::create(*batch, {2, 2, 240, 140});
        stripe->setScaleX(2);
        stripe->setPosition(x, 0);
        stripe->addInParent(*batch, 0);
        stripe->scroll(2, ScrollDirection::left);
        stripe->cutToScreen();
        run.play(0.3);
        const auto pieces = covered(family(*stripe));
        expectNoGap(pieces, 0, 480);
        // expectNoGap lets the row reach beyond the right edge; a frozen one has to end there.
        EXPECT_NEAR(pieces.back().second, 480, 0.05f);
        // The texture is drawn at double size, so half of the hidden width is cut off: at x -100
        // the rectangle begins at 2 + 50 = 52.
        EXPECT_NEAR(stripe->textureRect().x, 2 - x / 2, 0.01f); // the picture did not jump
    }
}

TEST_F(ScrollingTest, TwoPicturesInTurnScrollAndFreezeWithoutAGap) {
    // Freezes after 4.1, 5.4, 6.7 and 8 s of scrolling, so that the cut meets the two pictures at
    // different places.
    for (const float seconds : {0.0f, 1.3f, 2.6f, 3.9f}) {
        auto stripe = ComboScrollingStripe::create(*batch, {0, 0, 300, 40}, {0, 50, 260, 40});
        stripe->addInParent(*batch, 0);
        stripe->scroll(2, ScrollDirection::left);
        for (int i = 0; i < 10; i++) {
            run.play(0.41);
            expectNoGap(covered(family(*stripe)), 0, 480);
        }
        run.play(seconds);
        stripe->cutToScreen();
        run.play(0.3);
        const auto pieces = covered(family(*stripe));
        expectNoGap(pieces, 0, 480);
        EXPECT_NEAR(pieces.back().second, 480, 1.01f);
    }
}

TEST_F(ScrollingTest, AMonolithSlidesBothWaysAndFreezesOverThePlayArea) {
    ScrollingMonolith rock(batch, {0, 0, 480, 280}, 0);
    rock.scroll(1.5f, 2, ScrollDirection::left, ScrollDirection::up);
    // Collected anew at each call, since the children of the batch are what scrolling and cutting
    // work on.
    const auto pieces = [&] {
        std::vector<Sprite*> all;
        for (auto& child : batch->children())
            all.push_back(static_cast<Sprite*>(child.get()));
        return all;
    };
    for (int i = 0; i < 20; i++) {
        run.play(0.23);
        const auto all = pieces();
        // The first two children have to span the width between them.
        expectNoGap(covered({all[0], all[1]}), 0, 480);
    }
    rock.cutToScreen();
    run.play(0.3);
    float area = 0;
    // Together the pieces must have exactly the area of the play field, 480 x 280 = 134400; a hole
    // would give less, a piece left uncut more.
    for (const Sprite* piece : pieces())
        area += piece->contentSize().width * piece->contentSize().height;
    EXPECT_NEAR(area, 480 * 280, 1);
    EXPECT_EQ(rock.getSheetPosition(), (Vec2{0, 320}));
}

TEST_F(ScrollingTest, ATileGridMovesByOneTileAndIsTrimmedToThePlayArea) {
    auto grid = ScrollingTilemap::create(*batch, 2, 25, 25);
    grid->addAnimationFrame({0, 0, 25, 25});
    grid->addAnimationFrame({30, 0, 25, 25});
    grid->setAnimationFrametime(0.2f);
    grid->addInParent(*batch, 0);
    // The numbers fit tiles of 50 px, 25 doubled: 480 px need 10 columns and 280 px need 6 rows,
    // with one more of each to fill in while the grid moves.
    EXPECT_EQ(grid->getNumColumns(), 11);
    EXPECT_EQ(grid->getNumRows(), 7);
    grid->scroll(-6, 6);
    // Long enough for a small error in each wrap to add up and show at the edges below.
    run.play(100.1);
    grid->cutToScreen();
    run.play(0.3);
    // 0.3 s is more than one frame time of 0.2 s and less than two, so the second picture shows,
    // the one at x 30.
    grid->tick(0.3f);
    EXPECT_EQ(grid->getTile(3, 3).textureRect().x, 30);

    // Takes x and y as fractions of the tile, counted from its lower left corner: 0, 1 is the
    // upper left corner and 1, 0 the lower right one.
    const auto edge = [&](const Sprite& tile, float x, float y) {
        return tile.toWorld({x * tile.contentSize().width, y * tile.contentSize().height});
    };
    // The outer corners of the first and last tile must lie on those of the play field, which
    // reaches from 320 down to 40.
    EXPECT_NEAR(edge(grid->getTile(0, 0), 0, 1).x, 0, 1);
    EXPECT_NEAR(edge(grid->getTile(0, 0), 0, 1).y, 320, 1);
    EXPECT_NEAR(edge(grid->getTile(10, 6), 1, 0).x, 480, 1);
    EXPECT_NEAR(edge(grid->getTile(10, 6), 1, 0).y, 40, 1);
}

}
