// Plays one track: track_title FOLDER.

#include "Track.h"

#include <iostream>

int main(int count, char** arguments) {
    if (count != 2) {
        std::cerr << "usage: " << arguments[0] << " FOLDER\n";
        return 1;
    }
    try {
        Song song(track.name, track.milliseconds, track.ending, track.beatsPerBar);
        compose(song);
        std::filesystem::create_directories(arguments[1]);
        song.record(arguments[1]);
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
