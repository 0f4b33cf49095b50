/*
 * Checks two list cells apart from any screen: the short count on a goods cell, read back from a
 * prefab created on an empty stage, and the rich text that a hero row builds from a Hero alone.
 */
#include <gtest/gtest.h>

#include "engine/Layout.h"
#include "engine/Stage.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/cells/one_heroselect_prefab.h"

TEST(GoodsCell, LargeCountsAreShortened) {
    Layout::AddFolder("src/ui");
    Stage::Reset();
    Object& cell = Layout::Create("one_goodsshow_prefab", Stage::Root());
    const auto row = New<Goods_Base>({.GSort = "材料", .GImg_No = "铁矿石"});
    // Under 10000 there is one rounded decimal, without a trailing zero: 1260 gives 1.3k and 9999
    // gives 10k. From 10000 on, thousands are cut off, so 25999 gives 25k. A single item has no
    // text.
    const std::pair<int, const char*> cases[] = {{1, ""},        {999, "999"},  {1000, "1k"},   {1250, "1.2k"},
                                                 {1260, "1.3k"}, {9999, "10k"}, {10000, "10k"}, {25999, "25k"}};
    for (const auto& [count, text] : cases) {
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(New<Goods>({.GObj_base = row, .GPinZhi = 1, .GCount = count}));
        EXPECT_EQ(cell.Get<Label>("counts/Image_showCount/comText").Text(), text);
        // One cell serves all cases, so the badge hidden for a count of 1 has to come back for
        // 999.
        EXPECT_EQ(cell.Child("counts/Image_showCount").IsActive(), count > 1);
    }
    Stage::Reset();
}

TEST(HeroRow, TellsWhoItIs) {
    const auto skill = [](const char* name) { return New<Skill_BeiDong>({.SName = name}); };
    const Hero hero{.HSort = "野兽",
                    .HZhiYe = "战士",
                    .HName = "团子",
                    .HLingDaoLi = 28,
                    .HPinJie = 1,
                    .HXueMai = 3,
                    .HLevel = 7,
                    .HZiZhi_xue = 1.1f,
                    .HZiZhi_fa = 1,
                    .HZiZhi_gong = 1.25f,
                    .HZiZhi_fang = 1,
                    .HSkillList_BeiDong = {skill("规避"), skill("韧皮")}};
    // Line breaks inside the raw string belong to the expected text. It also fixes the empty
    // cases: no profession reads 无, and no active skills leave an empty colour tag. Aptitudes drop
    // needless decimals, as in 1 and 1.25.
    EXPECT_EQ(one_heroselect_prefab().GetHeroShowMsg(hero),
              R"(名称：<color=#4F4F4F>团子</color><color=blue>L7</color>  种族：<color=#A23400>野兽</color>  职业：战士
血脉：<color=blue>3</color>    领导力：<color=blue>28</color>    专业：无
资质：血[<color=blue>1.1</color>]  法[<color=blue>1</color>]  攻[<color=blue>1.25</color>]  防[<color=blue>1</color>]
主动：<color=#5B4B00></color>
被动：<color=#5B4B00>规避、韧皮</color>)");
}
