/*
 * Turns the JSON of a figure into tables of parts, bones, slots, limbs and animations that refer
 * to each other by index. The constructor fills one table after another, because each reader looks
 * names up in tables filled before it. Faults found here end in Fail, whose text names the place.
 * Load reaches the constructor through a chain of file reads, in which each callback starts the
 * next step, and hands the caller either a skeleton or a reason.
 */
#include "Platform/Figures/Skeleton.h"

#include "Platform/Core/Errors.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <stdexcept>
#include <utility>

namespace Platform {

namespace {

// FigureFiles::Finish catches what is thrown here and turns it into the reason for the caller,
// with the path in front.
[[noreturn]] void Fail(const std::string& fault) {
    throw std::runtime_error("No figure can be made: " + fault);
}

// Infinities and NaN are refused at the door, since a NaN would slip through later comparisons
// such as the one for the order of keys.
double Finite(const Value& value, const std::string& place) {
    if (!value.isNumber() || !std::isfinite(value.AsNumber()))
        Fail(place + " should be a number");
    return value.AsNumber();
}

// The fallback stands in only for a member that is absent. One that is present but no number is a
// fault.
double Number(const Value& record, std::string_view member, double fallback, const std::string& place) {
    return record.Has(member) ? Finite(record.Get(member), std::string(member) + " of " + place) : fallback;
}

double Radians(double degrees) {
    return degrees * PI / 180;
}

// None passes the check just as a record does; only a value of another kind is a fault.
const Value::Members& Members(const Value& value, const std::string& place) {
    if (!value.isRecord() && !value.isNone())
        Fail(place + " should be a record");
    return value.members();
}

const Value::Items& Items(const Value& value, const std::string& place) {
    if (!value.isList() && !value.isNone())
        Fail(place + " should be a list");
    return value.items();
}

// An unknown easing arrives as std::invalid_argument and leaves as the same std::runtime_error as
// the other faults, with the place added.
Easing FindEasing(const std::string& name, const std::string& place) {
    try {
        return EasingByName(name);
    } catch (const std::invalid_argument& fault) {
        Fail(place + ": " + fault.what());
    }
}

template <class Things>
int IndexOf(const Things& things, std::string_view name) {
    // The search goes from the front, so the first match wins. Its -1 equals NO_BONE, which
    // ReadBones relies on when it looks for a parent.
    const auto found =
        std::find_if(things.begin(), things.end(), [&](const auto& thing) { return thing.name == name; });
    return found == things.end() ? -1 : int(found - things.begin());
}

template <class Things>
int Find(const Things& things, std::string_view name, const char* kind) {
    const int index = IndexOf(things, name);
    if (index < 0)
        Fail(std::string("there is no ") + kind + " '" + std::string(name) + "'");
    return index;
}

}   // namespace

Skeleton::Skeleton(const Value& skeleton, const Value& parts, const Ref<Texture>& picture) {
    if (!skeleton.isRecord() || !parts.isRecord() || !picture)
        Fail("its skeleton, its parts or their picture is missing");
    // The order matters: slots look up bones and parts, limbs look up bones, and animations look
    // up bones, slots and parts. A reader that ran too early would find no names and throw.
    ReadParts(parts, *picture);
    ReadBones(skeleton.Get("bones"));
    ReadSlots(skeleton.Get("slots"));
    ReadLimbs(skeleton.Get("limbs"));
    for (const auto& [name, animation] : Members(skeleton.Get("animations"), "animations"))
        ReadAnimation(name, animation);
    // This can be checked only once the animations are read. An empty name passes, so a skeleton
    // may do without a default.
    defaultAnimation_ = skeleton.Get("default").AsText();
    if (!defaultAnimation_.empty() && !HasAnimation(defaultAnimation_))
        Fail("there is no default animation '" + defaultAnimation_ + "'");
}

void Skeleton::ReadParts(const Value& parts, const Texture& picture) {
    for (const auto& [name, part] : parts.members()) {
        const std::string place = "part '" + name + "'";
        const Rectangle region{Number(part, "x", 0, place), Number(part, "y", 0, place),
                               Number(part, "width", 0, place), Number(part, "height", 0, place)};
        // A part may touch the right and lower edges: in a picture 256 wide, x 200 with width 56
        // ends at 256 and passes, with width 57 it fails.
        if (region.isEmpty() || region.x < 0 || region.y < 0 || region.right() > picture.width() ||
            region.bottom() > picture.height())
            Fail(place + " lies outside its picture");
        const Ref<Texture> texture = Create<Texture>(picture, region);
        texture->SetName(name);
        parts_.push_back({name, texture, {Number(part, "jointX", 0, place), Number(part, "jointY", 0, place)}});
    }
}

void Skeleton::ReadBones(const Value& bones) {
    for (const Value& bone : Items(bones, "bones")) {
        const std::string name = bone.Get("name").AsText();
        const std::string place = "bone '" + name + "'";
        if (name.empty() || IndexOf(bones_, name) >= 0)
            Fail(place + " needs a name of its own");
        Bone read{name, NO_BONE, {}, Number(bone, "length", 0, place)};
        if (bone.Has("parent")) {
            // The bone itself is not in the list yet, so a parent's index is smaller than its
            // child's and no bone can be its own ancestor. Whoever goes through the list from the
            // front meets each parent before its children.
            read.parent = IndexOf(bones_, bone.Get("parent").AsText());
            if (read.parent == NO_BONE)
                Fail(place + " should stand behind its parent '" + bone.Get("parent").AsText() + "' in the list");
        }
        // Angles are degrees in the file and radians from here on: a turn of 76 becomes about
        // 1.326.
        read.rest = {Number(bone, "x", 0, place), Number(bone, "y", 0, place), Radians(Number(bone, "turn", 0, place)),
                     Number(bone, "scaleX", 1, place), Number(bone, "scaleY", 1, place)};
        bones_.push_back(std::move(read));
    }
    if (bones_.empty())
        Fail("it has no bones");
}

void Skeleton::ReadSlots(const Value& slots) {
    for (const Value& slot : Items(slots, "slots")) {
        const std::string name = slot.Get("name").AsText();
        const std::string place = "slot '" + name + "'";
        if (name.empty() || IndexOf(slots_, name) >= 0)
            Fail(place + " needs a name of its own");
        // Unknown names of bones and parts throw in the lookups. A slot without a part is valid
        // and starts with NO_PART.
        slots_.push_back({name, FindBone(slot.Get("bone").AsText()),
                          slot.Has("part") ? FindPart(slot.Get("part").AsText()) : NO_PART,
                          Radians(Number(slot, "turn", 0, place)), Number(slot, "alpha", 1, place)});
    }
}

void Skeleton::ReadLimbs(const Value& limbs) {
    for (const Value& limb : Items(limbs, "limbs")) {
        const Value::Items& bones = Items(limb, "a limb");
        if (bones.empty() || bones.size() > 2)
            Fail("a limb has one bone or two");
        Limb read{FindBone(bones[0].AsText())};
        if (bones.size() == 2) {
            read.lower = FindBone(bones[1].AsText());
            // Only a direct child will do as the lower bone; a grandchild of the upper one is
            // refused.
            if (bones_[read.lower].parent != read.upper)
                Fail("bone '" + bones[1].AsText() + "' does not hang on '" + bones[0].AsText() + "', as in its limb");
        }
        limbs_.push_back(read);
    }
}

void Skeleton::ReadAnimation(const std::string& name, const Value& animation) {
    const std::string place = "animation '" + name + "'";
    Animation read;
    double lastKey = 0;
    // Passes a timeline through and notes its last second on the way. Keys are in order, so the
    // back one is the latest: a turn that ends at 1.2 and an alpha that ends at 0.8 leave lastKey
    // at 1.2.
    const auto keep = [&](Timeline timeline) {
        if (!timeline.empty())
            lastKey = std::max(lastKey, timeline.back().second);
        return timeline;
    };
    for (const auto& [bone, movement] : Members(animation.Get("bones"), "bones of " + place))
        read.bones.push_back({FindBone(bone), keep(ReadTimeline(movement.Get("turn"), 1, place)),
                              keep(ReadTimeline(movement.Get("move"), 2, place)),
                              keep(ReadTimeline(movement.Get("scale"), 2, place))});
    for (const auto& [slot, change] : Members(animation.Get("slots"), "slots of " + place))
        read.slots.push_back({FindSlot(slot), keep(ReadTimeline(change.Get("alpha"), 1, place)),
                              keep(ReadPartTimeline(change.Get("part"), place))});
    // Only turns are angles. ReadTimeline also serves moves, scales, alphas and parts, so it
    // leaves the unit alone and the conversion follows here, once for each key.
    for (BoneMovement& movement : read.bones)
        for (Key& key : movement.turn)
            key.values[0] = Radians(key.values[0]);
    // A length given in the file wins over the last key, whether it is shorter or longer. As
    // lastKey starts at 0 and only grows, only a given length can be negative.
    read.seconds = Number(animation, "seconds", lastKey, place);
    if (read.seconds < 0)
        Fail(place + " ends before it begins");
    animations_.emplace(name, std::move(read));
}

// A key is its second, then valueCount values, then perhaps an easing. With one value, [0.6, -40,
// "easeInOut"] has its easing at index 2; with two values that place belongs to the second value.
// valueCount must not exceed 2, the room in Key::values.
Skeleton::Timeline Skeleton::ReadTimeline(const Value& keys, int valueCount, const std::string& place) const {
    Timeline timeline;
    for (const Value& key : Items(keys, "keys of " + place)) {
        const Value::Items& items = Items(key, "a key of " + place);
        if (int(items.size()) < 1 + valueCount)
            Fail("a key of " + place + " is incomplete");
        Key read{Finite(items[0], "the second of a key of " + place)};
        for (int i = 0; i < valueCount; i++)
            read.values[i] = Finite(items[1 + i], "a key of " + place);
        if (int(items.size()) > 1 + valueCount)
            read.easing = FindEasing(items[1 + valueCount].AsText(), place);
        // Equal seconds pass, so two keys may share one moment; only a step back in time is
        // refused.
        if (!timeline.empty() && read.second < timeline.back().second)
            Fail("the keys of " + place + " are not in their order");
        timeline.push_back(read);
    }
    return timeline;
}

// Rewrites the names of parts as their indices and lets ReadTimeline do the rest, so these keys go
// through the same checks of seconds and order. If "mouth_open" is part 3, [0.2, "mouth_open"]
// becomes [0.2, 3].
Skeleton::Timeline Skeleton::ReadPartTimeline(const Value& keys, const std::string& place) const {
    Value numbered = Value::List();
    for (const Value& key : Items(keys, "keys of " + place)) {
        const Value::Items& items = Items(key, "a key of " + place);
        if (items.size() != 2)
            Fail("a part's key of " + place + " should be its second and a name");
        // None in place of a name is no fault: it becomes NO_PART, a key at which the slot shows
        // no part.
        const bool isEmpty = items[1].isNone();
        numbered.items().push_back(Value::List({items[0], isEmpty ? NO_PART : FindPart(items[1].AsText())}));
    }
    Timeline timeline = ReadTimeline(numbered, 1, place);
    // Indices must not be blended: on the way from part 3 to part 7, an easing that stays at 0
    // holds the 3 instead of passing through 4, 5 and 6.
    for (Key& key : timeline)
        key.easing = [](double) { return 0.0; };   // there is nothing between two pictures
    return timeline;
}

int Skeleton::FindBone(std::string_view name) const {
    return Find(bones_, name, "bone");
}
int Skeleton::FindPart(std::string_view name) const {
    return Find(parts_, name, "part");
}
int Skeleton::FindSlot(std::string_view name) const {
    return Find(slots_, name, "slot");
}

std::vector<std::string> Skeleton::AnimationNames() const {
    std::vector<std::string> names;
    // The map is ordered by name, so the names come out sorted, not in the order of the file.
    for (const auto& [name, animation] : animations_)
        names.push_back(name);
    return names;
}

Matrix Skeleton::Pose::ToParent() const {
    const double cosine = std::cos(turn);
    const double sine = std::sin(turn);
    // Scales first, then turns, then moves to the joint. The first pair is where the bone's x axis
    // ends up, the second its y axis: with a turn of 90 degrees and scaleX 2, the point (1, 0)
    // lands at (x, y + 2).
    return {cosine * scaleX, sine * scaleX, -sine * scaleY, cosine * scaleY, x, y};
}

namespace {

/// The files of a figure, one after the other.
struct FigureFiles : std::enable_shared_from_this<FigureFiles> {
    std::string path;
    std::string skeleton;
    std::string parts;
    Ref<Texture> picture;
    std::function<void(Ref<Skeleton>, std::string)> onDone;

    void ReadSkeleton() {
        // The callback holds a shared pointer to this object, which keeps it alive until the read
        // has ended; nobody else needs to own it.
        LoadText(path + "_skeleton.json", [self = shared_from_this()](std::string text, const std::string& reason) {
            self->skeleton = std::move(text);
            self->Continue(reason, &FigureFiles::ReadParts);
        });
    }
    void ReadParts() {
        LoadText(path + "_parts.json", [self = shared_from_this()](std::string text, const std::string& reason) {
            self->parts = std::move(text);
            // A picture given by the caller skips the third read.
            self->Continue(reason, self->picture ? &FigureFiles::Finish : &FigureFiles::ReadPicture);
        });
    }
    void ReadPicture() {
        LoadPicture(path + "_parts.png", [self = shared_from_this()](Ref<Bitmap> bitmap, const std::string& reason) {
            // Here the missing bitmap decides, not the reason, which is only passed on.
            if (!bitmap)
                return self->onDone(nullptr, reason);
            Texture::FromBitmapAsync(std::move(bitmap), [self](Ref<Texture> texture) {
                // A null texture needs no check of its own, because the constructor refuses it and
                // Finish reports that.
                self->picture = std::move(texture);
                self->Finish();
            });
        });
    }
    void Finish() {
        Ref<Skeleton> figure;
        std::string reason;
        try {
            figure = Create<Skeleton>(Value::FromJson(skeleton), Value::FromJson(parts), picture);
        } catch (const std::exception& fault) {
            reason = path + ": " + fault.what();
        }
        // Stands outside the try block, so that an exception from the caller's own code is not
        // taken for a faulty file and answered with a second call.
        onDone(figure, reason);
    }
    // An empty reason means success. Otherwise the chain ends here, and onDone is called in place
    // of the next step.
    void Continue(const std::string& reason, void (FigureFiles::*next)()) {
        if (reason.empty())
            (this->*next)();
        else
            onDone(nullptr, reason);
    }
};

}   // namespace

void Skeleton::Load(const std::string& path, std::function<void(Ref<Skeleton>, std::string reason)> onDone,
                    Ref<Texture> picture) {
    // It has to be a shared pointer from the start, or shared_from_this would throw in
    // ReadSkeleton. When Load returns, the pending callback takes over the ownership.
    const auto files = std::make_shared<FigureFiles>();
    files->path = path;
    files->picture = std::move(picture);
    files->onDone = std::move(onDone);
    files->ReadSkeleton();
}

}   // namespace Platform
