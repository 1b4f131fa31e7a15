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

    void Show(int count, Color paint);
    void SetCount(int count);   // of the same paint

private:
    std::vector<Ref<Texture>> digits_;
    Ref<Image> background_;
    Ref<Container> number_;
    Color digitsColor_ = WHITE;
};

}   // namespace QuillamoreApp
