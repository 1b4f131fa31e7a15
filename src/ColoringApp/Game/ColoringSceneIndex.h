#pragma once

#include <cstdint>

namespace ColoringApp {

/// The scenes by their places in the game. A place without a scene stays empty.
struct ColoringSceneIndex {
    static constexpr std::uint32_t START_SCENE_INDEX = 0;
    static constexpr std::uint32_t PLAY_SCENE_INDEX = 1;   // the colouring canvas
    static constexpr std::uint32_t ACTIVITITIES_SCENE_1_INDEX = 2;
    static constexpr std::uint32_t ACTIVITITIES_SCENE_2_INDEX = 3;
    static constexpr std::uint32_t IMAGE_SELECTION_SCENE_INDEX = 4;
    static constexpr std::uint32_t SHARE_SCENE_INDEX = 5;
    static constexpr std::uint32_t BALLOONS_ACTIVITIES_SCENE_INDEX = 6;
    static constexpr std::uint32_t GIFTS_SCENE_INDEX = 7;
    static constexpr std::uint32_t ACTIVITITY_SELECTION_SCENE_INDEX = 8;
    static constexpr std::uint32_t FISHER_ACTIVITY_SCENE_INDEX = 9;
    static constexpr std::uint32_t ROOM_SELECTION_SCENE = 10;
    static constexpr std::uint32_t ROOMS_SCENE_INDEX = 11;
    static constexpr std::uint32_t CAKES_SELECTION_SCENE = 12;
    static constexpr std::uint32_t CAKES_SCENE_INDEX = 13;
    static constexpr std::uint32_t QUILLAMORE_SCENE_INDEX = 14;   // colour by number
    static constexpr std::uint32_t QUILLAMORE_LEVEL_SELECTION_SCENE_INDEX = 15;
    static constexpr std::uint32_t NUM_SCENES = 16;
};

}   // namespace ColoringApp
