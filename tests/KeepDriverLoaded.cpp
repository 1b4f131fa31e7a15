// SDL unloads the graphics driver at the end. The driver's last allocations would then look like leaks in an unknown
// module, hundreds of them; so in the tests nothing is ever unloaded.
extern "C" int dlclose(void*) {
    return 0;
}

// GCC 12's sanitizer guesses how large a library's thread-local block is from the bytes before it. Now and then it
// guesses wrongly, and the search for leaks crashes after all tests have passed.
extern "C" const char* __asan_default_options() {
    return "intercept_tls_get_addr=0";
}
