#pragma once

namespace Brastel {

/// Where families rarely buy apps, promotion leads to free editions only.
class AdsUtils {
public:
    AdsUtils() = delete;
    static bool IsAdsModeEnabled();   // goes by the device's languages, not by the one chosen in the app
};

}   // namespace Brastel
