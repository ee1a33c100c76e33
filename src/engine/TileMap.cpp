#include "TileMap.h"

#include "Canvas.h"
#include "Engine.h"
#include "Report.h"

#include <pugixml.hpp>

#include <algorithm>
#include <charconv>

namespace {

constexpr int longestSide = 10000; // tiles; a file that asks for more is damaged

// Numbers separated by commas, rows on lines of their own; none when anything else stands there.
std::vector<int> readIds(std::string_view text) {
    std::vector<int> ids;
    const auto skipSpace = [&] { text.remove_prefix(std::min(text.find_first_not_of(" \r\n\t"), text.size())); };
    for (skipSpace(); !text.empty(); skipSpace()) {
        int id = 0;
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), id);
        if (error != std::errc() || id < 0)
            return {};
        ids.push_back(id);
        text.remove_prefix(end - text.data());
        skipSpace();
        if (!text.empty() && text.front() != ',')
            return {};
        text.remove_prefix(std::min<std::size_t>(1, text.size()));
    }
    return ids;
}

}

int TileLayer::tileAt(int column, int row) const {
    const bool inside = column >= 0 && column < columns && row >= 0 && row < rows;
    return inside ? ids[row * columns + column] : 0;
}

void TileLayer::setTile(int column, int row, int id) {
    if (column >= 0 && column < columns && row >= 0 && row < rows)
        ids[row * columns + column] = id;
}

void TileLayer::draw(Canvas& canvas, const Transform& toWorld) {
    if (ids.empty() || toWorld.a * toWorld.d == toWorld.b * toWorld.c)
        return; // no tiles, or squeezed to nothing
    // The picture's corners, seen from the layer, tell which tiles can be seen.
    const Transform toLayer = toWorld.inverse();
    const Size seen = canvas.visibleSize();
    const Vec2 corners[] = {toLayer.apply({0, 0}), toLayer.apply({seen.width, 0}), toLayer.apply({0, seen.height}),
                            toLayer.apply({seen.width, seen.height})};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Vec2::x);
    const auto [bottom, top] = std::ranges::minmax(corners, {}, &Vec2::y);
    const auto tile = [](float length, float size, int count) {
        return static_cast<int>(std::clamp(std::floor(length / size), 0.0f, static_cast<float>(count - 1)));
    };
    const float height = rows * tileSize.height;
    const int firstColumn = tile(left.x, tileSize.width, columns), lastColumn = tile(right.x, tileSize.width, columns);
    const int firstRow = tile(height - top.y, tileSize.height, rows);
    const int lastRow = tile(height - bottom.y, tileSize.height, rows);

    for (int row = firstRow; row <= lastRow; ++row)
        for (int column = firstColumn; column <= lastColumn; ++column)
            if (const int id = tileAt(column, row); id > 0) {
                const Rect piece{(id - 1) % tilesPerRow * tileSize.width, (id - 1) / tilesPerRow * tileSize.height,
                                 tileSize.width, tileSize.height};
                const Rect box{column * tileSize.width, (rows - 1 - row) * tileSize.height, tileSize.width,
                               tileSize.height};
                canvas.draw(tiles, piece, box, toWorld, {color(), opacity()});
            }
}

TileMap::TileMap(const std::string& file) {
    const auto path = Engine::get().files().find(file);
    if (!path) {
        reportOnce("the map " + file + " is missing");
        return;
    }
    if (!read(*path)) {
        reportOnce("the map " + path->string() + " is damaged");
        removeAllChildren();
        layers.clear();
        sizeInTiles = sizeOfTile = {};
    }
    setContentSize({sizeInTiles.width * sizeOfTile.width, sizeInTiles.height * sizeOfTile.height});
}

bool TileMap::read(const std::filesystem::path& path) {
    pugi::xml_document document;
    if (!document.load_file(path.c_str()))
        return false;
    const pugi::xml_node map = document.child("map");
    const int columns = map.attribute("width").as_int(), rows = map.attribute("height").as_int();
    const int tileWidth = map.attribute("tilewidth").as_int(), tileHeight = map.attribute("tileheight").as_int();
    if (std::min({columns, rows, tileWidth, tileHeight}) < 1 || std::max(columns, rows) > longestSide)
        return false;
    sizeInTiles = {static_cast<float>(columns), static_cast<float>(rows)};
    sizeOfTile = {static_cast<float>(tileWidth), static_cast<float>(tileHeight)};

    const pugi::xml_node tileSet = map.child("tileset");
    const auto tiles = Texture::load(tileSet.child("image").attribute("source").as_string());
    tiles->setNearest(true); // neighbouring tiles must not bleed into each other
    const int tilesPerRow = tileSet.attribute("columns").as_int(static_cast<int>(tiles->size().width) / tileWidth);

    int z = 0;
    for (const pugi::xml_node entry : map.children("layer")) {
        const auto layer = std::make_shared<TileLayer>();
        layer->tiles = tiles;
        layer->ids = readIds(entry.child("data").text().get());
        layer->columns = columns;
        layer->rows = rows;
        layer->tileSize = sizeOfTile;
        layer->tilesPerRow = std::max(tilesPerRow, 1);
        layer->setContentSize({sizeInTiles.width * sizeOfTile.width, sizeInTiles.height * sizeOfTile.height});
        if (layer->ids.size() != static_cast<std::size_t>(columns) * rows)
            return false;
        layers[entry.attribute("name").as_string()] = layer;
        addChild(layer, z++);
    }
    return true;
}

std::shared_ptr<TileLayer> TileMap::layer(const std::string& name) {
    std::shared_ptr<TileLayer>& layer = layers[name];
    if (!layer) {
        layer = std::make_shared<TileLayer>();
        layer->tiles = std::make_shared<Texture>();
    }
    return layer;
}
