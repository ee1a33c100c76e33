#pragma once

// Buttons and plates of the menus, and the pictures of the controller's own buttons, which several sheets show.

#include "Letters.h"
#include "Model.h"

// A cut plate of metal with a bright rim; the middle stays quiet for the words on it.
inline void button(Canvas& canvas, const Ramp& metal, const Ramp& field) {
    float x = static_cast<float>(canvas.width()) / 2 - 1.2f, y = static_cast<float>(canvas.height()) / 2 - 1.2f,
          cut = std::min(7.0f, y * 0.5f);
    auto outline = [&](float in) {
        float a = x - in, b = y - in, c = cut - in * 0.4f;
        return std::vector<Vec2>{{-a + c, b}, {a, b}, {a, -b + c}, {a - c, -b}, {-a, -b}, {-a, b - c}};
    };
    Model plateModel;
    plateModel.add(without(plate(outline(0), 0, 3, 1), plate(outline(2.6f), 3, 3, 0.2f)),
                   {.ramp = metal, .shine = 0.8f, .dither = 0});
    Material quiet{.ramp = field, .shine = 0.2f, .dither = 0.7f};
    quiet.relief = [y](Vec3 p) { return p.y / y * 0.2f - 0.1f; };
    plateModel.add(plate(outline(2.4f), -1, 1, 0.2f), quiet);
    draw(canvas, plateModel, {.shadows = false});
    canvas.outline(0x0c0c18);
}

inline void words(Canvas& canvas, std::string_view text, const Lettering& letters, const Ramp& face) {
    writeMetal(canvas, (canvas.width() - widthOf(text, letters)) / 2, (canvas.height() - letters.height) / 2, text,
               letters, flatLetters(face, 0x0c0c18, 0));
}

// A key of the keyboard, and the letter on it.
inline void keyboardKey(Canvas& canvas, std::string_view letter) {
    bool small = canvas.width() < 30;
    float half = static_cast<float>(canvas.width()) / 2 - 1, face = half * (small ? 0.8f : 0.74f);
    Model cap;
    cap.add(box({0, 0, 0}, {half, half, 4}, small ? 2 : 4), {.ramp = ramps::blue.darker(0.8f), .dither = 0});
    cap.add(box({0, half * 0.1f, 4}, {face, face, 3}, 2), {.ramp = ramps::blue, .shine = 0.4f, .dither = 0});
    draw(canvas, cap, {.shadows = false});
    canvas.outline(0x080818);
    const Lettering letters = small ? smallLetters : Lettering{12, 13, 3, 0};
    writeMetal(canvas, (canvas.width() - letters.width) / 2, (canvas.height() - letters.height) / 2 - 1, letter,
               letters, flatLetters(ramps::white, 0x081040, 0));
}

// What the player presses: the four face buttons of a controller, one of them lit. Platform 2 is the keyboard.
enum class ControllerButton { north, back, confirm, west };
inline void controllerButton(Canvas& canvas, int platform, ControllerButton lit) {
    if (platform == 2)
        return keyboardKey(canvas, lit == ControllerButton::confirm ? "Z" : lit == ControllerButton::back ? "X" : "P");
    const Ramp& ground = platform == 1 ? ramps::iron : ramps::red;
    float size = static_cast<float>(canvas.width()) / 30;
    constexpr Vec2 dots[] = {{0, 6}, {6, 0}, {0, -6}, {-6, 0}};
    Model model;
    model.add(ellipsoid({0, 0, 0}, {14, 14, 7}), {.ramp = ground, .shine = 0.5f, .dither = 0});
    model.add(ring({0, 0, 1}, {0, 0, 1}, 13.2f, 1.2f), {.ramp = ramps::steel, .dither = 0});
    for (int i = 0; i < 4 && size == 1; ++i)
        model.add(sphere({dots[i].x, dots[i].y, 5}, i == static_cast<int>(lit) ? 3.3f : 2.4f),
                  i == static_cast<int>(lit) ? glowing(ramps::yellow) : dull(ramps::iron));
    draw(canvas, model, {.pose = sized(size)});
    canvas.outline(0x080818);
    for (int i = 0; i < 4 && size < 1; ++i) { // too small for balls: set by hand
        int x = canvas.width() / 2 + static_cast<int>(dots[i].x * 0.67f),
            y = canvas.width() / 2 - static_cast<int>(dots[i].y * 0.67f);
        bool on = i == static_cast<int>(lit);
        canvas.rectangle(x - 1, y - 1, 3, 3, on ? 0xffc020 : 0x0c0e1c);
        canvas.rectangle(x - 1, y - 1, 2, 2, on ? 0xfff0a0 : 0x2c3450);
    }
}
