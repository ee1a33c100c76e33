// Small scenes of the journey in the lit windows, drawn as shadows against the lamps.

#include "parts.h"

using namespace metropolis;

namespace {
constexpr int wide = 48, high = 37;
constexpr Rgb dark = 0x32122e, seat = 0x8c3a34;

class Cabin {
public:
    Canvas canvas{wide, high}, figures{wide, high}, front{wide, high};

    Cabin(float light, const Ramp& colors = lamp) {
        for (int y = 0; y < high; ++y)
            for (int x = 0; x < wide; ++x)
                canvas.paint(x, y, colors.pick(light - static_cast<float>(y) * 0.016f, x, y, 0.5f));
    }
    void seats() {
        for (float x : {3.0f, 42.0f}) {
            oval(canvas, {x, 27}, 7, 9, seat);
            canvas.rectangle(cellOf(x) - 7, 27, 14, 10, seat);
        }
    }
    void oval(Vec2 at, float across, float down) { oval(figures, at, across, down, dark); }
    void shape(const std::vector<Vec2>& outline) { figures.polygon(outline, dark); }
    // Down to the waist; `at` is the chin, `looks` -1 to the left and 1 to the right.
    void person(Vec2 at, float looks, float size = 1) {
        oval({at.x, at.y - 5 * size}, 4.2f * size, 5.2f * size);
        shape({{at.x + looks * 3 * size, at.y - 7 * size},
               {at.x + looks * 6 * size, at.y - 4 * size},
               {at.x + looks * 3 * size, at.y - 1}});
        shape({{at.x - 2, at.y - 2}, {at.x + 2, at.y - 2}, {at.x + 2.4f, at.y + 4}, {at.x - 2.4f, at.y + 4}});
        oval({at.x, at.y + 13 * size}, 8 * size, 11 * size);
    }
    void hat(Vec2 chin, float brim, float crown) {
        figures.rectangle(cellOf(chin.x - brim), cellOf(chin.y) - 9, cellOf(brim * 2), 2, dark);
        shape({{chin.x - crown, chin.y - 8},
               {chin.x - crown + 0.6f, chin.y - 14},
               {chin.x + crown - 1, chin.y - 13},
               {chin.x + crown, chin.y - 8}});
    }
    void table(int x) { // with its lamp
        figures.rectangle(x, 24, 1, 9, dark);
        figures.rectangle(x - 8, 33, 17, 4, dark);
        front.polygon({{x - 1.0f, 17}, {x + 2.0f, 17}, {x + 5.0f, 24}, {x - 4.0f, 24}}, 0xf05058);
        front.rectangle(x - 3, 23, 7, 1, 0xffc4a0);
    }
    void newspaper(int x, int y) {
        front.polygon({{x + 0.0f, y + 0.0f}, {x + 13.0f, y + 2.0f}, {x + 12.0f, y + 15.0f}, {x - 1.0f, y + 13.0f}},
                      0xfff4e0);
        front.rectangle(x + 1, y + 2, 8, 2, 0x9c6c70);
        for (int line = 6; line < 12; line += 2)
            front.rectangle(x + 1, y + line, line % 4 ? 9 : 10, 1, 0xd8b8a0);
        figures.rectangle(x + 11, y + 8, 4, 4, dark); // his hand
    }
    // Somebody with too many joints stands behind the blind.
    void blind() {
        for (int y = 0; y < high - 3; ++y)
            canvas.rectangle(0, y, wide, 1, coral.step(y % 5 == 4 ? 3 : y % 5 == 0 ? 5 : 4));
        constexpr Rgb shade = 0x8c2450;
        auto leg = [&](std::initializer_list<Vec2> joints) {
            for (const Vec2* to = joints.begin() + 1; to != joints.end(); ++to)
                for (float off : {0.0f, 1.0f})
                    canvas.line(to[-1].x + off, to[-1].y, to->x + off, to->y, shade);
        };
        oval(canvas, {27, 15}, 6, 4.4f, shade);
        oval(canvas, {33, 27}, 6, 11, shade);
        canvas.polygon({{23, 14}, {15, 17}, {19, 20}, {24, 18}}, shade);
        leg({{24, 12}, {21, 6}, {13, 3}});
        leg({{28, 11}, {27, 5}, {20, 1}});
        leg({{30, 25}, {21, 22}, {17, 28}, {13, 24}});
        leg({{17, 28}, {14, 31}});
        leg({{35, 22}, {42, 14}, {39, 7}, {42, 4}});
    }
    // It feels its way down from the ceiling, to where somebody has just left his hat.
    void feeler() {
        static const Rgb skin[] = {0x3c1650, 0x6c2c6c, 0xa44c78};
        for (float t = 0; t < 1; t += 0.01f) {
            Vec2 at{33 - 13 * std::sin(t * 3.4f), t * 23 - 1};
            float thick = 3.6f - t * 2.2f;
            figures.disc(at.x, at.y, thick, skin[0]);
            front.disc(at.x - 0.7f, at.y - 0.4f, thick * 0.6f, skin[1]);
            if (cellOf(t * 100) % 14 < 3)
                front.disc(at.x - 0.8f, at.y, thick * 0.5f, skin[2]);
        }
        figures.rectangle(12, 33, 20, 4, dark);
        hat({20, 41}, 6, 4);
    }

    // He tosses a pancake.
    void cook() {
        person({33, 24}, -1);
        shape({{30, 14}, {28, 5}, {31, 2}, {37, 2}, {40, 5}, {38, 14}});
        shape({{27, 28}, {18, 25}, {17, 28}, {27, 34}}); // his arm, and the pan
        figures.rectangle(5, 25, 13, 3, dark);
        oval(front, {15, 14}, 6, 2.6f, amber.step(2));
        oval(front, {15, 13}, 6, 2, amber.step(4));
    }
    void bassPlayer() {
        person({32, 20}, -1);
        hat({32, 20}, 6, 4);
        constexpr Rgb wood = 0xbc4c30, string = 0xffc4a0;
        const auto body = [this](Rgb color, float smaller) {
            oval(front, {17, 34}, 9 - smaller, 8 - smaller, color);
            oval(front, {18, 24}, 7 - smaller, 6 - smaller, color);
        };
        body(dark, 0);
        body(wood, 1.2f);
        front.polygon({{18, 26}, {21, 1}, {24, 1}, {20, 26}}, dark);
        front.line(19, 34, 22, 4, string);
        front.line(8, 29, 29, 32, string); // the bow
        shape({{27, 22}, {21, 12}, {23, 10}, {31, 20}});
    }
    // It fills its cabin, and looks out.
    void largeGuest() {
        oval(canvas, {24, 18}, 40, 40, chitin.step(1));
        for (float y = 2; y < high; y += 7)
            canvas.line(0, y + 5, wide, y - 3, chitin.step(2));
        oval(canvas, {24, 19}, 15, 12, chitin.step(0));
        oval(canvas, {24, 19}, 13, 10, lamp.step(4));
        oval(canvas, {23, 19}, 8, 9, amber.step(2));
        oval(canvas, {23, 19}, 6, 7, amber.step(3));
        oval(canvas, {23, 19}, 2, 7, dark);
        canvas.rectangle(25, 14, 3, 3, lamp.step(5));
    }
    // A gentleman with enough arms for his tea.
    void teaDrinker() {
        oval({23, 18}, 8, 8);
        shape({{17, 22}, {29, 22}, {33, 37}, {13, 37}});
        hat({23, 17}, 7, 5);
        for (float side : {-1.0f, 1.0f}) {
            for (float t = 0; t < 1; t += 0.02f)
                figures.disc(23 + side * (5 + 9 * std::sin(t * 2)), 33 - t * 9 + std::sin(t * pi) * 4, 2.6f - t, dark);
            const int cup = cellOf(23 + side * 13) - 3;
            front.rectangle(cup, 20, 6, 4, coral.step(3));
            front.rectangle(cup, 20, 6, 1, coral.step(5));
            front.rectangle(cellOf(23 + side * 3) - 1, 16, 2, 2, amber.step(4));
        }
    }
    // The upper berth is taken too.
    void sleeper() {
        constexpr Rgb skin = 0xf8b898, linen = 0xdceaff;
        figures.rectangle(0, 9, wide, 3, dark);
        front.polygon({{23, 12}, {27, 12}, {27, 17}, {33, 18}, {33, 20}, {23, 20}}, skin);
        front.polygon({{0, 28}, {13, 26}, {15, 37}, {0, 37}}, linen);
        oval(front, {13, 26}, 5, 4.4f, skin);
        front.polygon({{8, 24}, {14, 20}, {17, 22}, {11, 29}}, coral.step(2)); // his nightcap
        front.polygon({{17, 29}, {27, 25}, {48, 27}, {48, 37}, {15, 37}}, coral.step(2));
        front.polygon({{17, 29}, {27, 25}, {48, 27}, {48, 29}, {27, 27}, {18, 31}}, coral.step(4));
    }
    // Somebody's bird travels here.
    void luggage() {
        const auto suitcase = [this](int x, int y, int across, int down, const Ramp& leather) {
            front.rectangle(x, y, across, down, leather.step(2));
            front.rectangle(x, y, across, 1, leather.step(4));
            for (int strap : {x + 3, x + across - 5})
                front.rectangle(strap, y, 2, down, leather.step(1));
            front.rectangle(x + across / 2 - 2, y - 2, 4, 2, dark);
        };
        suitcase(1, 28, 24, 9, amber);
        suitcase(5, 18, 18, 8, mint);
        suitcase(27, 26, 14, 11, coral);
        oval(front, {33, 14}, 7, 10, dark);
        oval(front, {33, 14}, 6, 9, lamp.step(3));
        oval(front, {32, 17}, 3, 2.4f, coral.step(2));
        front.disc(34.5f, 14, 1.6f, coral.step(2));
        for (int x = 29; x < 39; x += 3)
            front.rectangle(x, 6, 1, 17, dark);
        front.rectangle(26, 22, 14, 2, dark);
    }

    // Windows lean, but for the one in the door, which is a disc.
    bool behindGlass(int x, int y, bool inTheDoor) const {
        const float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f, lean = (high - py) * 0.35f;
        return inTheDoor ? length(px - 24, py - 18) < 11 : px > lean && px < lean + windowWide;
    }
    void finish(Canvas& train, int left, int bottom, bool inTheDoor) {
        for (int y = 0; y < high; ++y) // the lamps shine round them
            for (int x = 0; x < wide; ++x)
                if (figures.solid(x, y)) {
                    bool edge = !figures.solid(x, y - 1) || !figures.solid(x - 1, y);
                    canvas.paint(x, y, edge ? Rgb(0x9c4434) : colorOf(figures.at(x, y)));
                }
        canvas.stamp(front, 0, 0);
        for (int y = 0; y < high; ++y)
            for (int x = 0; x < wide; ++x) {
                if (!behindGlass(x, y, inTheDoor))
                    continue;
                const int streak = x + y - 34;
                Rgb color = colorOf(canvas.at(x, y));
                if ((streak >= 0 && streak < 6) || streak == 8)
                    color = mix(color, 0xffe8f0, brightness(color) > 0.4f ? 0.4f : 0.12f);
                if (y == 0 || !behindGlass(x - 1, y, inTheDoor))
                    color = mix(color, 0x741650, 0.45f); // the frame stands before the glass
                train.put(left + x, bottom - high + y, pixelOf(color));
            }
    }

private:
    static void oval(Canvas& on, Vec2 at, float across, float down, Rgb color) {
        std::vector<Vec2> rim;
        for (float i = 0; i < 24; ++i)
            rim.push_back({at.x + std::cos(i / 12 * pi) * across, at.y + std::sin(i / 12 * pi) * down});
        on.polygon(rim, color);
    }
};
}

void paintCabin(Canvas& train, int x, int y, Scene scene) {
    Cabin cabin = scene == Scene::sleeper ? Cabin(0.72f, ink) : Cabin(scene == Scene::lateGuest ? 0.72f : 0.98f);
    if (scene < Scene::waiter)
        cabin.seats();
    switch (scene) {
    case Scene::couple:
        cabin.table(24);
        cabin.person({13, 23}, 1);
        cabin.hat({13, 23}, 7, 4);
        cabin.person({36, 24}, -1);
        cabin.oval({40, 16}, 3, 3); // her bun
        break;
    case Scene::reader:
        cabin.person({32, 21}, -1);
        cabin.hat({32, 21}, 7, 4.4f);
        cabin.newspaper(13, 18);
        break;
    case Scene::toast:
        cabin.person({12, 24}, 1);
        cabin.person({37, 24}, -1);
        cabin.hat({37, 24}, 6, 4);
        cabin.shape({{14, 30}, {21, 20}, {23, 21}, {17, 34}});
        cabin.shape({{35, 30}, {28, 20}, {26, 21}, {32, 34}});
        for (float x : {21.0f, 28.0f}) {
            cabin.front.polygon({{x - 3, 11}, {x + 3, 11}, {x, 17}}, coral.step(2));
            cabin.front.rectangle(cellOf(x) - 1, 16, 1, 5, dark);
        }
        break;
    case Scene::cook:
        cabin.cook();
        break;
    case Scene::bassPlayer:
        cabin.bassPlayer();
        break;
    case Scene::largeGuest:
        cabin.largeGuest();
        break;
    case Scene::teaDrinker:
        cabin.teaDrinker();
        break;
    case Scene::sleeper:
        cabin.sleeper();
        break;
    case Scene::luggage:
        cabin.luggage();
        break;
    case Scene::waiter:
        cabin.person({33, 16}, -1);
        cabin.shape({{27, 22}, {18, 19}, {18, 16}, {29, 19}});
        cabin.figures.rectangle(12, 14, 14, 1, dark);
        cabin.figures.rectangle(15, 7, 3, 7, dark); // a bottle and a glass
        cabin.figures.rectangle(16, 4, 1, 3, dark);
        cabin.figures.rectangle(21, 9, 3, 3, dark);
        cabin.figures.rectangle(22, 12, 1, 2, dark);
        break;
    case Scene::shadow:
        cabin.blind();
        break;
    case Scene::ladyWithDog:
        cabin.person({34, 22}, -1);
        cabin.hat({34, 22}, 10, 5);
        cabin.oval({16, 24}, 4, 4);
        cabin.shape({{14, 22}, {9, 26}, {14, 28}});
        cabin.shape({{17, 22}, {21, 18}, {22, 29}});
        cabin.oval({18, 34}, 5, 7);
        break;
    case Scene::lateGuest:
        cabin.feeler();
        break;
    case Scene::kiss:
        cabin.person({20, 20}, 1);
        cabin.hat({20, 20}, 7, 4);
        cabin.person({28, 21}, -1, 0.9f);
        break;
    case Scene::conductor:
    case Scene::atTheDoor:
        cabin.person({26, 21}, 1);
        cabin.figures.rectangle(20, 11, 14, 2, dark); // his cap
        cabin.figures.rectangle(20, 8, 10, 3, dark);
        break;
    }
    cabin.finish(train, x, y, scene == Scene::atTheDoor);
}
