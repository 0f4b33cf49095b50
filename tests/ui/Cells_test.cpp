#include <gtest/gtest.h>

#include "engine/Layout.h"
#include "engine/Stage.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

TEST(GoodsCell, LargeCountsAreShortened) {
    Layout::AddFolder("src/ui");
    Stage::Reset();
    Object& cell = Layout::Create("one_goodsshow_prefab", Stage::Root());
    const auto row = New<Goods_Base>({.GSort = "材料", .GImg_No = "铁矿石"});
    const std::pair<int, const char*> cases[] = {{1, ""},        {999, "999"},  {1000, "1k"},   {1250, "1.2k"},
                                                 {1260, "1.3k"}, {9999, "10k"}, {10000, "10k"}, {25999, "25k"}};
    for (const auto& [count, text] : cases) {
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(New<Goods>({.GObj_base = row, .GPinZhi = 1, .GCount = count}));
        EXPECT_EQ(cell.Get<Label>("Image_showCount/comText").Text(), text);
        EXPECT_EQ(cell.Child("Image_showCount").IsActive(), count > 1);
    }
    Stage::Reset();
}
