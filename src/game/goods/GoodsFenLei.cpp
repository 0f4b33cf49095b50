#include "game/goods/GoodsFenLei.h"

#include <map>

#include "game/Kinds.h"

List<Text> GoodsManager::GetGoodsPinJieList() { return {"全部", "1阶", "2阶", "3阶", "4阶", "5阶", "6阶"}; }

List<Text> GoodsManager::GetGoodsSortList() {
    using namespace GoodsSort;
    return {"全部", 武器, 副手, 防具, 饰品, 马匹, 材料, 杂物, 制品, 特殊};
}

List<Text> GoodsManager::GetGoodsTypeListByGoodsSort(std::string_view gSort) {
    using namespace GoodsSort;
    using namespace GoodsType;
    static const std::map<std::string_view, List<Text>> types = {
        {武器, {"全部", 剑, 匕首, 斧, 锤, 长柄, 弓, 法杖}},
        {副手, {"全部", 盾, 魔杖, 圣契, 神像, 短刃, 箭袋, 魔典}},
        {防具, {"全部", 布甲, 皮甲, 锁甲, 板甲}},
        {材料, {"全部", 草药, 矿物, 毛皮, 布匹, 食材, 鱼货, 附魔}},
        {制品, {"全部", 宝石, 食物, 药水, 药剂, 卷轴, 包裹, 绷带, 工程, 宝箱}}};
    const auto found = types.find(gSort);
    return found == types.end() ? List<Text>{"全部"} : found->second;
}
