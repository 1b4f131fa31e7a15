/*
 * Makes a coins counter a control of its scene. The constructor only reads look and dimensions;
 * the first AddSceneObject creates the counter, and later visits show the same one again.
 */
#include "Brastel/IconsControls/CoinsCounterIcon.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/LowerCase.h"

#include <stdexcept>

namespace Brastel {

CoinsCounterIcon::CoinsCounterIcon(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene),
      look_{.maxDigits = xml.Unsigned("max_digits"),
            .digits = {double(xml.Unsigned("numbers_x")), double(xml.Unsigned("numbers_y")),
                       double(xml.Unsigned("numbers_width")), double(xml.Unsigned("numbers_height"))},
            .animatesDecrease = LowerCase(xml.Text("animate_coins_decrease", "true")) == "true",
            .background = xml.Text("bg_texture", CoinsCounter::DEFAULT_BACKGROUND)} {
    dimensions_.InitFromXml(xml, scene.gameInfo().scaleX(), scene.gameInfo().scaleY(), scene.stage());
}

void CoinsCounterIcon::AddSceneObject() {
    if (!coinsCounter_)
        coinsCounter_ = Create<CoinsCounter>("activities", look_);
    // Set on each visit, not only on creation, because the counter of another scene may have taken
    // this place in between.
    CoinsCounter::instance = *coinsCounter_;
    dimensions_.InitDisplayObjectDims(*coinsCounter_);
    scene().stage().AddChild(coinsCounter_);
}

void CoinsCounterIcon::Refresh() {
    // Before the first visit there is nothing to refresh, so this passes quietly, whereas
    // Counter() throws.
    if (coinsCounter_)
        coinsCounter_->RefreshValue(true);
}

CoinsCounter& CoinsCounterIcon::Counter() const {
    if (!coinsCounter_)
        throw std::logic_error("The coins counter has no place before it was on the stage");
    return *coinsCounter_;
}

}   // namespace Brastel
