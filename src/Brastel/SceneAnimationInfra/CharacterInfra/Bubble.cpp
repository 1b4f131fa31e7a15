/*
 * Shows a picture in a speech bubble that grows, bobs and shrinks by changing its scale and
 * height. Init adds the background as the first child and notes the scale at rest, which Show
 * needs as its goal. SetContent puts the picture in as the second child and relies on that first
 * one for its size.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/Bubble.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Image.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double GROW_SECONDS = 1;
constexpr double SHRINK_SECONDS = 0.7;
constexpr double BOB_SECONDS = 1;

}   // namespace

Bubble::Bubble(const XmlElement& xml) : textureName_(xml.Text("texture_name")) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    place_.InitFromXml(xml, context.scale(), context.scale(), context.stage());
    SetName("Bubble");
    SetPivotX(xml.Number("pivot_x"));
    SetPivotY(xml.Number("pivot_y"));
}

void Bubble::Init(TextureAtlas* atlas) {
    // A second Init keeps the picture and whatever it contains, and only fits the size again.
    if (childCount() == 0) {
        const Ref<Texture> texture = atlas ? atlas->Find(textureName_) : nullptr;
        // Without a texture restScale_ stays 0, so Show grows the bubble to nothing.
        if (!texture)
            return;
        AddImage(texture, {0, 0});
    }
    place_.InitDisplayObjectDims(*this);
    restScale_ = scaleX();
}

void Bubble::SetContent(const Ref<Container>& picture) {
    constexpr double SHARE = 0.8;
    const DisplayObject* const bubble = ChildAt(0);
    if (!bubble)
        return;
    // Child 0 is the bubble itself and must stay.
    RemoveChildren(1);
    AddChild(picture);
    const Rectangle bounds = picture->OwnBounds();
    if (bounds.isEmpty())
        return;
    picture->SetPivotX(bounds.center().x);
    picture->SetPivotY(bounds.center().y);
    // The tighter side decides: a 100 by 200 picture in a 220 by 210 bubble gets 0.8 * min(2.2,
    // 1.05) = 0.84 and becomes 84 by 168.
    picture->SetScale(SHARE * std::min(bubble->width() / bounds.width, bubble->height() / bounds.height));
    picture->SetPosition({bubble->width() / 2, bubble->height() / 2});
}

void Bubble::Show(bool animate) {
    // The endless bobbing of an earlier Show ends here too, and the position is set anew because
    // it may have stopped halfway.
    CentralAnimator().RemoveTweensOf(*this);
    SetPosition({place_.x, place_.y});
    SetScale(animate ? 0 : restScale_);
    if (animate)
        CentralAnimator().Animate(*this, GROW_SECONDS, EaseOutElastic).ScaleTo(restScale_);
    CentralAnimator().Animate(*this, BOB_SECONDS).Y(place_.y - 1).Repeat(Tween::ENDLESS).Reverse();
}

void Bubble::Hide(bool animate) {
    CentralAnimator().RemoveTweensOf(*this);   // it may still be growing
    if (animate)
        CentralAnimator().Animate(*this, SHRINK_SECONDS, EaseInBack).ScaleTo(0);
    else
        SetScale(0);
}

}   // namespace Brastel
