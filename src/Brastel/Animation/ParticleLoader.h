#pragma once

#include "Brastel/Assets/AssetsLoader.h"

#include <string>

namespace Brastel {

/// The two files of a particle effect, "smoke.prt" and "smoke.png". All loaders of one path share them.
class ParticleLoader {
public:
    explicit ParticleLoader(const std::string& path);

    void Load(Callback onLoadComplete = nullptr);   // at once when both are there
    void Unload();                                  // for everybody
    bool isLoaded() const { return texture() && xml(); }
    Ref<Texture> texture() const;   // null while it is not there
    XmlElement xml() const;

private:
    std::uint32_t imageId_;
    std::uint32_t xmlId_;
};

}   // namespace Brastel
