/*
 * Cycles through the pictures of an atlas that share a name prefix, and opens the apps popup when
 * tapped. AddSceneObject builds the clip and starts the timer; the timer and an unguarded tap both
 * advance it through ShowNextIcon. That method needs a clip, so listeners have to be removed
 * before RemoveSceneObject, which stops the timer before it lets the clip go.
 */
#include "Brastel/IconsControls/MultipleMoreAppsIcon.h"

#include "Brastel/IconsControls/MoreAppsIcon.h"
#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"

namespace Brastel {

MultipleMoreAppsIcon::MultipleMoreAppsIcon(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene), atlasId_(xml.Text("spritesheet_id")), prefix_(xml.Text("name")) {
    dimensions_.InitFromXml(xml, scene.gameInfo().scaleX(), scene.gameInfo().scaleY(), scene.stage());
    scene.SetAttributes(Scene::ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED);
    if (MoreAppsIcon::isGuarded(scene)) {
        scene.SetAttributes(Scene::ATTRIBUTE_PARENTS_CONTROL_REQUIRED);
        tap_ = std::make_unique<ParentControlButtonClickTracker>([this] { ShowApps(); });
    } else {
        tap_ = std::make_unique<ButtonClickTracker>([this] {
            // The constructor's parameter hides the method scene(), hence the `this->`.
            this->scene().gameInfo().soundMngr().PlayClickSound();
            ShowNextIcon();
            ShowApps();
        });
    }
}

void MultipleMoreAppsIcon::AddSceneObject() {
    // A second call would otherwise leave the earlier clip on the stage.
    RemoveSceneObject();
    std::vector<Ref<Texture>> icons = scene().AtlasTextures(atlasId_, prefix_);
    if (icons.empty())
        return;
    clip_ = Create<Clip>(std::move(icons));
    ShowNextIcon();
    scene().stage().AddChild(clip_);
    timer_.Start();
}

void MultipleMoreAppsIcon::ShowNextIcon() {
    // Starts at -1, so the first picture is 0; with three frames 2 is followed by 0. The early
    // return for an empty list in AddSceneObject keeps the divisor above zero.
    lastIcon_ = (lastIcon_ + 1) % clip_->frameCount();
    clip_->SetCurrentFrame(lastIcon_);
    dimensions_.InitDisplayObjectDims(*clip_);
}

void MultipleMoreAppsIcon::AddEventsListners() {
    if (clip_)
        tap_->StartTracking(clip_);
}

void MultipleMoreAppsIcon::ShowApps() const {
    MoreAppsPopup* const popup = scene().gameInfo().moreAppsPopup();
    if (!popup)
        return;
    ReportButton("more_apps");
    popup->ShowAd(false, false, true);
}

void MultipleMoreAppsIcon::RemoveSceneObject() {
    timer_.Stop();
    if (const Ref<Clip> clip = std::exchange(clip_, nullptr))
        clip->RemoveFromParent();
}

void MultipleMoreAppsIcon::UpdateX(std::int32_t x) {
    // ShowNextIcon applies dimensions_ again at each change, so a position set on the clip alone
    // would be lost with the next picture.
    dimensions_.x = x;
    if (clip_)
        clip_->SetX(x);
}

void MultipleMoreAppsIcon::UpdateY(std::uint32_t y) {
    dimensions_.y = y;
    if (clip_)
        clip_->SetY(y);
}

}   // namespace Brastel
