#include "Program.h"

int main(int count, char* arguments[]) {
    return runProgram({arguments + 1, arguments + count});
}
