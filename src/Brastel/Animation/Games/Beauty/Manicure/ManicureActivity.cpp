/*
 * Runs the classic manicure: the activity loads the pictures and sounds, and each visit builds its
 * own hand, nails and trays. The hand slides in from above, and only then do the back button and
 * the selection frame come into use. A design dropped from a tray goes to PutOnFinger, which gives
 * it to a nail and makes it draggable again. From then on MoveFrom handles each further drop,
 * through the same PutOnFinger.
 */
#include "Brastel/Animation/Games/Beauty/Manicure/ManicureActivity.h"

#include "Brastel/Animation/Games/Beauty/Manicure/ManicureCatgegories.h"
#include "Brastel/Animation/Games/Beauty/Manicure/ManicureFingers.h"
#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Brastel/Utils/Utils.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr Point MANICURE_HAND_SIZE{739, 738};   // design units
constexpr double MANICURE_BANNER_HEIGHT = 213;
constexpr double HAND_DESCENT_SECONDS = 1;

}   // namespace

class ManicureActivity::Play : public Visit {
public:
    explicit Play(ManicureActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("play_bg"), Fit::COVER);
        screen().AddChild(descending_);
        // Everything in this container is laid out at its final place and starts one hand's height
        // higher, so sliding the container to 0 brings it all into position.
        descending_->SetY(-hand_.height);
        AddPicture(*descending_, "hand", hand_);
        for (unsigned finger = 0; finger < ManicureFingers::NUM_FINGERS; ++finger)
            fingers_.AdjustImagePosition(*descending_->AddImage(game.atlas_.Get("standart_nail"), {0, 0}), finger);

        AssetDimensions back;
        back.InitFromXml(game.backButton_, scaleX(), scaleY(), stage());
        back_ = AddPicture(*descending_, game.backButton_.Text("name"), {back.x, back.y, back.width, back.height});
        back_->SetName("back_button");
        AddPicture(screen(), "banner", banner());
    }

private:
    struct Nail {
        Ref<DisplayObject> design;
        std::unique_ptr<DragDropTracker> drag;
    };

    // Centres the hand at the top of the stage, in whole pixels. At scale 0.5 on a stage 640 wide,
    // 369.5 becomes 369 and the hand starts at 135.5.
    Rectangle HandPlace() const {
        const double width = std::trunc(MANICURE_HAND_SIZE.x * scale());
        return {(stageWidth() - width) / 2, 0, width, std::trunc(MANICURE_HAND_SIZE.y * scale())};
    }

    // Rests on top of the ad. With a stage 1280 high, scale 1 and an ad of 100, it starts at 1280
    // - 213 - 100 = 967.
    Rectangle banner() const {
        const double height = std::trunc(MANICURE_BANNER_HEIGHT * scale());
        return {0, stageHeight() - height - game_.bannerHeight(), stageWidth(), height};
    }

    Ref<Image> AddPicture(Container& parent, const std::string& name, const Rectangle& place) {
        const Ref<Image> picture = parent.AddImage(game_.atlas_.Get(name), {});
        Utils::StretchOnto(*picture, place);
        return picture;
    }

    void Start() override {
        // The trays must exist before the descent ends, because the selection frame is placed
        // around the button of the open one.
        categories_.AddCategories(banner());
        animator().Animate(*descending_, HAND_DESCENT_SECONDS).Y(0).OnComplete([this] {
            categories_.AddSelectionFrame();
            OnTap(back_, [this] {
                game_.gameInfo().soundMngr().PlayClickSound();
                End();
            });
        });
    }

    // ---- designs ----

    /// False: no finger lies there.
    bool PutOnFinger(DisplayObject& design) {
        // The bounds are in the parent's coordinates and the fingers in the stage's, so the parent
        // must neither be shifted nor scaled against the stage.
        const std::optional<unsigned> finger = fingers_.OverlappedFinger(design.Bounds(design.parent()));
        if (!finger)
            return false;
        Nail& nail = nails_[*finger];
        // A nail holds one design at most; the newcomer replaces the old one.
        if (nail.design)
            nail.design->RemoveFromParent();
        nail.design = Ref(design);
        design.SetName("design_" + std::to_string(*finger));
        screen().AddChild(nail.design);
        fingers_.AdjustImagePosition(design, *finger);
        if (!game_.matchSounds_.empty())
            sounds().PlayShared(game_.matchSounds_);
        // One tracker per nail, made on first use and kept. Its callbacks refer to the nail
        // itself, which is possible because the array never moves its elements.
        if (!nail.drag)
            nail.drag = std::make_unique<DragDropTracker>(
                [this](DisplayObject& lifted) { screen().BringToFront(lifted); }, [this, &nail] { MoveFrom(nail); });
        // The tracker may still follow the nail's previous design.
        nail.drag->StopTracking();
        nail.drag->StartTracking(nail.design);
        return true;
    }

    void MoveFrom(Nail& nail) {
        // The nail is emptied before the search for a finger. Otherwise a design dropped back on
        // its own nail would be removed as the old one.
        const Ref<DisplayObject> design = std::exchange(nail.design, nullptr);
        nail.drag->StopTracking();
        // A design dropped beside all fingers disappears.
        if (design && !PutOnFinger(*design))
            design->RemoveFromParent();
    }

    ManicureActivity& game_;
    // The order of these members matters: the fingers are built from the hand's place, so it must
    // be declared before them.
    Rectangle hand_ = HandPlace();
    ManicureFingers fingers_{scale(), {hand_.x, hand_.y}};
    Ref<Container> descending_ = Create<Container>();   // the hand, its plain nails and the back button
    Ref<Image> back_;
    std::array<Nail, ManicureFingers::NUM_FINGERS> nails_;
    // Tells the tray what to do with the dropped picture: 0 leaves it to the nail that took it,
    // the other value has it disposed of.
    ManicureCatgegories categories_{*this, game_.atlas_, game_.selectSound_, [this](DisplayObject& design) {
                                        return PutOnFinger(design) ? 0 : DecorationSelector::ON_STOP_DRAG_DISPOSE_IMAGE;
                                    }};
};

ManicureActivity::ManicureActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      backButton_(xml.RequiredChild("back_button")),
      selectSound_(assets().AddSound(xml.RequiredChild("manicure_category_select_sound"))) {
    // The sound group may be left out entirely, but an element without its id is an error in the
    // data.
    if (const XmlElement group = xml.Child("finger_match_sound_group")) {
        if (!group.Has("group_id"))
            throw std::invalid_argument("unexpected error!!! No group_id in " + group.Path());
        matchSounds_ = group.Text("group_id");
        assets().AddSharedSounds(matchSounds_);
    }
}

std::unique_ptr<Visit> ManicureActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
