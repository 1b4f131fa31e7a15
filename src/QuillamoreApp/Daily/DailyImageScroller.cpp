/*
 * Builds the daily pictures as blocks of cards, a month at a time, and handles taps on them.
 * CreateScroller clears what was there and asks for the months; then BuildNextMonth starts a
 * worker whose steps run BuildNextCard, and MonthDone moves on to the next month until none is
 * left. The last of blocks_ and the entry of months_ with the same index belong together.
 * newCounter_ counts the cards with a badge for new ones and decides the flag kept in states_. A
 * tap leads through ImageClickHandler to Open, for a locked picture by way of a video.
 */
#include "QuillamoreApp/Daily/DailyImageScroller.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Chooser/PictureList.h"

namespace QuillamoreApp {
namespace {

constexpr const char* NEW_BADGE = "new";
constexpr const char* LOCK_BADGE = "video";

int DaysSince(const CalendarDay& start) {
    return DaysBetween(start, LocalDay(NowMs()));
}

}   // namespace

/// The name of a month, and below it its cards. Whoever makes it remembers whether it is folded up.
class DailyImageScroller::MonthBlock : public Container {
public:
    MonthBlock(const TextureAtlas& atlas, int month, double width, double gap, bool& isFolded)
        : isFolded_(isFolded), images_(Create<Container>()) {
        const GlobalGameInfo& context = GameInfo::gloablGameInfo();
        const double scale = context.scale();
        const auto name = Create<Image>(atlas.Find(std::to_string(month)));
        name->SetScale(scale);
        const double height = name->height() + 20 * context.scaleY();

        const auto header = Create<Container>();
        header->SetName("month_" + std::to_string(month));
        // Invisible, but it stretches the header over the whole width instead of just the triangle
        // and the name.
        const auto surface = Create<Quad>(width, height);
        surface->SetAlpha(0);
        header->AddChild(surface);
        // Both triangles get the same place, and ShowImages makes one of them visible at a time.
        for (const Ref<Image>& triangle : {open_, folded_}) {
            triangle->SetTexture(atlas.Find(triangle == open_ ? "triangle_dn" : "triangle_rt"));
            triangle->ReadjustSize();
            triangle->SetScale(scale);
            triangle->SetPosition({gap, (height - triangle->height()) / 2});
            header->AddChild(triangle);
        }
        name->SetPosition({open_->x() + open_->width() + 10 * context.scaleX(), (height - name->height()) / 2});
        header->AddChild(name);
        AddChild(header);

        images_->SetY(height + gap);
        ShowImages();
        tap_.StartTracking(header);
    }

    void Add(const Ref<PictureCard>& card, std::uint32_t columns, double gap) {
        const auto column = std::uint32_t(images_->childCount()) % columns;
        // With 3 columns the fourth card finds 3 % 3 = 0 and starts a row. rowHeight_ still
        // belongs to the row above, so this has to come before it is set anew.
        if (column == 0 && images_->childCount() > 0)
            rowY_ += rowHeight_ + gap;
        rowHeight_ = card->height();
        card->SetPosition({gap + column * (card->width() + gap), rowY_});
        images_->AddChild(card);
    }
    double rowHeight() const { return rowHeight_; }

private:
    void Toggle() {
        isFolded_ = !isFolded_;
        ShowImages();
    }
    void ShowImages() {
        // images_ is held by this block, so it outlasts its removal, and Add goes on filling it
        // while the month is folded.
        isFolded_ ? images_->RemoveFromParent() : void(AddChild(images_));
        open_->SetVisible(!isFolded_);
        folded_->SetVisible(isFolded_);
    }

    // Refers to an entry of areMonthsFolded_, so the choice outlives this block. A std::map keeps
    // such references valid when other months are added.
    bool& isFolded_;
    Ref<Container> images_;
    Ref<Image> open_ = Create<Image>();
    Ref<Image> folded_ = Create<Image>();
    double rowY_ = 0;
    double rowHeight_ = 0;
    ButtonClickTracker tap_{[this] { Toggle(); }};
};

// The category must have a start date: value() throws here without one, and CreateScroller reads
// it unchecked.
DailyImageScroller::DailyImageScroller(Stage& stage, const PictureCategory& category, Look look, Host& host,
                                       bool isFirstRun)
    : stage_(stage),
      category_(category),
      look_(std::move(look)),
      host_(host),
      isFirstRun_(isFirstRun),
      states_(DaysSince(category.startDate.value())) {}

// Defined here because blocks_ needs the complete MonthBlock, which the header only declares.
DailyImageScroller::~DailyImageScroller() = default;

// ---- building ----

/// The day may have changed while the app was open.
Ref<ScrollContainer> DailyImageScroller::CreateScroller(double height, Point place) {
    RemoveScrollImages();
    scroller_ = Create<ScrollContainer>(stage_.width(), height);
    scroller_->SetName("daily_scroller");
    scroller_->SetHorizontalScrolling(false);
    scroller_->SetLayout(ScrollLayout::VERTICAL,
                         {.gap = look_.gap, .before = look_.gap, .after = look_.gap, .isCentered = false});
    months_ = DailyMonths(*category_.startDate, LocalDay(NowMs()), int(category_.objects.size()));
    newCounter_ = 0;
    BuildNextMonth();
    // Builds cards at once until the scroller reaches far enough for the wanted place; the worker
    // adds the rest later. LayOut after each card renews maximumScroll. A stopped worker means
    // that no card is left, and BuildNextCard must not run then.
    for (; scroller_->maximumScroll().y < place.y && worker_.isWorking(); scroller_->LayOut())
        BuildNextCard();
    scroller_->SetScrollPosition(place);
    return scroller_;
}

void DailyImageScroller::BuildNextMonth() {
    // Ends the steps of the finished month. If no month follows, the worker stays stopped, and
    // that is how the others see that the building is over.
    worker_.StopAll();
    if (blocks_.size() == months_.size())
        return;
    const int month = months_[blocks_.size()].month;
    blocks_.push_back(Create<MonthBlock>(*look_.atlas, month, stage_.width(), look_.gap, areMonthsFolded_[month]));
    scroller_->content().AddChild(blocks_.back());
    worker_.Start("cards", 1, [this] { BuildNextCard(); });
}

void DailyImageScroller::BuildNextCard() {
    std::vector<DailyPicture>& left = months_[blocks_.size() - 1].days;
    // Copied, since erase destroys the element. There is one to take: DailyMonths puts a day into
    // each month it opens, and the worker moves on once a month is empty.
    const DailyPicture day = left.front();
    left.erase(left.begin());
    blocks_.back()->Add(CreateCard(day), look_.columns, look_.gap);
    if (left.empty())
        MonthDone();
}

void DailyImageScroller::MonthDone() {
    // Comes first, so that an idle worker below means the last month is complete.
    BuildNextMonth();
    // Takes back the flag that a change of day has raised if no new card has turned up so far.
    states_.SetHasNew(newCounter_ > 0);
    if (blocks_.size() == MONTHES_TO_SHOW && !worker_.isWorking())
        scroller_->SetPaging(false, 0, 2 * (blocks_.back()->rowHeight() + look_.gap));
}

Ref<PictureCard> DailyImageScroller::CreateCard(const DailyPicture& day) {
    const PictureId picture{category_.name, category_.objects[std::size_t(day.picture)].name};
    const DailyPictureStates::State state = states_.Meet(picture.name, isFirstRun_, look_.areCoinsInUse);
    const auto card =
        Create<PictureCard>(picture, look_.atlas->Find("card"), CardWidth(stage_.width(), look_.columns, look_.gap));
    // What has been painted is shown even if the picture is a secret; the hidden look is for
    // unpainted ones.
    if (host_.isPainted(picture))
        host_.ShowPainting(*card);
    else
        card->Show(state.isHidden ? Create<Image>(look_.hidden) : host_.GetImage(picture));
    AddBadges(*card, day.day, state);
    card->OnTap([this](PictureCard& tapped) { ImageClickHandler(tapped); });
    cards_.push_back(card);
    // The first new card raises the flag at once; further ones are just counted, which spares a
    // flush for each.
    if (state.isNew && ++newCounter_ == 1)
        states_.SetHasNew(true);
    return card;
}

void DailyImageScroller::AddBadges(PictureCard& card, int day, const DailyPictureStates::State& state) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    double right = card.width();
    const auto add = [&](Ref<Texture> texture, const std::string& name) {
        const Ref<Image> badge = card.AddImage(std::move(texture), {});
        badge->SetName(name);
        badge->SetScale(context.scale());
        return badge;
    };
    const auto addRight = [&](const std::string& textureName, const std::string& name) {
        const Ref<Image> badge = add(look_.atlas->Find(textureName), name);
        // Badges line up from the right edge inwards: on a card 200 wide, a day badge of 40 stands
        // at 160 and a new badge of 60 at 100. The width counts after scaling, which add has done.
        right -= badge->width();
        badge->SetX(right);
    };
    addRight("d_" + std::to_string(day), "day");
    if (state.isNew)
        addRight("new", NEW_BADGE);
    if (!state.isUnlocked)
        add(host_.LockTexture(), LOCK_BADGE)->SetX(5 * context.scaleX());
}

// ---- tapping ----

void DailyImageScroller::ImageClickHandler(PictureCard& card) {
    StopTrackers();
    const std::string& name = card.picture().name;
    const DailyPictureStates::State state = states_.StateOf(name);
    host_.Choose(card.picture(), "daily_image_selection", state.isHidden);
    if (state.isUnlocked)
        return Open(card);
    // The reward holds the card by a Ref, so it can still be unlocked and opened if the scroller
    // was cleared meanwhile. The second callback holds it weakly and does nothing once the card is
    // gone.
    host_.OfferVideo(
        card, state.isHidden,
        [this, tapped = Ref<PictureCard>(card)] {
            // Unlock does not flush by itself; MarkOpened, called by Open, does it for both.
            states_.Unlock(tapped->picture().name);
            if (DisplayObject* const lock = tapped->ChildByName(LOCK_BADGE))
                lock->RemoveFromParent();
            Open(*tapped);
        },
        [this, tapped = Weak<PictureCard>(card)] {
            if (tapped)
                ImageClickHandler(*tapped);
        });
}

void DailyImageScroller::Open(PictureCard& card) {
    states_.MarkOpened(card.picture().name);
    // The badge guards the counter: opening the same card again finds none and does not count down
    // twice.
    if (DisplayObject* const badge = card.ChildByName(NEW_BADGE)) {
        badge->RemoveFromParent();
        if (--newCounter_ == 0)
            states_.SetHasNew(false);
    }
    host_.OpenChosen();
}

void DailyImageScroller::StartTrackers() {
    for (const Ref<PictureCard>& card : cards_)
        card->StartTracking();
}

void DailyImageScroller::StopTrackers() {
    for (const Ref<PictureCard>& card : cards_)
        card->StopTracking();
}

// ---- leaving ----

void DailyImageScroller::RemoveScrollImages() {
    // Must come before the clearing, as a further step would reach for the last of the blocks.
    worker_.StopAll();
    cards_.clear();
    blocks_.clear();
    if (scroller_)
        scroller_->content().RemoveChildren();
}

}   // namespace QuillamoreApp
