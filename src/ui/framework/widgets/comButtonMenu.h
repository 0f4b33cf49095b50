// A row of buttons for what can be done here: the opener names the actions, and hears which one was chosen.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comButtonMenu : public BaseMonoBehaviour {
public:
    using Menu = OrderedMap<std::string>;  // what is reported, with what the button says
    using Callback = std::function<void(const std::string&)>;

    // Shows as many buttons as there are entries, in their order. After the callback the panel closes.
    void LoadMenu(BaseMonoBehaviour& panel, const Menu& menu, Callback callback);

    bool isGolden = false;  // set by layout files: what one comes to do is golden, what can't be undone red
};
