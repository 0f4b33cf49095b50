// What the hero sheet says.
#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsFuMo.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillZuHe.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/ZhiYe.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

using Block = HShuXing;

// His own, and what is added to it.
std::string Sum(int base, int ewai) {
    const std::string more = Tinted("#006030", ewai);
    if (base <= 0 && ewai > 0) return more;
    const std::string own = Navy(std::max(base, 0));
    return ewai > 0 ? own + " + " + more : own;
}

}  // namespace

std::string Panel_HeroMsg::GetJieDuanMsg(const Hero& hObj) {
    const std::pair<int, const Ref<Skill_ZhuDong>&> phases[] = {
        {70, hObj.HSkillZhuDong_one}, {50, hObj.HSkillZhuDong_two}, {30, hObj.HSkillZhuDong_three}};
    std::string text;
    for (const auto& [percent, skill] : phases)
        if (skill)
            text += Str("\n", Tinted("#FF0000", "血量低于", percent, "%时释放"), "{",
                        SkillManager::GetSkill_SkillZhuDongShowName(*skill, true), "}");
    return text;
}

std::string Panel_HeroMsg::GetShowMsg() const {
    const Block &base = *hObj->HShuXingObj, &ewai = *hObj->HShuXingObj_EWai;
    const auto pair = [&](int Block::*most, int Block::*add, bool comesBack = true) {
        return Sum(base.*most, ewai.*most) + "   恢复：" + (comesBack ? Sum(base.*add, ewai.*add) : Navy(0));
    };
    return Str("等级：", Navy(hObj->HLevel), "\n生命：", pair(&Block::HXue, &Block::HXue_add), "\n护盾：",
               pair(&Block::HDun, &Block::HDun_add), "\n法力：",
               pair(&Block::HLan, &Block::HLan_add, zhiye::PaysWithMana(hObj->HZhiYe)));
}

std::string Panel_HeroMsg::GetZiZhiMsg() const {
    const auto line = [](const char* name, float ziZhi) { return Str(name, "：", Brown(Round(ziZhi, 2))); };
    return line("生命", hObj->HZiZhi_xue) + "\n" + line("法力", hObj->HZiZhi_fa) + "\n" +
           line("攻击", hObj->HZiZhi_gong) + "\n" + line("防御", hObj->HZiZhi_fang);
}

std::string Panel_HeroMsg::GetJieShaoMsg() const {
    std::string text =
        Str("类别：", Indigo(hObj->HSort), "   模型：", Teal(hObj->HName_model), "   骑术：", Moss(hObj->HQiShuStr),
            "\n血脉：", Wine(hObj->HXueMai), GetLink("提升血脉"), "   品阶：",
            Tinted(MyTool::GetColorByPinZhi(hObj->HPinJie), hObj->HPinJie), GetLink("提升品阶"), "   领导力：",
            Tinted("#AE0000", hObj->HLingDaoLi), "   精力：", Blue(hObj->HJingLi), "\n职业：", Violet(hObj->HZhiYe));
    if (hObj->HZhuanYe.empty()) return text + Str("   专业：", Grey("无"));
    return text + Str("   专业：", Violet(hObj->HZhuanYe), " ",
                      Olive("[", hObj->HZhuanYeLevel, " / ", HeroManager::GetMaxZhuanYeLevel(hObj->HLevel), "]"),
                      GetLink("提升专业"));
}

std::string Panel_HeroMsg::GetSkillMsg() const {
    std::string text;
    const auto add = [&](const char* before, const char* title, const auto& list, auto getName) {
        if (list.empty()) return;
        text += Str(before, Moss("------------------", title, "------------------"));
        for (const auto& skill : list) text += "\n" + getName(*skill, true);
    };
    add("", "主动技能", hObj->HSkillList_ZhuDong, SkillManager::GetSkill_SkillZhuDongShowName);
    add("\n", "被动技能", hObj->HSkillList_BeiDong, SkillManager::GetSkill_SkillBeiDongShowName);
    add("\n", "军团技能", hObj->HSkillList_JunTuan, SkillManager::GetSkill_SkillJunTuanShowName);
    return text;
}

std::string Panel_HeroMsg::GetNaiJiuMsg() const {
    int least = GoodsManager::kNaiJiu;
    for (const auto& gObj : hObj->HZhuangBeiList)
        if (gObj->GZhuangBeiMsg) least = std::min(least, gObj->GZhuangBeiMsg->GNaiJiu);
    if (least >= 50) return "";
    return Str("\n", Tinted(least < 20 ? "red" : "#A23400", "注意，身上个别装备的耐久度只剩", Blue(least)));
}

std::string Panel_HeroMsg::GetOtherMsg() const {
    std::string text = GetJieDuanMsg(*hObj);
    if (hObj->HIsGuYongBing == 1)
        if (const auto hired = HeroManager::GetGuYongBingByGId(hObj->HId))
            text += Str("\n", Tinted("#FF2D2D", "雇佣兵不占领导力，但只能出战一个，",
                                     Blue(Round(hired->GDays_GenSui, 1)), "天后离队"));
    if (const auto pet = hObj->HChongWuId.empty() ? Ref<Hero_save>() : HeroManager::GetHeroSaveById(hObj->HChongWuId))
        text += Str("\n已绑定宠物《", HeroManager::GetHeroShowName(*pet, true), "》");
    if (const auto zuHe = SkillManager::GetSkillZuHeObjByHId(hObj->HId))
        text += Str("\n已配置组合技能：", Indigo(zuHe->ZName));
    if (const auto saved = HeroManager::GetHeroSaveById(hObj->HId); saved && !saved->HShengJieQiaoJian.empty())
        text += Str("\n升阶条件：", Amber("初始队伍拥有（", Plum(saved->HShengJieQiaoJian), "）"), GetLink("遗忘"));
    return text;
}
