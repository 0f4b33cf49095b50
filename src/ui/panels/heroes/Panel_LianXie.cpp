#include "ui/panels/heroes/Panel_LianXie.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/LianXieModelManager.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const Register<Panel_LianXie> registered;
const Register<Panel_LianXie_Create> registeredCreate;

constexpr int kKinds = int(LianXieModelManager::kRaces);

std::string ShuXingOf(const LianXieModel& bond) {
    const auto show = [](const char* what, const Text& name, int value) {
        return name.empty() ? Str(what, Tinted("#9F5000", "未激活")) : Str(what, Rust(name), Blue("+", value));
    };
    return show("主：", bond.LShuXing_Name_zhu, bond.LShuXing_Value_zhu) +
           show("  辅：", bond.LShuXing_Name_fu, bond.LShuXing_Value_fu) +
           show("  次：", bond.LShuXing_Name_ci, bond.LShuXing_Value_ci);
}

}  // namespace

// --- All of them ---

void Panel_LianXie::OnCreate() {
    MyOnClick(*btn_create, [this] {
        if (currCunDang.list_lianxie.size() >= LianXieModelManager::kMost)
            return OpenWaringForm("已达到最大可拥有数量");
        Open<Panel_LianXie_Create>().LoadLianXieCreate();
    });
}

void Panel_LianXie::LoadLianXie() {
    LianXieModelManager::GetLianXieShuXing();
    LoadLianXieList();
}

void Panel_LianXie::LoadLianXieList() {
    LoadHuoDui();
    FillList(*tran_content, "Prefabs/Main/one_lianxie_prefab", currCunDang.list_lianxie,
             [this](Object& cell, const Ref<LianXieModel>& bond) { LoadOne(cell, bond); });
}

// Who sits at the fire: the four kinds of the bond in force.
void Panel_LianXie::LoadHuoDui() {
    const auto bond = LianXieModelManager::GetLianXieModelCurrJiHuo();
    for (int i = 0; i < kKinds; ++i) {
        Part(Str("Image_", i + 1)).Get<Image>().SetPicture(bond ? "Hero_Face/" + bond->LHSortName[size_t(i)] : "");
        Object& name = Part(Str("Image_name", i + 1));
        name.SetActive(bool(bond));
        if (bond) name.Get<Label>("comText").SetText(Str(Plum(bond->LHSortName[size_t(i)])));
    }
}

void Panel_LianXie::LoadOne(Object& cell, const Ref<LianXieModel>& bond) {
    for (int i = 0; i < kKinds; ++i) {
        Object& kind = cell.Child(Str("kinds/Image_", i + 1));
        kind.Get<Image>("Image").SetPicture(HeroMarks::Face(bond->LHSortName[size_t(i)]));
        kind.Get<Label>("Image_name/comText").SetText(Str(Plum(bond->LHSortName[size_t(i)])));
    }
    cell.Get<Label>("comText_name").SetText(bond->LName);
    cell.Get<Label>("comText").SetText(Str("[", bond->LIsJiHuo ? Str(Green("已激活")) : Str(Grey("未激活")), "]"));
    cell.Get<Label>("comText_shuxing").SetText(ShuXingOf(*bond));
    cell.Get<Label>("comButton_jihuo/Text").SetText(bond->LIsJiHuo ? Str(Red("删 除")) : "激 活");
    MyOnClick(cell.Child("comButton_changename"), [=, this] { GaiMing(bond); });
    MyOnClick(cell.Child("comButton_jihuo"), [=, this] {
        if (bond->LIsJiHuo) ShanChu(bond);
        else LianXieModelManager::JiHuoLianXieModel(bond->LId);
    });
}

void Panel_LianXie::ShanChu(const Ref<LianXieModel>& bond) {
    Ask(Str("确定要", Red("删除当前连携"), "吗？"), [bond] { LianXieModelManager::DelLianXieModel(bond->LId); });
}

void Panel_LianXie::GaiMing(const Ref<LianXieModel>& bond) {
    Open<Panel_GetInputMsg>().LoadGetInputMsg(
        [bond](const std::string& name) { LianXieModelManager::UpdateLianXieModelName(bond->LId, name); }, bond->LName,
        "连携名称", {"中文", "数字"});
}

// --- A new one ---

void Panel_LianXie_Create::OnCreate() {
    int place = 0;
    for (auto* drop : {&drop_sort1, &drop_sort2, &drop_sort3, &drop_sort4}) {
        Image& face = Part(Str("Image_", ++place, "/Image")).Get<Image>();
        const auto show = [&face](const std::string& sort) { face.SetPicture("Hero_Face/" + sort); };
        (*drop)->LoadDropdownList(HeroManager::GetHeroSortNameAll(false), [this, show](const std::string& sort) {
            show(sort);
            LoadPrice();
        });
        show((*drop)->GetCurrDropdownValue());
    }
}

void Panel_LianXie_Create::LoadLianXieCreate() {
    input_name->SetText("默认连携");
    LoadPrice();
}

void Panel_LianXie_Create::LoadPrice() {
    // Who has a place already only shows faintly in another one.
    const auto sorts = GetSortList();
    for (auto sort = sorts.begin(); sort != sorts.end(); ++sort) {
        const bool isNew = std::find(sorts.begin(), sort, *sort) == sort;
        Part(Str("Image_", sort - sorts.begin() + 1, "/Image")).SetAlpha(isNew ? 1 : 0.2f);
    }
    const int money = currCunDang.currUserObj->UMoney, price = LianXieModelManager::kPrice;
    text_showMoney->SetText(Str(Tinted(money < price ? "#842B00" : "#006000", price), " / ", money));
    btn_create->LoadAction(LianXieModelManager::ChuangJian("", GetSortList()), [this] {
        Do(LianXieModelManager::ChuangJian(input_name->Text(), GetSortList()), [this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            Close();
        });
    });
}

List<Text> Panel_LianXie_Create::GetSortList() {
    List<Text> sorts;
    for (auto* drop : {&drop_sort1, &drop_sort2, &drop_sort3, &drop_sort4})
        sorts.push_back((*drop)->GetCurrDropdownValue());
    return sorts;
}
