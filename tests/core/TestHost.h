#pragma once

// Whoever plays in tests and tools.

#include "HostApp.h"

class TestHost : public HostApp {
public:
    int getPlatform() override { return 2; }
    std::string getUsername() override { return "tester"; }
};
