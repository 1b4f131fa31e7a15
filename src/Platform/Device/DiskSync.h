#pragma once

#include <functional>
#include <string>

namespace Platform {

/// A written file is only a promise until the system puts it on the disk, half a minute later: a power cut before that
/// empties it. These see to it at once. A file that is gone by then is none of their business.

/// Waits until the file, or the names in the folder, are on the disk as they are now. That takes 8 to 23 ms, so it is
/// for workers. Throws std::runtime_error when the disk refuses.
void AwaitDisk(const std::string& path);

/// For whoever cannot wait: a thread of its own does it a moment later, with the folder around the file. The end of the
/// program waits for it.
void SyncSoon(const std::string& path);
/// Likewise for other work that has to wait for the disk, before anything that `SyncSoon` has asked for.
void WaitElsewhere(std::function<void()> work);

/// Throws what that thread could not do since the last call. The app asks at each step.
void ThrowRefusalOfDisk();

}   // namespace Platform
