#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Ref.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Image.h"

#include <functional>
#include <memory>

namespace Brastel {

class VarnokMain;

/// The very beginning: a logo for as long as nothing else can be shown, then the app's entry class.
///
/// The logo lies on the device's own layer, so that the splash screen can be built below it.
class TumbiMain {
public:
    using EntryClass = std::function<std::unique_ptr<VarnokMain>(Application&)>;
    TumbiMain(Application& application, const EntryClass& entryClass);
    ~TumbiMain();

    static const Ref<Image>& logo() { return logo_; }
    static void RemoveLogo();   // harmless without one

private:
    void ShowLogo(Application& application);

    static inline Ref<Image> logo_;
    std::unique_ptr<VarnokMain> entry_;
};

}   // namespace Brastel
