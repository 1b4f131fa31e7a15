/*
 * Fills a scrolling strip with the clothes that have a clean picture, and turns each good drop
 * into a picture on a hanger. The strip hands a dropped cloth to Drop, which asks the hangers for
 * a match: a miss sends the cloth back to the strip, a hit shows the hidden closet picture in its
 * place and counts. When the count reaches that of the clothes in the strip, the phase calls back.
 */
#include "Brastel/Animation/Games/Care/Laundry/ClosetPhase.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* CLOSET_STRIP = R"(<scroller_config x="0" y="962.6" width="768" height="216"
    orientation="horizontal" scale_width="x" align="left_bottom"/>)";
constexpr double SPARKLE_SECONDS = 0.5;
constexpr double HUNG_LENGTH = 1.3;       // of a hanger's width
constexpr double ONLOOKER_HEIGHT = 322;   // design units

}   // namespace

ClosetPhase::ClosetPhase(const LaundryDay& day, const LaundryLoad& load, Callback onAllHung)
    : LaundryPhase(day),
      onAllHung_(std::move(onAllHung)),
      closetScroll_(Create<DetachableScrollContainer>(XmlElement::Parse(CLOSET_STRIP),
                                                      [this](DisplayObject& cloth) { Drop(cloth); })) {
    ReportStartPhase("hanging_in_closet");
    day.visit.activity().gameInfo().HideAdBanner();
    FillStrip(load);
    // Even a single cloth needs two hangers, because the hint points at hangers_[1]. FillStrip has
    // to run first, as it sets the count.
    if (clothCount_ == 0 || hangerNames_.size() < std::max<std::size_t>(clothCount_, 2))
        throw std::invalid_argument("The laundry's closet has no clothes, or too few hangers");
    HintAfter(1, [this] { ShowClosetHint(); });
    PlaceOnlooker();
}

/// On a wide screen the closet comes far down, and he is smaller, so that he hides none of the clothes.
void ClosetPhase::PlaceOnlooker() const {
    double hems = 0;
    for (const Rectangle& hanger : files_.closet.Places("clothes_hanger"))
        hems = std::max(hems, hanger.y + HUNG_LENGTH * hanger.width);
    // With a scale of 1, 250 units between the lowest hem and the strip give 250 / 322 = 0.78; 400
    // are held at 1 and 100 at 0.6.
    const double size = std::clamp((closetScroll_->y() - hems) / ONLOOKER_HEIGHT, 0.6 * scale_, scale_);
    day_.onlooker.StandAt({day_.visit.stageWidth() - 165 * scale_, closetScroll_->y()}, size, 2);
}

void ClosetPhase::FillStrip(const LaundryLoad& load) {
    DetachableScrollContainer::ItemList clothes;
    for (const std::string& ironed : load.clothes) {
        const std::string name = ClothInState(ironed, "clean");
        // A cloth without a clean picture is left out, so clothCount_ can be smaller than the
        // load, and the end is judged by it.
        if (std::ranges::count(files_.hanging.names(), name) == 0)
            continue;
        clothes.push_back(files_.hanging.NewImage(name));
        // NewImage switches touch off, and the strip's clothes are to be dragged.
        clothes.back()->SetTouchable(true);
    }
    clothCount_ = clothes.size();
    closetScroll_->SetBackground(nullptr);   // it would darken the banner
    scene_->AddChild(closetScroll_);
    closetScroll_->Items(clothes);

    const Ref<Image> banner = closet_["clothes banner"];
    banner->SetWidth(closetScroll_->width());
    banner->SetHeight(closetScroll_->height());
    banner->SetY(closetScroll_->y());
}

void ClosetPhase::ShowClosetHint() {
    const double secondCell = 1.5 * closetScroll_->ItemHeight();
    ShowMoveHint(closetScroll_->position() + Point{secondCell, closetScroll_->height() / 2}, hangers_[1].center(), 1.5,
                 3);
}

void ClosetPhase::Drop(DisplayObject& cloth) {
    StopHandHint();
    const std::optional<std::size_t> hanger = hangers_.Take(cloth.StageBounds());
    if (!hanger) {
        if (closetHangedClothes_ == 0)
            ShowClosetHint();
        closetScroll_->CancelCurrentDeatachment(true);
        return PlayIncorrectDrop();
    }
    const Rectangle& place = hangers_[*hanger];
    const Ref<Image> hung = closet_[ClothInState(cloth.name(), "closet")];
    hung->SetWidth(place.width);
    // The same scale both ways keeps the picture's proportions at the hanger's width.
    hung->SetScaleY(hung->scaleX());
    hung->SetPosition({place.x, place.y});
    hung->SetVisible(true);
    scene_->AddChild(hung);
    cloth.RemoveFromParent();
    closet_[hangerNames_[*hanger]]->RemoveFromParent();

    AnimateParticle(files_.sparkles, *hung, SPARKLE_SECONDS);
    PlayNamed("sparkles");
    GiveCoins(1, 3, hung->StageBounds().center());
    if (++closetHangedClothes_ < clothCount_)
        return day_.onlooker.Cheer();
    day_.onlooker.Dance();
    CallOnce(onAllHung_);
}

}   // namespace Brastel
