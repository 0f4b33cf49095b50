#include "game/heroes/HeroPaiQian.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/world/MapGuaiWu.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

using GoodsList = List<Ref<Goods>>;

std::string KeyOf(std::string_view pId) { return Str("派遣_", pId); }

int SumOf(const GoodsList& list) {
    int sum = 0;
    for (const auto& gObj : list) sum += gObj->GCount;
    return sum;
}
std::string Told(const GoodsList& list) {
    std::string text;
    for (const auto& gObj : list)
        text += Str("\n获得物品：", GoodsManager::GetGoodsShowName(*gObj), " × ", Blue(gObj->GCount));
    return text;
}

// --- Gathering ---

GoodsList Gather(const Hero_save& hero, const Text& target, int rounds) {
    const auto resource = Goods_BaseManager::CreateGoodsBaseByName_base(target);
    const int skill = hero.HZhuanYeLevel;
    const int bonus = 2 + (skill / 5 > resource->GLevel ? skill / 50 : 0);
    const int count = Round((float(bonus) / 10 + 1) * float(rounds));
    GoodsList found = {GoodsManager::CreateGoodsObjByGoodsBase(resource, count)};
    if (const auto rare = CaiJiManager::GetXiYouCaiLiao(*resource); !rare.empty()) {
        int lucky = 0;
        for (int i = 0; i < count; ++i) lucky += MyTool::Rolls(10);
        if (lucky > 0) found.push_back(GoodsManager::CreateGoodsObjByGNameBase(rare, lucky));
    }
    return found;
}

// --- Training ---

// Up to five kinds out of one region of the map.
List<Ref<Hero>> GetMonsters(const Text& mapName) {
    List<Ref<QuYu>> regions;
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(mapName)) {
        if (region->QCityLevel > 0 || region->QZhenYing == currCunDang.currUserObj->UZhenYing) continue;
        const auto detail = Map_BaseManager::CreateQuYuObjDetailByName(region->QName);
        if (!detail->QGuaiWuFenBuList.empty()) regions.push_back(detail);
    }
    List<Ref<Hero>> monsters;
    const auto region = MyTool::RollOneFromList(regions);
    if (!region) return monsters;
    for (const auto& kind : MapManager::GetGuaiWuFenBuStrByQuYuObj(*region, 5))
        if (const auto monster = HeroManager::CreateHeroObjByHeroFenBuModel(*kind, 1, 0, false))
            monsters.push_back(monster);
    return monsters;
}

struct Spoils {
    GoodsList goods;
    int experience = 0;
};
Spoils Fight(const List<Ref<Hero>>& monsters, int kills) {
    Spoils spoils;
    // So many of a kind leave what one leaves, so many times; but equipment only once.
    const auto beat = [&](int count) {
        const auto monster = MyTool::RollOneFromList(monsters);
        const GoodsList left = HeroManager::GetGoodsListFromHero(*monster, 1, 0, 0, 0);
        for (const auto& gObj : left)
            if (gObj->GObj_base->GCanDieJia == 1) gObj->GCount *= count;
        GoodsManager::HeBingGoodsList(spoils.goods, left);
        spoils.experience +=
            count * HeroManager::GetHeroJingYanByTiaoJian(monster->HLevel, monster->HPinJie, monster->HGuaiWuType, 1);
    };
    constexpr int kDraws = 5;
    if (const int many = kills / kDraws; many >= 2) {
        for (int i = 0; i < kDraws; ++i) beat(many);
        kills -= many * kDraws;
    }
    for (; kills > 0; --kills) beat(1);
    return spoils;
}

}  // namespace

void HeroManager::ReadPaiQianList() {
    CunDangManager::ReadList<&CunDang::list_paiqian>();
    if (IsRosterLost()) return;
    std::erase_if(currCunDang.list_paiqian, [](const auto& paiQian) { return !GetHeroSaveById(paiQian->PHId); });
}

void HeroManager::AddPaiQianObj(const Ref<PaiQianModel>& pObj, int totDays) {
    DaoJiShiManager::AddDaoJiShi("派遣", KeyOf(pObj->PId), totDays);
    Change<&CunDang::list_paiqian>().push_back(pObj);
}

void HeroManager::DelPaiQianObj(std::string_view pId) {
    const std::string id(pId);  // the caller's text may lie in the record that goes
    DaoJiShiManager::DelDaoJiShi(KeyOf(id));
    if (currCunDang.list_paiqian.Erase(&PaiQianModel::PId, id)) Change<&CunDang::list_paiqian>();
}

float HeroManager::GetPaiQianDays(const PaiQianModel& pObj) {
    return DaoJiShiManager::GetDaoJiShiMinutesByKey(KeyOf(pObj.PId));
}

Action HeroManager::PaiQian(const PaiQianModel& errand) {
    const int need = GetPaiQianJunLiang(errand.PTotDays);
    return {.goods = {{"军粮", need}},
            .stack = Stack::First,
            .missing = Str("背包里的军粮不够，本次需要军粮 × ", Blue(need)),
            .act = [errand] {
                const auto sent = New<PaiQianModel>(errand);
                sent->PId = MyTool::CreateGuid();
                AddPaiQianObj(sent, sent->PTotDays);
            }};
}

std::string HeroManager::JieSuanPaiQian(const Ref<PaiQianModel>& pObj) {
    const int days = Round(float(pObj->PTotDays) - GetPaiQianDays(*pObj));
    const auto hero = GetHeroSaveById(pObj->PHId);
    const bool isCaiJi = pObj->PType == "采集";
    DelPaiQianObj(pObj->PId);

    GoodsList goods;
    std::string report = Str("本次", pObj->PType, "共用时 ", Blue(days), " 天");
    if (isCaiJi) {
        const int most = days / kCaiJiDays, rounds = MyTool::RollDianOne(Round(0.8f * float(most)), most);
        if (rounds == 0) return Rust("由于采集时长过短，没有获得任何物品！");
        goods = Gather(*hero, pObj->PMuBiao, rounds);
        report += Told(goods);
        constexpr int kMaster = 299;  // whoever knows more learns nothing on the way
        const int before = hero->HZhuanYeLevel;
        if (before <= kMaster) AddZhuanYeLevel(hero->HId, SumOf(goods) / 2);
        if (const int learned = hero->HZhuanYeLevel - before; learned > 0)
            report +=
                Str(GetHeroShowName(*hero, true), "\n获得了", Blue(learned), "点", Plum(hero->HZhuanYe), "专业值");
    } else {
        constexpr int kKillsADay = 2;
        if (days == 0) return Rust("由于历练时长过短，没有任何收获！");
        const auto monsters = GetMonsters(pObj->PMuBiao);
        if (monsters.empty()) return Rust("由于找不到相关怪物，没有任何收获！");
        const Spoils spoils = Fight(monsters, kKillsADay * days);
        if (spoils.experience > 0) {
            AddHeroJingYan(hero->HId, spoils.experience);
            report += Str("\n", GetHeroShowName(*hero, true), "获得了经验 × ", Blue(spoils.experience));
        }
        goods = spoils.goods;
        report += Told(goods);
    }
    GoodsManager::AddGoodsList(goods, {.isHuShiGuoLv = false});
    return Moss(report);
}
