#include "game/heroes/HeroShuXing.h"

#include <algorithm>
#include <functional>
#include <unordered_map>

#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/YuYanManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

using namespace shuxing;

// A hero's attributes while its passives are counted.
struct Counting {
    const Hero& hObj;
    S& base;
    S& ewai;
    std::vector<std::pair<Field, float>> percents = {};  // of base and extra together
    float suDu = 0;
    float xueRouChongZu = 0;  // the value of the set that reshapes flesh

    float& PercentOf(Field field) {
        for (auto& [known, percent] : percents)
            if (known == field) return percent;
        return percents.emplace_back(field, 0.f).second;
    }
};

// --- What passives do: each takes the passive's value ---
using Effect = std::function<void(Counting&, float v)>;

template <class... Fields>
Effect Add(Fields... fields) {
    return [=](Counting& c, float v) { ((c.ewai.*fields += Round(v)), ...); };
}
template <class... Fields>
Effect Percent(Fields... fields) {
    return [=](Counting& c, float v) { ((c.PercentOf(fields) += v), ...); };
}
Effect AddKangXing() { return Add(kKangXing[0], kKangXing[1], kKangXing[2], kKangXing[3], kKangXing[4]); }
Effect AddSuDu() {
    return [](Counting& c, float v) { c.suDu += float(Round(v)); };
}

const std::unordered_map<std::string_view, Effect>& Effects() {
    static const std::unordered_map<std::string_view, Effect> effects = {
        {"速度增强", AddSuDu()},
        {"变异·速度增强", AddSuDu()},
        {"附魔·全抗", AddKangXing()},

        // Equipment
        {"血量增幅", Percent(&S::HXue)},
        {"龙之活力", Percent(&S::HXue_add)},
        {"盾量增幅", Percent(&S::HDun)},
        {"法力增幅", Percent(&S::HLan)},
        {"物伤增幅", Percent(&S::HGong_wu)},
        {"自然伤增幅", Percent(&S::HGong_ziran)},
        {"火伤增幅", Percent(&S::HGong_huo)},
        {"冰伤增幅", Percent(&S::HGong_bing)},
        {"奥伤增幅", Percent(&S::HGong_ao)},
        {"暗伤增幅", Percent(&S::HGong_an)},
        {"神圣伤增幅", Percent(&S::HGong_shensheng)},
        {"护甲增幅", Percent(&S::HHuJia)},
        {"元素伤害提升", Add(&S::HGong_ziran, &S::HGong_huo, &S::HGong_bing, &S::HGong_ao, &S::HGong_an)},
        {"元素抗性提升", AddKangXing()},
        {"元素加深", Add(&S::HFaChuan)},
        {"法穿百分比增幅", Add(&S::HFaChuan_pre)},
        {"武器·急速", AddSuDu()},
        {"沉重使命",
         [](Counting& c, float v) {
             c.ewai.HXue += Round(v);
             c.suDu -= 20;
         }},
        {"力量增幅·套",
         [](Counting& c, float v) {
             if (v >= 100 && c.hObj.HZhiYe == ZhiYe::战士) c.PercentOf(&S::HGong_wu) += 15;
         }},
        {"血肉重组·套", [](Counting& c, float v) { c.xueRouChongZu = v; }},

        // Professions
        {"闪避", Add(&S::HShanBi)},
        {"武器大师", Add(&S::HJingZhun)},
        {"暗影掌握", [](Counting& c, float v) { c.PercentOf(&S::HGong_an) += float(Round(v)); }},
        {"公正圣印", [](Counting& c, float) { c.ewai.HRenXing += 10; }},

        // Talents
        {"天赋·意志之力", Percent(&S::HXue)},
        {"天赋·生命强化", Percent(&S::HXue)},
        {"天赋·增强体质", Percent(&S::HXue)},
        {"天赋·生存专家", Percent(&S::HXue)},
        {"天赋·高贵血统",
         [](Counting& c, float v) { c.PercentOf(&S::HXue) += std::min(v * float(c.hObj.HXueMai), 12.f); }},
        {"天赋·恶魔之拥", Percent(&S::HXue, &S::HLan)},
        {"天赋·心灵之力", Percent(&S::HLan)},
        {"天赋·奥术活力", Percent(&S::HLan)},
        {"天赋·精神指导", Percent(&S::HLan)},
        {"天赋·战意", Percent(&S::HGong_wu)},
        {"天赋·自然之道", Percent(&S::HGong_ziran)},
        {"天赋·自然武器", Percent(&S::HGong_ziran)},
        {"天赋·精神集中", Add(&S::HLan_add)},
        {"天赋·杀戮本能", Add(&S::HBaoJi)},
        {"天赋·增强暴击", Add(&S::HBaoJi)},
        {"天赋·恶意", Add(&S::HBaoJi, &S::HBaoShang)},
        {"天赋·武器大师", Add(&S::HJingZhun, &S::HBaoJi, &S::HZhuiJi)},
        {"天赋·野兽之眼", Add(&S::HMingZhong)},
        {"天赋·精确", Add(&S::HMingZhong)},
        {"天赋·闪电反射", Add(&S::HShanBi)},
        {"天赋·复仇", Add(&S::HFanJi)},
        {"天赋·报复", [](Counting& c, float) { c.ewai.HFanJi += 15; }},
        {"天赋·神圣壁垒", Add(&S::HGeDang_fa)},
        {"天赋·盾牌精通", Add(&S::HGeDang, &S::HGeDang_fa)},
        {"天赋·强化格挡", Add(&S::HGeDang, &S::HGeDang_fa)},
        {"天赋·精准防御", Add(&S::HGeDangJiaCheng_fa)},
        {"天赋·奥术精妙", Add(&S::HFaChuan)},
        {"天赋·双武器", [](Counting& c, float v) { c.ewai.HSuDu += float(Round(v)); }},
        {"天赋·强化力量",
         [](Counting& c, float v) { c.ewai.HGong_wu += std::max(Round(v * float(c.base.HGong_wu) / 100), 30); }},
        {"天赋·神圣智慧",
         [](Counting& c, float v) { c.ewai.HGong_shensheng += Round(v * float(c.base.HGong_shensheng) / 100); }},
        {"天赋·坚韧之躯", [](Counting& c, float v) { c.base.HRenXing += Round(v); }},
    };
    return effects;
}

// Most passives add to the one attribute that they are named for: "物伤增强", "变异·物伤增强", "附魔·物伤增强",
// "宝石·物伤", "组合·物伤". Null: it does something else.
const ShuXing* NamedFor(std::string_view beidong) {
    const auto without = [&](std::string_view begin) {
        const bool has = beidong.starts_with(begin);
        if (has) beidong.remove_prefix(begin.size());
        return has;
    };
    constexpr std::string_view kMore = "增强";
    if (without("宝石·") || without("组合·")) return Find(beidong);
    if (!beidong.ends_with(kMore)) return nullptr;
    beidong.remove_suffix(kMore.size());
    without("变异·") || without("附魔·");
    return Find(beidong);
}

void AddZhuangBei(const Hero& hObj, S& ewai) {
    const auto jianRen = hObj.HSkillList_BeiDong.Find(&Skill_BeiDong::SName, "天赋·坚韧");
    const float factor = (jianRen ? jianRen->SValue : 0) / 100 + 1;
    const auto isArmour = [](Field field) {
        return field == &S::HHuJia || std::ranges::find(kKangXing, field) != std::end(kKangXing);
    };
    for (const auto& gObj : hObj.HZhuangBeiList) {
        if (!gObj->GZhuangBeiMsg || gObj->GZhuangBeiMsg->GNaiJiu < 1 || !gObj->GZhuangBeiMsg->GFuJiaShuXing) continue;
        const S& added = *gObj->GZhuangBeiMsg->GFuJiaShuXing;
        ForEachSummed([&](Field field) {
            if (added.*field > 0) ewai.*field += isArmour(field) ? Round(factor * float(added.*field)) : added.*field;
        });
        if (added.HSuDu > 0) ewai.HSuDu += added.HSuDu;
    }
}

}  // namespace

int HeroManager::JiSuanShuXingJiaCheng(int val_base, float currZiZhi, int currLevel, int currPinJie, JiaCheng jType) {
    const auto base = float(val_base), level = float(currLevel), pinJie = float(currPinJie);
    const float common = (level * 0.04f + 1 + pinJie * 0.3f) * base * currZiZhi;
    switch (jType) {
        case JiaCheng::血量:
            return Round((pinJie * 0.8 + double(level * 0.4f + 1)) * double(base) * double(currZiZhi)) + 100;
        case JiaCheng::血恢复:
        case JiaCheng::蓝恢复:
            return val_base;
        case JiaCheng::蓝量:
            return Round(common) > 0 ? Round(common) + 20 : Round(common);
        case JiaCheng::伤害:
            return Round(common);
        case JiaCheng::护甲:
            return Round((level * 0.02f + 1 + pinJie * 0.2f) * base * currZiZhi);
        case JiaCheng::抗性:
            return Round((pinJie * 0.2f + 1) * base * currZiZhi);
    }
    return 0;
}

void HeroManager::YingYongShuXingJiaCheng(Hero& hObj, const ZiZhi& list_zizhi_ewai) {
    S& base = *hObj.HShuXingObj;
    S& ewai = *hObj.HShuXingObj_EWai;
    const auto& [xue, fa, gong, fang] = list_zizhi_ewai;
    const auto scale = [&](Field field, float ziZhi, JiaCheng jType) {
        base.*field = JiSuanShuXingJiaCheng(base.*field, ziZhi, hObj.HLevel, hObj.HPinJie, jType);
    };
    scale(&S::HXue, hObj.HZiZhi_xue + xue, JiaCheng::血量);
    scale(&S::HLan, hObj.HZiZhi_fa + fa, JiaCheng::蓝量);
    for (const Field field : kGong) scale(field, hObj.HZiZhi_gong + gong, JiaCheng::伤害);
    scale(&S::HHuJia, hObj.HZiZhi_fang + fang, JiaCheng::护甲);
    for (const Field field : kKangXing) scale(field, hObj.HZiZhi_fang + fang, JiaCheng::抗性);

    AddZhuangBei(hObj, ewai);
    Counting counting{hObj, base, ewai};
    for (const auto& beidong : hObj.HSkillList_BeiDong) {
        if (beidong->SIsJinYong == 1) continue;
        const auto effect = Effects().find(beidong->SName);
        if (effect != Effects().end()) effect->second(counting, beidong->SValue);
        else if (const ShuXing* named = NamedFor(beidong->SName)) named->Add(ewai, Round(beidong->SValue));
    }
    for (const auto& [field, percent] : counting.percents)
        if (percent > 0) ewai.*field += Round(percent * float(ewai.*field + base.*field) / 100);
    ewai.HSuDu += counting.suDu;
    if (const int total = base.HXue + ewai.HXue; counting.xueRouChongZu > 0 && total < 8000)
        ewai.HXue += Round(float(total) * 0.2f);
}

int HeroManager::JiSuanLingDaoLi(const Hero_base& hObj_base, int hPinZhi) {
    const int cost = hObj_base.HLingDaoLi + Round(float(hObj_base.HLingDaoLi * (hPinZhi - 1)) * 0.2f);
    const bool speaksIt = YuYanManager::GetYuYanValue(hObj_base.HSort) >= YuYanManager::kFluent;
    return speaksIt && cost > 0 ? cost - 1 : cost;
}

int HeroManager::JiSuanLingDaoLi(const Hero_save& hObj_save) {
    if (CheckIsZhuJue(hObj_save.HId) || hObj_save.HIsGuYongBing == 1) return 0;
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj_save.HName_base);
    return JiSuanLingDaoLi(*base, hObj_save.HPinJie) + hObj_save.HLingDaoLi_EWai;
}
