#include "ui/panels/market/Panel_PaiMaiHang.h"

#include <algorithm>

#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/GoodsGuoLv.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

namespace {

const Register<Panel_PaiMaiHang> registered;

using Lot = Ref<GoodsPaiMai>;

// The days that are left, as a candle.
void LoadCandle(Object& candle, float days) {
    constexpr float kLeast = 20, kDay = 2, kFoot = 26, kLong = 30;
    constexpr int kSoon = 3;
    Object& wax = candle.Child("Image_la");
    Object& flame = candle.Child("Image_huo");
    Box box = wax.GetBox();
    box.height = kLeast + kDay * std::min(days, kLong);
    const float top = kFoot + box.height;
    wax.SetBox(box);
    box = flame.GetBox();
    box.bottom = top - 30;
    flame.SetBox(box);
    flame.Get<Image>().SetPicture(days < kSoon ? "market/flame_low" : "market/flame");
}

}  // namespace

void Panel_PaiMaiHang::LoadPaiMaiHang() {
    GoodsPaiMaiManager::TryShuaXinPaiMaiGoods();
    FilterBySort(pages, *class_sort, *class_type, [](const Lot& lot) { return lot->PGoodsObj; });
    pages.before = [](const Lot& a, const Lot& b) { return a->PPrice < b->PPrice; };
    pages.none = "现在没有东西拍卖";
    pages.then = [this](const List<Lot>& listed) {  // few lots leave room for whoever sells them
        constexpr size_t kFew = 3;
        SetNear(listed.size() <= kFew);
    };
    pages.Load([] { return currCunDang.list_paimai; }, "Prefabs/Main/one_paimai_prefab",
               [this](Object& row, const Lot& lot) { LoadPaiMai(row, lot); });
    LoadMoneyShow();
}

void Panel_PaiMaiHang::SetNear(bool isNear) {
    for (Object* part : {&*tran_far, &*tran_shelves}) part->SetActive(!isNear);
    tran_near->SetActive(isNear);
    img_hall->SetPicture(isNear ? "market/auction_near" : "market/auction");
    Box box = img_hall->GetObject().GetBox();
    box.height = isNear ? 2184 : 840;
    img_hall->GetObject().SetBox(box);
}

void Panel_PaiMaiHang::LoadPaiMai(Object& row, const Lot& lot) {
    const Goods& gObj = *lot->PGoodsObj;
    auto& thing = row.Get<one_goodsshow_prefab>("one_goodsshow_prefab");
    thing.LoadGoodsShow(lot->PGoodsObj);
    MyOnClick(thing.GetObject(), [this, lot] { OpenGoodsMsg(*this, lot->PGoodsObj); });
    row.Get<Label>("comText_left")
        .SetText(
            Str(GoodsManager::GetGoodsShowName(gObj), " × ", Blue(gObj.GCount), "\n来自：", Olive(lot->HFromName)));
    row.Get<Label>("comText_middle")
        .SetText(Str("剩余 ", Blue(Round(lot->PDayShengYu)), " 天\n单价:", Crimson(lot->PPrice)));
    LoadCandle(row.Child("candle"), lot->PDayShengYu);
    row.Get<Label>("Image_paimai/comText_right")
        .SetText(Str(Blue(gObj.GCount), "\n", Red(int64_t(gObj.GCount) * lot->PPrice)));
    MyOnClick(row.Child("Image_paimai"), [this, lot] { AskPaiMai(*lot); });
}

void Panel_PaiMaiHang::AskPaiMai(const GoodsPaiMai& lot) {
    const auto buy = [this, id = lot.Id](int count) { return GoodsPaiMaiManager::DoPaiMai(id, count); };
    const auto bought = [this](const Ref<Gained>& gained) {
        return [this, gained] {
            AudioManager::PlayYinXiao(YinXiao::拍卖成功);
            PlayGoodsTiaoDong(gained->goods);
        };
    };
    const int count = lot.PGoodsObj->GCount;
    if (count == 1) {
        const Action one = buy(1);
        return AskAndDo(Str("确定要", Red("花费", Blue(lot.PPrice), "金币"), "拍卖",
                            GoodsManager::GetGoodsShowName(*lot.PGoodsObj), "吗"),
                        one, bought(one.gained));
    }
    OpenCountSetForm(
        1, count,
        [=, this](int chosen) {
            const Action some = buy(chosen);
            Do(some, bought(some.gained));
        },
        count);
}

void Panel_PaiMaiHang::LoadMoneyShow() { text_showMoney->SetText(Str("金币:", Blue(currCunDang.currUserObj->UMoney))); }
