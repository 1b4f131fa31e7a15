#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <functional>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace Brastel {

/// A hand that shows the child what to do: where to tap, what to press long, where to drag.
///
///     HintManager hint_{HintHand(), 1, HintManager::ENDLESS};
///     hint_.Start();
///     hint_.Show(door);
///     hint_.Click(1);
///     hint_.Wait(2);
///     …
///     hint_.Stop();     // touches alone do not send it away
///
/// One step after the other, and all of them again until the repeat count is passed. A hand whose parent is not on the
/// stage waits.
class HintManager {
public:
    static constexpr std::uint32_t ENDLESS = 0xFFFFFFFF;
    using Pivot = std::pair<std::string, std::string>;   // as Utils::AlignPivots has it

    explicit HintManager(Ref<Texture> hand, double scale = 1, std::uint32_t repeatCount = 1,
                         const std::optional<Pivot>& pivot = std::nullopt, Container* parent = nullptr);
    ~HintManager();

    void Start();   // with an empty queue
    void Stop();
    void Pause();   // hides the hand; what it is doing comes to its end
    void Resume();
    void Skip() { ++startedSteps_; }
    void ResumeAfterSkip();
    void Dispose();   // after Stop

    void Show(Point point);
    void Click(std::uint32_t count);
    void ContinousClick(std::uint32_t count);
    void Move(Point point, double seconds);
    void Wait(double seconds);
    void Run(Callback function);
    void Hide();
    void Rotate(double radians, std::uint32_t count);

    double HintWidth() const;   // on the screen
    double HintHeight() const;

    // ---- whole hints; the tip of the hand touches the points ----
    static void ShowClickHint(HintManager& manager, Point point);
    static void ShowContinousClickHint(HintManager& manager, Point point);
    static void ShowMoveHint(HintManager& manager, std::optional<Point> from, Point to, double seconds, double pause);
    static void ShowTweenHint(HintManager& manager, Point point, double radians);
    /// Dims the stage except for a disc. The caller takes it away.
    static Ref<Container> HintArea(Point point, double radius);

private:
    using Step = std::function<void()>;
    void AddHandStep(Step step);   // left out when there is no hand any more
    void TakeNextStep();
    void FinishAfter(double seconds);
    Callback StepEnd();   // begins a step that takes time
    double restingScale() const;

    Ref<Texture> texture_;
    Ref<Image> hand_;
    double scale_;
    std::uint32_t repeatCount_;
    Weak<Container> parent_;
    std::vector<Step> queue_;
    std::uint32_t startedSteps_ = 0;
    std::uint32_t lastStep_ = 0;   // of those that take time
    bool isFree_ = true;           // none is in progress
    Ref<Animator> animator_ = Create<Animator>();
    Listener<FrameEvent> frames_{[this](FrameEvent&) { TakeNextStep(); }};
};

}   // namespace Brastel
