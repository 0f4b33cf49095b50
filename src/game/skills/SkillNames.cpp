#include "game/skills/SkillNames.h"

#include <algorithm>
#include <limits>

#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStates.h"
#include "model/Hero.h"
#include "model/Skill.h"

using MyTool::Replace;

namespace {

std::string_view ColorOf(const Skill_BeiDong& passive) {
    using namespace SkillType;
    static constexpr std::pair<std::string_view, std::string_view> colors[] = {
        {特殊, "#921AFF"}, {天赋技能, "#005757"}, {技能升阶, "#005757"}, {技能辅助, "#005757"}, {战斗, "#930000"},
        {加成, "#003D79"}, {宝石组合, "#FF4500"}, {宝石技能, "#FF4500"}, {职业特色, "#5E005E"}, {光环, "#820041"},
        {变异, "#D200D2"}, {附魔, "#D200D2"},     {副本要素, "#750000"}, {职业, "#613030"},     {装备词缀, "#842B00"},
    };
    if (passive.SType == SkillType::装备词缀 && passive.SName.ends_with("·套")) return "#006000";
    return Lookup(colors, passive.SType, "#3C3C3C");
}

bool IsOfSet(const Skill_BeiDong& passive) { return passive.SName.find("·套") != std::string::npos; }

// Of "提高5*&点": takes the "5*" from what stands before the value.
float TakeTimes(std::string_view& before) {
    if (!before.ends_with('*')) return 1;
    const size_t start = before.find_last_not_of(".0123456789", before.size() - 2) + 1;
    const auto number = before.substr(start, before.size() - 1 - start);
    if (number.empty()) return 1;
    before = before.substr(0, start);
    return MyTool::TryConvertToFloat(number);
}

// "&" stands for the value, "5*&" for five times as much. What is counted comes whole: "&只".
std::string WithValue(std::string_view desc, float value) {
    constexpr std::string_view kCounters[] = {"个", "只", "名", "颗", "层"};
    std::string text;
    for (size_t at; (at = desc.find('&')) != desc.npos; desc.remove_prefix(at + 1)) {
        std::string_view before = desc.substr(0, at);
        const float times = TakeTimes(before);
        const bool isWhole = std::ranges::any_of(
            kCounters, [after = desc.substr(at + 1)](std::string_view counter) { return after.starts_with(counter); });
        text += Str(before, " ", Blue(Round(times * value, isWhole ? 0 : 2)), " ");
    }
    return text + std::string(desc);
}

constexpr int kAll = std::numeric_limits<int>::max();

// "1 到 3", or one number.
std::string Span(const Skill_ZhuDong& s, std::string_view between, int room = kAll) {
    const int least = std::min(s.SMuBiaoCount_min, room), most = std::min(s.SMuBiaoCount_max, room);
    return least == most ? Str(Blue(most)) : Str(Blue(least), between, Blue(most));
}

// How many it reaches at most, however many it is for.
int Room(const Skill_ZhuDong& s) {
    constexpr std::pair<std::string_view, int> kRoom[] = {{"横排", 3}, {"竖排", 3}, {"叉状", 5}, {"四周", 9}};
    const bool isOwn = s.SDuiXiang == "自身";
    // Who stands around gets heals, and states that aren't the caster's own.
    const bool isShared = s.SSort == SkillSort::治疗 ||
                          (s.SSort == SkillSort::增益 && std::ranges::any_of(s.SState_list, [](const auto& state) {
                               return state->SDuiXiang != "自身";
                           }));
    if (isOwn && !isShared) return 1;
    const bool spreads = (isOwn || s.SSort == SkillSort::伤害) && s.SWay != "随机";
    return spreads ? Lookup(kRoom, s.SManYan, kAll) : kAll;
}

// With the shape in which it spreads.
std::string TargetCount(const Skill_ZhuDong& s) {
    const int room = Room(s);
    const bool hasShape = std::min(s.SMuBiaoCount_max, room) > 1 && s.SWay != "随机" && s.SManYan != "随机";
    return Str(hasShape ? Str("及", s.SManYan, "的") : "", Span(s, " 到 ", room), "个目标");
}

std::string Whom(const Skill_ZhuDong& s) {
    if (s.SSort != SkillSort::治疗 || s.SDuiXiang != "自身") return Str(s.SWay, TargetCount(s));
    return s.SMuBiaoCount_max > 1 ? Str("自身", TargetCount(s)) : "自身";
}

std::string Effect(const Skill_ZhuDong& s) {
    // The factor counts twice for shields.
    const float factor = s.SSort == SkillSort::护盾 ? s.SJiaCheng_ShuXing : 1;
    std::string bonus;
    if (s.SJiaCheng_ShuXing > 0)
        bonus = Str("[+当前", s.SType_shanghai, "伤", Round(factor * s.SJiaCheng_ShuXing * 100, 2), "%伤害]");

    if (s.SSort == SkillSort::伤害 && s.SValue >= 0)
        return Str("，对", Whom(s), "造成", Blue(Round(s.SValue, 2)), Pale(bonus), "点",
                   Tinted("#003E3E", s.SType_shanghai), "伤");
    if (s.SSort == SkillSort::治疗 && s.SValue > 0)
        return Str("，对", Whom(s), "施加", Blue(Round(s.SValue, 2), Pale(bonus)), "点治疗");
    if (s.SSort == SkillSort::法力) return Str("，为", Whom(s), "恢复", Blue(Round(s.SValue, 2)), "点法力");
    if (s.SSort == SkillSort::护盾)
        return Str("，为", Whom(s), "施加", Blue(Round(factor * s.SValue)), Pale(bonus), "点护盾");
    if (s.SSort == SkillSort::增益 || s.SSort == SkillSort::减益) return Str("，对", Whom(s), "施加", s.SSort, "状态");
    return "";
}

std::string Summons(const Skill_ZhuDong& s) {
    const auto& summon = s.SZhaoHuanObj;
    if (!summon || summon->ZZhaoHuanStr.empty()) return "";
    std::string text;
    for (const Text& entry : MyTool::GetStringListByStr(summon->ZZhaoHuanStr)) {
        const auto fields = MyTool::GetStringListByStr(entry, false, '_');  // model, name, chance
        const int chance = MyTool::TryConvertToInt(fields.at(2));
        text += Str("，", chance <= 99 ? Str(chance, "%的机率") : "", "召唤", fields[1]);
    }
    if (!text.empty()) {
        text += Str("，持续 ", Blue(summon->ZShiChang_chixu, " "), "秒");
        if (summon->ZShiChang_daochang > 0) text += Str("，延迟 ", Blue(summon->ZShiChang_daochang, " "), "秒到场");
    }
    text += Str("，召唤数量 ", Span(s, " - "));
    return text + (summon->ZCount_DieJia > 1 ? Str("，同名叠加数量", Blue(summon->ZCount_DieJia)) : "，同名不可叠加");
}

std::string States(const Skill_ZhuDong& s) {
    std::string text;
    for (const auto& state : s.SState_list) {
        text += "，";
        if (state->StateGaiLv <= 99) text += Str("有", Wine(state->StateGaiLv, "%"), "的机率");
        text += Str("对", Moss(state->SDuiXiang == "自身" ? "自身" : "目标"), "施加 ",
                    Blue(state->StateSeconds_tot, " "), "秒的", SkillManager::GetStateShowName(*state, false), "状态");
        if (state->StateType == StateType::生命流失) text += Grey("[", state->ShangHaiType, "伤加成]");
    }
    return text;
}

}  // namespace

// --- The normal attack ---

std::string SkillManager::GetPuGongDesc(const Hero& hero) {
    const auto turned = std::ranges::find_if(kZhuanHuan, [&](const auto& each) {
        const auto passive = hero.HSkillList_BeiDong.Find(&Skill_BeiDong::SName, NameOf(each.name));
        return passive && passive->SIsJinYong != 1;
    });
    const bool isTurned = turned != std::end(kZhuanHuan);
    return Str("对目标造成", Blue(80 + 10 * std::max(hero.HGuaiWuType, 0), "%"), isTurned ? turned->school : "物",
               "伤的伤害，受目标", isTurned ? Str(turned->school, "抗") : "护甲", "减免影响");
}

// --- Active skills ---

std::string SkillManager::GetSkill_SkillZhuDongShowName(const Skill_ZhuDong& sObj, bool showDesc) {
    std::string text = Purple(sObj.SName, sObj.SLevel);
    if (!showDesc) return text;
    text += Olive("：", GetSkill_SkillZhuDongDescBySObj(sObj));
    for (const auto& passive : sObj.SBeiDongList_ZengQiang)
        text += "\n  " + GetSkill_SkillBeiDongShowName(*passive, true);
    return text;
}

std::string SkillManager::GetSkill_SkillZhuDongDescBySObj(const Skill_ZhuDong& sObj) {
    std::string text = Str("释放", sObj.SName);
    if (sObj.SSort == SkillSort::特殊) {
        text += Str("，", sObj.SDesc);
        if (sObj.SName == "剔骨" && sObj.SJiaCheng_ShuXing > 0)
            text += Str("，加成系数", Round(sObj.SJiaCheng_ShuXing, 2));
    } else {
        text += Effect(sObj);
        if (!sObj.SDesc.empty()) text += Str("，", sObj.SDesc);
        text += Str("，技能优先级为", sObj.SYouXianJi);
        if (!sObj.SXianDingWuQi.empty()) text += Str("，限定武器", sObj.SXianDingWuQi);
        if (!sObj.SXianDingZhiYe.empty()) text += Str("，限定职业", sObj.SXianDingZhiYe);
        text += Summons(sObj) + States(sObj);
    }
    if (sObj.SXiaoHao > 0) text += Str("，消耗", Blue(sObj.SXiaoHao));
    if (sObj.STime_shifa > 0) text += Str("，施法时长 ", Blue(Round(sObj.STime_shifa, 2)), " 秒");
    if (sObj.STime_CD > 0) text += Str("，", Blue(Round(sObj.STime_CD, 2)), "秒冷却");
    if (!sObj.SXianDingZhiYe.empty()) text += Str(" [", Tinted("#BF0060", "限定", sObj.SXianDingZhiYe, "职业"), "]");
    if (sObj.SIsBossZhuanShu == 1) text += Str(" [", Crimson("不可获取"), "]");
    return Moss(text);
}

// --- Passive skills ---

std::string SkillManager::GetSkill_SkillBeiDongShowName(const Skill_BeiDong& sObj, bool showDesc) {
    const bool hasLevel = !IsOfSet(sObj) && sObj.SValue_LevelJiaCheng > 0;
    std::string text =
        Tinted(ColorOf(sObj), GetChuLiSkillTiHuan(sObj.SName, sObj.SFuJiaMsg), hasLevel ? Str(sObj.SLevel) : "");
    if (!showDesc) return text;
    if (sObj.SType != SkillType::技能升阶 && sObj.SType != SkillType::装备词缀) text += Olive("[", sObj.SType, "]");
    return text + Olive("：", GetSkill_SkillBeiDongDescBySObj(sObj));
}

std::string SkillManager::GetSkill_SkillBeiDongDescBySObj(const Skill_BeiDong& sObj) {
    std::string text = WithValue(sObj.SkillDesc, sObj.SValue);
    if (sObj.SXianZhiType == 2 || sObj.SName.ends_with("·套")) text += Olive("[全局唯一]");
    else if (sObj.SXianZhiType == 1) text += Olive("[随从唯一]");
    if (sObj.SIsBossZhuanShu == 1) text += Crimson("[不可获取]");
    if (sObj.SCount_XianDing == 1) text += Crimson("[限制次数]");
    text = GetChuLiSkillTiHuan(text, sObj.SFuJiaMsg);
    if (IsOfSet(sObj)) text += Str(" [套装值：", Blue(sObj.SValue), "]");
    return text;
}

float SkillManager::GetMeiJiTiSheng(const Skill_BeiDong& sObj) {
    const std::string_view desc = sObj.SkillDesc;
    std::string_view before = desc.substr(0, desc.find('&'));
    return Round(TakeTimes(before) * sObj.SValue_LevelJiaCheng, 2);
}

std::string SkillManager::GetChuLiSkillTiHuan(std::string_view str, std::string_view strFuJia) {
    std::string text(str);
    if (strFuJia.empty()) return text;
    text = Replace(text, "[主动技能]", strFuJia);
    const auto holds = [&](std::string_view mark) { return text.find(mark) != std::string::npos; };
    if (holds("[释放技]")) return Replace(text, "[释放技]", strFuJia);
    if (holds("[种族]")) return Replace(text, "[种族]", strFuJia);
    const size_t bar = strFuJia.find('|');
    if (!holds("[种族A]") || !holds("[种族B]") || bar == 0 || bar == strFuJia.npos) return text;
    const std::string_view second = strFuJia.substr(bar + 1);
    text = Replace(text, "[种族A]", Str(Teal(strFuJia.substr(0, bar))));
    return Replace(text, "[种族B]", Str(Teal(second.substr(0, second.find('|')))));
}

// --- Legion skills ---

std::string SkillManager::GetSkill_SkillJunTuanShowName(const Skill_JunTuan& sObj, bool showDesc) {
    std::string text = Pink(sObj.SName, sObj.SValue_LevelJiaCheng > 0 ? Str(sObj.SLevel) : "");
    if (showDesc) text += Olive("：", GetSkill_SkillJunTuanDescBySObj(sObj));
    return text;
}

std::string SkillManager::GetSkill_SkillJunTuanDescBySObj(const Skill_JunTuan& sObj) {
    std::string value = Str(" ", Blue(sObj.SValue), " ");
    if (sObj.SIsBossZhuanShu == 1) value += Str(" [", Crimson("不可获取"), "]");
    return Replace(sObj.SDesc, "&", value);
}
