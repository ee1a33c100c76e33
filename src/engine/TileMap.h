#pragma once

// A tile map from a TMX file (one tile set, ids as comma-separated numbers): named layers of tiles, drawn only where
// they can be seen. Tiles may be read, set and removed while the map moves. A missing or damaged file gives an empty
// map that has an empty layer of any name.

#include "Node.h"
#include "Texture.h"

#include <map>
#include <string>

class TileLayer : public Node {
public:
    // Column and row count from the top left corner; 0 is no tile. Outside the layer there is none.
    int tileAt(int column, int row) const;
    void setTile(int column, int row, int id);
    void removeTile(int column, int row) { setTile(column, row, 0); }

    const std::shared_ptr<Texture>& texture() const { return tiles; } // sprite batches may cut from it too

    void draw(Canvas& canvas, const Transform& toWorld) override;

private:
    friend class TileMap;
    std::shared_ptr<Texture> tiles;
    std::vector<int> ids;
    int columns = 0, rows = 0;
    Size tileSize;
    int tilesPerRow = 0;
};

class TileMap : public Node {
public:
    explicit TileMap(const std::string& file);

    Size mapSize() const { return sizeInTiles; }
    Size tileSize() const { return sizeOfTile; }
    std::shared_ptr<TileLayer> layer(const std::string& name); // setVisible and removeFromParent work on it

private:
    bool read(const std::filesystem::path& path); // false when it is damaged

    Size sizeInTiles, sizeOfTile;
    std::map<std::string, std::shared_ptr<TileLayer>> layers;
};
