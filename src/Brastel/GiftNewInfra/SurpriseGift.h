#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

namespace Brastel {

/// Twelve surprise gifts on a board: those that were won in colour, the others as dark shapes.
///
/// The atlas holds "gifts_board" and "gft_1" … "gft_12". For winning one it needs an egg too: the frames "kg_1…", its
/// halves "egg_half_1" (below) and "egg_half_2", and "shine_star". Which are won is kept in the store "SurpriseGifts".
class SurpriseGift {
public:
    static constexpr int GIFTS = 12;

    /// `giftIcon` is where a gift flies to when it is won.
    SurpriseGift(TextureAtlas& atlas, Ref<DisplayObject> giftIcon);
    ~SurpriseGift();

    void ShowPanel();   // a tap beside the board closes it
    void CreateSurprisePanel();

    /// An egg opens above everything, and any of the twelve flies out of it. It is the child's as soon as the egg is
    /// open. Without a clock it runs on the app's.
    void GiveGift(Callback onComplete = nullptr, Animator* clock = nullptr);

private:
    void OpenEgg(DisplayObject& egg);
    void FlyToIcon(DisplayObject& gift);
    void RemoveOverlay();

    Ref<TextureAtlas> atlas_;
    Ref<DisplayObject> giftIcon_;
    Ref<Container> panel_ = Create<Container>();
    Ref<Container> overlay_ = Create<Container>();   // of the egg
    Weak<Container> iconHome_;                       // while the icon is in the overlay
    Ref<Animator> animator_ = Create<Animator>();
    Callback onComplete_;
    ButtonClickTracker close_{[this] { panel_->RemoveFromParent(); }};
};

}   // namespace Brastel
