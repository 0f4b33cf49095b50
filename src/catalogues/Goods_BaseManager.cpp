#include "catalogues/Goods_BaseManager.h"

#include "catalogues/Table.h"

namespace {

using Goods_Base = Goods::Goods_Base;
const Table<Goods_Base> goods(
    "goods", {
                 Key<&Goods_Base::GName_Base>("name"),
                 Choice<&Goods_Base::GSort>("sort", "武器|副手|防具|饰品|马匹|材料|制品|杂物|特殊"),
                 Choice<&Goods_Base::GType>("type",
                                            "剑|匕首|斧|锤|长柄|弓|法杖|拳套|盾|魔杖|圣契|神像|短刃|箭袋|魔典|"
                                            "布甲|皮甲|锁甲|板甲|草药|矿物|毛皮|布匹|食材|鱼货|附魔|"
                                            "宝石|食物|药水|药剂|药品|卷轴|包裹|绷带|工程|宝箱|其它"),
                 Number<&Goods_Base::GLevel>("level", 0, 100),
                 Number<&Goods_Base::GJiaZhi>("value", 0),
                 Number<&Goods_Base::GPinZhi>("quality", 1, 6),
                 Number<&Goods_Base::GCanDieJia>("stacks", 0, 1),
                 Col<&Goods_Base::GImg_No>("icon"),
                 Col<&Goods_Base::GDesc>("desc"),
             });

}  // namespace

Ref<Goods_Base> Goods_BaseManager::CreateGoodsBaseByName_base(std::string_view gName_base) {
    const Goods_Base* row = goods.Find(gName_base);
    return row ? New<Goods_Base>(*row) : nullptr;
}

List<Ref<Goods_Base>> Goods_BaseManager::CreateGoodsBaseListByTiaoJian(std::string_view gSort, std::string_view gType) {
    auto list = List<Ref<Goods_Base>>::Empty();
    for (const Goods_Base& row : goods.Rows())
        if ((gSort.empty() || row.GSort == gSort) && (gType.empty() || row.GType == gType))
            list.push_back(New<Goods_Base>(row));
    return list;
}
