#include "QuillamoreApp/Board/ShareBar.h"

#include "Brastel/Controls/Gallery/ShareTargets.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/TextField.h"
#include "Platform/Services/Services.h"
#include "QuillamoreApp/Board/ColorsToolbar.h"
#include "QuillamoreApp/Overlays/Overlay.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr double HEIGHT = 0.1;               // of the stage
constexpr double SHARE_BUTTON_WIDTH = 100;   // design units
constexpr double SHARE_MARGIN = 40;
constexpr int BUTTONS = 4;
constexpr Color WHITE_PIXEL = 0xFFFFFFFF;

bool isOffered(const ShareTarget& target) {
    return Services::instance().share->isSupported() && target.isInstalled();
}

}   // namespace

ShareBar::ShareBar(const TextureAtlas& atlas, std::string category, std::function<Ref<Bitmap>()> painting)
    : category_(std::move(category)), painting_(std::move(painting)) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const Stage& stage = context.stage();
    SetName("share_bar");
    AddChild(MakeShelf(atlas, stage.width(), HEIGHT * stage.height()));

    AddButton(atlas, "save", std::make_unique<ButtonClickTracker>([this] { SaveImageToGallery(); }));
    const auto share = [this](const char* packageName, const char* label) {
        return std::make_unique<ParentControlButtonClickTracker>(
            [this, packageName, label] { ShareImage(packageName, label); });
    };
    const Ref<Image> facebook = AddButton(atlas, FACEBOOK.button, share(FACEBOOK.androidPackage, FACEBOOK.name));
    const Ref<Image> instagram = AddButton(atlas, INSTAGRAM.button, share(INSTAGRAM.androidPackage, INSTAGRAM.name));
    AddButton(atlas, "other", share("", "other_app"));
    LeaveOutMissingApps(facebook, instagram);
    SetY(stage.height() - height());
}

Ref<Image> ShareBar::AddButton(const TextureAtlas& atlas, const char* name, std::unique_ptr<ButtonClickTracker> tap) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const double width = SHARE_BUTTON_WIDTH * context.scaleX();
    const double margin = SHARE_MARGIN * context.scaleX();
    const double gap = (context.stage().width() - 2 * margin - BUTTONS * width) / (BUTTONS - 1);
    const Ref<Image> button = AddImage(atlas.Find(name), {margin + double(taps_.size()) * (width + gap), 0});
    button->SetName(name);
    FitWidth(*button, width);
    button->SetY((HEIGHT * context.stage().height() - button->height()) / 2);
    tap->SetTrackedObject(button);
    taps_.push_back(std::move(tap));
    return button;
}

void ShareBar::LeaveOutMissingApps(const Ref<Image>& facebook, const Ref<Image>& instagram) {
    const bool hasFacebook = isOffered(FACEBOOK);
    const bool hasInstagram = isOffered(INSTAGRAM);
    if (!hasFacebook)
        RemoveChild(facebook);
    if (!hasInstagram)
        RemoveChild(instagram);
    if (hasFacebook != hasInstagram) {
        const Ref<Image>& only = hasFacebook ? facebook : instagram;
        only->SetX((GameInfo::gloablGameInfo().stage().width() - only->width()) / 2);
    }
}

void ShareBar::StartTrackers() {
    for (const std::unique_ptr<ButtonClickTracker>& tap : taps_)
        if (tap->TrackedObject())
            tap->StartTracking();
}

void ShareBar::StopTrackers() {
    for (const std::unique_ptr<ButtonClickTracker>& tap : taps_)
        tap->StopTracking(true);
}

/// Others may show transparent places black, and small pictures blurred: each cell grows by whole pixels.
Ref<Bitmap> ShareBar::OpaquePainting() const {
    constexpr int WIDTH = 1000;   // or a little less
    const Ref<Bitmap> painting = painting_();
    const int growth = std::max(WIDTH / painting->width(), 1);
    const Ref<Bitmap> picture = painting->Scaled(painting->width() * growth, painting->height() * growth, false);
    for (Color& pixel : picture->pixels())
        if (pixel == 0)
            pixel = WHITE_PIXEL;
    return picture;
}

void ShareBar::SaveImageToGallery() {
    GameInfo& gameInfo = GameInfo::Instance();
    PhotoGallery& gallery = *Services::instance().gallery;
    gameInfo.soundMngr().PlayClickSound();
    if (!gallery.isSupported())
        return;
    StopTrackers();   // until the person has answered whether we may
    gallery.Add(OpaquePainting(), "Quillamore", callbacks_.Bind([this, &gameInfo](bool isSaved) {
        if (isSaved && gameInfo.isMobileDevice())   // a computer has told itself where the picture is
            Toast("Photo Saved To Pictures", 0.75);
        gameInfo.ReportEventWithParam(category_ + "_image_saved_to_gallery", isSaved ? "sucess" : "fail");
        StartTrackers();
    }));
}

void ShareBar::ShareImage(const std::string& packageName, const std::string& label) {
    GameInfo& gameInfo = GameInfo::Instance();
    ShareSheet& sheet = *Services::instance().share;
    gameInfo.soundMngr().PlayClickSound();
    if (!sheet.isSupported())
        return;
    const OperatingSystemInfo* const system = gameInfo.appOperatingSystemInfo();
    const std::string link = system ? system->appSite.value_or("") : "";
    sheet.Share(SHARE_MESSAGE + link, OpaquePainting(), "", packageName, [](bool) {});
    gameInfo.ReportEventWithParam(category_ + "_image_shared", label);
}

void ShareBar::Toast(const std::string& message, double widthShare) {
    constexpr double LARGEST_SIZE = 200;
    constexpr double SMALLEST_SIZE = 4;
    constexpr double HEIGHT_SHARE = 0.05;
    constexpr double FADE_SECONDS = 1;
    constexpr double SHOWN_SECONDS = 3;
    Stage& stage = GameInfo::gloablGameInfo().stage();
    const double width = widthShare * stage.width();

    double size = LARGEST_SIZE;
    const auto isTooWide = [&] {
        const auto measured = Create<TextField>(size * double(message.size()), 2 * size, message, size);
        measured->SetWrapping(false);
        return measured->textBounds().width > width;
    };
    while (size > SMALLEST_SIZE && isTooWide())
        size /= 2;

    const auto toast = Create<TextField>(width, HEIGHT_SHARE * stage.height(), message, size);
    toast->SetWrapping(false);
    toast->SetAutoScale(true);
    toast->SetTouchable(false);
    toast->SetName("toast");
    toast->SetAlpha(0);
    toast->SetPosition({(stage.width() - width) / 2, stage.height() - height() - toast->height()});
    stage.AddChild(toast);
    Animator& animator = CentralAnimator();
    animator.Animate(*toast, FADE_SECONDS).Alpha(1);
    animator.Animate(*toast, FADE_SECONDS)
        .Alpha(0)
        .Delay(FADE_SECONDS + SHOWN_SECONDS)
        .OnComplete([toast = Weak<DisplayObject>(toast)] { toast->RemoveFromParent(); });
}

}   // namespace QuillamoreApp
