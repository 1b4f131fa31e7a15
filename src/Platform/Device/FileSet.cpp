#include "Platform/Device/FileSet.h"

#include <exception>
#include <sstream>
#include <stdexcept>
#include <utility>

namespace Platform {

FileSet::FileSet(Folder folder, std::string waitingFolder)
    : folder_(std::move(folder)), waitingFolder_(std::move(waitingFolder)) {
    MoveWhatWaits();
}

FileSet::~FileSet() {
    if (names_.empty())
        return;
    try {
        folder_.Delete(waitingFolder_);
    } catch (const std::exception&) {   // the next set will do it
    }
}

void FileSet::Write(const std::string& name, std::span<const std::uint8_t> bytes) {
    folder_.Write(WaitingName(names_.size()), bytes);
    names_.push_back(name);
}

void FileSet::MoveIntoPlace() {
    std::string list;
    for (const std::string& name : names_)
        list += name + "\n";
    folder_.WriteText(ListName(), list);   // from this moment on the new files count
    names_.clear();
    MoveWhatWaits();
}

void FileSet::MoveWhatWaits() {
    if (folder_.Exists(ListName())) {
        std::istringstream list(folder_.ReadText(ListName()));
        std::string name;
        try {
            for (std::size_t index = 0; std::getline(list, name); ++index)
                if (folder_.Exists(WaitingName(index)))   // or it has been moved before
                    folder_.Move(WaitingName(index), name);
        } catch (const std::invalid_argument&) {   // a damaged list must not stand in the way of every later set
            folder_.Delete(waitingFolder_);
            throw;
        }
    }
    folder_.Delete(waitingFolder_);
}

}   // namespace Platform
