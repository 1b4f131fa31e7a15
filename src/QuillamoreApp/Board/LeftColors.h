#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <vector>

namespace QuillamoreApp {

/// How many cells of the chosen paint are left, on a blot of that paint.
class LeftColors : public Container {
public:
    LeftColors(Ref<Texture> background, std::vector<Ref<Texture>> digits);

    void SetFgColor(Color color) { fgColor_ = color; }   // of the digits, from the next count on
    void SetColor(Color color) { background_->SetColor(color); }
    void SetCount(int count);

private:
    std::vector<Ref<Texture>> digits_;
    Ref<Image> background_;
    Ref<Container> number_;
    int count_ = 0;
    Color fgColor_ = BLACK;
};

}   // namespace QuillamoreApp
