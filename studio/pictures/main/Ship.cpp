#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::main;

namespace {
// Seen a little from above; bank -1 is the end of a climb, 1 the end of a dive.
Look banked(float bank) {
    return {.pose = rolled(10 + bank * 44).then(turned(-bank * 7)), .exposure = bank < 0 ? -bank * 0.13f : 0};
}

Canvas levelShip(int width, int height) {
    Canvas ship(width, height);
    draw(ship, playerShipModel(), banked(0));
    return ship;
}

Rgb heated(const Ramp& ramp, Rgb color, float from, float to) {
    return ramp.blend(mix(from, to, brightness(color)));
}

void paintDestroyed(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    Vec2 middle{32, 16};
    if (step == 0) {
        ship.recolor([](Rgb color, int, int) { return mix(color, 0xffffff, 0.75f); });
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xffe080, 4, 0.8f);
        star(canvas, {30, 16}, 17, 8, ramps::fire, 12);
        return;
    }
    if (step < 4) {
        ship.recolor([&](Rgb color, int x, int y) {
            float burnt = clouds(static_cast<float>(x) / 6, static_cast<float>(y) / 6, 2, 5);
            return burnt > 0.62f - 0.08f * static_cast<float>(step)
                       ? heated(ramps::fire, color, 0.1f, 0.8f)
                       : mix(color, 0x201828, 0.2f * static_cast<float>(step));
        });
    }
    if (step == 1) {
        shatter(canvas, ship, {0.22f, 9, 14, 3});
        explosion(canvas, {{22, 15}, 11, 0.3f, 4, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{38, 17}, 9, 0.2f, 9, &ramps::fire, &ramps::smoke, false});
        sparks(canvas, {middle, 10, 26, 14, 0, 360, 5, 3});
    } else if (step == 2) {
        explosion(canvas, {{31, 16}, 15, 0.42f, 7, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{17, 15}, 9, 0.4f, 2, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{46, 17}, 9, 0.36f, 5, &ramps::fire, &ramps::smoke, false});
        shatter(canvas, ship, {0.62f, 7, 20, 5});
    } else if (step == 3) {
        explosion(canvas, {{31, 15}, 14, 0.68f, 7, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{16, 16}, 8, 0.72f, 2, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{48, 16}, 8, 0.7f, 5, &ramps::fire, &ramps::smoke, false});
        shatter(canvas, ship, {0.8f, 6, 24, 8});
    } else {
        explosion(canvas, {{30, 14}, 14, 0.9f, 7, &ramps::fire, &ramps::smoke, false});
        explosion(canvas, {{47, 13}, 8, 0.88f, 5, &ramps::fire, &ramps::smoke, false});
        sparks(canvas, {middle, 14, 30, 9, 0, 360, 2, 6});
    }
}

void paintFrozen(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    ship.recolor([&](Rgb color, int x, int y) {
        float frost = clouds(static_cast<float>(x) / 5, static_cast<float>(y) / 5, 3, 8);
        return step > 0 || frost > 0.4f ? ramps::ice.blend(0.1f + brightness(color) * 0.85f)
                                        : mix(color, 0xc0ecff, 0.35f);
    });
    if (step == 0) {
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xa0e0ff, 2.5f, 0.6f);
        return;
    }
    Canvas shell(canvas.width(), canvas.height());
    Model ice;
    Material clear{.ramp = ramps::ice, .shine = 1.2f, .mirror = 0.2f, .dither = 0.3f};
    clear.relief = [](Vec3 p) {
        Stone facet = stones(p.x / 8 + 20, p.y / 7 + 20, 3);
        return (facet.light - 0.5f) * 0.35f + (facet.edge < 0.07f ? 0.25f : 0);
    };
    ice.add(rough(capsule({-21, 0.5f, 0}, {20, -0.5f, 0}, 11, 6), 1.6f, 6, 4), clear);
    draw(shell, ice);
    Canvas frozen(canvas.width(), canvas.height());
    frozen.stamp(shell, 0, 0);
    frozen.stamp(ship, 0, 0, 0.55f);
    if (step == 1) {
        canvas.stamp(frozen, 0, 0);
    } else if (step == 2) {
        for (int i = 0; i < 5; ++i)
            lightning(frozen, {{32, 16},
                               {32 + 30 * std::cos(static_cast<float>(i) * 1.26f + 0.4f),
                                16 + 14 * std::sin(static_cast<float>(i) * 1.26f + 0.4f)},
                               0.8f,
                               5,
                               1,
                               i + 3,
                               &ramps::white});
        canvas.stamp(frozen, 0, 0);
        // Nothing outside the shell
        canvas.recolor([&](Rgb color, int x, int y) { return shell.solid(x, y) ? color : Rgb(0xe8fcff); });
    } else {
        shatter(canvas, frozen, {step == 3 ? 0.55f : 0.95f, step == 3 ? 7.0f : 5.0f, step == 3 ? 16.0f : 24.0f, 6});
        sparks(canvas, {{32, 16}, 8, step == 3 ? 24.0f : 30.0f, 12, 0, 360, 1, 4 + step, &ramps::ice});
    }
}

void paintOverheated(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    static const Ramp molten{0x7c1018, 0xc42414, 0xf45c10, 0xff9c20, 0xffd858, 0xfff8c8};
    if (step == 0) {
        ship.recolor([](Rgb color, int, int) { return mix(color, heated(molten, color, 0, 0.6f), 0.8f); });
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xff5010, 3, 0.5f);
        return;
    }
    ship.recolor([&](Rgb color, int, int) { return heated(molten, color, step == 1 ? 0.45f : 0.3f, 1); });
    if (step == 1) {
        canvas.stamp(ship, 0, 0);
        canvas.outline(0xff9c20);
        canvas.halo(0xff6010, 3.5f, 0.7f);
    } else if (step == 2) {
        // Every column sags by its own weight and draws a thread behind it.
        for (int x = 0; x < ship.width(); ++x) {
            float drop = clouds(static_cast<float>(x) / 5, 0, 2, 31) * 11 - 2.5f;
            int lowest = -1;
            for (int y = ship.height() - 1; y >= 0; --y)
                if (ship.solid(x, y)) {
                    lowest = std::max(lowest, y);
                    float share = ramped(6, 22, static_cast<float>(y));
                    canvas.put(x, y + static_cast<int>(std::max(drop, 0.0f) * share), ship.at(x, y));
                }
            for (int y = 1; y < canvas.height(); ++y) // close the gaps that stretching left
                if (lowest > 0 && y < lowest + static_cast<int>(drop) && canvas.at(x, y).alpha == 0
                    && canvas.solid(x, y - 1))
                    canvas.put(x, y, canvas.at(x, y - 1));
        }
        canvas.outline(0xc42414);
        canvas.halo(0xff6010, 3, 0.5f);
    } else if (step == 3) {
        burn(
            canvas, molten,
            [](float x, float y) {
                float lump = clouds(x / 7, y / 6, 3, 12);
                return 1.1f - std::hypot((x - 32) / 24, (y - 17) / 11) + (lump - 0.5f) * 1.6f - 0.18f;
            },
            0);
        sparks(canvas, {{32, 16}, 14, 30, 16, 0, 360, 4, 3, &molten});
        canvas.outline(0x9c1c14);
    } else {
        burn(
            canvas, ramps::fire,
            [](float x, float y) {
                return (clouds(x / 4, y / 3.5f, 3, 14) - 0.62f) * 3 - std::hypot((x - 32) / 60, (y - 16) / 30);
            },
            0.3f);
        sparks(canvas, {{32, 16}, 8, 30, 12, 0, 360, 1, 9, &molten});
    }
}
}

void paintShip(SpriteSheet& sheet) {
    sheet.paintEach(playerShip, [](Canvas& canvas, int frame) {
        draw(canvas, playerShipModel(), banked(static_cast<float>(frame - 5) / 5));
    });
    sheet.paintEach(playerDeathDestroyed, paintDestroyed);
    sheet.paintEach(playerDeathFrozen, paintFrozen);
    sheet.paintEach(playerDeathOverheated, paintOverheated);

    sheet.paintEach(playerBoostFlame, [](Canvas& canvas, int step) {
        float width = static_cast<float>(canvas.width()), middle = static_cast<float>(canvas.height()) / 2;
        Vec2 tail{width - 2, middle};
        if (step == 0) { // ignition: a burst of short tongues and a ring
            for (int i = 0; i < 7; ++i) {
                float angle = radians(180 + static_cast<float>(i - 3) * 22);
                float reach = i % 2 ? 34.0f : 44.0f;
                flame(canvas, tail, tail + Vec2{std::cos(angle) * reach, std::sin(angle) * reach * 0.8f}, 15,
                      ramps::fire, 0.2f * static_cast<float>(i), i);
            }
            orb(canvas, {width - 8, middle}, 9, ramps::fire);
            return;
        }
        constexpr float thick[] = {0, 30, 22, 13};
        flame(canvas, tail, {3, middle}, thick[step] * 1.5f, ramps::fire, 0.3f * static_cast<float>(step), step);
        flame(canvas, tail, {width * 0.42f, middle}, thick[step] * 0.9f, ramps::coldFire, 0.5f, step + 3);
        sparks(canvas, {tail, width * 0.5f, width - 6, 10, 165, 195, 5, step});
    });

    // The hull presses a bow wave of plasma before its belly.
    sheet.paintEach(playerReentryGlow, [](Canvas& canvas, int frame) {
        float phase = static_cast<float>(frame) / 4;
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float along = x / 64;
                float belly =
                    11.5f - 6.5f * std::pow(clamp01((along - 0.55f) / 0.45f), 1.6f) - 2 * clamp01(0.3f - along);
                float stream =
                    clouds(x / 9 + phase * 4, y / 2.6f, 3, 3, 4) - 0.5f; // runs left, comes round after 4 cells
                float away = (y - belly) / (2.4f + 3 * along);
                float sheet = 1 - std::fabs(away + stream * 0.7f);
                return sheet <= 0 ? 0.0f : sheet * (0.35f + 0.85f * along) + stream * 0.5f;
            },
            0.5f);
    });

    sheet.paintEach(playerSlideSparks, [](Canvas& canvas, int frame) {
        for (int burst = 0; burst < 3; ++burst) {
            int seed = (frame + burst * 2) % 5 * 7 + burst;
            Vec2 contact{44.0f - static_cast<float>(burst) * 12, 15};
            sparks(canvas, {contact, 2, 22.0f + static_cast<float>(burst) * 4, 9, 150, 179, 5, seed, &ramps::yellow});
            glow(canvas, contact, 7, 3, 0xfff0a0, 0.9f);
        }
        canvas.rectangle(18 + frame * 2 % 5, 15, 28, 1, 0xfffce0);
    });
}
