// The manual: one book of twenty pages, printed once for every kind of controller.

#include "manual/Page.h"

#include "Buttons.h"

using namespace sheets::manual;

namespace {
struct Print {
    PagePainter paint;
    bool showsButtons = false; // differs from book to book
};
// The order is the page order, since paintInto takes page n from entry n - 1 and runs to 20. A
// painter that looks at the platform needs the flag, or the second and third books keep the first
// one's buttons on that page.
constexpr Print pages[] = {{frontCover},
                           {story},
                           {mission},
                           {controller, true},
                           {controls, true},
                           {modes},
                           {difficulties},
                           {choosingAWorld, true},
                           {statusBar},
                           {temperature},
                           {boost, true},
                           {straightAndRear},
                           {seekerAndSpiral},
                           {items},
                           {twoPaths},
                           {warp},
                           {fireAndIce},
                           {waterAndWasteland},
                           {metropolisAndPlanet},
                           {backCover}};

// What is seen between the pages: the book's back, or paper edges that meet in a fold. The top row lies at the right.
void edge(Canvas& canvas, int kind) {
    // Kinds 0 and 3 show the cloth of the back, the others paper.
    bool closed = kind == 0 || kind == 3;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            if (closed) {
                // Brightest in the middle, which looks round. The numbers count on ten rows: 4.5
                // is the middle, row 4 gets 0.2 + 0.45 = 0.65 and row 0 only 0.25.
                float round = 1 - std::fabs(static_cast<float>(y) - 4.5f) / 5;
                canvas.paint(x, y, coverCloth.pick(0.2f + round * 0.5f, x, y, 0.4f));
                continue;
            }
            // The other way round than the cloth: dark in the middle, where the paper dips into
            // the fold.
            float fold = std::fabs(static_cast<float>(y) - 4.5f) / 5;
            // Every other row is lighter, so the edge looks like a stack of leaves.
            float sheetsOfPaper = y % 2 ? 0.1f : 0;
            canvas.paint(x, y, paperTone.pick(fold * (kind == 2 ? 0.8f : 0.9f) - 0.1f + sheetsOfPaper, x, y, 0.3f));
        }
}

// The rim of a page that stands up while it turns; its foot lies along the page's edge.
void curl(Canvas& canvas, int kind) {
    const Ramp& tone = kind == 1 ? paperTone : coverCloth;
    for (int x = 0; x < canvas.width(); ++x) {
        float along = static_cast<float>(x) / static_cast<float>(canvas.width());
        // The rim rises slowly at first: nothing at x = 0, 6 of 16 rows halfway. The loop below
        // fills from there down to row 15 and lights the topmost pixel.
        int high = static_cast<int>(std::lround(16 * std::pow(along, 1.3f)));
        for (int y = 16 - high; y < 16; ++y)
            canvas.paint(
                x, y, tone.pick((kind == 1 ? 0.9f : 0.6f) - along * 0.35f + (y == 16 - high ? 0.2f : 0), x, y, 0.6f));
    }
}
}

void paintInto(const std::string& folder) {
    Album album(folder);
    SpriteSheet sheet(all);
    sheet.paintEach(manualEdge, edge);
    sheet.paintEach(manualCurlTop, curl);
    sheet.paintEach(manualCurlBottom, [](Canvas& canvas, int kind) {
        // The curl is painted upright on a canvas of its own and then flipped, so both curls keep
        // the same shape and shading.
        Canvas top(canvas.width(), canvas.height());
        curl(top, kind);
        canvas.copy(top.upsideDown(), 0, 0);
    });
    int platform = 0;
    for (std::string_view name : {"manual_forge.png", "manual_mojo.png", "manual_ouya.png"}) {
        ++platform;
        for (int number = 1; number <= 20; ++number) {
            const Print& print = pages[number - 1];
            // All three books come from the same sheet. The first pass paints all twenty pages,
            // the later ones just the flagged four, and the rest stay as they are from one save to
            // the next. So the first book has to remain the complete one.
            if (platform == 1 || print.showsButtons)
                sheet.paint(manualPage[number], [&](Canvas& canvas) {
                    Page page{canvas, number, platform, album};
                    print.paint(page);
                });
        }
        // Painted anew for each book, outside the page loop, because it shows a button too.
        sheet.paint(manualHint, [&](Canvas& canvas) {
            Canvas key(30, 30);
            controllerButton(key, platform, ControllerButton::back);
            canvas.copy(key, 1, 1);
            writeMetal(canvas, 35, 10, "EXIT", {9, 12, 3, 2}, flatLetters(ramps::hull, 0x0a0a1c));
        });
        sheet.save(folder, std::string(name));
    }
}
