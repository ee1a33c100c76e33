#pragma once

// What a frame is drawn on: a window, or a picture in memory for runs without one (made by the same means, so it shows
// what players see). Pieces of pictures are gathered in drawing order, and each run of pieces from one texture costs a
// single call. The game is drawn into a picture of a whole multiple of its own height, and that picture is scaled
// smoothly into the window, with black bars where the shapes differ.

#include "Geometry.h"
#include "Texture.h"

#include <SDL_render.h>

#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <vector>

class Canvas {
public:
    struct Options {
        std::string title;
        int width = 960, height = 640; // in pixels
        bool window = false;           // else it draws in memory
        bool fullScreen = false;
    };

    // How a piece is shown.
    struct Look {
        Color color; // tint
        std::uint8_t opacity = 255;
        bool flipX = false, flipY = false;
    };

    explicit Canvas(const Options& options);
    ~Canvas();
    Canvas(const Canvas&) = delete;
    Canvas& operator=(const Canvas&) = delete;

    // The shape of the game's picture, between 4:3 and 16:9; fixed for good when the canvas is made.
    Size frameSize() const { return frame; }

    // A frame: begin, whatever is drawn, finish.
    void begin(Size visible); // in design pixels: (0, 0) is the bottom left corner of the picture
    void finish();

    // Draws a piece of the texture into a box of the node whose transform is given.
    void draw(const std::shared_ptr<Texture>& texture, Rect piece, Rect box, const Transform& toWorld,
              const Look& look);
    Size visibleSize() const { return visible; } // nothing outside it can be seen

    void toggleFullScreen();
    bool save(const std::filesystem::path& file) const; // the last frame as a PNG, as the window shows it

private:
    struct Uploaded {
        std::weak_ptr<Texture> owner;
        SDL_Texture* pixels = nullptr; // none for an empty picture
    };

    void fitPicture();
    void select(const std::shared_ptr<Texture>& texture);
    void flush();

    SDL_Window* window = nullptr;
    SDL_Renderer* renderer = nullptr;
    SDL_Texture* picture = nullptr;
    Size frame, visible;
    Vec2 scale;      // picture pixels in a design pixel
    float inset = 0; // texels that texture coordinates keep away from the neighbouring piece
    std::map<const Texture*, Uploaded> textures;
    const Texture* current = nullptr;
    SDL_Texture* currentPixels = nullptr;
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
};
