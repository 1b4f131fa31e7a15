// Stands between the app and the graphics library: these functions are found before the library's own ones.

#include "tests/RefusingCard.h"

#include <GLES3/gl3.h>
#include <dlfcn.h>

#include <utility>

namespace {

// The replaced GL calls share this one count and error flag, so two cards alive at once would
// overwrite each other's state. Each call asks Grants() before it is forwarded, and a refused one
// reaches the library not at all, surfacing only through glGetError().
int requestsLeft = -1;   // −1: any number
bool isErrorPending = false;

/// Refuses once.
bool Grants() {
    // With 3 granted, three calls take the count to 0. The fourth fails the test yet still
    // decrements to −1, so later calls pass again.
    if (requestsLeft < 0 || requestsLeft-- > 0)
        return true;
    isErrorPending = true;
    return false;
}

template <class Function>
Function* Real(const char* name) {
    // RTLD_NEXT skips this binary's own definitions; finding those would make each function call
    // itself forever.
    return reinterpret_cast<Function*>(dlsym(RTLD_NEXT, name));
}

}   // namespace

RefusingCard::RefusingCard(int granted) {
    requestsLeft = granted;
}

RefusingCard::~RefusingCard() {
    // Lifts a refusal that never came due, so that it can't hit later code.
    requestsLeft = -1;
    isErrorPending = false;
}

bool RefusingCard::hasRefused() const {
    // Relies on a starting count of zero or more, since only the refusal takes it below zero.
    return requestsLeft < 0;
}

extern "C" {

GLenum glGetError() {
    static const auto real = Real<GLenum()>("glGetError");
    // Reports the refusal once; an error held by the library stays there for the next call.
    return std::exchange(isErrorPending, false) ? GL_OUT_OF_MEMORY : real();
}

void glTexImage2D(GLenum target, GLint level, GLint kept, GLsizei width, GLsizei height, GLint border, GLenum format,
                  GLenum type, const void* pixels) {
    static const auto real = Real<decltype(glTexImage2D)>("glTexImage2D");
    if (Grants())
        real(target, level, kept, width, height, border, format, type, pixels);
}

void glTexSubImage2D(GLenum target, GLint level, GLint x, GLint y, GLsizei width, GLsizei height, GLenum format,
                     GLenum type, const void* pixels) {
    static const auto real = Real<decltype(glTexSubImage2D)>("glTexSubImage2D");
    if (Grants())
        real(target, level, x, y, width, height, format, type, pixels);
}

void* glMapBufferRange(GLenum target, GLintptr offset, GLsizeiptr length, GLbitfield access) {
    static const auto real = Real<decltype(glMapBufferRange)>("glMapBufferRange");
    return Grants() ? real(target, offset, length, access) : nullptr;
}

void glDrawElements(GLenum mode, GLsizei count, GLenum type, const void* indices) {
    static const auto real = Real<decltype(glDrawElements)>("glDrawElements");
    if (Grants())
        real(mode, count, type, indices);
}

void glReadPixels(GLint x, GLint y, GLsizei width, GLsizei height, GLenum format, GLenum type, void* pixels) {
    static const auto real = Real<decltype(glReadPixels)>("glReadPixels");
    if (Grants())
        real(x, y, width, height, format, type, pixels);
}
}
