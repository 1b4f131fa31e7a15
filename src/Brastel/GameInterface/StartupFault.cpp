/*
 * Ends a start that has failed. The fault goes to the error stream, then the app exits with
 * FAULTY_DATA. On android and ios a page tells the user first, and the exit waits until it is
 * closed.
 */
#include "Brastel/GameInterface/StartupFault.h"

#include "Brastel/Config/AppOperatingSystems.h"
#include "Platform/Device/Application.h"
#include "Platform/Services/Sheets.h"

#include <iostream>

namespace Brastel {
namespace {

constexpr int FAULTY_DATA = 2;

/// Made of nothing but the device's own means, because the app's pictures and words may be what is missing.
class StartupFaultPage : public CoveringPage {
public:
    StartupFaultPage() : CoveringPage(0xFFF6E0, 1) {
        constexpr Color INK = 0x4A3340;
        SetName("startup_fault");
        // Offsets grow with unit(): at 2, this line sits 320 above the centre and the button 220
        // below it.
        AddText("Quillamore cannot start.", center() - Point{0, 160 * unit()}, 680, 52, INK);
        AddText("Please install it again.", center() - Point{0, 70 * unit()}, 680, 36, INK);
        AddButton("startup_fault_close", "OK", center() + Point{0, 110 * unit()}, 70, 0x3FA9F0, [this] { Close(); });
    }
};

}   // namespace

void EndStartup(const std::exception& fault) {
    std::cerr << "Quillamore cannot start: " << fault.what() << std::endl;
    const auto exit = [] { Application::instance().Exit(FAULTY_DATA); };
    if (!AppOperatingSystems::RunsOn("android") && !AppOperatingSystems::RunsOn("ios"))
        return exit();
    const auto page = Create<StartupFaultPage>();
    // Set before Open, so the exit is in place however soon the page closes.
    page->onClosed = exit;
    page->Open();
}

}   // namespace Brastel
