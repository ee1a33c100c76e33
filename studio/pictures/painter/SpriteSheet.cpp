#include "SpriteSheet.h"

#include "Box.h"

#include <algorithm>
#include <iostream>
#include <iterator>

namespace {
int edge(std::span<const sheets::Piece> pieces, bool across) {
    float far = 512;
    for (const sheets::Piece& piece : pieces)
        far = std::max(far, across ? piece.rect.x + piece.rect.width : piece.rect.y + piece.rect.height);
    return static_cast<int>(far);
}
}

SpriteSheet::SpriteSheet(std::span<const sheets::Piece> pieces)
    : pieces_(pieces),
      picture_(edge(pieces, true), edge(pieces, false)) {}

void SpriteSheet::place(Rect piece, const Canvas& picture) {
    cut(piece, picture, 0, 0);
}

void SpriteSheet::cut(Rect piece, const Canvas& whole, int x, int y) {
    picture_.copy(whole.cut(x, y, static_cast<int>(piece.width), static_cast<int>(piece.height)),
                  static_cast<int>(piece.x), static_cast<int>(piece.y));
}

bool SpriteSheet::isEmpty(const sheets::Piece& piece) const {
    for (int y = 0; y < static_cast<int>(piece.rect.height); ++y)
        for (int x = 0; x < static_cast<int>(piece.rect.width); ++x)
            if (picture_.at(static_cast<int>(piece.rect.x) + x, static_cast<int>(piece.rect.y) + y).alpha > 0)
                return false;
    return true;
}

void SpriteSheet::save(const std::string& folder, const std::string& file) {
    std::vector<sheets::Piece> toPaint, missing;
    std::ranges::copy_if(pieces_, std::back_inserter(toPaint), [](auto& p) { return p.kind == sheets::Kind::paint; });
    std::ranges::copy_if(toPaint, std::back_inserter(missing), [&](auto& piece) { return isEmpty(piece); });
    std::string list;
    std::string_view name;
    for (const sheets::Piece& piece : missing) {
        if (piece.name != name)
            list += (list.empty() ? " " : ", ") + std::string(piece.name);
        list += ' ' + std::to_string(piece.frame);
        name = piece.name;
        place(piece.rect, boxFor(piece));
    }
    if (!missing.empty())
        std::cerr << file << (missing.size() == toPaint.size() ? " is not painted yet" : " still lacks" + list) << '\n';
    picture_.save(folder + "/" + file);
}
