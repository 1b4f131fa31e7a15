/*
 * Runs a visit to the mole hunt outside the rounds themselves: an opening scene, a hammer shop and
 * the way into and out of the game play. Play moves between these by closing one dialog and
 * showing another, and it builds a fresh Moles::GamePlay for each tap on the Play button. Whether
 * gamePlay_ holds a value tells the rest of the class that a game is on. The coins counter is
 * shared by the top view, the shop and the game play, and the creatures' pool outlives a single
 * game.
 */
#include "Brastel/Animation/Games/Hunting/Moles/AnimalsHunterNew.h"

#include "Brastel/Animation/Games/Hunting/Moles/Cards.h"
#include "Brastel/Animation/Games/Hunting/Moles/GamePlay.h"
#include "Brastel/Wrappers/RewardedVideo.h"

#include <algorithm>

namespace Brastel {

AnimalsHunterNew::AnimalsHunterNew(const XmlElement& xml)
    : MiniGame(RequiredText(xml, "id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      kit_(assets(), xml) {
    EnableLoadingPage = true;
}

class AnimalsHunterNew::Play : public Visit {
public:
    explicit Play(AnimalsHunterNew& game) : Visit(game), kit_(game.kit_), context_(game.gameInfo()) {
        menus_->AddChild(AddBackground(kit_.backgrounds.texture(), Fit::MIDDLE));
        // menus_ goes in before the top view, so the back button and the coins lie above it.
        // GamePlay later puts its board at index 0, beneath both.
        screen().AddChild(menus_);
        ShowTopView();
        ShowOpeningScene();
    }

private:
    void Start() override { context_.ShowAdBanner(); }
    void Stop() override { context_.HideAdBanner(); }
    void Paused() override { PauseGame(true); }
    void Resumed() override { PauseGame(false); }
    void PauseGame(bool isPaused) {
        if (gamePlay_)
            gamePlay_->SetPaused(isPaused);
    }

    void Show(Dialog& dialog, Container& parent, Callback onLoaded = nullptr) {
        dialog.SetAtlas(kit_.main.Atlas());
        dialog.ShowDialog(
            {.onLoaded = std::move(onLoaded), .parent = &parent, .animatesPositions = true, .isAllTouchable = true});
    }

    void ShowTopView() {
        topView_.Init({{"back", Bind([this] { OnBackClicked(); })}}, {{"coins_counter", coins_}});
        Show(topView_, screen());
    }

    // ---- the opening scene ----

    void ShowOpeningScene() {
        // Destroying the game play takes its board off the screen. Coming from the shop there is
        // none, and the reset does nothing.
        gamePlay_.reset();
        shop_.CloseDialog();
        opening_.CloseDialog();   // two fingers can take two ways here
        menus_->SetVisible(true);
        // The hammer picture lies on top of its button, so both need the same handler.
        const Callback openShop = Bind([this] { OnShopButtonClicked(); });
        // Filled anew at each return, because the hammer in use and the best score may have
        // changed since the last time.
        opening_.Init(
            {{"Play", Bind([this] { OnPlayButtonClicked(); })}, {"hammer1", openShop}, {"hammer_button", openShop}},
            {{"hammer1", kit_.main.NewImage(Moles::AnimalHunterInfo::GetCurrentHammer())}},
            {{"score", Moles::AnimalHunterInfo::GetBestScore()}});
        Show(opening_, *menus_);
        PlaceHammerButton();
        PulsePlayButton();
    }

    // Moves the button to the lower right corner and centres the hammer on it. On a stage of 1400
    // by 800, a button of 200 by 150 lands at x = 1400 - 200 - 20 = 1180 and y = 800 - 150 - 140 =
    // 510; a hammer of 100 by 90 then goes to 1230, 540. If either object is absent, both stay
    // where the dialog put them.
    void PlaceHammerButton() {
        const Ref<DisplayObject> button = opening_.DialogPositioner().GetObjectAtPosition("hammer_button");
        const Ref<DisplayObject> hammer = opening_.DialogPositioner().GetObjectAtPosition("hammer1");
        if (!button || !hammer)
            return;
        const double longer = std::max(stageWidth(), stageHeight());
        button->SetPosition(
            {stageWidth() - button->width() - longer / 70, stageHeight() - button->height() - longer / 10});
        hammer->SetPosition(button->position() +
                            Point{button->width() - hammer->width(), button->height() - hammer->height()} * 0.5);
    }

    // Shrinks the button to two thirds and back without end. The shift by an eighth of its size
    // makes up for most of the shrinking towards its upper left corner: a button 120 wide becomes
    // 80 wide and moves 15 to the right.
    void PulsePlayButton() {
        if (const Ref<DisplayObject> play = opening_.DialogPositioner().GetObjectAtPosition("Play"))
            animator()
                .Animate(*play, 1, EaseIn)
                .ScaleTo(play->scale() / 1.5)
                .MoveTo(play->x() + 0.125 * play->width(), play->y() + 0.125 * play->height())
                .Repeat(Tween::ENDLESS)
                .Reverse();
    }

    void OnPlayButtonClicked() {
        activity().ReportStartEvent();
        context_.ShowInterstitialAd();
        opening_.CloseDialog();
        shop_.CloseDialog();   // it may be loading
        // Hidden but not removed, so that the background is still there when the opening scene
        // returns.
        menus_->SetVisible(false);
        gamePlay_.emplace(*this, kit_, coins_, pool_, Bind([this] { BackToOpeningScene(true); }));
        context_.soundMngr().PlayClickSound();
    }

    // ---- the hammer shop ----

    void OnShopButtonClicked() {
        context_.soundMngr().PlayClickSound();
        if (shop_.IsActive())
            return;
        Dialog::Handlers handlers;
        Dialog::Objects items;
        for (const Moles::Hammer& hammer : Moles::HAMMERS) {
            // The handler keeps a reference to the table's entry, not a copy, so HAMMERS must
            // outlive the visit.
            handlers[hammer.name] = Bind([this, &hammer] { OnHammerItemClicked(hammer); });
            items[hammer.name] =
                Moles::NewHammerItem(kit_.main, hammer, Moles::AnimalHunterInfo::GetCurrentHammer() == hammer.name,
                                     Moles::AnimalHunterInfo::IsHammerOpened(hammer.name));
        }
        shop_.Init(handlers, items);
        // The opening scene closes once the shop has loaded; closing it earlier would leave the
        // bare background in the meantime.
        Show(shop_, *menus_, Bind([this] { opening_.CloseDialog(); }));
        context_.ShowAdBanner();
    }

    // A hammer that is already open is simply taken into use. Otherwise a price above 0 is paid in
    // coins: at a price of 300, 299 coins change nothing and 300 are enough. Without such a price
    // the hammer takes a video on a mobile device and opens at once elsewhere.
    void OnHammerItemClicked(const Moles::Hammer& hammer) {
        if (Moles::AnimalHunterInfo::IsHammerOpened(hammer.name))
            return SelectItem(hammer, true);
        if (hammer.price > 0) {
            if (coins_->Value() < std::uint32_t(hammer.price))
                return;
            Moles::AnimalHunterInfo::BuyHammer(hammer);
            coins_->ShowPayment(hammer.price);
        } else if (context_.isMobileDevice()) {
            return OfferVideo(hammer);
        } else {
            Moles::AnimalHunterInfo::OpenHammer(hammer.name);
        }
        context_.ReportRewardedVideoCompletion(activity().name());
        context_.soundMngr().PlayCorrectSound();
        SelectItem(hammer, true);
    }

    /// A video that was watched opens the hammer, even when the game has been left meanwhile.
    void OfferVideo(const Moles::Hammer& hammer) {
        if (!context_.isVideosEnabled())
            return;
        // Only the sound and the selection are bound to the visit; opening the hammer stays
        // outside, since it has to happen without a visit too. The shop must still be open,
        // because selecting leads back to the opening scene and would end a game begun in the
        // meantime.
        const Callback select = Bind([this, &hammer] {
            context_.soundMngr().PlayCorrectSound();
            if (shop_.IsActive())
                SelectItem(hammer, false);
        });
        PlayRewardedVideo(activity().name(), [&hammer, select] {
            Moles::AnimalHunterInfo::OpenHammer(hammer.name);
            select();
        });
    }

    void SelectItem(const Moles::Hammer& hammer, bool showInterstitial) {
        // Has to precede the return, as the opening scene reads the current hammer when it is
        // filled.
        Moles::AnimalHunterInfo::SetCurrentHammer(hammer.name);
        context_.soundMngr().PlayClickSound();
        BackToOpeningScene(showInterstitial);
    }

    // ---- going back ----

    void OnBackClicked() {
        context_.soundMngr().PlayClickSound();
        // Back goes up one step at a time: from a game after a question, from the shop directly,
        // and from the opening scene out of the visit.
        if (gamePlay_)
            AskToLeave();
        else if (shop_.IsActive())
            BackToOpeningScene(true);
        else
            End();
    }

    void Leave() override { BackToOpeningScene(true); }

    void BackToOpeningScene(bool showInterstitial) {
        ShowOpeningScene();
        // Choosing a level hides the banner, so it has to be brought back here.
        context_.ShowAdBanner();
        if (showInterstitial)
            context_.ShowInterstitialAd();
    }

    const Moles::MoleKit& kit_;
    GlobalGameInfo& context_;
    Ref<Container> menus_ = Create<Container>();
    Ref<CoinsCounter> coins_ = CoinsCounter::ForGame();
    Dialog topView_{kit_.topView, {.isModal = false}};
    Dialog opening_{kit_.openingScene, {.isModal = false}};
    Dialog shop_{kit_.hammerShop, {.isModal = false}};
    // Declared before gamePlay_, which refers to it and is therefore destroyed first. Kept for the
    // whole visit, it lets a later game reuse the creatures of an earlier one.
    Moles::AnimalsPool pool_{kit_.main};
    std::optional<Moles::GamePlay> gamePlay_;
};

std::unique_ptr<Visit> AnimalsHunterNew::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
