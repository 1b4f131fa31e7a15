/*
 * Shows the open page by giving one picture the texture that belongs to that page and putting it
 * on the stage.
 */
#include "Brastel/SceneInfra/Pages/PagesDots.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

PagesDots::PagesDots(const XmlElement& xml, Scene& scene)
    : picture_(xml), startPageIndex_(xml.Unsigned("start_page_index")), scene_(scene) {}

PagesDots::~PagesDots() {
    picture_.Dispose();
}

void PagesDots::AddImage(std::uint32_t page) {
    // With the name "dots" and a start index of 1, page 0 shows "dots1".
    const std::string name = picture_.name() + std::to_string(page + startPageIndex_);
    picture_.AssignTexture(scene_.AtlasTextureFromName(picture_.atlasId(), name));
    picture_.image()->SetTouchable(false);   // a swipe may begin on it
    scene_.stage().AddChild(picture_.image());
}

void PagesDots::Dispose() {
    picture_.Dispose();
}

}   // namespace Brastel
