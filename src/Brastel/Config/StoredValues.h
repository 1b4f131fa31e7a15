#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <functional>
#include <string_view>

namespace Brastel {

using ValueCheck = std::function<bool(const Value&)>;

/// What a store holds comes from outside, like any file. A value that fails the check is reported and taken out, so
/// that it counts as absent from here on. Gives what is left: the value, or none.
///
///     const double volume = CheckStored(store, "volume", IsBetween(0, 1)).AsNumber();
const Value& CheckStored(KeyValueStore& store, std::string_view key, const ValueCheck& isSound);

bool IsFlag(const Value& value);
bool IsCount(const Value& value);      // 0, 1, 2 … as far as 32 bits go
bool IsFileName(const Value& value);   // of a file within its folder
ValueCheck IsBetween(double least, double most);

}   // namespace Brastel
