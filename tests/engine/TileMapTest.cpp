#include "TileMap.h"

#include "PictureTest.h"

class TileMapTest : public PictureTest {
protected:
    void makeMap(const std::string& file, const std::string& size, const std::string& ids) {
        makeFile(file, "<map " + size + R"( tilewidth="2" tileheight="2">
            <tileset firstgid="1" columns="2"><image source="tiles.png"/></tileset>
            <layer name="back"><data encoding="csv">)"
                           + ids + "</data></layer></map>");
    }

    OffscreenRun run{{.assets = folder, .writable = folder}};
};

TEST_F(TileMapTest, ShowsItsTilesInPlaceWhileTheyChange) {
    makePicture("tiles.png", {"rrgg", "rrgg", "bbww", "bbww"});
    makeMap("map.tmx", R"(width="3" height="2")", "1,2,3,\n4,0,1\n");
    const auto map = std::make_shared<TileMap>("map.tmx");
    map->setScale(40); // a tile is 80 design pixels, 160 in the picture
    run.engine().runScene(map);
    EXPECT_EQ(map->mapSize(), (Size{3, 2}));
    EXPECT_EQ(map->contentSize(), (Size{6, 4}));
    const auto tile = [&](int column, int row) {
        return in(column * 160, 320 + row * 160, column * 160 + 160, 480 + row * 160);
    };
    look(run);
    EXPECT_EQ(tile(0, 0) + tile(1, 0) + tile(2, 0), "ff000000ff000000ff");
    EXPECT_EQ(tile(0, 1) + tile(1, 1) + tile(2, 1), "ffffff000000ff0000");

    const auto layer = map->layer("back");
    layer->setTile(1, 1, layer->tileAt(0, 0));
    layer->removeTile(2, 0);
    for (const auto& [column, row] : {std::pair{-1, 0}, {3, 0}, {0, 2}}) {
        layer->setTile(column, row, 1);
        EXPECT_EQ(layer->tileAt(column, row), 0) << "outside the layer there is nothing";
    }
    map->setPosition(-160, 80); // two columns to the left, one row up
    look(run);
    EXPECT_EQ(in(0, 160, 160, 320), "000000");
    EXPECT_EQ(in(0, 320, 160, 480), "ff0000");
    EXPECT_EQ(in(160, 0, 960, 640), "000000");

    layer->setVisible(false);
    look(run);
    EXPECT_EQ(in(0, 0, 960, 640), "000000");
}

// Only tiles in sight are drawn: whichever way a large map is turned and stretched, it must leave no hole.
TEST_F(TileMapTest, ALargeMapCoversTheScreenWhereverItIs) {
    makePicture("tiles.png", {"wwww", "wwww"});
    std::string ids = "1";
    for (int i = 1; i < 200 * 200; ++i)
        ids += ",2";
    makeMap("map.tmx", R"(width="200" height="200")", ids);
    const auto map = std::make_shared<TileMap>("map.tmx");
    map->setAnchor({0.5f, 0.5f});
    map->setPosition(240, 160);
    run.engine().runScene(map);
    for (const auto& [rotation, scaleX, scaleY] :
         {std::tuple{0.0f, 15.7f, 8.3f}, {33, 7, 11}, {90, -6, 9}, {200, 30, 3}}) {
        map->setRotation(rotation);
        map->setScale(scaleX, scaleY);
        look(run);
        EXPECT_EQ(in(0, 0, 960, 640), "ffffff") << rotation;
    }
    map->setScale(0);
    look(run);
    EXPECT_EQ(in(0, 0, 960, 640), "000000");
}

TEST_F(TileMapTest, BadMapsAreNamedAndEmpty) {
    makePicture("tiles.png", {"rrgg", "rrgg"});
    makeMap("short.tmx", R"(width="3" height="2")", "1,2,3");
    makeMap("letters.tmx", R"(width="2" height="1")", "1,x");
    makeMap("negative.tmx", R"(width="2" height="1")", "1,-2");
    makeMap("huge.tmx", R"(width="1000000" height="1000000")", "1");
    makeFile("text.tmx", "no map");
    for (const std::string file : {"short.tmx", "letters.tmx", "negative.tmx", "huge.tmx", "text.tmx", "missing.tmx"}) {
        testing::internal::CaptureStderr();
        const auto map = std::make_shared<TileMap>(file);
        EXPECT_NE(testing::internal::GetCapturedStderr().find(file), std::string::npos) << file;
        run.engine().runScene(map);
        EXPECT_EQ(map->contentSize(), Size{}) << file;
        map->layer("back")->setTile(0, 0, 1);
        EXPECT_EQ(map->layer("back")->tileAt(0, 0), 0) << file;
        look(run);
        EXPECT_EQ(in(0, 0, 960, 640), "000000") << file;
    }
}
