#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/FoodRow.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/FoodShop.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/MiniSceneInterface.h"

namespace Brastel::PetCare {

/// Whether food that was let go there is in the mouth.
bool IsInMouth(const Rectangle& food, const Rectangle& mouth);

/// The kitchen: the lamb stands behind the table and eats what is brought to its mouth, for as long as the child likes.
class EatScene : public MiniSceneInterface, private FoodRow::Eater {
public:
    explicit EatScene(GamePlay& play);
    void Start() override;
    void End() override;
    WayBack wayBack() const override { return WayBack::AT_ONCE; }

private:
    enum class Mouth { CLOSED, OPEN, EATING };

    void LayTable(const std::string& foodInFront = "");
    void FoodComes() override;
    std::optional<std::uint32_t> FoodDropped(const std::string& food, const Rectangle& place) override;
    void FoodIsBack() override;
    void Chew(const std::string& motion, bool isSpicy);

    void EmptyPlateTapped() override { OpenShop("dish_plus"); }
    void OpenShop(const std::string& from);
    void VideoPlateTapped() override;

    Pet animal_;
    Mouth mouth_ = Mouth::CLOSED;
    Ref<Gauge> progressBar_;
    Ref<Image> fridge_;
    Ref<FoodRow> row_;
    FoodShop shop_{play_, *this, [this] { LayTable(); }};
    CallbackScope videos_;
};

}   // namespace Brastel::PetCare
