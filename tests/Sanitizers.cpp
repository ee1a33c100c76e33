// What the sanitizers have to know in every program that is built with them.

// The graphics driver comes and goes with variables of its own for each thread, and the leak check at the program's end
// may crash on what is left of them.
extern "C" const char* __asan_default_options() {
    return "intercept_tls_get_addr=0";
}

// Where a display is set but no session bus runs, SDL's search for one leaks a little.
extern "C" const char* __lsan_default_suppressions() {
    return "leak:libdbus";
}
