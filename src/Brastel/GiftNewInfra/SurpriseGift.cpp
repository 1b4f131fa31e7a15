/*
 * Keeps a board of surprise gifts and plays the egg that hands out one of them. The constructor
 * builds the board and ShowPanel puts it on the stage. GiveGift starts a chain on animator_: the
 * egg plays, OpenEgg draws and stores a gift, FlyToIcon sends it to the icon, and at the end the
 * overlay is removed, the board rebuilt and the callback called. The key-value store links the two
 * halves: OpenEgg writes the wins that the board reads.
 */
#include "Brastel/GiftNewInfra/SurpriseGift.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Quad.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr int ROWS = 4;
constexpr double TITLE_SHARE = 0.15;   // of the board's height
constexpr double DIMMING = 0.5;
constexpr const char* GIFTS_STORE = "SurpriseGifts";

constexpr double EGG_FRAMES_PER_SECOND = 2;
constexpr double GIFT_IN_EGG = 0.8;   // of the egg's size
constexpr double STAR_TURN_SECONDS = 5;
constexpr double OPENING_SECONDS = 1;
constexpr double APPEARING_SECONDS = 2;
constexpr double GIFT_FLIGHT_SECONDS = 2;
constexpr double LINGERING_SECONDS = 3;

std::string WinKey(int gift) {
    return "gift_" + std::to_string(gift) + "_win";
}

Ref<Quad> DimLayer(const Stage& stage) {
    const Ref<Quad> layer = Create<Quad>(stage.width(), stage.height(), BLACK);
    layer->SetAlpha(DIMMING);
    return layer;
}

}   // namespace

SurpriseGift::SurpriseGift(TextureAtlas& atlas, Ref<DisplayObject> giftIcon)
    : atlas_(atlas), giftIcon_(std::move(giftIcon)) {
    CreateSurprisePanel();
}

SurpriseGift::~SurpriseGift() {
    panel_->RemoveFromParent();
    RemoveOverlay();
}

// ---- the board ----

void SurpriseGift::CreateSurprisePanel() {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const Stage& stage = context.stage();
    // Rebuilding also takes the panel off the stage, so it has to be shown again with ShowPanel.
    panel_->RemoveFromParent();
    panel_->RemoveChildren();

    const Ref<Quad> dimming = DimLayer(stage);
    panel_->AddChild(dimming);
    close_.StartTracking(dimming).AnswerBack();

    const Ref<Container> board = Create<Container>();
    const Ref<Image> background = board->AddImage(atlas_->Find("gifts_board"), {0, 0});
    background->SetScale(context.scale());
    const double width = background->width();
    const double height = background->height();
    // The grid leaves the title free: on a board 1000 high the cells start at 150 and share 850.
    const auto cells =
        AssetsPositionerInfo::CreatePostioner(0, TITLE_SHARE * height, width, (1 - TITLE_SHARE) * height, 1, 1)
            ->GenerateGridPositioner(ROWS, GIFTS, 1, 1);
    const Ref<KeyValueStore> store = KeyValueStore::Open(GIFTS_STORE);
    for (int gift = 1; gift <= GIFTS; ++gift) {
        const std::string key = WinKey(gift);
        // A gift without a stored flag is entered as not won, so the read below finds a value.
        if (CheckStored(*store, key, IsFlag).isNone())
            store->Set(key, false);
        const Ref<Image> picture = Create<Image>(atlas_->Find("gft_" + std::to_string(gift)));
        // Gifts not yet won are blackened.
        if (!store->Get(key).AsFlag())
            picture->SetColor(BLACK);
        // Cells count from 0 and gifts from 1, so gift 1 goes into "obj_0".
        cells->AssignObjectToSprite("obj_" + std::to_string(gift - 1), picture, *board);
    }
    board->SetName("gifts_board");
    board->SetPosition({(stage.width() - width) / 2, (stage.height() - height) / 2});
    panel_->AddChild(board);
}

void SurpriseGift::ShowPanel() {
    GameInfo::gloablGameInfo().stage().AddChild(panel_);
}

// ---- the egg ----

void SurpriseGift::GiveGift(Callback onComplete, Animator* clock) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    Stage& stage = context.stage();
    const std::vector<Ref<Texture>> frames = atlas_->FindAll("kg_1");
    // Tested before anything changes, so a presentation that is still running survives the
    // exception.
    if (frames.empty())
        throw std::out_of_range("No egg among the surprise gifts");
    // Ends an unfinished presentation and returns the icon to its parent, so that iconHome_ below
    // records the real home and not the overlay. The earlier callback is then replaced without
    // being called.
    RemoveOverlay();
    onComplete_ = std::move(onComplete);
    (clock ? *clock : CentralAnimator()).Add(animator_);

    overlay_->AddChild(DimLayer(stage));
    // The icon is only borrowed, and the weak reference allows its home to disappear in the
    // meantime.
    iconHome_ = giftIcon_->parent() ? Weak<Container>(*giftIcon_->parent()) : nullptr;
    giftIcon_->SetVisible(true);
    overlay_->AddChild(giftIcon_);

    const Ref<Image> star = Create<Image>(atlas_->Find("shine_star"));
    const Ref<Clip> egg = Create<Clip>(frames, EGG_FRAMES_PER_SECOND);
    for (const Ref<Image>& image : {star, Ref<Image>(egg)}) {
        image->SetScale(context.scale());
        image->SetTouchable(false);
        Utils::CenterAt(*image, {stage.width() / 2, stage.height() / 2});
        overlay_->AddChild(image);
    }
    star->AlignPivot(0.5, 0.5);
    animator_->Animate(*star, STAR_TURN_SECONDS).Rotation(2 * PI).Repeat(Tween::ENDLESS).Reverse();
    egg->SetName("egg");
    egg->SetLooping(false);
    animator_->Add(egg);
    // The egg opens when its last frame appears: 5 frames at 2 a second give (5 - 1) / 2 = 2
    // seconds.
    animator_->DelayCall([this, egg] { OpenEgg(*egg); }, (egg->frameCount() - 1) / EGG_FRAMES_PER_SECOND);
    stage.AddChild(overlay_);
}

void SurpriseGift::OpenEgg(DisplayObject& egg) {
    // Measured while the egg still hangs in the overlay; gift and shells are placed by this box.
    const Rectangle box = egg.Bounds(overlay_.get());
    egg.RemoveFromParent();
    // A gift already won can be drawn again; its flag then simply stays true.
    const int number = RandomInteger(1, GIFTS);
    const Ref<KeyValueStore> store = KeyValueStore::Open(GIFTS_STORE);
    store->Set(WinKey(number), true);
    // Saved before the animation, so leaving early does not lose the gift.
    store->FlushOrReport();

    const Ref<Image> gift = overlay_->AddImage(atlas_->Find("gft_" + std::to_string(number)), {});
    gift->SetName("gift");
    // The longer side decides: a gift of 200 by 100 in a box 300 wide gets 0.8 * 300 / 200 = 1.2
    // and becomes 240 wide. The test avoids dividing by zero.
    if (gift->height() > 0)
        gift->SetScale(GIFT_IN_EGG *
                       (gift->width() > gift->height() ? box.width / gift->width() : box.height / gift->height()));
    Utils::CenterAt(*gift, box.center());
    gift->SetAlpha(0);

    const auto addHalf = [&](const char* name) {
        const Ref<Image> half = Utils::CreateImage(atlas_->Find(name), box.x, box.y, box.width, box.height);
        overlay_->AddChild(half);
        return half;
    };
    // Added after the gift, so both halves cover it until the lid turns; the lid lies behind the
    // other half.
    const Ref<Image> lid = addHalf("egg_half_2");
    addHalf("egg_half_1");
    // The lid swings by 45 degrees about its top right corner.
    lid->AlignPivot(1, 0);
    animator_->Animate(*lid, OPENING_SECONDS).Rotation(PI / 4);
    // The gift waits one second for the lid and takes two to appear, so its flight begins three
    // seconds after the opening.
    animator_->Animate(*gift, APPEARING_SECONDS).Delay(OPENING_SECONDS).Alpha(1).OnComplete([this, gift] {
        FlyToIcon(*gift);
    });
}

/// It shrinks to half the icon's width on its way.
void SurpriseGift::FlyToIcon(DisplayObject& gift) {
    const Rectangle icon = giftIcon_->Bounds(overlay_.get());
    // An icon 100 wide and a gift 240 wide give 50 / 240, about 0.21. The lower bound of 1 avoids
    // dividing by zero.
    const double shrinking = icon.width / 2 / std::max(gift.width(), 1.0);
    // The corner is set back by half the shrunken size, so the gift ends centred on the icon.
    const Point corner = icon.center() - Point{gift.width(), gift.height()} * (shrinking / 2);
    animator_->Animate(gift, GIFT_FLIGHT_SECONDS).MoveTo(corner.x, corner.y).ScaleTo(gift.scale() * shrinking).Alpha(0);
    animator_->DelayCall(
        [this] {
            // Runs five seconds after take-off. The board is rebuilt before the callback, so a
            // caller that shows it finds the new gift in colour.
            RemoveOverlay();
            CreateSurprisePanel();
            CallOnce(onComplete_);
        },
        GIFT_FLIGHT_SECONDS + LINGERING_SECONDS);
}

void SurpriseGift::RemoveOverlay() {
    // Stops the tweens and delayed calls first, since they work on what is removed below.
    animator_->Purge();
    // Emptying iconHome_ makes a repeated call harmless. If the home is gone, the icon just leaves
    // the overlay, and giftIcon_ still holds it.
    if (const Ref<Container> home = std::exchange(iconHome_, nullptr).Lock())
        home->AddChild(giftIcon_);
    overlay_->RemoveFromParent();
    overlay_->RemoveChildren();
}

}   // namespace Brastel
