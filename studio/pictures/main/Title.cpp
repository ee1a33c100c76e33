/*
 * Renders the logo once and uses it twice, in full and as a smaller all-white copy for the flash,
 * then paints three lightning bolts that grow, flicker and break up.
 */
#include "parts.h"

#include "Logo.h"

using namespace sheets::main;

void paintTitle(SpriteSheet& sheet) {
    Canvas whole = logo();
    sheet.place(titleLogo, whole);
    sheet.paint(titleFlash, [&](Canvas& canvas) {
        canvas.copy(whole.scaled(185, 45), 0, 0);
        canvas.recolor([](Rgb, int, int) { return Rgb(0xffffff); });
    });
    // Counts 1 to 3 and is the same for all frames of a bolt, so each bolt keeps its own form
    // while it grows.
    int shape = 0;
    for (const auto* frames : {&titleBoltA, &titleBoltB, &titleBoltC}) {
        ++shape;
        sheet.paintEach(*frames, [&](Canvas& canvas, int step) {
            // One entry per step, so a bolt has at most five frames.
            constexpr float reach[] = {12, 27, 49, 49, 49};
            lightning(canvas, {{4, 1},
                               {4, reach[step]},
                               step == 0   ? 0.7f
                               : step == 2 ? 1.5f
                                           : 1.0f,
                               3.2f,
                               step == 3 ? 2 : 0,
                               shape * 5});
            if (step == 4)
                for (int y = 0; y < 50; ++y)
                    if (noise(static_cast<float>(y) / 4, static_cast<float>(shape)) < 0.55f)
                        for (int x = 0; x < 8; ++x)
                            canvas.erase(x, y);
            // Full strength up to step 2, then 0.8 and 0.65.
            canvas.fade(step >= 3 ? 1.25f - static_cast<float>(step) * 0.15f : 1);
        });
    }
}
