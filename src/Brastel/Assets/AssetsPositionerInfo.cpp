/*
 * Reads a layout into named places and fills them with pictures or display objects. The
 * constructor turns object elements into places, kept by name and in stacking order, and shifts a
 * relative layout as one block. The usual path is to load the files, assign assets or objects to
 * places, and add them to the stage or a container. Place fits an object into its box from the
 * current dimensions, so later changes to those do not move it. Grids are built as new layouts
 * from a copy of the XML.
 */
#include "Brastel/Assets/AssetsPositionerInfo.h"

#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInterface/Scene.h"

#include <algorithm>
#include <cmath>
#include <exception>
#include <stdexcept>

namespace Brastel {
namespace {

const GlobalGameInfo& Context() {
    return GameInfo::gloablGameInfo();
}

}   // namespace

// ---- reading a layout ----

AssetsPositionerInfo::AssetsPositionerInfo(const XmlElement& xml, double scaleX, double scaleY) : xml(xml) {
    // A scale that is zero or negative is replaced by the global one.
    const double screenScaleX = scaleX > 0 ? scaleX : Context().scaleX();
    const double screenScaleY = scaleY > 0 ? scaleY : Context().scaleY();
    if (!xml)
        return;
    if (xml.Has("mode") && xml.Text("mode") != "relative")
        throw std::invalid_argument("unexpected positioner mode!!!! " + xml.Path());
    isRelative_ = xml.Has("mode");

    // In a relative layout the objects take the smaller scale both ways, so the block keeps its
    // proportions: with 2 and 1.5 they are scaled by 1.5, while the block's corner still follows 2
    // and 1.5.
    const double smaller = std::min(screenScaleX, screenScaleY);
    const std::vector<XmlElement> objects = xml.Children("object");
    if (std::ranges::any_of(objects, [](const XmlElement& object) { return object.Has("sound"); }))
        soundSetId_ = Context().soundMngr().NewVirtalSceneId();
    for (const XmlElement& object : objects)
        if (!object.Has("is_ios") || object.Flag("is_ios") == Context().isIOS())
            ReadObject(object, isRelative_ ? smaller : screenScaleX, isRelative_ ? smaller : screenScaleY);
    if (isRelative_)
        PlaceBlock(screenScaleX, screenScaleY);
}

void AssetsPositionerInfo::ReadObject(const XmlElement& object, double scaleX, double scaleY) {
    const auto position = std::make_shared<AssetPositionInfo>(object, scaleX, scaleY, soundSetId_);
    const std::string name = object.Text("name");
    positions_[name] = position;
    orderedNames_.push_back(name);
    if (!position->OrderGroup().empty())
        orderGroups_[position->OrderGroup()][position->Order()] = name;

    // Of two on one level the later one lies below; those without a level lie on top, as they come.
    const auto above =
        position->isLevelValid()
            ? std::ranges::find_if(levelOrder_, [&](const auto& other) { return other->level() >= position->level(); })
            : levelOrder_.end();
    // With levels 1 and 3 present, a second 3 goes in before the first: 1, new 3, old 3. The list
    // runs from bottom to top, the order in which AddAssetsToStage adds children.
    levelOrder_.insert(above, position);
}

void AssetsPositionerInfo::PlaceBlock(double screenScaleX, double screenScaleY) {
    // Measured while the places still lie relative to the block. Just the size counts, as the
    // corner is taken from x and y.
    const Rectangle bounds = PositionerRect();
    const double width = xml.Has("width") ? xml.Number("width") : bounds.width;
    const double height = xml.Has("width") ? xml.Number("height") : bounds.height;
    positionerDim_ =
        AssetDimensions::CreateScaledDim(xml.Number("x"), xml.Number("y"), width, height, screenScaleX, screenScaleY);
    positionerDim_->width = width;   // as written: whoever centres the block scales it
    positionerDim_->height = height;
    UpdateAssetsPosition(positionerDim_->x, positionerDim_->y);
}

std::unique_ptr<AssetsPositionerInfo> AssetsPositionerInfo::CreatePostioner(double x, double y, double width,
                                                                            double height, double scaleX,
                                                                            double scaleY) {
    XmlElement layout = XmlElement::Parse(R"(<positioner mode="relative"/>)");
    layout.Set("x", x).Set("y", y).Set("width", width).Set("height", height);
    return std::make_unique<AssetsPositionerInfo>(layout, scaleX, scaleY);
}

std::unique_ptr<AssetsPositionerInfo> AssetsPositionerInfo::CreateEmptyPostioner(double scaleX, double scaleY) {
    // Without a mode there is no block, so GenerateGridPositioner and UpdateAssetsPosition throw
    // on the result.
    return std::make_unique<AssetsPositionerInfo>(XmlElement::Parse("<positioner/>"), scaleX, scaleY);
}

std::unique_ptr<AssetsPositionerInfo> AssetsPositionerInfo::GenerateGridPositioner(
    int rows, int count, double scaleX, double scaleY, double cellWidth, double horizontalGap,
    const std::string& prefix, int firstIndex, bool shrinks, double verticalGap) const {
    if (!positionerDim_)
        throw std::logic_error("This function only supported in relative mode!!!! " + xml.Path());

    const double gapBelow = verticalGap * Context().scale();
    // Rounds up: 5 cells in 2 rows need 3 columns. rows must be at least 1.
    int columns = (count + rows - 1) / rows;
    // A cellWidth of -1 asks for a width that fills the block, with one gap set aside per column:
    // 330 wide, 3 columns and a gap of 10 give (330 - 30) / 3 = 100.
    const double width = cellWidth != -1 ? cellWidth : (positionerDim_->width - horizontalGap * columns) / columns;
    const double height = positionerDim_->height / rows - (shrinks ? (rows - 1) * gapBelow : 0);

    // The copy keeps mode, corner and size, so the new positioner shifts the cells by the same
    // block corner. Cell coordinates therefore start at zero.
    XmlElement layout = xml.Copy();
    int placed = 0;
    double offset = 0;
    for (int row = 0; row < rows; ++row) {
        const int left = count - placed;
        if (row > 0 && row == rows - 1 && count % rows != 0 && left >= 0) {
            // Centres a last row that is not full: with 5 cells in 2 rows and a width of 100, 2
            // cells are left for 3 columns, so the row moves right by (3 - 2) * 100 / 2 = 50.
            offset = (columns - left) * width / 2;
            columns = left;
        }
        // Numbering runs on across the rows and starts at firstIndex + 1, so a firstIndex of -1
        // begins with 0.
        for (int column = 0; column < columns; ++column, ++placed)
            AddPlace(layout, prefix + std::to_string(firstIndex + 1 + placed),
                     {(width + horizontalGap) * column + offset, (height + gapBelow) * row, width, height});
    }
    return std::make_unique<AssetsPositionerInfo>(layout, scaleX, scaleY);
}

std::unique_ptr<AssetsPositionerInfo> AssetsPositionerInfo::GenerateFullPageGridPositioner(
    int rows, int count, double scaleX, double scaleY, double cellWidth, double cellHeight, double gap,
    bool hasBackground, bool isCentered, const std::string& prefix) const {
    const Stage& stage = Context().stage();
    const int columns = (count + rows - 1) / rows;
    // Cell sizes are worked out in stage pixels and divided by this to get layout units: a stage
    // 1000 wide, a gap of 10, 3 columns and a scale of 2 give (1000 - 40) / 3 / 2 = 160. Both
    // scales must be above zero here, because they divide before the constructor could replace
    // them.
    const double pixelsPerUnit = std::min(scaleX, scaleY);
    const double width =
        (cellWidth != -1 ? cellWidth - gap : (stage.width() - gap * (columns + 1)) / columns) / pixelsPerUnit;
    const double height =
        (cellHeight != -1 ? cellHeight - gap : (stage.height() - gap * (rows + 1)) / rows) / pixelsPerUnit;
    const double pageWidth = stage.width() / scaleX;
    const double pageHeight = stage.height() / scaleY;
    const double offsetX = isCentered ? (pageWidth - columns * width - (columns - 1) * gap) / 2 : 0;
    const double offsetY = isCentered ? (pageHeight - rows * height - (rows - 1) * gap) / 2 : 0;

    XmlElement layout = xml.Copy();
    // Appended before the cells: places without a level stack in reading order, so this one lies
    // beneath them.
    if (hasBackground)
        AddPlace(layout, "bg", {0, 0, pageWidth, pageHeight}).Set("align", "fill");
    // Fills the whole grid, which can exceed count: 5 in 2 rows makes 6 places. Names count from 0
    // without a prefix, but from 1 with one.
    for (int cell = 0; cell < rows * columns; ++cell)
        AddPlace(
            layout, prefix.empty() ? "obj_" + std::to_string(cell) : prefix + "_" + std::to_string(cell + 1),
            {(width + gap) * (cell % columns) + offsetX, (height + gap) * (cell / columns) + offsetY, width, height});
    return std::make_unique<AssetsPositionerInfo>(layout, scaleX, scaleY);
}

// ---- files ----

void AssetsPositionerInfo::LoadObjects(Callback onLoadComplete) {
    if (onLoadComplete_.Add(std::move(onLoadComplete)))
        LoadMissingImages();
}

void AssetsPositionerInfo::LoadMissingImages() {
    const GlobalGameInfo& context = Context();
    std::vector<AssetLoadInfo> missing;
    // Runs again after each batch until no place has an unloaded asset; then come the sounds, and
    // last the waiting callbacks. The loader needs no owner here, since it keeps itself alive.
    for (const auto& position : levelOrder_)
        if (position->isAssetNumberValid() && !context.assets().Asset(position->assetNumber()).isLoaded())
            missing.emplace_back(
                context.assets().Asset(position->assetNumber()),
                context.assets().BasePathOf(position->assetNumber(), context.setting().language().path()));

    if (!missing.empty())   // and look again, because the language may change meanwhile
        Create<AssetsLoader>(missing, callbacks_.Bind([this] { LoadMissingImages(); }));
    else if (soundSetId_ != NONE)
        context.soundMngr().LoadSounds(soundSetId_, callbacks_.Bind([this] { FinishLoading(); }));
    else
        FinishLoading();
}

void AssetsPositionerInfo::FinishLoading() {
    onLoadComplete_.CallAll();
}

void AssetsPositionerInfo::ReleaseBitmaps() {
    for (const auto& position : levelOrder_)
        if (position->isAssetNumberValid())
            Context().assets().Asset(position->assetNumber()).ReleaseBitmap();
}

void AssetsPositionerInfo::UnloadObjects() {
    // Callbacks go first, so that a load still under way cannot resume the pass over assets
    // unloaded below.
    callbacks_.Release();
    onLoadComplete_.Clear();
    // An asset that AddAsset has handed out more than once stays loaded, because another place may
    // be showing the same file.
    for (const auto& position : levelOrder_)
        if (position->isAssetNumberValid())
            if (IAsset& asset = Context().assets().Asset(position->assetNumber()); !asset.AreMultipleCopiesCreated())
                asset.Unload();
    if (soundSetId_ != NONE)
        Context().soundMngr().UnloadSounds(soundSetId_);
}

// ---- filling places ----

AssetsPositionerInfo::Fit AssetsPositionerInfo::FitOf(const AssetPositionInfo& position) {
    return {position.isFillPosition, position.isScaledPosition, position.isCenterPosition, position.isFlipped(),
            position.isFlippedX()};
}

void AssetsPositionerInfo::Place(DisplayObject& object, AssetPositionInfo& position, const Fit& fit) {
    position.TakeMissingSize(object);
    const AssetDimensions& place = position.dim();
    // Width and height are read below at natural size; without the reset, placing an object again
    // would measure the result of the last time.
    if (fit.fill || fit.scaled)
        object.SetScale(1);
    if (fit.fill) {
        place.InitDisplayObjectDims(object);
    } else {
        // The smaller ratio keeps the whole object inside: 400 by 400 in a place of 200 by 100
        // gives min(0.5, 0.25), so it becomes 100 by 100. Centred, the spare width of 100 moves it
        // right by 50. An object without size skips this, as it would divide by zero.
        if (fit.scaled && object.width() > 0 && object.height() > 0)
            object.SetScale(std::min(place.width / object.width(), place.height / object.height()));
        const double spareWidth = fit.centred ? place.width - object.width() : 0;
        const double spareHeight = fit.centred ? place.height - object.height() : 0;
        object.SetPosition({place.x + spareWidth / 2, place.y + spareHeight / 2});
    }
    // A negative scale mirrors the object around its origin, so it is moved by its height to cover
    // the place again. The abs keeps a second placing from turning it back.
    if (fit.flipped) {
        object.SetScaleY(-std::abs(object.scaleY()));
        object.SetY(object.y() + object.height());
    }
    if (fit.flippedX) {
        object.SetScaleX(-std::abs(object.scaleX()));
        object.SetX(object.x() + object.width());
    }
}

/// False when the picture could not be loaded, which has been reported: the layout does without it.
bool AssetsPositionerInfo::PlaceAsset(AssetPositionInfo& position) {
    IAsset& asset = Context().assets().Asset(position.assetNumber());
    const Ref<Image> image = asset.isLoaded() ? asset.image() : nullptr;
    if (!image)
        return false;
    position.SetImage(image);
    Place(*image, position, FitOf(position));
    return true;
}

/// Who shows a picture must have loaded it.
void AssetsPositionerInfo::RequireLoaded(const AssetPositionInfo& position, const std::string& fault) const {
    if (!Context().assets().Asset(position.assetNumber()).isLoaded())
        throw std::logic_error(fault + " " + position.xml().Path());
}

void AssetsPositionerInfo::PlaceObject(AssetPositionInfo& position, const Ref<DisplayObject>& object, const Fit& fit) {
    // A place holds either a registered asset or a free object, so UnassignAsset must come before
    // an object takes over from an asset.
    if (position.isAssetNumberValid())
        throw std::logic_error("Unexpected flow. should first unassign the asset. " + position.xml().Path());
    if (!object)
        throw std::logic_error("Valid object is missing. " + position.xml().Path());
    Place(*object, position, fit);
    position.SetImage(object);
}

void AssetsPositionerInfo::AssignAsset(const std::string& name, std::uint32_t assetIndex, bool addToStage,
                                       const SoundIds& soundIds) {
    AssetPositionInfo& position = Position(name);
    if (position.assetNumber() != assetIndex)
        position.SetAssetNumber(assetIndex);
    // Without addToStage an asset that is not loaded yet is accepted: the place keeps its number,
    // and AddAssetsToStage fits the picture later. With addToStage it throws, while a picture that
    // failed to load is just left out.
    const bool isPlaced = PlaceAsset(position);
    if (addToStage)
        RequireLoaded(position);
    if (addToStage && isPlaced) {
        Context().stage().AddChild(position.image());
        position.Animate();
    }
    PlaySounds(soundIds);
}

void AssetsPositionerInfo::AssignAssetToSprite(const std::string& name, std::uint32_t assetIndex, Container& container,
                                               const SoundIds& soundIds) {
    AssignAsset(name, assetIndex, false);
    RequireLoaded(Position(name), "Asset image is missing..");
    if (const Ref<Image> image = Context().assets().Asset(assetIndex).image())
        container.AddChild(image);
    PlaySounds(soundIds);
}

void AssetsPositionerInfo::AssignObject(const std::string& name, Ref<DisplayObject> object, bool addToStage,
                                        const SoundIds& soundIds) {
    AssetPositionInfo& position = Position(name);
    PlaceObject(position, object, FitOf(position));
    if (addToStage) {
        Context().stage().AddChild(object);
        position.Animate();
    }
    PlaySounds(soundIds);
}

void AssetsPositionerInfo::AssignObjectToSprite(const std::string& name, Ref<DisplayObject> object,
                                                Container& container, const SoundIds& soundIds, bool animate) {
    AssetPositionInfo& position = Position(name);
    PlaceObject(position, object, FitOf(position));
    container.AddChild(object);
    if (animate)
        position.Animate();
    PlaySounds(soundIds);
    // Comes last, when the new object is already in the container and can take its turn in the
    // group.
    Restack(position, container);
}

void AssetsPositionerInfo::InsertObjectInPosition(const std::string& name, Ref<DisplayObject> object, bool addToStage,
                                                  bool scaled, bool centred, bool fill, bool flipped, bool animate,
                                                  bool flippedX) {
    AssetPositionInfo& position = Position(name);
    if (!object)
        throw std::logic_error("Invalid flow!!! " + position.xml().Path());
    // The fit comes from the arguments, not from the layout's flags. Fit is filled by position, in
    // an order that differs from the parameters: fill stands before scaled and centred.
    PlaceObject(position, object, {fill, scaled, centred, flipped, flippedX});
    if (!addToStage)
        return;
    Context().stage().AddChild(object);
    if (animate)
        position.Animate();
    Restack(position, Context().stage());
}

void AssetsPositionerInfo::AssignAssets(const std::map<std::string, std::uint32_t>& assetIndexes) {
    // Each place needs an entry: a missing name makes at() throw, with the places before it
    // already assigned.
    for (const auto& [name, position] : positions_)
        AssignAsset(name, assetIndexes.at(name), false);
}

void AssetsPositionerInfo::AssignObjects(const std::map<std::string, Ref<DisplayObject>>& objects) {
    for (const auto& [name, position] : positions_) {
        // A missing object goes on as null, which makes PlaceObject throw.
        const auto found = objects.find(name);
        AssignObject(name, found == objects.end() ? nullptr : found->second, false);
    }
}

void AssetsPositionerInfo::AddAssetsToStage(const Scene* scene) {
    Stage& stage = Context().stage();
    // Walks a copy, so levelOrder_ may change during the calls. An asset is tried first, then a
    // texture from the scene's atlas, then an object assigned earlier. A place with an asset
    // number must not also match a texture, since PlaceObject would throw.
    for (const auto& position : std::vector(levelOrder_)) {
        bool isAsset = position->isAssetNumberValid();
        if (isAsset)
            RequireLoaded(*position);
        if (isAsset && PlaceAsset(*position)) {
            stage.AddChild(position->image());
            position->Animate();
        }
        const std::string name = position->xml().Text("name");
        const Ref<Texture> texture = scene && !position->SpritesheetId().empty()
                                         ? scene->AtlasTextureFromName(position->SpritesheetId(), name)
                                         : nullptr;
        if (texture) {
            InsertObjectInPosition(name, Create<Image>(texture), true);
        } else if (!isAsset && position->image()) {
            stage.AddChild(position->image());
            position->Animate();
        }
    }
}

void AssetsPositionerInfo::AddAssetsToSprite(Container& container) {
    for (const auto& position : levelOrder_) {
        if (position->isAssetNumberValid()) {
            RequireLoaded(*position);
            // A picture that failed to load is passed over, along with any older image the place
            // still holds.
            if (!PlaceAsset(*position))
                continue;
        }
        if (position->image())
            container.AddChild(position->image());
    }
}

std::vector<Ref<Image>> AssetsPositionerInfo::InsertMultiInstanceObjectInPosition(
    const std::string& name, const Image& image, int count, const std::function<int(int)>& rowsChooser) {
    AssetPositionInfo& position = Position(name);
    // origDim lies relative to the block, so a relative layout's corner is added. The sizes are
    // scaled already, hence the scales of 1 below.
    const Point corner = positionerDim_ ? Point{positionerDim_->x, positionerDim_->y} : Point{};
    // By default up to 2 copies stand in one row, 3 or 4 in two, more in three. For 5 in a place
    // 200 wide that makes 2 columns of (200 - 20) / 2 = 90, and the last copy is centred by an
    // offset of 45.
    const int rows = rowsChooser ? rowsChooser(count) : count > 4 ? 3 : count > 2 ? 2 : 1;
    const auto block = CreatePostioner(position.origDim().x + corner.x, position.origDim().y + corner.y,
                                       position.dim().width, position.dim().height, 1, 1);
    const auto grid = block->GenerateGridPositioner(rows, count, 1, 1, -1, 10);

    std::vector<Ref<Image>> copies;
    for (int i = 0; i < count; ++i) {
        copies.push_back(Create<Image>(image.texture()));
        // The grid's default prefix and first index must yield "obj_0" onwards. Block and grid end
        // with this call, so the caller has to remove the copies by the returned list.
        grid->InsertObjectInPosition("obj_" + std::to_string(i), copies.back(), true);
    }
    return copies;
}

void AssetsPositionerInfo::UnassignAsset(const std::string& name) {
    AssetPositionInfo& position = Position(name);
    // Nothing here takes the picture off its parent. Do that before, because RemoveImageFromParent
    // finds it through the image cleared here.
    position.SetImage(nullptr);
    position.InvalidateAssetNumber();
}

void AssetsPositionerInfo::PushNewPosition(const std::string& name, std::shared_ptr<AssetPositionInfo> position) {
    positions_[name] = position;
    // Goes on top whatever its level, and joins no order group.
    levelOrder_.push_back(std::move(position));
    orderedNames_.push_back(name);
}

void AssetsPositionerInfo::Animate() {
    for (const std::string& name : orderedNames_)
        Position(name).Animate();
}

void AssetsPositionerInfo::Restack(const AssetPositionInfo& position, Container& container) {
    if (position.OrderGroup().empty())
        return;
    // Adding the members again in the group's order brings them to the front in that sequence;
    // places without an object are skipped. A member shown in another container would move to this
    // one, so a group should share its container.
    for (const auto& [order, name] : orderGroups_[position.OrderGroup()])
        if (const Ref<DisplayObject> object = GetObjectAtPosition(name))
            container.AddChild(object);
}

void AssetsPositionerInfo::PlaySounds(const SoundIds& soundIds) {
    if (soundIds.empty())
        return;
    // The layout does not depend on sound: a failure is logged and the places stay filled.
    try {
        if (!soundsPlayer_)
            soundsPlayer_.emplace(Context().soundMngr());
        soundsPlayer_->Stop();
        soundsPlayer_->Play(soundIds);
    } catch (const std::exception&) {
        FirebaseWrapper::LogError("Failed to Play Audio files", "Assets Positioner", "");
    }
}

// ---- emptying them ----

void AssetsPositionerInfo::RemoveStageObject(DisplayObject* object) {
    if (object && GetObjectPostionName(*object))
        Context().stage().RemoveChild(*object);
}

void AssetsPositionerInfo::RemoveStageObjects(bool forget) {
    for (const auto& position : levelOrder_) {
        if (position->image())
            Context().stage().RemoveChild(position->image());
        // Cleared after the removal, which needs the image. Asset numbers remain, so
        // AddAssetsToStage can place those pictures again, while free objects must be assigned
        // anew.
        if (forget)
            position->SetImage(nullptr);
    }
}

void AssetsPositionerInfo::RemoveObjectsFromParent(bool forget) {
    for (const auto& position : levelOrder_) {
        if (position->image())
            position->image()->RemoveFromParent();
        if (forget)
            position->SetImage(nullptr);
    }
}

void AssetsPositionerInfo::RemoveStageImage(const std::string& name) {
    if (const Ref<DisplayObject> object = GetObjectAtPosition(name))
        Context().stage().RemoveChild(object);
}

void AssetsPositionerInfo::RemoveImageFromParent(const std::string& name) {
    if (const Ref<DisplayObject> object = GetObjectAtPosition(name))
        object->RemoveFromParent();
}

void AssetsPositionerInfo::Destroy() {
    for (const auto& position : levelOrder_)
        if (const Ref<DisplayObject> object = position->image()) {
            // The place lets go first, so that it does not refer to a disposed object; the local
            // reference keeps the object alive until then.
            position->SetImage(nullptr);
            object->Dispose();
        }
}

// ---- moving all places ----

void AssetsPositionerInfo::UpdateAssetsPosition(double dx, double dy) {
    if (!isRelative_)
        throw std::logic_error("This function only supported in relative mode!!!! " + xml.Path());
    // Starts from origDim, so shifts do not add up: 10 and then 15 ends at 15. A call also
    // replaces the shift that PlaceBlock made.
    for (const auto& position : levelOrder_) {
        position->dim().x = position->origDim().x + dx;
        position->dim().y = position->origDim().y + dy;
    }
}

void AssetsPositionerInfo::UpdateAssetsPositionAndScale(double dx, double dy, double scale) {
    UpdateAssetsPositionAndScaleXY(dx, dy, scale, scale);
}

void AssetsPositionerInfo::UpdateAssetsPositionAndScaleXY(double dx, double dy, double scaleX, double scaleY) {
    // Scales the original position, then shifts: x 100 with scale 0.5 and dx 20 becomes 70.
    // origDim does not contain the block's corner, so in a relative layout dx and dy must include
    // it.
    for (const auto& position : levelOrder_) {
        const AssetDimensions& first = position->origDim();
        position->dim().Init(first.x * scaleX + dx, first.y * scaleY + dy, first.width * scaleX, first.height * scaleY);
    }
    if (positionerDim_) {
        positionerDim_->width *= scaleX;
        positionerDim_->height *= scaleY;
    }
}

// ---- questions ----

AssetPositionInfo* AssetsPositionerInfo::GetPosition(const std::string& name) const {
    const auto found = positions_.find(name);
    return found == positions_.end() ? nullptr : found->second.get();
}

AssetPositionInfo& AssetsPositionerInfo::Position(const std::string& name) const {
    if (AssetPositionInfo* const position = GetPosition(name))
        return *position;
    throw std::invalid_argument("There is no place \"" + name + "\" in " + xml.Path());
}

Ref<DisplayObject> AssetsPositionerInfo::GetObjectAtPosition(const std::string& name) const {
    const AssetPositionInfo* const position = GetPosition(name);
    return position ? position->image() : nullptr;
}

std::vector<std::string> AssetsPositionerInfo::GetAssetPositionsWithPrefix(const std::string& prefix) const {
    std::vector<std::string> names;
    for (const auto& [name, position] : positions_)
        if (name.starts_with(prefix))
            names.push_back(name);
    return names;
}

template <class Fits>
std::optional<std::string> AssetsPositionerInfo::FirstName(Fits fits) const {
    // Where several places match, the first in the order of positions_ is given.
    const auto found = std::ranges::find_if(positions_, [&](const auto& entry) { return fits(*entry.second); });
    return found == positions_.end() ? std::nullopt : std::optional(found->first);
}

std::optional<std::string> AssetsPositionerInfo::GetAssetPositionName(std::uint32_t assetIndex) const {
    return FirstName([&](const AssetPositionInfo& position) { return position.assetNumber() == assetIndex; });
}

std::optional<std::string> AssetsPositionerInfo::GetObjectPostionName(const DisplayObject& object) const {
    return FirstName([&](const AssetPositionInfo& position) { return position.image().get() == &object; });
}

std::optional<std::string> AssetsPositionerInfo::GetPositionName(const AssetPositionInfo& wanted) const {
    return FirstName([&](const AssetPositionInfo& position) { return &position == &wanted; });
}

bool AssetsPositionerInfo::IsPositionAssigned(const std::string& name) const {
    const AssetPositionInfo* const position = GetPosition(name);
    // Tells of registered assets alone: a place filled by AssignObject gives false.
    return position && position->isAssetNumberValid();
}

Rectangle AssetsPositionerInfo::PositionerRect(const std::set<std::string>& excludedNames, bool initial) const {
    std::optional<Rectangle> bounds;
    for (const auto& [name, position] : positions_) {
        const AssetDimensions& place = initial ? position->origDim() : position->dim();
        if (excludedNames.contains(name))
            continue;
        // Starts from the first place, because an empty rectangle would pull the corner to zero.
        // Places at 10, 10 of 20 by 20 and at 50, 0 of 10 by 10 give x 10, y 0 and a size of 50 by
        // 30.
        if (!bounds)
            bounds = {place.x, place.y, place.width, place.height};
        const double right = std::max(bounds->right(), place.x + place.width);
        const double bottom = std::max(bounds->bottom(), place.y + place.height);
        const double left = std::min(bounds->x, place.x);
        const double top = std::min(bounds->y, place.y);
        bounds = {left, top, right - left, bottom - top};
    }
    return bounds.value_or(Rectangle());
}

XmlElement AddPlace(XmlElement& layout, const std::string& name, const Rectangle& box) {
    // The returned element stands for the one in the layout, so a caller can set more on it, as
    // the full page grid does with "align".
    XmlElement object = layout.Append("object");
    return object.Set("name", name).Set("x", box.x).Set("y", box.y).Set("width", box.width).Set("height", box.height);
}

}   // namespace Brastel
