// A crafter who has been everywhere: every recipe can be learned somewhere, what it takes can be gathered, fought for,
// taken out of old equipment or made, and it makes something. Those that fail are named.
#include <algorithm>
#include <set>
#include <tuple>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/player/UserManager.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/MapJuJiDian.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "works/Recipes.h"

namespace {

class EveryRecipe : public Slot {
protected:
    EveryRecipe() {
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->ULevel_jindu = 60;
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName("全部")) Visit(region->QName);
        for (TableBase* table : TableBase::All()) {
            if (table->Name() == "encounters")
                for (const std::string_view name : table->Keys()) Win(*GuanQiaCatalogue::CreateGuanQiaByName(name, 0));
            if (table->Name() == "special_drops")
                for (const std::string_view name : table->Keys()) Find(GuanQiaCatalogue::CreateDiaoLuoList(name));
        }
        EnterNests();
        TakeApart();
        Polish();
    }

    // --- What one comes home with ---

    void Find(const List<Ref<Goods>>& goods) {
        for (const auto& gObj : goods) found.insert(std::string(gObj->GName_base));
    }
    void Find(const List<Ref<DiaoLuoModel>>& drops) {
        for (const auto& drop : drops) found.insert(std::string(drop->DName));
    }

    void Visit(std::string_view region) {
        const auto here = Map_BaseManager::CreateQuYuObjDetailByName(region);
        for (const auto& [kind, chance] : MapManager::GetZiYuanList(*here))
            if (const auto place = MapManager::CreateMuBiaoObjFor_ziyuan(region, kind, here->QLevel_avg, false))
                if (gathered.insert(std::string(place->MName)).second && kind != "宝箱") Gather(place->MName);
        for (const auto& camp : MapManager::CreateMuBiaoListFor_jujidian(*here))
            Win(*GuanQiaManager::CreateGuanQiaByMuBiao(*camp));
        for (const Text& food : Map_BaseManager::GetShiWuPeiFangNameListByMapName(here->QMapName))
            found.insert("配方_" + std::string(food));
    }
    void Gather(std::string_view resource) {
        constexpr int kOften = 200;
        const auto row = Goods_BaseManager::CreateGoodsBaseByName_base(resource);
        for (int i = 0; i < kOften; ++i) Find(CaiJiManager::GetCaiJiList(row, 300));
    }

    void Win(const GuanQia& encounter) {
        Find(encounter.GuanQiaDiaoLuoList);
        for (const auto& wave : encounter.GRecordList) {
            Find(wave->GDiaoLuoList);
            for (const auto& enemy : wave->RGuaiWuFenBuList)
                if (beaten.emplace(enemy->HName_Base, enemy->HLevel / 5, enemy->HGuaiWuType).second) Beat(*enemy);
        }
    }
    void Beat(const HeroFenBuModel& enemy) {
        constexpr float kAllThereIs = 100000;
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(enemy.HName_Base);
        if (!model) return;
        const auto hero = HeroManager::CreateHeroObjByHName_base(enemy.HName_Base, enemy.HName, enemy.HPinZhi,
                                                                 enemy.HLevel, {1, 1, 1, 1});
        hero->HGuaiWuType = enemy.HGuaiWuType;
        Find(HeroManager::GetGoodsListFromHero(*hero, 1, kAllThereIs, 0, 0));
        if (model->HCanBoPi == 1)
            if (const auto hide = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel("材料", "毛皮", enemy.HLevel))
                found.insert(std::string(hide->GName_Base));
    }

    // A stone opens each, and the next stone lies inside.
    void EnterNests() {
        for (const char* grade : {"一阶", "二阶", "三阶"})
            if (found.contains(Str(grade, "深渊之石")))
                Win(*GuanQiaManager::CreateGuanQiaByMuBiao(
                    {.MType = "副本", .MName = Str(grade, "深渊虫巢"), .MNanDu = 1}));
    }

    void TakeApart() {
        constexpr int kOften = 40;
        for (const char* name : {"制式长剑1", "制式长剑3", "制式长剑4", "制式长剑5", "制式长剑6", "制式长剑7"})
            for (int quality = 1; quality <= 5; ++quality)
                for (int i = 0; i < kOften; ++i)
                    Find(GoodsManager::GetFenJieCaiLiaoByGoods(
                        *GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = quality})));
    }

    // Five gems become a better one.
    void Polish() {
        constexpr const char* kGrades[] = {"初级", "中级", "高级", "闪耀"};
        for (size_t i = 0; i + 1 < std::size(kGrades); ++i)
            for (const char* gem : {"红色宝石", "橙色宝石", "黄色宝石", "绿色宝石", "蓝色宝石", "紫色宝石"})
                if (found.contains(Str(kGrades[i], gem))) found.insert(Str(kGrades[i + 1], gem));
    }

    std::set<std::string> found;  // goods, and recipes as "配方_…"

private:
    std::set<std::string> gathered;
    std::set<std::tuple<std::string, int, int>> beaten;
};

// Its own kind of goods, under its own name.
bool IsAsTold(const PeiFangModel& recipe) {
    const size_t mark = recipe.PGoodsName.find('|');
    if (mark != Text::npos) {  // of the magic box
        const Text name = recipe.PGoodsName.substr(mark + 1);
        return GoodsManager::CreateGoodsObjByGNameBase(name, 1) || Goods_BaseManager::GetZhuangBeiTeShu(name);
    }
    const auto made = GoodsManager::CreateGoodsByPeiFang(recipe);
    if (!made || made->GName.find(recipe.PGoodsName) == Text::npos) return false;
    const auto& [gSort, gType] = std::pair(made->GObj_base->GSort, made->GObj_base->GType);
    return recipe.PType == "药品" ? gType == "药水" || gType == "药剂"
                                  : recipe.PType == gSort || recipe.PType == gType ||
                                        recipe.PType == made->GName_base || recipe.PType == "附魔";
}

}  // namespace

TEST_F(EveryRecipe, CanBeLearnedAndMade) {
    const auto recipes = GetAllRecipes();
    std::set<std::string> taught;
    for (const auto& recipe : recipes)
        for (const auto& each : GoodsManager::GetPeiFangListForXueXi(recipe->PType))
            taught.insert(std::string(each->PGoodsName));
    for (const auto& recipe : recipes)
        if (!taught.contains(std::string(recipe->PGoodsName)) && !found.contains("配方_" + recipe->PGoodsName))
            ADD_FAILURE() << recipe->PGoodsName << "：哪儿也学不到";

    for (const auto& recipe : recipes) EXPECT_TRUE(IsAsTold(*recipe)) << recipe->PGoodsName;

    // What is made is a material in its turn.
    for (size_t before = 0; before != found.size();) {
        before = found.size();
        for (const auto& recipe : recipes) {
            const auto needs = GoodsManager::CreateGoodsListByStr(recipe->PGoodsStr_need);
            if (std::ranges::all_of(needs, [&](const auto& need) { return found.contains(std::string(need->GName)); }))
                found.insert(recipe->PGoodsName.substr(recipe->PGoodsName.find('|') + 1));
        }
    }
    for (const auto& recipe : recipes)
        for (const auto& need : GoodsManager::CreateGoodsListByStr(recipe->PGoodsStr_need)) {
            EXPECT_TRUE(found.contains(std::string(need->GName)))
                << recipe->PGoodsName << "：没有地方弄到" << need->GName;
            EXPECT_EQ(need->GObj_base->GCanDieJia, 1) << recipe->PGoodsName << "：一格里放不下几份" << need->GName;
            const bool areTaught =
                taught.contains(std::string(recipe->PGoodsName)) && taught.contains(std::string(need->GName));
            EXPECT_FALSE(areTaught && need->GObj_base->GLevel > GoodsManager::GetXueXiDengJi(*recipe))
                << recipe->PGoodsName << "：教会了，还不教做" << need->GName;
        }
}
