#include "game/heroes/HeroMengJing.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCunChu.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

using Dreams = List<Ref<Skill_BeiDong>>;

Dreams GetKept(const Hero_save& hObj) {
    return SkillManager::JieXiSkillBeiDongStr(hObj.HSkill_BeiDongMengJing_Replace);
}
void SetKept(Hero_save& hObj, const Dreams& kept) {
    hObj.HSkill_BeiDongMengJing_Replace = SkillManager::GetSkillBeiDongStrByBeiDongList(kept);
    Change<&CunDang::list_HeroSave>();
}

// What an orb can still give this hero.
List<Text> GetPool(const Hero_save& hObj, const Ref<Skill_BeiDong>& coming) {
    List<Text> pool = SkillManager::GetHunLuanTeShuSkillList();
    std::erase_if(pool, [&](const Text& name) {
        return HeroManager::CheckIsPingBi(name) || (coming && coming->SName == name) ||
               hObj.HSkill_BeiDoneStr.find(name) != Text::npos;
    });
    return pool;
}

int RollLevel() {
    static constexpr std::pair<int, int> kLevels[] = {{66, 0}, {81, 6}, {87, 7}, {90, 8}, {100, 9}};
    const int level = LookupUpTo(kLevels, MyTool::RollDianOne(1, 100));
    return level > 0 ? level : MyTool::RollDianOne(3, 5);
}

}  // namespace

// --- What a hero dreams, and keeps ---

Ref<Skill_BeiDong> HeroManager::GetMengJing(const Hero_save& hObj) {
    return SkillManager::CreateSkill_SkillBeiDongByNameStr(hObj.HSkill_BeiDongMengJing);
}

void HeroManager::SetMengJing(Hero_save& hObj, std::string_view skillStr) {
    hObj.HSkill_BeiDongMengJing = skillStr;
    Change<&CunDang::list_HeroSave>();
}

bool HeroManager::CheckMengJingIsBaoLiu(Hero_save& hObj) {
    const auto dream = GetMengJing(hObj);
    const auto kept = GetKept(hObj);
    const auto same = kept.Find(&Skill_BeiDong::SName, dream->SName);
    if (same && same->SLevel < dream->SLevel) {
        same->SLevel = dream->SLevel;
        SetKept(hObj, kept);
    }
    return bool(same);
}

void HeroManager::BaoLiuMengJing(Hero_save& hObj, const Ref<Skill_BeiDong>& place) {
    Dreams kept = GetKept(hObj);
    const auto old = std::ranges::find_if(kept, [&](const auto& each) { return place && each->SName == place->SName; });
    if (old == kept.end()) kept.push_back(GetMengJing(hObj));
    else *old = GetMengJing(hObj);
    SetKept(hObj, kept);
}

// --- Prophecies ---

bool HeroManager::CheckCanYuYan(const Hero_save& hObj) {
    constexpr int kLevel = 60;
    return hObj.HLevel >= kLevel && hObj.HIsLock == 0;
}

Action HeroManager::YuYan(const Ref<Hero_save>& hObj, const Ref<Skill_BeiDong>& coming,
                          std::function<void(const Ref<Skill_BeiDong>&)> drawn) {
    constexpr int kMostCounted = 2;  // the third use and all later ones take the most
    if (!hObj) return {.refusal = [] { return "还没选择随从"; }};
    const int price = hObj->HCount_YuYanBaoZhu + 1;
    const bool isFirstEnough = GoodsManager::GetCaiLiaoCount(kYuYanBaoZhu, Stack::First) >= price;
    return {.goods = {{kYuYanBaoZhu, price}},
            .stack = isFirstEnough ? Stack::First : Stack::Unlocked,
            .missing = "预言宝珠数量不足！",
            .lastRefusal = [=] { return GetPool(*hObj, coming).empty() ? "没有可以预言的技能了" : ""; },
            .act =
                [=] {
                    const Text name = MyTool::RollOneFromList(GetPool(*hObj, coming));
                    hObj->HCount_YuYanBaoZhu = std::min(hObj->HCount_YuYanBaoZhu + 1, kMostCounted);
                    Change<&CunDang::list_HeroSave>();
                    drawn(Skill_BaseManager::CreateSkill_BeiDongByName(name, RollLevel()));
                }};
}

bool HeroManager::CheckIsPingBi(std::string_view skillName) {
    return currCunDang.currUserOtherObj->LockYuYanSkillList.Contains(skillName);
}

std::string HeroManager::PingBi(std::string_view skillName) {
    constexpr int kAlways = 50;
    if (GetPingBiCount() >= GetPingBiCountByShiYanShi() + kAlways) return "已达到可屏蔽的上限！";
    Change<&CunDang::currUserOtherObj>()->LockYuYanSkillList.push_back(skillName);
    return "";
}

void HeroManager::QuXiaoPingBi(std::string_view skillName) {
    std::erase(Change<&CunDang::currUserOtherObj>()->LockYuYanSkillList, skillName);
}

int HeroManager::GetPingBiCount() { return int(currCunDang.currUserOtherObj->LockYuYanSkillList.size()); }

int HeroManager::GetPingBiCountByShiYanShi() { return 2 * JunTuanZhuDiManager::GetJianZhuLevel("军团实验室"); }
