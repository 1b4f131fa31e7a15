/*
 * Plays a farming round as a chain of four stages that work on one shared field. Offer enables a
 * tool button, a tap on it builds that tool's stage, and the stage's completion callback offers
 * the next tool. After reaping, the feedback leads to a gift, to the end of the visit, or in an
 * endless game back to the tractor. The activity keeps the configuration, sounds and hint
 * counters, while the nested visit class holds the state of a single play.
 */
#include "Brastel/Animation/Games/Cooking/Farmer/FarmerActivity.h"

#include "Brastel/Animation/Games/Cooking/Farmer/FarmPloughing.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmReaping.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmSowing.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmWatering.h"
#include "Brastel/Animation/Games/Shared/LeaveForGift.h"
#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/IconsControls/GalleryControls.h"

namespace Brastel {

FarmerActivity::FarmerActivity(const XmlElement& xml, GameBase& game)
    : MiniGame(xml.Text("id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | ANIMATION_HAS_AD_BANNER),
      game_(game),
      feedback_(game.gameInfo().feedbackPopup),
      folder_(RequiredText(xml, "folder")),
      endlessActivity_(xml.Flag("endless_activity", true)),
      toolBoxes_{BoxOf(xml.RequiredChild("tractor_btn")), BoxOf(xml.RequiredChild("seed_btn")),
                 BoxOf(xml.RequiredChild("water_btn")), BoxOf(xml.RequiredChild("reap_btn"))},
      backButton_(xml.RequiredChild("back_btn")),
      stickersButton_(xml.Child("stickers_gallery_button")),
      awardsButton_(xml.Child("awards_gallery_button")),
      handHintCounter_(gameInfo().setting().appSettingObject(), "farmHandHintCounter", 2),
      waterArrowCounter_(gameInfo().setting().appSettingObject(), "farmWaterArrowCounter", 3) {
    if (feedback_)
        assets().Add(*feedback_);
}

// Scales a button's box from the XML to the stage. The constructor calls this while toolBoxes_ is
// still being initialised, so it may use inherited state but no member declared after that one.
AssetDimensions FarmerActivity::BoxOf(const XmlElement& button) const {
    AssetDimensions box;
    box.InitFromXml(button, gameInfo().scaleX(), gameInfo().scaleY(), gameInfo().stage());
    return box;
}

class FarmerActivity::Play : public Visit {
public:
    explicit Play(FarmerActivity& game) : Visit(game), game_(game) {
        const Ref<Image> farm = Create<Image>(game.atlas_.Get("farm"));
        AssetDimensions(0, 0, 552 * scaleY(), 290 * scaleY()).InitDisplayObjectDims(*farm);
        // field_ and tools_ are built before this body runs, so index 0 puts the farm picture
        // beneath whatever they have already added.
        screen().AddChild(farm, 0);
        AddBackground(game.atlas_.Get("farm_bg"), Fit::COVER);

        AddButton(game.backButton_, [this] { End(); });
        AddButton(game.stickersButton_, [this] { OpenAlbum(GiftAlbum::STICKERS); });
        AddButton(game.awardsButton_, [this] { OpenAlbum(GiftAlbum::AWARDS); });
        Offer(Tool::TRACTOR);
    }

private:
    using Tool = FarmToolButtons::Tool;

    void AddButton(const XmlElement& xml, Callback onClick) {
        if (!xml)
            return;
        const Ref<Image> button = screen().AddImage(game_.atlas_.Get(xml.Text("name")), {});
        button->SetName(xml.name());
        game_.BoxOf(xml).InitDisplayObjectDims(*button);
        OnTap(button, [this, onClick = std::move(onClick)] {
            game_.gameInfo().soundMngr().PlayClickSound();
            onClick();
        });
    }

    void OpenAlbum(GiftAlbum album) {
        if (game_.game_.isSwitchPending())
            return;   // the first tap has chosen
        game_.gameInfo().ReportEventWithParam("button",
                                              album == GiftAlbum::STICKERS ? "stickers_gallery" : "awards_gallery");
        OpenGiftAlbum(game_.game_, album, false);
    }

    void Offer(Tool tool) { tools_.Enable(tool, game_.handHintCounter_.isHintNeeded()); }

    // Each emplace destroys the same stage of the previous round and starts a new one. The stage
    // callbacks do not emplace anything themselves, so no stage is replaced while its own code is
    // still running.
    void ToolButtonClicked(Tool tool) {
        const Point button = tools_.CenterOf(tool);
        switch (tool) {
            case Tool::TRACTOR:
                ploughing_.emplace(field_, game_.tractorSound_, [this] { Offer(Tool::SEEDS); });
                break;
            case Tool::SEEDS:
                sowing_.emplace(field_, button, game_.seedsDropSound_, [this] { Offer(Tool::WATER); });
                break;
            case Tool::WATER:
                watering_.emplace(field_, button, game_.waterDropSound_, game_.waterArrowCounter_,
                                  [this] { Offer(Tool::REAP); });
                break;
            case Tool::REAP:
                reaping_.emplace(field_, game_.vehicleSound_, [this] { HarvestIsIn(); });
                break;
        }
    }

    // Both branches end in ReapCollectionDone, either after the popup or, where the app has none,
    // after the sound feedback. The banner is hidden just for the popup.
    void HarvestIsIn() {
        constexpr int POPUP_ANIMATION = 3;
        const Callback done = Bind([this] { ReapCollectionDone(); });
        if (game_.feedback_) {
            ShowBanner(false);
            game_.feedback_->StartAnimation(POPUP_ANIMATION, done, !game_.game_.isGiftExpected());
        } else {
            sounds().PlayFeedback(done);
        }
    }

    void ReapCollectionDone() {
        // hasEnded is tested first, so an ended visit does not go on to ask for a gift.
        if (hasEnded() || LeaveForGift(*this, game_.game_, game_.endlessActivity_))
            return;
        ShowBanner(true);
        if (!game_.endlessActivity_)
            return End();
        // Raised before Offer, which reads the counter to decide on the hint. A game that is not
        // endless returns above and leaves the count as it was.
        game_.handHintCounter_.Raise();
        Offer(Tool::TRACTOR);
    }

    void ShowBanner(bool isShown) {
        if (game_.adbannerControlCallback)
            game_.adbannerControlCallback(isShown);
    }

    // The popup is not owned by the visit, so it has to be stopped here rather than vanish with
    // it.
    void Stop() override {
        if (game_.feedback_)
            game_.feedback_->StopAnimation();
    }

    FarmerActivity& game_;
    FarmField field_{*this, game_.atlas_};
    FarmToolButtons tools_{*this, game_.atlas_, game_.toolBoxes_, [this](Tool tool) { ToolButtonClicked(tool); }};
    // The stages are empty until their tool is first tapped. They are declared after field_, which
    // they work on, so they are destroyed before it.
    std::optional<FarmPloughing> ploughing_;
    std::optional<FarmSowing> sowing_;
    std::optional<FarmWatering> watering_;
    std::optional<FarmReaping> reaping_;
};

std::unique_ptr<Visit> FarmerActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
