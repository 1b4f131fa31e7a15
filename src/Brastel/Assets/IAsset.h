#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Value.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Image.h"
#include "Platform/Media/Bitmap.h"
#include "Platform/Media/Sound.h"

#include <string>

namespace Brastel {

class AssetDimensions;

/// One file of the asset tree: registered once, loaded and let go as often as its owners come and leave.
///
/// `Load` calls back once, whether the file could be read or not; whoever needs what is in it tests for it. The
/// callback comes in a later step, unless nothing had to be read; also when the file was let go meanwhile. What a kind
/// does not hold is null.
class IAsset : public Counted {
public:
    /// Reads `basePath`/<its relative path>.
    virtual void Load(const std::string& basePath, Callback onLoadComplete) = 0;
    virtual void Dimensions(const AssetDimensions& dimensions) = 0;   // places its image
    virtual void Unload() = 0;
    virtual void UnloadImage() {}   // a picture keeps its pixels for a quick return
    /// For an owner that only shows a picture: its pixels go, its texture stays, and it is still loaded. `uploaded`:
    /// the texture that the owner has made of a picture that was loaded as pixels only.
    virtual void ReleaseBitmap([[maybe_unused]] Ref<Texture> uploaded = nullptr) {}
    /// Shows a picture that was loaded as pixels only; `image` is there afterwards, unless that failed.
    virtual void LoadImage(Callback onLoadComplete) { CallOnce(onLoadComplete); }
    /// The folder to load it from: the given language's, or the common one where that language lacks it.
    virtual std::string LanguageBasePath(const std::string& languagePath) const = 0;

    virtual bool isLoaded() const = 0;   // a picture that failed counts as loaded, without an image
    virtual bool isLoadingInProgress() const = 0;
    virtual bool isLoadFailed() const = 0;
    virtual bool isLoadFailureLegal() const { return false; }
    virtual bool isLanguageSpecific() const = 0;

    virtual Ref<Image> image() { return nullptr; }
    virtual Ref<Texture> texture() const { return nullptr; }
    virtual Ref<Bitmap> bitmap() const { return nullptr; }
    virtual const Value* json() const { return nullptr; }
    virtual const Value* rawData() const { return nullptr; }
    virtual Ref<Sound> sound() const { return nullptr; }
    virtual XmlElement xml() const { return {}; }

    /// Several owners registered it under one key: none of them alone may unload it.
    virtual void MarkMultipleCopiesCreated() {}
    virtual bool AreMultipleCopiesCreated() const { return false; }
};

}   // namespace Brastel
