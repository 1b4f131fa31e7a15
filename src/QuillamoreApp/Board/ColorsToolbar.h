#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Widgets/ScrollContainer.h"
#include "QuillamoreApp/Board/CellGrid.h"

#include <functional>
#include <memory>
#include <vector>

namespace QuillamoreApp {

/// What paints and buttons stand on below the picture.
Ref<Container> MakeShelf(const TextureAtlas& atlas, double width, double height);

/// The paints of a numbered picture in a row, each with its number. A finished one carries a tick and is put aside.
///
///     toolbar_ = Create<ColorsToolbar>(grid, atlas, scaleX, [this](int number) { ColorClickedHandler(number); });
///     toolbar_->Select(4);
///     toolbar_->Finish(4);
class ColorsToolbar : public ScrollContainer {
public:
    ColorsToolbar(const CellGrid& grid, const TextureAtlas& atlas, double width, double height, double scale,
                  std::function<void(int number)> onChosen);

    void ScrollToNumber(int number);   // at once
    void Select(int number);           // 0: none
    void Finish(int number);           // a second time changes nothing
    void ReopenAll();

private:
    struct Swatch {
        Ref<Container> picture;
        std::unique_ptr<ButtonClickTracker> tap;
    };
    Ref<Container> MakeSwatch(int number, Color paint, const TextureAtlas& atlas, double size, double margin) const;
    Swatch& SwatchOf(int number) { return swatches_[std::size_t(number) - 1]; }

    std::vector<Swatch> swatches_;
    Ref<Texture> finished_;
    double pageWidth_ = 0;
};

}   // namespace QuillamoreApp
