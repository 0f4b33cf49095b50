#include "game/heroes/HeroProgress.h"

#include <algorithm>
#include <limits>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

void ChangeJingLi(const Ref<Hero_save>& hObj, int addVal) {
    hObj->HJingLi = std::clamp(hObj->HJingLi + addVal, 0, 100);
}

// One of the template's passives that the hero doesn't have. Null: there is none.
Ref<Skill_BeiDong> DrawNewBeiDong(const Hero_save& hObj) {
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base);
    if (!model) return nullptr;
    List<Ref<Skill_BeiDong>> candidates;
    for (std::string_view name : MyTool::GetStringListByStr(model->HSkill_BeiDoneStr)) {
        if (name.starts_with('#')) name.remove_prefix(1);
        if (hObj.HSkill_BeiDoneStr.find(name) != Text::npos) continue;
        if (const auto beiDong = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)) candidates.push_back(beiDong);
    }
    return MyTool::RollOneFromList(candidates);
}

}  // namespace

// --- Energy ---

void HeroManager::AddJingLi(std::string_view hId, int addVal) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    ChangeJingLi(hObj, addVal);
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::AddJingLiForCurrFangAn(int addVal) {
    for (const auto& hObj : GetHeroSaveListCurrFangAn()) ChangeJingLi(hObj, addVal);
    Change<&CunDang::list_HeroSave>();
}

bool HeroManager::CheckNeedBuJiJingLi() {
    return std::ranges::any_of(currCunDang.list_HeroSave, [](const auto& hObj) { return hObj->HJingLi < 30; });
}

// --- Experience ---

int HeroManager::GetMaxJingYan(int currLevel) {
    const int need = 80 * currLevel * currLevel + 200;
    return currLevel >= 55 && currLevel <= 59 ? 2 * need : need;
}

void HeroManager::AddHeroJingYan(std::string_view hId, int addVal) {
    const auto hObj = GetHeroSaveById(hId);
    const int maxLevel = UserManager::GetMaxLevel();
    if (!hObj || hObj->HLevel >= maxLevel) return;
    hObj->HJingYan = int(std::min<int64_t>(int64_t(hObj->HJingYan) + addVal, std::numeric_limits<int>::max()));
    AudioManager::PlayYinXiao(YinXiao::恢复重);

    const int oldLevel = hObj->HLevel;
    while (hObj->HLevel < maxLevel && hObj->HJingYan >= GetMaxJingYan(hObj->HLevel)) {
        hObj->HJingYan -= GetMaxJingYan(hObj->HLevel);
        ++hObj->HLevel;
        AudioManager::PlayYinXiao(YinXiao::升级);
    }
    if (hObj->HLevel > oldLevel && CheckIsZhuJue(hObj->HId)) {
        User& user = *currCunDang.currUserObj;
        user.UHeroLevel = hObj->HLevel;
        user.ULevel_jindu = std::max(user.ULevel_jindu, hObj->HLevel);
        Change<&CunDang::currUserObj>();
    }
    Change<&CunDang::list_HeroSave>();
}

// --- Bloodline and rank ---

int HeroManager::GetMaxXueMaiKeTiSheng(const Hero_save& hObj) {
    if (CheckIsZhuJue(hObj.HId)) return 11;
    for (int bianYi = 8; bianYi >= 4; --bianYi)
        if (hObj.HName.find(Str("_变", bianYi)) != Text::npos) return bianYi + 2;
    return 5;
}

std::string HeroManager::TiShengXueMai(std::string_view hId) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return "当前随从不存在";
    if (hObj->HXueMai >= GetMaxXueMaiKeTiSheng(*hObj)) return "当前随从的血脉已达到上限";
    ++hObj->HXueMai;
    Change<&CunDang::list_HeroSave>();
    return "";
}

std::string HeroManager::DoHeroJinJi(std::string_view hId) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj || hObj->HPinJie >= 6) return "";
    // A beast that has outgrown its hunter goes its own way.
    if (hObj->HSort == ZhongZu::野兽)
        for (const auto& other : currCunDang.list_HeroSave)
            if (other->HChongWuId == hObj->HId) other->HChongWuId = "";

    ++hObj->HPinJie;
    std::string report = Str(GetHeroShowName(*hObj, true), "成功晋级为 ",
                             Tinted(MyTool::GetColorByPinZhi(hObj->HPinJie), hObj->HPinJie), " 阶，");

    struct Share {
        int upTo;
        float Hero_save::*ziZhi;
        const char* name;
    };
    constexpr Share kShares[] = {{30, &Hero_save::HZiZhi_xue, "生命"},
                                 {60, &Hero_save::HZiZhi_fa, "法力"},
                                 {80, &Hero_save::HZiZhi_gong, "攻击"},
                                 {100, &Hero_save::HZiZhi_fang, "防御"}};
    const int roll = MyTool::RollDianOne(1, 100);
    const char* raised = "全部";
    if (CheckIsZhuJue(hObj->HId)) {
        for (const Share& share : kShares) *hObj.*share.ziZhi += 0.01f;
    } else {
        const Share& share = *std::ranges::find_if(kShares, [&](const Share& each) { return roll <= each.upTo; });
        *hObj.*share.ziZhi += 0.01f;
        raised = share.name;
    }
    report += Str(raised, "资质提升 ", Blue(0.01f));

    Text& beiDongStr = hObj->HSkill_BeiDoneStr;
    if (std::ranges::count(beiDongStr, ',') + 1 < hObj->HPinJie)
        if (const auto beiDong = DrawNewBeiDong(*hObj)) {
            beiDongStr +=
                Str(beiDongStr.empty() ? "" : ",", beiDong->SName, "_", beiDong->SLevel, "_", MyTool::CreateGuid());
            report += Str("，获得被动《", SkillManager::GetSkill_SkillBeiDongShowName(*beiDong, false), "》");
        }
    Change<&CunDang::list_HeroSave>();
    return report;
}

// --- Trades ---

void HeroManager::ChangeZhuanYe(std::string_view hId, std::string_view currZhiYe) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    hObj->HZhuanYe = currZhiYe;
    hObj->HZhuanYeLevel = 35;
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::AddZhuanYeLevel(std::string_view hId, int addLevel) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    hObj->HZhuanYeLevel = std::min(hObj->HZhuanYeLevel + addLevel, GetMaxZhuanYeLevel(hObj->HLevel));
    Change<&CunDang::list_HeroSave>();
}

List<Ref<Hero_save>> HeroManager::GetQuanJuFuZhiYeHeroList(std::string_view zhuanyeName, int jinglineed) {
    auto list = List<Ref<Hero_save>>::Empty();
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (hObj->HZhuanYe == zhuanyeName && (jinglineed <= 0 || hObj->HJingLi >= jinglineed)) list.push_back(hObj);
    return list;
}

Ref<Hero_save> HeroManager::GetMaxQuanJuFuZhiYeHero(std::string_view zhuanyeName, std::string& msg, int jinglineed,
                                                    int val_zhuanye_min) {
    msg.clear();
    Ref<Hero_save> best;
    for (const auto& hObj : GetQuanJuFuZhiYeHeroList(zhuanyeName, 0)) {
        if (jinglineed >= 1 && hObj->HJingLi < jinglineed) {
            msg += GetHeroShowName(*hObj, true) + Crimson("因精力值不够无法执行采集");
            continue;
        }
        if (hObj->HZhuanYeLevel < val_zhuanye_min) continue;
        const bool isBetter = !best || (val_zhuanye_min > 0 ? hObj->HZhuanYeLevel < best->HZhuanYeLevel
                                                            : hObj->HZhuanYeLevel > best->HZhuanYeLevel);
        if (isBetter) best = hObj;
    }
    return best;
}
