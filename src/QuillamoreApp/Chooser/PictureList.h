#pragma once

#include "Brastel/SceneInfra/Loading/FrameWorker.h"
#include "Platform/Widgets/ScrollContainer.h"
#include "QuillamoreApp/Chooser/PictureCard.h"

#include <functional>
#include <vector>

namespace QuillamoreApp {

/// Cards in rows, to be scrolled up and down.
///
/// All cards are there at once, still empty; then each step finishes one, so that a list of any length opens without a
/// pause. A list that nobody looks at has no cards.
///
///     auto list = Create<PictureList>(stage, pictures, PictureList::Look{.columns = 2, .gap = 15, …});
///     list->Fill([this](PictureCard& card) { ShowPicture(card); });
///     list->Clear();
class PictureList : public ScrollContainer {
public:
    struct Look {
        std::uint32_t columns;
        double gap;
        Ref<Texture> card;
        Ref<Texture> waiting;   // turns on a card that is not finished yet
    };
    using Finish = std::function<void(PictureCard&)>;

    PictureList(Stage& stage, std::vector<PictureId> pictures, Look look);

    void Fill(Finish finish);
    void Clear();
    void StopFilling() { worker_.StopAll(); }   // the others stay empty
    bool isFilled() const { return !cards_.empty() && finishedCount_ == cards_.size(); }
    bool isEmpty() const { return cards_.empty(); }

    void StartTrackers();   // all cards react
    void StopTrackers();

private:
    void AddCards();
    void FinishNextCard(const Finish& finish);

    std::vector<PictureId> pictures_;
    Look look_;
    std::vector<Ref<PictureCard>> cards_;
    std::size_t finishedCount_ = 0;
    FrameWorker worker_;
};

/// The width of a card that shares a row with others, with gaps between them and at both ends.
double CardWidth(double rowWidth, std::uint32_t columns, double gap);

}   // namespace QuillamoreApp
