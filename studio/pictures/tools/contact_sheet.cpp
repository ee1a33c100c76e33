// contact_sheet IMAGE_FOLDER NAME OUT.png: every sprite of a sheet, twice its size on a checkered ground, with its
// name.

#include "Letters.h"
#include "everySheet.h"

#include <iostream>

namespace {
std::string label(std::string_view name, std::size_t frame) {
    std::string text;
    for (char c : name) {
        if (c >= 'A' && c <= 'Z')
            text += ' ';
        text += static_cast<char>(std::toupper(c));
    }
    return text + ' ' + std::to_string(frame);
}
}

int main(int count, char** arguments) {
    if (count != 4) {
        std::cerr << "contact_sheet IMAGE_FOLDER NAME OUT.png\n";
        return 2;
    }
    std::string name = arguments[2];
    for (const sheets::NamedSheet& sheet : sheets::everySheet) {
        if (sheet.name != name)
            continue;
        Canvas source = Canvas::load(std::string(arguments[1]) + "/" + name + ".png");
        constexpr int width = 1600, gap = 6;
        struct Cell {
            Rect frame;
            std::string text;
            int x, y, scale;
        };
        std::vector<Cell> cells;
        int x = gap, y = gap, rowHeight = 0;
        for (const sheets::Piece& piece : sheet.pieces)
            for (std::size_t i = 0; i < piece.frames.size(); ++i) {
                Rect frame = piece.frames[i];
                if (frame.empty())
                    continue;
                std::string text = label(piece.name, i);
                int scale = frame.width <= 24 && frame.height <= 24 ? 4 : frame.width * 2 < width ? 2 : 1;
                int across = std::max(static_cast<int>(frame.width) * scale, widthOf(text, tinyLetters)) + gap;
                if (x + across > width) {
                    x = gap;
                    y += rowHeight;
                    rowHeight = 0;
                }
                cells.push_back({frame, text, x, y, scale});
                x += across;
                rowHeight = std::max(rowHeight, static_cast<int>(frame.height) * scale + 18);
            }
        Canvas out(width, y + rowHeight);
        out.fill(0x20242c);
        for (const Cell& cell : cells) {
            Rect r = cell.frame;
            Canvas picture = source
                                 .cut(static_cast<int>(r.x), static_cast<int>(r.y), static_cast<int>(r.width),
                                      static_cast<int>(r.height))
                                 .enlarged(cell.scale);
            for (int j = 0; j < picture.height(); ++j)
                for (int i = 0; i < picture.width(); ++i)
                    out.paint(cell.x + i, cell.y + j, (i / 8 + j / 8) % 2 ? 0x3a4050 : 0x464d60);
            out.stamp(picture, cell.x, cell.y);
            write(out, cell.x, cell.y + picture.height() + 3, cell.text, 0xb0b8c8);
        }
        out.save(arguments[3]);
        return 0;
    }
    std::cerr << "no sheet is named " << name << '\n';
    return 1;
}
