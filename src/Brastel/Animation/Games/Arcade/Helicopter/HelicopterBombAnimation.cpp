/*
 * Plays a catching game driven by tweens. Each crossing of the helicopter starts the next when it
 * completes, and its updates and taps lead to DropGift. A dropped object has a tween whose updates
 * test it against the basket, and its number in falls_ ties the callbacks to it. Objects that are
 * caught, missed or tapped away are counted in FallingObjectCompleted, and the seventh ends the
 * game; a bomb in the basket ends it without the count. CarsActivityCompleted then shows fireworks
 * if they are earned and lets the visit end.
 */
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterBombAnimation.h"

#include "Brastel/Animation/Games/Arcade/Helicopter/GiftBasket.h"
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterRules.h"
#include "Brastel/Animation/Games/Arcade/SidewaysDrag.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Stage.h"

#include <cmath>

namespace Brastel {

HelicopterBombAnimation::HelicopterBombAnimation(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml.RequiredChild("spritesheet"), "path"))),
      basketFront_(ReadPicture(xml.RequiredChild("basket_1_image"))),
      basketBack_(ReadPicture(xml.RequiredChild("basket_2_image"))),
      helicopter_(ReadClip(xml.RequiredChild("helicopter_clip"))),
      bomb_(ReadClip(xml.RequiredChild("bomb_clip"))),
      boom_(ReadClip(xml.RequiredChild("boom_clip"))),
      gifts_(ReadPicture(xml.RequiredChild("gifts"), "name_prefix")),
      giftCount_(RequiredCount(xml.Child("gifts"), "num_images")),
      helicopterSound_(assets().AddSound(xml.RequiredChild("helicopter_sound"))),
      boomSound_(assets().AddSound(xml.RequiredChild("boom_sound"))),
      fallingObjectSound_(assets().AddSound(xml.RequiredChild("falling_object_sound"))),
      giftCaptureSound_(assets().AddSound(xml.RequiredChild("gift_capture_sound"))),
      fireworks_(assets(), xml, GameFireworks::Prefer::OWN) {
    if (const XmlElement inAtlas = xml.Child("activity_background"))
        backgroundName_ = RequiredText(inAtlas, "name");
    else
        background_ = &assets().AddPicture(RequiredText(xml.RequiredChild("background"), "image"));
}

auto HelicopterBombAnimation::ReadPicture(const XmlElement& xml, std::string_view nameAttribute) const -> Item {
    Item item{RequiredText(xml, nameAttribute), AssetDimensions()};
    item.dim.InitFromXml(xml, gameInfo().scaleX(), gameInfo().scaleY(), gameInfo().stage());
    return item;
}

auto HelicopterBombAnimation::ReadClip(const XmlElement& xml) const -> Item {
    Item item{RequiredText(xml, "name"), AssetDimensions()};
    // One scale serves both directions, so clips keep their proportions where pictures may be
    // stretched.
    item.dim.InitFromXml(xml, gameInfo().scale(), gameInfo().scale(), gameInfo().stage());
    return item;
}

class HelicopterBombAnimation::Play : public Visit {
public:
    explicit Play(HelicopterBombAnimation& game)
        : Visit(game),
          game_(game),
          basket_(Create<GiftBasket>(NewPicture(game.basketBack_), NewPicture(game.basketFront_))),
          helicopter_(NewClipOf(game.helicopter_)) {
        AddBackground(game.background_ ? game.background_->texture() : game.atlas_.Get(game.backgroundName_),
                      Fit::MIDDLE);
        // The basket ends 2% above the stage's lower edge: 240 high on a stage of 1000, it stands
        // at 980 - 240 = 740.
        basket_->SetPosition({(stageWidth() - basket_->width()) / 2, 0.98 * stageHeight() - basket_->height()});
        screen().AddChild(basket_);
        helicopter_->SetName("helicopter");
        helicopter_->SetPosition({stageWidth(), 0});
        screen().AddChild(helicopter_);
    }

private:
    static constexpr int NUM_OBJECTS_TO_DROP = 7;
    static constexpr int GIFTS_FOR_FIREWORKS = 3;
    static constexpr double HELICOPTER_DELAY = 5;   // seconds for a crossing
    static constexpr double OBJECTS_FALLING_TIME = 4;
    static constexpr double BASKET_FADE_DELAY = 1.5;
    static constexpr double GAME_END_DELAY = 1;

    // An entry stays after its object is gone, since the callbacks find it by index.
    struct Fall {
        Ref<Image> object;
        Ref<SoundChannel> sound;
    };

    Ref<Image> NewPicture(const Item& item, const std::string& number = "") const {
        const Ref<Image> picture = game_.atlas_.NewImage(item.name + number);
        item.dim.InitDisplayObjectDims(*picture);
        return picture;
    }

    Ref<Clip> NewClipOf(const Item& item) {
        const Ref<Clip> clip = NewClip(game_.atlas_.Frames(item.name));
        item.dim.InitDisplayObjectDims(*clip);
        return clip;
    }

    void Start() override {
        sounds().Loop(game_.helicopterSound_);
        basketDrag_.StartTracking(basket_, 0, stageWidth() - basket_->width());
        OnTap(helicopter_, [this] { HelicopterClicked(); });
        HelicoperTweenCompleted();
    }

    // ---- the helicopter; while it flies to the right it is mirrored, and its x is its right edge ----

    double leftEdge() const { return helicopter_->x() - (isFlyingRight_ ? helicopter_->width() : 0); }
    // The greatest left edge at which it is wholly on stage: 1000 - 200 = 800 for a helicopter 200
    // wide.
    double room() const { return std::floor(stageWidth() - helicopter_->width()); }
    bool canDrop() const {
        return !isBoomOccur_ && std::ssize(falls_) < NUM_OBJECTS_TO_DROP && leftEdge() >= 0 && leftEdge() <= room();
    }

    void HelicoperTweenCompleted() {
        const double width = helicopter_->width();
        nextXtoDrop_ = std::floor(RandomNumber() * (stageWidth() - width));
        isFlyingRight_ = !isFlyingRight_;
        // copysign sets the direction whatever the sign was before, and leaves the size alone.
        helicopter_->SetScaleX(std::copysign(helicopter_->scaleX(), isFlyingRight_ ? -1 : 1));
        // Both ends lie off stage even after the mirroring at the turn: with width 200 and stage
        // 1000 it stops at x 1200, spanning 1000 to 1200 mirrored and 1200 to 1400 once turned
        // back.
        animator()
            .Animate(*helicopter_, HELICOPTER_DELAY)
            .X(isFlyingRight_ ? stageWidth() + width : -width)
            .OnUpdate(Bind([this] { GiftsHandler(); }))
            .OnComplete([this] { HelicoperTweenCompleted(); });
    }

    void GiftsHandler() {
        // An update may step over the exact x, so passing it is enough; DropGift then replaces
        // nextXtoDrop_, which keeps one plan from dropping twice.
        if (nextXtoDrop_ && canDrop() && (isFlyingRight_ ? leftEdge() >= *nextXtoDrop_ : leftEdge() <= *nextXtoDrop_))
            DropGift();
    }

    void HelicopterClicked() {
        // A tap drops at once and counts towards the seven, and DropGift overwrites the drop that
        // was planned.
        if (canDrop())
            DropGift();
    }

    // ---- what it drops ----

    void DropGift() {
        // This is the index the object will have in falls_. The callbacks keep it instead of a
        // reference, because push_back may move the entries, and the entry must be there before
        // the first update.
        const int drop = int(falls_.size());
        const Ref<Image> object = drop == bombDropCounter_ ? NewBomb() : NewGift();
        object->SetPosition({leftEdge() + (helicopter_->width() - object->width()) / 2, 0.75 * helicopter_->height()});
        screen().AddChild(object);
        animator()
            .Animate(*object, OBJECTS_FALLING_TIME)
            .Y(stageHeight() + object->height())
            .OnUpdate(Bind([this, drop] { FallingObjectAnimationUpdate(drop); }))
            .OnComplete([this, drop] {
                falls_[drop].object->RemoveFromParent();
                FallingObjectCompleted();
            });
        falls_.push_back({object, sounds().Play(game_.fallingObjectSound_)});
        nextXtoDrop_ = HelicopterRules::NextDropX(object->x(), room(), isFlyingRight_);
    }

    Ref<Image> NewBomb() {
        const Ref<Clip> bomb = NewClipOf(game_.bomb_);
        bomb->SetName("bomb");
        OnTap(bomb, [this](DisplayObject& tapped) { BombClicked(tapped); });
        return bomb;
    }

    Ref<Image> NewGift() {
        const Ref<Image> gift = NewPicture(game_.gifts_, std::to_string(nextGiftIndexToDrop_));
        // With 8 pictures, a start at 6 gives 6, 7, 0, 1 and so on; giftCount_ must not be 0.
        nextGiftIndexToDrop_ = (nextGiftIndexToDrop_ + 1) % game_.giftCount_;
        gift->SetName("gift");
        // An untouchable gift takes no tap meant for the bomb or the helicopter behind it.
        gift->SetTouchable(false);
        return gift;
    }

    void FallingObjectAnimationUpdate(int drop) {
        const Fall& fall = falls_[drop];
        const Rectangle bounds = fall.object->Bounds(&screen());
        if (drop == bombDropCounter_) {
            if (HelicopterRules::CatchesBomb(basket_->area(), bounds, stageHeight()))
                BombLanded(*fall.object);
        } else if (HelicopterRules::CatchesGift(basket_->area(), bounds, stageHeight())) {
            // The tween has to go first, or its later updates would test the caught gift again and
            // count it twice.
            TakeOutOfTheAir(fall);
            sounds().Play(game_.giftCaptureSound_);
            basket_->AddGiftToBasket(fall.object);
            FallingObjectCompleted();
        }
    }

    void TakeOutOfTheAir(const Fall& fall) {
        fall.sound->Stop();
        // Gifts in the basket have it as their parent and missed objects have none, so BombLanded
        // can pass all of falls_ and take only what is still in the air.
        if (fall.object->parent() != &screen())
            return;
        animator().RemoveTweensOf(*fall.object);
        fall.object->RemoveFromParent();
    }

    void BombClicked(DisplayObject& bomb) {
        if (!bomb.parent())   // it has landed under the finger
            return;
        ShowBoom(bomb);
        // A tapped bomb counts too, or the total would stop at six.
        FallingObjectCompleted();
    }

    void BombLanded(DisplayObject& bomb) {
        // Set first, this stops further drops and rules out fireworks. The landed bomb is not
        // counted, so the end comes from the explosion's follow-up instead.
        isBoomOccur_ = true;
        for (const Fall& fall : falls_)
            TakeOutOfTheAir(fall);
        animator().Animate(*basket_, BASKET_FADE_DELAY, EaseInOut).Alpha(0);
        ShowBoom(bomb, [this] { CarsActivityCompleted(); });
    }

    void ShowBoom(DisplayObject& bomb, Callback followUp = nullptr) {
        Explode(*this, bomb, NewClipOf(game_.boom_), std::move(followUp));
        sounds().Play(game_.boomSound_);
    }

    void FallingObjectCompleted() {
        if (++numCompletedFallingObjects_ == NUM_OBJECTS_TO_DROP)
            CarsActivityCompleted();
    }

    // ---- the end ----

    void CarsActivityCompleted() {
        basketDrag_.StopTracking();
        // Fewer than three gifts, or a bomb in the basket, lead straight to the end timer.
        if (isBoomOccur_ || basket_->giftCount() < GIFTS_FOR_FIREWORKS || !game_.fireworks_)
            return ActiveGameEndTimer();
        game_.fireworks_.Start(*this);
        After(FireworkAnimation::TOTAL_FIREWORKS_DELAY, [this] {
            game_.fireworks_.StopSoftly();
            ActiveGameEndTimer();
        });
    }

    void ActiveGameEndTimer() {
        // Removing the tween also breaks the chain of crossings, as its completion would start
        // another.
        animator().RemoveTweensOf(*helicopter_);
        After(GAME_END_DELAY, [this] { FinishGame(); });
    }

    void FinishGame() {
        game_.fireworks_.Stop();
        End();
    }

    void Stop() override { game_.fireworks_.Stop(); }

    // This must be declared before basket_, helicopter_ and nextGiftIndexToDrop_, because their
    // initialisers read it.
    HelicopterBombAnimation& game_;
    Ref<GiftBasket> basket_;
    Ref<Clip> helicopter_;
    SidewaysDrag basketDrag_;
    std::vector<Fall> falls_;                                           // all that were dropped, by their number
    int bombDropCounter_ = RandomInteger(0, NUM_OBJECTS_TO_DROP - 2);   // never the last
    int nextGiftIndexToDrop_ = RandomInteger(0, game_.giftCount_ - 1);
    int numCompletedFallingObjects_ = 0;
    std::optional<double> nextXtoDrop_;   // of its left edge
    bool isFlyingRight_ = true;           // so that the first crossing goes to the left
    bool isBoomOccur_ = false;            // in the basket
};

std::unique_ptr<Visit> HelicopterBombAnimation::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
