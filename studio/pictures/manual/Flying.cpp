// The middle of the book: the ship and what it can do.

#include "Page.h"

#include "Buttons.h"
#include "PlayerShip.h"
#include "sheet_main.h"
#include "sheet_prestage.h"
#include "sheet_space.h"

using namespace sheets::main;

namespace {
// A piece of the game's screen, with what is put on it.
struct Shot {
    // Only borrowed, for its album, so the page must outlive the shot.
    Page& page;
    Canvas picture;

    Shot(Page& on, int width, int height) : page(on), picture(width, height) {
        Canvas ground = page.album.cut("space", sheets::space::warpTunnel);
        // One row of tiles, begun ten rows above the picture. The last tile may hang over the
        // right edge.
        for (int x = 0; x < width; x += ground.width())
            picture.stamp(ground, x, -10);
    }
    // x and y are where the piece's upper left corner goes. They may be negative, which the
    // callers use to let things fly in from outside the picture. A piece is just a rectangle, so
    // the name must be that of the sheet it belongs to: a rectangle from prestage without
    // "prestage" would cut something else out of the main sheet.
    void put(Rect piece, int x, int y, const char* sheet = "main") {
        picture.stamp(page.album.cut(sheet, piece), x, y);
    }
    void ship(int x, int y) { put(playerShip[5], x, y); }
};

// One weapon's half of a page: button, name and text at the top, below them three pictures for the
// three levels. What differs between weapons comes in through fire, which gets a fresh picture and
// the level, counted from 1. With pictures ending at y + 84, blocks that start at 38 and 132 leave
// ten rows between them.
void weapon(Page& page, int y, std::string_view name, Rect button, std::string_view what,
            const std::function<void(Shot&, int level)>& fire) {
    int x = page.left();
    page.sprite(page.album.cut("main", button), x, y);
    page.heading(x + 38, y + 1, name, ramps::blue);
    page.text(x + 38, y + 14, Page::width - 38, what);
    constexpr Rect levels[] = {weaponLevel1, weaponLevel2, weaponLevel3};
    for (int level = 1; level <= 3; ++level) {
        Shot shot(page, 112, 44);
        fire(shot, level);
        // Comes after fire, so the level sign stays on top of ship and shots.
        shot.put(levels[level - 1], 2, 2);
        // Pictures of 112 pixels every 122 leave gaps of ten.
        page.photo(shot.picture, x + (level - 1) * 122, y + 40);
    }
}
}

void statusBar(Page& page) {
    page.paper("THE STRIP ABOVE", ramps::blue);
    int x = page.left();
    // The game's strip put together again from its pieces, so the numbers below are places on this
    // canvas and not on the page.
    Canvas bar(366, 41);
    auto put = [&](Rect piece, int left, int top) { bar.stamp(page.album.cut("main", piece), left, top); };
    // Seventeen tiles; the last starts at 352 and runs over the edge of the 366.
    for (int i = 0; i < 366; i += 22)
        put(statusBarMiddle, i, 0);
    put(livesIcon, 4, 16);
    write(bar, 37, 17, "8", 0xffffff);
    put(temperatureFrame, 62, 11);
    // The filling grows from column 136 to the right, toward the hot icon, so the gauge shows a
    // warm ship.
    for (int i = 0; i < 26; ++i)
        bar.rectangle(136 + i, 14, 1, 14, 0xf08c30, 0.9f);
    put(temperatureIconCold[0], 55, 6);
    put(temperatureIconHot[0], 204, 6);
    constexpr Rect buttons[] = {weaponButtonStraightSelected, weaponButtonRear, weaponButtonSeeker, weaponButtonSpiral};
    constexpr Rect levels[] = {weaponLevel3, weaponLevel1, weaponLevel2, weaponLevel1};
    for (int i = 0; i < 4; ++i) {
        put(buttons[i], 226 + i * 32, 5);
        // The selected button comes first and carries its level at its left edge, the other three
        // 15 pixels further in: 226 for the first, 273 for the second.
        put(levels[i], 226 + i * 32 + (i ? 15 : 0), 20);
    }
    page.photo(bar, x - 4, 42);
    Canvas gauge = page.album.cut("main", boostGaugeFull[0]);
    page.photo(gauge, x + 262, 98);
    struct Item {
        int x, y;
        // The column counts from the page's left margin, the row from the top of the page. Since
        // the bar is placed at x - 4 and 42, {20, 72} means column 24, row 30 of the bar. Move the
        // bar and these have to move with it.
        Vec2 at; // on the picture
        std::string_view name, what;
    };
    const Item items[] = {{0, 108, {20, 72}, "SHIPS", "THE SPARE ONES. YOU FLY ONE MORE."},
                          {90, 108, {130, 74}, "HEAT", "LEFT IS COLD, RIGHT IS HOT, THE MIDDLE IS NICE."},
                          {180, 108, {252, 80}, "WEAPONS", "THE GOLDEN ONE IS IN YOUR HANDS. LEVELS: I, II, MAX."},
                          {270, 136, {300, 116}, "BOOST", "FULL MEANS READY."}};
    int number = 0;
    for (const Item& item : items) {
        // The line starts where the tag sits, so it is drawn first and the tag covers its end.
        page.pointer(x + item.x + 6, item.y, x + static_cast<int>(item.at.x), static_cast<int>(item.at.y));
        page.tag(x + item.x + 6, item.y, ++number);
        page.heading(x + item.x + 17, item.y - 4, item.name, ramps::blue);
        page.text(x + item.x, item.y + 12, 78, item.what);
    }
    page.text(x, 190, Page::width,
              "AT THE FAR RIGHT STANDS YOUR +SCORE+. LOOKING AT IT IS THE SECOND MOST COMMON CAUSE OF DEATH. THE MOST "
              "COMMON ONE IS ON THE NEXT PAGE.");
}

void temperature(Page& page) {
    page.paper("MIND THE HEAT", ramps::red);
    int x = page.left();
    // text returns the row where the next thing may go, and the rest of the page hangs on that:
    // pictures and closing words move down by themselves if this paragraph grows.
    int y =
        page.text(x, 40, Page::width,
                  "WORLDS ARE HOT OR COLD, AND SO IS YOUR SHIP AFTER A WHILE. LAVA, FLAMES AND SCRAPING ALONG WALLS "
                  "HEAT IT UP. ICE AND COLD WATER COOL IT DOWN. THE HULL CHANGES COLOR, THE GAUGE BLINKS, THEN:");
    Shot cold(page, 170, 62), hot(page, 170, 62);
    for (int step = 0; step < 2; ++step) {
        // Frames 0 and 2 of each death, 80 pixels apart, so the change can be seen side by side.
        cold.put(playerDeathFrozen[step == 0 ? 0 : 2], 12 + step * 80, 15);
        hot.put(playerDeathOverheated[step == 0 ? 0 : 2], 12 + step * 80, 15);
    }
    page.photo(cold.picture, x, y, "A VERY COOL PILOT");
    page.photo(hot.picture, x + 186, y, "A WARM WELCOME");
    // 62 rows of picture and 26 more for the caption and some air.
    y += 88;
    y = page.text(x, y, Page::width,
                  "THE CURE IS SIMPLE: FLY AWAY FROM IT. +HEAT HEALS COLD+, AND COLD HEALS HEAT, SO AN OLD ENEMY MAY "
                  "BE A NEW FRIEND.");
    page.text(x, y, Page::width, "A NEW SHIP COMES AT ROOM TEMPERATURE.");
}

void boost(Page& page) {
    page.paper("BOOST", ramps::orange);
    int x = page.left();
    Shot shot(page, 234, 92);
    // Nine faint streaks on rows 10 to 82. Where they start is left to chance; their length is 30
    // plus i * 3 % 20, so it grows to 48 at i = 6 and falls back to 31 at i = 7.
    for (int i = 0; i < 9; ++i)
        shot.picture.rectangle(static_cast<int>(chance(i, 1) * 120), 10 + i * 9, 30 + i * 3 % 20, 1, 0xc0d8ff, 0.5f);
    // Flame before ship, so the hull lies over its front end.
    shot.put(playerBoostFlame[2], 52, 26);
    shot.ship(114, 31);
    shot.put(explosionBig[1], 176, 18);
    page.photo(shot.picture, x, 42, "THE FRONT DOOR, OPENED");
    Canvas key(30, 30);
    // Follows the platform, which is why this page is flagged to be printed again for each
    // controller.
    controllerButton(key, page.platform, ControllerButton::back);
    page.sprite(key, x + 290, 44);
    page.text(x + 256, 84, Page::width - 256, "THREE TENTHS OF A SECOND, STRAIGHT AHEAD, FULL FIRE.");
    int y = page.text(x, 171, Page::width,
                      "SOME THINGS IN THE WAY CAN ONLY BE PASSED AT FULL BOOST. +THIS SIGN+ TELLS YOU WHERE.");
    // Stands at a fixed place above the paragraph that speaks of it, which starts at row 171.
    page.sprite(page.album.cut("main", indicatorBoost), x + 300, 115);
    y = page.text(
        x, y, Page::width,
        "THE GAUGE FILLS AGAIN WITHIN A SECOND. YOU CANNOT STEER WHILE YOU BOOST. YOU CAN ONLY HAVE BEEN RIGHT.");
}

void straightAndRear(Page& page) {
    page.paper("WEAPONS 1 AND 2", ramps::blue);
    weapon(page, 38, "STRAIGHT", weaponButtonStraightSelected, "HONEST WORK. AT MAX IT IS TOO LARGE TO MISS WITH.",
           [](Shot& shot, int level) {
               // The ship sticks out at the left, which leaves the picture to the shots.
               shot.ship(-18, 8);
               for (int i = 0; i < 2; ++i)
                   shot.put(level == 1   ? shotStraight1
                            : level == 2 ? shotStraight2[i]
                                         : shotStraight3[i],
                            46 + i * 34, level == 3 ? 7 : 15);
           });
    weapon(page, 132, "REAR", weaponButtonRearSelected, "FOR EVERYTHING YOU HAVE ALREADY PASSED. THINGS COME BACK.",
           [](Shot& shot, int level) {
               // As many shots as the level says, in two groups that open up behind the ship. The
               // first goes straight at row 18, the second below and the third above it: rows 26
               // and 10 near the ship, 33 and 3 further back.
               shot.ship(66, 8);
               for (int i = 0; i < 2; ++i)
                   for (int way = 0; way < level; ++way)
                       shot.put(shotRear, 36 - i * 30, 18 + (way == 0 ? 0 : way == 1 ? 8 + i * 7 : -8 - i * 7));
           });
}

void seekerAndSpiral(Page& page) {
    page.paper("WEAPONS 3 AND 4", ramps::blue);
    weapon(page, 38, "SEEKER", weaponButtonSeekerSelected, "FINDS ITS OWN WAY. WEAK, BUT IT NEVER FORGETS A FACE.",
           [](Shot& shot, int level) {
               shot.ship(-18, 8);
               for (int way = 0; way < level; ++way)
                   for (int i = 0; i < 2; ++i) {
                       // How far a path strays from the middle: 0 for a single one, -8 and 8 for
                       // two, -11, 0 and 11 for three.
                       int aside = level == 1 ? 0 : level == 2 ? (way ? 8 : -8) : (way - 1) * 11;
                       // The nearer shot has gone half of the way aside, the further one all of
                       // it. At level 3 the upper path runs through rows 7 and 1.
                       shot.put(shotSeeker, 46 + i * 30, 12 + aside * (i + 1) / 2);
                   }
           });
    weapon(page, 132, "SPIRAL", weaponButtonSpiralSelected, "A TURNING CANNON THAT TREATS ALL SIDES ALIKE.",
           [](Shot& shot, int level) {
               shot.ship(25, 8);
               shot.put(spiralCannon[level - 1], 40, 6);
               // One arm more than the level, to match the barrels of spiralCannon[level - 1],
               // which is painted with two, three and four.
               for (int arm = 0; arm <= level; ++arm)
                   for (int i = 1; i <= 3; ++i) {
                       // The arms share the full circle evenly. Each shot further out is turned by
                       // another 16 degrees, which bends the arm into a spiral, and the distances
                       // are 23, 36 and 49.
                       float angle = radians(static_cast<float>(arm) * 360 / static_cast<float>(level + 1)
                                             + static_cast<float>(i) * 16 + 20),
                             far = 10 + static_cast<float>(i) * 13;
                       // The height is squeezed to 0.7 so that the spiral suits the low picture,
                       // and the sine is taken off because rows count downward. The first shot of
                       // arm 0, at 36 degrees, lands on 64, 2.
                       shot.put(shotSpiral[i % 2], static_cast<int>(46 + std::cos(angle) * far),
                                static_cast<int>(12 - std::sin(angle) * far * 0.7f));
                   }
           });
}

void items(Page& page) {
    page.paper("PRESENTS", ramps::green);
    int x = page.left();
    Shot shot(page, 150, 74);
    shot.put(itemCarrier[0], 86, 14);
    shot.put(shotStraight1, 52, 26);
    shot.ship(-12, 19);
    page.photo(shot.picture, x, 42, "SHOOT THE POSTMAN");
    page.text(x + 170, 44, Page::width - 170,
              "ROUND CAPSULES CROSS YOUR WAY. DON'T TOUCH: THEY ARE HARDER THAN YOU. +SHOOT THEM OPEN+ AND CATCH WHAT "
              "FALLS OUT.");
    page.sprite(page.album.cut("main", itemPowerUp), x + 4, 140);
    // heading returns the row below itself, where the text goes on. Both parts keep 50 pixels free
    // at the left for the item's picture.
    int y = page.heading(x + 50, 140, "POWER", ramps::red);
    page.text(x + 50, y, Page::width - 50,
              "YOUR WEAPON GROWS BY ONE LEVEL. AT MAX IT IS WORTH 500 POINTS, OR A SHIP IF ALL FOUR ARE AT MAX.");
    page.sprite(page.album.cut("main", itemExtraShip), x + 4, 184);
    y = page.heading(x + 50, 184, "EXTRA SHIP", ramps::green);
    page.text(x + 50, y, Page::width - 50,
              "EXACTLY THAT. LOSE IT AGAIN AND THE WEAPON YOU HELD FALLS BACK TO LEVEL ONE.");
}

void twoPaths(Page& page) {
    page.paper("UP OR DOWN?", ramps::teal);
    int x = page.left();
    Shot shot(page, 206, 118);
    Canvas arrow = page.album.cut("main", pathArrow);
    shot.picture.stamp(arrow.rotated(45), 146, 10);
    // Darkens the arrow itself, not a copy, so the bright one must already be stamped by now. The
    // ship flies closer to that one, and the dim arrow is the way not taken.
    arrow.recolor([](Rgb color, int, int) { return color * 0.4f; });
    shot.picture.stamp(arrow.rotated(-45), 146, 60);
    shot.ship(54, 24);
    page.photo(shot.picture, x, 42, "NEARER IS CHOSEN");
    int column = x + 226, wide = Page::width - 226;
    int y = page.text(column, 44, wide, "ON MOST WORLDS THE WAY FORKS, AND TWO +ARROWS+ BLINK.");
    y = page.text(column, y, wide,
                  "THERE IS NOTHING TO PRESS. FLY TOWARD THE ONE YOU LIKE. AFTER A FEW SECONDS THE NEARER ONE WINS.");
    // A fixed row, not the one the column ended on: this paragraph takes the full width and has to
    // clear the picture and its caption, which begin at row 42 and are 118 rows high without the
    // caption. The column's text must end above it.
    y = page.text(x, 186, Page::width,
                  "BOTH WAYS LEAD TO THE SAME LARGE PROBLEM, BUT PAST DIFFERENT SMALL ONES. COME BACK FOR THE OTHER: "
                  "NOBODY HAS SEEN IT ALL IN ONE LIFE.");
}

void warp(Page& page) {
    using namespace sheets::prestage;
    page.paper("IN THE WARP", ramps::magenta);
    int x = page.left();
    int y = page.text(
        x, 40, Page::width,
        "THE WARP IS OLD, AND FIVE THINGS FROM LONG AGO ARE STILL OUT THERE. CLEAR THEM QUICKLY AND EARN A +BONUS+.");
    // One picture for each of the five, three narrow ones for the upper row and two wide ones for
    // the lower. Both rows come out almost equally long: 246 + 112 = 358 and 186 + 170 = 356.
    Shot shots[] = {{page, 112, 54}, {page, 112, 54}, {page, 112, 54}, {page, 170, 54}, {page, 170, 54}};
    shots[0].put(asteroidMedium[0], 4, 0, "prestage");
    shots[0].put(asteroidSmall[1], 64, 14, "prestage");
    // Two rows of four, one kind to a column, 27 pixels apart. The upper row starts at -9 and is
    // cut off by the edge, as if more of them followed.
    for (int i = 0; i < 8; ++i)
        shots[1].put(i % 4 == 0   ? invader0[0]
                     : i % 4 == 1 ? invader1[1]
                     : i % 4 == 2 ? invader2[0]
                                  : invader3[1],
                     3 + i % 4 * 27, i < 4 ? -9 : 26, "prestage");
    shots[2].put(saucerLarge, 8, 6, "prestage");
    shots[2].put(saucerSmall, 64, 34, "prestage");
    shots[2].put(saucerLargeShot, 20, 42, "prestage");
    for (int i = 0; i < 8; ++i)
        shots[3].put(i % 4 == 0   ? diver0[0]
                     : i % 4 == 1 ? diver1[1]
                     : i % 4 == 2 ? diver2[0]
                                  : diver3[0],
                     58 + i % 4 * 28, i < 4 ? -8 : 27, "prestage");
    shots[3].put(diverShot, 24, 20, "prestage");
    // A wall of three columns and four rows, 17 pixels from cell to cell. It begins at row -3, and
    // its last row starts at 48, so it runs out of the picture above and below, in front of the
    // core at 126.
    for (int i = 0; i < 12; ++i)
        shots[4].put(flyShieldCell, 70 + i % 3 * 17, -3 + i / 3 * 17, "prestage");
    shots[4].put(flyCore[0], 126, -4, "prestage");
    shots[4].put(flyMissile[1], 20, 22, "prestage");
    page.photo(shots[0].picture, x, y, "1. ROCKS");
    page.photo(shots[1].picture, x + 123, y, "2. RANKS");
    page.photo(shots[2].picture, x + 246, y, "3. GUESTS");
    page.photo(shots[3].picture, x, y + 76, "4. DIVERS");
    page.photo(shots[4].picture, x + 186, y + 76, "5. HER MAJESTY");
}
