#include "core/MyTool.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"

namespace {

// What some kinds of goods are for, in brackets behind their name.
std::string ExtraOf(const Goods& gObj) {
    if (gObj.GName_base == "唤灵符") {
        const List<Text> parts = MyTool::GetStringListByStr(gObj.GFuJiaMsg, false, '_');
        if (parts.size() < 3) return "";
        return Str(" <color=#5B5B5B>[<color=", MyTool::GetColorByPinZhi(MyTool::TryConvertToInt(parts[2])), ">",
                   parts[1], "</color>]</color>");
    }
    if (gObj.GName_base == "副本入场券" || gObj.GName_base == "任务卷轴" || gObj.GName_base == "传送卷轴")
        return Str(" <color=#5B4B00>[", gObj.GFuJiaMsg, "]</color>");
    return "";
}

}  // namespace

std::string GoodsManager::GetGoodsShowName(const Ref<Goods>& gObj) {
    std::string name = Str("<color=", MyTool::GetColorByPinZhi(gObj->GPinZhi), ">", gObj->GName, "</color>");
    if (gObj->GZhuangBeiMsg && gObj->GZhuangBeiMsg->GCount_xing > 0)
        name += Str("<color=#E800E8>+", gObj->GZhuangBeiMsg->GCount_xing, "</color>");
    return name + ExtraOf(*gObj);
}

int GoodsManager::GetGoodsJiaZhi(const Goods& gObj) {
    const int factor = gObj.GPinZhi < 5 ? gObj.GPinZhi : 3 * (gObj.GPinZhi - 1) + 1;
    return Round(float(factor) * float(gObj.GObj_base->GJiaZhi));
}

List<Ref<Goods::GoodsMoveModel>> GoodsManager::GetGoodsMoveListByGoodsList(const GoodsList& list_goods) {
    auto list = List<Ref<Goods::GoodsMoveModel>>::Empty();
    for (const auto& gObj : list_goods)
        list.push_back(
            New<Goods::GoodsMoveModel>({gObj->GImg_replace.empty() ? gObj->GObj_base->GImg_No : gObj->GImg_replace,
                                        Str(GetGoodsShowName(gObj), " × <color=blue>", gObj->GCount, "</color>")}));
    return list;
}
