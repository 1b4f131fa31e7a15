#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryPhase.h"
#include "Brastel/Animation/Games/Care/Laundry/LaundryThings.h"

#include <list>

namespace Brastel {

/// The heap goes into the white and the coloured basket; then the child picks one of the two.
/// Its room stays on the screen while that one is washed.
class SortingPhase : public LaundryPhase {
public:
    struct Choice {
        LaundryLoad load;
        Ref<LaundryBasket> basket;
        Ref<Image> bottle;
        Ref<Image> cap;
    };
    SortingPhase(const LaundryDay& day, std::function<void(const Choice&)> onChosen);
    void Start() const { ReportStartPhase("sorting"); }
    double GuidesGround() const;   // the window sill, clear of clothes and baskets; without a window, the floor

private:
    struct Sorted {
        Ref<Image> cloth;
        Point place;
    };
    struct Side {
        Ref<LaundryBasket> basket;
        std::vector<Sorted> clothes = {};
    };
    double LiftAboveBanner() const;
    Side NewSide(ClothKind kind);
    Side& SideOf(ClothKind kind) { return kind == ClothKind::WHITE_CLOTH ? white_ : coloured_; }
    void HeapUpClothes();

    void PointAtBasketOf(const LaundryCloth& cloth);
    void Drop(LaundryCloth& cloth);
    void Land(const Side& side, const Sorted& sorted);
    void OfferBaskets();
    void Choose(ClothKind kind);

    std::function<void(const Choice&)> onChosen_;
    const double lift_ = LiftAboveBanner();
    LaundryLayer background_{day_.visit, files_.background, *scene_};
    LaundryLayer heap_{day_.visit, files_.sorting, *scene_, {"cl_", "clo_", "point_arrow"}, lift_};
    LaundryLayer baskets_{day_.visit, files_.baskets, *scene_, {}, lift_};
    Side white_ = NewSide(ClothKind::WHITE_CLOTH);
    Side coloured_ = NewSide(ClothKind::COLOURED_CLOTH);
    Ref<Image> arrow_ = heap_["point_arrow"];
    std::list<LaundryCloth> clothes_;
};

}   // namespace Brastel
