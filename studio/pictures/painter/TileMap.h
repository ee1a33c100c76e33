#pragma once

// Large pictures cut into tile maps. Paint the whole picture, let a layer cut it; equal tiles are stored once, and all
// maps of a set share its picture:
//
//     TileSet tiles("firewave_tiles.png", 32);
//     TileMap& wave = tiles.addMap("firewave_l.tmx", 16, 4);
//     wave.addLayer("Layer1", picture);
//     tiles.save(folder); // the picture and every map

#include "Canvas.h"

#include <deque>
#include <map>
#include <string>
#include <vector>

class TileSet;

class TileMap {
public:
    TileMap(TileSet& tiles, std::string file, int columns, int rows)
        : tiles_(tiles),
          file_(std::move(file)),
          columns_(columns),
          rows_(rows) {}

    // Cuts columns x rows tiles out of a picture; (fromX, fromY) is the map's top left corner in it.
    void addLayer(const std::string& name, const Canvas& picture, int fromX = 0, int fromY = 0);

private:
    friend class TileSet;
    struct Layer {
        std::string name;
        std::vector<int> cells;
    };
    TileSet& tiles_;
    std::string file_;
    int columns_, rows_;
    std::vector<Layer> layers_;
};

class TileSet {
public:
    TileSet(std::string file, int tileSize, int width = 1024); // the picture grows downwards

    // Puts a finished picture at (x, y), for what the game cuts out of the same file; tiles added later keep clear of
    // it.
    void reserve(const Canvas& picture, int x, int y);
    TileMap& addMap(const std::string& file, int columns, int rows);
    void save(const std::string& folder) const;

private:
    friend class TileMap;
    int add(const Canvas& tile); // its number in the maps, 0 for an empty one
    void saveMap(const std::string& folder, const TileMap& map, int height) const;

    struct Placed {
        Canvas picture;
        int x, y;
    };
    std::string file_;
    int tileSize_, columns_, nextCell_ = 0;
    std::vector<Placed> blocks_, tiles_;
    std::map<std::vector<std::uint8_t>, int> known_;
    std::deque<TileMap> maps_;
};
