#include "game/goods/GoodsPaiMaiManager.h"

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/DaoJiShiManager.h"
#include "model/Goods.h"
#include "model/User.h"

void GoodsPaiMaiManager::ReadGoodsPaiMaiList() {
    CunDangManager::Read<&CunDang::list_paimai>();
    if (!currCunDang.list_paimai.IsNull()) return;
    currCunDang.list_paimai = GetNewPaiMaiGoodsList();
    Change<&CunDang::list_paimai>();
}

GoodsPaiMaiManager::PaiMaiList GoodsPaiMaiManager::GetNewPaiMaiGoodsList() {
    constexpr int kLots = 15, kLevelOfNobody = 6;
    const int level = currCunDang.currUserObj ? currCunDang.currUserObj->ULevel_jindu : kLevelOfNobody;
    Goods_BaseManager::TemplateList pool;
    const auto add = [&](const Ref<Goods_Base>& base) {
        if (base && base->GLevel <= level) pool.push_back(base);
    };
    constexpr std::pair<std::string_view, std::string_view> kKinds[] = {{GoodsSort::材料, ""},
                                                                        {GoodsSort::制品, GoodsType::食物},
                                                                        {GoodsSort::制品, GoodsType::卷轴},
                                                                        {GoodsSort::制品, GoodsType::绷带}};
    for (const auto& [gSort, gType] : kKinds)
        for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(gSort, gType)) add(base);
    for (const auto name : tables::auction.Get("常有")) add(Goods_BaseManager::CreateGoodsBaseByName_base(name));
    for (const auto name : tables::auction.Get("偶有"))
        if (MyTool::Rolls(30)) add(Goods_BaseManager::CreateGoodsBaseByName_base(name));

    auto lots = PaiMaiList::Empty();
    for (const auto& base : MyTool::RollDianFromList(pool, kLots)) {
        const int count = base->GCanDieJia == 1 ? MyTool::RollDianOne(1, 3) : 1;
        const int price = base->GJiaZhi * MyTool::RollDianOne(5, 20);
        lots.push_back(New<GoodsPaiMai>({
            .Id = MyTool::CreateGuid(),
            .HFromId = MyTool::CreateGuid(),
            .HFromName = Hero_BaseManager::GenerateRandomChineseName(),
            .PDayShengYu = float(MyTool::RollDianOne(10, 30)),
            .PGoodsObj = GoodsManager::CreateGoodsObjByGoodsBase(base, count),
            .PPrice = price,
        }));
    }
    return lots;
}

void GoodsPaiMaiManager::TryShuaXinPaiMaiGoods() {
    constexpr const char* kCountdown = "拍卖行刷新时间";
    constexpr int kDays = 15;
    if (DaoJiShiManager::GetDaoJiShiMinutesByKey(kCountdown) > 0) return;
    for (const auto& lot : GetNewPaiMaiGoodsList()) currCunDang.list_paimai.push_back(lot);
    Change<&CunDang::list_paimai>();
    DaoJiShiManager::AddDaoJiShi("刷新", kCountdown, kDays);
}

namespace {

Ref<GoodsPaiMai> FindLot(std::string_view Id) { return currCunDang.list_paimai.Find(&GoodsPaiMai::Id, Id); }

std::string CheckPaiMai(std::string_view Id, int gCount) {
    const auto lot = FindLot(Id);
    if (!lot) return "要拍卖的物品已经不存在";
    return gCount < 1 || gCount > lot->PGoodsObj->GCount ? "没有这么多" : "";
}

Ref<Goods> TakeFromLot(const Ref<GoodsPaiMai>& lot, int gCount) {
    const auto bought = GoodsManager::CloneGoodsObj(lot->PGoodsObj);
    bought->GCount = gCount;
    auto& lots = Change<&CunDang::list_paimai>();
    if ((lot->PGoodsObj->GCount -= gCount) == 0) std::erase(lots, lot);
    return bought;
}

}  // namespace

Action GoodsPaiMaiManager::DoPaiMai(std::string_view Id, int gCount) {
    const auto lot = FindLot(Id);
    const int64_t price = lot ? int64_t(gCount) * lot->PPrice : 0;
    const auto gained = New<Gained>();
    return {.gold = price,
            .poor = Str("钱不够，需要", Blue(price), "金币"),
            .refusal = [=, id = Text(Id)] { return CheckPaiMai(id, gCount); },
            .act =
                [=, id = Text(Id)] {
                    gained->goods = {TakeFromLot(FindLot(id), gCount)};
                    GoodsManager::AddGoodsList(gained->goods, {.isBaoShiJinCang = false});
                },
            .gained = gained};
}
