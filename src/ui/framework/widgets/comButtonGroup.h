// A row of buttons of which one is chosen, by its text.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comButtonGroup : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const std::string&)>;

    // Takes the buttons below it that are shown and have a "Text". The first is marked, without a call.
    void LoadButtonGroup(Callback callback);
    void SetBtnActive(const std::string& btnText);
    const std::string& getCurrActionBtnText() const { return currSelectBtnText; }
    int getCurrActionBtnIndex() const { return currSelectBtnIndex; }

private:
    OrderedMap<Label*> dic_text;
    std::string currSelectBtnText;
    int currSelectBtnIndex = 0;
};

// The same for entries that only the program knows: a key and a label each.
class comButtonGroup_dongtai : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const std::string&)>;

    void LoadBtnGroup_dongtai(const OrderedMap<std::string>& dic_menu, Callback callback);
    void SetCurrSelectMenu(const std::string& menuName);

private:
    Child<Object> tran_content{this, "Viewport/Content"};
    OrderedMap<Object*> dic_menu_select;
};
