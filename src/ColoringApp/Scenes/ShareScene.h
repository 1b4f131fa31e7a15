#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/SceneInterface/AdScene.h"

#include <string>

namespace ColoringApp {

/// The finished picture in a frame that the child chooses, with a line of praise, ready to be sent to somebody.
///
///     <share_scene reward_amount="10" flying_coins_pos_name="image">      both only for a reward
///         <spritesheets><spritesheet id="main" path="spritesheets/share"/></spritesheets>
///         <layout mode="relative" … > … </layout>                         in place of the built-in one
///     </share_scene>
///
/// Frame 1 is "frm_01_up", "frm_01_dn", "frm_01_lt" and "frm_01_rt" in the atlas, and there are as many frames as
/// pictures "s_frm_…". The lines of praise, "sentence_…", may have an atlas "captions" of their own, because they
/// differ by language.
///
/// Whoever opens this scene leaves the picture under SHARED_IMAGE in Globals. Sending it is for grown-ups.
class ShareScene : public AdScene {
public:
    static constexpr const char* SHARE_MESSAGE_PREFIX = "Look what I painted! Get the app here: ";
    static constexpr double SUCCESSFULL_SHARE_THRESHOLD_MSEC = 12000;

    ShareScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
               std::uint32_t attributes = 0);

    void AddSceneObjects() override;
    void Unload(bool partial) override;
    void AdjustBannerLayout();

protected:
    std::string CurrentSceneName() const override { return "ShareScene"; }

private:
    void ChooseCaption();
    Dialog::Handlers Buttons();
    void LayoutIsShown();
    void FramePicture();
    void InitShareButtons();
    void MakeRoomForButtons() const;

    void LeftButtonClicked();
    void RightButtonClicked();
    void FrameChanged(int frame);
    void SetFrameButtonsTransparency();

    void FacebookShare();
    void InstagramShare();
    void WhatsupShare();
    void GlobalShare();
    void ShareImage(const std::string& packageId, const std::string& eventName);
    void ShareComplete();
    void GiveReward();
    Ref<Bitmap> FramedPicture() const;
    DisplayObject* Find(const std::string& name) const;

    Dialog layout_;
    std::uint32_t rewardAmount_;   // the largest one: none
    std::string flyingCoinsPosName_;

    Ref<Image> picture_;
    Ref<Image> caption_;
    std::string captionName_;
    Ref<Container> framedPicture_;   // what is shared
    int frame_ = 0;
    int numFrames_ = 0;
    double shareStartTime_ = 0;   // milliseconds
};

}   // namespace ColoringApp
