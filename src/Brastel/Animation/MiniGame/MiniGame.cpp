#include "Brastel/Animation/MiniGame/MiniGame.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Stage.h"

#include <limits>

namespace Brastel {
namespace {

constexpr int BEFORE_ALL_OTHERS = std::numeric_limits<int>::max();   // among those who hear of a step

}   // namespace

MiniGame::MiniGame(std::string name, std::uint32_t attributes) : AnimationInterface(std::move(name), attributes) {}

MiniGame::~MiniGame() {
    visit_.reset();   // first, so that a popup that closes with it finds no half of it
}

std::uint32_t MiniGame::BannerIfAvailable(const XmlElement& xml) {
    return GlobalGameInfo::IsAdBannerAvailable(xml) ? ANIMATION_HAS_AD_BANNER : 0;
}

std::uint32_t MiniGame::FeedbackIfAsked(const XmlElement& xml) {
    return xml.Flag("play_feedback_sound") ? ANIMATION_PLAY_FEEDBACK_ON_START : 0;
}

// ---- entering ----

void MiniGame::Load(Callback onLoadComplete) {
    AnimationInterface::Load(nullptr);
    assets_.Load(std::move(onLoadComplete));
}

/// Below a game without a background its host lives on, and what comes to the stage meanwhile may be the host's.
void MiniGame::BeginVisit() {
    if (visit_)
        return;
    if (HasOwnBackground())
        strays_.StoreObjects(gameInfo().stage());
    visit_ = NewVisit();
}

Ref<Container> MiniGame::InitialDisplayObjects() {
    BeginVisit();
    return CurrentDisplayObjects();
}

Ref<Container> MiniGame::CurrentDisplayObjects() {
    return visit_ ? Ref(visit_->screen()) : nullptr;
}

void MiniGame::StartAnimation(Callback onComplete) {
    if (isAnimationActive())
        StopAnimation();
    BeginVisit();
    AnimationInterface::StartAnimation(std::move(onComplete));
    visit_->Open();
}

// ---- while it runs ----

void MiniGame::PauseChanged() {
    if (visit_)
        visit_->SetPaused(animatorPaused());
}

void MiniGame::Suspend() {
    if (visit_)
        visit_->sounds().Interrupt();
    AnimationInterface::Suspend();
}

void MiniGame::Resume() {
    if (visit_)
        visit_->sounds().GoOn();
    AnimationInterface::Resume();
}

void MiniGame::HWBackHandler() {
    if (visit_)
        visit_->Run([this] { visit_->BackKeyPressed(); });
}

// ---- leaving ----

/// Something is broken, and has been reported. The game stands still, and is over in the next step in
/// which it runs: it may still be sliding in.
void MiniGame::GiveUp() {
    if (!visit_)
        return;
    visit_->animator().Purge();
    visit_->popupAnimator().DelayCall([this] { onAnimComplete(); }, 0);
}

void MiniGame::Ending() {
    if (visit_)
        visit_->Finish();
}

void MiniGame::StopAnimation() {
    if (visit_) {
        pastVisits_.push_back(std::move(visit_));
        nextStep_.Listen(gameInfo().stage(), BEFORE_ALL_OTHERS);
        pastVisits_.back()->Close();
    }
    AnimationInterface::StopAnimation();
    strays_.ClearObject();
}

void MiniGame::Unload() {
    assets_.Unload();
}

}   // namespace Brastel
