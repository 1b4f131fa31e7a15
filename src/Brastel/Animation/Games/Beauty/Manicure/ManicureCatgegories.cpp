/*
 * Shows six tray buttons above the banner and the designs of the open tray on it. The current tray
 * is the shared state: a tap clears the old tray's designs, switches, then fills the band from the
 * new one. AddCategories must come first, since it creates the buttons and the band that the other
 * steps use; the frame may follow later.
 */
#include "Brastel/Animation/Games/Beauty/Manicure/ManicureCatgegories.h"

#include "Brastel/Assets/ImageRect.h"
#include "Platform/Core/Random.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr std::uint32_t DESIGNS_IN_A_TRAY = 10;
constexpr std::uint32_t DESIGNS_ON_A_PAGE = 5;
constexpr double BANNER_RIM = 20.5;   // design units
constexpr double FRAME_ENLARGEMENT = 1.2;

}   // namespace

ManicureCatgegories::ManicureCatgegories(Visit& visit, GameAtlas& atlas, SoundId selectSound, DropHandler onDrop)
    : visit_(visit), atlas_(atlas), selectSound_(selectSound), onDrop_(std::move(onDrop)) {}

// Each button gets an equal share of the width, with half a gap on either side. At scale 1 and a
// width of 768, the gap is (768 - 600) / 6 = 28, so the buttons start at 14, 142, 270 and so on.
void ManicureCatgegories::AddCategories(const Rectangle& banner) {
    const double scale = visit_.scale();
    const double size = std::trunc(100 * scale);
    const double top = std::trunc(banner.y - 20 * scale - size);
    const double gap = std::trunc((banner.width - NUM_CATEGORIES * size) / NUM_CATEGORIES);
    for (unsigned i = 0; i < NUM_CATEGORIES; ++i) {
        categories_[i].name = std::string("cat_") + char('a' + i);
        AddCategory(categories_[i], {gap / 2 + i * (gap + size), top, size, size});
    }
    band_ = banner.Inflated(0, -BANNER_RIM * scale);
    AddCategoryItems(true);
}

void ManicureCatgegories::AddCategory(ManicureCategory& category, const Rectangle& square) {
    Image& button = *(category.button = visit_.screen().AddImage(atlas_.Get(category.name), {0, 0}));
    button.SetName(category.name);
    ImageRect(square.x, square.y, square.width, square.height).InsertImage(button, 1);
    // Measured at full size, before the button shrinks to nothing for its entrance. The frame can
    // thus be placed even while the button is still growing.
    category.place = button.Bounds(button.parent());
    button.AlignPivot(0.5, 0.5);
    const double grown = button.scale();
    button.SetScale(0);
    // Each button takes its own time, between 0.6 and 1 second, and reacts to taps only when fully
    // grown.
    visit_.animator()
        .Animate(button, 0.6 + 0.4 * RandomNumber(), EaseOutBounce)
        .ScaleTo(grown)
        .OnComplete([this, &category] { visit_.OnTap(category.button, [this, &category] { Tapped(category); }); });
}

void ManicureCatgegories::Tapped(ManicureCategory& category) {
    visit_.sounds().Play(selectSound_);
    if (&category == current_)
        return;
    // The old tray must be cleared before current_ changes, as AddCategoryItems works on whichever
    // tray is current.
    current_->designs->RemoveSelectorObjects(false);
    current_->designs->RemoveEventsListners();
    current_ = &category;
    AddCategoryItems(false);
    // There is no frame until AddSelectionFrame has been called.
    if (frame_)
        PlaceFrame();
}

void ManicureCatgegories::AddCategoryItems(bool animatesFirstPage) {
    std::unique_ptr<DecorationSelector>& designs = current_->designs;
    // A tray's selector is made when it is first opened and reused afterwards. Its height and top
    // are passed as fractions of the stage.
    if (!designs) {
        XmlElement items = XmlElement::Parse(R"(<items banner_name=""/>)");
        items.Set("num_images", DESIGNS_IN_A_TRAY).Set("images_prefix", current_->name + "_");
        designs = std::make_unique<DecorationSelector>(items, onDrop_, nullptr, band_.height / visit_.stageHeight(),
                                                       band_.y / visit_.stageHeight(), DESIGNS_ON_A_PAGE,
                                                       Ref(visit_.screen()));
    }
    designs->AddSelectorObjects(atlas_.Atlas(), {}, animatesFirstPage);
    designs->AddEventsListners();
}

void ManicureCatgegories::AddSelectionFrame() {
    frame_ = atlas_.NewImage("select_category");
    frame_->SetTouchable(false);
    PlaceFrame();
}

// Centres the frame on the button: around one of 100 it measures 120 and stands out by 10 on each
// side.
void ManicureCatgegories::PlaceFrame() {
    const Rectangle& button = current_->place;
    frame_->SetWidth(FRAME_ENLARGEMENT * button.width);
    frame_->SetHeight(FRAME_ENLARGEMENT * button.height);
    frame_->SetPosition(button.center() - Point{frame_->width(), frame_->height()} * 0.5);
    visit_.screen().AddBelow(frame_, *current_->button);
}

}   // namespace Brastel
