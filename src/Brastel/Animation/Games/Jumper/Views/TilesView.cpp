/*
 * Draws the stands and their items from the tiles of the world. TilesView keeps its views by the
 * address of the tile; those in the column are its children and get updated, the others wait
 * undrawn until their tile is added again. A view reads its tile by reference, so the tile has to
 * outlive the updates. Springs, taken items and cracks are noticed by comparing the tile with what
 * is shown.
 */
#include "Brastel/Animation/Games/Jumper/Views/TilesView.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

namespace Brastel::Jumping {
namespace {

constexpr double DEGREE = PI / 180;

}   // namespace

/// One stand with its item.
class TileView : public Container {
public:
    TileView(const JumperGameInfo& info, const Tile& tile) : info_(info), tile_(tile) {
        if (!tile.isFlying() && tile.type() != TileType::SLEEPY_LEVEL) {
            stand_ = AddImage(info.mainAtlas.Get(tile.standTexture()), {});
            Utils::StretchOnto(*stand_, {0, 0, tile.standSize().width, tile.standSize().height});
            stand_->SetName("stand");
        }
        if (tile.itemTexture().empty())
            return;
        if (tile.type() == TileType::SPRING) {
            item_ = spring_ = Create<Clip>(info.mainAtlas.Frames(tile.itemTexture()));
            spring_->SetLooping(false);
        } else {
            item_ = Create<Image>(info.mainAtlas.Get(tile.itemTexture()));
        }
        // The item's rectangle is in the coordinates of the column, while the view sits at the
        // tile's position: an item at x 130 on a tile at 100 goes to 30.
        const Rectangle item = tile.item();
        Utils::StretchOnto(*item_, {item.x - tile.position.x, item.y - tile.position.y, item.width, item.height});
        AddChild(item_);
    }

    void Update() {
        SetPosition(tile_.position);
        if (spring_)
            UpdateSpring();
        else if (item_ && item_->visible() == tile_.isItemTaken())
            item_->SetVisible(!tile_.isItemTaken());
        else if (tile_.isCracked())
            UpdateCracks();
    }

private:
    /// The animator hears of a spring only when it goes off.
    void UpdateSpring() {
        // The exchange returns the count of the last update, so the clip is touched only when the
        // count has changed. A count that is back at 0 stops it.
        if (std::exchange(springCount_, tile_.springCount()) == tile_.springCount())
            return;
        if (springCount_ > 0) {
            spring_->Restart();
            info_.visit.animator().Add(spring_);
        } else {
            spring_->Stop();
            info_.visit.animator().Remove(spring_);
        }
    }

    void UpdateCracks() {
        // A stand that breaks before a jumper was seen on it is cracked first, since Break needs
        // both halves.
        if ((tile_.hasJumper() || tile_.isBroken()) && stand_->visible())
            Crack();
        if (tile_.isBroken() && !std::exchange(isFalling_, true))
            Break();
    }

    void Crack() {
        stand_->SetVisible(false);
        leftHalf_ = AddHalf("left_cracked", 2 * DEGREE);
        rightHalf_ = AddHalf("right_cracked", -2 * DEGREE);
        // Flush with the right end of the stand: a half 55 wide on a stand of 100 starts at 45.
        rightHalf_->SetX(stand_->width() - rightHalf_->width());
    }

    Ref<Image> AddHalf(const char* texture, double tilt) {
        const Ref<Image> half = AddImage(info_.mainAtlas.Get(texture), {});
        half->SetScale(stand_->scale());
        info_.visit.animator().Animate(*half, 0.3, EaseInOutElastic).Rotation(tilt);
        return half;
    }

    void Break() {
        Drop(*leftHalf_, EffectRandomBetween(100, 180) * DEGREE);
        Drop(*rightHalf_, EffectRandomBetween(-180, -100) * DEGREE);
    }

    void Drop(Image& half, double turn) {
        Animator& animator = info_.visit.animator();
        // The tilt from AddHalf may still be running, and would turn the half against this fall.
        animator.RemoveTweensOf(half);
        animator.Animate(half, 1).Rotation(turn).Y(info_.visit.stageWidth()).OnComplete([&half] {
            half.RemoveFromParent();
        });
    }

    const JumperGameInfo& info_;
    const Tile& tile_;
    Ref<Image> stand_;
    Ref<Image> item_;
    Ref<Clip> spring_;   // the item, if that is one
    Ref<Image> leftHalf_;
    Ref<Image> rightHalf_;
    int springCount_ = 0;
    bool isFalling_ = false;
};

TilesView::TilesView(const JumperGameInfo& info) : info_(info) {}

TilesView::~TilesView() = default;

void TilesView::Add(const Tile& tile) {
    Ref<TileView>& view = views_[&tile];
    if (!view)
        view = Create<TileView>(info_, tile);
    AddChild(view);
}

void TilesView::Remove(const Tile& tile) {
    views_.at(&tile)->RemoveFromParent();
    // A cracked tile is destroyed after this, and a new one at the same address would find the old
    // view.
    if (tile.isCracked())
        views_.erase(&tile);
}

void TilesView::Update() {
    for (const Ref<DisplayObject>& view : children())
        static_cast<TileView&>(*view).Update();
}

}   // namespace Brastel::Jumping
