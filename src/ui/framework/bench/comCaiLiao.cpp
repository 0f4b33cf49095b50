#include "ui/framework/bench/comCaiLiao.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

const Register<comCaiLiao> registered;

void comCaiLiao::LoadPrice(const Action& action, std::function<void(const Ref<Goods>&)> tap) {
    XiaoHuiAllChildObj_fromPool(GetObject());
    for (const Cost& cost : action.GetCosts()) {
        const auto row = Goods_BaseManager::CreateGoodsBaseByName_base(cost.name);
        if (!row) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_cailiao_prefab", GetObject());
        cell.SetName(cost.name);
        Object& thing = cell.Child("one_goodsshow_prefab");
        thing.Get<one_goodsshow_prefab>().LoadGoodsShow(GoodsManager::CreateGoodsObjByGoodsBase(row, 1));
        MyOnClick(thing, [=, needed = cost.needed] {
            if (tap) tap(GoodsManager::CreateGoodsObjByGoodsBase(row, needed));
        });
        const bool isShort = cost.held < cost.needed;
        cell.Get<Label>("comText").SetText(cost.name == "金币"
                                               ? std::string(Tinted(isShort ? "red" : "#006000", cost.needed))
                                               : Str(Tinted(isShort ? "red" : "#006000", cost.held), "/", cost.needed));
        cell.Child("Image_short").SetActive(isShort);
    }
}
