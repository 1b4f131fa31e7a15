/*
 * Shows the cars in a dialog whose layout is composed as XML, and turns a tap into a selection or
 * a purchase. ShowDialog binds a handler to each slot; once the dialog has loaded, DressSlots adds
 * backgrounds, prices and the frame of the selected car. The slot names tie layout, handlers and
 * dressing together. Choices are written to the shared GameScore, from which the caller reads them
 * when the dialog closes.
 */
#include "Brastel/Animation/Games/Arcade/CarRacing/ShopDialog.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel::CarRacing {
namespace {

std::string SlotName(std::uint32_t car) {
    // Padded to two digits: car 8 is car_09 and car 9 is car_10.
    return (car < 9 ? "car_0" : "car_") + std::to_string(car + 1);
}

XmlElement ShopLayout(const std::string& atlasPath) {
    std::string text = R"(<shop mode="relative" width="768" height="1280" align_pivots="true">
        <object name="shop_bg" x="384" y="640" width="768" height="1280"/>
        <object name="shop_bg_coins_banner" x="384" y="86" width="340" height="110"/>
        <object name="selected_car_bg" x="150" y="300" width="224" height="262"/>)";
    // Three columns and four rows: car 5 stands at x 150 + 2 * 234 = 618 and y 300 + 268 = 568.
    for (std::uint32_t car = 0; car < GameScore::CAR_COUNT; ++car)
        text += "<object name='" + SlotName(car) + "' x='" + std::to_string(150 + car % 3 * 234) + "' y='" +
                std::to_string(300 + car / 3 * 268) + "' width='190' height='226'/>";
    XmlElement layout =
        XmlElement::Parse(text + R"(<object name="coins_count" x="425" y="84" width="170" height="54"/></shop>)");
    layout.Set("spritesheet_path", atlasPath);
    return layout;
}

}   // namespace

ShopDialog::ShopDialog(const std::string& atlasPath, GameScore& score, bool isFree)
    : score_(score), isFree_(isFree), dialog_(ShopLayout(atlasPath)) {}

void ShopDialog::ShowDialog(Callback onClose) {
    // A second call while the shop is open must not replace its handlers and onClose.
    if (dialog_.IsActive())
        return;
    Dialog::Handlers handlers;
    for (std::uint32_t car = 0; car < GameScore::CAR_COUNT; ++car)
        handlers[SlotName(car)] = [this, car] { CarClicked(car); };
    dialog_.Init(std::move(handlers), {}, {{"coins_count", double(score_.TotalNumOfCoins())}});
    dialog_.ShowDialog({.onClose = std::move(onClose), .onLoaded = [this] { DressSlots(); }});
}

void ShopDialog::DressSlots() {
    AssetsPositionerInfo& places = dialog_.DialogPositioner();
    // The background covers the real stage, which may be shaped differently from the 768 by 1280
    // of the layout.
    if (const Ref<DisplayObject> floor = places.GetObjectAtPosition("shop_bg")) {
        const Rectangle stage = dialog_.BackgroundObject()->StageBounds();
        floor->SetWidth(stage.width);
        floor->SetHeight(stage.height);
        floor->SetPosition(stage.center());
    }
    const Ref<DisplayObject> frame = places.GetObjectAtPosition("selected_car_bg");
    for (std::uint32_t car = 0; car < GameScore::CAR_COUNT; ++car) {
        const Ref<DisplayObject> slot = places.GetObjectAtPosition(SlotName(car));
        if (!slot)
            continue;
        Container& shelf = *slot->parent();
        shelf.AddBelow(NewLabel("car_bg", slot->position()), *slot);
        if (!isOwned(car)) {
            const Ref<Image> price = NewLabel("coin_" + std::to_string(GameScore::PriceOf(car)), slot->position());
            price->SetY(slot->y() + price->height());
            // The price lies above the slot, so a tap on it has to pass through to the car.
            price->SetTouchable(false);
            shelf.AddAbove(price, *slot);
            slot->SetAlpha(0.5);
        }
        if (frame && car == score_.SelectedCar()) {
            // The selected car is shown in full, even where the lines above have dimmed it.
            slot->SetAlpha(1);
            frame->SetPosition(slot->position());
            shelf.AddAbove(frame, *slot);
        }
    }
}

Ref<Image> ShopDialog::NewLabel(const std::string& texture, Point middle) {
    const Ref<Image> image = dialog_.CreateImage(texture);
    image->AlignPivot(0.5, 0.5);
    image->SetScale(GameInfo::gloablGameInfo().scale());
    image->SetPosition(middle);
    return image;
}

void ShopDialog::CarClicked(std::uint32_t car) {
    GameInfo::Instance().soundMngr().PlayClickSound();
    // Stored before the dialog closes, since the caller then seats the selected car. With too few
    // coins Buy changes nothing, yet the shop closes all the same.
    isOwned(car) ? score_.SetSelectedCar(car) : score_.Buy(car);
    dialog_.CloseDialog();
}

}   // namespace Brastel::CarRacing
