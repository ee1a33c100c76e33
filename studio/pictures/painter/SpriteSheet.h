#pragma once

// One sprite sheet: every picture is painted on a canvas of its own, the size of its named rectangle, and lands there.
// Whatever reaches beyond the rectangle is cut off.
//
//     void paintInto(const std::string& folder) {
//         using namespace sheets::firecommon;
//         SpriteSheet sheet(all);
//         sheet.paint(fireShip[3], [](Canvas& canvas) { draw(canvas, fireShipModel()); });
//         sheet.save(folder, "firecommon.png");
//     }

#include "Canvas.h"
#include "Sheet.h"

#include <span>

class SpriteSheet {
public:
    // 512 x 512, or larger where the pieces need it.
    explicit SpriteSheet(std::span<const sheets::Piece> pieces);

    template <class Paint>
    void paint(Rect piece, Paint&& paint) {
        Canvas canvas(static_cast<int>(piece.width), static_cast<int>(piece.height));
        paint(canvas);
        place(piece, canvas);
    }
    // All frames of an animation; the frame's number comes with the canvas.
    template <class Paint>
    void paintEach(std::span<const Rect> frames, Paint&& paint) {
        for (std::size_t i = 0; i < frames.size(); ++i)
            if (!frames[i].empty())
                this->paint(frames[i], [&](Canvas& canvas) { paint(canvas, static_cast<int>(i)); });
    }
    // Cuts a piece out of a larger picture that was painted whole: (x, y) is the piece's top left corner there.
    void cut(Rect piece, const Canvas& whole, int x, int y);
    void place(Rect piece, const Canvas& picture);

    Canvas& picture() { return picture_; } // for the rare thing that lies around or between the pieces

    // Writes the sheet; throws when a frame is still empty, and names it.
    void save(const std::string& folder, const std::string& file);

private:
    bool isEmpty(Rect frame) const;

    std::span<const sheets::Piece> pieces_;
    Canvas picture_;
};
