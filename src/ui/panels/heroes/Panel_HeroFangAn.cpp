#include "ui/panels/heroes/Panel_HeroFangAn.h"

#include <algorithm>

#include "catalogues/SkillEntry.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillStrings.h"
#include "game/skills/ZhenFaManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/ZhenFa.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/skills/Panel_SkillSelect.h"
#include "ui/panels/skills/Panel_ZhenFaList.h"

namespace {

const Register<Panel_HeroFangAn> registered;

constexpr size_t kPlaces = 6;

// The goods that the plan names, as far as the bag has any free: "初级魔血药剂_2".
List<Ref<Goods>> ChosenGoods() {
    List<Ref<Goods>> chosen;
    for (const std::string_view entry : FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList)
        if (const auto held = GoodsManager::GetStack(entry.substr(0, entry.find('_')))) chosen.push_back(held);
    return chosen;
}

// What the plan's heroes can call: "团·增强护甲_3", once for each level. Skills that are switched off are not offered.
List<Text> GetJunTuanSkillListByFangAn() {
    List<Text> keys;
    for (const auto& hObj : HeroManager::GetHeroSaveListCurrFangAn())
        for (const SkillEntry& entry : SkillEntry::ParseAll(hObj->HSkill_JunTuanStr)) {
            const Text key = Str(entry.name, "_", entry.level);
            if (!entry.isJinYong && !keys.Contains(key)) keys.push_back(key);
        }
    return keys;
}

List<Text> ChosenJunTuanSkills() {
    auto chosen = FireFangAnManager::GetCurrFireFangAn()->FJunTuanNameList;
    std::erase_if(chosen,
                  [available = GetJunTuanSkillListByFangAn()](const Text& key) { return !available.Contains(key); });
    return chosen;
}

}  // namespace

// --- Plans ---

void Panel_HeroFangAn::LoadHeroFangAn(std::function<void()> callback_) {
    callback = std::move(callback_);
    LoadFangAnList();
}

void Panel_HeroFangAn::LoadFangAnList() {
    const auto current = FireFangAnManager::GetCurrFireFangAn();
    FillList(*tran_content_fangan, "Prefabs/Main/one_fangan_prefab", currCunDang.list_FireFangAn,
             [&](Object& row, const Ref<FireFangAn>& fangAn) {
                 const bool isCurrent = fangAn == current;
                 row.Get<Label>("comText").SetText(fangAn->FName);
                 row.Child("Image_current").SetActive(isCurrent);
                 row.Child("comButton_rename").SetActive(isCurrent && fangAn != currCunDang.list_FireFangAn.back());
                 MyOnClick(row.Child("comButton_rename"), [this, fangAn] { Rename(*fangAn); });
                 MyOnClick(row, [this, fangAn] {
                     if (currCunDang.currUserObj->UFangAnName == fangAn->FName) return;
                     Change<&CunDang::currUserObj>()->UFangAnName = fangAn->FName;
                     callback();
                 });
             });
    LoadZhenFa();
    LoadGoodsList();
    LoadJunTuanSkillList();
}

void Panel_HeroFangAn::Rename(const FireFangAn& fangAn) {
    Open<Panel_GetInputMsg>().LoadGetInputMsg(
        [this, index = fangAn.FOrder - 1](const std::string& name) {
            if (MyTool::Length(name) < 3) return OpenWaringForm("名字不能少于3个字符");
            if (const std::string refusal = FireFangAnManager::SetFangAnName(index, name); !refusal.empty())
                return OpenWaringForm(refusal);
            AudioManager::PlayYinXiao(YinXiao::点击);
            callback();
        },
        fangAn.FName, "请输入方案名称", {"数字", "大写字母", "小写字母", "中文"});
}

void Panel_HeroFangAn::LoadZhenFa() {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    const auto zhenFa = ZhenFaManager::GetZhenFaObjById(fangAn->FZhenFaId);
    text_btn_zhenfa->SetText(!zhenFa ? "还没选择阵法" : ZhenFaManager::GetZhenFaShowName(*zhenFa, true));
    MyOnClick(*btn_zhenfa, [this] {
        Open<Panel_ZhenFaList>().LoadZhenFaList([this](const Text& zId) {
            FireFangAnManager::GetCurrFireFangAn()->FZhenFaId = zId;
            Change<&CunDang::list_FireFangAn>();
            callback();
        });
    });
}

void Panel_HeroFangAn::LoadPlace(Object& cell, const std::string& text, std::function<void()> remove,
                                 std::function<void()> select) {
    cell.Get<Label>("comText").SetText(text.empty() ? Str(Grey("未配置")) : text);
    cell.Child("Image_add").SetActive(text.empty());
    cell.Child("Image_remove").SetActive(!text.empty());
    MyOnClick(cell.Child("Image_slot"), text.empty() ? std::move(select) : std::move(remove));
}

// --- Goods ---

void Panel_HeroFangAn::LoadGoodsList() {
    auto places = ChosenGoods();
    places.resize(kPlaces);
    size_t place = 0;
    FillList(*tran_content_goods, "Prefabs/Main/one_goodstiaozheng_prefab", places,
             [&](Object& cell, const Ref<Goods>& gObj) {
                 cell.Get<one_goodsshow_prefab>("Image_slot").LoadGoodsShow(gObj);
                 const auto remove = [this, place] {
                     auto chosen = ChosenGoods();
                     chosen.erase(chosen.begin() + ptrdiff_t(place));
                     SaveGoods(chosen);
                 };
                 LoadPlace(cell, gObj ? GoodsManager::GetGoodsShowName(*gObj) : "", remove, [this] { SelectGoods(); });
                 ++place;
             });
}

void Panel_HeroFangAn::SelectGoods() {
    auto chosen = ChosenGoods();
    auto offered = GoodsManager::GetGoodsListByTiaoJian(
        {.gSort = GoodsSort::制品, .level_end = currCunDang.currUserObj->UHeroLevel});
    std::erase_if(offered, [&](const auto& gObj) {
        const Text& type = gObj->GObj_base->GType;
        return (type != GoodsType::卷轴 && type != GoodsType::药剂) || gObj->GName_base.ends_with("经验卷轴") ||
               chosen.Contains(gObj);
    });
    const auto add = [this, chosen](const Ref<Goods>& gObj) mutable {
        chosen.push_back(gObj);
        SaveGoods(chosen);
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        offered, add, true, {.none = Str("包裹里没有", chosen.empty() ? "" : "别的", "能用的卷轴和药剂")});
}

void Panel_HeroFangAn::SaveGoods(const List<Ref<Goods>>& chosen) {
    auto& names = FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList;
    names.clear();
    for (const auto& gObj : chosen) names.push_back(Str(gObj->GName, "_", gObj->GPinZhi));
    Change<&CunDang::list_FireFangAn>();
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
}

// --- Legion skills ---

void Panel_HeroFangAn::LoadJunTuanSkillList() {
    List<Text> places = ChosenJunTuanSkills();
    places.resize(kPlaces);
    FillList(*tran_content_juntuan, "Prefabs/Main/one_juntuanskilltiaozheng_prefab", places,
             [&](Object& cell, const Text& key) {
                 const auto remove = [this, key] {
                     auto chosen = ChosenJunTuanSkills();
                     std::erase(chosen, key);
                     SaveJunTuanSkills(chosen);
                 };
                 cell.Get<Image>("Image_slot/Image").SetPicture(key.empty() ? "" : "Img_Skill/" + key);
                 LoadPlace(cell, key.empty() ? "" : Str(Purple(key)), remove, [this] { SelectJunTuanSkill(); });
             });
}

void Panel_HeroFangAn::SelectJunTuanSkill() {
    auto chosen = ChosenJunTuanSkills();
    List<Ref<Skill_JunTuan>> offered;
    for (const Text& key : GetJunTuanSkillListByFangAn())
        if (const auto skill = SkillManager::CreateSkill_SkillJunTuanByNameStr(key); skill && !chosen.Contains(key))
            offered.push_back(skill);
    Open<Panel_SkillSelect>().LoadSkillSelect_juntuan(
        offered,
        [this, chosen](const auto& skill) mutable {
            chosen.push_back(Str(skill->SName, "_", skill->SLevel));
            SaveJunTuanSkills(chosen);
        },
        "技能选择");
}

void Panel_HeroFangAn::SaveJunTuanSkills(const List<Text>& chosen) {
    FireFangAnManager::GetCurrFireFangAn()->FJunTuanNameList = chosen;
    Change<&CunDang::list_FireFangAn>();
    AudioManager::PlayYinXiao(YinXiao::点击);
}
