#pragma once

#include "Brastel/Animation/AnimationInterface.h"
#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Animation/MiniGame/ObjectStore.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <memory>
#include <vector>

namespace Brastel {

/// What every game is made of. It comes in two halves, and has nothing to tidy up in either.
///
/// The game itself is built once, at start-up: it reads its element and names what it needs.
///
///     class LadybirdsActivity : public MiniGame {
///     public:
///         explicit LadybirdsActivity(const XmlElement& xml)
///             : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND),
///               atlas_(assets().AddAtlas(xml.Text("path"))),
///               buzz_(assets().AddSound(xml.RequiredChild("buzz_sound"))) {}
///
///     private:
///         class Play;
///         std::unique_ptr<Visit> NewVisit() override;   // return std::make_unique<Play>(*this);
///         GameAtlas& atlas_;
///         SoundId buzz_;
///     };
///
/// All that changes while a child plays lives in a Visit, which is made anew each time and destroyed afterwards.
///
///     class LadybirdsActivity::Play : public Visit {
///     public:
///         explicit Play(LadybirdsActivity& game) : Visit(game), game_(game) {   // the first screen
///             AddBackground(game.atlas_.Get("leaf"));
///             AddBackButton(game.atlas_.Get("back"));
///         }
///
///     private:
///         void Start() override {
///             const Point leaf{180 * scaleX(), 420 * scaleY()};
///             const Ref<Image> ladybird = screen().AddImage(game_.atlas_.Get("ladybird"), leaf);
///             OnTap(ladybird, [this](DisplayObject& tapped) { FlyAway(tapped); });
///         }
///         void FlyAway(DisplayObject& ladybird) {
///             sounds().Play(game_.buzz_);
///             animator().Animate(ladybird, 0.8).Y(-ladybird.height()).OnComplete([this] { End(); });
///         }
///         LadybirdsActivity& game_;
///     };
class MiniGame : public AnimationInterface {
public:
    explicit MiniGame(std::string name, std::uint32_t attributes = 0);
    ~MiniGame() override;

    void Load(Callback onLoadComplete) override;
    bool isPlayable() const override { return assets_.isComplete(); }
    Ref<Container> InitialDisplayObjects() final;
    Ref<Container> CurrentDisplayObjects() final;
    void StartAnimation(Callback onComplete) final;
    void StopAnimation() final;
    void Unload() override;
    void Suspend() final;
    void Resume() final;

    Visit* visit() const { return visit_.get(); }   // null while nobody plays

protected:
    GameAssets& assets() { return assets_; }
    /// Called when all assets are there. When it throws, the child is led back.
    virtual std::unique_ptr<Visit> NewVisit() = 0;
    /// ANIMATION_HAS_AD_BANNER when the element has an <ad_banner> and there are ads; otherwise 0.
    static std::uint32_t BannerIfAvailable(const XmlElement& xml);
    /// ANIMATION_PLAY_FEEDBACK_ON_START when its `play_feedback_sound` is "true"; otherwise 0.
    static std::uint32_t FeedbackIfAsked(const XmlElement& xml);

private:
    friend class Visit;
    void BeginVisit();
    void GiveUp();
    void EndInAMoment() { AnimationInterface::HWBackHandler(); }
    void HWBackHandler() final;
    void PauseChanged() final;
    void Ending() final;

    GameAssets assets_{[this] { GiveUp(); }};
    ObjectStore strays_;   // what a visit has put on the stage beside its screen
    std::unique_ptr<Visit> visit_;
    std::vector<std::unique_ptr<Visit>> pastVisits_;   // until the next step: one of their callbacks may still run
    Listener<FrameEvent> nextStep_{[this](FrameEvent&) {
        nextStep_.StopListening();
        std::exchange(pastVisits_, {});
    }};
};

}   // namespace Brastel
