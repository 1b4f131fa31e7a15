#pragma once

#include "Brastel/SceneInfra/Pages/PageDotsInterface.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"

namespace Brastel {

class Scene;

/// One picture for each page, "dots0", "dots1", …, in an atlas of the scene:
///
///     <page_dots name="dots" spritesheet_id="home" start_page_index="1" x="284" y="1180" width="200" height="30"/>
class PagesDots : public PageDotsInterface {
public:
    PagesDots(const XmlElement& xml, Scene& scene);
    ~PagesDots() override;
    void AddImage(std::uint32_t page) override;
    void Dispose() override;

private:
    AtlasItemInfo picture_;
    std::uint32_t startPageIndex_;
    Scene& scene_;
};

}   // namespace Brastel
