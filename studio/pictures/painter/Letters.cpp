#include "Letters.h"

#include <stdexcept>
#include <string>

namespace {
// Strokes as runs of points; a point is x (0 to 8) and y (0 to c, down; d and e hang below the line).
constexpr std::string_view letterA = "0c 04 40 84 8c, 08 88";
constexpr std::string_view strokes[] = {
    letterA,                                               // A
    "00 60 82 84 66 88 8a 6c 0c 00, 06 66",                // B
    "82 60 20 02 0a 2c 6c 8a",                             // C
    "00 50 83 89 5c 0c 00",                                // D
    "80 00 0c 8c, 06 66",                                  // E
    "80 00 0c, 06 66",                                     // F
    "82 60 20 02 0a 2c 6c 8a 86 46",                       // G
    "00 0c, 80 8c, 06 86",                                 // H
    "10 70, 40 4c, 1c 7c",                                 // I
    "30 80, 70 7a 5c 2c 0a 09",                            // J
    "00 0c, 80 26 06, 26 8c",                              // K
    "00 0c 8c",                                            // L
    "0c 00 44 80 8c",                                      // M
    "0c 00, 02 8a, 80 8c",                                 // N
    "10 70 81 8b 7c 1c 0b 01 10",                          // O
    "0c 00 60 82 85 67 07",                                // P
    "20 60 82 8a 6c 2c 0a 02 20, 58 8c",                   // Q
    "0c 00 60 82 84 66 06, 26 8c",                         // R
    "82 60 20 02 04 26 66 88 8a 6c 2c 0a",                 // S
    "00 80, 40 4c",                                        // T
    "00 0a 2c 6c 8a 80",                                   // U
    "00 08 4c 88 80",                                      // V
    "00 0c 48 8c 80",                                      // W
    "00 02 8a 8c, 80 82 0a 0c",                            // X
    "00 02 46 82 80, 46 4c",                               // Y
    "00 80 82 0a 0c 8c",                                   // Z
    "20 60 82 8a 6c 2c 0a 02 20",                          // 0
    "12 30 40 4c, 1c 7c",                                  // 1
    "02 20 60 82 84 0c 8c",                                // 2
    "02 20 60 82 84 66 36, 66 88 8a 6c 2c 0a",             // 3
    "6c 60 50 05 08 88",                                   // 4
    "80 00 05 65 87 8a 6c 2c 0a",                          // 5
    "82 60 20 02 0a 2c 6c 8a 88 66 06",                    // 6
    "00 80 83 47 4c",                                      // 7
    "20 60 82 84 66 26 04 02 20, 26 08 0a 2c 6c 8a 88 66", // 8
    "86 26 04 02 20 60 82 8a 6c 2c 0a",                    // 9
};
struct Sign {
    char letter;
    std::string_view strokes;
};
constexpr Sign signs[] = {
    {':', "44 44, 4a 4a"},
    {'.', "4c 4c"},
    {'!', "40 47, 4c 4c"},
    {'\'', "40 43"},
    {'?', "02 20 60 82 84 47, 4c 4c"},
    {'(', "60 42 4a 6c"},
    {')', "20 42 4a 2c"},
    {',', "49 4a 2c"},
    {'$', "82 60 20 02 04 26 66 88 8a 6c 2c 0a, 40 4c"},
    {'-', "16 76"},
    {'+', "16 76, 43 49"},
};

std::string_view strokesOf(char letter) {
    if (letter >= 'A' && letter <= 'Z')
        return strokes[letter - 'A'];
    if (letter >= '0' && letter <= '9')
        return strokes[26 + letter - '0'];
    for (const Sign& sign : signs)
        if (sign.letter == letter)
            return sign.strokes;
    if (letter != ' ')
        throw std::runtime_error(std::string("nobody has drawn the sign ") + letter);
    return {};
}

float unit(char c) {
    return static_cast<float>(c >= 'a' ? c - 'a' + 10 : c - '0');
}

// Measured with an eight-sided compass, so that thick strokes get straight edges and cut corners.
float octagon(Vec2 v) {
    float x = std::fabs(v.x), y = std::fabs(v.y);
    return std::max({x, y, (x + y) * 0.7071f});
}

float strokeDistance(Vec2 p, Vec2 from, Vec2 to) {
    Vec2 q = p - from, axis = to - from;
    float nearest = std::min(octagon(q), octagon(p - to));
    // Between the ends the nearest point lies where a corner of the compass touches the stroke.
    for (Vec2 corner : {Vec2{1, 0}, {0, 1}, {1, 0.4142f}, {1, -0.4142f}, {0.4142f, 1}, {0.4142f, -1}}) {
        float turn = axis.x * corner.y - axis.y * corner.x;
        if (std::fabs(turn) > 1e-6f)
            if (float t = (q.x * corner.y - q.y * corner.x) / turn; t > 0 && t < 1)
                nearest = std::min(nearest, octagon(q - axis * t));
    }
    return nearest;
}

// Distance to the letter's rim, negative inside; (0, 0) is the top left corner of its cell.
float letterDistance(char letter, float x, float y, const Lettering& letters) {
    std::string_view runs = strokesOf(letter);
    float half = static_cast<float>(letters.stroke) / 2;
    float wide = static_cast<float>(letters.width - letters.stroke) / 8,
          high = static_cast<float>(letters.height - letters.stroke) / 12;
    float nearest = 1e9f;
    Vec2 last;
    bool drawing = false;
    for (std::size_t i = 0; i + 1 < runs.size(); i += 3) {
        Vec2 point{half + unit(runs[i]) * wide, half + unit(runs[i + 1]) * high};
        if (drawing)
            nearest = std::min(nearest, strokeDistance({x, y}, last, point));
        last = point;
        drawing = true;
        if (i + 2 < runs.size() && runs[i + 2] == ',') {
            drawing = false;
            ++i;
        }
    }
    return nearest - half;
}
}

int widthOf(std::string_view text, const Lettering& letters) {
    return text.empty() ? 0 : static_cast<int>(text.size()) * (letters.width + letters.gap) - letters.gap;
}

void write(Canvas& canvas, int x, int y, std::string_view text, Rgb color, const Lettering& letters) {
    for (char letter : text) {
        for (int j = 0; j < letters.height + 2; ++j)
            for (int i = 0; i < letters.width; ++i)
                if (letterDistance(letter, static_cast<float>(i) + 0.5f, static_cast<float>(j) + 0.5f, letters)
                    < -0.01f)
                    canvas.paint(x + i, y + j, color);
        x += letters.width + letters.gap;
    }
}

void writeMetal(Canvas& canvas, int left, int top, std::string_view text, const Lettering& letters,
                const Metal& metal) {
    float pitch = static_cast<float>(letters.width + letters.gap);
    auto distance = [&](float x, float y) {
        float nearest = 1e9f;
        int at = cellOf(x / pitch);
        for (int i = std::max(at - 1, 0); i <= at + 1 && i < static_cast<int>(text.size()); ++i)
            nearest = std::min(nearest, letterDistance(text[static_cast<std::size_t>(i)],
                                                       x - static_cast<float>(i) * pitch, y, letters));
        return nearest;
    };
    forEachRow(canvas.height(), [&](int row) {
        float y = static_cast<float>(row - top) + 0.5f;
        for (int column = 0; column < canvas.width(); ++column) {
            float x = static_cast<float>(column - left) + 0.5f, inside = -distance(x, y);
            if (inside > 0.01f) {
                float down = y / static_cast<float>(letters.height);
                if (inside < metal.bevel) {
                    float dx = distance(x + 0.3f, y) - distance(x - 0.3f, y),
                          dy = distance(x, y + 0.3f) - distance(x, y - 0.3f);
                    float facing = -(dx * 0.5f + dy) / std::max(length(dx, dy), 0.01f); // light from the top left
                    canvas.paint(column, row, metal.rim->pick(0.52f + facing * 0.36f, column, row, 0.2f));
                } else {
                    float light = down < metal.horizon ? 1.0f - down / metal.horizon * 0.5f
                                                       : 0.18f + (down - metal.horizon) / (1 - metal.horizon) * 0.62f;
                    const Ramp& face = metal.ground && down >= metal.horizon ? *metal.ground : *metal.face;
                    canvas.paint(column, row, face.pick(light, column, row, metal.dither));
                }
                continue;
            }
            float nearest = inside;
            bool side = false;
            for (int step = 1; step <= metal.depth && !side; ++step) {
                nearest = std::max(nearest, -distance(x - static_cast<float>(step), y - static_cast<float>(step)));
                side = nearest > 0.01f;
                if (side)
                    canvas.paint(
                        column, row,
                        metal.rim->pick(0.3f - 0.2f * static_cast<float>(step) / static_cast<float>(metal.depth),
                                        column, row, 0.2f));
            }
            if (!side && nearest > -static_cast<float>(metal.outlineWidth) - 0.01f)
                canvas.paint(column, row, metal.outline);
        }
    });
}
