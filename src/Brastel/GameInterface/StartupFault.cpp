#include "Brastel/GameInterface/StartupFault.h"

#include "Platform/Device/Application.h"

#include <iostream>

namespace Brastel {

void EndStartup(const std::exception& fault) {
    constexpr int FAULTY_DATA = 2;
    std::cerr << "Quillamore cannot start: " << fault.what() << std::endl;
    Platform::Application::instance().Exit(FAULTY_DATA);
}

}   // namespace Brastel
