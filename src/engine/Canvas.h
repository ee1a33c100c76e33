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
        int width = 960, height = 640; // in pixels; 0 by 0 for a window as large as the desktop has room for
        bool window = false;           // else it draws in memory
        bool fullScreen = false;
    };

    // How a piece is shown.
    struct Look {
        Color color; // tint
        std::uint8_t opacity = 255;
        bool flipX = false, flipY = false;
    };

    explicit Canvas(const Options& options); // throws a std::runtime_error when there is no screen
    ~Canvas();
    Canvas(const Canvas&) = delete;
    Canvas& operator=(const Canvas&) = delete;

    Size shape() const { return gameShape; } // of the game's picture, fixed when the canvas is made

    // A frame: begin, whatever is drawn, finish.
    void begin(Size visible); // in design pixels: (0, 0) is the bottom left corner of the picture
    void finish();

    // Draws a piece of the texture into a box of the node whose transform is given.
    void draw(const std::shared_ptr<Texture>& texture, Rect piece, Rect box, const Transform& toWorld,
              const Look& look);
    Size visibleSize() const { return visible; } // nothing outside it can be seen

    bool setsPace() const; // finishing a frame waits for the screen, which shows 60 a second
    void toggleFullScreen();
    void setIcon(Texture& picture);                     // of the window
    bool save(const std::filesystem::path& file) const; // the last frame as a PNG, as the window shows it

private:
    struct Video { // SDL's video system, while somebody draws
        explicit Video(bool window);
        ~Video();
    };
    struct Destroy {
        void operator()(SDL_Window* window) const;
        void operator()(SDL_Renderer* renderer) const;
        void operator()(SDL_Texture* texture) const;
    };
    struct Uploaded {
        std::weak_ptr<Texture> owner;
        std::unique_ptr<SDL_Texture, Destroy> pixels; // none for an empty picture
        bool nearest = false;
    };

    void fitPicture();
    void select(const std::shared_ptr<Texture>& texture);
    void flush();
    void showPicture() const;

    Video video;
    std::unique_ptr<SDL_Window, Destroy> window;
    std::unique_ptr<SDL_Renderer, Destroy> renderer;
    std::unique_ptr<SDL_Texture, Destroy> picture;
    Size gameShape, pictureSize, visible;
    SDL_Rect box{}; // where the picture lies in the window
    float inset;    // texels that a piece stays away from its neighbours in the sheet

    std::map<const Texture*, Uploaded> textures;
    const Texture* current = nullptr; // the texture of the pieces gathered so far
    SDL_Texture* currentPixels = nullptr;
    std::vector<SDL_Vertex> corners; // four a piece
    std::vector<int> triangles;      // the same six corners for every piece, grown as needed
};
