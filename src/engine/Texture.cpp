#include "Texture.h"

#include "Engine.h"
#include "Report.h"

#include <png.h>

#include <algorithm>
#include <map>

namespace {

// Pictures in use. Two sprites that name the same file share its pixels.
std::map<std::filesystem::path, std::weak_ptr<Texture>> loaded;

constexpr png_uint_32 largestSide = 16384; // graphics cards take no more

// Reads the head of a picture; the caller frees the image when it doesn't read on.
bool open(png_image& image, const std::filesystem::path& path) {
    image = {};
    image.version = PNG_IMAGE_VERSION;
    return png_image_begin_read_from_file(&image, path.c_str()) && std::max(image.width, image.height) <= largestSide;
}

Size sizeOf(const png_image& image) {
    return {static_cast<float>(image.width), static_cast<float>(image.height)};
}

void reportDamage(png_image& image, const std::filesystem::path& path) {
    reportOnce("the picture " + path.string() + " is damaged (" + image.message + ")");
    png_image_free(&image);
}

}

std::shared_ptr<Texture> Texture::load(const std::string& file) {
    const auto path = Engine::get().files().find(file);
    std::weak_ptr<Texture>& known = loaded[path.value_or(file)];
    if (auto texture = known.lock())
        return texture;
    auto texture = std::make_shared<Texture>();
    known = texture;
    if (!path) {
        reportOnce("the picture " + file + " is missing");
    } else if (png_image image; open(image, *path)) {
        texture->path = *path;
        texture->pictureSize = sizeOf(image);
        png_image_free(&image);
        if (readAhead)
            texture->coming = std::async(std::launch::async, readPixels, *path, texture->pictureSize);
    } else {
        reportDamage(image, *path);
    }
    return texture;
}

Texture::Pixels Texture::pixels() {
    return coming.valid() ? coming.get() : path.empty() ? Pixels() : readPixels(path, pictureSize);
}

Texture::Pixels Texture::readPixels(const std::filesystem::path& path, Size size) {
    png_image image;
    if (open(image, path) && sizeOf(image) == size) {
        image.format = PNG_FORMAT_RGBA;
        Pixels pixels(PNG_IMAGE_SIZE(image));
        if (png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr))
            return pixels;
    }
    reportDamage(image, path);
    return {};
}
