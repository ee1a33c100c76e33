#include "FolderLock.h"

#include <cerrno>
#include <fcntl.h>
#include <stdexcept>
#include <sys/file.h>
#include <unistd.h>

FolderLock::FolderLock(const std::filesystem::path& folder) {
    std::error_code ignored; // a folder that can't be made is reported when something is saved in it
    std::filesystem::create_directories(folder, ignored);
    handle = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (handle >= 0 && flock(handle, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) {
        close(handle);
        throw std::runtime_error("already running with the saved game in " + folder.string());
    }
}

FolderLock::~FolderLock() {
    if (handle >= 0)
        close(handle);
}
