#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/NailFiling.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/NailPainting.h"

namespace Brastel {

/// The close-up of the nail salon: one nail at a time is filed and shaped, or painted and decorated.
///
///     editor_.EditDoneHandler = [this] { … };
///     editor_.BackHandler = [this] { … };
///     editor_.Init(3, handColor, NailType::SHARP);     // it is on the screen until it calls one of the two
///
/// It works on the fingers that it is given. One editor serves a whole stay in the salon.
class NailEditor {
public:
    NailEditor(Visit& visit, const NailSupplies& supplies, HandFingers& fingers);

    void Init(std::uint32_t nailNumber, std::uint32_t handColor, NailType mode);
    bool isOpen() const { return bench_.layer->parent() != nullptr; }
    NailType EditorType() const { return mode_; }
    std::uint32_t CollectedCoins() const { return collectedCoins_; }

    Callback EditDoneHandler;   // the work of the mode is complete on all five nails
    Callback BackHandler;       // left before that

private:
    void AddCorner();
    Ref<Image> AddOnwardButton(const std::string& name);

    void UpdateNailImage();
    void NailFiled();
    void NailDecorated();
    bool IsEditingCompleted() const;
    void ShowWayOn();
    void Pulse(Image& button);
    void Hide(Image& button);
    void ReportPhase(const std::string& phase) const;

    void NextHandler();
    void Leave();
    void LeaveNail();

    NailBench bench_;
    NailFiling filing_{bench_, {.onFiled = [this] { NailFiled(); }, .onShapesOffered = [this] { ShowWayOn(); }}};
    NailPainting painting_{bench_};
    NailType mode_ = NailType::BROKEN;
    std::uint32_t collectedCoins_ = 0;
    Ref<CoinsCounter> coins_;
    std::vector<Ref<Texture>> radarPictures_;
    Ref<Image> radar_;   // which of the five fingers this is
    Ref<Image> next_;
    Ref<Image> done_;
};

/// The two things that stand in the upper corners of the salon and of its editor.
Ref<Image> NewSalonButton(GameAtlas& atlas, std::string_view name, double scale);
Ref<CoinsCounter> NewSalonCounter(const Visit& visit);
constexpr double SALON_MARGIN = 25;   // design units

}   // namespace Brastel
