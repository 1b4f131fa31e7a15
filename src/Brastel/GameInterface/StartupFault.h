#pragma once

#include <exception>

namespace Brastel {

/// data.xml or the app's own tables are such that the app cannot start: says what is wrong and ends the program with
/// exit status 2; on a phone, where nobody reads that, after a page that tells so. Later faults are reported, and the
/// app goes on.
void EndStartup(const std::exception& fault);

}   // namespace Brastel
