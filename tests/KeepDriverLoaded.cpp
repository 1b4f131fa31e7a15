// SDL unloads the graphics driver at the end. The driver's last allocations would then look like leaks in an unknown
// module, hundreds of them; so in the tests nothing is ever unloaded.
extern "C" int dlclose(void*) {
    return 0;
}
