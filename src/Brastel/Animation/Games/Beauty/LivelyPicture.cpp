/*
 * Keeps a second image over the still picture and shows it only while a face is being made, by a
 * repeating blink or by Cheer. Each new face first cancels the pending return to open eyes, so an
 * earlier timer cannot cut it short.
 */
#include "Brastel/Animation/Games/Beauty/LivelyPicture.h"

namespace Brastel {

LivelyPicture::LivelyPicture(Visit& visit, GameAtlas& atlas, const std::string& name)
    : visit_(visit),
      blink_(atlas.AtlasTextureFromName(name + "_blink")),
      cheer_(atlas.AtlasTextureFromName(name + "_cheer")) {
    constexpr double SECONDS_BETWEEN_BLINKS = 3.3;
    constexpr double BLINK_SECONDS = 0.13;
    AddImage(atlas.Get(name), {});
    face_ = AddImage(atlas.Get(name), {});
    LookAhead();
    visit.Every(SECONDS_BETWEEN_BLINKS, callbacks_.Bind([this] {
        // A blink is skipped while another face shows, so it does not interrupt a cheer.
        if (!face_->visible())
            MakeFace(blink_, BLINK_SECONDS);
    }));
}

void LivelyPicture::Cheer() {
    constexpr double CHEER_SECONDS = 0.9;
    MakeFace(cheer_, CHEER_SECONDS);
}

void LivelyPicture::LookAhead() {
    visit_.animator().CancelCall(relax_);
    face_->SetVisible(false);
}

void LivelyPicture::MakeFace(const Ref<Texture>& face, double seconds) {
    LookAhead();
    // Without such a face in the atlas, the eyes simply stay open.
    if (!face)
        return;
    face_->SetTexture(face);
    face_->SetVisible(true);
    relax_ = visit_.After(seconds, callbacks_.Bind([this] { LookAhead(); }));
}

}   // namespace Brastel
