#include "Brastel/Animation/Games/Cooking/Farmer/FarmField.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {

void ReleaseFarmPicture(Ref<Image>& picture) {
    if (picture)
        std::exchange(picture, nullptr)->RemoveFromParent();
}

std::string FarmingRowInfo::productName() const {
    return productType == ONION_PRODUCT ? "onion" : productType == RADISH_PRODUCT ? "radish" : "cabbage";
}

void FarmingRowInfo::Reset() {
    for (Ref<Image>& groove : grooves)
        ReleaseFarmPicture(groove);
    for (Mound& mound : mounds)
        for (Ref<Image>* const picture : {&mound.soil, &mound.seed, &mound.plant, &mound.product})
            ReleaseFarmPicture(*picture);
    grooves.clear();
    currAvailableGroove = 0;
    mounds.clear();
}

FarmField::FarmField(Visit& visit, GameAtlas& atlas) : visit(visit), atlas(atlas) {
    for (int row = 0; row < FarmRules::NUM_FARMING_ROWS; ++row)
        rows[row].y = FarmRules::RowTop(row, visit.scaleY(), visit.activity().gameInfo().isAdsEnabled());
}

Ref<Image> FarmField::AddPicture(const std::string& name, double scale) const {
    const Ref<Image> picture = visit.screen().AddImage(atlas.Get(name), {});
    picture->SetName(name);
    picture->SetScale(scale);
    picture->SetTouchable(false);
    return picture;
}

double FarmField::wheelLine(int row) const {
    return rows[row].y + 0.9 * FarmRules::ROW_HEIGHT * visit.scaleY();
}

bool FarmField::IsOver(const DisplayObject& tool, const DisplayObject& thing) const {
    return tool.StageBounds().Intersection(thing.StageBounds()).area() > 0.5 * rows[0].mounds[0].box.area();
}

}   // namespace Brastel
