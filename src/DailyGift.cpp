/*
 * Decides whether a present is due, shows it as a popup with two boosters, and stores the day once
 * it is taken. GiveGift compares the clock with the stored time, works out the day in the row, and
 * calls ChooseBoosters and Show. The button then leads to Take, which closes the popup, writes the
 * settings and tells the caller. Since nothing is written about a present before Take, an untaken
 * one stays due.
 */
#include "DailyGift.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Popups/PopIn.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/DeviceFacts.h"

using namespace Brastel;

namespace {

constexpr const char* LAST_ENTER = "LastEnter";
constexpr const char* LAST_DAY = "EnterDay";
constexpr std::uint32_t DAYS_IN_A_ROW = 7;
constexpr const char* BOOSTERS[] = {"magic_on", "focus_on", "snail_color_on"};

// In design units
constexpr double CUP_TOP = 29;
constexpr double GAP = 20;
constexpr double SLOT_MARGIN = 70;

constexpr double WIDTH = 0.75;   // of the stage

}   // namespace

// With nothing stored, the last visit counts as just over a day ago, so the very first visit
// brings a present, for day 0 % 7 + 1 = 1.
DailyGift::DailyGift(const TextureAtlas& atlas)
    : atlas_(atlas), lastEnter_(LAST_ENTER, NowMs() - ONE_DAY - 2), lastDay_(LAST_DAY, 0) {}

void DailyGift::GiveGift(GiftTaken giftTackenHandler) {
    now_ = NowMs();
    // The elapsed time becomes 0, so the next present is due one day from now.
    if (lastEnter_.value().AsNumber() > now_)
        lastEnter_.SetValue(now_);   // the clock ran ahead, and must not keep presents away until then
    const double elapsed = now_ - lastEnter_.value().AsNumber();
    if (elapsed < ONE_DAY)
        return;
    // Between one and two days since the last present the row goes on: day 3 leads to 4, and 7 to
    // 7 % 7 + 1 = 1. Any later it starts again at 1.
    const bool isInARow = elapsed <= 2 * ONE_DAY;
    day_ = isInARow ? lastDay_.value().AsUnsigned() % DAYS_IN_A_ROW + 1 : 1;
    giftTackenHandler_ = std::move(giftTackenHandler);
    ChooseBoosters();
    Show();
}

void DailyGift::ChooseBoosters() {
    const std::vector<std::int32_t> kinds = Utils::PickFromRandomRange(2, 0, 2);
    // The two counts share out the day, the larger half first: day 5 gives 3 and 2. Day 1 would
    // give 1 and 0, so the second is raised to 1.
    const std::uint32_t first = (day_ + 1) / 2;
    boosters_ = {{{BOOSTERS[kinds[0]], first}, {BOOSTERS[kinds[1]], std::max(day_ - first, 1u)}}};
}

void DailyGift::Show() {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const double scale = context.scale();
    const Ref<Image> background = Add("pop_up_bg");
    const double width = background->width();
    double top = CUP_TOP * scale;
    // Stacks the parts downwards; afterwards `top` is where the booster slots begin.
    for (const char* part : {"cup", "Lucky_you", "Get_daily_reward"}) {
        const Ref<Image> image = Add(part);
        image->SetPosition({(width - image->width()) / 2, top});
        top += image->height() + GAP * scale;
    }
    const Image square(atlas_->Find("square"));   // only its size counts
    const double slotWidth = square.width() * scale;
    const double slotHeight = square.height() * scale;
    AddBooster(boosters_[0], {SLOT_MARGIN * scale, top, slotWidth, slotHeight});
    AddBooster(boosters_[1], {width - slotWidth - SLOT_MARGIN * scale, top, slotWidth, slotHeight});

    const Ref<Image> button = Add("get");
    button->SetPosition({(width - button->width()) / 2, background->height() - GAP * scale - button->height()});
    get_.StartTracking(button).AnswerBack();

    SetWidth(WIDTH * context.stage().width());
    // Keeps the proportions after the width alone was set.
    SetScaleY(scaleX());
    dimLayer_ = PopIn(*this);
}

Ref<Image> DailyGift::Add(const std::string& texture) {
    const Ref<Image> image = AddImage(atlas_->Find(texture), {});
    image->SetName(texture);
    image->SetScale(GameInfo::gloablGameInfo().scale());
    return image;
}

/// In the middle of its place, with its count on the lower edge.
void DailyGift::AddBooster(const Booster& booster, Rectangle slot) {
    Utils::CenterAt(*Add(booster.texture), slot.center());
    Utils::CenterAt(*Add("x" + std::to_string(booster.count)), {slot.center().x, slot.bottom()});
}

// The handler runs between setting the day and flushing, so what it changes in the settings is
// stored along with it. It gets now_ from GiveGift, not the time of the tap, as the start of the
// next wait.
void DailyGift::Take() {
    const Ref<DailyGift> self(*this);   // only the stage keeps it
    get_.StopTracking();
    Utils::Destroy(dimLayer_);
    Utils::Destroy(self);
    Application::instance().SwallowSecondTap();
    KeyValueStore& settings = GameInfo::gloablGameInfo().setting().appSettingObject();
    settings.Set(LAST_DAY, day_);
    settings.Set(LAST_ENTER, now_);
    CallOnce(giftTackenHandler_, boosters_[0].texture, boosters_[0].count, boosters_[1].texture, boosters_[1].count);
    settings.FlushOrReport();   // the present and its day, or neither
}
