#pragma once

#include "Brastel/SceneAnimationInfra/CharacterInfra/Bubble.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

#include <string>
#include <vector>

namespace Brastel {

/// Something the guide has to say: a picture in his bubble, the lines he speaks to it, and how he moves.
///
///     <message id="fishing" texture_name="task_fishing" sound="lets_play,chime" animation_name="pointing"/>
///
/// This kind answers no taps: it is his praise.
class MessageBase {
public:
    MessageBase(const XmlElement& xml, Ref<Bubble> bubble);
    virtual ~MessageBase() = default;

    const std::string& Name() const { return name_; }
    const std::string& TextureName() const { return textureName_; }
    const std::vector<std::string>& Sounds() const { return sounds_; }
    const std::string& AnimationName() const { return animationName_; }
    const std::string& Id() const { return id_; }
    const std::string& CostId() const { return costId_; }   // what must be free for it

    virtual bool isAvailable() const { return true; }   // what it speaks of is in the app
    /// False while it shows already.
    bool Show(const TextureAtlas& atlas, bool animate = true);
    void Hide(bool animate = true);
    bool isShown() const { return isShown_; }
    /// What a tap on the guide does. True: it has opened something.
    virtual bool MessageClicked() { return false; }

protected:
    virtual void InitMessageSprite(const TextureAtlas& atlas);   // before every show

    Bubble& bubble() const { return *bubble_; }
    const Ref<Container> picture_ = Create<Container>();

private:
    std::string name_;
    std::string textureName_;
    std::vector<std::string> sounds_;
    std::string animationName_;
    std::string id_;
    std::string costId_;
    Ref<Bubble> bubble_;
    bool isShown_ = false;
};
using FeedbackMessage = MessageBase;

}   // namespace Brastel
