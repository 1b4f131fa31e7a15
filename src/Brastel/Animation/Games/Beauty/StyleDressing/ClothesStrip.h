#pragma once

#include "Brastel/Animation/Games/Beauty/StyleDressing/DressedFigure.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <list>

namespace Brastel {

/// The things of one category, on cards along the lower edge. A card is tapped, or its thing is dragged to the figure.
///
/// A card shows "card_NAME" where the atlas has it: the thing drawn at that size.
class ClothesStrip {
public:
    using OnChoice = std::function<void(const Ref<Texture>& item)>;

    /// Things are dragged within `page`.
    ClothesStrip(Visit& visit, DressingStudio& studio, const DressingStudio::Category& category, Container& page,
                 DressedFigure& figure, OnChoice onChoice);

    const Ref<ScrollContainer>& view() const { return scroller_; }
    void Close();   // for good; it stays in sight

    bool areCoinsGiven = false;

private:
    struct Card {
        Card(ClothesStrip& strip, Ref<Texture> item);
        Ref<Texture> item;
        ButtonClickTracker tap;
        DragDropImageTracker drag;
        Weak<Image> copy;
    };
    void AddRemoveButton(Ref<Texture> texture, double width);
    void AddCard(const Ref<Texture>& item, double width, ItemsCostManager& costs, Container& page);
    void StartDrag(Card& card, Image& copy);
    void Drag(Card& card, Image& copy);
    void Drop(Card& card, Image& copy);

    Visit& visit_;
    const DressingStudio::Category& category_;
    DressedFigure& figure_;
    OnChoice onChoice_;
    Ref<ScrollContainer> scroller_;
    ButtonClickTracker remove_{[this] { figure_.TakeOff(category_.prefix); }};
    std::list<Card> cards_;
};

}   // namespace Brastel
