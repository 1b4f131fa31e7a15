#include "Brastel/Animation/Games/Rewards/Fruits/FruitsSlicer.h"

#include "Brastel/Animation/Games/Rewards/Fruits/SwipeRecord.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"
#include "Platform/Core/Random.h"

#include <array>

namespace Brastel {
namespace {

struct FruitKind {
    const char* whole;
    Point size;   // design units
    const char* cutPrefix;
};
constexpr std::array<FruitKind, 8> FRUIT_KINDS{{
    {"s_banana", {96, 168}, "banana_2_"},
    {"s_carrot", {72, 204}, "carrot_"},
    {"s_corn", {96, 198}, "corn_"},
    {"s_cucumber", {132, 198}, "Cucumber_"},
    {"s_grape", {132, 192}, "Grape_"},
    {"s_onion", {108, 192}, "onion_"},
    {"s_orange", {162, 186}, "orange_"},
    {"s_flower", {150, 180}, "flower_"},
}};
constexpr int MAX_FRUITS_NUM = 15;
constexpr double CLIP_SIZE = 300;   // of a cut, and of the hand
constexpr double HAND_SECONDS = 6;

LaunchSchedule FruitSchedule(bool hasHand) {
    return {
        .firstStart = hasHand ? 1 : 0.3, .gapBase = 4, .joinChance = 0.2, .joinLimit = MAX_FRUITS_NUM, .travelBase = 6};
}

}   // namespace

FruitsSlicer::FruitsSlicer(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "path"))),
      backgrounds_(assets().AddAtlas(RequiredText(xml, "bg_path"))),
      slashSounds_(assets().AddSounds(xml.RequiredChild("slash_sounds_group"))) {}

class FruitsSlicer::Play : public LaunchingVisit {
public:
    explicit Play(FruitsSlicer& game)
        : LaunchingVisit(game, FruitSchedule(game.handTweenCounter_ > 0), MAX_FRUITS_NUM), game_(game) {
        AddBackground(game.backgrounds_.Get(stageWidth() > stageHeight() ? "back_landscape" : "back_portrait"),
                      Fit::MIDDLE);
        OnTouches([this](const TouchEvent& event) { StageTouched(event); });
    }

private:
    struct Fruit {
        const FruitKind* kind = nullptr;
        Ref<Image> whole;   // while it falls
        SwipeRecord swipes;
    };

    void Start() override {
        LaunchingVisit::Start();
        if (game_.handTweenCounter_ > 0)
            ShowHand();
    }

    Ref<Clip> NewSquareClip(std::string_view prefix, double framesPerSecond) {
        const Ref<Clip> clip = NewClip(game_.atlas_.Frames(prefix), framesPerSecond);
        SetDesignSize(*this, *clip, CLIP_SIZE, CLIP_SIZE);
        clip->SetTouchable(false);
        return clip;
    }

    void ShowHand() {
        --game_.handTweenCounter_;
        DisplayObject& hand = screen().AddChild(NewSquareClip("hand_", 8));
        hand.SetPosition({(stageWidth() - hand.width()) / 2, hand.height() / 5});
        animator().Animate(hand, HAND_SECONDS).Y(stageHeight() + hand.height()).OnComplete([&hand] {
            hand.RemoveFromParent();
        });
    }

    void Launch(int index, double travelSeconds) override {
        Fruit& fruit = fruits_[index];
        fruit.kind = &RandomElement(FRUIT_KINDS);
        fruit.whole = game_.atlas_.NewImage(fruit.kind->whole);
        Image& whole = *fruit.whole;
        SetDesignSize(*this, whole, fruit.kind->size.x, fruit.kind->size.y);
        whole.SetName(std::to_string(index));
        whole.SetTouchable(false);   // a swipe that begins on it must outlast it
        whole.SetPosition({RandomNumber() * (stageWidth() - 1.5 * whole.width()), -whole.height()});
        screen().AddChild(fruit.whole);
        animator().Animate(whole, travelSeconds).Y(stageHeight() + whole.height()).OnComplete([this, &fruit] {
            std::exchange(fruit.whole, nullptr)->RemoveFromParent();
            OneIsDone();
        });
    }

    void StageTouched(const TouchEvent& event) {
        for (const TouchPhase phase : {TouchPhase::MOVED, TouchPhase::ENDED})
            for (const Touch& touch : event.touches())
                if (touch.phase == phase)
                    Swipe(touch);
        for (const Touch& touch : event.touches())
            if (touch.phase == TouchPhase::ENDED)
                for (Fruit& fruit : fruits_)
                    fruit.swipes.Forget(touch.id);
    }

    void Swipe(const Touch& touch) {
        for (Fruit& fruit : fruits_)
            if (fruit.whole && fruit.swipes.Add(touch, fruit.whole->StageBounds()))
                PlayFruitClip(fruit);
    }

    void PlayFruitClip(Fruit& fruit) {
        const Ref<Image> whole = std::exchange(fruit.whole, nullptr);
        const Ref<Clip> cut = NewSquareClip(fruit.kind->cutPrefix, 10);
        const int depth = screen().IndexOf(*whole);
        sounds().PlayOneOf(game_.slashSounds_);
        Explode(*this, *whole, cut, [this] { OneIsDone(); });
        screen().SetIndexOf(*cut, depth);
    }

    FruitsSlicer& game_;
    std::array<Fruit, MAX_FRUITS_NUM> fruits_;
};

std::unique_ptr<Visit> FruitsSlicer::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
