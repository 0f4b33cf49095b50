#include "catalogues/PeiFangCatalogue.h"

#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "model/Goods.h"

namespace {

using PeiFang = PeiFangModel;
const Table<PeiFang> recipes(
    "recipes",
    {MarkedKey<&PeiFang::PGoodsName>("product"),  // of the magic box: "类别|物品"
     Choice<&PeiFang::PType>("type", "武器|副手|防具|饰品|职业勋章|包裹|食物|工程|绷带|卷轴|药品|宝石|附魔|合成配方"),
     Number<&PeiFang::PMoney_need>("money", 0), Names<&PeiFang::PGoodsStr_need>("materials", "goods"),
     Choice<&PeiFang::PGetWay>("way", "教堂学习|掉落配方"), Col<&PeiFang::PXianDing>("only"),
     Names<&PeiFang::PFuJiaMsg>("enchantment", "passives")});

}  // namespace

Ref<PeiFang> PeiFangCatalogue::CreatePeiFangModelObjByName(std::string_view pGoodsName) {
    const PeiFang* row = recipes.Find(pGoodsName);
    return row ? New<PeiFang>(*row) : nullptr;
}

List<Ref<PeiFang>> PeiFangCatalogue::CreatePeiFangModelListByTiaoJian(std::string_view pType) {
    auto list = List<Ref<PeiFang>>::Empty();
    for (const PeiFang& row : recipes.Rows())
        if (row.PType == pType) list.push_back(New<PeiFang>(row));
    return list;
}
