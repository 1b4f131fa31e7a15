#pragma once

#include <string>

namespace sondri {

/// Asks the device whether it has another app.
///
///     SondriLib::instance().IsApplicationInstalled("com.example.painting");
class SondriLib {
public:
    /// Throws where the device cannot be asked; the next call tries again.
    static SondriLib& instance();
    bool IsApplicationInstalled(const std::string& appId) const;   // its package name or store id
    void dispose();                                                // the next `instance` is a new one

private:
    SondriLib() = default;
};

}   // namespace sondri
