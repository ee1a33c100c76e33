/*
 * Builds tiny PNG sheets of plain colours, shows them through an engine that draws off screen, and
 * compares boxes of window pixels with the colours they must have. A test writes its pictures into
 * the temporary folder, starts a run that reads from that same folder, puts sprites into a scene
 * and calls look; only then do in, width and height describe the window. Sprites are placed in
 * units counted from the bottom left, while the boxes count pixels from the top left.
 */
#include "Canvas.h"

#include "PictureTest.h"
#include "Sprite.h"

#include <algorithm>

class CanvasTest : public PictureTest {
protected:
    OffscreenRun::Options options(int windowWidth, int windowHeight) {
        return {.width = windowWidth, .height = windowHeight, .assets = folder, .writable = folder};
    }

    // Sprites whose bottom left corner is placed.
    std::shared_ptr<Sprite> add(SpriteBatch& batch, Rect piece, Vec2 position, float scale) {
        // Callers may drop the returned pointer, since the batch holds the sprite. The scale is
        // units per texel: a 2 by 1 piece at 50 is 100 units wide.
        const auto sprite = batch.addSprite(piece);
        sprite->setAnchor({0, 0});
        sprite->setPosition(position);
        sprite->setScale(scale);
        return sprite;
    }
};

// Pieces lie side by side in the sheets and are blown up a hundred times: not one pixel of a neighbour may show.
TEST_F(CanvasTest, PiecesStayCleanHowEverTheyAreShown) {
    makePicture("sheet.png", {"gbgg", "brgb", "gbwg"});
    OffscreenRun run(options(960, 640));
    const auto batch = std::make_shared<SpriteBatch>("sheet.png");
    // Smoothing would blend neighbouring texels, and the exact colours expected below would not
    // come out.
    batch->texture()->setNearest(true);
    run.engine().runScene(batch);

    // 960 pixels show 480 units, so a unit is two pixels. This sprite reaches from y 200 to the
    // top at 320, which gives the box from 0 to 240 both ways.
    add(*batch, {1, 1, 1, 1}, {0, 200}, 120);
    // Covers x from 120.25 to 219.75, which is pixel 240.5 to 439.5; the box checked leaves out
    // the half-covered columns.
    add(*batch, {1, 1, 1, 1}, {120.25f, 200}, 99.5f)->setRotation(90); // hangs below its corner
    const auto flipped = add(*batch, {1, 1, 2, 1}, {240, 200}, 50);
    flipped->setFlipX(true);
    add(*batch, {2, 2, 1, 1}, {360, 200}, 100)->setColor({255, 128, 0});
    add(*batch, {2, 2, 1, 1}, {0, 0}, 60)->setOpacity(51);
    add(*batch, {3, 2, 5, 5}, {100, 0}, 20); // all but its first texel lies outside the sheet
    add(*batch, {9, 9, 5, 5}, {200, 0}, 20);
    look(run);

    EXPECT_EQ(in(0, 0, 240, 240), "ff0000");
    EXPECT_EQ(in(241, 241, 439, 439), "ff0000");
    EXPECT_EQ(in(480, 140, 580, 240), "00ff00");
    EXPECT_EQ(in(580, 140, 680, 240), "ff0000");
    EXPECT_EQ(in(720, 40, 920, 240), "ff8000");
    // An opacity of 51 out of 255 is a fifth, and a fifth of white over black is 51 again, hex 33.
    EXPECT_EQ(in(0, 520, 120, 640), "333333");
    EXPECT_EQ(in(200, 440, 240, 480), "00ff00");
    EXPECT_EQ(in(240, 440, 960, 640), "000000");
}

TEST_F(CanvasTest, LaterPiecesCoverEarlierOnesOfAnotherPicture) {
    makePicture("red.png", {"r"});
    makePicture("blue.png", {"b-"});
    OffscreenRun run(options(960, 640));
    const auto scene = std::make_shared<Node>();
    const auto red = std::make_shared<SpriteBatch>("red.png"), blue = std::make_shared<SpriteBatch>("blue.png");
    red->texture()->setNearest(true);
    blue->texture()->setNearest(true);
    // Blue is added first but has the higher z, so only sorting by z puts it on top.
    scene->addChild(blue, 2);
    scene->addChild(red, 1);
    run.engine().runScene(scene);
    add(*red, {0, 0, 1, 1}, {0, 0}, 320);
    add(*blue, {0, 0, 2, 1}, {0, 0}, 100);
    look(run);
    EXPECT_EQ(in(0, 440, 200, 640), "0000ff");
    EXPECT_EQ(in(200, 440, 640, 640), "ff0000") << "the clear half hides nothing";

    scene->removeAllChildren();
    look(run);
    EXPECT_EQ(in(0, 0, 960, 640), "000000");
}

// The picture is as large as the window allows; what is left over is black.
TEST_F(CanvasTest, EveryWindowShowsTheWholePicture) {
    makePicture("white.png", {"w"});
    // The visible height stays 320 units. At 1000 x 300 the picture is 300 * 569 / 320 = 533
    // pixels wide; of the 467 left over, 233 lie on the left.
    struct {
        int width, height;
        Rect picture; // in the window
        float visibleWidth;
    } const cases[] = {
        {960, 640, {0, 0, 960, 640}, 480},
        {1920, 1080, {0, 0, 1920, 1080}, 569},
        {1000, 300, {233, 0, 533, 300}, 569},
        {300, 600, {0, 187, 300, 225}, 480},
        {1, 1, {0, 0, 1, 1}, 480},
    };
    for (const auto& [windowWidth, windowHeight, picture, visibleWidth] : cases) {
        SCOPED_TRACE(std::to_string(windowWidth) + " x " + std::to_string(windowHeight));
        OffscreenRun run(options(windowWidth, windowHeight));
        EXPECT_EQ(run.engine().visibleSize(), (Size{visibleWidth, 320}));
        const auto batch = std::make_shared<SpriteBatch>("white.png");
        run.engine().runScene(batch);
        add(*batch, {0, 0, 1, 1}, {0, 0}, 600);
        look(run);
        ASSERT_EQ(width, windowWidth);
        ASSERT_EQ(height, windowHeight);
        const int left = picture.x, top = picture.y, right = left + picture.width, bottom = top + picture.height;
        EXPECT_EQ(in(left, top, right, bottom), "ffffff");
        // Without a border the box would be empty, and in would return the colour of its corner,
        // which belongs to the picture.
        if (left > 0) {
            EXPECT_EQ(in(0, 0, left, height) + in(right, 0, width, height), "000000000000");
        }
        if (top > 0) {
            EXPECT_EQ(in(0, 0, width, top) + in(0, bottom, width, height), "000000000000");
        }
    }
}

TEST_F(CanvasTest, BadPicturesAreNamedOnceAndShowNothing) {
    makePicture("whole.png", {std::string(64, 'r')});
    const std::string bytes = readFile(folder / "whole.png").value();
    // The closing chunk of a PNG takes 12 bytes, so cutting 20 also damages the chunk before it
    // while the header stays readable.
    makeFile("cut.png", bytes.substr(0, bytes.size() - 20));
    makeFile("text.png", "no picture");
    OffscreenRun run(options(960, 640));
    testing::internal::CaptureStderr();
    // The second round asks for the same files again and must add no message: six loads, three
    // lines.
    for (int round = 0; round < 2; ++round) {
        const auto scene = std::make_shared<Node>();
        for (const char* file : {"cut.png", "text.png", "missing.png"})
            scene->addChild(std::make_shared<Sprite>(Texture::load(file)));
        run.engine().runScene(scene);
        look(run);
        EXPECT_EQ(in(0, 0, 960, 640), "000000");
    }
    const std::string said = testing::internal::GetCapturedStderr();
    EXPECT_EQ(std::ranges::count(said, '\n'), 3) << said;
    for (const char* file : {"cut.png", "text.png", "missing.png"})
        EXPECT_NE(said.find(file), said.npos) << file;
}
