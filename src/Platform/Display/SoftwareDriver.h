#pragma once

#include <GLES3/gl3.h>

#include <string_view>

namespace Platform {

/// Before drawing goes on in another target. A graphics card is never waited for.
///
/// While it is still busy with one target, the software driver opens a new list of work for the next. A list keeps its
/// textures until it is needed again, which may be never: whole atlases of scenes long gone would stay in memory.
inline void AwaitSoftwareDriver() {
    const auto* const renderer = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    if (renderer && std::string_view(renderer).starts_with("llvmpipe"))
        glFinish();
}

}   // namespace Platform
