#include "ui/panels/heroes/Panel_HeroFangAn.h"

#include <algorithm>

#include "battle/run/BuJi.h"
#include "catalogues/SkillEntry.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/skills/SkillNames.h"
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

// Of an entry like "初级魔血药剂_2" or "团·增强护甲_3".
std::string_view WithoutLevel(std::string_view entry) { return entry.substr(0, entry.find('_')); }

// What those who come along can call: "团·增强护甲_3". Skills that are switched off are not offered, and what several
// have is called by whoever has it at the highest level.
List<Text> JunTuanSkills() {
    OrderedMap<int> levels;
    for (const auto& hObj : HeroManager::GetTongXing())
        for (const SkillEntry& entry : SkillEntry::ParseAll(hObj->HSkill_JunTuanStr))
            if (!entry.isJinYong) levels[entry.name] = std::max(levels[entry.name], entry.level);
    List<Text> keys;
    for (const auto& [name, level] : levels) keys.push_back(Str(name, "_", level));
    return keys;
}

// Of the plan's own: those that somebody still carries, at the level that they have by now, and those that nobody does.
struct Chosen {
    List<Text> carried, missing;
};
Chosen ChosenJunTuanSkills() {
    const List<Text> available = JunTuanSkills();
    Chosen chosen;
    for (const Text& key : FireFangAnManager::GetCurrFireFangAn()->FJunTuanNameList) {
        const auto found = std::ranges::find(available, WithoutLevel(key), WithoutLevel);
        if (found == available.end()) chosen.missing.push_back(key);
        else if (!chosen.carried.Contains(*found)) chosen.carried.push_back(*found);
    }
    return chosen;
}

}  // namespace

// --- Plans ---

void Panel_HeroFangAn::LoadHeroFangAn() {
    const auto current = FireFangAnManager::GetCurrFireFangAn();
    FillList(*tran_content_fangan, "Prefabs/Main/one_fangan_prefab", currCunDang.list_FireFangAn,
             [&](Object& row, const Ref<FireFangAn>& fangAn) {
                 const bool isCurrent = fangAn == current;
                 row.Get<Label>("comText").SetText(fangAn->FName);
                 row.Child("Image_current").SetActive(isCurrent);
                 row.Child("comButton_rename").SetActive(isCurrent);
                 MyOnClick(row.Child("comButton_rename"), [this, fangAn] { Rename(*fangAn); });
                 MyOnClick(row, [fangAn] {
                     if (currCunDang.currUserObj->UFangAnName == fangAn->FName) return;
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     Change<&CunDang::currUserObj>()->UFangAnName = fangAn->FName;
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
        },
        fangAn.FName, "请输入方案名称", {"数字", "大写字母", "小写字母", "中文"});
}

void Panel_HeroFangAn::LoadZhenFa() {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    const auto zhenFa = ZhenFaManager::GetZhenFaObjById(fangAn->FZhenFaId);
    text_btn_zhenfa->SetText(!zhenFa ? "还没选择阵法" : ZhenFaManager::GetZhenFaShowName(*zhenFa, true));
    MyOnClick(*btn_zhenfa, [this] {
        Open<Panel_ZhenFaList>().LoadZhenFaList([](const Text& zId) {
            FireFangAnManager::GetCurrFireFangAn()->FZhenFaId = zId;
            Change<&CunDang::list_FireFangAn>();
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

// What is used up stays, pale, until the player takes it out: it is there again when some is bought.
void Panel_HeroFangAn::LoadGoodsList() {
    List<Text> places = FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList;
    places.resize(kPlaces);
    size_t place = 0;
    FillList(*tran_content_goods, "Prefabs/Main/one_goodstiaozheng_prefab", places,
             [&](Object& cell, const Text& entry) {
                 const auto held = GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(WithoutLevel(entry));
                 cell.Get<one_goodsshow_prefab>("Image_slot")
                     .LoadGoodsShow(held ? held : GoodsManager::CreateGoodsObjByGNameBase(WithoutLevel(entry), 1));
                 const auto remove = [this, place] {
                     auto chosen = FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList;
                     chosen.erase(chosen.begin() + ptrdiff_t(place));
                     SaveGoods(chosen);
                 };
                 const std::string text = held            ? GoodsManager::GetGoodsShowName(*held)
                                          : entry.empty() ? ""
                                                          : Str(WithoutLevel(entry), "\n", Red("没有能用的"));
                 LoadPlace(cell, text, remove, [this] { SelectGoods(); });
                 cell.Child("Image_slot").SetAlpha(held || entry.empty() ? 1 : 0.35f);
                 ++place;
             });
}

void Panel_HeroFangAn::SelectGoods() {
    auto chosen = FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList;
    auto offered = GoodsManager::GetGoodsListByTiaoJian({});
    std::erase_if(offered, [&](const auto& gObj) {
        return GetJiaChengNameByGoodsName(gObj->GName).empty() || !GoodsManager::CanSpend(*gObj) ||
               gObj->GObj_base->GLevel > currCunDang.currUserObj->UHeroLevel ||
               std::ranges::find(chosen, std::string_view(gObj->GName), WithoutLevel) != chosen.end();
    });
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        offered,
        [this, chosen](const Ref<Goods>& gObj) mutable {
            chosen.push_back(Str(gObj->GName, "_", gObj->GPinZhi));
            SaveGoods(chosen);
        },
        true);
}

void Panel_HeroFangAn::SaveGoods(const List<Text>& chosen) {
    FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList = chosen;
    Change<&CunDang::list_FireFangAn>();
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
}

// --- Legion skills ---

void Panel_HeroFangAn::LoadJunTuanSkillList() {
    List<Text> places = ChosenJunTuanSkills().carried;
    places.resize(kPlaces);
    FillList(*tran_content_juntuan, "Prefabs/Main/one_juntuanskilltiaozheng_prefab", places,
             [&](Object& cell, const Text& key) {
                 const auto remove = [this, key] {
                     auto chosen = ChosenJunTuanSkills().carried;
                     std::erase(chosen, key);
                     SaveJunTuanSkills(chosen);
                 };
                 cell.Get<Image>("Image_slot/Image").SetPicture(key.empty() ? "" : "Img_Skill/" + key);
                 const auto skill = SkillManager::CreateSkill_SkillJunTuanByNameStr(key);
                 LoadPlace(cell, skill ? SkillManager::GetSkill_SkillJunTuanShowName(*skill, false) : "", remove,
                           [this] { SelectJunTuanSkill(); });
             });
}

void Panel_HeroFangAn::SelectJunTuanSkill() {
    auto chosen = ChosenJunTuanSkills().carried;
    List<Ref<Skill_JunTuan>> offered;
    for (const Text& key : JunTuanSkills())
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
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    auto names = chosen;
    for (const Text& key : ChosenJunTuanSkills().missing)  // who knows it may come back
        if (names.size() < kPlaces) names.push_back(key);
    fangAn->FJunTuanNameList = names;
    Change<&CunDang::list_FireFangAn>();
    AudioManager::PlayYinXiao(YinXiao::点击);
}
