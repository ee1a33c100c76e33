#include "Canvas.h"

#include <atomic>
#include <png.h>
#include <stdexcept>
#include <thread>

Pixel pixelOf(Rgb color, float opacity) {
    auto byte = [](float value) { return static_cast<std::uint8_t>(std::lround(clamp01(value) * 255)); };
    return {byte(color.red), byte(color.green), byte(color.blue), byte(opacity)};
}

void Canvas::put(int x, int y, Pixel pixel) {
    if (holds(x, y))
        pixels_[static_cast<std::size_t>(y) * width_ + x] = pixel.alpha == 0 ? Pixel{} : pixel;
}

void Canvas::paint(int x, int y, Rgb color, float opacity) {
    if (!holds(x, y) || opacity <= 0)
        return;
    opacity = std::min(opacity, 1.0f);
    Pixel below = at(x, y);
    float under = below.alpha / 255.0f * (1 - opacity), whole = opacity + under;
    put(x, y, pixelOf((color * opacity + colorOf(below) * under) * (1 / whole), whole));
}

void Canvas::lighten(int x, int y, Rgb color, float amount) {
    Pixel below = at(x, y);
    if (below.alpha > 0)
        put(x, y, pixelOf(colorOf(below) + color * amount, below.alpha / 255.0f));
}

void Canvas::rows(const std::function<Rgb(int)>& color) {
    for (int y = 0; y < height_; ++y)
        rectangle(0, y, width_, 1, color(y));
}

void Canvas::rectangle(int x, int y, int width, int height, Rgb color, float opacity) {
    for (int j = y; j < y + height; ++j)
        for (int i = x; i < x + width; ++i)
            paint(i, j, color, opacity);
}

void Canvas::frame(int x, int y, int width, int height, Rgb color) {
    rectangle(x, y, width, 1, color);
    rectangle(x, y + height - 1, width, 1, color);
    rectangle(x, y, 1, height, color);
    rectangle(x + width - 1, y, 1, height, color);
}

void Canvas::line(float x0, float y0, float x1, float y1, Rgb color, float opacity) {
    int steps = std::max(1, static_cast<int>(std::ceil(std::max(std::fabs(x1 - x0), std::fabs(y1 - y0)))));
    for (int i = 0; i <= steps; ++i) {
        float t = static_cast<float>(i) / static_cast<float>(steps);
        paint(cellOf(mix(x0, x1, t)), cellOf(mix(y0, y1, t)), color, opacity);
    }
}

void Canvas::disc(float x, float y, float radius, Rgb color, float opacity) {
    for (int j = static_cast<int>(y - radius) - 1; j <= static_cast<int>(y + radius) + 1; ++j)
        for (int i = static_cast<int>(x - radius) - 1; i <= static_cast<int>(x + radius) + 1; ++i)
            if (length(static_cast<float>(i) + 0.5f - x, static_cast<float>(j) + 0.5f - y) <= radius)
                paint(i, j, color, opacity);
}

void Canvas::polygon(const std::vector<Vec2>& corners, Rgb color, float opacity) {
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x) {
            bool inside = false;
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f;
            for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
                Vec2 a = corners[i], b = corners[j];
                if ((a.y > py) != (b.y > py) && px < (b.x - a.x) * (py - a.y) / (b.y - a.y) + a.x)
                    inside = !inside;
            }
            if (inside)
                paint(x, y, color, opacity);
        }
}

void Canvas::stamp(const Canvas& picture, int x, int y, float opacity) {
    for (int j = 0; j < picture.height(); ++j)
        for (int i = 0; i < picture.width(); ++i)
            paint(x + i, y + j, colorOf(picture.at(i, j)), picture.at(i, j).alpha / 255.0f * opacity);
}

void Canvas::copy(const Canvas& picture, int x, int y) {
    for (int j = 0; j < picture.height(); ++j)
        for (int i = 0; i < picture.width(); ++i)
            put(x + i, y + j, picture.at(i, j));
}

Canvas Canvas::cut(int x, int y, int width, int height) const {
    Canvas piece(width, height);
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i)
            piece.put(i, j, at(x + i, y + j));
    return piece;
}

Canvas Canvas::mirrored() const {
    Canvas result(width_, height_);
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x)
            result.put(width_ - 1 - x, y, at(x, y));
    return result;
}

Canvas Canvas::upsideDown() const {
    Canvas result(width_, height_);
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x)
            result.put(x, height_ - 1 - y, at(x, y));
    return result;
}

Canvas Canvas::enlarged(int factor) const {
    Canvas result(width_ * factor, height_ * factor);
    for (int y = 0; y < result.height(); ++y)
        for (int x = 0; x < result.width(); ++x)
            result.put(x, y, at(x / factor, y / factor));
    return result;
}

Canvas Canvas::scaled(int width, int height) const {
    Canvas result(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            int left = x * width_ / width, right = std::max(left + 1, (x + 1) * width_ / width);
            int top = y * height_ / height, bottom = std::max(top + 1, (y + 1) * height_ / height);
            Rgb sum;
            float opacity = 0;
            for (int j = top; j < bottom; ++j)
                for (int i = left; i < right; ++i) {
                    float alpha = at(i, j).alpha / 255.0f;
                    sum = sum + colorOf(at(i, j)) * alpha;
                    opacity += alpha;
                }
            if (opacity > 0)
                result.put(x, y,
                           pixelOf(sum * (1 / opacity), opacity / static_cast<float>((right - left) * (bottom - top))));
        }
    return result;
}

Canvas Canvas::rotated(float degrees) const {
    Canvas result(width_, height_);
    float c = std::cos(radians(degrees)), s = std::sin(radians(degrees));
    float middleX = static_cast<float>(width_) / 2, middleY = static_cast<float>(height_) / 2;
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x) {
            float u = static_cast<float>(x) + 0.5f - middleX, v = static_cast<float>(y) + 0.5f - middleY;
            result.put(x, y, at(cellOf(c * u - s * v + middleX), cellOf(s * u + c * v + middleY)));
        }
    return result;
}

void Canvas::recolor(const std::function<Rgb(Rgb, int, int)>& change) {
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x)
            if (Pixel pixel = at(x, y); pixel.alpha > 0)
                put(x, y, pixelOf(change(colorOf(pixel), x, y), pixel.alpha / 255.0f));
}

void Canvas::fade(float factor) {
    for (Pixel& pixel : pixels_) {
        pixel.alpha = static_cast<std::uint8_t>(std::lround(static_cast<float>(pixel.alpha) * clamp01(factor)));
        if (pixel.alpha == 0)
            pixel = {};
    }
}

void Canvas::outline(Rgb color, float opacity, bool corners) {
    const Canvas before = *this;
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x) {
            if (before.solid(x, y))
                continue;
            bool near =
                before.solid(x - 1, y) || before.solid(x + 1, y) || before.solid(x, y - 1) || before.solid(x, y + 1);
            if (corners)
                near = near || before.solid(x - 1, y - 1) || before.solid(x + 1, y - 1) || before.solid(x - 1, y + 1)
                       || before.solid(x + 1, y + 1);
            if (near)
                put(x, y, pixelOf(color, opacity));
        }
}

void Canvas::halo(Rgb color, float radius, float strength, float from) {
    const Canvas before = *this;
    int reach = static_cast<int>(std::ceil(radius));
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_; ++x) {
            if (before.at(x, y).alpha == 255)
                continue;
            float nearest = radius;
            for (int j = -reach; j <= reach; ++j)
                for (int i = -reach; i <= reach; ++i)
                    if (before.solid(x + i, y + j) && brightness(colorOf(before.at(x + i, y + j))) >= from)
                        nearest = std::min(nearest, length(static_cast<float>(i), static_cast<float>(j)));
            float glow = (1 - nearest / radius) * strength;
            if (glow <= 0)
                continue;
            erase(x, y);
            paint(x, y, color, glow);
            paint(x, y, colorOf(before.at(x, y)), before.at(x, y).alpha / 255.0f);
        }
}

void Canvas::save(const std::string& path) const {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = static_cast<png_uint_32>(width_);
    image.height = static_cast<png_uint_32>(height_);
    image.format = PNG_FORMAT_RGBA;
    if (!png_image_write_to_file(&image, path.c_str(), 0, pixels_.data(), 0, nullptr))
        throw std::runtime_error("cannot write " + path + ": " + image.message);
}

Canvas Canvas::load(const std::string& path) {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    if (!png_image_begin_read_from_file(&image, path.c_str()))
        throw std::runtime_error("cannot read " + path + ": " + image.message);
    image.format = PNG_FORMAT_RGBA;
    Canvas picture(static_cast<int>(image.width), static_cast<int>(image.height));
    if (!png_image_finish_read(&image, nullptr, picture.pixels_.data(), 0, nullptr))
        throw std::runtime_error("cannot read " + path + ": " + image.message);
    return picture;
}

void painter::lay(Canvas& canvas, const Canvas& picture, Vec2 at, const Laid& how) {
    float c = std::cos(radians(how.degrees)), s = std::sin(radians(how.degrees));
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - at.x, dy = static_cast<float>(y) + 0.5f - at.y;
            int column = cellOf((dx * c - dy * s) / how.size.x + how.anchor.x);
            int row = cellOf((dx * s + dy * c) / how.size.y + how.anchor.y);
            if (how.endless)
                column = ((column % picture.width()) + picture.width()) % picture.width();
            if (Pixel pixel = picture.at(column, row); pixel.alpha > 0)
                canvas.paint(x, y, colorOf(pixel) * how.tint, pixel.alpha / 255.0f * how.opacity);
        }
}

void forEachRow(int height, const std::function<void(int)>& row) {
    std::atomic<int> next = 0;
    auto work = [&] {
        for (int y = next++; y < height; y = next++)
            row(y);
    };
    constexpr int helpers = 3;
    std::vector<std::jthread> threads;
    for (int i = 0; i < helpers && height > 8; ++i)
        threads.emplace_back(work);
    work();
}
