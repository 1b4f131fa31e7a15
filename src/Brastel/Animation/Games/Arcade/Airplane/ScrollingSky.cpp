#include "Brastel/Animation/Games/Arcade/Airplane/ScrollingSky.h"

#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr double BG_TWEEN_DELAY_IN_SEC = 7;   // for the height of the screen

/// When a picture of an atlas is enlarged, its rim blends with the gap beside it, and would show as a seam.
Ref<Texture> WithoutRim(const Texture& texture) {
    return Create<Texture>(texture, Rectangle{0, 0, texture.width(), texture.height()}.Inflated(-1, -1));
}

Ref<Container> NewHalfOfSky(const Visit& visit, GameAtlas& atlas, double y) {
    const Ref<Container> half = Create<Container>();
    half->SetY(y);
    const Ref<Image> back = half->AddImage(WithoutRim(*atlas.Get("back")), {});
    back->SetWidth(visit.stageWidth());
    back->SetHeight(visit.stageHeight());
    for (const Ref<Texture>& texture : atlas.AtlasTextures("partial_bg_")) {
        const Ref<Image> piece = half->AddImage(texture, {});
        piece->SetScale(visit.scale());
        piece->SetPosition({EffectRandomBetween(0, visit.stageWidth()) - piece->width() / 2,
                            EffectRandomBetween(0, visit.stageHeight() - piece->height())});
    }
    return half;
}

/// The lower half has taken the place of the upper one, which comes next.
void BgTweenCompleted(Container& sky, double height) {
    for (const Ref<DisplayObject>& half : sky.children())
        half->SetY(height - half->y());
    sky.SetY(0);
}

}   // namespace

void AddScrollingSky(Visit& visit, GameAtlas& atlas) {
    const double height = visit.stageHeight();
    const Ref<Container> sky = Create<Container>();
    sky->SetName("sky");
    sky->AddChild(NewHalfOfSky(visit, atlas, 0));
    sky->AddChild(NewHalfOfSky(visit, atlas, height));
    visit.screen().AddChild(sky, 0);
    visit.animator()
        .Animate(*sky, BG_TWEEN_DELAY_IN_SEC)
        .Y(-height)
        .Repeat(Tween::ENDLESS)
        .OnRepeat([&layer = *sky, height] { BgTweenCompleted(layer, height); });
}

}   // namespace Brastel
