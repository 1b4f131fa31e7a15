/*
 * Shows a large picture, a caption and a row of dots, after loading the first two from files. The
 * page appears once two things have happened, in either order: the loader has finished, and the
 * short wait begun by StartAnimation is over; both call showWhenReady_. From then on MoveOrangeDot
 * books its own next run until Dispose releases callbacks_, and isDone_ turns true after the first
 * round.
 */
#include "Brastel/Animation/Splash/TumbiSplash1.h"

#include "Brastel/GameInterface/TumbiMain.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Files.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* BUILT_IN = "assets/global/built_in";
constexpr const char* OWN_FOLDER = "assets/global/tumbi_splash";
constexpr const char* OWN_CATEGORY = "category.png";
constexpr double FIRST_WAIT = 0.1;   // seconds before anything begins
constexpr double SECOND_PAGE_WAIT = 0.1;
constexpr double DOT_STEP = 0.5;
constexpr double DOT_DISTANCE = 25 + 45.0 / 2;   // design units

Ref<BitmapImageAsset> TextureFile(const char* name) {
    return Create<BitmapImageAsset>(name, false, false, true, false);
}

}   // namespace

TumbiSplash1::TumbiSplash1(Stage& stage, Callback onReady) : stage_(stage) {
    const bool isLandscape = stage.width() > stage.height();
    // The design is 768 by 1280, or 1280 by 768 in landscape. A stage of 1080 by 1920 gives
    // 1.40625 and 1.5; pictures take the smaller one for both directions and so keep their
    // proportions.
    scaleX_ = stage.width() / (isLandscape ? 1280 : 768);
    scaleY_ = stage.height() / (isLandscape ? 768 : 1280);
    scale_ = std::min(scaleX_, scaleY_);
    blueDot_ = Utils::GetTexture("splash_dot_blue");
    orangeDot_ = Utils::GetTexture("splash_dot_orange");
    LoadPictures();
    CentralAnimator().DelayCall(callbacks_.Bind(std::move(onReady)), FIRST_WAIT);
}

void TumbiSplash1::LoadPictures() {
    const bool hasOwnCategory = Folder::Application().Exists(std::string(OWN_FOLDER) + "/" + OWN_CATEGORY);
    category_ = TextureFile(hasOwnCategory ? OWN_CATEGORY : "splash_category.png");
    caption_ = TextureFile("splash_loading.png");
    showWhenReady_ = callbacks_.Bind(AfterCalls(2, [this] { ShowSecondPage(); }));
    Create<AssetsLoader>(std::vector{AssetLoadInfo(*category_, hasOwnCategory ? OWN_FOLDER : BUILT_IN),
                                     AssetLoadInfo(*caption_, BUILT_IN)},
                         showWhenReady_);
}

void TumbiSplash1::StartAnimation() {
    TumbiMain::RemoveLogo();
    // Counts as one of the two calls, so StartAnimation should run only once: a second run could
    // show the page before the pictures are there.
    CentralAnimator().DelayCall(showWhenReady_, SECOND_PAGE_WAIT);
}

void TumbiSplash1::ShowSecondPage() {
    const Ref<Image> picture =
        stage_.AddImage(category_->texture() ? category_->texture() : Utils::GetTexture("splash_category"), {0, 0});
    picture->SetScale(scale_);
    // A third of the free height stays above the picture, two thirds below.
    picture->SetPosition({(stage_.width() - picture->width()) / 2, (stage_.height() - picture->height()) / 3});

    const Ref<Image> caption = stage_.AddImage(caption_->texture(), {0, 0});
    caption->SetScale(scale_);
    caption->SetPosition(
        {(stage_.width() - caption->width()) / 2, picture->y() + picture->height() + picture->height() / 4});
    AddDots(caption->y() + caption->height() + 5 * scaleY_);
}

void TumbiSplash1::AddDots(double top) {
    const auto row = Create<Container>();
    for (int i = 0; i < NUM_OF_DOTS; ++i) {
        const Ref<Image> dot = row->AddImage(blueDot_, {0, 0});
        dot->SetScale(scale_);
        dot->AlignPivot(0.5, 0.5);
        // With a scaleX_ of 2 the centres stand at 0, 95, 190 and 285 pixels.
        dot->SetPosition({i * DOT_DISTANCE * scaleX_, 0});
        dots_.push_back(dot);
    }
    row->AlignPivot(0.5, 0.5);
    row->SetPosition({stage_.width() / 2, top + row->height() / 2});
    stage_.AddChild(row);

    orangeDotIndex_ = 0;
    dots_[orangeDotIndex_]->SetTexture(orangeDot_);
    CentralAnimator().DelayCall(callbacks_.Bind([this] { MoveOrangeDot(); }), DOT_STEP);
}

void TumbiSplash1::MoveOrangeDot() {
    dots_[orangeDotIndex_]->SetTexture(blueDot_);
    // Four steps of half a second take the index from 0 through 1, 2 and 3 back to 0, so isDone_
    // is set two seconds after the row appears.
    if (++orangeDotIndex_ == dots_.size()) {
        orangeDotIndex_ = 0;
        isDone_ = true;
    }
    dots_[orangeDotIndex_]->SetTexture(orangeDot_);
    CentralAnimator().DelayCall(callbacks_.Bind([this] { MoveOrangeDot(); }), DOT_STEP);
}

void TumbiSplash1::Dispose() {
    // Must come before the dots go: a MoveOrangeDot still waiting would index the emptied dots_.
    callbacks_.Release();
    dots_.clear();
    stage_.RemoveChildren();
}

}   // namespace Brastel
