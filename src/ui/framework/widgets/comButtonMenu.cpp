#include "ui/framework/widgets/comButtonMenu.h"

const Register<comButtonMenu> registered;

void comButtonMenu::LoadMenu(BaseMonoBehaviour& panel, const Menu& menu, Callback callback) {
    GetObject().SetActive(!menu.empty());
    auto entry = menu.begin();
    for (const auto& button : GetObject().Children()) {
        button->SetActive(entry != menu.end());
        if (entry == menu.end()) continue;
        button->Get<Label>("Text").SetText(entry->second);
        MyOnClick(*button, [&panel, callback, key = entry->first] {
            if (callback) callback(key);
            panel.Close();
        });
        ++entry;
    }
}
