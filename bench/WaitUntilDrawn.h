#pragma once

// The driver draws in the background, and not at all what nobody asks for: asking for one pixel waits for all of it.

#include <SDL.h>

#include <cstdint>

inline void waitUntilDrawn() {
    std::uint8_t pixel[4];
    const SDL_Rect corner{0, 0, 1, 1};
    SDL_RenderReadPixels(SDL_GetRenderer(SDL_GL_GetCurrentWindow()), &corner, SDL_PIXELFORMAT_RGBA32, pixel, 4);
}
