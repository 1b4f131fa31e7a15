#pragma once

#include "Brastel/SceneInfra/Loading/FrameWorker.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Widgets/ScrollContainer.h"
#include "QuillamoreApp/Chooser/PictureCard.h"
#include "QuillamoreApp/Daily/DailyCalendar.h"
#include "QuillamoreApp/Daily/DailyPictureStates.h"
#include "QuillamoreApp/Pictures/PictureCatalog.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <vector>

namespace QuillamoreApp {

/// A picture for each day, the newest first, below the months they belong to. A tap on a month folds it up.
///
///     daily_ = std::make_unique<DailyImageScroller>(stage, *catalog.DailyCategory(), look, host, isFirstRun);
///     stage.AddChild(daily_->CreateScroller(height));     // its cards follow, one in each step …
///     daily_->CreateScroller(height, place);              // … except those that it takes to be scrolled there
///     daily_->RemoveScrollImages();
///
/// What it does not know itself, it asks its host.
class DailyImageScroller {
public:
    struct Look {
        Ref<TextureAtlas> atlas;   // days, months, cards
        Ref<Texture> hidden;       // of a picture that is a secret
        std::uint32_t columns;
        double gap;
        bool areCoinsInUse;   // then no picture waits for a video
    };
    class Host {
    public:
        virtual ~Host() = default;
        virtual bool isPainted(const PictureId& picture) const = 0;
        virtual void ShowPainting(PictureCard& card) = 0;            // when it has been read
        virtual Ref<Image> GetImage(const PictureId& picture) = 0;   // in grey
        virtual Ref<Texture> LockTexture() const = 0;
        virtual void Choose(const PictureId& picture, const std::string& event, bool isHidden) = 0;
        virtual void OfferVideo(PictureCard& card, bool isHidden, Callback onReward, Callback tryAgain) = 0;
        virtual void OpenChosen() = 0;
    };

    DailyImageScroller(Stage& stage, const PictureCategory& category, Look look, Host& host, bool isFirstRun);
    ~DailyImageScroller();

    Ref<ScrollContainer> CreateScroller(double height, Point place = {});
    void RemoveScrollImages();
    void StopFilling() { worker_.StopAll(); }   // the days that are missing stay away until it is created anew
    const Ref<ScrollContainer>& scroller() const { return scroller_; }   // null before the first one was made

    void StartTrackers();
    void StopTrackers();

    bool HasNew() const { return states_.hasNew(); }
    int NewCounter() const { return newCounter_; }
    bool isHidden(const std::string& picture) const { return states_.StateOf(picture).isHidden; }

private:
    class MonthBlock;
    void BuildNextMonth();
    void BuildNextCard();
    void MonthDone();
    Ref<PictureCard> CreateCard(const DailyPicture& day);
    void AddBadges(PictureCard& card, int day, const DailyPictureStates::State& state);
    void ImageClickHandler(PictureCard& card);
    void Open(PictureCard& card);

    Stage& stage_;
    const PictureCategory& category_;
    Look look_;
    Host& host_;
    bool isFirstRun_;
    DailyPictureStates states_;
    int newCounter_ = 0;

    Ref<ScrollContainer> scroller_;
    std::vector<DailyMonth> months_;
    std::map<int, bool> areMonthsFolded_;   // stays when the scroller is created anew
    std::vector<Ref<MonthBlock>> blocks_;   // the last one is being built
    std::vector<Ref<PictureCard>> cards_;
    FrameWorker worker_{stage_};
};

}   // namespace QuillamoreApp
