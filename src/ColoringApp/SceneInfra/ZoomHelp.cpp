#include "ColoringApp/SceneInfra/ZoomHelp.h"

#include <algorithm>
#include <cmath>

namespace ColoringApp {
namespace {

constexpr const char* COUNTER_KEY = "zoomShowCounter";
constexpr Point SIZE{191, 253};   // design units

}   // namespace

ZoomHelp::ZoomHelp(GameInfo& gameInfo, Rectangle sheet) : gameInfo_(gameInfo), sheet_(sheet) {
    KeyValueStore& store = gameInfo.setting().appSettingObject();
    if (CheckStored(store, COUNTER_KEY, IsCount).isNone()) {
        store.Set(COUNTER_KEY, 0u);
        store.FlushOrReport();
    }
    zoomShowCounter_ = store.Get(COUNTER_KEY).AsUnsigned();
}

void ZoomHelp::Add(const TextureAtlas* atlas) {
    if (zoomShowCounter_ >= MAX_ZOOM_SHOW_COUNTER || isShown() || !atlas)
        return;
    const double width = std::floor(SIZE.x * gameInfo_.scale());
    const double height = std::floor(SIZE.y * gameInfo_.scale());
    const double gap = std::floor((sheet_.width - 2 * width) / 3);
    const double y = sheet_.y + std::floor((sheet_.width - height) / 2);
    const std::pair<const char*, double> PLACES[] = {{"zoom_in", sheet_.x + gap},
                                                     {"zoom_out", sheet_.right() - gap - width}};
    for (const auto& [name, x] : PLACES) {
        const Ref<Image> image = gameInfo_.gameStage().AddImage(atlas->Find(name), {x, y});
        image->SetWidth(width);
        image->SetHeight(height);
        image->SetTouchable(false);
        images_.push_back(image);
    }
}

void ZoomHelp::RemoveZoomHelpImages(bool countDismissal) {
    if (!isShown())
        return;
    for (const Ref<Image>& image : std::exchange(images_, {}))
        image->RemoveFromParent();
    if (!countDismissal || ++zoomShowCounter_ > MAX_ZOOM_SHOW_COUNTER)
        return;
    KeyValueStore& store = gameInfo_.setting().appSettingObject();
    store.Set(COUNTER_KEY, zoomShowCounter_);
    store.FlushOrReport();
}

void ZoomHelp::Touched() {
    for (const Ref<Image>& image : images_)
        covered_.push_back(image->StageBounds());
    RemoveZoomHelpImages();
}

bool ZoomHelp::HasCovered(Point onStage) const {
    return std::ranges::any_of(covered_, [&](const Rectangle& card) { return card.Contains(onStage); });
}

}   // namespace ColoringApp
