/*
 * Runs a game in which a clip walks across the screen while stones fall, and a tap bursts a stone.
 * Starting it sets off two chains: the base class drops the stones, and each finished walk begins
 * the next. Location updates test a stone against the walker; a hit bursts everything, shows the
 * sad clip and leads to Lose, while getting through all the stones leads to Win.
 */
#include "Brastel/Animation/Games/Arcade/DinoStone/DinoStoneActivity.h"

#include "Brastel/Animation/Games/Shared/ComeForward.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Platform/Core/Random.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {

DinoStoneActivity::DinoStoneActivity(const XmlElement& xml)
    : DroppingGame(xml, GameFireworks::Prefer::SHARED),
      stones_(assets().AddAtlas(RequiredText(xml, "folder") + "/stone_images")),
      dino_(assets().AddAtlas(xml.Text("folder") + "/dino_images")),
      successSound_(assets().AddSound(xml.RequiredChild("success_sound"))) {
    // Without an animation the construction stops here, so a game that exists has its fireworks.
    if (!fireworks_)
        throw std::invalid_argument("Firework animation is missing!!!");
}

class DinoStoneActivity::Play : public Run {
public:
    explicit Play(DinoStoneActivity& game) : Run(game), game_(game), dino_(NewDino("dino_down_happy_")) {
        AddBackground(game.stones_.Get("bg"), Fit::MIDDLE);
        SetDesignSize(*this, *dino_, DINO_SIZE, DINO_SIZE);
        // FEET puts the picture's foot line on the ground: with a stage 1280 high and a clip 250
        // high, y is 1165 - 0.96 * 250 = 925. The size has to be set first, since both coordinates
        // use it.
        dino_->SetPosition({(stageWidth() - dino_->width()) / 2, GROUND * stageHeight() - FEET * dino_->height()});
        screen().AddChild(dino_);
        ComeForward(*this, *dino_);
    }

private:
    static constexpr int MINIMUM_ITEMS_TO_DROP = 12;
    static constexpr int STONE_KINDS = 3;
    static constexpr double DROP_DELAY = 0.45;      // seconds
    static constexpr double DINO_TWEEN_DELAY = 3;   // for one walk across the screen
    static constexpr double SAD_SECONDS = 1;
    static constexpr double DINO_SIZE = 250;
    static constexpr double STONE_SCALE = 0.6;
    static constexpr double GROUND = 1165.0 / 1280;   // of the screen
    static constexpr double FEET = 480.0 / 500;       // of the dinosaur's picture

    /// Each of its clips takes a second.
    Ref<Clip> NewDino(std::string_view prefix) {
        const std::vector<Ref<Texture>> frames = game_.dino_.Frames(prefix);
        const Ref<Clip> dino = NewClip(frames, double(frames.size()));
        dino->SetName("dino");
        return dino;
    }

    void Start() override {
        StartDropping(MINIMUM_ITEMS_TO_DROP + RandomInteger(0, 5), DROP_DELAY);
        // The clip starts in the middle, so the first walk has half the way to go and gets half
        // the time, which keeps the pace even.
        WalkTo(rightmostX(), DINO_TWEEN_DELAY / 2);
    }

    double rightmostX() const { return std::floor(stageWidth() - dino_->width()); }

    void WalkTo(double x, double seconds) {
        animator().Animate(*dino_, seconds).X(x).OnComplete([this] { DinoTweenCompleted(); });
    }

    // On a stage 800 wide with a clip of 250, the walk turns at 550 and at 0.
    void DinoTweenCompleted() { WalkTo(dino_->x() < stageWidth() / 2 ? rightmostX() : 0, DINO_TWEEN_DELAY); }

    Ref<Image> NewItem() override {
        const Ref<Image> stone = game_.stones_.NewImage("stone" + std::to_string(RandomInteger(1, STONE_KINDS)));
        stone->SetName("stone");
        stone->SetScale(STONE_SCALE * scale());
        OnTap(stone, [this](DisplayObject& tapped) { StoneClicked(tapped); });
        return stone;
    }

    double aimX() const override { return dino_->x() + dino_->width() / 2; }
    void ItemComesInSight(Image&) override { sounds().Play(game_.stoneSound_); }

    void DroppedItemLocationUpdate(Image& stone) override {
        // The negative amounts shrink the stone's box by a quarter of its size, so a mere graze at
        // its edge is no hit.
        const Rectangle middle = stone.Bounds(&screen()).Inflated(-stone.width() / 4, -stone.height() / 4);
        if (middle.Intersects(dino_->Bounds(&screen())))
            PlaySadDino();
    }

    void StoneClicked(DisplayObject& stone) {
        if (stone.parent())   // it may have burst under the finger
            BoomDroppedItem(stone);
    }

    Ref<Clip> NewBoom(const DisplayObject&) override {
        const std::vector<Ref<Texture>> frames = game_.stones_.Frames("stone1_");
        // Half as many frames a second as there are frames makes each burst last two seconds: ten
        // frames run at 5 a second.
        return NewClip(frames, 0.5 * double(frames.size()));
    }

    void PlaySadDino() {
        BoomEverything();
        const Ref<Clip> sad = NewDino("dino_down_sad_");
        sad->SetScaleX(dino_->scaleX());
        sad->SetScaleY(dino_->scaleY());
        sad->SetPosition(dino_->position());
        // Ends the walk, whose completion would otherwise start another one on the clip that is
        // being taken away.
        animator().RemoveTweensOf(*dino_);
        dino_->RemoveFromParent();
        screen().AddChild(sad);
        After(SAD_SECONDS, [this] { Lose(); });
    }

    void AllItemsCompleted() override { Win(game_.successSound_); }

    DinoStoneActivity& game_;
    Ref<Clip> dino_;
};

std::unique_ptr<Visit> DinoStoneActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
