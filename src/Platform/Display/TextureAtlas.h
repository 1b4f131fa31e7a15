#pragma once

#include "Platform/Core/Xml.h"
#include "Platform/Display/Texture.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// Many pictures in one texture, found by name.
///
///     <atlas picture="home.png"><picture name="play" x="2" y="2" width="115" height="123"/> … </atlas>
class TextureAtlas : public Counted {
public:
    /// Throws std::runtime_error when the description names no pictures or ones outside the texture.
    TextureAtlas(Ref<Texture> texture, const XmlElement& description);

    /// The same texture object each time, or null when there is none of that name.
    Ref<Texture> Find(std::string_view name) const;
    /// All whose names begin so, in text order: "fly10" comes before "fly2".
    std::vector<Ref<Texture>> FindAll(std::string_view prefix) const;
    std::vector<std::string> Names(std::string_view prefix = "") const;
    /// "winter/tree" takes the name and the place of "tree", for example.
    void Prefer(std::string_view prefix);
    const Ref<Texture>& texture() const { return texture_; }

private:
    Ref<Texture> texture_;
    std::map<std::string, Ref<Texture>, std::less<>> pictures_;
};

}   // namespace Platform
