/*
 * Runs a sticker tray whose items are animated figures. The figures come from a group loader that
 * the constructor builds from the tray's XML, and CreateObject hands them out by number. Opening
 * and closing the tray start and stop the sprites in it, and the remembered open state lets an
 * item made in between join the movement. Items outside the tray move only through Play.
 */
#include "Brastel/SceneInfra/DecorationItemSelector/SkeldaDecorationSelector.h"

#include <algorithm>

namespace Brastel {
namespace {

// Either tag may hold the figures; the first one wins when both are there.
XmlElement FiguresIn(const XmlElement& xml) {
    const XmlElement figures = xml.Child("skelda_animations");
    return figures ? figures : xml.Child("sk_animations");
}

}   // namespace

SkeldaDecorationSelector::SkeldaDecorationSelector(const XmlElement& xml, DropHandler onDrop, OnStart onStart,
                                                   double heightPrecentage, double startY, std::uint32_t numColumns,
                                                   Ref<Container> parent)
    : DecorationSelector(xml, std::move(onDrop), std::move(onStart), heightPrecentage, startY, numColumns,
                         std::move(parent), true),
      figures_(FiguresIn(xml)) {
    // With 8 figures, num_images="5" gives 5 items, while 12 or no attribute at all gives 8.
    const auto count = std::uint32_t(FiguresIn(xml).Children().size());
    numImages_ = std::min(count, xml.Unsigned("num_images", count));
}

void SkeldaDecorationSelector::Load(Callback onComplete, TextureAtlas* atlas) {
    // The base gets no callback, so onComplete goes to the figures' loader alone and is not passed
    // on twice.
    DecorationSelector::Load(nullptr, atlas);
    figures_.Load(std::move(onComplete));
}

void SkeldaDecorationSelector::Unload() {
    figures_.Unload();
}

Ref<DisplayObject> SkeldaDecorationSelector::CreateObject(const std::string& name, bool isForTray) {
    const Ref<SkeldaSprite> item = figures_.GetAnimation(NumberIn(name), true);
    if (!item)
        return nullptr;
    item->SetName(NumberIn(name));
    // A sticker made while the tray is open has missed SelectorOpened, so it is started here.
    if (isForTray && isOpen_)
        item->PlayAnimation();
    return item;
}

void SkeldaDecorationSelector::Play(DisplayObject& item, int times) {
    if (auto* const sprite = dynamic_cast<SkeldaSprite*>(&item))
        sprite->PlayAnimation("", times, 1, true);
}

void SkeldaDecorationSelector::SelectorOpened() {
    isOpen_ = true;
    ForEachSprite([](SkeldaSprite& sprite) { sprite.PlayAnimation(); });
}

void SkeldaDecorationSelector::SelectorClosed() {
    isOpen_ = false;
    ForEachSprite([](SkeldaSprite& sprite) { sprite.StopAnimation(); });
}

void SkeldaDecorationSelector::ForEachSprite(const std::function<void(SkeldaSprite&)>& call) const {
    // The item must be the first child of its holder, and no holder may be empty, since front()
    // needs a child.
    for (const Ref<DisplayObject>& holder : DecImages())
        if (const auto sprite = As<SkeldaSprite>(As<Container>(holder)->children().front()))
            call(*sprite);
}

}   // namespace Brastel
