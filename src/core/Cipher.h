#pragma once

// Base64, and the block cipher XXTEA in the form that keeps a text's length with it. What was not written this way
// gives nothing when read.

#include <array>
#include <cstdint>
#include <optional>
#include <string>

namespace cipher {

using Key = std::array<std::uint32_t, 4>;
Key makeKey(const std::string& text); // of 16 bytes; a shorter one is filled up with zeros

std::string encipher(const std::string& text, const Key& key);
std::optional<std::string> decipher(const std::string& bytes, const Key& key);

std::string toBase64(const std::string& bytes);
std::optional<std::string> fromBase64(const std::string& text);

}
