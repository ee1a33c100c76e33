#pragma once

// Tells on standard error what is missing or damaged, each thing once.

#include <string>

void reportOnce(const std::string& message);
