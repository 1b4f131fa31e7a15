/*
 * Builds the dressing scene into a page and runs it until the camera is tapped. A choice in a
 * strip reaches SelectImage, which dresses the figure; the figure's Outfit reports steps up or
 * down to the progress bar, and the bar's callback, ProgressChanged, shows or hides the camera.
 * CameraClicked then shuts the inputs and calls onCamera_. That callback doubles as the state of
 * the page: once it is empty, SelectImage and ProgressChanged do nothing.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/DressingPage.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/HintHand.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr std::uint32_t STEPS_TO_CAMERA = 5;
constexpr double CATEGORY_SLIDE_SECONDS = 0.5;
constexpr double MATCH_SPARKLE_SECONDS = 2;

}   // namespace

DressingPage::DressingPage(Visit& visit, DressingStudio& studio, Container& page, const std::string& figure,
                           double barY, CoinsCounter& coins, Callback onCamera)
    : visit_(visit),
      studio_(studio),
      page_(page),
      coins_(coins),
      onCamera_(std::move(onCamera)),
      cameraHint_(HintHand(), 1, HintManager::ENDLESS, std::nullopt, &page),
      selector_(studio.catSelector, {.isModal = false}) {
    // The order matters: the figure is fitted below the bar and reports to it, the strips take a
    // reference to the figure, and the bar's callback uses the camera, which must exist before
    // anything is worn.
    AddProgressBar(barY);
    AddFigure(figure);
    AddCameraButton();
    AddCategories();
    CategoryClicked(DressingStudio::HAIR);

    // Replacing an item empties its group first and so counts as filling a gap again. Without this
    // flag the first change of hair would earn coins.
    strips_.at(DressingStudio::HAIR).areCoinsGiven = true;   // its first item is ours
    for (const DressingStudio::Category& category : studio.categories)
        if (category.key == DressingStudio::HAIR)
            figure_->Wear(category.Items().at(0));
}

void DressingPage::AddProgressBar(double y) {
    GameAtlas& buttons = studio_.buttons;
    progressBar_ =
        Create<ProgressBar>(350 * visit_.scale(), 50 * visit_.scale(), STEPS_TO_CAMERA, buttons.Get("prog_bar_line"),
                            buttons.Get("prog_bar_inner_line"), buttons.Get("prog_bar_out_line"), true);
    progressBar_->SetPosition({(visit_.stageWidth() - progressBar_->width()) / 2, y});
    progressBar_->ProgressChangeCallback([this](std::uint32_t value) { ProgressChanged(value); });
    page_.AddChild(progressBar_);
}

void DressingPage::AddFigure(const std::string& name) {
    figure_ = Create<DressedFigure>(visit_, studio_, name, [this](int steps) {
        steps < 0 ? progressBar_->Decrement(std::uint32_t(-steps)) : progressBar_->Increment(std::uint32_t(steps));
    });
    // The podium is placed by the position and scale of the body, so the figure has to be laid out
    // before it. The figure joins the page last, to be drawn over the podium.
    figure_->StandBelow(*progressBar_);
    if (studio_.firstPage.Has("podium")) {   // not in the background: where the feet are depends on the screen
        const LivelyPicture& body = figure_->body();
        const Ref<Image> podium = page_.AddImage(studio_.firstPage.Get("podium"), {});
        podium->SetScale(body.scale());
        podium->SetTouchable(false);
        Utils::CenterAt(*podium, {body.x() + body.width() / 2, body.y() + body.height()});
    }
    page_.AddChild(figure_);
}

void DressingPage::AddCameraButton() {
    camera_ = page_.AddImage(studio_.buttons.Get("camera"), {});
    camera_->SetScale(100 * visit_.scale() / camera_->width());
    camera_->SetPosition(
        {visit_.stageWidth() - camera_->width() - 25 * visit_.scale(), (visit_.stageHeight() - camera_->height()) / 2});
    camera_->SetVisible(false);
    cameraTap_.StartTracking(camera_);
}

void DressingPage::AddCategories() {
    Dialog::Handlers handlers;
    for (const DressingStudio::Category& category : studio_.categories) {
        const std::string& key = category.key;
        // The lambda looks the strip up by its key when a choice comes, since the strip does not
        // exist yet while its constructor takes the lambda.
        strips_.try_emplace(key, visit_, studio_, category, page_, *figure_,
                            [this, key](const Ref<Texture>& item) { SelectImage(strips_.at(key), item); });
        handlers[key] = visit_.Bind([this, key] { CategoryClicked(key); });
    }
    const double banner = visit_.activity().bannerHeight();
    // The dialog is squeezed in height to leave room for the banner: with equal scales, a banner
    // of 90 on a stage of 900 gives 0.9.
    selector_.DialogPositioner().UpdateAssetsPositionAndScaleXY(
        0, 0, 1, 1 - banner * visit_.scaleX() / visit_.scaleY() / visit_.stageHeight());
    selector_.SetAtlas(studio_.buttons.Atlas());
    selector_.Init(std::move(handlers));
    selector_.ShowDialog({.parent = &page_});
}

// ---- dressing ----

void DressingPage::CategoryClicked(const std::string& key) {
    const auto slide = [this](const std::string& name, bool isChosen) {
        AssetPositionInfo* const position = selector_.DialogPositioner().GetPosition(name);
        if (!position || !position->image())
            throw std::invalid_argument("No button for " + name + " in " + studio_.catSelector.Path());
        // A quick second tap can find the button still moving. The old tween goes first, or two
        // would pull at the same x.
        visit_.animator().RemoveTweensOf(*position->image());
        visit_.animator().Animate(*position->image(), CATEGORY_SLIDE_SECONDS).X(isChosen ? 0 : position->dim().x);
    };
    visit_.activity().gameInfo().soundMngr().PlayClickSound();
    // The name is empty on the first call. A tap on the category already chosen passes through
    // here as well: its slide back is cancelled by the slide below, and its strip is removed and
    // added again.
    if (const std::string before = std::exchange(selected_, key); !before.empty()) {
        slide(before, false);
        strips_.at(before).view()->RemoveFromParent();
    }
    slide(key, true);
    page_.AddChild(strips_.at(key).view());
}

void DressingPage::SelectImage(ClothesStrip& strip, const Ref<Texture>& item) {
    if (!onCamera_)
        return;   // paid for just before the camera was tapped
    PlayMatchSound();
    const DressedFigure::Placed placed = figure_->Wear(item);
    if (!placed.item)
        return;
    const Point middle = placed.item->StageBounds().center();
    visit_.Burst(studio_.itemMatch, middle, MATCH_SPARKLE_SECONDS);
    visit_.sounds().Play(studio_.sparkle);
    figure_->body().Cheer();
    // The flag is exchanged only when a gap was filled, so a choice that filled none does not use
    // up the one reward of the strip.
    if (placed.hasFilledAGap && !std::exchange(strip.areCoinsGiven, true))
        collectedCoins_ += coins_.flyRandomCoins(middle);
}

void DressingPage::PlayMatchSound() {
    GameSounds& sounds = visit_.sounds();
    if (!studio_.matchSoundGroup.empty())
        sounds.PlayShared(studio_.matchSoundGroup);
    else if (!studio_.matchSoundNames.empty() && !matchSound_)
        matchSound_ = sounds.Keep(GameUtils::instance()->PlayRandomSound(studio_.matchSoundNames),
                                  [this] { matchSound_ = nullptr; });
}

// ---- the camera ----

void DressingPage::ProgressChanged(std::uint32_t value) {
    if (!onCamera_ || visit_.hasEnded())
        return;
    const bool wasOffered = camera_->visible();
    camera_->SetVisible(value >= STEPS_TO_CAMERA);
    if (!camera_->visible())
        return cameraHint_.Stop();
    // The hint starts when the camera comes into sight, not at later changes of a full bar. Should
    // the value fall to 4 and return to 5, it starts afresh.
    if (!wasOffered)
        HintManager::ShowClickHint(cameraHint_, camera_->position() + Point{camera_->width() / 2, camera_->height()});
    if (page_.stage())   // the gallery may have been faster than the bar
        CallTheGuide();
}

/// He makes himself small and keeps above the camera, so that he covers neither that nor the figure.
void DressingPage::CallTheGuide() const {
    constexpr double HEIGHT = 150;   // design units, down to the shadow under his feet
    constexpr double SHADOW = 8;
    Character& guide = Character::instance();
    guide.SetY(0.25 * visit_.stageHeight());
    guide.PlaySound("lets_go_party");
    // His feet may overlap the camera's top by the height of the shadow. With the camera at y =
    // 500 and a scale of 2, he is kept between 216 and 516.
    const double ground = camera_->y() + SHADOW * visit_.scale();
    guide.KeepBetween(ground - HEIGHT * visit_.scale(), ground);
}

void DressingPage::CameraClicked() {
    // The inputs are shut before the callback, which hands control on. A purchase or a bar change
    // that still arrives afterwards is stopped by the tests of onCamera_.
    cameraTap_.StopTracking();
    cameraHint_.Stop();
    Character::instance().RemoveFromParent();
    selector_.StopEventsTracking();
    studio_.costs.ClearTrackers();
    for (auto& [key, strip] : strips_)
        strip.Close();
    CallOnce(onCamera_);
}

}   // namespace Brastel
