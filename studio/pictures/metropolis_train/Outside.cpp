// The closed train. It is painted whole and then cut, so that its cars join.

#include "parts.h"

using namespace sheets::metropolis_train;
using namespace metropolis;

namespace {
Canvas drawn(const Model& model, int width, float from = 0) {
    Canvas picture(width, cellOf(roofTop));
    draw(picture, model, {.origin = {-from, roofTop}});
    return picture;
}

void paintCabins(Canvas& train, float left, std::initializer_list<Scene> scenes, float sill = roofTop - windowBottom) {
    float x = left + firstWindow;
    for (Scene scene : scenes) {
        paintCabin(train, cellOf(x), cellOf(sill), scene);
        x += windowStep;
    }
}

// Its two halves slide apart; `open` is how far. Below them it is dark, and something has grown there.
void paintRoof(Canvas& canvas, const Canvas& car, float open) {
    canvas.copy(car, 0, 0);
    const int middle = canvas.width() / 2, half = cellOf(open * 184) + 3;
    for (int x = middle - half; x < middle + half; ++x)
        for (int y = 0; y < canvas.height(); ++y) {
            const float across = static_cast<float>(x) / 9, down = static_cast<float>(y);
            const bool brace = (x + 1000) % 46 < 3, stem = std::fabs(noise(across, down / 7, 3) - 0.5f) < 0.07f;
            canvas.put(x, y,
                       pixelOf(y < 2   ? chrome.step(3 - y)
                               : brace ? chrome.step((x + 1000) % 46 ? 1 : 2)
                               : stem  ? chitin.step(y < 6 ? 1 : 2)
                                       : evening.pick((down - 3) * 0.055f, x, y, 0.5f)));
        }
    for (int side : {-1, 1}) { // the lips of the halves, with their lamps
        const int lip = side < 0 ? middle - half - 5 : middle + half;
        canvas.rectangle(lip, 0, 5, 11, chrome.step(3));
        canvas.rectangle(lip, 0, 5, 2, chrome.step(6));
        canvas.rectangle(side < 0 ? lip : lip + 4, 2, 1, 9, chrome.step(1));
        canvas.rectangle(lip + 1, 4, 3, 4, amber.step(4));
        canvas.rectangle(lip + 1, 4, 3, 1, amber.step(6));
    }
}

// It rushes past so fast that only long streaks are left of it.
void paintRail(Canvas& canvas) {
    static const Rgb rows[] = {chrome.step(5), chrome.step(4), chrome.step(2), ink.step(0)};
    canvas.rows([](int y) {
        if (y < 4)
            return rows[y];
        return y < 9 ? ink.step(2) : y == 9 ? rose.step(2) : y < 12 ? rose.step(0) : y < 22 ? ink.step(1) : ink.step(0);
    });
    for (int i = 0; i < 34; ++i) {
        const int x = cellOf(chance(i, 1, 3, 0, 510)), y = 4 + i * 7 % 25;
        const Rgb color = i % 6 == 0 ? dusk.step(2) : y < 9 ? ink.step(i % 2 ? 3 : 1) : ink.step(i % 3);
        for (int part : {0, canvas.width()})
            canvas.rectangle(x - part, y, 6 + i * 5 % 22, 1, color);
    }
}
}

void paintOutside(SpriteSheet& sheet) {
    Model express = expressRear();
    express.add(expressCar(), moved(rearLength, 0)).add(expressFront(), moved(rearLength + carLength, 0));
    Canvas train = drawn(express, 843);
    const int car = cellOf(rearLength), front = cellOf(rearLength + carLength);
    paintCabins(train, 0, {Scene::kiss, Scene::reader, Scene::couple});
    paintCabins(train, rearLength,
                {Scene::couple, Scene::reader, Scene::waiter, Scene::shadow, Scene::ladyWithDog, Scene::lateGuest,
                 Scene::kiss});
    paintCabin(train, car + 342, 85, Scene::atTheDoor);
    paintCabins(train, rearLength + carLength, {Scene::conductor});
    sheet.cut(trainRear, train, 0, 0);
    sheet.cut(trainCar, train, car, 0);
    sheet.cut(trainFront, train, front, 0);

    // Only their windows, for a car in which other people travel
    constexpr float high = windowTop - windowBottom;
    sheet.paint(trainOtherPassengers[0], [](Canvas& canvas) {
        paintCabins(canvas, -firstWindow,
                    {Scene::cook, Scene::toast, Scene::bassPlayer, Scene::teaDrinker, Scene::largeGuest}, high);
    });
    sheet.paint(trainOtherPassengers[1], [](Canvas& canvas) {
        paintCabins(canvas, -firstWindow, {Scene::sleeper, Scene::luggage}, high);
    });

    constexpr int whole = 84; // so much of the front car is left unbroken
    sheet.paint(trainFrontBroken, [&](Canvas& canvas) {
        canvas.copy(train.cut(front, 0, whole, canvas.height()), 0, 0);
        canvas.copy(drawn(expressFront(true), canvas.width() - whole, whole), whole, 0);
    });

    const Canvas top = train.cut(car, 0, 431, 13);
    sheet.paintEach(trainRoofOpening,
                    [&](Canvas& canvas, int step) { paintRoof(canvas, top, static_cast<float>(step) / 4); });
    sheet.paint(trainRail, paintRail);
    sheet.paint(trainSaber, [](Canvas& canvas) { saber(canvas); });
}
