#include "SpriteSheet.h"

#include <algorithm>
#include <stdexcept>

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
    std::string missing;
    for (const sheets::Piece& piece : pieces_)
        if (piece.kind == sheets::Kind::paint && isEmpty(piece))
            missing += ' ' + std::string(piece.name) + ' ' + std::to_string(piece.frame) + ',';
    if (!missing.empty())
        throw std::runtime_error(file + " lacks" + missing.substr(0, missing.size() - 1));
    picture_.save(folder + "/" + file);
}
