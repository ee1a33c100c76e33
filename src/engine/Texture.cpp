#include "Texture.h"

#include "Engine.h"
#include "Report.h"

#include <png.h>

#include <map>

namespace {

// Pictures in use. Two sprites that name the same file share its pixels.
std::map<std::filesystem::path, std::weak_ptr<Texture>> loaded;

// Reads the head of a picture; the caller frees the image when it doesn't read on.
bool open(png_image& image, const std::filesystem::path& path) {
    image = {};
    image.version = PNG_IMAGE_VERSION;
    return png_image_begin_read_from_file(&image, path.c_str());
}

}

std::shared_ptr<Texture> Texture::load(const std::string& file) {
    const std::filesystem::path path = Engine::get().files().find(file).value_or("");
    std::weak_ptr<Texture>& known = loaded[path / file];
    if (auto texture = known.lock())
        return texture;
    auto texture = std::make_shared<Texture>();
    known = texture;
    if (path.empty()) {
        reportOnce("the picture " + file + " is missing");
    } else if (png_image image; open(image, path)) {
        texture->path = path;
        texture->pictureSize = {static_cast<float>(image.width), static_cast<float>(image.height)};
        png_image_free(&image);
    } else {
        reportOnce("the picture " + path.string() + " is damaged (" + image.message + ")");
    }
    return texture;
}

std::vector<std::uint8_t> Texture::readPixels() const {
    png_image image;
    if (path.empty())
        return {};
    if (open(image, path)) {
        image.format = PNG_FORMAT_RGBA;
        std::vector<std::uint8_t> pixels(PNG_IMAGE_SIZE(image));
        const bool sameSize = Size{static_cast<float>(image.width), static_cast<float>(image.height)} == pictureSize;
        if (png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr) && sameSize)
            return pixels;
    }
    reportOnce("the picture " + path.string() + " is damaged (" + image.message + ")");
    return {};
}
