#include "parts.h"

using namespace sheets::fire_bc2d2_enemies;

namespace {
// Six legs under a round back, nose left. Everything is measured from the ground up.
struct Stance {
    float height = 12; // of the belly
    float step = 0;    // of the gait, 0 to 1
    float reach = 1;   // how far the feet stand out
    bool grounded = true;
    float tilt = 0;
};

Model driller(const Stance& how) {
    Material shell{.ramp = ramps::yellow, .shine = 0.9f, .dither = 0.1f};
    shell.markings = [](Vec3 p) { return std::fmod(p.x + 60, 8) < 3 ? &ramps::iron : nullptr; };
    Model machine;
    float belly = how.height;
    for (int leg = 0; leg < 3; ++leg)
        for (float side : {-1.0f, 1.0f}) {
            float place = static_cast<float>(leg) - 1;
            // Neighbouring legs step in turn.
            float gait = std::fmod(how.step + (leg % 2 == (side > 0) ? 0.5f : 0.0f), 1.0f);
            float swing = gait < 0.5f ? 1 - gait * 4 : gait * 4 - 3,
                  lift = gait < 0.5f ? 0 : std::sin((gait - 0.5f) * 2 * pi) * 3;
            if (!how.grounded)
                swing = lift = 0;
            Vec3 hip{place * 5.5f, belly + 2, side * 4},
                knee{place * 8.5f * how.reach, belly + 7 - std::fabs(place), side * 8},
                foot{place * 10.5f * how.reach + swing * 2.2f, (how.grounded ? 1.4f : belly - 4) + lift, side * 9};
            machine.add(limb({hip, knee, foot}, 1.7f, 1.1f),
                        side > 0 ? smooth(ramps::steel, 0.9f) : smooth(ramps::iron));
            machine.add(sphere(foot, 1.6f), smooth(ramps::iron));
        }
    machine.add(ellipsoid({0, belly + 5, 0}, {10.5f, 6, 7}), shell);
    machine.add(cone({-7, belly + 4.4f, 0}, {-12.5f, belly + 3.4f, 0}, 4, 2.6f), smooth(ramps::iron));
    machine.add(sphere({-9.6f, belly + 6, 3}, 2), glowing(ramps::fire));
    machine.add(capsule({4, belly + 9, 0}, {6, belly + 13, 0}, 1.8f, 1.4f), smooth(ramps::iron)); // exhaust
    return machine;
}

void paintDriller(Canvas& canvas, int frame) {
    Stance how;
    float arm = 0; // how far the drill stands out below the belly
    if (frame < 7)
        how.step = static_cast<float>(frame) / 7;
    else if (frame == 7)
        how = {.height = 6, .reach = 1.15f};
    else if (frame == 8)
        how = {.height = 12, .reach = 0.6f, .grounded = false};
    else {
        arm = static_cast<float>(frame - 8) / 3;
        how = {.height = 12.5f - static_cast<float>(frame - 9) * 0.7f, .reach = 1.1f};
    }
    Model machine = driller(how);
    if (arm > 0) {
        float tip = mix(how.height, 0, arm);
        machine.add(cone({0, tip, 0}, {0, tip + 6, 0}, 0.5f, 3.2f), smooth(ramps::steel, 0.9f));
        machine.add(cylinder({0, tip + 6, 0}, {0, how.height + 3, 0}, 2.4f), smooth(ramps::iron));
    }
    Vec2 ground{14.5f + (frame == 10 ? 1.0f : 0.0f), 30};
    draw(canvas, machine, {.pose = rolled(6), .origin = ground});
    if (frame == 11) {
        sparks(canvas, {{14, 28}, 3, 12, 9, 10, 170, 3, 6});
        star(canvas, {14.5f, 28}, 4, 4, ramps::fire);
    }
}

const Ramp floodRamp{0x4c0a16, 0x7c1418, 0xb02814, 0xe04c10, 0xfc7c18, 0xffb03a, 0xffdc74, 0xfff8c4};

// Lava that fills the tunnel: plates of dark crust drift on it, thin far ones under the surface and thicker ones
// towards the floor. It tiles in x, as the surface does.
void paintFloodCrust(Canvas& canvas) {
    static const Ramp crust{0x280a12, 0x400f16, 0x5a171a, 0x78241e, 0xa44028};
    constexpr int cells = 10;
    float across = static_cast<float>(canvas.width()) / cells;
    std::vector<float> above(static_cast<std::size_t>(canvas.width())); // which plate the row above shows, 0 for lava
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) / across, py = static_cast<float>(y);
            float away = std::log(1 + py / 26) * 4.6f; // in rows of plates
            float bend = clouds(px * 3, away * 2, 3, 41, cells * 3) - 0.5f;
            Stone plate = stones(px + bend * 0.5f, away + bend * 0.9f, 44, cells);
            float pool = ramped(0.5f, 0.85f, noise(px / 2, away / 2, 48, cells / 2));
            float inside = plate.edge - 0.07f - 0.32f * pool;
            float& upper = above[static_cast<std::size_t>(x)];
            bool joint = upper > 0 && upper != plate.light; // also where it is thinner than a pixel
            if (inside >= 0 && !joint) {
                float light = 0.3f + plate.slope * 0.2f + (plate.light - 0.5f) * 0.25f + bend * 0.8f - py / 400;
                canvas.put(x, y, pixelOf(upper > 0 ? crust.pick(std::min(light, 0.7f), x, y, 0.3f) : crust.step(4)));
                upper = plate.light;
            } else {
                float glow = 0.42f + std::clamp(-inside, 0.0f, 0.3f) * 0.9f - py / 260;
                canvas.put(x, y, pixelOf(floodRamp.pick(glow, x, y, 0.2f)));
                upper = 0;
            }
        }
}

// Its surface: waves with a bright skin and foam of fire, which frays out over the crust below and throws sparks.
void paintFloodSurface(Canvas& canvas, int step) {
    constexpr float line = 8; // the row at which it kills
    constexpr int sparks = 14;
    float turn = static_cast<float>(step) / 4, width = static_cast<float>(canvas.width());
    auto topAt = [&](float px) {
        auto wave = [&](float count, float from) { return std::fabs(std::sin((px * count + from) * pi)); };
        float heave = 1 - wave(4, 0.1f) * 0.5f - wave(7, 0.3f) * 0.5f; // sharp crests, round troughs
        return line + 1.5f - heave * 5.5f + std::sin((px * 11 + turn) * 2 * pi) * 0.6f;
    };
    for (int x = 0; x < canvas.width(); ++x) {
        float px = static_cast<float>(x) / width, top = topAt(px);
        for (int y = 0; y < canvas.height(); ++y) {
            float down = static_cast<float>(y) + 0.5f - top;
            if (down < 0)
                continue;
            float lace = noise(px * 40, (static_cast<float>(y) + top * 0.6f) / 2.6f + turn * 4, 51, 40) * 0.6f
                         + noise(px * 20, static_cast<float>(y) / 5, 52, 20) * 0.4f;
            float heat = 1.08f - down * 0.08f + (lace - 0.5f) * ramped(1, 4, down) * 1.1f;
            if (down > 5 && heat < 0.5f)
                continue;
            canvas.put(x, y, pixelOf(floodRamp.pick(std::clamp(heat, 0.0f, 1.0f), x, y, 0.3f)));
        }
    }
    for (int i = 0; i < sparks; ++i) {
        float life = std::fmod(turn + chance(i, 1, 53), 1.0f), x = (static_cast<float>(i) + chance(i, 2, 53)) / sparks;
        float y = topAt(x) - 1 - life * chance(i, 3, 53, 2, 5);
        canvas.put(static_cast<int>(x * width), static_cast<int>(y), pixelOf(floodRamp.blend(0.9f - life * 0.5f)));
    }
}
}

void paintTunnel(SpriteSheet& sheet) {
    sheet.paintEach(lavaTunnelStone, [](Canvas& canvas, int step) {
        static const Ramp pale{0x322e3a, 0x56525e, 0x7e7a84, 0xa6a2a6, 0xc8c4c4, 0xe6e2de, 0xfaf6f2};
        Model rock;
        Material grey = stone(pale, 4, 3);
        grey.relief = [base = grey.relief](Vec3 p) { return base(p) * 1.2f - 0.06f; };
        rock.add(rough(ellipsoid({0, 0, 0}, {10.4f, 9.4f, 10}), 1.8f, 7, 5), grey);
        draw(canvas, rock, {.pose = turned(-static_cast<float>(step) * 72), .light = {-0.3f, 0.45f, 0.84f}});
    });
    sheet.paintEach(lavaDriller, paintDriller);
    sheet.paint(lavaDrillerSpike, [](Canvas& canvas) {
        Material bit{.ramp = ramps::steel, .shine = 0.9f, .dither = 0};
        bit.relief = [](Vec3 p) {
            float turn = std::atan2(p.x, p.z) / (2 * pi) + p.y / 4.5f;
            return turn - std::floor(turn) < 0.4f ? -0.35f : 0.12f;
        };
        Model spike;
        spike.add(cylinder({0, -7, 0}, {0, 17, 0}, 2.7f), bit);
        spike.add(cone({0, -15.5f, 0}, {0, -6.5f, 0}, 0.4f, 3.3f), bit);
        draw(canvas, spike);
    });
    sheet.paintEach(lavaStream, [](Canvas& canvas, int step) {
        static const Ramp lava{0x9c2010, 0xd84410, 0xff7814, 0xffac30, 0xffe070, 0xfffad0};
        burn(
            canvas, lava,
            [&](float x, float y) {
                float off = std::fabs(x - 5) / 5, fall = y / 30 - static_cast<float>(step) / 3;
                float streak = std::sin((fall + std::floor(x) * 0.37f) * 2 * pi) * 0.16f
                               + std::sin((fall * 2 + std::floor(x) * 0.71f) * 2 * pi) * 0.1f;
                return 0.98f - off * off * 0.85f + streak;
            },
            0);
    });
    sheet.paintEach(lavaFlood, paintFloodSurface);
    sheet.paint(lavaFloodDepth, paintFloodCrust);
}
