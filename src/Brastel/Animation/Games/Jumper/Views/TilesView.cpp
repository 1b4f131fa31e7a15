#include "Brastel/Animation/Games/Jumper/Views/TilesView.h"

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
            FitInto(*stand_, {0, 0, tile.standSize().width, tile.standSize().height});
            stand_->SetName("stand");
        }
        if (tile.itemTexture().empty())
            return;
        const bool isSpring = tile.type() == TileType::SPRING;
        item_ = info.visit.NewClip(isSpring ? info.mainAtlas.Frames(tile.itemTexture())
                                            : std::vector{info.mainAtlas.Get(tile.itemTexture())});
        item_->SetLooping(false);
        item_->Stop();
        const Rectangle item = tile.item();
        FitInto(*item_, {item.x - tile.position.x, item.y - tile.position.y, item.width, item.height});
        AddChild(item_);
    }

    void Update() {
        SetPosition(tile_.position);
        if (item_)
            item_->SetVisible(!tile_.isItemTaken());
        if (std::exchange(springCount_, tile_.springCount()) != tile_.springCount())
            springCount_ > 0 ? item_->Restart() : item_->Stop();
        if (tile_.isCracked() && (tile_.hasJumper() || tile_.isBroken()) && stand_->visible())
            Crack();
        if (tile_.isBroken() && !std::exchange(isFalling_, true))
            Break();
    }

private:
    void Crack() {
        stand_->SetVisible(false);
        leftHalf_ = AddHalf("left_cracked", 2 * DEGREE);
        rightHalf_ = AddHalf("right_cracked", -2 * DEGREE);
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
        animator.RemoveTweensOf(half);
        animator.Animate(half, 1).Rotation(turn).Y(info_.visit.stageWidth()).OnComplete([&half] {
            half.RemoveFromParent();
        });
    }

    const JumperGameInfo& info_;
    const Tile& tile_;
    Ref<Image> stand_;
    Ref<Clip> item_;   // only a spring has more than one frame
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
    if (tile.isCracked())
        views_.erase(&tile);
}

void TilesView::Update() {
    for (const auto& [tile, view] : views_)
        if (view->parent())
            view->Update();
}

}   // namespace Brastel::Jumping
