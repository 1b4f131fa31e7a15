#include "Brastel/Animation/AnimationActivities.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Core/Random.h"

#include <stdexcept>

namespace Brastel {

ActivityMakers AnimationActivities::makers_;

void AnimationActivities::SetMakers(ActivityMakers makers) {
    makers_ = std::move(makers);
}

AnimationActivities::AnimationActivities(const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                                         bool randomizeFirst) {
    const std::vector<XmlElement> elements = xml.Children("animation_activity");
    if (elements.empty())
        throw std::invalid_argument("Unexpected flow!!!! There is no activity in " + xml.Path());
    for (const XmlElement& element : elements) {
        const std::string id = element.Text("id");
        try {
            const auto maker = makers_.find(id);
            if (maker == makers_.end())
                throw std::invalid_argument("Unexpected animation type " + id);
            activities_.push_back(maker->second(element, game, gameInfo));
            activitiesMap_[element.Text("unique_id", id)] = activities_.back().get();
        } catch (const std::exception& fault) {
            FirebaseWrapper::LogError("ActivityError", fault.what() + (" in " + element.Path()));
        }
    }
    if ((randomizeFirst || xml.Flag("randomize_first")) && !activities_.empty())
        currentActivity_ = std::size_t(RandomInteger(0, int(activities_.size()) - 1));
}

AnimationInterface* AnimationActivities::SelectActivity() {
    if (activities_.empty())
        return nullptr;
    AnimationInterface* const activity = activities_[currentActivity_].get();
    currentActivity_ = (currentActivity_ + 1) % activities_.size();
    return activity;
}

AnimationInterface* AnimationActivities::Activity(const std::string& id) const {
    const auto found = activitiesMap_.find(id);
    return found == activitiesMap_.end() ? nullptr : found->second;
}

}   // namespace Brastel
