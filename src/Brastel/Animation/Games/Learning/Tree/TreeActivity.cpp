/*
 * Runs a search game. Load picks a family of items at random and fetches its files; each visit is
 * then a Play that deals its own items and follows a timeline: the kids hide, the items pop in,
 * the border rises and names the wanted item, and only then are taps on the tree heard. The game
 * object keeps the two layers, which a Play fills anew. Load has to come before NewVisit, because
 * Play follows the family pointer that Load sets.
 */
#include "Brastel/Animation/Games/Learning/Tree/TreeActivity.h"

#include "Brastel/Animation/Games/Learning/Tree/TreeItems.h"
#include "Brastel/Animation/Games/Learning/Tree/TreeLayouts.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {

TreeActivity::TreeActivity(const XmlElement& xml)
    : MiniGame(RequiredText(xml, "id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet"))),
      treeDialog_(assets().Own<TreeLayer>(TreeDialogOf(xml))),
      pageDialog_(assets().Own<TreeLayer>(PageDialogOf(xml))),
      backButton_(xml.Has("back_btn") ? &assets().AddPicture(xml.Text("back_btn")) : nullptr),
      partialBackground_(xml.Child("partial_background")),
      border_(xml.Child("border")) {
    const XmlElement types = xml.RequiredChild("tree_types");
    RequiredTexts(types, "type", "name");
    for (const XmlElement& type : types.Children("type"))
        treeTypes_.push_back(ReadType(type));
    PlantTree();
}

// Gives the family one group of files and the spoken name of each item another, so that a visit
// can fetch the pictures of one family and a single name.
TreeActivity::TreeType TreeActivity::ReadType(const XmlElement& type) {
    const std::string folder = RequiredText(type, "audio_folder");
    GameAssets& files = assets().AddGroup();
    TreeType read{files, type.Has("spritesheet") ? files.AddAtlas(type.Text("spritesheet")) : atlas_, {}};
    // Called for its check alone: TreeItems needs at least one item to select from.
    type.RequiredChild("item");
    for (const XmlElement& item : type.Children("item")) {
        GameAssets& own = assets().AddGroup();
        read.items.push_back(
            {RequiredText(item, "texture"), own, own.AddSound(folder + "/" + RequiredText(item, "sound"))});
    }
    return read;
}

/// On the lower edge of the stage, a tenth away from the right one.
void TreeActivity::PlantTree() {
    const Stage& stage = gameInfo().stage();
    const AssetDimensions& tree = treeDialog_.Place("tree_down").origDim();
    treeDialog_.DialogPositioner().UpdateAssetsPosition(0.9 * stage.width() - tree.width, stage.height() - tree.height);
}

void TreeActivity::Load(Callback onLoadComplete) {
    // Chosen before the base loads, so that the callback and isPlayable meet the new family; its
    // files follow once the base has its own.
    treeType_ = &RandomElement(treeTypes_);
    MiniGame::Load([this, onLoadComplete = std::move(onLoadComplete)] { treeType_->files.Load(onLoadComplete); });
}

bool TreeActivity::isPlayable() const {
    return MiniGame::isPlayable() && treeType_->files.isComplete();
}

class TreeActivity::Play : public Visit {
public:
    // The order is the stacking order, from back to front. AddWayBack comes last since it needs
    // the page layer already showing.
    explicit Play(TreeActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("background"), Fit::MIDDLE);
        AddBorder();
        Show(game.pageDialog_, {});
        AddPartialBackground();
        Show(game.treeDialog_, InitTreeImages());
        AddWayBack();
    }

private:
    static constexpr double HIDING_AT = 1;   // seconds after the start
    // The kids are down at 2 seconds, just when the first built-in item pops in; the last one is
    // there at 4.8, before the question comes.
    static constexpr double ASKING_AT = 6;
    static constexpr double MOVE_SECONDS = 1;   // of a kid, and of the border

    // ---- the first screen ----

    void AddBorder() {
        const XmlElement& xml = game_.border_;
        border_->AddImage(game_.atlas_.Get("border"), {0, 0})->SetScale(xml.Number("scale", 1));
        // Measured before the item joins, so that the item is placed against the frame alone.
        const Rectangle frame = border_->OwnBounds();
        const Ref<Image> item = border_->AddImage(selectedTexture_, {0, 0});
        if (xml) {
            item->SetScale(xml.Number("internal_scale", 1));
            item->SetPosition({xml.Number("internal_x") * frame.width, xml.Number("internal_y") * frame.height});
            border_->SetPosition({xml.Number("start_x") * scaleX(), xml.Number("start_y") * scaleY()});
        } else {
            // Centred across, but low: of 110 spare units of height, 100 go above the item and 10
            // below.
            item->SetPosition({(frame.width - item->width()) / 2, (frame.height - item->height()) / 1.1});
            // Its top is on the lower edge of the stage, out of sight until ShowBorder lifts it.
            border_->SetPosition({0.1 * stageWidth(), stageHeight()});
        }
        border_->SetName("border");
        border_->SetScale(scale());
        screen().AddChild(border_);
    }

    void AddPartialBackground() {
        const XmlElement& xml = game_.partialBackground_;
        if (!xml)
            return;
        AssetDimensions box;
        box.InitFromXml(xml, scaleX(), scaleY(), stage());
        const Ref<Image> picture = screen().AddImage(game_.atlas_.Get(xml.Text("name")), {0, 0});
        picture->SetName("partial_background");
        picture->SetTouchable(false);   // it may lie over the back button
        box.InitDisplayObjectDims(*picture);
    }

    Ref<Texture> TextureOf(int item) const { return type_.atlas.Get(type_.items[item].texture); }

    Dialog::Objects InitTreeImages() const {
        Dialog::Objects images;
        for (int place = 0; place < TREE_PLACES; ++place)
            images[std::to_string(place + 1)] = Create<Image>(TextureOf(items_.onTree[place]));
        return images;
    }

    void Show(TreeLayer& layer, Dialog::Objects objects) {
        layer.SetAtlas(game_.atlas_.Atlas());
        layer.Init({}, std::move(objects));
        layer.ShowDialog({.parent = &screen(), .animatesPositions = true});   // at once: its files are there
    }

    void AddWayBack() {
        Ref<DisplayObject> button;
        if (game_.backButton_) {
            const AssetDimensions& box = game_.pageDialog_.Place("back").dim();
            game_.pageDialog_.RemoveFromParent("back");
            button = screen().AddImage(game_.backButton_->texture(), {0, 0});
            button->SetName("back");
            // The smaller ratio fits the whole picture into the box: 200 by 150 in 100 by 100 is
            // scaled by 0.5, to 100 by 75.
            button->SetScale(std::min(box.width / button->width(), box.height / button->height()));
            Utils::CenterAt(*button, {box.x + box.width / 2, box.y + box.height / 2});
        } else {
            button = game_.pageDialog_.Picture("back");
        }
        OnTap(button, [this] { End(); });
    }

    // ---- the kids hide, the items pop in, and the border asks for one ----

    void Start() override {
        for (const TreeKid& kid : TREE_KIDS)
            MoveKid(kid, kid.wayDown).Delay(HIDING_AT);
        // The name is fetched only now, and the border waits for it, because SayName follows as
        // soon as the border has risen.
        After(ASKING_AT, [this] { Load(selectedItem_.files, [this] { ShowBorder(); }); });
    }

    Tween& MoveKid(const TreeKid& kid, Point way) {
        const Ref<DisplayObject> picture = game_.treeDialog_.Picture(kid.place);
        // Reckoned from where the kid stands at the call, so the same way times -1 brings it back.
        // At scale 0.5 a way of 300 is 150 pixels.
        const Point goal = picture->position() + way * scale();
        return animator().Animate(*picture, MOVE_SECONDS).MoveTo(goal.x, goal.y);
    }

    void ShowBorder() {
        animator().Animate(*border_, MOVE_SECONDS).Y(border_->y() - border_->height()).OnComplete(Bind([this] {
            SayName();
            const AssetsPositionerInfo& tree = game_.treeDialog_.DialogPositioner();
            for (const std::string& name : tree.OrderedPositionNames())
                if (const Ref<DisplayObject> picture = tree.GetObjectAtPosition(name))
                    OnTap(picture, [this](DisplayObject& tapped) { ItemClicked(tapped); });
        }));
    }

    void SayName() { sounds().Play(selectedItem_.spokenName); }

    // ---- the search ----

    void ItemClicked(DisplayObject& tapped) {
        // Deaf once the last kid is on its way back, and to an item that has already been taken
        // out.
        if (correctAnswersCount_ == TREE_KIDS.size() || !tapped.parent())
            return;
        activity().gameInfo().soundMngr().PlayClickSound();
        const auto* const image = dynamic_cast<const Image*>(&tapped);
        // Copies share one texture, so any of the three will do. In a family of one, each of the
        // eleven matches, and the first three taps end the search.
        if (!image || image->texture() != selectedTexture_)
            return;

        tapped.RemoveFromParent();
        // The count before this find picks the kid: 0 brings boy_3, 1 boy_2, 2 boy_4.
        const TreeKid& kid = TREE_KIDS[correctAnswersCount_++];
        game_.treeDialog_.Place(kid.place).PlaySound();
        MoveKid(kid, kid.wayDown * -1);
        After(0.5, [this] { SayName(); });
        if (correctAnswersCount_ < TREE_KIDS.size())
            return;
        // Counted from the last find: the name at 0.5 seconds, the feedback at 1, the end at 3.
        After(1, [this] { sounds().PlayFeedback(); });
        After(3, [this] { End(); });
    }

    // The order of these members matters: type_, items_, selectedItem_ and selectedTexture_ are
    // each built from ones above them, and all are ready before the constructor adds pictures.
    TreeActivity& game_;
    const TreeType& type_ = *game_.treeType_;
    const TreeItems items_{int(type_.items.size())};
    const Item& selectedItem_ = type_.items[items_.selected];
    const Ref<Texture> selectedTexture_ = TextureOf(items_.selected);
    Ref<Container> border_ = Create<Container>();
    std::size_t correctAnswersCount_ = 0;
};

std::unique_ptr<Visit> TreeActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
