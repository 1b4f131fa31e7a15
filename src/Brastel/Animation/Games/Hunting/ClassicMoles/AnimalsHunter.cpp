#include "Brastel/Animation/Games/Hunting/ClassicMoles/AnimalsHunter.h"

#include "Brastel/Animation/Games/Hunting/ClassicMoles/ScoreBanner.h"
#include "Brastel/Config/StoredValues.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/TextField.h"

#include <algorithm>
#include <numbers>

namespace Brastel {
namespace {

constexpr double GAME_SECONDS = 60;
constexpr double SWING_SECONDS = 0.25;   // one way
constexpr double GROUND_LINE = 0.75;     // of a hole's height
constexpr const char* BEST_SCORE_KEY = "best_score";

}   // namespace

void AnimalsHunter::Difficulty::Raise(int mostHoles) {
    animalMoveMaxDelay = std::max(0.9 * animalMoveMaxDelay, ANIMAL_MOVE_MIN_DELAY);
    holes = std::min(holes + 1, mostHoles);
}

Rectangle AnimalsHunter::HitRectangle(const Rectangle& raised, double depth) {
    return {raised.x, raised.y + depth * (1 + 68.0 / 228), raised.width, raised.height - depth * (1 + 96.0 / 228)};
}

AnimalsHunter::AnimalsHunter(const XmlElement& xml)
    : MiniGame(RequiredText(xml, "id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml.RequiredChild("spritesheet"), "path"))),
      backgrounds_(assets().Own<Moles::Backgrounds>(assets(), xml.RequiredChild("backgrounds"))),
      regularImage_(RequiredText(xml.RequiredChild("animals"), "regular_image")),
      hitImage_(RequiredText(xml.Child("animals"), "hit_image")),
      holePrefix_(RequiredText(xml.RequiredChild("prefixes"), "hole")),
      holePictures_(RequiredCount(xml.Child("prefixes"), "num_holes")),
      hammerImage_(RequiredText(xml.Child("prefixes"), "hammer")),
      holesMatrix_(xml.RequiredChild("holes_matrix")),
      positions_(int(holesMatrix_.Children("object").size())),
      bombSound_(AddSound(xml, "bomb")),
      failSound_(AddSound(xml, "fail")),
      shootSound_(AddSound(xml, RequiredText(xml.Child("animals"), "hit_sound"))),
      newRecordSound_(AddSound(xml, "magical_game_win_03_01")) {
    Moles::RequireHoles(holesMatrix_, std::max(positions_, difficulty_.holes));
}

SoundId AnimalsHunter::AddSound(const XmlElement& xml, const std::string& name) {
    return assets().AddSound(RequiredText(xml, "folder") + "/audio/" + name + ".mp3");
}

class AnimalsHunter::Play : public Visit {
public:
    explicit Play(AnimalsHunter& game) : Visit(game), game_(game) {
        AddBackground(game.backgrounds_.texture(), Fit::MIDDLE);
        AssetsPositionerInfo places(game.holesMatrix_);
        for (const int position : Utils::PickFromRandomRange(game.difficulty_.holes, 0, game.positions_ - 1)) {
            const std::string texture = game.holePrefix_ + std::to_string(RandomInteger(1, game.holePictures_));
            holes_.emplace_back(game.atlas_, places, texture, position).Attach(screen());
        }
        screen().AddChild(banner_);
        hammer_->AlignPivot(1, 1);
    }

private:
    void Start() override {
        OnTap(Ref<DisplayObject>(screen()), [this](DisplayObject&, ButtonClickTracker& tap) {
            onAnimalClicked({tap.clickX(), tap.clickY()});
        });
        timeLine_ = Ref(banner_->RunTimeLine(animator(), GAME_SECONDS).OnComplete([this] { onLevelFinished(); }));
        AddAnimal();
    }

    /// In place of the one before, which has sunk.
    void AddAnimal() {
        holder_->RemoveChildren();
        if (isOver_)
            return;
        const Difficulty& difficulty = game_.difficulty_;
        isBomb_ = RandomChance(0.1);
        isStruck_ = false;
        animal_ = game_.atlas_.NewImage(isBomb_ ? "bomb" : game_.regularImage_);
        animal_->SetName(isBomb_ ? "bomb" : "animal");
        holder_->AddChild(animal_);
        RandomElement(holes_).Hide(holder_, *animal_, GROUND_LINE);

        const bool isSprinter = RandomChance(0.1) && difficulty.hasSprinters();
        animalHitScore_ = isSprinter ? 20 : 10;
        const double seconds =
            isSprinter ? Difficulty::ANIMAL_MOVE_MIN_DELAY
                       : Moles::RandomRiseSeconds(Difficulty::ANIMAL_MOVE_MIN_DELAY, difficulty.animalMoveMaxDelay);
        animator().Animate(*animal_, seconds).Y(0).Repeat(2).Reverse().OnComplete([this] { AddAnimal(); });
    }

    // ---- a strike ----

    void onAnimalClicked(Point point) {
        const Rectangle target =
            HitRectangle({holder_->x(), holder_->y(), animal_->width(), animal_->height()}, animal_->y());
        if (isOver_ || isStruck_ || target.isEmpty() || !target.Contains(point))
            return;
        isStruck_ = true;
        animator().RemoveTweensOf(*animal_);
        hammer_->SetPosition(animalTop() + Point{hammer_->width(), isBomb_ ? 0 : hammer_->height() * 50 / 136});
        screen().AddChild(hammer_);
        animator()
            .Animate(*hammer_, SWING_SECONDS)
            .Rotation(-std::numbers::pi / 4)
            .Repeat(2)
            .Reverse()
            .OnComplete([this] { AfterSwing(); });
        After(SWING_SECONDS, [this] { isBomb_ ? StrikeBomb() : StrikeAnimal(); });
    }

    Point animalTop() const { return {holder_->x() + animal_->width() / 2, holder_->y() + animal_->y()}; }

    void StrikeBomb() {
        sounds().Play(game_.bombSound_);
        if (std::exchange(isOver_, true))
            return;
        animator().Remove(timeLine_);
        After(1, [this] { sounds().Play(game_.failSound_, [this] { End(); }); });
    }

    void StrikeAnimal() {
        sounds().Play(game_.shootSound_);
        animal_->SetTexture(game_.atlas_.Get(game_.hitImage_));
        oops_->SetAlpha(1);
        oops_->SetPosition(animalTop() + Point{-oops_->width() / 2, oops_->height() / 4});
        screen().AddBelow(oops_, *hammer_);
        if (isOver_)
            return;   // the score has been counted
        banner_->ShowScore(score_ += animalHitScore_);
        ShowPoints();
    }

    void ShowPoints() {
        const auto text =
            Create<TextField>(animal_->width(), animal_->height(), std::to_string(animalHitScore_), 50 * scale());
        text->SetAutoSize(true);
        text->SetPosition(animalTop() - Point{text->width() / 2, text->height()});
        screen().AddChild(text);
        animator().Animate(*text, 1.5).Alpha(0).Y(text->y() - animal_->height() / 2).OnComplete([text] {
            text->RemoveFromParent();
        });
    }

    void AfterSwing() {
        hammer_->RemoveFromParent();
        animator().Animate(*oops_, 0.1).Alpha(0);
        animator().Animate(*animal_, game_.difficulty_.animalMoveMaxDelay).Y(animal_->height()).OnComplete([this] {
            oops_->RemoveFromParent();
            AddAnimal();
        });
    }

    // ---- the end of the minute ----

    void onLevelFinished() {
        isOver_ = true;
        game_.difficulty_.Raise(game_.positions_);
        if (score_ < bestScore_)
            return PlayFeedback();
        settings_.Set(BEST_SCORE_KEY, score_);
        settings_.FlushOrReport();
        banner_->ShowNewBest(score_, animator());
        sounds().Play(game_.newRecordSound_, [this] { PlayFeedback(); });
    }

    void PlayFeedback() {
        constexpr double SECONDS_WITHOUT_PRAISE = 3;
        if (const Ref<SoundChannel> praise = game_.gameInfo().soundMngr().PlayFeedbackSound())
            sounds().Keep(praise, [this] { End(); });
        else
            After(SECONDS_WITHOUT_PRAISE, [this] { End(); });
    }

    AnimalsHunter& game_;
    KeyValueStore& settings_ = game_.gameInfo().setting().appSettingObject();
    const int bestScore_ = CheckStored(settings_, BEST_SCORE_KEY, IsCount).AsInteger();
    int score_ = 0;
    bool isOver_ = false;

    std::vector<Moles::Hole> holes_;
    Ref<Moles::ScoreBanner> banner_ =
        Create<Moles::ScoreBanner>(game_.atlas_, stageWidth(), stageHeight() > stageWidth(), bestScore_);
    Ref<Tween> timeLine_;
    Ref<Image> hammer_ = game_.atlas_.NewImage(game_.hammerImage_);
    Ref<Image> oops_ = game_.atlas_.NewImage("oooops");

    Ref<Container> holder_ = Create<Container>();
    Ref<Image> animal_;
    int animalHitScore_ = 0;
    bool isBomb_ = false;
    bool isStruck_ = false;
};

std::unique_ptr<Visit> AnimalsHunter::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
