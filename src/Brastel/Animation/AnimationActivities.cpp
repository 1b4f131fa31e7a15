/*
 * Turns the children of an XML element into a list of turns and hands them out in a ring or by
 * key. The constructor builds each turn through a table of makers that all instances share, so
 * SetMakers has to run before the first construction. One list owns the games, while the turns and
 * the map hold plain pointers to them, so two turns can share a game and a turn can be null.
 */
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
        FirebaseWrapper::LogError("ActivityError", "Unexpected flow!!!! There is no activity in " + xml.Path());
    for (const XmlElement& element : elements) {
        try {
            activities_.push_back(Build(element, game, gameInfo));
            // A broken element throws before it gets here and leaves no turn. When two elements
            // have the same key, both keep their turns but the key finds the later one.
            activitiesMap_[element.Text("unique_id", element.Text("id"))] = activities_.back();
        } catch (const std::exception& fault) {
            FirebaseWrapper::LogError("ActivityError", element.Text("id") + ": " + fault.what());
        }
    }
    if ((randomizeFirst || xml.Flag("randomize_first")) && !activities_.empty())
        currentActivity_ = RandomIndex(activities_.size());
}

AnimationInterface* AnimationActivities::Build(const XmlElement& xml, GameBase& game, GameInfo& gameInfo) {
    const std::string id = xml.Text("id");
    // The map holds just the elements above this one, so a key that comes later gives null.
    if (id == "previous_animation")
        return Activity(xml.Text("previous_unique_id"));
    if (id == "feeding")
        return nullptr;
    const auto maker = makers_.find(id);
    if (maker == makers_.end())
        throw std::invalid_argument("Unexpected animation type in " + xml.Path());
    return games_.emplace_back(maker->second(xml, game, gameInfo)).get();
}

AnimationInterface* AnimationActivities::SelectActivity() {
    if (activities_.empty())
        return nullptr;
    AnimationInterface* const activity = activities_[currentActivity_];
    // With three turns the index goes 0, 1, 2, 0.
    currentActivity_ = (currentActivity_ + 1) % activities_.size();
    return activity;
}

AnimationInterface* AnimationActivities::Activity(const std::string& key) const {
    const auto found = activitiesMap_.find(key);
    return found == activitiesMap_.end() ? nullptr : found->second;
}

std::vector<std::string> AnimationActivities::Keys() const {
    std::vector<std::string> keys;
    for (const auto& [key, activity] : activitiesMap_)
        if (activity)
            keys.push_back(key);
    return keys;
}

}   // namespace Brastel
