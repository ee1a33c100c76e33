/*
 * Draws each frame into an off-screen picture, a whole multiple of the game's size, then scales
 * that into the window, with black bars where the shapes differ. A frame runs from begin through
 * the draw calls to finish. draw only appends four corners for a piece; they go out when the
 * texture changes or the frame ends, so neighbours from one texture share a single call. Uploaded
 * pixels are kept by the texture's address for as long as the texture lives.
 */
#include "Canvas.h"

#include "Design.h"

#include <SDL.h>
#include <png.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>

#ifdef __SANITIZE_ADDRESS__
#include <sanitizer/lsan_interface.h>
#endif

namespace {

constexpr float largestPicture = 8; // times the game's own height: enough for a screen of 2560 lines

// The graphics driver keeps a little memory for good when it starts.
class DriverLeaksAllowed {
public:
#ifdef __SANITIZE_ADDRESS__
    DriverLeaksAllowed() {
        __lsan_disable();
    }
    ~DriverLeaksAllowed() {
        __lsan_enable();
    }
#else
    DriverLeaksAllowed() {}
#endif
};

[[noreturn]] void fail(const std::string& what) {
    throw std::runtime_error(what + ": " + SDL_GetError());
}

// The largest whole multiple of the game's picture that fits, in the shape of the desktop: full screen leaves no bars.
std::pair<int, int> largestWindow() {
    constexpr int frame = 40; // for the title bar
    SDL_DisplayMode desktop;
    SDL_Rect room;
    if (SDL_GetDesktopDisplayMode(0, &desktop) != 0 || SDL_GetDisplayUsableBounds(0, &room) != 0)
        return {960, 640};
    const Size picture = pictureShape(desktop.w, desktop.h);
    // With 1040 usable lines and a picture 320 high, (1040 - 40) / 320 = 3.1 gives three times the
    // size if the width allows it. A screen too small for the picture still gets it once.
    const float times = std::max(1.0f, std::floor(std::min(room.w / picture.width, (room.h - frame) / picture.height)));
    return {picture.width * times, picture.height * times};
}

SDL_Window* openWindow(const Canvas::Options& options) {
    for (const auto& [attribute, value] : {std::pair{SDL_GL_RED_SIZE, 8},
                                           {SDL_GL_GREEN_SIZE, 8},
                                           {SDL_GL_BLUE_SIZE, 8},
                                           {SDL_GL_ALPHA_SIZE, 8},
                                           {SDL_GL_DEPTH_SIZE, 24},
                                           {SDL_GL_STENCIL_SIZE, 8}})
        SDL_GL_SetAttribute(attribute, value);
    const Uint32 looks = !options.window      ? SDL_WINDOW_HIDDEN
                         : options.fullScreen ? SDL_WINDOW_RESIZABLE | SDL_WINDOW_FULLSCREEN_DESKTOP
                                              : SDL_WINDOW_RESIZABLE;
    const auto [width, height] = options.width ? std::pair(options.width, options.height) : largestWindow();
    // Without OpenGL the window can still show what the processor draws.
    for (const Uint32 flags : {looks | SDL_WINDOW_OPENGL, looks})
        if (SDL_Window* window = SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                                  width, height, flags))
            return window;
    return nullptr;
}

SDL_Renderer* makeRenderer(SDL_Window* window, bool waitForScreen) {
    const Uint32 paced = waitForScreen ? SDL_RENDERER_PRESENTVSYNC : 0;
    // The software renderer is the fallback, and it also serves a window made without OpenGL. Null
    // when both fail.
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED | paced);
    if (!renderer)
        renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE);
    if (renderer) { // the driver's last part starts with the first thing drawn
        SDL_RenderDrawPoint(renderer, 0, 0);
        SDL_RenderFlush(renderer);
    }
    return renderer;
}

}

Canvas::Video::Video(bool window) {
    // The reset gives the choice back to SDL and its environment variable; without a window, the
    // override wins even over that variable.
    if (window)
        SDL_ResetHint(SDL_HINT_VIDEODRIVER);
    else
        SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        fail("There is no screen to open a window on");
    // SDL would rather show the game to nobody than fail.
    if (window && !SDL_getenv("SDL_VIDEODRIVER") && std::string("offscreen") == SDL_GetCurrentVideoDriver()) {
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        throw std::runtime_error("There is no screen to open a window on");
    }
}

Canvas::Video::~Video() {
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

void Canvas::Destroy::operator()(SDL_Window* window) const {
    SDL_DestroyWindow(window);
}
void Canvas::Destroy::operator()(SDL_Renderer* renderer) const {
    SDL_DestroyRenderer(renderer);
}
void Canvas::Destroy::operator()(SDL_Texture* texture) const {
    SDL_DestroyTexture(texture);
}

Canvas::Canvas(const Options& options) : video(options.window) {
    {
        // Leaks are ignored only while window and renderer are made; the closing brace turns the
        // check back on.
        DriverLeaksAllowed here;
        window.reset(openWindow(options));
        if (window)
            renderer.reset(makeRenderer(window.get(), options.window));
    }
    if (!renderer)
        fail("The window could not be opened");
    int width, height;
    // The shape comes from the real output size, which full screen can make different from the
    // options. It then stays fixed, so later changes of the window lead to bars.
    SDL_GetRendererOutputSize(renderer.get(), &width, &height);
    gameShape = pictureShape(width, height);
    SDL_RendererInfo info;
    SDL_GetRendererInfo(renderer.get(), &info);
    // The processor's own drawing cuts texture coordinates to whole texels: there an inset would lose a column.
    inset = info.flags & SDL_RENDERER_SOFTWARE ? 0 : 0.01f;
    Texture::readAhead = options.window;
}

Canvas::~Canvas() {
    Texture::readAhead = false;
}

void Canvas::begin(Size visibleSize) {
    visible = visibleSize;
    // A new texture may get the address of one that has died. Dropping dead entries and clearing
    // current keeps it from being drawn with the old pixels.
    std::erase_if(textures, [](const auto& entry) { return entry.second.owner.expired(); });
    current = nullptr;
    fitPicture();
    SDL_SetRenderTarget(renderer.get(), picture.get());
    SDL_SetRenderDrawColor(renderer.get(), 0, 0, 0, 255);
    SDL_RenderClear(renderer.get());
}

// The window may have changed since the last frame.
void Canvas::fitPicture() {
    int width, height;
    SDL_GetRendererOutputSize(renderer.get(), &width, &height);
    // The smaller ratio decides, so the picture fits both ways: a shape of 480 by 320 in a window
    // of 1000 by 640 gives 2, a box of 960 by 640 and bars 20 wide at the sides.
    const float scale = std::min(width / gameShape.width, height / gameShape.height);
    box.w = std::max(1, static_cast<int>(std::lround(gameShape.width * scale)));
    box.h = std::max(1, static_cast<int>(std::lround(gameShape.height * scale)));
    if (width - box.w == 1 || height - box.h == 1) // the picture's shape is rounded: that is no bar
        box = {0, 0, width, height};
    box.x = (width - box.w) / 2;
    box.y = (height - box.h) / 2;

    // Rounded up, so that the picture is shrunk into the box rather than blown up: 2.3 draws at 3.
    // The 0.01 keeps 2.005 at 2; beyond 8 the picture is stretched after all.
    const Size size = gameShape * std::clamp(std::ceil(scale - 0.01f), 1.0f, largestPicture);
    if (picture && size == pictureSize)
        return;
    pictureSize = size;
    picture.reset(SDL_CreateTexture(renderer.get(), SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET,
                                    static_cast<int>(size.width), static_cast<int>(size.height)));
    if (!picture)
        fail("The graphics driver has no room for the picture");
    SDL_SetTextureScaleMode(picture.get(), SDL_ScaleModeLinear);
    SDL_SetTextureBlendMode(picture.get(), SDL_BLENDMODE_NONE);
}

void Canvas::finish() {
    // Waiting corners must go out while the picture is still the target; showPicture turns to the
    // window.
    flush();
    showPicture();
    SDL_RenderPresent(renderer.get());
}

void Canvas::showPicture() const {
    SDL_SetRenderTarget(renderer.get(), nullptr);
    SDL_SetRenderDrawColor(renderer.get(), 0, 0, 0, 255);
    SDL_RenderClear(renderer.get());
    SDL_RenderCopy(renderer.get(), picture.get(), nullptr, &box);
}

void Canvas::draw(const std::shared_ptr<Texture>& texture, Rect piece, Rect box, const Transform& toWorld,
                  const Look& look) {
    if (!texture || look.opacity == 0)
        return;
    // What lies outside the sheet shows nothing: a single coordinate out there would make SDL refuse the whole run.
    const Size sheet = texture->size();
    float left = std::max(piece.x, 0.0f), right = std::min(piece.x + piece.width, sheet.width);
    float top = std::max(piece.y, 0.0f), bottom = std::min(piece.y + piece.height, sheet.height);
    if (!(left < right && top < bottom))
        return;
    // Moves the box's edges along with the cut: a piece that starts at -10 and is 40 wide is cut
    // to start at texel 0, so its share is 10 / 40 and a quarter of the box stays empty. A flip
    // counts from the other edge.
    const auto place = [](float texel, float start, float length, bool flip) {
        const float share = (texel - start) / length;
        return flip ? 1 - share : share;
    };
    const float x0 = box.x + box.width * place(left, piece.x, piece.width, look.flipX);
    const float x1 = box.x + box.width * place(right, piece.x, piece.width, look.flipX);
    // World y points up while texels count downwards, so here the unflipped case is the one that
    // turns the share round.
    const float y0 = box.y + box.height * place(top, piece.y, piece.height, !look.flipY);
    const float y1 = box.y + box.height * place(bottom, piece.y, piece.height, !look.flipY);

    select(texture);
    if (!currentPixels)
        return;
    // Pulls the coordinates slightly inwards, so that rounding at an edge doesn't reach a
    // neighbouring texel. Half the length is the limit, or the two sides of a sliver would cross.
    const float insetX = std::min(inset, (right - left) / 2), insetY = std::min(inset, (bottom - top) / 2);
    left = (left + insetX) / sheet.width;
    right = (right - insetX) / sheet.width;
    top = (top + insetY) / sheet.height;
    bottom = (bottom - insetY) / sheet.height;
    const SDL_Color color{look.color.red, look.color.green, look.color.blue, look.opacity};
    // World units become the picture's pixels, with y turned round: with 320 units visible and a
    // picture 640 high, y = 80 lands at 640 - 160 = 480.
    const auto corner = [&](float x, float y, float u, float v) {
        const Vec2 point = toWorld.apply({x, y});
        corners.push_back({{point.x * pictureSize.width / visible.width,
                            pictureSize.height - point.y * pictureSize.height / visible.height},
                           color,
                           {u, v}});
    };
    corner(x0, y0, left, top);
    corner(x1, y0, right, top);
    corner(x1, y1, right, bottom);
    corner(x0, y1, left, bottom);
}

// Makes the texture that of the pieces to come; the first time it is seen its pixels go to the graphics card.
void Canvas::select(const std::shared_ptr<Texture>& texture) {
    if (texture.get() == current)
        return;
    // The waiting corners belong to the old texture and must go out before currentPixels changes.
    flush();
    current = texture.get();
    Uploaded& known = textures[current];
    // True both for an entry just made, whose owner is empty, and for one left by a dead texture
    // at the same address.
    if (known.owner.expired()) {
        known = {texture, nullptr, false};
        if (const Texture::Pixels pixels = texture->pixels(); !pixels.empty()) {
            const int width = static_cast<int>(texture->size().width),
                      height = static_cast<int>(texture->size().height);
            known.pixels.reset(
                SDL_CreateTexture(renderer.get(), SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, width, height));
            if (known.pixels) {
                SDL_UpdateTexture(known.pixels.get(), nullptr, pixels.data(), width * 4);
                SDL_SetTextureBlendMode(known.pixels.get(), SDL_BLENDMODE_BLEND);
                SDL_SetTextureScaleMode(known.pixels.get(), SDL_ScaleModeLinear);
            }
        }
    }
    currentPixels = known.pixels.get();
    if (currentPixels && known.nearest != texture->nearest()) {
        known.nearest = texture->nearest();
        SDL_SetTextureScaleMode(currentPixels, known.nearest ? SDL_ScaleModeNearest : SDL_ScaleModeLinear);
    }
}

void Canvas::flush() {
    if (corners.empty())
        return;
    const int pieces = static_cast<int>(corners.size()) / 4;
    // Indices depend only on a piece's place in the list, so they are kept between flushes and
    // only added to: 12 of them cover two pieces, and the next piece starts at corner 12 / 6 * 4 =
    // 8.
    for (int first = static_cast<int>(triangles.size()) / 6 * 4; first < pieces * 4; first += 4)
        triangles.insert(triangles.end(), {first, first + 1, first + 2, first, first + 2, first + 3});
    SDL_RenderGeometry(renderer.get(), currentPixels, corners.data(), pieces * 4, triangles.data(), pieces * 6);
    corners.clear();
}

// True only when the renderer waits for the screen and the screen shows about 60 frames a second;
// a rate of 59.94 may be reported as 59.
bool Canvas::setsPace() const {
    SDL_RendererInfo info;
    SDL_DisplayMode mode;
    return SDL_GetRendererInfo(renderer.get(), &info) == 0 && (info.flags & SDL_RENDERER_PRESENTVSYNC)
           && SDL_GetWindowDisplayMode(window.get(), &mode) == 0
           && (mode.refresh_rate == 59 || mode.refresh_rate == 60);
}

void Canvas::toggleFullScreen() {
    const bool full = SDL_GetWindowFlags(window.get()) & SDL_WINDOW_FULLSCREEN_DESKTOP;
    SDL_SetWindowFullscreen(window.get(), full ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
}

void Canvas::setIcon(Texture& picture) {
    Texture::Pixels pixels = picture.pixels();
    const int width = static_cast<int>(picture.size().width), height = static_cast<int>(picture.size().height);
    // The surface only borrows the pixels, which must outlive it; SDL keeps its own copy of the
    // icon.
    if (SDL_Surface* icon = pixels.empty() ? nullptr
                                           : SDL_CreateRGBSurfaceWithFormatFrom(pixels.data(), width, height, 32,
                                                                                width * 4, SDL_PIXELFORMAT_RGBA32)) {
        SDL_SetWindowIcon(window.get(), icon);
        SDL_FreeSurface(icon);
    }
}

// Writes what the window shows, bars included and without alpha. False before the first begin,
// when there is no picture yet, and when reading or writing fails.
bool Canvas::save(const std::filesystem::path& file) const {
    if (!picture)
        return false;
    showPicture(); // what was shown last is gone from the renderer
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.format = PNG_FORMAT_RGB;
    int width, height;
    SDL_GetRendererOutputSize(renderer.get(), &width, &height);
    image.width = width;
    image.height = height;
    std::vector<std::uint8_t> pixels(PNG_IMAGE_SIZE(image));
    return SDL_RenderReadPixels(renderer.get(), nullptr, SDL_PIXELFORMAT_RGB24, pixels.data(), width * 3) == 0
           && png_image_write_to_file(&image, file.c_str(), 0, pixels.data(), 0, nullptr);
}
