#include "ui/framework/widgets/comMenuList.h"

#include "core/AudioManager.h"
#include "core/Tints.h"

const Register<comMenuList> registered;

void comMenuList::LoadComMenuList(const OrderedMap<std::string>& menu,
                                  std::function<void(const std::string&)> newCallback, bool isOpen) {
    dic_menu = menu;
    callback = std::move(newCallback);
    isZhanKai = isOpen;
    tran_menu->SetActive(!dic_menu.empty());
    tran_menu->Get<Button>().SetHandler([this] {
        isZhanKai = !isZhanKai;
        LoadMenuList();
    });
    LoadMenuList();
}

void comMenuList::LoadMenuList() {
    AudioManager::PlayYinXiao(YinXiao::点击);
    tran_menu_content->SetActive(isZhanKai);
    if (!isZhanKai) return;
    FillList(*tran_menu_content, "Prefabs/Com/comButton", dic_menu, [this](Object& cell, const auto& entry) {
        const auto& [text, color] = entry;
        cell.Get<Label>("Text").SetText(Tinted(color.empty() ? "blue" : color, text));
        cell.Get<Button>().SetHandler([this, text] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            callback(text);
        });
    });
}
