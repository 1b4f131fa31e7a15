/*
 * Logs an error the first time a key is read as another type; reportedKeys_ silences repeats.
 */
#include "Brastel/Config/Globals.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"

namespace Brastel {

void Globals::ReportWrongType(std::string_view key) const {
    if (reportedKeys_.emplace(key).second)
        FirebaseWrapper::LogError("Globals", "Wrong type", "Global of another type: " + std::string(key));
}

}   // namespace Brastel
