#include "OptionSelectors.h"

#include "CvString.h"
#include "sheet_options.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::options;

constexpr _CvFontInfo font = fonts::options;
constexpr float touchMargin = 8; // a finger may miss by this much
constexpr float secondsAcross = 1.5f;

constexpr std::uint8_t opacityOf(bool enabled) {
    return enabled ? 255 : 120;
}

std::shared_ptr<CvString> addCaption(Sprite& parent, std::string_view words, Vec2 position) {
    auto caption = CvString::create(parent, font, int(words.size()));
    caption->write(words, {.position = position});
    return caption;
}

}

// ---- A value between two arrows

Options_ArrowsSelector::Options_ArrowsSelector(const std::shared_ptr<Texture>& texture, float value, Lie lie,
                                               std::string_view words)
    : Sprite(texture, Rect{}),
      bar(addSprite(unusedSliderBar)),
      fill(addSprite(unusedSliderFill)),
      captionWidth(font.widthOf(words)),
      value(value),
      lie(lie) {
    const float end = unusedSliderBar.width / 2;
    fill->setAnchor({0, 0.5f});
    fill->setPosition(-unusedSliderFill.width / 2, 0); // it fills what the arrows leave free of the bar
    for (const Arrow arrow : {left, right}) {
        arrows[arrow] = addSprite({});
        arrows[arrow]->setPosition(arrow == left ? -end - 13 : end + 13, 0);
    }
    caption = addCaption(*this, words, {});
    adjustCaptionPosition();
    setValue(value);
    setEnabled(false);
    setVisible(false);
}

void Options_ArrowsSelector::adjustCaptionPosition() {
    const bool vertical = lie == Lie::vertical;
    setRotation(vertical ? 270 : 0);
    caption->setRotation(vertical ? 90 : 0);
    const Vec2 place = vertical ? Vec2{-font.glyph.width / 2 - 5, captionWidth / 2} : Vec2{-captionWidth / 2, 20};
    caption->setPosition(place.x / scaleX(), place.y / scaleY());
    caption->setScale(1 / scaleX(), 1 / scaleY());
}

void Options_ArrowsSelector::setScaleX(float scale) {
    Sprite::setScaleX(scale);
    adjustCaptionPosition();
}

void Options_ArrowsSelector::setScaleY(float scale) {
    Sprite::setScaleY(scale);
    adjustCaptionPosition();
}

bool Options_ArrowsSelector::checkButtonPress(const Sprite& button, Vec2 point) const {
    Size size{button.contentSize().width * scaleX(), button.contentSize().height * scaleY()};
    if (lie == Lie::vertical)
        std::swap(size.width, size.height);
    const Vec2 away = point - button.worldPosition();
    return button.visible() && std::abs(away.x) <= size.width / 2 + touchMargin
           && std::abs(away.y) <= size.height / 2 + touchMargin;
}

bool Options_ArrowsSelector::touch(Vec2 point) {
    if (enabled)
        for (const Arrow arrow : {left, right})
            if (checkButtonPress(*arrows[arrow], point)) {
                hold(arrow);
                return true;
            }
    return false;
}

void Options_ArrowsSelector::untouch() {
    hold(none);
}

void Options_ArrowsSelector::hold(Arrow arrow) {
    held = arrow;
    for (const Arrow each : {left, right}) // each has its normal picture, then the pressed one
        arrows[each]->setTextureRect(unusedSliderButton[2 * each + (each == held)]);
}

void Options_ArrowsSelector::tick(float dt) {
    if (held == none)
        return;
    const float change = dt / secondsAcross / scaleX();
    value = std::clamp(held == left ? value - change : value + change, 0.f, 1.f);
    setValue(value);
}

void Options_ArrowsSelector::setValue(float shown) {
    Rect part = unusedSliderFill;
    part.width *= shown;
    fill->setTextureRect(part);
}

void Options_ArrowsSelector::setEnabled(bool enable) {
    enabled = enable;
    hold(none);
    for (auto& part : {bar, fill, arrows[left], arrows[right]})
        part->setOpacity(opacityOf(enabled));
}

// ---- One of a row

Options_GroupSelector::Options_GroupSelector(const std::shared_ptr<Texture>& texture, std::span<const Item> items,
                                             int selected)
    : Sprite(texture, Rect{}),
      itemSize(items.empty() ? Size{} : items[0].normal.size()) {
    float x = -itemSize.width * float(items.size() - 1) / 2;
    for (const Item& item : items) {
        pictures.push_back({addSprite(item.normal), addSprite(item.selected)});
        for (auto& picture : pictures.back())
            picture->setPosition(x, 0);
        x += itemSize.width;
    }
    Options_GroupSelector::select(selected);
    Options_GroupSelector::setEnabled(false);
}

void Options_GroupSelector::select(int item) {
    selected = item;
    for (int i = 0; i < int(pictures.size()); i++) {
        pictures[i][0]->setVisible(i + 1 != selected);
        pictures[i][1]->setVisible(i + 1 == selected);
    }
}

void Options_GroupSelector::touch(Vec2 point) {
    const Vec2 place = toLocalFromAnchor(point);
    const float fromLeft = place.x + itemSize.width * float(pictures.size()) / 2;
    const int item = int(std::floor(fromLeft / itemSize.width)) + 1;
    const bool hit =
        item >= 1 && item <= int(pictures.size()) && std::abs(place.y) <= itemSize.height / 2 + touchMargin;
    if (enabled && hit && item != selected)
        select(item);
}

void Options_GroupSelector::setEnabled(bool enable) {
    enabled = enable;
    for (auto& item : pictures)
        for (auto& picture : item)
            picture->setOpacity(opacityOf(enabled));
}

Options_CaptionedGroupSelector::Options_CaptionedGroupSelector(const std::shared_ptr<Texture>& texture,
                                                               std::span<const Item> items, int selected,
                                                               std::string_view caption)
    : Options_GroupSelector(texture, items, selected) {
    addCaption(*this, caption, {-font.widthOf(caption) / 2, itemSize.height / 2 + font.glyph.height / 2 + 2});
}

Options_ButtonGroupSelector::Options_ButtonGroupSelector(const std::shared_ptr<Texture>& texture,
                                                         std::span<const Item> items, std::span<const Rect> names,
                                                         int selected)
    : Options_GroupSelector(texture, items, selected) {
    for (const Rect& name : names) {
        labels.push_back(addSprite(name));
        labels.back()->setPosition(0, itemSize.height / 2 + name.height / 2 + 1);
    }
    Options_ButtonGroupSelector::select(selected);
    Options_ButtonGroupSelector::setEnabled(false);
}

void Options_ButtonGroupSelector::select(int item) {
    Options_GroupSelector::select(item);
    for (int i = 0; i < int(labels.size()); i++)
        labels[i]->setVisible(i + 1 == item);
}

void Options_ButtonGroupSelector::setEnabled(bool enable) {
    Options_GroupSelector::setEnabled(enable);
    for (auto& label : labels)
        label->setOpacity(opacityOf(isEnabled()));
}
