#pragma once

#include "Brastel/Names.h"

namespace Brastel {

/// An app that pictures can go to directly: its button, and how each platform calls it.
struct ShareTarget {
    const char* name;
    const char* button;
    const char* androidPackage;
    const char* iosScheme;

    bool isInstalled() const;
};
inline constexpr ShareTarget FACEBOOK{"facebook", "share_facebook", "com.facebook.katana", "fb://"};
inline constexpr ShareTarget INSTAGRAM{"instagram", "share_instagram", "com.instagram.android", "instagram://"};
inline constexpr ShareTarget WHATSAPP{"whatsapp", "share_whatsup", "com.whatsapp", "whatsapp://"};

}   // namespace Brastel
