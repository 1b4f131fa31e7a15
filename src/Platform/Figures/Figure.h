#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Figures/Skeleton.h"

#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// A figure whose parts hang on bones and move by named animations.
///
///     auto bear = Create<Figure>(skeleton);
///     stage.AddChild(bear);
///     bear->Play("waving", 1, 1, 0.2);   // once, at its own speed, from whatever it was doing
///     bear->SetOnComplete([this] { bear_->Play("idle"); });
///
/// It moves by itself while it is on the stage, so the emptying of an animator leaves it alone. It stands still with
/// the game in whose container it lies (see SetGoverningAnimator). While an animator holds it, it moves with that
/// alone.
///
/// Children that are added later lie in front of its parts.
class Figure : public Container, public Animatable {
public:
    static constexpr int ENDLESS = 0;

    explicit Figure(Ref<Skeleton> skeleton);
    ~Figure() override;

    /// One start of an animation. It is over when its plays are, when it is stopped, or when another one starts.
    class Performance : public Counted {
    public:
        double totalSeconds() const { return totalSeconds_; }   // of all its plays; of one, when it is endless
        bool isPlaying() const { return isPlaying_; }

    private:
        friend class Figure;
        double totalSeconds_ = 0;
        bool isPlaying_ = true;
    };

    /// Without a name, or with one it does not know, the default animation. Its first pose shows at once, or with
    /// `fadeSeconds` follows smoothly from the pose the figure is in.
    Ref<const Performance> Play(std::string_view animation = {}, int times = ENDLESS, double speed = 1,
                                double fadeSeconds = 0);
    void Stop();   // the figure stays in its pose; nobody is called back
    bool isPlaying() const { return performance_ && performance_->isPlaying(); }
    const std::string& animation() const { return animationName_; }   // the one that was started last
    /// Called whenever an animation has ended by itself, until it is replaced or cleared with null.
    void SetOnComplete(Callback call) { onComplete_ = std::move(call); }

    const Skeleton& skeleton() const { return *skeleton_; }
    void AdvanceTime(double seconds) override;
    void Dispose() override;   // it stops too, and calls nobody any more

    /// What a slot shows, or null when there is no such slot. Texture, name, tint and touches are the caller's; alpha
    /// and texture too, as long as no animation changes them. Its place is the figure's. Another texture shows in its
    /// own size, with the same share of it on the joint as the picture before; in an empty slot that is its middle.
    Image* Slot(std::string_view name) const;
    std::vector<std::string> SlotNames() const;   // from back to front
    /// Says which point of the slot's picture lies on the joint, 0 … 1 from left and top: a hat's is (0.5, 1).
    void SetSlotAnchor(std::string_view slot, Point share);

    /// The slot carries any object in place of its picture, at its depth; the object's (x, y) count from the joint.
    /// False when there is no such slot.
    bool ShowInSlot(std::string_view slot, Ref<DisplayObject> object);
    Ref<DisplayObject> TakeFromSlot(std::string_view slot);   // or null; the picture shows again

    /// Comes on top of whatever the animation does with the bone. Its scale stretches the bone along (x) and across
    /// (y), with its own pictures; the bones that hang on it are carried along and keep their shape.
    ///
    ///     Create<Tween>(0.5, EaseInOut)->Number([=] { return fisher->BoneOffset("line").scaleX; },
    ///         [=](double length) { fisher->SetBoneOffset("line", {.scaleX = length}); }, 4);
    struct Offset {
        double x = 0;
        double y = 0;
        double rotation = 0;
        double scaleX = 1;
        double scaleY = 1;
    };
    Offset BoneOffset(std::string_view bone) const;
    void SetBoneOffset(std::string_view bone, const Offset& offset);
    Point BonePosition(std::string_view bone) const;   // of its joint, in the figure's own coordinates

    /// The limb that begins with that bone points to the place, or reaches for it, until it is let go.
    void SetLimbTarget(std::string_view bone, Point target, const DisplayObject* space = nullptr);   // none: the figure
    void ClearLimbTarget(std::string_view bone);

private:
    struct Joint {
        Skeleton::Pose animated;   // by the animation, the rest pose included
        Skeleton::Pose before;     // what a fade starts from
        Offset offset;
        Matrix toFigure;
    };
    class SlotImage;
    struct Carried {   // by a slot
        Ref<SlotImage> image;
        Ref<Container> holder;          // of a caller's object, while there is one
        int part = Skeleton::NO_PART;   // the last one that we showed there
    };
    struct Target {
        bool isSet = false;
        Point place;
    };
    int FindBone(std::string_view name) const;
    const Carried* FindSlot(std::string_view name) const;
    Carried* FindSlot(std::string_view name);
    bool isMovingNow() const;   // by itself

    bool isOver() const;     // all its plays are
    double Second() const;   // of the animation that is playing
    void MoveBones();
    void ChangeSlots();
    void RestoreSlots();
    void Arrange();   // from the joints' poses to the places of the pictures
    void Reach(const Skeleton::Limb& limb, Point target, std::vector<Skeleton::Pose>& poses) const;
    void ShowPart(int slot, int part);

    Ref<Skeleton> skeleton_;
    std::vector<Joint> joints_;
    std::vector<Target> targets_;   // one for each limb
    std::vector<Carried> slots_;

    const Skeleton::Animation* animation_ = nullptr;
    std::string animationName_;
    Ref<Performance> performance_;
    int times_ = ENDLESS;
    double speed_ = 1;
    double elapsed_ = 0;
    double fadeSeconds_ = 0;
    double fadeElapsed_ = 0;
    Callback onComplete_;
    Listener<FrameEvent> frames_;
};

}   // namespace Platform
