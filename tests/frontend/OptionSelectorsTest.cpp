// What a finger does to the selectors of an options screen.

#include "OptionSelectors.h"
#include "FrontEndTest.h"
#include "sheet_options.h"

namespace {

using namespace sheets::options;

class OptionSelectorsTest : public FrontEndTest {
protected:
    SpriteBatch batch{"options.png"};

    template <class Selector, class... Extras>
    std::shared_ptr<Selector> show(Extras&&... extras) {
        auto selector = std::make_shared<Selector>(batch.texture(), std::forward<Extras>(extras)...);
        selector->setPosition(300, 200);
        layer->addChild(selector);
        return selector;
    }
};

TEST_F(OptionSelectorsTest, HeldArrowsMoveTheValueBetweenItsEnds) {
    using Lie = Options_ArrowsSelector::Lie;
    struct Case {
        Lie lie;
        float scale;
        Vec2 less, more; // from the middle
    };
    for (const Case& test :
         {Case{Lie::horizontal, 1, {-140, 20}, {140, -20}}, Case{Lie::vertical, 1, {20, -140}, {-20, 140}},
          Case{Lie::horizontal, 2, {-280, 40}, {280, -40}}}) {
        auto selector = show<Options_ArrowsSelector>(0.5f, test.lie, "MUSIC");
        selector->setScale(test.scale);
        const Vec2 middle = selector->position();
        EXPECT_FALSE(selector->touch(middle + test.more)) << "still disabled";
        selector->setEnabled(true);
        EXPECT_FALSE(selector->touch(middle));

        EXPECT_TRUE(selector->touch(middle + test.more));
        selector->tick(0.3f);
        EXPECT_FLOAT_EQ(selector->getValue(), 0.5f + 0.2f / test.scale);
        selector->tick(9);
        EXPECT_EQ(selector->getValue(), 1);
        selector->untouch();
        EXPECT_TRUE(selector->touch(middle + test.less));
        selector->tick(9);
        selector->setEnabled(false);
        selector->tick(9);
        EXPECT_EQ(selector->getValue(), 0);
    }
}

TEST_F(OptionSelectorsTest, ATouchedItemIsSelected) {
    const Options_GroupSelector::Item items[] = {
        {buttonBackP1, buttonConfirmP1}, {buttonBackP2, buttonConfirmP2}, {buttonBackP3, buttonConfirmP3}};
    const Rect labels[] = {difficultyEasy, difficultyNormal, difficultyHard};
    const auto selector = show<Options_ButtonGroupSelector>(items, labels, 2);
    const Vec2 middle = selector->position();
    const Size size = items[0].normal.size();

    selector->touch(middle - Vec2{size.width, 0});
    EXPECT_EQ(selector->getSelected(), 2) << "still disabled";
    selector->setEnabled(true);
    struct Case {
        Vec2 away;
        int selected;
    };
    for (const Case& test : {Case{{-size.width, 0}, 1}, Case{{size.width, size.height / 2 + 7}, 3},
                             Case{{0, size.height / 2 + 9}, 3}, Case{{1.5f * size.width, 0}, 3}, // the very edge
                             Case{{-1.6f * size.width, 0}, 3}}) {
        selector->touch(middle + test.away);
        EXPECT_EQ(selector->getSelected(), test.selected);
    }

    std::vector<Rect> shown;
    for (auto& child : selector->children())
        if (child->visible())
            shown.push_back(static_cast<Sprite&>(*child).textureRect());
    EXPECT_EQ(shown, (std::vector{items[0].normal, items[1].normal, items[2].selected, labels[2]}));
}

TEST_F(OptionSelectorsTest, ACaptionStandsAboveTheRow) {
    const Options_GroupSelector::Item items[] = {{buttonBackP1, buttonConfirmP1}};
    EXPECT_TRUE(textsIn(*show<Options_CaptionedGroupSelector>(items, 1, "SOUND")).contains("SOUND"));
}

}
