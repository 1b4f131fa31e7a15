#pragma once

#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"

#include <map>
#include <memory>
#include <string>

namespace Brastel {

/// The popups that data.xml names once for the whole app.
class PopupsCollection {
public:
    static PopupsCollection& Instance();

    void Init(const XmlElement& popups);   // names that it does not know are left out
    void Clear() { popups_.clear(); }
    ItemsShop* Popup(const std::string& name) const;

private:
    std::map<std::string, std::unique_ptr<ItemsShop>> popups_;
};

}   // namespace Brastel
