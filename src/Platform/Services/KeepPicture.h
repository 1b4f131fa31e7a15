#pragma once

#include "Platform/Media/Bitmap.h"

#include <functional>

namespace Platform {

/// Puts a picture into the computer's folder for pictures, whole or not at all, and beside those that are there
/// already. Then a page tells where it is, or that it could not be kept; `onDone` comes when the person has closed that
/// page.
///
/// A worker does it. Nobody changes the picture afterwards.
void KeepPicture(Ref<Bitmap> picture, std::function<void(bool isKept)> onDone);

}   // namespace Platform
