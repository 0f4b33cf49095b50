// A hunter who goes from camp to camp: the common monsters of a level leave about the same. Those that leave far more
// are named, as nobody would hunt anything else.
#include <algorithm>
#include <map>

#include "catalogues/Map_BaseManager.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/player/UserManager.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/MapJuJiDian.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Map.h"

namespace {

constexpr int kBand = 10;  // levels

class EveryCamp : public Slot {
protected:
    EveryCamp() {
        Random::Rules().SetSeed(1);
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->ULevel_jindu = 60;
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName("全部")) {
            const auto here = Map_BaseManager::CreateQuYuObjDetailByName(region->QName);
            for (const auto& camp : MapManager::CreateMuBiaoListFor_jujidian(*here)) {
                const auto encounter = GuanQiaManager::CreateGuanQiaByMuBiao(*camp);
                for (const auto& wave : encounter->GRecordList)
                    for (const auto& enemy : wave->RGuaiWuFenBuList) Beat(*enemy);
            }
        }
    }

    void Beat(const HeroFenBuModel& enemy) {
        constexpr int kOften = 200;
        if (enemy.HGuaiWuType > GuaiWu::精英) return;
        const auto [entry, isNew] = worths[enemy.HLevel / kBand].try_emplace(std::string(enemy.HName_Base));
        if (!isNew) return;
        const auto hero = HeroManager::CreateHeroObjByHeroFenBuModel(enemy, 1, 0, false);
        for (int i = 0; i < kOften; ++i)
            for (const auto& gObj : HeroManager::GetGoodsListFromHero(*hero, 1, 0, 0, 0))
                entry->second += double(GoodsManager::GetGoodsJiaZhi(*gObj)) * gObj->GCount / kOften;
    }

    std::map<int, std::map<std::string, double>> worths;  // gold for what one leaves, by level and model
};

}  // namespace

TEST_F(EveryCamp, PaysLikeItsNeighbours) {
    constexpr double kFarMore = 12;
    for (const auto& [band, models] : worths) {
        std::vector<double> sorted;
        for (const auto& [model, worth] : models) sorted.push_back(worth);
        std::ranges::sort(sorted);
        for (const auto& [model, worth] : models)
            EXPECT_LT(worth, kFarMore * sorted[sorted.size() / 2]) << model << "，" << band * kBand << "级起";
    }
}
