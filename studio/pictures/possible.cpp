// A word of thanks before the story.

#include "Painter.h"
#include "PlayerShip.h"
#include "sheet_possible.h"

using namespace sheets::possible;

namespace {
void thanks(Canvas& canvas) {
    canvas.fill(0x000000);
    // Centres each line on a picture 480 px wide: a text 200 px wide starts at x 140.
    auto line = [&](std::string_view text, int y, const Lettering& letters, const Ramp& ramp) {
        writeMetal(canvas, (480 - widthOf(text, letters)) / 2, y, text, letters, flatLetters(ramp, 0x000000, 0.2f));
    };
    line("MADE POSSIBLE BY", 58, {16, 20, 4, 4}, ramps::hull);
    // A coin on its way into the slot
    Material gold = polished(ramps::gold);
    // Three levels from the middle outwards: a raised figure with six lobes, a sunken field, and a
    // raised rim beyond 21. The figure's edge swings between 5 and 15; at 15 degrees the cosine is
    // 1, so it reaches 15 there.
    gold.relief = [](Vec3 p) {
        float away = length(p.x, p.y), angle = std::atan2(p.y, p.x);
        return away > 21 ? 0.12f : away < 10 + std::cos(angle * 6 - pi / 2) * 5 ? 0.24f : -0.1f;
    };
    Model coin;
    coin.add(cylinder({0, 0, -3}, {0, 0, 3}, 25), gold);
    // The coin is drawn on a canvas of its own, then stamped over the glow. The slot follows, so
    // it covers the coin where they overlap.
    Canvas spinning(480, 320);
    glow(canvas, {240, 152}, 86, 60, 0x5c3c10, 0.8f);
    draw(spinning, coin, {.pose = swung(28).then(turned(-10)), .origin = {240, 140}});
    canvas.stamp(spinning, 0, 0);
    Model slot;
    slot.add(box({0, 0, 0}, {52, 11, 8}, 4), polished(ramps::steel));
    slot.add(box({0, 0, 8}, {34, 3, 1.4f}, 1), dull(ramps::iron.darker(0.3f)));
    draw(canvas, slot, {.origin = {240, 186}});
    line("EVERYONE WHO EVER SAID", 218, {10, 12, 3, 3}, ramps::glass);
    line("JUST ONE MORE TRY", 238, {14, 18, 4, 3}, ramps::gold);
}
}

void paintInto(const std::string& folder) {
    Canvas whole(static_cast<int>(madePossibleBy.width), static_cast<int>(madePossibleBy.height)); // shown as it is
    thanks(whole);
    whole.save(folder + "/possible.png");
}
