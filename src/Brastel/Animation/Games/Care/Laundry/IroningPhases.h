#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryPhase.h"
#include "Brastel/Animation/Games/Care/Laundry/LaundryThings.h"

#include <list>

namespace Brastel {

/// One cloth goes from the basket onto the board; the others will follow by themselves.
class BeforeIroningPhase : public LaundryPhase {
public:
    /// The load comes back with the chosen cloth first.
    BeforeIroningPhase(const LaundryDay& day, LaundryLoad load, std::function<void(const LaundryLoad&)> onChosen);

private:
    void ShowBoardHint();
    void Drop(LaundryCloth& cloth);

    LaundryLoad load_;
    std::function<void(const LaundryLoad&)> onChosen_;
    LaundryLayer room_{day_.visit, files_.beforeIroning, *scene_, {"cl", "white_basket", "color_basket"}};
    Ref<Image> board_ = room_["ironing board"];
    Ref<LaundryBasket> basket_;
    std::list<LaundryCloth> clothes_;
};

/// The clothes slide onto the table one after the other, and are ironed until no wrinkle is left.
class IroningPhase : public LaundryPhase {
public:
    IroningPhase(const LaundryDay& day, LaundryLoad load, double homeButtonBottom, Callback onIroned);

private:
    void ArrangeTable(double top);
    void BringCloth();
    void MoveIron();
    void KeepIronOnTable();
    void ShowProgress();
    void FinishCloth();
    void SendClothAway();

    LaundryLoad load_;
    Callback onIroned_;
    LaundryLayer layer_{day_.visit, files_.ironing, *scene_, {"loading", "load2", "wrinkle_template"}};
    Ref<Image> table_ = layer_["ironing table"];
    Ref<Image> iron_ = layer_["iron"];
    Point ironStart_;

    std::size_t ironedClothes_ = 0;
    Ref<Container> cloth_;   // with its wrinkles
    Ref<Image> wrinklesImage_;
    Wrinkles wrinkles_;
    Weak<ParticleSystem> ironParticle_;
    bool canPlayIroningSound_ = true;
    DragDropTracker ironTracker_{nullptr, [this] { KeepIronOnTable(); }, [this] { MoveIron(); }};
};

}   // namespace Brastel
