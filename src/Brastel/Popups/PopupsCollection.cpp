/*
 * Keeps one set of popups for the whole app, filled from their descriptions and looked up by name;
 * an unknown name gives null.
 */
#include "Brastel/Popups/PopupsCollection.h"

namespace Brastel {

PopupsCollection& PopupsCollection::Instance() {
    static PopupsCollection collection;
    return collection;
}

void PopupsCollection::Init(const XmlElement& popups) {
    // Popups of an earlier Init are destroyed here, so pointers got from Popup before do not
    // outlive it.
    Clear();
    for (const XmlElement& popup : popups.Children("popup"))
        if (popup.Text("name") == "spins_and_coins_shop")
            popups_["spins_and_coins_shop"] = std::make_unique<ItemsShop>(popup);
}

ItemsShop* PopupsCollection::Popup(const std::string& name) const {
    const auto found = popups_.find(name);
    return found == popups_.end() ? nullptr : found->second.get();
}

}   // namespace Brastel
