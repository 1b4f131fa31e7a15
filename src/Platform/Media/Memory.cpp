#include "Platform/Media/Memory.h"

#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace Platform {

namespace {
bool keepsAllMemory = false;
}

void KeepFreedMemory() {
#ifdef __GLIBC__
    constexpr int MEGABYTE = 1 << 20;
    mallopt(M_ARENA_MAX, 1);                    // what one thread has given back serves them all
    mallopt(M_MMAP_THRESHOLD, 32 * MEGABYTE);   // only what is larger goes back to the system at once
    mallopt(M_TRIM_THRESHOLD, 64 * MEGABYTE);
#endif
}

void KeepAllMemory() {
    KeepFreedMemory();
    keepsAllMemory = true;
#ifdef __GLIBC__
    mallopt(M_TRIM_THRESHOLD, -1);
#endif
}

void ReturnGaps() {
#ifdef __GLIBC__
    if (!keepsAllMemory)
        malloc_trim(0);
#endif
}

void ReturnGapsBefore(std::size_t byteCount) {
    if (byteCount >= LARGE_PICTURE_BYTES)
        ReturnGaps();
}

Room MakeRoomFor(std::size_t byteCount) {
    constexpr std::size_t PAGE = 4096;
    Room room = std::make_unique_for_overwrite<volatile char[]>(byteCount);
    ReturnGapsBefore(byteCount);   // those that it did not fit into
    for (std::size_t place = 0; place < byteCount; place += PAGE)
        room[place] = 0;
    return room;
}

}   // namespace Platform
