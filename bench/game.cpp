// What a late save costs: 230 heroes in full equipment, 2,000 goods in the bag.
#include <benchmark/benchmark.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>

#include "catalogues/Map_BaseManager.h"
#include "core/Cipher.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/JsonType.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapMuBiao.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/ChengJiu.h"
#include "model/ComModel.h"
#include "model/DaoJiShi.h"
#include "model/DataSave.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Map.h"
#include "model/Reflect.h"
#include "model/ShiLi.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/TanSuoYiJi.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "model/YuYan.h"
#include "model/ZhenFa.h"

namespace {

void FillRoster() {
    currCunDang = CunDang();
    currCunDang.currUserObj = New<User>();
    for (int i = 0; i < HeroManager::GetMaxHeroCount(); ++i) {
        const auto hero = HeroManager::CreateHeroObjByHName_base("人类战士", "甲", 3, 50, {1, 1, 1, 1});
        currCunDang.list_HeroSave.push_back(HeroManager::CreateHeroSaveObjByHObj(*hero, false));
        for (const char* name : {"制式长剑7", "制式板甲7", "制式饰品7"})
            if (const auto worn = GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = 4, .nanDu = 3})) {
                worn->GPosition = hero->HId;
                currCunDang.list_goods_baoguo.push_back(worn);
            }
    }
    while (currCunDang.list_goods_baoguo.size() < 2000)
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase("棉布", 3));
}

// All heroes built for a list: at most 30 ms.
void HeroList(benchmark::State& state) {
    FillRoster();
    for (auto _ : state)
        for (const auto& hObj_save : currCunDang.list_HeroSave)
            benchmark::DoNotOptimize(HeroManager::CreateHeroObjByHeroSave(hObj_save));
}
BENCHMARK(HeroList)->Unit(benchmark::kMillisecond);

// --- The same as a save slot, with something in every other list ---

template <class T>
constexpr bool kIsRecordList = false;
template <class T>
constexpr bool kIsRecordList<List<Ref<T>>> = !std::is_same_v<T, Hero> && !std::is_same_v<T, DataSave>;

class LateSave {
public:
    LateSave() {
        FillRoster();
        const auto heroes = currCunDang.list_HeroSave;
        const auto goods = currCunDang.list_goods_baoguo;

        Journal::Open(folder);
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.list_HeroSave.insert(currCunDang.list_HeroSave.end(), heroes.begin() + 1, heroes.end());
        currCunDang.list_goods_baoguo.assign(goods.begin(), goods.end() - 1200);
        currCunDang.list_goods_cangku.assign(goods.end() - 1200, goods.end() - 600);
        currCunDang.list_goods_juntuancangku.assign(goods.end() - 600, goods.end());
        ForEachField(currCunDang, [](std::string_view name, auto& field) {
            using T = std::remove_cvref_t<decltype(field)>;
            if constexpr (kIsRecordList<T>) {
                while (field.size() < 50) field.push_back(New<std::remove_cvref_t<decltype(*field[0])>>());
                CunDangManager::SaveCunDangData(field, name);
            }
        });
        CunDangManager::Commit();
    }
    ~LateSave() {
        CunDangManager::Commit();
        std::filesystem::remove_all(folder);
    }

private:
    std::filesystem::path folder = std::filesystem::temp_directory_path() / ("bench" + std::to_string(getpid()));
};

// At most 150 ms.
void LoadSlot(benchmark::State& state) {
    const LateSave save;
    for (auto _ : state) ReadCunDangData("cundang1");
}
BENCHMARK(LoadSlot)->Unit(benchmark::kMillisecond);

// The first visit of a region, which fills it: at most 5 ms, wherever it is.
void FirstVisit(benchmark::State& state) {
    const LateSave save;
    List<Text> regions;
    for (const auto& map : Map_BaseManager::CreateMapListAll())
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(map->MName))
            regions.push_back(region->QName);
    double slowest = 0;
    for (auto _ : state)
        for (const Text& name : regions) {
            currCunDang.currUserObj->UQuYuName = name;
            const auto start = std::chrono::steady_clock::now();
            MapManager::ReadQuYuMuBiaoList();
            MapManager::CreateQuYuMuBiaoListByQObj(*Map_BaseManager::CreateQuYuObjDetailByName(name));
            const std::chrono::duration<double, std::milli> took = std::chrono::steady_clock::now() - start;
            slowest = std::max(slowest, took.count());
        }
    state.counters["regions"] = double(regions.size());
    state.counters["slowest_ms"] = slowest;
}
BENCHMARK(FirstVisit)->Unit(benchmark::kMillisecond)->Iterations(1);

// A way on foot over half the world: well under a millisecond.
void LongWay(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(MapManager::GetLuJingListByQuYu("麦溪镇", "午休禁地"));
}
BENCHMARK(LongWay)->Unit(benchmark::kMicrosecond);

// One changed list: at most 1.5 times its cipher alone, without what the disk takes.
void CipherOfTheBag(benchmark::State& state) {
    FillRoster();
    const std::string list = MyTool::ToJSON(currCunDang.list_goods_baoguo);
    const std::string json = MyTool::ToJSON(New<DataSaveObjModel>({"list_goods_baoguo", "", list}));
    for (auto _ : state) benchmark::DoNotOptimize(MyTool::Encrypt(json));
}
BENCHMARK(CipherOfTheBag)->Unit(benchmark::kMillisecond);

void SaveTheBag(benchmark::State& state) {
    const LateSave save;
    FillRoster();
    for (auto _ : state) {
        Change<&CunDang::list_goods_baoguo>();
        CunDangManager::Commit();
    }
}
BENCHMARK(SaveTheBag)->Unit(benchmark::kMillisecond);

}  // namespace
