/*
 * Leaves the whole composition to title::play and lets the track loop.
 */
#include "TitleMusic.h"

const Track track = {"title", 80065, Ending::loops};

void compose(Song& song) {
    title::play(song, false);
}
