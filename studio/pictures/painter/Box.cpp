#include "Box.h"

#include "Letters.h"

namespace {

constexpr int large = 120; // px of width and height together

// "fireShip 3" becomes FIRE, SHIP and 3.
std::vector<std::string> wordsOf(const sheets::Piece& piece) {
    std::vector<std::string> words{""};
    for (const char letter : piece.name) {
        if (letter >= 'A' && letter <= 'Z')
            words.push_back("");
        words.back() += static_cast<char>(std::toupper(letter));
    }
    if (piece.frame > 0)
        words.push_back(std::to_string(piece.frame));
    return words;
}

}

Canvas boxFor(const sheets::Piece& piece) {
    const int width = static_cast<int>(piece.rect.width), height = static_cast<int>(piece.rect.height);
    unsigned hash = 0;
    for (const char letter : piece.name)
        hash = hash * 31 + static_cast<unsigned char>(letter);
    hash += static_cast<unsigned>(piece.frame) * 7;
    Rgb color = mix(Rgb(0x4060a0), Rgb(0xe0a060), static_cast<float>(hash % 97) / 97);
    color.green = static_cast<float>(hash / 97 % 100) / 130 + 0.2f;
    const float dim = width + height > large ? 0.6f : 0;

    Canvas box(width, height);
    box.fill(mix(color, Rgb(0x101020), dim));
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if ((x / 6 + y / 6) % 2)
                box.paint(x, y, 0x000000, 0.12f);
    box.frame(0, 0, width, height, mix(color, Rgb(0x000000), 0.5f));
    box.rectangle(0, height - 2, width, 2, 0x201020);
    box.rectangle(0, 0, 2, height, 0xffffff);

    // The name in as many lines as it needs; where there are fewer, its last words, which tell more.
    std::vector<std::string> lines;
    for (const std::string& word : wordsOf(piece))
        if (!lines.empty() && widthOf(lines.back() + ' ' + word, tinyLetters) < width - 3)
            lines.back() += ' ' + word;
        else
            lines.push_back(word);
    const int lineHeight = tinyLetters.height + 1, room = (height - 3) / lineHeight;
    for (int line = std::max(static_cast<int>(lines.size()) - room, 0), y = 2; line < static_cast<int>(lines.size());
         ++line, y += lineHeight)
        write(box, 3, y, lines[static_cast<std::size_t>(line)], mix(Rgb(0xffffff), color, dim));
    return box;
}
