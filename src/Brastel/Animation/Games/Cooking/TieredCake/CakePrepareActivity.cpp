/*
 * Runs the decorating of a tiered cake with toppings from two trays. The constructor stacks the
 * screen from the bottom up: banner, lower tray, upper tray, then dish and cake. A released
 * topping is checked against the areas that AddCake measured, and is either thrown away or kept,
 * perhaps as an animation, and moved to the nearest spot with cake below it. Kept toppings can be
 * tapped off until the party starts, when they are fixed. The party's end and both ways back end
 * the visit.
 */
#include "Brastel/Animation/Games/Cooking/TieredCake/CakePrepareActivity.h"

#include "Brastel/Animation/Games/Cooking/Birthday/LivingCandy.h"
#include "Brastel/Animation/StartWithoutAd.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationSelector.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* DOWN_TOPPINGS =
    R"(<dntoppings num_images="14" images_prefix="down_cnd_a_" banner_name="banner"/>)";
constexpr const char* UP_TOPPINGS = R"(<uptoppings num_images="28" images_prefix="up_cnd_" banner_name="banner"/>)";
constexpr std::uint32_t TOPPINGS_IN_A_ROW = 7;
constexpr double TOPPINGS_TRAY_HEIGHT = 150;   // design units
constexpr double TOPPINGS_GAP = 1.0 / 120;     // of the stage's height

/// Where a topping has cake below it, in design units from the middle of the upper edge of "cake_1".
constexpr Rectangle TOP_TIER{-110, -25, 220, 112};
// Ends at 65 + 77 = 142, just where the lowest tier begins, so that GlideOntoCake can part the two
// by height alone.
constexpr Rectangle MIDDLE_TIER{-160, 65, 320, 77};
constexpr Rectangle LOWEST_TIER{-180, 142, 395, 171};   // less at the left, where the onlooker stands
constexpr double GLIDE_SECONDS = 0.3;

}   // namespace

class CakePrepareActivity::Play : public Visit {
public:
    // With a stage 1200 high, a banner of 100 and a scale of 1, the gap is 10 and a row 160. The
    // trays then start at 940 and 780, and the dish stands on 770. The trays come first because
    // OnStopDrag asks the upper one for its prefix.
    explicit Play(CakePrepareActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get(game.background_), Fit::COVER);
        const double gap = TOPPINGS_GAP * stageHeight();
        const double row = TOPPINGS_TRAY_HEIGHT * scaleY() + gap;
        const double bottom = stageHeight() - game.bannerHeight();
        downToppings_ = AddTray(DOWN_TOPPINGS, bottom - row);
        upToppings_ = AddTray(UP_TOPPINGS, bottom - 2 * row);
        AdjustLowerTray();
        AddCake(bottom - 2 * row - gap);
        AddButtons();
    }

private:
    // ---- the screen ----

    std::unique_ptr<DecorationSelector> AddTray(const char* description, double top) {
        auto tray = std::make_unique<DecorationSelector>(
            XmlElement::Parse(description),
            [this](DisplayObject& topping, DecorationItemTracker&, DisplayObject& slot) {
                // The slot's tag must hold a std::string, or the cast throws. It tells which
                // topping was taken, and OnStopDrag derives both the tray and the animation's
                // frames from it.
                OnStopDrag(topping, std::any_cast<std::string>(slot.tag));
                return 0u;
            },
            [](DisplayObject& item, DecorationItemTracker& tracker) {   // the finger does not hide it
                // The picture's lower right corner is put at the touch point, so it shows above
                // and to the left of the finger.
                item.SetPosition(tracker.TouchStartPoint() - Point{item.width(), item.height()});
            },
            TOPPINGS_TRAY_HEIGHT * scaleY() / stageHeight(), top / stageHeight(), TOPPINGS_IN_A_ROW, Ref(screen()));
        tray->AddSelectorObjects(game_.atlas_.Atlas());
        tray->AddEventsListners();
        return tray;
    }

    /// The grid has made these small things as large as its cells.
    void AdjustLowerTray() {
        for (const Ref<DisplayObject>& item : downToppings_->DecImages()) {
            // Scaled before it is moved, since the shift is half of the item's new size.
            item->SetScale(scale());
            item->SetPosition(item->position() + Point{item->width(), item->height()} * 0.5);
        }
    }

    // Uses the horizontal scale for both directions, which keeps the cake's proportions; the width
    // is read after scaling.
    Ref<Image> Centered(const char* name) {
        const Ref<Image> image = game_.atlas_.NewImage(name);
        image->SetScale(scaleX());
        image->SetX((stageWidth() - image->width()) / 2);
        return image;
    }

    // Each part is placed from the one below. With the bottom at 800 and a dish 100 high, the dish
    // starts at 700; lower tiers 300 high start at 700 - 300 + 75 = 475 and so sink 75 into the
    // dish. A top tier 200 high starts at 475 - 70 = 405 and overlaps them. The order of adding is
    // the order of drawing, so the top tier covers the lower ones.
    void AddCake(double bottom) {
        const Ref<Image> dish = Centered("dish");
        const Ref<Image> lowerTiers = Centered("cake_1");
        const Ref<Image> topTier = Centered("cake_2");
        const Ref<Image> topArea = Centered("cake_3");   // only its size counts
        dish->SetY(bottom - dish->height());
        lowerTiers->SetY(dish->y() - lowerTiers->height() + 0.75 * dish->height());
        topTier->SetY(lowerTiers->y() - 0.35 * topTier->height());
        topArea->SetY(topTier->y());
        for (const Ref<Image>& shown : {dish, lowerTiers, topTier})
            screen().AddChild(shown);
        lowerArea_ = lowerTiers->Bounds(&screen());
        // "cake_3" never joins the screen, so its box is put together from its own position and
        // size.
        topArea_ = {topArea->x(), topArea->y(), topArea->width(), topArea->height()};
        onlooker_.StandAt({stageWidth() / 2, bottom}, scaleX(), screen().childCount());
    }

    void AddButtons() {
        next_->SetName("next");
        next_->SetPosition({0.95 * stageWidth() - next_->width(), 0.01 * stageHeight()});
        screen().AddChild(next_);
        OnTap(next_, [this] { StartParty(); });
        back_->SetName("back_button");
        back_->SetPosition({0.05 * stageWidth(), 0.01 * stageHeight()});
        screen().AddChild(back_);
        OnTap(back_, [this] { End(); });
    }

    void Start() override { game_.gameInfo().ReportEvent("CakeActivity"); }

    // ---- toppings ----

    void OnStopDrag(DisplayObject& picture, const std::string& name) {
        const Rectangle bounds{picture.x(), picture.y(), picture.width(), picture.height()};
        const bool isForTheTop = name.starts_with(upToppings_->decImagePrefix());
        const bool isOnTheTop = bounds.Intersects(topArea_);
        Ref<DisplayObject> topping(picture);
        screen().AddChild(topping);
        if (isForTheTop ? !isOnTheTop : isOnTheTop || !bounds.Intersects(lowerArea_))
            return topping->Dispose();
        // The underscore at the end keeps the frames of "up_cnd_1" apart from those of
        // "up_cnd_12". Without frames the still picture stays.
        if (auto frames = game_.atlas_.Atlas()->FindAll("anim_" + name + "_"); isForTheTop && !frames.empty())
            topping = ReplaceObjectWithAnimation(*this, picture, std::move(frames));
        // From here on topping may be the animation instead of the picture, so name, glide and tap
        // are set on whichever one was kept.
        topping->SetName("topping");
        GlideOntoCake(*topping, isForTheTop);
        OnTap(topping, [this](DisplayObject& tapped) { screen().RemoveChild(tapped); });
        // Held weakly, so that the list does not keep alive a topping that was tapped off.
        toppings_.emplace_back(*topping);
        onlooker_.Cheer();
    }

    /// One that was dropped beside its tier would hang in the air.
    void GlideOntoCake(DisplayObject& topping, bool isForTheTop) {
        const Point cake{stageWidth() / 2, lowerArea_.y};
        const Point foot = topping.position() + Point{topping.width() / 2, topping.height()};
        const Point at = (foot - cake) * (1 / scaleX());
        // Toppings of the lower tray are parted by height: a foot at 141 goes to the middle tier,
        // one at 142 to the lowest. One above 65 is drawn down to the middle tier's upper edge.
        const Rectangle& tier = isForTheTop ? TOP_TIER : at.y < LOWEST_TIER.y ? MIDDLE_TIER : LOWEST_TIER;
        const Point nearest{std::clamp(at.x, tier.x, tier.right()), std::clamp(at.y, tier.y, tier.bottom())};
        const Point place = topping.position() + (nearest - at) * scaleX();
        animator().Animate(topping, GLIDE_SECONDS, EaseOut).MoveTo(place.x, place.y);
    }

    // Fixes the toppings before the party, so that a tap no longer takes them off. The exchange
    // leaves the list empty, and entries whose topping is already gone are skipped.
    void StartParty() {
        for (const Weak<DisplayObject>& topping : std::exchange(toppings_, {}))
            if (topping)
                topping->SetTouchable(false);
        onlooker_.Dance();
        party_.StartParty(*next_, *back_);
    }

    void BackKeyPressed() override { End(); }
    void Stop() override { party_.Stop(); }

    // Must stay first: the initialisers of the buttons, the onlooker and the party read it.
    CakePrepareActivity& game_;
    std::unique_ptr<DecorationSelector> downToppings_;
    std::unique_ptr<DecorationSelector> upToppings_;
    Rectangle topArea_;
    Rectangle lowerArea_;
    std::vector<Weak<DisplayObject>> toppings_;   // those that a tap still takes off
    Ref<Image> next_ = game_.atlas_.NewImage("next");
    Ref<Image> back_ = game_.atlas_.NewImage("bwd");
    Onlooker onlooker_{*this, game_.onlooker_};
    BirthdayParty party_{*this, game_.party_, {.isSongEndless = true, .onEnd = [this] { End(); }}};
};

CakePrepareActivity::CakePrepareActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_STARTS_WITHOUT_AD | BannerIfAvailable(xml)),
      background_(RequiredText(xml.RequiredChild("background"), "image")),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      party_(assets(), atlas_, RequiredText(xml, "folder")),
      onlooker_(assets(), xml) {
    // Called for its check alone; the trays are described by the constants above, not by this
    // element.
    xml.RequiredChild("toppings");
}

std::unique_ptr<Visit> CakePrepareActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
