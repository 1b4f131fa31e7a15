#pragma once

#include "Platform/Device/DeviceFacts.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

/// The device and the day that the app is to believe in, as the command line says.
struct Options {
    std::string device;
    std::vector<std::string> languages;   // the most wanted first; none: those of a phone in English
    std::optional<std::string> size;
    std::optional<std::string> storage;
    std::optional<std::string> picturesFolder;   // none: within the storage, where no family looks
    std::vector<std::string> faults;             // of the services
    std::optional<std::uint64_t> seed;
    std::optional<std::string> date;
    std::string data = "data";   // which description of the app: "plain_home" is one with another home
    std::string stage;           // "test": not the app, but a few things to touch
    bool isDebugBuild = false;
    bool wantsHelp = false;

    // For journey alone.
    struct Share {
        int number = 1;
        int count = 1;
    };
    std::vector<std::string> scripts;
    bool drawsFrames = false;
    bool isTold = false;
    std::optional<std::string> package;
    std::string games = "*";
    Share share;

    /// Throws std::invalid_argument that says what is wrong.
    static Options Read(const std::vector<std::string>& arguments, const std::string& usualDevice = "android");
    static const char* Help();

    struct Size {
        int width = 768;
        int height = 1280;
    };
    Size SizeOfScreen() const;

    /// The facts that follow, with the package beside the program and its stores in `storageFolder`.
    Platform::DeviceFacts Facts(const std::string& storageFolder) const;
    /// Sets the clock and the source of chance where the options say so.
    void SetTheScene() const;
};
