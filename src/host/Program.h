#pragma once

// The program around the game: reads what it was asked for, then plays in a window or off-screen.

#include <string>
#include <vector>

int runProgram(const std::vector<std::string>& arguments); // returns the program's exit code
