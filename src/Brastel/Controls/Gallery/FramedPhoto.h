#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/TextureAtlas.h"

#include <string>
#include <vector>

namespace Brastel {

/// A photo in one of the frames of an atlas: "frm_03_up", "frm_03_lt", "frm_03_rt" and "frm_03_dn".
class FramedPhoto : public Container {
public:
    static constexpr const char* NO_FRAME = "00";

    /// `side` pixels wide, in frame "01".
    FramedPhoto(Ref<Texture> photo, Ref<TextureAtlas> frames, double side);
    void SetFrame(const std::string& number);                                       // without one the photo is larger
    void SetPhoto(Ref<Texture> photo) { picture_->SetTexture(std::move(photo)); }   // the same one, finer

private:
    Ref<TextureAtlas> frames_;
    Ref<Image> picture_;
    std::vector<Ref<Image>> pieces_;
    double bareScale_;
};

}   // namespace Brastel
