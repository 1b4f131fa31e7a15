#pragma once

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

class VarnokBanner;

/// A scene with room for an ad banner, and perhaps a full-screen ad when it is entered.
class AdScene : public Scene {
public:
    static constexpr int NEVER = -1;

    AdScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
            std::uint32_t attributes = 0, int showInterstitialAfterXLoads = NEVER);

    void Load(Callback onDone) override;   // without a callback: nothing at all
    void AddSceneObjects() override;
    void RemoveSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;

    void UpdateAdBannerStatus(bool show) { show ? ShowAdBanner() : RemoveAdBanner(); }
    void RemoveAdBanner();
    void ShowAdBanner();
    bool isBannerAvailable() const override { return isAdBannerEnabled_ || varnokBanner_; }
    bool isAdBannerAvailable() const { return isAdBannerEnabled_; }
    bool interstitialWasShown() const override { return interstitialWasShown_; }

protected:
    bool isAdBannerEnabled_ = false;

private:
    int showInterstitialAfterXLoads_;
    bool interstitialWasShown_ = false;
    VarnokBanner* varnokBanner_ = nullptr;
};

}   // namespace Brastel
