/*
 * Builds the one Services at the first call, its members empty.
 */
#include "Platform/Services/Services.h"

namespace Platform {

Services& Services::instance() {
    static Services services;
    return services;
}

}   // namespace Platform
