/*
 * Runs one visit to the dressing game on a single page container. Choosing a figure starts a chain
 * of loads, after which the dressing page is built over a new background; its callback then starts
 * the photo shoot. The gallery is a detour from this path that takes the page off the screen and
 * puts it back on closing. Picture groups are loaded and unloaded along the way, so
 * isGalleryWanted_, dressing_ and shoot_ together decide which group may go and whether a late
 * callback still counts.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/StyleDressingActivity.h"

#include "Brastel/Animation/Games/Beauty/StyleDressing/DressingPage.h"
#include "Brastel/Animation/Games/Beauty/StyleDressing/PhotoShoot.h"
#include "Brastel/Controls/Gallery/ShareFooter.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

namespace Brastel {
namespace {

constexpr const char* SHARE_MESSAGE_PREFIX = "Look at my outfit!\nI made it with this app: ";
constexpr const char* BODY_CHOICE = R"(<figures>
    <object name="prn_1" x="40" y="210" width="304" height="435"/>
    <object name="prn_2" x="424" y="210" width="304" height="435"/>
    <object name="prn_3" x="260" y="645" width="304" height="435"/>
</figures>)";
constexpr double TOP_ROW_MARGIN = 25;   // design units
constexpr double TOP_BUTTON_WIDTH = 100;

}   // namespace

class StyleDressingActivity::Play : public Visit {
public:
    explicit Play(StyleDressingActivity& game) : Visit(game), studio_(game.studio_) {
        background_ = AddBackground(studio_.choiceBackground.texture(), Fit::COVER);
        screen().AddChild(page_);
        OfferFigures();
        AddTopRow();
    }

private:
    void OfferFigures() {
        Dialog::Objects figures;
        // One name serves as the position in BODY_CHOICE, as the picture in firstPage and, after
        // the tap, as the figure that Dress hands on, so all three have to agree.
        for (const std::string& name : figures_.DialogPositioner().OrderedPositionNames())
            figures[name] = Create<LivelyPicture>(*this, studio_.firstPage, name);
        figures_.Init({}, std::move(figures), {}, [this](DisplayObject& figure) { FigureClicked(figure.name()); });
        figures_.ShowDialog({.parent = page_.get()});
    }

    void AddTopRow() {
        const double margin = TOP_ROW_MARGIN * scale();
        back_ = AddBackButton(studio_.buttons.Get("back"), Point{margin, margin});
        back_->SetWidth(TOP_BUTTON_WIDTH * scale());
        page_->AddChild(back_);

        galleryButton_ = page_->AddImage(studio_.buttons.Get("gallery"), {150 * scale(), margin});
        // Works from the width of the unscaled picture. With scale() at 2 and a picture 400 wide
        // the factor is 100 * 2 / 400 = 0.5, which makes the button 200 wide.
        galleryButton_->SetScale(TOP_BUTTON_WIDTH * scale() / galleryButton_->width());
        UpdateGalleryButtonVisibility();
        OnTap(galleryButton_, [this] { GalleryClicked(); });

        coins_->SetPosition({stageWidth() - coins_->width() - margin, margin});
        page_->AddChild(coins_);
        // The studio belongs to the activity and outlives this visit, so Stop has to call
        // ClearTrackers on the same price list.
        studio_.costs.coinsCounter = coins_;
    }

    void Start() override {
        activity().ReportStartEvent();
        // Begins fetching the wardrobe while the child is still choosing. FigureClicked and
        // GalleryClicked ask for it again and go on from there.
        LoadInTurn(*this, studio_.wardrobe);
    }

    void FigureClicked(const std::string& name) {
        activity().gameInfo().soundMngr().PlayClickSound();
        // The figures stay in sight until Dress closes the dialog, which is after the loads. A
        // second choice in the meantime would run Dress twice.
        figures_.StopEventsTracking();
        // The theatre is asked for once the wardrobe is there, and Dress runs when both are. The
        // name is captured by value, because the callbacks outlive the reference passed in.
        LoadInTurn(*this, studio_.wardrobe, [this, name] { Load(studio_.theatre, [this, name] { Dress(name); }); });
    }

    void Dress(const std::string& figure) {
        figures_.CloseDialog();
        background_->RemoveFromParent();
        background_ = AddBackground(studio_.dressingBackground.texture(), Fit::MIDDLE);
        // The foyer is also one of the groups for the gallery. While that is loading or open the
        // group has to stay, and BackFromGallery unloads it later.
        if (!isGalleryWanted_)
            studio_.foyer.Unload();
        // The height passed here lies just below the back button. With the button at y 25 and 100
        // high it is 25 + 110 = 135.
        dressing_.emplace(*this, studio_, *page_, figure, back_->y() + 1.1 * back_->height(), *coins_,
                          Bind([this] { TakePhoto(); }));
        activity().gameInfo().ShowInterstitialAd();
    }

    void TakePhoto() {
        // No new tap can open the gallery from here on, but a load begun by an earlier tap may
        // still end in OpenGallery, which therefore looks at shoot_.
        galleryButton_->SetTouchable(false);
        shoot_.emplace(*this, studio_, dressing_->figure(), *galleryButton_, coins_, dressing_->collectedCoins());
    }

    // ---- the gallery ----

    void UpdateGalleryButtonVisibility() { galleryButton_->SetVisible(studio_.gallery->PhotosNumber() > 0); }

    void GalleryClicked() {
        activity().gameInfo().soundMngr().PlayClickSound();
        // The first tap finds false and leaves true behind. Later taps return here until
        // BackFromGallery resets the flag, so the loads are not started twice.
        if (std::exchange(isGalleryWanted_, true))
            return;
        LoadInTurn(*this, studio_.wardrobe, [this] { LoadInTurn(*this, forTheGallery_, [this] { OpenGallery(); }); });
    }

    void OpenGallery() {
        // The gallery was never shown in this case. BackFromGallery still clears the flag and
        // unloads the groups, and it leaves the page alone because that never left the screen.
        if (shoot_)
            return BackFromGallery();   // the camera was faster
        GalleryGrid& gallery = *studio_.gallery;
        gallery.InitGrid(*studio_.buttons.Atlas(), *studio_.frames.Atlas(), studio_.buttons.Get("back"),
                         studio_.choiceBackground.texture());
        gallery.SetBackground(studio_.dressingBackground.texture());
        gallery.GalleryImageFooterUpdate = [this](Container& footer, DisplayObject& photo) {
            shareFooter_.UpdateImageFooter(footer, photo);
        };
        gallery.BackButtonHandler = Bind([this] { BackFromGallery(); });
        page_->RemoveFromParent();
        Character::instance().RemoveFromParent();
        screen().AddChild(studio_.gallery);
        activity().gameInfo().ShowInterstitialAd();
    }

    void BackFromGallery() {
        isGalleryWanted_ = false;
        studio_.framing.Unload();
        // Makes up for the unloading that Dress skips while the gallery is wanted. Without
        // dressing_ the child is still choosing a figure, and the foyer stays.
        if (dressing_)
            studio_.foyer.Unload();
        UpdateGalleryButtonVisibility();
        if (!page_->parent())
            screen().AddChild(page_);
    }

    void ReportShareEvent(const std::string& app) {
        activity().gameInfo().ReportEventWithParam("share_press_tool",
                                                   app == ShareFooter::ANY_APP ? "global_share_tool" : app);
    }

    void Paused() override {
        if (shoot_)
            shoot_->FinishPhoto();   // the app may never come back
    }

    void Stop() override {
        // Leaving in the middle of a shoot completes the photo too, before anything is cleared.
        Paused();
        studio_.costs.ClearTrackers();
        // The gallery outlives the visit, and this handler holds a pointer to the visit and uses
        // its shareFooter_.
        studio_.gallery->GalleryImageFooterUpdate = nullptr;
    }

    // Declared first, since forTheGallery_ and shareFooter_ are initialised from it.
    DressingStudio& studio_;
    const DressingStudio::Groups forTheGallery_{&studio_.framing, &studio_.theatre, &studio_.foyer};   // largest first
    Ref<Image> background_;
    Ref<Container> page_ = Create<Container>();   // leaves the screen for the gallery
    Ref<Image> back_;
    Ref<Image> galleryButton_;
    Ref<CoinsCounter> coins_ = CoinsCounter::ForGame();
    Dialog figures_{XmlElement::Parse(BODY_CHOICE), {.isModal = false}};
    ShareFooter shareFooter_{*studio_.buttons.Atlas(), SHARE_MESSAGE_PREFIX,
                             [this](const std::string& app) { ReportShareEvent(app); }};
    bool isGalleryWanted_ = false;   // from the tap on its button until it is closed
    // These two come last so that they are destroyed first: dressing_ was given page_ and coins_,
    // and shoot_ was given the figure of dressing_.
    std::optional<DressingPage> dressing_;
    std::optional<PhotoShoot> shoot_;
};

StyleDressingActivity::StyleDressingActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_HAS_AD_BANNER), studio_(xml, assets()) {
    EnableLoadingPage = true;
}

void StyleDressingActivity::Load(Callback onLoadComplete) {
    // Shared by the two loads, which may finish in either order; the caller hears of it once both
    // are done.
    const Callback oneIsLoaded = AfterCalls(2, std::move(onLoadComplete));
    MiniGame::Load(oneIsLoaded);
    studio_.foyer.Load(oneIsLoaded);
}

bool StyleDressingActivity::isPlayable() const {
    // The foyer is asked about separately because it is loaded separately, and Dress may have
    // unloaded it during an earlier visit.
    return MiniGame::isPlayable() && studio_.foyer.isComplete();
}

std::unique_ptr<Visit> StyleDressingActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
