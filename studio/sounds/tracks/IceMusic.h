#pragma once

// What the two tracks of the Ice world share: slow steps on snow, then the same tunes over a quick beat.

#include "Track.h"

namespace ice {

// Six bars, and two ways to end.
const std::string theme = "f#5:4 c#:4. b4:8 a:4 | d5:4. c#:8 c#:2 | a5:4 e:4. d:8 c#:4 | f#:4. e:8 e:2 |"
                          "d:4 f#:4. g#:8 a:4 | b:4. a:8 g#:2 |";
const std::string home = "a5:4 f# g#:4. e:8 | f#:2. r:4", onward = "a5:4. g#:8 f#:4 d | f#:2 f";

constexpr auto lights = "a5:2 f#:4 a | b:4. a:8 g#:2 | g#:2 e:4 g# | a:4. g#:8 f#:2 |"
                        "a:2 f#:4 a | d6:4. c#:8 b5:2 | c#6:4. b5:8 a:4 e | g#:2 f";
constexpr auto lightsChords = "D | E | C#m | F#m | D | E | A | C#7";

// The title's six notes as the ice throws them back. They fit under the theme.
const std::string ship = "c#4:4 f#:4. g#:8 a:4 | e:4. f#:8 f#:2 | c#:4 a:4. b:8 c#5:4 | b4:4. g#:8 g#:2 |";
const std::string below = ship + "f#4:4 b:4. c#5:8 d:4 | b4:2 e | f#:4. g#:8 a:2 | g#:1";

} // namespace ice
