/*
 * Makes files of the package seem to be missing by answering a gate that is asked about each path.
 * Until the first loss the gate merely notes what is asked for, and spares those files from then
 * on. Spoiling a game switches the loss on, enters the game, plays in it if it opened, leaves,
 * switches the loss off and then looks for an error that names a lost file. The sets are shared
 * with loading threads, hence the lock.
 */
#include "Saboteur.h"

#include "Words.h"

#include "Platform/Device/FileFaults.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <filesystem>
#include <numeric>
#include <stdexcept>

using namespace Platform;

namespace {

constexpr double LONGEST_LOAD_SECONDS = 5;
constexpr std::size_t MOST_ERRORS_SHOWN = 10;

bool isOfKind(const std::string& file, const std::string& kind) {
    const bool isFigure = Match("*_skeleton.json,*_parts.json,*_parts.png", file).has_value();
    // Depends on the path alone, so each run loses the same files. "/a.b" adds up to 47 + 97 + 46
    // + 98 = 288, which 3 divides, so it is lost.
    if (kind == "some")
        return std::accumulate(file.begin(), file.end(), 0) % 3 == 0;
    if (kind == "figure")
        return isFigure;
    // A "_parts.png" belongs to a figure and so does not count as an atlas, though it is a
    // picture.
    return !isFigure && Match(kind == "sound" ? "*.mp3" : "*.png,*.jpg", file);
}

/// A language may lack a spoken word: it stays silent, and nothing is reported.
bool isSpoken(const std::string& file) {
    return file.ends_with(".mp3") && !file.starts_with("/assets/global/");
}

/// What the files of one atlas or figure have in common.
std::string StemOf(const std::string& file) {
    // "cat_parts.png" and "cat_skeleton.json" both become "cat", so a report on either will do for
    // the other.
    const std::string stem = std::filesystem::path(file).stem();
    return Match("*_skeleton,*_parts", stem).value_or(stem);
}

}   // namespace

Saboteur::Saboteur(Phone& phone) : phone_(phone), package_(phone.application().device().applicationFolder) {
    // The gate holds this object's address, so the destructor must take it away again.
    SetFileGate([this](const std::string& file) { return isThere(file); });
}

Saboteur::~Saboteur() {
    SetFileGate(nullptr);
}

bool Saboteur::isThere(const std::string& path) {
    if (!path.starts_with(package_))
        return true;
    const std::string file = path.substr(package_.size());
    const std::scoped_lock lock(mutex_);
    if (!hasBegun_)
        spared_.insert(file);
    if (lostKind_.empty() || spared_.contains(file) || !isOfKind(file, lostKind_))
        return true;
    // Just the first loss of a file calls for a report, but the file stays missing afterwards.
    if (everLost_.insert(file).second && !isSpoken(file))
        newlyLost_.insert(file);
    return false;
}

void Saboteur::Spoil(const std::string& key, const std::string& kind, const std::function<void()>& meanwhile) {
    if (!Match("atlas,sound,figure,some", kind))
        throw std::runtime_error("An atlas, a sound, a figure or some can be missing, not \"" + kind + "\"");
    Navigator navigator(phone_);
    navigator.Retreat();
    Lose(kind);
    const std::size_t firstError = phone_.errors().size();
    phone_.expectsErrors = true;
    try {
        navigator.Request(key);
        navigator.Settle();
        if (phone_.app().gameKey() == key)
            meanwhile();
        navigator.Retreat();
        // The loss ends before the verdict, so a failed test leaves no files missing unless it
        // threw earlier.
        Lose("");
        ExpectReport(firstError);
    } catch (const std::exception&) {
        for (std::size_t i = firstError; i < std::min(phone_.errors().size(), firstError + MOST_ERRORS_SHOWN); ++i)
            std::printf("The app reported: %s\n", phone_.errors()[i].c_str());
        throw;
    }
    phone_.expectsErrors = false;
    phone_.ForgiveFrom(firstError);
}

/// What is on its way gets there first, so that the run repeats whichever worker is quicker.
void Saboteur::Lose(const std::string& kind) {
    // Must come before the lock: workers that ask the gate need the same mutex to finish.
    phone_.RunUntil([] { return Workers::instance().pendingCount() == 0; }, LONGEST_LOAD_SECONDS);
    const std::scoped_lock lock(mutex_);
    hasBegun_ = true;
    lostKind_ = kind;
}

/// A file is reported once, so one that an earlier game has missed does not count.
void Saboteur::ExpectReport(std::size_t firstError) {
    const std::scoped_lock lock(mutex_);
    const std::set<std::string> lost = std::exchange(newlyLost_, {});
    const auto namesOne = [&](const std::string& error) {
        return std::ranges::any_of(lost, [&](const auto& file) { return error.find(StemOf(file)) != error.npos; });
    };
    // One report that names any of the lost files is enough, and where nothing new was lost none
    // is asked for.
    if (!lost.empty() && std::none_of(phone_.errors().begin() + long(firstError), phone_.errors().end(), namesOne))
        throw std::runtime_error("No report tells that " + *lost.begin() + " is missing");
}
