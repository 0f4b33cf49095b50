// Battles that belong to something larger: the bloodline trial, the arenas.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/run/JieSuanSteps.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/skills/SkillLists.h"
#include "game/world/JingJiChangModelManager.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

// Each name once, at its highest level.
template <class Skill>
void Pool(std::vector<Ref<Skill>>& pool, const Ref<Skill>& skill) {
    const auto same = std::ranges::find_if(pool, [&](const auto& each) { return each->SName == skill->SName; });
    if (same == pool.end()) pool.push_back(MyTool::CloneObj(skill));
    else (*same)->SLevel = std::max((*same)->SLevel, skill->SLevel);
}

template <class Skill>
OrderedMap<int> Offer(const std::vector<Ref<Skill>>& pool, int count) {
    OrderedMap<int> offer;
    for (const auto& skill : Draw(pool, count)) offer[skill->SName] = skill->SLevel;
    return offer;
}

bool IsOffered(const Skill_ZhuDong& skill, std::string_view zhiYe) {
    return skill.SXianDingZhiYe.empty() || skill.SXianDingZhiYe == zhiYe;
}
bool IsOffered(const Skill_BeiDong& skill, std::string_view zhiYe) {
    return skill.SIsBossZhuanShu != 1 && skill.SType != SkillType::种族 && skill.SType != SkillType::职业特色 &&
           (skill.SType != SkillType::职业 || skill.SXianDing_other == zhiYe);
}

// Skills of the defeated, of which the trial's hero may learn some.
void OfferSkills(const TanSuo& run, XueMaiJinHuaModel& trial) {
    const Text zhiYe = Hero_BaseManager::CreateHero_BaseByXiuZheng(trial.HeroModelName)->HZhiYe;
    const bool isLuanRu = trial.List_YiBao.Contains(&YiBaoModel::YName, "特殊被动乱入");
    const List<Text> special = isLuanRu ? SkillManager::GetHunLuanTeShuSkillList() : List<Text>();
    std::vector<Ref<Skill_ZhuDong>> zhuDong;
    std::vector<Ref<Skill_BeiDong>> beiDong;
    for (const auto& kill : run.THeroList_JiSha) {
        for (const auto& skill : kill->JHeroObj->HSkillList_ZhuDong)
            if (IsOffered(*skill, zhiYe)) Pool(zhuDong, skill);
        for (const auto& skill : kill->JHeroObj->HSkillList_BeiDong)
            if (IsOffered(*skill, zhiYe)) Pool(beiDong, skill);
        if (!isLuanRu) continue;
        const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(MyTool::RollOneFromList(special),
                                                                        trial.LiLianJinDu / 2 + 1, true);
        if (skill) beiDong.push_back(skill);
    }
    const auto more = [&](std::string_view name) {
        const int* count = trial.LDicList_TiSheng.Find(name);
        return count ? *count : 0;
    };
    trial.DicList_ZhuDong_Ku = Offer(zhuDong, 1 + more("增加战后主动技能"));
    trial.DicList_BeiDong_Ku = Offer(beiDong, 3 + more("增加战后被动技能"));
    for (List<int>* left : {&trial.KongWei_ZhuDong_Ku, &trial.KongWei_BeiDong_Ku}) left->clear();
}

}  // namespace

void TryChuLiXueMaiShiLianJieSuan(const TanSuo& run) {
    if (!currCunDang.currXueMaiJinHua) return;
    XueMaiJinHuaModel& trial = *currCunDang.currXueMaiJinHua;
    OfferSkills(run, trial);
    trial.CurrResult = run.TResult == TanSuo::胜利 ? XueMaiJinHuaModel::胜利 : XueMaiJinHuaModel::落败;
    if (run.TResult != TanSuo::胜利 || run.TGuanQiaObj->GName != "血脉试炼_副本") return;
    trial.List_Hero_lastFire = List<Ref<Hero>>::Empty();
    for (const auto& kill : run.THeroList_JiSha) trial.List_Hero_lastFire.push_back(kill->JHeroObj);
    ++trial.LiLianJinDu;
}

void TryChuLiPKJieSuan(const TanSuo& run) {
    const std::string_view name = run.TGuanQiaObj->GName;  // "arena_contest"
    const size_t mark = name.find('_');
    if (mark == name.npos) return;
    const std::string_view jName = name.substr(0, mark), jType = name.substr(mark + 1);
    const auto arena = JingJiChangModelManager::GetJingJiChangModelByJName(jName, false);
    if (!arena) return;
    if (run.TResult != TanSuo::胜利) return JingJiChangModelManager::SetJingJiChangShiBai(jName, jType);
    for (const auto& contest : arena->JList_ChangCi) {
        if (contest->JType != jType) continue;
        for (const auto& hero : contest->JHeroList_wo)
            for (const auto& fought : run.THeroList_wo)
                if (fought->HId == hero->HId) {  // into the next contest they go as they stood in this one
                    hero->HRowNum = fought->HRowNum;
                    hero->HColNum = fought->HColNum;
                }
    }
    JingJiChangModelManager::AddJingJiChangChangCi(jName, jType);
}
