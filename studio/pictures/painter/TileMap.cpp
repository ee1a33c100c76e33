#include "TileMap.h"

#include <fstream>
#include <stdexcept>

void TileMap::addLayer(const std::string& name, const Canvas& picture, int fromX, int fromY) {
    Layer layer{name, {}};
    int size = tiles_.tileSize_;
    for (int row = 0; row < rows_; ++row)
        for (int column = 0; column < columns_; ++column)
            layer.cells.push_back(tiles_.add(picture.cut(fromX + column * size, fromY + row * size, size, size)));
    layers_.push_back(std::move(layer));
}

TileSet::TileSet(std::string file, int tileSize, int width)
    : file_(std::move(file)),
      tileSize_(tileSize),
      columns_(width / tileSize) {}

void TileSet::reserve(const Canvas& picture, int x, int y) {
    blocks_.push_back({picture, x, y});
}

TileMap& TileSet::addMap(const std::string& file, int columns, int rows) {
    return maps_.emplace_back(*this, file, columns, rows);
}

int TileSet::add(const Canvas& tile) {
    std::vector<std::uint8_t> key;
    bool empty = true;
    for (int y = 0; y < tileSize_; ++y)
        for (int x = 0; x < tileSize_; ++x) {
            Pixel p = tile.at(x, y);
            empty = empty && p.alpha == 0;
            key.insert(key.end(), {p.red, p.green, p.blue, p.alpha});
        }
    if (empty)
        return 0;
    auto [known, isNew] = known_.try_emplace(std::move(key), 0);
    if (!isNew)
        return known->second;
    auto taken = [&] {
        int x = nextCell_ % columns_ * tileSize_, y = nextCell_ / columns_ * tileSize_;
        for (const Placed& block : blocks_)
            if (x < block.x + block.picture.width() && x + tileSize_ > block.x && y < block.y + block.picture.height()
                && y + tileSize_ > block.y)
                return true;
        return false;
    };
    while (taken())
        ++nextCell_;
    tiles_.push_back({tile, nextCell_ % columns_ * tileSize_, nextCell_ / columns_ * tileSize_});
    return known->second = ++nextCell_;
}

void TileSet::save(const std::string& folder) const {
    int height = (nextCell_ + columns_ - 1) / columns_ * tileSize_;
    for (const Placed& block : blocks_)
        height = std::max(height, block.y + block.picture.height());
    Canvas picture(columns_ * tileSize_, height);
    for (const std::vector<Placed>* list : {&blocks_, &tiles_})
        for (const Placed& placed : *list)
            picture.copy(placed.picture, placed.x, placed.y);
    picture.save(folder + "/" + file_);
    for (const TileMap& map : maps_)
        saveMap(folder, map, height);
}

void TileSet::saveMap(const std::string& folder, const TileMap& map, int height) const {
    std::ofstream out(folder + "/" + map.file_);
    out << "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n"
        << "<map version=\"1.0\" orientation=\"orthogonal\" width=\"" << map.columns_ << "\" height=\"" << map.rows_
        << "\" tilewidth=\"" << tileSize_ << "\" tileheight=\"" << tileSize_ << "\">\n"
        << " <tileset firstgid=\"1\" name=\"" << file_.substr(0, file_.find('.')) << "\" tilewidth=\"" << tileSize_
        << "\" tileheight=\"" << tileSize_ << "\" columns=\"" << columns_ << "\" tilecount=\""
        << columns_ * (height / tileSize_) << "\">\n"
        << "  <image source=\"" << file_ << "\" width=\"" << columns_ * tileSize_ << "\" height=\"" << height
        << "\"/>\n"
        << " </tileset>\n";
    for (const TileMap::Layer& layer : map.layers_) {
        out << " <layer name=\"" << layer.name << "\" width=\"" << map.columns_ << "\" height=\"" << map.rows_
            << "\">\n  <data encoding=\"csv\">\n";
        for (std::size_t i = 0; i < layer.cells.size(); ++i)
            out << layer.cells[i]
                << (i + 1 == layer.cells.size()                        ? "\n"
                    : (i + 1) % static_cast<std::size_t>(map.columns_) ? ","
                                                                       : ",\n");
        out << "  </data>\n </layer>\n";
    }
    out << "</map>\n";
    if (!out.flush())
        throw std::runtime_error("cannot write " + map.file_);
}
