#include "SpriteSheet.h"

#include <algorithm>
#include <stdexcept>

namespace {
int edge(std::span<const sheets::Piece> pieces, bool across) {
    float far = 512;
    for (const sheets::Piece& piece : pieces)
        for (Rect frame : piece.frames)
            far = std::max(far, across ? frame.x + frame.width : frame.y + frame.height);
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

bool SpriteSheet::isEmpty(Rect frame) const {
    for (int y = 0; y < static_cast<int>(frame.height); ++y)
        for (int x = 0; x < static_cast<int>(frame.width); ++x)
            if (picture_.at(static_cast<int>(frame.x) + x, static_cast<int>(frame.y) + y).alpha > 0)
                return false;
    return true;
}

void SpriteSheet::save(const std::string& folder, const std::string& file) {
    std::string missing;
    for (const sheets::Piece& piece : pieces_)
        for (std::size_t i = 0; i < piece.frames.size(); ++i)
            if (!piece.frames[i].empty() && isEmpty(piece.frames[i]))
                missing += ' ' + std::string(piece.name) + ' ' + std::to_string(i) + ',';
    if (!missing.empty())
        throw std::runtime_error(file + " lacks" + missing.substr(0, missing.size() - 1));
    picture_.save(folder + "/" + file);
}
