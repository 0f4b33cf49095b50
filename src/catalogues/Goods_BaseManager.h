// The goods templates that every item is made from, and what equipment rolls its attributes and name with.
//
// Each call builds fresh records, which belong to the caller. The rows stand in content/goods*.tsv, attributes.tsv and
// prefixes.tsv.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Goods.h"

class Goods_BaseManager : public BaseClass<Goods_BaseManager> {
public:
    using TemplateList = List<Ref<Goods::Goods_Base>>;

    Ref<Goods::Goods_Base> CreateGoodsBaseByName_base(std::string_view gName_base);  // null: no such goods
    // In the order of the table. An empty sort or type matches any.
    TemplateList CreateGoodsBaseListByTiaoJian(std::string_view gSort, std::string_view gType);
    // The highest level that is not above maxLevel, the first among equals; null when there is none.
    Ref<Goods::Goods_Base> CreateGoodsBaseObjForMaxLevel(std::string_view gSort, std::string_view gType, int maxLevel);
    // Any equipment but mounts within the levels; a bound below 1 is none. Of one kind: 1 weapons, 2 armour, 3
    // off-hands, 4 jewellery; 0 all. Null when nothing lies within.
    Ref<Goods::Goods_Base> CreateGoodsBaseBySuiJi(int zType, int level_min, int level_max);

    // The 34 attributes that equipment can roll; by name also the 8 against control.
    List<Ref<Goods::ZhuangBeiShuXingModel>> CreateZhuangBeiShuXingModelListAll();
    Ref<Goods::ZhuangBeiShuXingModel> CreateZhuangBeiShuXingModelByName(std::string_view sName);  // null: unknown

    // "属性前缀" or "词条前缀".
    List<Ref<Goods::ZhuangBeiQianZhui>> CreateZhuangBeiQianZhuiModelListByType(std::string_view currType);
    // The affix prefixes that go well with an attribute prefix.
    List<Text> CreateZhuangBeiQianZhuiModelNameListByQianZhuiName(std::string_view qianZhuiName);
};
