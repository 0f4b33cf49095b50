#include "ui/framework/widgets/comButton_withSelect.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "engine/Stage.h"

namespace {
constexpr const char* kPicture = "Image";  // in cells of a screen's own
const Register<comButton_withSelect2> registered2;
const auto registered3 = Register<comButton_withSelect3>().Value("cell", &comButton_withSelect3::cell);
}  // namespace

comButton_withSelect::comButton_withSelect(const Layout& layout)
    : layout(layout),
      btn_click(this, layout.button),
      text_show(this, layout.label),
      tran_show(this, layout.list),
      tran_content_select(this, layout.content),
      around(this, "around") {}

comButton_withSelect2::comButton_withSelect2()
    : comButton_withSelect({.button = "Image_show",
                            .label = "Image_show/comText",
                            .list = "Scroll View",
                            .content = "Scroll View/Viewport/Content",
                            .cell = "Prefabs/Com/comButton",
                            .cellLabel = "Text",
                            .sound = YinXiao::翻书轻}) {}

comButton_withSelect3::comButton_withSelect3()
    : comButton_withSelect({.button = "Image_btn",
                            .label = "Image_btn/comText",
                            .list = "Image_content",
                            .content = "Image_content/Scroll View/Viewport/Content",
                            .cell = "Prefabs/Com/comSelect_prefab",
                            .cellLabel = "comText",
                            .sound = YinXiao::翻书重}) {}

void comButton_withSelect::LoadButtonGroup(const List<Text>& menu, Callback newCallback,
                                           const std::string& default_name) {
    if (default_name == "fix") isFix = true;
    else currSelectName = default_name;
    list_menu = menu;
    callback = std::move(newCallback);
    ShowList(false);
    if (currSelectName.empty() && !list_menu.empty()) currSelectName = list_menu[0];
    SetCurrValue(currSelectName);
    MyOnClick(*btn_click, [this] {
        AudioManager::PlayYinXiao(layout.sound);
        LoadButtonSelect();
    });
}

void comButton_withSelect::LoadButtonSelect() {
    ShowList(true);
    MyOnClick(*around, [this] { ShowList(false); });
    FillList(*tran_content_select, cell.empty() ? layout.cell : cell, list_menu,
             [this](Object& cell, const Text& entry) {
                 cell.SetName(entry);
                 const char* color = isFix ? "blue" : entry == currSelectName ? "red" : "#323232";
                 cell.Get<Label>(layout.cellLabel).SetText(Tinted(color, entry));
                 MyOnClick(cell, [this, entry] { Choose(entry); });
                 if (GetPicture) cell.Get<Image>(kPicture).SetPicture(GetPicture(entry));
             });
}

void comButton_withSelect::Choose(const std::string& entry) {
    SetCurrValue(entry);
    callback(entry);
    ShowList(false);
}

void comButton_withSelect::SetCurrValue(const std::string& currName) {
    currSelectName = currName;
    if (!isFix) text_show->SetText(currName);
}

void comButton_withSelect::ShowList(bool state) {
    tran_show->SetActive(state);
    around->GetObject().SetActive(state);
    if (!state) return;
    tran_show->SetOffset({});  // on the screen, however far to the right its button stands
    const float over = Stage::ToScreen(*tran_show, tran_show->Size()).x - kScreenWidth;
    tran_show->SetOffset({-std::max(0.f, over), 0});
}
