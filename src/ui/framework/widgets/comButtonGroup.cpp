#include "ui/framework/widgets/comButtonGroup.h"

#include "catalogues/PictureWords.h"
#include "core/MyTool.h"
#include "core/Tints.h"

const Register<comButtonGroup> registered;
const Register<comButtonGroup_dongtai> registeredDynamic;

// A button, and the chosen one.
constexpr std::pair<std::string_view, std::string_view> kLooks[] = {
    {"look/tab", "look/tab_chosen"}, {"look/filter", "look/filter_chosen"}, {"look/button", "look/button_main"}};

constexpr const char *kOnWood = "#F3E3C8", *kOnGold = "#4A2A12";

// A tab has a sign for what it is about, if there is one.
void ShowSign(Object& tab, const std::string& text) {
    Object* sign = tab.Find("Image_sign");
    const ThingLook* look = sign ? PictureWords::FindThing("signs", text) : nullptr;
    if (look) sign->Get<Image>().SetPicture(Str("things/signs/", look->Picture()));
    if (sign) sign->SetActive(look != nullptr);
}

void comButtonGroup::LoadButtonGroup(Callback callback) {
    dic_text.Clear();
    for (const auto& child : GetObject().Children()) {
        Button* button = child->IsActive() ? child->FindComponent<Button>() : nullptr;
        Object* text = button ? child->Find("Text") : nullptr;
        if (!text) continue;
        Label& label = text->Get<Label>();
        const std::string key = MyTool::RemoveStripHtml(label.Text());
        if (dic_text.Contains(key)) continue;
        dic_text[key] = &label;
        ShowSign(*child, key);
        button->SetHandler([this, key, callback] {
            SetBtnActive(key);
            callback(key);
        });
    }
    if (!dic_text.empty()) SetBtnActive(dic_text.begin()->first);
}

void comButtonGroup::SetBtnActive(const std::string& btnText) {
    if (!dic_text.Contains(btnText)) return;
    currSelectBtnText = btnText;
    for (int index = 0; const auto& [key, label] : dic_text) {
        const bool isChosen = key == currSelectBtnText;
        if (isChosen) currSelectBtnIndex = index;
        ++index;
        const char* ink = kOnGold;
        Object& button = *label->GetObject().Parent();
        if (Image* image = button.FindComponent<Image>())
            for (const auto& [plain, chosen] : kLooks)
                if (image->PicturePath().starts_with(plain)) {
                    image->SetPicture(std::string(isChosen ? chosen : plain));
                    if (!isChosen && plain != "look/button") ink = kOnWood;
                }
        label->SetText(Tinted(ink, key));
        if (const Object* sign = button.Find("Image_sign")) {
            Color tint;
            ParseColor(ink, tint);
            sign->Get<Image>().SetTint(tint);
        }
    }
}

void comButtonGroup_dongtai::LoadBtnGroup_dongtai(const OrderedMap<std::string>& dic_menu, Callback callback) {
    dic_menu_select.Clear();
    FillList(*tran_content, "Prefabs/Com/comButton_withSelect", dic_menu, [&](Object& cell, const auto& entry) {
        const auto& [key, label] = entry;
        cell.Get<Label>("comText").SetText(label);
        dic_menu_select[key] = &cell.Child("Image_select");
        MyOnClick(cell, [this, key, callback] {
            SetCurrSelectMenu(key);
            callback(key);
        });
    });
    if (!dic_menu.empty()) SetCurrSelectMenu(dic_menu.begin()->first);
}

void comButtonGroup_dongtai::SetCurrSelectMenu(const std::string& menuName) {
    if (!dic_menu_select.Contains(menuName)) return;
    for (const auto& [key, mark] : dic_menu_select) mark->SetActive(key == menuName);
}
