#include "ui/framework/widgets/comButtonMenu.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"

const auto registered = Register<comButtonMenu>().Value("golden", &comButtonMenu::isGolden);

namespace {

struct ButtonLook {
    const char *word, *picture, *sign = "", *color = "";  // word: what its key begins with
    float share = 1;
};
constexpr ButtonLook kFirst = {"", "look/button_main", "", "#4A2A12", 2}, kUsual = {"", "look/button"},
                     kOthers[] = {
                         {"删除", "look/button_red", "bench/sign_bin_pale", "#FFF6DC"},
                         {"流放", "look/button_red", "", "#FFF6DC"},
                         {"释放", "look/button_red", "", "#FFF6DC"},
                         {"锁定", "look/button", "bench/sign_lock"},
                         {"解锁", "look/button", "bench/sign_lock"},
                         {"卸下", "look/button"},
                         {"取消", "look/button"},
                         {"下阵", "look/button"},
                         {"移除", "look/button"},
};

void Paint(Object& button, const ButtonLook& look, const std::string& text) {
    button.Get<Image>().SetPicture(look.picture);
    button.Child("sign").SetActive(*look.sign);
    button.Get<Image>("sign").SetPicture(look.sign);
    button.Get<Label>("Text").SetText(*look.color ? Str(Tinted(look.color, MyTool::RemoveStripHtml(text))) : text);
    Box box = button.GetBox();
    box.grow = look.share;
    button.SetBox(box);
}

}  // namespace

void comButtonMenu::LoadMenu(BaseMonoBehaviour& panel, const Menu& menu, Callback callback) {
    GetObject().SetActive(!menu.empty());
    const auto& buttons = GetObject().Children();
    for (const auto& each : buttons) each->SetActive(false);
    bool hasMain = false;
    for (size_t place = 0; const auto& [key, text] : menu) {
        Object& button = *buttons[std::min(place++, buttons.size() - 1)];  // of too many the last one stays
        button.SetActive(true);
        button.Get<Label>("Text").SetText(text);
        if (isGolden) {
            const auto other = std::ranges::find_if(
                kOthers, [&name = key](const ButtonLook& look) { return name.starts_with(look.word); });
            const bool isOther = other != std::end(kOthers), isMain = !isOther && !std::exchange(hasMain, true);
            Paint(button, isMain ? kFirst : isOther ? *other : kUsual, text);
        }
        MyOnClick(button, [&panel, callback, chosen = key] {
            if (callback) callback(chosen);
            panel.Close();
        });
    }
}
