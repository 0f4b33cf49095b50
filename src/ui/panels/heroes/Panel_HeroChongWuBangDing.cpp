#include "ui/panels/heroes/Panel_HeroChongWuBangDing.h"

#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "model/FireFangAn.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"

namespace {

const Register<Panel_HeroChongWuBangDing> registered;

bool IsHunter(const Hero_save& hObj) { return hObj.HZhiYe == ZhiYe::猎人; }
List<Ref<Hero_save>> GetHunters() {
    auto hunters = List<Ref<Hero_save>>::Empty();
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (IsHunter(*hObj)) hunters.push_back(hObj);
    return hunters;
}

void Show(Object& half, const Ref<Hero_save>& hObj) {
    half.Get<Image>("Image").SetPicture(hObj ? HeroMarks::Face(hObj->HImg_face) : "");
    half.Child("Image_none").SetActive(!hObj);
    half.Get<Label>("Image_name/comText").SetText(hObj ? HeroManager::GetHeroShowName(*hObj, true) : "");
}

}  // namespace

void Panel_HeroChongWuBangDing::LoadHeroChongWuBangDing() {
    pages.none = "队伍里还没有猎人";
    pages.Load(GetHunters, "Prefabs/Main/one_chongwubangding_prefab",
               [this](Object& row, const Ref<Hero_save>& hunter) { LoadOne(row, hunter); });
}

void Panel_HeroChongWuBangDing::LoadOne(Object& row, const Ref<Hero_save>& hunter) {
    const auto pet = hunter->HChongWuId.empty() ? nullptr : HeroManager::GetHeroSaveById(hunter->HChongWuId);
    row.SetName(hunter->HName);
    Show(row.Child("Image_left"), hunter);
    Show(row.Child("Image_right"), pet);
    row.Child("Image_select").SetActive(!pet);
    row.Child("Image_jiechu").SetActive(bool(pet));
    MyOnClick(row.Child("Image_left"), [=, this] { OpenHunter(hunter); });
    MyOnClick(row.Child("Image_right"), [=, this] {
        if (!pet) return OpenWaringForm("还没绑定任何宠物");
        Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(pet));
    });
    MyOnClick(row.Child("Image_select"), [=, this] { SelectPet(hunter); });
    MyOnClick(row.Child("Image_jiechu"), [=, this] { ReleasePet(hunter, pet); });
}

// More leadership lets a hunter lead a greater beast, and makes it harder to lead itself.
void Panel_HeroChongWuBangDing::OpenHunter(const Ref<Hero_save>& hunter) {
    constexpr int kMost = 99;
    const auto set = [=, this](int count) {
        HeroManager::SetLingDaoLi_EWai(hunter->HId, count);
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(Str(HeroManager::GetHeroShowName(*hunter, true), "的额外领导力为 ", Red(count), " 点"), kDone);
    };
    Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(hunter),
                                      {{"额外领导力", Blue("额外领导力")}}, [=, this](const std::string& key) {
                                          if (key == "额外领导力")
                                              OpenCountSetForm(0, kMost, set, hunter->HLingDaoLi_EWai);
                                      });
}

void Panel_HeroChongWuBangDing::SelectPet(const Ref<Hero_save>& hunter) {
    const auto isBeast = [](const Hero_save& hObj) { return hObj.HSort == ZhongZu::野兽; };
    const auto bind = [=, this](const Ref<Hero>& beast) {
        Changed(HeroManager::SetLieRenChongWuBangDing(hunter->HId, beast->HId));
    };
    Open<Panel_HeroSelect>().LoadHeroSelect(isBeast, bind, "队伍里还没有野兽\n猎人满40级才能带");
}

void Panel_HeroChongWuBangDing::ReleasePet(const Ref<Hero_save>& hunter, const Ref<Hero_save>& pet) {
    Ask(Str("确定要", Red("解除"), "《", HeroManager::GetHeroShowName(*hunter, true), "》与《",
            HeroManager::GetHeroShowName(*pet, true), "》的绑定关系吗？"),
        [=, this] { Changed(HeroManager::JieChuLieRenChongWuBangDing(hunter->HId)); });
}

void Panel_HeroChongWuBangDing::Changed(const std::string& refusal) {
    if (!refusal.empty()) return OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::打造);
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    pages.Show();
}
