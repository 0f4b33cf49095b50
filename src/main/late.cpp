#include <filesystem>
#include <iostream>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Table.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/Options.h"
#include "core/Random.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillLists.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/User.h"

constexpr char kHelp[] = R"(late FOLDER
Writes a save into the folder as after many hours of play: a leader in a capital, a hundred companions, a full bag. It is the
same each time, for measuring.
)";

namespace {

void HireCompanions() {
    constexpr int kEach = 4;  // of so many models the player has one
    int count = 0;
    for (const TableBase* table : TableBase::All()) {
        if (table->Name() != "heroes" && table->Name() != "variants") continue;
        for (const std::string_view model : table->Keys())
            if (const int i = ++count; i % kEach == 0)
                HeroManager::AddHeroSaveByHObj(
                    *HeroManager::CreateHeroObjByHName_base(model, model, 1 + i % 5, 1 + i % 60, {1.1f, 1, 1.2f, 1}));
    }
    for (int i = 0; i < 4; ++i)
        FireFangAnManager::DoShangZhen(currCunDang.list_HeroSave[size_t(i) + 1]->HId, 5 + i / 3, 2 + i % 3);
}

// Most recipes, and somebody for each trade.
void LearnCrafts() {
    constexpr int kNew = 8;  // of so many one is left to be learned
    int count = 0;
    for (const TableBase* table : TableBase::All())
        if (table->Name() == "recipes")
            for (const std::string_view product : table->Keys())
                if (count++ % kNew != 0) User_OtherManager::AddPeiFang(product);
    size_t i = currCunDang.list_HeroSave.size();
    for (const Text& trade : SkillManager::GetZhuanYeListAll()) {
        const Text id = currCunDang.list_HeroSave[--i]->HId;
        HeroManager::ChangeZhuanYe(id, trade);
        HeroManager::AddZhuanYeLevel(id, 300);
    }
}

// With all kinds of things, up to its last free places.
void FillBag() {
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    const auto kinds = Goods_BaseManager::CreateGoodsBaseListByTiaoJian("", "");
    const size_t count = size_t(UserManager::GetBaoGuoGeZiMaxCount(0)) - 5 - bag.size();
    for (size_t i = 0; i < count; ++i) {
        const auto& base = kinds[i * kinds.size() / count];
        bag.push_back(GoodsManager::CheckIsZhuangBei(base)
                          ? GoodsManager::CreateZhuangBeiByTiaoJian(
                                base->GName_Base, {.gPinZhi = 1 + int(i) % 5, .nanDu = 3, .qiangdu = 2})
                          : GoodsManager::CreateGoodsObjByGoodsBase(base, 30));
    }
}

// With materials.
void FillWarehouse() {
    auto& warehouse = Change<&CunDang::list_goods_cangku>();
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian("材料", ""))
        warehouse.push_back(GoodsManager::CreateGoodsObjByGoodsBase(base, 30));
}

void Fill() {
    UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
    UserManager::AddMoney(5000000);
    UserManager::SaveUserSet("新手剧情进度", "31");
    UserManager::UpdateUserObj_quyu("晨钟城");
    Change<&CunDang::currUserObj>()->ULevel_jindu = 60;
    HireCompanions();
    LearnCrafts();
    FillBag();
    FillWarehouse();
}

}  // namespace

int main(int count, char** words) {
    Random::Rules().SetSeed(1);
    const std::filesystem::path folder = Options(kHelp, count, words).words[0];
    std::filesystem::create_directories(folder);
    Journal::Open(folder);
    ReadCunDangData("cundang1");
    Fill();
    if (const auto refusal = CunDangManager::Commit(); !refusal.empty()) {
        std::cerr << refusal << "\n";
        return 1;
    }
    Journal::Settle();
}
