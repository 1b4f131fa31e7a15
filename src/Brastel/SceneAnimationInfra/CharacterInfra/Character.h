#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <string>

namespace Brastel {

/// The guide who stands beside the scenes, greets the child and sets small tasks.
///
/// Until he has been loaded there is nobody to show, to suspend or to praise.
class Character {
public:
    static Character& instance();

    void Init(const XmlElement& character) { xml_ = character; }
    bool Initialized() const { return bool(xml_); }
    void Load(Callback onComplete) { CallOnce(onComplete); }
    /// Whether he acts by himself, and whether his speech bubble shows.
    void SetViewMode(bool /*isFsmEnabled*/, bool /*isBubbleVisible*/) {}
    void TaskDone(const std::string& /*id*/) {}
    void Suspend() {}
    void Resume() {}

private:
    XmlElement xml_;
};

}   // namespace Brastel
