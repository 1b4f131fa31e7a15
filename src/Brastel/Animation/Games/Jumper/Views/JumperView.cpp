/*
 * Turns the state of a Jumper into pictures: a clip for his pose, with fire, flash and bubble
 * around it. Update copies place, pose and effects from the world, and nothing flows back. Spin
 * turns the character alone, not the effects.
 */
#include "Brastel/Animation/Games/Jumper/Views/JumperView.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel::Jumping {
namespace {

// Each pose needs a row: for a missing one, Show would call Restart on an empty entry of the map.
constexpr std::pair<Pose, const char*> POSE_TEXTURES[] = {
    {Pose::IDLE, "idle_"},     {Pose::JUMP, "jump_up"},         {Pose::FALL, "jump_fall"}, {Pose::RIGHT, "jump_right"},
    {Pose::LEFT, "jump_left"}, {Pose::JETPACK, "jump_jetpack"}, {Pose::DIZZY, "dizzy_"},
};

void ShowEffect(DisplayObject& effect, const Rectangle& place) {
    effect.SetVisible(!place.isEmpty());
    if (effect.visible())
        Utils::StretchOnto(effect, place);
}

}   // namespace

JumperView::JumperView(const JumperGameInfo& info)
    : animator_(info.visit.animator()),
      flash_(info.visit.NewClip(info.mainAtlas.Frames("superjump_"))),
      fire_(info.visit.NewClip(info.mainAtlas.Frames("fire_"))),
      bubble_(info.mainAtlas.NewImage("bubble")) {
    character_->SetName("jumper");
    for (const auto& [pose, texture] : POSE_TEXTURES) {
        poses_[pose] = info.visit.NewClip(info.character.Frames(texture));
        poses_[pose]->AlignPivot(0.5, 0.5);
        poses_[pose]->SetPosition({});
    }
    // Update shows a pose only when it changes, so the first is shown here, once the clips exist.
    Show(pose_);
    AddChild(flash_);
    AddChild(fire_);
    AddChild(character_);
    AddChild(bubble_);
}

void JumperView::Show(Pose pose) {
    pose_ = pose;
    character_->RemoveChildren();
    character_->AddChild(poses_[pose]);
    poses_[pose]->Restart();
}

void JumperView::Update(const Jumper& jumper) {
    const JumperEffects& effects = jumper.effects();
    SetPosition(jumper.center());
    SetAlpha(effects.isInGraceTime() ? 0.5 : 1);
    if (jumper.pose() != pose_)
        Show(jumper.pose());
    ScaleToWidth(*poses_[pose_], jumper.size().width);
    ShowEffect(*flash_, effects.flash());
    ShowEffect(*fire_, effects.fire());
    ShowEffect(*bubble_, effects.bubble());
    // A shrinking fire no longer burns but still has a place, so it stays visible with its clip
    // stopped.
    if (effects.isFireBurning() != fire_->isPlaying())
        effects.isFireBurning() ? fire_->Restart() : fire_->Stop();
}

void JumperView::Spin(Side direction) {
    // Without this, a second spin to the same side would already be at its goal.
    character_->SetRotation(0);
    animator_.Animate(*character_, 0.5).Rotation(direction == Side::LEFT ? -2 * PI : 2 * PI);
}

}   // namespace Brastel::Jumping
