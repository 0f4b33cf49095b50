#include "game/heroes/HeroGuaiWu.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/ZiZhi.h"
#include "game/skills/SkillStrings.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

using namespace shuxing;

// How hard an encounter is, as it counts for one enemy.
struct Hardness {
    int nanDu;
    int qiangDu;
};

// Dummies that players test their heroes on.
bool IsDummy(const HeroFenBuModel& fenbuObj) { return fenbuObj.HName == "训练假人" || fenbuObj.HName == "防御测试"; }

// Beside its own. The content may take from these, but leaves everybody some.
HeroManager::ZiZhi ExtraZiZhi(const HeroFenBuModel& fenbuObj, Hardness hard, const HeroManager::ZiZhi& own) {
    constexpr float kLeast = 0.1f;
    constexpr HeroManager::ZiZhi kByGuaiWuType[] = {
        {}, {}, {2, 0.1f, 0.1f, 0.06f}, {2, 0.1f, 0.1f, 0.06f}, {6, 1, 0.5f, 0.15f}, {4, 1, 0.3f, 0.1f}};
    const auto d = float(hard.nanDu), q = float(hard.qiangDu), j = fenbuObj.HJiaCheng;
    HeroManager::ZiZhi ziZhi = {q * 1.5f + d * 0.25f + j * 0.3f, d * 0.25f + q + j * 0.3f,
                                q * 0.15f + d * 0.15f + j * 0.2f, q * 0.05f + d * 0.05f + j * 0.05f};
    if (const int type = fenbuObj.HGuaiWuType; type >= 0 && type < int(std::size(kByGuaiWuType)))
        for (size_t i = 0; i < ziZhi.size(); ++i) ziZhi[i] += kByGuaiWuType[type][i];
    for (size_t i = 0; i < ziZhi.size(); ++i) ziZhi[i] = std::max(ziZhi[i], kLeast - own[i]);
    return ziZhi;
}

// On the raw attributes: level, grade and aptitudes raise these too.
void RaiseBase(S& base, Hardness hard) {
    const auto [d, q] = hard;
    base.HXue += 5 * d + (q < 4 ? 10 : 20) * q;
    for (const Field field : kGong)
        if (base.*field > 0) base.*field += 3 * d + 5 * q;
    base.HHuJia += 2 * d + (q < 4 ? 4 : 8) * q;
    for (const Field field : kKangXing) base.*field += Round((q < 6 ? 0.5f : 3.5f) * float(q) + float(d));
    base.HFaChuan += d + 5 * q;
}

std::string FixedBeiDong(const Hero_base& base, const HeroFenBuModel& fenbuObj, Hardness hard) {
    const int type = fenbuObj.HGuaiWuType;
    const std::pair<const char*, bool> all[] = {{"狂暴", type >= GuaiWu::强敌},
                                                {"垂死挣扎", type == GuaiWu::强敌 || type == GuaiWu::稀有},
                                                {"军团之威", hard.qiangDu >= 1},
                                                {"首领之威", hard.qiangDu >= 1 && type == GuaiWu::首领}};
    List<Text> entries;
    for (const auto& [name, has] : all)
        if (has && base.HSkill_BeiDoneStr.find(name) == Text::npos)
            entries.push_back(Str(name, "_", HeroManager::GetCurrSkillLevelBySuiJi(fenbuObj.HLevel, base.HXueMai)));
    return MyTool::JoinStr(entries);
}

// Stronger kinds control others better, resist it, and win back more mana.
void AddControl(const Hero& hObj, Hardness hard) {
    int lan = 3 * hard.nanDu + 8 * hard.qiangDu;
    int zengQiang = hard.nanDu + 2 * hard.qiangDu;
    int kangXing = 4 * hard.nanDu + 8 * hard.qiangDu;
    switch (hObj.HGuaiWuType) {
        case GuaiWu::首领:
            lan += 10, zengQiang += 10, kangXing += 20;
            break;
        case GuaiWu::稀有:
            lan += 5, zengQiang = 5, kangXing = 10;
            break;
        case GuaiWu::强敌:
            lan += 5, zengQiang += 5, kangXing += 10;
            break;
    }
    if (zengQiang < 1) return;
    for (const Field field : kZengQiang) (*hObj.HShuXingObj_EWai).*field += zengQiang;
    for (const Field field : kKongKang) (*hObj.HShuXingObj_EWai).*field += kangXing;
    if (hObj.HShuXingObj->HLan >= 1) hObj.HShuXingObj->HLan_add += lan;
}

}  // namespace

Ref<Hero> HeroManager::CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                                     bool isMaxZiZhi) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(fenbuObj.HName_Base);
    if (!base) return {};
    const Hardness hard{fenbuObj.HLevel < 10 ? currNanDu - 1 : currNanDu, currQiangDu};
    const auto replace = [](Text& pool, const Text& own) {
        if (!own.empty()) pool = own;
    };
    replace(base->HSkill_ZhuDongStr, fenbuObj.HSkillNameStr_ZhuDong);
    replace(base->HSkill_BeiDoneStr, fenbuObj.HSkillNameStr_BeiDong);
    replace(base->HSkill_JunTuanStr, fenbuObj.HSkillNameStr_JunTuan);
    const ZiZhi ziZhi =
        IsDummy(fenbuObj) ? ZiZhi{1.2f, 1.2f, 1.2f, 1.2f} : CreateHeroZiZhiListByNanDu(*base, currNanDu, isMaxZiZhi);
    RaiseBase(*base->HShuXingObj, hard);
    base->HXueMai += currQiangDu;
    std::string fixed;
    if (!IsDummy(fenbuObj)) {
        base->HXueMai += GetBianYiLevelByName(fenbuObj.HName);
        fixed = FixedBeiDong(*base, fenbuObj, hard);
    }

    const int skillLevel_ewai = currQiangDu >= 1 ? hard.nanDu : 0;
    const std::string_view name = fenbuObj.HName;
    const auto hObj = CreateHeroObjByHeroBase({
        .hObj_base = base,
        .hName = name.substr(name.starts_with('!')),
        .hPinJie = fenbuObj.HPinZhi,
        .hLevel = fenbuObj.HLevel,
        .zizhi = ziZhi,
        .zizhi_ewai = ExtraZiZhi(fenbuObj, hard, ziZhi),
        .skillStr_beidong = fixed,
        .isSuiJiSkill = true,
        .skillLevel_ewai = skillLevel_ewai,
        .guaiwuType = fenbuObj.HGuaiWuType,
    });
    replace(hObj->HImg_face, fenbuObj.HImg_no);
    const auto create = [&](const Text& entry) {
        return SkillManager::CreateSkill_SkillZhuDongByNameStr(entry, "", skillLevel_ewai);
    };
    hObj->HSkillZhuDong_one = create(fenbuObj.HSkillZhuDong_one);
    hObj->HSkillZhuDong_two = create(fenbuObj.HSkillZhuDong_two);
    hObj->HSkillZhuDong_three = create(fenbuObj.HSkillZhuDong_three);
    AddControl(*hObj, hard);
    Weaken(*hObj, fenbuObj.HXue_share, fenbuObj.HGong_share);
    return hObj;
}

void HeroManager::Weaken(Hero& hObj, float xue, float gong) {
    hObj.HXue_share *= xue, hObj.HGong_share *= gong;
    for (S* block : {&*hObj.HShuXingObj, &*hObj.HShuXingObj_EWai}) {
        block->HXue = Round(float(block->HXue) * xue);
        for (const Field field : kGong) block->*field = Round(float(block->*field) * gong);
    }
    hObj.HShuXingObj->HXue = std::max(hObj.HShuXingObj->HXue, 1);  // or it would stand there for ever, unhurt and idle
    for (const auto& skill : hObj.HSkillList_ZhuDong) Weaken(*skill, gong);
    for (const auto& skill : {hObj.HSkillZhuDong_one, hObj.HSkillZhuDong_two, hObj.HSkillZhuDong_three})
        if (skill) Weaken(*skill, gong);
}

void HeroManager::Weaken(Skill_ZhuDong& skill, float gong) {
    constexpr std::string_view kByAttack[] = {SkillSort::伤害, SkillSort::治疗, SkillSort::护盾};
    if (std::ranges::count(kByAttack, std::string_view(skill.SSort)) > 0) skill.SValue *= gong;
}
