#pragma once

#include "Brastel/Config/Globals.h"

#include <string_view>

namespace ColoringApp {

/// Names that the colouring scenes share: keys of Globals, stores, folders of the child's pictures.
struct ColoringGlobalVariables {
    static constexpr std::string_view COLORING_IMAGE_SAVE_PROCESS = "ColoringImageSaveProcess";
    static constexpr std::string_view COLORING_DRAWING_SPRITE = "ColoringDrawingSprite";
    static constexpr std::string_view COLORING_DRAW_MODE = GlobalVariables::COLORING_DRAW_MODE;
    static constexpr std::string_view SHARED_IMAGE = "SharedImage";

    static constexpr std::string_view ANIMATED_STICKERS_STORE = "stickersCoordinates";
    static constexpr std::string_view REGULAR_STICKERS_STORE = "decorationsCoordinates";

    static constexpr std::string_view COLORING_IMAGES_FOLDER = "new_user_pictures";
    static constexpr std::string_view COLORING_ICONS_FOLDER = "new_icon_user_pictures";
    static constexpr std::string_view FREE_DRAWING_IMAGES_FOLDER = "free_draw_pictures";
    static constexpr std::string_view FREE_DRAWING_ICONS_FOLDER = "new_icon_free_draw_pictures";

    /// Whether the canvas is an empty page of the child's own, or a picture to colour.
    static bool IsFreeDrawingMode(const Globals& globals) {
        return globals.Get<std::string>(COLORING_DRAW_MODE) == "free_draw";
    }
    static void SetFreeDrawingMode(Globals& globals, bool isFree) {
        globals.Set(COLORING_DRAW_MODE, std::string(isFree ? "free_draw" : "regular"));
    }
};

}   // namespace ColoringApp
