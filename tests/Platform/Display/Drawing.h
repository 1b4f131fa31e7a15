/*
 * Pictures in these tests are written as rows of letters, drawn in a window that lives in memory,
 * and read back as letters. FromRows and ToRows share one table of colours, so a letter means the
 * same colour going in and coming out. The window is a member of the fixture, so it is open before
 * the members of a derived fixture create their textures.
 */
#pragma once

#include "Platform/Device/Window.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Painter.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/RenderTexture.h"
#include "tests/Platform/LetterPictures.h"

#include <gtest/gtest.h>

#include <map>
#include <string>
#include <vector>

namespace Platform {

/// The colours of the pictures that these tests write. '.' is transparent.
inline const std::map<char, Color> LETTERS{
    {'.', 0},          {'r', 0xFFFF0000}, {'g', 0xFF00FF00}, {'b', 0xFF0000FF},
    {'w', 0xFFFFFFFF}, {'k', 0xFF000000}, {'y', 0xFFFFFF00}, {'h', 0x80FF0000},   // half red
};

inline Ref<Bitmap> FromRows(const Rows& rows) {
    return LetterPictures{LETTERS}.Draw(rows);
}

inline Rows ToRows(const Bitmap& bitmap) {
    return LetterPictures{LETTERS}.Describe(bitmap);
}

/// Tests that draw, each in a window of its own in memory.
class Drawing : public testing::Test {
protected:
    static constexpr int WINDOW_SIZE = 64;
    Window window{"Test", WINDOW_SIZE, WINDOW_SIZE, Window::Place::MEMORY};

    // With the default background of 0, a pixel that nothing covers comes back as '.'.
    static Rows Look(DisplayObject& object, int width, int height, Color background = 0) {
        return ToRows(*DrawToBitmap(object, width, height, {}, 1, background));
    }
    static Ref<Quad> MakeQuad(const Rectangle& place, char letter) {
        Ref<Quad> quad = Create<Quad>(place.width, place.height, LETTERS.at(letter));
        quad->SetPosition({place.x, place.y});
        return quad;
    }
    static Ref<Image> MakeImage(const Rows& rows) { return Create<Image>(Texture::FromBitmap(*FromRows(rows))); }
};

}   // namespace Platform
