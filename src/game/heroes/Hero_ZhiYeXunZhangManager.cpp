#include "game/heroes/Hero_ZhiYeXunZhangManager.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/skills/SkillNames.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

using BeiDongList = Hero_ZhiYeXunZhangManager::BeiDongList;

BeiDongList SkillPool() { return Skill_BaseManager::CreateSkill_BeiDongListBySType("技能升阶通用"); }

// Its skills at its level, without those that the catalogue does not know.
BeiDongList SkillsOf(const Hero_ZhiYeXunZhang& xunZhang) {
    auto list = BeiDongList::Empty();
    for (const Text& name : MyTool::GetStringListByStr(xunZhang.XSkillNameStr))
        if (const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, xunZhang.XLevel))
            list.push_back(skill);
    return list;
}

// Rank 4 wears every grade, any other its own at most.
template <class AnyHero>
bool Fits(const AnyHero& hero, const Hero_ZhiYeXunZhang& xunZhang) {
    constexpr int kWearsAll = 4;
    const bool isOwn = xunZhang.XZhiYe == hero.HZhiYe &&
                       xunZhang.XType == Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangTypeByHeroSort(hero.HSort);
    return (isOwn || xunZhang.XZhiYe == ZhiYe::通用) && (xunZhang.XPinJie <= hero.HPinJie || hero.HPinJie == kWearsAll);
}

template <class Act>
void ChangeAndSave(std::string_view Id, Act act) {
    const auto xunZhang = Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangById(Id);
    if (!xunZhang) return;
    act(*xunZhang);
    Change<&CunDang::list_zhiyexunzhang>();
}

}  // namespace

Hero_ZhiYeXunZhangManager::XunZhangList Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangListByPosition(
    std::string_view currPosition) {
    auto list = XunZhangList::Empty();
    for (const auto& xunZhang : currCunDang.list_zhiyexunzhang)
        if (xunZhang && xunZhang->XPosition == currPosition) list.push_back(xunZhang);
    return list;
}

Ref<Hero_ZhiYeXunZhang> Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangByHId(std::string_view hId) {
    return currCunDang.list_zhiyexunzhang.Find(&Hero_ZhiYeXunZhang::XPosition, hId);
}

Ref<Hero_ZhiYeXunZhang> Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangById(std::string_view Id) {
    return currCunDang.list_zhiyexunzhang.Find(&Hero_ZhiYeXunZhang::Id, Id);
}

BeiDongList Hero_ZhiYeXunZhangManager::GetSkillBeiDongListByHId(std::string_view hId) {
    const auto xunZhang = GetHero_ZhiYeXunZhangByHId(hId);
    return xunZhang ? SkillsOf(*xunZhang) : BeiDongList::Empty();
}

int Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangSkillCount(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    return xunZhang ? int(MyTool::GetStringListByStr(xunZhang->XSkillNameStr).size()) : 0;
}

int Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangTypeByHeroSort(std::string_view hSort) {
    return tables::races.Has(hSort) ? Hero_ZhiYeXunZhang::正规 : Hero_ZhiYeXunZhang::野外;
}

bool Hero_ZhiYeXunZhangManager::CheckCanPeiDai(const Hero_save& hero, const Hero_ZhiYeXunZhang& xunZhang) {
    return Fits(hero, xunZhang);
}
bool Hero_ZhiYeXunZhangManager::CheckCanPeiDai(const Hero& hero, const Hero_ZhiYeXunZhang& xunZhang) {
    return Fits(hero, xunZhang);
}

// --- Making them ---

Ref<Hero_ZhiYeXunZhang> Hero_ZhiYeXunZhangManager::CreateHero_ZhiYeXunZhangByGoods(const Goods& gObj) {
    List<Text> parts = MyTool::GetStringListByStr(gObj.GFuJiaMsg, false, '|');  // profession, type, skills
    parts.resize(3);
    const auto xunZhang = New<Hero_ZhiYeXunZhang>({
        .Id = gObj.GId,
        .XType = MyTool::TryConvertToInt(parts[1]),
        .XZhiYe = parts[0],
        .XName = gObj.GName,
        .XLevel = gObj.GObj_base->GLevel,
        .XPinJie = gObj.GPinZhi,
        .XSkillNameStr = parts[2],
        .XPosition = "0",
    });
    if (xunZhang->XType == Hero_ZhiYeXunZhang::野外) ChongZhiZhiYeXunZhangSkill(*xunZhang);
    return xunZhang;
}

void Hero_ZhiYeXunZhangManager::ChongZhiZhiYeXunZhangSkill(Hero_ZhiYeXunZhang& xunZhang) {
    int count = xunZhang.XPinJie;
    if (count >= 4) {
        const int roll = MyTool::RollDianOne(1, 100);
        count -= roll <= 3 ? 3 : roll <= 30 ? 2 : roll <= 80 ? 1 : 0;
    }
    if (count < 1) return;
    auto pool = SkillPool();
    xunZhang.XSkillNameStr = Joined(MyTool::RollDianFromList(pool, count), ",", &Skill_BeiDong::SName);
}

BeiDongList Hero_ZhiYeXunZhangManager::GetZhiZhiYeXunZhangSkillList(const Hero_ZhiYeXunZhang& xunZhang) {
    const List<Text> names = MyTool::GetStringListByStr(xunZhang.XSkillNameStr);
    auto pool = SkillPool();
    std::erase_if(pool, [&](const auto& skill) { return names.Contains(skill->SName); });
    return MyTool::RollDianFromList(pool, 3);
}

// --- Changing them ---

void Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    if (GetHero_ZhiYeXunZhangById(xunZhang->Id)) return;
    Change<&CunDang::list_zhiyexunzhang>().push_back(xunZhang);
}

void Hero_ZhiYeXunZhangManager::UpdateHero_ZhiYeXunZhangLevel(std::string_view Id, int currLevel) {
    ChangeAndSave(Id, [=](auto& xunZhang) { xunZhang.XLevel = currLevel; });
}

void Hero_ZhiYeXunZhangManager::UpdateHero_ZhiYeXunZhangPosition(std::string_view Id, std::string_view currPosition) {
    ChangeAndSave(Id, [=](auto& xunZhang) { xunZhang.XPosition = currPosition; });
}

void Hero_ZhiYeXunZhangManager::DelHero_ZhiYeXunZhang(std::string_view Id) {
    const std::string gone(Id);  // the caller's text may lie in the medal that goes
    if (currCunDang.list_zhiyexunzhang.Erase(&Hero_ZhiYeXunZhang::Id, gone)) Change<&CunDang::list_zhiyexunzhang>();
}

void Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName) {
    ChangeAndSave(Id, [=](auto& xunZhang) {
        xunZhang.XSkillNameStr = Str(xunZhang.XSkillNameStr, xunZhang.XSkillNameStr.empty() ? "" : ",", skillName);
    });
}

void Hero_ZhiYeXunZhangManager::DelHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName) {
    ChangeAndSave(Id, [=](auto& xunZhang) {
        List<Text> names;
        for (const auto& skill : SkillsOf(xunZhang))
            if (skill->SName != skillName) names.push_back(skill->SName);
        xunZhang.XSkillNameStr = MyTool::JoinStr(names);
    });
}

void Hero_ZhiYeXunZhangManager::ReplaceHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName,
                                                               std::string_view skillName_new) {
    ChangeAndSave(Id, [=](auto& xunZhang) {
        auto names = MyTool::GetStringListByStr(xunZhang.XSkillNameStr);
        std::ranges::replace(names, Text(skillName), Text(skillName_new));
        xunZhang.XSkillNameStr = MyTool::JoinStr(names);
    });
}

// --- For gold and goods ---

Hero_ZhiYeXunZhangManager::ShangPin Hero_ZhiYeXunZhangManager::GetShangPin(const Text& zhiYe, int pinJie,
                                                                           const Text& shiLi) {
    static constexpr struct {
        const char* shengWang;
        const char* goods = nullptr;
    } kGrades[] = {{"无"}, {"无"}, {"友善"}, {"尊敬"}, {"崇敬", "蛀虫徽记"}};
    constexpr int kCount = 2;  // of the goods
    const auto& grade = kGrades[pinJie - 1];
    const int need = ShiLiManager::GetMinShengWangValueByShengWangShou(grade.shengWang);
    const bool isFriend = ShiLiManager::GetShiLiShengWangBySName(shiLi) >= need;
    const auto medal = New<Hero_ZhiYeXunZhang>(
        {.XZhiYe = zhiYe, .XName = zhiYe + "勋章", .XLevel = 1, .XPinJie = pinJie, .XPosition = "0"});
    const int price = pinJie * pinJie * 1000;
    Action purchase{
        .gold = price,
        .poor = Str("金币不够，需要", Blue(price), "金！"),
        .refusal = [=] { return isFriend ? Str() : Str("需要", Navy(shiLi), "的声望达到", Blue(need), "以上！"); },
        .act =
            [=] {
                const auto bought = MyTool::CloneObj(medal);
                bought->Id = MyTool::CreateGuid();
                AddHero_ZhiYeXunZhang(bought);
            }};
    if (grade.goods) {
        purchase.goods[grade.goods] = kCount;
        purchase.missing = Str("需要", GoodsManager::GetGoodsShowName_ByBaseName(grade.goods), " × ", Blue(kCount));
    }
    return {medal, grade.shengWang, isFriend, purchase};
}

Action Hero_ZhiYeXunZhangManager::TiShengLevel(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    constexpr int kStones = 2;
    const std::string stone = HeroManager::GetNeedSkillShiNameBySkillLevel(xunZhang->XLevel, false);
    return {.goods = {{stone, kStones}}, .stack = Stack::First, .missing = "背包中找不到所需要的技能石", .act = [=] {
                UpdateHero_ZhiYeXunZhangLevel(xunZhang->Id, xunZhang->XLevel + 1);
            }};
}

Action Hero_ZhiYeXunZhangManager::YiChuSkill(const Ref<Hero_ZhiYeXunZhang>& xunZhang, const Text& skillName) {
    constexpr int kPrice = 1000;
    return {.gold = kPrice, .poor = Str("钱不够，需要", Blue(kPrice), "金币"), .act = [=] {
                DelHero_ZhiYeXunZhangSkill(xunZhang->Id, skillName);
            }};
}

Action Hero_ZhiYeXunZhangManager::ChongZhi(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    constexpr const char* kExciter = "不稳定的激发器";
    return {.goods = {{kExciter, 1}},
            .stack = Stack::First,
            .missing = Str("缺少", Blue(kExciter)),
            .refusal = [=] { return xunZhang->XType == Hero_ZhiYeXunZhang::野外 ? "" : "正规职业勋章的技能不能重置"; },
            .act = [=] { ChangeAndSave(xunZhang->Id, ChongZhiZhiYeXunZhangSkill); }};
}

Action Hero_ZhiYeXunZhangManager::ChongZhi_one(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    Action change = ChongZhi(xunZhang);
    change.act = nullptr;
    return change;
}

// --- As players read them ---

std::string Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(const Hero_ZhiYeXunZhang& xunZhang) {
    return Tinted(MyTool::GetColorByPinZhi(xunZhang.XPinJie), xunZhang.XName);
}

std::string Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowMsg(const Ref<Hero_ZhiYeXunZhang>& xunZhang,
                                                               bool skillDetail) {
    if (!xunZhang) return "";
    std::string msg =
        Str("类型：", xunZhang->XType == Hero_ZhiYeXunZhang::野外 ? Wine("野外") : Teal("正规"), "      职业：",
            Rust(xunZhang->XZhiYe), "\n名称：", GetZhiYeXunZhangShowName(*xunZhang), "\n等级：", Blue(xunZhang->XLevel),
            "      品阶：", Tinted(MyTool::GetColorByPinZhi(xunZhang->XPinJie), xunZhang->XPinJie));
    if (!skillDetail) return msg + Str("\n技能：", Magenta(xunZhang->XSkillNameStr));
    for (const auto& skill : SkillsOf(*xunZhang))
        msg += "\n技能：" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    return msg;
}
