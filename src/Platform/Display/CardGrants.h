#pragma once

#include <GLES3/gl3.h>

namespace Platform {

/// Asks the graphics card for something that it may refuse, such as memory. False when it does.
///
///     if (!CardGrants([&] { glTexImage2D(…); }))
///         throw std::runtime_error("No room for a picture");
template <class Call>
[[nodiscard]] bool CardGrants(const Call& call) {
    constexpr int MOST_ERRORS = 10;                                          // a card that is lost has no end of them
    for (int i = 0; i < MOST_ERRORS && glGetError() != GL_NO_ERROR; ++i) {   // someone else's
    }
    call();
    return glGetError() == GL_NO_ERROR;
}

}   // namespace Platform
