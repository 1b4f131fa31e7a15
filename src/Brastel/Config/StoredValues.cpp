/*
 * Takes a stored value that fails its check out of the store, and supplies such checks.
 */
#include "Brastel/Config/StoredValues.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <algorithm>
#include <filesystem>

namespace Brastel {

const Value& CheckStored(KeyValueStore& store, std::string_view key, const ValueCheck& isSound) {
    if (const Value& value = store.Get(key); !value.isNone() && !isSound(value)) {
        FirebaseWrapper::LogError("StoredValue", std::string(key) + " of " + store.name() + " makes no sense");
        store.Remove(key);
        store.FlushOrReport();
    }
    // Looked up again, since the value tested above may just have been removed.
    return store.Get(key);
}

bool IsFlag(const Value& value) {
    return value.isFlag();
}

bool IsCount(const Value& value) {
    // Only a value that survives the conversion to unsigned and back unchanged is a count.
    return value == Value(value.AsUnsigned());
}

bool IsFileName(const Value& value) {
    const std::filesystem::path path = value.AsText();
    return value.isText() && value.AsText().find('\0') == std::string::npos && !path.is_absolute() &&
           std::ranges::none_of(path, [](const std::filesystem::path& part) { return part == ".."; });
}

ValueCheck IsBetween(double least, double most) {
    // Both limits are within the range; they are copied into the check, which may outlive this
    // call.
    return
        [=](const Value& value) { return value.isNumber() && value.AsNumber() >= least && value.AsNumber() <= most; };
}

}   // namespace Brastel
