#pragma once

// A voice that says or shouts something: a throat that hums and a mouth that shapes it. What it says is written in
// speech sounds with spaces between them; `:3` makes one three times as long, `-` is the silence before t, k and p.

#include "Sound.h"

#include <string_view>

// `size` is that of the speaker: 1 is grown up, 0.7 a child, 1.5 a giant.
Sound voice(std::string_view sounds, const Curve& pitch, double seconds, double size = 1);
