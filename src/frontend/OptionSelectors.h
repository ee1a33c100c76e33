#pragma once

// Controls of an options screen for fingers instead of a controller: a value on a bar between two arrows, and rows of
// pictures of which one is selected. They begin disabled; whoever shows them enables them and hands them the touches.

#include "Sprite.h"

#include <array>
#include <span>
#include <string_view>
#include <vector>

class CvString;

class Options_ArrowsSelector : public Sprite {
public:
    enum class Lie { horizontal, vertical };

    Options_ArrowsSelector(const std::shared_ptr<Texture>& texture, float value, Lie lie, std::string_view caption);

    bool touch(Vec2 point); // whether it hit an arrow, which is then held
    void untouch();
    void tick(float dt);

    void setEnabled(bool enable);
    bool isEnabled() const { return enabled; }
    void setValue(float shown); // on the bar only
    float getValue() const { return value; }

    // The caption keeps its size.
    void setScaleX(float scale) override;
    void setScaleY(float scale) override;

private:
    enum Arrow { left, right, none };

    std::shared_ptr<Sprite> bar, fill;
    std::array<std::shared_ptr<Sprite>, 2> arrows;
    std::shared_ptr<CvString> caption;
    float captionWidth;
    float value; // 0 to 1
    Lie lie;
    Arrow held = none;
    bool enabled = false;

    void hold(Arrow arrow);
    bool checkButtonPress(const Sprite& button, Vec2 point) const;
    void adjustCaptionPosition();
};

class Options_GroupSelector : public Sprite {
public:
    struct Item {
        Rect normal, selected;
    };

    Options_GroupSelector(const std::shared_ptr<Texture>& texture, std::span<const Item> items, int selected);

    void touch(Vec2 point);
    virtual void select(int item); // they count from 1
    int getSelected() const { return selected; }
    virtual void setEnabled(bool enable);
    bool isEnabled() const { return enabled; }

protected:
    const Size itemSize;

private:
    std::vector<std::array<std::shared_ptr<Sprite>, 2>> pictures; // of each item: normal and selected
    int selected = 0;
    bool enabled = false;
};

// With a caption above the row.
class Options_CaptionedGroupSelector : public Options_GroupSelector {
public:
    Options_CaptionedGroupSelector(const std::shared_ptr<Texture>& texture, std::span<const Item> items, int selected,
                                   std::string_view caption);
};

// With a label above the row that names the selected item.
class Options_ButtonGroupSelector : public Options_GroupSelector {
public:
    Options_ButtonGroupSelector(const std::shared_ptr<Texture>& texture, std::span<const Item> items,
                                std::span<const Rect> labels, int selected);

    void select(int item) override;
    void setEnabled(bool enable) override;

private:
    std::vector<std::shared_ptr<Sprite>> labels;
};
