#include "Page.h"

Canvas Album::cut(const std::string& sheet, Rect piece) {
    auto found = sheets_.find(sheet);
    if (found == sheets_.end())
        found = sheets_.emplace(sheet, Canvas::load(folder_ + "/" + sheet + ".png")).first;
    return found->second.cut(static_cast<int>(piece.x), static_cast<int>(piece.y), static_cast<int>(piece.width),
                             static_cast<int>(piece.height));
}

void Page::paper(std::string_view title, const Ramp& color) {
    bool right = number % 2;
    int wide = canvas.width();
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < wide; ++x) {
            float fromFold = static_cast<float>(right ? x : wide - 1 - x);
            float fibre = (noise(static_cast<float>(x) / 3, static_cast<float>(y) / 2, number) - 0.5f) * 0.1f;
            float bend = fromFold < 34 ? -0.55f * std::pow(1 - fromFold / 34, 2.0f) : 0.0f;
            canvas.paint(x, y, paperTone.pick(0.86f + bend + fibre, x, y, 0.7f));
        }
    // A strip of colour runs off the outer edge and carries the title.
    int from = right ? left() - 4 : 0, to = right ? wide : left() + width + 4;
    for (int y = 10; y < 32; ++y)
        for (int x = from; x < to; ++x) {
            int in = right ? x - from : to - 1 - x;
            if (in < 32 - y - 10)
                continue;
            canvas.paint(x, y,
                         y == 10   ? color.step(5)
                         : y == 31 ? color.step(0)
                                   : color.pick(0.52f - static_cast<float>(y - 10) * 0.01f, x, y, 0.6f));
        }
    constexpr Lettering letters{10, 13, 3, 2};
    int x = right ? left() + 14 : left() + width - 14 - widthOf(title, letters);
    writeMetal(canvas, x, 15, title, letters, flatLetters(ramps::hull, color.step(0), 0.2f));
    std::string count = std::to_string(number);
    canvas.rectangle(left(), 226, width, 1, paperTone.step(1));
    write(canvas, right ? left() + width - widthOf(count, tinyLetters) : left(), 230, count, color.step(2));
    write(canvas, right ? left() : left() + width - widthOf("SIXFOLD", tinyLetters), 230, "SIXFOLD", paperTone.step(0));
}

int Page::text(int x, int y, int width, std::string_view words, Rgb ink) {
    constexpr int pitch = 6, lineHeight = 10;
    const int perLine = width / pitch;
    bool colored = false;
    int column = 0;
    for (std::size_t at = 0; at < words.size();) {
        std::size_t end = std::min(words.find(' ', at), words.size());
        int length = static_cast<int>(end - at);
        for (std::size_t i = at; i < end; ++i)
            length -= words[i] == '+';
        if (column > 0 && column + length > perLine) {
            column = 0;
            y += lineHeight;
        }
        for (; at < end; ++at) {
            if (words[at] == '+') {
                colored = !colored;
                continue;
            }
            write(canvas, x + column * pitch, y, words.substr(at, 1), colored ? Rgb(0xb01c28) : ink);
            ++column;
        }
        ++column;
        ++at;
    }
    return y + lineHeight + 4;
}

int Page::heading(int x, int y, std::string_view words, const Ramp& color) {
    constexpr Lettering letters{7, 9, 2, 1};
    write(canvas, x + 1, y + 1, words, paperTone.step(2), letters);
    write(canvas, x, y, words, color.step(2), letters);
    return y + 13;
}

void Page::photo(const Canvas& picture, int x, int y, std::string_view caption) {
    int wide = picture.width() + 6, high = picture.height() + (caption.empty() ? 6 : 15);
    canvas.rectangle(x + 3, y + 3, wide, high, 0x3c2c30, 0.35f);
    canvas.rectangle(x, y, wide, high, 0xfcfaf0);
    canvas.frame(x, y, wide, high, 0xc8b898);
    canvas.stamp(picture, x + 3, y + 3);
    canvas.frame(x + 3, y + 3, picture.width(), picture.height(), 0x201828);
    write(canvas, x + (wide - widthOf(caption, tinyLetters)) / 2, y + high - 9, caption, 0x584858);
}

void Page::sprite(const Canvas& picture, int x, int y, int scale) {
    Canvas large = picture.enlarged(scale), shadow = large;
    shadow.recolor([](Rgb, int, int) { return Rgb(0x3c2c30); });
    canvas.stamp(shadow, x + 2, y + 3, 0.3f);
    canvas.stamp(large, x, y);
}

void Page::tag(int x, int y, int digit) {
    canvas.disc(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f, 7, 0xfffaf0);
    canvas.disc(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f, 6, 0xb01c28);
    std::string text = std::to_string(digit);
    write(canvas, x - 2, y - 3, text, 0xffffff);
}

void Page::pointer(int x, int y, int toX, int toY) {
    canvas.line(static_cast<float>(x), static_cast<float>(y), static_cast<float>(toX), static_cast<float>(toY),
                0xb01c28);
    canvas.disc(static_cast<float>(toX) + 0.5f, static_cast<float>(toY) + 0.5f, 1.6f, 0xb01c28);
}
