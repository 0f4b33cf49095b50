// What a late save costs: 230 heroes in full equipment, 2,000 goods in the bag.
#include <benchmark/benchmark.h>

#include "core/CunDangManager.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"

namespace {

void FillRoster() {
    HeroManager& heroes = HeroManager::GetInstrance();
    GoodsManager& goods = GoodsManager::GetInstrance();
    currCunDang = CunDang();
    currCunDang.currUserObj = New<User>();
    for (int i = 0; i < heroes.GetMaxHeroCount(); ++i) {
        const auto hero = heroes.CreateHeroObjByHName_base("人类战士", "甲", 3, 50, {1, 1, 1, 1});
        currCunDang.list_HeroSave.push_back(heroes.CreateHeroSaveObjByHObj(*hero, false));
        for (const char* name : {"制式长剑7", "制式板甲7", "制式饰品7"})
            if (const auto worn = goods.CreateZhuangBeiByTiaoJian(name, 4, 3, 0, 0, 0)) {
                worn->GPosition = hero->HId;
                currCunDang.list_goods_baoguo.push_back(worn);
            }
    }
    while (currCunDang.list_goods_baoguo.size() < 2000)
        currCunDang.list_goods_baoguo.push_back(goods.CreateGoodsObjByGNameBase("棉布", 3));
}

// All heroes built for a list: at most 30 ms.
void HeroList(benchmark::State& state) {
    FillRoster();
    for (auto _ : state)
        for (const auto& hObj_save : currCunDang.list_HeroSave)
            benchmark::DoNotOptimize(HeroManager::GetInstrance().CreateHeroObjByHeroSave(hObj_save));
}
BENCHMARK(HeroList)->Unit(benchmark::kMillisecond);

}  // namespace
