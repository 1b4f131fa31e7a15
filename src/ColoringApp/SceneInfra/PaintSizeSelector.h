#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"

#include <array>
#include <cstdint>
#include <memory>

namespace Brastel {
class Scene;
}

namespace ColoringApp {

/// Four dots to choose how thick the brush and the eraser are, on a strip below the tool bar.
///
///     PaintSizeSelector sizes_{*this, top, [this] { UpdatePencilSize(); }};
///     sizes_.AddSelector();
///     const double width = 100 * sizes_.paintSize();
///
/// Its pictures come from the scene's atlas "main". The choice lasts as long as the selector, shown or not.
class PaintSizeSelector {
public:
    /// `top`: of the strip, in stage pixels. `onSizeChosen` comes after every tap on a dot.
    PaintSizeSelector(Scene& scene, std::uint32_t top, Callback onSizeChosen);
    ~PaintSizeSelector();

    void AddSelector();
    void RemoveSelector();
    bool isSelectorEnabled() const { return isSelectorEnabled_; }

    double paintSize() const;       // 0.1, 0.25, 0.5 or 0.75
    std::uint32_t height() const;   // of the strip, in stage pixels

private:
    static constexpr int NUM_SIZES = 4;
    static constexpr int NUM_BUTTONS = NUM_SIZES + 1;
    struct Size {
        AtlasItemInfo dot;
        AtlasItemInfo selectedDot;
    };
    struct Button {
        Ref<DisplayObject> square;
        std::unique_ptr<ButtonClickTracker> tap;
    };

    AtlasItemInfo MakeItem(const char* texture, double x, double y, int width, int height) const;
    AtlasItemInfo MakeCentered(const char* texture, double slotX, double size);
    void Show(AtlasItemInfo& item);
    void ButtonClicked(int index);

    Scene& scene_;
    Callback onSizeChosen_;
    double scale_;
    AtlasItemInfo strip_;
    std::array<Size, NUM_SIZES> sizes_;
    AtlasItemInfo separator_;
    AtlasItemInfo close_;
    std::array<Button, NUM_BUTTONS> buttons_;
    Ref<Container> sprite_ = Create<Container>();
    int selectedSizeIndex_ = 1;
    bool isSelectorEnabled_ = false;
};

}   // namespace ColoringApp
