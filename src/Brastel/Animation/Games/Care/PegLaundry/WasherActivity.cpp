/*
 * Runs a game in which clothes drawn at random come out of a basket one by one and are hung on
 * pegs. The constructor of Play builds the scene and Start offers the first cloth. TakeOut shows
 * the dragged cloth, Drop looks for a free peg under it, and Hang fastens it and offers the next
 * one. hungCount_ is both the number of clothes hung and the index of the one on offer. The visit
 * ends a few seconds after the last cloth, or when the back button is tapped.
 */
#include "Brastel/Animation/Games/Care/PegLaundry/WasherActivity.h"

#include "Brastel/Animation/Games/Care/Pegs.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Stage.h"

#include <array>

namespace Brastel {
namespace {

// In design units
constexpr std::array ROPE_TOPS{200.0, 470.0};
constexpr double ROPE_HEIGHT = 50;
constexpr Point PEG_SIZE{45, 60};
constexpr Point MACHINE_SIZE{384, 403};
constexpr Point BASKET_SIZE{291, 297};
constexpr double BASKET_MARGIN = 50;
constexpr double BASKET_BOTTOM = 1250;

// A peg's left edge, the index of its rope in ROPE_TOPS and how far down the rope its middle lies.
// With all scales at 1, the first peg's middle is at 200 + 0.8 * 50 = 240, so its top is at 210.
struct PegOnRope {
    double x;
    std::size_t rope;
    double sag;   // of the rope's height
};
constexpr std::array PEGS{PegOnRope{160, 0, 0.8}, PegOnRope{365, 0, 1}, PegOnRope{570, 0, 0.8}, PegOnRope{211, 1, 0.8},
                          PegOnRope{467, 1, 0.8}};
// At scale 1 a peg covers 45 * 60 = 2700, so a cloth must overlap it by more than 1350.
constexpr double PEG_COVER = 0.5;
constexpr int CLOTH_PICTURES = 30;
constexpr double SECONDS_TO_ADMIRE = 4;

}   // namespace

// One round of the game, with its own pegs and clothes. It refers to the activity for pictures and
// sounds, so the activity must outlive it.
class WasherActivity::Play : public Visit {
public:
    explicit Play(WasherActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("act_clothes_bg"), Fit::MIDDLE);
        const AssetDimensions& back = game.backPlace_;
        OnTap(Add(game.backTexture_, {back.x, back.y, back.width, back.height}), [this] { End(); });
        for (const double top : ROPE_TOPS)
            Add("rope", {0, top * scaleY(), stageWidth(), ROPE_HEIGHT * scaleY()});
        AddMachineAndBaskets();
        // Filled in the order of PEGS, so that a peg's number from pegs_ also finds its picture
        // here.
        for (std::size_t peg = 0; peg < PEGS.size(); ++peg)
            openPegs_.push_back(Add("p_1", pegs_[peg]));
        for (const int number : Utils::PickFromRandomRange(int(PEGS.size()), 1, CLOTH_PICTURES)) {
            clothes_.push_back(game.atlas_.NewImage("clt_" + std::to_string(number)));
            // The tracker watches the basket, so the clothes need no touches of their own.
            clothes_.back()->SetTouchable(false);
        }
    }

private:
    // Called by the initialiser of pegs_, before the constructor's body. Positions stretch with
    // each axis, while sizes use the common scale and keep their proportions.
    std::vector<Rectangle> PegPlaces() const {
        const Point size = PEG_SIZE * scale();
        std::vector<Rectangle> places;
        for (const auto& [x, rope, sag] : PEGS)
            places.push_back(
                {x * scaleX(), (ROPE_TOPS[rope] + sag * ROPE_HEIGHT) * scaleY() - size.y / 2, size.x, size.y});
        return places;
    }

    Ref<Image> Add(const std::string& name, const Rectangle& place) {
        const Ref<Image> image =
            Utils::CreateImage(game_.atlas_.Get(name), place.x, place.y, place.width, place.height);
        image->SetName(name);
        screen().AddChild(image);
        return image;
    }

    void AddMachineAndBaskets() {
        const Point basket = BASKET_SIZE * scale();
        const Point machine = MACHINE_SIZE * scale();
        const double margin = BASKET_MARGIN * scaleX();
        // Everything is measured up from the baskets' bottom. At scale 1 their top is 1250 - 297 =
        // 953, and the machine's bottom is 953 + 247.5 = 1200.5, a little higher than theirs.
        const double top = BASKET_BOTTOM * scaleY() - basket.y;
        Add("washer_opened",
            {(stageWidth() - machine.x) / 2, top + basket.y * 5 / 6 - machine.y, machine.x, machine.y});

        fullBasket_->SetName("basket_full");
        AssetDimensions(margin, top, basket.x, basket.y).InitDisplayObjectDims(*fullBasket_);
        screen().AddChild(fullBasket_);
        const Ref<Image> empty = Add("basket_empty", {stageWidth() - margin - basket.x, top, basket.x, basket.y});
        onlooker_.StandAt({empty->x() + 0.78 * basket.x, top + 0.45 * basket.y}, scale(), screen().IndexOf(*empty));
    }

    void Start() override { OfferNextCloth(); }

    // Needs a cloth that is not hung yet; Hang checks this before each further call.
    void OfferNextCloth() { basketTracker_.StartTracking(fullBasket_, clothes_[hungCount_]); }

    void ShowBasketWithout(std::size_t clothCount) {
        // The frame number is the count of clothes taken out, held at the last frame: with 5
        // frames, a count of 5 still shows frame 4.
        fullBasket_->SetCurrentFrame(std::min(int(clothCount), fullBasket_->frameCount() - 1));
    }

    void TakeOut(Image& cloth) {
        screen().AddChild(Ref(cloth));
        // The middle of the cloth's lower edge goes to the point first touched: for a touch at
        // (300, 900), a cloth of 100 by 120 is put at (250, 780).
        cloth.SetPosition(basketTracker_.TouchStartPoint() - Point{cloth.width() / 2, cloth.height()});
        // The cloth in hand counts as gone; Drop takes this back after a miss.
        ShowBasketWithout(hungCount_ + 1);
    }

    void Drop(Image& cloth) {
        // Take reserves the peg it returns, so a hit must always go on to Hang. After a miss the
        // tracker keeps offering the same cloth.
        if (const std::optional<std::size_t> peg = pegs_.Take(cloth.StageBounds()))
            return Hang(cloth, *peg);
        ShowBasketWithout(hungCount_);
        sounds().Play(game_.incorrectDrop_);
        cloth.RemoveFromParent();
    }

    void Hang(Image& cloth, std::size_t peg) {
        const Rectangle& place = pegs_[peg];
        sounds().Play(game_.correctDrop_);
        // Centres the cloth a quarter of the way across the peg, with its top at the peg's middle.
        // For a peg at x 160 that is 45 wide, a cloth of 100 goes to 121.25.
        cloth.SetPosition({place.x + place.width / 4 - cloth.width() / 2, place.center().y});
        openPegs_[peg]->RemoveFromParent();
        // Added after the cloth, so the closed peg is drawn over it.
        Add("p_2", place);
        // The tracker must let go of this cloth before OfferNextCloth starts it on the next one.
        basketTracker_.StopTracking();
        if (++hungCount_ < clothes_.size()) {
            onlooker_.Cheer();
            return OfferNextCloth();
        }
        onlooker_.Dance();
        sounds().PlayFeedback();
        After(SECONDS_TO_ADMIRE, [this] { End(); });
    }

    WasherActivity& game_;
    Pegs pegs_{PegPlaces(), PEG_COVER};
    std::vector<Ref<Image>> openPegs_;
    std::vector<Ref<Image>> clothes_;
    std::size_t hungCount_ = 0;
    Ref<Clip> fullBasket_ = Create<Clip>(game_.atlas_.Frames("basket_full_"));   // on no clock: its frame is set
    Onlooker onlooker_{*this, game_.onlooker_};
    DragDropImageTracker basketTracker_{[this](Image& cloth) { TakeOut(cloth); }, [this](Image& cloth) { Drop(cloth); },
                                        nullptr, false};
};

WasherActivity::WasherActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      backTexture_(RequiredText(xml.RequiredChild("back_button"), "name")),
      correctDrop_(assets().AddSound(xml.RequiredChild("correct_drop_file"))),
      incorrectDrop_(assets().AddSound(xml.RequiredChild("incorrect_drop_file"))),
      onlooker_(assets(), xml) {
    backPlace_.InitFromXml(xml.Child("back_button"), gameInfo().scaleX(), gameInfo().scaleY(), gameInfo().stage());
}

std::unique_ptr<Visit> WasherActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
