#include "Report.h"

#include <iostream>
#include <mutex>
#include <set>

void reportOnce(const std::string& message) {
    static std::mutex guard;
    static std::set<std::string> told;
    std::lock_guard lock(guard);
    if (told.insert(message).second)
        std::cerr << "SIXFOLD: " << message << std::endl;
}
