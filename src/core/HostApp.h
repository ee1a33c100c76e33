#pragma once

// What the program around the game tells it: which controller family the player holds, and the player's name.

#include <string>

class HostApp {
public:
    virtual ~HostApp() = default;
    virtual int getPlatform() = 0;         // 1, 2 or 3; 0 when it can't tell
    virtual std::string getUsername() = 0; // "notfound" when it can't tell
};
