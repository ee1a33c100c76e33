#pragma once

// A line (or a few) of text in one of the bitmap fonts that lie as grids of glyphs in the sprite sheets. It may appear
// at once or letter by letter.

#include "Sprite.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

struct _CvFontInfo {
    Vec2 origin; // of glyph 0 in the sheet
    Size glyph;
    int perRow = 0;
    bool digitsOnly = false; // the digits and a point, nothing else

    float widthOf(std::string_view text) const { return glyph.width * float(text.size()); }
};

namespace fonts { // of the main sheet
inline constexpr _CvFontInfo large{{206, 130}, {16, 18}, 45, false};
inline constexpr _CvFontInfo small{{206, 117}, {12, 12}, 45, false};
inline constexpr _CvFontInfo digits{{68, 269}, {6, 8}, 11, true};
inline constexpr _CvFontInfo options{{379, 249}, {12, 12}, 10, false}; // of the options' sheet
}

// Minutes and seconds as the result screens show them: 03:07, at most 99 minutes.
std::string clockText(float seconds);
// A score in its nine places, leading noughts included.
std::string scoreText(int points);

class CvString : public Sprite {
public:
    CvString(const std::shared_ptr<Texture>& texture, const _CvFontInfo& font, int capacity);
    static std::shared_ptr<CvString> create(SpriteBatch& batch, const _CvFontInfo& font, int capacity, int z);
    static std::shared_ptr<CvString> create(Sprite& parent, const _CvFontInfo& font, int capacity);

    // How a text is laid out. `position` is the left end of the first line, at half its height.
    struct Layout {
        Vec2 position{};
        Color color = colors::white;
        float revealSeconds = 0; // letter by letter over this time; 0 shows all at once
        int wrapWidth = 480;
        Size lineStart{};          // where further lines begin (x in the parent) and the gap between lines
        bool wrapAtOrigin = false; // further lines begin below the first letter instead
    };

    // Replaces the whole text; what exceeds the capacity is left out.
    void write(std::string_view text, const Layout& layout);
    // The same in the middle of the window, for a parent that begins at the window's left edge.
    void writeCentred(std::string_view text, float y, Layout layout);
    bool isComplete() const;       // every letter is shown
    std::string shownText() const; // the letters that are

    void setOpacity(std::uint8_t opacity) override;

private:
    _CvFontInfo font;
    std::vector<std::shared_ptr<Sprite>> glyphs;
    std::string written;
    float revealSeconds = 0, revealTimer = 0;
    Timer reveal{*this, [this](float dt) { tickString(dt); }};

    int getCharIndex(char character) const;
    Rect glyphRect(int index) const;
    void tickString(float dt);
};
