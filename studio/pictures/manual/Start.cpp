// The first half of the book: why, with what, and how hard.

#include "Page.h"

#include "Buttons.h"
#include "PlayerShip.h"
#include "Worlds.h"
#include "sheet_options.h"
#include "sheet_space.h"

#include <span>

namespace {
Canvas starryGround(Page& page, int width, int height) {
    Canvas ground = page.album.cut("space", sheets::space::warpTunnel);
    Canvas picture(width, height);
    for (int x = 0; x < width; x += ground.width())
        for (int y = 0; y < height; y += ground.height())
            picture.stamp(ground, x, y);
    return picture;
}

// Both makes of controller have the same things on them.
Canvas pad(int platform) {
    const Ramp& shell = platform == 1 ? ramps::iron : ramps::red;
    const Ramp& trim = platform == 1 ? ramps::steel : ramps::iron;
    Material body{.ramp = shell, .shine = 0.7f, .dither = 0.3f}, soft = dull(ramps::iron);
    Model model;
    model.add(leftAndRight(capsule({62, 60, -10}, {46, 60, -10}, 9, 9)),
              {.ramp = trim, .shine = 0.8f, .dither = 0.2f}); // shoulders
    if (platform == 1) {                                      // round horns
        model.add(ellipsoid({0, 18, 0}, {84, 40, 20}), body);
        model.melt(14, leftAndRight(capsule({70, 10, 0}, {92, -58, -4}, 26, 17)), body);
    } else { // cut like a gem
        model.add(plate({{-70, 58},
                         {70, 58},
                         {104, 30},
                         {108, -56},
                         {84, -64},
                         {56, -26},
                         {-56, -26},
                         {-84, -64},
                         {-108, -56},
                         {-104, 30}},
                        0, 17, 11),
                  body);
    }
    model.add(ellipsoid({0, 26, 14}, {26, 12, 6}), {.ramp = trim, .shine = 0.6f, .dither = 0.3f});
    model.add(joined(box({-58, 26, 18}, {17, 6, 7}, 2), box({-58, 26, 18}, {6, 17, 7}, 2)), soft); // directions
    for (float x : {-28.0f, 28.0f}) {                                                              // sticks
        model.add(cylinder({x, -8, 12}, {x, -8, 22}, 15), soft);
        model.add(ring({x, -8, 25}, {0, 0, 1}, 10, 3.4f), {.ramp = ramps::iron, .shine = 0.8f, .dither = 0.2f});
        model.add(ellipsoid({x, -8, 23}, {10, 10, 4}), soft);
    }
    constexpr Vec2 keys[] = {{58, 42}, {74, 26}, {58, 10}, {42, 26}};
    const Ramp* colors[] = {&ramps::steel, &ramps::glass, &ramps::gold, &ramps::steel}; // the two that matter shine
    for (int i = 0; i < 4; ++i) {
        model.add(cylinder({keys[i].x, keys[i].y, 10}, {keys[i].x, keys[i].y, 21}, 8.6f), soft);
        model.add(ellipsoid({keys[i].x, keys[i].y, 22}, {7, 7, 4.5f}),
                  {.ramp = *colors[i], .shine = 1.2f, .dither = 0.2f});
    }
    model.add(ellipsoid({0, 26, 20}, {6, 4, 3}), glowing(ramps::orange)); // menu
    Canvas picture(260, 160);
    draw(picture, model, {.pose = rolled(-12), .origin = {130, 74}});
    picture.outline(0x201828);
    return picture;
}

// The keys that the game knows are lit. A letter is a key that bears it, * one without, # one that does nothing; each -
// makes the key before it half a key wider, a space leaves half a key free.
Canvas keyboard() {
    constexpr std::string_view rows[] = {"*#### #### ##*#",  "############*--",      "#-#########P##-",
                                         "#-AS########*---", "#--ZX#########--   ^", "#-#-#--------------#-#- <v>"};
    constexpr int pitch = 14;
    Canvas picture(260, 6 * pitch + 12);
    Model slab;
    slab.add(box({0, 0, 0}, {129, 6 * pitch / 2 + 5, 4}, 4), {.ramp = ramps::iron, .shine = 0.4f, .dither = 0.3f});
    draw(picture, slab, {.shadows = false});
    for (int row = 0; row < 6; ++row) {
        int x = 7, y = 6 + row * pitch;
        for (std::size_t i = 0; i < rows[row].size(); ++i) {
            char key = rows[row][i];
            if (key == ' ') {
                x += pitch / 2;
                continue;
            }
            int width = pitch - 1;
            for (; i + 1 < rows[row].size() && rows[row][i + 1] == '-'; ++i)
                width += pitch / 2;
            const Ramp& tone = key == '#' ? ramps::steel.darker(0.7f) : ramps::blue;
            picture.rectangle(x, y, width, pitch - 1, tone.step(0));
            picture.rectangle(x, y, width - 1, pitch - 3, tone.step(4));
            picture.rectangle(x + 1, y + 1, width - 2, pitch - 4, tone.step(3));
            if (std::string_view("^<v>").find(key) != std::string_view::npos) {
                Vec2 middle{static_cast<float>(x) + 6.5f, static_cast<float>(y) + 6};
                Vec2 tip = key == '^' ? Vec2{0, -3} : key == 'v' ? Vec2{0, 3} : Vec2{key == '<' ? -3.0f : 3.0f, 0};
                Vec2 side{tip.y, tip.x};
                picture.polygon({middle + tip, middle - tip + side, middle - tip - side}, 0xffffff);
            } else if (key != '#' && key != '*') {
                write(picture, x + 4, y + 3, {&key, 1}, 0xffffff);
            }
            x += width + 1;
        }
    }
    picture.outline(0x201828);
    return picture;
}

// What the pages about the controls show and tell, numbered from 1.
struct Control {
    Vec2 tag, place; // on the picture
    std::string_view name, what;
    int button = -1; // a ControllerButton, shown beside the text
};
constexpr int north = int(ControllerButton::north), back = int(ControllerButton::back),
              confirm = int(ControllerButton::confirm);
constexpr Control padControls[] = {
    {{-26, 34}, {60, 46}, "DIRECTIONS", "FLY THE SHIP. IN MENUS: CHOOSE."},
    {{-26, 104}, {92, 82}, "LEFT STICK", "THE SAME, WITH FEELING: A LITTLE PUSH IS A LITTLE SPEED."},
    {{284, 78}, {192, 64}, "LOWER BUTTON", "+FIRE+. KEEP IT DOWN, IT WILL NOT WEAR OUT. IN MENUS: YES.", confirm},
    {{284, 44}, {208, 46}, "RIGHT BUTTON", "+BOOST+. IN MOST MENUS: BACK.", back},
    {{226, -4}, {190, 30}, "UPPER BUTTON", "+PAUSE+, FOR TEA AND EMERGENCIES.", north},
    {{30, -4}, {72, 12}, "LEFT SHOULDER", "THE WEAPON BEFORE."},
    {{176, -4}, {180, 12}, "RIGHT SHOULDER", "THE NEXT WEAPON."},
    {{130, -4}, {130, 44}, "MENU", "PAUSES TOO."}};
constexpr Control keyboardControls[] = {
    {{230, 118}, {230, 89}, "ARROWS", "FLY THE SHIP. IN MENUS: CHOOSE."},
    {{41, 118}, {41, 75}, "Z OR RETURN", "+FIRE+. KEEP IT DOWN, IT WILL NOT WEAR OUT. IN MENUS: YES.", confirm},
    {{75, 118}, {56, 75}, "X OR BACKSPACE", "+BOOST+. IN MOST MENUS: BACK.", back},
    {{160, -18}, {160, 34}, "P OR ESCAPE", "+PAUSE+, FOR TEA AND EMERGENCIES.", north},
    {{-26, 54}, {28, 54}, "A", "THE WEAPON BEFORE."},
    {{62, -18}, {49, 48}, "S", "THE NEXT WEAPON."},
    {{200, -18}, {182, 6}, "F11", "THE WHOLE SCREEN, OR A WINDOW."}};
std::span<const Control> controlsOf(int platform) {
    return platform == 2 ? std::span<const Control>(keyboardControls) : padControls;
}
}

void story(Page& page) {
    page.paper("THE STORY SO FAR", ramps::violet);
    int x = page.left(), y = 40;
    y = page.text(x, y, Page::width,
                  "SIX WORLDS CIRCLE A FAR SUN. THEY HAD OCEANS, GLACIERS, GARDENS AND ONE VERY GOOD BAKERY. THEN +THE "
                  "MASTER+ FOUND THEM, AND THE MASTER HAS NEVER GROWN UP.");
    y = page.text(
        x, y, Page::width,
        "HE HEATED ONE WORLD UNTIL IT RAN, AND FROZE THE NEXT TO HEAR IT CRACK. HE POURED OUT A SEA. HE LEFT ONE IN "
        "THE RAIN TILL IT RUSTED, AND ANOTHER SWITCHED ON ALL NIGHT. THE BIGGEST HE KEPT FOR HIMSELF.");
    Canvas toys(226, 62);
    Canvas ground = starryGround(page, 226, 62);
    toys.stamp(ground, 0, 0);
    constexpr World row[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis, World::planet};
    for (int i = 0; i < 6; ++i) {
        float radius = i == 5 ? 23 : 12 + static_cast<float>(i % 3);
        Vec2 at{18 + static_cast<float>(i) * 33 + (i == 5 ? 12.0f : 0),
                31 + (i % 2 ? 8.0f : -8.0f) * (i < 5 ? 1.0f : 0)};
        paintWorld(toys, row[i], at, radius);
    }
    page.photo(toys, x + 2, y + 2, "SIX TOYS. HANDLE WITH CARE.");
    page.text(x + 244, y + 4, Page::width - 244, "NOW HE IS BORED, AND HAS WRITTEN TO EARTH TO ASK FOR MORE.");
    page.text(x + 244, y + 50, Page::width - 244, "EARTH IS SENDING +ONE SHIP+.");
    page.text(x, 206, Page::width, "IT IS THE ONLY ONE WITH A FULL TANK. YOU ARE SITTING IN IT.");
}

void mission(Page& page) {
    page.paper("YOUR MISSION", ramps::crimson);
    int x = page.left();
    int y = page.text(
        x, 40, Page::width,
        "FREE +FIVE WORLDS+, IN ANY ORDER YOU LIKE. EACH HAS ITS OWN WEATHER AND SOMETHING VERY LARGE AT THE END.");
    Canvas map = starryGround(page, 358, 106);
    constexpr World five[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis};
    constexpr std::string_view names[] = {"FIRE", "ICE", "WATER", "WASTELAND", "METROPOLIS"};
    constexpr Vec2 places[] = {{34, 26}, {96, 58}, {34, 78}, {164, 24}, {164, 80}};
    Vec2 goal{288, 52};
    for (int i = 0; i < 5; ++i)
        for (float t = 0.12f; t < 0.78f; t += 0.045f) { // all ways lead to the Planet
            Vec2 at = places[i] + (goal - places[i]) * t;
            map.rectangle(static_cast<int>(at.x), static_cast<int>(at.y), 2, 1, 0xffc850);
        }
    for (int i = 0; i < 5; ++i) {
        paintWorld(map, five[i], places[i], 14);
        write(map, static_cast<int>(places[i].x) - widthOf(names[i], tinyLetters) / 2,
              static_cast<int>(places[i].y) + 16, names[i], 0xd8e4ff);
    }
    planetRing(map, goal, 42, 58, false);
    paintWorld(map, World::planet, goal, 35);
    planetRing(map, goal, 42, 58, true);
    write(map, 271, 94, "PLANET", 0xffd0a0);
    page.photo(map, x, y);
    y += 122;
    y = page.text(
        x, y, Page::width,
        "WHEN ALL FIVE ARE FREE, THE WAY TO +THE PLANET+ OPENS. ITS OWNER IS AT HOME AND DOES NOT LIKE TO LOSE.");
    page.text(x, y, Page::width, "ON BEGINNER THE ADVENTURE ENDS AFTER FIVE WORLDS.");
}

void controller(Page& page) {
    const bool keys = page.platform == 2;
    page.paper(keys ? "YOUR KEYBOARD" : "YOUR CONTROLLER", ramps::blue);
    int x = page.left() + 53, y = keys ? 70 : 50, number = 0;
    page.sprite(keys ? keyboard() : pad(page.platform), x, y);
    for (const Control& control : controlsOf(page.platform)) {
        int tagX = x + static_cast<int>(control.tag.x), tagY = y + static_cast<int>(control.tag.y);
        page.pointer(tagX, tagY, x + static_cast<int>(control.place.x), y + static_cast<int>(control.place.y));
        page.tag(tagX, tagY, ++number);
    }
    page.text(page.left(), 213, Page::width, "THE NUMBERS ARE EXPLAINED ON THE NEXT PAGE.");
}

void controls(Page& page) {
    page.paper("WHO DOES WHAT", ramps::blue);
    int x = page.left(), y = 42, number = 0;
    for (const Control& control : controlsOf(page.platform)) {
        page.tag(x + 7, y + 4, ++number);
        page.heading(x + 20, y, control.name, ramps::blue);
        int end = page.text(x + 138, y + 1, 196, control.what);
        if (control.button >= 0) {
            Canvas key(15, 15);
            controllerButton(key, page.platform, ControllerButton(control.button));
            page.sprite(key, x + 346, y - 2);
        }
        y = std::max(end, y + 16) + 3;
    }
    if (page.platform == 2)
        page.text(x, 213, Page::width, "LETTERS GO BY THEIR PLACE ON AN ENGLISH KEYBOARD.");
}

void modes(Page& page) {
    using namespace sheets::options;
    page.paper("TWO WAYS TO PLAY", ramps::teal);
    int x = page.left();
    page.sprite(page.album.cut("options", modeSave), x, 44);
    int y = page.text(x + 212, 46, Page::width - 212,
                      "EVERY WORLD YOU FREE IS +SAVED+. CONTINUE AS OFTEN AS YOU LIKE, TODAY OR NEXT YEAR.");
    page.text(x + 212, y - 2, Page::width - 212, "POINTS COUNT ONCE.");
    page.sprite(page.album.cut("options", modeCredits), x, 118);
    y = page.text(x + 212, 120, Page::width - 212,
                  "FOUR CREDITS, NOTHING SAVED, AND A CONTINUE SETS THE SCORE TO ZERO.");
    page.text(x + 212, y - 2, Page::width - 212, "POINTS COUNT +FOUR TIMES+.");
    page.text(x, 188, Page::width,
              "BOTH START WITH NINE SHIPS. THE FIRST IS FOR SEEING THE END, THE SECOND FOR BEING SEEN AT THE TOP OF "
              "THE LISTS.");
}

void difficulties(Page& page) {
    using namespace sheets::options;
    page.paper("HOW HARD?", ramps::orange);
    int x = page.left(), y = 42;
    struct Level {
        Rect picture;
        std::string_view what;
    };
    constexpr Level levels[] = {
        {difficultyBeginner, "SHORT WORLDS, PATIENT ENEMIES, NO GAMES IN THE WARP. A FINE AFTERNOON."},
        {difficultyEasy, "ALL SIX WORLDS. ENEMIES AIM, BUT THEY APOLOGIZE."},
        {difficultyNormal, "AS IT WAS MEANT. POINTS COUNT ONE AND A HALF TIMES."},
        {difficultyHard, "EVERYTHING SHOOTS, ALSO THE SCENERY. POINTS COUNT DOUBLE."}};
    for (const Level& level : levels) {
        page.sprite(page.album.cut("options", level.picture), x, y);
        page.text(x + 212, y + 1, Page::width - 212, level.what);
        y += 44;
    }
}

void choosingAWorld(Page& page) {
    using namespace sheets::space;
    page.paper("CHOOSING A WORLD", ramps::violet);
    int x = page.left();
    Canvas screen = starryGround(page, 176, 132);
    auto put = [&](Rect piece, int left, int top, int scale = 1) {
        screen.stamp(page.album.cut("space", piece).enlarged(scale), left, top);
    };
    screen.rectangle(0, 88, 176, 1, 0xffffff);
    screen.rectangle(112, 0, 1, 132, 0xffffff);
    put(worldPlanet, 40, 28);
    put(worldIce, 14, 20);
    put(worldFire, 134, 54);
    put(worldWater, 84, 60, 2);
    put(worldWastelandDone, 18, 92);
    put(worldMetropolis, 130, 8);
    page.photo(screen, x, 44, "AIM FIRST, ASK LATER");
    int column = x + 196, wide = Page::width - 196;
    page.tag(column + 6, 50, 1);
    int y = page.text(column + 18, 46, wide - 18, "PRESS +LEFT+ OR +RIGHT+. THE CROSSHAIR HUNTS THE NEXT WORLD DOWN.");
    page.tag(column + 6, y + 4, 2);
    y = page.text(column + 18, y, wide - 18, "FOUR SMALL SCREENS SHOW WHAT WAITS THERE. RECEPTION IS POOR.");
    page.tag(column + 6, y + 4, 3);
    y = page.text(column + 18, y, wide - 18, "IF YOU STILL WANT TO GO:");
    Canvas go = page.album.cut("space", goButton);
    constexpr Rect keys[] = {goButtonConfirmP1, goButtonConfirmP2, goButtonConfirmP3};
    go.stamp(page.album.cut("space", keys[page.platform - 1]), 52, 5);
    page.sprite(go, column + 30, y);
    page.text(x, 206, Page::width, "BURNED OUT WORLDS ARE FREE ALREADY. THE PLANET STAYS DARK UNTIL ALL FIVE ARE.");
}
