#include "Brastel/Animation/Games/Cooking/Farmer/FarmSowing.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr double MOUND_SECONDS = 2;
constexpr double SINK_SECONDS = 2;

}   // namespace

FarmSowing::FarmSowing(FarmField& field, Point button, SoundId seedDrop, Callback onDone)
    : field_(field),
      seedDrop_(seedDrop),
      onDone_(std::move(onDone)),
      seedsBag_(field.visit, button, [this] { SeedsBagTouchHandler(); }) {
    for (FarmingRowInfo& row : field.rows)
        AddMounds(row);

    const FarmingRowInfo& top = field.rows[0];
    const Ref<Image> bag = field.AddPicture("seeds_bag", 0.6 * field.visit.scale());
    bag->SetRotation(PI / 2);
    seedsBag_.FlyIn(
        bag, {top.mounds.back().box.center().x - bag->width() / 2, top.y - bag->height() - 60 * field.visit.scaleY()});
}

void FarmSowing::AddMounds(FarmingRowInfo& row) {
    Visit& visit = field_.visit;
    const double scale = 0.5 * visit.scaleY();
    const Rectangle picture = Create<Image>(field_.atlas.Get("soil"))->OwnBounds();
    for (const double x : FarmRules::MoundPlaces(visit.stageWidth(), visit.scaleX(), picture.width * scale)) {
        FarmingRowInfo::Mound& mound = row.mounds.emplace_back();
        mound.box = {x, row.y, picture.width * scale, picture.height * scale};
        mound.soil = field_.AddPicture("soil", 0);
        mound.soil->SetPosition({mound.box.center().x, mound.box.bottom()});
        visit.animator().Animate(*mound.soil, MOUND_SECONDS).MoveTo(x, row.y).ScaleTo(scale);
    }
    if (row.mounds.empty())
        throw std::invalid_argument("The farm's \"soil\" is too wide for a row");
}

void FarmSowing::SeedsBagTouchHandler() {
    for (FarmingRowInfo& row : field_.rows)
        for (FarmingRowInfo::Mound& mound : row.mounds)
            if (!mound.seed && field_.IsOver(seedsBag_.picture(), *mound.soil))
                return Sow(mound);
}

void FarmSowing::Sow(FarmingRowInfo::Mound& mound) {
    Visit& visit = field_.visit;
    mound.seed = field_.AddPicture("seed", 0.3 * visit.scale());
    mound.seed->SetPosition({mound.box.center().x - mound.seed->width() / 2, mound.box.y});
    visit.animator().Animate(*mound.seed, SINK_SECONDS).Y(mound.box.y + 0.6 * mound.box.height);
    visit.sounds().Play(seedDrop_);
    if (++currSeedsNum_ < field_.moundCount())
        return;
    seedsBag_.FlyBack();
    CallOnce(onDone_);
}

}   // namespace Brastel
