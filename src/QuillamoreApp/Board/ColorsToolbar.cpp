#include "QuillamoreApp/Board/ColorsToolbar.h"

#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Board/CellBoard.h"

namespace QuillamoreApp {
namespace {

constexpr int SWATCHES_PER_SCREEN = 6;
constexpr double TOOLBAR_MARGIN = 20;   // design units
constexpr double GAP = 1.5;             // of a margin
constexpr double RIM = 8;               // design units, round the paint, for the frame of the chosen one
constexpr const char* FRAME = "frame";
constexpr const char* FINISHED = "finished_coloring";

Ref<Image> Place(Ref<Texture> texture, const char* name, double offset, double size) {
    auto image = Create<Image>(std::move(texture));
    image->SetName(name);
    image->SetWidth(size);
    image->SetHeight(size);
    image->SetPosition({offset, offset});
    return image;
}

/// On all but the brightest paints.
bool isNumberWhite(Color paint) {
    constexpr double BRIGHT = 220;
    return 0.2126 * RedOf(paint) + 0.7152 * GreenOf(paint) + 0.0722 * BlueOf(paint) < BRIGHT;
}

}   // namespace

Ref<Container> MakeShelf(const TextureAtlas& atlas, double width, double height) {
    auto shelf = Create<Container>();
    shelf->AddChild(Create<Quad>(width, height, CellBoard::SELECTED_COLOR));
    const Ref<Image> wood = shelf->AddImage(atlas.Find("shelf"), {});
    wood->SetWidth(width);
    wood->SetHeight(height);
    return shelf;
}

ColorsToolbar::ColorsToolbar(const CellGrid& grid, const TextureAtlas& atlas, double width, double height, double scale,
                             std::function<void(int number)> onChosen)
    : ScrollContainer(width, height), finished_(atlas.Find("finished_color")) {
    const int count = grid.numberCount();
    const double margin = TOOLBAR_MARGIN * scale;
    const double gap = GAP * margin;
    const double size = (width - SWATCHES_PER_SCREEN * gap - 3 * margin) / SWATCHES_PER_SCREEN;
    const double side = count <= SWATCHES_PER_SCREEN ? (width - count * size - (count - 1) * gap) / 2 : margin;
    pageWidth_ = size + margin;

    SetName("colors_toolbar");
    SetBackground(MakeShelf(atlas, width, height));
    SetLayout(ScrollLayout::HORIZONTAL, {.gap = gap, .before = side, .after = side});
    SetVerticalScrolling(false);
    SetPaging(true, pageWidth_);
    for (int number = 1; number <= count; ++number) {
        Swatch swatch{MakeSwatch(number, grid.ColorOf(number), atlas, size, RIM * scale),
                      std::make_unique<ButtonClickTracker>([onChosen, number] { onChosen(number); })};
        content().AddChild(swatch.picture);
        swatch.tap->StartTracking(swatch.picture);
        swatches_.push_back(std::move(swatch));
    }
    LayOut();
}

Ref<Container> ColorsToolbar::MakeSwatch(int number, Color paint, const TextureAtlas& atlas, double size,
                                         double margin) const {
    const std::string digits = (isNumberWhite(paint) ? "big_w_num_" : "big_b_num_") + std::to_string(number);
    const double inner = size - 2 * margin;
    auto swatch = Create<Container>();
    swatch->SetName("color_" + std::to_string(number));
    const Ref<Image> frame = Place(atlas.Find("chosen_color"), FRAME, 0, size);
    frame->SetAlpha(0);
    swatch->AddChild(frame);
    const Ref<Image> quad = Place(atlas.Find("paint"), "Quad", margin, inner);
    quad->SetColor(paint & 0xFFFFFF);
    swatch->AddChild(quad);
    swatch->AddChild(Place(atlas.Find("empty_big_b_square"), "border", margin, inner));
    swatch->AddChild(Place(atlas.Find(digits), "number", margin, inner));
    return swatch;
}

void ColorsToolbar::ScrollToNumber(int number) {
    SetScrollPosition({(number - 1) * pageWidth_, 0});
}

void ColorsToolbar::Select(int number) {
    for (int each = 1; each <= int(swatches_.size()); ++each)
        SwatchOf(each).picture->ChildByName(FRAME)->SetAlpha(each == number ? 1 : 0);
}

void ColorsToolbar::Finish(int number) {
    const Swatch& swatch = SwatchOf(number);
    if (swatch.picture->ChildByName(FINISHED))
        return;
    swatch.picture->AddChild(Place(finished_, FINISHED, 0, swatch.picture->width()));
    swatch.tap->StopTracking(true);
}

void ColorsToolbar::ReopenAll() {
    for (const Swatch& swatch : swatches_) {
        DisplayObject* const tick = swatch.picture->ChildByName(FINISHED);
        if (!tick)
            continue;
        tick->RemoveFromParent();
        swatch.tap->StartTracking();
    }
}

}   // namespace QuillamoreApp
