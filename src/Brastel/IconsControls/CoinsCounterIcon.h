#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/IconsControls/IconBaseControl.h"

namespace Brastel {

/// Shows the child's coins. The counter answers its own taps.
///
///     <coins_counter x="560" y="16" width="190" height="70" max_digits="5"
///                    numbers_x="91" numbers_y="18" numbers_width="83" numbers_height="35"/>
///
/// It has a size and a place once it has been on the stage.
class CoinsCounterIcon : public IconBaseControl {
public:
    CoinsCounterIcon(const XmlElement& xml, Scene& scene);

    CoinsCounter* Coins() const { return coinsCounter_.get(); }

    void AddSceneObject() override;
    void Refresh() override;
    std::uint32_t width() const override { return std::uint32_t(Counter().width()); }
    std::uint32_t height() const override { return std::uint32_t(Counter().height()); }
    std::uint32_t x() const override { return std::uint32_t(Counter().x()); }
    std::uint32_t y() const override { return std::uint32_t(Counter().y()); }
    void UpdateX(std::int32_t x) override { Counter().SetX(x); }
    void UpdateY(std::uint32_t y) override { Counter().SetY(y); }
    Ref<DisplayObject> icon() const override { return coinsCounter_; }

private:
    CoinsCounter& Counter() const;

    AssetDimensions dimensions_;
    CoinsCounter::Look look_;
    Ref<CoinsCounter> coinsCounter_;
};

}   // namespace Brastel
