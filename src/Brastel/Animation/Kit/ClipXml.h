#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Clip.h"

#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// Makes clips whose frames may be spread over several atlases.
///
///     <activity id="meteors" path="meteors/sheet" num_spritesheets="2" prefix="meteor_" fps="15" width="200"
///     height="200">
///         <sound file="sounds/whoosh.mp3" volume="1" sound_image_index="3"/>
///     </activity>
///
///     clips_.Load(callbacks_.Bind([this] { burst_ = clips_.CreateClip("boom_", 12); }));
///
/// Several sheets are numbered from 0: "meteors/sheet0", "meteors/sheet1". Whoever asks for a clip shows it, and adds
/// it to an animator.
class ClipXml {
public:
    /// The sound joins that set, which its owner loads.
    explicit ClipXml(const XmlElement& xml, std::uint32_t soundSetId = SoundMngr::GLOBAL_SET);
    ~ClipXml() { Unload(); }

    const std::string& id() const { return id_; }
    void Load(Callback onLoadComplete);   // a sheet that cannot be read is reported and left out

    /// In the element's box, with the element's prefix and rate unless others are given. Null without a single frame.
    Ref<Clip> CreateClip(const std::string& prefix = "", double fps = -1);
    Ref<Image> CreateImage(const std::string& name);   // from the first sheet that has it, or null

    void DisposeClips();
    void Unload();   // the clips and the images too

private:
    std::string id_;
    std::string prefix_;
    double fps_;
    AssetDimensions dim_;
    std::vector<std::unique_ptr<AtlasLoader>> sheets_;
    std::uint32_t sound_ = NONE;
    std::uint32_t soundFrame_ = 0;
    std::vector<Ref<Clip>> clips_;
    std::vector<Ref<Image>> images_;
    CallbackScope loading_;
};

}   // namespace Brastel
