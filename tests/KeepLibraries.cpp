// SDL unloads the graphics driver at the end. What the driver keeps until then would look like hundreds of leaks in a
// module that nobody knows any more, so here libraries stay loaded.
extern "C" int dlclose(void*) {
    return 0;
}
