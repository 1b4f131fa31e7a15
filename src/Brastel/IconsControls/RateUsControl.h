#pragma once

#include "Brastel/IconsControls/NewResizedIconControl.h"

#include <optional>
#include <string>

namespace Brastel {

/// Asks for a rating, or leads to the store page. It breathes until it has been tapped once.
///
/// Where the parental gate guards it, it has to be held, and leads to the store page at once.
class RateUsControl : public NewResizedIconControl {
public:
    RateUsControl(const XmlElement& xml, Scene& scene);

protected:
    bool isAnimationEnabled() const override;

private:
    void Tapped() const;
    void Held() const;
    void OpenStorePage() const;

    bool isBreathing_;
    std::optional<std::string> storePage_;
};

}   // namespace Brastel
