#include "game/heroes/HeroGuYongBing.h"

#include <algorithm>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/ZiZhi.h"
#include "game/player/DaoJiShiManager.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

constexpr const char* kFolder = "guyongbing";
constexpr int kDaysOfOffers = 10, kDaysOfService = 120;

std::string KeyOf(std::string_view quyuName) { return Str("list_GuYongBing_", quyuName); }
std::string CountdownOf(std::string_view quyuName) { return Str(quyuName, "_雇佣兵刷新"); }

// How good an offer is: mostly what its level promises, rarely more.
struct Quality {
    int nanDu = 1;
    int xueMai_ewai = 0;

    explicit Quality(int hLevel) {
        const int tens = (hLevel - 1) / 10;
        if (tens > 5) return;
        const int roll = MyTool::RollDianOne(1, 100);
        const int luck = roll >= 98 ? 3 : roll >= 90 ? 2 : roll >= 50 ? 1 : 0;
        nanDu = std::max(tens + luck, 1);
        if (tens == 4) xueMai_ewai = luck == 3;
        if (tens == 5) {
            const int second = MyTool::RollDianOne(1, 100);
            xueMai_ewai = second >= 98 ? 2 : second >= 90 ? 1 : 0;
        }
    }
};

int RollPinJie(int hLevel, bool isLinShi) {
    const int roll = MyTool::RollDianOne(1, hLevel + 40);
    return (roll >= 95 ? 4 : roll >= 80 ? 3 : roll >= 50 ? 2 : 1) + isLinShi;
}

// Two of the special passives, for those who only stay for a while.
std::string RollTeShu(const Hero_base& base, int hLevel) {
    List<Text> pool = SkillManager::GetHunLuanTeShuSkillList(), entries;
    for (const Text& name : MyTool::RollDianFromList(pool, 2)) {
        const int level = HeroManager::GetCurrSkillLevelBySuiJi(hLevel, base.HXueMai);
        if (Skill_BaseManager::CreateSkill_BeiDongByName(name, level)) entries.push_back(Str(name, "_", level));
    }
    return MyTool::JoinStr(entries);
}

// A hero with a name of its own, if one is left that this batch has not offered.
Ref<Hero_base> RollYouMing(int hLevel, const List<Text>& list_nameHasGet) {
    List<Text> names;
    for (const std::string_view name : GuYongBingCatalogue::YouMing(currCunDang.currUserObj->UZhenYing))
        if (!list_nameHasGet.Contains(name)) names.push_back(name);
    if (names.empty()) return {};
    const Text& name = names[size_t(MyTool::RollDianOne(0, int(names.size()) - 1))];
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
    const int level = HeroManager::GetCurrSkillLevelBySuiJi(hLevel, base->HXueMai) + 2;
    for (Text* pool : {&base->HSkill_ZhuDongStr, &base->HSkill_BeiDoneStr, &base->HSkill_JunTuanStr})
        *pool = SkillManager::GetSkillStrByBaseSkillStr(*pool, level);
    base->HSkill_BeiDoneStr += ",#隐退_1";
    return base;
}

// One who looks like somebody else there, of his people and sex and with his hair, has other hair.
void TellApart(Hero_save& hero, const HeroManager::GuYongBingList& others) {
    using GuYongBingCatalogue::ReadFace;
    const auto looksLikeHim = [&](const Ref<GuYongBing>& other) {
        const auto face = ReadFace(hero.HImg_face), its = ReadFace(other->GHObj->HImg_face);
        return face && its && hero.HSort == other->GHObj->HSort && face->isWoman == its->isWoman &&
               face->head == its->head;
    };
    for (int next = 1; next < GuYongBingCatalogue::kHeads && std::ranges::any_of(others, looksLikeHim); ++next)
        hero.HImg_face = GuYongBingCatalogue::FaceOf(hero.HName_base, hero.HName, next);
}

}  // namespace

HeroManager::GuYongBingList HeroManager::GetGuYongBingListByQuYuName(std::string_view quyuName) {
    if (GetShuaXinDays(quyuName) <= 0) ShuaXinGuYongBing(quyuName);
    auto offers = CunDangManager::ReadMsg<GuYongBingList>(KeyOf(quyuName), kFolder);
    // Whose model content no longer has can't be hired.
    std::erase_if(
        offers, [](const auto& each) { return !each->GHObj || !Hero_BaseManager::HasModel(each->GHObj->HName_base); });
    return offers;
}
void HeroManager::SaveGuYongBingListByQuYuName(std::string_view quyuName, const GuYongBingList& list_save) {
    CunDangManager::SaveCunDangData(list_save, KeyOf(quyuName), kFolder);
}

void HeroManager::ShuaXinGuYongBing(std::string_view quYuName) {
    const auto map = Map_BaseManager::CreateMapObjByMName(MapManager::MapOf(quYuName), false);
    const int count_linShi = MyTool::RollDianOne(5, 8), count_yongJiu = MyTool::RollDianOne(5, 8);
    GuYongBingList offers;
    List<Text> names;
    for (int i = 0; i < count_linShi + count_yongJiu; ++i) {
        const bool isLinShi = i < count_linShi;
        const int level = MyTool::RollDianOne(map->MLevel_min, map->MLevel_max);
        const int pinJie = RollPinJie(level, isLinShi);
        const auto offer =
            CreateOneGuYongBingByTiaoJian(isLinShi ? GuYongType::临时 : GuYongType::永久,
                                          currCunDang.currUserObj->UZhenYing, level, pinJie, quYuName, names);
        TellApart(*offer->GHObj, offers);
        offers.push_back(offer);
        names.push_back(offer->GHObj->HName);
    }
    DaoJiShiManager::DelDaoJiShi(CountdownOf(quYuName));
    DaoJiShiManager::AddDaoJiShi("刷新", CountdownOf(quYuName), kDaysOfOffers);
    SaveGuYongBingListByQuYuName(quYuName, offers);
}
float HeroManager::GetShuaXinDays(std::string_view quYuName) {
    return DaoJiShiManager::GetDaoJiShiMinutesByKey(CountdownOf(quYuName));
}

Ref<GuYongBing> HeroManager::CreateOneGuYongBingByTiaoJian(std::string_view gType, std::string_view zhenYing,
                                                           int hLevel, int hPinJie, std::string_view quyuName,
                                                           const List<Text>& list_nameHasGet) {
    const bool isLinShi = gType == GuYongType::临时;
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(quyuName);
    const auto& pool = GuYongBingCatalogue::RollPool(zhenYing, quYu ? std::string_view(quYu->QShiLi) : "");
    const auto base =
        Hero_BaseManager::CreateHero_BaseByXiuZheng(pool[size_t(MyTool::RollDianOne(0, int(pool.size()) - 1))]);

    const Quality quality(hLevel);
    const int xueMai = base->HXueMai + quality.xueMai_ewai + (isLinShi ? 5 : 0);
    ZiZhi ziZhi;
    for (size_t type = 0; type < ziZhi.size(); ++type)
        ziZhi[type] = GetSuiJiZiZhiByHeroBase(*base, quality.nanDu, int(type), xueMai) + (isLinShi ? 0.5f : 0.f);

    Plan plan{.hObj_base = base, .hPinJie = hPinJie, .hLevel = hLevel, .zizhi = ziZhi, .isSuiJiSkill = true};
    const auto youMing = isLinShi && MyTool::Rolls(5) ? RollYouMing(hLevel, list_nameHasGet) : nullptr;
    std::string name, beiDong;
    if (youMing) {
        name = youMing->HName_model;
        plan.hObj_base = youMing;
        plan.hPinJie = 4;
        for (float& each : plan.zizhi) each += 0.5f;
    } else {
        name = GenerateRandomChineseName();
        if (isLinShi) {
            plan.skillLevel_ewai = MyTool::RollDianOne(3, 5);
            beiDong = RollTeShu(*base, hLevel);
        }
    }
    plan.hName = name;
    plan.skillStr_beidong = beiDong;
    const auto hObj = CreateHeroObjByHeroBase(plan);
    hObj->HIsGuYongBing = isLinShi;
    if (!youMing) hObj->HImg_face = GuYongBingCatalogue::FaceOf(base->HName_model, name);

    int money = (hLevel + 1 + 10 * (hPinJie - 1)) * (isLinShi ? 10 : 80);
    if (!isLinShi && xueMai >= 4) money *= (xueMai - 3) * (xueMai - 3) + 1;
    return New<GuYongBing>({CreateHeroSaveObjByHObj(*hObj, isLinShi), gType, money, kDaysOfService});
}

bool HeroManager::TryGuYongOneGuYongBing(std::string_view gId, std::string_view quyuName) {
    GuYongBingList offers = GetGuYongBingListByQuYuName(quyuName);
    const auto offer = std::ranges::find_if(offers, [&](const auto& each) { return each->GHObj->HId == gId; });
    if (offer == offers.end()) return false;
    if ((*offer)->GType == GuYongType::临时) {
        if (const auto follower = GetGuYongBingHero()) DelHeroSave(follower->HId);
        Change<&CunDang::list_GuYongBing>() = {*offer};
    }
    AddHeroSave(MyTool::CloneObj((*offer)->GHObj));  // the contract keeps how he came
    offers.erase(offer);
    SaveGuYongBingListByQuYuName(quyuName, offers);
    return true;
}

Action HeroManager::GuYong(const Ref<GuYongBing>& offer, std::string_view quyuName) {
    const Text region = quyuName, hId = offer->GHObj->HId;
    return {.gold = offer->GMoney,
            .poor = "没钱不要瞎捣乱",
            .lastRefusal = [=]() -> std::string {
                const auto offers = GetGuYongBingListByQuYuName(region);
                const bool isThere =
                    std::ranges::any_of(offers, [&](const auto& each) { return each->GHObj->HId == hId; });
                return isThere ? "" : Str(offer->GType == GuYongType::永久 ? "招募" : "雇佣", "随从时出现了意外!");
            },
            .act = [=] { TryGuYongOneGuYongBing(hId, region); }};
}

void HeroManager::DelGuYongBing(std::string_view gId) {
    const auto hired = GetGuYongBingByGId(gId);
    if (!hired) return;
    DelHeroSave(gId);
    std::erase(Change<&CunDang::list_GuYongBing>(), hired);
}

Ref<GuYongBing> HeroManager::GetGuYongBingByGId(std::string_view gId) {
    for (const auto& hired : currCunDang.list_GuYongBing)
        if (hired->GHObj->HId == gId) return hired;
    return {};
}

Ref<Hero_save> HeroManager::GetGuYongBingHero() { return currCunDang.list_HeroSave.Find(&Hero_save::HIsGuYongBing, 1); }

Ref<GuYongBing> HeroManager::GetGuYongBingCurrDuiWu() {
    const auto follower = GetGuYongBingHero();
    if (!follower) return {};
    const std::string hId = follower->HId;
    const auto hired = GetGuYongBingByGId(hId);
    if (!hired && !CunDangManager::IsLost("list_GuYongBing_己方")) DelHeroSave(hId);
    return hired;
}
