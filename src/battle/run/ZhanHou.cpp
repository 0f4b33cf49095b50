// What the company does after a battle: prisoners, the soul orb, worn equipment, the fallen.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/JieSuanSteps.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuMo.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

// --- Prisoners ---

// A rank or a bloodline only narrows a rule.
bool IsSet(const FuLuSetModel& rule) {
    return !rule.FKey.empty() || rule.FZiZhi_xue > 0 || rule.FZiZhi_lan > 0 || rule.FZiZhi_gong > 0 ||
           rule.FZiZhi_fang > 0 || !rule.FList_zhudong.empty() || !rule.FList_beidong.empty() ||
           !rule.FList_juntuan.empty();
}

template <class Skills>
bool HasAll(const Skills& skills, const List<Text>& names) {
    return std::ranges::all_of(names, [&](const Text& name) {
        return std::ranges::any_of(skills, [&](const auto& skill) { return skill->SName == name; });
    });
}

bool IsWanted(const Hero& enemy, const FuLuSetModel& rule) {
    return UserManager::CanShouRong(enemy.HGuaiWuType, enemy.HPinJie, enemy.HLevel) &&
           enemy.HName.find(rule.FKey) != Text::npos && enemy.HZiZhi_xue >= rule.FZiZhi_xue &&
           enemy.HZiZhi_fa >= rule.FZiZhi_lan && enemy.HZiZhi_gong >= rule.FZiZhi_gong &&
           enemy.HZiZhi_fang >= rule.FZiZhi_fang && enemy.HPinJie >= rule.FPinJie && enemy.HXueMai >= rule.FXueMai &&
           HasAll(enemy.HSkillList_ZhuDong, rule.FList_zhudong) &&
           HasAll(enemy.HSkillList_BeiDong, rule.FList_beidong) && HasAll(enemy.HSkillList_JunTuan, rule.FList_juntuan);
}

// Who meets the player's rule goes to the prison, the last to fall first, while there is room.
std::string TryShouLongFuLu(TanSuo& run) {
    const FuLuSetModel& rule = *currCunDang.currFuLuSetModel;
    std::string lines;
    int room = UserManager::GetMaxFuLuCount() - int(rule.list_fulu.size());
    if (!IsSet(rule)) return lines;
    for (size_t i = run.THeroList_JiSha.size(); room > 0 && i-- > 0;) {
        const Ref<Hero> enemy = run.THeroList_JiSha[i]->JHeroObj;
        if (!IsWanted(*enemy, rule)) continue;
        lines += Str("\n", Tinted("#930093", "把", HeroManager::GetHeroShowName(*enemy, true), "添加到俘虏收容所"));
        UserManager::AddFuLu(enemy);
        run.THeroList_JiSha.erase(run.THeroList_JiSha.begin() + ptrdiff_t(i));
        --room;
    }
    return lines;
}

// --- The soul orb: it takes two passives of a dungeon's leaders, once ---

std::vector<Text> GetShouLingBeiDong(const GuanQia& guanQia) {
    std::vector<Text> names;
    for (const auto& wave : guanQia.GRecordList)
        for (const auto& slot : wave->RGuaiWuFenBuList) {
            if (slot->HGuaiWuType != GuaiWu::强敌 && slot->HGuaiWuType != GuaiWu::首领) continue;
            for (std::string_view entry : MyTool::GetStringListByStr(slot->HSkillNameStr_BeiDong)) {
                entry = entry.substr(0, entry.find('_'));  // "name_level", or "#name" at the level that suits it
                if (entry.starts_with('#')) entry.remove_prefix(1);
                const auto beiDong = Skill_BaseManager::CreateSkill_BeiDongByName(entry, 1, true);
                if (beiDong && beiDong->SType == SkillType::战斗 &&
                    std::ranges::find(names, beiDong->SName) == names.end())
                    names.push_back(beiDong->SName);
            }
        }
    return names;
}

std::string KeYinBaoZhu(const TanSuo& run) {
    const auto isOrb = [](const auto& goods) { return goods->GName_base == "灵魂宝珠"; };
    const auto& bag = currCunDang.list_goods_baoguo;
    if (std::ranges::count_if(bag, isOrb) != 1) return "";
    Goods& orb = **std::ranges::find_if(bag, isOrb);
    const auto names = GetShouLingBeiDong(*run.TGuanQiaObj);
    if (names.empty()) return "";
    if (orb.GFuJiaMsg.empty())
        orb.GFuJiaMsg =
            Joined(Draw(names, 2), ",", [](const Text& name) { return Str(name, "_", MyTool::RollDianOne(6, 10)); });
    return Str("\n灵魂宝珠刻印了技能： ", Rust(orb.GFuJiaMsg));
}

std::string GetYuYanLine(const TanSuo& run) {
    const std::string list = Joined(run.TDicList_YuYan, "、", [](const auto& race) {
        return Str(Tinted("#796400", race.first), " × ", Blue(race.second));
    });
    return list.empty() ? "" : "\n获得语言 " + list;
}

// --- Equipment: what is used wears out, and is mended before it gets bad ---

void MoSun(const Hero& hero, std::string_view gSort, int loss) {
    constexpr int kMendedFrom = 90;
    if (loss < 1) return;
    for (const auto& piece : hero.HZhuangBeiList) {
        if (!piece->GObj_base || piece->GObj_base->GSort != gSort || !piece->GZhuangBeiMsg) continue;
        const bool isMended = piece->GZhuangBeiMsg->GNaiJiu - loss <= kMendedFrom;
        GoodsManager::AddZhuangBeiNaiJiuDu(piece->GId, isMended ? GoodsManager::kNaiJiu : -loss);
        return;
    }
}

void MoSunZhuangBei(const TanSuo& run) {
    const int spared = run.TZhuanYeDicList.Contains("制造") ? 20 : 0;
    const auto loss = [&](std::string_view counter, const Hero& hero) {
        const int* count = run.TDic_quanjucount.Find(Str(counter, hero.HId));
        return count ? *count / 15 - spared : 0;
    };
    for (const auto& hero : run.THeroList_wo) {
        MoSun(*hero, GoodsSort::武器, loss("攻击次数_", *hero));
        MoSun(*hero, GoodsSort::防具, loss("被攻击次数_", *hero));
    }
}

// --- The fallen ---

bool HasTeShuTouXiang(const TanSuo& run) {
    return std::ranges::any_of(run.THeroList_wo, [](const auto& hero) {
        const auto save = HeroManager::GetHeroSaveById(hero->HId);
        return save && save->BringsLuck();
    });
}

// One stack has to do for all.
std::string ShiYongShenShengZhiShui(TanSuo& run) {
    std::string lines;
    const bool isWanted = UserManager::GetUserSetByKey(Setting::自动使用神圣之水) == "开启";
    const auto water = isWanted ? GoodsManager::GetStack(kHolyWater) : nullptr;
    int used = 0;
    for (const auto& hero : run.THeroList_wo) {
        if (hero->HIsSiWang != 1 || !water || used == water->GCount) continue;
        ++used;
        FuHuo(run, *hero);
        lines += Str("\n使用神圣之水复活了", HeroManager::GetHeroShowName(*hero, true));
    }
    if (used > 0) GoodsManager::DelGoodsDicList({{water->GId, used}});
    if (const int* total = run.TDic_quanjucount.Find("使用神圣之水"))
        lines += Str("\n",
                     Tinted("#750000", "使用了", Tinted(MyTool::GetColorByPinZhi(2), "神圣之水"), " × ", Blue(*total)));
    return lines;
}

// Who gets up again, by luck or by holy water.
std::string ReviveAfterFire(TanSuo& run) {
    if (!HasTeShuTouXiang(run))
        return IsRunEnd(run) && !GuanQiaManager::IsXueMaiShiLian(*run.TGuanQiaObj) ? ShiYongShenShengZhiShui(run) : "";
    for (const auto& hero : run.THeroList_wo) hero->HPrecent_xue = hero->HPrecent_lan = 100, hero->HIsSiWang = 0;
    return "";
}

}  // namespace

std::string ChuLiZhanHouShiXiang(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const bool isEnd = IsRunEnd(run), isTrial = GuanQiaManager::IsXueMaiShiLian(*run.TGuanQiaObj);
    std::string lines;
    const bool hasPlayer = bool(currCunDang.currUserObj);  // a battle that is only tried has none
    const bool isOutside = guanQia.GType != GuanQiaType::PK && !isTrial;
    if (hasPlayer && isEnd && run.TResult == TanSuo::胜利 && isOutside) {
        Guard("添加俘虏到收容所", [&] { lines += TryShouLongFuLu(run); });
        if (guanQia.GType == GuanQiaType::副本) Guard("刻印灵魂宝珠", [&] { lines += KeYinBaoZhu(run); });
    }
    if (isEnd) {
        if (isOutside) lines += GetYuYanLine(run);
        Guard("处理维修装备", [&] { MoSunZhuangBei(run); });
    }
    Guard("处理圣水的使用", [&] { lines += ReviveAfterFire(run); });
    return lines;
}
