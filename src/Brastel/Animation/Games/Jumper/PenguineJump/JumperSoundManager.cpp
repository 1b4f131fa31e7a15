/*
 * Loads the game's sound files and plays them by their JumperSound. AddSounds() runs once for the
 * activity, and its map must outlive each manager, which only refers to it. The manager keeps the
 * channels of the jetpack and the fall, the two sounds that can be stopped early, and uses them to
 * keep either from being started twice.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperSoundManager.h"

namespace Brastel::Jumping {
namespace {

constexpr double JETPACK_VOLUME = 0.33;   // it hums for long
constexpr double FALL_SECONDS = 3;

constexpr std::pair<JumperSound, const char*> SOUND_FILES[] = {
    {JumperSound::NORMAL_JUMP, "normal_jump"},
    {JumperSound::ROTATION_JUMP, "whoopie"},
    {JumperSound::COIN, "coin"},
    {JumperSound::WOOD_COLLISION, "wood_collision"},
    {JumperSound::WOOD_BREAK, "wood_break"},
    {JumperSound::FIREWORKS, "fireworks"},
    {JumperSound::LEVEL_FINISHED, "level_finished"},
    {JumperSound::YEAH_CROWD, "yeah_crowd"},
    {JumperSound::SPIKE_TOUCHED, "touched_spike"},
    {JumperSound::MAGIC_BUTTON, "magic_button"},
    {JumperSound::JETPACK, "jetpack"},
    {JumperSound::JETPACK_OFF, "jetpack_off"},
    {JumperSound::FALL, "comedy_marimba_descend_003"},
    {JumperSound::GOT_SHEILD, "got_sheild"},
    {JumperSound::WIN, "magical_game_win_03_01"},
    {JumperSound::SPRING, "spring"},
    {JumperSound::POSITIVE_FEEDBACK, "cartoon_positive_feedback_1"},
    {JumperSound::POSITIVE_FEEDBACK, "cartoon_positive_feedback_2"},
    {JumperSound::POSITIVE_FEEDBACK, "cartoon_positive_feedback_3"},
};

}   // namespace

JumperSoundManager::Files JumperSoundManager::AddSounds(GameAssets& assets, const std::string& folder) {
    Files files;
    // A sound listed several times gathers all its files, so POSITIVE_FEEDBACK ends up with three
    // to pick from.
    for (const auto& [sound, name] : SOUND_FILES)
        files[sound].push_back(
            assets.AddSound(folder + "/audio/" + name + ".mp3", sound == JumperSound::JETPACK ? JETPACK_VOLUME : 1));
    return files;
}

void JumperSoundManager::Play(JumperSound sound) {
    // A second jetpack would overwrite the channel of the first, which could then no longer be
    // stopped.
    if ((sound == JumperSound::JETPACK && jetpack_) ||
        (sound == JumperSound::FALL && visit_.animator().isPending(fallIsOver_)))
        return;
    const Ref<SoundChannel> channel = visit_.sounds().PlayOneOf(files_.at(sound));
    if (sound == JumperSound::JETPACK) {
        jetpack_ = channel;
    } else if (sound == JumperSound::JETPACK_OFF) {
        StopJetpackSound();
    } else if (sound == JumperSound::FALL) {
        fall_ = channel;
        fallIsOver_ = visit_.After(FALL_SECONDS, [this] { fall_ = nullptr; });
    }
}

void JumperSoundManager::StopJetpackSound() {
    // The member is emptied first, so a second call finds nothing to stop.
    if (const Ref<SoundChannel> channel = std::exchange(jetpack_, nullptr))
        channel->Stop();
}

void JumperSoundManager::StopFall() {
    // Without this the old call would still be due, and could clear the channel of a later fall.
    visit_.animator().CancelCall(fallIsOver_);
    if (const Ref<SoundChannel> channel = std::exchange(fall_, nullptr))
        channel->Stop();
}

}   // namespace Brastel::Jumping
