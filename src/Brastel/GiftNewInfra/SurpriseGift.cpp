#include "Brastel/GiftNewInfra/SurpriseGift.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

constexpr int ROWS = 4;
constexpr double TITLE_SHARE = 0.15;   // of the board's height
constexpr double DIMMING = 0.5;

}   // namespace

SurpriseGift::SurpriseGift(TextureAtlas& atlas, Ref<DisplayObject> giftIcon)
    : atlas_(atlas), giftIcon_(std::move(giftIcon)) {
    CreateSurprisePanel();
}

void SurpriseGift::CreateSurprisePanel() {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const Stage& stage = context.stage();
    panel_->RemoveFromParent();
    panel_->RemoveChildren();

    const Ref<Quad> dimming = Create<Quad>(stage.width(), stage.height(), BLACK);
    dimming->SetAlpha(DIMMING);
    panel_->AddChild(dimming);
    close_.StartTracking(dimming);

    const Ref<Container> board = Create<Container>();
    const Ref<Image> background = board->AddImage(atlas_->Find("gifts_board"), {0, 0});
    background->SetScale(context.scale());
    const double width = background->width();
    const double height = background->height();
    const auto cells =
        AssetsPositionerInfo::CreatePostioner(0, TITLE_SHARE * height, width, (1 - TITLE_SHARE) * height, 1, 1)
            ->GenerateGridPositioner(ROWS, GIFTS, 1, 1);
    const Ref<KeyValueStore> store = KeyValueStore::Open("SurpriseGifts");
    for (int gift = 1; gift <= GIFTS; ++gift) {
        const std::string key = "gift_" + std::to_string(gift) + "_win";
        if (CheckStored(*store, key, IsFlag).isNone())
            store->Set(key, false);
        const Ref<Image> picture = Create<Image>(atlas_->Find("gft_" + std::to_string(gift)));
        if (!store->Get(key).AsFlag())
            picture->SetColor(BLACK);
        cells->AssignObjectToSprite("obj_" + std::to_string(gift - 1), picture, *board);
    }
    board->SetTouchable(false);   // a tap anywhere closes it
    board->SetPosition({(stage.width() - width) / 2, (stage.height() - height) / 2});
    panel_->AddChild(board);
}

void SurpriseGift::ShowPanel() {
    GameInfo::gloablGameInfo().stage().AddChild(panel_);
}

}   // namespace Brastel
