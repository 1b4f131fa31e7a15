/*
 * Lays out a strip with four dots, a separating line and a close button once, in the constructor,
 * and then shows or hides it as often as asked. AddSelector gives the pictures their textures and
 * puts them into one container on the stage; RemoveSelector empties that container and disposes of
 * them, while the chosen index stays for the next time. Transparent squares over the pictures take
 * the taps, and ButtonClicked turns a tap into a new choice or a removal.
 */
#include "ColoringApp/SceneInfra/PaintSizeSelector.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Display/Quad.h"

namespace ColoringApp {
namespace {

constexpr const char* ATLAS_ID = "main";
constexpr double STRIP_WIDTH = 400;
constexpr double STRIP_HEIGHT = 75;
constexpr double SLOT = 75;   // a square for each dot
constexpr double CLOSE_SIZE = 50;
constexpr double LINE_WIDTH = 10;
constexpr double LINE_HEIGHT = 70;
constexpr double LINE_GAP = 17.5;   // after the last dot

// A row's index is also that of its dot, its button and selectedSizeIndex_, so this order is the
// order on the strip, from the left.
constexpr struct {
    double paintSize;
    const char* dot;
    const char* selectedDot;
    double width;
} SIZES[] = {
    {0.1, "size_4", "size_4_s", 18},
    {0.25, "size_3", "size_3_s", 35},
    {0.5, "size_2", "size_2_s", 53},
    {0.75, "size_1", "size_1_s", 70},
};

}   // namespace

PaintSizeSelector::PaintSizeSelector(Scene& scene, std::uint32_t top, Callback onSizeChosen)
    : scene_(scene), onSizeChosen_(std::move(onSizeChosen)), scale_(scene.gameInfo().scale()) {
    const int width = int(STRIP_WIDTH * scale_);
    const double left = (scene.stage().width() - width) / 2;
    const double slot = SLOT * scale_;
    const double lastSlot = left + width - slot;
    // Comes before the dots, because MakeCentered reads the strip's y.
    strip_ = MakeItem("eraser_pen_banner", left, top, width, int(height()));
    for (int i = 0; i < NUM_SIZES; ++i)
        sizes_[i] = {MakeCentered(SIZES[i].dot, left + i * slot, SIZES[i].width),
                     MakeCentered(SIZES[i].selectedDot, left + i * slot, SIZES[i].width)};
    close_ = MakeCentered("cancel", lastSlot, CLOSE_SIZE);
    const int lineHeight = int(LINE_HEIGHT * scale_);
    // At scale 1 the line covers 317.5 to 327.5, while the picture of the close button begins at
    // 337.5.
    separator_ = MakeItem("line", left + NUM_SIZES * slot + LINE_GAP * scale_, top + (slot - lineHeight) / 2,
                          int(LINE_WIDTH * scale_), lineHeight);

    for (int i = 0; i < NUM_BUTTONS; ++i) {
        const auto square = Create<Quad>(slot, slot, BLACK);
        // The whole slot takes the tap: the smallest dot fills just 18 of its 75 pixels.
        square->SetAlpha(0);
        square->SetPosition({i < NUM_SIZES ? left + i * slot : lastSlot, double(top)});
        square->SetName(i < NUM_SIZES ? std::to_string(i) : "cancel");
        buttons_[i] = {square, std::make_unique<ButtonClickTracker>([this, i] { ButtonClicked(i); })};
    }
}

PaintSizeSelector::~PaintSizeSelector() {
    RemoveSelector();
}

AtlasItemInfo PaintSizeSelector::MakeItem(const char* texture, double x, double y, int width, int height) const {
    const AssetDimensions place(x, y, width, height);
    return AtlasItemInfo({}, texture, -1, &place, ATLAS_ID);
}

// At scale 1 a dot of 18 gets a margin of (75 - 18) / 2.0 = 28.5 at its left and above it.
AtlasItemInfo PaintSizeSelector::MakeCentered(const char* texture, double slotX, double size) {
    const int side = int(size * scale_);
    const double margin = (int(SLOT * scale_) - side) / 2.0;
    return MakeItem(texture, slotX + margin, strip_.dim().y + margin, side, side);
}

void PaintSizeSelector::AddSelector() {
    if (isSelectorEnabled_)
        return;
    isSelectorEnabled_ = true;
    Show(strip_);
    for (int i = 0; i < NUM_SIZES; ++i) {
        Show(sizes_[i].dot);
        Show(sizes_[i].selectedDot);
        // Both pictures of a size are on the strip, so a new choice only has to switch what is
        // visible.
        sizes_[i].selectedDot.image()->SetVisible(i == selectedSizeIndex_);
    }
    Show(separator_);
    Show(close_);
    for (const Button& button : buttons_) {
        sprite_->AddChild(button.square);
        button.tap->StartTracking(button.square);
    }
    scene_.stage().AddChild(sprite_);
}

void PaintSizeSelector::Show(AtlasItemInfo& item) {
    item.AssignTexture(scene_.AtlasTexture(item));
    sprite_->AddChild(item.image());
}

void PaintSizeSelector::RemoveSelector() {
    if (!isSelectorEnabled_)
        return;
    isSelectorEnabled_ = false;
    for (const Button& button : buttons_)
        button.tap->StopTracking();
    sprite_->RemoveFromParent();
    sprite_->RemoveChildren();
    for (Size& size : sizes_) {
        size.dot.Dispose();
        size.selectedDot.Dispose();
    }
    for (AtlasItemInfo* const item : {&strip_, &separator_, &close_})
        item->Dispose();
}

void PaintSizeSelector::ButtonClicked(int index) {
    scene_.gameInfo().soundMngr().PlayClickSound();
    if (index == NUM_SIZES)
        return RemoveSelector();
    // Off before on: a tap on the dot already chosen leaves it visible, and onSizeChosen_ still
    // comes. The index changes before the callback, which can thus read the new paintSize().
    sizes_[selectedSizeIndex_].selectedDot.image()->SetVisible(false);
    selectedSizeIndex_ = index;
    sizes_[selectedSizeIndex_].selectedDot.image()->SetVisible(true);
    onSizeChosen_();
}

double PaintSizeSelector::paintSize() const {
    return SIZES[selectedSizeIndex_].paintSize;
}

std::uint32_t PaintSizeSelector::height() const {
    return std::uint32_t(STRIP_HEIGHT * scale_);
}

}   // namespace ColoringApp
