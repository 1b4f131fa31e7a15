#include "Platform/Figures/Figure.h"

#include "Platform/Core/Errors.h"

#include <algorithm>
#include <cmath>

namespace Platform {

namespace {

double Between(double from, double to, double share) {
    return from + (to - from) * share;
}

/// What a timeline says at that second: before its first key the first value, after its last one the last.
template <class Timeline>
std::pair<double, double> ValuesAt(const Timeline& timeline, double second) {
    const auto next =
        std::find_if(timeline.begin(), timeline.end(), [&](const auto& key) { return key.second > second; });
    if (next == timeline.begin())
        return {next->values[0], next->values[1]};
    const auto& last = *std::prev(next);
    if (next == timeline.end())
        return {last.values[0], last.values[1]};
    const double share = next->easing((second - last.second) / (next->second - last.second));
    return {Between(last.values[0], next->values[0], share), Between(last.values[1], next->values[1], share)};
}

/// Where an object has to stand for its own coordinates to reach its parent through that matrix.
void Place(DisplayObject& object, const Matrix& matrix) {
    object.SetRotation(0);
    object.SetSkewX(std::atan2(-matrix.c, matrix.d));
    object.SetSkewY(std::atan2(matrix.b, matrix.a));
    object.SetScaleX(std::hypot(matrix.a, matrix.b));
    object.SetScaleY(std::hypot(matrix.c, matrix.d));
    object.SetPosition(matrix.Apply(Point{object.pivotX(), object.pivotY()}));
}

double Direction(Point vector) {
    return std::atan2(vector.y, vector.x);
}

}   // namespace

/// The picture in a slot: whatever it shows lies on the joint in its own size.
class Figure::SlotImage : public Image {
public:
    void SetTexture(Ref<Texture> texture) override {
        Image::SetTexture(std::move(texture));
        ReadjustSize();
        Lay();
    }
    void SetAnchor(Point share) {
        anchor_ = share;
        Lay();
    }
    void Follow(const Matrix& jointToFigure) {
        jointToFigure_ = jointToFigure;
        Lay();
    }
    std::string ClassName() const override { return "Image"; }

    static constexpr Point MIDDLE{0.5, 0.5};

private:
    void Lay() {
        const Rectangle own = OwnBounds();
        Place(*this, Matrix{1, 0, 0, 1, -anchor_.x * own.width, -anchor_.y * own.height}.Then(jointToFigure_));
    }

    Point anchor_ = MIDDLE;
    Matrix jointToFigure_;
};

Figure::Figure(Ref<Skeleton> skeleton)
    : skeleton_(std::move(skeleton)),
      joints_(skeleton_->bones_.size()),
      targets_(skeleton_->limbs_.size()),
      frames_([this](FrameEvent& event) {
          if (isMovingNow())
              AdvanceTime(event.seconds);
      }) {
    for (std::size_t bone = 0; bone < joints_.size(); bone++)
        joints_[bone].animated = skeleton_->bones_[bone].rest;
    for (const Skeleton::Slot& slot : skeleton_->slots_) {
        const auto image = Create<SlotImage>();
        image->SetName(slot.name);
        image->SetAlpha(slot.alpha);
        AddChild(image);
        slots_.push_back({image});
        ShowPart(int(slots_.size()) - 1, slot.part);
    }
    Arrange();
    frames_.Listen(*this);
}

Figure::~Figure() = default;

bool Figure::isMovingNow() const {
    const Animator* const governing = governingAnimator();
    return !animator() && !(governing && governing->isStandingStill());
}

Ref<const Figure::Performance> Figure::Play(std::string_view animation, int times, double speed, double fadeSeconds) {
    static const Skeleton::Animation STANDING_STILL;
    Stop();
    RestoreSlots();
    auto found = skeleton_->animations_.find(animation);
    if (found == skeleton_->animations_.end())
        found = skeleton_->animations_.find(skeleton_->defaultAnimation_);
    const bool isKnown = found != skeleton_->animations_.end();
    animation_ = isKnown ? &found->second : &STANDING_STILL;
    animationName_ = isKnown ? found->first : "";
    times_ = std::max(times, ENDLESS);
    speed_ = speed > 0 ? speed : 1;
    elapsed_ = 0;

    fadeSeconds_ = fadeSeconds;
    fadeElapsed_ = 0;
    for (Joint& joint : joints_)
        joint.before = joint.animated;

    performance_ = Create<Performance>();
    performance_->totalSeconds_ = animation_->seconds * std::max(times_, 1) / speed_;
    MoveBones();
    ChangeSlots();
    Arrange();
    return performance_;
}

void Figure::Stop() {
    if (performance_)
        performance_->isPlaying_ = false;
    fadeSeconds_ = 0;
}

void Figure::AdvanceTime(double seconds) {
    const bool isFading = fadeElapsed_ < fadeSeconds_;
    if (!isPlaying() && !isFading)
        return;
    fadeElapsed_ += seconds;
    bool hasEnded = false;
    if (isPlaying()) {
        elapsed_ += seconds * speed_;
        hasEnded = isOver();
    }
    MoveBones();
    ChangeSlots();
    Arrange();
    if (!hasEnded)
        return;
    performance_->isPlaying_ = false;   // but a fade goes on to the last pose
    const Ref<Figure> keep(*this);      // the callee may let go of the figure, or give it another callback
    if (const Callback call = onComplete_)
        Guarded("figure", call);
}

void Figure::Dispose() {
    Stop();
    onComplete_ = nullptr;
    Container::Dispose();
}

bool Figure::isOver() const {
    return times_ != ENDLESS && elapsed_ >= animation_->seconds * times_ - TIME_ROUNDING;
}

double Figure::Second() const {
    if (animation_->seconds <= 0)
        return 0;
    if (isOver())
        return animation_->seconds;
    return std::fmod(elapsed_, animation_->seconds);
}

void Figure::MoveBones() {
    for (std::size_t bone = 0; bone < joints_.size(); bone++)
        joints_[bone].animated = skeleton_->bones_[bone].rest;
    const double second = Second();
    for (const Skeleton::BoneMovement& movement : animation_->bones) {
        Skeleton::Pose& pose = joints_[movement.bone].animated;
        if (!movement.turn.empty())
            pose.turn += ValuesAt(movement.turn, second).first;
        if (!movement.move.empty()) {
            const auto [x, y] = ValuesAt(movement.move, second);
            pose.x += x;
            pose.y += y;
        }
        if (!movement.scale.empty()) {
            const auto [x, y] = ValuesAt(movement.scale, second);
            pose.scaleX *= x;
            pose.scaleY *= y;
        }
    }
    if (fadeElapsed_ >= fadeSeconds_)
        return;
    const double share = EaseInOut(fadeElapsed_ / fadeSeconds_);
    for (auto& [pose, before, offset, toFigure] : joints_) {
        pose.x = Between(before.x, pose.x, share);
        pose.y = Between(before.y, pose.y, share);
        pose.turn = before.turn + std::remainder(pose.turn - before.turn, 2 * PI) * share;   // the short way round
        pose.scaleX = Between(before.scaleX, pose.scaleX, share);
        pose.scaleY = Between(before.scaleY, pose.scaleY, share);
    }
}

void Figure::ChangeSlots() {
    for (const auto& [slot, alpha, part] : animation_->slots) {
        if (!part.empty())
            ShowPart(slot, int(ValuesAt(part, Second()).first));
        if (!alpha.empty())
            slots_[slot].image->SetAlpha(ValuesAt(alpha, Second()).first);
    }
}

/// What the animation has changed goes back to rest; the rest is the caller's.
void Figure::RestoreSlots() {
    if (!animation_)
        return;
    for (const auto& [slot, alpha, part] : animation_->slots) {
        if (!part.empty())
            ShowPart(slot, skeleton_->slots_[slot].part);
        if (!alpha.empty())
            slots_[slot].image->SetAlpha(skeleton_->slots_[slot].alpha);
    }
}

void Figure::ShowPart(int slot, int part) {
    auto& [image, holder, shown] = slots_[slot];
    if (shown == part)
        return;   // the caller may have put another picture there
    shown = part;
    if (part == Skeleton::NO_PART)
        return image->SetTexture(nullptr);
    const auto& [name, texture, joint] = skeleton_->parts_[part];
    image->SetTexture(texture);
    image->SetAnchor({joint.x / std::max(texture->width(), 1.0), joint.y / std::max(texture->height(), 1.0)});
}

void Figure::Arrange() {
    std::vector<Skeleton::Pose> poses;
    for (std::size_t bone = 0; bone < joints_.size(); bone++) {
        const auto& [x, y, turn, scaleX, scaleY] = joints_[bone].animated;
        const Offset& offset = joints_[bone].offset;
        const int parent = skeleton_->bones_[bone].parent;
        const Offset carrier = parent == Skeleton::NO_BONE ? Offset() : joints_[parent].offset;
        poses.push_back(
            {(x + offset.x) * carrier.scaleX, (y + offset.y) * carrier.scaleY, turn + offset.rotation, scaleX, scaleY});
    }
    for (std::size_t bone = 0; bone < joints_.size(); bone++) {
        for (std::size_t limb = 0; limb < targets_.size(); limb++)
            if (targets_[limb].isSet && skeleton_->limbs_[limb].upper == int(bone))
                Reach(skeleton_->limbs_[limb], targets_[limb].place, poses);
        const int parent = skeleton_->bones_[bone].parent;
        const Matrix toParent = poses[bone].ToParent();
        joints_[bone].toFigure = parent == Skeleton::NO_BONE ? toParent : toParent.Then(joints_[parent].toFigure);
    }
    for (std::size_t i = 0; i < slots_.size(); i++) {
        const Skeleton::Slot& slot = skeleton_->slots_[i];
        const Joint& joint = joints_[slot.bone];
        const Matrix stretch{joint.offset.scaleX, 0, 0, joint.offset.scaleY};
        const Matrix toFigure = Skeleton::Pose{0, 0, slot.turn}.ToParent().Then(stretch).Then(joint.toFigure);
        const auto& [image, holder, part] = slots_[i];
        image->Follow(toFigure);
        if (holder) {
            Place(*holder, toFigure);
            holder->SetAlpha(image->alpha());
        }
    }
}

/// Turns the bones of a limb so that its end comes to the target, or as near as its length allows.
void Figure::Reach(const Skeleton::Limb& limb, Point target, std::vector<Skeleton::Pose>& poses) const {
    Skeleton::Pose& upper = poses[limb.upper];
    const int parent = skeleton_->bones_[limb.upper].parent;
    const Point goal = parent == Skeleton::NO_BONE ? target : joints_[parent].toFigure.Inverted().Apply(target);
    const Point away = goal - Point{upper.x, upper.y};
    if (limb.lower == Skeleton::NO_BONE) {
        upper.turn = Direction(away);
        return;
    }
    Skeleton::Pose& lower = poses[limb.lower];
    const Point elbow{lower.x * upper.scaleX, lower.y * upper.scaleY};   // seen from the upper joint, not yet turned
    const double upperLength = std::hypot(elbow.x, elbow.y);
    const double lowerLength =
        skeleton_->bones_[limb.lower].length * joints_[limb.lower].offset.scaleX * lower.scaleX * upper.scaleX;
    if (upperLength <= 0 || lowerLength <= 0)
        return;
    const double distance =
        std::clamp(std::hypot(away.x, away.y), std::abs(upperLength - lowerLength) + 1e-9, upperLength + lowerLength);
    const auto angle = [](double left, double right, double opposite) {   // of a triangle, by its three sides
        return std::acos(
            std::clamp((left * left + right * right - opposite * opposite) / (2 * left * right), -1.0, 1.0));
    };
    const double side = std::remainder(lower.turn - Direction(elbow), 2 * PI) < 0 ? -1 : 1;   // it bends as it did
    upper.turn = Direction(away) - side * angle(upperLength, distance, lowerLength) - Direction(elbow);
    lower.turn = Direction(elbow) + side * (PI - angle(upperLength, lowerLength, distance));
}

const Figure::Carried* Figure::FindSlot(std::string_view name) const {
    const auto found = std::ranges::find(skeleton_->slots_, name, &Skeleton::Slot::name);
    return found == skeleton_->slots_.end() ? nullptr : &slots_[found - skeleton_->slots_.begin()];
}

Figure::Carried* Figure::FindSlot(std::string_view name) {
    return const_cast<Carried*>(std::as_const(*this).FindSlot(name));
}

Image* Figure::Slot(std::string_view name) const {
    const Carried* const carried = FindSlot(name);
    return carried ? carried->image.get() : nullptr;
}

void Figure::SetSlotAnchor(std::string_view slot, Point share) {
    if (const Carried* const carried = FindSlot(slot))
        carried->image->SetAnchor(share);
}

bool Figure::ShowInSlot(std::string_view slot, Ref<DisplayObject> object) {
    Carried* const carried = FindSlot(slot);
    if (!carried)
        return false;
    TakeFromSlot(slot);
    const auto holder = Create<Container>();
    holder->AddChild(std::move(object));
    carried->holder = holder;
    carried->image->SetVisible(false);
    Arrange();
    AddAbove(holder, *carried->image);
    return true;
}

Ref<DisplayObject> Figure::TakeFromSlot(std::string_view slot) {
    Carried* const carried = FindSlot(slot);
    if (!carried || !carried->holder)
        return nullptr;
    const Ref<Container> holder = std::exchange(carried->holder, nullptr);
    const Ref<DisplayObject> object = holder->childCount() > 0 ? holder->children().front() : nullptr;
    carried->image->SetVisible(true);
    holder->RemoveFromParent();
    holder->RemoveChildren();
    return object;
}

std::vector<std::string> Figure::SlotNames() const {
    std::vector<std::string> names;
    for (const Skeleton::Slot& slot : skeleton_->slots_)
        names.push_back(slot.name);
    return names;
}

int Figure::FindBone(std::string_view name) const {
    for (std::size_t bone = 0; bone < joints_.size(); bone++)
        if (skeleton_->bones_[bone].name == name)
            return int(bone);
    return Skeleton::NO_BONE;
}

Figure::Offset Figure::BoneOffset(std::string_view bone) const {
    const int found = FindBone(bone);
    return found == Skeleton::NO_BONE ? Offset() : joints_[found].offset;
}

void Figure::SetBoneOffset(std::string_view bone, const Offset& offset) {
    const int found = FindBone(bone);
    if (found == Skeleton::NO_BONE)
        return;
    joints_[found].offset = offset;
    Arrange();   // now, because the caller may ask at once where the end of the limb has got to
}

Point Figure::BonePosition(std::string_view bone) const {
    const int found = FindBone(bone);
    return found == Skeleton::NO_BONE ? Point() : joints_[found].toFigure.Apply(Point());
}

void Figure::SetLimbTarget(std::string_view bone, Point target, const DisplayObject* space) {
    const Point place = space ? space->ToSpace(this).Apply(target) : target;
    for (std::size_t limb = 0; limb < targets_.size(); limb++)
        if (skeleton_->bones_[skeleton_->limbs_[limb].upper].name == bone)
            targets_[limb] = {true, place};
    Arrange();
}

void Figure::ClearLimbTarget(std::string_view bone) {
    for (std::size_t limb = 0; limb < targets_.size(); limb++)
        if (skeleton_->bones_[skeleton_->limbs_[limb].upper].name == bone)
            targets_[limb].isSet = false;
    Arrange();
}

}   // namespace Platform
