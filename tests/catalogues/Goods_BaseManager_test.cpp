/*
 * Checks the lookups of the goods and recipe catalogues against known rows: by name, by sort and
 * type, by highest level and at random. A lookup of one object gives an empty reference when
 * nothing fits, and a list lookup an empty list. Exact counts and orders are pinned, so a new row
 * in the tables can mean a new number here.
 */
#include "catalogues/Goods_BaseManager.h"

#include <gmock/gmock.h>

#include "catalogues/PeiFangCatalogue.h"
#include "model/Goods.h"

using testing::Contains;
using testing::ElementsAre;
using testing::Not;

namespace {

std::vector<std::string> NamesOf(const List<Ref<Goods_Base>>& list) {
    std::vector<std::string> names;
    for (const auto& each : list) names.push_back(each->GName_Base);
    return names;
}

}  // namespace

TEST(GoodsTemplate, IsBuiltAnewFromItsRow) {
    const auto ore = Goods_BaseManager::CreateGoodsBaseByName_base("铁矿石");
    EXPECT_EQ(ore->GSort, "材料");
    EXPECT_EQ(ore->GType, "矿物");
    EXPECT_EQ(ore->GCanDieJia, 1);
    EXPECT_EQ(ore->GImg_No, "铁矿石") << "no icon of its own: the one of its name";
    // Spoils this copy on purpose: the next one must come with level 10 again, which a shared
    // object would not.
    ore->GLevel = 99;
    EXPECT_EQ(Goods_BaseManager::CreateGoodsBaseByName_base("铁矿石")->GLevel, 10) << "callers may change theirs";
    EXPECT_FALSE(Goods_BaseManager::CreateGoodsBaseByName_base("军用长剑1"));
}

TEST(GoodsTemplate, ListsBySortAndType) {
    EXPECT_THAT(NamesOf(Goods_BaseManager::CreateGoodsBaseListByTiaoJian("防具", "板甲")),
                ElementsAre("制式板甲1", "制式板甲2", "制式板甲3", "制式板甲4", "制式板甲5", "制式板甲6", "制式板甲7"));
    // An empty sort puts no limit on the sort, so the same seven come back.
    EXPECT_EQ(Goods_BaseManager::CreateGoodsBaseListByTiaoJian("", "板甲").size(), 7);
    EXPECT_THAT(NamesOf(Goods_BaseManager::CreateGoodsBaseListByTiaoJian("材料", "草药")), Not(Contains("黑莲花")));
    EXPECT_TRUE(Goods_BaseManager::CreateGoodsBaseListByTiaoJian("防具", "宝石").empty());
}

TEST(GoodsTemplate, TheHighestLevelThatFits) {
    // The bound is inclusive: 龙皮 comes in at exactly 60, while 59 still gives 硬甲皮. Level 0 lies
    // below the whole kind and gives nothing.
    const auto best = [](int level) { return Goods_BaseManager::CreateGoodsBaseObjForMaxLevel("材料", "毛皮", level); };
    EXPECT_EQ(best(1)->GName_Base, "毛皮");
    EXPECT_EQ(best(59)->GName_Base, "硬甲皮");
    EXPECT_EQ(best(60)->GName_Base, "龙皮");
    EXPECT_FALSE(best(0));
}

TEST(GoodsTemplate, RandomEquipmentOfAKindWithinLevels) {
    // One random draw shows little, so each kind is drawn 200 times.
    for (int i = 0; i < 200; ++i)
        for (const char* sort : {"", "武器", "防具", "副手", "饰品"}) {
            const auto piece = Goods_BaseManager::CreateGoodsBaseBySuiJi(sort, 10, 30);
            EXPECT_TRUE(piece->GLevel >= 10 && piece->GLevel <= 30) << piece->GName_Base;
            EXPECT_NE(piece->GSort, "马匹");
            EXPECT_FALSE(piece->GName_Base.starts_with("测试")) << "unlisted";
            // *sort == 0 is true for the empty string, which asks for equipment of any of the
            // kinds.
            EXPECT_TRUE(*sort == 0 || piece->GSort == sort) << piece->GName_Base;
        }
    EXPECT_TRUE(Goods_BaseManager::CreateGoodsBaseBySuiJi("", 0, 0));
    // Nothing fits between 11 and 19, and the draw must not reach outside its range to find
    // something.
    EXPECT_FALSE(Goods_BaseManager::CreateGoodsBaseBySuiJi("", 11, 19));
}

// The whole order is compared as one string, so an attribute that is moved, added or renamed fails
// here.
TEST(EquipmentAttributes, StandInTheOrderThatRollsGoThrough) {
    std::string names;
    for (const auto& model : Goods_BaseManager::CreateZhuangBeiShuXingModelListAll()) names += model->SName + ",";
    EXPECT_EQ(names,
              "物伤,血量,护甲,盾量,血量恢复,盾量恢复,蓝量,蓝量恢复,奥伤,冰伤,火伤,暗伤,自然伤,神圣伤,奥抗,冰抗,火抗,"
              "暗抗,自然抗,普攻速度,命中,精准,法穿,暴击,暴伤,暴抗,反伤,反击,追击,格挡,格挡加成,法术格挡,法术格挡加成,"
              "闪避,");
    // 昏迷抗性 can be found by name although it is not in the list above.
    EXPECT_TRUE(Goods_BaseManager::CreateZhuangBeiShuXingModelByName("昏迷抗性"));
    EXPECT_FALSE(Goods_BaseManager::CreateZhuangBeiShuXingModelByName("魅力"));
}

// A random piece takes one prefix of each kind: every type must have some.
TEST(EquipmentPrefixes, EveryEquipmentTypeHasSomeOfEachKind) {
    const auto attributePrefixes = Goods_BaseManager::CreateZhuangBeiQianZhuiModelListByType("属性前缀");
    const auto affixPrefixes = Goods_BaseManager::CreateZhuangBeiQianZhuiModelListByType("词条前缀");
    EXPECT_EQ(attributePrefixes.size(), 19);
    EXPECT_EQ(affixPrefixes.size(), 13);
    for (const char* sort : {"武器", "防具", "副手", "饰品"})
        for (const auto& piece : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(sort, "")) {
            // 饰品 have no type, so their sort stands in for it.
            const std::string& type = piece->GType.empty() ? piece->GSort : piece->GType;
            const auto fits = [&](const auto& prefix) {
                // CXianDing is searched for the type as a substring, so one string can name
                // several types; an empty one fits all.
                return prefix->CXianDing.empty() || prefix->CXianDing.find(type) != std::string::npos;
            };
            EXPECT_TRUE(std::ranges::any_of(attributePrefixes, fits)) << type;
            EXPECT_TRUE(std::ranges::any_of(affixPrefixes, fits)) << type;
        }
    EXPECT_THAT(Goods_BaseManager::CreateZhuangBeiQianZhuiModelNameListByQianZhuiName("勇士"),
                ElementsAre("嗜血", "灼热", "震慑"));
    // 嗜血 is itself one of the three that 勇士 leads to, and leads to no further names.
    EXPECT_TRUE(Goods_BaseManager::CreateZhuangBeiQianZhuiModelNameListByQianZhuiName("嗜血").empty());
}

TEST(Recipes, ByProductAndByType) {
    const auto recipe = PeiFangCatalogue::CreatePeiFangModelObjByName("附魔·中级火伤增强");
    EXPECT_EQ(recipe->PType, "附魔");
    EXPECT_EQ(recipe->PXianDing, "武器");
    EXPECT_EQ(recipe->PFuJiaMsg, "附魔·火伤增强_2");
    EXPECT_FALSE(PeiFangCatalogue::CreatePeiFangModelObjByName("点石成金"));
    EXPECT_EQ(PeiFangCatalogue::CreatePeiFangModelListByTiaoJian("合成配方").size(), 11);
    // A type without recipes gives an empty list, not the whole catalogue.
    EXPECT_TRUE(PeiFangCatalogue::CreatePeiFangModelListByTiaoJian("副手").empty());
}
