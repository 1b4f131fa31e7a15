#pragma once

#include "Platform/Animation/Easing.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Core/Ref.h"
#include "Platform/Core/Value.h"
#include "Platform/Display/Texture.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// What a kind of figure is made of: bones, the parts they carry, and how they move. All its figures share it.
///
/// `bear_parts.json` says where each part lies in `bear_parts.png`, and which point of it lies on its bone's joint:
///
///     {"head": {"x": 2, "y": 2, "width": 120, "height": 110, "jointX": 60, "jointY": 104}, …}
///
/// `bear_skeleton.json` hangs the parts on bones. A bone stands on its parent's joint, `x` and `y` away from it, and
/// points along its own x axis; `turn` is in degrees, clockwise. Slots are listed from back to front:
///
///     {"default": "idle",
///      "bones": [{"name": "body", "y": -60},
///                {"name": "arm", "parent": "body", "x": 32, "y": -38, "turn": 76, "length": 50}],
///      "slots": [{"name": "arm", "bone": "arm", "part": "arm", "turn": -76}, {"name": "hat", "bone": "head"}],
///      "limbs": [["upper_arm", "forearm"], ["line"]],
///      "animations": {"waving": {"seconds": 1.2,
///          "bones": {"arm": {"turn": [[0, 0], [0.6, -40, "easeInOut"], [1.2, 0, "easeInOut"]]}},
///          "slots": {"mouth": {"part": [[0, "mouth"], [0.2, "mouth_open"]], "alpha": [[0, 1]]}}}}}
///
/// A key is its second, its value or values, and the movement that leads to it ("linear" when none is named). `turn`
/// and `move` are added to the bone's own place, `scale` is multiplied. A limb of one or two bones can follow a point.
class Skeleton : public Counted {
public:
    /// `picture` holds the parts; it may itself be a part of an atlas.
    /// Throws std::runtime_error that names the faulty bone, slot, part or animation.
    Skeleton(const Value& skeleton, const Value& parts, const Ref<Texture>& picture);

    /// Reads the files `path` + "_skeleton.json", "_parts.json" and, when no picture is given, "_parts.png".
    /// Calls back once, in a later step, with nothing and the reason when one is missing or faulty.
    static void Load(const std::string& path, std::function<void(Ref<Skeleton>, std::string reason)> onDone,
                     Ref<Texture> picture = nullptr);

    std::vector<std::string> AnimationNames() const;
    bool HasAnimation(std::string_view name) const { return animations_.contains(name); }
    const std::string& defaultAnimation() const { return defaultAnimation_; }

private:
    friend class Figure;
    static constexpr int NO_BONE = -1;
    static constexpr int NO_PART = -1;

    /// How a bone stands on its parent's joint.
    struct Pose {
        double x = 0;
        double y = 0;
        double turn = 0;   // radians
        double scaleX = 1;
        double scaleY = 1;
        Matrix ToParent() const;
    };
    struct Bone {
        std::string name;
        int parent = NO_BONE;   // stands before it in the list
        Pose rest;
        double length = 0;
    };
    struct Part {
        std::string name;
        Ref<Texture> texture;
        Point joint;
    };
    struct Slot {
        std::string name;
        int bone = 0;
        int part = NO_PART;
        double turn = 0;
        double alpha = 1;
    };
    struct Limb {
        int upper = 0;
        int lower = NO_BONE;   // a child of `upper`, if there is one
    };

    struct Key {
        double second = 0;
        double values[2] = {};
        Easing easing = Linear;   // leads here from the key before
    };
    using Timeline = std::vector<Key>;
    struct BoneMovement {
        int bone = 0;
        Timeline turn;
        Timeline move;
        Timeline scale;
    };
    struct SlotChange {
        int slot = 0;
        Timeline alpha;
        Timeline part;   // the value is the part's index; it changes at the key, not on the way there
    };
    struct Animation {
        double seconds = 0;
        std::vector<BoneMovement> bones;
        std::vector<SlotChange> slots;
    };

    void ReadParts(const Value& parts, const Texture& picture);
    void ReadBones(const Value& bones);
    void ReadSlots(const Value& slots);
    void ReadLimbs(const Value& limbs);
    void ReadAnimation(const std::string& name, const Value& animation);
    Timeline ReadTimeline(const Value& keys, int valueCount, const std::string& place) const;
    Timeline ReadPartTimeline(const Value& keys, const std::string& place) const;

    int FindBone(std::string_view name) const;   // throws when there is none
    int FindPart(std::string_view name) const;
    int FindSlot(std::string_view name) const;

    std::vector<Part> parts_;
    std::vector<Bone> bones_;
    std::vector<Slot> slots_;
    std::vector<Limb> limbs_;
    std::map<std::string, Animation, std::less<>> animations_;
    std::string defaultAnimation_;
};

}   // namespace Platform
