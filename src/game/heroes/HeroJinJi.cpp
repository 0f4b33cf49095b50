/*
 * Turns goods into growth of an owned hero: rank, bloodline, trade or experience, and the clearing
 * of one condition. The functions that return an Action change nothing when called; they set the
 * price and pack the checks and the deed into closures. Each deed finds the hero again by identity
 * when it runs, and relies on the refusal to have ruled out a missing one. Where there is
 * something to tell, the deed writes it into a Gained that the Action shares.
 */
#include "game/heroes/HeroJinJi.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

constexpr const char *kMedal = "勇气勋章", *kPotion = "龙血药剂", *kBroth = "百味汤";
constexpr const char* kNobody = "当前随从不存在";

std::string Lacking(const char* goods, int pinZhi, const char* source, int needed) {
    return Str("包裹中", Tinted(MyTool::GetColorByPinZhi(pinZhi), goods), Grey("(", source, ")"), "不够，需要",
               Blue(needed), "个");
}

// --- A rank more ---

// One of the template's passives that the hero doesn't have. Null: there is none.
Ref<Skill_BeiDong> DrawNewBeiDong(const Hero_save& hObj) {
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base);
    if (!model) return nullptr;
    List<Ref<Skill_BeiDong>> candidates;
    for (std::string_view name : MyTool::GetStringListByStr(model->HSkill_BeiDoneStr)) {
        // The mark is not part of the name, and with it neither the search below nor the catalogue
        // would be asked for the right skill.
        if (name.starts_with('#')) name.remove_prefix(1);
        name = SkillToday(name);  // a fused model keeps those of its day
        // The saved text holds whole entries of name, level and identity, so the name is looked
        // for inside it.
        if (hObj.HSkill_BeiDoneStr.find(name) != Text::npos) continue;
        // A name for which the catalogue makes nothing is left out here, so it can't be drawn.
        if (const auto beiDong = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)) candidates.push_back(beiDong);
    }
    return MyTool::RollOneFromList(candidates);
}

std::string CheckJinJi(std::string_view hId) {
    constexpr int kHighest = 6;
    const auto hObj = HeroManager::GetHeroSaveById(hId);
    if (!hObj) return kNobody;
    if (hObj->HPinJie >= kHighest) return "当前随从的品阶已达到上限";
    // Equality already refuses, since the promotion adds one: with the main character at rank 2, a
    // companion of rank 2 has to wait. The main character is bound only by the highest rank.
    if (!HeroManager::CheckIsZhuJue(hId) && hObj->HPinJie >= HeroManager::GetHeroSaveZhuJue()->HPinJie)
        return "当前随从的品阶不能超过主角的品阶！";
    return "";
}

std::string CheckYuYan(const Hero_save& hObj) {
    // The next rank sets the need, in the language of the hero's own race: going from rank 2 to 3
    // asks for 3 * 200 = 600 points.
    const int yuYan = HeroManager::GetShangZhenYuYanNeed(hObj.HPinJie + 1);
    return YuYanManager::GetYuYanValue(hObj.HSort) >= yuYan ? ""
                                                            : Str("需要", hObj.HSort, "语言达到", Blue(yuYan), "点！");
}

// Tells what it has brought.
std::string JinJi(const Ref<Hero_save>& hObj) {
    // A promoted beast leaves its hunter.
    if (hObj->HSort == ZhongZu::野兽)
        for (const auto& other : currCunDang.list_HeroSave)
            if (other->HChongWuId == hObj->HId) other->HChongWuId = "";

    // Raised before the rest, because the report and the count of passives below go by the new
    // rank.
    ++hObj->HPinJie;
    std::string report = Str(HeroManager::GetHeroShowName(*hObj, true), "成功晋级为 ",
                             Tinted(MyTool::GetColorByPinZhi(hObj->HPinJie), hObj->HPinJie), " 阶，");

    struct Share {
        int upTo;
        float Hero_save::*ziZhi;
        const char* name;
    };
    // The bounds add up, so the shares are 30, 30, 20 and 20 in a hundred. A roll of 45 passes
    // over 30 and stops at 60, which is mana. The last bound must stay at the highest roll, as the
    // search result is used without a test for the end.
    constexpr Share kShares[] = {{30, &Hero_save::HZiZhi_xue, "生命"},
                                 {60, &Hero_save::HZiZhi_fa, "法力"},
                                 {80, &Hero_save::HZiZhi_gong, "攻击"},
                                 {100, &Hero_save::HZiZhi_fang, "防御"}};
    const int roll = MyTool::RollDianOne(1, 100);
    const char* raised = "全部";
    // The main character gains in all four aptitudes and the roll doesn't matter; anybody else
    // gains in the one that was rolled.
    if (HeroManager::CheckIsZhuJue(hObj->HId)) {
        for (const Share& share : kShares) *hObj.*share.ziZhi += 0.01f;
    } else {
        const Share& share = *std::ranges::find_if(kShares, [&](const Share& each) { return roll <= each.upTo; });
        *hObj.*share.ziZhi += 0.01f;
        raised = share.name;
    }
    report += Str(raised, "资质提升 ", Blue(0.01f));

    Text& beiDongStr = hObj->HSkill_BeiDoneStr;
    // A passive comes only while the hero has fewer than the new rank: reaching rank 3 with two
    // brings a third, with three already it brings none.
    if (int(SkillEntry::ParseAll(beiDongStr).size()) < hObj->HPinJie)
        if (const auto beiDong = DrawNewBeiDong(*hObj)) {
            // Entries are parted by commas and read name_level_identity. The comma is left out for
            // the first one, so that the text doesn't begin with an empty entry.
            beiDongStr +=
                Str(beiDongStr.empty() ? "" : ",", beiDong->SName, "_", beiDong->SLevel, "_", MyTool::CreateGuid());
            report += Str("，获得被动《", SkillManager::GetSkill_SkillBeiDongShowName(*beiDong, false), "》");
        }
    Change<&CunDang::list_HeroSave>();
    return report;
}

}  // namespace

bool HeroManager::CanTiShengXueMai(const Hero_save& hObj) { return hObj.HIsGuYongBing != 1 && hObj.HXueMai < 5; }

Action HeroManager::DoHeroJinJi(std::string_view hId) {
    const auto hObj = GetHeroSaveById(hId);
    // The price is the present rank, so going from 2 to 3 costs two medals. It is fixed now, while
    // the checks run later; for an unknown hero it is 0 and CheckJinJi gives the reason.
    const int medals = hObj ? hObj->HPinJie : 0;
    const auto gained = New<Gained>();
    // CheckYuYan gets the hero found above without a test for null, so it may run only after
    // CheckJinJi has passed.
    return {.goods = {{kMedal, medals}},
            .missing = Lacking(kMedal, 2, "在主城军备大厅兑换", medals),
            .refusal = [id = Text(hId)] { return CheckJinJi(id); },
            .lastRefusal = [=] { return CheckYuYan(*hObj); },
            .act = [=, id = Text(hId)] { gained->text = JinJi(GetHeroSaveById(id)); },
            .gained = gained};
}

// --- Bloodline ---

int HeroManager::GetMaxXueMaiKeTiSheng(const Hero_save& hObj) {
    if (CheckIsZhuJue(hObj.HId)) return 11;
    // A mutation of level 8 may reach 10, one of level 4 may reach 6. Level 3 would give the
    // ordinary 5, so the loop needn't go lower.
    for (int bianYi = 8; bianYi >= 4; --bianYi)
        if (hObj.HName.find(Str("_变", bianYi)) != Text::npos) return bianYi + 2;
    return 5;
}

Action HeroManager::TiShengXueMai(std::string_view hId) {
    const auto refusal = [id = Text(hId)] {
        const auto hObj = GetHeroSaveById(id);
        if (!hObj) return kNobody;
        return hObj->HXueMai < GetMaxXueMaiKeTiSheng(*hObj) ? "" : "当前随从的血脉已达到上限";
    };
    return {.goods = {{kPotion, 1}},
            .missing = Lacking(kPotion, 4, "女东家的巢副本掉落配方", 1),
            .refusal = refusal,
            .act = [id = Text(hId)] {
                ++GetHeroSaveById(id)->HXueMai;
                Change<&CunDang::list_HeroSave>();
            }};
}

// --- What it knows ---

namespace {

int ValueOfBroth() {
    const auto broth = GoodsManager::CreateGoodsObjByGNameBase(kBroth, 1);
    // At least 1, because GetMostBaiWeiTang divides by it.
    return std::max(GoodsManager::GetXiaoGuoValueByGObj_base(*broth->GObj_base), 1);
}

}  // namespace

int HeroManager::GetMostBaiWeiTang(const Hero_save& hObj) {
    const int room = GetMaxZhuanYeLevel(hObj.HLevel) - hObj.HZhuanYeLevel, value = ValueOfBroth();
    // Rounded up, so the last broth may be partly wasted: with room for 7 points and 3 a broth, (7
    // + 2) / 3 = 3 broths. A hero above the limit has negative room and gets 0.
    return std::max((room + value - 1) / value, 0);
}

Action HeroManager::TiShengZhuanYe(std::string_view hId, int count) {
    const auto gained = New<Gained>();
    return {
        .goods = {{kBroth, count}},
        .missing = Str("需要", Green(kBroth), "：", Navy("来自烹饪制作")),
        .refusal = [id = Text(hId)] { return GetHeroSaveById(id) ? "" : kNobody; },
        .lastRefusal =
            [id = Text(hId)] { return GetMostBaiWeiTang(*GetHeroSaveById(id)) > 0 ? "" : "当前专业值已不能提升！"; },
        .act =
            [=, id = Text(hId)] {
                const auto hObj = GetHeroSaveById(id);
                const int before = hObj->HZhuanYeLevel;
                AddZhuanYeLevel(id, count * ValueOfBroth());
                // Tells the difference between after and before, not what the broths were worth,
                // since the last one may hold more than there is room for.
                gained->text = Str(GetHeroShowName(*hObj, true), " 的 ", Plum(hObj->HZhuanYe), " 专业提升了 ",
                                   Blue(hObj->HZhuanYeLevel - before), " 点");
            },
        .gained = gained};
}

Action HeroManager::ShiYongJingYan(std::string_view hId, const Ref<Goods>& scroll, int count) {
    // Worked out now, so that the deed needs only the number and not the scroll, which is paid by
    // its own identity and not by name.
    const int jingYan = count * GoodsManager::GetXiaoGuoValueByGObj_base(*scroll->GObj_base);
    const auto gained = New<Gained>();
    return {.pieces = {{scroll->GId, count}},
            .refusal = [=, id = Text(hId)]() -> std::string { return GetHeroSaveById(id) ? "" : kNobody; },
            .act =
                [=, id = Text(hId)] {
                    // Written before the experience is added, so the name shows the level from
                    // which the hero started.
                    gained->text = Str(GetHeroShowName(*GetHeroSaveById(id), true), "获得经验 × ", jingYan);
                    AddHeroJingYan(id, jingYan);
                },
            .gained = gained};
}

Action HeroManager::YiWangQiaoJian(std::string_view hId) {
    return {.goods = {{"天灾67号实验药剂", 1}, {"天灾103号实验药剂", 1}},
            .stack = Stack::First,
            .missing = "要求包裹中同时拥有《天灾67号实验药剂》和《天灾103号实验药剂》",
            .refusal = [id = Text(hId)] { return GetHeroSaveById(id) ? "" : kNobody; },
            .act =
                [id = Text(hId)] {
                    // Once this is empty, GetBangDing no longer counts it as a tie.
                    GetHeroSaveById(id)->HShengJieQiaoJian = "";
                    Change<&CunDang::list_HeroSave>();
                }};
}
