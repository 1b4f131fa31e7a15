#pragma once

#include "Brastel/Assets/AssetPositionInfo.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroupPlayer.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

namespace Brastel {

class Scene;

/// A layout: named places, read from the <object> children of any element, and what stands in them.
///
///     AssetsPositionerInfo board_{xml.Child("board")};
///     board_.LoadObjects(callbacks_.Bind([this] {
///         board_.AddAssetsToStage();                              // the pictures that the layout names
///         board_.InsertObjectInPosition("prize", prize_, true);   // and one of ours
///     }));
///     …
///     board_.RemoveStageObjects(true);
///     board_.UnloadObjects();
///
/// With mode="relative" the places belong together, and the whole block can be moved and scaled.
class AssetsPositionerInfo {
public:
    using SoundIds = std::vector<std::uint32_t>;

    /// A scale of 0 or less stands for the game's own.
    explicit AssetsPositionerInfo(const XmlElement& xml, double scaleX = -1, double scaleY = -1);
    static std::unique_ptr<AssetsPositionerInfo> CreatePostioner(double x, double y, double width, double height,
                                                                 double scaleX = -1, double scaleY = -1);
    static std::unique_ptr<AssetsPositionerInfo> CreateEmptyPostioner(double scaleX = -1, double scaleY = -1);

    /// A copy of this relative layout with `count` cells in so many rows, named `prefix`0, `prefix`1 …; a last row that
    /// is shorter stands in the middle. Sizes are in the units of `positionerDim`.
    std::unique_ptr<AssetsPositionerInfo> GenerateGridPositioner(int rows, int count, double scaleX, double scaleY,
                                                                 double cellWidth = -1, double horizontalGap = 0,
                                                                 const std::string& prefix = "obj_",
                                                                 int firstIndex = -1, bool shrinks = false,
                                                                 double verticalGap = 7) const;
    /// A copy of this layout with cells all over the screen. `hasBackground` adds the place "bg" behind them. Cells are
    /// obj_0, obj_1 … or, with a prefix, `prefix`_1, `prefix`_2 …
    std::unique_ptr<AssetsPositionerInfo> GenerateFullPageGridPositioner(
        int rows, int count, double scaleX, double scaleY, double cellWidth = -1, double cellHeight = -1,
        double gap = 0, bool hasBackground = false, bool isCentered = false, const std::string& prefix = "") const;

    // ---- files ----
    void LoadObjects(Callback onLoadComplete);   // pictures, then sounds
    void ReleaseBitmaps();                       // for an owner that reads no pixels
    void UnloadObjects();                        // objects stay where they are

    // ---- filling places; the sounds are played one after another ----
    void AssignAsset(const std::string& name, std::uint32_t assetIndex, bool addToStage, const SoundIds& soundIds = {});
    void AssignAssetToSprite(const std::string& name, std::uint32_t assetIndex, Container& container,
                             const SoundIds& soundIds = {});
    void AssignObject(const std::string& name, Ref<DisplayObject> object, bool addToStage,
                      const SoundIds& soundIds = {});
    void AssignObjectToSprite(const std::string& name, Ref<DisplayObject> object, Container& container,
                              const SoundIds& soundIds = {}, bool animate = false);
    void InsertObjectInPosition(const std::string& name, Ref<DisplayObject> object, bool addToStage, bool scaled = true,
                                bool centred = true, bool fill = false, bool flipped = false, bool animate = true,
                                bool flippedX = false);
    void AssignAssets(const std::map<std::string, std::uint32_t>& assetIndexes);
    void AssignObjects(const std::map<std::string, Ref<DisplayObject>>& objects);
    /// Everything the layout names, from the lowest level up. The scene lends its atlases.
    void AddAssetsToStage(const Scene* scene = nullptr);
    void AddAssetsToSprite(Container& container);
    /// So many copies of one picture, side by side in one place.
    std::vector<Ref<Image>> InsertMultiInstanceObjectInPosition(const std::string& name, const Image& image, int count,
                                                                const std::function<int(int)>& rowsChooser = nullptr);
    void UnassignAsset(const std::string& name);
    void PushNewPosition(const std::string& name, std::shared_ptr<AssetPositionInfo> position);
    void Animate();

    // ---- emptying them; `forget`: they will be filled anew ----
    void RemoveStageObject(DisplayObject* object);
    void RemoveStageObjects(bool forget = false);
    void RemoveObjectsFromParent(bool forget = false);
    void RemoveStageImage(const std::string& name);
    void RemoveImageFromParent(const std::string& name);
    void Destroy();   // the objects too

    // ---- moving all places; what stands in them stays until it is placed again ----
    void UpdateAssetsPosition(double dx, double dy);   // relative layouts only
    void UpdateAssetsPositionAndScale(double dx, double dy, double scale = 1);
    void UpdateAssetsPositionAndScaleXY(double dx, double dy, double scaleX, double scaleY);

    // ---- questions ----
    AssetPositionInfo* GetPosition(const std::string& name) const;   // or null
    AssetPositionInfo* GetAssetPosition(const std::string& name) const { return GetPosition(name); }
    Ref<DisplayObject> GetObjectAtPosition(const std::string& name) const;
    std::vector<std::string> GetAssetPositionsWithPrefix(const std::string& prefix) const;
    /// The name of the first place that fits, or none.
    std::optional<std::string> GetAssetPositionName(std::uint32_t assetIndex) const;
    std::optional<std::string> GetObjectPostionName(const DisplayObject& object) const;
    std::optional<std::string> GetPositionName(const AssetPositionInfo& position) const;
    bool HasPosition(const std::string& name) const { return GetPosition(name) != nullptr; }
    bool IsPositionAssigned(const std::string& name) const;
    /// Around all places but the excluded ones: as first read, or as they are now.
    Rectangle PositionerRect(const std::set<std::string>& excludedNames = {}, bool initial = true) const;
    const std::vector<std::string>& OrderedPositionNames() const { return orderedNames_; }   // as in the document
    std::uint32_t numAssets() const { return std::uint32_t(orderedNames_.size()); }          // same names counted twice
    std::uint32_t Length() const { return std::uint32_t(positions_.size()); }                // same names counted once
    const std::optional<AssetDimensions>& positionerDim() const { return positionerDim_; }   // of a relative layout
    XmlElement xml;

private:
    struct Fit {
        bool fill;
        bool scaled;
        bool centred;
        bool flipped;
        bool flippedX;
    };
    static Fit FitOf(const AssetPositionInfo& position);
    static void Place(DisplayObject& object, AssetPositionInfo& position, const Fit& fit);

    void ReadObject(const XmlElement& object, double scaleX, double scaleY);
    void PlaceBlock(double screenScaleX, double screenScaleY);
    void LoadMissingImages();
    void FinishLoading();
    AssetPositionInfo& Position(const std::string& name) const;   // throws when there is none
    bool PlaceAsset(AssetPositionInfo& position);
    void RequireLoaded(const AssetPositionInfo& position,
                       const std::string& fault = "Unexpeceted flow!! Missing image in Positioner!!!") const;
    void PlaceObject(AssetPositionInfo& position, const Ref<DisplayObject>& object, const Fit& fit);
    void Restack(const AssetPositionInfo& position, Container& container);
    void PlaySounds(const SoundIds& soundIds);
    template <class Fits>
    std::optional<std::string> FirstName(Fits fits) const;

    std::map<std::string, std::shared_ptr<AssetPositionInfo>> positions_;
    std::vector<std::shared_ptr<AssetPositionInfo>> levelOrder_;   // from the lowest up
    std::vector<std::string> orderedNames_;
    std::map<std::string, std::map<std::uint32_t, std::string>> orderGroups_;   // names by their order
    bool isRelative_ = false;
    std::optional<AssetDimensions> positionerDim_;
    std::uint32_t soundSetId_ = NONE;
    std::optional<SoundsGroupPlayer> soundsPlayer_;   // made on first use
    WaitingList<> onLoadComplete_;
    CallbackScope callbacks_;
};

/// For a layout that is written by code: one more <object> in it, which is given back for further attributes.
XmlElement AddPlace(XmlElement& layout, const std::string& name, const Rectangle& box);

}   // namespace Brastel
