// A crowded picture, 960 x 640: 1,500 sprites of 32 design pixels over six strips as wide as the screen, all from one
// sheet. Everything that the engine adds (walking the tree, placing and clipping each piece, scaling the picture into
// the window) should cost at most a quarter more than handing the same triangles to the renderer in one bare call.

#include "OffscreenRun.h"
#include "Sprite.h"
#include "TemporaryFolder.h"
#include "WaitUntilDrawn.h"

#include <SDL.h>
#include <benchmark/benchmark.h>
#include <png.h>

#include <stdexcept>

namespace {

constexpr int sheetSide = 512, spriteSide = 32, sprites = 1500, strips = 6, stripHeight = 54;
constexpr float sheetStripWidth = 480;

// There are 75 different pieces, in 15 columns and 5 rows, with a pixel between neighbours. Sprite
// 17 takes column 2 of row 1, at (66, 363), and sprite 75 begins again with the first. The rows
// start at y 330, just below the last strip, which ends at 329.
Rect spritePiece(int i) {
    return {i % 15 * 33.0f, 330 + i / 15 % 5 * 33.0f, spriteSide, spriteSide};
}
// Scatters the sprites the same way in every run: sprite 13 lands at (32.25, 111.5). The two
// remainders repeat together only after 449 x 289 sprites, so no two of the 1,500 share a place.
Vec2 spritePlace(int i) {
    return {i * 37 % 449 + 0.25f, i * 53 % 289 + 0.5f};
}
Rect stripPiece(int i) {
    return {0, i * 55.0f, sheetStripWidth, stripHeight};
}
// Strips are 54 high but only 53 apart, so each overlaps the next by one; the sixth ends at 319.
Vec2 stripPlace(int i) {
    return {0, i * 53.0f};
}

std::vector<std::uint8_t> sheetPixels() {
    std::vector<std::uint8_t> pixels(sheetSide * sheetSide * 4);
    // Every fourth byte is alpha. It changes in runs of 64 bytes, or 16 pixels: one run
    // transparent, then two opaque. The colours just wrap around in their bytes.
    for (std::size_t i = 0; i < pixels.size(); ++i)
        pixels[i] = i % 4 == 3 ? (i / 64 % 3 ? 255 : 0) : i * 7 / 5;
    return pixels;
}

// A canvas of 960 x 640 and its renderer.
class Screen {
public:
    Screen() : run({.assets = folder.path(), .writable = folder.path()}) {
        run.canvas();
        renderer = SDL_GetRenderer(SDL_GL_GetCurrentWindow());
        if (!renderer)
            throw std::runtime_error("there is no OpenGL to draw with");
    }

    const TemporaryFolder folder;
    OffscreenRun run;
    // Borrowed from the window, so it isn't destroyed here.
    SDL_Renderer* renderer;
};

// Gives both benchmarks the same 1,506 pieces in the same order, strips first, so that the sprites
// cover them.
template <class Add>
void addAll(Add add) {
    for (int i = 0; i < strips; ++i)
        add(stripPiece(i), stripPlace(i));
    for (int i = 0; i < sprites; ++i)
        add(spritePiece(i), spritePlace(i));
}

void drawByEngine(benchmark::State& state) {
    Screen screen;
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.format = PNG_FORMAT_RGBA;
    image.width = image.height = sheetSide;
    // The sheet has to be in the folder before the batch asks for it by name. A row stride of 0
    // lets libpng work it out from the width.
    png_image_write_to_file(&image, (screen.folder.path() / "sheet.png").c_str(), 0, sheetPixels().data(), 0, nullptr);

    const auto batch = std::make_shared<SpriteBatch>("sheet.png");
    batch->texture()->setNearest(true);
    addAll([&](Rect piece, Vec2 place) {
        const auto sprite = batch->addSprite(piece);
        // With this anchor the position means the lower left corner, as in drawBare.
        sprite->setAnchor({0, 0});
        sprite->setPosition(place);
    });
    screen.run.engine().runScene(batch);
    for (auto _ : state) {
        screen.run.draw();
        waitUntilDrawn();
    }
}

void drawBare(benchmark::State& state) {
    Screen screen;
    SDL_Texture* sheet =
        SDL_CreateTexture(screen.renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, sheetSide, sheetSide);
    SDL_UpdateTexture(sheet, nullptr, sheetPixels().data(), sheetSide * 4);
    SDL_SetTextureBlendMode(sheet, SDL_BLENDMODE_BLEND);

    std::vector<SDL_Vertex> corners;
    std::vector<int> triangles;
    addAll([&](Rect piece, Vec2 place) {
        const int first = static_cast<int>(corners.size());
        // Places count upward from the bottom, the window downward from the top, hence the flip at
        // doubled size. Strip 1, at y 53 and 54 high, reaches from 640 - 2 * 107 = 426 down to
        // 534.
        for (const auto& [x, y] : {Vec2{0, 0}, {1, 0}, {1, 1}, {0, 1}})
            corners.push_back({{2 * (place.x + x * piece.width), 640 - 2 * (place.y + (1 - y) * piece.height)},
                               {255, 255, 255, 255},
                               {(piece.x + x * piece.width) / sheetSide, (piece.y + y * piece.height) / sheetSide}});
        // Two triangles share the diagonal of four corners. The second piece starts at corner 4
        // and adds 4, 5, 6, 4, 6, 7.
        for (const int corner : {0, 1, 2, 0, 2, 3})
            triangles.push_back(first + corner);
    });
    for (auto _ : state) {
        SDL_RenderGeometry(screen.renderer, sheet, corners.data(), static_cast<int>(corners.size()), triangles.data(),
                           static_cast<int>(triangles.size()));
        waitUntilDrawn();
    }
    SDL_DestroyTexture(sheet);
}

// Real time counts because the driver may draw outside this thread, whose processor time would
// leave that out.
BENCHMARK(drawBare)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(drawByEngine)->Unit(benchmark::kMillisecond)->UseRealTime();

}
