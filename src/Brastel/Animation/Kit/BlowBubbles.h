#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextureAtlas.h"

#include <cstdint>
#include <list>
#include <vector>

namespace Brastel {

/// The treat after a task: bubbles rise across the screen, and each one that the child pops pays the coins it carries.
///
///     bubbles_ = std::make_unique<BlowBubbles>(animator(), *atlas_.Atlas(), 10, coins_, [this] { ShowResult(); });
///     bubbles_->Start({0, 6, 3, 1});     // none is empty; six in ten carry one coin, three carry two, one three
///
/// The atlas holds the frames "bub_anm_", the badges "plus_1", "plus_2" … and "coin". Bubbles stand still while the
/// animator is paused, and leave the screen with this object. Coins are the child's with the tap, and fly on.
class BlowBubbles {
public:
    /// Without a counter the coins go to whichever is on the stage. `bgAlpha` dims what lies behind the bubbles.
    BlowBubbles(Animator& animator, TextureAtlas& atlas, std::uint32_t numBubbles,
                const Ref<CoinsCounter>& coinsControl, Callback onComplete, double bgAlpha = 0);
    ~BlowBubbles();

    /// Once. `content[k]` is the weight of a bubble with k coins. `onComplete` comes when the last bubble has popped or
    /// flown away, at once when there are none; the ad banner is then still hidden.
    void Start(const std::vector<std::uint32_t>& content);

    std::uint32_t CollectedCoins() const { return collectedCoins_; }   // of the bubbles popped so far
    std::uint32_t SuccessBlow() const { return successBlow_; }         // those of them that have landed

private:
    struct RisingBubble {
        Ref<Container> picture;
        Ref<Clip> skin;
        Ref<Image> badge;   // null: it is empty
        std::uint32_t coins = 0;
        std::unique_ptr<ButtonClickTracker> tap;
    };

    void ReleaseBubble();
    RisingBubble MakeBubble(std::uint32_t coins) const;
    double RisingSeconds() const;
    void Pop(RisingBubble& bubble);
    void Pay(std::uint32_t coins, Point from);
    void Destroy(RisingBubble& bubble);
    void Finish();

    Weak<Animator> owner_;
    Ref<Animator> motions_ = Create<Animator>();
    Ref<TextureAtlas> atlas_;    // until it is over
    std::uint32_t numBubbles_;   // still to be released
    Weak<CoinsCounter> coinsControl_;
    Callback onComplete_;
    Ref<Quad> bgQuad_;
    std::vector<std::uint32_t> pool_;   // each bubble draws its coins from here
    std::list<RisingBubble> bubbles_;
    std::uint32_t collectedCoins_ = 0;
    std::uint32_t successBlow_ = 0;
    CallbackScope callbacks_;
};

}   // namespace Brastel
