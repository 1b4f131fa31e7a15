#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include <memory>

namespace Brastel {

/// Small films that any scene may show, from atlases of their own.
class ClipGroup {
public:
    explicit ClipGroup(const XmlElement& xml) {
        if (const XmlElement atlases = xml.Child("spritesheets"))
            atlases_ = std::make_unique<AtlasesLoader>(atlases);
    }
    /// Without atlases of its own there is nothing to do, and nobody is called.
    void Load(Callback onComplete = nullptr) {
        if (atlases_)
            atlases_->Load(std::move(onComplete));
    }

private:
    std::unique_ptr<AtlasesLoader> atlases_;
};

}   // namespace Brastel
