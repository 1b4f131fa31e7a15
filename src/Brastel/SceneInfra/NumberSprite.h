#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <string>
#include <vector>

namespace Brastel {

/// A number drawn with the app's own digits, 0 to 9.
///
///     score_ = Create<NumberSprite>(atlas.FindAll("num_"), "120");
///     score_->UpdateSprite("135");
class NumberSprite : public Container {
public:
    explicit NumberSprite(std::vector<Ref<Texture>> digits, const std::string& value = "", Color color = WHITE);

    void UpdateSprite(const std::string& value, bool animate = false, bool rebuild = false);

private:
    std::vector<Ref<Texture>> digits_;
    Color color_;
};

}   // namespace Brastel
