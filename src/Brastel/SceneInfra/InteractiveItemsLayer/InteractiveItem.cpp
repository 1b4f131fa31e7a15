#include "Brastel/SceneInfra/InteractiveItemsLayer/InteractiveItem.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/DeviceFacts.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr std::int32_t SHORTEST_WAIT_MS = 10'000;
constexpr std::int32_t LONGEST_WAIT_MS = 180'000;

}   // namespace

InteractiveItem::InteractiveItem(const XmlElement& xml, const std::string& storeName, const Interaction* interaction)
    : texturePrefix_(xml.Text("texture_prefix")),
      textureIndex_(xml.Text("name") + "_texture_index", nullptr, KeyValueStore::Open(storeName)),
      showTime_(xml.Text("name") + "_show_time", nullptr, KeyValueStore::Open(storeName)),
      interaction_(interaction) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    dimensions_.InitFromXml(xml, context.scaleX(), context.scaleY(), context.stage());
}

Ref<Image> InteractiveItem::CreateImage(const TextureAtlas& atlas) {
    textures_ = atlas.FindAll(texturePrefix_);
    if (textures_.empty())
        return nullptr;
    if (showTime_.Checked(&Value::isNumber).isNone())
        ChooseNext();
    else if (textureIndex_.Checked(IsCount).AsUnsigned() >= textures_.size())
        textureIndex_.SetValue(int(RandomIndex(textures_.size())));
    image_ = Create<Image>(textures_[textureIndex_.value().AsUnsigned()]);
    frames_.Listen(*image_);
    return image_;
}

/// It stands on the point that its place names.
void InteractiveItem::Place() {
    if (!image_)
        return;
    image_->SetPivotX(image_->OwnBounds().width / 2);
    image_->SetPivotY(image_->OwnBounds().height);
    dimensions_.InitDisplayObjectDims(*image_);
    // A clock that was set back must not hide it for months.
    if (const double wait = std::min<double>(showTime_.value().AsNumber() - NowMs(), LONGEST_WAIT_MS); wait > 0)
        Hide(wait);
}

void InteractiveItem::ItemClicked(DisplayObject& object) {
    if (interaction_)
        interaction_->ItemClicked(object);
    const std::int32_t wait = ChooseNext();
    image_->SetTexture(textures_[textureIndex_.value().AsUnsigned()]);
    Hide(wait);
}

std::int32_t InteractiveItem::ChooseNext() {
    const std::int32_t wait = Utils::RandomRange(SHORTEST_WAIT_MS, LONGEST_WAIT_MS);
    showTime_.SetValue(NowMs() + wait);
    textureIndex_.SetValue(int(RandomIndex(textures_.size())));
    return wait;
}

void InteractiveItem::Hide(double waitMs) {
    image_->SetAlpha(0);
    image_->SetTouchable(false);   // what cannot be seen cannot be tapped
    timer_.Reset();
    timer_.SetPeriod(waitMs);
    timer_.Start();
}

void InteractiveItem::Appear() {
    constexpr double SECONDS = 1;
    animator_->Purge();
    dimensions_.InitDisplayObjectDims(*image_);
    image_->SetAlpha(1);
    image_->SetTouchable(true);
    if (!image_->stage())
        return;   // the child finds it there
    const Point size{image_->scaleX(), image_->scaleY()};
    image_->SetScale(0);
    animator_->Animate(*image_, SECONDS, EaseInOutElastic).ScaleX(size.x).ScaleY(size.y);
}

}   // namespace Brastel
