#include "ui/framework/bench/comCaiLiao.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/Tints.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

const Register<comCaiLiao> registered;

void comCaiLiao::LoadPrice(const Action& action) {
    FillList(GetObject(), "Prefabs/Main/one_cailiao_prefab", action.GetCosts(), [](Object& cell, const Cost& cost) {
        const auto row = Goods_BaseManager::CreateGoodsBaseByName_base(cost.name);
        cell.SetName(cost.name);
        cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab")
            .LoadGoodsShow(row ? New<Goods>({.GObj_base = row, .GPinZhi = row->GPinZhi, .GCount = 1}) : nullptr);
        const bool isShort = cost.held < cost.needed;
        cell.Get<Label>("comText").SetText(cost.name == "金币"
                                               ? std::string(Tinted(isShort ? "red" : "#006000", cost.needed))
                                               : Str(Tinted(isShort ? "red" : "#006000", cost.held), "/", cost.needed));
        cell.Child("Image_short").SetActive(isShort);
    });
}
