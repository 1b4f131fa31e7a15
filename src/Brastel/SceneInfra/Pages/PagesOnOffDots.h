#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInfra/Pages/PageDotsInterface.h"
#include "Platform/Display/Container.h"

#include <string>

namespace Brastel {

class Scene;

/// A row of dots, one for each page, and a bright one over the page that is open.
///
/// The dots are as high as the rectangle, with one dot's room between them. Where so many pages do not fit, they are
/// smaller. A single page needs no dots.
class PagesOnOffDots : public PageDotsInterface {
public:
    PagesOnOffDots(std::string atlasId, std::string onName, std::string offName, const AssetDimensions& rectangle,
                   std::uint32_t numPage, Scene& scene);
    ~PagesOnOffDots() override;
    void AddImage(std::uint32_t page) override;
    void Dispose() override;
    std::uint32_t numPage() const { return numPage_; }

private:
    void BuildRow();
    Ref<Image> AddDot(const std::string& name, std::uint32_t page);
    double PlaceOf(std::uint32_t page) const { return 2 * page * side_; }

    std::string atlasId_;
    std::string onName_;
    std::string offName_;
    std::uint32_t numPage_;
    Scene& scene_;
    double side_;
    Point place_;   // of the row, on the stage
    Ref<Container> row_;
    Ref<Image> onDot_;
};

}   // namespace Brastel
