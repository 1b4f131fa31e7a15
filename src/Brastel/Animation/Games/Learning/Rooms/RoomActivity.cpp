#include "Brastel/Animation/Games/Learning/Rooms/RoomActivity.h"

#include "Brastel/Animation/Kit/BlowBubbles.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

#include <algorithm>
#include <optional>

namespace Brastel {
namespace {

constexpr double COUNTER_MARGIN = 25;   // design units
constexpr double SPARKLE_SECONDS = 1;
const std::vector<double> ODDS_OF_COINS{0.8, 0.21};   // of one and of two; more than 1 together, so each thing pays
constexpr std::uint32_t BUBBLE_COUNT = 10;
const std::vector<std::uint32_t> BUBBLES_WITH_COINS{0, 8, 2, 0};   // with none, one, two and three

constexpr const char* VIDEO_PLACEMENT = "rooms_double_coins";
constexpr const char* POPUP = R"(
<popup_feedback name="rooms_double_coins" mode="relative" x="14" y="296" width="740" height="688" digits_prefix="s_"
                entrance_effect="pump">
    <object name="rooms_double_coins" x="0" y="0" width="740" height="688"/>
    <object name="exit" type="exit_button" x="577" y="66" width="111" height="113"/>
    <object name="getcoins" type="rewarded_video_button" x="155.5" y="610" width="429" height="158"
            rewarded_numeric_field="coins_price" pump="true"/>
    <object name="coins_price" type="numeric" x="400" y="634" width="120" height="102" values="10,15,20" pump="true"
            digits_prefix="m_"/>
    <object name="points" type="numeric" x="375" y="246" width="110" height="50" color="0x7d4238"/>
    <object name="done" type="exit_button" x="220.5" y="610" width="309" height="124" image="backgrounds/done.png"/>
</popup_feedback>)";

bool IsTarget(const std::string& position, const XmlElement& room) {
    return position.find(room.Text("item_prefix")) != std::string::npos;
}

PuzzleLayout TargetsOf(const XmlElement& room) {
    const AssetsPositionerInfo positioner(room.RequiredChild("positioner"));
    PuzzleLayout layout;
    for (const std::string& name : positioner.OrderedPositionNames()) {
        const AssetDimensions& box = positioner.GetPosition(name)->dim();
        if (IsTarget(name, room))
            layout.targets.push_back({box.x, box.y, box.width, box.height});
    }
    return layout;
}

}   // namespace

class RoomActivity::Tidying : public Play {
public:
    explicit Tidying(RoomActivity& room) : Play(room), room_(room) {
        const double margin = COUNTER_MARGIN * scale();
        coinsCounter_->SetScale(scale());
        coinsCounter_->SetPosition({stageWidth() - coinsCounter_->width() - margin, margin});
        screen().AddChild(coinsCounter_);
    }

private:
    void CorrectDropHandler(DisplayObject& item) override {
        const Point middle = item.StageBounds().center();
        Burst(room_.itemMatchParticle_, middle, SPARKLE_SECONDS);
        coinsCounter_->flyCoinsPercent(ODDS_OF_COINS, middle);
    }

    /// By the game's clock: a finger may let go of the last thing under a dialog, which the bubbles must not cover.
    void ActivityIsDone() override {
        sounds().Play(room_.ACTIVITY_COMPLETE_SOUND_INDEX);
        After(0, [this] { BlowTheBubbles(); });
    }

    void BlowTheBubbles() {
        TextureAtlas* const pictures = GameUtils::instance()->CoinsAtlas();
        if (!pictures)
            return ShowFeedback();
        bubbles_.emplace(animator(), *pictures, BUBBLE_COUNT, coinsCounter_, Bind([this] { ShowFeedback(); }));
        bubbles_->Start(BUBBLES_WITH_COINS);
    }

    void ShowFeedback() {
        const Callback finish = Bind([this] { Play::ActivityIsDone(); });
        GameUtils& utils = *GameUtils::instance();
        if (utils.HasWatchVideoFeedbackPopup() && room_.gameInfo().isVideosEnabled()) {
            utils.ShowWatchVideoFeedbackPopup(VIDEO_PLACEMENT, finish);
            return;
        }
        popup_.emplace(XmlElement::Parse(POPUP), coinsCounter_, [finish](DisplayObject&) { finish(); });
        popup_->SetAtlas(room_.feedbackAtlas_.Atlas());
        popup_->updateNumericField("points", EarnedCoins());
        sounds().PlayFeedback();
        popup_->ShowDialog();
    }

    /// More may have been spent meanwhile, behind the counter.
    std::uint32_t EarnedCoins() const {
        return std::max(coinsCounter_->Value(), startupCollectedCoins_) - startupCollectedCoins_;
    }

    void BackButtonClicked() override { AskToLeave(); }
    void BackKeyPressed() override { AskToLeave(); }
    void Leave() override { Play::BackButtonClicked(); }

    RoomActivity& room_;
    Ref<CoinsCounter> coinsCounter_ = CoinsCounter::ForGame();
    std::uint32_t startupCollectedCoins_ = coinsCounter_->Value();
    std::optional<BlowBubbles> bubbles_;
    std::optional<FeedbackDialog> popup_;
};

RoomActivity::RoomActivity(const XmlElement& xml)
    : ObjectsOrginizationActivity(xml, TargetsOf(xml)),
      xml_(xml),
      itemMatchParticle_(assets().AddParticles(RequiredText(xml, "folder") + "/particles/item_match")),
      feedbackAtlas_(assets().AddAtlas(xml.Text("folder") + "/feedback")) {}

std::unique_ptr<Visit> RoomActivity::NewVisit() {
    return std::make_unique<Tidying>(*this);
}

void RoomActivity::AddMMoreInitialBackgroundDisplayObjects(Container& container, GameAtlas& atlas) {
    AssetsPositionerInfo positioner(xml_.Child("positioner"));   // not kept, for it would keep the pictures
    const int aboveBackButton = container.childCount();
    for (const std::string& name : positioner.OrderedPositionNames()) {
        if (IsTarget(name, xml_))
            continue;
        const auto piece = Create<Image>(atlas.Get(name));
        piece->SetName(name);
        piece->SetTouchable(false);
        positioner.AssignObjectToSprite(name, piece, container);
        container.SetIndexOf(*piece, aboveBackButton);
    }
}

}   // namespace Brastel
