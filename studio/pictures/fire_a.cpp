// The volcanic mountains: six ranges, one behind the other, that slide past at different speeds. Where two of them meet
// lies mist of one even colour, so that no joint shows.

#include "Painter.h"
#include "sheet_fire_a.h"

using namespace sheets::fire_a;

namespace {
constexpr int ranges = 6;
// Mist between range i and i + 1; nearer is darker.
constexpr Rgb mist[] = {0xb45848, 0x8c4458, 0x68345e, 0x482658, 0x301a46};

const Ramp rock{0x0a0616, 0x160a22, 0x281230, 0x401c3e, 0x60304c, 0x885058};
const Ramp lava{0x6c1c30, 0xa83020, 0xe05c1c, 0xffa038};

void paintRange(Canvas& canvas, int number) {
    struct Shape {
        int peaks;
        float highest, lowest, slope, gullies, haze;
    };
    constexpr Shape shapes[ranges] = {{13, 3, 15, 1.3f, 3, 0.5f},  {11, 3, 18, 1.2f, 3.5f, 0.42f},
                                      {10, 3, 24, 1.1f, 4, 0.3f},  {9, 3, 28, 1, 4.5f, 0.2f},
                                      {8, 4, 40, 0.95f, 5, 0.08f}, {8, 2, 24, 0.9f, 6, 0}};
    const Shape& shape = shapes[number];
    int height = canvas.height();
    bool last = number == ranges - 1;
    Rgb above = mist[std::max(number - 1, 0)], below = mist[std::min(number, ranges - 2)];
    Ramp own = rock.tinted(above, shape.haze);
    Ramp flow = lava.tinted(above, shape.haze * 0.8f);
    if (number > 0 && !last)
        mistBand(canvas, 0, height - 1, above, below);
    float tall = static_cast<float>(height);
    Peaks look{.rock = &own,
               .count = shape.peaks,
               .highest = shape.highest,
               .lowest = shape.lowest,
               .slope = shape.slope,
               .gullies = shape.gullies,
               .seed = 11 + number * 17,
               .contrast = 0.6f + 0.08f * static_cast<float>(number),
               .lava = &flow,
               .volcanoes = number == 0  ? 0.2f
                            : number < 3 ? 0.12f
                                         : 0.22f,
               .mist = below,
               .mistFrom = tall * 0.35f,
               .mistTo = tall - 2};
    if (last) { // low crags close the gaps between the peaks
        look.mistFrom = look.mistTo = 1e6f;
        canvas.rectangle(0, 30, canvas.width(), height - 30, rock.step(1));
        Ramp low = rock.darker(0.75f);
        peaks(canvas, {.rock = &low, .count = 17, .highest = 17, .lowest = 23, .slope = 2.2f, .seed = 5});
    }
    if (number == ranges - 2)
        look.mistFrom = tall * 0.6f;
    if (number == 0) { // hills behind the farthest peaks: nothing lower than them is seen of the sky
        mistBand(canvas, 21, height - 1, rock.tinted(above, 0.68f).step(3), below);
        Ramp hills = rock.tinted(above, 0.68f);
        peaks(canvas, {.rock = &hills,
                       .count = 23,
                       .highest = 12,
                       .lowest = 17,
                       .slope = 2.8f,
                       .seed = 3,
                       .contrast = 0.4f,
                       .mist = below,
                       .mistFrom = 14,
                       .mistTo = 28});
    }
    peaks(canvas, look);
    if (number == 0)
        canvas.rectangle(0, height - 1, canvas.width(), 1, below);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(mountainStripe, paintRange);
    sheet.save(folder, "fire_a.png");
}
