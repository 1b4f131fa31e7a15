#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"
#include "Brastel/Animation/Games/Jumper/World/Jumper.h"

#include <map>

namespace Brastel::Jumping {

/// Shows the jumper in his pose, with his effects. Its origin is his middle.
class JumperView : public Container {
public:
    explicit JumperView(const JumperGameInfo& info);

    void Update(const Jumper& jumper);
    void Spin(Side direction);
    DisplayObject& character() const { return *character_; }
    double GetDizzyAnimationDelay() const { return poses_.at(Pose::DIZZY)->totalSeconds(); }

private:
    void Show(Pose pose);

    Animator& animator_;
    Ref<Clip> flash_;
    Ref<Clip> fire_;
    Ref<Container> character_ = Create<Container>();
    Ref<Image> bubble_;
    std::map<Pose, Ref<Clip>> poses_;
    Pose pose_ = Pose::IDLE;
};

}   // namespace Brastel::Jumping
