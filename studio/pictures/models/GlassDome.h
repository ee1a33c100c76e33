#pragma once

// The glass dome on the lava ocean: its wall as seen from inside and through the front, and the shards it breaks into.

#include "Canvas.h"
#include "Noise.h"

// Colour of the far wall at a place on the screen, 480 x 280 from the top left of the play area: night blue panes that
// take up the glow of the lava below.
inline const Ramp& domeHaze() {
    static const Ramp haze{0x101438, 0x16204c, 0x1e3060, 0x2c4474, 0x445480, 0x6c5c80, 0x98647c};
    return haze;
}

// `texel` is how many pixels of the screen one pixel of the picture covers, `left` where the picture begins.
inline void paintDomeWall(Canvas& canvas, Vec2 texel, float left = 0) {
    constexpr float spacing = 80;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = left + (static_cast<float>(x) + 0.5f) * texel.x, py = (static_cast<float>(y) + 0.5f) * texel.y;
            float aside = (px - 240) / 240, down = py / 280;
            float bow = aside * aside * 26; // the wall curves away: hoops sag towards the sides
            float column = px / spacing, hoop = (py - bow + 46) / 70;
            float fromRib = std::fabs(column - std::round(column)) * spacing, fromHoop = (hoop - std::floor(hoop)) * 70;
            int pane = cellOf(column) + 10 * cellOf(hoop);
            float light = down * 0.82f + chance(pane, 3, 7, -0.05f, 0.05f);
            // Reflections lie slantwise across every pane.
            float slant = std::fmod(px + py * 0.8f + static_cast<float>(pane) * 37, 150.0f);
            if (slant < 26)
                light += 0.09f;
            Rgb color = domeHaze().pick(light, x, y, 0.8f);
            if (fromRib < 3 || fromHoop < 4)
                color = mix(domeHaze().blend(light * 0.6f), 0x080a1c, 0.45f);
            else if (fromRib < 5 && px > std::round(column) * spacing)
                color = mix(color, 0x90b0d8, 0.4f);
            else if (fromHoop < 6.2f)
                color = mix(color, 0x90b0d8, 0.45f);
            canvas.paint(x, y, color);
        }
}

// A splinter of it, tumbling; `step` 0 to 1 is one turn.
inline void paintGlassShard(Canvas& canvas, float step) {
    static const Ramp glass{0x1c3468, 0x34609c, 0x5c98cc, 0x98d0f0, 0xd8f6ff, 0xffffff};
    constexpr Vec2 corners[] = {{-0.95f, 0.15f}, {-0.3f, -0.9f}, {0.35f, -0.55f},
                                {0.95f, -0.75f}, {0.55f, 0.35f}, {-0.15f, 0.9f}};
    float turn = step * 2 * pi, face = std::cos(turn), lean = std::sin(turn) * 0.35f;
    float width = static_cast<float>(canvas.width()) / 2 - 1, height = static_cast<float>(canvas.height()) / 2 - 1;
    std::vector<Vec2> outline;
    for (Vec2 corner : corners)
        outline.push_back({width + 1 + corner.x * width * (std::fabs(face) < 0.12f ? 0.12f : face),
                           height + 1 + (corner.y + corner.x * lean) * height * 0.92f});
    // The more it faces the light, the brighter; in between it flashes.
    float shine = 0.35f + 0.3f * face * face, flash = std::pow(std::fabs(std::cos(turn - 0.7f)), 24.0f);
    Canvas pane(canvas.width(), canvas.height());
    pane.polygon(outline, 0xffffff);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            if (!pane.solid(x, y))
                continue;
            float across = static_cast<float>(x) / width - static_cast<float>(y) / height;
            float light = shine + across * 0.22f + flash * 0.5f;
            if (std::fabs(across - 0.25f + step) < 0.16f)
                light += 0.25f;
            canvas.put(x, y, pixelOf(glass.pick(light, x, y, 0.6f), 0.62f + 0.3f * flash));
        }
    for (std::size_t i = 0, j = outline.size() - 1; i < outline.size(); j = i++)
        canvas.line(outline[j].x, outline[j].y, outline[i].x, outline[i].y,
                    outline[i].x + outline[i].y < outline[j].x + outline[j].y ? Rgb(0xffffff) : Rgb(0x7cb4e0));
}

// Cracks run from one point to all sides; `reach` is how far, in pixels.
inline void paintCracks(Canvas& canvas, Vec2 from, Vec2 reach, int rays, int seed) {
    std::vector<std::vector<Vec2>> paths;
    for (int ray = 0; ray < rays; ++ray) {
        float angle = (static_cast<float>(ray) + chance(ray, 1, seed) * 0.7f) / static_cast<float>(rays) * 2 * pi;
        std::vector<Vec2> path{from};
        for (int knot = 1; knot <= 6; ++knot) {
            float bend = angle + chance(ray, knot, seed + 1, -0.22f, 0.22f), far = static_cast<float>(knot) / 6;
            path.push_back(from + Vec2{std::cos(bend) * reach.x * far, std::sin(bend) * reach.y * far});
        }
        paths.push_back(path);
    }
    auto crack = [&](Vec2 a, Vec2 b, float strength) {
        canvas.line(a.x + 1, a.y, b.x + 1, b.y, 0x203c70, strength * 0.7f);
        canvas.line(a.x, a.y, b.x, b.y, 0xffffff, strength);
    };
    for (std::size_t ray = 0; ray < paths.size(); ++ray) {
        const std::vector<Vec2>&path = paths[ray], &next = paths[(ray + 1) % paths.size()];
        for (std::size_t knot = 1; knot < path.size(); ++knot) {
            crack(path[knot - 1], path[knot], 1 - static_cast<float>(knot) * 0.06f);
            if (chance(static_cast<int>(ray), static_cast<int>(knot), seed + 5) < 0.62f)
                crack(path[knot], next[knot], 0.75f);
        }
    }
}
