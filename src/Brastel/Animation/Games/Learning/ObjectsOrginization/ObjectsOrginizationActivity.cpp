/*
 * Plays a puzzle in which things are dragged from a ribbon onto their silhouettes. The game holds
 * the layout, names and sounds; each visit shuffles the items, lays silhouettes for those that go
 * into the ribbon, and shows the others in their places from the start. The slider reports each
 * drop to Dropped, whose answer says whether the thing has found its place. When the ribbon is
 * empty the slider calls ActivityIsDone, and the visit ends a moment later.
 */
#include "Brastel/Animation/Games/Learning/ObjectsOrginization/ObjectsOrginizationActivity.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/ImagesSliderSelector/ImagesSliderSelector.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Stage.h"

#include <algorithm>
#include <numeric>

namespace Brastel {
namespace {

// In a puzzle with more items than this, the rest are shown as already solved.
constexpr std::size_t MOST_IN_RIBBON = 10;
constexpr std::size_t MOST_IN_SIGHT = 5;
constexpr double SECONDS_TO_ADMIRE = 1;

/// Takes touches in the whole square round it, so that a lamp post is as easy to pick from the ribbon as a ball.
class PuzzlePicture : public Image {
public:
    using Image::Image;

    // The shorter side is widened equally at both ends: a post of 20 by 100 gets 40 more on the
    // left and on the right, and so takes touches in 100 by 100.
    bool Covers(Point local) const override {
        const Rectangle own = OwnBounds();
        const double side = std::max(own.width, own.height);
        return own.Inflated((side - own.width) / 2, (side - own.height) / 2).Contains(local);
    }
};

/// None of a puzzle's pictures takes a touch, until the ribbon or the back button asks for it.
Ref<Image> PictureOver(const Rectangle& box, Ref<Texture> texture) {
    const Ref<Image> picture = Create<PuzzlePicture>(std::move(texture));
    AssetDimensions(box.x, box.y, box.width, box.height).InitDisplayObjectDims(*picture);
    picture->SetTouchable(false);
    return picture;
}

}   // namespace

ObjectsOrginizationActivity::ObjectsOrginizationActivity(const XmlElement& xml)
    : ObjectsOrginizationActivity(xml, PuzzleLayout::Read(xml.RequiredChild("layout"), PuzzleScreen::OfTheApp())) {}

// Takes a layout that has already been read. The attributes passed in are kept, and those that
// each such puzzle needs are added to them.
ObjectsOrginizationActivity::ObjectsOrginizationActivity(const XmlElement& xml, PuzzleLayout layout,
                                                         std::uint32_t attributes)
    : MiniGame(RequiredText(xml, "id"), attributes | ANIMATION_HAS_OWN_BACKGROUND | BannerIfAvailable(xml)),
      atlasLoader_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      ACTIVITY_COMPLETE_SOUND_INDEX(assets().AddSound(xml.RequiredChild("activity_complete_file"))),
      CORRECT_DROP_SOUND_INDEX(assets().AddSound(xml.RequiredChild("correct_drop_file"))),
      INCORRECT_DROP_SOUND_INDEX(assets().AddSound(xml.RequiredChild("incorrect_drop_file"))),
      layout_(std::move(layout)),
      itemPrefix_(xml.Text("item_prefix", "obj_")),
      backgroundName_(xml.Child("background").Text("name", "act_room_bg")),
      backgroundFit_(xml.Child("background").Text("fit") == "cover" ? Visit::Fit::COVER : Visit::Fit::STRETCH),
      backButtonName_(RequiredText(xml.RequiredChild("back_button"), "name")) {
    // The box is worked out once for the game, and each visit applies it to a new button.
    backButtonBox_.InitFromXml(xml.Child("back_button"), gameInfo().scaleX(), gameInfo().scaleY(), gameInfo().stage());
}

std::unique_ptr<Visit> ObjectsOrginizationActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

// Still pieces are scenery: PictureOver makes them deaf to touches, so they can't get in the way
// of the things or of the back button beneath them.
void ObjectsOrginizationActivity::AddMMoreInitialBackgroundDisplayObjects(Container& container, GameAtlas& atlas) {
    for (const auto& [texture, box] : layout_.stillPieces)
        container.AddChild(PictureOver(box, atlas.Get(texture)));
}

// ---- the first screen ----

ObjectsOrginizationActivity::Play::Play(ObjectsOrginizationActivity& game) : Visit(game), puzzle_(game) {
    // Layers are added from back to front: background, back button, still pieces, the strip of the
    // ribbon, and the items last.
    GameAtlas& atlas = game.atlasLoader_;
    AddBackground(atlas.Get(game.backgroundName_), game.backgroundFit_);
    ShowBackButton();
    game.AddMMoreInitialBackgroundDisplayObjects(screen(), atlas);
    screen().AddChild(PictureOver(PuzzleScreen::OfTheApp().ribbon(), atlas.Get("banner")));
    DealItems();
}

// Defined here, where ImagesSliderSelector is a complete type, as the deletion of slider_
// requires.
ObjectsOrginizationActivity::Play::~Play() = default;

void ObjectsOrginizationActivity::Play::ShowBackButton() {
    const Ref<Image> button = Create<Image>(puzzle_.atlasLoader_.Get(puzzle_.backButtonName_));
    button->SetName("back_button");
    puzzle_.backButtonBox_.InitDisplayObjectDims(*button);
    screen().AddChild(button);
    OnTap(button, [this] { BackButtonClicked(); });
}

void ObjectsOrginizationActivity::Play::DealItems() {
    std::vector<std::size_t> order(puzzle_.layout_.targets.size());
    std::iota(order.begin(), order.end(), 0);
    // The shuffle decides both which items go into the ribbon and the order in which they are
    // handed to it.
    Utils::RandomizeVector(order);

    // There is a slot for each item, so that its number can be used as the index. Items that are
    // in place from the start leave theirs empty, and Dropped never asks for them, since only
    // things from the ribbon come there.
    itemsImagesShadow_.resize(order.size());
    std::vector<Ref<DisplayObject>> waiting;
    for (const std::size_t item : order) {
        // Textures come in pairs counted from 1, the thing first and then its silhouette: item 0
        // has 1 and 2, item 3 has 7 and 8.
        const Ref<Image> picture = NewPicture(item, 2 * item + 1);
        if (waiting.size() < MOST_IN_RIBBON) {
            // A waiting picture is not added to the screen here; the slider receives it in
            // FillRibbon.
            waiting.push_back(picture);
            itemsImagesShadow_[item] = NewPicture(item, 2 * item + 2);
            screen().AddChild(itemsImagesShadow_[item]);
        } else {
            screen().AddChild(picture);
        }
    }
    FillRibbon(waiting);
}

/// It bears the number of its item as its name: that leads from a thing to its silhouette.
Ref<Image> ObjectsOrginizationActivity::Play::NewPicture(std::size_t item, std::size_t textureNumber) const {
    const Ref<Texture> texture = puzzle_.atlasLoader_.Get(puzzle_.itemPrefix_ + std::to_string(textureNumber));
    // Thing and silhouette are both fitted into the target of the same item, each by the shape of
    // its own texture.
    const Ref<Image> picture =
        PictureOver(StandingIn(puzzle_.layout_.targets[item], texture->width(), texture->height()), texture);
    picture->SetName(std::to_string(item));
    picture->SetSmoothing(Smoothing::TRILINEAR);   // in the ribbon it may have a quarter of its size
    return picture;
}

void ObjectsOrginizationActivity::Play::FillRibbon(const std::vector<Ref<DisplayObject>>& items) {
    const Rectangle strip = PuzzleScreen::OfTheApp().ribbon();
    ImagesSliderSelectorInfo info;
    // Eight items show five at a time, three items show all three.
    info.numImagesToShow = std::uint32_t(std::min(items.size(), MOST_IN_SIGHT));
    info.numImagesTotal = std::uint32_t(items.size());
    info.horizontalMarginPrecentage = 0;
    info.ribbonX = strip.x;
    info.ribbonY = strip.y;
    info.ribbonWidth = strip.width;
    info.ribbonHeight = strip.height;
    // Both callbacks lead back into this visit: a true from Dropped means the thing has been
    // placed, a false that it has not.
    info.onStopDrag = [this](DisplayObject& item) { return Dropped(item); };
    info.onEmptySelector = Bind([this] { ActivityIsDone(); });
    info.bannerHeight = puzzle_.bannerHeight();
    slider_ = std::make_unique<ImagesSliderSelector>(std::move(info));
    slider_->AssignImages(items, screen());
}

// ---- playing ----

void ObjectsOrginizationActivity::Play::Start() {
    puzzle_.ReportStartEvent();
    slider_->StartTracking();
}

bool ObjectsOrginizationActivity::Play::Dropped(DisplayObject& item) {
    if (hasEnded())
        return false;   // the finger came down before the end
    const Image& silhouette = *itemsImagesShadow_.at(std::stoul(item.name()));
    // Both are compared in stage coordinates, because a thing that is being dragged need not have
    // the same parent as its silhouette.
    if (!IsCloseEnough(item.StageBounds(), silhouette.StageBounds())) {
        sounds().Play(puzzle_.INCORRECT_DROP_SOUND_INDEX);
        return false;
    }
    // The silhouette is a child of the screen. The thing has to become one too before it takes
    // over the position, or the same numbers could mean another place.
    screen().AddChild(Ref(item));
    item.SetPosition(silhouette.position());
    // A thing that has been placed can't be picked up again.
    item.SetTouchable(false);
    sounds().Play(puzzle_.CORRECT_DROP_SOUND_INDEX);
    CorrectDropHandler(item);
    return true;
}

// ---- the end ----

void ObjectsOrginizationActivity::Play::ActivityIsDone() {
    // Completion is reported at once, not after the pause, so leaving during that last second does
    // not lose it.
    puzzle_.ReportCompletionEvent();
    After(SECONDS_TO_ADMIRE, [this] { End(); });
}

// Leaving this way reports no completion. The visit is ended before the ad is asked for.
void ObjectsOrginizationActivity::Play::BackButtonClicked() {
    puzzle_.gameInfo().soundMngr().PlayClickSound();
    End();
    puzzle_.gameInfo().ShowInterstitialAd();
}

// The counterpart of StartTracking in Start.
void ObjectsOrginizationActivity::Play::Stop() {
    slider_->StopTracking();
}

}   // namespace Brastel
