#include "SpriteSheet.h"

#include <iostream>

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

void SpriteSheet::save(const std::string& folder, const std::string& file) const {
    int missing = 0;
    for (const sheets::Piece& piece : pieces_) {
        bool painted = false;
        for (int y = 0; y < static_cast<int>(piece.rect.height) && !painted; ++y)
            for (int x = 0; x < static_cast<int>(piece.rect.width) && !painted; ++x)
                painted = picture_.at(static_cast<int>(piece.rect.x) + x, static_cast<int>(piece.rect.y) + y).alpha > 0;
        if (painted || piece.kind != sheets::Kind::paint)
            continue;
        std::cerr << (missing++ == 0 ? file + " still lacks:" : ",") << ' ' << piece.name << ' ' << piece.frame;
    }
    if (missing > 0)
        std::cerr << " (" << missing << ")\n";
    picture_.save(folder + "/" + file);
}
