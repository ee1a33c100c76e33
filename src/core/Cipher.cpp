#include "Cipher.h"

#include <algorithm>
#include <string_view>
#include <vector>

namespace cipher {

namespace {

using Words = std::vector<std::uint32_t>;

constexpr std::uint32_t delta = 0x9e3779b9; // golden ratio
constexpr std::string_view digits = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

Words toWords(const std::string& bytes) {
    Words words((bytes.size() + 3) / 4);
    for (std::size_t i = 0; i < bytes.size(); ++i)
        words[i / 4] |= std::uint32_t{static_cast<unsigned char>(bytes[i])} << (i % 4 * 8);
    return words;
}

std::string toBytes(const Words& words) {
    std::string bytes;
    bytes.reserve(words.size() * 4);
    for (const std::uint32_t word : words)
        for (int shift = 0; shift < 32; shift += 8)
            bytes += static_cast<char>(word >> shift & 0xff);
    return bytes;
}

std::uint32_t mix(std::uint32_t before, std::uint32_t after, std::uint32_t sum, std::size_t position, const Key& key) {
    const std::uint32_t keyWord = key[(position & 3) ^ (sum >> 2 & 3)];
    return (((before >> 5) ^ (after << 2)) + ((after >> 3) ^ (before << 4))) ^ ((sum ^ after) + (keyWord ^ before));
}

std::uint32_t rounds(const Words& words) {
    return 6 + 52 / static_cast<std::uint32_t>(words.size());
}

}

Key makeKey(const std::string& text) {
    Key key{};
    const Words words = toWords(text.substr(0, 16));
    for (std::size_t i = 0; i < words.size(); ++i)
        key[i] = words[i];
    return key;
}

std::string encipher(const std::string& text, const Key& key) {
    if (text.empty())
        return {};
    Words words = toWords(text);
    words.push_back(static_cast<std::uint32_t>(text.size()));
    const std::size_t count = words.size();
    std::uint32_t sum = 0, before = words.back();
    for (std::uint32_t round = rounds(words); round > 0; --round) {
        sum += delta;
        for (std::size_t i = 0; i < count; ++i)
            before = words[i] += mix(before, words[(i + 1) % count], sum, i, key);
    }
    return toBytes(words);
}

std::optional<std::string> decipher(const std::string& bytes, const Key& key) {
    if (bytes.size() < 8 || bytes.size() % 4 != 0)
        return {};
    Words words = toWords(bytes);
    const std::size_t count = words.size();
    std::uint32_t sum = rounds(words) * delta, after = words.front();
    for (; sum != 0; sum -= delta)
        for (std::size_t i = count; i-- > 0;)
            after = words[i] -= mix(words[(i + count - 1) % count], after, sum, i, key);

    const std::size_t length = words.back(), room = (count - 1) * 4;
    if (length > room || length + 3 < room)
        return {};
    return toBytes(words).substr(0, length);
}

std::string toBase64(const std::string& bytes) {
    std::string text;
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        const std::size_t count = std::min<std::size_t>(3, bytes.size() - i);
        std::uint32_t group = 0;
        for (std::size_t j = 0; j < 3; ++j)
            group = group << 8 | (j < count ? static_cast<unsigned char>(bytes[i + j]) : 0);
        for (std::size_t j = 0; j < 4; ++j)
            text += j <= count ? digits[group >> (18 - 6 * j) & 63] : '=';
    }
    return text;
}

std::optional<std::string> fromBase64(const std::string& text) {
    if (text.size() % 4 != 0)
        return {};
    std::string bytes;
    for (std::size_t i = 0; i < text.size(); i += 4) {
        std::uint32_t group = 0;
        std::size_t padding = 0;
        for (std::size_t j = 0; j < 4; ++j) {
            const std::size_t digit = digits.find(text[i + j]);
            const bool pads = text[i + j] == '=' && i + 4 == text.size() && j >= 2;
            if (!pads && (digit == std::string_view::npos || padding > 0))
                return {};
            padding += pads;
            group = group << 6 | (pads ? 0 : static_cast<std::uint32_t>(digit));
        }
        for (std::size_t j = 0; j < 3 - padding; ++j)
            bytes += static_cast<char>(group >> (16 - 8 * j) & 0xff);
    }
    return bytes;
}

}
