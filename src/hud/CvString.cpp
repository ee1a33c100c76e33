/*
 * Shows text with a fixed row of glyph sprites that are made once and reused for every text.
 * write() picks each letter's rectangle from the font's grid, places it, wraps lines, and either
 * shows everything or starts a timer. tickString() then uncovers the letters from left to right
 * until the last one is visible. Two helpers format times and scores for display.
 */
#include "CvString.h"

#include "Engine.h"

#include <algorithm>
#include <cctype>
#include <cstdio>

namespace {

constexpr int unknownGlyph = 35, unknownDigit = 9;
// A sign's place in this string decides its glyph, so the order must match the sheet.
constexpr std::string_view signs = " :.!'?(),$"; // glyphs 36 to 45

}

CvString::CvString(const std::shared_ptr<Texture>& texture, const _CvFontInfo& font, int capacity)
    : Sprite(texture, Rect{}),
      font(font) {
    setAnchor({0, 0.5f});
    for (int i = 0; i < capacity; i++) {
        auto glyph = addSprite({}, i);
        glyph->setTag(i);
        glyph->setAnchor({0, 0.5f});
        glyph->setVisible(false);
        glyphs.push_back(std::move(glyph));
    }
    setVisible(false);
}

std::shared_ptr<CvString> CvString::create(SpriteBatch& batch, const _CvFontInfo& font, int capacity, int z) {
    auto string = std::make_shared<CvString>(batch.texture(), font, capacity);
    batch.addChild(string, z);
    return string;
}

std::shared_ptr<CvString> CvString::create(Sprite& parent, const _CvFontInfo& font, int capacity) {
    auto string = std::make_shared<CvString>(parent.texture(), font, capacity);
    parent.addChild(string);
    return string;
}

int CvString::getCharIndex(char character) const {
    if (font.digitsOnly)
        return character >= '0' && character <= '9' ? character - '0' : character == '.' ? 10 : unknownDigit;
    if (character >= 'A' && character <= 'Z')
        return character - 'A';
    if (character >= '0' && character <= '9')
        return 26 + character - '0';
    const auto sign = signs.find(character);
    return sign == signs.npos ? unknownGlyph : 36 + int(sign);
}

Rect CvString::glyphRect(int index) const {
    // The cells lie 1 apart across and 3 down. In the large font $ is glyph 45, so column 0 of row
    // 1, at x 206 and y 130 + 21 = 151.
    const float column = float(index % font.perRow), row = float(index / font.perRow);
    return {font.origin.x + column * (font.glyph.width + 1), font.origin.y + row * (font.glyph.height + 3),
            font.glyph.width, font.glyph.height};
}

void CvString::write(std::string_view text, const Layout& layout) {
    // Cut to the number of sprites, so that an index into the text is also valid for the glyphs.
    text = text.substr(0, glyphs.size());
    // Tinting every letter is dear, so letters that had the colour keep it.
    const bool recolour = text.size() > written.size() || (!glyphs.empty() && glyphs[0]->color() != layout.color);
    written = text;
    revealTimer = 0;
    revealSeconds = layout.revealSeconds;
    for (auto& glyph : glyphs)
        glyph->setVisible(false);

    Vec2 cursor;
    for (std::size_t i = 0; i < written.size(); i++) {
        Sprite& glyph = *glyphs[i];
        // The fonts have capitals only. The cast matters because toupper() is undefined for
        // negative values other than EOF.
        glyph.setTextureRect(glyphRect(getCharIndex(char(std::toupper(static_cast<unsigned char>(text[i]))))));
        if (recolour)
            glyph.setColor(layout.color);
        glyph.setPosition(cursor);
        glyph.setVisible(revealSeconds <= 0);
        cursor.x += font.glyph.width;
        // Tested for the letter to come: at 12 wide and a wrap at 480, 40 letters fit and the next
        // one starts a line.
        if (cursor.x + font.glyph.width > float(layout.wrapWidth)) {
            // Glyph positions are relative to this string, so its own x is taken off to reach a
            // place given in the parent.
            cursor.x = layout.wrapAtOrigin ? 0 : layout.lineStart.width - layout.position.x;
            cursor.y -= font.glyph.height + layout.lineStart.height;
        }
    }
    if (revealSeconds > 0 && written.size() > 0)
        reveal.start(0.05f);
    else
        reveal.stop();
    setPosition(layout.position);
    setVisible(true);
}

void CvString::writeCentred(std::string_view text, float y, Layout layout) {
    layout.position = {(Engine::get().visibleSize().width - font.widthOf(text)) / 2, y};
    write(text, layout);
}

std::string CvString::shownText() const {
    std::string shown;
    for (std::size_t i = 0; i < written.size(); i++)
        if (glyphs[i]->visible())
            shown += written[i];
    return shown;
}

bool CvString::isComplete() const {
    // Letters appear in order, so the last one speaks for all.
    return written.empty() || glyphs[written.size() - 1]->visible();
}

void CvString::tickString(float dt) {
    revealTimer += dt;
    // Time so far divided by the time per letter: with 10 letters in 1 second, 0.25 seconds gives
    // index 2, so three letters show. The minimum catches a late tick. write() starts the timer
    // only for a text that isn't empty, or size() - 1 would wrap round.
    const auto last = std::min(written.size() - 1, std::size_t(revealTimer / (revealSeconds / float(written.size()))));
    for (std::size_t i = 0; i <= last; i++)
        glyphs[i]->setVisible(true);
    if (last == written.size() - 1)
        reveal.stop();
}

void CvString::setOpacity(std::uint8_t opacity) {
    Sprite::setOpacity(opacity);
    for (std::size_t i = 0; i < written.size(); i++)
        glyphs[i]->setOpacity(opacity);
}

std::string clockText(float seconds) {
    // Just the minutes are capped: 187 seconds give 03:07, and 6005 give 99:05.
    const int minutes = std::min(int(seconds / 60), 99);
    char text[16];
    std::snprintf(text, sizeof text, "%02d:%02d", minutes, int(seconds) % 60);
    return text;
}

std::string scoreText(int points) {
    char text[16];
    // The remainder keeps the text at nine places; higher digits are dropped.
    std::snprintf(text, sizeof text, "%09d", points % 1'000'000'000);
    return text;
}
