/*
 * Climbs from the program's own folder to the root for a folder holding assets, else returns a
 * relative path.
 */
#include "Assets.h"

std::filesystem::path builtAssets() {
    std::error_code ignored;
    std::filesystem::path folder = std::filesystem::read_symlink("/proc/self/exe", ignored);
    while (folder != folder.parent_path()) {
        folder = folder.parent_path();
        if (std::filesystem::is_directory(folder / "assets", ignored))
            return folder / "assets";
    }
    return "assets";
}
