#pragma once

#include "Brastel/Animation/Splash/ISplashScreen.h"
#include "Brastel/Assets/AssetsLoader.h"
#include "Platform/Display/Stage.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Media/Sound.h"

#include <map>
#include <string>
#include <vector>

namespace Brastel {

/// A splash whose pictures and sounds lie in a folder of their own. Without its pictures it shows nothing, is done at
/// once and says so in a report; without a sound it is silent.
///
/// A subclass places its pictures in `page()` and moves them. What moves is let go together with the page.
class FolderSplash : public ISplashScreen {
public:
    ~FolderSplash() override;
    void StartAnimation() final;   // again: nothing
    bool IsAnimationDone() const final { return isDone_; }
    void Dispose() override;

protected:
    struct Files {
        std::string folder;                  // "assets/global/varnok_splash"
        std::vector<std::string> pictures;   // "varnok.png", …
        std::string atlas;                   // the description of the first picture, "varnok.xml"; or none
        std::vector<std::string> sounds;
        std::string errorName;
    };
    FolderSplash(Stage& stage, const Files& files, Callback onReady);

    virtual void PlacePictures() {}
    virtual void Animate() = 0;
    virtual bool startsItself() const { return false; }
    void AnimationIsDone() { isDone_ = true; }

    Stage& stage() const { return stage_; }
    Container& page() const { return *page_; }
    TextureAtlas& atlas() const { return *atlas_; }
    Ref<Texture> Picture(const std::string& file) const { return files_.at(file)->texture(); }
    void Play(const std::string& sound) const;

    CallbackScope callbacks_;

private:
    void FilesAreLoaded();
    bool ReadPictures();

    Stage& stage_;
    Files names_;
    Callback onReady_;
    Ref<Container> page_ = Create<Container>();
    std::map<std::string, Ref<IAsset>> files_;
    Ref<TextureAtlas> atlas_;
    Ref<AssetsLoader> loader_;
    bool isReady_ = false;
    bool isStarted_ = false;
    bool isDone_ = false;
};

}   // namespace Brastel
