#pragma once

namespace Brastel {

/// Asks how many stars the app deserves.
class RateUsDialog {
public:
    void Show() {}
};

}   // namespace Brastel
