/*
 * Sends bubbles up the stage one after another and pays coins for those that are tapped. Start
 * fills the draw pool and releases the first bubble; each release schedules the next until
 * numBubbles_ is zero. A bubble ends in Destroy, either above the top edge or on the last frame of
 * its popping clip, and the Destroy that finds no bubble on screen and none to come calls Finish.
 * Tweens, delayed calls and popping clips all run in motions_, which is itself added to the
 * owner's animator.
 */
#include "Brastel/Animation/Kit/BlowBubbles.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr const char* BUBBLE_FRAMES = "bub_anm_";
constexpr double BUBBLE_FRAMES_PER_SECOND = 16;
constexpr double SECONDS_BETWEEN_BUBBLE_COINS = 0.2;
constexpr Color DIMMING_COLOR = 0x000000;

}   // namespace

BlowBubbles::BlowBubbles(Animator& animator, TextureAtlas& atlas, std::uint32_t numBubbles,
                         const Ref<CoinsCounter>& coinsControl, Callback onComplete, double bgAlpha)
    : owner_(animator),
      atlas_(atlas),
      numBubbles_(numBubbles),
      coinsControl_(coinsControl),
      onComplete_(std::move(onComplete)) {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    bgQuad_ = Create<Quad>(stage.width(), stage.height(), DIMMING_COLOR);
    bgQuad_->SetAlpha(bgAlpha);
}

BlowBubbles::~BlowBubbles() {
    // The handlers in motions_ capture this object and references into bubbles_, so they go before
    // either does.
    motions_->Purge();
    for (const RisingBubble& bubble : bubbles_)
        bubble.picture->RemoveFromParent();
    bgQuad_->RemoveFromParent();
}

// ---- rising ----

void BlowBubbles::Start(const std::vector<std::uint32_t>& content) {
    GlobalGameInfo& context = GameInfo::gloablGameInfo();
    // A second call does nothing: bubbles_ is filled while bubbles rise, the parent of bgQuad_
    // covers the pause between two bubbles, and atlas_ is null once Finish has run.
    if (!atlas_ || !bubbles_.empty() || bgQuad_->parent())
        return;
    // Without frames the count drops to zero, so the check below still finishes and onComplete_ is
    // called.
    if (atlas_->Names(BUBBLE_FRAMES).empty()) {
        FirebaseWrapper::LogError("BlowBubbles", "No pictures of a bubble", BUBBLE_FRAMES);
        numBubbles_ = 0;
    }
    if (numBubbles_ == 0 || !owner_)
        return Finish();
    context.soundMngr().PlayFeedbackSound();
    context.stage().AddChild(bgQuad_);
    // Each coin value is entered as often as its weight: {0, 6, 3, 1} gives ten entries, six 1s,
    // three 2s and one 3. Drawing takes nothing out, so the odds stay the same for every bubble.
    for (std::uint32_t coins = 0; coins < content.size(); ++coins)
        pool_.insert(pool_.end(), content[coins], coins);
    context.HideAdBanner();
    owner_->Add(motions_);
    ReleaseBubble();
}

void BlowBubbles::ReleaseBubble() {
    Stage& stage = GameInfo::gloablGameInfo().stage();
    // The handlers below keep this reference, which holds because a std::list leaves its elements
    // in place when others come and go. An empty pool gives a bubble without coins.
    RisingBubble& bubble = bubbles_.emplace_back(MakeBubble(pool_.empty() ? 0 : RandomElement(pool_)));
    Container& picture = *bubble.picture;
    picture.SetPosition({double(RandomInteger(0, std::int32_t(stage.width() - picture.width()))), stage.height()});
    stage.AddChild(bubble.picture);
    // The target of minus its own height takes the bubble wholly past the top edge; it is then
    // destroyed without paying.
    motions_->Animate(picture, RisingSeconds()).Y(-picture.height()).OnComplete([this, &bubble] { Destroy(bubble); });
    bubble.tap = std::make_unique<ButtonClickTracker>([this, &bubble] { Pop(bubble); });
    bubble.tap->StartTracking(bubble.picture);
    // Dividing by 2.0 keeps the half seconds: a draw of 3 waits 1.5 s.
    if (--numBubbles_ > 0)
        motions_->DelayCall([this] { ReleaseBubble(); }, RandomInteger(1, 4) / 2.0);
}

BlowBubbles::RisingBubble BlowBubbles::MakeBubble(std::uint32_t coins) const {
    RisingBubble bubble{.picture = Create<Container>(),
                        .skin = Create<Clip>(atlas_->FindAll(BUBBLE_FRAMES), BUBBLE_FRAMES_PER_SECOND),
                        .coins = coins};
    bubble.skin->SetName("bubble");
    bubble.skin->SetScale(GameInfo::gloablGameInfo().scale());
    // The clip stands still until Pop plays it, and must not loop, since its last frame ends the
    // bubble.
    bubble.skin->SetLooping(false);
    bubble.skin->Stop();
    bubble.picture->AddChild(bubble.skin);
    if (coins == 0)
        return bubble;
    bubble.badge = bubble.picture->AddImage(atlas_->Find("plus_" + std::to_string(coins)), {0, 0});
    bubble.badge->SetName("coin");
    bubble.badge->tag = coins;
    // Half as wide as the skin, in proportion and centred: on a skin 100 wide the badge is 50 wide
    // and stands at x = 25.
    bubble.badge->SetWidth(bubble.skin->width() / 2);
    bubble.badge->SetScaleY(bubble.badge->scaleX());
    bubble.badge->SetPosition(
        {(bubble.skin->width() - bubble.badge->width()) / 2, (bubble.skin->height() - bubble.badge->height()) / 2});
    return bubble;
}

/// The way is shorter on a screen that lies on its side.
double BlowBubbles::RisingSeconds() const {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    return stage.width() > stage.height() ? Utils::RandomRange(1.7, 4.2) : RandomInteger(3, 6);
}

// ---- popping ----

void BlowBubbles::Pop(RisingBubble& bubble) {
    // The bubble stays on the stage while it bursts; without this a second tap could pay for it
    // again.
    bubble.tap->StopTracking();
    bubble.picture->SetTouchable(false);   // the next tap is for the bubble behind it
    // Otherwise the rising tween could complete as well and call Destroy for a bubble that the
    // clip's end has already erased.
    motions_->RemoveTweensOf(*bubble.picture);
    if (const GameUtils* const utils = GameUtils::instance())
        utils->PlayBubbleSound();
    bubble.skin->SetOnLastFrame([this, &bubble] { Destroy(bubble); });
    bubble.skin->Play();
    motions_->Add(bubble.skin);
    if (!bubble.badge)
        return;
    bubble.badge->RemoveFromParent();
    Pay(bubble.coins, bubble.picture->StageBounds().center());
}

// The coins count as collected at once, but reach successBlow_ only as they land. Both handlers
// share one count of coins in flight: if two of three land, the closing handler adds the remaining
// one, and if all land it adds zero.
void BlowBubbles::Pay(std::uint32_t coins, Point from) {
    collectedCoins_ += coins;
    const auto flying = std::make_shared<std::uint32_t>(coins);
    const auto countOne = [this, flying] { --*flying, ++successBlow_; };
    const auto countThoseThatCouldNotFly = [this, flying] { successBlow_ += *flying; };
    Grant({.coins = coins}, coinsControl_.get(),
          {.from = from,
           .secondsBetween = SECONDS_BETWEEN_BUBBLE_COINS,
           .picture = atlas_->Find("coin"),
           .onEachLanding = callbacks_.Bind(countOne)},
          callbacks_.Bind(countThoseThatCouldNotFly));
}

// ---- ending ----

void BlowBubbles::Destroy(RisingBubble& bubble) {
    // The bubble's skin and picture are taken away first, because remove_if erases the element and
    // leaves the reference dangling. Elements are matched by address.
    motions_->Remove(bubble.skin);
    bubble.picture->RemoveFromParent();
    bubbles_.remove_if([&](const RisingBubble& other) { return &other == &bubble; });
    // An empty list alone is not the end, as the next bubble may still be waiting for its delay.
    if (bubbles_.empty() && numBubbles_ == 0)
        Finish();
}

void BlowBubbles::Finish() {
    bgQuad_->RemoveFromParent();
    // This also marks the treat as over for Start. The handler is called last and so finds the
    // dimming gone.
    atlas_ = nullptr;
    CallOnce(onComplete_);
}

}   // namespace Brastel
