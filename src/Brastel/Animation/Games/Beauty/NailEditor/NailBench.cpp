/*
 * Sets up the layers that the editor's tools work in and keeps the shown nail, its content and the
 * finger's record in step. A tool gets a picture from NewNailPicture and shows it with ShowNail,
 * which empties the nail layer; GetContentSprite then lays the finger's content on top. The
 * content is held by the finger as well as by the layer, so it outlives a change of nail.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailBench.h"

#include "Brastel/Animation/Games/Beauty/NailEditor/ItemStrip.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {

Ref<Image> NewMiniature(const Ref<Texture>& texture) {
    const auto copy = Create<RenderTexture>(texture->width(), texture->height());
    copy->SetName(texture->name());
    copy->DrawObject(*Create<Image>(texture));
    const auto miniature = Create<Image>(copy);
    miniature->SetSmoothing(Smoothing::TRILINEAR);
    return miniature;
}

// Setting the width changes scaleX, which is then copied: a picture 200 wide at scale 1 that is
// set to 100 gets 0.5 both ways.
void SetWidthKeepingShape(DisplayObject& object, double width) {
    object.SetWidth(width);
    object.SetScaleY(object.scaleX());
}

void SetHeightKeepingShape(DisplayObject& object, double height) {
    object.SetHeight(height);
    object.SetScaleX(object.scaleY());
}

NailBench::NailBench(Visit& visit, const NailSupplies& supplies, HandFingers& fingers)
    : visit(visit),
      supplies(supplies),
      fingers(fingers),
      tray_(supplies.assets.NewImage("objects_bg_2x")),
      fingerPicture_(supplies.hand.NewImage("finger_1")) {
    tray_->SetWidth(visit.stageWidth());
    // The banner's height is added to the strip's share, and the tray ends at the stage's lower
    // edge, so a banner raises trayTop().
    tray_->SetHeight(ItemStrip::HEIGHT * visit.stageHeight() + visit.activity().gameInfo().bannerHeight());
    tray_->SetY(visit.stageHeight() - tray_->height());
    fingerPicture_->SetPosition(
        {(visit.stageWidth() - fingerPicture_->width()) / 2, trayTop() - fingerPicture_->height()});
    layer->SetName("nail_editor");
    for (const Ref<DisplayObject>& part :
         std::initializer_list<Ref<DisplayObject>>{tray_, fingerPicture_, nailLayer, controls, carried})
        layer->AddChild(part);
    visit.animator().Add(animator);
}

void NailBench::SetHandColor(std::uint32_t color) {
    fingerPicture_->SetTexture(supplies.hand.Get("finger_" + std::to_string(color)));
}

void NailBench::PlayClick() const {
    visit.activity().gameInfo().soundMngr().PlayClickSound();
}

Ref<Image> NailBench::NewNailPicture(const std::string& name) const {
    const Ref<Image> picture = supplies.assets.NewImage(name);
    SetWidthKeepingShape(*picture, NAIL_WIDTH * fingerPicture_->width());
    picture->SetPosition(
        {(visit.stageWidth() - picture->width()) / 2, fingerPicture_->y() + NAIL_TOP * fingerPicture_->height()});
    return picture;
}

void NailBench::ShowNail(Ref<Image> picture) {
    nailLayer->RemoveChildren();
    nail_ = std::move(picture);
    nailLayer->AddChild(nail_);
}

// Needs a nail on show, since new content is made from nail_. The rim follows nailIndex at that
// moment; content that exists already is not given another.
NailContent& NailBench::GetContentSprite() {
    Ref<NailContent>& content = finger().ContnentSprite;
    if (!content) {
        GameAtlas& atlas = supplies.assets;
        content = Create<NailContent>(*nail_, atlas.AtlasTextureFromName("nail_gradient_layer"),
                                      atlas.AtlasTextureFromName("nail_rim_" + std::to_string(finger().nailIndex)));
    }
    if (!content->parent())
        nailLayer->AddChild(content);
    return *content;
}

void NailBench::UpdateContentBitmap() {
    if (const Ref<NailContent>& content = finger().ContnentSprite; content && content->parent())
        finger().Bitmap = content->Snapshot();
}

// The exchange gives back the old flag, so the callback runs on the first mark of a content and
// not on later ones.
void NailBench::MarkCurrentNailTouched() {
    if (!std::exchange(GetContentSprite().isDecorated, true))
        onFirstDecoration();
}

}   // namespace Brastel
