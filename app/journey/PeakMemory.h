#pragma once

#include "Platform/Device/Window.h"

/// The most memory that the app has taken so far, beyond what a window with nothing in it takes.
///
/// Whatever the graphics driver keeps in the process counts too: a software driver has all textures there.
class PeakMemory {
public:
    explicit PeakMemory(Platform::Window& window);   // before the app starts: shows an empty frame and measures it

    double megabytes() const;
    static double megabytesInUse();   // right now, of the heap: what is free again does not count
    void Print() const;

private:
    double emptyWindow_;
};
