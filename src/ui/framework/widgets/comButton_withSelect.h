// A button that opens a list to choose from. Two layouts of one design.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comButton_withSelect : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const std::string&)>;

    // With the default "fix" the button keeps its own label and works as a menu.
    void LoadButtonGroup(const List<Text>& list_menu, Callback callback, const std::string& default_name = "");
    void LoadButtonSelect();
    void SetCurrValue(const std::string& currName);
    const std::string& GetCurrValue() const { return currSelectName; }

    std::string cell;                                    // an entry's layout, where it isn't the usual one
    std::function<std::string(const Text&)> GetPicture;  // of an entry, if its layout has an "Image"

protected:
    struct Layout {
        const char *button, *label, *list, *content, *cell, *cellLabel;
        YinXiao sound;
    };
    explicit comButton_withSelect(const Layout& layout);

private:
    void Choose(const std::string& entry);
    void ShowList(bool state);

    const Layout layout;
    Child<Button> btn_click;
    Child<Label> text_show;
    Child<Object> tran_show;
    Child<Object> tran_content_select;
    Child<Button> around;

    std::string currSelectName;
    List<Text> list_menu;
    Callback callback;
    bool isFix = false;
};

class comButton_withSelect2 : public comButton_withSelect {
public:
    comButton_withSelect2();
};

class comButton_withSelect3 : public comButton_withSelect {
public:
    comButton_withSelect3();
};
