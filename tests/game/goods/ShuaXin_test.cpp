// Attributes of equipment that are rolled anew.
#include <algorithm>
#include <set>

#include "catalogues/Goods_BaseManager.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsShuaXin.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/ShuXing.h"

namespace {

class ShuaXinTest : public Slot {
protected:
    ShuaXinTest() {
        Random::Rules().SetSeed(3);
        piece = Piece("制式布甲7");
        *piece->GZhuangBeiMsg->GFuJiaShuXing = {.HXue = 30, .HHuJia = 7, .HFang_ao = 10};
        currCunDang.list_goods_baoguo = {piece};
    }
    static Ref<Goods> Piece(const char* name) {
        const auto piece = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
        piece->GObj_base->GLevel = 60;
        piece->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GFuJiaShuXing = New<HShuXing>(), .GNaiJiu = 100});
        return piece;
    }
    static void Give(const char* name, int count) {
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    Ref<ShuaXin> Run(int most, std::vector<ShuaXin::ShuXing> wanted = {}) const {
        return New<ShuaXin>({.gId = piece->GId,
                             .name = "奥抗",
                             .candidates = GoodsManager::GetCanGetShuXingList(*piece),
                             .most = most,
                             .wanted = std::move(wanted)});
    }
    std::string Sheet() const {
        std::string text;
        for (const auto& [name, value] : GoodsManager::GetZhuangBeiShuDingDicList(*piece))
            text += Str(name, value, " ");
        return text;
    }
    static int Stones() { return GoodsManager::GetGoodsCountByName("烈焰魔石"); }

    Ref<Goods> piece;
};

TEST_F(ShuaXinTest, PiecesLieFreeAndAreSound) {
    const auto worn = Piece("制式布甲7"), locked = Piece("制式布甲7"), corrupted = Piece("制式布甲7");
    worn->GPosition = "somebody";
    locked->GIsLock = 1;
    corrupted->GName = "制式布甲7_腐化";
    const auto ring = Piece("制式饰品7");
    currCunDang.list_goods_baoguo = {worn, locked, corrupted, Piece("制式轻盾5"), Piece("军马"), piece, ring};
    Give("棉布", 1);
    EXPECT_EQ(GoodsManager::GetShuaXinZhuangBeiList(), (GoodsManager::GoodsList{piece, ring}));
}

TEST_F(ShuaXinTest, OnlyWhatSuitsThePieceAndIsNewToItComes) {
    const auto suits = [](const Ref<Goods>& gObj, const char* name) {
        return GoodsManager::GetCanGetShuXingList(*gObj).Contains(name);
    };
    const auto sword = Piece("制式长剑7"), ring = Piece("制式饰品7");
    struct Case {
        const char* name;
        bool armour, sword, ring;
    };
    for (const Case& each : {Case{"蓝量", true, true, true},
                             {"冰抗", true, false, true},
                             {"火伤", false, true, false},
                             {"奥抗", false, false, true},
                             {"物伤", false, false, false}}) {
        EXPECT_EQ(suits(piece, each.name), each.armour) << each.name;
        EXPECT_EQ(suits(sword, each.name), each.sword) << each.name;
        EXPECT_EQ(suits(ring, each.name), each.ring) << each.name;
    }
}

TEST_F(ShuaXinTest, TheHardestRaidTellsTheRange) {
    const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName("血量");
    const auto expect = [&](float least, float most) {
        using enum GoodsManager::QuZhi;
        const auto range = GoodsManager::GetShuaXinFanWei(*piece, "血量");
        EXPECT_EQ(range.least, GoodsManager::GetZhuangBeiShuXingByTiaoJian(*piece, *model, least, 下限)) << least;
        EXPECT_EQ(range.most, GoodsManager::GetZhuangBeiShuXingByTiaoJian(*piece, *model, most, 上限)) << most;
    };
    const auto win = [](const char* raid, int hardest) {
        currCunDang.list_FuBenData.push_back(
            New<FuBenModel>({.FName = raid, .FTongGuanCount_5 = 1, .FTongGuanCount_6 = hardest}));
    };
    expect(1.55f, 1.85f);
    win("不归院冰库", 0);  // not at its hardest
    expect(1.55f, 1.85f);
    win("大灶烟囱", 1);
    expect(1.9f, 2.2f);
    win("敲门神庙", 2);
    expect(2.2f, 2.5f);
    win("不归院绷带房", 1);
    expect(2.45f, 2.75f);
    currCunDang.list_FuBenData[0]->FTongGuanCount_6 = 1;
    expect(2.65f, 2.95f);
    EXPECT_EQ(GoodsManager::GetShuaXinFanWei(*piece, "韧性").most, 0) << "no roll gives it";
}

TEST_F(ShuaXinTest, NothingIsTakenForWhatCannotBe) {
    const auto refusal = [&](int most) { return GoodsManager::ShuaXinShuXing(Run(most)).Do(); };
    const std::string before = Sheet();
    EXPECT_TRUE(refusal(1).starts_with("缺少烈焰魔石，配方"));
    Give("烈焰魔石", 9);
    EXPECT_EQ(refusal(10), "烈焰魔石数量不够");
    piece->GPinZhi = 5;
    EXPECT_EQ(refusal(1), "缺少灵能旋涡，分解橙色装备可获得");
    EXPECT_EQ(refusal(10), "灵能旋涡数量不够");
    piece->GName = "偏不的硬领板甲";  // no standard piece

    auto run = Run(1);
    run->candidates.clear();
    EXPECT_EQ(GoodsManager::ShuaXinShuXing(run).Do(), "没有可重置的属性！");
    run = Run(1);
    run->name = "护甲";  // what it always has
    EXPECT_EQ(GoodsManager::ShuaXinShuXing(run).Do(), "没有可重置的属性！");
    piece->GIsLock = 1;
    EXPECT_EQ(refusal(1), "找不到装备对象");
    piece->GIsLock = 0;
    EXPECT_EQ(Sheet(), before);
    EXPECT_EQ(Stones(), 9);
    EXPECT_EQ(refusal(9), "");
    EXPECT_EQ(Stones(), 0);
}

TEST_F(ShuaXinTest, ARunEndsWithWhatIsWantedAndPaysForItsRolls) {
    Give("烈焰魔石", 999);
    Give("灵能旋涡", 999);
    piece->GPinZhi = 5;
    std::set<int> found;
    for (int i = 0; i < 15; ++i) {
        *piece->GZhuangBeiMsg->GFuJiaShuXing = {.HXue = 30, .HHuJia = 7, .HFang_ao = 10};
        const int stones = Stones();
        const auto run = Run(50, {{"暴击", 999}, {"蓝量", 0}, {"命中", 1}, {"冰抗", 1}});
        ASSERT_EQ(GoodsManager::ShuaXinShuXing(run).Do(), "");
        const auto& [name, value] = run->rolled.back();
        EXPECT_EQ(Stones(), stones - int(run->rolled.size()));
        EXPECT_EQ(GoodsManager::GetGoodsCountByName("灵能旋涡"), Stones());
        EXPECT_EQ(*GoodsManager::GetZhuangBeiShuDingDicList(*piece).Find(name), value);
        EXPECT_EQ(piece->GZhuangBeiMsg->GFuJiaShuXing->HFang_ao, 0);
        EXPECT_EQ(std::ranges::count_if(run->rolled,
                                        [](const auto& each) { return each.name == "命中" || each.name == "冰抗"; }),
                  run->found >= 0);
        if (run->found >= 0) EXPECT_EQ(name, run->wanted[size_t(run->found)].name);
        else EXPECT_EQ(run->rolled.size(), 50u);
        found.insert(run->found);
    }
    EXPECT_TRUE(found.contains(2) && found.contains(3) && !found.contains(0) && !found.contains(1));
}

TEST_F(ShuaXinTest, ARollIsNeverNothing) {
    Give("烈焰魔石", 300);
    piece->GObj_base->GLevel = 1;
    piece->GPinZhi = 1;
    const auto run = Run(300);
    ASSERT_EQ(GoodsManager::ShuaXinShuXing(run).Do(), "");
    for (const auto& [name, value] : run->rolled) EXPECT_GT(value, 0) << name;
}

}  // namespace
