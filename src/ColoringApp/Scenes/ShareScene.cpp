/*
 * Shows a finished picture in a frame the user can change, and hands both as one bitmap to the
 * share sheet. AddSceneObjects fills the dialog and shows it; what needs the placed objects waits
 * for onLoaded, where LayoutIsShown joins picture and frame in framedPicture_ and lays out the
 * share buttons. From then on the arrows change frame_ and the frame's textures, while each share
 * button goes through ShareImage. Its answer leads to ShareComplete and, where a reward is set and
 * earned, to GiveReward, which leaves the scene. Unload lets go of the picture, here and in the
 * globals.
 */
#include "ColoringApp/Scenes/ShareScene.h"

#include "Brastel/Controls/Gallery/ShareTargets.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Core/Errors.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/RenderTexture.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace ColoringApp {
namespace {

// Stands for a missing reward_amount. A written 0 is different: it still runs the whole reward
// path, with no coins in it.
constexpr std::uint32_t NO_REWARD = std::numeric_limits<std::int32_t>::max();
constexpr const char* MAIN_ATLAS = "main";
constexpr const char* CAPTIONS_ATLAS = "captions";

// Used when the scene's XML has no layout of its own. The names are the keys by which the code
// finds its objects. The frame closes without gaps: the top piece ends at 372.4 + 60.48 = 432.88,
// where the sides begin, and these end at 433 + 429.12 = 862.12, where the bottom begins.
constexpr const char* BUILT_IN_LAYOUT = R"(
    <layout mode="relative" entrance_effect="pump" x="39.5" y="61.5" width="689" height="1157">
        <object name="pop_up" x="0" y="0" width="689" height="1157"/>
        <object name="text" x="34.5" y="150" width="620" height="166"/>
        <object name="image" x="344" y="650" width="460" height="460"/>
        <object name="frame_left" x="67.2" y="433" width="54" height="429.12"/>
        <object name="frame_right" x="565" y="433" width="54" height="429.12"/>
        <object name="frame_top" x="67.2" y="372.4" width="552.8" height="60.48"/>
        <object name="frame_bottom" x="67.2" y="862" width="552.8" height="60.48"/>
        <object name="left_btn" x="8" y="614" width="50" height="73"/>
        <object name="right_btn" x="630" y="614" width="50" height="73"/>
        <object name="share_facebook" x="50" y="1010" width="100" height="100"/>
        <object name="share_instagram" x="294" y="1010" width="100" height="100"/>
        <object name="share_other" x="538" y="1010" width="100" height="100"/>
        <object name="share_whatsup" x="538" y="1010" width="100" height="100"/>
        <object name="exit" x="620" y="20" width="100" height="100"/>
    </layout>)";

constexpr const char* OTHER_BUTTON = "share_other";

/// The four pieces of a frame: their places, and how their pictures end.
constexpr std::pair<const char*, const char*> FRAME_PIECES[] = {
    {"frame_top", "_up"}, {"frame_left", "_lt"}, {"frame_right", "_rt"}, {"frame_bottom", "_dn"}};

// Frames count from 0 in the code and from 1 in the atlas: frame 0 with "_up" is "frm_01_up".
std::string FrameTexture(int frame, const char* ending) {
    return "frm_" + Utils::AddLeadingZero(std::uint32_t(frame + 1), 2) + ending;
}

}   // namespace

ShareScene::ShareScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                       std::uint32_t attributes)
    : AdScene(sceneId, xml, game, gameInfo, attributes),
      layout_(xml.HasChild("layout") ? xml.Child("layout") : XmlElement::Parse(BUILT_IN_LAYOUT),
              {.isModal = false, .closesOnOutsideTap = false}),
      rewardAmount_(xml.Unsigned("reward_amount", NO_REWARD)),
      flyingCoinsPosName_(xml.Text("flying_coins_pos_name", "gold")) {
    // The same four buttons are later moved out of the dialog onto the stage by InitShareButtons;
    // arrows and exit stay inside.
    layout_.SetParentControlButtons({FACEBOOK.button, INSTAGRAM.button, WHATSAPP.button, OTHER_BUTTON});
}

// ---- entering ----

void ShareScene::AddSceneObjects() {
    AdScene::AddSceneObjects();
    TextureAtlas* const atlas = Atlas(MAIN_ATLAS);
    picture_ = gameInfo().globals().Get<Ref<Image>>(ColoringGlobalVariables::SHARED_IMAGE);
    // A picture missing from the globals ends the setup here too, before the dialog is filled or
    // shown.
    if (!atlas || !picture_)
        return;   // the atlas could not be read, which was reported then
    // The small pictures are only counted, one for each frame. With five of them frame_ runs from
    // 0 to 4.
    numFrames_ = int(atlas->FindAll("s_frm_").size());
    // The layout gives the middle of the picture, not its corner: x is 344 in a block 689 wide.
    picture_->AlignPivot(0.5, 0.5);
    picture_->SetSmoothing(Smoothing::TRILINEAR);   // it may be shown much smaller than it was painted
    ChooseCaption();

    Dialog::Objects objects{{"image", picture_}};
    if (caption_)
        objects["text"] = caption_;
    // Starts with frame 0, as LayoutIsShown does. The pieces must be Images, because FrameChanged
    // casts them back to that.
    for (const auto& [place, ending] : FRAME_PIECES)
        objects[place] = Create<Image>(atlas->Find(FrameTexture(0, ending)));
    layout_.SetAtlas(atlas);
    layout_.Init(Buttons(), std::move(objects));
    AdjustBannerLayout();
    layout_.ShowDialog({.onLoaded = [this] { LayoutIsShown(); }, .animatesPositions = true, .isAllTouchable = true});
}

// An atlas without sentences, or none at all, leaves caption_ null and its name empty, so users of
// caption_ must test it. The name is kept for the "pic_shared" event.
void ShareScene::ChooseCaption() {
    const TextureAtlas* const atlas = Atlas(HasAtlasLoader(CAPTIONS_ATLAS) ? CAPTIONS_ATLAS : MAIN_ATLAS);
    const std::vector<std::string> names = atlas ? atlas->Names("sentence_") : std::vector<std::string>();
    captionName_ = names.empty() ? "" : RandomElement(names);
    caption_ = names.empty() ? nullptr : Create<Image>(atlas->Find(captionName_));
}

Dialog::Handlers ShareScene::Buttons() {
    return {
        {WHATSAPP.button, [this] { WhatsupShare(); }},
        {FACEBOOK.button, [this] { FacebookShare(); }},
        {INSTAGRAM.button, [this] { InstagramShare(); }},
        {OTHER_BUTTON, [this] { GlobalShare(); }},
        {"left_btn", [this] { LeftButtonClicked(); }},
        {"right_btn", [this] { RightButtonClicked(); }},
        {"exit",
         [this] {
             gameInfo().soundMngr().PlayClickSound();
             game().LoadPreviousScene();
         }},
    };
}

/// In the middle of what the banner leaves free.
void ShareScene::AdjustBannerLayout() {
    const std::uint32_t banner = GameInfo::gloablGameInfo().bannerHeight();
    const std::optional<AssetDimensions>& block = layout_.DialogPositioner().positionerDim();
    // Without a banner the layout's own position stays.
    if (banner == 0 || !block)
        return;
    // The block is measured in design units and needs the scale; the banner's height is subtracted
    // as it is. On a stage of 768 x 1280 at scale 1, a banner of 90 puts the built-in block at x =
    // (768 - 689) / 2 = 39.5 and y = (1280 - 1157 - 90) / 2 = 16.5, instead of 61.5.
    const double scale = GameInfo::gloablGameInfo().scale();
    layout_.DialogPositioner().UpdateAssetsPosition((stage().width() - block->width * scale) / 2,
                                                    (stage().height() - block->height * scale - banner) / 2);
}

void ShareScene::LayoutIsShown() {
    frame_ = 0;
    SetFrameButtonsTransparency();
    if (caption_)
        caption_->SetTouchable(false);   // on a tablet its margin lies on a button
    // Must come before InitShareButtons, which starts from framedPicture_ to find the page that
    // the buttons lie on.
    FramePicture();
    InitShareButtons();
}

/// Picture and frame come into one container, without moving: that is what is shared.
void ShareScene::FramePicture() {
    // Dereferenced without a test, like the other pieces below: a layout from the XML has to name
    // all four frame places.
    DisplayObject& top = *Find("frame_top");
    framedPicture_ = Create<Container>();
    framedPicture_->SetPosition(top.position());
    top.parent()->AddChild(framedPicture_);
    // The picture joins before the pieces because they overlap: in the built-in layout it spans x
    // from 114 to 574, while the left piece ends at 121.2 and the right one begins at 565.
    Utils::ChangeParent(*picture_, *framedPicture_);
    for (const auto& [place, ending] : FRAME_PIECES)
        Utils::ChangeParent(*Find(place), *framedPicture_);
}

/// One button for each app that is there, and one for all others, side by side.
void ShareScene::InitShareButtons() {
    std::vector<DisplayObject*> row;
    for (const ShareTarget& target : {FACEBOOK, INSTAGRAM, WHATSAPP}) {
        if (DisplayObject* const button = Find(target.button); button && target.isInstalled())
            row.push_back(button);
        else
            layout_.Hidden(target.button, true);
    }
    if (DisplayObject* const other = Find(OTHER_BUTTON))
        row.push_back(other);
    if (row.empty())
        return;
    // A single button leaves the friends at full size.
    if (row.size() > 1)
        MakeRoomForButtons();

    // Climbs to the ancestor that is a direct child of the stage, since only such a child has an
    // index there to place the buttons by.
    const DisplayObject* page = framedPicture_.get();
    while (page->parent() && page->parent() != &stage())
        page = page->parent();
    for (DisplayObject* const button : row) {
        Utils::ChangeParent(*button, stage());                     // they do not take part in the entrance …
        stage().SetIndexOf(*button, stage().IndexOf(*page) + 1);   // … and stay below a popup that opened during it
    }
    // Equal gaps between the buttons and at both edges, taking all to be as wide as the first.
    // Three of 100 on a stage of 768 leave (768 - 300) / 4 = 117, so they stand at 117, 334 and
    // 551. These are stage coordinates, which is why the buttons had to change parents first.
    const double gap = (stage().width() - double(row.size()) * row.front()->width()) / double(row.size() + 1);
    double x = gap;
    for (DisplayObject* const button : row) {
        button->SetX(x);
        x += button->width() + gap;
    }
}

/// Several buttons reach to where the friends stand: these grow small, and keep their heads where they were.
void ShareScene::MakeRoomForButtons() const {
    // The built-in layout has no friends, so this concerns layouts from the XML.
    for (const char* const name : {"left_friend", "right_friend"}) {
        DisplayObject* const small = Find(name);
        if (!small)
            continue;
        // Taken before the scale changes. A friend at x = 100 with a width of 80 has its middle at
        // 140; at half size it is 40 wide and moves to 120. The scale is halved from its present
        // value, so a second call would shrink it again.
        const double middle = small->x() + small->width() / 2;
        small->SetScale(small->scale() / 2);
        small->SetX(middle - small->width() / 2);
    }
}

// The pointer is null for a place the layout lacks; callers test it wherever a place is optional.
DisplayObject* ShareScene::Find(const std::string& name) const {
    return layout_.DialogPositioner().GetObjectAtPosition(name).get();
}

// ---- choosing a frame ----

void ShareScene::LeftButtonClicked() {
    // A faded arrow still takes taps, so the limit is kept here, and such a tap makes no sound.
    if (frame_ == 0)
        return;
    FrameChanged(frame_ - 1);
    gameInfo().soundMngr().PlayClickSound();
}

void ShareScene::RightButtonClicked() {
    // Without any frames the limit is -1 and the arrow does nothing.
    if (frame_ >= numFrames_ - 1)
        return;
    FrameChanged(frame_ + 1);
    gameInfo().soundMngr().PlayClickSound();
}

// Puts new textures on the same four Images, which stay in framedPicture_, so the next share shows
// the new frame. The range is the callers' duty.
void ShareScene::FrameChanged(int frame) {
    frame_ = frame;
    for (const auto& [place, ending] : FRAME_PIECES)
        static_cast<Image*>(Find(place))->SetTexture(AtlasTextureFromName(MAIN_ATLAS, FrameTexture(frame, ending)));
    SetFrameButtonsTransparency();
}

// Changes only the look of the arrows. With a single frame both are faded.
void ShareScene::SetFrameButtonsTransparency() {
    constexpr double OFF = 0.5;
    if (DisplayObject* const left = Find("left_btn"))
        left->SetAlpha(frame_ == 0 ? OFF : 1);
    if (DisplayObject* const right = Find("right_btn"))
        right->SetAlpha(frame_ >= numFrames_ - 1 ? OFF : 1);
}

// ---- sharing ----

void ShareScene::FacebookShare() {
    // The four share methods differ only in the package they ask for and the event they report.
    ShareImage(FACEBOOK.androidPackage, "image_shared_facebook");
}

void ShareScene::InstagramShare() {
    ShareImage(INSTAGRAM.androidPackage, "image_shared_instagram");
}

void ShareScene::WhatsupShare() {
    ShareImage(WHATSAPP.androidPackage, "image_shared_whatsup");
}

void ShareScene::GlobalShare() {
    ShareImage("", "image_shared_global");
}

void ShareScene::ShareImage(const std::string& packageId, const std::string& eventName) {
    RemoveEventsListners();
    gameInfo().soundMngr().PlayClickSound();
    // ShareComplete measures from here how long the user was away, so it is taken before the sheet
    // opens.
    shareStartTime_ = NowMs();
    ShareSheet* const sheet = Services::instance().share.get();
    if (sheet && sheet->isSupported()) {
        const OperatingSystemInfo* const system = gameInfo().appOperatingSystemInfo();
        // Without system info or a link in it, the message ends after its prefix.
        const std::string link = system ? system->appShareLink.value_or("") : "";
        const auto onDone = callbacks_.Bind([this](bool isShared) {
            // Elsewhere a false answer ends the matter; on Android it goes on to ShareComplete,
            // which judges by time.
            if (isShared || gameInfo().isAndroid())   // which only tells that its sheet has closed
                ShareComplete();
        });
        Guarded("share", [&] { sheet->Share(SHARE_MESSAGE_PREFIX + link, FramedPicture(), "", packageId, onDone); });
        // Both events count attempts, whatever the sheet answers.
        gameInfo().ReportEventWithParam(eventName, gameInfo().challengeId);
        gameInfo().ReportEventWithProperties("pic_shared", Value::Record({{"text", captionName_}}));
    }
    AddEventsListners();
}

Ref<Bitmap> ShareScene::FramedPicture() const {
    const Rectangle bounds = framedPicture_->OwnBounds();
    // Never below 1, so a small texture does not shrink the result. A texture 920 wide shown at
    // 460 gives 2, and a frame 552.8 wide then becomes 1105.6, rounded up to 1106 pixels so that
    // its edge is not cut.
    const double scale = std::max(picture_->texture()->width() / picture_->width(), 1.0);   // as it was painted
    return DrawToBitmap(*framedPicture_, int(std::ceil(bounds.width * scale)), int(std::ceil(bounds.height * scale)),
                        {bounds.x, bounds.y}, scale, WHITE);
}

/// Sending takes a while: where nobody tells us, whoever is back at once has changed his mind.
void ShareScene::ShareComplete() {
    constexpr double PAUSE = 0.1;
    // Without a reward neither "share_completed" nor "share_canceled" is reported, and the scene
    // stays open.
    if (rewardAmount_ == NO_REWARD)
        return;
    CentralAnimator().DelayCall(callbacks_.Bind([this] {
        // The clock is read after the pause, which therefore counts: back after 11.95 s, one is
        // judged at 12.05 s or later and passes. Back after 8 s is a cancelled share.
        if (!gameInfo().isAndroid() || NowMs() - shareStartTime_ > SUCCESSFULL_SHARE_THRESHOLD_MSEC)
            GiveReward();
        else
            gameInfo().ReportEvent("share_canceled");
    }),
                                PAUSE);
}

void ShareScene::GiveReward() {
    gameInfo().ReportEvent("share_completed");
    layout_.StopEventsTracking();   // the way back is decided
    const Callback goBack = callbacks_.Bind([this] { game().LoadPreviousScene(); });
    const AssetPositionInfo* place = layout_.DialogPositioner().GetPosition(flyingCoinsPosName_);
    // Falls back to the middle of the stage when the layout has no such place, as with the default
    // "gold" in the built-in layout.
    const Point start =
        place ? Point{place->origDim().x, place->origDim().y} : Point{stage().width() / 2, stage().height() / 2};
    // The scene is left through goBack, which is handed over here and not called directly.
    Grant({.coins = rewardAmount_}, {.from = start, .mostCoins = CoinsFlight::A_HANDFUL}, goBack);
}

// ---- leaving ----

void ShareScene::Unload(bool partial) {
    // The flag matters only to the base class: the picture is let go on a partial unload too.
    AdScene::Unload(partial);
    layout_.CloseDialog();
    layout_.Init();   // it lets go of the picture and its frame
    framedPicture_ = nullptr;
    picture_ = caption_ = nullptr;
    // Otherwise the globals would keep the picture alive. Each new visit needs it put there again.
    gameInfo().globals().Remove(ColoringGlobalVariables::SHARED_IMAGE);
}

}   // namespace ColoringApp
