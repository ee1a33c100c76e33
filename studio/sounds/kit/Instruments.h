#pragma once

// The orchestra. Every instrument is a function that sounds one note.

#include "Song.h"

namespace instruments {

// Tunes.
Sound trumpet(const Note& note);
Sound horn(const Note& note);   // softer brass, good in chords
Sound lead(const Note& note);   // bright synthesiser with vibrato
Sound guitar(const Note& note); // distorted, singing
Sound flute(const Note& note);
Sound violin(const Note& note);

// Chords and grounds.
Sound strings(const Note& note);
Sound pad(const Note& note);
Sound glass(const Note& note); // wet fingers on the rims of glasses
Sound choir(const Note& note);
Sound organ(const Note& note);
Sound power(const Note& note); // distorted guitar: root, fifth and octave; short notes are damped
Sound stab(const Note& note);  // short synthesiser chord

// Plucked and struck.
Sound piano(const Note& note);
Sound harp(const Note& note);
Sound bell(const Note& note);
Sound musicBox(const Note& note);
Sound pulse(const Note& note); // quick running figures

// Basses.
Sound bass(const Note& note);
Sound deepBass(const Note& note); // round and slow
Sound growl(const Note& note);    // synthesiser with a bite

} // namespace instruments
